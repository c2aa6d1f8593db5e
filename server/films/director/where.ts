import { hashOf } from '../../../models/artist/reading';
import type { Bond, Event, Named, Told } from '../../../models/language/grammar/told';
import { eraOf } from '../people/eras';
import type { Where } from '../sets/set';
import { thingFor } from '../takes/things';
import { hauntsOf } from './haunts';
import { isOf } from './kinds';
import { besideIn, calledIn, hasSet, isIndoors } from './places';
import { hourIn, inTime, moodsIn, weatherIn } from './when';

/** Where each thing happens, when, and in what weather. */
export interface Place extends Where {
  /** The wish says so. */
  isNamed: boolean;
  /** Who is named as that. */
  id?: number;
}

/** These are a part of a place that says more: "the roof of a bus". */
const PARTS =
  /^(?:roof|rooftop|deck|steps?|stairs|staircase|door|doorway|porch|corner|end|edge|top|bottom|middle|side|wall|gate|gates|entrance|floor|yard|back|front|foot|bank|shore|edge|balcony|corridor|lobby|hall|room|window)$/;
/** Whoever comes out of there is seen before it. */
const OUT = /^(?:out of|out|from|outside|in front of|before|away from)$/;
const PASSED = /^(?:towards?|behind|past|beyond|from|of)$/;

/** Whoever is at the end of a pier sees all of it. */
const SPOTS =
  /^(?:corner|end|edge|top|bottom|middle|side|door|doorway|entrance|back|front|foot|wall|gates?|floor|window)$/;

/** These are before the house. */
const OUTER = /^(?:steps?|porch|gates?|yard|doorstep|driveway)$/;

const SHIPS =
  /^(?:ship|boat|vessel|warship|freighter|ferry|destroyer|trawler|submarine|spaceship|starship|spacecraft|cruiser|liner|steamer|yacht)$/;
