/*
 * Draws what a flat poster head wears, as SVG strings placed through the head form's own
 * coordinate functions, so that accessories follow the shape and turn of the head. Worn items are
 * joined in a fixed order in which later ones cover earlier ones. Glasses have separate functions
 * for the front and side views, which share one table of sizes.
 */
import type { AccessoryName } from '../../../clothes/wear';
import type { Face } from '../../../heads/face';
import { GLASSES_RIM_COLOUR } from '../../../heads/visage/faceAccessories';
import { clipToPath, drawDot, fill, strokedPath } from '../../../heads/visage/lines';
import { mix } from '../../../lib/colour';
import { eyePosition } from './features';
import type { FlatHeadForm, FlatHeadPoint } from './form';

const sides = [-1, 1] as const;

export function drawFlatHeadAccessories(
  form: FlatHeadForm,
  { wear = [], trim, skin, markSide, isScarHigh, earrings }: Face,
  hasEar: (side: 1 | -1) => boolean,
): string {
  const { on, at, edge, outline, aside } = form;
  const has = (one: AccessoryName) => wear.includes(one);
  // Left and right are swapped, because the person faces the viewer.
  const side = markSide === 'left' ? 1 : -1;
  const [x, y] = eyePosition(form, side);
  const [, top] = at(0, 0.24);
  const [nose] = on(aside * 1.5, 0);
  const cloth = mix(trim ?? '#2A2036', '#1E1A2A', 0.5);
  const stone = (one: 1 | -1) => drawEarring(at(one * (edge(0.3) + 0.06), 0.52), { earrings, trim });
  // A single earring goes on the right of the picture, or on the left when the right ear is hidden
  // and the left one shows. Values above 1 mean a pair, whose left one is drawn even without a
  // visible ear.
  const isShown = (one: 1 | -1) => hasEar(one) || (one < 0 && (earrings ?? 1) > 1);
  const [far, level] = at(edge(0.2) + 0.08, 0.2);
  // The mask path is drawn far larger than needed and relies on the clip to the outline. The
  // straps of the eyepatch come before the patch, which hides where they meet.
  return (
    (has('headphones')
      ? `<ellipse cx="${far.toFixed(1)}" cy="${level.toFixed(1)}" rx="40" ry="86" fill="${trim ?? '#E8E2F5'}"/>`
      : '') +
    (has('mask')
      ? clipToPath(outline, fill(`M0 ${top + 20}Q${nose} ${top - 50} 1000 ${top + 20}V1400H0Z`, cloth))
      : '') +
    (has('scar')
      ? strokedPath(
          isScarHigh ? `M${x - 16} ${y - 110}L${x + 20} ${y + 110}` : `M${x - 10} ${y + 70}l36 96`,
          mix(skin, '#8A2430', 0.6),
          14,
        )
      : '') +
    (has('eyepatch')
      ? strokedPath(
          `M${x} ${y - 20}L${on(-side * 0.9, -0.8).join(' ')}M${x} ${y - 20}L${on(side, -0.16).join(' ')}`,
          GLASSES_RIM_COLOUR,
          13,
        ) +
        fill(
          `M${x - 66} ${y - 44}H${x + 66}C${x + 70} ${y + 30} ${x + 34} ${y + 66} ${x} ${y + 66}C${x - 34} ${y + 66} ${x - 70} ${y + 30} ${x - 66} ${y - 44}Z`,
          GLASSES_RIM_COLOUR,
        )
      : '') +
    (earrings
      ? sides
          .filter(one => isShown(one) && (earrings > 1 || one > 0 || !hasEar(1)))
          .map(stone)
          .join('')
      : '') +
    (has('flower') ? bloom(on(-0.9, -0.5), trim ?? '#F2C23A') : '')
  );
}

/**
 * The number also picks the shape: 2 is a ring, 3 a diamond and anything else a dot.
 */
export const drawEarring = ([x, y]: FlatHeadPoint, { earrings, trim }: Pick<Face, 'earrings' | 'trim'>) =>
  earrings === 2
    ? `<circle cx="${x}" cy="${y + 26}" r="34" fill="none" stroke="${trim ?? '#E8B84A'}" stroke-width="11"/>`
    : earrings === 3
      ? fill(`M${x} ${y - 6}l20 44l-20 40l-20 -40Z`, trim ?? '#E8B84A')
      : drawDot(x, y, 17, trim ?? '#FBF8F2');

/**
 * Five petals turn about the origin, which the group has moved to the given point; the dot comes
 * last to cover their inner ends.
 */
const bloom = ([x, y]: FlatHeadPoint, colour: string) =>
  `<g transform="translate(${x.toFixed()} ${y.toFixed()})">${[0, 72, 144, 216, 288].map(turn => `<ellipse cy="-56" rx="46" ry="54" fill="${colour}" transform="rotate(${turn})"/>`).join('')}${drawDot(0, 0, 32, mix(colour, '#5A2A10', 0.6))}</g>`;

