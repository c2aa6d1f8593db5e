/*
 * Turns the events of a parsed text into shifts of persons, animals and things for each frame of a
 * video. A table of verbs gives small ways, the only movements in loops and in pictures of the
 * user, and longer journeys for pictures that are drawn for the video. Both are collected by the
 * name of the drawing and then evaluated at the progress of each frame, where a journey replaces a
 * small way of the same name. The exported checks read the same table, so a changed row changes
 * their answers too.
 */
import type { ThingName } from '../../art/things/drawings';
import { thingsThatCanMove, usualPositionOfThing, wingedAnimals } from '../../art/things/thingProperties';
import { canTurnHead } from '../artist/headMovement';
import type { Journey } from '../artist/journeys';
import type { PictureStateInVideo, UnitShift } from '../artist/moments';
import { findDrawingForNoun } from '../artist/reading/wordMeanings';
import type { NamedEntity, ParsedEvent, ParsedText } from '../language/grammar/parsedText';
import { easeInOut, progressWithin, thereAndBack } from './easing';

/**
 * A positive `y` is upwards: rising goes from -0.03 to 0.06, and falling goes from 0.16 to 0.
 * Whatever a way leaves out counts as no shift and a size of 1.
 */
type Place = Omit<UnitShift, 'name'>;
/** `part` is the progress of the movement, from 0 to 1. */
type Way = (part: number, seconds: number) => Partial<Place>;

/**
 * The period has the unit of the first value. Small ways pass seconds, so their rhythm is the same
 * in a short and a long video; journeys pass the progress, so a period of 0.3 gives three and a
 * third swings in a video of any length.
 */
const swing = (seconds: number, period: number) => Math.sin((seconds / period) * 2 * Math.PI);

const DISTANCE =
  /\b(?:away|off)\b|\b(?:into|towards?) the (?:\w+ )?(?:distance|sunset|sunrise|horizon|sun|night|fog|mist|dark\w*)\b/i;
const NEARER = /\b(?:closer|nearer|towards? (?:us|me|you|the (?:camera|viewer)))\b/i;

/** The movement is short, so that nothing leaves the picture or covers what stands beside it. */
function going({ told: text }: ParsedEvent): Way {
  // This is tested before the distance, so a text that matches both comes closer.
  if (NEARER.test(text)) return part => ({ size: 0.85 + 0.25 * part, y: -0.02 * part });
  if (DISTANCE.test(text)) return part => ({ size: 1 - 0.35 * part, x: 0.08 * part, y: 0.04 * part });
  return part => ({ x: -0.05 + 0.1 * part });
}

/** Movement through a picture that was drawn for the video; `part` is the progress of the video. */
type LongWay = (part: number, event: ParsedEvent, name: string) => Journey;

/**
 * Coming nearer takes `away` from 0.8 down to 0, leaving takes it from 0 to 1, and other travel
 * takes `across` from -1 to 1, with 0 halfway through the video.
 */
const travel: LongWay = (part, { told }) =>
  NEARER.test(told) ? { away: 0.8 * (1 - part) } : DISTANCE.test(told) ? { away: part } : { across: 2 * part - 1 };

/**
 * The second alternative needs the verb at the very start, so the text must be tested with the
 * verb put in front of the told words.
 */
const HIGH_UP = /\b(?:sky|skies|clouds?|above|rooftops?)\b|^(?:fly|soar|glide|hover|circle|swoop)\b.* over\b/i;
const travelInAir: LongWay = (part, event, name) => {
  const height = (isInAir(name) ? 0.02 : 0.008) * swing(part, 0.6);
  const way = travel(part, event, name);
  return {
    ...way,
    ...(isOnWater(name) && { turned: 3 * swing(part, 0.43) }),
    ...(HIGH_UP.test(`${event.verb} ${event.told}`) && !way.away ? { up: 0.75 + 2 * height } : { lift: height }),
  };
};

/**
 * Something that arrives stays in the picture: `across` slows down and stops at 0.2 when 85% of
 * the video is over. Halfway there, at 0.425, `easeOut` gives 0.75 and `across` is already -0.1.
 */
const arrive: LongWay = (part, { told }) =>
  OUT_OF_GROUND.test(told)
    ? emerge(part)
    : NEARER.test(told)
      ? { away: 0.8 * (1 - part) }
      : { across: -1 + 1.2 * easeOut(part / 0.85) };

