/*
 * Tries a wish, already read into names and events, against a handful of pictures: an animal
 * running, one in a wheel, a light in the dark, candles blown out, an animal in space, a howl. A
 * reader gives undefined when the wish doesn't fit it, and otherwise one object with who does it,
 * what is drawn and which events it covers. Two numberings meet in that object: `by`, `to`, `what`
 * and `drawn` hold places in the cast, as castOf and doersOf give them, while `shows` holds ids of
 * told.named. Both are plain numbers, so mixing them up quietly points at somebody else.
 */
import { castOf, doersOf, isAlive, isAnimal, type Reader } from './reading';

/** Animals on their way, and whoever carries a light through the dark. */

const GOING =
  /^(?:run|gallop|race|trot|sprint|dash|cross|walk|wander|stroll|roam|pad|prowl|canter|charge|go|leave|come|trudge|bolt|jump|leap|hop|bound)$/;
/**
 * Verbs that may happen around a runner without spoiling the picture. "leave" stands in GOING too:
 * it counts as going when the first animal does it, and as harmless when somebody else does.
 */
const STILL =
  /^(?:be|look|flap|wag|bark|smile|laugh|play|bounce|shake|blow|flow|fly|shine|snow|rain|fall|set|rise|leave|make)$/;
/** Streets and rooms aren't behind it: whoever runs there is seen elsewhere. */
const BUILT =
  /\b(?:street|city|town|roofs?|rooftops?|pavement|alley|road|floor|room|house|corridor|kitchen|school|shop|supermarket|office|stairs|garden|yard|station|track|stadium|arena|circus)\b/i;
/** "A horse on a beach", "a fox in the snow": nothing else happens there, and it fills the picture. */
const roaming: Reader = reading => {
  const { told, text } = reading;
  // Whoever sees it come isn't in the picture.
  const alive = reading.alive.filter(({ named }) => isAlive(named) && !/^(?:I|me|we|us|camera)$/i.test(named.noun));
  // The first one leads, and the going has to be theirs. With nobody left `one` is undefined,
  // which ends the reading below.
  const [one] = alive;
  // A mare and her foal run side by side.
  const isRunner = ({ name, named: { kind, noun } }: (typeof alive)[number]) =>
    kind === 'animal' && RUNNERS.test(`${name} ${noun}`);
  // What they run from is more than a land.
  if (/\b(?:volcano(?:es)?|tornado|earthquake|avalanche|flood|meteors?)\b/i.test(text)) return undefined;
  // Eyes that glow want to be seen from before.
  if (!one || !alive.every(isRunner) || BUILT.test(text) || /\beyes?\b/i.test(text)) return undefined;
  const done = told.events.filter(each => !each.isNot);
  // If only the foal trots off while the mare comes first, that event is neither in here nor
  // around it, and the picture is turned down.
  const goes = done.filter(each => GOING.test(each.verb) && each.by.includes(one.named.id));
  // The sun that goes down and water that flies up are no events of their own.
  const isAround = (each: (typeof done)[number]) =>
    STILL.test(each.verb) || each.by.every(id => !isAlive(told.named[id]!));
  // There must be some going, and whatever else happens must be around it. An event without a doer
  // passes as around, since `every` is true for an empty list.
  if (!goes.length || done.some(each => !goes.includes(each) && !isAround(each))) return undefined;
  // Whatever else plays a part in it is seen elsewhere.
  const isBusy = ({ how, id }: { how: string; id: number }) =>
    !alive.some(each => each.named.id === id) &&
    /^(?:into|out of|away|past|after|towards?|behind|with)$/.test(how) &&
    !/^(?:place|weather|time)$/.test(told.named[id]!.kind) &&
    !WILDS.test(told.named[id]!.noun);
  // Running after a ball ends here: the ball is a thing, "after" is on the list and WILDS doesn't
  // know it. Running towards the sea goes on if the sea is told as a place.
  if (goes.some(({ where }) => where.some(isBusy))) return undefined;
  // One thing outside WILDS is enough to refuse, so whatever `drawn` collects below is known to
  // match it.
  const things = told.named.filter(each => each.kind === 'thing' && !WILDS.test(each.noun));
  if (things.length) return undefined;
  // Four at most: a member with six ids keeps the first four. The hour is set only for shore and
  // wood and is left open elsewhere.
  return {
    pose: 'roaming',
    by: alive.flatMap(({ ids }) => ids).slice(0, 4),
    drawn: castOf(
      reading,
      told.named.filter(each => each.kind === 'thing').map(({ id }) => id),
    ),
    shows: reading.called(WILDS),
    events: done,
    isAlone: true,
    hour: /\b(?:beach|shore|sea|waves?|forest|woods?)\b/i.test(text) ? 'dusk' : undefined,
  };
};
/**
 * roaming reads this and RUNNERS from further up. That works because it is called only after the
 * module has loaded; calling it while loading would throw.
 */
