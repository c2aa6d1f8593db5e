/*
 * Draws one eye or one brow as SVG markup, in coordinates that are mirrored by side and projected
 * by the head model, so both follow the turn of the head. Within an eye, u runs from -1 at the
 * nose to 1 at the outer corner, and v grows downwards. Curves such as upper and lower are
 * functions of u, which along samples into outlines and drawn turns into lines of varying
 * thickness. A side that the head hides gives an empty string.
 */
import { type Joint, tubePath } from '../../bodies/limbs';
import { deepenColour, mix, parseHexColour } from '../../lib/colour';
import type { FaceFeatures } from './features';
import { createEvenSteps, HALF as HALF_HEAD_WIDTH, type HeadModel, type HeadSurfacePoint, path } from './headModel';
import { clipToPath, fill, skinLineColour, skinShadowColour } from './lines';

const irisOf = (hair: string, skin: string) => {
  // The three channels add up to at most 765, so the result lies between 0 and 1.
  const brightness = (colour: string) => parseHexColour(colour).reduce((sum, one) => sum + one) / 765;
  return mix('#4A2410', '#A8763A', Math.max(0, Math.min(1, brightness(hair) * 0.7 + brightness(skin) * 0.8 - 0.55)));
};

export function eye(head: HeadModel, side: 1 | -1, one: FaceFeatures): string {
  const { eyes, mien, skin, hair } = one;
  const { size, tall, apart, tilt, lid } = eyes;
  if (!head.isSeen(side * 0.4 * apart)) return '';
  const [half, high] = [0.215 * size, 0.15 * size * tall];
  // A wink becomes glad on side -1 and open on the other, so the branches below never meet it.
  const lids = mien.lids === 'wink' ? (side < 0 ? 'glad' : 'open') : mien.lids;
  const at = (u: number, v: number) => head.on(side * (0.4 * apart + u * half), v - tilt * u * 0.045);
  // Passing from = 1 and to = -1 walks a curve backwards, which lets two curves join into one
  // closed outline without crossing.
  const along = (way: (u: number) => number, from = -1, to = 1) =>
    createEvenSteps(from, to, 14).map(u => at(u, way(u)));
  const ink = skinLineColour(skin);
  const drawn = (way: (u: number) => number, thick: readonly number[], from = -1, to = 1) =>
    tubePath(...createEvenSteps(from, to, thick.length - 1).map((u, i): Joint => [...at(u, way(u)), thick[i]!]));
  // Height of the lid arch: 1 in the middle, about 0.82 at u = 0.5 and 0 at the corners. The clamp
  // is needed because callers go slightly past 1, where a negative base with a fractional power
  // would give NaN.
  const dome = (u: number) => Math.max(0, 1 - Math.abs(u) ** 2.3) ** 0.86;
  const bold = size ** 0.5 * (eyes.lashes ? 1.2 : 0.86);
  // Beyond the corner the lashes start from way(1) and rise by up; a negative up makes them point
  // down, as on a shut eye.
  const lashes = (way: (u: number) => number, up: number) =>
    eyes.lashes
      ? fill(
          tubePath(
            [...at(0.72, way(0.72)), 5 * bold],
            [...at(1.12, way(1) - up * 0.035), 3.6],
            [...at(1.42, way(1) - up * 0.1), 0.6],
          ) +
            tubePath(
              [...at(0.5, way(0.5)), 4 * bold],
              [...at(0.98, way(1) - up * 0.09), 2.4],
              [...at(1.16, way(1) - up * 0.15), 0.6],
            ),
          ink,
        )
      : '';
  if (lids === 'glad') {
    const way = (u: number) => 0.055 - high * 1.1 * dome(u);
    return (
      fill(
        drawn(
          way,
          [2, 7, 8.5, 8, 3].map(r => r * bold),
        ),
        ink,
      ) + lashes(way, 1)
    );
  }
  if (lids === 'shut') {
    const way = (u: number) => high * 0.72 * dome(u);
    const over = along(u => -high * 0.75 * dome(u), 1, -1);
    return (
      fill(`${path([...along(way), ...over])}Z`, one.shadow ?? skinShadowColour(skin)) +
      fill(
        drawn(
          way,
          [1.6, 5, 7, 7.5, 3].map(r => r * bold),
        ),
        ink,
      ) +
      lashes(way, -0.9)
    );
  }
  const open = { open: 1, wide: 1.34, half: 0.74, slit: 0.66 }[lids];
  const droop = lid * 0.5;
  const upper = (u: number) => -high * open * (1 - droop) * dome(u) * (1 - 0.1 * u * Math.sign(tilt || 1)) + 0.012 * -u;
  const lower = (u: number) =>
    high * (lids === 'slit' ? 0.48 : lids === 'half' ? 0.6 : 0.68) * dome(u) ** 1.15 * (1 + 0.14 * u);
  const opening = `${path([...along(upper), ...along(lower, 1, -1)])}Z`;
  const [gx, gy] = mien.gaze ?? [0, 0];
  // Since at multiplies by side again, the two factors cancel and both irises move the same way
  // across the picture.
  const [x, y] = at(side * gx * 0.5, -0.02 + gy * 0.05);
  const round = Math.min(high * 0.9, half * 0.62) * HALF_HEAD_WIDTH;
  // Narrows the iris as the turned head narrows the eye: the projected width of half the eye is
  // divided by its width seen from the front. It never gets wider than round.
  const rx = Math.min(Math.abs(at(0.5, 0)[0] - at(-0.5, 0)[0]) * (round / (half * HALF_HEAD_WIDTH)), round);
  const iris = eyes.iris ?? irisOf(hair, skin);
  const disc = (k: number, colour: string, [dx, dy] = [0, 0]) =>
    `<ellipse cx="${(x + dx * rx).toFixed(1)}" cy="${(y + dy * round).toFixed(1)}" rx="${(rx * k).toFixed(1)}" ry="${(round * k).toFixed(1)}" fill="${colour}"/>`;
  const ball = disc(1, deepenColour(iris, 0.1)) + disc(0.56, '#120A14');
  const gleam = `<circle cx="${(x + rx * 0.36).toFixed(1)}" cy="${(y - round * 0.34).toFixed(1)}" r="${(round * 0.24).toFixed(1)}" fill="#FFFFFF"/>`;
  const crease = (u: number) => upper(u) - 0.05 - size * 0.016 + droop * (0.02 + Math.max(0, u) * 0.09);
  const lidded = `${path([...along(crease, -0.92, 1.04), ...along(upper, 1, -0.95)])}Z`;
  // The ink line comes after the clipped eyeball, so it covers the cut edge along the upper lid.
  return (
    (one.shadow || droop > 0.1 ? fill(lidded, one.shadow ?? skinShadowColour(skin, 1.2)) : '') +
    clipToPath(opening, fill(opening, '#FFFBF4') + ball + gleam) +
    fill(
      drawn(
        upper,
        [2.6, 5.4, 7.4, 8.2, 5].map(r => r * bold),
        -1,
        1.05,
      ),
      ink,
    ) +
    lashes(upper, 1)
  );
}

