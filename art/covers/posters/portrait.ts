/*
 * Paints cast members in their outfits, with what they hold, wear on their heads and have around
 * them, either still or at one moment of a movement. A name is resolved to a layout, a face with
 * its mood, and an item, and these go to one painter that also serves portraits prepared
 * elsewhere. Everything is laid on a shared canvas, so the order of calls decides what covers
 * what. If a face differs too much from the outfit's own for the close layout, the person is
 * painted seated instead. Positions are in thousandths of the picture's width, and the canvas's
 * view maps them when the portrait fills only part of it.
 */
import sharp from 'sharp';
import { rotateAround } from '../../bodies/limbs';
import { portraitMoods, portraitSettings } from '../../bodies/portraitSettings';
import type { Point } from '../../bodies/pose';
import type { AccessoryName } from '../../clothes/wear';
import type { Face } from '../../heads/face';
import { drawRemovableHats } from '../../heads/people';
import type { FacePosition, ItemShift, PersonMovement } from '../../heads/personMovementTypes';
import { paintSeatedPerson as seatFar, withSittingExpression as usually } from '../../heads/portraits';
import { FLAT_PRINT_SETTINGS, paintOntoCanvas, printOntoCanvas } from '../../lib/flatPrint';
import { LightCanvas, toLinearColour } from '../../lib/light';
import { chooseBackgroundColours, chooseCastBackgroundColours } from '../../places/portraitBackgroundColours';
import { keepsakesByCastMember } from '../keepsakes';
import { recolourThingForStory, storyPalette } from '../palettes';
import { type CastOutfitName, castMemberOfOutfit, findCastFace, findCastPortraitLayout } from '.';
import { choosePortraitGarments } from './bust';
import { PORTRAIT_SIZE } from './figure';
import { buildFlatHead, withUprightHead } from './heads';
import { computeItemShift, createPortraitItem, drawBiteMarks, drawHandHoldingItem, shiftPortraitItem } from './items';
import { createMementoItem, drawMementoOnHead } from './mementos';
import {
  drawAddedThing,
  drawParticleEffect,
  drawScaledThing,
  type PortraitAddition,
  type PortraitAnchorPoints,
} from './portraitAdditions';
import type { PortraitLayout } from './portraitLayout';
import {
  applyFaceMovement,
  applyPortraitMovement,
  type Item,
  petalColour,
  removeFlames,
  removePetals,
  shiftDrawing,
} from './portraitMovement';
import { paintPortraitWithHands } from './portraitWithHands';
import { sleeveColours } from './sleeves';

export async function portrait(name: CastOutfitName, width: number, height: number, moved?: PersonMovement) {
  const canvas = new LightCanvas(width, height);
  paintCastBackground(canvas, name);
  paintCastPortrait(canvas, name, withPortraitMood(name, findCastFace(name)), moved);
  return moved ? convertCanvasToSharpImage(canvas) : canvas.develop(FLAT_PRINT_SETTINGS);
}

/**
 * Raw pixels carry no header, so sharp must be told their size and that there are three channels.
 */
export const convertCanvasToSharpImage = (canvas: LightCanvas) =>
  sharp(canvas.printed(), { raw: { width: canvas.width, height: canvas.height, channels: 3 } });

const PORTRAIT_HEIGHT = 1667;
/**
 * Three cases: no mood in the layout gives the usual sitting expression, a named one overwrites
 * the face's fields with its own, and one that is set but falsy leaves the face as it is.
 */
export function withPortraitMood(name: CastOutfitName, face: Face): Face {
  const { mood } = findCastPortraitLayout(name);
  return mood === undefined ? usually(castMemberOfOutfit(name), face) : { ...face, ...(mood && portraitMoods[mood]) };
}

export function paintCastBackground(canvas: LightCanvas, name: CastOutfitName) {
  const person = castMemberOfOutfit(name);
  const { ground } = findCastPortraitLayout(name);
  const usual = chooseCastBackgroundColours(person);
  // An outfit other than the member's own look picks its colours with the usual ground passed as
  // taken.
  const tones =
    name === person
      ? usual
      : chooseBackgroundColours(storyPalette(person), findCastFace(name), { taken: [usual.ground] });
  paintOntoCanvas(canvas, (ground ?? portraitSettings[person][2])(tones));
}

