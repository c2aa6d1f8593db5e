/*
 * Seats two to four at one table over a meal, something to read, a game or a piano. `fits` decides
 * by verb and object together whether an event is of that kind; `sharing` takes the first such
 * event, gathers everybody in it, and gives up unless the company is mixed or there is a piano.
 */
import type { Event } from '../../../../models/language/grammar/told';
import type { Member } from '../cast';
import { SORTS } from '../sorts';
import { besides, castOf, companyOf, isAlive, membersOf, objectsOf, type Reader, type Reading } from './reading';

/** Plain things that people and animals do, whoever they are. */

const AT_TABLE = /^(?:drink|sip|have|share|eat|enjoy|slurp|taste)$/;
const MEALS =
  /^(?:tea|coffee|chocolate|cocoa|milk|milkshake|lemonade|juice|wine|beer|soup|cake|pizza|cheese|dinner|lunch|breakfast|picnic|ice ?cream|cookies?|pancakes?|pie|cup|cups|mug|mugs|porridge|honey|spaghetti|noodles|sushi|burger|sandwich|bread|fruit|berries|apple|banana|watermelon|toast)$/;
const READ = /^(?:book|books|spellbook|newspaper|map|letter|diary|comic|recipe|story|stories|tome|magazine|atlas)$/;
const GAMES = /^(?:chess|cards?|poker|checkers|monopoly|dominoe?s?|scrabble|game|board game|uno|go fish)$/;
const PIANO = /^(?:piano|keyboard|organ|grand piano)$/;

/**
 * By the sorts of the cast member rather than by its word, so food that `MEALS` doesn't list can
 * still count.
 */
const isMeal = (one: Member) => !one.isAlive && (SORTS.food(one) || SORTS.drink(one) || SORTS.vessel(one));
const fits = (reading: Reading, event: Event) => {
  const { verb } = event;
  const things = objectsOf(reading, event);
  // The last word of what was told is tried as well: "a mug of cocoa" also gives "cocoa".
  const nouns = things.flatMap(({ noun, name, told }) => [noun, name, told.split(' ').at(-1)!]);
  const has = (words: RegExp) => nouns.some(one => words.test(one));
  // "Share" and "have" stand in two of these lists, so the object settles which is meant: having
  // cake is a meal, having a game is play.
  return (
    (AT_TABLE.test(verb) && (has(MEALS) || membersOf(reading, event.what).some(isMeal))) ||
    (/^(?:read|study|look|share)$/.test(verb) && has(READ)) ||
    (/^(?:play|have)$/.test(verb) && (has(GAMES) || has(PIANO)))
  );
};

/** "A princess and a dragon drinking hot chocolate": whoever they are, they sit at one table. */
const sharing: Reader = reading => {
  const { told, company } = reading;
  const event = told.events.find(one => !one.isNot && fits(reading, one));
  if (!event) return undefined;
  const by = companyOf(reading, event);
  const others = castOf(
    reading,
    event.to.filter(id => isAlive(told.named[id]!)),
  );
  const all = [...new Set([...by, ...others])];
  const isPiano = objectsOf(reading, event).some(({ noun }) => PIANO.test(noun));
  // Of people alone there are pictures already.
  const isMixed = all.some(
    id =>
      !company.cast[id]!.look ||
      /folk$|^(?:ghost|robot|alien|monster|skeleton|zombie|snowman)$/.test(company.cast[id]!.noun),
  );
  // A princess and a dragon pass, as the dragon has no `look`. Two people over tea don't, but the
  // same two at a piano do.
  if (all.length < 2 || all.length > 4 || !(isMixed || isPiano)) return undefined;
  const things = objectsOf(reading, event).filter(one => one.kind === 'thing' || one.kind === 'idea');
  const [meal] = membersOf(
    reading,
    things.map(({ id }) => id),
  ).filter(one => one.ids.length > 0 && isMeal(one));
  // The first sits in `by` and the rest in `to`. Only a verb of eating or drinking hands over the
  // meal as `what`; a chessboard that is played on can only come in through `drawn`.
  return {
    pose: 'sharing',
    by: all.slice(0, 1),
    to: all.slice(1),
    what: AT_TABLE.test(event.verb) ? meal?.ids[0] : undefined,
    drawn: castOf(
      reading,
      things.map(({ id }) => id),
    ).filter(id => !all.includes(id)),
    events: besides(reading, [event], /^(?:laugh|smile|sit|talk|chat|be|giggle|look)$/),
    place: 'living room',
  };
};

export const plain: readonly Reader[] = [sharing];
