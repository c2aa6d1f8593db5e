/*
 * Works out which people of the prompt the sketch leaves out. Figures are gathered from the parts,
 * reduced to one per head, and read singly to learn their looks. The requested number less the
 * people drawn says how many are missing, and the looks decide which ones. If the numbers leave
 * nobody out, pronouns may still reveal a man or woman whom the figures don't account for.
 */
import { hypernymsOfNoun } from '../../language/hypernyms';
import { read } from '../reading';
import { createEmptySketch, type Sketch } from '../reading/sketch';
import { findDrawingForNoun } from '../reading/wordMeanings';
import { numbers } from '../words';
import { categorizePromptNoun } from './actionRoles';
import { JUDGING_SEED } from './planFingerprint';
import type { PromptPart, SplitPrompt } from './promptParts';

interface Absent {
  who: readonly string[];
  isMain: boolean;
}

const PRONOUNS = [
  { she: false, words: /\b(?:he|him|his)\b/i, who: 'man' },
  { she: true, words: /\b(?:she|her|hers)\b/i, who: 'woman' },
];

export function findMissingFigures({ parts, text }: SplitPrompt, { people, things, crowd }: Sketch): Absent {
  const figures = parts.filter(
    (one, i) => isSomebody(one) && (parts[i + 1]?.clause === one.clause || hasArticle(one, text)),
  );
  if (!people.length || !figures.length) return NOBODY;
  const here = people.length + things.filter(({ name }) => /^(?:manikin|baby)$/.test(name)).length;
  const each = figures.filter(({ head }, i) => figures.findIndex(one => one.head === head) === i);
  const looks = each.map(one => read(`a ${one.text}`, createEmptySketch(), JUDGING_SEED).people[0]);
  // "Two knights and a king" asks for three, so with two people drawn one is missing. A negative
  // result is cut to zero below.
  const missing = each.reduce((sum, one) => sum + parseRequestedFigureCount(one, text), 0) - here;
  const isThere = (i: number) =>
    people.some(
      ({ dress, build, wear }) =>
        dress === looks[i]?.dress ||
        (build !== undefined && build === looks[i]?.build) ||
        looks[i]?.wear?.some(one => wear?.includes(one)),
    );
  const order = each.map((_, i) => i);
  // Figures without a matching look go first. Matching ones follow from last to first, so if king,
  // knight and monk all match and one is missing, the monk is named and the king is kept longest.
  const lost = [...order.filter(i => !isThere(i)), ...order.filter(isThere).reverse()]
    .slice(0, crowd ? 0 : Math.max(0, missing))
    .map(i => each[i]!);
  if (lost.length) return { who: lost.map(one => one.text), isMain: lost.length * 2 >= each.length };
  const isAnimalThere = parts.some(one => one.kind === 'noun' && categorizePromptNoun(one) === 'animal');
  // With an animal or an extra person about, a pronoun could refer to them and proves nothing.
  if (isAnimalThere || people.length > each.length) return NOBODY;
  const who = PRONOUNS.filter(
    ({ she, words }) => words.test(text) && looks.every(one => one && !one.isGuessed && one.she !== she),
  ).map(one => one.who);
  return { who, isMain: who.length > 0 };
}
/**
 * The const stands below the function that returns it, which works as long as nothing calls that
 * function while the module is loading.
 */
const NOBODY: Absent = { who: [], isMain: false };

const isSomebody = ({ kind, isLess, lead, head }: PromptPart) =>
  kind === 'noun' &&
  !isLess &&
  !/^(?:as|of|like)$/.test(lead) &&
  (head === 'figure' ||
    (findDrawingForNoun(head) === 'person' && (lead === '' || hypernymsOfNoun(head).includes('person'))));

const hasArticle = ({ from, to, text: own }: PromptPart, text: string) => text.slice(from, to) !== own;

/** A plural means at least two. */
export function parseRequestedFigureCount({ from, to, head }: PromptPart, text: string) {
  const said = text.slice(from, to).toLowerCase().split(' ');
  // A number among the typed words wins over the plural. "Knights" gives 2, but "princess" gives 1
  // because of its double s.
  return said.map(word => numbers.get(word)).find(Boolean) ?? (/[^s]s$/.test(head) ? 2 : 1);
}