/**
 * Blank lenses get a broad slanted band, others a short curve at the upper left.
 */
const glint = (x: number, y: number, wide: number, high: number, isBlank: boolean) =>
  isBlank
    ? fill(
        `M${x - wide * 0.1} ${y - high + 8}H${x + wide * 0.5}L${x - wide * 0.2} ${y + high - 8}H${x - wide * 0.74}Z`,
        '#FFFFFF',
      )
    : strokedPath(
        `M${x - wide * 0.66} ${y - high * 0.1}Q${x - wide * 0.6} ${y - high * 0.6} ${x - wide * 0.16} ${y - high * 0.68}`,
        '#FFFFFF',
        8,
      );

/** Shape of each pair of glasses: half the width, half the height, corner radius, and distance below the eyes. */
const GLASSES = {
  round: [74, 74, 74, 0],
  square: [80, 60, 16, 0],
  half: [62, 34, 30, 46],
  cat: [80, 58, 50, 0],
  large: [92, 88, 80, 6],
  small: [52, 46, 44, 16],
  monocle: [72, 72, 72, 0],
} as const;

export function drawGlassesFromSide({ look }: FlatHeadForm, [x, y]: FlatHeadPoint, [ear]: FlatHeadPoint): string {
  if (!look.glasses || look.glasses === 'monocle') return '';
  // The width is skipped, because a lens seen from the side is drawn 60 across whatever its kind.
  const [, ry, round, drop] = GLASSES[look.glasses];
  const colour = look.rim ?? GLASSES_RIM_COLOUR;
  return (
    `<rect x="${(x - 30).toFixed(1)}" y="${(y - ry + drop).toFixed(1)}" width="60" height="${ry * 2}" rx="30" ry="${Math.min(round, ry)}" fill="${look.isShaded ? '#14101C' : 'none'}" stroke="${colour}" stroke-width="13"/>` +
    strokedPath(`M${x - 30} ${y + drop - 8}L${ear} ${y - 14}`, colour, 12)
  );
}

export function drawGlasses(form: FlatHeadForm, isDark: boolean, isBlank = false): string {
  const { look, at, edge } = form;
  if (!look.glasses) return '';
  const [rx, ry, round, drop] = GLASSES[look.glasses];
  const colour = look.glasses === 'monocle' ? '#D8A83A' : (look.rim ?? GLASSES_RIM_COLOUR);
  const eyes = sides.map(side => eyePosition(form, side));
  // Half the distance between the eyes, less 10, so that two lenses cannot meet. With eyes at 420
  // and 580 it is 70, which narrows round lenses from 74 to 70 while their height stays.
  const gap = (eyes[1]![0] - eyes[0]![0]) / 2 - 10;
  const wide = Math.min(rx, gap);
  const rims = sides
    .filter(side => look.glasses !== 'monocle' || side > 0)
    .map(side => {
      // The eyes were collected in the order of sides, so index 0 is on the left of the picture.
      const [x, y] = eyes[side < 0 ? 0 : 1]!;
      const wing =
        look.glasses === 'cat'
          ? fill(
              `M${x + side * wide * 0.5} ${y - ry}L${x + side * (wide + 26)} ${y - ry - 22}L${x + side * wide} ${y}Z`,
              colour,
            )
          : '';
      // Dark wins over blank for the fill, but the glint still follows isBlank.
      return `${wing}<rect x="${(x - wide).toFixed(1)}" y="${(y - ry + drop).toFixed(1)}" width="${(wide * 2).toFixed(1)}" height="${ry * 2}" rx="${Math.min(round, wide)}" fill="${isDark ? '#14101C' : isBlank ? '#E4F2F4' : 'none'}" stroke="${colour}" stroke-width="13"/>${glint(x, y + drop, wide, ry, isBlank)}`;
    });
  const [[lx, y], [rx2]] = [eyes[0]!, eyes[1]!];
  // A monocle has no bridge or arm, just a cord hanging from its lens.
  if (look.glasses === 'monocle')
    return `${rims.join('')}${strokedPath(`M${rx2 + wide * 0.7} ${y + 56}q30 90 10 200`, colour, 6)}`;
  // One arm is drawn, from the left lens to the left edge of the head.
  const [ear] = at(-edge(0), 0);
  return (
    rims.join('') +
    strokedPath(
      `M${lx + wide} ${y + drop - 6}Q${(lx + rx2) / 2} ${y + drop - 26} ${rx2 - wide} ${y + drop - 6}M${lx - wide} ${y + drop - 8}L${ear} ${y - 14}`,
      colour,
      12,
    )
  );
}
