/*
 * Draws the bare head: its outline, an ear and the shaded skin. Positions are written for a face
 * seen from the front and sent through `pose.at` or `pose.all`, which shift them for a turned or
 * nodding head. The depth given there decides how far a point travels, so ears, cheeks and nose
 * move by different amounts. `skinOf` needs the finished outline, since it fills it, clips the
 * shadows to it and strokes it.
 */
import { dim, fade, light, mix, shade } from '../colour';
import type { Point } from '../path';
import { circle, mirrored, smooth, stroke } from '../path';
import { beam, group, lamp, path, stop } from '../svg';
import type { Pose } from './pose';

/** `jaw` from 0 (soft and narrow) to 1 (broad); `length` shortens the lower face of the young. */
export function faceOutline(pose: Pose, jaw: number, length = 1): string {
  // The right half from the crown to the chin. The jaw widens only the points from y 44 down: at 1
  // the point at y 74 moves from x 60 to 71.
  const half: Point[] = [
    [0, -122],
    [50, -110],
    [80, -70],
    [85, -22],
    [82, 14],
    [75 + 4 * jaw, 44],
    [60 + 11 * jaw, 74 + 2 * jaw],
    [37 + 13 * jaw, 99 + 2 * jaw],
    [15 + 8 * jaw, 112 + 2 * jaw],
    [0, 114 + 3 * jaw],
  ];
  // Scales only what lies below y 20, so the eyes and forehead keep their place: at 0.94 a chin at
  // 114 comes to 108.36.
  const face = half.map(([x, y]): Point => [x, y > 20 ? 20 + (y - 20) * length : y]);
  // The crown and the chin lie on the middle line and are left out of the mirrored half, or they
  // would appear twice. Posing comes after mirroring because a turned head is no longer
  // symmetrical.
  return smooth(pose.all([...face, ...mirrored(face.slice(1, -1))]));
}

export function ear(pose: Pose, side: 1 | -1, skin: string): string {
  // Depth 0 lets the ear move inwards but not slide with the face. At turn 1 it goes from 84 to
  // about 76.7, while the edge of the face at 84 goes to about 91.3.
  const [x, y] = pose.at(side * 84, 18, 0);
  // Multiplying each x offset by `side` makes one list serve both ears.
  const shape = smooth([
    [x - side * 8, y - 22],
    [x + side * 9, y - 25],
    [x + side * 14, y - 8],
    [x + side * 8, y + 14],
    [x - side * 2, y + 22],
    [x - side * 10, y + 12],
  ]);
  return group(
    {},
    path(shape, {
      fill: beam([light(skin, 0.1), mix(skin, '#E8708A', 0.25), shade(skin, 0.2)], x, y - 24, x, y + 22),
      stroke: shade(skin, 0.5),
      strokeWidth: 1,
    }),
    path(
      stroke([
        [x + side * 8, y - 18, 1],
        [x + side * 5, y - 6, 3.4],
        [x, y + 8, 1],
      ]),
      { fill: shade(skin, 0.4), opacity: 0.6 },
    ),
  );
}

