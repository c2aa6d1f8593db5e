/*
 * Recognises four kinds of dragon scene: asleep on a hoard, stroked on the nose, sneezing or
 * failing at fire, and fought by a hero. The first three start from the same test for a single
 * dragon and then look for wording, people and a fitting object; the last takes the first animal
 * as its beast, whatever it is. Each reader gives undefined if its scene isn't told, and otherwise
 * a pose with the ids of its cast and props. Nothing is kept between calls.
 */
import { idsOf, isIn, type Reader, type Reading, seenIn } from './reading';

/** What dragons are told of doing again and again. */

const dragonOf = (reading: Reading) => {
  // Exactly one entry that stands for exactly one figure. "Two dragons" as one entry with two ids
  // gives undefined, just as no dragon does, and the readers that call this then decline.
  const all = reading.alive.filter(one => /^(?:dragon|wyvern)$/.test(one.name));
  return all.length === 1 && all[0]!.ids.length === 1 ? all[0] : undefined;
};
const ON = /^(?:on|on top of|upon|in|over)$/;
/**
 * Also holds what the visitor does, such as tiptoe, sneak and steal, since it picks the events for
 * both of them.
 */
const SLEEPS =
  /^(?:sleep|snore|nap|doze|dream|be|lie|rest|breathe|curl|tiptoe|sneak|creep|walk|pass|go|slip|come|steal|guard|wake|open|smoke|see|look|try)$/;
const HEAP =
  /^(?:gold|treasure|hoard|coin|pile|heap|jewel|gem|cave|lair|eye|past|nose|smoke|snore|mountain|mound|hill|bed|dream|sleep)s?$/;

/** "A dragon asleep on a pile of gold, and a thief who tiptoes past." */
export const hoard: Reader = reading => {
  const dragon = dragonOf(reading);
  // Taken from the whole text and not from the events, so that "asleep" counts though it isn't a
  // verb.
  const sleeps = reading.says(/\b(?:asleep|sleep\w*|snor\w+|naps?|napping|dozes?|dozing)\b/i);
  if (!dragon || !sleeps) return undefined;
  const others = reading.alive.filter(one => one !== dragon);
  if (others.some(one => one.high > 2) || reading.says(/\b(?:around|roof|sofa|couch|oven|lap|arms|towers?)\b/i))
    return undefined;
  // "A pile of unpaid bills": whatever is in a heap there.
  const heaps = reading.told.named.filter(one => /^(?:pile|heap|hoard|mountain|mound|stack|hill)$/.test(one.noun));
  // Three ways to be the hoard: something the heap is made of, something the dragon is on, or
  // something an event takes place on. In "a pile of gold" the heap has an "of" bond to the gold,
  // so the gold is found and not the pile. Things of 0.9 or higher are passed over, and without
  // any goods the scene still stands.
  const goods = reading.all.find(
    one =>
      !one.isAlive &&
      one.high < 0.9 &&
      (heaps.some(({ bonds }) => bonds.some(({ how, id }) => how === 'of' && id === one.named.id)) ||
        dragon.named.bonds.some(({ how, id }) => ON.test(how) && id === one.named.id) ||
        reading.events.some(event => event.where.some(({ how, id }) => ON.test(how) && id === one.named.id))),
  );
  return {
    pose: 'hoard',
    by: idsOf([dragon]),
    to: idsOf(others).slice(0, 2),
    what: goods?.ids[0],
    events: seenIn(reading, SLEEPS),
    shows: reading.called(HEAP),
    drawn: idsOf(reading.all.filter(one => !one.isAlive && one !== goods && HEAP.test(one.named.noun))),
    place: 'cave',
    isFixed: reading.isAnywhere,
  };
};

const TAME =
  /^(?:touch|stroke|pet|pat|feed|give|offer|kiss|tickle|caress|scratch|rub|befriend|comfort|hug|cuddle|lay|place|put|reach|let|allow|close|shut|lower|bow|smile|look|be|purr|meet|stand|eat|take|approach|walk|come|trust|calm|see|find)$/;