const isInAir = (name: string) =>
  /^(?:sky|space|heaven)$/.test(usualPositionOfThing(name as ThingName)) || wingedAnimals.has(name as ThingName);

const isOnWater = (name: string) => usualPositionOfThing(name as ThingName) === 'water';

const emerge = (part: number): Journey => ({ sunk: 1 - easeOut(part / 0.75) });

/**
 * "Rise" has two meanings here: a ghost or a monster comes out of the ground unless it belongs in
 * the air, and other things lift off. The dust starts at 0.15, before the thing leaves the ground
 * at 0.25.
 */
const takeOff: LongWay = (part, { told, verb }, name) =>
  OUT_OF_GROUND.test(told) || verb === 'emerge' || (verb === 'rise' && !isInAir(name))
    ? emerge(part)
    : {
        up: 1.1 * progressWithin(part, 0.25, 1) ** 2,
        dust: progressWithin(part, 0.15, 0.6),
        ...(/plane$/.test(name) && { across: 2 * part - 1 }),
      };

/** Things in the air come down from above, and those that stand tip over. */
function fall(part: number, { told }: ParsedEvent, name: string): Journey {
  // The empty journey is still stored under the name, so in a drawn video it also keeps the small
  // falling movement from being used.
  if (/\bfall\w* (?:asleep|in love|silent)\b/i.test(told)) return {};
  if (isOnWater(name)) return { sunk: progressWithin(part, 0.7, 1) };
  const isHigh = FROM_ABOVE.test(told) || isInAir(name);
  // Something high falls from the first frame, while something that stands waits until 0.25. Both
  // hit the ground at 0.5, which the bounce and the dust below depend on, so these moments must be
  // changed together.
  const done = progressWithin(part, isHigh ? 0 : 0.25, 0.5);
  const bounce = Math.sin(progressWithin(part, 0.5, 0.62) * Math.PI);
  const dust = progressWithin(part, 0.49, 0.85);
  // At a quarter of the video, a high thing has `done` 0.5 and is still at 0.825. A standing thing
  // tips to 88 degrees and springs back to 82 in the middle of the bounce.
  return isHigh ? { up: 1.1 * (1 - done ** 2) + 0.06 * bounce, dust } : { tipped: 88 * done ** 2.2 - 6 * bounce, dust };
}

function jump(part: number, { told }: ParsedEvent): Journey {
  if (OUT_OF_GROUND.test(told)) {
    // `sunk` reaches 0 as soon as the height passes a third, at about 0.11 of the video, and
    // returns in the same way at the end. The body turns from -40 to 40 degrees meanwhile.
    const height = Math.sin(part * Math.PI);
    return { across: 2 * part - 1, up: 0.6 * height, sunk: Math.max(0, 1 - 3 * height), turned: 80 * part - 40 };
  }
  // Jumping over something is one high leap with its top at 0.5, the middle of the crossing.
  // Otherwise there are five low hops, the first with its top at 0.1.
  const [rise, height] = /\bover\b/i.test(told) ? [progressWithin(part, 0.28, 0.72), 0.6] : [(part * 5) % 1, 0.2];
  return { across: 2 * part - 1, up: height * Math.sin(rise * Math.PI), leap: part };
}

/**
 * `isShownByJourney` compares rows with this very function, so a row that wraps it in another
 * function would count as real movement. `Math.abs` keeps the lift from going below the ground.
 */
const gesture: LongWay = (part, { verb }) => {
  const [angle, height, period] = /^(?:fight|wrestle)$/.test(verb) ? [15, 0.045, 0.21] : [9, 0.02, 0.3];
  return { turned: angle * swing(part, period), lift: height * Math.abs(swing(part, period)) };
};

/** Rises from 0 to 1 between the first two moments, and falls back between the last two. */
const between = (part: number, [rise, up, fall, down]: readonly [number, number, number, number]) =>
  easeInOut(progressWithin(part, rise, up)) - easeInOut(progressWithin(part, fall, down));

/** The animal leans back slowly, and forwards suddenly. */
const sneeze: LongWay = part => ({
  turned: 16 * between(part, [0.47, 0.52, 0.6, 0.78]) - 10 * between(part, [0.14, 0.42, 0.46, 0.5]),
  head: { sneeze: progressWithin(part, 0.49, 0.74) % 1 },
});

