/*
 * Draws the arms of a portrait around clothing that is drawn elsewhere. createPortraitArms settles
 * one position per arm from the stance and the garments, then returns two drawing functions that
 * share the result: below lays down sleeves and clothing, before adds what lies in front of the
 * chest. Outlines are built for the near side and mirrored for the far one, so index 0 means the
 * far arm throughout. Close-ups go through createCloseUpHands, which leaves the clothing as it
 * came and adds only the gestures.
 */
import type { Face } from '../../heads/face';
import { clipToPath, createClipId, strokedPath } from '../../heads/visage/lines';
import { deepenColour } from '../../lib/colour';
import type { PortraitArms } from './bust';
import {
  type BustMeasurements,
  drawLitShape,
  drawShadowShape,
  mirrorPath,
  outlineShadowOnTorso,
  PORTRAIT_HEM_Y,
  WHITE_CLOTH_COLOUR,
} from './clothDrawing';
import { findPortraitGarment, type PortraitGarmentName } from './cloths';
import { creaseColour, drawGarmentDetails } from './details';
import { drawItemsInFrontOfBust } from './forearms';
import { drawHandGesture, HAND_SCALE, isRaisedHandGesture, type SleeveColours } from './handGestures';
import { drawHand } from './hands';
import { computeHeadTouchPoints } from './reaching';
import type { ArmPositionName, PortraitStance } from './stance';

/**
 * The outer line runs from the shoulder to the hem, while side closes the torso without its arm.
 * The gap is a closed piece that turns into a hole between arm and waist only under the even-odd
 * rule.
 */
interface Side {
  outer: string;
  gap?: string;
  seam?: string;
  side: string;
}

/**
 * Here x and y are the near shoulder point. Parts written with y follow a lower shoulder, but
 * fixed heights such as 1500 do not, so the hem stays where it is.
 */
const arms: Record<ArmPositionName, (x: number, y: number) => Side> = {
  hang: (x, y) => ({
    outer: `C${x + 70} ${y + 60} ${x + 92} ${y + 240} ${x + 98} 1500C${x + 104} 1700 ${x + 96} 1880 ${x + 84} ${PORTRAIT_HEM_Y}`,
    gap: `M${x - 78} 1600C${x - 84} 1740 ${x - 92} 1860 ${x - 96} ${PORTRAIT_HEM_Y + 10}H${x - 160}C${x - 152} 1860 ${x - 116} 1700 ${x - 78} 1600Z`,
    seam: `M${x - 60} ${y + 290}C${x - 70} 1440 ${x - 76} 1520 ${x - 78} 1610`,
    side: `L${x - 78} 1600C${x - 116} 1700 ${x - 152} 1860 ${x - 160} ${PORTRAIT_HEM_Y}`,
  }),
  back: (x, y) => ({
    outer: `C${x + 70} ${y + 60} ${x + 104} ${y + 300} ${x + 108} 1640C${x + 110} 1780 ${x + 92} 1900 ${x + 40} ${PORTRAIT_HEM_Y}`,
    seam: `M${x - 60} ${y + 290}C${x - 72} 1480 ${x - 84} 1720 ${x - 112} ${PORTRAIT_HEM_Y}`,
    side: `C${x - 72} 1480 ${x - 84} 1720 ${x - 112} ${PORTRAIT_HEM_Y}`,
  }),
  hip: (x, y) => ({
    outer: `C${x + 70} ${y + 60} ${x + 140} ${y + 310} ${x + 196} 1530C${x + 226} 1610 ${x + 212} 1680 ${x + 160} 1720L${x - 40} 1880C${x - 100} 1920 ${x - 130} 1950 ${x - 140} ${PORTRAIT_HEM_Y}`,
    gap: `M${x - 56} 1450C${x - 16} 1530 ${x + 16} 1580 ${x + 36} 1620L${x - 112} 1760C${x - 106} 1660 ${x - 84} 1550 ${x - 56} 1450Z`,
    seam: `M${x - 60} ${y + 280}L${x - 56} 1460`,
    side: `L${x - 56} 1450C${x - 84} 1550 ${x - 106} 1660 ${x - 112} 1760L${x - 150} ${PORTRAIT_HEM_Y}`,
  }),
  bent: (x, y) => ({
    outer: `C${x + 70} ${y + 60} ${x + 96} ${y + 300} ${x + 100} 1660C${x + 104} 1820 ${x + 60} 1890 ${x - 60} 1896V${PORTRAIT_HEM_Y}`,
    seam: `M${x - 60} ${y + 290}C${x - 66} 1440 ${x - 70} 1540 ${x - 72} 1640`,
    side: `L${x - 60} ${PORTRAIT_HEM_Y}`,
  }),
  cape: (x, y) => ({
    outer: `C${x + 84} ${y + 60} ${x + 110} ${y + 280} ${x + 124} 1600L${x + 140} ${PORTRAIT_HEM_Y}`,
    side: `H${x + 200}V${PORTRAIT_HEM_Y}`,
  }),
  none: (x, y) => ({
    outer: `C${x + 20} ${y + 60} ${x - 30} ${y + 200} ${x - 60} 1500L${x - 90} ${PORTRAIT_HEM_Y}`,
    side: `L${x - 90} ${PORTRAIT_HEM_Y}`,
  }),
};

