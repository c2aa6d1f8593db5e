import { handheld, tallOf } from '../drawing/habits';
import { drawnAs } from '../drawing/reading';
import { hours, people, places, weathers } from '../drawing/words';
import { withArticle } from '../language/pronouns';
import { isJoint } from '../language/wordsOf';
import { forms } from './verbs';

/** "Sad boy rain guitar": some type only what is to be there, as they would for a search. */

const INSTRUMENT = /^(?:guitar|violin|piano|flute|harp|trumpet|accordion|saxophone|cello|drum)$/;
const [FEWEST, MOST] = [3, 7];
/** No taller than what somebody can have with them. */
const HANDY = 0.5;

/** What a word says of whoever was named before it; nothing where it belongs to that, as the ship of a pirate does. */
function saidBy(word: string, isFirst: boolean): string | undefined {
  if (weathers.has(word)) return ` in the ${word}`;
  if (hours.has(word)) return ` at ${word}`;
  const thing = drawnAs(word);
  if (thing && thing !== 'person' && (tallOf(thing) < HANDY || handheld.has(thing)))
    return INSTRUMENT.test(thing) ? ` plays the ${word}` : ` with ${withArticle(word)}`;
  return places.has(word) && !(isFirst && /^(?:town|city|island|market|bay)$/.test(word))
    ? ` in the ${word}`
    : undefined;
}

/** The same as a sentence, if that is all that a wish consists of. */
export function fromKeywords(wish: string) {
  const words = wish.trim().toLowerCase().split(/\s+/);
  const who = words.findIndex(word => people.has(word));
  const isList =
    words.length >= FEWEST &&
    words.length <= MOST &&
    who >= 0 &&
    words.every(
      word =>
        /^[\p{L}-]+$/u.test(word) &&
        !isJoint(word) &&
        (!forms.has(word) || drawnAs(word) !== undefined || weathers.has(word) || places.has(word)),
    );
  const said = words.slice(who + 1).map((word, i) => saidBy(word, i === 0));
  if (!isList || !said.length || said.some(one => one === undefined)) return wish;
  // What somebody does comes first, and where it is after that.
  const inOrder = said.toSorted((one, other) => Number(/^ (?:in|at)/.test(one!)) - Number(/^ (?:in|at)/.test(other!)));
  return `a ${words.slice(0, who + 1).join(' ')}${inOrder.join('')}`;
}
