import type { Event } from '../../language/grammar/told';
import type { Company, Member } from './cast';
import type { Doing } from './rows';

/** Who is under the bed, and whose foot they get hold of. */

const LOW = /^(?:bed|bunk|bunkbed|cot)$/;
export const isBed = ({ named }: Member) => LOW.test(named.noun);
const UNDER = /^(?:(?:out )?from )?(?:under|underneath|beneath|below)$/;
const GRABS = /^(?:grab|pull|seize|catch|drag|touch|tickle|bite|hold|snatch|take)$/;
const THERE =
  /^(?:hide|live|lurk|wait|sleep|sit|crouch|lie|be|come|crawl|appear|emerge|peek|peer|look|stare|glow|shine|reach|growl|giggle|whisper|watch|find|discover|see)$/;

export function underBedIn(event: Event, { members, cast }: Company, last?: Event): Doing | undefined {
  const { verb, by, what, to, where, told } = event;
  const doers = by.flatMap(id => members[id] ?? []);
  const found = what.flatMap(id => members[id] ?? []);
  const isBed = ({ how, id }: { how: string; id: number }) =>
    UNDER.test(how) && LOW.test(members[id]?.named.noun ?? '');
  const own = [...where, ...[...doers, ...found].flatMap(({ named }) => named.bonds)].find(isBed);
  const seeks = /^(?:find|discover|see)$/.test(verb);
  const bed = own ?? (seeks ? last?.where.find(isBed) : undefined);
  if (!bed || !members[bed.id]!.ids.length) return undefined;
  const ids = members[bed.id]!.ids;
  const isSomebody = (id: number) => cast[id]!.look !== undefined;
  if (GRABS.test(verb)) {
    const whose = [...found, ...to.flatMap(id => members[id] ?? [])].flatMap(one => one.ids).find(isSomebody);
    if (whose === undefined) return undefined;
    const taker = doers.flatMap(one => one.ids).filter(id => id !== whose);
    return { deed: 'reveal', pose: 'underbed', by: taker, to: [...ids], what: whose, told };
  }
  if (!THERE.test(verb)) return undefined;
  // Whoever looks there finds what they find.
  const isSeeker =
    /^(?:look|peek|peer|find|discover|see|crawl)$/.test(verb) && doers.some(one => one.ids.some(isSomebody));
  const hidden = isSeeker ? found : doers;
  const there = hidden.flatMap(one => (one.named.kind === 'part' ? [] : one.ids)).filter(id => !ids.includes(id));
  if (isSeeker && !there.length) return undefined;
  const seeker = isSeeker ? doers.flatMap(one => one.ids).find(isSomebody) : undefined;
  return {
    deed: 'reveal',
    pose: 'underbed',
    by: there,
    to: [...ids],
    ...(seeker !== undefined && { what: seeker }),
    told,
  };
}