/**
 * This scales how far something opens: "opens a crack" ends at 0.35 instead of 1.
 */
const howFar = ({ told }: ParsedEvent) => (/\b(?:a (?:tiny )?(?:crack|bit|little)|slightly)\b/.test(told) ? 0.35 : 1);

const easeOut = (value: number) => 1 - (1 - Math.min(1, value)) ** 2;

const FROM_ABOVE = /\b(?:from|out of) (?:\w+ ){0,2}(?:sky|space|above|heavens?|clouds?|ceiling|trees?)\b/i;
const OUT_OF_GROUND =
  /\b(?:from|out of|through|above) (?:\w+ ){0,3}(?:ground|grave|earth|soil|sand|snow|mud|water|sea|lake|ocean|river|pond|swamp|waves?|hole|ashes)\b|\bto the surface\b/i;
const ROUND = /^(?:rock|ball|football|barrel|wheel|tire|egg|coin|apple|pumpkin|snowball|orange|tomato)$/;

const IGNITES = /^(?:catch|set)$/;

/** Small movements are for pictures that must stay as they are, and for loops. */
const ROWS: readonly (readonly [verbs: RegExp, small?: (event: ParsedEvent) => Way, long?: LongWay])[] = [
  [
    /^(?:go|walk|run|ride|drive|race|speed|gallop|trot|march|travel|rush|hurry|cross|pass|chase|flee|escape|crawl|wander|stroll|cruise|steam|charge|pull|sprint|follow|patrol|skate|ski|cycle|jog|stride|step|leave|depart|carry|drag|haul|creep|sneak|zoom|dash|slither|waddle|head)$/,
    going,
    travel,
  ],
  [
    /^slide$/,
    going,
    (part, event, name) => ({ ...travel(part, event, name), ...(name !== 'person' && { isSliding: true, size: 0.8 }) }),
  ],
  [
    /^roll$/,
    going,
    (part, event, name) => ({ ...travel(part, event, name), turned: ROUND.test(name) ? 540 * part : 0 }),
  ],
  [
    /^(?:sail|float|drift|swim|row|paddle|glide|dive|fly|soar|hover|circle|flutter|flap|swoop)$/,
    event => {
      // The path is chosen once for each event; the bobbing is then added to its `y`, so both
      // "flies away" and "flies closer" keep their own path.
      const way = going(event);
      return (part, seconds) => ({
        ...way(part, seconds),
        y: (way(part, seconds).y ?? 0) + 0.012 * swing(seconds, 2.8),
      });
    },
    travelInAir,
  ],
  [
    /^(?:land|descend|touch)$/,
    () => part => ({ y: 0.06 - 0.09 * part, x: -0.05 * (1 - part) }),
    part => ({ up: 1 - easeInOut(Math.min(1, part / 0.65)), dust: progressWithin(part, 0.5, 0.95) }),
  ],
  [/^(?:rise|launch|lift|ascend|emerge|take|surface)$/, () => part => ({ y: -0.03 + 0.09 * part }), takeOff],
  [/^(?:fall|drop|tumble|plunge|crash|collapse|topple|tip)$/, () => part => ({ y: 0.16 * (1 - part ** 2) }), fall],
  [/^(?:sink)$/, () => part => ({ y: -0.08 * part }), part => ({ sunk: 0.85 * part, turned: 14 * part })],
  [/^(?:jump|hop|leap|bounce|skip|play)$/, () => (_, seconds) => ({ y: 0.05 * Math.abs(swing(seconds, 1.7)) }), jump],
  [
    /^(?:dance|wiggle|sway|rock|swing|wobble)$/,
    () => (_, seconds) => ({ x: 0.016 * swing(seconds, 2.8), y: 0.006 * Math.abs(swing(seconds, 1.4)) }),
    gesture,
  ],
  [/^(?:shake|tremble|shiver|rattle|vibrate|rumble)$/, () => (_, s) => ({ x: 0.006 * swing(s, 0.34) })],
  [/^(?:come|enter|arrive|approach|appear)$/, () => part => ({ x: -0.12 * (1 - part) }), arrive],
  [
    /^(?:grow|swell|inflate|expand)$/,
    () => part => ({ size: 0.75 + 0.3 * part }),
    part => ({ size: 0.2 + 0.8 * part }),
  ],
  [/^(?:shrink|melt|deflate)$/, () => part => ({ size: 1 - 0.3 * part }), part => ({ size: 1 - 0.65 * part })],
  [/^(?:break|shatter|crack|split)$/, undefined, part => ({ broken: progressWithin(part, 0.5, 0.68) })],
  [/^(?:burst|explode|detonate|blow)$/, undefined, part => ({ blast: progressWithin(part, 0.4, 1) })],
  [
    /^(?:eat|peck|drink|dig|sniff|lick|graze|feed|nibble|chew|fight|wrestle|bark|roar|howl|growl|hiss|sing|meow|laugh|cheer)$/,
    undefined,
    gesture,
  ],
  [/^(?:sneeze|cough)$/, undefined, sneeze],
  [/^(?:wink|blink)$/, undefined, part => ({ head: { wink: between(part, [0.4, 0.44, 0.62, 0.66]) } })],
  [/^turn$/, undefined, part => ({ head: { aside: between(part, [0.3, 0.55, 1, 1.1]) } })],
  [IGNITES, undefined, part => ({ isUnlit: part < CATCHES_FIRE })],
  [/^open$/, undefined, (part, event) => ({ opened: howFar(event) * easeInOut(progressWithin(part, 0.25, 0.7)) })],
  [/^(?:close|shut|slam)$/, undefined, part => ({ opened: 1 - easeInOut(progressWithin(part, 0.25, 0.6)) })],
  [/^(?:spin|rotate)$/, undefined, part => ({ turned: 360 * easeInOut(part) })],
];

