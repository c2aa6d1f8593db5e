import { painted as rooms } from '../../../art/places/scenes/rooms';
import { whereOf } from '../../../art/things/habits';
import { inSight } from '../arranging';
import type { Scene } from '../arranging/unit';
import { isWhole } from '../arranging/whole';
import { Glance } from '../looking/glance';
import { Outline, seenOf } from '../looking/sight';
import { planOf } from '../painting';
import { drawnAs } from '../reading/naming';
import type { Taken } from './parts';
import { nameOf } from './sights';
import { SEED } from './traces';
import type { Witness } from './witness';

/** Minimum visible share of a thing, and of the picture; with less, users don't find it. */
const FOUND = { share: 0.24, room: 0.0007 };
const SIZE = { width: 768, height: 1024 };

/** Things that are in the picture but can't be seen, because they are covered or cut off. */
export function hidden({ parts }: Taken, { sketch, place, composition }: Witness): string[] {
  if (sketch.sheet) return [];
  if (!sketch.things.length) return [];
  if (Object.hasOwn(rooms, place)) {
    const above = sketch.things.filter(({ name, on }) => whereOf(name) === 'heaven' && !on).map(({ name }) => name);
    const part = parts.find(({ kind, head }) => kind === 'noun' && above.some(name => name === drawnAs(head)));
    if (part) return [part.text];
  }
  if (sketch.people.length && !isWhole(sketch, composition)) {
    const held = sketch.act?.things.map(({ name }) => name) ?? [];
    return parts.flatMap(({ kind, head, text }) =>
      kind === 'noun' && held.some(name => name === drawnAs(head)) ? text : [],
    );
  }
  const frame = { ...SIZE, composition, seed: SEED };
  const canvas = new Glance(SIZE.height / SIZE.width);
  const scene: Scene = { canvas, ...planOf(sketch, frame), seed: SEED, isComposed: true, isCropped: !sketch.isWholly };
  const placed = inSight(sketch, scene);
  if (placed.length < 2) return [];
  const seen = seenOf(
    placed,
    placed.map(one => Outline.of(one, scene)),
    canvas.depth,
  );
  const lost = placed.filter((_, i) => seen[i]!.share < FOUND.share || seen[i]!.room < FOUND.room);
  return lost.flatMap(({ unit }) => {
    const isThere = placed.some(one => one.unit.name === unit.name && !lost.includes(one));
    const part = parts.find(({ kind, head }) => kind === 'noun' && nameOf(drawnAs(head) ?? '') === nameOf(unit.name));
    return part && !isThere && unit.name !== 'person' ? [part.text] : [];
  });
}
