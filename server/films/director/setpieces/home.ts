/*
 * Recognises five scenes of home life: two dancing, one waiting at a table, a first taste,
 * something fresh from the oven, and baking. Each reader looks for an event with fitting verbs and
 * objects, lets certain words in the text veto it, and then splits the cast into by, to and drawn.
 * What is left over of things and events goes into shows and events through lists of words that
 * belong to the scene. Word lists for baked goods are shared by two of the readers, and the module
 * exports only the ordered list.
 */
import type { Event, Named } from '../../../../models/language/grammar/told';
import type { Member } from '../cast';
import { SORTS } from '../sorts';
import {
  besides,
  castOf,
  companyOf,
  doersOf,
  everybody,
  idOf,
  idsOf,
  isAlive,
  isPerson,
  membersOf,
  notIn,
  objectsOf,
  type Reader,
} from './reading';

/** What people do at home, with each other and alone: they dance, bake, taste it, and wait for somebody at a table. */

const swaying: Reader = reading => {
  const { told, text } = reading;
  // Spinning or twirling isn't dancing by itself: it counts only with a kitchen, living room or
  // music in the text, and only if somebody living is spun.
  const event =
    reading.event(/^(?:dance|waltz|sway|slow-dance|slowdance|tango)$/) ??
    (/\b(?:kitchen|living room|music|radio|song)\b/i.test(text)
      ? reading.event(/^(?:spin|twirl|whirl)$/, one => one.what.some(id => isAlive(told.named[id]!)))
      : undefined);
  if (!event || /\b(?:puddles?|bonfire|battle|ballet|flamenco|cracks?|breaks?)\b/i.test(text)) return undefined;
  const by = companyOf(reading, event).filter(isPerson(reading));
  // Two dancers are taken as they are, and a single one is joined by the living ones the verb is
  // aimed at, without repeats. None or more than two give an empty list, which the check on length
  // below refuses. The steps up to that check change this array in place, so they have to stay
  // before it.
  const all =
    by.length === 2
      ? by
      : by.length === 1
        ? [
            ...new Set([
              ...by,
              ...castOf(
                reading,
                [...event.what, ...event.to].filter(id => isAlive(told.named[id]!)),
              ),
            ]),
          ]
        : [];
  // "He takes her hand and shows her how he used to waltz."
  if (
    all.length === 1 &&
    /\b(?:shows? (?:him|her|them)|teach\w*|takes? (?:his|her|a|an|the)[^.!?]{0,20} hand|asks?|together|with)\b/i.test(
      text,
    )
  )
    all.push(
      ...everybody(reading)
        .filter(id => !all.includes(id) && isPerson(reading)(id))
        .slice(0, 1),
    );
  // "We dance in the kitchen": there are two, though one of them isn't told of.
  const isWe = all.length === 1 && /\bwe\b|\bus\b/i.test(text);
  // "My wedding: we dance": then it is those two.
  const wed = castOf(reading, reading.called(/^(?:bride|groom|bridegroom)$/));
  // Puts the couple in the place of the one dancer found, and only when both of them are in the
  // cast.
  if (wed.length === 2 && all.length === 1) all.splice(0, 1, ...wed);
  // "She has her head on his shoulder": that is one of them.
  const pets = everybody(reading).filter(id => !isPerson(reading)(id));
  // Animals aren't counted as others, so a dog in the kitchen doesn't spoil the dance. The first
  // of them goes into to, behind the partner.
  const others = everybody(reading).filter(notIn([...all, ...pets]));
  // Whoever marries dances there.
  const isTheirs = /\bweddings?\b/i.test(text) || /\b(?:her|his) (?:head|cheek|hand|arms?)\b/i.test(text);
  // It takes exactly two, or one who says "we". Other people are let in only at a wedding or where
  // a head, cheek, hand or arm is told of, and then two at most: a third refuses the scene.
  if ((all.length !== 2 && !isWe) || (others.length > 0 && !(isTheirs && others.length < 3))) return undefined;
  const shows = reading.called(
    /^(?:fridge|refrigerator|light|lights|radio|music|song|record|kettle|candle|candles|steam|rain|moonlight|dance|fairy ?lights?|slow|door|tune|jazz|head|shoulder|cheek|arm|arms|soup|pasta|spaghetti|noodles|milk|rice|potato\w*|sauce|water|something|dinner|food|pot|pan|stove|oven|pyjamas?|partner|wedding|garden)$/,
  );
  // Rain or snow moves the dance to the street unless a kitchen, a living room or "outside" is
  // named, so "dancing in the kitchen, rain outside" stays in the kitchen.
  return {
    pose: 'swaying',
    by: all.slice(0, 1),
    to: [...all.slice(1), ...pets.slice(0, 1)],
    drawn: [...others, ...castOf(reading, shows)].filter(notIn([...all, ...pets])),
    shows,
    events: besides(
      reading,
      [event],
      /^(?:marry|watch|burn|bubble|overflow|spin|twirl|sit|take|show|ask|teach|greet|cry|weep|rest|lay|put|be|play|rain|steam|boil|whistle|start|begin|smile|laugh|shine|glow|hold|light|snow|fall|turn|hum|sing|kiss|hug|look|go|stay|have|close|lean)$/,
    ),
    place:
      /\b(?:rain|street|puddles?|snow)\b/i.test(text) && !/\b(?:kitchen|outside|living)\b/i.test(text)
        ? 'street'
        : 'kitchen',
  };
};

