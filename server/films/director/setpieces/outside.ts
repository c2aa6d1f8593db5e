/*
 * Finds the picture for tricks and leaps, a ferris wheel, a tent, a campfire and boxing, and adds
 * the lessons at the end of its list. A reader picks an event or a thing that carries the scene,
 * checks the words around it, and gives undefined if somebody or something needed is missing. Two
 * kinds of ids run through all of it: `shows` holds places in what is told, while `by`, `to` and
 * `drawn` hold places in the cast, and `castOf` leads from the first to the second. No state is
 * kept between readings.
 */
import { lessons } from './lessons';
import {
  besides,
  castOf,
  doersOf,
  type Found,
  find,
  folk,
  idOf,
  isAlive,
  named,
  objectsOf,
  type Reader,
  type Reading,
} from './reading';

/** In the street, at school, in the ring, at the fair and in a tent: what people do there, by its end. */

const BOARDS =
  /\b(?:skateboard\w*|skaters?|skat(?:es|ing)|kickflips?|ollies?|heelflips?|half ?pipe|skate ?park|bmx)\b/i;
const flipping: Reader = reading => {
  const { told, text } = reading;
  if (!BOARDS.test(text) || /\b(?:ice|frozen|rink|roller\w*|chas\w+|pool)\b/i.test(text)) return undefined;
  // Three ways to tell a trick: its name in the event's words, a plain verb such as `go` together
  // with stairs, or a verb of leaping done by somebody alive.
  const event = find(
    reading,
    one =>
      /\b(?:kickflip|ollie|heelflip|flip|trick|jump)s?\b/i.test(one.told) ||
      (/^(?:go|roll|ride|skate|race|come)$/.test(one.verb) && /\b(?:stairs|steps|handrail)\b/i.test(one.told)) ||
      (/^(?:jump|leap|fly|hop|flip|land|grind|skateboard|slide|fall)$/.test(one.verb) &&
        one.by.some(id => isAlive(told.named[id]!))),
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  // In "kid on skateboard jump over a bin" the jump may be read as a thing, so no event has a
  // doer; `leaping` looks for it among the things.
  if (!event || !by.length) return leaping(reading);
  const over = event.where.filter(({ how }) => /^(?:over|across|above)$/.test(how)).map(({ id }) => id);
  // What is leapt over comes before whoever is told as the object, as just the first of them
  // becomes `to`.
  const to = castOf(reading, [...over, ...event.what.filter(id => isAlive(told.named[id]!))]).filter(
    id => !by.includes(id),
  );
  return {
    pose: 'flipping',
    by,
    to: to.slice(0, 1),
    drawn: castOf(reading, named(reading, /^(?:skateboard|board|kickflip|trick|ollie|flip|jump)$/).map(idOf)).filter(
      id => !by.includes(id) && !to.includes(id),
    ),
    shows: named(
      reading,
      /^(?:skateboard|board|kickflip|trick|ollie|heelflip|flip|jump|time|crowd|stairs|step|staircase|handrail|rail|butt|bum|person|everybody|people)$/,
    ).map(idOf),
    events: besides(
      reading,
      [event],
      /^(?:fall|land|cheer|clap|go|sleep|lie|laugh|scream|try|fail|roll|ride|skate|watch|do|make|wake|skateboard|grind)$/,
      // Down the stairs they land well; whoever doesn't is seen after it.
    ).filter(one => one.verb !== 'fall' || !/\b(?:stairs|steps)\b/i.test(text)),
    place: 'street',
    isFixed: reading.isAnywhere || /\b(?:stairs|steps|handrail)\b/i.test(text),
  };
};

/** "Kid on skateboard jump over a bin": a leap that nobody does, as it is told. */
function leaping(reading: Reading): Found | undefined {
  const { told } = reading;
  const leap = told.named.find(({ noun, name }) => /\bjumps?$/.test(`${name} ${noun}`));
  const over = leap?.bonds.find(({ how }) => how === 'over');
  // Without a leap `leap?.id` is undefined, which no bond's id equals, so there is no rider either
  // and the check below covers it.
  const rider = told.named.find(
    one => isAlive(one) && one.bonds.some(({ how, id }) => how === 'on' && id === leap?.id),
  );
  if (!leap || !over || !rider) return undefined;
  // `events` stays empty because the leap was found as a thing and there is no event to hand on.
  return {
    pose: 'flipping',
    by: castOf(reading, [rider.id]).slice(0, 1),
    to: castOf(reading, [over.id]).slice(0, 1),
    shows: [leap.id],
    events: [],
    place: 'street',
    isFixed: true,
    isOwn: true,
  };
}

/** "A unicorn jumps over a cake", "a horse leaps a fence": all of that leap is seen. */
const vaulting: Reader = reading => {
  const event = reading.event(/^(?:jump|leap|hop|vault|spring|bound|fly)$/, one =>
    one.where.some(({ how }) => /^(?:over|across)$/.test(how)),
  );
  const over = event && reading.at(event, /^(?:over|across)$/);
  const [by, ...more] = event ? doersOf(reading, event) : [];
  const [thing] = over ? castOf(reading, [over.id]) : [];
  const isFlying = event?.verb === 'fly';
  // Compared with undefined because 0 is a valid id. Two who leap together are refused, and so is
  // a leap over oneself.
  if (!event || !over || by === undefined || more.length || thing === undefined || thing === by || isFlying)
    return undefined;
  // A height of exactly 1.4 still passes. `car$` looks at the end of the name alone, so a carrot
  // can be leapt and a race car can't; "sun" counts anywhere, which refuses a sunflower too.
  const { high, name } = reading.company.cast[thing]!;
  // Roofs, moons and canyons are leapt in other pictures.
  if (over.kind === 'place' || high > 1.4 || /moon|sun|house|roof|car$|bridge|wall/.test(name)) return undefined;
  // "A knight on a horse jumps": the knight is the doer, and the horse he is bound to with "on"
  // becomes the mount. Without such a bond `mount` is undefined.
  const ridden = reading.told.named[event.by[0]!]?.bonds.find(
    ({ how, id }) => how === 'on' && reading.told.named[id]!.kind === 'animal',
  );
  return {
    pose: 'vaulting',
    by: [by],
    to: [thing],
    mount: ridden && castOf(reading, [ridden.id])[0],
    ...(/\bcake/i.test(event.told) && {
      shows: reading.called(/^candles?$/),
      drawn: castOf(reading, reading.called(/^candles?$/)),
    }),
    events: besides(reading, [event], /^(?:land|run|cheer|clap|sleep|lie|laugh|gallop|ride|watch)$/),
  };
};

/** "First kiss on a ferris wheel": two there are, whoever is told of. */
const wheeling: Reader = reading => {
  const { told, text } = reading;
  const wheel = named(reading, /^(?:ferris ?wheel|big wheel|observation wheel)$/)[0];
  // The text alone is enough. `wheel` may then be undefined, nobody is found to be on it, and
  // `folk` has to supply the people.
  if (!wheel && !/\b(?:ferris ?wheel|big wheel)\b/i.test(text)) return undefined;
  const onIt = told.named.filter(
    one => isAlive(one) && one.bonds.some(({ how, id }) => /^(?:on|in|at)$/.test(how) && id === wheel?.id),
  );
  const own = castOf(reading, onIt.map(idOf)).filter(id => reading.company.cast[id]!.look);
  // One person bound to the wheel isn't a pair, so everybody from `folk` is taken instead; with
  // two or more on it, those who merely stand by are left out.
  const all = own.length > 1 ? own : folk(reading);
  // Up to three words may stand before the wheel: "on the big old rusty ferris wheel" matches, a
  // fourth word would break it. "At the top" does without the wheel, as that has been checked
  // already.
  const isOn =
    /\b(?:on|in|at the (?:very )?top of|atop|aboard|inside) (?:a|an|the|their|our|that)? ?(?:\p{L}+ ){0,3}(?:ferris ?wheel|big wheel)|\b(?:at|to) the (?:very )?top\b/iu.test(
      text,
    );
  if (!isOn || !all.length) return undefined;
  return {
    pose: 'wheeling',
    by: all.slice(0, 1),
    to: all.slice(1, 2),
    drawn: castOf(reading, named(reading, /wheel|firework|fairground|hand|arm|light/).map(idOf)).filter(
      id => !all.includes(id),
    ),
    shows: named(reading, /wheel|^(?:firework|fair|fairground|carnival|town|city|light|top|night|kiss)$/).map(idOf),
    events: besides(
      reading,
      [],
      /^(?:kiss|hold|hug|stop|grab|start|watch|look|lean|meet|sit|laugh|ride|light|take|explode|begin|smile|cuddle|be|go|stand|reach|get|shine|scream|see)$/,
    ),
    hour: /\b(?:day|morning|noon|sunny|sunset|sunrise|dusk)\b/i.test(text) ? undefined : 'night',
    place: 'fair',
    isAlone: true,
  };
};

const tenting: Reader = reading => {
  const tent = named(reading, /^tent$/)[0];
  // Ids are places counted from 0, so -1 matches nothing when there is no tent. "Up" in the
  // event's words lets in verbs that aren't listed.
  const event = find(
    reading,
    one =>
      one.what.includes(tent?.id ?? -1) &&
      (/^(?:pitch|build|assemble|raise|set|put|make|erect|fold|fix|construct)$/.test(one.verb) ||
        /\bup\b/.test(one.told)),
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  if (!tent || !event || !by.length) return undefined;
  // Just the first doer is in `by`; a second one who pitches the tent too can still come in here
  // as a helper.
  const to = folk(reading).filter(id => !by.includes(id));
  return {
    pose: 'tenting',
    by,
    to: to.slice(0, 4),
    drawn: castOf(reading, [tent.id]),
    shows: [tent.id],
    events: besides(
      reading,
      [event],
      /^(?:try|collapse|fold|fall|laugh|help|watch|look|get|crash|come|land|struggle|cover|fail|eat|swallow|win|take|fight|blow)$/,
    ),
    place: 'forest',
    hour: 'day',
  };
};

const MUSIC = /\b(?:ukulele|guitar|banjo|harmonica|sing\w*|song)\b/i;
/** Whoever is said to be at a fire out of doors, and does what one does there. */
const campfire: Reader = reading => {
  const { told, text } = reading;
  const fire = named(reading, /^(?:campfire|bonfire|camp fire)$/)[0];
  const all = castOf(reading, told.named.filter(isAlive).map(idOf));
  // One person alone needs music, two or more don't. The words that refuse are looked for in the
  // whole text, whoever does it: "burns" ends it, "burning" doesn't.
  if (
    !fire ||
    !all.length ||
    (all.length < 2 && !MUSIC.test(text)) ||
    /\b(?:wolf|wolves|bear|burns?|throws?|jumps?|dragon|dances?|dancing|gives?|cloak|steals?)\b/i.test(text)
  )
    return undefined;
  const music = named(reading, /^(?:ukulele|guitar|banjo|harmonica|accordion|violin)$/);
  // What is denied doesn't count: somebody who doesn't sing mustn't lead the round.
  const own = told.events.filter(one => !one.isNot && doersOf(reading, one).length > 0);
  const first = own.find(one => /^(?:tell|play|sing|read|strum)$/.test(one.verb));
  const lead = first ? doersOf(reading, first).slice(0, 1) : [];
  // The set keeps the first place of each id, so whoever tells or plays moves to the front: lead 2
  // and all 0, 1, 2 give 2, 0, 1. The cut to six comes afterwards and can't lose the lead.
  return {
    pose: 'campfire',
    by: [...new Set([...lead, ...all])].slice(0, 6),
    what: castOf(reading, music.map(idOf))[0],
    drawn: castOf(
      reading,
      [fire, ...music, ...named(reading, /^(?:log|marshmallow|story|spark|stick)$/)].map(idOf),
    ).filter(id => !all.includes(id)),
    shows: named(reading, /^(?:campfire|bonfire|ghost story|story|tale|song|spark|dark|music|log)$/).map(idOf),
    events: besides(
      reading,
      [],
      /^(?:tell|play|sing|strum|sit|laugh|listen|go|fly|rise|burn|crackle|glow|talk|watch|look|warm|gather|be|shiver|light|share|chat|read|smile)$/,
    ),
    place: 'forest',
    hour: 'night',
  };
};

const cornering: Reader = reading => {
  const { told, text } = reading;
  const boxer = told.named.find(one => isAlive(one) && /^(?:boxer|fighter|prizefighter)$/.test(one.noun));
  // The boxer himself has to rest; a coach who sits on the stool doesn't make this picture.
  const event =
    boxer && find(reading, one => one.by.includes(boxer.id) && /^(?:sit|rest|breathe|slump|wait)$/.test(one.verb));
  if (!boxer || !event || !/\b(?:corner|stool|ring|coach|round)\b/i.test(text)) return undefined;
  const by = castOf(reading, [boxer.id]).slice(0, 1);
  return {
    pose: 'cornering',
    by,
    to: folk(reading)
      .filter(id => !by.includes(id))
      .slice(0, 1),
    drawn: castOf(
      reading,
      named(reading, /^(?:stool|towel|glove|eye|ear|something|water|bucket|ring|corner)$/).map(idOf),
    ).filter(id => !by.includes(id)),
    shows: named(reading, /^(?:corner|stool|ring|round|towel|glove|something|eye|ear)$/).map(idOf),
    events: besides(
      reading,
      [event],
      /^(?:sit|breathe|stand|get|say|nod|rest|come|rise|whisper|wait|shout|talk|lift|sweat|be|look|tell|cheer|hear)$/,
    ),
    place: 'boxing ring',
    isFixed: true,
  };
};

/** "Gets knocked out", "knocks the other out". */
const knockout: Reader = reading => {
  const { told, text } = reading;
  // "Knock" alone could be at a door, so it needs "out" or "down"; the other verbs say enough by
  // themselves.
  const event = find(
    reading,
    one =>
      /^(?:knock|knock out|knockout|ko|floor)$/.test(one.verb) &&
      (/\bout\b|\bdown\b/i.test(one.told) || one.verb !== 'knock'),
  );
  if (!event || !/\b(?:box\w*|ring|fighters?|match|champion|punch\w*)\b/i.test(text)) return undefined;
  // The roles are turned round here: `by` is whoever is hit, `to` whoever hits. "Red knocks Blue
  // out" gives Blue in `by` and Red in `to`.
  const by = castOf(
    reading,
    event.what.filter(id => isAlive(told.named[id]!)),
  ).slice(0, 1);
  const to = doersOf(reading, event)
    .filter(id => !by.includes(id))
    .slice(0, 1);
  // Somebody has to go down, but who did it may stay untold, and `to` is empty then.
  if (!by.length) return undefined;
  return {
    pose: 'knockout',
    by,
    to,
    drawn: castOf(reading, named(reading, /^(?:star|ring|glove|referee|crowd)$/).map(idOf)).filter(
      id => !by.includes(id) && !to.includes(id),
    ),
    shows: named(reading, /^(?:star|ring|glove|round|referee|crowd|punch)$/).map(idOf),
    events: besides(reading, [event], /^(?:see|fall|lie|cheer|win|count|punch|hit|box|fight|celebrate|raise|go)$/),
    place: 'boxing ring',
    isFixed: true,
  };
};

/**
 * Anchored at both ends, so a handbag or a school bag isn't punched by mistake.
 */
const BAG = /^(?:sandbag|punching ?bag|punchbag|heavy bag|boxing bag|bag)$/;
const bagging: Reader = reading => {
  const { told, text } = reading;
  const event = find(
    reading,
    one =>
      /^(?:punch|hit|box|beat|pummel|strike|kick|train)$/.test(one.verb) &&
      objectsOf(reading, one).some(({ noun, name }) => BAG.test(noun) || BAG.test(name)),
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  if (!event || !by.length) return undefined;
  // Every such bag that is told of is taken, not just the one the event is about.
  const bags = told.named.filter(({ noun, name }) => BAG.test(noun) || BAG.test(name)).map(idOf);
  return {
    pose: 'bagging',
    by,
    drawn: castOf(reading, bags),
    shows: bags,
    events: besides(reading, [event], /^(?:sweat|scream|shout|cry|breathe|burst|rip|tear|break|fly|stop|train)$/),
    place: 'gym',
    isFixed: reading.isAnywhere || /\bgym\b/i.test(text),
  };
};

export const outside: readonly Reader[] = [
  flipping,
  vaulting,
  wheeling,
  tenting,
  campfire,
  cornering,
  knockout,
  bagging,
  ...lessons,
];
