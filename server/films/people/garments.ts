/*
 * Turns the name of a dress into SVG pieces and colours for a standing body, with y growing
 * downwards and the neck far above zero. A face and a frame are first reduced to a set of
 * half-widths and colours; the outline of the trunk, its shaded side and the front of the garment
 * are then all built from those numbers, which keeps them in line with each other. The colours of
 * legs, shoes and sleeves come straight from the face instead, so a garment that paints its own
 * shirt or bib relies on those choices agreeing with it. Nothing is remembered between calls.
 */
import { pawOf } from '../../../art/creatures/beasts';
import type { Dress, Face } from '../../../art/heads/people';
import { deepened, light, mix, shade } from '../../../art/lib/colour';
import { type Point, smooth } from '../../../art/lib/path';
import { disc, fill, line } from '../kit';
import type { Frame } from './frames';

/** Clothes of few pieces: how they are cut, and by what one knows them. The hips are at 0, 0 and the neck ends at 0, -118. */
interface Garment {
  /** What hangs from the waist: how far down the legs, how wide, and whether it is open before them. */
  hem?: { long: number; wide?: number; isOpen?: boolean; isSplit?: boolean };
  sleeves?: 'long' | 'short' | 'none' | 'wide' | 'rolled';
  /** How far it stands off the body. */
  loose?: number;
  /** No skin is seen at the neck. */
  isHigh?: boolean;
  /**
   * It is given widths rather than a fixed drawing, so pieces that touch the outline can follow
   * it. What it returns is painted in order, later pieces over earlier ones.
   */
  front: (fit: Fit) => string;
}

/** Half of how broad somebody is in it, and their colours. */
export interface Fit {
  shoulder: number;
  chest: number;
  waist: number;
  hip: number;
  colour: string;
  trim: string;
  skin: string;
  isHer: boolean;
}

/**
 * The wardrobe entry itself is returned when nothing changes and a copy when something does, so
 * the shared entries must not be written to. A tutu takes away even a hem the dress has of its
 * own. A skirt only fills a gap: a jumper gets 0.42 by 1.1, while a coat keeps its 0.46.
 */
export const garmentOf = ({ dress, wear }: Face): Garment => {
  const own = GARMENTS[dress];
  // A ballerina has nothing below her tulle.
  if (wear?.includes('tutu')) return { ...own, hem: undefined, sleeves: 'none' };
  return wear?.includes('skirt') && !own.hem ? { ...own, hem: { long: 0.42, wide: 1.1 } } : own;
};

/**
 * Half-widths are a base for the build, times the frame, plus looseness and belly. A stout man in
 * a jumper on a frame of width 1 has a shoulder of 38 + 2 = 40, a chest of 33 + 2 + 4.4 = 39.4, a
 * waist of 28 + 2 + 11 = 41 and a hip of 28.5 + 2 + 8.8 = 39.3.
 */
export function fitOf(face: Face, { wide }: Frame): Fit {
  const { build, isPlump, colour, trim = '#E6DCCB', skin, lashes } = face;
  // A child with lashes keeps the other set of base widths, and also gets whatever a front draws
  // when this is false, such as the tie of a suit.
  const isHer = Boolean(lashes) && build !== 'child';
  // Being plump is asked before being a dwarf, so a plump dwarf gets 11 and not 6.
  const belly = build === 'stout' || isPlump ? 11 : build === 'dwarf' ? 6 : 0;
  const loose = garmentOf(face).loose ?? 0;
  // Looseness is added to each half, so a coat with 4 is 8 broader across. The hip follows the
  // frame by half only: a width of 1.2 makes it 1.1 times as broad.
  return {
    shoulder: (isHer ? 32.5 : 38) * wide + loose,
    chest: (isHer ? 27 : 33) * wide + loose + belly * 0.4,
    waist: (isHer ? 20 : 28) * wide + loose + belly,
    hip: (isHer ? 28 : 28.5) * (0.5 + 0.5 * wide) + loose + belly * 0.8,
    colour,
    trim,
    skin,
    isHer,
  };
}

