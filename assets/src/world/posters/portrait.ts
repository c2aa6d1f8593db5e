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
import { doused, type Moved, movedFace, movedPoster, shifted } from './moved';
import { seatAs } from './seat';

/** Somebody of the cast as they are met on home and on their story's page. */
export async function portrait(name: SitterName, width: number, height: number, moved?: Moved) {
  const canvas = new Canvas(width, height);
  hang(canvas, name);
  seat(canvas, name, sitting(name, faceOf(name)), moved);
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

/** What is on a head is drawn so much smaller than all of it; and where a thing is that somebody has only in these clothes. */
const PER_HEAD = 1 / 2.9;
const MEMENTO: [number, number] = [740, 1400];

/** Puts somebody into their portrait, and whatever stands before them; the answer is where they are. */
export function seat(canvas: Canvas, name: SitterName, given: Face, moved: Moved = {}) {
  const person = personOf(name);
  const usual = cutOf(name, given);
  if (!usual) return seatFar(canvas, person, given);
  const [face, cut] = [movedFace(given, moved), movedPoster(usual, given, moved)];
  const { atop, grasps: [own] = [] } = name === person ? (keepsakes[person] ?? {}) : {};
  const painted = (drawing?: string) => drawing && repainted(drawing, person, face.colour);
  const things = {
    own: shifted(
      painted(moved.isOut ? doused(own?.drawing) : own?.drawing),
      moved.thing && { ...moved.thing, x: 0, y: 0, turn: 0, size: 1 },
    ),
    atop: moved.isBare
      ? undefined
      : shifted(painted(atop) ?? hatOf(name, face), moved.atop, [0, 0], PER_HEAD / cut.at[2]),
  };
  const mask = seatAs(canvas, face, cut, things);
  const memento = shifted(painted(mementoOf(name)), moved.thing, MEMENTO);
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
