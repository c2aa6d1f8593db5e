/*
 * Draws a tall picture of a muscular Pobbin as SVG text. Rays and a glow fill the back, the figure
 * from `pobbin` comes next, and a body of smooth outlines is painted over it. The body has its own
 * coordinates with x = 0 as the middle line, moved as a group to (270, 500), so most paired parts
 * are described once and mirrored by a changed sign.
 */
import { brushStrokePath, circle, parsePathPoints, smooth, sparkPath } from '../../art/lib/path';
import { gradientFillBetween, group, path, place, radialGradientFill, stop, wrapInSvg } from '../../art/lib/svg';
import { pobbin } from './pobbin';

/**
 * Runs from light to dark between two points. Each part of the body passes points near its own
 * corners, so it gets the whole range of shades.
 */
const skin = (x0: number, y0: number, x1: number, y1: number) =>
  gradientFillBetween(['#E3D0FF', '#B98BF6', '#7E45DC', '#5626B5'], x0, y0, x1, y1);
const line = { stroke: '#42208F', strokeWidth: 3, strokeLinejoin: 'round' };
/**
 * The third number of a point is the width of the stroke there, or 4 if it is left out: widths 1,
 * 5, 1 give a fold that swells and tapers off. The strokes are joined to one path, so the opacity
 * applies to them together.
 */
const crease = (...ways: string[]) =>
  path(ways.map(way => brushStrokePath(parsePathPoints(way).map(([x, y, width = 4]) => [x, y, width]))).join(''), {
    fill: '#42208F',
    opacity: 0.6,
  });

/**
 * Draws the raised arm on the side of positive x. The caller mirrors the whole group for the other
 * arm, which mirrors its shading too.
 */
function flexed(): string {
  const upper = smooth(parsePathPoints('92 -8, 150 -34, 210 -58, 250 -36, 246 8, 196 34, 130 54, 88 46'));
  const fore = smooth(parsePathPoints('208 4, 196 -46, 186 -98, 202 -132, 236 -134, 258 -96, 264 -36, 248 12'));
  const fist = smooth(parsePathPoints('184 -136, 192 -172, 222 -182, 244 -166, 246 -138, 226 -120, 198 -120'));
  // The forearm comes first, so the fist hides its end at the wrist and the upper arm its end at
  // the elbow.
  return group(
    {},
    path(fore, { fill: skin(180, -130, 268, 10), ...line }),
    path(fist, { fill: skin(184, -180, 250, -120), ...line }),
    path(upper, { fill: skin(110, -60, 230, 60), ...line }),
    crease(
      '138 -26 1, 176 -44 5, 216 -34 1',
      '150 38 1, 190 22 4, 224 4 1',
      '200 -158 1, 216 -152 4, 234 -156 1',
      '224 -100 1, 232 -66 4, 230 -30 1',
    ),
    path(circle(176, -22, 22, 10), { fill: '#FFFFFF', opacity: 0.35, blur: 4, transform: 'rotate(-20 176 -22)' }),
  );
}

