/*
 * Bounces up to four guests on the first target, a bed or other piece of furniture, which is
 * widened to fit them. Each guest has a phase that repeats with the clock, and that one number
 * gives height, bent legs, spread arms and face. The same phases make the furniture dip when
 * someone lands.
 */
import { place } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';
import { levelOf } from '../lodged';

/** Up and down on a bed or a sofa, as nobody is allowed to. */

function bouncing(scene: Scene): Shown {
  const { by, to, time, seconds, side } = scene;
  const now = time * seconds;
  const [bed] = to as [Player];
  const guests = by.slice(0, 4);
  // Only ever enlarges: four guests need 4 * 190 + 80 = 840, so a bed 600 wide is scaled by 1.4,
  // while one of 900 keeps its size.
  const size = Math.max(1, (guests.length * 190 + 80) / bed.wide);
  const level = levelOf(bed, size) * (bed.name === 'bed' ? 0.92 : 0.78);
  // Neighbours are half a bounce apart, so one is in the air while the next lands.
  const phases = guests.map((_, i) => (now * 1.15 + i * 0.5) % 1);
  const lands = phases.some(phase => phase < 0.1 || phase > 0.92);
  const people = guests.map((one, i) => {
    const phase = phases[i]!;
    // A parabola: 0 at both ends of the phase and 1 at its middle. At phase 0.25 it is already
    // 0.75, which gives the quick rise and the slow top.
    const up = 4 * phase * (1 - phase);
    const x = (i - (guests.length - 1) / 2) * Math.min(230, (bed.wide * size) / guests.length);
    // Fully bent at landing and straight once up passes about 0.42.
    const bent = 1 - Math.min(1, up * 2.4);
    return one.draw({
      x,
      y: -level - 190 * up + 16 * bent,
      flip: i % 2 === 1,
      isAloft: true,
      ...(one.isPerson && {
        pose: {
          face: up > 0.3 ? 'laugh' : 'glad',
          lean: 4 * Math.sin(now * 5 + i),
          legs: [
            [18 + 40 * bent + 26 * up, -10 - 66 * bent - 40 * up],
            [-14 + 44 * bent - 10 * up, -20 - 60 * bent - 46 * up],
          ],
          arms: [
            [60 + 90 * up, 70 + 90 * up],
            [-60 - 90 * up, -70 - 90 * up],
          ],
        },
      }),
    });
  });
  const high = level + 560;
  return {
    drawing: place(bed.draw({ scale: size }), { y: lands ? 7 : 0 }) + people.join(''),
    view: { x: 0, y: -high * 0.47, zoom: Math.min(1.35, 800 / high, (1.5 * side) / (bed.wide * size)), isExact: true },
    isAlone: true,
  };
}

export const bounces: Deeds = {
  hop: [
    {
      when: ({ beat, by, to }) => beat.pose === 'bounce' && by.length > 0 && to.length > 0 && !to[0]!.isPerson,
      play: bouncing,
    },
  ],
};
