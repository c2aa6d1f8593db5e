import { backingOf, toned } from '../backings';
import { keepsakes } from '../keepsakes';
import { Canvas } from '../light';
import { paletteOf, repainted } from '../palettes';
import type { Face, Wear } from '../people';
import { seat as seatFar, sitting as usually } from '../portraits';
import { layOnto, PRINT, pressOnto } from '../pressing';
import { looks, sittings } from '../sittings';
import { faceOf, type Poster, personOf, posterOf, type SitterName } from '.';
import { hatOf, mementoOf } from './mementos';
import { seatAs } from './seat';

/** Somebody of the cast as they are met on home and on their story's page. */
export async function portrait(name: SitterName, width: number, height: number) {
  const canvas = new Canvas(width, height);
  hang(canvas, name);
  seat(canvas, name, sitting(name, faceOf(name)));
  return canvas.develop(PRINT);
}

/** How somebody looks who sits for their portrait. */
export function sitting(name: SitterName, face: Face): Face {
  const { mood } = posterOf(name);
  return mood === undefined ? usually(personOf(name), face) : { ...face, ...(mood && looks[mood]) };
}

/** What somebody's portrait has behind them: in other clothes something else. */
export function hang(canvas: Canvas, name: SitterName) {
  const person = personOf(name);
  const { ground } = posterOf(name);
  const usual = backingOf(person);
  const tones = name === person ? usual : toned(paletteOf(person), faceOf(name), { taken: [usual.ground] });
  layOnto(canvas, (ground ?? sittings[person][2])(tones));
}

/** Puts somebody into their portrait, and whatever stands before them; the answer is where they are. */
export function seat(canvas: Canvas, name: SitterName, face: Face) {
  const person = personOf(name);
  const cut = cutOf(name, face);
  if (!cut) return seatFar(canvas, person, face);
  const { atop, grasps: [own] = [] } = name === person ? (keepsakes[person] ?? {}) : {};
  const painted = (drawing?: string) => drawing && repainted(drawing, person, face.colour);
  const things = { own: painted(own?.drawing), atop: painted(atop) ?? hatOf(name, face) };
  const mask = seatAs(canvas, face, cut, things);
  const memento = painted(mementoOf(name));
  if (memento) pressOnto(canvas, memento, { looksLeft: cut.isLeft });
  if (cut.front) layOnto(canvas, cut.front(backingOf(person)).replaceAll('SKIN', face.skin));
  return mask;
}

/** What is not to be seen of clothes from so near. */
const FARTHER = ['pattern', 'fabric', 'isTorn', 'gloves', 'cape', 'shawl', 'apron', 'hasHook', 'wingColour'] as const;
const LOWER: Wear[] = ['shawl', 'apron', 'wings', 'flowerbed', 'collar', 'skirt', 'tattoo', 'veil'];

/** How somebody is cut, or nothing where they wear what such a portrait would not show. */
function cutOf(name: SitterName, face: Face): Poster | undefined {
  const own = faceOf(name);
  if (FARTHER.some(one => face[one] !== own[one])) return undefined;
  if (LOWER.some(one => face.wear?.includes(one) && !own.wear?.includes(one))) return undefined;
  const poster = posterOf(name);
  return face.dress === own.dress ? poster : { ...poster, cloth: undefined };
}
