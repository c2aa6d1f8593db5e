/*
 * Draws a character's head and shoulders as SVG and prints them onto a cover's canvas. The face
 * gives the build, neck and garments, and the poster may replace the garments. Clothes, head, hair
 * and arms are stacked as one string in fixed order, then the whole is placed, leaned and
 * mirrored. Garments and arms receive the same measurements, so that they fit each other.
 */
import { recolourOutlines } from '../../bodies/limbs';
import type { AccessoryName, GarmentName } from '../../clothes/wear';
import { applyBodyMaterial, makeGhostTransparent } from '../../heads/bodyMaterials';
import type { Face } from '../../heads/face';
import { drawEarphone, drawHangingHair, drawHeadWithHats } from '../../heads/people';
import { neckEdges } from '../../heads/visage';
import { printOntoCanvas } from '../../lib/flatPrint';
import type { LightCanvas } from '../../lib/light';
import type { BustMeasurements } from './clothDrawing';
import { findPortraitGarment, type PortraitGarmentName } from './cloths';
import { headDrawingFunctions } from './heads';
import type { PortraitLayout } from './portraitLayout';

/**
 * Matches only a transparent group that opens the drawing. Replacing it with a plain group leaves
 * its closing tag valid.
 */
const SHEER = /^<g opacity="[\d.]+">/;

/**
 * Returns the mask of the bust alone: the thing is printed afterwards, over the bust, and isn't
 * part of it.
 */
export function paintClosePortrait(
  canvas: LightCanvas,
  face: Face,
  poster: PortraitLayout,
  { own, atop, lower }: { own?: string; atop?: string; lower?: PortraitArms },
) {
  const { isLeft: looksLeft, thing } = poster;
  // Ghosts become transparent only after rendering, because the renderer crashes on a large transparent group.
  const { isSpectral } = face;
  const drawn = drawBust(face, poster, { atop, lower });
  const drawing = `<g transform="${placeOf(poster)}">${isSpectral ? drawn.replace(SHEER, '<g>') : drawn}</g>`;
  // Takes over the transparency removed from a ghost's drawing: a poster opacity of 0.5 gives
  // 0.37.
  const opacity = (poster.opacity ?? 1) * (isSpectral ? 0.74 : 1);
  const mask = printOntoCanvas(canvas, drawing, { looksLeft, opacity });
  if (thing && own) {
    const [x, y, size, turn = 0] = thing;
    const before = `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${own}</g>`;
    printOntoCanvas(canvas, before, { looksLeft });
  }
  return mask;
}

/**
 * `half` is measured from the middle at x = 500, and `drop` lowers the shoulders from y = 1040.
 * For `strong` they lie at x = -20 and 1020, y = 1010.
 */
export const SHOULDER_SIZES: Record<NonNullable<Face['build']>, readonly [half: number, drop: number]> = {
  slim: [400, 0],
  strong: [520, -30],
  stout: [540, 20],
  old: [350, 60],
  child: [300, 20],
  thin: [310, 40],
  dwarf: [500, 0],
  small: [300, 20],
  imp: [300, 80],
  hulk: [640, -60],
};

const CLOTHS: Record<GarmentName, PortraitGarmentName> = {
  coat: 'upturned',
  cloak: 'cloak',
  armour: 'plates',
  robe: 'crossed',
  suit: 'suit',
  jumper: 'roll',
  uniform: 'uniform',
  dress: 'scoop',
  hoodie: 'hoodie',
  fur: 'fur',
  trench: 'upturned',
  tunic: 'plain',
  rags: 'plain',
  space: 'plates',
  dungarees: 'bib',
  jacket: 'upturned',
  waistcoat: 'waistcoat',
  gown: 'gown',
  tights: 'plain',
  bare: 'plain',
};

/**
 * These are withheld from the head drawing. A scarf returns as the muffler garment, unless the
 * poster sets its own garments.
 */
const SEWN: AccessoryName[] = ['scarf', 'shawl', 'apron', 'wings', 'flowerbed', 'collar', 'skirt'];