const OUT: Record<ArmPositionName, number> = { hang: 104, back: 112, hip: 224, bent: 104, cape: 150, none: 0 };
const PLATE = 240;
/**
 * Plates set a minimum and are not added on top. With a half of 300, a hip arm ends at 524 and a
 * hanging one at 404; with plates both end at 540.
 */
export const computeOuterEdgesOfArms = (
  half: number,
  cloths: readonly PortraitGarmentName[],
  { arms: ways = ['hang', 'hang'] }: PortraitStance,
) => ways.map(arm => half + Math.max(OUT[arm], cloths.includes('plates') ? PLATE : 0)) as [number, number];

const CLOAKS: readonly PortraitGarmentName[] = ['cloak', 'blanket'];
const BROAD: Partial<Record<PortraitGarmentName, number>> = {
  fur: 1190,
  ruff: 1190,
  leaves: 1340,
  plates: 1340,
  standing: 1340,
};
/**
 * An entry here does more than colour the sleeve: it also makes createPortraitArms clip the
 * clothing to the torso, so that the garment's drawing does not run over the arms.
 */
const SLEEVES: Partial<Record<PortraitGarmentName, (worn: BustMeasurements) => string>> = {
  gown: ({ skin }) => skin,
  waistcoat: ({ trim }) => trim,
  bib: ({ trim }) => trim,
  lifejacket: ({ colour }) => colour,
  crossed: ({ colour }) => colour,
};
const COLLAR = 380;

