/*
 * Turns a told story about a private feeling into a staged scene. Each reader takes the reading,
 * gives up with undefined as soon as wording, cast or events don't fit, and otherwise returns a
 * pose with its actors, the extra figures to draw, the named words it covers, the events it
 * accounts for and a place. The readers share no state. Two kinds of id run through them: ids of
 * what the story names, which go into `shows`, and ids of cast members, which castOf derives from
 * them and which go into `by`, `to` and `drawn`.
 */
import { SORTS } from '../sorts';
import {
  besides,
  castOf,
  companyOf,
  doersOf,
  everybody,
  idOf,
  isAlive,
  isPerson,
  membersOf,
  notIn,
  type Reader,
  type Reading,
} from './reading';

/** Who cries, who dances though nobody sees it, who is taught, and on whose head the cake lands. */

/** Whom somebody waits for or thinks of isn't there. */
const present = (reading: Reading) => {
  const { events } = reading.told;
  // Somebody is away if a longing verb points at them ("waits for him", "misses him") and they do
  // nothing themselves. In "She waits for him and he comes" he is the doer of "comes", so the last
  // filter takes him off the list again.
  const away = events
    .filter(({ verb }) => /^(?:wait|think|remember|miss|long|cry|hope|look)$/.test(verb))
    .flatMap(({ where, what, verb }) => [
      ...where.filter(({ how }) => /^(?:for|of|about|after)$/.test(how)).map(({ id }) => id),
      ...(/^(?:remember|miss)$/.test(verb) ? what : []),
    ])
    .filter(id => !events.some(one => !one.isNot && one.by.includes(id)));
  // `away` holds ids of named words, `gone` the cast members behind them. Callers need both: the
  // first for `shows`, the second for `drawn`.
  const gone = castOf(reading, away);
  return { there: everybody(reading).filter(notIn(gone)), gone, away };
};

/**
 * What a person may do at the window without spoiling the quiet picture. A verb added here lets
 * windowseat accept more stories.
 */
const SITS_THERE =
  /^(?:look|stare|lean|sit|rest|watch|gaze|listen|wait|press|cry|think|dream|be|have|rain|put|wear|miss|ride|travel|close|drive|pass|run|feel|smile|breathe|stay|remember)$/;
const windowseat: Reader = reading => {
  const { told, text } = reading;
  const window = told.named.find(({ noun, name }) => /^window|window$/.test(noun) || name === 'window');
  const { there: all, gone, away } = present(reading);
  // Whoever is missed doesn't count, so "She misses him" still leaves one person at the window.
  // The length is tested before `all[0]` is read.
  if (!window || all.length !== 1 || !isPerson(reading)(all[0]!)) return undefined;
  // Naming a window isn't enough. Somebody has to lean a head on it, look or sit with "window"
  // following within 40 characters, or rain has to come shortly before it, within one sentence.
  if (
    !/\b(?:head|forehead|cheek)\b[^.!?]{0,30}\b(?:on|against|at|to) the (?:\p{L}+ )?(?:window|glass)|\b(?:looks?|looking|stares?|staring|gaz\w+|watch\w*|dream\w*|sits?|sitting|leans?|leaning)\b[^.!?]{0,40}\bwindow|\brain\w*[^.!?]{0,30}\bwindow/iu.test(
      text,
    )
  )
    return undefined;
  // Tested against the whole text, so one such word anywhere gives the story up: shop windows,
  // climbing in and broken panes are other scenes.
  if (
    /\b(?:shop|store|bakery|castle|tower|space\w*|opens?|climbs?|jumps?|throws?|knocks?|haunted|burning|house at night|broken|writes?|draws?|lights up|from outside|through the window of|robin|bird|outside has)\b/i.test(
      text,
    )
  )
    return undefined;
  const events = besides(reading, [], SITS_THERE);
  // Every event that isn't negated has to be accounted for, or the picture would silently drop
  // part of the story.
  if (told.events.some(one => !one.isNot && !events.includes(one))) return undefined;
  const shows = reading.called(
    /^(?:window|glass|rain|headphones?|earphones?|head|forehead|cheek|music|song|bus|train|tram|car|seat|raindrops?|city|light|lights|tear|street|landscape|rest|world)s?$/,
  );
  // The one who is missed is drawn as well, but never as the sitter: `by` holds just the person
  // present.
  return {
    pose: 'rainseat',
    by: all,
    drawn: [...gone, ...castOf(reading, shows)].filter(notIn(all)),
    shows: [...shows, ...away],
    events,
    place: 'living room',
  };
};