export function paintCastPortrait(canvas: LightCanvas, name: CastOutfitName, given: Face, moved: PersonMovement = {}) {
  const person = castMemberOfOutfit(name);
  // Without a close layout the seated painter takes over, and neither the item nor the movement is
  // used.
  const poster = cutOf(name, given);
  if (!poster) return seatFar(canvas, person, given);
  const painted = (drawing: string) => recolourThingForStory(drawing, person, given.colour);
  // Keepsakes belong to the member's own look alone, and just the first grasp is used. Other
  // outfits get an empty object and rely on mementos.
  const { atop, grasps: [own] = [] } = name === person ? (keepsakesByCastMember[person] ?? {}) : {};
  const memento = createMementoItem(name);
  return paintPreparedPortrait(
    canvas,
    {
      face: given,
      poster,
      item: memento
        ? { ...memento, drawing: painted(memento.drawing) }
        : createPortraitItem(poster, own && { ...own, drawing: painted(own.drawing) }),
      atop: atop ? painted(atop) : drawMementoOnHead(name, given),
      front: poster.front && (() => poster.front!(chooseCastBackgroundColours(person))),
    },
    moved,
  );
}

/**
 * Only these three kinds are mirrored here, because `layAround` passes the direction on when
 * printing things but not when painting air.
 */
const facing = (one: PortraitAddition, looksLeft = false): PortraitAddition =>
  looksLeft && (one.air === 'breath' || one.air === 'noise' || one.air === 'blaze')
    ? { ...one, isMirrored: true }
    : one;

/**
 * Spreads additions over a canvas that shows more than the portrait. Within 260 of their anchor
 * things stay put, and what lies farther out moves on: at twice the width, 400 becomes 400 + 140 *
 * 2 = 680, while 200 remains 200. Things placed by the picture scale their x instead.
 */
function beyond(one: PortraitAddition, wide: number): PortraitAddition {
  const { x = 0, by, air, size } = one;
  if (wide === 1) return one;
  if (air) return by === 'picture' && x === 0 ? { ...one, size, wide } : one;
  const near = 260;
  return {
    ...one,
    x: by === 'picture' ? x * wide : x + Math.sign(x) * Math.max(0, Math.abs(x) - near) * 2 * (wide - 1),
  };
}

function layAround(
  canvas: LightCanvas,
  all: readonly PortraitAddition[] = [],
  { spots, looksLeft, isBehind }: { spots: PortraitAnchorPoints; looksLeft?: boolean; isBehind: boolean },
) {
  // A view at half size shows twice the width, so this is 2. Without a view, or with an enlarging
  // one, it is 1.
  const wide = Math.max(1, 1 / (canvas.view?.size ?? 1));
  for (const own of all) {
    // A missing isBehind counts as in front.
    if (Boolean(own.isBehind) !== isBehind) continue;
    const one = beyond(facing(own, looksLeft), wide);
    const [air, present] = [drawParticleEffect(one, spots), drawAddedThing(one, spots)];
    if (air) paintOntoCanvas(canvas, air, one.opacity);
    if (present) printOntoCanvas(canvas, present, { looksLeft, opacity: one.opacity });
  }
}

const WHOLE = 2.6;

/**
 * Lays additions around a head painted elsewhere on the canvas. A call handles one layer only, so
 * both layers take two calls, the one for behind before the head is painted.
 */
export function paintPortraitAdditions(
  canvas: LightCanvas,
  { at: [x, y], wide, isLeft }: FacePosition,
  { face, around: all }: { face: Face; around?: readonly PortraitAddition[] },
  isBehind: boolean,
) {
  const poster: PortraitLayout = { at: [500, 700, 1.45], isLeft };
  const size = wide / PORTRAIT_SIZE;
  // Brings the layout's 500, 700 onto the head's place, so these numbers must match the layout
  // above. With x at 300 and size 0.2 the view starts at 200, and the canvas's middle is (500 -
  // 200) / 0.2 = 1500 in the portrait's measure.
  canvas.view = { x: x - 500 * size, y: y - 700 * size, size };
  const spots = spotsOf(face, poster, undefined, (500 - canvas.view.x) / size);
  const middle: Point = [spots.picture[0], (canvas.depth * 500 - canvas.view.y) / size];
  const grown = all?.map(one => (one.thing && one.by === 'picture' ? { ...one, size: one.size * WHOLE } : one));
  layAround(canvas, grown, { spots: { ...spots, picture: middle }, looksLeft: isLeft, isBehind });
  // The view is cleared, not restored, so a caller that had set its own must set it again.
  canvas.view = undefined;
}

