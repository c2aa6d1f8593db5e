import type { Event, Named, Told } from '../../../language/grammar/told';
import type { Take } from '../../takes/take';
import type { Turn, Voyage } from '../../takes/voyages/voyage';
import type { Company, Member } from '../cast';
import { placed } from '../takes';
import type { Place, Wheres } from '../where';
import { type Afloat, craftOf, isPartOf, isSwimmer, SHORE, STILL, standsOn, WATER } from './crafts';
import { deedOf, type Found } from './deeds';
import { fittedTogether, timed } from './timing';

/** A wish about people on the water is one picture: who is in the boat, who in the water, and what happens there. */

/** In a boat of their own, though nobody says so. */
const AFLOAT = /^(?:row|paddle|sail|fish|canoe|kayak|capsize)$/;
const SAILORS = /^(?:sailor|fisherman|fisher|captain|pirate|viking|ferryman|angler|skipper)$/;
/** Nobody is there by that. */
const WORDS = /^(?:title|text|word|name|credit|logo|caption|letter)s?$/;
/** Only for what becomes of her a ship without anybody is filmed here. */
const FATES = /^(?:surge|sink|burn|hit|tip|darken|light)$/;
const FAR = /^(?:from|on|at|in|along|of|behind)$/;

/** In what they are: a boat that is named, or that there has to be. */
function craftIn({ named, events }: Told, living: readonly Member[]): Afloat | undefined {
  const boats = named.flatMap(one => {
    const craft = craftOf(one);
    return craft ? [{ craft, vessel: one }] : [];
  });
  const [boat] = [...boats.filter(({ craft }) => !STILL.test(craft)), ...boats];
  if (boat) return boat;
  const isWet = ({ where }: Event) => where.some(({ how, id }) => INTO.test(how) && WATER.test(named[id]!.noun));
  if (events.some(({ verb, by }) => AFLOAT.test(verb) && by.length > 0)) return { craft: 'rowboat' };
  if (living.some(one => /^(?:fisherman|fisher|angler)$/.test(one.named.noun))) return { craft: 'rowboat' };
  if (living.length && events.some(event => isWet(event) && IN.test(event.verb)))
    return { craft: living.some(one => SAILORS.test(one.named.noun)) ? 'rowboat' : 'pier' };
  if (
    named.some(({ noun }) => noun === 'lighthouse') &&
    events.some(({ by }) => by.some(id => LIGHT.test(named[id]!.noun) || /^(?:wave|tsunami)$/.test(named[id]!.noun)))
  )
    return { craft: 'none' };
  return undefined;
}
const IN = /^(?:fall|slip|tumble|trip|stumble|pull|drag|push|shove|throw|kick|dive|jump|leap|drop)$/;
const INTO = /^(?:into|in|onto|off|to)$/;
const LIGHT = /^(?:light|lamp|lighthouse|beam|beacon)$/;

/** "Catches a mermaid, and they both scream": two things that happen. */
const apart = (event: Event): Event[] =>
  event.through && !LETS.test(event.through.verb)
    ? [
        {
          ...event,
          verb: event.through.verb,
          by: event.through.by,
          what: event.by.filter(id => !event.through!.by.includes(id)),
          through: undefined,
        },
        event,
      ]
    : [event];
const LETS = /^(?:let|make|have|see|watch|hear|help|get|feel|notice|spot)$/;