const weeping: Reader = reading => {
  const { told, text } = reading;
  const event = reading.event(/^(?:cry|weep|sob|bawl)$/);
  // "Cry" is among the longing verbs, so in "She cries for her cat" the cat counts as gone and she
  // is still the one person left.
  const { there: all, gone } = present(reading);
  if (!event || all.length !== 1 || !isPerson(reading)(all[0]!)) return undefined;
  const events = besides(
    reading,
    [event],
    /^(?:rain|stand|sit|be|look|snow|fall|run|wipe|hide|cover|stay|walk|smile|laugh|wait|feel|try|stop)$/,
  );
  // As at the window, an event left over ends the attempt. The listed words do so too, even when
  // the crying itself would fit.
  if (
    told.events.some(one => !one.isNot && !events.includes(one)) ||
    /\b(?:baby|throne|sword|grave|bench|robot|umbrella|queen|king)\b/i.test(text)
  )
    return undefined;
  const shows = reading.called(/^(?:tear|rain|face|eye|cheek|joy|happiness|hand|mascara)s?$/);
  return {
    pose: 'weeping',
    by: all,
    drawn: [...gone, ...castOf(reading, shows)].filter(notIn(all)),
    shows,
    events,
    place: 'street',
  };
};

const solo: Reader = reading => {
  const { text } = reading;
  const event = reading.event(/^(?:dance|groove|boogie)$/);
  // Counts everybody, also those merely thought of, unlike windowseat and weeping. A dancer who
  // dreams of somebody else makes two and isn't solo.
  const all = everybody(reading);
  if (!event || all.length !== 1) return undefined;
  const by = companyOf(reading, event);
  // The text has to hint at home or at nobody watching, and must not name a stage, a street or the
  // like. "Dances in the kitchen" passes, "dances on the kitchen roof" doesn't.
  if (
    !by.length ||
    !isPerson(reading)(by[0]!) ||
    !/\b(?:kitchen|living|bed ?room|home|alone|radio|headphones?|apartment|flat|bathroom|corridor|hallway|nobody|no one)\b/i.test(
      text,
    ) ||
    /\b(?:stage|ballet|flamenco|ice|street|storm|roof)\b/i.test(text)
  )
    return undefined;
  const shows = reading.called(/^(?:radio|headphones?|earphones?|music|song|record|light|evening|joy|fridge|spoon)s?$/);
  // Events that don't fit the list are left out of `events`, but they don't stop this reader as
  // they stop weeping.
  return {
    pose: 'solo',
    by,
    drawn: castOf(reading, shows).filter(notIn(by)),
    shows,
    events: besides(
      reading,
      [event],
      /^(?:be|play|sing|smile|laugh|have|wear|listen|clean|cook|think|hear|go|enjoy|feel|turn|spin)$/,
    ),
    place: 'kitchen',
  };
};

