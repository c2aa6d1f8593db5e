import { besides, idsOf, type Reader, seenIn } from '../reading';

/** Whoever has a sword: alone, or against somebody else who has one. */

const SWORDSMEN = /^(?:samurai|ronin|shogun|kensei|swords(?:wo)?man|ninja)$/;
const AROUND =
  /^(?:sword|katana|blade|sheath|grass|field|flower|poppy|rose|bamboo|forest|bamboo forest|blossom|cherry blossom|cherry|petal|tree|leaf|wind|rain|snow|sun|moon|hand|sunset|mist|fog|meadow|hill|night|water|bridge|river)s?$|flowers?$/;

/** "A samurai stands among falling blossoms and slowly draws his sword." */
export const swordsman: Reader = reading => {
  const people = reading.alive.filter(({ named }) => named.kind !== 'part');
  // "A samurai girl", "a samurai cat": whoever has hands for it.
  const one = people.find(
    ({ named, ids }) =>
      (SWORDSMEN.test(named.noun) || /\b(?:samurai|ronin)\b/i.test(`${named.name} ${named.told}`)) &&
      reading.company.cast[ids[0]!]?.look,
  );
  if (!one || one.ids.length > 1) return undefined;
  const others = people.filter(each => each !== one && !AROUND.test(each.named.noun));
  // "Against a mosquito": somebody as small as that is all the more trouble.
  const foe = others.find(({ named, high, ids }) => named.kind === 'animal' && high < 0.4 && ids.length === 1);
  const isAgainst = reading.says(/\b(?:vs\.?|versus|against|fights?|fighting|battles?)\b/i);
  if (others.length > (foe && isAgainst ? 1 : 0)) return undefined;
  const verbs =
    /^(?:draw|pull|unsheathe|take|raise|lift|stand|be|stay|wait|blow|fall|rain|look|close|open|breathe|sway|move|blossom|bloom|fight|kneel|stare|grow|drift|flow)$/;
  // Only petals, leaves and rain fall there.
  const own = seenIn(reading, verbs).filter(
    ({ verb, by }) =>
      verb !== 'fall' ||
      reading.says(/\bfalling (?:\w+ )?(?:blossoms?|petals|leaves|snow\w*|cherry)\b/i) ||
      by.every(id => AROUND.test(reading.told.named[id]!.noun) && !/bamboo|tree/.test(reading.told.named[id]!.noun)),
  );
  if (own.length < reading.events.length || reading.says(/\b(?:duel|enemy|opponent|rival|each other)\b/i))
    return undefined;
  return {
    pose: 'swordsman',
    by: one.ids,
    to: foe?.ids,
    drawn: idsOf(reading.all.filter(each => each !== one && each !== foe)),
    events: own,
    shows: reading.called(AROUND),
    place: 'field',
  };
};

const FIGHTS = /^(?:fight|duel|battle|clash|spar|fence|cross)$/;
const ARMED =
  /^(?:knight|samurai|ronin|ninja|viking|gladiator|musketeer|pirate|swords(?:wo)?man|warrior|soldier|crusader|paladin|prince|king|queen|elf|orc|barbarian|fencer)$/;
const UNARMED =
  /\b(?:wizards?|witch(?:es)?|sorcer\w+|mages?|warlocks?|fire|lightning|snow ?balls?|pillows?|food fight|water|tomato\w*|pies?|box(?:ing|ers?|es)?|wands?|spells?|magic|lasers?|lightsabers?|guns?|arrows?|horses?|jousting|dance)\b/i;
/** "Two knights fight on a bridge, and one of them loses his sword", "with baguettes", "but both stop to pet a dog". */
export const fencing: Reader = reading => {
  const fights =
    reading.event(FIGHTS) ?? (reading.says(/\b(?:sword|knight)[- ]?fight\w*\b/i) ? reading.events[0] : undefined);
  // Two samurai have looked at each other for a long time, before they do anything.
  if (reading.says(/\bfight\w* (?:over|about|for)\b/i)) return undefined;
  if (!fights || (fights.verb === 'duel' && reading.says(/\b(?:samurais?|ronins?)\b/i))) return undefined;
  // "My boss and I as knights" are two.
  const isRole = reading.says(/\bas (?:two )?(?:knights|samurais?|pirates|vikings|gladiators|musketeers)\b/i);
  const people = reading.alive.filter(
    ({ named }) =>
      named.kind === 'person' && !/^(?:one|other|both)$/.test(named.noun) && (!isRole || ARMED.test(named.noun)),
  );
  const ids = [...new Set(idsOf(people))].slice(0, isRole ? 2 : undefined);
  const tool = reading.all.find(
    ({ isAlive, named, high }) =>
      !isAlive &&
      named.kind === 'thing' &&
      high < 1 &&
      !AROUND.test(named.noun) &&
      !/^(?:armou?r|helmet|shield)$/.test(named.noun),
  );
  const isArmed =
    people.every(({ named }) => ARMED.test(named.noun)) || reading.says(/\bswords?\b/i) || tool !== undefined;
  if (ids.length !== 2 || !isArmed || (reading.says(UNARMED) && !reading.says(/\b(?:in|into|on) the water\b/i)))
    return undefined;
  const pets = reading.event(/^(?:pet|stroke|cuddle|pat|feed|hug|scratch|greet)$/);
  const animals = reading.alive.filter(({ named }) => named.kind === 'animal');
  const pet = pets && animals.find(({ named }) => pets.what.includes(named.id) || pets.to.includes(named.id));
  if (animals.length > (pet ? 1 : 0)) return undefined;
  return {
    pose: 'fencing',
    by: ids,
    to: pet?.ids.slice(0, 1),
    what: tool?.ids[0],
    drawn: idsOf(reading.all.filter(each => !each.isAlive && each !== tool)),
    events: besides(
      reading,
      [fights, ...(pets ? [pets] : [])],
      /^(?:fight|duel|lose|drop|stop|slip|trip|clash|cross|fall|use|have|be|win|swing|rain)$/,
    ),
    shows: [
      ...reading.called(AROUND),
      ...reading.called(/^(?:one|other|both|armou?r|helmet)s?$/),
      ...(isRole ? reading.alive.filter(one => !people.includes(one)).map(({ named }) => named.id) : []),
    ],
    place: 'castle courtyard',
  };
};