const BAKED =
  /^(?:bread|dough|cake|cakes|cookies?|biscuits?|pies?|pizzas?|dumplings?|ravioli|pierogi|gyoza|cupcakes?|muffins?|pancakes?|rolls?|loaf|loaves|gingerbread|pastry|pasta|noodles|birthday cake|tart|croissants?|buns?)$/;
const BAKES = /^(?:bake|make|knead|fold|roll|cook|prepare|teach|show|learn|help|shape|try|work)$/;
const baking: Reader = reading => {
  const { told, text } = reading;
  // The verb bake is enough alone. The others are too common and need something from BAKED as
  // their object, so "makes bread" counts and "makes a plan" doesn't.
  const event = reading.event(
    BAKES,
    one =>
      (one.verb === 'bake' || objectsOf(reading, one).some(({ noun, name }) => BAKED.test(noun) || BAKED.test(name))) &&
      doersOf(reading, one).length > 0,
  );
  if (
    !event ||
    /\b(?:shop|sells?|salute|alive|climbs?|throws?|dragons?|escap\w*|walks? away|opens? the oven)\b/i.test(text)
  )
    return undefined;
  const by = companyOf(reading, event);
  // Doers come first, then those the event is aimed at, then anybody else alive. The set drops
  // repeats but keeps the first position, so whoever bakes stays in front when the list is cut to
  // four.
  const all = [
    ...new Set([
      ...by,
      ...castOf(
        reading,
        [...event.what, ...event.to, ...told.named.map(idOf)].filter(id => isAlive(told.named[id]!)),
      ),
    ]),
  ].slice(0, 4);
  if (!all.some(isPerson(reading))) return undefined;
  const things = told.named
    .filter(
      ({ noun, name }) =>
        BAKED.test(noun) ||
        BAKED.test(name) ||
        /^(?:flour|table|oven|kitchen table|window|sun|smoke|apron|rolling ?pin|sunlight|bowl|nose|piece|bit)$/.test(
          noun,
        ),
    )
    .map(idOf);
  return {
    pose: 'baking',
    by: all.slice(0, 1),
    to: all.slice(1),
    drawn: castOf(reading, things).filter(notIn(all)),
    shows: things,
    events: besides(
      reading,
      [event],
      /^(?:laugh|smile|be|teach|show|help|fold|bake|knead|make|smoke|come|shine|giggle|learn|sing|smell|cover|burn|go|rise|try|stand|steal|take|sneak|nibble|snatch|eat)$/,
    ),
    place: 'kitchen',
    // The street only smells it.
    isFixed: !/\b(?:bakery|village|garden|outside|outdoors|market|camp\w*|castle|stone)\b/i.test(text),
  };
};

