/*
 * Settles how two people in a sketch share one action, by matching the prompt text and then
 * editing the `Sketch` in place. The chosen action sits in `together`; `arrangePair` looks it up
 * in `pairActions`, then reorders the people and trims the things, seat, station and place to suit
 * it. `readRidingLesson` can clear `together`, which turns a later `arrangePair` into a no-op, and
 * sets `isPushed`, which `readTwoRidersOnOneMount` refuses. Positions in `people` carry meaning,
 * so each swap affects the checks after it.
 */
import { seatPositionByThing, thingHeight } from '../../../art/things/thingProperties';
import { isFiniteVerb } from '../judging/verbs';
import { type PairAction, type PairActionName, pairActions } from '../pairActions';
import type { Sketch, SketchPerson } from './sketch';

const WILD = new Set<PairActionName>([
  'shoulder',
  'pillows',
  'duel',
  'fight',
  'punch',
  'snowballs',
  'snowball',
  'pelt',
  'toss',
  'dance',
]);
const HELPED =
  /\b(?:teach|show|help|push)(?:es|ing) [^,.;]{2,40}\b(?:rid(?:e|ing)|cycl(?:e|ing)|bikes?|bicycles?|tricycle|swing|sled|sledge|skateboard)\b/i;

const ARMED =
  /\b(?:samurai|ninja|ronin|knight|pirate|gladiator|viking|swordsm[ae]n|swordswom[ae]n|musketeer|paladin|barbarian|warrior)s?\b/i;
const BAREHANDED = /\b(?:fists?|box(?:ing|ers?)|punch\w*|bare ?hand\w*|wrestl\w*|brawl\w*|gloves)\b/i;

const GIVEN = /\b(?:giv|hand|pass|offer|present|show|bring)\w{0,4} (?:an?|the|his|her) (?:[\w-]{2,12} )?(crown|hat) /i;

/** In "reading to his daughter in bed", only the daughter is in the bed. */
const PUT_TO_BED = /\b(?:read|sing|bring|feed|tuck|put)(?:s|ing|ting)\b/i;

const SHARED =
  /\b(?:on|rid(?:es?|ing)|shar(?:es?|ing)) (?:an?|one|the same|their|his|her) (?:[\w-]{2,14} ){0,2}[\w-]{3,14}/i;

export function readTwoRidersOnOneMount(sketch: Sketch, text: string) {
  const { people, things, seat } = sketch;
  // Exactly one thing may carry the seat's name, and its `of` must be truthy, so a mount tied to
  // nobody or to person 0 leaves `seated` alone.
  const mounts = things.filter(({ name }) => name === seat);
  if (
    !sketch.isPushed &&
    people.length === 2 &&
    seat &&
    seatPositionByThing[seat] &&
    mounts.length === 1 &&
    mounts[0]!.of &&
    SHARED.test(text)
  )
    sketch.seated = 2;
}

const FOND =
  /\b(?:couple|lovers|newly ?weds|sweethearts|in love|(?:girl|boy)friend|husband|wife|mother|father|mum|mom|dad|grand\w{2,9}|parents?)\b/i;

const AT_EASE = /^(?:stand|walk|stroll|smil|look|wait)(?:e?s|ing)?$|^(?:is|are|be|being)$/;
const isDeed = (word: string) => !AT_EASE.test(word) && isFiniteVerb(word);

/**
 * Yields the action name 'hold' or undefined, not a boolean. Any seat, pose, station, machine or
 * owned or held thing rules it out, and so does one verb outside `AT_EASE`: "walking" passes as
 * walk + ing.
 */
export const isAffectionatePair = ({ people, things, seat, pose, station, isFacing }: Sketch, text: string) =>
  FOND.test(text) &&
  !(seat || pose || station || isFacing) &&
  people.every(one => !one.pose && !one.machine) &&
  !things.some(one => one.isHeld || one.of !== undefined) &&
  !(text.toLowerCase().match(/[a-z]+/g) ?? []).some(isDeed)
    ? 'hold'
    : undefined;

/**
 * "A girl with her little brother" matches, making both children; "a boy and his older sister"
 * does not, because the lookahead rejects the word right after "his".
 */
const CHILD_WITH_CHILD =
  /\b(?:boy|girl|kid|child)\b[^.;]{2,40}\b(?:his|her) (?!(?:big|older|elder|grown)\b)(?:[\w-]{2,12} )?(?:brother|sister|friend|twin)\b/i;

