import { disc, mix, shine } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';

/** How a story ends: with somebody's back. */

const HAND_IN_HAND = /\b(?:hand in hand|holding hands|hold hands)\b/;
/** Down the middle of the picture to where the light is, smaller with each step, and nobody turns round. */
export function away(scene: Scene): Shown {
  const { by, beat, time, seconds, top, side } = scene;
  const now = time * seconds;
  const isTall = top > 1000;
  const part = time ** 0.85;
  const near = isTall ? 1.5 : 1.16;
  const size = mix(near, near * 0.36, part);
  // Where the land ends, they are as high as their eyes are.
  const y = mix(isTall ? 190 : 120, -96, part ** 0.7);
  const all = by.slice(0, 5);
  const holds = all.length === 2 && HAND_IN_HAND.test(beat.told ?? '');
  const walkers = all.map((one, i) => {
    const x = (i - (all.length - 1) / 2) * (holds ? 176 : 190) * size;
    const hand = holds ? (i ? 'near' : 'far') : undefined;
    return fromBehind(one, { x, y, size, now: now + i * 0.22, hand });
  });
  return {
    drawing: walkers.join(''),
    glow: shine(0, -190, side * 0.8, '#FFE2B0', 0.28 + 0.2 * part),
    view: { x: 0, y: isTall ? -520 : -262, zoom: mix(1, 1.08, time), isExact: true },
    isAlone: true,
  };
}

/** Somebody who walks away from us: one sees their back, and each of their steps. */
export function fromBehind(
  one: Player,
  { x, y, size, now, hand }: { x: number; y: number; size: number; now: number; hand?: 'far' | 'near' },
) {
  const step = now * 1.25;
  const swing = Math.sin(step * 6.283);
  const [px, scale] = [x + 5 * swing * size, size * Math.min(1.1, 540 / one.tall)];
  return (
    disc(px, y, 84 * size, '#0A0A1E', 14 * size, { opacity: 0.3 }) +
    (one.isPerson
      ? one.draw({
          x: px,
          y: y - Math.abs(swing) * 9 * size,
          scale,
          isAloft: true,
          turn: 1.6 * swing,
          pose: {
            isBehind: true,
            // One foot is farther from us than the other.
            legs: [
              [4, 2, 1 - 0.13 * Math.max(0, swing), 1 - 0.3 * Math.max(0, swing)],
              [-4, -2, 1 - 0.13 * Math.max(0, -swing), 1 - 0.3 * Math.max(0, -swing)],
            ],
            arms: [
              hand === 'far' ? [27, 20] : [11 + 4 * swing, 6],
              hand === 'near' ? [-27, -20] : [-11 + 4 * swing, -6],
            ],
            wind: 0.3 + 0.1 * Math.sin(now * 2),
            wave: now,
          },
        })
      : one.draw({ x: px, y, scale, as: { gait: 'walk', phase: ((step % 1) + 1) % 1 } }))
  );
}
