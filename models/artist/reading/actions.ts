/*
 * Reads poses, animal gaits and seats from words into the sketch, which is changed in place. The
 * phrase reader first settles whether a person or a thing is meant, then applies the verbs one by
 * one, and last looks for a mount. addRiddenThing works on a longer text and tries, in turn, a
 * vehicle with passengers, the noun after "riding", a ship's deck and the usual mount of a sport.
 * Both leave a seat alone once it is set.
 */
import type { PoseName } from '../../../art/bodies/body';
import type { DrawnThing as Drawn } from '../../../art/things/drawThing';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { handheldThings, seatPositionByThing, wingedAnimals } from '../../../art/things/thingProperties';
import { thingByWord } from '../nouns';
import * as words from '../words';
import type { Sketch, SubjectsBeforePhrase } from './sketch';
import { isKnownNoun, isWholeBodyAction, lookUpSingularWord } from './wordMeanings';

/**
 * A pose of 'ride' alone doesn't put a person on one of these; the phrase must contain "riding".
 * They also don't stop addRiddenThing from looking for another mount.
 */
const WILD = /^(?:wolf|lion|tiger|bear|polarbear|bull|cow|pig|shark|snail|bee|butterfly|dragonfly|ladybird)$/;

/**
 * The first match wins. The lookaheads hold back a mount when the text names its own: "driving a
 * bus" adds no convertible and "riding the bus" no horse, but "riding through the forest" does add
 * a horse.
 */
const MOUNTS: [RegExp, Drawn['name']][] = [
  [/\bsurfing\b/i, 'surfboard'],
  [/\bskateboarding\b/i, 'skateboard'],
  [/\b(?:row|paddl)ing\b/i, 'rowboat'],
  [/\b(?:kayak|canoe)ing\b/i, 'canoe'],
  [/\bsailing\b/i, 'sailboat'],
  [/\b(?:cycl|bik)ing\b/i, 'bicycle'],
  [/\bdriving (?!(?:\w+ )?(?:ship|spaceship|boat|train|bus|truck|tank|plane|van|tram)\b)/i, 'convertible'],
  [/\briding (?!(?:an?|the|his|her|my) |(?:\w+ )?(?:wave|roller|elevator|escalator|train|bus|ship|boat))/i, 'horse'],
];

function rise({ things }: Sketch, at: number) {
  const animal = things[at];
  if (animal && wingedAnimals.has(animal.name)) things[at] = { ...animal, gait: 'run', isAloft: true };
}

const BOTH = /^(?:run|walk|jump|play)/;
const HERS = /^(?:his|her|their)$/;

const isDown = (pose: PoseName | undefined) => pose === 'sit' || pose === 'kneel';
const busy = new Set<PoseName>(['eat', 'hold', 'reach', 'point', 'stand']);

