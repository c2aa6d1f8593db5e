import { hashOf } from '../../../models/artist/reading';
import { type Told, toldIn } from '../../../models/language/grammar';
import { isUnread } from '../abroad/unread';
import type { Take } from '../takes/take';
import { withAmbience } from './ambience';
import { withAppearance } from './appearance';
import { withCarriers } from './boarding';
import { type Company, companyOf } from './cast';
import { clothed } from './clothed';
import { withCostumes } from './costumes';
import type { Film, Reviewed } from './film';
import { withHeroes } from './heroes';
import { accountOf } from './judging/account';
import { asTyped, offerFor, refusalOf, shortly, UNREAD } from './judging/telling';
import { type Verdict, verdictOn } from './judging/verdict';
import { asDrawn } from './kinds';
import { withLitters } from './litters';
import { withMeant } from './meant';
import { type Moment, momentsOf } from './moments';
import { withDeeds } from './nominal';
import { withoutOwners } from './owners';
import { withSayings } from './sayings';
import { setpieceFor } from './setpieces';
import { isAtWheel } from './setpieces/capers';
import { isFromAbove } from './setpieces/lands';
import { picturesOf } from './shots';
import { onTwoLegs } from './standing';
import { placed, takeOf } from './takes';
import { voyageFor } from './voyages';
import { type Place, wheresIn } from './where';
import { worded } from './wording';

export type { Film } from './film';

interface Known {
  /** A sentence about a picture that somebody has given: whoever is told of there is known, and does nothing of it here. */
  before?: string;
  /** Whose look is known. */
  names?: readonly string[];
}

/** What a film shows of a wish, take by take. */
export function directed(wish: string, seconds = 5, known: Known = {}): Film {
  const { read, text, look } = understood(wish, known);
  return { takes: filmed(read, text, seconds).takes, look };
}

/** The same before it is paid: with what would be missing in it, and a refusal where what the wish is about would not be seen. */
export function reviewed(wish: string, seconds = 5, known: Known = {}): Reviewed {
  const { read, text, look, undone } = understood(wish, known);
  const film = filmed(read, text, seconds);
  const { lost, lacks, ...about } = film.verdict();
  return {
    takes: film.takes,
    look,
    lacks: [...lacks.map(one => shortly(asTyped(one, wish))), ...undone.filter(one => !isFromAbove(one, film.takes))],
    // What could be filmed instead is only looked for where somebody asks.
    get refusal() {
      if (isUnread(wish)) return UNREAD;
      if (lost === undefined) return undefined;
      const offer = offerFor(text, about, one => filmed(toldIn(one, known.names), one, seconds).verdict());
      return refusalOf(asTyped(lost, wish), read, offer && asTyped(offer, wish));
    },
  };
}

function understood(wish: string, { before, names }: Known) {
  const { told, look, undone } = worded(wish);
  return { ...(before ? continued(before, told) : { text: told, read: toldIn(told, names) }), look, undone };
}

/** Both are read as one, and only what is told in the second happens. */
function continued(before: string, told: string) {
  const lead = /[.!?]\s*$/.test(before) ? before.trim() : `${before.trim()}.`;
  const [first, all] = [toldIn(lead), toldIn(`${lead} ${told}`)];
  const [events, sights] = [all.events.slice(first.events.length), all.sights.slice(first.sights.length)];
  return { text: `${lead} ${told}`, read: { ...all, events, sights } };
}

/** A film, and what one would see in it: everybody is drawn for that, so only once, and only where it is asked. */
interface Planned {
  takes: readonly Take[];
  /** It has a picture composed as a whole. */
  isComposed: boolean;
  verdict: () => Verdict;
}

function filmed(read: Told, text: string, seconds: number): Planned {
  const film = planned(read, text, seconds, true);
  const missed = film.isComposed ? lossOf(film) : 0;
  if (missed < 2) return film;
  // A picture composed for something else that sounds alike: take by take, what was asked for may be seen.
  const plain = planned(read, text, seconds, false);
  const left = lossOf(plain);
  return left < LOST && left + 1 < missed ? plain : film;
}

function planned(read: Told, text: string, seconds: number, mayCompose: boolean): Planned {
  const told = withAppearance(
    withHeroes(asDrawn(clothed(onTwoLegs(withAmbience(withCarriers(withDeeds(withLitters(withSayings(read))))))))),
    text,
  );
  const wheres = wheresIn(told, text);
  const where = wheres.main;
  const company = withoutOwners(told, withCostumes(told, companyOf(told, text, hashOf(text) % 997)));
  const happening = withMeant(momentsOf(told, text, company, wheres), company);
  const setpiece = mayCompose ? setpieceFor(happening, told, text, company, where) : undefined;
  const film = (moments: readonly Moment[], pictures: readonly Take[]): Planned => {
    const isNothing = !moments.length && !company.cast.length && !where.isNamed && !where.hour && !where.weather;
    // Where nothing happens, one looks at the place and at whoever is there.
    const takes = pictures.length ? pictures : [thereIn(company, where, text)];
    let found: Verdict | undefined;
    const verdict = () =>
      (found ??= {
        ...verdictOn(told, accountOf(told, company, moments, takes, text)),
        ...(isNothing && { lost: text }),
      });
    return { takes, verdict, isComposed: setpiece !== undefined };
  };
  const plain = () => {
    const moments = setpiece?.moments() ?? happening;
    return film(moments, picturesOf(moments, told, company, seconds));
  };
  // Before anybody is hidden for a picture composed as a whole: both have the same cast.
  const voyage = isAtWheel(told) || setpiece?.isWhole ? undefined : voyageFor(told, text, company, wheres);
  if (!voyage) return plain();
  // Whatever one wouldn't see of the wish there may be seen otherwise.
  const found = film(happening, [voyage]);
  const missed = lossOf(found);
  if (!missed) return found;
  // One small thing more is worth no picture that falls apart.
  const other = plain();
  const left = lossOf(other);
  return left + 1 < missed || (missed >= LOST && left <= missed) ? other : found;
}

const LOST = 100;
/** How much of a wish isn't to be seen: more than anything, if that is what it is about. */
const lossOf = (film: Planned) => {
  const { lost, lacks } = film.verdict();
  return lacks.length + (lost === undefined ? 0 : LOST);
};

/** Whoever is named there is seen from near by; only a place without anybody is looked at by itself. */
function thereIn(company: Company, where: Place, told: string) {
  const by = company.cast.flatMap(({ part }, id) => (part.isHidden || part.heldBy !== undefined ? [] : id)).slice(0, 5);
  if (!by.length) return { ...placed(where), cast: company.cast, before: [], after: [] };
  return takeOf({ doing: { deed: 'stay', by, told }, where, weight: 1, poise: new Map() }, company, []).take;
}