/** The person who acts comes first. */
export function arrangePair(
  sketch: Sketch,
  { text, rider = 0, isPlaced }: { text: string; rider?: number; isPlaced: boolean },
) {
  if (!sketch.together) return;
  if (sketch.together === 'haul' && !sketch.things.length) {
    sketch.together = undefined;
    return;
  }
  // Has to precede the `pairActions` lookup, so that the place and tools fetched below are those
  // of the duel.
  if (sketch.together === 'fight' && ARMED.test(text) && !BAREHANDED.test(text)) {
    sketch.together = 'duel';
    if (
      /\b(?:samurai|ninja|ronin)s?\b/i.test(text) &&
      !sketch.things.some(one => !one.on && thingHeight(one.name) < 0.3)
    )
      sketch.things.push({ name: 'katana', isHeld: true });
  }
  if (sketch.seat === 'ladder') sketch.seat = undefined;
  const { place, isAbed, tools: [tool, same] = [] }: PairAction = pairActions[sketch.together];
  const [{ build }, other] = sketch.people as [SketchPerson, SketchPerson];
  // Done before any swap, while index 1 is still the second person as read; `rider` counts in that
  // same order.
  if (build === 'child' && CHILD_WITH_CHILD.test(text)) sketch.people[1] = { ...other, build };
  if (rider > 0) sketch.people.reverse();
  // A loose thing 1.2 or taller keeps the action from imposing its own place, just as a place
  // already given does.
  const isOutside = sketch.things.some(one => !one.on && thingHeight(one.name) >= 1.2);
  if (!isPlaced && !isOutside) sketch.place = place ?? sketch.place;
  if (isAbed) {
    sketch.things = sketch.things.filter(({ name }) => name !== 'bed');
    sketch.seat = undefined;
    // Brings the grown-up to the front. Two children, including a pair made so above, stay in
    // order.
    if (PUT_TO_BED.test(text) && sketch.people[0]!.build === 'child' && sketch.people[1]!.build !== 'child')
      sketch.people.reverse();
  }
  if (sketch.together === 'drench')
    sketch.things = sketch.things.filter(({ name }) => !/^(?:wine|glass|cup|beer|juice|milk)$/.test(name));
  if (sketch.together === 'vanquish')
    sketch.things = sketch.things.map(one => (one.isHeld ? { ...one, of: undefined } : one));
  if (sketch.together === 'tug') {
    // Dropping `on` along with the table keeps the remaining things from resting on something no
    // longer in the list.
    sketch.things = sketch.things.filter(({ name }) => name !== 'table').map(({ on: _, ...one }) => one);
    sketch.station = undefined;
  }
  if (sketch.together === 'give')
    sketch.things = sketch.things.map(({ on, ...one }) => (thingHeight(one.name) < 0.4 ? one : { ...one, on }));
  // The pattern needs a word after the gift: "offers a paper hat to" captures "hat", which becomes
  // a 'tophat', but only if no thing was read.
  const [, gift] = sketch.together === 'give' ? (GIVEN.exec(text) ?? []) : [];
  if (gift && !sketch.things.length) sketch.things = [{ name: gift.toLowerCase() === 'hat' ? 'tophat' : 'crown' }];
  if (sketch.together === 'serenade') sketch.things = sketch.things.map(({ of: _, ...one }) => one);
  if (/^(?:burn|strike|enchant)$/.test(sketch.together))
    sketch.things = sketch.things.filter(({ name }) => !/^(?:campfire|fireball|lightning|snowflake)$/.test(name));
  if (sketch.together === 'spoon') sketch.things = sketch.things.filter(({ name }) => name !== 'bowl');
  // When both people use the same tool, the first loose thing under 0.3 takes its place, copied
  // with `of` 0 and 1 so that each person owns one. If that thing is the tool itself, it is
  // removed without copies, since the action brings it.
  if (tool && tool === same) {
    const own = sketch.things.find(one => !one.on && thingHeight(one.name) < 0.3);
    sketch.things = [
      ...sketch.things.filter(({ name }) => name !== own?.name),
      ...(own && own.name !== tool ? [0, 1].map(of => ({ ...own, of })) : []),
    ];
  } else sketch.things = sketch.things.filter(({ name }) => name !== tool && name !== same);
  if (
    /^(?:lap|shoulder)$/.test(sketch.together) &&
    sketch.people[0]!.build === 'child' &&
    sketch.people[1]!.build !== 'child'
  )
    sketch.people.reverse();
  if (sketch.together === 'dub') {
    // The sword that is laid on the shoulder is a tool of the action.
    sketch.things = sketch.things.filter(({ name }) => name !== 'sword');
    if (!/\bkneel/i.test(text)) sketch.people.reverse();
  }
  if (WILD.has(sketch.together)) {
    // Reads the seat before it is cleared below; a bed thus still decides the room, overriding the
    // action's own place.
    if (!isPlaced && sketch.seat === 'bed') sketch.place = 'bedroom';
    sketch.things = sketch.things.filter(({ name }) => name !== sketch.seat);
    sketch.seat = undefined;
  }
  if (sketch.together === 'play' && sketch.station) {
    sketch.things = sketch.things.filter(({ name }) => name !== sketch.station).map(({ on: _, ...one }) => one);
    sketch.station = undefined;
  }
}

export function readRidingLesson(sketch: Sketch, prompt: string, rider = 0) {
  if (HELPED.test(prompt)) {
    sketch.isPushed = true;
    sketch.place ??= 'meadow';
    // The swap tests the pose 'ride', so poses can be stripped only afterwards. Both people must
    // exist here, as index 1 is read unchecked.
    if (sketch.people[1]!.pose === 'ride' || rider === 0) sketch.people.reverse();
    sketch.people = sketch.people.map(({ pose: _, ...one }) => one);
  } else if (sketch.together === 'teach') {
    sketch.together = undefined;
    if (rider === 0) sketch.people.reverse();
  }
}
