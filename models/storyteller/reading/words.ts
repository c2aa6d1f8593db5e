/**
 * Reduces text to its meaningful words and scores how well those words, and the text itself, fit a
 * list of keywords. Two words are related when they are equal, differ by a common ending or share
 * a row of the synonym table, and the scoring uses this check for its single words. The tables are
 * filled once at load and only read afterwards. They are in lower case, so words from elsewhere
 * must be lowered before they are compared.
 */
const wordsWithoutMeaning = new Set(
  'the and you your with for from that this what who where when why how are was were will would could should have has had not but about into out over then them they him her his its just like want some any can all there here does did one been more than very him she our we us it is am be do to of in on at as so if or an a i my me no yes came come only let'.split(
    ' ',
  ),
);

const senses = new Map<string, number>();
// The row number is the sense and serves only to test for equality, so rows can be moved or added.
// A word put in two rows would keep the later one.
for (const [sense, words] of [
  'afraid scared frightened terrified fear',
  'police cops constable officer',
  'money cash coins pay wages price',
  'job work profession',
  'mother mum mom mama',
  'father dad papa',
  'child kid children kids',
  'boat ship ferry',
  'weapon gun pistol sword knife',
  'kill murder slay',
  'dead death die died dying',
  'love crush romance',
  'husband wife married marriage wedding',
  'food eat hungry meal dinner lunch supper breakfast',
  'past history childhood',
  'letter letters note notes',
  'look watch examine inspect search check study',
  'take grab pick snatch fetch collect steal',
  'give offer pass',
  'hit punch kick strike slap attack fight',
  'run flee escape',
  'help assist save rescue',
  'hug embrace cuddle hold',
  'start begin',
  'stop halt quit',
  'stone rock',
  'beautiful pretty lovely gorgeous',
  'dark darkness shadow',
  'road street path',
  'secret secrets hiding hidden',
  'truth honest true',
  'laugh smile grin',
  'open unlock',
  'throw toss fling',
  'stay remain',
  'leave depart',
  'ok okay fine alright',
  'grandmother grandma granny gran nan nana',
  'robot machine android',
  'phone telephone',
  'cat kitten kitty',
  'dog puppy',
].entries())
  for (const word of words.split(' ')) senses.set(word, sense);

export function meaningfulWordsOf(text: string): Set<string> {
  const found = text.toLowerCase().match(/[\p{L}\p{N}']{3,}/gu) ?? [];
  // The ending goes before the filter: "it's" is long enough to be found, becomes "it" and is then
  // dropped.
  return new Set(found.map(word => word.replace(/'s$/, '')).filter(word => !wordsWithoutMeaning.has(word)));
}

/**
 * Unlike the first list, these words can stay in a result of meaningfulWordsOf. A set of three or
 * more that holds nothing else comes out of selectSubjectWords empty.
 */
const unspecificWords = new Set(
  'old new big little long good bad nice left right back next last first look looking looks see say said saying tell telling ask asking think know knows going goes get getting got make take give put try keep stay wait man woman people somebody someone something anything everything nothing thing things time day night today tomorrow now still again always never ever maybe really please actually happen happens happened want wants need needs feel feels mean means many much one two three four five six seven eight nine ten before after away off down around inside outside only also too'.split(
    ' ',
  ),
);

export const isUnspecificWord = (word: string) => unspecificWords.has(word);

/** If there are fewer than three words, all of them are returned. */
export const selectSubjectWords = (words: Set<string>): Set<string> =>
  words.size < 3 ? words : new Set([...words].filter(word => !unspecificWords.has(word)));

/** Endings of related words: "plan" and "plans", but not "planet". */
const endings = /^(?:e?s|e?d|e?n|e?rs?|ing|ly|ions?|ness|[a-z](?:ed|ing|er))$/;

export function isRelatedWord(one: string, other: string): boolean {
  const [long, short] = one.length >= other.length ? [one, other] : [other, one];
  if (long === short) return true;
  // For "plan" and "planned" the rest is "ned", which fits. The minimum length keeps "to" apart
  // from "toes".
  if (short.length >= 3 && long.startsWith(short) && endings.test(long.slice(short.length))) return true;
  if (/[^aeiou]y$/.test(short) && long === `${short.slice(0, -1)}ies`) return true;
  const sense = senses.get(one);
  // The first row has sense 0, and two unlisted words both give undefined, so the test must be
  // against undefined itself.
  return sense !== undefined && sense === senses.get(other);
}

/**
 * The added spaces keep "lamp" from being found in "lamps" and let the first and last words of the
 * text match.
 */
const hasWholeWords = (text: string, part: string) => ` ${text.replace(/[^\p{L}\d']+/gu, ' ')} `.includes(` ${part} `);

/**
 * Counts the entries of a list such as "lamp|who are you" that a message contains. Words match by their beginning,
 * phrases only as a whole.
 */
export function countMatchingKeywords(keys: string | undefined, words: Set<string>, text = ''): number {
  let hits = 0;
  const single: string[] = [];
  const lower = text.toLowerCase();
  // "Who's" also counts as "who".
  const said = lower.includes("'") ? `${lower} . ${lower.replace(/'(?:s|re|d|ll|m|ve)\b/g, '')}` : lower;
  for (const key of keys?.toLowerCase().replaceAll('’', "'").split('|') ?? []) {
    if (key.includes('&')) {
      const parts = key.split('&');
      // All parts must be present, for 3 points in total: "gun&father" fits "Papa hides the
      // pistol" through the synonyms.
      if (parts.every(part => hasWholeWords(said, part) || [...words].some(word => isRelatedWord(word, part))))
        hits += 3;
      continue;
    }
    // Some languages have no spaces between words.
    if (key.includes(' ') || /[\u3040-\u9fff]/.test(key)) {
      // Without spaces in the script there are no word borders to test, so any occurrence counts.
      if (key.includes(' ') ? hasWholeWords(said, key) : said.includes(key)) hits += 2;
      continue;
    }
    // Keys of one or two letters are looked up in the text itself, because meaningfulWordsOf finds
    // only runs of three or more characters.
    if (key.length < 3 && said.split(/[^\p{L}]+/u).includes(key)) hits++;
    single.push(key);
  }
  // Each word scores at most once: "lamp" gives 1 for "lamp|lamps", while "lamp" and "lamps" give
  // 2 for the key "lamp".
  for (const word of words) if (single.some(key => isRelatedWord(word, key))) hits++;
  return hits;
}
