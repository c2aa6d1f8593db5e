/*
 * Draws a fairy that flies in from the upper right to a sleeping child, and either swaps a tooth
 * for a coin or strews dust. The words of the beat choose between the two. Three shares of time
 * follow one another, for coming, doing and ending, and the place of the fairy is worked out from
 * them first; wand, dust, coin and glow are then set from that place. Bed, child and quilt hang on
 * the pillow, and are layered so that the quilt covers the body.
 */
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, extra, isUpright, shown } from '../kit';

/** Who comes in at the window when a child has fallen asleep. */

const star = 'M0 -12L3 -3L12 0L3 3L0 12L-3 3L-12 0L-3 -3Z';

/** In at the window, round the bed, something under the pillow, or dust over it; and the child smiles. */
export function bedfairy(scene: Scene): Shown {
  const { by, to, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const fairy = by[0]!;
  // Without anybody in to, a little girl is put to bed, so the scene has a sleeper even if the
  // words name none.
  const child = to[0] ?? extra('a little girl');
  const isTooth = /\b(?:tooth|teeth|coins?)\b/i.test(told);
  const [comes, does, ends] = [from(0.04, 0.42), from(0.44, 0.68), from(0.7, 0.82)];
  const breath = Math.sin(clock * 2);
  const [left, right, top] = [-430, 430, -190];
  const bed =
    rect(left - 34, top - 230, 58, 400, '#B87A4A', 18) +
    rect(right - 14, top - 70, 48, 240, '#B87A4A', 14) +
    rect(left, top + 40, right - left, 90, '#8E5A36', 8) +
    rect(left + 10, top - 20, right - left - 20, 90, '#F4E8DC', 26);
  // Comes to -280, -220. Child, quilt, coin and the goal of the fairy are measured from here.
  const pillow: Point = [left + 150, top - 30];
  const pile = fill(
    `M${pillow[0] - 130} ${pillow[1] + 30}C${pillow[0] - 150} ${pillow[1] - 70} ${pillow[0] + 130} ${pillow[1] - 80} ${pillow[0] + 130} ${pillow[1] + 30}Z`,
    '#FFFFFF',
  );
  // Small children stay small: one 160 tall gets 560 / 300 times 0.6, a scale of 1.12, and is 179
  // long. From 288 on the second factor is 1, and from 300 on they are 560 long.
  const tall = (560 / Math.max(child.tall, 300)) * Math.min(1, child.tall / 320 + 0.1);
  // A person is drawn upright and then tipped by -80 degrees, which brings the head to the left,
  // onto the pillow. Others have a sleeping gait of their own and need no tipping.
  const head = child.isPerson
    ? place(
        child.draw({
          scale: tall,
          isAloft: true,
          pose: {
            face: ends > 0.3 ? 'shut' : 'asleep',
            isAloft: true,
            arms: [
              [20, 20],
              [-10, -8],
            ],
          },
        }),
        { x: pillow[0] + 240, y: pillow[1] - 34, turn: -80 },
      )
    : child.draw({ x: pillow[0] + 90, y: pillow[1] + 20, scale: 190 / child.tall, as: { gait: 'sleep' } });
  // Comes after the child in the drawing, to hide the tipped body. Its upper edge goes up and down
  // with the breath.
  const quilt =
    fill(
      `M${pillow[0] + 130} ${top + 80}C${pillow[0] + 110} ${top - 60 - 8 * breath} ${pillow[0] + 210} ${top - 120 - 8 * breath} ${pillow[0] + 360} ${top - 104 - 6 * breath}C${right - 130} ${top - 90} ${right - 20} ${top - 50} ${right - 6} ${top + 96}C${right - 200} ${top + 124} ${left + 420} ${top + 80} ${pillow[0] + 130} ${top + 80}Z`,
      '#5A7AC8',
    ) +
    times(8, i =>
      place(fill(star, '#FFE06A'), { x: pillow[0] + 210 + (i % 4) * 104, y: top - 40 + (i > 3 ? 62 : 0), scale: 1.5 }),
    );
  // Small, and yet one has to see who it is.
  const size = 250 / fairy.tall;
  // For a tooth the fairy stops lower and nearer the pillow, within reach of it.
  const spot: Point = isTooth ? [pillow[0] + 20, top - 250] : [pillow[0] + 150, top - 360];
  const start: Point = [isUp ? 330 : 560, -760];
  const turn = comes * 5;
  // The swerves are multiplied by 1 - comes, so they die out as it arrives. While it does its work
  // it sways 60 to both sides and ends where it began, as the sine runs through one full turn; the
  // small bobbing goes on.
  const at: Point = [
    mix(start[0], spot[0], comes) + 70 * Math.sin(turn) * (1 - comes) + (does > 0 ? 60 * Math.sin(does * 6.283) : 0),
    mix(start[1], spot[1], comes) - 60 * Math.sin(turn * 1.6) * (1 - comes) + 12 * Math.sin(clock * 5),
  ];
  const wand: Point = [at[0] - 60, at[1] - 80 + 40 * does];
  const guest = fairy.draw({
    x: at[0],
    y: at[1] + 120,
    scale: size,
    flip: true,
    isAloft: true,
    turn: -9 + 4 * Math.sin(clock * 4),
    hands: fairy.isPerson ? [undefined, wand] : undefined,
    pose: {
      face: 'glad',
      gaze: 0.6,
      nod: 12,
      legs: [
        [16, -30],
        [-8, -44],
      ],
      wind: 0.6,
      wave: clock,
    },
  });
  // Twenty-six stars on the path of the fairy, the last one half the way behind it.
  const trail = times(26, i => {
    // Held at 0, so stars whose turn hasn't come wait at the window.
    const back = Math.max(0, comes - i * 0.02);
    const own = (clock * 0.9 + i * 0.13) % 1;
    // The same curve as the one for the fairy, with back in place of comes; 8 is its 5 times 1.6.
    // Change one without the other and the trail leaves the path.
    return place(fill(star, i % 2 ? '#FFF6C0' : '#FFC8F0', { opacity: (1 - i / 26) * (1 - own * 0.6) }), {
      x: mix(start[0], spot[0], back) + 70 * Math.sin(back * 5) * (1 - back) + 20 * Math.sin(i * 4),
      y: mix(start[1], spot[1], back) - 60 * Math.sin(back * 8) * (1 - back) + 50 * own,
      scale: 0.8 + (i % 3) * 0.5,
      turn: clock * 90,
    });
  });
  const dust = many(40, 5, ({ between }, i) => {
    // Every flake has its own speed and falls 330 from the wand while it fades. The share does in
    // its opacity keeps the air clear until the wand is lowered.
    const own = (clock * between(0.4, 0.8) + i / 40) % 1;
    return place(fill(star, ['#FFF6C0', '#FFC8F0', '#C0E8FF'][i % 3]!, { opacity: does * (1 - own) }), {
      x: wand[0] - 20 + between(-150, 130) * own,
      y: wand[1] + 330 * own,
      scale: between(0.6, 1.4),
      turn: i * 20,
    });
  });
  // Goes from the hand of the fairy to the pillow during does.
  const coin: Point = [mix(at[0] - 50, pillow[0] - 60, does), mix(at[1], pillow[1] + 8, does)];
  // The moving coin vanishes at the pillow, and a resting one shows up with the ending, when the
  // fairy has the tooth. For other errands this is empty.
  const treasure = isTooth
    ? (does > 0.02 && does < 0.98
        ? disc(coin[0], coin[1], 26, '#FFD84A') + disc(coin[0], coin[1], 17, '#F2B02E')
        : '') +
      (ends > 0.05
        ? disc(pillow[0] - 96, pillow[1] + 14, 24, '#FFD84A') +
          disc(pillow[0] - 96, pillow[1] + 14, 15, '#F2B02E') +
          place(propOf({ name: 'tooth' }, 62), { x: at[0] - 66, y: at[1] + 20 })
        : '')
    : '';
  // A beam from where the fairy enters down to the bed, so it shifts with the shape of the
  // picture.
  const moonlight = fill(
    `M${start[0] - 90} -900L${start[0] + 120} -900L${pillow[0] + 330} ${top + 60}H${pillow[0] - 60}Z`,
    '#DCE6FF',
    { opacity: 0.14 },
  );
  return shown(
    scene,
    moonlight + bed + pile + head + quilt + trail + guest + dust + treasure + line('M0 0h0.1', '#000000', 1),
    isUp ? { left: -470, right: 440, top: -760, low: 150 } : { left: -620, right: 640, top: -700, low: 150 },
    { glow: shine(at[0], at[1], 260, '#FFF0B0', 0.6) + shine(pillow[0] + 80, top - 40, 300, '#FFE6B0', 0.4 * does) },
  );
}
