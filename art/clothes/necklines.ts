/*
 * Supplies one drawing function per neckline, each turning a trim colour into SVG markup placed
 * around the neck point. Calling drawNecklines fixes the geometry and the face's colours; markup
 * is produced only when the chosen entry is called with its tone. Open necklines paint a patch of
 * skin over the garment and then trim its lower edge, while collars are outlined shapes laid on
 * top. Sideways offsets mostly scale with c and vertical ones with k, so width and height can vary
 * separately.
 */
import { fillAndOutlinePath, fillPath, strokePath } from '../bodies/limbs';
import type { Point } from '../bodies/pose';
import type { Face } from '../heads/face';
import { mix, shade } from '../lib/colour';
import type { Neckline } from './wear';

interface Sewing {
  face: Face;
  neck: Point;
  at: (part: number) => Point;
  open: (tone: string, deep: number, wide?: number) => string;
  c: number;
  k: number;
}

/**
 * The Record over Neckline makes the compiler demand an entry here for each neckline name, so a
 * new name in that type needs a drawing too.
 */
export function drawNecklines({
  face: { colour, skin },
  neck: [nx, ny],
  at,
  open,
  c,
  k,
}: Sewing): Record<Neckline, (tone: string) => string> {
  // Left end of the opening, shared by round and vee. Both finish at nx + 50c, ny - 4k, so a
  // change to this start has to be matched in the closing point of the round fill, which repeats
  // it.
  const neckline = `M${nx - 44 * c} ${ny - 2 * k}`;
  return {
    // The skin patch lies between a shallow curve at the neck and a deeper one below, and the trim
    // follows that lower curve again. Its control point sits 68k down, but a quadratic passes only
    // halfway to it: the middle is at -0.5 + 34 - 1 = 32.5k below ny.
    round: tone =>
      fillPath(
        `${neckline}Q${nx - 34 * c} ${ny - 20 * k} ${nx - 28 * c} ${ny - 26 * k}Q${nx + 2} ${ny + 34 * k} ${nx + 33 * c} ${ny - 26 * k}Q${nx + 40 * c} ${ny - 16 * k} ${nx + 50 * c} ${ny - 4 * k}Q${nx + 2} ${ny + 68 * k} ${nx - 44 * c} ${ny - 2 * k}Z`,
        skin,
      ) + strokePath(`${neckline}Q${nx + 2} ${ny + 68 * k} ${nx + 50 * c} ${ny - 4 * k}`, 9 * k, tone),
    // Wider than the round neckline and flatter: the ends already lie 12k and 10k below ny, and
    // the middle reaches 3 + 25 + 2.5 = 30.5k, a sag of about 19.5k against 35.5k for round.
    boat: tone =>
      fillPath(
        `M${nx - 70 * c} ${ny + 12 * k}Q${nx - 36 * c} ${ny - 6 * k} ${nx - 28 * c} ${ny - 26 * k}Q${nx + 2} ${ny + 34 * k} ${nx + 33 * c} ${ny - 26 * k}Q${nx + 42 * c} ${ny - 8 * k} ${nx + 76 * c} ${ny + 10 * k}Q${nx + 2} ${ny + 50 * k} ${nx - 70 * c} ${ny + 12 * k}Z`,
        skin,
      ) +
      strokePath(`M${nx - 70 * c} ${ny + 12 * k}Q${nx + 2} ${ny + 50 * k} ${nx + 76 * c} ${ny + 10 * k}`, 8 * k, tone),
    // The point of the vee comes from at(0.3) rather than from a fixed offset, so it follows the
    // garment's placement. The same edge string feeds both fill and stroke, which keeps the trim
    // on the border of the skin patch.
    vee: tone => {
      const [x, y] = at(0.3);
      const edge = `${neckline}L${x} ${y}L${nx + 50 * c} ${ny - 4 * k}`;
      return (
        fillPath(
          `${edge}L${nx + 33 * c} ${ny - 26 * k}Q${nx + 2} ${ny + 34 * k} ${nx - 28 * c} ${ny - 26 * k}Z`,
          skin,
        ) + strokePath(edge, 12 * k, tone)
      );
    },
    // The body takes the garment colour mixed with the trim, and the extra stroke across it,
    // shaded from the garment colour, marks the fold of the roll.
    roll: tone =>
      fillAndOutlinePath(
        `M${nx - 46 * c} ${ny - 26 * k}Q${nx + 2} ${ny + 10 * k} ${nx + 52 * c} ${ny - 28 * k}C${nx + 74 * c} ${ny - 14 * k} ${nx + 72 * c} ${ny + 20 * k} ${nx + 56 * c} ${ny + 30 * k}Q${nx + 2} ${ny + 62 * k} ${nx - 50 * c} ${ny + 30 * k}C${nx - 68 * c} ${ny + 20 * k} ${nx - 68 * c} ${ny - 14 * k} ${nx - 46 * c} ${ny - 26 * k}Z`,
        mix(colour, tone, 0.3),
        4,
      ) +
      strokePath(`M${nx - 58 * c} ${ny + 2 * k}Q${nx + 2} ${ny + 36 * k} ${nx + 64 * c} ${ny}`, 4, shade(colour, 0.3)),
    // Two flaps in one path, meeting at nx + 4k, ny + 26k. The colour is fixed, so the tone that
    // callers pass is ignored here.
    shirt: () =>
      fillAndOutlinePath(
        `M${nx - 36 * c} ${ny - 14 * k}L${nx + 4 * k} ${ny + 26 * k}L${nx - 30 * c} ${ny + 58 * k}L${nx - 56 * c} ${ny + 10 * k}ZM${nx + 42 * c} ${ny - 16 * k}L${nx + 4 * k} ${ny + 26 * k}L${nx + 38 * c} ${ny + 56 * k}L${nx + 64 * c} ${ny + 8 * k}Z`,
        '#FBFAFF',
        4,
      ),
    // A closed band rather than an opening: no skin is painted, and the whole shape is filled with
    // the tone.
    stand: tone =>
      fillAndOutlinePath(
        `M${nx - 34 * c} ${ny - 34 * k}Q${nx + 2} ${ny - 6 * k} ${nx + 39 * c} ${ny - 36 * k}L${nx + 50 * c} ${ny + 14 * k}Q${nx + 2} ${ny + 44 * k} ${nx - 44 * c} ${ny + 14 * k}Z`,
        tone,
        4,
      ),
    // Only the tie itself takes the tone; the shirt front and the collar flaps stay in the fixed
    // light colour. The tip hangs at at(0.5), and the blade is widest 22k above it, at 21k across.
    tie: tone => {
      const [x, y] = at(0.5);
      // Order sets the layering: shirt front, then tie, then collar flaps, which overlap the upper
      // part of the knot. The knot starts 22k wide at ny + 18k and, 17k lower, has narrowed to
      // 12k, running from nx - 3k to nx + 9k.
      return (
        open('#FBFAFF', 0.4, 1.06) +
        fillAndOutlinePath(
          `M${nx - 8 * k} ${ny + 18 * k}h${22 * k}l${-5 * k} ${17 * k}L${x + 10 * k} ${y - 22 * k}L${x} ${y}L${x - 11 * k} ${y - 22 * k}L${nx - 3 * k} ${ny + 35 * k}Z`,
          tone,
          3.4,
        ) +
        fillAndOutlinePath(
          `M${nx - 38 * c} ${ny - 10 * k}L${nx + 2 * k} ${ny + 24 * k}L${nx - 24 * c} ${ny + 48 * k}L${nx - 50 * c} ${ny + 8 * k}ZM${nx + 44 * c} ${ny - 12 * k}L${nx + 6 * k} ${ny + 24 * k}L${nx + 30 * c} ${ny + 46 * k}L${nx + 56 * c} ${ny + 6 * k}Z`,
          '#FBFAFF',
          3.4,
        )
      );
    },
  };
}