export function voyageIn(given: Told, text: string, company: Company, wheres: Wheres): Take | undefined {
  const told = { ...given, events: given.events.flatMap(apart) };
  const { named, events, sights } = told;
  const { cast } = company;
  // His line is no more alive than he is a line.
  const members = company.members.map(one =>
    one.isBorrowed
      ? { ...one, ids: one.named.kind === 'part' ? one.ids : [], isAlive: one.named.kind === 'part' }
      : one,
  );
  const isToldOf = ({ id }: Named) =>
    events.some(({ by, what, to, where }) => [...by, ...what, ...to, ...where.map(one => one.id)].includes(id)) ||
    sights.some(({ ids }) => ids.includes(id)) ||
    named.some(one => one.bonds.some(bond => bond.id === id && bond.how === 'with'));
  const alive = members.filter(
    one =>
      one.ids.length > 0 &&
      !one.isBorrowed &&
      (one.isAlive || isSwimmer(one)) &&
      (/^(?:person|animal)$/.test(one.named.kind) || isSwimmer(one)) &&
      isToldOf(one.named),
  );
  const afloat = craftIn(told, alive);
  if (!afloat) return undefined;
  const { vessel } = afloat;
  const living = alive.filter(one => one.named.id !== vessel?.id);
  const swimmers = living.filter(isSwimmer);
  const rest = living.filter(one => !swimmers.includes(one));
  const fromWhere = (one: Member) => [
    ...one.named.bonds,
    ...events.filter(({ by }) => by.includes(one.named.id)).flatMap(({ where }) => where),
  ];
  const isAt = (one: Member, place: (each: Named) => boolean) =>
    fromWhere(one).some(({ how, id }) => FAR.test(how) && id !== vessel?.id && place(named[id]!));
  const far = rest.filter(one => isAt(one, ({ noun }) => noun === 'lighthouse'));
  const onLand = rest.filter(one => !far.includes(one) && isAt(one, ({ noun }) => SHORE.test(noun)));
  const isShip = vessel !== undefined && !STILL.test(afloat.craft) && afloat.craft !== 'basket';
  // "A ship burns out at sea": she is there, and whoever is on the shore sees it.
  const isOut = isShip && !swimmers.length && onLand.length + far.length === rest.length;
  const [lookout] = onLand;
  const craft = isOut ? (lookout ? standsOn(fromWhere(lookout).map(({ id }) => named[id]!)) : 'none') : afloat.craft;
  const ashore = isOut || STILL.test(craft) ? [] : onLand;
  const crew = rest.filter(one => !ashore.includes(one) && !far.includes(one));
  const ids = (all: readonly Member[]) => all.flatMap(one => one.ids);

  const found = events.flatMap(event =>
    event.isNot || event.by.some(id => WORDS.test(named[id]!.noun))
      ? []
      : [{ event, done: doneIn(event, told, company, vessel) }],
  );
  const known = found.filter((one): one is { event: Event; done: Found } => one.done !== undefined);
  // What a wish ends in is what it is for.
  if (found.length && (!found.at(-1)!.done || known.length * 2 < found.length)) return undefined;
  // Whoever only rides a wave does so before a wall of water.
  if (craft === 'surfboard' && known.every(({ done }) => done.play === 'go')) return undefined;
  if (!crew.length && !swimmers.length && !known.some(({ done }) => FATES.test(done.play))) return undefined;
  if (!found.length && !crew.some(one => fromWhere(one).some(({ id }) => id === vessel?.id))) return undefined;

  const boat = vessel ? members[vessel.id]!.ids.slice(0, 1) : [];
  const things = known.flatMap(({ event: { what, by, where } }) =>
    [...what, ...by, ...where.map(({ id }) => id)].flatMap(id =>
      members[id]!.isAlive || id === vessel?.id
        ? []
        : [members[id]!, meantBy(members[id]!, members)].flatMap(one => one.ids.slice(0, 1)),
    ),
  );
  const there = [
    ...new Set([
      ...ids(crew).slice(0, 6),
      ...ids(swimmers).slice(0, 5),
      ...ids(ashore).slice(0, 6),
      ...ids(far).slice(0, 2),
      ...things,
      ...boat,
    ]),
  ];
  const link = (of: readonly number[]) => of.map(id => there.indexOf(id)).filter(id => id >= 0);
  const linked = (of: readonly number[]) => link(of.flatMap(id => members[id]?.ids ?? []));
  const turns = fittedTogether(
    known.map(({ event, done }) => {
      const aims = [...event.what, ...event.where.filter(({ how }) => AIMS.test(how)).map(({ id }) => id)];
      const thing = aims.find(id => id !== vessel?.id && (!members[id]!.isAlive || done.play === 'catch'));
      const isFallen = done.play === 'fall' && event.by.length > 0 && event.by.every(id => !members[id]!.isAlive);
      // A canoe argues as little as it sleeps: whoever is in it does.
      const doers =
        HUMAN.test(done.play) && event.by.every(id => id === vessel?.id) ? link(ids(crew)) : linked(event.by);
      return {
        ...done,
        ...(isFallen && { play: 'drop' as const }),
        by: isFallen ? [] : doers,
        to: linked(
          [...event.what, ...event.to, ...event.where.map(({ id }) => id)].filter(id => members[id]!.isAlive),
        ).filter(id => !doers.includes(id)),
        what: isFallen ? doers[0] : thing === undefined ? undefined : link(meantBy(members[thing]!, members).ids)[0],
      };
    }),
  );
  const isWithFalls = named.some(({ noun }) => noun === 'waterfall') && !STILL.test(craft);
  if (isWithFalls && !turns.some(({ play }) => play === 'plunge')) turns.push({ play: 'plunge', by: [], to: [] });
  // "A shark behind a surfer": nobody says that it swims.
  const idle = link(ids(swimmers)).filter(id => !turns.some(({ by, to, what }) => [...by, ...to, what].includes(id)));
  const around: Turn[] = idle.length ? [{ play: 'swim', by: idle, to: [], from: 0, till: 1 }] : [];
  const voyage: Voyage = {
    craft,
    vessel: link(boat)[0],
    crew: link(ids(crew).slice(0, 6)),
    swimmers: link(ids(swimmers)),
    ashore: link(ids(ashore)),
    offing: isOut ? link(boat)[0] : undefined,
    far: link(ids(far)),
    hasLight: named.some(({ noun }) => noun === 'lighthouse'),
    turns: [...around, ...timed(turns)],
    isStormy: /\b(?:\w*storm\w*|tempest|huge waves|rough sea|hurricane)\b/i.test(text),
    isAflame: vessel?.bonds.some(({ how, id }) => how === 'on' && /^(?:fire|flames?)$/.test(named[id]!.noun)),
    shown: known.map(({ event }) => event.told),
    has: named.filter(one => one.id === vessel?.id || isPartOf(craft, one) || WORDS.test(one.noun)).map(({ id }) => id),
  };
  return {
    ...placed(onWater(wheres.main, afloat, text)),
    cast: there.map(id => ({
      ...cast[id]!,
      mount: undefined,
      part: { ...cast[id]!.part, heldBy: undefined, on: undefined },
    })),
    before: [],
    after: [],
    voyage,
  };
}
const HUMAN = /^(?:argue|sleep|wake|pose|feel|look|kiss|hug|kneel|fish)$/;
const AIMS = /^(?:for|into|over|about|against|at|towards?|on)$/;