const WILDS =
  /^(?:wave|track|footprint|snow|moon|sun|leaf|grass|line|water|ice|\w*flower|poppy|tulip|daisy|lavender|sand|tree|wind|mane|tail|ear|tongue|meadow|sunset|bridge|rainbow|light|northern light|star|aurora|splash|spray|foam|dust|mist|fog|eye|back|herd)$/;
/**
 * Looked for as a word within name and noun, not from end to end, so "golden retriever" is found
 * by its last word. An animal that isn't listed, such as a penguin, doesn't roam.
 */
const RUNNERS =
  /\b(?:horse|pony|foal|stallion|mare|unicorn|fox|wolf|dog|puppy|labrador|retriever|husky|dachshund|corgi|beagle|spaniel|terrier|pug|poodle|hound|collie|cat|kitten|tomcat|deer|stag|moose|reindeer|elephant|lion|tiger|cheetah|leopard|panther|bear|rabbit|hare|bunny|zebra|giraffe|camel|goat|sheep|lamb|pig|boar|cow|bull|donkey|buffalo|rhino|ostrich|squirrel|hedgehog|raccoon|dinosaur)\b/;

const wheel: Reader = reading => {
  const { told, text } = reading;
  const ring = told.named.find(({ noun }) => noun === 'wheel');
  if (!ring) return undefined;
  const event = reading.event(/^(?:run|spin|race|sprint|turn|go|be|exercise|work)$/, one =>
    one.by.some(id => isAnimal(reading, id)),
  );
  // "A hamster in a wheel" tells of nothing being done, so the first animal of the cast has to do.
  const by = event
    ? doersOf(reading, event).slice(0, 1)
    : castOf(
        reading,
        told.named.filter(one => isAnimal(reading, one.id)).map(({ id }) => id),
      ).slice(0, 1);
  // Wheels are steered, too, and ships and cars have them. One such word anywhere in the text is
  // enough to refuse.
  if (!by.length || /\b(?:steer\w*|ferris|ship|car|big wheel|water ?wheel)\b/i.test(text)) return undefined;
  const to = castOf(
    reading,
    told.named.filter(one => one.kind === 'person').map(({ id }) => id),
  );
  // The same wheel is needed twice: by its place in the cast for `drawn`, by its told id for
  // `shows`.
  return {
    pose: 'wheel',
    by,
    to: to.slice(0, 1),
    drawn: castOf(reading, [ring.id]).filter(id => !by.includes(id)),
    shows: [ring.id],
    events: told.events.filter(one => !one.isNot),
    place: 'bedroom',
  };
};

/**
 * Matched from end to end, so that a lighthouse or a candlestick is no light to carry.
 */