export function readActionsInPhrase(
  tokens: string[],
  opens: string[],
  sketch: Sketch,
  { last, main }: SubjectsBeforePhrase,
  group: number[],
) {
  const meant = last ?? main;
  // A thing without an animal's head can't act, so a verb after "a man with an umbrella" goes to a
  // person: the last of the group, or person 0 if the group is empty.
  const isDumb =
    meant?.of === 'things' && sketch.people.length > 0 && !findAnimalHeadArea(sketch.things[meant.at]?.name ?? '');
  const subject = isDumb ? { of: 'people' as const, at: group.at(-1) ?? 0 } : meant;
  // In "an owl over a castle", the animal flies if it can.
  if (subject?.of === 'things' && opens.some(word => word === 'over' || word === 'above'))
    rise(sketch, (main ?? subject).at);
  if (subject?.of === 'people' && tokens.some(isWholeBodyAction)) sketch.isActing = true;
  if (tokens.some(token => /^(?:feed|pett|greet|strok|train|teach|hugg)ing$/.test(token))) sketch.isFacing = true;
  // A known thing earlier in the phrase cancels the flight, since the word may belong to it, as in
  // "a kite flying".
  const flight = tokens.find(
    (token, i) =>
      /^(?:flying|flies|soaring|hovering|floating|drifting|levitating)$/.test(token) &&
      !tokens.slice(0, i).some(one => lookUpSingularWord(thingByWord, one)),
  );
  // Floating on a lake is not flying.
  const isAfloat = /^(?:float|drift)/.test(flight ?? '') && /^(?:sea|lake|underwater)$/.test(sketch.place ?? '');
  if (subject?.of === 'people' && flight && !isAfloat && !tokens.some(token => words.weatherByWord.has(token))) {
    sketch.isFlying = true;
    // "Flying", "flies" and "soaring" give the dive; "floating", "hovering" and the like give
    // 'adrift'.
    sketch.pose = /^(?:fl[yi]|soar)/.test(flight) ? 'dive' : ('adrift' as PoseName);
  }
  for (const token of [...opens, ...tokens]) {
    const gait = words.animalGaitByWord.get(token);
    const pose = words.poseByVerb.get(token);
    if (subject?.of === 'things' && gait) {
      // The subject must point to an existing thing, or this throws.
      const { name } = sketch.things[subject.at]!;
      // Diving depends on the animal: a winged one is aloft, another one swims.
      const isSwimming = /^(?:swim|sail|div)/.test(token) && !wingedAnimals.has(name) && name !== 'pool';
      const isAloft =
        (wingedAnimals.has(name) && /^div/.test(token)) ||
        /^fl(?:y|ies|ying)|^(?:floating|soaring|hovering|levitating)$/.test(token);
      // In "a fox and a rabbit sitting in the snow", both animals sit.
      const areBoth = (opens.includes('and') || !tokens.some(isKnownNoun)) && findAnimalHeadArea(name) !== undefined;
      // The match is by name, so two dogs both get the gait. With areBoth, other animals join in
      // unless they already have a gait. Water birds that swim or float get 'sit' instead.
      sketch.things = sketch.things.map(one =>
        one.name === name || (areBoth && findAnimalHeadArea(one.name) && !one.gait)
          ? {
              ...one,
              gait:
                /^(?:duck|mallard|swan|goose|seagull|penguin)$/.test(one.name) && /^(?:swim|float|sail)/.test(token)
                  ? 'sit'
                  : gait,
              ...(isAloft && { isAloft }),
              ...(isSwimming && { isSwimming }),
            }
          : one,
      );
      // In "a boy and his dog running", both run.
      if (
        BOTH.test(token) &&
        pose &&
        sketch.people.length === 1 &&
        sketch.things.length === 1 &&
        tokens.some(one => HERS.test(one) || isKnownNoun(one))
      )
        sketch.pose ??= pose;
    } else if (pose === 'doze' && sketch.people.length > 1 && tokens.indexOf(token) < tokens.length - 1) {
      // In "a thief stealing from a sleeping queen", only the queen sleeps.
      for (const one of group) sketch.people[one] = { ...sketch.people[one]!, pose, mouth: 'asleep' };
    } else if (pose && sketch.people.length && !(isDown(sketch.pose) && busy.has(pose))) {
      // The latest verb wins here. If the pose is already sit or kneel, a verb such as "eating" or
      // "holding" doesn't get this far, so "sitting and eating" stays sitting.
      sketch.pose = pose;
      if (sketch.people.length > 1)
        for (const one of group) if (sketch.people[one]) sketch.people[one] = { ...sketch.people[one], pose };
    } else if (pose) sketch.pose ??= pose;
  }
  if (!sketch.people.length || sketch.seat) return;
  const isOn = opens.some(word => ['on', 'onto', 'atop', 'riding'].includes(word));
  // If several things can be sat on, the last in the list is taken.
  const mount = sketch.things.findLast(({ name }) => seatPositionByThing[name]);
  if (
    mount &&
    sketch.pose !== 'lean' &&
    ((sketch.pose === 'ride' && (!WILD.test(mount.name) || tokens.includes('riding'))) ||
      (isOn && tokens.some(word => lookUpSingularWord(thingByWord, word) === mount.name)) ||
      (opens.includes('in') && (mount.name === 'broom' || seatPositionByThing[mount.name]!.within)))
  )
    sketch.seat = mount.name;
}

const VEHICLE_WITH_PASSENGERS =
  /^\W*(?:an? |the |my )?(?:[\w-]{2,12} ){0,3}(?:\w*balloon|\w*boat|canoe|car|taxi|\w*plane|convertible|tractor|motorcycle|motorbike|scooter|sled|sleigh) with (?!only|no\b)/i;

export function addRiddenThing(sketch: Sketch, text: string) {
  const vehicle = sketch.things.find(({ name }) => seatPositionByThing[name] || name === 'sled');
  if (vehicle && sketch.people.length && VEHICLE_WITH_PASSENGERS.test(text)) {
    sketch.seat ??= vehicle.name;
    // Five people give 2 and one person gives 1.
    sketch.seated = Math.min(2, sketch.people.length);
  }
  // A tame mount or vehicle in the sketch that got no seat ends the search, so no second mount is
  // added beside it.
  if (
    !sketch.people.length ||
    sketch.seat ||
    sketch.things.some(({ name }) => seatPositionByThing[name] && !WILD.test(name))
  )
    return;
  // Up to three words may stand before the noun: "riding on the old brown horse through" captures
  // "horse", because a preposition, punctuation or the end has to follow.
  const [, ridden = ''] =
    /\briding (?!(?:with|past|towards?|away|home) )(?:(?:on )?(?:an?|the|his|her|their) )?(?:[\w-]{1,20} ){0,3}?([\w-]+)(?= *(?:$|[,.]|(?:through|in|on|over|across|along|into|at|under|up|down|past|towards?|to|and|with|above|around)\b))/i.exec(
      text,
    ) ?? [];
  const steed = lookUpSingularWord(thingByWord, ridden.toLowerCase());
  // The noun must already be a thing in the sketch; nothing is added here.
  if (steed && !handheldThings.has(steed) && sketch.things.some(({ name }) => name === steed)) {
    sketch.seat = steed;
    sketch.pose = 'ride';
    return;
  }
  const ship = sketch.things.find(({ name }) => /^(?:longship|ship|sailboat)$/.test(name));
  if (ship && /\b(?:row|paddl|sail)ing\b|\b(?:on ?|a)board\b|\bat the (?:wheel|helm)\b|\bon deck\b/i.test(text)) {
    sketch.place ??= 'shipdeck';
    // The deck is now the place, so the ship itself no longer stands in the scene.
    sketch.things = sketch.things.filter(one => one !== ship);
    return;
  }
  const usual = MOUNTS.find(([deed]) => deed.test(text))?.[1];
  if (!usual) return;
  // Nothing suitable was found in the sketch, so the usual mount is added along with the seat that
  // refers to it by name.
  sketch.things.push({ name: usual });
  sketch.seat = usual;
  sketch.pose ??= 'ride';
}