/**
 * Goes down the right side and back up the mirrored left one. Without the reversal the path would
 * jump from the left hem to the neck and cross itself.
 */
export const trunkOf = ({ shoulder: s, chest: c, waist: w, hip: h }: Fit): string =>
  smooth([
    ...right(s, c, w, h),
    ...right(s, c, w, h)
      .map(([x, y, r]): Point => [-x, y, r])
      .reverse(),
  ]);
/**
 * One side from neck to just below the hips, in that order. Both the outline and its shade are
 * made of these points, so a change here moves the two together. The shoulder is spread over two
 * points: 40 gives 37 at the top and 41 a little lower.
 */
const right = (s: number, c: number, w: number, h: number): Point[] => [
  [8, -119, 0.3],
  [17, -114, 0.7],
  [s - 3, -107],
  [s + 1, -98],
  [c + 1, -80, 0.8],
  [w, -42],
  [h, -6, 0.8],
  [h - 1, 13, 0.2],
];

/** The part of it that is away from the light. */
export function darkOf({ shoulder: s, chest: c, waist: w, hip: h }: Fit, isLitBefore: boolean): string {
  // Light from before leaves the left half dark, so the edge is mirrored to negative x.
  const side = isLitBefore ? -1 : 1;
  const edge = right(s, c, w, h).map(([x, y, r]): Point => [side * x, y, r]);
  // The way back, from the hem up to the chest, since the edge has just ended at the hem. With a
  // waist of 30 the shade stops 9 from the middle line there.
  const inner: Point[] = [
    [side * h * 0.36, 13, 0.2],
    [side * w * 0.3, -42],
    [side * c * 0.42, -84],
  ];
  return smooth([...edge, ...inner]);
}

const WHITE = '#F2ECE2';
/**
 * The curve sinks only half way to its control point: a depth of 20 puts that at -92, and the
 * lowest point of the opening at -106.
 */
const neckline = (deep: number, tone: string, wide = 9) => fill(`M${-wide} -120Q0 ${-112 + deep} ${wide} -120Z`, tone);
/**
 * A collar that stands up around the neck. The darker line goes on last, as the fill would hide
 * it.
 */
const roll = (tone: string) =>
  fill('M-11 -114L-10 -128Q0 -124 10 -128L11 -114Q0 -108 -11 -114Z', tone) +
  line('M-10 -121Q0 -116 10 -121', shade(tone, 0.2), 1);
/**
 * It reaches one unit past the outline on both sides and slants with it. With a waist of 28 and a
 * hip of 38 the upper edge is at 29 and the lower at 31. If the waist is the broader one, the
 * slant turns inwards by the same sum. The buckle comes last and is one unit higher and lower than
 * the strap.
 */
const belt = ({ waist: w, hip: h }: Fit, tone: string, y = -30, high = 8) =>
  fill(`M${-w - 1} ${y}H${w + 1}L${w + (h - w) * 0.2 + 1} ${y + high}H${-w - (h - w) * 0.2 - 1}Z`, tone) +
  fill(`M-5 ${y - 1}H5V${y + high + 1}H-5Z`, light(tone, 0.35));
/**
 * Counted downwards from the first: the defaults give -96, -76, -56 and -36.
 */
const buttons = (tone: string, from = -96, count = 4, apart = 20, x = 0) =>
  Array.from({ length: count }, (_, i) => disc(x, from + i * apart, 1.7, tone)).join('');

