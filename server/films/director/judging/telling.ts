import type { Told } from '../../../../models/language/grammar/told';
import { asAnimal } from '../standing';
import type { Verdict } from './verdict';

/** What people read about a film that they can't have, or not wholly. */

/** Nobody wants to read more than that. */
const LONGEST = 60;

export function shortly(told: string) {
  const plain = told
    .replace(/^(?:and|but|then|while|as|when)\s+/i, '')
    .replace(/ (?:who|which|that|and)$/i, '')
    .replace(/(?<![\s.,;:!?])[\s.,;:!?]+$/, '')
    .trim();
  return plain.length <= LONGEST ? plain : `${plain.slice(0, plain.lastIndexOf(' ', LONGEST))} …`;
}

/** In the words that they typed: "a ferris wheel", whatever it is called here. */
export function asTyped(read: string, wish: string) {
  const told = asAnimal(read);
  const at = wish.toLowerCase().indexOf(told.toLowerCase());
  if (at >= 0) return wish.slice(at, at + told.length);
  const letters = [...wish.matchAll(/[\p{L}\d]/gu)];
  const wanted = lettersOf(told);
  const from = wanted ? lettersOf(wish).indexOf(wanted) : -1;
  const [first, last] = [letters[from], letters[from + wanted.length - 1]];
  return first && last ? wish.slice(first.index, last.index + 1) : inWordsOf(wish, told);
}

/** Where it was read otherwise than they said it, the stretch of the wish that has the same words in it: "the bath" for a bathtub. */
function inWordsOf(wish: string, told: string) {
  const words = [...wish.matchAll(/[\p{L}\d'’-]+/gu)];
  const found: number[] = [];
  const wanted = (told.match(/[\p{L}\d'’-]+/gu) ?? []).filter(one => one.length > 2);
  for (const one of wanted) {
    const start = one.slice(0, 4).toLowerCase();
    const at = words.findIndex((word, i) => i > (found.at(-1) ?? -1) && word[0].toLowerCase().startsWith(start));
    if (at >= 0) found.push(at);
  }
  const [from = -1, to = -1] = [found[0], found.at(-1)];
  // Of words that stand far apart it is no stretch; names keep their capitals.
  if (from < 0 || found.length * 2 < wanted.length || to - from > told.split(' ').length + 1)
    return told.replace(/[\p{L}\d'’-]+/gu, one => words.find(([word]) => word.toLowerCase() === one)?.[0] ?? one);
  const begin = from > 0 && /^(?:an?|the|his|her|its|my|our|their)$/i.test(words[from - 1]![0]) ? from - 1 : from;
  return wish.slice(words[begin]!.index, words[to]!.index + words[to]![0].length);
}
const lettersOf = (text: string) => (text.match(/[\p{L}\d]/gu) ?? []).join('').toLowerCase();

export const UNREAD = "I can't read this language yet. Tell me in English, German, Spanish, French or Japanese.";

/** Nobody is asked for what they have told already. */
export function refusalOf(lost: string, { events, named }: Told, offer?: string) {
  if (!offer) {
    const isDone = events.some(({ told }) => told.includes(lost));
    const isSomebody = named.some(({ kind }) => /^(?:person|animal)$/.test(kind));
    return `I can't film “${shortly(lost)}” yet. ${
      isDone
        ? 'Let something else happen there.'
        : isSomebody || events.length
          ? 'Try it without that.'
          : 'Tell me who is there, and what they do.'
    }`;
  }
  // By itself it can be filmed, and not with all the rest.
  return offer.includes(shortly(lost).replace(/ …$/, ''))
    ? `I can't film all of that in one take yet. I could film “${offer}” instead.`
    : `I can't film “${shortly(lost)}” yet. I could film “${offer}” instead.`;
}

/** So many of them are tried. */
const MOST = 12;
/** Where one thing ends that happens, and another begins. */
const JOINTS = /(?<=[.!?;]) +|, +(?:(?:and|but) +)?(?:then +)?|(?<=\p{L}) +(?:and then|and|while|as|when|but|then) +/gu;
/** Where what is told more closely begins: "past the police". */
const CLOSER =
  /(?<=\p{L}) +(?=(?:on|in|at|with|past|under|over|through|into|onto|out|across|along|around|by|from|to|for|so|like|behind|beside|near|next to|until|because|who|which|that) )/gu;
/** Whoever begins there is somebody ("and a boy catches it"), and not "looks out" or "he", whom nobody knows there. */
const SOMEBODY =
  /^(?!(?:s?he|it|they|one|his|her|its|their|this|that|is|are|was|all|both|with|when|while|as|in|on|at|under|over|by|for|so|who|which|then|now|to|of|from|not) |\p{L}+(?:s|ing|ed|ly) )\p{L}+ /iu;

const DOES = /^(?!(?:his|its|this|hers|theirs|is|was|has|as) )\p{L}{2,}s /u;

/** The largest part of a wish that can be filmed, and rather without a gap and about the same. */
export function offerFor(
  text: string,
  { main, about = '' }: Pick<Verdict, 'main' | 'about'>,
  judge: (told: string) => Verdict,
): string | undefined {
  const joints = [...text.matchAll(JOINTS)].map(({ index, 0: gap }) => ({ end: index, next: index + gap.length }));
  const starts = [
    0,
    ...joints.flatMap(({ end, next }) =>
      /[.!?;]/.test(text[end - 1] ?? '') || SOMEBODY.test(text.slice(next)) ? next : [],
    ),
  ];
  // "Lady Winterbourne snaps her fan shut and walks out": she walks out.
  const does = joints.flatMap(({ next }) => (about && DOES.test(text.slice(next)) ? [text.slice(next)] : []));
  const partsTo = (ends: readonly number[]) =>
    starts.flatMap(from => ends.filter(to => to > from && to - from < text.length).map(to => text.slice(from, to)));
  const whole = asParts([
    ...partsTo([...joints.map(({ end }) => end), text.length]),
    ...does.slice(0, 2).map(one => `${about} ${one}`),
  ]);
  const cut = asParts(partsTo([...text.matchAll(CLOSER)].map(({ index }) => index)));
  const parts = [...new Set([...whole.slice(0, MOST / 2), ...cut, ...whole])].slice(0, MOST);
  // Whom it is about is better than a place without them.
  const tried = [...new Set([...parts, ...asParts([about])])];
  let other: string | undefined;
  for (const one of tried) {
    const found = judge(one);
    if (found.lost !== undefined || found.main === undefined) continue;
    if (!found.lacks.length && (found.main === main || !main)) return one;
    other ??= one;
  }
  return other;
}

const asParts = (parts: readonly string[]) =>
  [
    ...new Set(
      parts.map(one =>
        one
          .replace(/(?<![\s.,;:!?])[\s.,;:!?]+$/, '')
          .trim()
          .replace(/ (?:who|which|that|and)$/i, ''),
      ),
    ),
  ]
    .filter(one => one.length <= 2 * LONGEST && one.split(' ').length > 2)
    .sort((a, b) => b.length - a.length);
