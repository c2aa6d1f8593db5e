import type { Moved } from '../../../assets/src/world/posters/moved';
import { kindsOf } from '../../language/ancestry';
import { eased, within } from '../easing';
import { movesIn } from '../moves';
import { between, type Course, held } from './bearing';
import { belongingIn } from './belongings';
import { clausesIn, type Film, rounded } from './clauses';
import { doings } from './doings';

/**
 * Portraits of the cast are drawn anew for each moment of a film: whoever sits there nods, waves or takes off their hat, and what
 * they have with them flies away, all in the picture itself.
 */

/** Before and after it they are as they sat. */
const [FIRST, LAST, CLOSING] = [0.07, 0.97, 0.82];
const BLINKS = [0.3, 0.66];
const BLINK_S = 0.16;

const PERSON =
  /^(?:s?he|they|it|you|i|we|her|him|everyone|somebody|someone|(?:the|this|my|our|an?) (?:[\w-]+ ){0,2}?(?:wo)?m[ae]n|girl|boy)\b/i;
const OF_THING =
  /^(?:the|his|her|their|its|that|this) ([\w' -]{2,60}?) (?:\w+ly )?(?:\w+s|go|fly|fall|swim|sail|move|float|drift|start)\b/i;
const ATOP = /\b(?:on|from|off|above|over) (?:his|her|their|its|the|top)(?: of)?(?: \w+)? (?:head|hair|hat)\b/i;
const BODILY =
  /^(?:eyes?|hair|head|face|mouth|lips?|hands?|arms?|smile|ears?|nose|beard|tears?|fingers?|brows?|cheeks?|moustache|m[ou]+stache|glasses|spectacles|steam|smoke|light|wind|rain|snow|sun|camera|hat|cap|crown|helmet|wings?|clothes|dress|cape|scarf)$/i;
/** "The flame goes out", or somebody sees to it. */
const PUT_OUT =
  /\b(?:blow|puff|put|snuff)\w* (?:it |the (?:\w+ )?\w+ )?out\b|\bextinguish|\b(?:candle|flame|light|lamp|lantern)\b[^.,;]{0,16}\b(?:goes|went|go|blown) out\b|\bblows? out\b/i;

/** The thing that a clause is about, if it is about one. */
function thingIn(clause: string) {
  // "His eyes glow like stars"
  const isTheirs = clause
    .split(' ')
    .slice(1, 3)
    .some(word => BODILY.test(word));
  const [, named = ''] = (!isTheirs && !PERSON.test(clause) && OF_THING.exec(clause)) || [];
  const noun = named
    .split(/ (?:on|in|at|of|above|behind|over|near|from|with) /)[0]!
    .trim()
    .split(' ')
    .at(-1)!;
  return noun && !BODILY.test(noun) && !kindsOf(noun).includes('person') ? noun : undefined;
}

function courseOf(clause: string): Course | undefined {
  const isOut = PUT_OUT.test(clause);
  if (thingIn(clause)) return isOut ? { ...held({}), leaves: { isOut } } : belongingIn(clause, ATOP.test(clause));
  const does = doings.find(([said]) => said.test(clause))?.[1](clause);
  return isOut && does ? { ...does, leaves: { isOut } } : does;
}

/** Whether all that happens there can be seen in the portrait itself: `deeds` are parts of what is told. */
export function isPlayable(told: string, deeds: readonly string[]) {
  const played = clausesIn(told).filter(clause => courseOf(clause));
  return deeds.every(
    deed => played.some(clause => clause.includes(deed)) || clausesIn(deed).some(clause => courseOf(clause)),
  );
}

/** Somebody does something there, or something of theirs. */
const DONE = /^(?:s?he|they|it|his|her|their|its) [\w' ]/i;

/** What of a wish no portrait shows, and whether that is all of it. */
export function missedIn(told: string) {
  const clauses = clausesIn(told);
  const isShown = (clause: string) => {
    const { camera, air, light } = movesIn(clause);
    return Boolean(courseOf(clause) || air || light) || camera !== 'drift';
  };
  return { missed: clauses.filter(one => DONE.test(one) && !isShown(one)), isAll: !clauses.some(isShown) };
}

/** How somebody is in each frame. */
export function playedIn(told: string, { seconds, rate, isLoop }: Film): Moved[] {
  const courses = clausesIn(told).flatMap(clause => courseOf(clause) ?? []);
  const share = (LAST - FIRST) / Math.max(1, courses.length);
  const count = Math.max(2, Math.round(seconds * rate));
  return Array.from({ length: count }, (_, frame) => {
    const part = frame / count;
    const open = isLoop ? 1 - eased(within(part, CLOSING, LAST)) : 1;
    const now = courses.reduce<Moved>((before, { to, way, leaves }, i) => {
      const own = within(part, FIRST + i * share, FIRST + (i + 1) * share);
      const since = Math.max(0, part - FIRST - i * share) * seconds;
      return { ...between(before, to(since), own && way(own) * open), ...(own * open > 0.5 && leaves) };
    }, {});
    const isBlinking = BLINKS.some(at => part >= at && part < at + BLINK_S / seconds);
    return rounded(isBlinking && !now.feel && !now.mien ? { ...now, mien: { lids: 'shut' } } : now);
  });
}
