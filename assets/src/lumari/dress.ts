/*
 * Draws neck, blouse and cape around the middle line x = 0, so that one side can be had from the
 * other by turning the sign of x. The order of painting matters: the neck lies under the blouse,
 * the cape over it, then threads under their stars, and at last collar and ribbon. `ribbon` stands
 * apart because it needs no skin colour and shares none of the outlines.
 */
import { light, mix, shade } from '../lib/colour';
import type { Point } from '../lib/path';
import { circle, mirrored, points, smooth, spark, stroke } from '../lib/path';
import { beam, group, lamp, path, stop } from '../lib/svg';

const cloth = '#2B1B73';
const gold = '#FFC98A';
/**
 * Takes the points of one half, from the middle line round to the middle line, and lets the
 * mirrored ones close the shape.
 */
const both = (half: Point[]) => smooth([...half, ...mirrored(half)]);

/** A cape of night with stars sewn into it, over a pale blouse with a rose ribbon. */
export function dress(skin: string): string {
  // Reaches down to 220 though the blouse begins near 150; the blouse covers the overlap, so no
  // gap shows at the neckline.
  const neck = both(points('0 80 0, 25 80 0, 24 132, 34 160, 60 180, 0 220 0'));
  const blouse = both(points('0 150 0, 27 146 .3, 42 182, 74 250, 80 420 0, 0 420 0'));
  const collar = [-1, 1].map(side =>
    smooth(points('3 166 0, 27 134 .3, 40 146 .4, 44 176 .2, 24 196 .2').map(([x, y, r]): Point => [x * side, y, r])),
  );
  // Side -1 negates x and leaves the third value as it is. The same outline serves as fill, as
  // clip for the blurred folds and as the coloured rim, so blur can't spill past the edge of the
  // cape.
  const cape = (side: 1 | -1) =>
    smooth(
      points('20 196 .2, 46 162 .5, 82 178, 122 206, 150 262, 164 340, 168 440 0, 66 440 0, 52 330, 36 250').map(
        ([x, y, r]): Point => [x * side, y, r],
      ),
    );
  // These are the inner edge points of `cape`, from top to bottom and left open. If that edge
  // moves there, it must move here too, or the gold trim leaves the cloth.
  const hem = (side: 1 | -1) =>
    smooth(
      points('20 196, 36 250, 52 330, 66 440').map(([x, y]): Point => [x * side, y]),
      { closed: false },
    );
  // Position, then size. The order counts, because `thread` finds stars by index: 0 to 3 lie on
  // the left half, 4 to 7 on the right.
  const sewn: [number, number, number][] = [
    [-118, 262, 5],
    [-92, 300, 3.4],
    [-124, 334, 4.2],
    [-82, 356, 3],
    [112, 320, 3.4],
    [134, 286, 4.4],
    [90, 352, 4],
    [130, 366, 3],
  ];
  // Joins two stars by their index, so `thread(5, 4)` gives "M134 286L112 320". An index outside
  // the list would throw.
  const thread = (from: number, to: number) => `M${sewn[from]![0]} ${sewn[from]![1]}L${sewn[to]![0]} ${sewn[to]![1]}`;
  return group(
    {},
    path(neck, { fill: beam([shade(mix(skin, '#C05078', 0.3), 0.3), skin], 0, 104, 0, 190) }),
    path(blouse, { fill: beam(['#FFFFFF', '#EBDDFB', '#B99BE6'], 0, 150, 0, 400) }),
    ...[-34, -14, 14, 34].map(x =>
      path(
        stroke([
          [x * 0.5, 206, 1],
          [x * 0.8, 290, 5],
          [x, 420, 3],
        ]),
        { fill: '#A688D8', opacity: 0.5, blur: 1.5 },
      ),
    ),
    ...([-1, 1] as const).map(side =>
      group(
        {},
        path(cape(side), { fill: beam([light(cloth, 0.2), cloth, shade(cloth, 0.45)], -140, 180, 140, 430) }),
        group(
          { clip: cape(side) },
          path(
            stroke([
              [side * 70, 176, 4],
              [side * 96, 280, 20],
              [side * 92, 440, 34],
            ]),
            { fill: '#130A3A', opacity: 0.55, blur: 6 },
          ),
          path(
            stroke([
              [side * 96, 186, 4],
              [side * 132, 270, 18],
              [side * 140, 440, 24],
            ]),
            { fill: '#7E5BE0', opacity: 0.5, blur: 7 },
          ),
          path(cape(side), {
            fill: 'none',
            stroke: side < 0 ? '#BFA0FF' : '#FF9DC0',
            strokeWidth: 7,
            blur: 2,
            opacity: 0.9,
          }),
        ),
        path(hem(side), {
          fill: 'none',
          stroke: beam(['#FFF0C8', gold, '#D77F6A', gold], 0, 190, 0, 430),
          strokeWidth: 5.5,
          strokeLinecap: 'round',
        }),
      ),
    ),
    path(thread(0, 1) + thread(1, 2) + thread(2, 3) + thread(5, 4) + thread(4, 6) + thread(6, 7), {
      fill: 'none',
      stroke: gold,
      strokeWidth: 1.1,
      opacity: 0.65,
    }),
    ...sewn.map(([x, y, size]) =>
      path(spark(x, y, size * 1.7, 0.24, 0.85), { fill: '#FFE9C4', halo: gold, haloSize: 1.6 }),
    ),
    ...collar.map(d =>
      path(d, { fill: beam(['#FFFFFF', '#D9C6F4'], 0, 134, 0, 196), stroke: '#9C7FCC', strokeWidth: 1 }),
    ),
    ribbon(),
  );
}

/**
 * Ends come before wings and the round knot after both, so that the knot hides where the two
 * halves meet at the middle.
 */
function ribbon(): string {
  const pink = beam(['#FFC0CF', '#F4669C', '#B52A8E'], -40, 180, 40, 262);
  const wing = (side: 1 | -1) =>
    smooth(points('2 194 0, 24 172, 46 176, 44 204, 24 212').map(([x, y, r]): Point => [x * side, y, r]));
  const end = (side: 1 | -1) =>
    smooth(points('0 196 0, 12 214, 26 262 0, 15 256 0, 6 266 0, 2 226').map(([x, y, r]): Point => [x * side, y, r]));
  return group(
    {},
    ...([-1, 1] as const).flatMap(side => [
      path(end(side), { fill: pink }),
      path(wing(side), { fill: pink, stroke: '#8E1F6E', strokeWidth: 0.8 }),
      path(
        stroke([
          [side * 6, 194, 1],
          [side * 22, 190, 4],
          [side * 34, 188, 0.6],
        ]),
        { fill: '#9C1F74', opacity: 0.6 },
      ),
    ]),
    path(circle(0, 196, 12), { fill: lamp(['#FFF6DC', gold, '#C4694E'], -4, 191, 17) }),
    path(circle(0, 196, 30), { fill: lamp([stop(0, '#FFE3B0', 0.5), stop(1, '#FFE3B0', 0)], 0, 196, 30) }),
    path(spark(0, 196, 10, 0.28, 0.85), { fill: '#FFFFFF' }),
  );
}