const splat: Reader = reading => {
  const { told, text } = reading;
  // A broad first sieve: after the preposition nearly any word will do. The food and the event
  // found below decide.
  if (
    !/\b(?:lands?|falls?|drops?|flies|ends up|hits?|splats?|smash\w*|splash\w*|gets?|throws?|pushes|shoves)\b[^.!?]{0,40}\b(?:on|onto|into|in|at|over|all over) (?:(?:his|her|their|my|the|our|an?|\p{L}+['’]s) )?(?:(?:\p{L}+ ){0,2}(?:head|face|hat|lap)|\p{L}+)\b/iu.test(
      text,
    )
  )
    return undefined;
  const foods = told.named.filter(one =>
    /^(?:cake|pie|pizza|dough|spaghetti|soup|pudding|ice ?cream|custard|pancake|cream|porridge|wedding cake|birthday cake|pasta|tomato|curry|plate|jelly|milkshake)$/.test(
      one.noun,
    ),
  );
  // First choice is food that moves by itself ("the cake lands on his head"), then food that
  // somebody throws or drops. The second way needs head, face or lap in the event's own words,
  // since a dropped cake alone hits nobody.
  const event =
    told.events.find(
      one =>
        !one.isNot &&
        /^(?:land|fall|drop|fly|end|hit|splat|splash|smash)$/.test(one.verb) &&
        one.by.some(id => foods.some(food => food.id === id)),
    ) ??
    told.events.find(
      one =>
        !one.isNot &&
        /^(?:drop|throw|push|smash|put|shove|land|get)$/.test(one.verb) &&
        one.what.some(id => foods.some(food => food.id === id)) &&
        /\b(?:head|face|lap)\b/i.test(one.told),
    );
  if (!event || /\b(?:floor|ground|dog|cat|sky|fight|table)\b/i.test(text)) return undefined;
  // A head isn't alive, but its owner is. Each target is looked up together with what it belongs
  // to, so "on his head" leads to him, and the lifeless head is filtered out.
  const hit = castOf(
    reading,
    [...event.where.map(({ id }) => id), ...event.to, ...event.what]
      .flatMap(id => [id, told.named[id]!.of ?? id])
      .filter(id => isAlive(told.named[id]!)),
  );
  const all = everybody(reading);
  // If no target is found, the last person of the story gets it. With two people [A, B] and no
  // hit, B is struck and A is the thrower; if A is hit, B throws.
  const to = hit.length ? hit.slice(0, 1) : all.slice(-1);
  const by = all.filter(notIn(to)).slice(0, 1);
  if (!to.length) return undefined;
  const [food] = membersOf(reading, foods.map(idOf)).filter(one => one.ids.length > 0);
  const shows = reading.called(/^(?:head|face|hat|lap|tray|air)$/);
  // Somebody alone with a cake is both thrower and victim, so `by` falls back to `to` and is never
  // empty.
  return {
    pose: 'splat',
    by: by.length ? by : to,
    to,
    what: food?.ids[0],
    drawn: castOf(reading, shows).filter(notIn([...all, ...(food?.ids ?? [])])),
    shows,
    events: besides(
      reading,
      [event],
      /^(?:trip|stumble|slip|fall|throw|toss|carry|laugh|gasp|drop|land|fly|lick|cry|be|run|bring|serve|spin|look|catch|juggle)$/,
    ),
    place: /\bwaiter|waitress\b/i.test(text) ? 'restaurant' : 'kitchen',
  };
};

/** Whoever only mends something by themselves teaches nobody. */
const KIN = /\b(?:teach\w*|shows?|showing|explains?|together|grand\w+|father|mother|dad|mum|mom|son|daughter)\b/i;
const TEACHES = /^(?:teach|show|help|explain|repair|fix|mend|build)$/;
const teaching: Reader = reading => {
  const { told, text } = reading;
  const event = reading.event(TEACHES, one => doersOf(reading, one).length > 0);
  if (!event || !/\b(?:repairs?|fix\w*|mend\w*|how (?:to|a|an|the)|works?|together|solder\w*|carv\w*)\b/i.test(text))
    return undefined;
  const by = doersOf(reading, event);
  // Doers come first, and the set drops their second mention. With doers [2] and everybody [1, 2]
  // this gives [2, 1]: 2 teaches, 1 learns.
  const all = [...new Set([...by, ...everybody(reading)])];
  if (!KIN.test(text) || /\bwall\b/i.test(text)) return undefined;
  if (all.length !== 2 || !all.every(isPerson(reading))) return undefined;
  // What is being mended has to pass SORTS.small. The first such thing becomes `what`, the others
  // are merely drawn.
  const things = membersOf(reading, told.named.filter(one => one.kind === 'thing').map(idOf)).filter(
    one => one.ids.length > 0 && SORTS.small(one),
  );
  const [thing] = things;
  // Lessons in riding, cooking, magic and so on are turned down, even if a small thing and two
  // people are there.
  if (
    !thing ||
    /\b(?:swim|ride|bike|bicycle|drive|dance|cook|bake|fish|shoot|car|tractor|tie|sword|bow|magic|spell)\b/i.test(text)
  )
    return undefined;
  return {
    pose: 'teaching',
    by: all.slice(0, 1),
    to: all.slice(1),
    what: thing.ids[0],
    drawn: things.slice(1).flatMap(({ ids }) => ids),
    events: besides(
      reading,
      [event],
      /^(?:repair|fix|mend|show|teach|help|work|tick|smile|laugh|watch|look|learn|be|start|ring|play|build|run|go)$/,
    ),
    place: 'workshop',
  };
};

const quarrelling: Reader = reading => {
  const { told, text } = reading;
  // "Break" counts only with "up": "they break up" is a quarrel, "they break a vase" isn't.
  const event = reading.event(
    /^(?:argue|quarrel|fight|shout|yell|bicker|break|scream)$/,
    one => one.verb !== 'break' || one.particle === 'up' || /\bbreak\w* up\b/i.test(one.told),
  );
  if (
    !event ||
    !/\b(?:couples?|husband|wife|girlfriend|boyfriend|parents|mother|father|mum|mom|dad|sisters?|brothers?|friends?|lovers?|neighbou?rs?|roommates?|they)\b/i.test(
      text,
    )
  )
    return undefined;
  // "Over a" or "over the" points to a quarrel about some object, which this pose doesn't show.
  if (
    /\b(?:sword|dragon|pillow|snow|food|water|knight|over (?:a|the)|boxing|hedge|dogs?|cats?|dinner|table|for the|remote|karate|street)\b/i.test(
      text,
    )
  )
    return undefined;
  const all = everybody(reading);
  if (all.length !== 2 || !all.every(isPerson(reading))) return undefined;
  const leaver = told.events.find(one => !one.isNot && /^(?:leave|go|walk|storm|slam|pack|run)$/.test(one.verb));
  // Whoever walks out becomes `by`, whatever the order of naming. With people [1, 2] and 2
  // storming off, `by` is [2] and `to` is [1].
  const by = leaver ? doersOf(reading, leaver).slice(0, 1) : all.slice(0, 1);
  const events = besides(
    reading,
    [event],
    /^(?:laugh|hug|kiss|cry|leave|go|walk|storm|slam|apologise|apologize|forgive|make|be|stop|start|look|end|have|say|turn|begin|pack|scream|shout)$/,
  );
  // `by` is empty when the leaving event has no doer; then nobody can be placed.
  if (!by.length || told.events.some(one => !one.isNot && !events.includes(one))) return undefined;
  const shows = told.named.filter(one => one.kind !== 'person' && one.kind !== 'place').map(idOf);
  return {
    pose: 'quarrelling',
    by,
    to: all.filter(notIn(by)),
    drawn: castOf(reading, shows).filter(notIn(all)),
    shows,
    events,
    place: 'living room',
  };
};

/** "She leaves her key on the table and goes." */
const leavingHome: Reader = reading => {
  const { told } = reading;
  const lays = reading.event(
    /^(?:leave|put|lay|place|drop|set)$/,
    one =>
      /\b(?:keys?|ring|letter|note|photo)\b[^.!?]*\bon the (?:kitchen )?table\b/i.test(one.told) &&
      doersOf(reading, one).length === 1,
  );
  // "Leave" is in both lists, so the same event must not serve twice. "She leaves her key on the
  // table" alone has no second event and is turned down.
  const goes = reading.event(/^(?:go|leave|walk|close|shut|exit)$/, one => one !== lays);
  const all = everybody(reading);
  if (!lays || !goes || all.length !== 1 || !isPerson(reading)(all[0]!)) return undefined;
  const [thing] = membersOf(reading, lays.what).filter(one => one.ids.length > 0);
  const rest = told.named.filter(one => !isAlive(one) && one.kind !== 'place').map(idOf);
  // The thing laid down is `what`, so it is taken out of `drawn` and doesn't appear twice.
  return {
    pose: 'leavingHome',
    by: all,
    what: thing?.ids[0],
    drawn: castOf(reading, rest).filter(id => !all.includes(id) && id !== thing?.ids[0]),
    shows: rest,
    events: besides(
      reading,
      [lays, goes],
      /^(?:take|put|pack|close|shut|cry|turn|look|go|leave|walk|be|open|grab|wear|switch)$/,
    ),
    place: 'living room',
  };
};

/**
 * Stories can fit more than one reader. Someone crying with her head against the window suits both
 * windowseat and weeping, so a caller that stops at the first answer gets the window.
 */
export const feelings: readonly Reader[] = [leavingHome, quarrelling, splat, windowseat, weeping, solo, teaching];