export function createPortraitArms(
  face: Face,
  cloths: readonly PortraitGarmentName[],
  stance: PortraitStance,
  space: Space,
): PortraitArms {
  const { pose, acts = [] } = stance;
  const usual = stance.arms ?? ['hang', 'hang'];
  // Carrying takes only the near arm and leaves the far one as the stance has it, whereas the
  // other poses bend both.
  const held = pose ? ([pose === 'carry' ? usual[0] : 'bent', 'bent'] as const) : usual;
  // A gesture overrides the position of its own arm. Arms of hip and hang with a raised gesture on
  // the near side become hip and none, because before draws that gesture separately.
  const posed = held.map((arm, i) => (acts[i] ? (isRaisedHandGesture(acts[i]) ? 'none' : 'bent') : arm));
  const isOf = (kinds: readonly PortraitGarmentName[]) => cloths.some(one => kinds.includes(one));
  // Under a cloak even a hip or a missing arm becomes a cape, which also keeps before from drawing
  // a hand on the hip there.
  const ways = posed.map(arm => (isOf(CLOAKS) && arm !== 'bent' ? 'cape' : arm));
  const isSleeveless = cloths.some(one => SLEEVES[one]);
  // Arms across the chest hide garment details between heights 1700 and 1925, so below cuts that
  // band out of them.
  const isCovered = Boolean(pose && pose !== 'carry');
  // An upturned collar needs broad, high shoulders: a half of 340 becomes 380 and a drop of 35
  // becomes 20. Both drawing functions apply this, or hands and sleeves would part.
  const fitted = (worn: BustMeasurements): BustMeasurements =>
    cloths.includes('upturned') ? { ...worn, half: Math.max(COLLAR, worn.half), drop: Math.min(20, worn.drop) } : worn;
  return {
    // The order is the layering: sleeves first, then the torso's shadow on them, the clothing, its
    // details, the creases and last the muffler. Filling the clothing before the sleeves would
    // bury it.
    below: (clothes, seen) => {
      const worn = fitted(seen);
      const { colour, skin, left, right } = worn;
      const halves = ways.map((arm, i) => halfOf(worn, arm, i === 0));
      const sleeve = sleeveOf(cloths, worn);
      const shown = halves.map(({ outline, body }) => (isSleeveless ? body : outline));
      const details = drawGarmentDetails(cloths, worn);
      return (
        (isOf(CLOAKS) ? drawLitShape(`M${left} 850H${right}V1040H${left}Z`, skin) : '') +
        halves
          .map(({ outline }) =>
            drawLitShape(outline, isOf(CLOAKS) ? colour : sleeve).replace('<path', '<path fill-rule="evenodd"'),
          )
          .join('') +
        within(
          halves.map(({ outline }) => outline),
          drawShadowShape(outlineShadowOnTorso(worn)),
        ) +
        within([...shown, aboveOf(cloths, worn)], clothes) +
        halves
          .map(({ body }) =>
            clipToPath(
              body,
              isCovered ? clipToPath('M-900 0H1900V1700H-900ZM-900 1925H1900V2100H-900Z', details) : details,
            ),
          )
          .join('') +
        (isSleeveless && sleeve !== colour
          ? ''
          : halves.map(({ seam }) => seam && strokedPath(seam, creaseColour(sleeve), 11)).join('')) +
        (cloths.includes('muffler') ? findPortraitGarment('muffler').before(worn) : '')
      );
    },
    before: seen => {
      const worn = fitted(seen);
      const stuff = { sleeve: sleeveOf(cloths, worn), skin: face.gloves ?? face.skin, cuff: cuffOf(cloths, worn) };
      const onHips = ways.map((arm, i) => (arm === 'hip' ? akimbo(worn, !i, stuff.skin) : '')).join('');
      return onHips + drawItemsInFrontOfBust(worn, stuff, stance) + acting(face, acts, worn, stuff, space);
    },
  };
}

/**
 * Gives the region above the shoulders where clothing may leave the body outline, so collars and
 * ruffs are not cut off. Cloaks win over broad garments, and those over a uniform; among several
 * broad ones the lowest edge counts.
 */
function aboveOf(cloths: readonly PortraitGarmentName[], { half, drop, left, right }: BustMeasurements) {
  const to = (y: number) => `M-900 -900H1900V${y}H-900Z`;
  if (cloths.some(one => CLOAKS.includes(one))) return to(800);
  const broad = Math.max(...cloths.map(one => BROAD[one] ?? 0));
  if (broad) return to(broad + drop);
  if (cloths.includes('uniform')) return `M${left - 70} -900H${right + 70}V${970 + drop}H${left - 70}Z`;
  // The plain case narrows towards the chest: a half of 300 puts the two lower corners at 278 and
  // 722.
  const [far, near] = [500 - half * 0.74, 500 + half * 0.74];
  return `M-900 -900H1900V850H866L${near} ${966 + drop}H${far}L134 850H-900Z`;
}

/**
 * Several outlines in one clip path add up, so the drawing shows wherever at least one of them
 * lets it through. The even-odd rule keeps the gap beside an arm open.
 */
function within(outlines: readonly string[], drawing: string) {
  const paths = outlines.map(d => `<path d="${d}" clip-rule="evenodd"/>`).join('');
  const id = createClipId(paths);
  return `<clipPath id="${id}">${paths}</clipPath><g clip-path="url(#${id})">${drawing}</g>`;
}

/**
 * Works as if for the near side, with the far neck edge turned over first, and mirrors the
 * finished paths. A half of 300 and a drop of 20 put the shoulder at 800, 1060.
 */
