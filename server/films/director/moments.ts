import type { Event, Sight, Told } from '../../../models/language/grammar/told';
import { isBoard } from '../takes/boards';
import { WHEELED } from './bound';
import type { Company, Member } from './cast';
import { doneIn } from './deeds';
import { joined } from './joined';
import { type Poise, poisedBy } from './poise';
import { type Told as Doer, type Doing, idsOf } from './rows';
import { SORTS } from './sorts';
import { turnIn, turnOf } from './turns';
import type { Place, Wheres } from './where';

/** What is to be seen of a wish, in the order in which it is told. */
export interface Moment {
  doing: Doing;
  event?: Event;
  /** What else is seen in it. */
  also?: readonly Event[];
  where: Place;
  /** How much of the wish is lost without it. */
  weight: number;
  /** How everybody sits or lies by then. */
  poise: Poise;
  /** Of what is named, whatever its picture draws by itself. */
  shows?: readonly number[];
  /** Nobody else is in its picture, and nothing is in their hands. */
  isAlone?: boolean;
}

export const filled = (event: Event, { members }: Company): Doer => {
  const of = (ids: readonly number[]): Member[] => ids.flatMap(id => members[id] ?? []);
  return {
    event,
    // What a hand does, somebody does.
    by: of(event.by)
      // A sleeve that slips is nobody who falls.
      .filter(
        one =>
          !one.isBorrowed || (one.named.kind === 'part' && one.isAlive) || SORTS.light(one) || SORTS.reflection(one),
      )
      .map(one =>
        one.named.kind === 'part' && one.isAlive ? { ...one, named: { ...one.named, kind: 'person' } } : one,
      ),
    what: of(event.what),
    to: of(event.to),
    at: event.where.flatMap(({ how, id }) => (members[id] ? { ...members[id], how } : [])),
  };
};

/** What is only to be seen: another place, somebody, or a thing that lies about. */
export const SIGHTS = { turn: 3, place: 1.5, somebody: 0.5, thing: 0.3 } as const;
/** Whoever only is there is seen with all else that they do. */
const STILL = /^stay$/;
const INWARD = /^(?:look|feel|speak)$/;
const weightOf = ({ deed, isSlight }: Doing) => (isSlight || STILL.test(deed) ? 0 : INWARD.test(deed) ? 1 : 2);

/** Things do these by themselves, and without one the ground would. */
const LOOSE = /^(?:break|crumble|fall|burst|shake|open|close|tear|grow|turn)$/;

/** Of two moments in which the same is seen, one is enough. */
const isSame = (a: Doing, b: Doing) =>
  a.deed === b.deed &&
  a.what === b.what &&
  a.feel === b.feel &&
  a.pose === b.pose &&
  String(a.by) === String(b.by) &&
  String(a.to ?? '') === String(b.to ?? '');