/**
 * Decides whether there is a scene at all, whereas TAME picks the events that go with it. Every
 * verb here is in TAME too; keep it so when adding one, or the deciding verb would be missing from
 * that pattern.
 */
const STROKES =
  /^(?:touch|stroke|pet|pat|feed|give|offer|kiss|tickle|caress|scratch|rub|befriend|comfort|hug|cuddle|lay|place|put|reach)$/;
/** "She puts her hand on the dragon's nose, and it closes its eyes." */
export const muzzle: Reader = reading => {
  const dragon = dragonOf(reading);
  const strokes =
    dragon && reading.event(STROKES, one => /\b(?:touch|hand|nose|snout|head|dragon|him|it)\w*\b/i.test(one.told));
  // The other way in: the dragon lets somebody touch it. There is no stroking event to look into
  // then, so no gift is found either.
  const lets = dragon && reading.event(/^(?:let|allow)$/) && reading.says(/\b(?:touch|stroke|pet|pat|hold)\b/i);
  if (!dragon || (!strokes && !lets)) return undefined;
  const others = reading.alive.filter(one => one !== dragon && one.named.kind === 'person');
  const gift = reading.all.find(
    one =>
      (!one.isAlive || /^(?:teddybear|doll)$/.test(one.name)) &&
      one.high < 0.7 &&
      strokes &&
      isIn(strokes, one.named.id) &&
      !/hand|nose/.test(one.named.noun),
  );
  // Putting, placing or laying needs a hand in the text: "puts her hand on the dragon's nose"
  // passes, "puts a saddle on the dragon" doesn't. Without a stroking event the verb is empty and
  // this test doesn't apply.
  if (!others.length || (/^(?:put|place|lay)$/.test(strokes?.verb ?? '') && !reading.says(/\bhands?\b/i)))
    return undefined;
  return {
    pose: 'muzzle',
    by: idsOf([dragon]),
    to: idsOf(others).slice(0, 3),
    what: gift?.ids[0],
    events: seenIn(reading, TAME),
    shows: reading.called(/^(?:nose|hand|eye|head|snout|finger|palm|neck|face|muzzle|time)s?$/),
    place: 'mountains',
  };
};

const SNEEZES =
  /^(?:sneeze|hiccup|cough|burn|set|light|kindle|ignite|try|breathe|spit|come|go|get|practise|practice|learn|blow|catch|melt|destroy|roast|laugh|hatch|singe|smoke|be|have|fail)$/;
