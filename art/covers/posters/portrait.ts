import sharp from 'sharp';
import { around } from '../../bodies/limbs';
import type { Point } from '../../bodies/pose';
import { looks, sittings } from '../../bodies/sittings';
import type { Wear } from '../../clothes/wear';
import type { Face } from '../../heads/face';
import type { FaceAt, Moved, Shift } from '../../heads/moving';
import { hatsOf } from '../../heads/people';
import { seat as seatFar, sitting as usually } from '../../heads/portraits';
import { Canvas, light } from '../../lib/light';
import { layOnto, PRINT, pressOnto } from '../../lib/pressing';
import { backingOf, toned } from '../../places/backings';
import { keepsakes } from '../keepsakes';
import { paletteOf, repainted } from '../palettes';
import { faceOf, personOf, posterOf, type SitterName } from '.';
import { type Around, airOf, presentOf, type Spots, thingOf } from './around';
import { clothsOf } from './bust';
import { PORTRAIT } from './figure';
import { built, upright } from './heads';
import { bitten, holding, movedItem, ownItem, shiftOf } from './items';
import { hatOf, mementoOf } from './mementos';
import { doused, type Item, movedFace, movedPoster, petalled, shifted, shorn } from './moved';
import type { Poster } from './poster';
import { seatAs } from './seat';
import { stuffOf } from './sleeves';

export async function portrait(name: SitterName, width: number, height: number, moved?: Moved) {
  const canvas = new Canvas(width, height);
  hang(canvas, name);
  seat(canvas, name, sitting(name, faceOf(name)), moved);
  return moved ? frameOf(canvas) : canvas.develop(PRINT);
}

export const frameOf = (canvas: Canvas) =>
  sharp(canvas.printed(), { raw: { width: canvas.width, height: canvas.height, channels: 3 } });

/** Height of a portrait, in thousandths of its width. */
const HIGH = 1667;
export function sitting(name: SitterName, face: Face): Face {
  const { mood } = posterOf(name);
  return mood === undefined ? usually(personOf(name), face) : { ...face, ...(mood && looks[mood]) };
}

export function hang(canvas: Canvas, name: SitterName) {
  const person = personOf(name);
  const { ground } = posterOf(name);
  const usual = backingOf(person);
  const tones = name === person ? usual : toned(paletteOf(person), faceOf(name), { taken: [usual.ground] });
  layOnto(canvas, (ground ?? sittings[person][2])(tones));
}

export function seat(canvas: Canvas, name: SitterName, given: Face, moved: Moved = {}) {
  const person = personOf(name);
  const poster = cutOf(name, given);
  if (!poster) return seatFar(canvas, person, given);
  const painted = (drawing: string) => repainted(drawing, person, given.colour);
  const { atop, grasps: [own] = [] } = name === person ? (keepsakes[person] ?? {}) : {};
  const memento = mementoOf(name);
  return seatWith(
    canvas,
    {
      face: given,
      poster,
      item: memento
        ? { ...memento, drawing: painted(memento.drawing) }
        : ownItem(poster, own && { ...own, drawing: painted(own.drawing) }),
      atop: atop ? painted(atop) : hatOf(name, given),
      front: poster.front && (() => poster.front!(backingOf(person))),
    },
    moved,
  );
}

const facing = (one: Around, looksLeft = false): Around =>
  looksLeft && (one.air === 'breath' || one.air === 'noise' || one.air === 'blaze')
    ? { ...one, isMirrored: true }
    : one;

function beyond(one: Around, wide: number): Around {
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
  canvas: Canvas,
  all: readonly Around[] = [],
  { spots, looksLeft, isBehind }: { spots: Spots; looksLeft?: boolean; isBehind: boolean },
) {
  const wide = Math.max(1, 1 / (canvas.view?.size ?? 1));
  for (const own of all) {
    if (Boolean(own.isBehind) !== isBehind) continue;
    const one = beyond(facing(own, looksLeft), wide);
    const [air, present] = [airOf(one, spots), presentOf(one, spots)];
    if (air) layOnto(canvas, air, one.opacity);
    if (present) pressOnto(canvas, present, { looksLeft, opacity: one.opacity });
  }
}

const WHOLE = 2.6;

export function surround(
  canvas: Canvas,
  { at: [x, y], wide, isLeft }: FaceAt,
  { face, around: all }: { face: Face; around?: readonly Around[] },
  isBehind: boolean,
) {
  const poster: Poster = { at: [500, 700, 1.45], isLeft };
  const size = wide / PORTRAIT;
  canvas.view = { x: x - 500 * size, y: y - 700 * size, size };
  const spots = spotsOf(face, poster, undefined, (500 - canvas.view.x) / size);
  const middle: Point = [spots.picture[0], (canvas.depth * 500 - canvas.view.y) / size];
  const grown = all?.map(one => (one.thing && one.by === 'picture' ? { ...one, size: one.size * WHOLE } : one));
  layAround(canvas, grown, { spots: { ...spots, picture: middle }, looksLeft: isLeft, isBehind });
  canvas.view = undefined;
}

interface Sat {
  face: Face;
  poster: Poster;
  item?: Item;
  atop?: string;
  front?: () => string;
}

const NIGHT = light('#0A0818');
const PER_HEAD = 1 / 2.9;

