/*
 * Draws one eye in a choice of styles, each a function from the same measurements to an SVG
 * string. Shared helpers supply an outline between the two corners, an upper lid, a curve for a
 * closed eye, lashes and an iris. A typical open eye paints the white, clips the iris to the
 * outline and then lays the lid over the cut edge, so the order of the joined strings matters.
 * Left and right eyes come from one formula mirrored by side, while the gaze is not mirrored.
 */
import { clipToPath, dimSkinColour, drawDot, fill, strokedPath } from '../../../heads/visage/lines';
import { mix } from '../../../lib/colour';
import { brushStrokePath } from '../../../lib/path';

const WHITE = '#FFFDF6';

interface Eye {
  x: number;
  y: number;
  /** Side of the picture on which the eye is: 1 is right, -1 left. */
  side: 1 | -1;
  /** Half the width of the eye. */
  wide: number;
  /** How far the upper lid is open; 1 is average. */
  up: number;
  /**
   * Scales how far the lower lid hangs; some styles ignore it.
   */
  down: number;
  /**
   * In the curved lids, 0 keeps both halves even and 1 takes away the lift of the inner half.
   */
  slant: number;
  closed?: 'glad' | 'shut';
  /**
   * Each unit lifts the outer corner by 9 and lowers the inner one by 3.
   */
  tilt: number;
  /**
   * Across and down in picture directions, so equal values make both eyes look the same way.
   */
  gaze: readonly [number, number];
  iris: string;
  ink: string;
  skin: string;
  isLashed: boolean;
  shadow?: string;
}

const PUPIL = '#140C16';

/**
 * The pen has to be at the outer corner before over and at the inner one before under, because
 * both return curves without a starting point. The heights are those of control points: on a level
 * eye with no slant, 40 lifts the middle of the lid by 30.
 */
function drawn({ x, y, side, wide, tilt, slant }: Eye, far = 1) {
  const [ox, oy, ix, iy] = [x + side * wide * far, y - tilt * 9, x - side * wide * far, y + tilt * 3];
  const over = (up: number) =>
    `C${x + side * wide * 0.6} ${oy - up} ${x - side * wide * 0.55} ${iy - up * (1 - slant)} ${ix} ${iy}`;
  const under = (down: number) =>
    `C${x - side * wide * 0.6} ${iy + down} ${x + side * wide * 0.6} ${oy + down} ${ox} ${oy}`;
  return { ox, oy, ix, iy, over, under, lens: (up: number, down: number) => `M${ox} ${oy}${over(up)}${under(down)}Z` };
}

/**
 * Follows the lid curve inwards and returns along a higher one to a tail beyond the outer corner,
 * so the lid is heaviest on the outside. It uses the eye's full width, so a style with a narrower
 * opening must pass a narrowed eye.
 */
function lid(eye: Eye, up: number, thick = 15, tail = 18) {
  const { x, side, wide } = eye;
  const { ox, oy, iy, over } = drawn(eye);
  const [tx, ty] = [ox + side * tail, oy - tail * 0.5];
  return fill(
    `M${ox} ${oy + 3}${over(up)}C${x - side * wide * 0.5} ${iy - (up + thick * 0.7) * (1 - eye.slant)} ${x + side * wide * 0.7} ${oy - up - thick * 1.5} ${tx} ${ty}Z`,
    eye.ink,
  );
}

function arc(eye: Eye, { thick = 15, high = 0.62, far = 1 } = {}) {
  const { x, y, side, wide, closed, ink } = eye;
  const way = closed === 'glad' ? -1 : 1;
  // With wide 50 and high 0.62, a glad eye has its ends about 8 below y and its middle 31 above; a
  // shut one is the reverse.
  const [from, top] = [y - way * wide * 0.16, y + way * wide * high];
  return fill(
    brushStrokePath([
      [x - side * wide * far, from, thick * 0.3],
      [x - side * wide * 0.5 * far, (from + top * 2) / 3, thick * 0.9],
      [x + side * wide * 0.1, top, thick],
      [x + side * wide * 0.6 * far, (from + top * 2) / 3, thick * 0.9],
      [x + side * wide * 1.04 * far, from + way * -2, thick * 0.4],
    ]),
    ink,
  );
}

