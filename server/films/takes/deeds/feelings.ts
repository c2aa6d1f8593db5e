import type { MienName } from '../../people/miens';
import type { Bearing } from '../../people/near';
import { mix, sway } from '../kit';
import { feltIn } from '../moods';
import { popped, portraits, type Sitter, shoulderOf } from '../portrait';
import type { Scene, Staging } from '../stage';
import type { Deeds } from '.';

/** A feeling is a face from near by. */

const one = (act: NonNullable<Bearing['acts']>[1], arm: 'hang' | 'hip' = 'hang'): Bearing => ({
  arms: [arm, 'hang'],
  acts: [undefined, act],
});
const two = (far: NonNullable<Bearing['acts']>[0], near: NonNullable<Bearing['acts']>[1]): Bearing => ({
  acts: [far, near],
});
const HIPS: Bearing = { arms: ['hip', 'hip'] };
const UP = { shoulders: [-16, -54] } as const;
const DOWN = { shoulders: [-34, 44] } as const;

/** What hands do then. Of several ways everybody has their own. */
const GESTURES: Partial<Record<MienName, readonly Bearing[]>> = {
  grin: [HIPS, {}],
  laugh: [two('belly', 'mouth'), two('belly', 'heart'), one('hair')],
  cheer: [two('fist', 'fist')],
  smirk: [{ pose: 'folded' }, one('chin')],
  sly: [one('chin'), { pose: 'folded' }],
  wink: [one('two'), one('thumb', 'hip')],
  tender: [one('heart')],
  love: [two('heart', 'cheek'), two('cheek', 'cheek')],
  blush: [one('cheek'), one('hair'), two('cheek', 'cheek')],
  proud: [HIPS, one('lapel', 'hip')],
  sing: [two('palm', 'palm'), one('palm')],
  tired: [one('brow'), one('cheek')],
  yawn: [one('mouth')],
  bored: [one('rest'), one('cheek')],
  thinking: [one('chin'), two('hold', 'chin'), one('temple')],
  puzzled: [one('hair')],
  worry: [one('bite'), two('hold', 'bite')],
  guilty: [one('hair'), one('hold')],
  sorrow: [{ ...one('hold'), ...DOWN }],
  crying: [
    { ...one('heart'), ...DOWN },
    { ...one('hold'), ...DOWN },
  ],
  sobbing: [
    { ...two('hold', 'cheek'), ...DOWN },
    { ...one('brow'), ...DOWN },
  ],
  surprise: [
    { ...two('stop', 'stop'), ...UP },
    { ...one('heart'), ...UP },
  ],
  shocked: [
    { ...one('mouth'), ...UP },
    { ...two('cheek', 'cheek'), ...UP },
  ],
  fear: [
    { ...two('bite', 'bite'), ...UP },
    { ...two('stop', 'stop'), ...UP },
  ],
  scream: [{ ...two('cheek', 'cheek'), ...UP }],
  pain: [{ ...two('hold', 'temple'), ...UP }],
  disgust: [one('stop')],
  angry: [{ pose: 'folded' }, two('fist', 'fist')],
  shout: [one('warn', 'hip'), two('fist', 'palm')],
  furious: [two('fist', 'fist')],
  stern: [{ pose: 'folded' }],
};
export const gestureOf = (face: MienName, told: string): Bearing => {
  const all = GESTURES[face] ?? [{}];
  return all[told.length % all.length]!;
};

/** How a body moves with it, by its seconds. */
function moved(face: MienName, seconds: number): { tilt: number; low: number; x: number } {
  const wave = (speed: number) => Math.sin(seconds * speed * 6.283);
  if (/^(?:laugh|cheer)$/.test(face)) return { tilt: 5 * wave(0.9), low: 9 * Math.abs(wave(2.3)), x: 0 };
  if (face === 'sobbing') return { tilt: 3 * wave(0.6), low: 8 * Math.abs(wave(1.7)), x: 0 };
  if (/^(?:furious|scream|pain|shout)$/.test(face)) return { tilt: 2 * wave(1.3), low: 0, x: 3.5 * wave(9) };
  if (/^(?:fear|shocked)$/.test(face)) return { tilt: 0, low: 0, x: 2.5 * wave(8) };
  if (/^(?:tired|yawn|asleep)$/.test(face)) return { tilt: 3 * wave(0.25), low: 7 * wave(0.25), x: 0 };
  return { tilt: 2.5 * wave(0.3), low: 0, x: 0 };
}

/** Somebody who feels that from a part of the time on, and looked calm before. */
export function feeling(scene: Scene, player: Scene['by'][0], face: MienName, since = 0.1): Sitter {
  const { time, seconds, from } = scene;
  const isFelt = time >= since;
  const { tilt, low, x } = moved(face, time * seconds);
  const start = popped(time, since, /^(?:surprise|shocked|fear|scream)$/.test(face) ? 34 : 12);
  return {
    one: player,
    face: isFelt ? face : 'calm',
    ...(isFelt && gestureOf(face, player.told)),
    up: from(since, since + 0.16),
    tilt: isFelt ? tilt : 0,
    low: low - start,
    x,
    wept: Math.max(0, time - since) * seconds,
  };
}

/** Beside each other, and turned to each other. */
export const besides = (sitters: readonly Sitter[]): Sitter[] => {
  const apart = [0, 0, 500, 390, 300][sitters.length] ?? 300;
  return sitters.map((one, i) => ({
    ...one,
    x: (one.x ?? 0) + (i - (sitters.length - 1) / 2) * apart,
    low: (one.low ?? 0) + Math.max(0, 1 - one.one.high) * 330,
    flip: i >= sitters.length / 2,
  }));
};

const felt: Staging = {
  when: ({ by }) => by.length > 0 && by.every(one => one.isPerson),
  play: scene => {
    const { by, to, beat } = scene;
    const face = feltIn(beat);
    const all = by.slice(0, 4).map(one => feeling(scene, one, face));
    const [whom] = by.length === 1 ? to.filter(one => one.isPerson && !by.includes(one)) : [];
    // Whoever is looked at stands before us.
    if (whom)
      return portraits(
        scene,
        [{ ...all[0]!, x: (all[0]!.x ?? 0) - 150, gaze: 0.5, eyes: [0.6, 0] }],
        shoulderOf(scene, whom),
      );
    return portraits(scene, besides(all), '', mix(1, 1.06, 0.5 + 0.5 * sway(0)));
  },
};

export const feelings: Deeds = {
  feel: [felt],
};