/** "Takes a pie out of the oven", "and the baker smells it", "carries his first loaf" */
const ovenfresh: Reader = reading => {
  const { told, text } = reading;
  const isBaked = ({ noun, name }: Named) =>
    BAKED.test(noun) || BAKED.test(name) || /\b(?:pie|cake|bread|rolls?|buns?|tarts?|pretzels?|muffins?)$/.test(name);
  const isOven = /\bovens?\b/i.test(text);
  // With an oven in the text the verbs are those of taking out. Without one they are those of
  // carrying and showing, and a baker has to be mentioned. Doers are tested for being baked as
  // well as objects, because in "the pie comes out of the oven" the pie is the doer.
  const event = reading.event(
    isOven
      ? /^(?:take|pull|get|lift|bring|come|remove|slide|draw|fetch|put)$/
      : /^(?:carry|hold|show|present|smell|lift|admire)$/,
    one =>
      (isOven || /\bbaker\w*\b/i.test(text)) &&
      ([...one.by.map(id => told.named[id]!), ...objectsOf(reading, one)].some(isBaked) ||
        // "A tray of cinnamon rolls"
        (isOven &&
          /\b(?:rolls|buns|bread|cookies|croissants|muffins|pies?|cakes?|loaves|pizzas?|tarts?)\b/i.test(one.told))),
  );
  if (!event || /\b(?:dragon|witch|gretel|burn\w*|burnt|black|smoke alarm|gingerbread man)\b/i.test(text))
    return undefined;
  const own = doersOf(reading, event);
  // If the event has no doer of its own, the first of everybody leads; otherwise the doers stay in
  // front.
  const all = [...new Set([...own, ...everybody(reading)])];
  if (!all.length) return undefined;
  const things = told.named
    .filter(
      one =>
        isBaked(one) ||
        /^(?:ovens?|eyes?|steam|smoke|tray|roll|cinnamon|cinnamon roll|kitchen|apron|smell|morning|piece|first)$/.test(
          one.noun,
        ),
    )
    .map(idOf);
  return {
    pose: 'ovenfresh',
    by: all.slice(0, 1),
    to: all.slice(1, 2),
    drawn: castOf(reading, things).filter(notIn(all)),
    shows: things,
    events: besides(
      reading,
      [event],
      /^(?:take|pull|get|come|sit|hope|beg|want|smell|sniff|close|smile|laugh|yawn|be|steam|fill|rise|look|watch|wait|cheer|wake|stretch|feel|love)$/,
    ),
    place: 'kitchen',
  };
};

/**
 * Being alive rules a member out, so an animal that could also pass as food isn't taken for a
 * meal.
 */
const isMeal = (one: Member) => !one.isAlive && (SORTS.food(one) || SORTS.drink(one));
/**
 * Simply eating isn't a tasting. The text has to hold a face, a first bite, a strong flavour or a
 * reaction as well.
 */
const RESULT =
  /\b(?:faces?|first (?:time|taste|bite)|disgust\w*|spits?|terrible|awful|delicious|sour|lemons?|spicy|chil[il]\w*|regrets?|grimaces?|yuck\w*|hot sauce|pepper|cries|surpris\w*|too (?:hot|salty|sweet))\b/i;
const tasting: Reader = reading => {
  const { text } = reading;
  const event = reading.event(
    /^(?:taste|try|eat|bite|sip|drink|lick|sample|have|swallow)$/,
    one =>
      membersOf(reading, [...one.what, ...one.to, ...one.where.map(({ id }) => id)]).some(isMeal) &&
      doersOf(reading, one).length === 1,
  );
  if (!event || !RESULT.test(text) || /\b(?:dragons?|breath\w*|magic|potion|grows?|shrinks?|turns into)\b/i.test(text))
    return undefined;
  const by = doersOf(reading, event);
  // The event was accepted because the same filter found a meal among the same ids, so there is a
  // first one to read below. It becomes what, and any further meals are only drawn.
  const meals = membersOf(reading, [...event.what, ...event.to, ...event.where.map(({ id }) => id)]).filter(isMeal);
  const friends = everybody(reading).filter(notIn(by));
  return {
    pose: 'tasting',
    by,
    to: friends.slice(0, 2),
    what: meals[0]!.ids[0],
    drawn: idsOf(meals.slice(1)),
    shows: reading.called(/^(?:face|time|spoon|bowl|bite|taste|pot|expression|sauce|soup)$/),
    events: besides(
      reading,
      [event],
      /^(?:make|pull|be|cry|laugh|smile|spit|grimace|regret|love|hate|look|get|turn|cough|shake|like|scream|have|film|watch|want|go)$/,
    ),
    place: 'kitchen',
  };
};

