/*
 * Draws a stone face that is brushed free of sand, opens its eyes and frightens the one with the
 * brush. Brushing, opening and fright are three progress values; the fright sets in at 0.62,
 * before the eyes are fully open at 0.68. The face has its own coordinates and is placed at one
 * point with one scale, which the brushing hand, the sand, the falling grains and the glow of the
 * eyes use too. The person has to be built before the brush, since the brush is placed by a point
 * that standing returns.
 */
import { shade } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { extra } from '../kit';
import { flare, framedAs, frameOf, haze, standing } from './frame';

/** A face of stone that has slept under the sand; one brush, and it looks back. */
export function uncovered(scene: Scene): Shown {
  const { by, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now } = frame;
  const one = by[0] ?? extra('an archaeologist with a hat');
  const [brushes, opens, fright] = [from(0.04, 0.5), from(0.56, 0.68), from(0.62, 0.7)];
  const size = (high / 600) * (isTall ? 1.14 : 1.1);
  const [fx, fy] = [wide * 0.24, high * 0.12];
  const stone = '#B89A78';
  const dark = shade(stone, 0.3);
  // The pupils turn left and a little down, to where the person stands. The downward part is
  // divided by three when drawn, so it comes to 2 at most.
  const look = [-16 * opens, 6 * opens] as const;
  // Up to 0.03 a closed lid is drawn instead of an eye squashed flat. Above that the eye is
  // stretched upright about its own middle, so at 0.5 it has half its height, and the brow rises
  // with it.
  const eye = (x: number) =>
    fill(`M${x - 52} -40Q${x} ${-40 - 46} ${x + 52} -40Q${x} ${-40 + 34} ${x - 52} -40Z`, dark) +
    (opens > 0.03
      ? `<g transform="translate(${x} -42) scale(1 ${opens.toFixed(3)})">${disc(0, 0, 40, '#FFF4C8', 24) + disc(look[0], look[1] / 3, 17, '#3AC0A8', 20) + disc(look[0], look[1] / 3, 8, '#10202A', 11)}</g>`
      : line(`M${x - 44} -36Q${x} -14 ${x + 44} -36`, shade(stone, 0.5), 8)) +
    line(`M${x - 60} ${-92 - 12 * opens}Q${x} ${-118 - 14 * opens} ${x + 56} ${-88 - 12 * opens}`, dark, 17);
  const face =
    fill('M-210 220Q-250 -60 -180 -230Q-90 -330 0 -334Q90 -330 180 -230Q250 -60 210 220Z', stone) +
    fill('M40 -332Q120 -320 180 -230Q250 -60 210 220H90Q170 -60 40 -332Z', shade(stone, 0.14)) +
    fill('M-200 -190Q-110 -300 0 -304Q110 -300 200 -190L190 -140Q0 -240 -190 -140Z', shade(stone, 0.2)) +
    times(7, i => line(`M${-156 + i * 52} ${-176 - 44 * Math.sin((i / 6) * 3.14)}v34`, dark, 9)) +
    eye(-86) +
    eye(86) +
    fill('M-26 -30H26L46 70Q0 96 -46 70Z', shade(stone, 0.1)) +
    line('M-46 70Q0 96 46 70', dark, 8) +
    fill('M-80 120Q-30 100 0 114Q30 100 80 120Q30 156 0 150Q-30 156 -80 120Z', dark) +
    line('M-130 -10L-150 60L-126 110M140 30L120 90', dark, 6);
  const tall = high * (isTall ? 0.94 : 1.1);
  const x = -wide * (isTall ? 0.52 : 0.44) - 40 * fright;
  // The brush sweeps sideways over 130 units of the face, and a slower wave carries it up and
  // down. Fright draws the hand back to the body, and from 0.3 on the pose's own arms take over.
  const hand = [
    mix(x + tall * 0.2, fx - 150 * size + 130 * size * Math.abs(Math.sin(now * 2.6)), 1 - fright),
    high * 0.1 - 130 * size * Math.cos(now * 0.9),
  ] as const;
  // Hand and face change at the same fright of 0.3, so the scream comes as the brushing stops.
  const person = standing(one, tall, {
    x,
    y: high * 0.92,
    hands: fright < 0.3 ? [hand, undefined] : undefined,
    pose: {
      gaze: 0.95,
      face: fright > 0.3 ? 'scream' : 'tender',
      lean: -16 * fright + 6 * (1 - fright),
      arms: [
        [mix(60, 54, fright), mix(90, 150, fright)],
        [mix(-14, -54, fright), mix(-6, -150, fright)],
      ],
    },
  });
  const brush = place(rect(-8, -10, 16, 90, '#A8683A', 6) + rect(-17, -46, 34, 38, '#E8D8B0', 5), {
    x: person.far[0] + (fright > 0.3 ? 0 : 8),
    y: person.far[1],
    turn: 74,
    scale: size,
  });
  // Less and less of it lies there.
  const cover = many(20, 6, ({ between }, i) => {
    // Patches with a higher index begin to shrink later. At brushes 0.5 the first has 0.25 of its
    // size left and the eleventh 0.7. The drawing leaves the cover out once brushing is finished.
    const late = i / 20;
    const left = 1 - Math.min(1, Math.max(0, brushes * 1.5 - late * 0.9));
    return disc(
      fx + between(-190, 190) * size,
      fy + between(-260, 180) * size,
      between(70, 120) * size * left,
      i % 2 ? '#E8C88A' : '#F0D49A',
      between(50, 90) * size * left,
    );
  });
  // The cover is painted over the face, and the dune over both, so the chin stays buried. Person
  // and brush come last, in front of the sand.
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam(['#E8A85A', '#F4CC8A', '#D89A56'], 0, -high, 0, high)) +
    times(9, i =>
      line(
        `M${-wide * 1.3} ${-high * 0.9 + i * high * 0.2}Q0 ${-high * 0.96 + i * high * 0.2} ${wide * 1.3} ${-high * 0.88 + i * high * 0.2}`,
        '#C88A4A',
        9,
        { opacity: 0.4 },
      ),
    ) +
    place(face, { x: fx, y: fy, scale: size }) +
    (brushes < 1 ? cover : '') +
    fill(
      `M${-wide * 1.3} ${high * 0.5}Q${-wide * 0.2} ${high * 0.34} ${fx} ${high * 0.42}T${wide * 1.3} ${high * 0.36}V${high * 1.3}H${-wide * 1.3}Z`,
      beam(['#F0D090', '#C08A4E'], 0, high * 0.3, 0, high),
    ) +
    many(22, 4, ({ between }, i) => {
      // Grains trickle down from the face in a loop and fade out on the way, so their return to
      // the top isn't seen.
      const own = (now * between(0.5, 1) + between(0, 1)) % 1;
      return disc(
        fx + between(-160, 160) * size,
        fy + own * high * 0.5,
        between(4, 10),
        i % 2 ? '#F4DCA8' : '#D8A866',
        undefined,
        { opacity: (1 - own) * (fright > 0 ? 0.9 : 0.6) },
      );
    }) +
    person.drawing +
    brush;
  // The tremor rises with the eyes and dies away between 0.74 and 0.84. The two flares sit at -86
  // and 86, and 42 up, which are the eyes' own places in the face.
  return framedAs(frame, drawing, {
    push: 0.14,
    at: [fx, fy],
    shake: 8 * opens * (1 - from(0.74, 0.84)),
    glow:
      [-86, 86].map(ex => flare(fx + ex * size, fy - 42 * size, 160 * size, '#8AF0D8', 0.6 * opens)).join('') +
      haze(fx, high * 0.4, wide * 0.7, 60, '#F8E4B8', 0.4),
  });
}
