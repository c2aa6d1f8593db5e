import { skullOf } from '../../../art/things/dressing';
import { isProper, kindsOf } from '../../language/ancestry';
import { bases, doingOf } from '../../language/inflect';
import { meaningsOf } from '../../language/meanings';
import { basesOf, usesOf } from '../../language/wordClasses';
import { type Word, wordsOf } from '../../language/wordsOf';
import { inEnglish } from '../abroad';
import { isCompound } from '../nouns';
import { drawnAs, isKnownWord, isNoun, isPerson } from '../reading/naming';
import { isPassingWord } from '../unknown';
import { relativeOf } from './relatives';
import { plainSentences } from './sentences';
import { corrected } from './spelling';

/** A wish in words that the artist knows, and the way back. */
interface Worded {
  text: string;
  /** What is told of it, in the words of whoever asked. */
  told(ours: string): string;
}

/**
 * Names are nobody's look, verbs and adverbs no things, and what has no drawing is called by its nearest relative that has one: "my
 * dog Biscuit meets an envoy" is a dog meeting a diplomat.
 */
export function worded(wish: string): Worded {
  const found = known.get(wish);
  if (found) return found;
  if (known.size > MAX_KNOWN) known.clear();
  const own = inEnglish(wish) === wish ? rewordedIn(corrected(wish)) : { text: wish, told: (ours: string) => ours };
  known.set(wish, own);
  known.set(own.text, own);
  return own;
}

const MAX_KNOWN = 2000;
const known = new Map<string, Worded>();

interface Change {
  to: number;
  instead: string;
}

function rewordedIn(typed: string): Worded {
  const wish = plainSentences(withOwners(typed));
  const words = wordsOf(wish);
  const theirs = new Map<string, string>();
  let text = '';
  let at = 0;
  const isWritten = writtenIn(wish);
  for (const [i, { from, is }] of words.entries()) {
    const change = from < at || isWritten(from) ? undefined : changeAt(words, i);
    if (!change) continue;
    const said = wish.slice(from, change.to);
    if (is === 'noun' && change.instead) theirs.set(change.instead, said);
    text += wish.slice(at, from) + change.instead;
    at = change.instead ? change.to : change.to + Number(wish[change.to] === ' ');
  }
  return { text: (text + wish.slice(at)).trim(), told: ours => toldAs(ours, theirs) };
}

function toldAs(ours: string, theirs: ReadonlyMap<string, string>) {
  let told = ours;
  for (const [own, said] of theirs)
    told = told.replace(/(?<![\p{L}'-])(?:(an?) )?([\p{L}'-]+)/gu, (whole, article: string, word: string) =>
      word === own ? `${article ? `${/^[aeiou]/i.test(said) ? 'an' : 'a'} ` : ''}${said}` : whole,
    );
  return told;
}

