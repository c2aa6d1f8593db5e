/*
 * Stages three small mishaps: a beard that changes into something, a thing sought that its owner
 * wears, and an umbrella that does not open. Each reader starts from a thing or an event, asks for
 * one single person to whom it happens, and gives up with undefined if that person is missing or
 * is a group. Whatever has no part of its own in the pose is handed on as drawn.
 */
import { idsOf, isIn, type Reader, seenIn } from './reading';

/** What goes wrong for those who should know better. */

/** "A wizard sneezes and his beard turns into butterflies", "into spaghetti". */
export const bearded: Reader = reading => {
  const beard = reading.named(/^(?:beard|moustache|mustache)$/);
  const turns =
    beard &&
    reading.event(/^(?:turn|become|transform|change|morph|burst|explode|dissolve)$/, one => isIn(one, beard.id));
  if (!turns) return undefined;
  // The result may be told as object, as recipient or after "into"; the first that is not the
  // beard itself wins.
  const into = [
    ...turns.what,
    ...turns.to,
    ...turns.where.filter(({ how }) => /^(?:into|to|in)$/.test(how)).map(({ id }) => id),
  ].find(id => id !== beard.id);
  // A beard may turn into a person, who must not be taken for its wearer.
  const [one] = reading.alive.filter(({ named }) => named.kind === 'person' && named.id !== into);
  // Compared with undefined and not by truth, since an id of 0 is a number like others and would
  // count as false.
  if (into === undefined || !one || one.ids.length > 1) return undefined;
  const [other] = reading.members([into]);
  // The result goes into one of two places: if alive, its first member is in "to"; if not, its
  // first id is in "what".
  return {
    pose: 'bearded',
    by: one.ids,
    to: other?.isAlive ? other.ids.slice(0, 1) : [],
    what: other?.isAlive ? undefined : other?.ids[0],
    drawn: idsOf(reading.all.filter(each => each !== one && each !== other)),
    events: seenIn(
      reading,
      /^(?:turn|become|transform|change|morph|burst|sneeze|cast|try|say|fly|laugh|explode|dissolve|wave)$/,
    ),
    shows: [into, beard.id, ...reading.called(/^(?:spell|wand|magic|butterfly|sneeze)s?$/)],
    place: 'wizard tower',
  };
};

/** "Can't find his glasses: they are on his head", "looks for her pen, and it's behind her ear". */
export const overlooked: Reader = reading => {
  // Negation swaps the verbs: "can't find" counts and "finds" does not, while "looks for" counts
  // and "does not look" does not. "Loses" and "misses" go with the seeking.
  const seeks = reading.told.events.find(
    ({ verb, isNot, by }) =>
      by.length > 0 && (isNot ? /^(?:find|see|get)$/ : /^(?:look|search|seek|hunt|lose|miss)$/).test(verb),
  );
  if (
    !seeks ||
    !reading.says(/\b(?:on|behind|in) (?:his|her|their|my|its|the) (?:own )?(?:head|forehead|nose|ear|hat)\b/i)
  )
    return undefined;
  const [one] = reading.members(seeks.by).filter(each => each.isAlive);
  const thing = reading.told.named.find(({ id, kind }) => kind === 'thing' && isIn(seeks, id));
  // The first test also catches a missing seeker, for then the kind is undefined.
  if (one?.named.kind !== 'person' || one.ids.length > 1 || !thing || reading.alive.length > 1) return undefined;
  return {
    pose: 'overlooked',
    by: one.ids,
    what: reading.members([thing.id])[0]?.ids[0],
    drawn: idsOf(reading.all.filter(each => each !== one && each.named.id !== thing.id)),
    events: [seeks, ...seenIn(reading, /^(?:look|search|be|sit|lie|hang|stick|find)$/)],
    shows: [thing.id, ...reading.called(/^(?:head|forehead|nose|ear|hat|everywhere|they|it)$/)],
    place: 'study',
  };
};

/** "Can't get his umbrella open." */
export const jammed: Reader = reading => {
  const thing = reading.named(/^(?:umbrella|brolly|parasol)$/);
  // Somebody other than the umbrella must be the doer, so "the umbrella does not open" is not
  // enough by itself.
  const fights =
    thing &&
    reading.told.events.find(event => isIn(event, thing.id) && event.by.length > 0 && !event.by.includes(thing.id));
  // The opening and the failing are tested apart, so they may stand in different sentences: "She
  // tries and tries. It will not open."
  if (
    !fights ||
    !reading.says(/\bopen\w*\b/i) ||
    !reading.says(/\b(?:can'?t|cannot|can not|won'?t|doesn'?t|not|fails?|tr(?:y|ies|ying)|stuck|jammed|struggl\w*)\b/i)
  )
    return undefined;
  const [one] = reading.members(fights.by).filter(each => each.isAlive);
  if (one?.named.kind !== 'person' || one.ids.length > 1 || reading.alive.length > 1) return undefined;
  return {
    pose: 'jammed',
    by: one.ids,
    what: reading.members([thing.id])[0]?.ids[0],
    drawn: idsOf(reading.all.filter(each => each !== one && each.named.id !== thing.id)),
    events: [fights, ...seenIn(reading, /^(?:open|try|get|rain|struggle|stand|shake|pull|push|fight|stick)$/)],
    shows: [thing.id, ...reading.called(/^(?:rain|wind|storm|puddle|it)$/)],
    place: 'street',
    isFixed: reading.isAnywhere,
  };
};