const LIT = /^(?:lantern|lamp|candle|torch|oil lamp|light)$/;
/** Whoever carries a light through the dark has somewhere to go. */
const lantern: Reader = reading => {
  const { told, text } = reading;
  const light = told.named.find(({ noun, name }) => LIT.test(noun) || LIT.test(name));
  if (!light || !/\b(?:through|home|forest|woods?|leaves|snow\w*|fog|mist|night|dark|path|across|into)\b/i.test(text))
    return undefined;
  // Undefined if the light has no place in the cast; the picture then goes on without a `what`.
  const [id] = castOf(reading, [light.id]);
  const done = told.events.filter(one => !one.isNot);
  // Taken out of `done`, so comparing the two lengths below tells whether some verb fell outside
  // the list. A walk and a fight give 1 < 2, and the reading ends.
  const goes = done.filter(one =>
    /^(?:carry|walk|go|wander|hold|come|be|stroll|run|travel|bring|tiptoe|lead|find)$/.test(one.verb),
  );
  // Carrying is either told outright or put together from a walk and a light that is bound to
  // somebody or comes "with" them. Holding a lantern and no more passes the verbs above but not
  // this, since neither half is true.
  const carries =
    done.some(one => one.verb === 'carry' && one.what.includes(light.id)) ||
    (done.some(one => /^(?:walk|go|wander|come|stroll|travel|tiptoe|lead)$/.test(one.verb)) &&
      (told.named.some(one => isAlive(one) && one.bonds.some(bond => bond.id === light.id)) ||
        done.some(one => one.where.some(bond => bond.id === light.id && bond.how === 'with'))));
  if (!carries || goes.length < done.length) return undefined;
  const by = castOf(
    reading,
    told.named.filter(isAlive).map(one => one.id),
  );
  // One in front and two who come along. Four are refused, not cut down to three.
  if (!by.length || by.length > 3) return undefined;
  return {
    pose: 'lantern',
    by: by.slice(0, 1),
    to: by.slice(1),
    what: id,
    drawn: castOf(
      reading,
      told.named.filter(one => !isAlive(one) && one !== light).map(one => one.id),
    ).filter(one => !by.includes(one) && one !== id),
    shows: reading.called(/leaf|leaves|way|home|path|dark|light|forest|wood/),
    events: done,
    place: 'forest',
    hour: 'night',
    isFixed: /\bhome\b/i.test(text) && !/\b(?:street|town|city|village)\b/i.test(text),
  };
};

/** "A cat in space" */
const weightless: Reader = reading => {
  const { told, text } = reading;
  // The first list must match and the second must not: "a cat in space" goes on, "a cat in space
  // near the moon" doesn't.
  if (
    !/\b(?:in|through) (?:outer )?space\b|\bzero gravity\b|\bastronaut\b/i.test(text) ||
    /\b(?:spaceship|station|rocket|moon|mars)\b/i.test(text)
  )
    return undefined;
  const by = castOf(
    reading,
    told.named.filter(one => isAnimal(reading, one.id)).map(({ id }) => id),
  );
  // One verb beyond drifting and looking ends it. No events at all are fine.
  if (
    !by.length ||
    told.events.some(one => !one.isNot && !/^(?:float|fly|be|drift|go|hover|travel|swim|look|wave)$/.test(one.verb))
  )
    return undefined;
  return {
    pose: 'weightless',
    by: by.slice(0, 1),
    to: by.slice(1, 3),
    shows: reading.called(/space|helmet|astronaut|star|suit|earth/),
    events: told.events.filter(one => !one.isNot),
    place: 'space',
    isFixed: true,
  };
};

/**
 * \p{L} needs the u flag. Any word may follow a turn, so "turns 7" and "turns seven" both match.
 */
const CAKE =
  /\b(?:cakes?|cupcakes?|muffins?|birthdays?|makes? (?:a|his|her) wish|party|\d+ candles|turn(?:s|ing) (?:\d+|\p{L}+))\b/iu;
/** Where candles are no fun. */
const GLOOMY =
  /\b(?:church|altar|monks?|nun|chapel|ghosts?|wind|in the dark|grave|castle|crypt|witch\w*|wizard|bed|desk|letter|window)\b/i;
