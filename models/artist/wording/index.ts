/*
 * Rewrites an English prompt with words that the artist can draw, and keeps a way back to the
 * user's words for messages. Spelling is corrected first, then missing apostrophes are added,
 * sentences are simplified and the words are tagged with their classes. `changeAt` then decides
 * for one word at a time whether it is kept, removed or replaced, and `rewordedIn` joins the
 * pieces. Results are kept in a map that all calls share.
 */
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { hypernymsOfNoun, isProperNoun } from '../../language/hypernyms';
import { baseFormsOfIrregularVerbs, presentParticipleOf } from '../../language/inflect';
import { findWordMeanings } from '../../language/meanings';
import { tagWordClasses, type WordWithClass } from '../../language/tagWordClasses';
import { dictionaryFormsOf, wordClassFrequenciesOf } from '../../language/wordClasses';
import { endsWithCompoundNoun } from '../nouns';
import { findDrawingForNoun, isKnownNoun, isKnownWord, isPersonNoun } from '../reading/wordMeanings';
import { translateToEnglish } from '../translateToEnglish';
import { isIgnorableWord } from '../unknownWords';
import { simplifySentences } from './sentences';
import { findSimilarKnownWord } from './similarWords';
import { correctSpelling } from './spelling';

interface SimplifiedPrompt {
  text: string;
  /** Replaces the simplified words of a message by the words that the user typed. */
  told(ours: string): string;
}

/** "My dog Biscuit meets an envoy" becomes "my dog meets a diplomat", for example. */
export function simplifyPrompt(prompt: string): SimplifiedPrompt {
  const found = known.get(prompt);
  if (found) return found;
  // The check comes before two insertions, so the map can hold up to 2002 entries before it is
  // emptied.
  if (known.size > MAX_KNOWN) known.clear();
  const own =
    translateToEnglish(prompt) === prompt
      ? rewordedIn(correctSpelling(prompt))
      : { text: prompt, told: (ours: string) => ours };
  known.set(prompt, own);
  // The simplified text leads to the same result, so simplifying it again changes nothing, and
  // `told` still knows the typed words.
  known.set(own.text, own);
  return own;
}

const MAX_KNOWN = 2000;
const known = new Map<string, SimplifiedPrompt>();

/**
 * `to` is the offset after the last replaced character, which can lie several words further on. An
 * empty `instead` removes the words.
 */
interface Change {
  to: number;
  instead: string;
}

function rewordedIn(typed: string): SimplifiedPrompt {
  const prompt = simplifySentences(withOwners(typed));
  const words = tagWordClasses(prompt);
  // Maps each new noun to the words it replaced, for `toldAs`. They come from the corrected
  // prompt, so messages don't repeat spelling mistakes.
  const theirs = new Map<string, string>();
  let text = '';
  let at = 0;
  const isWritten = createQuoteTester(prompt);
  for (const [i, { from, is }] of words.entries()) {
    // `at` is the end of the text handled so far. Words before it were already replaced together
    // with an earlier one, as "lion" is with "sea".
    const change = from < at || isWritten(from) ? undefined : changeAt(words, i);
    if (!change) continue;
    const said = prompt.slice(from, change.to);
    if (is === 'noun' && change.instead) theirs.set(change.instead, said);
    text += prompt.slice(at, from) + change.instead;
    // A removed word takes the following space along, or two spaces would remain.
    at = change.instead ? change.to : change.to + Number(prompt[change.to] === ' ');
  }
  return { text: (text + prompt.slice(at)).trim(), told: ours => toldAs(ours, theirs) };
}

function toldAs(ours: string, theirs: ReadonlyMap<string, string>) {
  let text = ours;
  // Compares whole words, so a part of a longer or hyphenated word isn't replaced. The article is
  // adapted, too: with "diplomat" for "ambassador", "a diplomat" becomes "an ambassador".
  for (const [own, said] of theirs)
    text = text.replace(/(?<![\p{L}'-])(?:(an?) )?([\p{L}'-]+)/gu, (match, article: string, word: string) =>
      word === own ? `${article ? `${/^[aeiou]/i.test(said) ? 'an' : 'a'} ` : ''}${said}` : match,
    );
  return text;
}

