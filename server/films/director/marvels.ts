import type { Event, Named, Told } from '../../language/grammar/told';
import type { Take } from '../takes/take';
import type { Company, Member } from './cast';
import { MARVELS } from './marvelling';
import type { Moment } from './moments';
import { placed } from './takes';
import type { Place } from './where';

/**
 * What one goes to see a film for is one strong picture, composed for just that: a whirlwind that takes the cow along, a door out
 * of which light comes, somebody high above a town. Each is told in many ways, by whoever and wherever it happens; `marvelling`
 * knows by what.
 */

export interface Tale {
  told: Told;
  text: string;
  company: Company;
  where: Place;
}

export interface Marvel {
  /** How it is staged, by the names of `takes/deeds/marvels`. */
  as: string;
  by?: readonly Member[];
  to?: readonly Member[];
  what?: Member;
  /** What of the wish happens in it. */
  tells: readonly Event[];
  /** What it draws without anybody being cast for it. */
  draws?: RegExp;
  /** Where it has to be, and when it looks best, if nobody says. */
  place?: string;
  hour?: Place['hour'];
  /** It is there, whatever the wish calls it: whose walls close in is inside. */
  isThere?: boolean;
  /** What carries those who do it. */
  mount?: Member;
}

/** Who can be in it, by what is told of them. */
export class Reader {
  constructor(readonly tale: Tale) {}

  get text() {
    return this.tale.text;
  }
  get events() {
    return this.tale.told.events.filter(one => !one.isNot);
  }
  says(words: RegExp) {
    return words.test(this.tale.text);
  }
  members(ids: readonly number[]): readonly Member[] {
    return ids.flatMap(id => this.tale.company.members[id] ?? []).filter(one => one.ids.length > 0 && !one.isBorrowed);
  }
  get all(): readonly Member[] {
    return this.members(this.tale.told.named.map(({ id }) => id));
  }
  get alive(): readonly Member[] {
    return this.all.filter(one => one.isAlive && one.named.kind !== 'part');
  }
  named(noun: RegExp): Named | undefined {
    return this.tale.told.named.find(one => noun.test(one.noun) || noun.test(one.name));
  }
  event(verb: RegExp, fits: (event: Event) => boolean = () => true): Event | undefined {
    return this.events.find(one => verb.test(one.verb) && fits(one));
  }
  /** "Over the rainbow": who or what is there, so told. */
  at(event: Event, how: RegExp): Named | undefined {
    const bond = event.where.find(one => how.test(one.how));
    return bond && this.tale.told.named[bond.id];
  }
}

/** More than so many are a heap. */
const MOST = 5;

function takeFor(
  { as, by = [], to = [], what, tells, draws = /^$/, place, hour, mount, isThere }: Marvel,
  tale: Tale,
): Take {
  const ids = [...new Set([...by, ...to, ...(what ? [what] : [])].flatMap(one => one.ids.slice(0, MOST)))];
  const link = (all: readonly Member[]) => all.flatMap(one => one.ids.slice(0, MOST)).map(id => ids.indexOf(id));
  const where = {
    ...tale.where,
    ...(place && (isThere || !tale.where.isNamed) && { place }),
    ...(hour && !tale.where.hour && { hour }),
  };
  const carrier = mount && tale.company.cast[mount.ids[0]!]!.thing;
  const riders = mount ? by.flatMap(one => one.ids) : [];
  return {
    ...placed(where),
    cast: ids.map(id => {
      const { part, ...one } = tale.company.cast[id]!;
      return {
        ...one,
        ...(riders.includes(id) && { mount: carrier }),
        part: { ...part, on: undefined, heldBy: undefined, isHidden: false },
      };
    }),
    beat: {
      deed: 'marvel',
      pose: as,
      by: link(by),
      to: link(to),
      what: what && ids.indexOf(what.ids[0]!),
      told: tale.text,
      from: 0,
      till: 1,
    },
    marvel: { tells: tells.map(one => one.told), draws },
    before: [],
    after: [],
    share: 2,
  };
}

export function marvelIn(tale: Tale): Marvel | undefined {
  const reader = new Reader(tale);
  for (const find of MARVELS) {
    const found = find(reader);
    if (found) return found;
  }
  return undefined;
}

/** Whatever else happens is seen before it or after it, as it is told. */
export function withMarvel(
  marvel: Marvel,
  tale: Tale,
  moments: readonly Moment[],
  picturesOf: (left: readonly Moment[]) => Take[],
): Take[] {
  const isTold = ({ event, also = [] }: Moment) =>
    [event, ...also].some(one => one && marvel.tells.some(({ told }) => told === one.told));
  const isBusy = (one: Moment) => one.weight >= 2 && one.event !== undefined && !isTold(one);
  const first = moments.findIndex(isTold);
  const before = moments.filter((one, i) => isBusy(one) && i < first);
  const after = moments.filter((one, i) => isBusy(one) && i > first);
  return [
    ...(before.length ? picturesOf(before.slice(-1)) : []),
    takeFor(marvel, tale),
    ...(after.length ? picturesOf(after.slice(-1)) : []),
  ];
}
