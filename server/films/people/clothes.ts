/*
 * Turns a face's dress into what a moving body needs: colours for legs, shoes and sleeves, the
 * measures of a skirt, and the drawn trunk. The colours come from small tables and ordered checks
 * on the dress. The trunk starts from an outline sized by build and frame; poster cloths are then
 * scaled down to fit, clipped to that outline and split into what lies behind the head and what
 * lies before it. A finished trunk is kept for its face and handed out again.
 */
import { deepened, mix, shade } from '../../../assets/src/lib/colour';
import type { Dress, Face } from '../../../assets/src/world/people';
import { clothsOf } from '../../../assets/src/world/posters/bust';
import { clothOf } from '../../../assets/src/world/posters/cloths';
import type { Worn } from '../../../assets/src/world/posters/cut';
import { detailsOf } from '../../../assets/src/world/posters/details';
import { clipped, fill } from '../../../assets/src/world/visage/lines';
import type { Frame } from './frames';
import { plain } from './heads';

/** What somebody wears, cut for a body that moves: the neck is at 0, -104, and the hips are at 0, 0. */

/** What hangs from the waist: how far down the legs, and whether it is open before them. */
interface Skirt {
  long: number;
  isOpen?: boolean;
  wide?: number;
}
const SKIRTS: Partial<Record<Dress, Skirt>> = {
  coat: { long: 0.44, isOpen: true },
  trench: { long: 0.66, isOpen: true },
  fur: { long: 0.4 },
  tunic: { long: 0.3 },
  rags: { long: 0.26 },
  dress: { long: 0.5, wide: 1.1 },
  robe: { long: 0.95 },
  gown: { long: 1.02, wide: 1.3 },
};
/**
 * A skirt among the things worn goes before the dress, so a coat with a skirt gets 0.42 and is not
 * open. Dresses without an entry have nothing hanging.
 */
export const skirtOf = ({ dress, wear }: Face): Skirt | undefined =>
  wear?.includes('skirt') ? { long: 0.42, wide: 1.2 } : SKIRTS[dress];

/**
 * Picked by the first two hex digits of the garment's colour: "#2E3A62" gives 46, and 46 % 4 is 2,
 * hence "#4A3A30". Colours must be written as # and hex digits, and a longer list changes who gets
 * which.
 */
const TROUSERS = ['#2E3A62', '#3E3446', '#4A3A30', '#2E4448'];
/** Of one who wears nothing in particular below, always the same. */
const ownTrousers = ({ colour }: Face) => TROUSERS[Number.parseInt(colour.slice(1, 3), 16) % TROUSERS.length]!;

export function legsOf(face: Face): string {
  const { dress, colour, skin, trim = '#C8CCE0' } = face;
  const legs: Partial<Record<Dress, string>> = {
    suit: colour,
    uniform: colour,
    space: colour,
    tights: colour,
    dungarees: colour,
    armour: deepened(colour, 0.16),
    gown: skin,
    dress: skin,
    robe: shade(colour, 0.3),
    tunic: mix(trim, '#4A3A34', 0.5),
    fur: '#4A3A34',
    rags: shade(colour, 0.3),
    cloak: '#2A2430',
    coat: '#3A4258',
  };
  return legs[dress] ?? ownTrousers(face);
}

export function shoesOf(face: Face): string {
  const { dress, footwear, isBarefoot, skin, trim = '#C8CCE0', colour } = face;
  // The order decides: bare feet win over footwear that is told of, and footwear wins over what
  // the dress would bring.
  if (isBarefoot) return skin;
  if (footwear) return footwear.colour;
  if (dress === 'tights') return trim;
  if (dress === 'armour') return deepened(colour, 0.34);
  return dress === 'space' ? mix(trim, '#5A6478', 0.4) : dress === 'gown' ? trim : '#33262E';
}

/** The colour of the sleeves, or of the arms that have none. */
export function sleevesOf(face: Face): string {
  const { dress, colour, skin, trim = '#C8CCE0' } = face;
  if (dress === 'bare' || dress === 'gown') return skin;
  if (dress === 'waistcoat' || dress === 'dungarees') return trim;
  return dress === 'cloak' ? deepened(colour, 0.3) : colour;
}

const CLOTH = 0.115;
/** Collars stand out above the shoulders. */
const ABOVE = 'M-58 -190H58V-96H-58Z';
const waistOf = (face: Face) => (face.lashes ? 27 : 33);

export function outlineOf(face: Face, { wide }: Frame) {
  const w = waistOf(face) * wide;
  const s = 46 * wide;
  const belly = face.build === 'stout' || face.isPlump ? 12 * wide : 0;
  // Hips widen less than the frame: 40 at a width of 1, but 45 at 1.2, where shoulders and waist
  // grow by the full fifth. A belly adds 0.3 of itself here and all of itself at the waist.
  const hip = 15 * wide + 25 * (0.6 + 0.4 * wide) + belly * 0.3;
  return `M${-s} -98Q${-s * 0.64} -114 0 -116Q${s * 0.64} -114 ${s} -98Q${s * 0.96 + belly * 0.6} -54 ${w + belly} -22Q${w + belly} -6 ${hip} 15H${-hip}Q${-w - belly} -6 ${-w - belly} -22Q${-s * 0.96 - belly * 0.6} -54 ${-s} -98Z`;
}

/**
 * Keyed by the face object itself, so an equal copy is sewn anew, and an entry can go once its
 * face is no longer held.
 */
const trunks = new WeakMap<Face, ReturnType<typeof sewnFor>>();
/** The trunk in its clothes, and what of these is behind the head. */
export function trunkIn(face: Face, frame: Frame) {
  const known = trunks.get(face) ?? sewnFor(face, frame);
  trunks.set(face, known);
  return known;
}

function sewnFor(face: Face, frame: Frame) {
  const { colour, skin, trim = '#FBF8F2', dress } = face;
  const outline = outlineOf(face, frame);
  // Measured in the poster's units, around a middle of 500. The transform below moves 500, 900 to
  // the neck and scales by 0.115, so at a width of 1 left and right land at -14.72 and 14.72.
  const worn: Worn = { colour, trim, skin, left: 372, right: 628, half: 400, drop: 0 };
  // Armour and space suits take the plain cloth and get their look from the plates added as
  // details.
  const isPlated = /^(?:armour|space)$/.test(dress);
  const names = isPlated ? (['plain'] as const) : clothsOf(face, {});
  const sewn = (drawing: string) =>
    `<g transform="translate(0 -104) scale(${(CLOTH * frame.wide).toFixed(4)} ${CLOTH}) translate(-500 -900)">${plain(drawing)}</g>`;
  // Cloths are painted in the order of their names, with the details after them and so on top.
  const all = names.map(clothOf);
  const isBare = dress === 'bare';
  return {
    outline,
    behind: isBare ? '' : sewn(all.map(one => one.behind?.(worn) ?? '').join('')),
    before: isBare
      ? fill(outline, skin) +
        fill(`M${-33 * frame.wide} -10H${33 * frame.wide}V14H${-33 * frame.wide}Z`, colour) +
        (face.lashes
          ? clipped(outline, fill('M-60 -84Q-22 -66 0 -80Q22 -66 60 -84V-54Q22 -42 0 -54Q-22 -42 -60 -54Z', colour))
          : '')
      : fill(outline, colour) +
        clipped(
          outline + ABOVE,
          sewn(all.map(one => one.before(worn)).join('') + detailsOf(isPlated ? ['plates'] : names, worn)),
        ),
  };
}
