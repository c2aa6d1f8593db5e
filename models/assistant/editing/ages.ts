/*
 * Changes the age that a persona text mentions. In a sentence, replaceAge looks for a number that
 * reads as an age and, failing that, for a decade such as "in her late twenties";
 * shiftAgeAdjective swaps words such as "young" for their neighbour in a short scale. Sentences
 * about another person stay as they are. Both return undefined if nothing matched, so that a
 * caller can try another way.
 */
import { AGE_DECADES, ageInDecade, formatNumberInWords, parseNumberWord } from '../reading/identity';
import { isRelativeOrFriend } from '../words/related';
import { joinWithCorrectArticle } from './clauses';
import { isAboutOtherPerson } from './grammaticalPerson';
import { rewriteSentences } from './sentences';

/**
 * Neither half of "7:30" or "1.75" matches: the first is rejected by what follows it, the second
 * by what precedes it.
 */
const NUMBER =
  /(?<![\p{L}\d:.'’-])(?:\d{1,4}|(?:twen|thir|for|fif|six|seven|eigh|nine)ty(?:-[a-z]{3,5})?|[a-z]{3,6}teen|eleven|twelve|ten|nine|eight|seven|six)(?![\d:.%°]\d|\p{L})/giu;
const BEFORE =
  /(?:^|[(,] ?|\b(?:of|aged?:?|is|am|are|turned|turning|about|almost|nearly|around|barely|only|just|now|at|a|an|late|early)|['’](?:m|s|re)|[Aa]ge:?) ?$/;
const AFTER = /^(?:[- ]years?(?:[- ]old| of age)\b| ?yo\b|[),;]|$| (?:and|with|who|but|years old|winters|summers)\b)/;
/**
 * Overrules BEFORE, whose "of" would otherwise accept the nine in "mother of nine".
 */
const NO_AGE = /\b(?:has|have|had|owns?|for|room|chapter|mother|father|number|street|level) (?:of )?$/i;

export function replaceAge(text: string, change: (age: number) => number): string | undefined {
  let isFound = false;
  const now = rewriteSentences(text, told => {
    if (isAboutOtherPerson(told)) return told.text;
    const sentence = told.text;
    for (const { 0: found, index } of sentence.matchAll(NUMBER)) {
      const before = sentence.slice(0, index);
      const after = sentence.slice(index + found.length);
      // A label with "age" makes the tests of the surrounding words unnecessary, but only for a
      // number that opens the sentence.
      const isLabelled = /age/i.test(told.label) && !before;
      const isOld = /^[- ]years?[- ]old\b/.test(after);
      // The trailing comma is dropped first, so that in "lives with her brother, 12" the brother
      // is still in the phrase next to the number.
      const [near = ''] = /[^,;]*$/.exec(before.replace(/, $/, '')) ?? [];
      const isOther = near.split(' ').some(isRelativeOrFriend);
      if (!isLabelled && (!BEFORE.test(before) || !AFTER.test(after) || NO_AGE.test(before) || (isOther && !isOld)))
        continue;
      const age = parseNumberWord(found);
      if (age === undefined) continue;
      isFound = true;
      const next = change(age);
      return correctArticle(before, /\d/.test(found) ? String(next) : formatNumberInWords(next)) + after;
    }
    const decade =
      /\b(?:in (?:her|his|their|my) )((?:early |mid-?|late )?)((?:twen|thir|for|fif|six|seven|eigh|nine)ties)\b/.exec(
        sentence,
      );
    if (!decade) return sentence;
    isFound = true;
    const [match, when = '', ten = ''] = decade;
    return sentence.replace(match, () =>
      match.replace(/(?<!\w)(?:early |mid-?|late )?\w+$/, () => decadeOf(change(ageInDecade(ten, when)))),
    );
  });
  return isFound ? now : undefined;
}

/**
 * 45 gets no prefix and index 4 - 2 = 2. Ages below 20 or from 100 on are clamped to index 0 or 7.
 */
const decadeOf = (age: number) => {
  const when = age % 10 < 4 ? 'early ' : age % 10 > 6 ? 'late ' : '';
  return when + AGE_DECADES[Math.min(Math.max(Math.floor(age / 10), 2), 9) - 2];
};

/**
 * If 20 becomes 18, "a 20" turns into "an 18"; the other way round the "n" is dropped.
 */
const correctArticle = (before: string, number: string) =>
  before.replace(/\b(a)n? $/i, (_, a: string) => `${a}${/^(?:8|11$|18$|eight|eleven)/.test(number) ? 'n' : ''} `) +
  number;

const AGE_WORDS = ['young', 'middle-aged', 'old'];
export function shiftAgeAdjective(text: string, step: number): string | undefined {
  let isFound = false;
  const now = rewriteSentences(text, sentence => {
    const found = isAboutOtherPerson(sentence)
      ? undefined
      : /\b(?:young|middle-aged|old|elderly)\b(?! (?:songs?|books?|house|harbour|town|city|friend|coat))/.exec(
          sentence.text,
        );
    if (!found || isFound) return sentence.text;
    const at = Math.max(AGE_WORDS.indexOf(found[0]), found[0] === 'elderly' ? 2 : 0);
    // A step beyond either end of the scale gives undefined, and the sentence stays unchanged
    // without counting as found.
    const next = AGE_WORDS[at + step];
    if (!next) return sentence.text;
    isFound = true;
    return (
      joinWithCorrectArticle(sentence.text.slice(0, found.index), next) +
      sentence.text.slice(found.index + found[0].length)
    );
  });
  return isFound ? now : undefined;
}
