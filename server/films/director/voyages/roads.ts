/*
 * Makes a take about one vehicle on land, in the air or just landing, and the people in or around
 * it. overlandIn picks the vessel, works out who is aboard, and has deedOf read the events in the
 * order they are told, because a saucer or balloon that has landed changes what later events may
 * mean. One event that can't be played gives up the whole take. What is left becomes turns, whose
 * figures are positions in one common cast list, and these get their times last. Where nobody is
 * found aboard, a driver is made up, and where no fitting place is known, the craft chooses one.
 */
import type { Event, Named, Told } from '../../../../models/language/grammar/told';
import type { Take } from '../../takes/take';
import type { Craft, Turn, Voyage } from '../../takes/voyages/voyage';
import type { Company, Member } from '../cast';
import { isIndoors } from '../places';
import type { Place, Wheres } from '../where';
import { type Found, mannerOf } from './deeds';
import { driver } from './nobody';
import { linksInto, unmounted, voyageTake } from './taking';
import { timed } from './timing';

/** Whoever is in a car, and whatever lands: seen with those who are in it, or come out of it. */

const CRAFTS: readonly (readonly [RegExp, Craft])[] = [
  [/\b(?:toy|model|police|remote|ice[- ]?cream)\b/, 'none'],
  [/\b(?:tractors?|combine harvesters?)\b/, 'tractor'],
  [/\bfire ?(?:engines?|trucks?)\b/, 'fireengine'],
  [/\b(?:rac(?:ing|e) ?cars?|formula (?:1|one) cars?|go-?karts?|karts?)\b/, 'racer'],
  [/\b(?:trucks?|lorry|lorries)\b/, 'truck'],
  [/\b(?:fire|racing|race)\b/, 'none'],
  [/\b(?:convertibles?|cabriolets?|roadsters?|open car|mustang|cadillac)\b/, 'convertible'],
  [/\b(?:jeeps?|land ?rovers?|off-?roaders?|safari (?:car|truck)|buggy|buggies|pick-?ups?)\b/, 'jeep'],
  [/\b(?:school bus|bus|buses|coach|minibus|camper(?: ?van)?|vans?|caravans?|motor ?homes?|rv)\b/, 'bus'],
  [/\b(?:cars?|taxis?|cabs?|limousines?|limos?|beetle|sedan|station wagon|hatchback)\b/, 'car'],
  [/\bair ?balloons?$/, 'basket'],
  [/\brockets?\b/, 'rocket'],
  [/\b(?:paper|toy|jet|passenger) ?(?:air)?planes?\b/, 'none'],
  [/\b(?:bi|air|aero)?planes?\b/, 'plane'],
  [/\b(?:ufos?|flying saucers?|spaceships?|space ships?|alien ships?|spacecraft|starships?)\b/, 'saucer'],
];
/**
 * Unlike its namesake for boats, this takes no persons or animals and puts the noun into the same
 * string as the rest. The order of the table counts: "fire truck" and "racing car" find their own
 * rows before the bare "fire" or "race" gives 'none', while "police car" is stopped by the first
 * row.
 */
const craftOf = ({ name, noun, qualities, kind, told }: Named): Craft | undefined => {
  if (!/^(?:thing|place)$/.test(kind)) return undefined;
  const words = [...qualities, name, noun].join(' ').toLowerCase();
  // Reads the words as told, before the table, so a hot air balloon wins even over the rows that
  // give 'none'.
  if (/\b(?:hot )?air ?balloon/i.test(told)) return 'basket';
  const craft = CRAFTS.find(([word]) => word.test(words))?.[1];
  return craft === 'none' ? undefined : craft;
};

const GOES = /^(?:fly|park|start|drive|race|speed|go|ride|cruise|roll|travel|come|pass|head|hurry|rush|leave|wind)$/;
const LANDS = /^(?:land|descend|touch|arrive|come|appear|settle|hover)$/;
const CHASES = /^(?:chase|follow|hunt|pursue|attack|run)$/;
const EXITS = /^(?:get|step|walk|climb|come|emerge|jump|hop|crawl|appear|exit|roll|waddle|run|fall|pop|peek|look)$/;
const FLEES = /^(?:run|flee|escape|scatter|hide|fly|gallop|bolt)$/;
const PLUNGES = /^(?:drive|fall|crash|roll|plunge|go|race|skid|slide|fly|end|land|steer|ride|park)$/;
/**
 * Pier, dock and bridge belong here because "drives off the pier" ends in the water as well.
 */
