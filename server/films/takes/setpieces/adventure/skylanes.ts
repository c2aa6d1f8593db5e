/*
 * Draws a street of towers in depth, with flying cars in lanes between them. One number, sunk,
 * stands for how far the view has gone down: tower and lane each multiply it by a factor of their
 * own, larger for what is near, and that makes the depth. It grows with now when the scene has
 * nobody in it and stays 0 otherwise, so that the towers hold still behind whoever perching draws.
 * Towers and lanes wrap around, so the descent can go on for as long as the scene does.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { flare, framedAs, frameOf, haze } from './frame';
import { perching } from './neonroof';

/** Between the houses of a town that has no ground any more: one sinks through its lights, and cars fly by. */

const NEON = ['#FF4AA8', '#3AE0F0', '#FFD24A', '#8A5AFF', '#5AF0A0'];

/** 300 long, with its nose at the right. */
const flyer = (tone: string, now: number) =>
  fill('M-150 0Q-146 -34 -90 -38L-40 -78H50L104 -36Q150 -30 156 0Q150 26 100 28H-110Q-150 24 -150 0Z', tone) +
  fill('M-34 -70H44L84 -36H-64Z', '#9AF0FF') +
  fill('M-150 4H156Q150 26 100 28H-110Q-150 24 -150 4Z', '#1A1636', { opacity: 0.45 }) +
  [-84, 74].map(x => disc(x, 32, 34, '#3AE0F0', 9 + 3 * Math.sin(now * 19 + x))).join('') +
  disc(150, -4, 13, '#FFFBE0') +
  rect(-158, -14, 14, 26, '#FF3A5A', 5);

/**
 * Drawn around 0, 0. A sign takes three in a row from these four, so none comes twice on the same
 * sign.
 */
const GLYPHS = [
  'M-20 -20H20V20H-20Z',
  'M-24 14L0 -24L24 14Z',
  'M-22 -16H22M-22 0H22M-22 16H22',
  'M0 -24V24M-22 -8H22M-14 18H14',
];

