/*
 * Rewrites a text for another gender in two passes per sentence. The first turns a pronoun
 * together with the word after it into placeholders, so that the verb can agree; the second
 * handles the remaining pronouns and paired nouns such as "queen". fillPronounPlaceholders then
 * writes the forms of the new gender. If the text comes out the same, the result is undefined.
 */
import { table } from '../../../kit/table';
import { fillPronounPlaceholders, type Gender, upperFirst } from '../../language/pronouns';
import { createVerbPlaceholder, thirdPersonPlaceholders } from '../reading/statements';
import { isRelativeOrFriend } from '../words/related';
import { rewriteSentences } from './sentences';

const GAPS = table({ ...thirdPersonPlaceholders.she, ...thirdPersonPlaceholders.he });
const MANY = table(thirdPersonPlaceholders.they);
/**
 * The columns must keep the sequence of ORDER, which turns a gender into a column index. Just the
 * first two columns are searched, so "person" or "child" is not replaced.
 */
const PEOPLE: readonly (readonly [she: string, he: string, they: string])[] = [
  ['woman', 'man', 'person'],
  ['girl', 'boy', 'child'],
  ['lady', 'gentleman', 'person'],
  ['female', 'male', 'non-binary'],
  ['she/her', 'he/him', 'they/them'],
  ['queen', 'king', 'monarch'],
  ['princess', 'prince', 'royal'],
  ['witch', 'wizard', 'mage'],
  ['actress', 'actor', 'actor'],
  ['waitress', 'waiter', 'waiter'],
];
const ORDER = ['she', 'he', 'they'];
/**
 * Words that can follow "her" if it is an object, as in "saw her and left". Before other words it is a possessive, as
 * in "her coat".
 */
const ENDS = /^(?:$|[,.;!?)]| (?:and|but|to|in|on|at|with|for|when|because|if|from|by|or|a|the)\b)/;

export function replacePronounGender(text: string, gender: Gender, from?: Gender): string | undefined {
  // "they" may mean several people, so its forms are replaced only if the persona was "they"
  // before.
  const gapOf = (word: string) => GAPS[word] ?? (from === 'they' ? MANY[word] : undefined);
  const now = rewriteSentences(text, sentence => {
    const gapped = sentence.text
      // The verb changes with the pronoun: "she has", "they have".
      .replace(/(?<!\p{L})(she|he|they)(['’]s|['’]re| \p{Ll}+)(?![\p{L}/])/giu, (all, word: string, next: string) => {
        const gap = gapOf(word.toLowerCase());
        if (!gap) return all;
        // A contraction is spelled as a form of "be", so "she's" and "they're" end up with the
        // same placeholder.
        const verb = /^['’]/.test(next) ? '{verb:be}' : createVerbPlaceholder(next.trim());
        return `${/^\p{Lu}/u.test(word) ? '{She}' : gap} ${verb}`;
      })
      .replace(
        /(?<![\p{L}{:])(?:she\/her|he\/him|they\/them|\p{L}+)(?![\p{L}}])/gu,
        (word, at: number, all: string) => {
          const small = word.toLowerCase();
          const isLarge = word !== small;
          const row = PEOPLE.find(one => one.slice(0, 2).includes(small));
          // Pronouns of other people in the text stay unchanged.
          if (
            row &&
            all
              .slice(0, at)
              .split(/[^\p{L}]+/u)
              .some(isRelativeOrFriend)
          )
            return word;
          if (row) return isLarge ? upperFirst(row[ORDER.indexOf(gender)]!) : row[ORDER.indexOf(gender)]!;
          const gap = small === 'her' ? (ENDS.test(all.slice(at + word.length)) ? '{them}' : '{her}') : gapOf(small);
          // For a capital letter, "{them}" becomes "{Them}": slice drops the brace so that
          // upperFirst reaches the letter.
          return gap ? (isLarge ? `{${upperFirst(gap.slice(1))}` : gap) : word;
        },
      );
    return fillPronounPlaceholders(gapped, gender);
  });
  return now === text ? undefined : now;
}
