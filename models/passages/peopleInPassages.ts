/*
 * Ranks the people in passage parts by points for speaking and acting, which are added up in one
 * map, and returns the highest few.
 */
import type { Character } from '@/types/character';
import { isUnnamedStranger } from './mentionedPeople';
import type { PassagePart } from './moments';

const MAX_PEOPLE_PER_PICTURE = 3;

/** Characters of the story come first, then those who speak or act most. */
export function findPeopleInPassages(moments: readonly PassagePart[]): Character[] {
  const parts = new Map<Character, number>();
  const count = (person: Character, worth: number) => parts.set(person, (parts.get(person) ?? 0) + worth);
  for (const { speaker, told: sentences } of moments) {
    if (speaker) count(speaker, 2);
    // The subject of a sentence comes first in its people. Someone who speaks and then leads one
    // sentence gets 2 + 2 = 4.
    for (const { people } of sentences) for (const [i, person] of people.entries()) count(person, i ? 1 : 2);
  }
  return [...parts]
    .sort(([one, a], [other, b]) => Number(isUnnamedStranger(one)) - Number(isUnnamedStranger(other)) || b - a)
    .map(([person]) => person)
    .slice(0, MAX_PEOPLE_PER_PICTURE);
}