const DEEP = /^(?:lake|river|sea|ocean|water|(?:swimming )?pool|pond|canal|harbou?r|pier|dock|bridge)$/;
const TRICKS = /^(?:wheelie|stunt|trick|donut|doughnut|drift|flip)$/;
const FARMS = /^(?:plough|plow|till|harvest|mow|farm|work)$/;
const DOORS = /^(?:door|hatch|ramp|gate|trapdoor)$/;
const OUT = /^(?:out|off|down)$/;

const RIDES = /^(?:drive|go|ride|travel|race|cruise|speed|roll)$/;
const INSIDE = /^(?:sing|laugh|sleep|snore|argue|quarrel|fight|scream|cheer|dance|kiss|talk|party|hug)$/;
/**
 * Only these two get the plays 'land', 'exit' and 'flee'. Planes and rockets don't count, so a
 * plane that lands finds no play and the scene is given up.
 */
const isFromAbove = (craft: Craft) => craft === 'saucer' || craft === 'basket';

/**
 * Put together anew for each event, since isOpen may change from one to the next while the rest
 * stays.
 */
interface Known {
  told: Told;
  company: Company;
  crew: readonly Member[];
  vessel: Named;
  craft: Craft;
  /** Something has landed, or its door is open. */
  isOpen: boolean;
}

/**
 * Reads a single event, first by what the vessel does and then by what the living do. The first
 * rule that fits wins, and undefined makes overlandIn drop the whole scene, so a new verb here
 * also decides which scenes are taken at all.
 */
