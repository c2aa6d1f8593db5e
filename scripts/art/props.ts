/*
 * Draws two pieces of SVG markup from vector shapes: an open book in a glow, and a small rock
 * island with three towers. Both return a plain group around their own origin, without an svg
 * element, so the caller has to place and scale them. Later shapes paint over earlier ones, so the
 * order of the arguments is the order of depth.
 */
import { mix, shade, tintColour } from '../../art/lib/colour';
import { box, brushStrokePath, circle, parsePathPoints, polygon, smooth } from '../../art/lib/path';
import type { SkyColours } from '../../art/lib/scene';
import { gradientFillBetween, group, path, radialGradientFill, stop } from '../../art/lib/svg';

export function book(): string {
  // Only the right-hand page is written out. A side of -1 negates x and leaves y and the third
  // value alone, so the left page is its exact mirror image.
  const page = (side: 1 | -1) =>
    smooth(
      parsePathPoints('0 6 0, 40 -14, 110 -16, 176 -2 .2, 188 50 .2, 116 34, 44 36, 0 60 0').map(([x, y, r]) => [
        x * side,
        y,
        r,
      ]),
    );
  const cover = smooth(parsePathPoints('-200 4 .2, -196 62 .2, -110 52, 0 76 .2, 110 52, 196 62 .2, 200 4 .2, 0 20'));
  const lines = [-1, 1]
    .flatMap(side =>
      [8, 18, 28].map(y =>
        brushStrokePath([
          [side * 30, y, 1],
          [side * 90, y - 10, 2.4],
          [side * 160, y - 2, 1],
        ]),
      ),
    )
    .join('');
  return group(
    {},
    path(circle(0, -30, 230, 190), {
      fill: radialGradientFill(
        [stop(0, '#FFE9C0', 0.85), stop(0.35, '#FFB0D0', 0.35), stop(1, '#B46BF5', 0)],
        0,
        0,
        230,
      ),
    }),
    path(cover, {
      fill: gradientFillBetween(['#7A3FD8', '#3A1F92'], -180, 0, 180, 70),
      stroke: '#FFC98A',
      strokeWidth: 3,
    }),
    ...([-1, 1] as const).map(side =>
      path(page(side), {
        fill: gradientFillBetween(['#FFFFFF', '#FFF1DC', '#E3CDF2'], 0, 0, side * 190, 20),
        stroke: '#B89ACB',
        strokeWidth: 1,
      }),
    ),
    path(lines, { fill: '#A585C8', opacity: 0.55 }),
  );
}

export const drawFloatingIsland = (hour: SkyColours) => {
  const stone = mix(hour.haze, '#FFFFFF', 0.35);
  // Walls stand on y 0 and rise into negative y, centred on x. For a width of 22 and a height of
  // 54 they span -11 to 11, the eaves reach 15.84 to either side and the tip lies at -54 - 33 =
  // -87.
  const tower = (x: number, w: number, h: number) =>
    path(box(x - w / 2, -h, w, h), {
      fill: gradientFillBetween([tintColour(stone, 0.4), stone, shade(stone, 0.4)], x - w / 2, 0, x + w / 2, 0),
    }) +
    path(
      polygon([
        [x - w * 0.72, -h],
        [x, -h - w * 1.5],
        [x + w * 0.72, -h],
      ]),
      { fill: gradientFillBetween([tintColour('#B23FA8', 0.3), '#7A2BC0'], x - w, 0, x + w, 0) },
    ) +
    path(box(x - 2, -h + 9, 4.4, 8, 2.2), { fill: '#FFE3A0', halo: '#FFC070', haloSize: 2 });
  return group(
    {},
    path(smooth(parsePathPoints('-62 0 .3, -40 16, -18 38, 2 56 .2, 22 34, 44 14, 62 0 .3')), {
      fill: gradientFillBetween(['#8A6BD8', '#3A2488'], -40, 0, 40, 50),
    }),
    path(circle(0, 0, 63, 10), { fill: gradientFillBetween(['#9FE0B0', '#4F9F8C'], -60, 0, 60, 4) }),
    tower(-26, 16, 34),
    tower(26, 16, 30),
    tower(0, 22, 54),
  );
};
