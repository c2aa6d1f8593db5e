/*
 * Judges whether a thing named in the prompt stands in the planned picture where its preposition
 * asks. The answer is true, false, or undefined when the wording or the picture allows no verdict.
 * Quick exits for special wordings and places come first. Then the words of the part are read
 * alone to learn which drawing they mean, and the relations in the witness's sketch are searched
 * for that drawing. The reversed wording "with a storm in it" goes to isInside, which gives no
 * undefined.
 */
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { seatPositionByThing, thingHeight, usualPositionOfThing } from '../../../art/things/thingProperties';
import { hypernymsOfNoun } from '../../language/hypernyms';
import { read } from '../reading';
import { createEmptySketch } from '../reading/sketch';
import { JUDGING_SEED } from './planFingerprint';
import type { PlannedPictureFacts } from './plannedPictureFacts';
import type { PromptPart } from './promptParts';
import { canonicalThingName, PARTS_BY_THING, TABLEWARE_NAMES, THINGS_IMPLIED_BY_PLACE } from './visibilityWords';

export function isPlacedAsRequested(witness: PlannedPictureFacts, lead: string, part: PromptPart): boolean | undefined {
  const strong = /^(?:in|inside|within|on|atop|upon|under|underneath|beneath|behind|around|between)$/;
  // "A bottle with a storm in it" means that the storm is inside.
  const isWithin = lead === 'with' && /^ (?:in|inside|within) (?:it|them)\b/.test(witness.text.slice(part.to));
  if (isWithin) return isInside(witness, part);
  const isAshore = /^(?:beach|shore|coast)$/.test(witness.place) && !witness.sketch.people.length;
  // This stands before the THINGS_IMPLIED_BY_PLACE exit, which would answer undefined if its
  // pattern for the place covered the head.
  if (lead === 'in' && isAshore && /^(?:sea|ocean|lake)$/.test(part.head)) return false;
  const isFull = lead === 'of' && /\bfull of\s*$/.test(witness.text.slice(0, part.from));
  if (!strong.test(lead) && !isFull) return undefined;
  if (THINGS_IMPLIED_BY_PLACE[witness.place]?.test(part.head) || (isFull && witness.sketch.place)) return undefined;
  if (isFull && [...witness.names].some(one => PARTS_BY_THING[one]?.test(part.head))) return undefined;
  // Reading the words alone, with an empty sketch and a fixed seed, keeps the rest of the prompt
  // from influencing which thing they yield.
  const own = read(witness.text.slice(part.from, part.to), createEmptySketch(), JUDGING_SEED);
  const [thing] = own.things;
  if (!thing || own.place || own.people.length) return undefined;
  const name = canonicalThingName(thing.name);
  if (witness.sketch.isRough && /\bwaves?\b/i.test(witness.text.slice(0, part.from))) return undefined;
  if (name === 'mirror' && /\b(?:look|gaz|star|admir|smil)\w+ (?:at )?(?:\w+ )?in(?:to)? /i.test(witness.text))
    return undefined;
  if (lead === 'on' && witness.sketch.things.some(one => one.name === 'firebreath')) return undefined;
  const isUnder = /^(?:under|underneath|beneath)$/.test(lead);
  if (isUnder && thingHeight(thing.name) >= 1.3 && !findAnimalHeadArea(thing.name)) return undefined;
  const { things, seat, station, act, between, people, pose } = witness.sketch;
  if (lead === 'between' && between !== undefined) return true;
  if (pose === 'lean') return undefined;
  // An absent thing gets no verdict, so a false further down means that it is drawn but not in the
  // relation asked for.
  if (!things.some(one => canonicalThingName(one.name) === name)) return undefined;
  if (usualPositionOfThing(thing.name) === 'heaven' || TABLEWARE_NAMES.has(thing.name)) return undefined;
  const is = (other?: string) => other !== undefined && canonicalThingName(other) === name;
  const isIn = /^(?:in|inside|within)$/.test(lead);
  if (isIn && hypernymsOfNoun(part.head).includes('building')) return undefined;
  const isSolid = /^(?:inside|within)$/.test(lead) && !seatPositionByThing[thing.name]?.within;
  // "Inside" is stricter than "in": with something drawn on a box but without isIn, "inside a box"
  // fails here unless the seat position has a within, while "in a box" goes on and passes as
  // isBorne.
  if (isSolid && !things.some(one => is(one.on) && one.isIn)) return false;
  const isBorne =
    things.some(one => is(one.name) && one.behind && !isIn) ||
    things.some(one => is(one.on) || is(one.behind)) ||
    is(seat) ||
    is(station) ||
    is(act?.vessel?.name);
  if (isBorne || is(between)) return true;
  if (things.some(one => is(one.name) && (one.isOver || one.isHeld || one.on || one.coils || one.isStage))) return true;
  if (isUnder && people.length) return Boolean(act?.things.length);
  // The result is true or undefined here but never false, because a person without an act proves
  // nothing about the placing.
  if (/^(?:behind|around)$/.test(lead) && people.length) return act !== undefined || undefined;
  return false;
}

function isInside(witness: PlannedPictureFacts, part: PromptPart): boolean {
  const { things } = witness.sketch;
  const own = read(witness.text.slice(part.from, part.to), createEmptySketch(), JUDGING_SEED);
  const name = own.things[0]?.name;
  const found = name && things.find(one => canonicalThingName(one.name) === canonicalThingName(name));
  // A named thing that the sketch lacks still passes, unless reading its words gave weather or a
  // storm, as those would have to be found inside.
  if (!found) return name !== undefined && !own.weather && !own.isStormy;
  return Boolean(found.isIn) || found.on !== undefined;
}