/** Verbs whose subject is behind their object. */
const FOLLOWS = /^(?:follow|chase|hunt|pursue|stalk)$/;

const RIDDEN = /^(?:bicycle|scooter|motorcycle|skateboard|surfboard|sled|carriage|rowboat|canoe|wheelbarrow)$/;
const PARKED = /^(?:parked|abandoned|wrecked|broken|rusty|burnt|toy|little|tiny)$/;
/** Events whose object falls. In "pushes a cart", it only moves along. */
const OVERTURNS =
  /^(?:(?:knock|tip|topple|overturn)\b|(?:push|kick|throw|bump|nudge|hit|bat|swipe)\b.* (?:off|over|down|from|out)\b)/;
/**
 * The verb is put in front because the pattern is tied to the start. "Push pushes a vase off the
 * shelf" matches, but "push pushes a cart" lacks a word such as "off" and doesn't.
 */
const isOverturning = ({ verb, told }: ParsedEvent) => OVERTURNS.test(`${verb} ${told}`);
const COLLIDES = /^(?:crash|bump|smash|slam|collide|bang|ram|hit)$/;
const BREAKS = /^(?:break|shatter|crack|split|burst|explode|blow)$/;
/** Verbs whose object moves along. */
const TAKES_ALONG = /^(?:chase|follow|pull|lead|herd|tow|hunt|ride|drive|push)$/;

const TAKE_OFF_VERBS = /\b(?:takes? off|lifts? off|rises?|launch\w*|ascends?|emerg\w+)\b/i;

/** Moment at which a thing catches fire. */
export const CATCHES_FIRE = 0.3;

/**
 * Some verbs only count with the right words beside them: "catch" needs "fire" or "alight", "turn"
 * needs a head or a direction, "take" needs "off", and "blow" needs "up". After that, the first
 * row that matches is used.
 */
const rowOf = (event: ParsedEvent) =>
  (IGNITES.test(event.verb) && !/\b(?:fire|alight)\b/.test(event.told)) ||
  (event.verb === 'turn' && !/\b(?:heads?|a?round|to (?:look|face))\b/.test(event.told)) ||
  (event.verb === 'take' && !TAKE_OFF_VERBS.test(event.told)) ||
  (event.verb === 'blow' && event.particle !== 'up')
    ? undefined
    : ROWS.find(([verbs]) => verbs.test(event.verb));

/**
 * Verbs such as "open" or "explode" have a row but no small movement, so the answer for them is
 * no.
 */
export const canShowEventByMoving = (event: ParsedEvent) => !event.isNot && rowOf(event)?.[1] !== undefined;

/** Some persons are drawn as things, such as statues. */
const nameOf = ({ kind, noun, name }: NamedEntity) =>
  /^(?:shooting|falling) star$/.test(name)
    ? 'comet'
    : (findDrawingForNoun(name.replaceAll(' ', '')) ??
      findDrawingForNoun(noun) ??
      (kind === 'person' ? 'person' : noun));

