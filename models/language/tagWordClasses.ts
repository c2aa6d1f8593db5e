import { findWordMeanings, type WordClass } from './meanings';
import { dictionaryFormsOf, wordClassFrequenciesOf } from './wordClasses';

export interface WordWithClass {
  text: string;
  /** The word in lower case. */
  word: string;
  from: number;
  to: number;
  is: WordClass | 'name' | 'joint' | 'mark';
}

/** "Slaps" is a verb in "the queen slaps him", and a noun in "two slaps". */
export function tagWordClasses(text: string): WordWithClass[] {
  const words = [...text.matchAll(/\p{L}[\p{L}'’-]*|\d+|[^\s\p{L}\d]/gu)].map(({ 0: found, index }): WordWithClass => {
    const word = found.toLowerCase();
    const is = /^[^\p{L}\d]/u.test(found) ? 'mark' : isFunctionWord(word) || /^\d/.test(found) ? 'joint' : 'noun';
    return { text: found, word, from: index, to: index + found.length, is };
  });
  const hasTitles = words.filter(({ text }) => /^\p{Lu}/u.test(text)).length * 2 > words.length;
  for (const [i, one] of words.entries())
    if (one.is === 'noun') one.is = !hasTitles && isName(words, i) ? 'name' : classOf(words, i);
  return words;
}

const set = (text: string) => new Set(text.trim().split(/\s+/));
const ARTICLES = set(
  'a an the my your his her its our their this that these those some any no every each another both',
);
const COUNTS = set('two three four five six seven eight nine ten many several few');
const SUBJECTS = set(
  'i you he she it we they who someone somebody everyone everybody anyone anybody nobody something everything anything nothing',
);
const OBJECTS = set('me him her it us them himself herself itself themselves');
const MODALS = set('to can could will would shall should may might must let lets does do did');
const BE = set('is are was were be been being am has have had having');
const LEADS = set(`
  in on at by near under underneath beneath below over above behind beside besides between into onto through across around along inside outside within against toward towards
  from of with without for during before after among amid upon atop past off down up like as about out until till than per via next
`);
const LINKS = set(
  'and or but nor so yet because while when where if though although then which what those whom whose whose how why not just only also too very there here',
);
const JOINTS = new Set([...ARTICLES, ...COUNTS, ...SUBJECTS, ...OBJECTS, ...MODALS, ...BE, ...LEADS, ...LINKS]);

const WHITHER = set('home abroad ashore downstairs upstairs');
const NEARNESS = set('right straight just directly immediately way far well');

export const isFunctionWord = (word: string) =>
  JOINTS.has(word) ||
  /^(?:[a-z]{2,6}n['’]t|(?:i|you|he|she|it|we|they|that|there|who|what|where|let)['’](?:s|re|m|ve|ll|d))$/.test(word);

function isName(words: readonly WordWithClass[], i: number) {
  const [before, one] = [words[i - 1], words[i]!];
  if (!/^\p{Lu}\p{Ll}+/u.test(one.text) || !before || before.is === 'mark') return false;
  if (/^(?:called|named)$/.test(before.word) || before.is === 'name') return true;
  return before.is === 'noun' && !/^\p{Lu}/u.test(before.text) && hasArticleOrPossessive(words, i - 1);
}

const hasArticleOrPossessive = (words: readonly WordWithClass[], i: number) => ARTICLES.has(articleOf(words, i));

function articleOf(words: readonly WordWithClass[], i: number) {
  let at = i - 1;
  while (words[at]?.is === 'adjective' || words[at]?.is === 'noun') at--;
  return words[at]?.word ?? '';
}

function classOf(words: readonly WordWithClass[], i: number): WordClass {
  const { word } = words[i]!;
  const { noun = 0, verb = 0, adjective = 0, adverb = 0 } = wordClassFrequenciesOf(word);
  const before = words[i - 1]?.is === 'mark' ? undefined : words[i - 1];
  const next = words[i + 1]?.is === 'mark' ? undefined : words[i + 1];
  const isLed = before !== undefined && (ARTICLES.has(before.word) || COUNTS.has(before.word));
  if (NEARNESS.has(word) && !isLed && (LEADS.has(next?.word ?? '') || WHITHER.has(next?.word ?? ''))) return 'adverb';
  if (
    WHITHER.has(word) &&
    !isLed &&
    before &&
    !LEADS.has(before.word) &&
    before.is !== 'adjective' &&
    isMovable(before)
  )
    return next?.is === 'noun' ? 'noun' : 'adverb';
  if (adverb > noun + verb + adjective) return 'adverb';
  if (verb && isUsedAsVerb(words, i, { noun: noun + adjective, verb, isLed })) return 'verb';
  if (/(?:ing|ed)$/.test(word) && verb > noun && !isLed) return 'verb';
  if (noun && (isLed || !before || before.is === 'noun') && isPersonOrAnimal(words[i]!)) return 'noun';
  const isBeforeNoun = next !== undefined && next.is === 'noun' && !JOINTS.has(next.word);
  if (adjective > noun || (adjective * 2 > noun && isBeforeNoun)) return 'adjective';
  return 'noun';
}

function isUsedAsVerb(
  words: readonly WordWithClass[],
  i: number,
  { noun, verb, isLed }: { noun: number; verb: number; isLed: boolean },
): boolean {
  const [before, { word }, next] = [words[i - 1], words[i]!, words[i + 1]];
  if (!before || isLed || /(?:ing|ed)$/.test(word)) return false;
  const isOne = /[^s]s$/.test(word);
  const hasObject = next !== undefined && (ARTICLES.has(next.word) || OBJECTS.has(next.word) || COUNTS.has(next.word));
  const isGoingOn = isOne && (hasObject || LEADS.has(next?.word ?? ''));
  // After a comma, a second verb is possible, as in "an archer in a tree, shoots an arrow".
  if (before.is === 'mark')
    return before.word === ',' && isGoingOn && verb > noun * 3 && words.slice(0, i).some(isPersonOrAnimal);
  // After "to" and similar words, a verb is likely, as in "kneeling to pet a kitten".
  if (MODALS.has(before.word)) return verb > noun || hasObject || before.word !== 'to';
  if (SUBJECTS.has(before.word)) return true;
  if (PAST.has(word)) return verb > noun && (before.is === 'noun' || before.is === 'name');
  // After "and", a second verb is likely, as in "jumps and grabs the rope".
  if (/^(?:and|then|but)$/.test(before.word))
    return (
      isOne && (verb > noun * (isGoingOn ? 1 : 3) || hasObject) && words.slice(0, i).some(one => one.is === 'verb')
    );
  if (before.is === 'adverb') return verb > noun || hasObject;
  // The word can form a compound with the noun before it, as in "a bus stop"; it is then a noun.
  if ((before.is !== 'noun' && before.is !== 'name') || findWordMeanings(`${before.word} ${word}`).length) return false;
  // In "autumn leaves", "leaves" is a noun.
  if (!hasObject && !isPersonOrAnimal(before) && !(isOne && hasArticleOrPossessive(words, i - 1))) return false;
  // A singular verb needs a singular subject, and a plural verb a plural one.
  const areMany = /(?:[^s]s|men|people|children|mice|geese)$/.test(before.word);
  const isJointly = words
    .slice(0, i - 1)
    .some(({ word, is }, at) => word === 'and' && is === 'joint' && words[at - 1]?.is === 'noun');
  // Two singular nouns can have a plural verb, as in "a poodle and a pug share a cake".
  if (!isOne && !areMany && isJointly && isPersonOrAnimal(before)) return hasObject || verb > noun;
  if (isOne === areMany) return false;
  // After a singular subject, a word with "s" is a verb, as in "a page boy trips".
  const article = articleOf(words, i - 1);
  if (isOne && isPersonOrAnimal(before) && (/^an?$/.test(article) || (!article && verb * 3 > noun))) return true;
  return hasObject || verb > noun;
}

const isPersonOrAnimal = ({ word, is }: WordWithClass) =>
  is === 'name' ||
  dictionaryFormsOf(word).some(([base]) => {
    const nouns = findWordMeanings(base).filter(({ kind }) => kind === 'noun');
    const max = Math.max(...nouns.map(({ count }) => count));
    return nouns.some(({ count, field }) => count === max && /^(?:person|animal)$/.test(field ?? ''));
  });

/**
 * Past forms that differ from the participle, so they are always active. "Sat" is a verb in "a doll sat on the stairs",
 * but "caught" in "a fly caught in a web" is a participle.
 */
const PAST = set(
  'sat stood slept knelt lay fell ran swam flew sang rode drove drank ate threw took gave wrote drew broke stole hid bit blew shook slew sank sprang strode swore tore wore wove woke began grew knew spoke chose froze crept wept clung',
);

const isMovable = ({ word, is }: WordWithClass) =>
  is === 'verb' ||
  is === 'adverb' ||
  /^(?:letter|postcard|call|message|telegram|note|parcel|bus|train|tram|taxi|ferry|boat|ship|flight|plane|coach|way|walk|ride|drive|journey|road|trip|back|him|her|them|it|all)$/.test(
    word,
  );