/** Open at the front, over a shirt: lapels. */
const lapels = ({ colour }: Fit, under: string, low = -58, tie?: string) =>
  fill(`M-9 -120L0 ${low}L9 -120Z`, under) +
  (tie ? fill(`M-2.6 -113H2.6L4 ${low - 10}L0 ${low}L-4 ${low - 10}Z`, tie) : '') +
  fill(`M-8 -120L-17 -104L-11 -100L-13 -95L0 ${low}L-4 -98Z`, shade(colour, 0.24)) +
  fill(`M8 -120L17 -104L11 -100L13 -95L0 ${low}L4 -98Z`, shade(colour, 0.14)) +
  line(`M0 ${low}V12`, shade(colour, 0.3), 1.3);
const shirtCollar = (tone: string) => fill('M-10 -121L-12 -110L-1 -113ZM10 -121L12 -110L1 -113Z', tone);

/**
 * The record type asks for an entry for every dress, so a new name does not compile without one.
 * Pieces with plain numbers keep their place on any build; those made from the fit stretch with
 * it.
 */
const GARMENTS: Record<Dress, Garment> = {
  jumper: {
    loose: 2,
    // The band at the bottom ends at 14, one below the trunk, and so covers its lower edge.
    front: ({ colour, hip: h }) =>
      fill('M-11 -117Q0 -106 11 -117L9 -121Q0 -112 -9 -121Z', shade(colour, 0.2)) +
      fill(`M${-h} 6H${h}V14H${-h}Z`, shade(colour, 0.16)),
  },
  hoodie: {
    loose: 3,
    // The pocket grows with the waist: at 31 it is about 19 to each side at the bottom and 14 at
    // the top.
    front: ({ colour, trim, hip: h, waist: w }) =>
      fill('M-19 -113Q-16 -126 0 -124Q16 -126 19 -113Q10 -100 0 -102Q-10 -100 -19 -113Z', shade(colour, 0.22)) +
      line('M-6 -103V-86M6 -103V-88', trim, 1.4) +
      line(`M${-w * 0.62} -2L${-w * 0.44} -24H${w * 0.44}L${w * 0.62} -2`, shade(colour, 0.2), 1.4) +
      fill(`M${-h} 6H${h}V14H${-h}Z`, shade(colour, 0.16)),
  },
  coat: {
    loose: 4,
    isHigh: true,
    hem: { long: 0.46, isOpen: true },
    // The collar goes first and the lapels lie over it. The buttons sit at 5, beside the seam and
    // not on it.
    front: fit => roll(fit.trim) + lapels(fit, fit.trim, -62) + buttons(shade(fit.colour, 0.46), -46, 3, 20, 5),
  },
  trench: {
    loose: 4,
    hem: { long: 0.6, isOpen: true },
    // Two rows of two buttons, at 9 to each side, end above the belt, which is painted last.
    front: fit =>
      lapels(fit, WHITE, -70, shade(fit.trim, 0.1)) +
      buttons(shade(fit.colour, 0.4), -64, 2, 18, -9) +
      buttons(shade(fit.colour, 0.4), -64, 2, 18, 9) +
      belt(fit, shade(fit.colour, 0.26), -34, 7),
  },
  jacket: {
    loose: 3,
    front: fit =>
      fill('M-9 -120L-7 13H7L9 -120Q0 -110 -9 -120Z', fit.trim) +
      line('M-10 -119L-7 13M10 -119L7 13', shade(fit.colour, 0.32), 1.8) +
      fill('M-9 -121L-19 -111L-11 -103ZM9 -121L19 -111L11 -103Z', shade(fit.colour, 0.18)),
  },
  suit: {
    loose: 2,
    // The tie and the handkerchief belong to the same branch; the other one has a lower limit of
    // -64, so its opening is shorter.
    front: fit =>
      fit.isHer
        ? lapels(fit, WHITE, -64)
        : lapels(fit, WHITE, -56, mix(fit.trim, '#7A2434', 0.4)) + fill('M14 -82l8 -2v5l-8 2Z', WHITE),
  },
  uniform: {
    loose: 2,
    isHigh: true,
    // The straps start 3 inside the shoulder on both sides, so they move out with a broader body.
    front: fit =>
      fill('M-11 -112L-10 -126Q0 -121 10 -126L11 -112Q0 -106 -11 -112Z', shade(fit.colour, 0.2)) +
      line('M0 -110V12', shade(fit.colour, 0.3), 1.3) +
      buttons(fit.trim, -100, 4, 17, 0) +
      fill(`M${-fit.shoulder + 3} -107l14 -5l2 5l-14 5ZM${fit.shoulder - 3} -107l-14 -5l-2 5l14 5Z`, fit.trim) +
      line('M-22 -78h11M11 -78h11', shade(fit.colour, 0.3), 1.6) +
      belt(fit, shade(fit.colour, 0.5)),
  },
  waistcoat: {
    sleeves: 'rolled',
    // The whole trunk is painted again as a shirt in the trim colour, with the waistcoat over it.
    // That is 5 narrower at the chest, so the shirt shows beside it, and half a unit wider at the
    // waist, where nothing shows. The sleeves must take the trim colour too.
    front: fit =>
      fill(trunkOf(fit), fit.trim) +
      fill(
        `M-14 -116L0 -70L14 -116L24 -110L${fit.chest - 5} -84L${fit.waist + 0.5} -42L${fit.hip - 3} 2L0 10L${-fit.hip + 3} 2L${-fit.waist - 0.5} -42L${-fit.chest + 5} -84L-24 -110Z`,
        fit.colour,
      ) +
      line('M0 -70V9', shade(fit.colour, 0.3), 1.3) +
      buttons(light(fit.colour, 0.3), -60, 4, 15, 3) +
      shirtCollar(light(fit.trim, 0.2)),
  },
  dungarees: {
    sleeves: 'rolled',
    // Shirt first, as with the waistcoat, then the bib, which widens to the full hip to meet legs
    // of the same colour. The studs come after the straps they sit on.
    front: fit =>
      fill(trunkOf(fit), fit.trim) +
      shirtCollar(shade(fit.trim, 0.12)) +
      fill(
        `M-18 -84H18L21 -44L${fit.waist + 1} -34L${fit.hip} 13H${-fit.hip}L${-fit.waist - 1} -34L-21 -44Z`,
        fit.colour,
      ) +
      line('M-16 -82L-21 -110M16 -82L21 -110', fit.colour, 5) +
      disc(-16, -80, 2.2, '#D9B45A') +
      disc(16, -80, 2.2, '#D9B45A') +
      line('M-9 -66H9V-52H-9Z', shade(fit.colour, 0.24), 1.3),
  },
  tunic: {
    loose: 2,
    hem: { long: 0.3 },
    front: fit =>
      neckline(20, fit.skin, 7) +
      line('M-7 -119L0 -100L7 -119M-4 -109L5 -106', shade(fit.colour, 0.36), 1.5) +
      belt(fit, '#4A3228', -34, 8),
  },
  robe: {
    loose: 3,
    sleeves: 'wide',
    hem: { long: 0.97, wide: 0.9 },
    // The short flap is painted first, so that the long trimmed edge crosses over it.
    front: fit =>
      neckline(8, fit.skin, 8) +
      fill('M12 -119L3 -92L7 -82L18 -112Z', shade(fit.trim, 0.08)) +
      fill('M-12 -119L12 -42H3L-18 -111Z', fit.trim) +
      belt(fit, fit.trim, -40, 10),
  },
  gown: {
    sleeves: 'long',
    hem: { long: 1.02, wide: 1.34 },
    // The trim is drawn along the very curve where the skin ends, so the two must be changed
    // together. A shoulder of 32.5 opens it 19.5 to each side.
    front: fit =>
      fill(`M${-fit.shoulder * 0.6} -113Q0 -80 ${fit.shoulder * 0.6} -113L8 -121H-8Z`, fit.skin) +
      line(`M${-fit.shoulder * 0.6} -113Q0 -80 ${fit.shoulder * 0.6} -113`, fit.trim, 3) +
      fill(`M${-fit.waist} -44Q0 -32 ${fit.waist} -44V-37Q0 -25 ${-fit.waist} -37Z`, fit.trim),
  },
  dress: {
    sleeves: 'short',
    hem: { long: 0.52, wide: 1.06 },
    front: fit =>
      neckline(14, fit.skin, 11) +
      line('M-11 -119Q0 -97 11 -119', shade(fit.colour, 0.18), 1.8) +
      line(`M${-fit.waist} -42Q0 -36 ${fit.waist} -42`, shade(fit.colour, 0.26), 2.6),
  },
  fur: {
    loose: 3,
    hem: { long: 0.34 },
    front: fit =>
      fill(
        `M${-fit.shoulder - 6} -92Q${-fit.shoulder - 2} -122 -10 -120Q0 -112 10 -120Q${fit.shoulder + 2} -122 ${fit.shoulder + 6} -92L${fit.shoulder - 8} -80L18 -88L8 -76L0 -86L-10 -74L-18 -88L${-fit.shoulder + 6} -78Z`,
        mix(fit.trim, '#6A5444', 0.5),
      ) + belt(fit, '#3A2820', -34, 9),
  },
  rags: {
    hem: { long: 0.3 },
    front: fit => neckline(14, fit.skin, 9) + line('M12 -70l10 4M-16 -50l8 6M4 -26l10 -3', shade(fit.colour, 0.3), 2),
  },
  cloak: {
    loose: 3,
    hem: { long: 0.92, wide: 0.94 },
    front: fit => disc(0, -108, 4.4, '#D9A63C') + line('M0 -104Q-4 -40 -8 12', shade(fit.colour, 0.34), 2),
  },
  armour: {
    loose: 3,
    isHigh: true,
    // The two halves of the breastplate meet at the middle in a darker and a lighter tone, which
    // makes the ridge without a line. The belt is last because it covers the top of the skirt
    // plates.
    front: fit => {
      const steel = fit.colour;
      return (
        fill('M-12 -110L-11 -126Q0 -120 11 -126L12 -110Q0 -102 -12 -110Z', shade(steel, 0.16)) +
        fill(`M0 -104Q${-fit.chest} -100 ${-fit.chest + 3} -70Q-16 -46 0 -44Z`, shade(steel, 0.12)) +
        fill(`M0 -104Q${fit.chest} -100 ${fit.chest - 3} -70Q16 -46 0 -44Z`, light(steel, 0.14)) +
        line(
          `M${-fit.waist} -34Q0 -26 ${fit.waist} -34M${-fit.waist} -22Q0 -14 ${fit.waist} -22`,
          shade(steel, 0.3),
          1.6,
        ) +
        fill(
          `M${-fit.hip - 2} -10Q0 -2 ${fit.hip + 2} -10L${fit.hip} 16L4 24L0 8L-4 24L${-fit.hip} 16Z`,
          shade(steel, 0.18),
        ) +
        belt(fit, '#4A3228', -14, 6)
      );
    },
  },
  space: {
    loose: 6,
    isHigh: true,
    front: fit =>
      fill('M-22 -88H22V-56H-22Z', shade(fit.colour, 0.2)) +
      disc(-12, -74, 4, fit.trim) +
      fill('M-2 -80H16V-76H-2ZM-2 -72H16V-68H-2Z', '#5A7A96') +
      line(`M${-fit.waist} -34H${fit.waist}`, shade(fit.colour, 0.26), 3) +
      line(`M${-fit.hip} -4H${fit.hip}`, fit.trim, 3),
  },
  tights: {
    isHigh: true,
    // The neck is filled with a darker shade of the cloth and not with skin, which is what being
    // high at the neck calls for.
    front: fit =>
      fill('M0 -58L-15 -78L-9 -90H9L15 -78Z', fit.trim) +
      belt(fit, fit.trim, -26, 7) +
      neckline(4, shade(fit.colour, 0.2), 10),
  },
  bare: {
    sleeves: 'none',
    // The trunk is painted over in skin, so the dress colour is left only where it is put back.
    // The lower piece is 0.6 wider than the hip, so no skin shows at its sides.
    front: fit =>
      fill(trunkOf(fit), fit.skin) +
      (fit.isHer
        ? fill(
            `M${-fit.chest} -88Q0 -100 ${fit.chest} -88L${fit.chest - 2} -66Q0 -58 ${-fit.chest + 2} -66Z`,
            fit.colour,
          )
        : line('M-20 -76Q-8 -68 0 -76Q8 -68 20 -76M0 -74V-36', shade(fit.skin, 0.16), 1.6)) +
      fill(`M${-fit.hip - 0.6} -14H${fit.hip + 0.6}V14H${-fit.hip - 0.6}Z`, fit.colour),
  },
};