/** Quoted text is not simplified. */
function createQuoteTester(prompt: string) {
  // “ is both an opening and a closing mark, since German quotes end with it. A quote that isn't
  // closed protects nothing.
  const lines = [...prompt.matchAll(/["“„«][^"”“»]*["”“»]/g)];
  return (at: number) => lines.some(({ 0: line, index }) => index < at && at < index + line.length);
}

function changeAt(words: readonly WordWithClass[], i: number): Change | undefined {
  const one = words[i]!;
  const { word, to, is } = one;
  // Removes "both", "each" and "all" after a noun, as in "two girls both laughing".
  if (/^(?:both|each|all)$/.test(word) && words[i - 1]?.is === 'noun' && /ing$/.test(words[i + 1]?.word ?? ''))
    return { to, instead: '' };
  // A name that is also a known word would be drawn, as a biscuit for "my dog Biscuit". Unknown
  // names can stay.
  if (is === 'name') return isKnownWord(word) && isOfSomebody(words, i) ? { to, instead: '' } : undefined;
  if (is === 'adverb')
    return isKnownWord(word) || /^(?:right|straight)$/.test(word)
      ? { to: findPlaceLeftByPerson(words, i)?.to ?? to, instead: '' }
      : undefined;
  if (is === 'verb') {
    const further = findActionAfterRefusal(words, i);
    // Ends before the space in front of the next verb, which `rewordedIn` then skips. That verb
    // still gets its own turn: "a knight refuses to fight and sits down" continues with "sitting".
    if (further) return { to: further.from - 1, instead: '' };
    const instead = convertVerbToParticiple(words, i);
    return instead ? { to, instead } : undefined;
  }
  // In "a skater does a trick", the artist would see deer.
  if (word === 'does' && /^(?:noun|name)$/.test(words[i - 1]?.is ?? '')) return { to, instead: 'doing' };
  if (word === 'waves' && isGreeting(words, i)) return { to, instead: 'waving' };
  if (is !== 'noun' || (i && /^\p{Lu}/u.test(one.text))) return undefined;
  const next = words[i + 1];
  // Looks at up to two words on either side, so no part of a compound noun is replaced on its own.
  const around = words.slice(Math.max(0, i - 2), i + 3).map(one => one.word);
  if (around.some((_, at) => endsWithCompoundNoun(around.slice(0, at + 1).join(' ')))) return undefined;
  // The ending is cut off for the search and added again, so "sea lion's" can become "seal's".
  const owner = /['’]s$/.exec(next?.word ?? '')?.[0] ?? '';
  const head = next?.is === 'noun' ? next.word.slice(0, next.word.length - owner.length) : '';
  const pair = head && findCompoundMeaning(word, head);
  if (pair) return { to: next!.to, instead: pair + owner };
  // Unknown possessives such as "my grandad's" are replaced, too.
  const [, own] = /^(.+)['’]s$/.exec(word) ?? [];
  const whose = own && !isKnown(own) && findSimilarNoun(own);
  if (whose) return { to, instead: `${whose}'s` };
  if (isKnown(word)) return undefined;
  // Before another noun, this word only describes it, so it isn't replaced alone.
  const instead = next?.is === 'noun' ? undefined : findSimilarNoun(word);
  return instead ? { to, instead } : undefined;
}

/** In "a girl smiles and waves" or "the man on the tractor waves", the sea isn't meant. */
function isGreeting(words: readonly WordWithClass[], i: number) {
  const before = words.slice(0, i);
  const [last, next] = [before.at(-1), words[i + 1]];
  const noun = before.findLast(one => one.is === 'noun')?.word ?? '';
  const isEnd = !next || next.is === 'mark' || /^(?:at|to|from|back|goodbye|hello)$/.test(next.word);
  const isDone = last?.word === 'and' ? before.some(one => one.is === 'verb') : last?.is === 'noun';
  return isEnd && isDone && !BY_THE_SEA.test(noun) && before.some(one => isPersonNoun(one.word));
}
const BY_THE_SEA =
  /^(?:seas?|oceans?|water|beach|sand|surf|winds?|storms?|rain|foam|rocks?|cliffs?|sky|clouds?|sun\w*|sound|heat|shock|light)$/;

/** In "refuses to fight and sits down", this is the action "sits". */
function findActionAfterRefusal(words: readonly WordWithClass[], i: number): WordWithClass | undefined {
  if (!/^(?:refus|forget|forgot|fail|declin)/.test(words[i]!.word) || words[i + 1]?.word !== 'to') return undefined;
  // "and" must come within the six words after the verb, with another verb right behind it;
  // otherwise nothing is removed.
  const and = words.slice(i, i + 7).findIndex(({ word }) => word === 'and');
  const next = words[i + and + 1];
  return and > 0 && next?.is === 'verb' ? next : undefined;
}

/** In "running home from school", this is the school, which isn't drawn. */
function findPlaceLeftByPerson(words: readonly WordWithClass[], i: number): WordWithClass | undefined {
  const verb = words.slice(0, i).findLast(({ is }) => is === 'verb')?.word ?? '';
  const goes = dictionaryFormsOf(verb).some(([base]) =>
    findWordMeanings(base).some(({ field, count }) => field === 'motion' && count > 9),
  );
  // "running home from school" loses everything up to "school". The noun must be among the three
  // words after "from".
  if (!goes || words[i]!.word !== 'home' || words[i + 1]?.word !== 'from') return undefined;
  return words.slice(i + 2, i + 5).find(({ is }) => is === 'noun');
}

/** A sea lion, for example, is not a kind of lion. */
function findCompoundMeaning(word: string, head: string): string | undefined {
  // A drawing for the joined word comes first, as for "prairiedog". "person" is too general to
  // count.
  const drawing = findDrawingForNoun(word + head);
  if (drawing && drawing !== 'person') return word + head;
  const said = `${word} ${head.replace(/(?<=[^s])s$/, '')}`;
  const [meaning] = findWordMeanings(said);
  if (!meaning || isKnownWord(word + head) || isPersonNoun(head)) return undefined;
  const isOneOf = hypernymsOfNoun(said, 9).includes(head.replace(/(?<=[^s])s$/, ''));
  // A red fox is a fox, so the words stay. Only a first word that is nothing but a proper noun is
  // dropped, as in "wellington boots".
  if (isOneOf)
    return isKnownNoun(head) && findWordMeanings(word).every(({ at }) => isProperNoun(word, at)) ? head : undefined;
  const relative = findSimilarNoun(`${word} ${head}`);
  // In "snow leopard", the first noun only describes the look, so the animal is a leopard.
  if (relative === head) return undefined;
  return relative ?? (meaning.field === 'animal' ? word + head : undefined);
}

const isKnown = (word: string) => isKnownWord(word) || isIgnorableWord(word) || isPersonNoun(word);

function isOfSomebody(words: readonly WordWithClass[], i: number) {
  // Skips names and "called" to find whom the name belongs to. It must be a person or an animal
  // with a head; a bakery keeps its name.
  const { word = '' } =
    words.slice(0, i).findLast(one => one.is !== 'name' && !/^(?:called|named)$/.test(one.word)) ?? {};
  return isPersonNoun(word)
    ? !isPersonNoun(words[i]!.word)
    : findAnimalHeadArea(findDrawingForNoun(word) ?? '') !== undefined;
}

/**
 * Base forms of verbs for states rather than visible actions; they are not turned into
 * participles.
 */
const LASTING = new Set('love like adore hate know want need say mean own belong seem read'.split(' '));

/**
 * After these words a participle would be wrong, as in "can fly" or "wants to swim".
 */
const HELPING =
  /^(?:to|can|could|will|would|may|might|must|should|lets?|do|does|did|has|have|had|is|are|was|were|i|you|we|.*n['’]t)$/;

function convertVerbToParticiple(words: readonly WordWithClass[], i: number) {
  const { word } = words[i]!;
  const before = words.slice(0, i).findLast(({ is }) => is !== 'adverb')?.word ?? '';
  if (/(?:ing|ed)$/.test(word) || HELPING.test(before)) return undefined;
  const verb =
    baseFormsOfIrregularVerbs.get(word) ??
    dictionaryFormsOf(word)
      .map(([base]) => base)
      .findLast(
        base => (base !== word || !/s$/.test(word)) && findWordMeanings(base).some(({ kind }) => kind === 'verb'),
      );
  // Things keep their posture verbs, so "a lamp hangs" stays, while "a cat sits" becomes "a cat
  // sitting".
  if (verb && POSTURES.has(verb) && !isBeing(words.slice(0, i))) return undefined;
  return verb && !LASTING.has(verb) ? presentParticipleOf(verb) : undefined;
}

const POSTURES = new Set(['lie', 'stand', 'sit', 'hang', 'lean', 'rest', 'kneel']);
const isBeing = (before: readonly WordWithClass[]) => {
  // If nobody is found before the verb, `is` is undefined and the answer is true.
  const { word = '', is } = before.findLast(one => ['noun', 'name'].includes(one.is) || BEING.test(one.word)) ?? {};
  return is !== 'noun' || isPersonNoun(word) || findAnimalHeadArea(findDrawingForNoun(word) ?? '') !== undefined;
};
const BEING = /^(?:he|she|they|who|someone|somebody|everyone|everybody)$/;

function withOwners(typed: string) {
  const words = tagWordClasses(typed);
  // Goes from right to left, so that an inserted apostrophe doesn't shift the offsets of the words
  // still to come.
  return words.reduceRight((text, { word, is, to }, i) => {
    const next = words[i + 1];
    if (is !== 'noun' || next?.is !== 'noun' || !/[^s]s$/.test(word) || isGreeting(words, i)) return text;
    const isOwner = findWordMeanings(word.slice(0, -1)).some(({ field }) => field === 'person' || field === 'animal');
    const { noun = 0, verb = 0 } = wordClassFrequenciesOf(next.word);
    const isLast =
      words[i + 2]?.is !== 'joint' || /^(?:in|on|at|by|with|while|and|from|under|to)$/.test(words[i + 2]!.word);
    // The next word must be clearly a noun, or "boots" might be a verb. With counts of 40 as noun
    // and 10 as verb, 50 < 40 fails, so it is accepted only at the end of its phrase.
    return isOwner && (verb * 5 < noun || (isLast && verb < noun))
      ? `${text.slice(0, to - 1)}'${text.slice(to - 1)}`
      : text;
  }, typed);
}

function splitCompoundWord(noun: string) {
  // Both halves keep at least three letters: nine letters give cuts from 3 to 6, and fewer than
  // six give none.
  const cuts = Array.from({ length: Math.max(0, noun.length - 5) }, (_, i) => i + 3);
  const at = cuts.find(cut => findWordMeanings(`${noun.slice(0, cut)} ${noun.slice(cut)}`).length);
  return at ? `${noun.slice(0, at)} ${noun.slice(at)}` : noun;
}

function findSimilarNoun(noun: string): string | undefined {
  // Adds 1 per noun meaning, so a rare noun with a count of 0 still differs from a word that is no
  // noun.
  const countOf = (word: string) =>
    findWordMeanings(word).reduce((sum, { kind, count }) => sum + (kind === 'noun' ? count + 1 : 0), 0);
  const [own] = dictionaryFormsOf(noun)
    .flatMap(([base, classes]) => (classes.includes('noun') && countOf(base) ? base : []))
    .sort((a, b) => countOf(b) - countOf(a));
  const relative = findSimilarKnownWord(own ?? splitCompoundWord(noun));
  // A singular is returned as it is. For "ambassadors" the dictionary form differs, so "diplomat"
  // gets a plural ending below.
  if (!relative || own === noun || /s$/.test(relative)) return relative;
  if (relative === 'person') return 'people';
  return /man$/.test(relative)
    ? relative.replace(/man$/, 'men')
    : `${relative}${/(?:s|x|ch|sh)$/.test(relative) ? 'es' : 's'}`;
}