/** "A baby dragon sneezes and sets the curtain on fire", "tries to breathe fire, but only smoke comes out". */
export const sneezing: Reader = reading => {
  const dragon = dragonOf(reading);
  // All three tests have to hold. "Tries to breathe fire, but only smoke comes out" has "but" for
  // the first, "breathe" for the second and "tries" for the third.
  const fails =
    reading.says(/\b(?:only|just|but|nothing|no fire|instead)\b/i) &&
    reading.says(/\b(?:breathe|spit|fire|flames?)\b/i) &&
    reading.says(/\b(?:tr(?:y|ies|ying)|can(?:'t|not)|practi[sc]\w+|learn\w*|first time|smoke|hiccups?)\b/i);
  // "He tries to blow out his candles, and burns the cake"
  const blows =
    reading.says(/\b(?:candles?|cake)\b/i) &&
    reading.says(/\b(?:burn\w*|melts?|flames?|sets? (?:\w+ ){1,3}on fire)\b/i);
  // A candle is a small thing for a dragon, and hard to hit.
  const lights = dragon && reading.event(/^(?:light|kindle|ignite)$/, one => one.by.includes(dragon.named.id));
  if (!dragon || !(reading.says(/\b(?:sneez\w*|hiccups?|coughs?)\b/i) || fails || blows || lights)) return undefined;
  const others = reading.alive.filter(one => one !== dragon && one.named.kind === 'person');
  // A failed fire has no goal, unless something is lit after all. Otherwise a cake comes before
  // whatever else was told, so for a candle and a cake the cake is chosen; the sort is stable and
  // leaves the rest in order.
  const [goal] =
    fails && !lights
      ? []
      : reading.all
          .filter(one => !one.isAlive && one.named.kind === 'thing' && !/fire|flame|smoke|ember/.test(one.name))
          // Its candles are on the cake.
          .sort((a, b) => Number(/cake/.test(b.name)) - Number(/cake/.test(a.name)));
  return {
    pose: 'sneezing',
    by: idsOf([dragon]),
    to: idsOf(others).slice(0, 2),
    what: goal?.ids[0],
    drawn: idsOf(reading.all.filter(one => !one.isAlive && /^(?:fire|flame|smoke|campfire)$/.test(one.name))),
    events: seenIn(reading, SNEEZES),
    shows: reading.called(
      /^(?:candle|birthday candle|cake|birthday|fire|flame|smoke|sneeze|breath|nose|mouth|puff|steam|cloud|price|time|cold|flu)s?$/,
    ),
    place: goal && /curtain|table|sofa|cake|candle|book/.test(goal.name) ? 'living room' : 'mountains',
  };
};

const FIGHTERS =
  /^(?:knight|warrior|hero|heroine|viking|samurai|soldier|prince|princess|paladin|barbarian|king|queen|warlord|gladiator|ranger|fighter|adventurer|slayer|hunter|girl|boy|woman|man|dwarf|elf|orc)$/;
const FIGHTS = /^(?:fight|attack|battle|slay|kill|defeat|confront|challenge|duel|beat|conquer|combat|clash|stab)$/;
const SAVES = /^(?:save|rescue|protect|defend|free|guard)$/;
/** "A knight against a dragon", "a viking fights a giant snake". */
export const slaying: Reader = reading => {
  // Looked for before a plain fight, because it changes who may be the fighter: with a rescue it
  // has to be one of its doers, and not just the first living entry that isn't the beast.
  const saves = reading.event(SAVES, () =>
    reading.says(/\bfrom (?:the|an?|his|her) (?:\w+ )?(?:dragon|monster|wolf|bear|snake|spider|troll)\b/i),
  );
  const fights = saves ?? reading.event(FIGHTS);
  const beast = reading.alive.find(({ named }) => named.kind === 'animal');
  const fighter = reading.alive.find(one => one !== beast && (!saves || saves.by.includes(one.named.id)));
  const saved = reading.alive.filter(one => one !== beast && one !== fighter);
  // A rescue leaves room for two more besides knight and dragon, a plain fight for none: "a knight
  // fights a dragon while a princess watches" is declined, "a knight saves a princess from a
  // dragon" isn't.
  if (!fights || !beast || !fighter || saved.length > (saves ? 2 : 0)) return undefined;
  if (
    fighter.named.kind !== 'person' ||
    !FIGHTERS.test(fighter.named.noun) ||
    fighter.ids.length > 1 ||
    beast.ids.length > 1 ||
    beast.high < 0.5 ||
    reading.says(
      /\b(?:rid(?:es|ing)|on (?:a|his|her) (?:horse|snail|back)|tiny|little|eats?|swallow\w*|pillow|chess|cards?|water|sea|ships?)\b/i,
    )
  )
    return undefined;
  // The beast comes first in to, so that the cut to three falls on those who are saved.
  return {
    pose: 'slaying',
    by: idsOf([fighter]),
    to: idsOf([beast, ...saved]).slice(0, 3),
    events: reading.events,
    shows: reading.called(/^(?:sword|shield|fire|flame|fight|battle|lance|armou?r|epic|castle|breath)s?$/),
    drawn: idsOf(
      reading.all.filter(each => !each.isAlive && /^(?:sword|shield|fire|flame|lance|spear)$/.test(each.name)),
    ),
    place: 'mountains',
  };
};
