/*
 * Draws someone opening a freezer chest, digging through the packs and holding up what lay
 * underneath. Four ramps run through the scene, and one shared point carries the find: the hands,
 * the thing, the rays and the glow all take their place from it. The chest is painted after the
 * person, the packs and the find, so its front hides whatever is still inside.
 */
import { disc, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { clockOf, isUpright, seenAs } from '../kit';
import { greatsword } from './blades';

/** Between the peas and the pizzas lies something that nobody has ever bought. */

const PACKS = ['#5AB86A', '#E8584A', '#4A8AD8', '#F2B83A', '#E89AC0'];
export function frozen(scene: Scene): Shown {
  const { by, what, from, beat } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  const thing = what!;
  const glows = /\b(?:glow\w*|magic\w*|shin\w*|shining|golden|enchanted|legendary)\b/i.test(beat.told ?? '');
  // Digging fades out while lifting has already begun, so the hands go straight from one to the
  // other. Raising starts only after the lift is complete.
  const [opens, digs, lifts, up] = [
    from(0.06, 0.2),
    from(0.22, 0.3) * (1 - from(0.44, 0.5)),
    from(0.46, 0.64),
    from(0.66, 0.78),
  ];
  const top = -250;
  const size = (1.16 * 520) / one.tall;
  const isSword = /sword|excalibur|blade/.test(`${thing.noun} ${thing.name}`);
  // The find rises from -180 inside the chest to -470 in front of the body, then to -660 overhead,
  // with a slight bob.
  const at: Point = [mix(20, 70, up), mix(top + 70, mix(-470, -660, up), lifts) + 4 * Math.sin(clock * 2)];
  const stir = digs * 30 * Math.sin(clock * 13);
  // Lifting is tested before digging because the two overlap: as soon as it passes 0.05, both
  // hands grip the shared point, one just below the other. Before that they stir in opposite
  // directions or rest on the lid's height.
  const seen = one.act({
    y: 16,
    scale: size,
    hands:
      lifts > 0.05
        ? [
            [at[0] + 8, at[1] + 6],
            [at[0] - 8, at[1] + 34],
          ]
        : digs > 0.1
          ? [
              [80 + stir, top + 20],
              [-70 - stir, top + 20],
            ]
          : [
              [130, mix(top, top - 40, opens)],
              [-130, mix(top, top - 40, opens)],
            ],
    pose: {
      gaze: 0.3,
      lean: 10 * Math.max(digs, 0.4 * (1 - lifts)),
      nod: mix(15, -12, up),
      face: up > 0.5 ? 'cheer' : lifts > 0.3 ? 'love' : digs > 0.3 ? 'puzzled' : 'calm',
      wind: 0.4 * up,
      wave: clock,
    },
  });
  // Two rows of eight, the second 22 higher. The absolute sine lets packs jump up by as much as 34
  // but never sink, and only while someone digs.
  const packs = many(16, 4, ({ between }, i) =>
    place(rect(-46, -32, 92, 64, PACKS[i % 5]!, 6) + rect(-34, -18, 68, 17, '#FFFFFF', 3, { opacity: 0.8 }), {
      x: -260 + (i % 8) * 74,
      y: top + 14 - (i > 7 ? 22 : 0) - 34 * digs * Math.abs(Math.sin(clock * 12 + i)),
      turn: between(-24, 24),
    }),
  );
  const half = isUp ? 320 : 380;
  const chest =
    rect(-half, top + 16, half * 2, 330, '#E8F2FA', 22) +
    rect(-half, top + 8, half * 2, 40, '#FFFFFF', 14) +
    rect(-half + 24, top + 90, half * 2 - 48, 120, '#3E8AD0', 14) +
    times(5, i =>
      place(line('M0 -34V34M-30 -17L30 17M-30 17L30 -17', '#FFFFFF', 8), {
        x: (i - 2) * half * 0.36,
        y: top + 150,
        scale: 0.9,
      }),
    ) +
    times(11, i => rect(-half + 16 + i * (half * 0.18), top + 40, 13, 14 + (i % 3) * 11, '#FFFFFF', 6));
  // The inner shift is applied before the outer turn, so the sword swings from 64 to 4 degrees
  // about the point held by the hands. Other things are shown sitting where such a figure exists,
  // and otherwise drawn plainly.
  const carried = isSword
    ? place(place(greatsword('#8AD4FF', 0.6 + 0.4 * Math.sin(clock * 4)), { y: 470 }), {
        x: at[0],
        y: at[1],
        scale: 0.56,
        turn: mix(64, 4, up),
      })
    : (sat(thing, { x: at[0], y: at[1] + 60, high: 230, clock, face: up > 0.5 ? 'glad' : 'surprise' }) ??
      thing.draw({ x: at[0], y: at[1] + 20, scale: seenAs(thing, 150, 220), isAloft: true }));
  // Twelve rays at 30 degrees apart fill the circle and turn slowly together.
  const rays =
    up > 0.05
      ? times(12, i =>
          place(`<path d="M0 0L1300 -70V70Z" fill="#BFE8FF" opacity="${(0.2 * up).toFixed(2)}"/>`, {
            x: at[0],
            y: at[1] - 130,
            turn: i * 30 + clock * 8,
          }),
        )
      : '';
  // Cold mist appears as the chest opens, fades out before each loop restarts and climbs higher
  // once the find is halfway up.
  const frost = many(30, 8, ({ between }) => {
    const own = (clock * between(0.3, 0.7) + between(0, 1)) % 1;
    return disc(
      between(-half, half),
      top - 260 * own * (lifts > 0.5 ? 1.6 : 1),
      between(8, 30) * (0.5 + own),
      '#E6F6FF',
      undefined,
      { opacity: 0.4 * opens * (1 - own) },
    );
  });
  return {
    drawing: rays + seen.drawing + packs + (lifts > 0.02 ? carried : '') + chest + frost,
    glow:
      shine(0, top, 420, '#CFEFFF', 0.6 * opens * (1 - 0.4 * up)) +
      shine(at[0], at[1] - 130 * up, 330, glows || isSword ? '#8AD4FF' : '#FFE9A8', 0.7 * lifts),
    view: { x: 0, y: isUp ? -470 : -400, zoom: (isUp ? 1.5 : 1.12) * (1 + 0.06 * scene.time), isExact: true },
    isAlone: true,
  };
}
