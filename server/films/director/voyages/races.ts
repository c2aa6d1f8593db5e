/*
 * Makes a take out of a scene whose single event is a race, an overtaking or a chase. raceIn first
 * turns down what doesn't fit, then gathers the runners with their mounts, and at last builds a
 * voyage without a craft, in which all racers are listed as swimmers and share one turn. Two kinds
 * of numbers meet here: ids of named things find members, and the ids of a member find the cast.
 * The voyage uses neither of them for its figures, but their positions in the final cast list.
 */
import type { Told } from '../../../../models/language/grammar/told';
import { isBeast } from '../../takes/deeds/animals/bodies';
import { playerOf } from '../../takes/stage';
import type { Cast, Take } from '../../takes/take';
import type { Turn, Voyage } from '../../takes/voyages/voyage';
import type { Company, Member } from '../cast';
import { isIndoors } from '../places';
import type { Wheres } from '../where';
import { rider } from './nobody';
import { voyageTake } from './taking';

/** Whoever races or overtakes somebody: side by side, and one of them comes from behind. */

const MOUNTS =
  /^(?:motorcycle|bicycle|scooter|tractor|truck|firetruck|car|sportscar|convertible|horse|unicorn|camel|donkey|elephant|pegasus|ostrich|pig|flat-(?:kick-scooter|motorized-wheelchair)|wheelchair)$/;
const RACES = /^(?:race|overtake|outrun|compete)$/;
const HUNTS = /^(?:chase|pursue|hunt|follow)$/;
const COLOURS = ['#E0402E', '#2E7AC8', '#F2C22E'];

export function raceIn(told: Told, company: Company, wheres: Wheres): Take | undefined {
  const { named, events } = told;
  const { members, cast } = company;
  // Denied events don't count, and exactly one must remain. A particle refuses it too, so "races
  // off" is no race.
  const [event, ...more] = events.filter(({ isNot }) => !isNot);
  if (!event || more.length || !(RACES.test(event.verb) || HUNTS.test(event.verb)) || event.particle) return undefined;
  // A frog with a flag is no runner, and somebody has to see it.
  const racing = new Set([...event.by, ...event.what, ...event.to, ...event.where.map(({ id }) => id)]);
  if (members.some(one => one.ids.length && one.isAlive && !one.isBorrowed && !racing.has(one.named.id)))
    return undefined;
  const place = wheres.main;
  if (place.place && isIndoors(place.place)) return undefined;
  // The order matters: doers come first, then targets, then rivals from the places. Position 0 and
  // the cut to four further down rest on it.
  const runners = [
    ...event.by,
    ...event.what,
    ...event.to,
    ...event.where.filter(({ how }) => /^(?:with|against|past)$/.test(how)).map(({ id }) => id),
  ]
    .map(id => members[id]!)
    .filter(one => one.ids.length && one.named.kind !== 'place' && !one.isBorrowed);
  // "A bear chases a man on a bicycle": the man is on it.
  const isPrey = (one: Member) => event.what.includes(one.named.id);
  // Somebody's own bonds come before the event's places, so their own horse wins over one that the
  // event mentions. In a race all runners may take the mount from the event, in a hunt only the
  // prey.
  const mountOf = (one: Member) =>
    [...one.named.bonds, ...(HUNTS.test(event.verb) && !isPrey(one) ? [] : event.where)].find(
      ({ how, id }) => /^(?:on|in)$/.test(how) && MOUNTS.test(members[id]?.name ?? ''),
    )?.id;
  // A member that stands for several figures gives at most three racers, and all of them get the
  // first cast of their mount.
  const racers = runners.flatMap((one): { cast: Cast; from: Member }[] =>
    one.ids.slice(0, 3).map(id => {
      const mount = mountOf(one);
      return {
        from: one,
        cast: { ...cast[id]!, mount: mount === undefined ? undefined : cast[members[mount]!.ids[0]!]?.thing },
      };
    }),
  );
  const [first] = racers;
  if (!first) return undefined;
  // "Motorbike race": nobody says who is on them, or how many there are.
  const ridden = racers.every(one => MOUNTS.test(one.cast.name) && !isBeast(playerOf(one.cast)));
  // One vehicle is enough, since riders are made up for three. One runner alone has nobody to
  // race.
  const isAlone = racers.length === 1;
  if (isAlone && !ridden) return undefined;
  const isHunt = HUNTS.test(event.verb);
  // Whoever runs away on foot is filmed elsewhere.
  if (isHunt && !racers.some(one => one.cast.mount)) return undefined;
  // Vehicles get exactly three riders, and missing ones repeat the first vehicle. Each mount is a
  // copy, so a colour set for one doesn't reach the others: a single motorbike without a colour
  // appears in all three COLOURS, one with a colour appears three times in its own. Other racers
  // are cut to four.
  const all: Cast[] = ridden
    ? [0, 1, 2].map(i => ({
        ...rider(place.seed, i),
        mount: { ...(racers[i] ?? first).cast.thing!, colour: (racers[i] ?? first).cast.thing!.colour ?? COLOURS[i] },
      }))
    : racers.slice(0, 4).map(one => one.cast);
  const ids = all.map((_, i) => i);
  // A made-up rider may have no racer at the same position; -1 stands in for the missing id, so
  // such a rider is never prey.
  const prey = ids.filter(i => event.what.includes(racers[i]?.from.named.id ?? -1));
  // In a hunt the prey is taken out of `by` and put into `to`; in a race all are in `by`. Of three
  // racers, `first` is 2 for "race" and 0 for the other verbs.
  const turn: Turn = {
    play: isHunt ? 'chase' : 'race',
    by: ids.filter(i => !isHunt || !prey.includes(i)),
    to: isHunt ? prey : [],
    first: event.verb === 'race' ? ids.at(-1)! : 0,
    from: 0,
    till: 1,
  };
  const voyage: Voyage = {
    craft: 'none',
    crew: [],
    swimmers: ids,
    ashore: [],
    far: [],
    turns: [turn],
    shown: [event.told],
    has: named
      .filter(({ id }) => runners.some(one => one.named.id === id) || MOUNTS.test(members[id]!.name))
      .map(({ id }) => id),
  };
  // A place that somebody named stays. Otherwise it becomes a road without words or company, while
  // the rest of the place, such as its seed, is kept.
  return voyageTake(
    place.isNamed && place.place ? place : { ...place, place: 'road', told: '', company: [] },
    all,
    voyage,
  );
}
