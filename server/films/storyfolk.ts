import { faces } from '../../assets/src/world/faces';
import type { Face } from '../../assets/src/world/people';
import type { SitterName } from '../../assets/src/world/posters';
import { table } from '../kit/table';
import { isEnglishWord } from '../language/wordClasses';

/**
 * Whoever is called like somebody of the sample stories looks in a film as on their page there. Of somebody else with that name
 * nobody knows how they look, unless a wish says so: then that counts, and not this.
 */

const folk = new Map(Object.keys(faces).map(key => [key.split('/')[1]!, key as SitterName]));

export function storyfolkFor(called: string, isShe?: boolean): SitterName | undefined {
  const names = called.toLowerCase().split(/[^\p{L}]+/u);
  const found = names.map(name => folk.get(name)).find(Boolean);
  return found && (isShe === undefined || isShe === Boolean((faces as Readonly<Record<string, Face>>)[found]!.lashes))
    ? found
    : undefined;
}

/** Nobody would know them by a face: they are what they are. */
const CREATURES = table<Readonly<Record<string, string>>>({
  Brisket: 'the green dragon',
  MAGPIE: 'the huge old robot',
});

/** Names have a capital, however they were typed. */
export const withStoryfolk = (wish: string): string =>
  wish
    .replace(/\b(?:[Bb]risket|MAGPIE)\b(?! (?:of|on|with|sandwich))/g, (name, at: number) =>
      /\b(?:an?|the|some|of|smoked|beef) $/i.test(wish.slice(0, at))
        ? name
        : CREATURES[name === 'brisket' ? 'Brisket' : name]!,
    )
    .replace(/(?<![\p{L}'’])\p{Ll}{3,12}(?![\p{L}'’])/gu, word =>
      folk.has(word) && !isEnglishWord(word) ? word[0]!.toUpperCase() + word.slice(1) : word,
    );