function halfOf(worn: BustMeasurements, arm: ArmPositionName, isFar: boolean) {
  const neck = isFar ? 1000 - worn.left : worn.right;
  const [x, y] = [500 + worn.half, 1040 + worn.drop];
  const { outer, gap = '', seam = '', side } = arms[arm](x, y);
  const slope =
    arm === 'cape'
      ? `M470 1010L${neck + 60} 806C${neck + 130} 850 ${500 + worn.half * 0.64} ${910 + worn.drop * 0.5}`
      : `M470 931L${neck - 2} 908L${neck + 30} 862C${neck + 70} 940 ${500 + worn.half * 0.58} ${930 + worn.drop * 0.5}`;
  // Closing at 470 rather than 500 carries the half past the middle, so no seam shows between the
  // two.
  const outline = `${slope} ${x} ${y}${outer}H470Z${gap}`;
  const body = `M498 900H${x - 60}V${y + 290}${side}H498Z`;
  const placed = isFar ? mirrorPath : (d: string) => d;
  return { outline: placed(outline), seam: placed(seam), body: placed(body) };
}

/**
 * The first garment in the list with a sleeve of its own decides; blanket and cloak matter only
 * when none has one.
 */
function sleeveOf(cloths: readonly PortraitGarmentName[], worn: BustMeasurements) {
  const [own] = cloths.flatMap(one => SLEEVES[one]?.(worn) ?? []);
  if (own) return own;
  return cloths.includes('blanket')
    ? worn.trim
    : cloths.includes('cloak')
      ? deepenColour(worn.colour, 0.3)
      : worn.colour;
}

const CUFFS: Partial<Record<PortraitGarmentName, (worn: BustMeasurements) => string>> = {
  suit: () => WHITE_CLOTH_COLOUR,
  uniform: ({ trim }) => trim,
  fur: ({ trim }) => trim,
  peter: ({ trim }) => trim,
};
const cuffOf = (cloths: readonly PortraitGarmentName[], worn: BustMeasurements) =>
  cloths.flatMap(one => CUFFS[one]?.(worn) ?? [])[0];

interface Space {
  room: readonly [far: number, near: number];
  large: number;
  isNear?: boolean;
}

/**
 * The measurements can be zero because sleeveOf and cuffOf read nothing but the colours.
 */
export function sleeveColours(face: Face, cloths: readonly PortraitGarmentName[]): SleeveColours {
  const worn: BustMeasurements = {
    colour: face.colour,
    trim: face.trim ?? WHITE_CLOTH_COLOUR,
    skin: face.skin,
    left: 0,
    right: 0,
    half: 0,
    drop: 0,
  };
  return { sleeve: sleeveOf(cloths, worn), skin: face.gloves ?? face.skin, cuff: cuffOf(cloths, worn) };
}

export const createCloseUpHands = (
  face: Face,
  cloths: readonly PortraitGarmentName[],
  acts: PortraitStance['acts'],
  room: Space['room'],
): PortraitArms => ({
  below: clothes => clothes,
  before: worn => {
    const stuff = { sleeve: sleeveOf(cloths, worn), skin: face.gloves ?? face.skin, cuff: cuffOf(cloths, worn) };
    return acting(face, acts, worn, stuff, { room, large: 1, isNear: true });
  },
});

/**
 * With a half of 300 the hands lie at 230 and 770, 30 inside the shoulder line.
 */
const akimbo = ({ half }: BustMeasurements, isFar: boolean, skin: string) =>
  drawHand(
    'lying',
    { at: [500 + (isFar ? -1 : 1) * (half - 30), 1850], turn: isFar ? 112 : -112, isTurned: !isFar, size: HAND_SCALE },
    skin,
  );

/**
 * Gestures and room share an index, far side first, and an empty place draws nothing but still
 * counts, so the near hand keeps its side.
 */
const acting = (
  face: Face,
  acts: PortraitStance['acts'] = [],
  worn: BustMeasurements,
  stuff: SleeveColours,
  { room, large, isNear }: Space,
) =>
  acts
    .map((name, i) =>
      name
        ? drawHandGesture(name, !i, worn, computeHeadTouchPoints(face, !i, large), stuff, { room: room[i]!, isNear })
        : '',
    )
    .join('');
