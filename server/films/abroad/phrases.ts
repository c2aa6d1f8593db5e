/*
 * Turns the rows of the phrasebook into lookups from other languages to English: lists of patterns
 * for German, Spanish and French, and a list of stems for Japanese. The rows are split into cells
 * once, when the module loads, and these lists and frenchDeeds draw on the same rows. Where a row
 * is a deed, phrasesOf adds a second form for many doers, made by byMany, with its English from
 * manyOf.
 */
import { literally } from '@/helpers/text/literally';
import { ABOUT, DEEDS } from './phrasebook';

/** The phrasebook as patterns, the longer phrases first. */

export type European = 'de' | 'es' | 'fr';
/**
 * Where a language's cell stands in a row, counted after the English one, so the order has to be
 * that of the phrasebook.
 */
const COLUMNS = { de: 0, es: 1, fr: 2, ja: 3 };

/** A thing in between, in a few words. */
const BETWEEN = '((?: +[^\\s.,;:]{1,24}){1,5}?) +';

const LETTERS = /^(?:fährt|läuft|fällt|schläft|hält|trägt|lässt|fängt|schlägt|gräbt|wächst)/;
/**
 * Looked up before the rule for endings, which would make "siehen" of "sieht"; the entry here
 * makes it "sehen".
 */
const STEMS: readonly (readonly [RegExp, string])[] = [
  [/^stößt/, 'stoßen'],
  [/^wirft/, 'werfen'],
  [/^(zer|)bricht/, '$1brechen'],
  [/^sieht/, 'sehen'],
  [/^tritt/, 'treten'],
  [/^gibt/, 'geben'],
  [/^isst/, 'essen'],
  [/^frisst/, 'fressen'],
  [/^liest/, 'lesen'],
  [/^stiehlt/, 'stehlen'],
  [/^schmilzt/, 'schmelzen'],
  [/^wird/, 'werden'],
];
/** The same done by many. */
function byMany(language: European, words: string) {
  // The cut comes before a space or a ~, so each piece keeps its separator and joining gives the
  // phrase back: "se abre" is "se" and " abre", and only the second gets its n.
  const [first = '', ...rest] = words.split(/(?=[ ~])/);
  if (language === 'es') {
    const at = /^(?:se|la|el)$/.test(first) ? 1 : 0;
    return [first, ...rest].map((word, i) => (i === at ? word.replace(/(?<=[aeoú])$/, 'n') : word)).join('');
  }
  if (language === 'fr') {
    const at = /^(?:se|la|le)$/.test(first) ? 1 : 0;
    return [first, ...rest].map((word, i) => (i === at ? word.replace(/(?<=e)$/, 'nt') : word)).join('');
  }
  const stem = STEMS.find(([form]) => form.test(first));
  // "fährt" becomes "fahrt" here, and "fahren" in the next step.
  const plain = LETTERS.test(first) ? first.replace('ä', 'a') : first;
  const many = stem ? first.replace(stem[0], () => stem[1]) : plain.replace(/(?:e?t)$/, 'en');
  return [many, ...rest].join('');
}
/** "Flies" is what one does, and "fly" what many do. */
const manyOf = (english: string) =>
  english.replace(/^\p{L}+/u, word =>
    word.replace(/(?<=\p{L}{2})ies$/u, 'y').replace(/(?<=ss|sh|ch|x|go)es$|(?<=[^s])s$/, ''),
  );

const rowsOf = (rows: string, areDeeds: boolean) =>
  rows
    .trim()
    .split('\n')
    .map(row => {
      const [english = '', ...cells] = row.split('|');
      return { english, cells: cells.map(cell => cell.split(',').filter(Boolean)), areDeeds };
    });
const all = [...rowsOf(ABOUT, false), ...rowsOf(DEEDS, true)];

const phrasesOf = (language: European): readonly (readonly [RegExp, string])[] => {
  const known = new Map<string, string>();
  for (const { english, cells, areDeeds } of all)
    for (const words of cells[COLUMNS[language]] ?? []) {
      // The first row with a phrase keeps it, so the order of rows decides which English wins.
      // Where one and many look alike, the English for one stays.
      if (!known.has(words)) known.set(words, english);
      const many = areDeeds ? byMany(language, words) : words;
      if (!known.has(many)) known.set(many, manyOf(english));
    }
  return [...known]
    .sort(([a], [b]) => b.length - a.length)
    .map(([words, english]) => {
      // Each ~ becomes a captured gap of one to five words, as few as will do.
      const own = words.split('~').map(literally).join(BETWEEN);
      // \b takes ß or é for the end of a word, hence the lookarounds. With the g flag, test and
      // exec go on from lastIndex.
      return [new RegExp(`(?<!\\p{L})${own}(?!\\p{L})`, 'giu'), english];
    });
};
export const phrases = { de: phrasesOf('de'), es: phrasesOf('es'), fr: phrasesOf('fr') };

/** What one does in French, in a word: "l'ouvre" is "ouvre ça". */
export const frenchDeeds = new Set(
  all
    .flatMap(({ cells, areDeeds }) => (areDeeds ? (cells[COLUMNS.fr] ?? []) : []))
    .filter(words => !/[ ~']/.test(words)),
);

/** Of a Japanese verb its first letters, whatever follows them: 抜く, 抜いた, 抜いている. */
export const japanese = all
  .flatMap(({ english, cells, areDeeds }) =>
    (cells[COLUMNS.ja] ?? []).map(words => {
      // A verb in kana alone would be left empty by the first way, so it loses just its last
      // letter.
      const stem = /\p{sc=Han}/u.test(words) ? words.replace(/\p{sc=Hiragana}+$/u, '') : words.replace(/.$/u, '');
      return { english, words, stem: areDeeds ? stem : words, areDeeds };
    }),
  )
  .sort((a, b) => b.stem.length - a.stem.length || a.words.length - b.words.length);