export function drawMuscularPobbin(): string {
  // Makes 16 triangles that meet at (270, 400), the centre of the glow. They start 2π / 16, about
  // 0.39, apart and are 0.2 wide, so light and gaps are nearly equal. The length of 900 reaches
  // past the farthest corner, about 622 away.
  const rays = Array.from({ length: 16 }, (_, i) => {
    const at = (turn: number) => `${270 + Math.cos(turn) * 900} ${400 + Math.sin(turn) * 900}`;
    const turn = (i / 16) * Math.PI * 2;
    return `M270 400L${at(turn)}L${at(turn + 0.2)}Z`;
  }).join('');
  // Both halves are written out here, so a point such as 132 30 must keep its partner -132 30 or
  // the body becomes lopsided.
  const torso = smooth(
    parsePathPoints(
      '0 -40 .3, 60 -46, 116 -22, 132 30, 112 104, 80 168, 74 226 .3, 0 240, -74 226 .3, -80 168, -112 104, -132 30, -116 -22, -60 -46',
    ),
  );
  // Only x changes its sign: 74 212 becomes -74 212 for the other leg, while the third number
  // stays.
  const legs = [-1, 1].map(side =>
    smooth(
      parsePathPoints('6 214 .2, 74 212 .3, 84 280, 66 340, 62 372 .3, 14 372 .3, 8 300').map(([x, y, round]) => [
        x * side,
        y,
        round,
      ]),
    ),
  );
  // The order hides the joints: legs, feet and arms come before the torso, which covers the
  // shoulders. The trunks then cover the hips, where the torso ends at y = 240 and the legs begin
  // at 212, and the belt covers the upper edge of the trunks. In the chest only the middle of the
  // gradient is mirrored, from 10 to 80 on one side and from -90 to -20 on the other, so both
  // halves are lit from the same direction.
  return wrapInSvg(
    540,
    960,
    path('M0 0H540V960H0Z', { fill: gradientFillBetween(['#45209E', '#2A1268', '#170A3C'], 0, 0, 0, 960) }),
    path(rays, { fill: '#9B5BF0', opacity: 0.28 }),
    path('M0 0H540V960H0Z', {
      fill: radialGradientFill(
        [stop(0, '#FF86C8', 0.65), stop(0.5, '#A445E8', 0.25), stop(1, '#A445E8', 0)],
        270,
        400,
        430,
      ),
    }),
    path(circle(270, 868, 190, 26), { fill: '#0B0524', opacity: 0.55, blur: 10 }),
    place(pobbin({ facing: 0, grim: true }), { x: 270, y: 376, scale: 2.5 }),
    group(
      { transform: 'translate(270 500)' },
      ...legs.map(d => path(d, { fill: skin(-80, 210, 80, 372), ...line })),
      ...[-1, 1].map(side =>
        path(
          smooth(
            parsePathPoints('2 380 .4, 6 354, 34 342, 66 352, 78 376, 72 384 .4').map(([x, y, round]) => [
              x * side,
              y,
              round,
            ]),
          ),
          { fill: skin(-60, 344, 60, 386), ...line },
        ),
      ),
      crease('34 240 1, 48 286 5, 40 330 1', '-34 240 1, -48 286 5, -40 330 1'),
      flexed(),
      group({ transform: 'scale(-1 1)' }, flexed()),
      path(torso, { fill: skin(-110, -40, 110, 230), ...line }),
      ...[-1, 1].map(side =>
        path(
          smooth(
            parsePathPoints('4 -14, 60 -28, 106 -4, 104 46, 54 66, 4 52').map(([x, y, round]) => [x * side, y, round]),
          ),
          {
            fill: gradientFillBetween(['#EBDDFF', '#B98BF6', '#8A52E2'], side * 50 - 40, -30, side * 50 + 30, 66),
            stroke: '#42208F',
            strokeWidth: 2.4,
          },
        ),
      ),
      crease(
        '0 60 1, 0 130 5, 0 212 1',
        '-58 92 1, -28 98 4, -6 92 1',
        '58 92 1, 28 98 4, 6 92 1',
        '-54 132 1, -28 138 4, -6 132 1',
        '54 132 1, 28 138 4, 6 132 1',
        '-48 172 1, -26 178 4, -6 172 1',
        '48 172 1, 26 178 4, 6 172 1',
      ),
      path(
        smooth(
          parsePathPoints(
            '-77 200 .2, 0 210, 77 200 .2, 92 292 .2, 52 302, 6 296 .2, 0 262 .2, -6 296 .2, -52 302, -92 292 .2',
          ),
        ),
        {
          fill: gradientFillBetween(['#FF9DC0', '#D5259B'], 0, 200, 0, 300),
          stroke: '#7A1466',
          strokeWidth: 3,
        },
      ),
      path(smooth(parsePathPoints('-79 196 .2, 0 206, 79 196 .2, 80 222 .2, 0 232, -80 222 .2')), {
        fill: gradientFillBetween(['#FFF0C0', '#F5B54E', '#B5652E'], -60, 196, 60, 232),
        stroke: '#7A4222',
        strokeWidth: 2.4,
      }),
      path(circle(0, 218, 24), {
        fill: radialGradientFill(['#FFFFFF', '#FFD98A', '#C9823A'], -7, 210, 34),
        stroke: '#7A4222',
        strokeWidth: 2.4,
      }),
      path(sparkPath(0, 218, 17, 0.3, 0.85), { fill: '#FFFFFF' }),
    ),
    ...[
      [66, 150, 22],
      [470, 122, 30],
      [96, 720, 18],
      [462, 700, 20],
      [270, 70, 14],
    ].map(([x, y, size]) =>
      path(sparkPath(x!, y!, size!, 0.2, 0.72), { fill: '#FFFFFF', halo: '#FF86C8', haloSize: 6 }),
    ),
  );
}
