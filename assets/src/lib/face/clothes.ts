import { fade, light, mix, shade } from '../colour';
import type { Point } from '../path';
import { circle, mirrored, points, polygon, smooth, spark, stroke } from '../path';
import { beam, group, lamp, path, stop } from '../svg';

export type Outfit = 'robe' | 'cloak' | 'armour' | 'coat' | 'suit' | 'uniform' | 'dress' | 'hoodie' | 'tunic';
export type Clothes = { outfit: Outfit; colour: string; trim: string; shirt?: string };

const outline = (half: Point[]) => smooth([...half, ...mirrored(half)]);

/** Neck and shoulders below a head whose chin is at 112; `build` from 0 (slight) to 1 (broad). */
export function bodyOf(
  { outfit, colour, trim, shirt = '#EDE4FA' }: Clothes,
  { skin, build, rim = '#FF9DB8' }: { skin: string; build: number; rim?: string },
): string {
  const neck = 27 + 15 * build;
  const wide = 138 + 46 * build;
  const high = 176 - 12 * build;
  const flesh = outline([
    [0, 60, 0],
    [neck, 60, 0],
    [neck - 2, 130],
    [neck + 16, high - 24],
    [wide * 0.62, high - 6],
    [wide, high + 30],
    [wide + 22, high + 120],
    [wide + 26, 460, 0],
    [0, 460, 0],
  ]);
  const skinPart = group(
    {},
    path(flesh, { fill: beam([light(skin, 0.12), skin, shade(skin, 0.18)], -wide, 120, wide, 300) }),
    group(
      { clip: flesh },
      path(smooth(points('-60 60, 60 60, 52 124, 26 152, 0 160, -22 150, -46 122')), {
        fill: shade(mix(skin, '#B0446A', 0.25), 0.42),
        opacity: 0.62,
        blur: 5,
      }),
      path(
        stroke([
          [-8, 172, 1],
          [-40, 180, 4],
          [-wide * 0.6, high + 4, 1],
        ]),
        { fill: shade(skin, 0.35), opacity: 0.4, blur: 1.5 },
      ),
      path(
        stroke([
          [8, 172, 1],
          [40, 180, 4],
          [wide * 0.6, high + 4, 1],
        ]),
        { fill: shade(skin, 0.35), opacity: 0.4, blur: 1.5 },
      ),
    ),
  );

  const shoulders = (top: number, neckline: Point[], puff = 0): string =>
    outline([
      ...neckline,
      [neck + 16, high - 26 + top],
      [wide * 0.6, high - 12 + top],
      [wide + 4 + puff, high + 24],
      [wide + 28 + puff, high + 120],
      [wide + 34, 470, 0],
      [0, 470, 0],
    ]);
  const cloth = (shape: string, tone = colour) =>
    group(
      {},
      path(shape, {
        fill: beam([light(tone, 0.16), tone, shade(tone, 0.45)], -wide * 0.8, high - 30, wide * 0.7, 440),
      }),
      group(
        { clip: shape },
        ...[-1, 1].map(side =>
          path(
            stroke([
              [side * wide * 0.72, high + 6, 3],
              [side * wide * 0.78, high + 90, 26],
              [side * wide * 0.66, 460, 42],
            ]),
            { fill: shade(tone, 0.6), opacity: 0.55, blur: 7 },
          ),
        ),
        path(
          stroke([
            [-wide * 0.5, high - 6, 3],
            [-wide * 0.9, high + 20, 16],
            [-wide - 12, high + 120, 14],
          ]),
          { fill: light(tone, 0.35), opacity: 0.45, blur: 6 },
        ),
        path(shape, {
          fill: 'none',
          stroke: beam(
            [stop(0, '#CFB4FF', 0.85), stop(0.4, '#CFB4FF', 0), stop(0.6, rim, 0), stop(1, rim, 0.95)],
            -wide,
            0,
            wide,
            0,
          ),
          strokeWidth: 7,
          blur: 2.4,
        }),
      ),
    );
  const edge = (d: string, width = 7) =>
    path(d, {
      fill: 'none',
      stroke: beam([light(trim, 0.5), trim, shade(trim, 0.35), trim], -70, 120, 70, 420),
      strokeWidth: width,
      strokeLinejoin: 'round',
      strokeLinecap: 'round',
    });
  const vee = (depth: number, at = neck + 6): Point[] => [
    [0, depth, 0.1],
    [at * 0.7, 170, 0.7],
    [at, 138, 0.6],
  ];
  const line = (spine: Point[]) => smooth(spine, { closed: false });
  const button = (x: number, y: number, r = 5) =>
    path(circle(x, y, r), {
      fill: lamp([light(trim, 0.7), trim, shade(trim, 0.4)], x - r * 0.3, y - r * 0.4, r * 1.3),
    });

  const wardrobe: { [name in Outfit]: () => string } = {
    tunic: () =>
      group(
        {},
        skinPart,
        cloth(shoulders(0, vee(236))),
        edge(
          line([
            [-neck - 6, 138],
            [-neck * 0.6, 176],
            [0, 236, 0],
            [neck * 0.6, 176],
            [neck + 6, 138],
          ]),
        ),
      ),
    robe: () =>
      group(
        {},
        skinPart,
        path(
          polygon([
            [-neck - 8, 140],
            [0, 268],
            [neck + 8, 140],
            [0, 176],
          ]),
          { fill: shirt },
        ),
        cloth(shoulders(0, vee(262))),
        edge(
          line([
            [neck + 8, 134],
            [neck * 0.8, 184],
            [-18, 290],
            [-50, 470],
          ]),
          13,
        ),
        edge(
          line([
            [-neck - 8, 134],
            [-neck * 0.8, 184],
            [0, 262],
          ]),
          13,
        ),
        path(
          line([
            [neck + 8, 134],
            [neck * 0.8, 184],
            [-18, 290],
            [-50, 470],
          ]),
          { fill: 'none', stroke: shade(colour, 0.5), strokeWidth: 2.5, opacity: 0.6 },
        ),
      ),
    cloak: () =>
      group(
        {},
        skinPart,
        cloth(shoulders(0, vee(210)), shade(colour, 0.35)),
        ...[-1, 1].map(side =>
          cloth(
            smooth([
              [side * 10, 214, 0],
              [side * 44, 160],
              [side * (neck + 20), 126],
              [side * wide * 0.66, high - 20],
              [side * (wide + 18), high + 34],
              [side * (wide + 42), 470, 0],
              [side * 60, 470, 0],
              [side * 34, 330],
            ]),
          ),
        ),
        edge(
          line([
            [-60, 470],
            [-34, 330],
            [-10, 214],
            [-44, 160],
            [-neck - 20, 126],
          ]),
          6,
        ),
        edge(
          line([
            [60, 470],
            [34, 330],
            [10, 214],
            [44, 160],
            [neck + 20, 126],
          ]),
          6,
        ),
        path(circle(0, 212, 17), { fill: lamp([light(trim, 0.8), trim, shade(trim, 0.45)], -5, 205, 24) }),
        path(spark(0, 212, 12, 0.26, 0.85), { fill: '#fff' }),
      ),
    armour: () =>
      group(
        {},
        skinPart,
        cloth(
          shoulders(6, [
            [0, 168],
            [neck + 10, 150],
          ]),
          mix(colour, '#9AA3CC', 0.45),
        ),
        path(
          outline([
            [0, 128],
            [neck + 12, 118],
            [neck + 18, 156],
            [0, 178],
          ]),
          {
            fill: beam(['#F2F3FF', '#8E96C2', '#4B4F86', '#A9AFD8'], -50, 120, 50, 170),
            stroke: shade(trim, 0.2),
            strokeWidth: 2,
          },
        ),
        edge(
          line([
            [0, 178],
            [0, 460],
          ]),
          3,
        ),
        ...[-1, 1].map(side => {
          const plate = (y: number, w: number): string =>
            smooth([
              [side * (neck + 26), high - 30 + y],
              [side * wide * 0.8, high - 36 + y],
              [side * (wide + w), high + 12 + y],
              [side * (wide + w + 4), high + 50 + y],
              [side * wide * 0.75, high + 26 + y],
              [side * (neck + 40), high + 8 + y],
            ]);
          return [38, 18, 0]
            .map(y =>
              path(plate(y, 26 - y * 0.2), {
                fill: beam(
                  ['#FFFFFF', mix('#A9B0DA', colour, 0.3), shade(mix('#7F86B8', colour, 0.4), 0.45)],
                  side * 60 - 40,
                  high - 30 + y,
                  side * wide + 30,
                  high + 60 + y,
                ),
                stroke: trim,
                strokeWidth: 2.4,
              }),
            )
            .join('');
        }),
      ),
    coat: () =>
      group(
        {},
        skinPart,
        path(
          outline([
            [0, 150],
            [neck + 4, 134],
            [neck + 14, 200],
            [40, 470, 0],
            [0, 470, 0],
          ]),
          { fill: beam([light(shirt, 0.3), shirt, shade(shirt, 0.3)], -40, 130, 40, 400) },
        ),
        cloth(
          shoulders(0, [
            [0, 330, 0.1],
            [38, 220],
            [neck + 12, 132, 0.5],
          ]),
        ),
        ...[-1, 1].map(side =>
          path(
            smooth([
              [side * (neck + 10), 124, 0.2],
              [side * (neck + 40), 156, 0.3],
              [side * 66, 214, 0.1],
              [side * 48, 222, 0.1],
              [side * 54, 240, 0.1],
              [side * 3, 336, 0],
              [side * 26, 220],
            ]),
            {
              fill: beam([light(colour, 0.28), colour, shade(colour, 0.3)], side * 20, 130, side * 60, 320),
              stroke: trim,
              strokeWidth: 2.2,
            },
          ),
        ),
        button(0, 366, 6),
        button(0, 410, 6),
      ),
    suit: () =>
      group(
        {},
        skinPart,
        path(
          outline([
            [0, 150, 0],
            [neck + 4, 128, 0.2],
            [neck + 14, 200],
            [40, 470, 0],
            [0, 470, 0],
          ]),
          { fill: beam(['#FFFFFF', shirt, shade(shirt, 0.25)], -40, 130, 40, 400) },
        ),
        path(polygon(points('-11 156, 11 156, 8 174, 17 300, 0 330, -17 300, -8 174')), {
          fill: beam([light(trim, 0.2), trim, shade(trim, 0.45)], -16, 156, 16, 330),
        }),
        ...[-1, 1].map(side =>
          path(
            polygon([
              [side * 2, 152],
              [side * (neck + 2), 126],
              [side * (neck + 8), 150],
              [side * 22, 180],
            ]),
            { fill: beam(['#FFFFFF', shade(shirt, 0.12)], 0, 126, 0, 180), stroke: shade(shirt, 0.35), strokeWidth: 1 },
          ),
        ),
        cloth(
          shoulders(0, [
            [0, 340, 0.1],
            [34, 224],
            [neck + 12, 136, 0.4],
          ]),
        ),
        ...[-1, 1].map(side =>
          path(
            smooth([
              [side * (neck + 8), 128, 0.1],
              [side * (neck + 34), 168, 0.1],
              [side * 62, 214, 0.1],
              [side * 46, 226, 0.1],
              [side * 2, 344, 0],
              [side * 26, 220],
            ]),
            {
              fill: beam([light(colour, 0.2), shade(colour, 0.15)], side * 20, 130, side * 60, 320),
              stroke: shade(colour, 0.5),
              strokeWidth: 1.4,
            },
          ),
        ),
        button(0, 372, 5),
      ),
    uniform: () =>
      group(
        {},
        skinPart,
        cloth(
          shoulders(0, [
            [0, 148],
            [neck + 8, 140],
          ]),
        ),
        path(
          outline([
            [0, 122],
            [neck + 6, 108],
            [neck + 11, 144],
            [0, 164],
          ]),
          {
            fill: beam([light(colour, 0.22), colour, shade(colour, 0.3)], -40, 110, 40, 160),
            stroke: trim,
            strokeWidth: 2.6,
          },
        ),
        edge(
          line([
            [12, 164],
            [12, 470],
          ]),
          3,
        ),
        ...[196, 242, 288, 334].map(y => button(0, y, 6)),
        ...[-1, 1].map(side =>
          path(
            smooth([
              [side * (neck + 34), high - 24],
              [side * wide * 0.9, high - 2],
              [side * (wide + 12), high + 24],
              [side * wide * 0.84, high + 22],
              [side * (neck + 32), high - 4],
            ]),
            { fill: beam([light(trim, 0.5), trim, shade(trim, 0.4)], side * 60, high - 20, side * wide, high + 30) },
          ),
        ),
      ),
    dress: () =>
      group(
        {},
        skinPart,
        cloth(
          outline([
            [0, 262, 0.5],
            [44, 240],
            [wide * 0.56, 226, 0.4],
            [wide * 0.8, 280],
            [wide * 0.72, 470, 0],
            [0, 470, 0],
          ]),
        ),
        ...[-1, 1].map(side =>
          cloth(
            smooth([
              [side * wide * 0.74, high - 4],
              [side * (wide + 12), high + 12],
              [side * (wide + 34), high + 92],
              [side * (wide + 6), high + 124],
              [side * wide * 0.72, high + 74],
            ]),
          ),
        ),
        edge(
          line([
            [-wide * 0.56, 226],
            [-44, 240],
            [0, 262],
            [44, 240],
            [wide * 0.56, 226],
          ]),
          6,
        ),
        path(
          line([
            [-neck - 2, 138],
            [-18, 168],
            [0, 176],
            [18, 168],
            [neck + 2, 138],
          ]),
          { fill: 'none', stroke: trim, strokeWidth: 2.2 },
        ),
        path(spark(0, 186, 13, 0.3, 0.75), { fill: light(trim, 0.6), halo: trim, haloSize: 3 }),
      ),
    hoodie: () =>
      group(
        {},
        path(
          outline([
            [0, 60],
            [neck + 44, 90],
            [neck + 52, 150],
            [neck + 20, 196],
            [0, 214],
          ]),
          { fill: beam([shade(colour, 0.2), shade(colour, 0.6)], 0, 70, 0, 210) },
        ),
        skinPart,
        cloth(
          shoulders(0, [
            [0, 204],
            [neck + 2, 160],
          ]),
        ),
        path(
          line([
            [-neck - 46, 112],
            [-neck - 22, 164],
            [0, 216],
            [neck + 22, 164],
            [neck + 46, 112],
          ]),
          {
            fill: 'none',
            stroke: beam([light(colour, 0.3), colour, shade(colour, 0.35)], -80, 110, 80, 220),
            strokeWidth: 27,
            strokeLinecap: 'round',
          },
        ),
        ...[-1, 1].map(side =>
          edge(
            line([
              [side * 20, 214],
              [side * 24, 270],
              [side * 19, 322],
            ]),
            4.5,
          ),
        ),
      ),
  };
  return group({}, wardrobe[outfit](), path(circle(0, 470, wide * 1.5, 70), { fill: fade('#0C0620', 0.35), blur: 22 }));
}