interface Sat {
  face: Face;
  poster: PortraitLayout;
  item?: Item;
  atop?: string;
  front?: () => string;
}

const NIGHT = toLinearColour('#0A0818');
const PER_HEAD = 1 / 2.9;

/**
 * Paints from back to front: additions behind, shadow, person, held item, brought thing,
 * foreground, additions in front. The mask returned is that of the person alone.
 */
export function paintPreparedPortrait(
  canvas: LightCanvas,
  { face: given, poster, item, atop, front }: Sat,
  moved: PersonMovement,
) {
  const loose = moved.atop && !atop ? drawRemovableHats(given) : undefined;
  // A hat that moves by itself is drawn separately, so the face is bared to keep it from appearing
  // twice. The movement itself stays unchanged, as its isBare would hide the separate hat too.
  const face = applyFaceMovement(given, loose ? { ...moved, isBare: true } : moved);
  const { x: left, size: small } = canvas.view ?? { x: 0, size: 1 };
  // How much more than the portrait is visible at each side: a view of size 0.5 gives 1000 - 500 =
  // 500.
  const beside = Math.max(0, 500 / small - 500);
  const cut = { ...applyPortraitMovement(poster, given, item, moved), ...(beside && { beside }) };
  const { isLeft: looksLeft } = cut;
  const hat = loose ? `<g transform="scale(${PER_HEAD}) translate(-500 -270)">${loose}</g>` : atop;
  const onHead = moved.isBare ? undefined : shiftDrawing(hat, moved.atop, [0, 0], PER_HEAD / cut.at[2]);
  const spots = spotsOf(face, cut, item, (500 - left) / small);
  const others = moved.around?.map(one =>
    one.air === 'petals' ? { ...one, colour: petalColour(item?.drawing) } : one,
  );
  const put = (isBehind: boolean) => layAround(canvas, others, { spots, looksLeft, isBehind });
  put(true);
  if (moved.shade) {
    const { x = 0, y = 0, size = 1, opacity = 1 } = moved.shade;
    // The shadow is the person painted on a spare canvas, of which just the outline is kept and
    // filled with the night colour.
    const wall = new LightCanvas(canvas.width, canvas.height);
    const [ex, ey, large] = cut.at;
    const shape = paintPortraitWithHands(
      wall,
      face,
      { ...cut, at: [ex + x, ey + y, large * size], thing: undefined },
      { atop: onHead },
    );
    canvas.paint(shape, NIGHT, 0.74 * opacity);
  }
  // The layout's thing is left out because `hold` paints the item afterwards, with its own
  // movement.
  const mask = paintPortraitWithHands(canvas, face, { ...cut, thing: undefined }, { atop: onHead });
  const stuff = sleeveColours(given, choosePortraitGarments(given, cut));
  // Prints a thing between the two parts of the hand, the lower one before it and the upper one
  // after. An arm is drawn only if the thing is shifted.
  const hold = (one: Item, own?: ItemShift) => {
    const side = one.at[0] < cut.at[0] ? -1 : 1;
    const shift = own && computeItemShift(one, own, side, looksLeft ? -1 : 1, spots);
    const arm = shift && drawHandHoldingItem(one, shift, { stuff, size: cut.at[2], side });
    const { opacity } = shift ?? {};
    const drawing = shiftPortraitItem(one, shift);
    if (arm?.below) printOntoCanvas(canvas, arm.below, { looksLeft });
    const bites = shift?.bites ? drawBiteMarks(one, shift, side) : [];
    const lay = (drawn = '', within?: readonly [number, number]) =>
      drawn && printOntoCanvas(canvas, drawn, { looksLeft, opacity, within }, bites);
    if (shift?.split) {
      // Here `cut` is a height, no longer the layout. A thing at 1440 with a half height of 200
      // splits at 1380, and at split 0.5 the upper part has dropped by 1500 * 0.25 = 375. Squaring
      // makes it fall ever faster, and its clipping edge falls with it.
      const [cut, down] = [one.at[1] + (shift.y ?? 0) - one.half[1] * (shift.size ?? 1) * 0.3, 1500 * shift.split ** 2];
      lay(drawing, [cut, 5000]);
      lay(shiftPortraitItem(one, { ...shift, x: (shift.x ?? 0) + 50 * shift.split, y: (shift.y ?? 0) + down }), [
        -5000,
        cut + down,
      ]);
    } else lay(drawing);
    if (arm) printOntoCanvas(canvas, arm.above, { looksLeft });
  };
  if (item) {
    const drawing = moved.isOut ? removeFlames(item.drawing)! : item.drawing;
    hold({ ...item, drawing: moved.shed ? removePetals(drawing, moved.shed) : drawing }, moved.thing);
  }
  if (moved.brought) {
    const { thing, long, shift } = moved.brought;
    const [x, y] = spots.side;
    const { drawing: whole, half } = drawScaledThing(thing, long);
    const drawing = moved.isOut ? removeFlames(whole) : whole;
    // The drawing is moved to the same point that is given as `at`, since side, hand and split are
    // reckoned from that.
    hold(
      { drawing: `<g transform="translate(${x} ${y})">${drawing}</g>`, at: [x, y], half, called: thing.name },
      shift,
    );
  }
  // The moved face's skin is filled in, so that a tint reaches the foreground too.
  if (front) paintOntoCanvas(canvas, front().replaceAll('SKIN', face.skin));
  put(false);
  return mask;
}