/**
 * The red part of the dress colour picks one of these: a colour starting with #3A gives 58, and 58
 * modulo 4 is 2, the third. The colour has to be a # followed by hex digits. Adding or moving an
 * entry changes the trousers of people already drawn.
 */
const TROUSERS = ['#2F3850', '#3E3A44', '#4A3E36', '#33444A'];
/** Of one who wears nothing in particular below, always the same. */
const ownTrousers = ({ colour }: Face) => TROUSERS[Number.parseInt(colour.slice(1, 3), 16) % TROUSERS.length]!;

/**
 * The dresses whose leg colour holds for animals too; with others they show their own skin, a
 * little darker. The pattern is anchored at both ends, so only whole names match.
 */
const TROUSERED = /^(?:suit|uniform|space|tights|dungarees|armour|gown|robe)$/;
export function legsOf(face: Face): string {
  const { dress, colour, skin, trim = '#C8CCE0' } = face;
  // An animal in a coat has its own fur below it.
  if (face.beast && !TROUSERED.test(dress)) return shade(skin, 0.1);
  // Jumper, hoodie, trench, jacket and waistcoat are not listed and fall through to the trousers
  // picked by colour.
  const legs: Partial<Record<Dress, string>> = {
    suit: colour,
    uniform: shade(colour, 0.14),
    space: colour,
    tights: colour,
    dungarees: colour,
    armour: shade(colour, 0.14),
    gown: shade(colour, 0.3),
    dress: skin,
    robe: shade(colour, 0.3),
    tunic: mix(trim, '#4A3A34', 0.6),
    fur: '#43342C',
    rags: shade(colour, 0.3),
    cloak: '#2A2430',
    coat: '#2E3446',
    bare: colour,
  };
  return legs[dress] ?? ownTrousers(face);
}

/**
 * The first answer wins: bare feet over footwear, footwear over paws, and paws over what the dress
 * would bring. An animal in armour therefore has paws unless it is given shoes.
 */
export function shoesOf(face: Face): string {
  const { dress, footwear, isBarefoot, skin, trim = '#C8CCE0', colour } = face;
  if (isBarefoot) return skin;
  if (footwear) return footwear.colour;
  if (face.beast) return pawOf(face.beast, skin);
  if (dress === 'tights') return trim;
  if (dress === 'armour') return shade(colour, 0.34);
  return dress === 'space' ? mix(trim, '#8A94A4', 0.5) : dress === 'gown' ? trim : '#2C2228';
}

/** The colour of the sleeves, or of the arms that have none. */
export function sleevesOf(face: Face): string {
  const { dress, colour, skin, trim = '#C8CCE0' } = face;
  if (dress === 'bare') return skin;
  // These two show a shirt in the trim colour at the front, and the arms have to match it.
  if (dress === 'waistcoat' || dress === 'dungarees') return trim;
  return dress === 'cloak' ? deepened(colour, 0.3) : colour;
}
