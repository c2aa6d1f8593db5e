/*
 * Draws somebody running down a corridor with a huge round thing rolling after them. Runner and
 * ball hardly leave their places in the picture: the corridor runs past them instead. One
 * distance, `ran`, moves the walls and the floor, turns the ball and sets the runner's steps, so a
 * change of pace belongs there and nowhere else. `passing` repeats the pieces of the corridor
 * without end.
 */
import { shade } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, flame, line, many, mix, place, rect, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { extra, going } from '../kit';
import { flare, framedAs, frameOf, haze, tallAs } from './frame';

/** It is round, it is as large as the corridor, and it comes after whoever touched something. */
export function rolled(scene: Scene): Shown {
  const { by, what, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now } = frame;
  const one = by[0] ?? extra('an explorer with a hat');
  const ran = now * 760;
  const floor = high * 0.56;
  const r = high * (isTall ? 0.5 : 0.62);
  const tall = high * (isTall ? 0.86 : 1);
  // The ball gains on the runner until 0.7 of the film, but its middle stops left of the picture's
  // centre, while the runner stays right of it.
  const near = mix(-wide * 1.0, -wide * (isTall ? 0.6 : 0.56), from(0, 0.7)) + 14 * Math.sin(now * 5);
  const x = wide * (isTall ? 0.4 : 0.34) + 16 * Math.sin(now * 2.3);
  const stone = '#9A8E7E';
  // It rolls without slipping: distance by radius is the angle in radians, and 57.3 makes degrees
  // of it. With a radius of 500, one second is 760 / 500 = 1.52, or about 87 degrees. A prop is
  // shifted in an inner `place`, so that the turn outside applies to it after the shift.
  const ball = what?.thing
    ? place(place(propOf(what.thing, r * 1.9), { y: r * 0.95 }), { turn: (ran / r) * 57.3 })
    : place(
        disc(0, 0, r, stone) +
          many(13, 7, ({ between }, i) => {
            const a = i * 0.9;
            const far = r * between(0.2, 0.8);
            return disc(
              Math.cos(a) * far,
              Math.sin(a) * far,
              r * between(0.06, 0.17),
              shade(stone, i % 2 ? 0.18 : -0.1),
              undefined,
              { opacity: 0.8 },
            );
          }) +
          line(
            `M${-r * 0.7} ${-r * 0.2}L${-r * 0.2} ${r * 0.1}L${r * 0.1} ${-r * 0.1}L${r * 0.6} ${r * 0.3}M${-r * 0.2} ${r * 0.1}L${-r * 0.3} ${r * 0.7}`,
            shade(stone, 0.4),
            11,
          ),
        { turn: (ran / r) * 57.3 },
      );
  // Walls pass at half the speed of the floor, which makes them look farther away. `step * count`
  // has to be wider than the picture, or pieces would vanish in plain sight.
  const passing = (count: number, step: number, speed: number, draw: (px: number, i: number) => string) =>
    times(count, i => {
      const all = step * count;
      // The remainder is taken twice because it is negative in JavaScript once a piece has gone
      // past zero. With 4 pieces 100 apart and 250 run, the second is at -150, becomes 250, and
      // lands at 50 after half the length is taken off.
      return draw(((((i * step - ran * speed) % all) + all) % all) - all / 2, i);
    });
  const runner = going(one, { x, y: floor + 6, scale: tallAs(one, tall) }, ran * 1.1, true, {
    face: 'scream',
    gaze: Math.sin(now * 2.4) > 0.4 ? -0.7 : 0.9,
    lean: 20,
    arms: [
      [110 + 30 * Math.sin(now * 15), 150],
      [-110 + 30 * Math.sin(now * 15), -150],
    ],
  }).drawing;
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#2A2218', '#5A4630', '#7A5E3E'], 0, -high, 0, floor),
    ) +
    times(6, row =>
      passing(10, wide * 0.34, 0.5, (px, i) =>
        rect(
          px + (row % 2) * wide * 0.17,
          -high * 0.96 + row * high * 0.25,
          wide * 0.32,
          high * 0.23,
          (i + row) % 3 ? '#6A5238' : '#755C40',
          10,
        ),
      ),
    ) +
    passing(
      4,
      wide * 1.1,
      0.5,
      (px, i) =>
        rect(px - 9, -high * 0.34, 18, 84, '#3A281C', 5) +
        place(flame((now * 1.1 + i * 0.3) % 1), { x: px, y: -high * 0.34, scale: 0.7 }),
    ) +
    passing(3, wide * 1.7, 0.5, px =>
      line(`M${px} ${-high * 1.2}Q${px + 30} ${-high * 0.8} ${px - 10} ${-high * 0.5}`, '#4E8A4E', 13),
    ) +
    rect(-wide * 1.3, floor - 10, wide * 2.6, high * 2, beam(['#8A6E4A', '#3A2A1E'], 0, floor, 0, high)) +
    passing(12, wide * 0.3, 1, px =>
      line(`M${px} ${floor}L${px * 1.4} ${high * 1.2}`, '#4A3624', 7, { opacity: 0.6 }),
    ) +
    disc(near, floor + 12, r * 0.9, '#1E140E', 34, { opacity: 0.5 }) +
    place(ball, { x: near, y: floor - r * 0.92 + 5 * Math.abs(Math.sin(now * 13)) }) +
    // It takes along what isn't fixed.
    times(12, i => {
      // Each bit of rubble starts a twelfth of a round after the last, flies 260 ahead in an arc
      // and shrinks from 1.4 to 0.8.
      const own = (now * 1.9 + i / 12) % 1;
      return place(fill('M-16 -8L8 -18L20 4L-4 14Z', i % 2 ? '#8A7656' : '#5E4A34'), {
        x: near + r * 0.6 + 260 * own,
        y: floor - 20 - (160 + (i % 4) * 60) * Math.sin(own * Math.PI),
        turn: own * 500,
        scale: 1.4 - own * 0.6,
      });
    }) +
    runner +
    times(8, i => haze(near + r * 0.3 + i * 40, floor + 20, 130, 50, '#D8C09A', 0.3)) +
    many(14, 5, ({ between }) => {
      const own = (now * between(0.6, 1.1) + between(0, 1)) % 1;
      return rect(between(-1, 1) * wide, -high + own * high * 1.6, between(6, 16), between(6, 16), '#A88E6A', 3);
    });
  return framedAs(frame, drawing, {
    push: 0.08,
    at: [wide * 0.1, floor - tall * 0.4],
    shake: 7,
    glow: flare(x, floor - tall * 0.5, wide * 0.8, '#FFB45A', 0.22),
  });
}