function deedOf(
  event: Event,
  { told: { named }, company: { members }, crew, vessel, craft, isOpen }: Known,
): Found | undefined {
  const { verb, particle = '', by, what, where } = event;
  // The check of the length is needed: every() is true for an empty list, and an event without a
  // doer would pass as the vessel's own.
  const isBoat = by.length > 0 && by.every(id => id === vessel.id);
  const isOut =
    OUT.test(particle) ||
    where.some(
      ({ how, id }) => /^(?:out of|from|off|of)$/.test(how) && (id === vessel.id || DOORS.test(named[id]!.noun)),
    );
  // Whatever is about a door ends here. A saucer can unlock, but a car door that opens gives
  // undefined and with it refuses the scene.
  if (
    by.some(id => DOORS.test(named[id]!.noun)) ||
    (isBoat && verb === 'open') ||
    (verb === 'open' && what.some(id => DOORS.test(named[id]!.noun)))
  )
    return /^(?:open|slide|swing|lower|drop|fall)$/.test(verb) && craft === 'saucer' ? { play: 'unlock' } : undefined;
  // Has to stand before the rules for going, which turn down "into" and "off" for a vessel. It
  // also covers whoever drives it: for "drives his car into the lake" the car is in `what`, and
  // the play is 'ditch'.
  const isIntoWater =
    PLUNGES.test(verb) && where.some(({ how, id }) => /^(?:into|in|off)$/.test(how) && DEEP.test(named[id]!.noun));
  if (isIntoWater && (isBoat || what.includes(vessel.id)) && !isFromAbove(craft)) return { play: 'ditch' };
  // A rocket can do nothing but lift off. Any other event beside it, even a wave from the crew,
  // refuses the scene.
  if (craft === 'rocket')
    return isBoat && /^(?:take|launch|lift|start|blast|fly|leave|go|shoot|rise|soar)$/.test(verb)
      ? { play: 'liftoff' }
      : undefined;
  // Wheels stay on the road.
  if (isBoat && verb === 'fly' && !/^(?:plane|basket|saucer)$/.test(craft)) return undefined;
  // The vessel's own deeds are settled in this block and never reach the rules for people.
  if (isBoat) {
    if (isFromAbove(craft)) return LANDS.test(verb) ? { play: 'land' } : undefined;
    if (/^(?:break|die|stall|smoke|steam)$/.test(verb)) return { play: 'breakdown' };
    // A ride must stay a ride: "into", "off", "over" and "against" are refused, and so is going
    // through a thing. Through a desert is fine if that is a place, through a wall is not.
    return GOES.test(verb) &&
      !where.some(
        ({ how, id }) => /^(?:into|off|over|against)$/.test(how) || (how === 'through' && named[id]!.kind === 'thing'),
      ) &&
      !/^(?:away|off|up|over)$/.test(particle)
      ? { play: 'go' }
      : undefined;
  }
  // All doers must be alive, and an event without a doer is refused here as well.
  const alive = by.length > 0 && by.every(id => members[id]!.isAlive);
  if (!alive) return undefined;
  // "One of them" is in it, too.
  const inside = new Set(crew.flatMap(({ ids }) => ids));
  // Somebody is in it when all their figures are aboard. The second half is for a part of a group:
  // it must belong to a crew member and share that member's noun.
  const isIn = by.every(
    id =>
      (members[id]!.ids.length > 0 && members[id]!.ids.every(one => inside.has(one))) ||
      crew.some(one => one.named.id === named[id]!.of && one.named.noun === named[id]!.noun),
  );
  // The vessel has to be what they are after: "runs after the bus" is a chase, while "runs away"
  // goes on and can become 'flee' when a saucer is there.
  if (
    CHASES.test(verb) &&
    (what.includes(vessel.id) || where.some(({ how, id }) => how === 'after' && id === vessel.id))
  )
    return { play: 'chase' };
  if (/^(?:pull|tow|drag|haul|push)$/.test(verb) && what.includes(vessel.id)) return { play: 'tow' };
  // Tried before fleeing, since verbs such as "run" are in both lists; the way out of the vessel
  // decides for 'exit'.
  if (EXITS.test(verb) && isOut && isFromAbove(craft)) return { play: 'exit' };
  if (
    FLEES.test(verb) &&
    (/^(?:away|off)$/.test(particle) || /^(?:flee|scatter|escape)$/.test(verb)) &&
    isFromAbove(craft)
  )
    return { play: 'flee' };
  const does = (word: RegExp) => what.some(id => word.test(named[id]!.noun));
  if (isIn && does(TRICKS)) return { play: 'wheelie' };
  // "Gives a ride to a ghost", "picks up a bride"
  if (isIn && (does(/^(?:ride|lift)$/) || (verb === 'pick' && particle === 'up'))) return { play: 'go' };
  if (
    GOES.test(verb) &&
    (isIn || what.includes(vessel.id)) &&
    !where.some(
      ({ how, id }) => /^(?:into|off|over|through)$/.test(how) && !/^(?:place|weather)$/.test(named[id]!.kind),
    )
  )
    return { play: 'go' };
  if (isIn && craft === 'tractor' && FARMS.test(verb)) return { play: 'go' };
  if (what.includes(vessel.id) && /^(?:drive|ride|steer|fly|pilot|park|start)$/.test(verb)) return { play: 'go' };
  const manner = mannerOf(verb);
  // "Waves at the car" or "stands beside the car" happens outside, so it is no manner of somebody
  // in it, even if they are aboard otherwise.
  if (where.some(({ how, id }) => id === vessel.id && !/^(?:in|on|inside|from)$/.test(how))) return undefined;
  // Somebody who isn't aboard may have manners only once isOpen is true, that is, after a landing,
  // an opened door or somebody's coming out.
  return manner && (isIn || isOpen) ? manner : undefined;
}

/**
 * Where somebody is by their own bonds counts as much as where their events put them. "From"
 * counts too: whoever climbs from a car was in it. Driving or flying the vessel is enough without
 * any word of place.
 */