/** Verbs for which a person moves as a whole, because a vehicle carries them or the feet hardly move. */
const CARRIED = /^(?:ride|drive|race|speed|gallop|sail|row|paddle|steer|cycle|dance|sway)$/;
const WALKS =
  /^(?:go|walk|run|jog|march|rush|hurry|stride|step|wander|stroll|sprint|come|enter|approach|sneak|float|drift)$/;

const FAST = /^(?:run|race|speed|gallop|chase|flee|escape|sprint|charge|rush|fly|flap|flutter|hurry)$/;
const SLOW = /^(?:row|paddle|sail|float|drift)$/;
/** Seconds for a step or a wing beat: fast, normal and slow. */
const [QUICK, STEADY, CALM] = [0.62, 1.2, 2.4];

/** Verbs for which people use a vehicle or an animal, glide, or leap over something. */
const RIDES = /^(?:ride|drive|race|speed|gallop|sail|row|paddle|steer|cycle|fly|cruise|jump|leap|hop|skate|ski|slide)$/;

const NOUNS_WITHOUT_MOVEMENT =
  /^(?:steam|smoke|mist|fog|cloud|sun|moon|star|light|wind|water|wave|leaf|petal|spark|ember|tear|camera|viewer|shot)$/;

const GROWTH_DURING_VIDEO = 0.06;

interface Length {
  seconds: number;
  /** Frames per second. */
  rate: number;
  isLoop: boolean;
  /** The video begins with a picture of the user, which must be unchanged. */
  isGiven: boolean;
  /**
   * Lets a person who walks be shifted as a whole; otherwise only the verbs in `CARRIED` do that.
   */
  isAlone: boolean;
  /** The camera stands still or moves back, so nothing comes closer. */
  isStill: boolean;
}

/** The artist can't draw these events, but animals and things move in the video. */
export function isShownByJourney({ named }: ParsedText, event: ParsedEvent) {
  // An event without a subject looks up index -1, which gives `undefined` and so nothing movable.
  // Such an event can still count, because something is overturned.
  const [way, by] = [rowOf(event)?.[2], named[event.by[0] ?? -1]];
  const isMovable = by !== undefined && nameOf(by) !== 'person' && (event.verb !== 'turn' || canTurnHead(nameOf(by)));
  const isMoving = isMovable && way !== undefined && way !== gesture;
  return !event.isNot && (isMoving || findOverturnedThings(event, named).length > 0);
}

const [HIT, RECOVERED] = [0.45, 0.75];
/**
 * The run starts slowly because of the exponent: halfway to the hit, at 0.255, `way` is about
 * 0.38. `after` stays 0 until the hit.
 */
const bump = (name: string, part: number): Journey => ({
  into: { name, way: progressWithin(part, 0.06, HIT) ** 1.4, after: progressWithin(part, HIT, RECOVERED) },
});
/**
 * It shares its moments with `bump`, so the obstacle stands still until it is hit. Then it swings
 * twice, ever more weakly: first to about 6 degrees, at last to 0.
 */
const wobble: LongWay = part => {
  const after = progressWithin(part, HIT, RECOVERED);
  return { turned: 7 * Math.sin(after * 4 * Math.PI) * (1 - after) };
};

/** What the subject of an event runs into. */
function obstacleOf({ verb, by, what, where }: ParsedEvent, named: readonly NamedEntity[]) {
  // The result is an index in `named`, and 0 is a valid one, so callers must compare it with
  // `undefined`.
  if (!COLLIDES.test(verb)) return undefined;
  const ids = where.flatMap(({ how, id }) => (/^(?:into|against)$/.test(how) ? id : []));
  // Only a thing collides with its direct object: in "a car hits a wall" the wall is an obstacle,
  // but in "a boy hits a ball" the ball isn't.
  if (named[by[0] ?? -1]?.kind === 'thing') ids.push(...what);
  return ids.find(id => named[id]!.kind !== 'place' || findDrawingForNoun(named[id]!.noun));
}

