/*
 * Stages four mishaps: a beast makes off with something, something catches fire, people hold a
 * cloth for whoever is up high, and someone is stuck in a tree. Each reader picks one leading
 * event or noun from the told sentence, works out from it who acts, who suffers and which thing
 * matters, and gives undefined when one of the needed parts is absent. Told nouns are looked up by
 * using their id as an index into told.named, and castOf turns those ids into cast ids for the
 * result. The leading events go to besides together with a pattern of verbs that suit the scene.
 */
import type { Event, Named } from '../../../../models/language/grammar/told';
import { besides, castOf, doersOf, idOf, isAlive, membersOf, objectsOf, type Reader, type Reading } from './reading';

/** What goes wrong: something is stolen, burns, or is up in a tree. */

const ANSWERS =
  /^(?:laugh|scream|shout|cry|chase|run|fly|leave|escape|watch|look|see|wake|notice|panic|gasp|cheer|clap|smile|walk|stare|sit|eat|read|want)$/;

/**
 * Nouns that go with "take" without any theft, as in taking a nap or a bus.
 */
const TAKEN =
  /^(?:bath|shower|nap|walk|photo|photograph|picture|selfie|break|seat|look|breath|bow|ride|trip|turn|sip|bite|step|dive|swim|rest|tour|bus|train|taxi|lift|elevator)$/;
/** Whoever sits there does that. */
const SEATED = new RegExp(`${ANSWERS.source}|^(?:read|nap|rest|feed)$`);
/**
 * Finds the theft in one of two ways, as a direct steal or as a drop followed by a beast running
 * off with the dropped thing. From there both go the same way: loot, victims, place.
 */
const snatching: Reader = reading => {
  const { told } = reading;
  const isBeast = (id: number) => told.named[id]!.kind === 'animal';
  const steals = told.events.find(
    one =>
      !one.isNot &&
      /^(?:steal|snatch|grab|swipe|nick|pinch|take)$/.test(one.verb) &&
      one.by.some(isBeast) &&
      one.what.length > 0 &&
      // Whoever takes a bath leaves it where it is.
      !one.what.some(id => TAKEN.test(told.named[id]!.noun)),
  );
  // "He drops a sausage and a dog runs away with it"
  const drops = told.events.find(one => !one.isNot && /^(?:drop|lose)$/.test(one.verb) && one.what.length > 0);
  // For "He drops a sausage and a dog runs away with it", steals is undefined, drops holds the
  // sausage, and the run counts because its "with" points at that same id. Without the link any
  // animal leaving after a drop would be a thief.
  const event =
    steals ??
    told.events.find(
      one =>
        !one.isNot &&
        drops !== undefined &&
        /^(?:run|run away|run off|fly|fly away|fly off|escape|leave)$/.test(one.verb) &&
        one.by.some(isBeast) &&
        one.where.some(({ how, id }) => how === 'with' && drops.what.includes(id)),
    );
  if (!event) return undefined;
  const by = doersOf(reading, event).slice(0, 1);
  // The loot hangs on the steal or on the drop, never on the running away. The assertion holds
  // because an event without steals was only accepted with drops defined.
  const [loot] = membersOf(reading, steals ? event.what : drops!.what).filter(
    one => one.ids.length > 0 && one.named.kind !== 'animal',
  );
  // Loot higher than 0.8 is refused.
  if (!loot || loot.high > 0.8) return undefined;
  // The index -1 finds nothing in the array, so loot without an owner gives undefined instead of a
  // wrong noun.
  const owner = told.named[loot.named.of ?? -1];
  const victims: Named[] = [
    ...objectsOf(reading, event).filter(one => isAlive(one) && one.id !== loot.named.id),
    ...(owner && isAlive(owner) ? [owner] : []),
  ];
  // "A squirrel steals his sandwich": it belongs to whoever else is there.
  const others = told.named.filter(one => one.kind === 'person' && !/^(?:camera|nobody)$/.test(one.noun));
  // The test runs on cast ids without the thief. If nobody is left, the first person told is
  // taken; with no person either, to stays empty and the scene still plays.
  if (!castOf(reading, victims.map(idOf)).some(id => !by.includes(id))) victims.push(...others.slice(0, 1));
  const where = objectsOf(reading, event).filter(({ kind, id }) => kind === 'thing' && id !== loot.named.id);
  const isOver = /\broofs?\b/.test(reading.text);
  const isOut = /\b(?:picnic|barbecue|bbq|grill|garden party)\b/i.test(reading.text);
  // A roof goes before a picnic when both are in the text. The loot is passed as what and
  // therefore filtered out of drawn, so that it isn't there twice.
  return {
    pose: 'snatching',
    by,
    to: castOf(reading, victims.map(idOf)).filter(id => !by.includes(id)),
    what: loot.ids[0],
    drawn: castOf(
      reading,
      [...where, ...told.named.filter(({ noun }) => /^(?:bench|newspaper|book)$/.test(noun))].map(idOf),
    ).filter(id => id !== loot.ids[0]),
    events: besides(reading, steals ? [event] : [event, drops!], /\bbench\b/.test(reading.text) ? SEATED : ANSWERS),
    place: isOver ? 'old town' : isOut ? 'park' : 'street',
    isFixed: isOver || isOut,
  };
};