const isAboard = ({ named: { id, bonds } }: Member, vessel: Named, events: readonly Event[]) =>
  [...bonds, ...events.filter(({ by }) => by.includes(id)).flatMap(({ where }) => where)].some(
    bond => bond.id === vessel.id && /^(?:in|on|inside|aboard|with|like|from)$/.test(bond.how),
  ) ||
  events.some(
    ({ by, what, verb }) =>
      by.includes(id) && what.includes(vessel.id) && /^(?:drive|ride|steer|race|fly|pilot|park|start)$/.test(verb),
  );

export function overlandIn(told: Told, company: Company, wheres: Wheres): Take | undefined {
  const { named, events } = told;
  const { members, cast } = company;
  // One is inside a taxi, and sees it from there, unless somebody comes along.
  const isShared = events.some(
    ({ verb, particle, what }) =>
      what.some(id => /^(?:ride|lift)$/.test(named[id]!.noun)) || (verb === 'pick' && particle === 'up'),
  );
  // The first fitting one in the order of naming becomes the vessel. One that is understood as a
  // place counts only if a ride is given or somebody is picked up.
  const vessel = named.find(one => craftOf(one) && (one.kind === 'thing' || isShared));
  const craft = vessel && craftOf(vessel);
  if (!vessel || !craft) return undefined;
  const living = members.filter(one => one.ids.length && one.isAlive && !one.isBorrowed && one.named.id !== vessel.id);
  // Cuts the crew that is shown: of ten children in a bus six are seen. The others don't turn up
  // beside it, because they still count as being inside.
  const seats = craft === 'bus' ? 6 : craft === 'jeep' ? 3 : craft === 'rocket' ? 1 : 2;
  // "A school bus drives through the desert, the kids are singing": in the bus.
  const isRide =
    !events.some(({ by, what, where }) => [...by, ...what, ...where.map(one => one.id)].includes(vessel.id)) ||
    events.some(({ verb, by }) => by.includes(vessel.id) && RIDES.test(verb));
  // "A rocket with my teacher in it", "a bus full of nuns"
  const holds = ({ named: { id } }: Member) =>
    [...vessel.bonds, ...events.filter(({ by }) => by.includes(vessel.id)).flatMap(({ where }) => where)].some(
      bond => bond.id === id && /^(?:of|with|in|full of)$/.test(bond.how),
    );
  const rides = ({ named: { id } }: Member) =>
    events.some(
      ({ verb, particle, what, to, where }) =>
        ((to.includes(id) || where.some(one => one.how === 'to' && one.id === id)) &&
          what.some(one => /^(?:ride|lift)$/.test(named[one]!.noun))) ||
        (what.includes(id) && verb === 'pick' && particle === 'up'),
    );
  // Only for doings without a word of place. Whoever sings in the kitchen isn't drawn into the bus
  // by this.
  const sings = ({ named: { id } }: Member) =>
    isRide && events.some(({ verb, by, where }) => by.includes(id) && !where.length && INSIDE.test(verb));
  // "My brother's car": he is in it.
  const crew =
    craft === 'saucer'
      ? []
      : living.filter(
          one =>
            isAboard(one, vessel, events) ||
            holds(one) ||
            rides(one) ||
            sings(one) ||
            (one.named.id === vessel.of && events.some(({ by }) => by.includes(vessel.id))),
        );
  // Carried from event to event and never set back. "It lands, and an alien waves" works; if the
  // alien waves first, the door is still shut, deedOf gives undefined, and the take is given up.
  let isOpen = false;
  const found = events.flatMap(event => {
    // A denied event is left out and doesn't count as one that can't be played. If all events are
    // denied, nothing is found and the take is refused below.
    if (event.isNot) return [];
    const done = deedOf(event, { told, company, crew, vessel, craft, isOpen });
    isOpen ||= /^(?:land|unlock|exit)$/.test(done?.play ?? '');
    return [{ event, done }];
  });
  // All of it, or it is filmed elsewhere: cars do much that is no ride.
  if (!found.length || found.some(({ done }) => !done)) return undefined;
  // The cast holds only because of the check just before it, which has turned away each list with
  // a missing deed.
  const known = found as readonly { event: Event; done: Found }[];
  // Nobody else is in the picture of a ride.
  const busy = new Set(known.flatMap(({ event }) => [...event.by, ...event.what, ...event.to]));
  const inside = new Set(crew.flatMap(({ ids }) => ids));
  // Those outside are shown only if an event has them as doer or target; being mentioned in a
  // place is not enough.
  const others = living.filter(one => !one.ids.some(id => inside.has(id)) && busy.has(one.named.id));
  // A saucer or balloon must land or let somebody out. If people merely chase it or flee, there is
  // no take from here.
  if (isFromAbove(craft) && !known.some(({ done }) => done.play === 'land' || done.play === 'exit')) return undefined;

  const own = crew.flatMap(({ ids }) => ids).slice(0, seats);
  const boat = members[vessel.id]!.ids.slice(0, 1);
  // The order of this list gives the figures their numbers: crew first, then up to five of each
  // other member, then the vessel. The Set keeps a figure that is in two groups from appearing
  // twice.
  const there = [...new Set([...own, ...others.flatMap(({ ids }) => ids.slice(0, 5)), ...boat])];
  // link takes ids of the cast, linked takes ids of named things, as events hold them. Both are
  // plain numbers, so the compiler won't notice if they are mixed up.
  const { link, linked } = linksInto(there, members);
  const isEmpty = !own.length && craft !== 'saucer';
  // These turns have no times yet; timed adds them when the voyage is built, after a missing exit
  // has been put in.
  const turns = known.map(
    ({ event, done }): Omit<Turn, 'from' | 'till'> => ({
      ...done,
      by: linked(event.by),
      to: linked([...event.what, ...event.to]),
    }),
  );
  // Whoever waves there has come out of it.
  const first = turns.findIndex(({ play, by }) => MANNERS.test(play) && by.length > 0);
  // If a saucer lands and an alien waves, land and pose become land, exit and pose, with the same
  // figures in the last two. An exit that is told anywhere in the scene prevents this.
  if (craft === 'saucer' && first >= 0 && !turns.some(({ play }) => play === 'exit'))
    turns.splice(first, 0, { play: 'exit', by: turns[first]!.by, to: [] });
  const voyage: Voyage = {
    craft,
    vessel: link(boat)[0],
    crew: isEmpty ? [there.length] : link(own),
    isTaxi: /^(?:taxi|cab)$/.test(vessel.noun),
    swimmers: [],
    ashore: [],
    far: [],
    turns: timed(turns),
    shown: known.map(({ event }) => event.told),
    has: named.filter(({ id, noun }) => id === vessel.id || DOORS.test(noun) || TRICKS.test(noun)).map(({ id }) => id),
  };
  // Must stay the last entry of the cast list, and unmounted has to give one figure for each id,
  // or the crew's number would point to somebody else.
  const nobody = isEmpty ? [driver(wheres.main.seed)] : [];
  // A named outdoor place from any event comes before the main one. If the result doesn't suit the
  // craft, a saucer, balloon or rocket gets a meadow, a plane mountains, and the rest a road. A
  // plane keeps its place only if somebody named it.
  return voyageTake(onLand(placeOf(events, wheres), craft), [...unmounted(there, cast), ...nobody], voyage);
}

/** "A spaceship lands in our garden": there, and not where a grandmother is by herself. */
const placeOf = (events: readonly Event[], wheres: Wheres) =>
  events.map(event => wheres.of(event)).find(one => one.isNamed && one.place && !isIndoors(one.place)) ?? wheres.main;

/**
 * Tests plays, not verbs. Of those that mannerOf can give, kneel, sleep, wake and stand are not
 * here, so they bring about no added exit.
 */
const MANNERS = /^(?:pose|feel|look|argue|kiss|hug)$/;

/** Nobody says where: then it is a road, or a field. */
const onLand = (where: Place, craft: Craft): Place =>
  where.place &&
  !isIndoors(where.place) &&
  !(craft === 'rocket' && /space/.test(where.place)) &&
  !(craft === 'plane' && !where.isNamed)
    ? where
    : {
        ...where,
        place: isFromAbove(craft) || craft === 'rocket' ? 'meadow' : craft === 'plane' ? 'mountains' : 'road',
        told: '',
        company: [],
      };