const lashes = (eye: Eye, up: number, count: number, way: 1 | -1 = -1) => {
  const { x, y, side, wide, ink } = eye;
  return Array.from({ length: count }, (_, i) => {
    // Lashes start near the outer corner and move inwards: 0.98, 0.64, 0.3. Their rise follows the
    // bulge of the lid, and an up of 0 puts the roots on y.
    const part = 0.98 - i * 0.34;
    const rise = up * (1 - part ** 2) * 0.8;
    return strokedPath(
      `M${x + side * wide * part} ${y + way * rise}l${side * (20 - i * 6)} ${way * (15 + i * 4)}`,
      ink,
      8,
    );
  }).join('');
};

/**
 * The disc knows nothing of the lids, so callers clip it to the opening. A glint of 0 leaves out
 * the highlight.
 */
const iris = ({ x, y, gaze: [gx, gy], wide, iris: colour }: Eye, r: number, glint = 0.24) => {
  const [cx, cy] = [x + gx * wide * 0.4, y - 1 + gy * wide * 0.3];
  return (
    drawDot(cx, cy, r, colour) +
    drawDot(cx, cy, r * 0.54, PUPIL) +
    (glint ? drawDot(cx + r * 0.36, cy - r * 0.38, r * glint, '#FFFFFF') : '')
  );
};

