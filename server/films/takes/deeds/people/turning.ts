/*
 * Turns one person round, towards somebody or away. A turn towards a person ends, if the scene is
 * longer than 1.5 seconds, in a close view past that person's shoulder; otherwise the same
 * waist-high picture runs to the end.
 */
import { shot } from '../../camera';
import { standing } from '../../idle';
import { during } from '../../insert';
import { mix } from '../../kit';
import { faceIn } from '../../moods';
import { portraits, shoulderOf } from '../../portrait';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** They turn round, and what they see there is in their face. */
function turning(scene: Scene): Shown {
  const { by, to, players, time, seconds, from, beat } = scene;
  const [one] = by as [Player];
  const isAway = /\b(?:away|(?:his|her|their) back|leaves)\b/.test(beat.told ?? '');
  const [whom] = [...to, ...(isAway ? [] : players)].filter(other => other.isPerson && other !== one);
  const face = faceIn(scene, whom ? 'surprise' : 'calm');
  // Who it is that stands there.
  if (whom && !isAway && time > 0.62 && seconds > 1.5) {
    // The last 38 percent is handled as a scene of its own, so the close view gets its own
    // progress.
    const own = during(scene, 0.62, 1);
    return portraits(own, [{ one, x: -130, gaze: 0.5, eyes: [0.6, 0], face }], shoulderOf(own, whom));
  }
  const part = from(0.16, 0.42);
  // Turning away is the same movement played backwards: `step` runs from 1 to 0, and the back
  // shows once it is under 0.34.
  const step = isAway ? 1 - part : part;
  const isBehind = step < 0.34;
  const pose = {
    isBehind,
    gaze: isBehind ? 0 : mix(2, 0.4, Math.max(0, (step - 0.66) * 3)),
    face: step > 0.9 ? face : scene.mood,
    lean: 3 * Math.sin(part * Math.PI),
    wind: 0.5 * Math.sin(part * Math.PI),
    wave: time * seconds,
  };
  return shot(scene, standing(scene, one, { pose }).drawing, [one], { size: 'waist', nearer: 1.25 });
}

export const turns: Deeds = { turn: [{ when: ({ by }) => by.length === 1 && by[0]!.isPerson, play: turning }] };
