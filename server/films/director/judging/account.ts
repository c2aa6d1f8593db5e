import type { Event, Named, Told } from '../../../language/grammar/told';
import type { Cast, Take } from '../../takes/take';
import type { Company } from '../cast';
import { doneIn } from '../deeds';
import { plainer } from '../instead';
import { filled } from '../moments';
import type { Shot } from '../shots';
import { isContrary, isPlainly } from './plainly';
import { Witness } from './witness';

/** What of a wish its takes really show. */

export interface Filmed {
  /** Nothing where one only looks at who is there. */
  shot?: Shot;
  take: Take;
}

export interface Account {
  /** What happens, and whether one sees it. Whatever shows nothing ("it is quiet") isn't there. */
  events: readonly { event: Event; isShown: boolean; unseen: readonly Named[] }[];
  /** Who and what is nowhere. */
  missing: readonly Named[];
}

/** Who and what can be seen at all, and isn't where everybody is anyway. */
const SEEN = /^(?:person|animal|thing)$/;

export function accountOf(told: Told, company: Company, filmed: readonly Filmed[]): Account {
  const { members, cast } = company;
  const witnesses = new Map(filmed.map(({ take }) => [take, new Witness(take)]));
  const known = new Map<string, boolean>();
  const sees = (take: Take, ids: readonly number[]) => {
    const key = `${filmed.findIndex(one => one.take === take)} ${ids.join()}`;
    const at = ids.map(id => placeIn(take, cast[id]!)).filter(found => found >= 0);
    const isThere = known.get(key) ?? witnesses.get(take)!.sees(at);
    known.set(key, isThere);
    return isThere;
  };
  /** What somebody wears or rides is drawn with them. */
  const isSeen = ({ id }: Named, takes: readonly Take[]) => {
    const { ids } = members[id]!;
    return (
      ids.some(one => cast[one]!.part.isHidden) ||
      filmed.some(({ shot, take }) => takes.includes(take) && ids.includes(shot?.doing.mount ?? -1)) ||
      takes.some(take => sees(take, ids))
    );
  };
  const isVisible = (one: Named) => SEEN.test(one.kind) && !members[one.id]!.isBorrowed;

  const events = told.events.flatMap(event => {
    if (event.isNot || doneIn(filled(event, company))?.length === 0) return [];
    const own = filmed.filter(({ shot, take }) => shot?.event === event && take.beat);
    const isShown = own.some(({ shot, take }) => isDone(event, shot!, take, witnesses.get(take)!));
    const named = [...event.by, ...event.what, ...event.to].map(id => told.named[id]!).filter(isVisible);
    const takes = own.map(({ take }) => take);
    return { event, isShown, unseen: named.filter(one => !isSeen(one, takes)) };
  });
  const all = filmed.map(({ take }) => take);
  return { events, missing: told.named.filter(one => isVisible(one) && !isSeen(one, all)) };
}

const placeIn = ({ cast }: Take, { told, part }: Cast) =>
  cast.findIndex(one => one.told === told && one.part.nth === part.nth);

/** "Watches searchlights sweep over the sky": whoever watches is seen, and what they watch. */
function isDone({ verb, through }: Event, { doing }: Shot, { beat }: Take, witness: Witness): boolean {
  const { deed } = beat!;
  if (deed !== doing.deed && (!plainer(doing.deed).includes(deed) || isContrary(doing.deed, deed))) return false;
  const isPlain = [verb, through?.verb].some(one => one !== undefined && isPlainly(one, beat!) !== false);
  return isPlain || witness.needs(verb);
}