export function seatWith(canvas: Canvas, { face: given, poster, item, atop, front }: Sat, moved: Moved) {
  const loose = moved.atop && !atop ? hatsOf(given) : undefined;
  const face = movedFace(given, loose ? { ...moved, isBare: true } : moved);
  const { x: left, size: small } = canvas.view ?? { x: 0, size: 1 };
  const beside = Math.max(0, 500 / small - 500);
  const cut = { ...movedPoster(poster, given, item, moved), ...(beside && { beside }) };
  const { isLeft: looksLeft } = cut;
  const hat = loose ? `<g transform="scale(${PER_HEAD}) translate(-500 -270)">${loose}</g>` : atop;
  const onHead = moved.isBare ? undefined : shifted(hat, moved.atop, [0, 0], PER_HEAD / cut.at[2]);
  const spots = spotsOf(face, cut, item, (500 - left) / small);
  const others = moved.around?.map(one => (one.air === 'petals' ? { ...one, colour: petalled(item?.drawing) } : one));
  const put = (isBehind: boolean) => layAround(canvas, others, { spots, looksLeft, isBehind });
  put(true);
  if (moved.shade) {
    const { x = 0, y = 0, size = 1, opacity = 1 } = moved.shade;
    const wall = new Canvas(canvas.width, canvas.height);
    const [ex, ey, large] = cut.at;
    const shape = seatAs(
      wall,
      face,
      { ...cut, at: [ex + x, ey + y, large * size], thing: undefined },
      { atop: onHead },
    );
    canvas.paint(shape, NIGHT, 0.74 * opacity);
  }
  const mask = seatAs(canvas, face, { ...cut, thing: undefined }, { atop: onHead });
  const stuff = stuffOf(given, clothsOf(given, cut));
  const hold = (one: Item, own?: Shift) => {
    const side = one.at[0] < cut.at[0] ? -1 : 1;
    const shift = own && shiftOf(one, own, side, looksLeft ? -1 : 1, spots);
    const arm = shift && holding(one, shift, { stuff, size: cut.at[2], side });
    const { opacity } = shift ?? {};
    const drawing = movedItem(one, shift);
    if (arm?.below) pressOnto(canvas, arm.below, { looksLeft });
    const bites = shift?.bites ? bitten(one, shift, side) : [];
    const lay = (drawn = '', within?: readonly [number, number]) =>
      drawn && pressOnto(canvas, drawn, { looksLeft, opacity, within }, bites);
    if (shift?.split) {
      const [cut, down] = [one.at[1] + (shift.y ?? 0) - one.half[1] * (shift.size ?? 1) * 0.3, 1500 * shift.split ** 2];
      lay(drawing, [cut, 5000]);
      lay(movedItem(one, { ...shift, x: (shift.x ?? 0) + 50 * shift.split, y: (shift.y ?? 0) + down }), [
        -5000,
        cut + down,
      ]);
    } else lay(drawing);
    if (arm) pressOnto(canvas, arm.above, { looksLeft });
  };
  if (item) {
    const drawing = moved.isOut ? doused(item.drawing)! : item.drawing;
    hold({ ...item, drawing: moved.shed ? shorn(drawing, moved.shed) : drawing }, moved.thing);
  }
  if (moved.brought) {
    const { thing, long, shift } = moved.brought;
    const [x, y] = spots.side;
    const { drawing: whole, half } = thingOf(thing, long);
    const drawing = moved.isOut ? doused(whole) : whole;
    hold(
      { drawing: `<g transform="translate(${x} ${y})">${drawing}</g>`, at: [x, y], half, called: thing.name },
      shift,
    );
  }
  if (front) layOnto(canvas, front().replaceAll('SKIN', face.skin));
  put(false);
  return mask;
}

function spotsOf(face: Face, poster: Poster, item: Item | undefined, middle: number): Spots {
  const { at, isLeft, lean = 0, look } = poster;
  const { form } = built(upright({ ...face, look: { ...face.look, ...look } }));
  const place = (x: number, y: number): Point => {
    const [hx, hy] = around([...form.on(x, y)], [490, 800], form.look.tilt ?? 0);
    const [dx, dy] = around([hx - 512, hy - 470], [0, 0], lean);
    return [at[0] + (isLeft ? -1 : 1) * at[2] * dx, at[1] + at[2] * dy];
  };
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

export const mouthIn = (name: SitterName) =>
  spotsOf(sitting(name, faceOf(name)), posterOf(name), undefined, 500).mouth[1] / HIGH;

const FARTHER = ['pattern', 'fabric', 'isTorn', 'gloves', 'cape', 'shawl', 'apron', 'hasHook', 'wingColour'] as const;
const LOWER: Wear[] = ['shawl', 'apron', 'wings', 'flowerbed', 'collar', 'skirt', 'tattoo', 'veil'];

function cutOf(name: SitterName, face: Face): Poster | undefined {
  const own = faceOf(name);
  if (FARTHER.some(one => face[one] !== own[one])) return undefined;
  if (LOWER.some(one => face.wear?.includes(one) && !own.wear?.includes(one))) return undefined;
  const poster = posterOf(name);
  return face.dress === own.dress ? poster : { ...poster, cloth: undefined };
}