function spotsOf(face: Face, poster: PortraitLayout, item: Item | undefined, middle: number): PortraitAnchorPoints {
  const { at, isLeft, lean = 0, look } = poster;
  const { form } = buildFlatHead(withUprightHead({ ...face, look: { ...face.look, ...look } }));
  // Takes a point on the head through tilt, lean, size and mirroring into the picture. Untilted,
  // 100 right of and 50 below the head's centre at 512, 470 lands at 645, 772.5 for a layout at
  // 500, 700 and size 1.45, or at 355 if facing left.
  const place = (x: number, y: number): Point => {
    const [hx, hy] = rotateAround([...form.on(x, y)], [490, 800], form.look.tilt ?? 0);
    const [dx, dy] = rotateAround([hx - 512, hy - 470], [0, 0], lean);
    return [at[0] + (isLeft ? -1 : 1) * at[2] * dx, at[1] + at[2] * dy];
  };
  // The free side is the one away from the item: with the item at 760 and the head at 500 it is
  // -1, which puts a brought thing at 200.
  const side = item ? (item.at[0] < at[0] ? 1 : -1) : isLeft ? -1 : 1;
  return {
    picture: [middle, 833],
    mouth: face.dragon ? place(1.04, 0.34) : place(form.aside * 1.1, form.chin * 0.71),
    eyes: place(form.aside, 0.02),
    crown: place(0, -1.2),
    chest: [at[0], at[1] + 660 * at[2]],
    thing: item ? [item.at[0], item.at[1] - item.half[1] * 0.7] : [at[0] + 260 * side, 1400],
    side: [at[0] + 300 * side, 1360],
  };
}

/**
 * A share of the picture's height, for the unmoved portrait: a mouth at 1000 gives about 0.6.
 */
export const portraitMouthHeight = (name: CastOutfitName) =>
  spotsOf(withPortraitMood(name, findCastFace(name)), findCastPortraitLayout(name), undefined, 500).mouth[1] /
  PORTRAIT_HEIGHT;

const FARTHER = ['pattern', 'fabric', 'isTorn', 'gloves', 'cape', 'shawl', 'apron', 'hasHook', 'wingColour'] as const;
const LOWER: AccessoryName[] = ['shawl', 'apron', 'wings', 'flowerbed', 'collar', 'skirt', 'tattoo', 'veil'];

/**
 * Decides whether the close layout still suits a face. Any difference in the first list rules it
 * out, compared by identity, so an equal copy of an object counts as changed. Accessories of the
 * second list matter only when added, not when taken off. Another dress keeps the layout but drops
 * its cloth.
 */
function cutOf(name: CastOutfitName, face: Face): PortraitLayout | undefined {
  const own = findCastFace(name);
  if (FARTHER.some(one => face[one] !== own[one])) return undefined;
  if (LOWER.some(one => face.wear?.includes(one) && !own.wear?.includes(one))) return undefined;
  const poster = findCastPortraitLayout(name);
  return face.dress === own.dress ? poster : { ...poster, cloth: undefined };
}