const SEATS = /^(?:pilot|co-?pilot|cockpit)(?:'s)? seat$/;
const nameOf = ({ name: plain, noun, of, qualities }: Named, told: Told): string => {
  // A haunted house is no house like others.
  const name = [...qualities, plain].join(' ');
  if (SEATS.test(name)) return 'cockpit';
  const whole = of === undefined ? undefined : told.named[of];
  if (whole && /^(?:edge|top|roof|ledge)$/.test(noun) && /^(?:skyscraper|building|tower|house|block)$/.test(whole.noun))
    return 'rooftop';
  // That is where a captain stands, and no way over a river.
  if (noun === 'bridge' && SHIPS.test(whole?.noun ?? plain.split(' ').at(-2) ?? ''))
    return /^(?:space|star)/.test(whole?.noun ?? plain) ? 'spaceship' : 'ship deck';
  if (whole && OUTER.test(noun) && BUILT.test(whole.noun)) return `outside a ${nameOf(whole, told)}`;
  const built = plain.split(' ').at(-2) ?? '';
  if (OUTER.test(noun) && BUILT.test(built)) return `outside a ${built}`;
  if (!whole || whole.kind === 'person' || !PARTS.test(noun))
    return SPOTS.test(noun) ? name.replace(/ \S+$/, '') : name;
  return SPOTS.test(noun) ? nameOf(whole, told) : `${whole.name} ${name}`;
};
/** Nobody can be there, or nobody knows what that looks like. */
const VAGUE =
  /^(?:moment|bit|pipe|lap|hose|pocket|pot|sails?|gutter|drain|seat|row|back row|scene|side|end|inside|outside|ground|front|back|top|bottom|middle|distance|frame|frost|fingertip|track|drawer|progress bar|harvest|battle|war|air|line|way|time|home|background|edge|corner|place|world|left|right|floor|wall|door|sky|view|cockpit view)$/;
const isPlace = ({ kind, noun, name, of }: Named) =>
  kind === 'place' &&
  (of === undefined
    ? !VAGUE.test(name) && !(VAGUE.test(noun) && name === noun)
    : EDGES.test(noun) || !VAGUE.test(name));
/** "The edge of a roof" is there, and "the front of a shirt" nowhere. */
const EDGES = /^(?:edge|top|middle|end|side|bottom|corner)$/;

/** Nobody says that of a street. */
const LOST = /\b(?:in|through|into|across) the (?:deep |fresh |thick )?snow\b/i;

interface Spot {
  place: Named;
  isOutside: boolean;
  /** They are only near it: "above the roofs". */
  isPassed?: boolean;
  /** It is only looked at. */
  isSeen?: boolean;
}

const LOOKS = /^(?:look|stare|gaze|glance|point|wave|shout|aim|laugh)$/;

/** "Looks at the sea from a balcony": on the balcony. */
const isOnlyNear = (how: string, verb: string) => (LOOKS.test(verb) ? how === 'at' : PASSED.test(how));

/** Where an event says that it happens. */
function spotIn({ verb, where, by, what }: Event, told: Told): Spot | undefined {
  const bonds = [...where, ...[...by, ...what].flatMap(id => told.named[id]?.bonds ?? [])];
  const isOnFoot =
    by.some(id => told.named[id]!.kind === 'person') && /^(?:run|walk|go|step|jump|wade|rush)$/.test(verb);
  const worth = ({ how, id }: Bond) =>
    Number(hasSet(nameOf(told.named[id]!, told))) * 2 - Number(isOnlyNear(how, verb)) - (how === 'through' ? 0.5 : 0);
  // A boxer's corner is in a ring, and no street.
  const isOwn = ({ of }: Named) => of !== undefined && told.named[of]!.kind === 'person';
  const found = bonds
    .filter(({ id }) => isPlace(told.named[id]!) && !(EDGES.test(told.named[id]!.noun) && isOwn(told.named[id]!)))
    .toSorted((a, b) => worth(b) - worth(a))[0];
  return (
    found && {
      // Whoever runs into the sea comes from the beach.
      place:
        isOnFoot && found.how === 'into' && /^(?:sea|ocean|water|waves)$/.test(told.named[found.id]!.noun)
          ? { ...told.named[found.id]!, noun: 'beach', name: 'beach' }
          : told.named[found.id]!,
      isOutside: OUT.test(found.how) && !LOOKS.test(verb),
      isPassed: isOnlyNear(found.how, verb),
    }
  );
}

const INDOORS =
  /^(?:tavern|inn|pub|bar|house|cottage|hut|cabin|shop|bakery|church|castle|palace|school|bank|hospital|museum|hotel|station|temple|barn|restaurant|cafe|library|theatre|cathedral|tower|tomb|manor|mansion|building|prison|factory|bookshop|supermarket)$/;

export interface Wheres {
  main: Place;
  of: (event?: Event) => Place;
  /** Of what is only to be seen, if that is a place. */
  at: (ids: readonly number[]) => Place | undefined;
}

/** A place for each event, and one for what is only to be seen. */
export function wheresIn(told: Told, text: string): Wheres {
  const seed = hashOf(text) % 997;
  const hour = hourIn(text);
  const weather = weatherIn(text);
  const isMoonlit = /\b(?:full moon|moonlight|moonlit|(?:the|bright|big|pale) moon)\b/i.test(text);
  const company = told.named.filter(({ kind }) => /^(?:person|animal|thing)$/.test(kind)).map(({ name }) => name);
  const spots = new Map<Event, Spot | undefined>();
  // "There is a forest inside" the wardrobe: they aren't in it yet.
  const isBeyond = (words: string) => told.events.length > 0 && /\b(?:inside|in it|behind it|in there)\b/i.test(words);
  const seen = told.sights.flatMap(one => (isBeyond(one.told) ? [] : one.ids.map(id => told.named[id]!))).find(isPlace);
  // Before anybody goes elsewhere they are where the first place is that is named at all.
  let now: Spot | undefined = seen && { place: seen, isOutside: false, isSeen: !isEntered(seen, told) };
  const isKnown = (spot?: Spot) => spot !== undefined && hasSet(nameOf(spot.place, told));
  for (const event of told.events) {
    const next = spotIn(event, told);
    // "Trees grow through the roof": of the mall in which the deer are.
    const isPart =
      next && PARTS.test(next.place.noun) && next.place.of === undefined && next.place.name === next.place.noun;
    if (next && !(isKnown(now) && (!isKnown(next) || next.isPassed || isPart))) now = next;
    spots.set(event, now);
  }
  const known = [...spots.values()].find(Boolean);
  const era = eraOf(text);
  // Whoever is out in the rain is in no room, unless it falls before the window.
  const isInRain =
    weather !== undefined &&
    weather !== 'wind' &&
    !/\b(?:window|windowsill|outside|inside|indoors|bed|while it)\b/i.test(text);
  const { trade, home } = hauntsOf(told.named, told.events, isInRain);
  // Whoever is out in the rain is in a street, and so are people of other times.
  const isOut = told.named.some(({ kind }) => kind === 'person') && (weather !== undefined || era !== 'modern');
  const haunt =
    besideIn(told) ??
    trade ??
    calledIn(told) ??
    home ??
    (isOut ? (LOST.test(text) ? 'snowy forest' : 'street') : undefined);
  // "A castle" that nobody has drawn: then it is at least where its people are.
  const main =
    (seen && { place: seen, isOutside: false, isSeen: !isEntered(seen, told) }) ??
    known ??
    anyPlace(told, one => told.sights.some(sight => sight.ids.includes(one.id) && isBeyond(sight.told)));
  /** Whoever steps out of a tavern is in the street. */
  const isBefore = (spot?: Spot) => spot?.isOutside === true && INDOORS.test(spot.place.noun);
  const plainOf = (spot?: Spot) => {
    if (!spot) return haunt;
    const { place, isSeen, isPassed } = spot;
    if (isBefore(spot)) return place.noun === 'station' && SPACE.test(text) ? 'space' : `street before a ${place.noun}`;
    const name = nameOf(place, told);
    // "A haunted house at night": nobody is in it.
    const isOnlySeen = isSeen && BUILT.test(place.noun) && !isSeenInside(place, told);
    const own = name && isOnlySeen ? `outside a ${name}` : name;
    return own && ((hasSet(own) && !isPassed) || !haunt) ? own : haunt;
  };
  /** No bus stops in a room, and nobody flies in one of which nothing is said. */
  const roomyFor = (plain?: string, event?: Event) => {
    if (!event || plain === undefined || !isIndoors(plain)) return plain;
    if (isLarge(event, told) && !HALLS.test(plain)) return 'street';
    const isAloft = FLIES.test(event.verb) && !event.where.length && event.particle !== 'out';
    return isAloft && plain === haunt ? 'clouds' : plain;
  };
  const whereOf = (spot = main, event?: Event): Place => {
    const plain = plainOf(spot);
    const roomy = roomyFor(plain, event);
    const isAtSea = event !== undefined && DECKS.test(roomy ?? 'sea') && isSailed(event, told);
    const isSnowy =
      plain !== undefined &&
      isIndoors(plain) &&
      plain === haunt &&
      told.events.some(({ what }) => what.some(id => /^snow/.test(told.named[id]!.noun)));
    // Under the trees of a forest nobody sees the moon.
    const isHidden = isMoonlit && plain === haunt && plain === 'forest' && spot === undefined;
    const open = weather === 'snow' ? 'snowfield' : 'hill';
    // No lion's land has snow: who is out in a blizzard is where it lies.
    const isFrozen =
      weather === 'snow' &&
      plain === haunt &&
      spot === undefined &&
      /^(?:savannah|jungle|desert|meadow|hill)$/.test(plain ?? '');
    const place = isHidden || isFrozen ? open : isAtSea ? 'sea' : isSnowy ? 'garden' : roomy && inTime(roomy, era);
    return {
      ...(place && { place }),
      told: [
        spot && (isBefore(spot) ? `the street before ${spot.place.told}` : spot.place.told),
        era !== 'modern' && era,
        ...moodsIn(text),
      ]
        .filter(Boolean)
        .join(', '),
      ...(hour && { hour }),
      ...(weather && { weather }),
      ...(isMoonlit && { isMoonlit }),
      company: isAtSea ? [] : company,
      seed,
      isNamed: spot !== undefined,
      id: spot?.place.id,
    };
  };
  return {
    main: whereOf(),
    of: event => whereOf((event && spots.get(event)) ?? main, event),
    at: ids => {
      // "One lit window in the house on the hill": the house.
      const whole = (one: Named) => (one.kind === 'part' && one.of !== undefined ? told.named[one.of]! : one);
      const place = ids.map(id => whole(told.named[id]!)).find(isPlace);
      return place && whereOf({ place, isOutside: false, isSeen: true });
    },
  };
}

/** There they come and go. */
const HALLS = /\b(?:platform|station|subway|metro|tunnel|garage|hangar|airport|harbou?r|dock|depot)\b/;
/** No bus stops in a classroom, and no tower falls down in one. */
const isLarge = ({ by, what }: Event, { named }: Told) =>
  [...by, ...what].some(id => named[id]!.kind === 'thing' && isBulky(named[id]!.noun));
const isBulky = (noun: string) =>
  (thingFor(noun)?.high ?? 0) >= 1 && isOf(noun, 'vehicle', 'building', 'house', 'public transport', 'ship', 'tower');
const SPACE = /\b(?:astronauts?|cosmonauts?|orbit|spaceships?|space)\b/i;
/** Ships are seen at sea, not on their own decks. */
const DECKS = /\b(?:ship|deck|boat|sea|ocean)$/;
const isSailed = ({ by }: Event, { named }: Told) =>
  by.some(id => named[id]!.kind === 'thing' && isOf(named[id]!.noun, 'ship', 'boat'));
const FLIES = /^(?:fly|soar|glide)$/;

const BUILT =
  /^(?:house|cottage|cabin|castle|palace|church|school|tavern|inn|bank|shop|tower|mansion|manor|hotel|barn|temple|lighthouse|hut|factory|cathedral|farmhouse|block|building|hospital|prison|museum|station)$/;
/** "Cozy coffee shop, a cup, an open book": what is so small is in there, and so is whoever finds it cosy. */
const isSeenInside = ({ qualities }: Named, { named }: Told) =>
  qualities.some(one => /^(?:co[sz]y|warm|candlelit)$/.test(one)) ||
  named.some(({ kind, noun }) => kind === 'thing' && (thingFor(noun)?.high ?? 1) < 0.4 && INDOOR.test(noun));
const INDOOR =
  /^(?:cups?|mugs?|books?|candles?|letters?|glass(?:es)?|plates?|teapots?|teacups?|bottles?|cakes?|coffee|tea)$/;
const isEntered = ({ id }: Named, { events, named }: Told) =>
  [...events.flatMap(({ where }) => where), ...named.flatMap(({ bonds }) => bonds)].some(
    bond => bond.id === id && /^(?:in|inside|into|at|through)$/.test(bond.how),
  ) || events.some(({ by }) => by.some(one => named[one]!.kind === 'person'));

const anyPlace = ({ named }: Told, isBeyond: (one: Named) => boolean): Spot | undefined => {
  const place = named.find(one => isPlace(one) && !isBeyond(one));
  return place && { place, isOutside: false };
};
