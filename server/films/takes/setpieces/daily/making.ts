/*
 * Draws one moment of something being put up: a web spun ring by ring if the words tell of one,
 * otherwise a thing or a stack of logs uncovered from the ground upwards while up to three workers
 * reach for its growing edge. Two stretches of the scene drive it: grows carries the work, and
 * glad, which starts after grows has ended, stills the swaying and brings the cheer. The web has
 * its own branch, which returns before any worker is placed.
 */
import { disc, line, many, type Point, place, rect, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { answering, clockOf, isUpright, seenAs, shown } from '../kit';

/** What is built, by whomever. */

/** From its foot to its top, while chips fly; and then they stand beside it. */
export function making(scene: Scene): Shown {
  const { by, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isWeb = /\bwebs?\b/i.test(told);
  const [grows, glad] = [from(0.08, 0.74), from(0.78, 0.88)];
  const x = isWeb ? 0 : isUpright(scene) ? 100 : 150;
  // A thing's own height is kept within 330 and 520, and 330 also serves when there is none: 200
  // becomes 330, 900 becomes 520.
  const high = isWeb ? 540 : Math.min(520, Math.max(330, what?.tall ?? 0));
  const box = { left: isUpright(scene) ? -340 : -440, right: isUpright(scene) ? 350 : 460, top: -620, low: 70 };
  if (isWeb) {
    const [cx, cy, r] = [0, -300, 270];
    const at = (i: number, far: number): Point => [
      cx + r * far * Math.cos((i * Math.PI) / 5),
      cy + r * far * Math.sin((i * Math.PI) / 5),
    ];
    // Sixty threads make six rings of ten, spun from the outside in, each ring 0.155 of the radius
    // smaller. At grows 0.5 done is 30: three rings are whole and the spinner is at 1 - 3 * 0.155
    // = 0.535 of the radius. The spinner follows the unrounded number.
    const done = grows * 60;
    const threads = times(Math.floor(done), i => {
      const [ring, part] = [1 - Math.floor(i / 10) * 0.155, i % 10];
      const [a, b] = [at(part, ring), at(part + 1, ring)];
      return line(
        `M${a[0]} ${a[1]}Q${(a[0] + b[0]) / 2 + (cx - (a[0] + b[0]) / 2) * 0.16} ${(a[1] + b[1]) / 2 + (cy - (a[1] + b[1]) / 2) * 0.16} ${b[0]} ${b[1]}`,
        '#F4F8FF',
        5,
      );
    });
    const spokes = times(10, i => line(`M${cx} ${cy}L${at(i, 1.2)[0]} ${at(i, 1.2)[1]}`, '#F4F8FF', 5));
    const spot = glad > 0 ? ([cx, cy] as Point) : at(done % 10, 1 - Math.floor(done / 10) * 0.155);
    const one = by[0]!;
    const size = seenAs(one, 130, 170);
    const twigs =
      line('M-420 60Q-330 -300 -400 -760M420 60Q340 -260 390 -760', '#4A3428', 34) +
      line('M-380 -560Q0 -680 390 -600', '#4A3428', 22);
    const dew = many(14, 6, ({ between }, i) => {
      const [dx, dy] = at(i, between(0.3, 1));
      return disc(dx, dy, 7, '#FFFFFF', undefined, { opacity: glad * (0.5 + 0.5 * Math.sin(clock * 5 + i)) });
    });
    return shown(
      scene,
      twigs +
        spokes +
        threads +
        dew +
        one.draw({
          x: spot[0],
          y: spot[1] + one.tall * size * 0.5,
          scale: size,
          isAloft: true,
          turn: 12 * Math.sin(clock * 9) * (1 - glad),
        }),
      { left: -400, right: 400, top: -640, low: 40 },
    );
  }
  const logs = () =>
    times(6, row =>
      times(7 - (row % 2), i => {
        const lx = -220 + i * 66 + (row % 2) * 33;
        return (
          line(
            `M${lx - 46} ${-22 - row * 42}L${lx + 56} ${-34 - row * 42}`,
            ['#8A5A3A', '#6E4630', '#A8744A'][(i + row) % 3]!,
            34,
          ) + disc(lx + 56, -34 - row * 42, 15, '#E8C08A')
        );
      }),
    );
  const whole = what?.thing ? propOf(what.thing, high) : logs();
  // The logs reach 261 above their foot (34 + 5 * 42, and half the stroke of 34), hence 270.
  const top = what?.thing ? high : 270;
  const bodies = by.slice(0, 3).map((one, i) => {
    const size = one.isPerson ? 1 : seenAs(one, 260, 420);
    const px = x + (i === 1 ? 1 : -1) * ((isUpright(scene) ? 210 : 280) + (i === 2 ? 130 : 0));
    const flip = px > x;
    const beatNow = Math.sin(clock * 9 + i) * (1 - glad);
    // The hands climb with the work, but no higher than 1.05 of the worker's own height. The beat
    // dies away with glad.
    const reach: Point = [px + (flip ? -1 : 1) * 110, -Math.min(one.tall * 1.05, 120 + top * grows) + 26 * beatNow];
    return one.draw({
      x: px,
      y: 46,
      scale: size,
      flip,
      turn: one.isPerson ? 0 : (flip ? -1 : 1) * 7 * beatNow,
      hands: one.isPerson ? (glad > 0.3 ? undefined : [reach, [reach[0] - 20, reach[1] + 40]]) : undefined,
      pose: glad > 0.3 ? answering('cheer', clock, glad, i) : { gaze: 0.8, lean: 6, face: 'glad' },
    });
  });
  // What lies below this line shows. It travels from 40, under the foot at 30, to 10 - top, which
  // is 20 above the finished top; stopping sooner would leave the top cut off.
  const line0 = 40 - (top + 30) * grows;
  return shown(
    scene,
    bodies.slice(2).join('') +
      `<clipPath id="made"><path d="M-1200 ${line0.toFixed(0)}H1200V400H-1200Z"/></clipPath><g clip-path="url(#made)">${place(whole, { x, y: 30 })}</g>` +
      bodies.slice(0, 2).join('') +
      (grows < 1
        ? times(6, i => {
            const own = (clock * 1.8 + i / 6) % 1;
            return rect(
              x - 90 + i * 36 + 60 * own * (i % 2 ? 1 : -1),
              line0 - 60 * Math.sin(own * 3),
              12,
              12,
              '#F0D8A8',
              3,
              { opacity: 1 - own },
            );
          })
        : ''),
    box,
  );
}