const isComing = (one: Event) => /^(?:come|arrive|appear|show|turn|join|enter)$/.test(one.verb);
const lonely: Reader = reading => {
  const { told, text } = reading;
  const isSet = /\btwo plates|second plate|table for two|two (?:glasses|cups|chairs)|empty (?:chair|seat)\b/i.test(
    text,
  );
  const isOut = /\b(?:restaurant|diner|caf[eé]|dinner|candlelit|candle-lit)\b/i.test(text);
  const waits = reading.event(
    /^(?:wait|sit|place|put|set|lay|eat|dine|look|check)$/,
    one => doersOf(reading, one).length === 1,
  );
  const isAlone =
    /\b(?:alone|lonely|nobody|no one|never|does ?n['’]?t|do ?n['’]?t|didn['’]?t|stood up|waits?|waiting|one (?:back|away)|empty)\b/i.test(
      text,
    );
  // A table set for two needs just a sign of being alone. A restaurant, diner or dinner needs
  // waiting, being alone or being stood up in so many words, since many other scenes take place
  // there too.
  if (!waits || !isAlone || !(isSet || (isOut && /\b(?:waits?|waiting|alone|stood up)\b/i.test(text))))
    return undefined;
  if (/\b(?:outside|window|street|rain)\b/i.test(text)) return undefined;
  const by = doersOf(reading, waits);
  // Reading the first entry is sound because the waiting event was accepted only with exactly one
  // doer.
  if (!isPerson(reading)(by[0]!)) return undefined;
  const comes = reading.events.filter(one => isComing(one) && !doersOf(reading, one).some(id => by.includes(id)));
  // Company is whoever arrives, or else sits, jumps or lies there. It has to be a person or lower
  // than 0.6, so an animal of 0.4 may join the table and one of 0.6 may not.
  const friend = [...comes, ...told.events.filter(one => /^(?:sit|jump|lie)$/.test(one.verb))]
    .flatMap(one => doersOf(reading, one))
    .filter(id => !by.includes(id) && (isPerson(reading)(id) || reading.company.cast[id]!.high < 0.6));
  // An arrival that is denied counts as being stood up, and so do nobody, no one and never.
  const isJilted = told.events.some(one => one.isNot && isComing(one)) || /\bnobody|no one|never\b/i.test(text);
  const shows = reading.called(
    /^(?:ring|pocket|plate|plates|clock|candle|candles|watch|table|chair|seat|time|nobody|glass|wine|box|dinner|roses?|flowers?)$/,
  );
  // People told of other than the one who waits. When nobody comes, to stays empty and these go
  // into drawn and shows instead, so the missing one is still pictured without sitting at the
  // table.
  const missing = told.named
    .filter(one => one.kind === 'person' && !castOf(reading, [one.id]).some(id => by.includes(id)))
    .map(idOf);
  return {
    pose: 'lonely',
    by,
    to: isJilted ? [] : friend.slice(0, 1),
    drawn: castOf(reading, [...shows, ...(isJilted ? missing : [])]).filter(
      notIn([...by, ...(isJilted ? [] : friend)]),
    ),
    shows: [...shows, ...(isJilted ? missing : [])],
    events: besides(
      reading,
      [],
      /^(?:wait|come|sit|place|put|set|lay|eat|dine|look|check|arrive|appear|show|turn|join|enter|be|cry|sigh|light|burn|drink|order|stare|smile|hold|have|take|go|leave|clear|remove|pour|stay)$/,
    ),
    place: /\bplates?\b/i.test(text) && !isOut ? 'kitchen' : 'restaurant',
  };
};

/**
 * A wish about baking bread and lifting it out of the oven can suit both ovenfresh and baking, so
 * their order counts wherever the first match is taken.
 */
export const home: readonly Reader[] = [swaying, lonely, tasting, ovenfresh, baking];