export function skylanes(scene: Scene): Shown {
  const frame = frameOf(scene);
  const { wide, high, isTall, now } = frame;
  // With somebody there one stays with them.
  const sunk = scene.by.length ? 0 : now * high * 0.2;
  // The edge is the side of the tower that faces the street: with side 1 it grows to the right
  // from there, with -1 to the left.
  const tower = (side: number, edge: number, w: number, speed: number, tone: string, seed: number) => {
    const x = side > 0 ? edge : edge - w;
    const step = high * 0.17;
    const off = (sunk * speed) % step;
    // Counts the rows that have gone out at the top. With high 1000 and speed 1 a step is 170; at
    // sunk 200, first is 1 and off is 30. When off falls back to 0, first goes up by one, so
    // nothing jumps.
    const first = Math.floor((sunk * speed) / step);
    return (
      rect(x, -high * 1.3, w, high * 2.6, beam([tone, '#140E30'], x, 0, x + w * side, 0)) +
      times(16, row => {
        // The number of the storey, not of the place on the screen. Lights and signs go by it, so
        // they travel with their row as it scrolls.
        const n = row + first;
        const y = -high * 1.3 + row * step - off;
        return (
          times(Math.max(2, Math.floor(w / 54)), i => {
            // Of the four values, 0 leaves the window dark, 1 gives it a neon colour, and 2 and 3
            // the warm light.
            const on = (i * 7 + n * 5 + seed) % 4;
            return on === 0
              ? ''
              : rect(x + 14 + i * 54, y, 32, step * 0.5, on === 1 ? NEON[(n + i) % 5]! : '#FFE0A0', 4, {
                  opacity: on === 1 ? 0.5 : 0.7,
                });
          }) +
          // A sign hangs out over the lanes.
          (n % 4 === seed % 4
            ? place(
                rect(-40, -100, 80, 200, '#140E30', 10) +
                  rect(-40, -100, 80, 200, 'none', 10, { stroke: NEON[(n + seed) % 5]!, strokeWidth: 8 }) +
                  [-58, 0, 58]
                    .map((gy, i) => place(line(GLYPHS[(n + i) % 4]!, NEON[(n + seed + 1) % 5]!, 8), { y: gy }))
                    .join(''),
                { x: side > 0 ? x - 30 : x + w + 30, y: y + 60, scale: speed * 0.8 },
              )
            : '')
        );
      })
    );
  };
  const lane = (at: number, way: number, size: number, speed: number, seed: number) =>
    times(5, i => {
      // The five cars are 0.68 of the width apart on a loop of 3.4, so they jump back 1.7 widths
      // from the middle.
      const all = wide * 3.4;
      // The second remainder keeps x from going negative, since % takes the sign of its left side.
      const x = ((((i * all) / 5 + now * speed * wide + seed * 90) % all) + all) % all;
      // The lane loops over 2.6 heights. Adding 3.9, one and a half loops, keeps the sum positive
      // while sunk is less than that and centres the result: at 0.5 gives 0.5 of the height, and
      // at 1.7 gives -0.9.
      const y = ((((at * high - sunk * size * 1.4) % (high * 2.6)) + high * 3.9) % (high * 2.6)) - high * 1.3;
      return place(flyer(['#E0405A', '#F2B82E', '#3E8AE0', '#E8E4F4', '#6A4AC8'][(i + seed) % 5]!, now + i), {
        x: way * (x - all / 2),
        y: y + 12 * Math.sin(now * 2.4 + i + seed),
        scale: size,
        flip: way < 0,
      });
    });
  // From far to near: small lanes, slow towers, middle lanes, fast towers, near lanes. With
  // somebody there the last pair is smaller and runs above the middle, in place of the big cars
  // that would pass in front of everything.
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#1A1250', '#5A2A8E', '#E0508E', '#FFB07A'], 0, -high, 0, high),
    ) +
    disc(0, -high * 0.1, Math.min(wide, high) * 0.44, '#FFD0A0', undefined, { opacity: 0.8 }) +
    many(11, 4, ({ between }, i) =>
      rect(
        -wide * 1.1 + i * wide * 0.21,
        -high * between(0.2, 0.9),
        wide * 0.22,
        high * 2.4,
        i % 2 ? '#4A2A86' : '#3E2274',
        0,
        { opacity: 0.8 },
      ),
    ) +
    lane(0.1, 1, 0.3, 0.16, 1) +
    lane(0.9, -1, 0.34, 0.2, 2) +
    tower(-1, -wide * 0.34, wide * 0.5, 0.7, '#3A2278', 1) +
    tower(1, wide * 0.4, wide * 0.5, 0.7, '#33206E', 2) +
    lane(0.5, 1, 0.62, 0.34, 3) +
    lane(1.7, -1, 0.66, 0.4, 4) +
    tower(-1, -wide * (isTall ? 0.66 : 0.62), wide * 0.7, 1.3, '#281A5C', 3) +
    tower(1, wide * (isTall ? 0.7 : 0.66), wide * 0.7, 1.3, '#241652', 6) +
    (scene.by.length
      ? lane(2.05, 1, 0.74, 0.3, 5) + lane(2.34, -1, 0.5, 0.24, 7)
      : lane(1.2, 1, 1.2, 0.7, 6) + lane(2.3, -1, 1.3, 0.8, 8)) +
    perching(scene, frame) +
    many(40, 3, ({ between }) => {
      // Each drop has its own start in the cycle, so the rain does not fall in rows; it goes from
      // -1.1 to 1.2 heights and starts again.
      const fall = (now * 1.2 + between(0, 1)) % 1;
      return line(`M${between(-1.2, 1.2) * wide} ${-high * 1.1 + fall * high * 2.3}v40`, '#BFD8FF', 3, {
        opacity: 0.4,
      });
    });
  return framedAs(frame, drawing, {
    push: 0.12,
    glow: flare(0, 0, high, '#FF7AB0', 0.3) + haze(0, high * 0.8, wide, 200, '#FF6AB8', 0.24),
  });
}
