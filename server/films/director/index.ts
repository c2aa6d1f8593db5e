import { hashOf } from '../../drawing/reading';
import { type Told, toldIn } from '../../language/grammar';
import { type Company, companyOf, withMeant } from './cast';
import type { Film, Look } from './film';
import { asDrawn } from './kinds';
import { lacksOf, lostIn } from './lacks';
import { momentsOf } from './moments';
import { withDeeds } from './nominal';
import { actsIn } from './acts';
import { picturesOf } from './shots';
import { placed, takeOf } from './takes';
import { type Place, wheresIn } from './where';
import { worded } from './wording';

export type { Film } from './film';

interface Known {
  /** A sentence about a picture that somebody has given: whoever is told of there is known, and does nothing of it here. */
  before?: string;
}

/** What a film shows of a wish, take by take. */
export function directed(wish: string, seconds = 5, { before = '' }: Known = {}): Film {
  const { told, look, undone } = worded(wish);
  const { text, read } = before ? continued(before, told) : { text: told, read: toldIn(told) };
  const film = filmed(read, text, seconds, look);
  return { ...film, lacks: [...film.lacks, ...undone] };
}

/** Both are read as one, and only what is told in the second happens. */
function continued(before: string, told: string) {
  const lead = /[.!?]\s*$/.test(before) ? before.trim() : `${before.trim()}.`;
  const [first, all] = [toldIn(lead), toldIn(`${lead} ${told}`)];
  const [events, sights] = [all.events.slice(first.events.length), all.sights.slice(first.sights.length)];
  return { text: `${lead} ${told}`, read: { ...all, events, sights } };
}

export function filmed(read: Told, text: string, seconds = 5, look: Look = {}): Film {
  const told = asDrawn(withDeeds(read));
  const wheres = wheresIn(told, text);
  const company = companyOf(told, text, hashOf(text) % 997);
  const moments = withMeant(momentsOf(told, text, company, wheres), company);
  const takes = picturesOf(moments, told, company, seconds);
  // Where nothing happens, one looks at the place and at whoever is there.
  const seen = takes.length ? takes : [thereIn(company, wheres.main, text)];
  const { isNamed, hour, weather } = wheres.main;
  const isNothing = !moments.length && !company.cast.length && !isNamed && !hour && !weather;
  // Nobody pays for a film in which nobody is, and nothing happens.
  const isEmpty = seen.every(({ cast }) => !cast.length);
  const isLost = isEmpty && told.events.length > 0 && lostIn(told.events, moments, actsIn(seen)).length === told.events.length;
  return {
    takes: seen,
    lacks: lacksOf(told, company, moments, seen),
    ...((isNothing || isLost) && { refusal: refusalOf(text) }),
    look,
  };
}

/** Whoever is named there is seen from near by; only a place without anybody is looked at by itself. */
function thereIn(company: Company, where: Place, told: string) {
  const by = company.cast.flatMap(({ part }, id) => (part.isHidden || part.heldBy !== undefined ? [] : id)).slice(0, 5);
  if (!by.length) return { ...placed(where), cast: company.cast, before: [], after: [] };
  return takeOf({ doing: { deed: 'stay', by, told }, where, weight: 1, poise: new Map() }, company, []).take;
}

const refusalOf = (text: string) =>
  `I can't film “${text.length > 60 ? `${text.slice(0, 60).trim()} …` : text}” yet. Tell me who is there, and what they do.`;