/** In "a cat pushes another one", the parser takes the second thing for a cat, which must not fall. */
function findOverturnedThings(event: ParsedEvent, named: readonly NamedEntity[]) {
  const { by, what, where } = event;
  const doers = by.map(id => nameOf(named[id]!));
  // In "knocks over a tower", the tower is parsed as a place.
  const aims = what.length ? what : where.flatMap(({ how, id }) => (how === 'over' ? id : []));
  // Names of drawings are compared, not ids, because journeys are stored by name: a fall of the
  // second cat would also make the first one fall.
  return isOverturning(event) ? aims.filter(id => !doers.includes(nameOf(named[id]!))) : [];
}

const HAS_DOOR = /\b(?:fridge|safe|wardrobe|cage|mailbox)\b/;

/** The journeys of animals and things, by the names of their drawings. */
function planJourneys({ named, events }: Pick<ParsedText, 'named' | 'events'>) {
  const journeys = new Map<string, (part: number) => Journey>();
  const add = (id: number, event: ParsedEvent, way: LongWay | undefined) => {
    const { kind, noun } = named[id]!;
    // "The door" is the wardrobe's own door, if there is a wardrobe.
    const [owner] = (noun === 'door' && HAS_DOOR.exec(named.map(one => one.name).join(' '))) || [];
    // If the text has a fridge and "the door opens", the journey is stored for the fridge.
    const name = owner ?? nameOf(named[id]!);
    const isRobot = noun === 'robot' && named.filter(({ kind }) => kind === 'person').length === 1;
    if (!way || kind === 'weather' || (kind === 'place' && !IGNITES.test(event.verb) && !isOverturning(event))) return;
    // All persons share one name, so a journey for one moves them all. They only get one for verbs
    // of riding or gliding, and a robot who is the only person only gets one for breaking.
    if (name === 'person' && !(isRobot ? BREAKS : RIDES).test(event.verb)) return;
    if (NOUNS_WITHOUT_MOVEMENT.test(noun) && name !== 'comet') return;
    const earlier = journeys.get(name);
    // Journeys of several events are merged, and the earlier event wins where both set the same
    // value. In "a car drives and jumps", `across` comes from driving, while `up` and `leap` are
    // added by the jump.
    journeys.set(name, part => ({ ...way(part, event, name), ...earlier?.(part) }));
  };
  // Remembers what the latest overturning event made fall, so events must be handled in the order
  // of the text.
  let fallen: readonly number[] = [];
  for (const event of events.filter(({ isNot }) => !isNot)) {
    const hit = obstacleOf(event, named);
    const overturned = findOverturnedThings(event, named);
    // Whoever knocks something over gets no journey from that event; only the overturned things
    // move.
    const own = overturned.length ? undefined : rowOf(event)?.[2];
    const way = hit === undefined ? own : (part: number) => bump(nameOf(named[hit]!), part);
    const along = event.where.flatMap(({ how, id }) => (/^(?:with|after|behind)$/.test(how) ? id : []));
    if (TAKES_ALONG.test(event.verb)) along.push(...event.what);
    const isOnFoot = named[event.by[0] ?? -1]?.kind === 'person' && !RIDES.test(event.verb);
    // A person on foot gets no journey for crashing, so a bicycle or sled in the text makes the
    // crash instead.
    if (hit !== undefined && isOnFoot) along.push(...named.flatMap(one => (RIDDEN.test(nameOf(one)) ? one.id : [])));
    // In "a cat knocks over a vase and it breaks", the vase breaks.
    const doers = event.by.flatMap(id => (BREAKS.test(event.verb) && named[id]!.kind === 'animal' ? fallen : id));
    // In "a man sets a house on fire" the house burns, not the man. Without an object, the subject
    // is used, as in "the rocket blows up".
    const movers = /^(?:blow|drop|set)$/.test(event.verb) && event.what.length ? event.what : doers;
    // In "kids run after a truck", the truck drives away, but in "a man walks behind a wall", the wall stays.
    const canGo = (id: number) => named[id]!.kind === 'animal' || thingsThatCanMove.has(nameOf(named[id]!));
    // What is ridden, pulled or led gets the same journey as its subject. For a person on foot,
    // only animals and things that can move come along.
    for (const id of [...movers, ...(isOnFoot && hit === undefined ? along.filter(canGo) : along)]) add(id, event, way);
    if (hit !== undefined) add(hit, event, wobble);
    else if (overturned.length) {
      fallen = overturned;
      for (const id of fallen) add(id, event, fall);
    }
  }
  // In a text without persons, vehicles that nothing is said about still drive a little, unless
  // they are parked or bound to another thing.
  const isEmpty = named.every(({ kind }) => kind !== 'person');
  const isChase = events.some(({ verb, isNot }) => FOLLOWS.test(verb) && !isNot);
  for (const one of named) {
    const isStill =
      one.bonds.some(({ id }) => named[id]?.kind === 'thing') || one.qualities.some(how => PARKED.test(how));
    const isRidden = RIDDEN.test(nameOf(one));
    const isVehicle = thingsThatCanMove.has(nameOf(one)) && !isRidden && one.kind !== 'animal';
    if (isRidden && isChase && !journeys.has(nameOf(one))) journeys.set(nameOf(one), part => ({ across: part }));
    // Negated events count as well, so the car in "the car doesn't move" stays where it is.
    if (isEmpty && isVehicle && !isStill && !events.some(({ by }) => by.includes(one.id)))
      journeys.set(nameOf(one), part => ({ across: 1.2 * part - 0.6 }));
  }
  return journeys;
}

