import { kindsOf } from '../../language/ancestry';
import { bases } from '../../language/inflect';
import { usesOf } from '../../language/wordClasses';
import type { Phrase } from './phrases';

/**
 * The heart of a wish is who does something, what, to whom or to what, and where that leads. When, where, how and with what it is
 * done, what somebody has on, and what is only named beside it, is a detail: the film is the same without that.
 */
export type Weight = 'heart' | 'detail' | 'nothing';

/** "Jumps over", "climbs up into": what comes then is what it is done to. */
const LEADING = /(?:^| )(?:to|into|onto|towards?|against|inside)$/;
const JUMPED = /^(?:jump|leap|hop|vault|climb|step|trip|stumble)$/;
/** "Pins it on a board" */
const PUT = /^(?:put|place|lay|throw|toss|set|drop|hang|stick|pin|pour|write|draw|paint)$/;
/** What nobody sees may stand behind these: "without a word", "for work", "on Monday". */
const TELLING = /^(?:without|for|before|after|since|until|during|about|like|as|with|by|in|on|at|from|to|of)$/;
/** "Already" names nothing, and "happy" only says how somebody is. */
const isHow = (word: string) => {
  const { noun = 0, adjective = 0, adverb = 0 } = usesOf(word);
  return adverb > noun + adjective;
};
const isLook = (word: string) => {
  const { noun = 0, adjective = 0 } = usesOf(word);
  return adjective > noun;
};
/** "Crickets", "red strings": hardly anybody means that something is done. */
export const isMostlyThing = (word: string) => {
  const { noun = 0, verb = 0 } = usesOf(word);
  return noun > 2 * verb;
};
/** Time, sounds and feelings are no things; drawings and letters are, whatever a dictionary makes of them. */
export const isSeen = (word: string) => {
  const kinds = kindsOf(word);
  const isPart = kinds.includes('body part');
  return (
    !kinds.length || (kinds.includes('physical entity') && !isPart) || kinds.some(one => /^(?:art|document)$/.test(one))
  );
};
/** "Dives to the left": nobody stands there. */
const ASIDE = /^(?:left|right|side|ground|floor|max|fullest|end|point|sound|music|beat|rhythm)$/;
/** "Rips open", "is empty", "at 3:15" */
const STATE = /^(?:open|shut|empty|free|dead|alone|ready|busy|full|gone|\d{1,2})$/;

/** How much is missing with what nobody here can draw; `isLoose` where nobody does anything with it. */
export function weightOf(
  strange: string,
  { lead, article }: Pick<Phrase, 'lead' | 'article'>,
  verb: string,
  isLoose: boolean,
): Weight {
  const [last = ''] = strange.split(' ').reverse();
  if (strange === last && !article && (isHow(last) || STATE.test(last))) return 'nothing';
  if (lead && ASIDE.test(last)) return 'nothing';
  if (lead && TELLING.test(lead) && !/\d/.test(last) && !isSeen(last)) return 'nothing';
  if (strange === last && !article && isLook(last)) return 'detail';
  const isGoal =
    LEADING.test(lead) ||
    (/(?:^| )over$/.test(lead) && JUMPED.test(verb)) ||
    (/^(?:on|in)$/.test(lead) && PUT.test(verb));
  // "Boss opens the door, crash": that happens.
  const { noun = 0, verb: done = 0 } = usesOf(last);
  const isPast = bases.has(last) || last.endsWith('ed');
  if (strange === last && !lead && !article && !isPast && done > noun) return 'heart';
  if (isLoose || (lead && !isGoal)) return 'detail';
  return 'heart';
}