export function drawBrow(head: HeadModel, side: 1 | -1, { brows, eyes, mien, hair, skin, age }: FaceFeatures): string {
  if (!head.isSeen(side * 0.42 * eyes.apart, -0.3)) return '';
  const [tilt, lift] = mien.brow;
  const { thick, arch, long, high } = brows;
  const y = -0.25 - high * 0.07 - (lift / HALF_HEAD_WIDTH) * 0.9;
  const wink = mien.lids === 'wink' && side < 0 ? 0.07 : 0;
  // Peaks at 1 for u = 0.3 and is 0 at u = -1. The outer side falls faster, to about -0.15 at u =
  // 1, so an arched brow ends a little below its base line.
  const rise = (u: number) => (u < 0.3 ? 1 - ((u - 0.3) / 1.3) ** 2 : 1 - ((u - 0.3) / 0.62) ** 2 * 0.9);
  const at = (u: number): HeadSurfacePoint =>
    head.on(
      side * (0.4 * eyes.apart + u * 0.27 * long),
      y + wink + (tilt / HALF_HEAD_WIDTH) * u - arch * 0.075 * rise(u),
    );
  const colour = mix(deepenColour(hair, 0.32), skinLineColour(skin), age > 0.6 ? 0.06 : 0.34);
  // Keeps the inner end at least 0.13 + 0.04 * thick from the middle of the face. With apart, long
  // and thick at 1 this gives -0.85, which is x = 0.17. Eyes with apart 0 sit on the midline, so
  // there the brow runs its full length across it.
  const inner = !eyes.apart ? -1 : Math.max(-0.95, -(0.4 * eyes.apart - 0.13 - 0.04 * thick) / (0.27 * long));
  // One value for each of the 6 points that 5 steps produce; change both together.
  const wide = [0.55, 0.98, 1, 0.72, 0.4, 0.08];
  const body = tubePath(
    ...createEvenSteps(inner, 1, 5).map((u, i): Joint => [...at(u), Math.max(0.8, 11.5 * thick * wide[i]!)]),
  );
  const hairs =
    thick > 1.8
      ? createEvenSteps(inner + 0.1, 0.8, 6)
          .map((u, i) => {
            const [a, b] = [at(u), at(u + 0.16)];
            const r = 11 * thick;
            return tubePath(
              [a[0], a[1], r * 0.5],
              [(a[0] + b[0]) / 2, a[1] - r * (0.8 + (i % 2) * 0.2), r * 0.3],
              [b[0], b[1] - r * (1.1 + (i % 2) * 0.35), 0.6],
            );
          })
          .join('')
      : '';
  return fill(body + hairs, colour);
}
