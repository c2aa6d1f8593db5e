/*
 * Turns an event at a bed into a "reveal" of whoever is below it, or into nothing if no bed is
 * found or the verb doesn't fit. In the result "by" are those below, "to" is the bed, and "what"
 * is the one who is grabbed or who looks. The bed is sought first, since both kinds of verbs need
 * it.
 */
import type { Bond, Event } from '../../../models/language/grammar/told';
import type { Company, Member } from './cast';
import type { Doing } from './rows';

/** Who is under the bed, and whose foot they get hold of. */

const LOW = /^(?:bed|bunk|bunkbed|cot)$/;
export const isBed = ({ named }: Member) => LOW.test(named.noun);
const UNDER = /^(?:(?:out )?from )?(?:under|underneath|beneath|below)$/;
const GRABS = /^(?:grab|pull|seize|catch|drag|touch|tickle|bite|hold|snatch|take)$/;
const THERE =
  /^(?:hide|live|lurk|wait|sleep|sit|crouch|lie|be|come|crawl|appear|emerge|peek|peer|look|stare|glow|shine|reach|growl|giggle|whisper|watch|find|discover|see)$/;
const SEEKS = /^(?:look|peek|peer|find|discover|see|crawl)$/;

export function underBedIn(event: Event, { members, cast }: Company, last?: Event): Doing | undefined {
  const { verb, by, what, to, where, told } = event;
  const of = (ids: readonly number[]) => ids.flatMap(id => members[id] ?? []);
  const [doers, found] = [of(by), of(what)];
  const isBelow = ({ how, id }: Bond) => UNDER.test(how) && members[id] !== undefined && isBed(members[id]);
  const own = [...where, ...[...doers, ...found].flatMap(({ named }) => named.bonds)].find(isBelow);
  const seeks = /^(?:find|discover|see)$/.test(verb);
  // "He looks under the bed. He finds a cat": the second event names no bed, so the one before it
  // lends its own, but only to verbs of finding.
  const bed = own ?? (seeks ? last?.where.find(isBelow) : undefined);
  const ids = members[bed?.id ?? -1]?.ids ?? [];
  if (!ids.length) return undefined;
  const isSomebody = (id: number) => cast[id]!.look !== undefined;
  const below = (by: readonly number[], whose?: number): Doing => ({
    deed: 'reveal',
    pose: 'underbed',
    by,
    to: [...ids],
    ...(whose !== undefined && { what: whose }),
    told,
  });
  if (GRABS.test(verb)) {
    // Only somebody with a look can be grabbed, and what is grabbed is preferred to where it goes.
    // They are taken out of the doers, so nobody grabs themselves.
    const whose = [...found, ...of(to)].flatMap(one => one.ids).find(isSomebody);
    if (whose === undefined) return undefined;
    return below(
      doers.flatMap(one => one.ids).filter(id => id !== whose),
      whose,
    );
  }
  if (!THERE.test(verb)) return undefined;
  // Whoever looks there finds what they find.
  const seeker = SEEKS.test(verb) ? doers.flatMap(one => one.ids).find(isSomebody) : undefined;
  // With a seeker the roles change: the doer is above, and what they find is below.
  const hidden = seeker === undefined ? doers : found;
  const there = hidden.flatMap(one => (one.named.kind === 'part' ? [] : one.ids)).filter(id => !ids.includes(id));
  // A seeker who finds nobody shows nothing, but without one the doing stands even if nobody is
  // left in "by", as when only a part of somebody is told of.
  return seeker !== undefined && !there.length ? undefined : below(there, seeker);
}