/**
 * Verbs like catch or go need fire or flames among their objects, as in "his hat catches fire";
 * burn, ignite and blaze say it by themselves.
 */
const isFire = (reading: Reading, event: Event) =>
  (/^(?:catch|set|be|go|burst|stay)$/.test(event.verb) &&
    objectsOf(reading, event).some(({ noun }) => /^(?:fire|flames?)$/.test(noun))) ||
  /^(?:burn|ignite|blaze)$/.test(event.verb);
const WORN =
  /^(?:hat|cap|wig|hair|beard|veil|moustache|coat|tie|sleeve|dress|apron|trousers|pants|newspaper|umbrella|letter|map|broom|tail|book|homework|marshmallow|scarf|torch|script|speech)$/;
/**
 * Plays either a cookout or a burning belonging. A fire that is neither of these is refused, so a
 * burning house doesn't pass unless the text also speaks of grilling.
 */
const burning: Reader = reading => {
  const { told, text } = reading;
  const event = told.events.find(one => !one.isNot && isFire(reading, one));
  if (!event) return undefined;
  const fires = told.named.filter(({ noun }) => /^(?:fire|flame)$/.test(noun));
  // The fire itself is removed, otherwise "his hat catches fire" could give the flames as the
  // thing that burns.
  const own = [...event.by, ...event.what].map(id => told.named[id]!).filter(one => !fires.includes(one));
  const thing = own.find(one => !isAlive(one));
  const isGrill = /\b(?:grill\w*|barbecue\w*|bbq|sausages?|campfire cooking)\b/i.test(text);
  const people = told.named.filter(one => isAlive(one) && !/^(?:nobody|somebody|camera|crowd)$/.test(one.noun));
  const owner = told.named[thing?.of ?? -1];
  // Whoever owns the burning thing goes before the first person told.
  const [cook] = owner && isAlive(owner) ? [owner] : people;
  // Without a cook only a grill will do, and without a grill the thing must be in WORN.
  if ((!cook && !isGrill) || (!isGrill && !(thing && WORN.test(thing.noun)))) return undefined;
  const others = people.filter(one => one !== cook);
  const burns = thing ? castOf(reading, [thing.id])[0] : undefined;
  // A burning hat at a barbecue is flaring, not grilling, though it keeps the garden. The thing
  // goes into what only if there is a cook and its cast entry has no look of its own. A beach or
  // park in the text leaves the garden unfixed.
  return {
    pose: isGrill && !(thing && WORN.test(thing.noun)) ? 'grilling' : 'flaring',
    // Nobody stands there by name: then somebody does.
    by: cook ? castOf(reading, [cook.id]).slice(0, 1) : castOf(reading, thing ? [thing.id] : []).slice(0, 1),
    to: castOf(reading, others.map(idOf)),
    what: reading.company.cast[burns ?? -1]?.look || !cook ? undefined : burns,
    drawn: castOf(reading, [
      ...fires.map(idOf),
      ...told.named.filter(({ noun }) => /^(?:grill|barbecue|bbq)$/.test(noun)).map(idOf),
    ]),
    events: besides(
      reading,
      [event],
      /^(?:fall|sleep|doze|snore|grill|cook|laugh|scream|shout|run|panic|notice|wake|cheer|stand|watch|nap)$/,
    ),
    ...(isGrill && { place: 'garden', isFixed: !/\b(?:beach|park|camp\w*|roof\w*|balcony)\b/i.test(text) }),
  };
};