export interface PortraitArms {
  /**
   * The result replaces the clothes, so it must include the ones it is given.
   */
  below: (clothes: string, worn: BustMeasurements) => string;
  before: (worn: BustMeasurements) => string;
}

export const choosePortraitGarments = (
  { dress, wear }: Face,
  { cloth }: Pick<PortraitLayout, 'cloth'>,
): readonly PortraitGarmentName[] =>
  cloth ?? [CLOTHS[dress], ...(wear?.includes('scarf') ? (['muffler'] as const) : [])];

/**
 * Only a negative nod counts: -4 gives 36, while 0 or more gives 24. The clothes are moved up by
 * this amount.
 */
export const computeHeadHeightOffset = ({ look }: Face) => 24 - Math.round(Math.min(0, look?.nod ?? 0) * 3);

export function drawBust(
  own: Face,
  poster: Pick<PortraitLayout, 'cloth'>,
  {
    atop = '',
    lower,
    shoulders = [0, 0],
    large = 1,
  }: {
    atop?: string;
    lower?: PortraitArms;
    shoulders?: readonly [wider: number, lower: number];
    large?: number;
  } = {},
): string {
  const face = applyBodyMaterial(own);
  const seen = { ...face, wear: face.wear?.filter(one => !SEWN.includes(one)) };
  const { left, right } = neckEdges(face);
  // The caller's shoulder changes are added to those of the build, first the width, then the drop.
  const [half, drop] = SHOULDER_SIZES[face.build ?? 'slim'].map((own, i) => own + shoulders[i]!) as [number, number];
  const worn: BustMeasurements = {
    colour: face.colour,
    trim: face.trim ?? '#FBF8F2',
    skin: face.skin,
    left,
    right,
    half,
    drop,
  };
  const cloths = choosePortraitGarments(own, poster).map(findPortraitGarment);
  const before = cloths.map(one => one.before(worn)).join('');
  const raised = (clothes: string) => `<g transform="translate(0 ${-computeHeadHeightOffset(face)})">${clothes}</g>`;
  // Enlarges about the neck. Empty parts stay empty, without a useless group around them.
  const grown = (head: string) => (large === 1 || !head ? head : `<g transform="${times(large)}">${head}</g>`);
  // The order is the layering: backs of garments, head, clothes, then hair and earphone falling
  // over the clothes, and arms in front. Clothes and arms are raised alike, so they stay aligned.
  // Without `lower` the last entry is undefined, which `join` turns into nothing.
  const drawing = [
    raised(cloths.map(one => one.behind?.(worn) ?? '').join('')),
    grown(drawHeadWithHats(seen, headDrawingFunctions.head)),
    raised(lower?.below(before, worn) ?? before),
    grown(
      drawHangingHair(seen, headDrawingFunctions.falls) +
        drawEarphone(seen) +
        (atop && `<g transform="rotate(${face.look?.tilt ?? 0} 490 800) translate(500 270) scale(2.9)">${atop}</g>`),
    ),
    lower && raised(lower.before(worn)),
  ].join('');
  return makeGhostTransparent(face, recolourOutlines(drawing));
}

export const [NECK_X, NECK_Y] = [500, 900] as const;
/**
 * The neck stays where it is while the rest moves away from it: at 1.2, a point at y = 400 goes to
 * 300.
 */
const times = (large: number) => `translate(${NECK_X} ${NECK_Y}) scale(${large}) translate(${-NECK_X} ${-NECK_Y})`;

/**
 * Transforms apply from right to left: the point (512, 470) of the head becomes the origin, is
 * leaned, scaled and then moved to `at`. The negative x scale mirrors the lean as well.
 */
const placeOf = ({ at: [x, y, size], lean = 0, isLeft }: PortraitLayout) =>
  `translate(${x} ${y}) scale(${isLeft ? -size : size} ${size}) rotate(${lean}) translate(-512 -470)`;
