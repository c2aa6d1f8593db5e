/*
 * Finds and replaces names in a persona text, both the persona's own and those of people or
 * animals mentioned by a word such as "brother". `renameOtherPerson` first looks for a name beside
 * that word. If there is one, `replacePersonName` changes it throughout the text; otherwise the
 * new name is inserted after the word.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { upperFirst } from '../../language/pronouns';
import { isSameBaseWord } from './removing';

/**
 * Case matters, so the name "Rose" does not match the flower "rose". An apostrophe may follow, so
 * "Ann's" is matched.
 */
const whole = (words: string) => new RegExp(`(?<![\\p{L}\\d])${escapeRegExp(words)}(?![\\p{L}\\d])`, 'gu');

export function replacePersonName(text: string, from: string, to: string): string {
  const [first = '', ...rest] = from.trim().split(/\s+/);
  const [newFirst = '', ...newRest] = to.trim().split(/\s+/);
  if (!first) return text;
  const [last, newLast] = [rest.at(-1), newRest.at(-1)];
  const pairs: [string, string][] = [[from.trim(), to.trim()]];
  if (rest.length) pairs.push([first, newFirst]);
  if (last && newLast && last !== newLast) pairs.push([last, newLast]);
  // All names are replaced in one pass, because the new name may contain the old one ("Ann" becomes "Anna Ann").
  const found = pairs.flatMap(([old, now], rank) =>
    [...text.matchAll(whole(old))].map(({ index }) => ({ from: index, to: index + old.length, now, rank })),
  );
  let [told, at] = ['', 0];
  for (const one of found.sort((a, b) => a.from - b.from || a.rank - b.rank)) {
    // The full name has the lowest rank and wins at equal positions. In "Ann Lee met Ann" the full
    // name covers 0 to 7, so the matches for "Ann" at 0 and "Lee" at 4 are skipped, while "Ann" at
    // 12 is replaced.
    if (one.from < at) continue;
    told += text.slice(at, one.from) + one.now;
    at = one.to;
  }
  return told + text.slice(at);
}

export const findPersonaName = (text: string): string | undefined =>
  /^(?:\*\*|Name: ?|(?:I['’]m|I am|My name is|Meet) )?(\p{Lu}[\p{L}'-]+(?: \p{Lu}[\p{L}'-]+){0,2})(?=\*\*|,| is | was | has |$|\.|\n)/u.exec(
    text.trim(),
  )?.[1];

const CALLED = / (?:(?:is |was |are )?(?:called|named) )?(?:the )?(\p{Lu}[\p{L}'-]+(?: \p{Lu}[\p{L}'-]+)?)/uy;

export function renameOtherPerson(text: string, who: string, name: string): string | undefined {
  for (const { 0: word, index } of text.matchAll(/[\p{L}-]+/gu)) {
    if (!isSameBaseWord(word, who)) continue;
    const end = index + word.length;
    // The pattern is sticky, so it matches only at this index, directly after the word.
    CALLED.lastIndex = end;
    const old = CALLED.exec(text)?.[1] ?? /^, (\p{Lu}[\p{L}'-]+)(?=,|\.)/u.exec(text.slice(end))?.[1];
    if (old) return replacePersonName(text, old, name);
    // "a younger brother" becomes "a younger brother called Tom", but "her brother" becomes "her
    // brother Tom".
    const before = /\b(an?) (?:[\p{L}-]+ ){0,2}$/iu.test(text.slice(0, index));
    return `${text.slice(0, end)}${before ? ' called' : ''} ${upperFirst(name)}${text.slice(end)}`;
  }
  return undefined;
}
