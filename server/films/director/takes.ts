/*
 * Turns a moment, whose ids count through the whole company, into a take with a short cast of its
 * own and beats that point into that cast. takeOf has asTold build the moment as it is told and
 * asks isStaged whether that can be played. If not, it tries the substitutes in turn, and failing
 * those it keeps the first cast without a beat. asTold gathers the cast and rewrites the links,
 * but hands a moment marked isAlone to aloneIn.
 */
import { isCreature } from '../doers';
import type { Beat } from '../script';
import { setFor } from '../sets/index';
import type { Where } from '../sets/set';
import { stagingFor } from '../takes/deeds';
import { moodOf } from '../takes/moods';
import { sceneOf } from '../takes/stage';
import type { Cast, Take } from '../takes/take';
import type { Company } from './cast';
import { othersFor } from './instead';
import type { Moment } from './moments';
import { idsOf } from './rows';

/** Makes the take of a moment: only those are in it who do something there, and what they have with them. */

/** A place without anybody, or with those who are only there. */
export function placed(where: Where): Omit<Take, 'cast' | 'before' | 'after'> {
  const { ground, isIndoors } = setFor(where);
  return {
    where,
    setting: [where.place, where.hour, where.weather].filter(Boolean).join(', '),
    place: where.place ?? '',
    ground,
    isIndoors,
    isNight: where.hour === 'night',
  };
}

/** A take, and who its cast are in the company. */
export interface Played {
  take: Take;
  /**
   * Runs parallel to take.cast: ids[i] is the company id of take.cast[i], so neither may be
   * reordered alone.
   */
  ids: readonly number[];
}

function asTold(moment: Moment, { cast }: Company, all: readonly Moment[]): Played {
  const { doing, where, poise, shows, isAlone } = moment;
  // What they ride is no cast member by its own right; it is set as mount on its riders below.
  const own = idsOf(doing).filter(id => id !== doing.mount);
  if (isAlone) return aloneIn(moment, own, cast);
  const held = cast.flatMap(({ part }, id) =>
    (part.heldBy !== undefined && own.includes(part.heldBy)) || id === doing.holds ? id : [],
  );
  // A seat given in poise for this moment goes before the lasting one in part.on.
  const seats = own.flatMap(id => poise.get(id)?.on ?? cast[id]!.part.on ?? []).filter(id => id !== doing.mount);
  // A baby sleeps on whoever sleeps there.
  const lodgers = cast.flatMap(({ part, look }, id) =>
    part.on !== undefined && own.includes(part.on) && cast[part.on]!.look && look ? id : [],
  );
  const ids = [...new Set([...own, ...held, ...seats, ...lodgers])];
  // From a company id to its place in this cast: with ids [4, 7], link(7) is 1 and link(5) is
  // undefined. The beats and the heldBy and on of each part must all go through it.
  const link = (id?: number) => (id === undefined || !ids.includes(id) ? undefined : ids.indexOf(id));
  const beatOf = ({
    doing: { mount: _mount, isSlight: _isSlight, meant: _meant, holds: _holds, among: _among, ...one },
  }: Pick<Moment, 'doing'>): Beat[] =>
    idsOf(one).every(id => ids.includes(id))
      ? [
          {
            ...one,
            by: one.by.map(id => link(id)!),
            to: one.to?.map(id => link(id)!),
            what: link(one.what),
            from: 0,
            till: 1,
          },
        ]
      : [];
  const at = all.indexOf(moment);
  const take = {
    ...placed(where),
    cast: ids.map((id): Cast => {
      const { part, ...rest } = cast[id]!;
      const carrier = doing.mount !== undefined && doing.by.includes(id) ? cast[doing.mount]?.thing : undefined;
      // Somebody with a look may ride anything; one without a look gets no creature as a mount.
      const mount = rest.look || (carrier && !isCreature(carrier.name)) ? carrier : undefined;
      const { on = part.on, ...how } = poise.get(id) ?? {};
      return {
        ...rest,
        mount,
        part: { ...part, ...how, heldBy: link(id === doing.holds ? doing.by[0] : part.heldBy), on: link(on) },
      };
    }),
    mood: moodOf(doing.told ?? ''),
    beat: beatOf(moment)[0],
    ...(shows && { shows }),
    before: all.slice(0, at).flatMap(beatOf),
    after: all.slice(at + 1).flatMap(beatOf),
  };
  return { take, ids };
}

/** With nothing in their hands, and longer than what comes before it or after it. */
function aloneIn({ doing, where, shows }: Moment, ids: readonly number[], cast: Company['cast']): Played {
  const { deed, pose, by, to = [], what, mount, told } = doing;
  // Has no guard for strangers, as link in asTold has: an id outside ids would give -1.
  const link = (id: number) => ids.indexOf(id);
  const carrier = mount === undefined ? undefined : cast[mount]!.thing;
  const take = {
    ...placed(where),
    cast: ids.map((id): Cast => {
      const { part, ...rest } = cast[id]!;
      return {
        ...rest,
        ...(carrier && by.includes(id) && { mount: carrier }),
        part: { ...part, on: undefined, heldBy: undefined, isHidden: false },
      };
    }),
    beat: {
      deed,
      pose,
      by: by.map(link),
      to: to.map(link),
      what: what === undefined ? undefined : link(what),
      told,
      from: 0,
      till: 1,
    },
    shows,
    before: [],
    after: [],
    share: 2,
  };
  return { take, ids };
}

const isStaged = ({ take }: Played) => stagingFor(sceneOf(take, 0, 2, 800, 820)) !== undefined;

/** As it is told, or as near to that as it can be played. */
export function takeOf(moment: Moment, company: Company, all: readonly Moment[]): Played {
  const first = asTold(moment, company, all);
  if (isStaged(first)) return first;
  // Each substitute is built anew from the company, since another doing can bring other people and
  // things into the cast.
  for (const doing of othersFor(moment.doing)) {
    const played = asTold({ ...moment, doing }, company, all);
    if (isStaged(played)) return played;
  }
  return { ...first, take: { ...first.take, beat: undefined } };
}
