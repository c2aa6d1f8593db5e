import { literally } from '@/helpers/text/literally';
import type { Server } from '../kit/area';
import { plainly } from './manner';
import { seenIn, withoutCamera } from './moves';
import { stagedFrom } from './staging';
import { doingIn } from './telling';

/** Refuses, before anything is paid, what can't be filmed; answers what the film will lack. */
export async function verdictFor({ artist }: Pick<Server, 'artist'>, wish: string): Promise<string[]> {
  const prompt = plainly(wish);
  const { strange } = doingIn(seenIn(withoutCamera(prompt)));
  const seen = stagedFrom(prompt).wish.prompt;
  const leftOut = await artist.judge({ prompt: seen });
  return [...strange, ...leftOut.filter(isThingIn(prompt))];
}

/** "The airport" is a thing, and "says" or "breaks" is none. */
const isThingIn = (prompt: string) => (word: string) =>
  new RegExp(
    `\\b(?:an?|the|his|her|its|my|their|two|three|some) (?:[\\p{L}-]+ )?${word
      .split(/[^\p{L}\p{N} -]/u)
      .map(literally)
      .join('.')}\\b`,
    'iu',
  ).test(prompt);
