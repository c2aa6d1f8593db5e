/*
 * Makes a quality in a text stronger or weaker. changeDegreeOfQuality first looks for the quality
 * or a synonym and then for an opposite, and gives change a function that picks the new wording
 * from the grade found. change locates the word, reads the grade word before it and puts the
 * sentence together again with a fitting article. Undefined means that no suitable mention was
 * found.
 */
import { upperFirst } from '../../language/pronouns';
import type { QualityChange } from '../reading/quality';
import { oppositeAdjectives } from '../words/qualities';
import { joinWithCorrectArticle } from './clauses';
import { isAboutOtherPerson } from './grammaticalPerson';
import { findWordRange, isSameBaseWord, removeFromSentence } from './removing';
import { rewriteSentences } from './sentences';

const GRADE =
  /(?:^|(?<= ))(?:(?<less>a (?:little |tiny )?bit|a little|slightly|somewhat|fairly|quite|rather)|(?<more>very|really|extremely|terribly|so)) $/i;
/**
 * Words after which a quality doesn't describe the persona, such as "not" or "afraid of"; such a quality is not
 * changed.
 */
const UNREAL = /\b(?:not|never|isn't|isn’t|wants? to|afraid of|hates?|pretends?|used to|without|no)\b[^,]*$/i;

/**
 * The asked quality comes first in its own list, because change takes the first listed word that
 * occurs, not the first in the sentence. If the quality is in the second half of a pair, the
 * halves are swapped; an unknown quality has no opposites.
 */
export function findSynonymsAndOpposites(quality: string): [same: string[], other: string[]] {
  const own = oppositeAdjectives.map(([one, other]) => [one.split(' '), other.split(' ')] as const);
  const found =
    own.find(([one]) => one.includes(quality)) ??
    own.flatMap(([a, b]) => (b.includes(quality) ? [[b, a] as const] : []))[0];
  return found ? [[quality, ...found[0].filter(word => word !== quality)], [...found[1]]] : [[quality], []];
}

export function changeDegreeOfQuality(text: string, { quality, step }: QualityChange): string | undefined {
  const [same, other] = findSynonymsAndOpposites(quality);
  const small = Math.abs(step) === 1;
  // A step of 0 skips this search and goes straight to the opposites, which are then replaced by
  // the quality itself.
  const found =
    step &&
    change(text, same, ({ grade, word }) => {
      // With step 1, "slightly tall" becomes "tall", "tall" becomes "very tall" and "very tall"
      // becomes "extremely tall".
      if (step > 0) return `${grade > 0 ? 'extremely' : grade < 0 && small ? '' : 'very'} ${word}`.trim();
      if (grade > 0) return small ? word : `slightly ${word}`;
      // Undefined asks change to remove the word: "slightly tall" can't get weaker.
      return grade < 0 ? undefined : `slightly ${word}`;
    });
  if (found) return found;
  return change(text, other, ({ grade, word }) => {
    // Less of a quality is more of its opposite: for "tall" and step -1, "short" becomes "very
    // short".
    if (step < 0) return `${grade > 0 ? 'extremely' : 'very'} ${word}`;
    if (!small) return quality;
    // For "tall" and step 1, "very short" becomes "short", "short" becomes "slightly short" and
    // "slightly short" becomes "tall".
    return grade > 0 ? word : grade < 0 ? quality : `slightly ${word}`;
  });
}

function change(
  text: string,
  words: readonly string[],
  make: (found: { grade: number; word: string }) => string | undefined,
) {
  let isFound = false;
  const now = rewriteSentences(text, told => {
    const sentence = told.text;
    if (isAboutOtherPerson(told) || /dislikes|likes|fears/i.test(told.label)) return sentence;
    const word = words.find(one => sentence.toLowerCase().includes(one) && findWordRange(one, sentence));
    const [from, to] = (word && findWordRange(word, sentence)) || [0, 0];
    if (!word || !to || !isSameBaseWord(sentence.slice(from, to), word)) return sentence;
    const before = sentence.slice(0, from);
    // The quality of a thing is not changed: "short black hair" doesn't mean a short person.
    if (UNREAL.test(before) || isOfThing(sentence.slice(to))) return sentence;
    isFound = true;
    const grade = GRADE.exec(before);
    // The old grade word is cut off here, otherwise the new one would follow it as in "very
    // extremely tall".
    const head = grade ? before.slice(0, grade.index) : before;
    const next = make({
      grade: grade?.groups?.more ? 1 : grade ? -1 : 0,
      word: sentence.slice(from, to).toLowerCase(),
    });
    if (next === undefined) return removeFromSentence(sentence, { head: word, others: [], isQuality: true });
    const isFirst = !head && /^\p{Lu}/u.test(sentence);
    return joinWithCorrectArticle(head, isFirst ? upperFirst(next) : next) + sentence.slice(to);
  });
  return isFound ? now : undefined;
}

const THING =
  /^(?:,? [\p{L}-]+){0,2}? (?:hair|eyes?|hands?|fingers?|nose|beard|face|voice|coat|hat|skin|scar|shop|house|room|dog|cat|knife|sword|bow|legs?|arms?|feet|neck|dress|boots?|village|town|city|family|watch|ears?|teeth|smile|lips|moustache|tattoo|bag|box|book|life|day)s?\b/u;
/**
 * Looking just as far as the next comma or "and" keeps "tall and has dark hair" a statement about
 * the persona.
 */
const isOfThing = (after: string) => THING.test(after.split(/, | and /)[0] ?? '');