export function computePositionsInEachFrame(
  { named, events }: ParsedText,
  length: Length,
): Omit<PictureStateInVideo, 'moved'>[] {
  const { seconds, rate, isLoop, isGiven, isAlone, isStill } = length;
  const ways = new Map<string, Way>();
  for (const event of events) {
    const by = named[event.by[0] ?? -1];
    // Persons are mostly left out, since shifting the whole drawing only suits someone who is
    // carried, dances, or walks alone.
    if (
      !by ||
      event.isNot ||
      by.kind === 'weather' ||
      NOUNS_WITHOUT_MOVEMENT.test(by.noun) ||
      (by.kind === 'person' && !CARRIED.test(event.verb) && !(isAlone && WALKS.test(event.verb)))
    )
      continue;
    const way = rowOf(event)?.[1]?.(event);
    const name = by.kind === 'person' ? 'person' : nameOf(by);
    // Unlike journeys, small ways aren't merged: the first event with one decides.
    if (way && !ways.has(name)) ways.set(name, way);
  }
  // Without names and events there are no journeys, so pictures of the user and loops are left
  // with the small ways.
  const journeys = planJourneys(isGiven || isLoop ? { named: [], events: [] } : { named, events });
  const isAny = (verbs: RegExp) => events.some(({ verb }) => verbs.test(verb));
  const following = events.find(({ verb, by, isNot }) => FOLLOWS.test(verb) && by.length && !isNot);
  const follower = following && nameOf(named[following.by[0]!]!);
  // One fast verb sets the pace for the whole video. Otherwise any movement gives the normal pace,
  // unless a slow verb such as "sail" occurs.
  const pace = isAny(FAST) ? QUICK : ways.size + journeys.size && !isAny(SLOW) ? STEADY : CALM;
  // A whole number of rounds lets the phase end where it began. Five seconds at the normal pace
  // give 4.17, so 4 rounds.
  const rounds = Math.max(1, Math.round(seconds / pace));
  const count = Math.max(2, Math.round(seconds * rate));
  return Array.from({ length: count }, (_, frame) => {
    // This stays below 1, so a loop doesn't show its first moment twice: of 120 frames, the last
    // is at 119/120.
    const part = frame / count;
    const done = isLoop ? thereAndBack(part) : easeInOut(part);
    const shifts = [...journeys].map(([name, at]): UnitShift => ({ name, x: 0, y: 0, size: 1, journey: at(part) }));
    for (const [name, way] of ways) {
      if (journeys.has(name)) continue;
      // A picture of the user must begin unchanged, so the state at the start is taken out. "Comes
      // closer" begins at size 0.85, so its sizes are divided by that and run from 1 to about
      // 1.29.
      const begun = isGiven ? way(0, 0) : {};
      const { x = 0, y = 0, size = 1 } = way(done, part * seconds);
      shifts.push({ name, x: x - (begun.x ?? 0), y: y - (begun.y ?? 0), size: size / (begun.size ?? 1) });
    }
    return {
      phase: (part * rounds) % 1,
      isInStep: isGiven,
      ...(!isGiven && !isLoop && { steps: rounds, follower }),
      shifts,
      part,
      near: isStill ? 0 : GROWTH_DURING_VIDEO * done,
    };
  });
}
