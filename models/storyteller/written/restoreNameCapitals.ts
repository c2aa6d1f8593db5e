/*
 * Restores capitals in plots and character descriptions typed mostly in lowercase, judging each
 * text separately and taking the spelling of names from the storyline's characters.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { StorylineSnapshot } from '@/types/storyline';

const upper = (text: string) => text.replace(/(?<!\p{L})\p{Ll}/gu, letter => letter.toUpperCase());

function isWithoutCapitals(text: string): boolean {
  const small = (text.match(/(?:^|[.!?] +|\n)\p{Ll}/gu) ?? []).length;
  const large = (text.match(/(?:^|[.!?] +|\n)\p{Lu}/gu) ?? []).length;
  // Three lowercase sentence starts against two capitalised ones pass; two against none don't, so
  // very short texts stay as typed.
  return small > 2 && small > large;
}

export function restoreNameCapitals(storyline: StorylineSnapshot): StorylineSnapshot {
  const { characterSnapshots = [] } = storyline;
  // Each full name precedes its parts, so the alternation below tries "Anna Lee" before "Anna".
  const names = characterSnapshots
    .flatMap(({ name = '' }) => [name, ...name.split(' ').filter(one => one.length > 2)])
    .filter(Boolean);
  // Without names, the fallback pattern matches nothing.
  const known = names.length
    ? new RegExp(`(?<!\\p{L})(?:${names.map(escapeRegExp).join('|')})(?!\\p{L})`, 'giu')
    : /(?!)/g;
  // Names come first: "dr smith" turns into "dr Smith", then "Dr Smith". Null, undefined and empty
  // texts are returned unchanged.
  const written = <Text extends string | null | undefined>(text: Text): Text | string =>
    text && isWithoutCapitals(text)
      ? text
          .replace(known, said => names.find(name => name.toLowerCase() === said.toLowerCase()) ?? said)
          .replace(/\b(?:mr|mrs|ms|dr|miss)\b\.?(?: \p{Ll}+)?/gu, upper)
          .replace(/(?<![\p{L}’'])i(?=(?:['’]\p{L}+)?(?![\p{L}.]))/gu, 'I')
          .replace(/(?:^|[.!?] +|\n)\p{Ll}/gu, begin => begin.toUpperCase())
      : text;
  // The input isn't modified; a missing character list comes back as an empty one.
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
