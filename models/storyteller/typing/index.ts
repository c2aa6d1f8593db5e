import { commonnessOf } from '../../language/wordClasses';
import { isShorthand } from '../reading';
import { type Lexicon, lexicon } from './lexicon';
import { asksWhy, confused, doubting, shortForms, slang } from './shortForms';
import { BY_EAR, distanceOf, soundOf } from './slips';

/** What a story knows besides English. */
interface Heard {
  /** The names of its people, in small letters. */
  names: ReadonlySet<string>;
  /** What has been told of late. */
  words: ReadonlySet<string>;
}

/** What a message says, it says before its end; and so many of its words that nobody knows are looked for. */
const LONGEST = 4000;
const MAX_SOUGHT = 16;

/**
 * A message as its writer meant to type it: "open dor and leav" opens the door. Words that exist stay as they are, and so do names,
 * numbers and whatever no single slip explains.
 */
export function rightlyTyped(typed: string, heard: Heard, known: () => Lexicon = lexicon): string {
  let sought = 0;
  let last = '';
  const isLoud = !/\p{Ll}/u.test(typed);
  const read = typed.slice(0, LONGEST);
  const meant = read
    .replace(doubting, () => "I don't know. ")
    .replace(asksWhy, (_, start: string) => `${start}why`)
    .replace(WORD, (word, at: number, whole: string) => {
      const before = last;
      last = plain(word);
      const short = shortForms[last];
      if (short) return inCase(short, word);
      const lead = whole.slice(Math.max(0, at - 12), at);
      if (!/^[a-z'’]{3,20}$/i.test(word) || sought === MAX_SOUGHT || naming.test(lead)) return word;
      const commonness = commonnessIn(last, heard, known);
      if (commonness === 'common') return word;
      sought++;
      const isName = !isLoud && /^\p{Lu}/u.test(word) && !/(?:^|[.!?:"“*\n] *)$/.test(lead);
      const next = plain(/^ ([\p{L}'’]+)/u.exec(whole.slice(at + word.length, at + word.length + 20))?.[1] ?? '');
      const meant = meantBy(last, { before, next, isName, isRare: commonness === 'rare' }, heard, known());
      if (!meant) return word;
      last = meant;
      return inCase(meant, word);
    });
  return confused.reduce((told, [word, right]) => told.replace(word, () => right), meant) + typed.slice(LONGEST);
}

const WORD = /(?<![\p{L}\p{N}@#/_.-])[\p{L}\p{N}]+(?:['’]\p{L}+)*(?![\p{L}\p{N}@/_]|[.-]\p{L})/gu;

const plain = (word: string) => word.toLowerCase().replaceAll('’', "'");

/** As loud as it was typed. */
const inCase = (meant: string, word: string) =>
  /^\p{Lu}{2,}$/u.test(word)
    ? meant.toUpperCase()
    : /^\p{Lu}/u.test(word)
      ? meant.replace(/^./, letter => letter.toUpperCase())
      : meant;

/** After these comes a name, and nobody knows how it is written. */
const naming = /\b(?:named|called|name is|name['’]s|mr|mrs|miss|dr)\.? $/i;

interface Place {
  before: string;
  next: string;
  isName: boolean;
  isRare: boolean;
}

/** What was meant by a word that does not exist, or hardly; nothing where nobody can tell. */
function meantBy(word: string, { before, next, isName, isRare }: Place, heard: Heard, known: Lexicon) {
  const { counts, byLetter, bySound, together } = known;
  // "Helllo", "sooo"
  if (/(.)\1\1/.test(word))
    return [word.replace(/(.)\1{2,}/g, '$1$1'), word.replace(/(.)\1{2,}/g, '$1')]
      .filter(one => counts.has(one))
      .sort((one, other) => counts.get(other)! - counts.get(one)!)[0];
  const max = maxFor(word.length);
  let best: { word: string; worth: number } | undefined;
  const weigh = (one: string, cost: number, count = counts.get(one)!) => {
    if (cost > max) return;
    const beside = Math.log(1 + together(before, one)) + Math.log(1 + together(one, next));
    const first = one[0] === word[0] || cost === BY_EAR ? 0 : AT_FIRST;
    const worth =
      Math.log(count + 1) * OFTEN + beside * BESIDE + (heard.words.has(one) ? NEARBY : 0) - (cost + first) * SLIP;
    if (!best || worth > best.worth) best = { word: one, worth };
  };
  for (const name of heard.names) if (name.length > 3) weigh(name, distanceOf(word, name, max), NAMED);
  if (isName) return best?.word;
  for (const letter of new Set(word.slice(0, 2)))
    for (const one of byLetter.get(letter) ?? [])
      if (Math.abs(one.length - word.length) < 3) weigh(one, distanceOf(word, one, max));
  for (const one of bySound.get(soundOf(word)) ?? []) weigh(one, BY_EAR);
  if (best) return !isRare || best.worth > SURELY ? best.word : undefined;
  return isRare ? undefined : partedIn(word, known);
}

/** "Openthe" lacks a blank. */
function partedIn(word: string, { counts, together }: Lexicon): string | undefined {
  for (let at = 2; at < word.length - 1; at++) {
    const [first, next] = [word.slice(0, at), word.slice(at)];
    if ((counts.get(first) ?? 0) >= COMMON && (counts.get(next) ?? 0) >= COMMON && together(first, next) > 1)
      return `${first} ${next}`;
  }
  return undefined;
}

/** Whether a word exists here, or only in the dictionary, where nearly every short row of letters is one. */
function commonnessIn(word: string, heard: Heard, known: () => Lexicon): ReturnType<typeof commonnessOf> {
  const { names } = heard;
  // "Neds hand" is Ned's.
  const forms = [word, word.replace(/'s?$/, ''), word.replace(/s$/, '')];
  if (forms.some(one => names.has(one))) return 'common';
  if (small.has(word) || shortened.test(word) || slang.has(word) || isShorthand(word)) return 'common';
  // "Viv" is Vivian.
  if ([...names].some(name => name.startsWith(word))) return 'common';
  const found = forms.map(commonnessOf);
  // The stories are only read for words that hardly anybody has written.
  if (found.includes('common') || forms.some(one => heard.words.has(one) || known().counts.has(one))) return 'common';
  return found.find(Boolean);
}

/** No dictionary of things, deeds and qualities has these. */
const small = new Set(
  'the and for you him his her hers its our ours your yours their theirs them they she this that these those with from into onto upon off over under than what when where which who whom whose why how because although though until unless since while whether whoever whatever wherever against among toward towards during without within beside besides behind between myself yourself himself herself itself ourselves themselves somebody something someone anybody anything anyone everybody everything everyone nobody would could should shall might must thee thou thy thine'.split(
    ' ',
  ),
);
const shortened =
  /^(?:[a-z]+n't|(?:i|you|he|she|it|we|they|that|there|here|who|what|where|how|let)'(?:m|re|ve|ll|d|s))$/;

const maxFor = (length: number) => (length < 4 ? 1.1 : length < 6 ? 1.2 : length < 8 ? 1.5 : 2.3);

/** What speaks for a word: that it is common, that it stands beside these often, and that the story has just had it. */
const OFTEN = 0.5;
const BESIDE = 0.6;
const NEARBY = 0.7;
const SLIP = 3.5;
/** Nobody often misses the first letter. */
const AT_FIRST = 0.4;
/** As much speaks for a word instead of one that exists, and that nobody uses. */
const SURELY = 2.8;
const COMMON = 100;
/** People are called by their names as often as common things are. */
const NAMED = 200;