/** What is to be written or said stays as it was typed. */
function writtenIn(wish: string) {
  const lines = [...wish.matchAll(/["“„«][^"”“»]*["”“»]/g)];
  return (at: number) => lines.some(({ 0: line, index }) => index < at && at < index + line.length);
}

function changeAt(words: readonly Word[], i: number): Change | undefined {
  const one = words[i]!;
  const { word, to, is } = one;
  // "A bear and a fisherman both pulling": nobody is there twice.
  if (/^(?:both|each|all)$/.test(word) && words[i - 1]?.is === 'noun' && /ing$/.test(words[i + 1]?.word ?? ''))
    return { to, instead: '' };
  if (is === 'name') return isKnownWord(word) && isOfSomebody(words, i) ? { to, instead: '' } : undefined;
  if (is === 'adverb')
    return isKnownWord(word) || /^(?:right|straight)$/.test(word)
      ? { to: leftBehind(words, i)?.to ?? to, instead: '' }
      : undefined;
  if (is === 'verb') {
    const further = leftUndone(words, i);
    if (further) return { to: further.from - 1, instead: '' };
    const instead = doneAs(words, i);
    return instead ? { to, instead } : undefined;
  }
  if (is !== 'noun' || (i && /^\p{Lu}/u.test(one.text))) return undefined;
  const next = words[i + 1];
  const around = words.slice(Math.max(0, i - 2), i + 3).map(one => one.word);
  if (around.some((_, at) => isCompound(around.slice(0, at + 1).join(' ')))) return undefined;
  // "Wellington boots", "a sea lion"
  const owner = /['’]s$/.exec(next?.word ?? '')?.[0] ?? '';
  const head = next?.is === 'noun' ? next.word.slice(0, next.word.length - owner.length) : '';
  const pair = head && wholeOf(word, head);
  if (pair) return { to: next!.to, instead: pair + owner };
  // "On my grandad's head"
  const [, own] = /^(.+)['’]s$/.exec(word) ?? [];
  const whose = own && !isKnown(own) && relativeFor(own);
  if (whose) return { to, instead: `${whose}'s` };
  if (isKnown(word)) return undefined;
  // A noun before another one only says which.
  const instead = next?.is === 'noun' ? undefined : relativeFor(word);
  return instead ? { to, instead } : undefined;
}

/** "A gladiator refuses to fight and sits down": what he does is what is seen, and this is where it begins. */
function leftUndone(words: readonly Word[], i: number): Word | undefined {
  if (!/^(?:refus|forget|forgot|fail|declin)/.test(words[i]!.word) || words[i + 1]?.word !== 'to') return undefined;
  const and = words.slice(i, i + 7).findIndex(({ word }) => word === 'and');
  const next = words[i + and + 1];
  return and > 0 && next?.is === 'verb' ? next : undefined;
}

/** "Running home from school": nobody who does is there any more, though who writes home from a trench is. */
function leftBehind(words: readonly Word[], i: number): Word | undefined {
  const verb = words.slice(0, i).findLast(({ is }) => is === 'verb')?.word ?? '';
  const goes = basesOf(verb).some(([base]) =>
    meaningsOf(base).some(({ field, count }) => field === 'motion' && count > 9),
  );
  if (!goes || words[i]!.word !== 'home' || words[i + 1]?.word !== 'from') return undefined;
  return words.slice(i + 2, i + 5).find(({ is }) => is === 'noun');
}

/** What two nouns are together, where neither says it: a sea lion is no lion, and a prairie dog nothing that is drawn here. */
function wholeOf(word: string, head: string): string | undefined {
  const drawing = drawnAs(word + head);
  if (drawing && drawing !== 'person') return word + head;
  const said = `${word} ${head.replace(/(?<=[^s])s$/, '')}`;
  const [meaning] = meaningsOf(said);
  if (!meaning || isKnownWord(word + head) || isPerson(head)) return undefined;
  // In any of its meanings: a red fox is first of all a plant.
  const isOneOf = kindsOf(said, 9).includes(head.replace(/(?<=[^s])s$/, ''));
  // Wellington was a duke: his boots are boots.
  if (isOneOf) return isNoun(head) && meaningsOf(word).every(({ at }) => isProper(word, at)) ? head : undefined;
  const relative = relativeFor(`${word} ${head}`);
  // "Snow" says of a leopard how it looks.
  if (relative === head) return undefined;
  return relative ?? (meaning.field === 'animal' ? word + head : undefined);
}

const isKnown = (word: string) => isKnownWord(word) || isPassingWord(word) || isPerson(word);

/** Who has a name: "a fairy Queen" is one, "my dog Princess" none, and a bakery has it on its sign. */
function isOfSomebody(words: readonly Word[], i: number) {
  const { word = '' } =
    words.slice(0, i).findLast(one => one.is !== 'name' && !/^(?:called|named)$/.test(one.word)) ?? {};
  return isPerson(word) ? !isPerson(words[i]!.word) : skullOf(drawnAs(word) ?? '') !== undefined;
}

/** They go on, and nobody sees them done. */
const LASTING = new Set('love like adore hate know want need say mean own belong seem read'.split(' '));

/** What they help to say is not being done, or has been. */
const HELPING =
  /^(?:to|can|could|will|would|may|might|must|should|lets?|do|does|did|has|have|had|is|are|was|were|i|you|we|.*n['’]t)$/;

/** "Slaps", "slept": while it is being done, as the artist hears most of it. */
function doneAs(words: readonly Word[], i: number) {
  const { word } = words[i]!;
  const before = words.slice(0, i).findLast(({ is }) => is !== 'adverb')?.word ?? '';
  if (/(?:ing|ed)$/.test(word) || HELPING.test(before)) return undefined;
  const verb =
    bases.get(word) ??
    basesOf(word)
      .map(([base]) => base)
      .findLast(base => (base !== word || !/s$/.test(word)) && meaningsOf(base).some(({ kind }) => kind === 'verb'));
  // A watch that lies in the grass has nobody lie down.
  if (verb && POSTURES.has(verb) && !isBeing(words.slice(0, i))) return undefined;
  return verb && !LASTING.has(verb) ? doingOf(verb) : undefined;
}

const POSTURES = new Set(['lie', 'stand', 'sit', 'hang', 'lean', 'rest', 'kneel']);
const isBeing = (before: readonly Word[]) => {
  const { word = '', is } = before.findLast(one => ['noun', 'name'].includes(one.is) || BEING.test(one.word)) ?? {};
  return is !== 'noun' || isPerson(word) || skullOf(drawnAs(word) ?? '') !== undefined;
};
const BEING = /^(?:he|she|they|who|someone|somebody|everyone|everybody)$/;

/** Many leave out what shows whose it is: "a sea lions whiskers". */
function withOwners(typed: string) {
  const words = wordsOf(typed);
  return words.reduceRight((text, { word, is, to }, i) => {
    const next = words[i + 1];
    if (is !== 'noun' || next?.is !== 'noun' || !/[^s]s$/.test(word)) return text;
    const isOwner = meaningsOf(word.slice(0, -1)).some(({ field }) => field === 'person' || field === 'animal');
    const { noun = 0, verb = 0 } = usesOf(next.word);
    const isLast =
      words[i + 2]?.is !== 'joint' || /^(?:in|on|at|by|with|while|and|from|under|to)$/.test(words[i + 2]!.word);
    return isOwner && (verb * 5 < noun || (isLast && verb < noun))
      ? `${text.slice(0, to - 1)}'${text.slice(to - 1)}`
      : text;
  }, typed);
}

/** "Deckchair" is "deck chair" to the dictionary. */
function apart(noun: string) {
  const cuts = Array.from({ length: Math.max(0, noun.length - 5) }, (_, i) => i + 3);
  const at = cuts.find(cut => meaningsOf(`${noun.slice(0, cut)} ${noun.slice(cut)}`).length);
  return at ? `${noun.slice(0, at)} ${noun.slice(at)}` : noun;
}

/** Several of them are several of the other. */
function relativeFor(noun: string): string | undefined {
  const countOf = (word: string) =>
    meaningsOf(word).reduce((sum, { kind, count }) => sum + (kind === 'noun' ? count + 1 : 0), 0);
  const [own] = basesOf(noun)
    .flatMap(([base, classes]) => (classes.includes('noun') && countOf(base) ? base : []))
    .sort((a, b) => countOf(b) - countOf(a));
  const relative = relativeOf(own ?? apart(noun));
  if (!relative || own === noun || /s$/.test(relative)) return relative;
  if (relative === 'person') return 'people';
  return /man$/.test(relative)
    ? relative.replace(/man$/, 'men')
    : `${relative}${/(?:s|x|ch|sh)$/.test(relative) ? 'es' : 's'}`;
}