/** "Pulls at his line, and it's a boot." */
const meantBy = (one: Member, members: readonly Member[]) =>
  members[one.named.bonds.find(({ how }) => how === 'is')?.id ?? -1] ?? one;

function doneIn(event: Event, { named }: Told, { members }: Company, vessel?: Named) {
  const { by, what, to, where, particle = '', told } = event;
  const of = (ids: readonly number[]) => ids.map(id => members[id]!);
  const doers = of(by);
  const isWet = ({ id }: { id: number }) =>
    WATER.test(named[id]!.noun) || id === vessel?.id || craftOf(named[id]!) !== undefined;
  const falls = named.some(({ noun }) => noun === 'waterfall');
  return deedOf({
    event,
    isSwimmer: doers.length > 0 && doers.every(isSwimmer),
    isPerson: doers.some(one => (one.isAlive || one.named.id === vessel?.id) && !isSwimmer(one)),
    isBoat: doers.length > 0 && by.every(id => id === vessel?.id),
    isNobody: !doers.length,
    isWave: doers.some(one => /^(?:wave|tsunami|flood|tidal wave|breaker)$/.test(one.named.noun)),
    isLight: doers.some(one => LIGHT.test(one.named.noun)),
    isToSomebody: of([...what, ...to]).some(one => one.isAlive),
    isToThing: of(what).some(one => !one.isAlive && one.named.id !== vessel?.id),
    isAimed: where.some(
      ({ how, id }) => /^(?:for|into|against|on|towards?|to)$/.test(how) && OBSTACLES.test(named[id]!.noun),
    ),
    isOverboard:
      /\boverboard\b/i.test(told) ||
      where.some(one => /^(?:into|in|off|out of|over|from|onto|to)$/.test(one.how) && isWet(one)) ||
      (/^(?:in|off|over|out)$/.test(particle) && !where.length),
    isOverFalls:
      falls &&
      where.some(({ how, id }) => /^(?:over|down|off|into|towards?)$/.test(how) && named[id]!.noun === 'waterfall'),
  });
}

const OBSTACLES = /^(?:rocks?|iceberg|reef|pier|bridge|cliffs?|ice|ship|boat|lighthouse|island)$/;

/** Nobody sees a boat from her own deck, or in a street. */
const DRY =
  /\b(?:deck|ship|boat|under water|town|street|room|hall|kitchen|house|lighthouse|pool|outside|hill|nowhere|cliff|beach|shore|pier|waterfall|falls)\b/;
const QUIET = /^(?:rowboat|canoe|raft)$/;
function onWater(where: Place, { craft }: Afloat, text: string): Place {
  const place = where.place ?? '';
  const usual =
    craft === 'basket'
      ? 'mountains'
      : /\b(?:river|stream|rapids)\b/i.test(text)
        ? 'river'
        : QUIET.test(craft)
          ? 'lake'
          : 'sea';
  const isDry = !place || !where.isNamed || DRY.test(place);
  const isSea = /\b(?:sea|ocean|overboard|cliff|beach|coast|lighthouse)\b/i.test(text);
  return {
    ...where,
    place: isDry ? (isSea ? 'sea' : usual) : place,
    told: isDry ? '' : where.told,
    company: isDry ? ['boat'] : [...where.company, 'boat'],
  };
}
