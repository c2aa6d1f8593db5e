/*
 * Returns the prompt's wording for things that are planned but can't be seen. Things of the sky in
 * a room are looked for first, then things used in the action if people aren't shown in full. In
 * the remaining cases the units are arranged as outlines, and the visible share of each is
 * measured.
 */
import { roomScenes as rooms } from '../../../art/places/scenes/rooms';
import { usualPositionOfThing } from '../../../art/things/thingProperties';
import { arrangeVisibleUnits } from '../arranging';
import { isFullBodyPicture } from '../arranging/isFullBodyPicture';
import type { SceneContext } from '../arranging/unit';
import { OutlineCanvas } from '../looking/outlineCanvas';
import { measureVisibility, UnitOutline } from '../looking/unitVisibility';
import { planPainting } from '../painting';
import { findDrawingForNoun } from '../reading/wordMeanings';
import type { PictureChecker } from './pictureChecker';
import { JUDGING_SEED } from './planFingerprint';
import type { SplitPrompt } from './promptParts';
import { canonicalThingName } from './visibilityWords';

/** Users don't find a thing if less than `share` of it is visible, or if it fills less than `room` of the picture. */
const FOUND = { share: 0.24, room: 0.0007 };
/**
 * At this size, `FOUND.room` is about 550 of 786,432 pixels.
 */
const SIZE = { width: 768, height: 1024 };

/** Finds things that were drawn but can't be seen, because they are covered or cut off. */
export function hidden({ parts }: SplitPrompt, { sketch, place, composition }: PictureChecker): string[] {
  if (sketch.sheet) return [];
  if (!sketch.things.length) return [];
  if (Object.hasOwn(rooms, place)) {
    // A thing that is placed on something else doesn't need the sky, so it isn't counted.
    const above = sketch.things
      .filter(({ name, on }) => usualPositionOfThing(name) === 'heaven' && !on)
      .map(({ name }) => name);
    const part = parts.find(
      ({ kind, head }) => kind === 'noun' && above.some(name => name === findDrawingForNoun(head)),
    );
    if (part) return [part.text];
  }
  // Such a picture is never measured: the things of the action are reported, or nothing.
  if (sketch.people.length && !isFullBodyPicture(sketch, composition)) {
    const held = sketch.act?.things.map(({ name }) => name) ?? [];
    return parts.flatMap(({ kind, head, text }) =>
      kind === 'noun' && held.some(name => name === findDrawingForNoun(head)) ? text : [],
    );
  }
  const frame = { ...SIZE, composition, seed: JUDGING_SEED };
  const canvas = new OutlineCanvas(SIZE.height / SIZE.width);
  const scene: SceneContext = {
    canvas,
    ...planPainting(sketch, frame),
    seed: JUDGING_SEED,
    isComposed: true,
    isCropped: !sketch.isWholly,
  };
  const placed = arrangeVisibleUnits(sketch, scene);
  // A single unit has no other that could cover it, so it isn't measured.
  if (placed.length < 2) return [];
  // The results are matched to the units by index, so the outlines must keep the order of
  // `placed`.
  const seen = measureVisibility(
    placed,
    placed.map(one => UnitOutline.of(one, scene)),
    canvas.depth,
  );
  const lost = placed.filter((_, i) => seen[i]!.share < FOUND.share || seen[i]!.room < FOUND.room);
  return lost.flatMap(({ unit }) => {
    // One visible unit of the same name is enough: if two of three trees are covered, no tree is
    // reported.
    const isThere = placed.some(one => one.unit.name === unit.name && !lost.includes(one));
    const part = parts.find(
      ({ kind, head }) =>
        kind === 'noun' && canonicalThingName(findDrawingForNoun(head) ?? '') === canonicalThingName(unit.name),
    );
    return part && !isThere && unit.name !== 'person' ? [part.text] : [];
  });
}