export const eyeStyles = {
  round: eye => {
    // The lash points down for a shut eye and up for a glad one.
    if (eye.closed)
      return arc(eye, { thick: 14 }) + (eye.isLashed ? lashes(eye, 0, 1, eye.closed === 'glad' ? -1 : 1) : '');
    const { lens, ox, oy, over } = drawn(eye);
    const [up, down] = [eye.wide * 1.15 * eye.up, eye.wide * 0.95 * eye.down];
    return (
      fill(lens(up, down), WHITE) +
      clipToPath(lens(up, down), iris(eye, eye.wide * 0.6)) +
      strokedPath(`M${ox} ${oy}${over(up)}`, eye.ink, 11) +
      (eye.isLashed ? lashes(eye, up, 2) : '')
    );
  },
  almond: eye => {
    if (eye.closed) return arc(eye, { thick: 17, high: 0.46 });
    const { lens, ox, oy, over } = drawn(eye);
    const [up, down] = [eye.wide * 0.9 * eye.up, eye.wide * 0.56 * eye.down];
    // The group repeats the lid curve 20 higher, as a fold in a dimmed skin colour.
    return (
      fill(lens(up, down), WHITE) +
      clipToPath(lens(up, down), iris(eye, eye.wide * 0.54, 0.2)) +
      `<g transform="translate(0 -20)">${strokedPath(`M${ox} ${oy}${over(up)}`, dimSkinColour(eye.skin, 0.3), 6)}</g>` +
      lid(eye, up)
    );
  },
  dot: eye => {
    const { x, y, wide, up, down, ink, gaze, side, slant } = eye;
    if (eye.closed) return arc(eye, { thick: 13, high: 0.5, far: 0.74 });
    const [cx, cy] = [x + gaze[0] * wide * 0.34, y + gaze[1] * wide * 0.26];
    const r = wide * 0.36;
    const ball = `<ellipse cx="${cx}" cy="${cy}" rx="${r}" ry="${r * 1.26}" fill="${ink}"/>${drawDot(cx + r * 0.34, cy - r * 0.5, r * 0.26, '#FFFFFF')}`;
    // A wide open eye gets a white disc behind the dot. Above 0.9 the dot is whole, and lower
    // values let a straight lid cut it.
    if (up > 1.2) return drawDot(x, y, wide * 0.74, WHITE) + ball;
    if (up > 0.9) return ball;
    // With wide 50, up 0.5 and no slant, r is 18 and the cut lies about 6 above y.
    const top = y - r * 1.3 * up * (slant ? 0.9 : 0.5);
    const edge = [x - side * wide * 0.7, top + slant * 22, x + side * wide * 0.8, top - slant * 6 + 2] as const;
    const below = `M${edge[0]} ${edge[1]}L${edge[2]} ${edge[3]}V${y + 90 * down}H${edge[0]}Z`;
    return clipToPath(below, ball) + strokedPath(`M${edge[0]} ${edge[1]}L${edge[2]} ${edge[3]}`, ink, 12);
  },
  bean: eye => {
    const { x, y, wide, up, ink, gaze, side } = eye;
    if (eye.closed === 'glad')
      return strokedPath(
        `M${x - side * wide * 0.7} ${y - 26}L${x + side * wide * 0.6} ${y}L${x - side * wide * 0.7} ${y + 26}`,
        ink,
        14,
      );
    if (eye.closed) return arc(eye, { thick: 14, far: 0.8 });
    // Keeps the height between about 0.41 and 0.95 of wide, however far the lid is open.
    const [rx, ry] = [wide * 0.52, wide * 0.82 * Math.min(1.16, Math.max(0.5, up))];
    const [cx, cy] = [x + gaze[0] * wide * 0.26, y + gaze[1] * 12];
    return (
      `<ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}" fill="${ink}"/>` +
      `<ellipse cx="${cx}" cy="${cy + ry * 0.34}" rx="${rx * 0.66}" ry="${ry * 0.5}" fill="${eye.iris}"/>` +
      drawDot(cx + rx * 0.26, cy - ry * 0.42, rx * 0.38, '#FFFFFF') +
      (up < 0.9
        ? strokedPath(
            `M${x - side * wide * 0.8} ${cy - ry + eye.slant * 30}L${x + side * wide * 0.9} ${cy - ry - eye.slant * 10}`,
            ink,
            12,
          )
        : '') +
      (eye.isLashed ? lashes({ ...eye, wide: wide * 0.62 }, ry, 2) : '')
    );
  },
  leaf: eye => {
    const { x, y, wide, gaze, closed } = eye;
    if (closed) {
      // One negative height bends both edges the same way, which leaves a crescent: arching up for
      // glad, hanging down for shut.
      const [up, down] = closed === 'glad' ? [0.9, -0.5] : [-0.1, 0.6];
      return fill(drawn(eye).lens(wide * up, wide * down), eye.ink);
    }
    const shape = drawn(eye, 1.06).lens(wide * 0.92 * eye.up, wide * 0.62 * eye.down);
    const cx = x + gaze[0] * wide * 0.4;
    const glow = mix(eye.iris, '#FFD23A', 0.6);
    const ball = (rx: number, ry: number, colour: string) =>
      `<ellipse cx="${cx}" cy="${y + gaze[1] * 14}" rx="${rx}" ry="${ry}" fill="${colour}"/>`;
    return (
      fill(shape, PUPIL) +
      clipToPath(shape, ball(wide * 0.42, wide * 0.46, glow) + ball(wide * 0.12, wide * 0.4, PUPIL))
    );
  },
  heavy: eye => {
    const { x, y, side, wide, skin, ink } = eye;
    const tone = dimSkinColour(skin, 0.2);
    const bag = strokedPath(
      `M${x - side * wide * 0.7} ${y + wide * 0.62}Q${x} ${y + wide * 1.12} ${x + side * wide * 0.8} ${y + wide * 0.5}`,
      dimSkinColour(skin, 0.32),
      7,
    );
    if (eye.closed)
      return fill(drawn(eye).lens(wide * 0.9, wide * 0.3), tone) + arc(eye, { thick: 12, high: 0.34 }) + bag;
    const { lens, over, under, ox, oy } = drawn(eye);
    const [up, down] = [wide * 0.56 * eye.up, wide * 0.7 * eye.down];
    // The tinted lid is painted first and reaches higher than the opening; the iris sits 4 lower
    // and has no highlight.
    return (
      fill(`M${ox} ${oy}${over(wide * 1.3)}${under(0)}Z`, tone) +
      fill(lens(up, down), WHITE) +
      clipToPath(lens(up, down), iris({ ...eye, y: y + 4 }, wide * 0.5, 0)) +
      strokedPath(`M${ox} ${oy}${over(up)}`, ink, 12) +
      bag
    );
  },
  deep: eye => {
    const { x, y, side, wide, skin } = eye;
    const socket = fill(
      `M${x + side * wide * 1.2} ${y - 14}C${x + side * wide * 0.9} ${y - wide * 1.25} ${x - side * wide * 0.9} ${y - wide * 1.25} ${x - side * wide * 1.3} ${y - 20}C${x - side * wide} ${y + wide * 0.7} ${x + side * wide * 0.6} ${y + wide * 0.85} ${x + side * wide * 1.2} ${y - 14}Z`,
      dimSkinColour(skin, 0.34),
    );
    if (eye.closed) return socket + arc(eye, { thick: 11, high: 0.36, far: 0.9 });
    // The factor must match the narrowed width given to lid below, or the lid would miss the
    // corners of the opening.
    const { lens } = drawn(eye, 0.86);
    const shape = lens(wide * 0.6 * eye.up, wide * 0.46 * eye.down);
    return (
      socket +
      fill(shape, WHITE) +
      clipToPath(shape, iris(eye, wide * 0.36, 0)) +
      lid({ ...eye, wide: wide * 0.86 }, wide * 0.6 * eye.up, 10, 4)
    );
  },
  moon: eye => {
    if (eye.closed) return arc(eye, { thick: 19, high: 0.4 });
    const { ox, oy, over, iy } = drawn(eye);
    const up = eye.wide * 0.8 * eye.up;
    // There is no lower lid: the clip runs straight down to 120 below the inner corner, so the lid
    // cuts just the top of the iris.
    const below = `M${ox} ${oy}${over(up)}V${iy + 120}H${ox}Z`;
    return clipToPath(below, iris({ ...eye, y: eye.y + 2 }, eye.wide * 0.52, 0.26)) + lid(eye, up, 18, 10);
  },
  ring: eye => {
    const { x, y, wide, gaze, ink, up, side, slant } = eye;
    if (eye.closed) return arc(eye, { thick: 10, high: 0.7, far: 0.8 });
    const r = wide * 0.72 * Math.min(1.14, Math.max(0.86, up));
    const [cx, cy] = [x + gaze[0] * r * 0.3, y + gaze[1] * r * 0.3];
    const ball =
      drawDot(x, y, r + 7, ink) +
      drawDot(x, y, r, WHITE) +
      drawDot(cx, cy, r * 0.62, mix(eye.iris, '#FFFFFF', 0.2)) +
      drawDot(cx, cy, r * 0.24, PUPIL);
    if (up > 0.9) return ball;
    // Positive slant lowers the inner end of the lid by 26 per unit and raises the outer end by 6.
    const [a, b] = [y - r * 0.3 + slant * 26, y - r * 0.34 - slant * 6];
    return (
      clipToPath(`M${x - side * r * 1.4} ${a}L${x + side * r * 1.4} ${b}V${y + r * 2}H${x - side * r * 1.4}Z`, ball) +
      strokedPath(`M${x - side * r * 1.06} ${a}L${x + side * r * 1.06} ${b}`, ink, 11)
    );
  },
  painted: eye => {
    const { wide, shadow = '#7A4A9A' } = eye;
    const { lens, over, under, ox, oy } = drawn(eye);
    // Reaches 16 past the outer corner and has to lie under everything else.
    const paint = fill(`M${ox + eye.side * 16} ${oy - 12}${over(wide * 1.5)}${under(0)}Z`, mix(eye.skin, shadow, 0.62));
    if (eye.closed)
      return paint + arc(eye, { thick: 15, high: 0.4 }) + lashes(eye, 0, 3, eye.closed === 'glad' ? -1 : 1);
    const [up, down] = [wide * 0.84 * eye.up, wide * 0.5 * eye.down];
    return (
      paint +
      fill(lens(up, down), WHITE) +
      clipToPath(lens(up, down), iris(eye, wide * 0.52, 0.22)) +
      lid(eye, up, 17, 30) +
      lashes({ ...eye, wide: wide * 1.02 }, up, 2)
    );
  },
  narrow: eye => {
    const { x, y, side, wide, ink, skin, gaze, up } = eye;
    const folds = strokedPath(
      `M${x + side * wide * 1.16} ${y - 4}l${side * 30} -14M${x + side * wide * 1.14} ${y + 12}l${side * 30} 8`,
      dimSkinColour(skin, 0.32),
      7,
    );
    if (eye.closed) return arc(eye, { thick: 14, high: 0.34 }) + folds;
    // An up of 1 opens the upper lid to 0.56 of wide; at 0.5 or less it stays at 0.34, so the slit
    // does not vanish.
    const open = Math.max(0, up - 0.5);
    const { lens } = drawn(eye, 0.98);
    const shape = lens(wide * (0.34 + open * 0.44), wide * 0.4);
    return (
      fill(shape, WHITE) +
      clipToPath(shape, drawDot(x + gaze[0] * wide * 0.4, y, wide * 0.34, ink)) +
      lid(eye, wide * (0.34 + open * 0.44), 17, 6) +
      folds
    );
  },
  // Draws nothing, so choosing this style leaves the eye out.
  glint: () => '',
} satisfies Record<string, (eye: Eye) => string>;
export type EyeStyleName = keyof typeof eyeStyles;
