/*
 * Builds a room seen towards one corner, with everything projected by a single function, `at`, so
 * that walls, floor, furniture and wall drawings share one perspective. The shell is worked out
 * once per call, and the returned functions place further things in that room.
 */
import { mix, shade } from '../../lib/colour';
import { polygon } from '../../lib/path';
import { group } from '../../lib/svg';
import { drawInPerspective } from './perspective';
import { drawRepeatedly, fill, fillPolygon, PLACE_HEIGHT, PLACE_WIDTH } from './placeDrawing';

type Spot = [number, number];

interface Corner {
  x?: number;
  foot?: number;
  high?: number;
  eye?: number;
  turn?: number;
  far?: number;
  left: string;
  right?: string;
  floor: string;
  joint?: string;
  roof?: string;
  isPlain?: boolean;
}

/** Points are given as distances from the right wall, the left wall and the floor. */
export function createRoomCorner({
  x = 500,
  foot = 780,
  high = 680,
  eye = 440,
  turn = 35,
  far = 1300,
  left,
  right = shade(left, 0.2),
  floor,
  joint = shade(floor, 0.22),
  roof = shade(left, 0.45),
  isPlain,
}: Corner) {
  const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
  const middle = PLACE_WIDTH / 2;
  // The scale is 1 at the corner and grows towards the viewer; its divisor is held at a tenth of
  // `far`, so it never exceeds 10. With the defaults and a width of 1000, `at(500, 0)` gives about
  // -26, 876.
  const at = (a: number, b: number, up = 0): Spot => {
    const near = far / Math.max(far * 0.1, far - a * sin - b * cos);
    return [middle + (x - middle - a * cos + b * sin) * near, eye + (foot - up - eye) * near];
  };
  // Solves `at` for the distances where each wall reaches 60 units beyond the picture's edge, so
  // no gap shows there.
  const ends = [
    ((x + 60) * far) / (cos * far + (middle + 60) * sin),
    ((PLACE_WIDTH + 60 - x) * far) / (sin * far + (PLACE_WIDTH + 60 - middle) * cos),
  ] as const;
  const ground = (a1: number, a2: number, b1: number, b2: number, colour: string, up = 0) =>
    fillPolygon([at(a1, b1, up), at(a2, b1, up), at(a2, b2, up), at(a1, b2, up)], colour);
  const [endLeft, endRight] = ends;
  const reach = far / (sin + cos);
  // Height 0 closes the outline below the picture, as a floor; another height closes it above, as
  // a roof.
  const plane = (up: number) => [
    at(0, 0, up),
    at(endLeft, 0, up),
    [-60, up ? -60 : PLACE_HEIGHT + 60] as Spot,
    [PLACE_WIDTH + 60, up ? -60 : PLACE_HEIGHT + 60] as Spot,
    at(0, endRight, up),
  ];
  const seams = drawRepeatedly(isPlain ? 0 : 26, i =>
    ground(0, Math.min(endLeft * 2, reach * 1.2), 8 + i * 70, 13 + i * 70, joint),
  );
  const shell =
    fillPolygon([at(0, 0), at(0, 0, high), at(endLeft, 0, high), at(endLeft, 0)], left) +
    fillPolygon([at(0, 0), at(0, 0, high), at(0, endRight, high), at(0, endRight)], right);

  return {
    at,

    // Negative `u` runs along the left wall, positive along the right. Roof and floor follow,
    // covering what overhangs the walls.
    drawing: (onWalls = '') =>
      shell +
      drawInPerspective(onWalls, (u, v) =>
        u < 0 ? at(Math.min(-u, endLeft * 1.15), 0, -v) : at(0, Math.min(u, endRight * 1.15), -v),
      ) +
      fill(polygon(plane(high)), roof) +
      fill(polygon(plane(0)), floor) +
      group({ clip: polygon(plane(0)) }, seams),
    /** Draws things on the floor or at the height `up`, seen from above, with the corner at 0, 0. */
    lying: (drawing: string, up = 0) => drawInPerspective(drawing, (a, b) => at(a, b, up)),
    block: (a: number, b: number, wide: number, deep: number, tall: number, colour: string, up = 0) => {
      const [a2, b2, top] = [a + wide, b + deep, up + tall];
      // With the defaults, a block 200 tall shows its top, one 400 tall neither face, and one
      // raised to 400 its underside.
      const lid = foot - top > eye ? top : foot - up < eye ? up : undefined;
      return (
        fillPolygon([at(a2, b, up), at(a2, b2, up), at(a2, b2, top), at(a2, b, top)], shade(colour, 0.32)) +
        fillPolygon([at(a, b2, up), at(a2, b2, up), at(a2, b2, top), at(a, b2, top)], colour) +
        (lid === undefined ? '' : ground(a, a2, b, b2, mix(colour, '#FFFFFF', lid === top ? 0.16 : 0), lid))
      );
    },
  };
}
