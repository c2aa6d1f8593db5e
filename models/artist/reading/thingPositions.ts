/*
 * Decides where a newly named thing goes in the sketch from the small words that open its phrase,
 * such as "under" or "holding". The last of those words that is not an article or pronoun picks
 * the rule, and the subject picks the branch: one for people, one for another thing. Results go
 * straight into the shared sketch, as fields on its things or as its station, pose or between. The
 * boolean steers the caller in thingsInPhrase.ts, which moves on to its next token after true and
 * tries its own placement rules after false.
 */
import type { DrawnThing as Drawn } from '../../../art/things/drawThing';
import { canAnimalWrapAroundThing } from '../../../art/things/drawThing';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { carriedUprightThings, thingHeight } from '../../../art/things/thingProperties';
import type { Sketch, SketchThing, SubjectsBeforePhrase } from './sketch';

export const WORKSTATION_THINGS = new Set<string>([
  'anvil',
  'desk',
  'table',
  'piano',
  'wheel',
  'drum',
  'cauldron',
  'telescope',
  'microscope',
]);

const LEADS = /^(?:an?|the|this|that|these|those|some|my|your|our|its|his|her|their|him|it|them)$/;
const DISHES = new Set<string>(['bowl', 'pizza', 'burger', 'salad', 'pancakes', 'pasta', 'sandwich', 'taco', 'waffle']);
const TOPPINGS = new Set<string>(
  'grapes egg friedegg turnip tomato cheese mushroom chili garlic onion corn strawberry cherry banana lemon chocolate jar carrot leaf shell lobster'.split(
    ' ',
  ),
);

/** Returns true if the thing's position is complete afterwards. */
export function readThingPosition(
  name: Drawn['name'],
  opens: string[],
  sketch: Sketch,
  subject: NonNullable<SubjectsBeforePhrase['last']>,
) {
  // The search runs from the end, so "holding a" gives "holding". When no other word is left, the
  // topping rule further down can still match.
  const lead = opens.findLast(word => !LEADS.test(word)) ?? '';
  const has = (...wanted: string[]) => wanted.includes(lead);
  // Matches by name, so two things with the same name both get the change.
  const put = (whose: Drawn['name'], more: Partial<SketchThing>) => {
    sketch.things = sketch.things.map(one => (one.name === whose ? { ...one, ...more } : one));
  };
  if (has('hurdling')) {
    put(name, { isHurdle: true });
    return true;
  }
  if (name === 'umbrella' && has('under', 'beneath')) {
    put(name, { isOver: true });
    return true;
  }
  if (has('under', 'beneath') && (name === 'mushroom' || name === 'leaf')) {
    put(name, { isOver: true });
    return true;
  }
  if (subject.of === 'people') {
    // Branches here that do not return true end at the false below, so the thing can still be
    // seated or become a subject in the caller.
    if (has('with') && sketch.station && thingHeight(name) < 0.5) put(name, { on: sketch.station });
    else if (has('between')) sketch.between = 'person';
    else if (has('around') && name === 'cauldron') {
      sketch.between = name;
      return true;
    } else if (has('around', 'over') && (name === 'chart' || name === 'crystalball') && sketch.people.length > 1) {
      // The chart or ball refers to the table by name, so the table can be added after it.
      put(name, { on: 'table' });
      sketch.things.push({ name: 'table' });
      sketch.station = 'table';
      return true;
    } else if (has('around') && (name === 'campfire' || name === 'table')) {
      sketch.station = name;
      sketch.pose ??= 'sit';
      return true;
    } else if (has('holding', 'lifting')) {
      put(name, { isHeld: true });
      sketch.isActing = true;
      if (has('lifting')) sketch.pose ??= 'lift';
    } else if (
      (has('at') && WORKSTATION_THINGS.has(name)) ||
      (has('behind') && thingHeight(name) < 1.2 && thingHeight(name) >= 0.5)
    ) {
      sketch.station = name;
      return true;
    } else if (has('over', 'above') && sketch.things.some(({ isHeld }) => isHeld)) {
      sketch.pose ??= 'reach';
      if (thingHeight(name) < 0.3) put(name, { size: 2.6 });
    }
    return false;
  }
  const main = sketch.things[subject.at]!;
  // In "a troll under a bridge holding a club", the troll holds the club.
  if (has('holding') && sketch.people.length && !findAnimalHeadArea(main.name)) {
    put(name, { isHeld: true });
    sketch.isActing = true;
    return false;
  }
  // Things are linked by name, so going on would place the thing on or behind itself.
  if (main.name === name) return false;
  if (name === 'umbrella' && has('with', 'holding')) {
    put(name, { isOver: true });
    return true;
  }
  // The snake stops being a separate thing: its colour lives on as the coils of the thing it winds
  // around.
  if (has('coiling') && main.name === 'snake') {
    put(name, { coils: main.colour ?? '#5AA84A' });
    sketch.things = sketch.things.filter(one => one.name !== 'snake');
    return true;
  }
  if (has('coiling') && canAnimalWrapAroundThing(main.name)) {
    put(main.name, { on: name, how: 'around' });
    return true;
  }
  // A topping counts as part of the dish and is not drawn beside it, as with "pasta with cheese".
  // An "a" marks a separate thing, as in "with a lemon", except for an egg.
  if (
    has('with', 'and', '') &&
    DISHES.has(main.name) &&
    TOPPINGS.has(name) &&
    (!opens.includes('a') || name === 'egg')
  ) {
    if (main.name === 'pizza') put('pizza', { less: [...(main.less ?? []), 'salami'] });
    sketch.things = sketch.things.filter(one => one.name !== name);
    return true;
  }
  const isArmed =
    has('with') &&
    carriedUprightThings.has(name) &&
    findAnimalHeadArea(main.name) !== undefined &&
    !sketch.people.length;
  // "A behind B" sets behind on A, while "A against B" and "A before B" set it on B. Under B, B
  // goes behind A and grows if needed: with heights 0.5 for A and 0.4 for B, the size is 1.6 * 0.5
  // / 0.4 = 2, and it is never below 1.
  if (has('holding', 'lifting') || isArmed)
    put(name, {
      on: main.name,
      ...(thingHeight(name) < 1 && { how: has('lifting') ? 'lifted' : 'held' }),
      ...(!has('lifting') && carriedUprightThings.has(name) && findAnimalHeadArea(main.name) && { turn: 90 }),
    });
  else if (has('between')) sketch.between = main.name;
  else if (has('behind') || has('against'))
    put(has('against') ? name : main.name, { behind: has('against') ? main.name : name });
  else if (has('before') && !main.on) put(name, { behind: main.name });
  else if (sketch.people.length && thingHeight(name) < 0.3) return false;
  else if (has('under', 'beneath') && !main.on && name !== 'stairs')
    put(name, { behind: main.name, size: Math.max(1, (1.6 * thingHeight(main.name)) / thingHeight(name)) });
  else return false;
  return true;
}
