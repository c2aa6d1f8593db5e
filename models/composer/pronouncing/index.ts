/*
 * Turns a lyric line in German, Spanish or French into phonemes. The spelling texts are parsed
 * once, when the module loads. Each line then has its numbers written as words and is split into
 * lowercase runs of letters, and a word found among the exceptions skips the rules, which
 * otherwise work through it from left to right.
 */
import { FRENCH_PRONUNCIATION } from './french';
import { GERMAN_PRONUNCIATION } from './german';
import { replaceNumbersByWords } from './numbers';
import type { PronunciationRule, PronunciationRules } from './rules';
import { SPANISH_PRONUNCIATION } from './spanish';

const rowsOf = (text: string, by: RegExp) => text.trim().split(by);

const readSpelling = ({ rules, known, links = {} }: PronunciationRules) => ({
  rules: rowsOf(rules, /\n/).map((row): PronunciationRule => {
    const [letters = '', ...sounds] = row.trim().split(/\s+/);
    // The "y" flag ties a match to lastIndex, while lookbehinds in a rule can still see the
    // letters before it.
    return [new RegExp(letters, 'uy'), sounds.join(' ')];
  }),
  known: new Map(
    rowsOf(known, /\s+/).map(row => {
      const [word = '', sounds = ''] = row.split('=');
      return [word, sounds.replaceAll('_', ' ')];
    }),
  ),
  links: new Map(Object.entries(links)),
});

const TONGUES = new Map(
  Object.entries({ de: GERMAN_PRONUNCIATION, es: SPANISH_PRONUNCIATION, fr: FRENCH_PRONUNCIATION }).map(
    ([language, one]) => [language, readSpelling(one)],
  ),
);

const VOWEL = /^[aeiouàâéèêîôœu]/;

type Pronouncing = ReturnType<typeof readSpelling>;

/** Returns undefined for English lines, which the speech engine reads itself. */
export function phonemesOfLine(line: string, language: string): string[] | undefined {
  const tongue = TONGUES.get(language);
  if (!tongue) return undefined;
  const words =
    replaceNumbersByWords(line, language)
      .toLowerCase()
      .match(/\p{L}+/gu) ?? [];
  return words.flatMap((word, i) => {
    const link = VOWEL.test(words[i + 1] ?? '') ? tongue.links.get(word) : undefined;
    return [...spoken(word, tongue), ...(link ? [link] : [])];
  });
}

function spoken(word: string, { rules, known }: Pick<Pronouncing, 'rules' | 'known'>): string[] {
  const own = known.get(word);
  if (own !== undefined) return own.split(' ').filter(Boolean);
  const sounds: string[] = [];
  for (let at = 0; at < word.length; ) {
    const rule = rules.find(([letters]) => {
      letters.lastIndex = at;
      // A match of no letters is refused, because the loop would then stay at the same place
      // forever.
      return letters.test(word) && letters.lastIndex > at;
    });
    const plain = word[at]!.normalize('NFD')[0]!;
    // An accented letter that no rule covers is read as its base letter. The exceptions are left
    // out here, since they are meant for whole words.
    if (!rule && plain !== word[at]) sounds.push(...spoken(plain, { rules, known: new Map() }));
    if (rule) sounds.push(...rule[1].split(' ').filter(Boolean));
    at = rule ? rule[0].lastIndex : at + 1;
  }
  return sounds;
}
