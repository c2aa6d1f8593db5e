/*
 * Stages a look through a keyhole or a gap in two halves: first the person bending to the light,
 * then the view from their eye. The same staging serves "look" and "hide". Peeking splits the time
 * and hands each half its own stretch through during; a very short scene goes straight to the
 * second half. That half looks for somebody else to show, then for a thing, and otherwise leaves
 * the room empty.
 */
import { circle } from '../../../../../art/lib/path';
import { beam } from '../../../../../art/lib/svg';
import { crouched } from '../../../people/actor';
import { shot } from '../../camera';
import { standing } from '../../idle';
import { during } from '../../insert';
import { fill, mix, rect, shine, sway } from '../../kit';
import { faceIn } from '../../moods';
import { seated } from '../../portrait';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** Whoever looks through a keyhole or a gap: a ray of light on their face, and then what they see. */

const LIGHT = '#F8DFA6';

/** Before the door, with one eye at it. */
function spying(scene: Scene): Shown {
  const { by, time, seconds, from } = scene;
  const one = by[0]!;
  const k = one.high;
  const bent = from(0, 0.3);
  const seen = standing(scene, one, {
    pose: { legs: crouched(0.5 * bent), lean: 24 * bent, gaze: 2, nod: -8 * bent, face: faceIn(scene, 'thinking') },
  });
  // The door's edge, the ray and the view are all measured from the head, so they keep to the eye
  // while the body bends.
  const [x, y] = seen.head;
  const at = x + 74 * k;
  const flicker = 0.8 + 0.2 * Math.sin(time * seconds * 7);
  const door =
    rect(at, -1300, 900, 1900, '#2A1E22') +
    rect(at, -1300, 22, 1900, '#4A3430') +
    rect(at + 60, -620, 260, 250, '#3A2A2A', 8) +
    rect(at + 60, -300, 260, 250, '#3A2A2A', 8) +
    fill(`M${at + 2} ${y + 3}L${x - 30} ${y - 26 * k}L${x - 30} ${y + 30 * k}Z`, LIGHT, {
      opacity: 0.34 * bent * flicker,
    }) +
    shine(at + 4, y + 2, 70, LIGHT, 0.9 * flicker);
  // The shot is kept except for its view, which is replaced by a closer one. Small people are
  // brought nearer, but only down to 0.75: at a height of 0.5 the zoom starts at 2.8, not 4.2.
  return {
    ...shot(scene, seen.drawing + door, [one], { size: 'chest' }),
    view: { x: x + 30, y: y + 70 * k, zoom: mix(2.1, 2.8, time) / Math.max(0.75, k) },
  };
}

/** What is on the other side, in the shape of the hole. */
function seenThrough(scene: Scene): Shown {
  const { players, by, to, time, seconds, beat, isNight } = scene;
  const [whom] = [...to, ...players].filter(other => other.isPerson && !by.includes(other));
  // Used only when there is nobody to show. The door and its parts are passed over, since they are
  // what one looks through.
  const thing = [...to, ...players].find(
    ({ isPerson, name, high }) => !isPerson && !/^(?:door|keyhole|key|lock|wall)$/.test(name) && high > 0.1,
  );
  // A keyhole is the default: "peeks through the curtain" gives a gap, while a text that names
  // neither gives a keyhole.
  const isKeyhole =
    /\bkeyhole|\block\b/.test(beat.told ?? '') ||
    !/\b(?:gap|crack|curtain|blinds?|fence|window)\b/.test(beat.told ?? '');
  const room =
    rect(-900, -600, 1800, 1300, beam(isNight ? ['#C98A3E', '#5A2E2A'] : ['#F6D79A', '#B4683E'], 0, -400, 0, 420)) +
    rect(-900, 250, 1800, 500, '#4A2A26') +
    shine(-40, -120, 420, '#FFF0C4', 0.8);
  // Past 0.7 whoever is inside turns their gaze on us with a look of surprise, as if the peeping
  // had been noticed.
  const inside = whom
    ? seated(scene, {
        one: whom,
        x: 20 + 12 * sway(time, 1),
        low: 40,
        size: 0.62,
        gaze: time > 0.7 ? 0 : 0.8,
        face: time > 0.7 ? 'surprise' : 'calm',
      })
    : thing
      ? `<g transform="translate(0 250)">${thing.draw({ scale: Math.min(2.2, 380 / thing.tall), isAloft: true })}</g>`
      : '';
  const breath = 6 * Math.sin(time * seconds * 2);
  const hole = isKeyhole
    ? `${circle(breath * 0.4, -90, 180)}M${-78 + breath * 0.4} 40L${-130 + breath * 0.4} 390H${130 + breath * 0.4}L${78 + breath * 0.4} 40Z`
    : `M${-96 + breath} -800L${-60 + breath} 900H${110 + breath}L${76 + breath} -800Z`;
  const dark = fill(`M-2400 -2000H2400V2000H-2400Z${hole}`, '#0B080E', { fillRule: 'evenodd' });
  return { drawing: '', over: room + inside + dark, isAlone: true, isWhole: true };
}

function peeking(scene: Scene): Shown {
  // Under 1.3 seconds two halves would be too brief to read. At 3 seconds the split gives 1.35 to
  // the door and 1.65 to the view.
  if (scene.seconds < 1.3) return seenThrough(scene);
  return scene.time < 0.45 ? spying(during(scene, 0, 0.45)) : seenThrough(during(scene, 0.45, 1));
}

const PEEPS = /\b(?:keyhole|peephole|through (?:the|a|an) (?:\w+ )?(?:gap|crack|slit|lock|hole|fence|blinds?))\b/;
const isPeeping = ({ by, beat, to }: Scene) =>
  by.length > 0 &&
  by.every((one: Player) => one.isPerson) &&
  (PEEPS.test(beat.told ?? '') || to.some(({ noun }) => noun === 'keyhole'));

export const peeps: Deeds = { look: [{ when: isPeeping, play: peeking }], hide: [{ when: isPeeping, play: peeking }] };