/** A cake, candles, and somebody with a deep breath. */
const birthday: Reader = reading => {
  const { told, text } = reading;
  // The candle may be what is blown at, a goal, a place, or just a word in the event's own text.
  const blows = reading.event(
    /^(?:blow|puff|extinguish)$/,
    one =>
      [...one.what, ...one.to, ...one.where.map(({ id }) => id)].some(id => /candle/.test(told.named[id]!.noun)) ||
      /\bcandles?\b/i.test(one.told),
  );
  // "A dinosaur at a birthday party": then it does what one does there.
  const isParty =
    /\bbirthday\b/i.test(text) &&
    told.named.some(one => isAnimal(reading, one.id)) &&
    reading.events.every(({ verb }) => /^(?:be|turn|have|celebrate|come|get|become|party)$/.test(verb));
  // Two ways in. With a candle blown out, cake words outweigh gloomy ones: a monk doing it in a
  // church is refused, but with a cake he passes. Without one it takes a birthday, an animal and
  // nothing beyond party verbs; no events at all count as well, since `every` holds for an empty
  // list.
  if (!(blows ? CAKE.test(text) || !GLOOMY.test(text) : isParty)) return undefined;
  const all = castOf(
    reading,
    told.named.filter(isAlive).map(({ id }) => id),
  );
  const own = blows
    ? doersOf(reading, blows)
    : castOf(
        reading,
        told.named.filter(one => isAnimal(reading, one.id)).map(({ id }) => id),
      );
  // "A cake with candles, and he blows them out"
  const by = (own.length ? own : all).slice(0, 1);
  if (!by.length) return undefined;
  // The first two go to `to`; from the third on they join the things in `drawn`, so that nobody is
  // lost.
  const guests = all.filter(id => !by.includes(id));
  const things = told.named.filter(one => !isAlive(one) && one.kind !== 'place');
  const [cake] = castOf(reading, reading.called(/cake/));
  // Unlike in lantern and weightless, a strange verb doesn't refuse the picture when candles are
  // blown out. Its event is only left out of `events`.
  return {
    pose: 'birthday',
    by,
    to: guests.slice(0, 2),
    what: cake,
    drawn: [
      ...castOf(
        reading,
        things.map(({ id }) => id),
      ),
      ...guests.slice(2),
    ].filter(id => id !== cake && !by.includes(id)),
    shows: reading.called(
      /candle|cake|balloon|party|hat|background|birthday|confetti|friend|muffin|wish|wig|teeth|denture|hat|glasses/,
    ),
    events: reading.events.filter(({ verb }) =>
      /^(?:blow|puff|extinguish|be|smile|laugh|cheer|clap|wear|have|make|wish|sit|stand|close|turn|celebrate|get|watch|come|party|pray|fly|pop|fall)$/.test(
        verb,
      ),
    ),
    place: 'living room',
    isFixed: /\bparty\b/i.test(text),
  };
};

/** "Wolf howling": with a moon, whether somebody has asked for it or not. */
const howling: Reader = reading => {
  const { told, text } = reading;
  const event = reading.event(/^(?:howl|bay)$/, one => one.by.some(id => isAnimal(reading, id)));
  const by = event ? doersOf(reading, event) : [];
  // An event may be found and still have no doer in the cast, so both are checked. A person
  // refuses it, unless their noun ends in "folk".
  if (!event || !by.length || told.named.some(one => one.kind === 'person' && !/folk$/.test(one.noun)))
    return undefined;
  const done = told.events.filter(one => !one.isNot);
  // A wolf who howls and then hunts is turned down: "hunt" isn't listed, and one such verb is
  // enough.
  if (
    done.some(
      one =>
        !/^(?:howl|bay|be|sit|stand|come|answer|look|snow|shine|rise|join|walk|climb|blow|cry|run|gather)$/.test(
          one.verb,
        ),
    )
  )
    return undefined;
  if (/\b(?:room|kitchen|street|city|car|piano|guitar|stage|become|turns?)\b/i.test(text)) return undefined;
  return {
    pose: 'moonsong',
    by: by.slice(0, 4),
    drawn: castOf(
      reading,
      told.named.filter(one => one.kind === 'thing').map(({ id }) => id),
    ).filter(id => !by.includes(id)),
    shows: reading.called(/moon|cliff|hill|mountain|rock|snow|star|forest|night|wol[fv]|pack|sky/),
    events: done,
    hour: 'night',
  };
};

/**
 * roaming is missing here because beasts.ts spreads this list before its own readers and `roams`
 * after them.
 */
export const afoot: readonly Reader[] = [howling, birthday, weightless, wheel, lantern];
/** Only if nothing else is told of them. */
export const roams: readonly Reader[] = [roaming];
