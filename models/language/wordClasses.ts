import { createCachedFunction } from '../../kit/cachedFunction';
import { fillRegExpGroups } from './fillReplacements';
import { baseFormsOfIrregularVerbs } from './inflect';
import { findWordMeanings, type WordClass } from './meanings';

/** How often a word is used in each word class; empty for unknown words. */
type Uses = Partial<Record<WordClass, number>>;

/** The numbers come from a collection of texts; meanings that don't occur there get a small value. */
export const wordClassFrequenciesOf = createCachedFunction(20_000, (word): Uses => {
  const uses: Uses = {};
  for (const [base, classes] of dictionaryFormsOf(word))
    for (const { kind, count } of findWordMeanings(base))
      if (classes.includes(kind)) uses[kind] = (uses[kind] ?? 0) + count + RARE;
  return uses;
});

/** Returns undefined for unknown words and for function words such as "the". */
export function wordFrequencyOf(word: string): 'common' | 'rare' | undefined {
  const counts = Object.values(wordClassFrequenciesOf(word));
  return counts.some(count => count >= 1) ? 'common' : counts.length ? 'rare' : undefined;
}

export const isEnglishWord = (word: string) => Object.keys(wordClassFrequenciesOf(word)).length > 0;

export function dictionaryFormsOf(word: string): [string, WordClass[]][] {
  const all: [string, WordClass[]][] = [[word, ['noun', 'verb', 'adjective', 'adverb']]];
  const add = (ending: RegExp, endings: readonly string[], classes: WordClass[]) => {
    if (ending.test(word))
      for (const one of endings) all.push([word.replace(ending, (...found) => fillRegExpGroups(one, found)), classes]);
  };
  const irregular = baseFormsOfIrregularVerbs.get(word);
  if (irregular) all.push([irregular, ['verb']]);
  const one = IRREGULAR_PLURALS.get(word);
  if (one) all.push([one, ['noun']]);
  add(/(?<=[^aeiou])ies$/, ['y'], ['noun', 'verb']);
  add(/(?<=s|x|z|ch|sh|o)es$/, [''], ['noun', 'verb']);
  add(/(?<=[^su])s$/, [''], ['noun', 'verb']);
  add(/(?<!wo|hu)men$/, ['man'], ['noun']);
  add(/women$/, ['woman'], ['noun']);
  add(/(?<=[^a])ves$/, ['f', 'fe'], ['noun']);
  add(/(?<=[^aeiou])ied$/, ['y'], ['verb']);
  add(/(?<=[^aeiou])([bdgklmnprt])\1(?:ing|ed)$|(?<=[aeiou])([bdgklmnprt])\2(?:ing|ed)$/, ['$1$2'], ['verb']);
  add(/(?:ing|ed)$/, ['', 'e'], ['verb']);
  add(/(?<=[^aeiou])ier$|(?<=[^aeiou])iest$/, ['y'], ['adjective']);
  add(/(?:er|est)$/, ['', 'e'], ['adjective']);
  return all;
}

const IRREGULAR_PLURALS = new Map(
  'leaves leaf|loaves loaf|sheaves sheaf|mice mouse|lice louse|geese goose|feet foot|teeth tooth|children child|oxen ox|dice die|people person|knives knife'
    .split('|')
    .map(row => row.split(' ') as [string, string]),
);

/** Value for meanings that don't occur in the collection of texts. */
const RARE = 0.2;
