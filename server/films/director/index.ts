import { hashOf } from '../../drawing/reading';
import { type Told, toldIn } from '../../language/grammar';
import { isUnread } from '../abroad/unread';
import type { Take } from '../takes/take';
import { type Company, companyOf, withMeant } from './cast';
import type { Film } from './film';
import { accountOf } from './judging/account';
import { asTyped, offerFor, refusalOf, shortly, UNREAD } from './judging/telling';
import { type Verdict, verdictOn } from './judging/verdict';
import { asDrawn } from './kinds';
import { momentsOf } from './moments';
import { withDeeds } from './nominal';
import { withSayings } from './sayings';
import { picturesOf } from './shots';
import { placed, takeOf } from './takes';
import { type Place, wheresIn } from './where';
import { worded } from './wording';

export type { Film } from './film';

/** Nobody sees more in a film of some seconds. */
const LONGEST = 1000;

interface Judged extends Verdict {
  takes: readonly Take[];
}

interface Known {
  /** A sentence about a picture that somebody has given: whoever is told of there is known, and does nothing of it here. */
  before?: string;
  /** Whose look is known. */
  names?: readonly string[];
}

/** What a film shows of a wish, take by take; and a refusal, where what the wish is about would not be seen. */
export function directed(wish: string, seconds = 5, { before = '', names }: Known = {}): Film {
  const { told, look, undone } = worded(wish.slice(0, LONGEST));
  const { text, read } = before ? continued(before, told) : { text: told, read: toldIn(told, names) };
  const { lost, lacks, takes, ...about } = filmed(read, text, seconds);
  const offer = lost === undefined ? undefined : offerFor(text, about, one => filmed(toldIn(one, names), one, seconds));
  return {
    takes,
    lacks: [...lacks.map(one => shortly(asTyped(one, wish))), ...undone],
    ...(lost !== undefined && { refusal: refusalOf(asTyped(lost, wish), read, offer && asTyped(offer, wish)) }),
    ...(isUnread(wish) && { refusal: UNREAD }),
    look,
  };
}

/** Both are read as one, and only what is told in the second happens. */
function continued(before: string, told: string) {
  const lead = /[.!?]\s*$/.test(before) ? before.trim() : `${before.trim()}.`;
  const [first, all] = [toldIn(lead), toldIn(`${lead} ${told}`)];
  const [events, sights] = [all.events.slice(first.events.length), all.sights.slice(first.sights.length)];
  return { text: `${lead} ${told}`, read: { ...all, events, sights } };
}

function filmed(read: Told, text: string, seconds: number): Judged {
  const told = asDrawn(withDeeds(withSayings(read)));
  const wheres = wheresIn(told, text);
  const company = companyOf(told, text, hashOf(text) % 997);
  const moments = withMeant(momentsOf(told, text, company, wheres), company);
  const takes = picturesOf(moments, told, company, seconds);
  // Where nothing happens, one looks at the place and at whoever is there.
  const seen = takes.length ? takes : [thereIn(company, wheres.main, text)];
  const { isNamed, hour, weather } = wheres.main;
  const isNothing = !moments.length && !company.cast.length && !isNamed && !hour && !weather;
  const verdict = verdictOn(told, accountOf(told, company, moments, seen));
  return { takes: seen, ...verdict, ...(isNothing && { lost: text }) };
}

/** Whoever is named there is seen from near by; only a place without anybody is looked at by itself. */
function thereIn(company: Company, where: Place, told: string) {
  const by = company.cast.flatMap(({ part }, id) => (part.isHidden || part.heldBy !== undefined ? [] : id)).slice(0, 5);
  if (!by.length) return { ...placed(where), cast: company.cast, before: [], after: [] };
  return takeOf({ doing: { deed: 'stay', by, told }, where, weight: 1, poise: new Map() }, company, []).take;
}
