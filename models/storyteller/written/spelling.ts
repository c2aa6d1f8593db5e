/*
 * Puts capital letters back into stories whose authors type in small ones. It first checks whether
 * at least one plot or character text is written like that, then gathers spellings from the
 * character names, the title, the first messages and the texts themselves, and finally rewrites
 * the plots and descriptions with them. The title, first messages and names serve only as sources
 * and are returned as they were.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { StorylineSnapshot } from '@/types/storyline';
import { isCountry } from '../../language/countries';
import { isNoun, isVerb } from '../reading';

/**
 * March and May are left out because they are ordinary words too: “you may go”. The lookarounds
 * stand in for \b, which would see the end of a word before an é.
 */
const calendar =
  /(?<!\p{L})(?:january|february|april|june|july|august|september|october|november|december|christmas|easter|(?:mon|tues|wednes|thurs|fri|satur|sun)day)s?(?!\p{L})/gu;
const upper = (text: string) => text.replace(/(?<!\p{L})\p{Ll}/gu, letter => letter.toUpperCase());

/** Whether the author writes without capital letters. */
function isSmall(text: string): boolean {
  const small = (text.match(/(?:^|[.!?] +|\n)\p{Ll}/gu) ?? []).length;
  const large = (text.match(/(?:^|[.!?] +|\n)\p{Lu}/gu) ?? []).length;
  // Needs at least three small sentence starts, and more small than large ones: “he waits. she
  // sings. they leave.” counts 3 to 0, but two such sentences are too little evidence.
  return small > 2 && small > large;
}

/** Returns the names in other texts of the story: "Where is Biscuit". */
const namesIn = (text: string) => text.match(/(?<=[\p{L},] )(?!I\b)\p{Lu}\p{Ll}{2,}/gu) ?? [];

/** Whether the word is used as a name, without an article: "biscuit is gone", but not "the biscuit". */
const isCalled = (name: string, text: string) =>
  new RegExp(
    `(?<!\\b(?:the|a|an|my|your|his|her|their|some|any|no|this|that|of) )(?<!\\p{L})${escapeRegExp(name)}(?!\\p{L})`,
    'u',
  ).test(text);

/** Restores the capital letters of names in the story's texts. */
export function restoreNameCapitals(storyline: StorylineSnapshot): StorylineSnapshot {
  const { title = '', firstMessages = [], characterSnapshots = [] } = storyline;
  const texts = [
    storyline.promptPlot,
    storyline.plot,
    ...characterSnapshots.flatMap(({ description, promptDescription }) => [description, promptDescription]),
  ].flatMap(text => text ?? []);
  if (!texts.some(isSmall)) return storyline;
  const all = texts.join('\n');
  const people = characterSnapshots.flatMap(({ name = '' }) => [
    name,
    ...name.split(' ').filter(one => one.length > 2),
  ]);
  const others = [
    ...[...namesIn(title), ...firstMessages.flatMap(namesIn)].filter(name => isCalled(name.toLowerCase(), all)),
    // Example: "A woman called ilse"
    ...[...all.matchAll(/\b(?:called|named) (\p{Ll}{3,})(?=[.,;)]| and\b)/gu)].flatMap(([, name = '']) =>
      isNoun(name) || isVerb(name) ? [] : upper(name),
    ),
    ...(all.match(/\p{Ll}{4,}/gu) ?? []).filter(isCountry).map(upper),
  ];
  // Longest first, because a pattern takes the first alternative that fits: “Ada Hale” has to be
  // tried before “Ada”.
  const names = [...new Set([...people, ...others])].filter(Boolean).sort((a, b) => b.length - a.length);
  const known = names.length
    ? new RegExp(`(?<!\\p{L})(?:${names.map(escapeRegExp).join('|')})(?!\\p{L})`, 'giu')
    : /(?!)/g;
  const spelled = new Map(names.map(name => [name.toLowerCase(), name]));
  // Names and calendar words are corrected in large and small texts alike, but “mr”, “i” and
  // sentence starts only in a small one. Names match in any case, so a known “Ada” also replaces
  // “ADA”. Null and empty texts pass through.
  const written = <Text extends string | null | undefined>(text: Text): Text | string =>
    text && !isSmall(text)
      ? text.replace(known, name => spelled.get(name.toLowerCase()) ?? name).replace(calendar, upper)
      : text
        ? text
            .replace(known, name => spelled.get(name.toLowerCase()) ?? name)
            .replace(/\b(?:mr|mrs|ms|dr|miss)\b\.?(?: \p{Ll}+)?/gu, upper)
            .replace(/(?<![\p{L}’'])i(?=(?:['’]\p{L}+)?(?![\p{L}.]))/gu, 'I')
            .replace(calendar, upper)
            .replace(/(?:^|[.!?] +|\n)\p{Ll}/gu, begin => begin.toUpperCase())
        : text;
  return {
    ...storyline,
    promptPlot: written(storyline.promptPlot),
    plot: written(storyline.plot),
    characterSnapshots: characterSnapshots.map(one => ({
      ...one,
      description: written(one.description),
      promptDescription: written(one.promptDescription),
    })),
  };
}