export function momentsOf(told: Told, text: string, company: Company, wheres: Wheres): Moment[] {
  const moments: Moment[] = [];
  let poise: Poise = new Map();
  const put = (done: Doing, event?: Event, weight = weightOf(done), where = wheres.of(event)) => {
    const doing = riding(underWay(together(done, company), company));
    // Crumbs that nobody can draw fall nowhere.
    if (event && !idsOf(doing).length && !doing.meant && !ALONE.test(doing.deed)) return;
    const before = moments.at(-1);
    if (before && isSame(before.doing, doing) && before.where.place === where.place) return;
    moments.push({ doing, event, where, weight, poise });
  };
  const mounts = new Map<number, number>();
  /** Whoever rides and waves does so from up there. */
  const riding = (doing: Doing): Doing => {
    const [one = -1] = doing.by;
    if (doing.mount !== undefined) for (const id of doing.by) mounts.set(id, doing.mount);
    else if (!IN_SADDLE.test(doing.deed)) mounts.delete(one);
    return doing.mount === undefined && mounts.has(one) ? { ...doing, mount: mounts.get(one) } : doing;
  };
  /** "… as it passes": that was seen. */
  const isAgain = (doing: Doing, event: Event) =>
    event.isMeanwhile &&
    !doing.to?.length &&
    moments.some(one => one.doing.deed === doing.deed && String(one.doing.by) === String(doing.by));
  const doings = () => moments.map(one => one.doing);
  const look = ({ ids, told: words }: Sight, next?: Event) => {
    if (FAR.test(words)) return;
    const place = wheres.at(ids);
    const turn = turnIn({ ids, told: words }, company, doings());
    if (turn) {
      const shown = idsOf(turn);
      const others = ids.filter(id => !company.members[id]!.ids.some(one => shown.includes(one)));
      // "The butler, a silver tray, and the knife under the napkin": he is there, too.
      if (others.some(id => company.members[id]!.isAlive))
        put(seenIn({ ids: others, told: words }, company), undefined, SIGHTS.somebody);
      return put(turn, undefined, SIGHTS.turn, (turn.pose === 'beyond' && place) || wheres.of(next));
    }
    if (told.events.length && ids.every(id => LAND.test(told.named[id]!.noun))) return;
    const doing = seenIn({ ids, told: words }, company);
    // "First a castle at night, then a girl runs through the woods": two places, and both are seen.
    const isElsewhere = place !== undefined && place.id !== wheres.of(next).id;
    const isAlive = doing.by.some(id => company.cast[id]!.look);
    if (doing.by.length || isElsewhere)
      put(
        doing,
        undefined,
        isElsewhere ? SIGHTS.place : isAlive ? SIGHTS.somebody : SIGHTS.thing,
        place ?? wheres.of(next),
      );
  };
  /** Whoever stands on a barrel is seen there, whatever they do then. */
  const isPerched = ({ deed, by }: Doing) =>
    STILL.test(deed) &&
    by.some(id => {
      const on = poise.get(id)?.on;
      const under = on === undefined ? undefined : company.members.find(one => one.ids.includes(on));
      return under !== undefined && !SORTS.plant(under) && !(SORTS.seat(under) && poise.get(id)?.isSitting);
    });
  const sights = sightsIn(told, text);
  for (const [i, event] of told.events.entries()) {
    for (const { sight } of sights.filter(({ at }) => at === i)) look(sight, event);
    const doer = filled(event, company);
    // They have it on all the time.
    if (event.verb === 'wear' && !event.phase) continue;
    const isOver = event.phase === 'stop' && !/\bfinish/.test(event.told);
    poise = poisedBy(doer, poise);
    const isLast = i === told.events.length - 1;
    const turn = event.isNot ? undefined : turnOf(event, company, doings(), told.events[i - 1]);
    // Whoever tries not to cry nearly does.
    const isNot = event.isNot && event.phase !== 'try';
    for (const done of turn ? [turn] : isNot || isOver ? [] : (doneIn(doer) ?? [])) {
      const doing = withThem(outOf(done, moments, company), doer);
      // Crumbs that nobody can draw are no earthquake.
      if (LOOSE.test(doing.deed) && !doing.meant && !idsOf(doing).length) continue;
      if (isAgain(doing, event)) continue;
      put(doing, event, weightOf(doing) + ((isLast && doing.deed !== 'stay') || isPerched(doing) ? 2 : 0));
    }
    // Whoever teaches, lets or makes them do it is there as well.
    const others = event.through?.by.flatMap(id => company.members[id]?.ids ?? []) ?? [];
    const to = doer.by.flatMap(one => one.ids);
    if (others.length && to.length && !others.some(id => to.includes(id)))
      put({ deed: 'look', by: others, to, told: event.told }, event);
  }
  for (const { sight } of sights.filter(({ at }) => at === told.events.length)) look(sight, told.events.at(-1));
  return joined(moments, company);
}

/** "Bakes bread with her grandson", "run with flashlights": he bakes, too, and they have them in their hands. */
function withThem(doing: Doing, { by, at }: Doer): Doing {
  if (!by.some(({ isAlive }) => isAlive) || doing.by.length === 0) return doing;
  const theirs = at.filter(({ how, ids }) => how === 'with' && ids.every(id => !idsOf(doing).includes(id)));
  const others = theirs.filter(({ isAlive, named }) => isAlive && named.kind !== 'part').flatMap(({ ids }) => ids);
  const [held] = theirs.filter(one => SORTS.small(one) && !WHEELED.test(one.name)).flatMap(({ ids }) => ids);
  return { ...doing, by: [...doing.by, ...others], ...(held !== undefined && { holds: doing.holds ?? held }) };
}

/** "A figure with a camel": both stand there, and both go on. */
function together(doing: Doing, { members, cast }: Company): Doing {
  if (!/^(?:stay|go|arrive|leave)$/.test(doing.deed) || doing.mount !== undefined) return doing;
  const theirs = members
    .filter(({ ids }) => ids.some(id => doing.by.includes(id)))
    .flatMap(({ named }) => named.bonds.flatMap(({ how, id }) => (how === 'with' ? members[id]! : [])))
    .filter(({ isAlive, named }) => isAlive && named.kind !== 'part')
    .flatMap(({ ids }) => ids.filter(id => !cast[id]!.part.isHidden));
  return theirs.length ? { ...doing, by: [...new Set([...doing.by, ...theirs])] } : doing;
}