const CLOTH = /^(?:blanket|sheet|net|safety net|trampoline|mattress|tablecloth|cloth|bedsheet|towel|duvet|sail|tarp)$/;
const catching: Reader = reading => {
  const { told } = reading;
  const event = told.events.find(
    one =>
      !one.isNot &&
      /^(?:hold|stretch|spread|open|carry|wait|stand|bring)$/.test(one.verb) &&
      objectsOf(reading, one).some(({ noun }) => CLOTH.test(noun)),
  );
  const by = event ? doersOf(reading, event) : [];
  // One person can't hold a cloth open, so at least two doers are needed.
  if (!event || by.length < 2) return undefined;
  const cloth = objectsOf(reading, event).find(({ noun }) => CLOTH.test(noun))!;
  // The first living noun that doesn't hold the cloth is taken as the one to be caught, wherever
  // it is told to be.
  const up = told.named.find(one => isAlive(one) && !event.by.includes(one.id));
  if (!up) return undefined;
  return {
    pose: 'catching',
    by,
    to: castOf(reading, [up.id]).slice(0, 1),
    drawn: castOf(reading, [
      cloth.id,
      ...told.named.filter(({ noun }) => /^(?:tree|oak|branch)$/.test(noun)).map(idOf),
    ]),
    events: besides(
      reading,
      [event],
      /^(?:climb|jump|fall|leap|walk|land|bounce|go|come|leave|cheer|laugh|drop|miss|sit|look|wait|stare|catch)$/,
    ),
    place: 'village',
    isFixed: true,
  };
};

const RESCUES = /^(?:climb|rescue|save|get|help|bring|go|come|fetch|try|call|reach)$/;
/**
 * Needs both a tree among the nouns and a word of being stuck or rescued in the text; a cat that
 * just sits in a tree is no mishap.
 */
const treed: Reader = reading => {
  const { told, text } = reading;
  const tree = told.named.find(({ noun }) => /^(?:tree|oak|branch|treetop)$/.test(noun));
  if (!tree || !/\b(?:stuck|rescue\w*|trapped|can['’]?t get down|won['’]?t come down|saves?)\b/i.test(text))
    return undefined;
  // Fits the bonds of a noun as well as the places of an event, since both have how and id.
  const isUp = ({ how, id }: { how: string; id: number }) =>
    id === tree.id && /^(?:in|up|on|from|out of|at)$/.test(how);
  const alive = told.named.filter(one => isAlive(one) && !/^(?:nobody|camera|somebody)$/.test(one.noun));
  // The sources go from the firmest to the weakest: a bond to the tree, an event at the tree, and
  // last any animal at all. Duplicates do no harm, as only the first fit is used.
  const up = [
    ...alive.filter(one => one.bonds.some(isUp)),
    ...alive.filter(({ id }) => told.events.some(one => [...one.by, ...one.what].includes(id) && one.where.some(isUp))),
    ...alive.filter(({ kind }) => kind === 'animal'),
  ];
  // Animals go before people, so when a man climbs up the tree for a cat, the cat is the stuck one
  // and he becomes the helper.
  const [stuck] = [...up.filter(({ kind }) => kind === 'animal'), ...up];
  const helpers = alive.filter(one => one !== stuck && one.kind === 'person');
  if (!stuck) return undefined;
  const by = castOf(reading, [stuck.id]);
  return {
    pose: 'treed',
    by,
    to: castOf(reading, helpers.map(idOf)).slice(0, 1),
    drawn: castOf(reading, told.named.filter(({ noun }) => /^(?:tree|oak|branch|ladder)$/.test(noun)).map(idOf)),
    events: besides(
      reading,
      told.events.filter(one => RESCUES.test(one.verb) || one.by.includes(stuck.id)),
      /^(?:stick|be|sit|look|cheer|laugh|hold|wait|meow|cry|watch|stay|trap)$/,
    ),
    place: 'village',
    isFixed: !/\b(?:forest|jungle|park|garden)\b/i.test(text),
  };
};

/**
 * The readers above are not exported themselves, so a new one has to be listed here to be reached
 * from outside.
 */
export const mishaps: readonly Reader[] = [snatching, burning, catching, treed];