/** The bare face: skin, its warmth and its shadows. The light comes from the upper left, and a rosy one from behind. */
export function skinOf(
  pose: Pose,
  outline: string,
  skin: string,
  { blush = 0, age = 0, jaw = 0, nose = 1, rim = '#FF9DB8' },
): string {
  const warm = mix(skin, '#FF5F7E', 0.55);
  // Some warmth remains without a blush: the opacity in the middle runs from 0.28 at 0 to 0.9 at
  // 1, and fades to nothing at the edge.
  const cheek = (side: 1 | -1) => {
    const [x, y] = pose.at(side * 47, 38);
    return path(circle(x, y, 26, 17), { fill: lamp([stop(0, warm, 0.28 + 0.62 * blush), stop(1, warm, 0)], x, y, 25) });
  };
  // The tip stands out further than the 74 that the pose assumes for the middle of the face, so at
  // turn 1 it shifts by about 39 instead of 30. The bridge, at 84, stays between them.
  const [nx, ny] = pose.at(0, 42, 96);
  const [bx, by] = pose.at(0, 8, 84);
  // Only the position is posed, the line width is kept. Opacity grows with age, 0.28 at 0.5, and
  // stops at 0.4 from about 0.71.
  const crease = (points: [number, number, number][]) =>
    path(stroke(points.map(([x, y, w]): [number, number, number] => [...pose.at(x, y), w])), {
      fill: shade(skin, 0.45),
      opacity: 0.4 * Math.min(1, age * 1.4),
    });
  // The skin goes first and the shading over it is clipped, as the blurred side shadow reaches
  // well past the face. The contour comes last and is clear at y 0, so the forehead has no hard
  // line.
  return group(
    {},
    path(outline, { fill: beam([light(skin, 0.34), light(skin, 0.08), skin, dim(skin, 0.14)], -70, -80, 70, 110) }),
    group(
      { clip: outline },
      path(
        smooth(
          [
            [104, -90],
            [70, -20],
            [72, 34],
            [52, 78],
            [10, 112],
            [40, 140],
            [120, 90],
          ].map(([x, y]): Point => pose.at(x!, y!, 0)),
        ),
        { fill: dim(skin, 0.42), opacity: 0.5, blur: 10 },
      ),
      // The hair throws its shadow on the forehead and the temples.
      path(outline, {
        fill: beam([stop(0, dim(skin, 0.42), 0.7), stop(0.6, dim(skin, 0.3), 0.24), stop(1, skin, 0)], 0, -96, 0, 6),
      }),
      path(outline, {
        fill: beam(
          [stop(0, dim(skin, 0.32), 0.45), stop(0.14, skin, 0), stop(0.86, skin, 0), stop(1, dim(skin, 0.32), 0.45)],
          -86,
          0,
          86,
          0,
        ),
      }),
      cheek(-1),
      cheek(1),
      age > 0.3 &&
        crease([
          [-30, 52, 0.4],
          [-37, 62, 2.2],
          [-38, 74, 0.4],
        ]),
      age > 0.3 &&
        crease([
          [30, 52, 0.4],
          [37, 62, 2.2],
          [38, 74, 0.4],
        ]),
      age > 0.6 &&
        crease([
          [-56, 12, 0.4],
          [-40, 19, 1.8],
          [-22, 17, 0.4],
        ]),
      age > 0.6 &&
        crease([
          [56, 12, 0.4],
          [40, 19, 1.8],
          [22, 17, 0.4],
        ]),
      path(outline, {
        fill: 'none',
        stroke: beam([stop(0, rim, 0), stop(0.55, rim, 0), stop(1, rim, 0.95)], -60, 0, 88, 20),
        strokeWidth: 6,
        blur: 1.6,
      }),
    ),
    path(
      stroke([
        [bx + 6, by, 0.5],
        [bx + 9 + jaw, by + 16, 4 * nose],
        [nx + 6 + 2 * jaw, ny - 3, 5 * nose],
        [nx + 3, ny + 4, 0.6],
      ]),
      { fill: dim(skin, 0.3), opacity: 0.2 + 0.3 * nose, blur: 1.3 },
    ),
    path(
      stroke([
        [nx - 4 - jaw, ny + 3.5, 0.5],
        [nx + 1, ny + 5.5, 2.2],
        [nx + 5 + jaw, ny + 3, 0.5],
      ]),
      { fill: dim(skin, 0.5), opacity: 0.75 },
    ),
    path(circle(nx - 2, ny - 3, 2.8, 3.8), { fill: light(skin, 0.8), opacity: 0.7, blur: 0.9 }),
    path(outline, {
      fill: 'none',
      stroke: beam([fade(shade(skin, 0.55), 0), fade(shade(skin, 0.6), 0.75)], 0, 0, 0, 90),
      strokeWidth: 1.4,
    }),
  );
}