/** Whoever doesn't ride on falls over. */
const WHEELS = /^(?:bicycle|motorcycle|scooter)$/;
const RIDDEN = /^(?:bicycle|motorcycle|scooter|horse|unicorn|camel|donkey|elephant|pegasus|griffin|dragon)$/;
/** Whoever is on a skateboard or a sled is under way, whether that is told or not. */
function underWay(doing: Doing, { cast, members }: Company): Doing {
  const [one] = members.filter(({ ids }) => ids.some(id => doing.by.includes(id)));
  // "A cowboy on a horse"
  const carries = (each?: Member) =>
    each !== undefined && (SORTS.mount(each) || each.ids.some(id => isBoard(cast[id]!.thing)));
  const steed = one?.named.bonds.find(({ how, id }) => how === 'on' && carries(members[id]))?.id;
  const on = doing.by.map(id => cast[id]!.part.on).find(id => id !== undefined) ?? members[steed ?? -1]?.ids[0];
  if (on === undefined || doing.mount !== undefined || !/^(?:stay|go|chase|hop)$/.test(doing.deed)) return doing;
  const { thing } = cast[on]!;
  // "A grandma on a motorcycle jumps over a river": both do.
  if (RIDDEN.test(thing?.name ?? '') && (doing.deed !== 'stay' || WHEELS.test(thing!.name)))
    return { ...doing, deed: /^(?:hop|stay)$/.test(doing.deed) ? 'go' : doing.deed, mount: on, isFast: true };
  return isBoard(thing) || thing?.name === 'sled' ? { ...doing, deed: 'go', mount: on } : doing;
}

const IN_SADDLE = /^(?:pose|feel|look|speak|shoot|wield|stay)$/;

/** "Opens a jar, and fireflies come out": of that jar. */
function outOf(doing: Doing, before: readonly Moment[], { cast }: Company): Doing {
  const isAlive = (id: number) => cast[id]!.look !== undefined;
  const isLeft = ({ by }: Doing) => by.every(id => !isAlive(id) && cast[id]!.high > 1);
  // "Every bottle lights up as it passes": whoever passes is there.
  if (doing.pose === 'row' && before.length) return { ...doing, to: before.at(-1)!.doing.by };
  // Two who swap something: one gives it to the other.
  if (doing.deed === 'give' && !doing.to?.length && doing.by.length === 2)
    return { ...doing, by: doing.by.slice(0, 1), to: doing.by.slice(1) };
  // The train leaves, and whoever waited is left behind.
  if (doing.deed === 'leave' && !doing.to?.length && isLeft(doing)) {
    const last = before.findLast(one => one.doing.by.some(isAlive));
    return last ? { ...doing, to: last.doing.by.filter(isAlive) } : doing;
  }
  if (doing.deed !== 'within' || doing.to?.length) return doing;
  const to = before.findLast(one => one.doing.deed === 'open')?.doing.to;
  return to?.length ? { ...doing, to } : { ...doing, deed: 'appear', to: undefined };
}

/** This is where they are. */
const LAND = /^(?:water|steam|rock|stone|grass|tree|leaf|bush|sand|mud|hill|puddle|mist|fog)$/;
/** Nobody sees that. */
const ALONE = /^(?:quake|surge|engulf|struck|alter|snuff|kindle|open|close|eclipse|crumble|lurk|stay|soar|sink)$/;
const FAR = /\b(?:far away|in the distance|far off|offscreen|off screen)\b/i;

/** Before which event each is told. */
function sightsIn({ sights, events }: Told, text: string) {
  const placeOf = (told: string) => text.indexOf(told.slice(0, 20));
  const starts = events.map(({ told }) => placeOf(told));
  return sights.map(sight => {
    const at = starts.findIndex(start => start > placeOf(sight.told));
    return { sight, at: at < 0 ? events.length : at };
  });
}

const isAloft = (one?: Member) =>
  one !== undefined &&
  one.ids.length > 0 &&
  (SORTS.loose(one) ||
    SORTS.flyer(one) ||
    /^(?:plane|airplane|helicopter|airship|ufo|spaceship)$/.test(one.named.noun)) &&
  one.named.bonds.some(({ how }) => /^(?:over|above)$/.test(how));

/** One looks at it: nothing happens there. */
const seenIn = ({ ids, told }: Sight, { members, cast }: Company): Doing => ({
  deed: 'stay',
  // "Balloons over the mountains": they fly there.
  ...(ids.some(id => isAloft(members[id])) && { deed: 'go', way: 'air' }),
  ...(ids.length === 1 && SORTS.eyes(members[ids[0]!]!) && { pose: 'eye' }),
  by: ids
    .flatMap(id => members[id] ?? [])
    // "A detective, a hat and a coat": he has them on.
    .filter((one, _, all) => !(SORTS.worn(one) && all.some(other => other.named.kind === 'person')))
    .flatMap(one => one.ids)
    .filter(id => !cast[id]!.part.isHidden),
  told,
});
