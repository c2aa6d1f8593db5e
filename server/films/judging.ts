import { literally } from '@/helpers/text/literally';
import { read } from '../drawing/reading';
import { named } from '../drawing/unknown';
import type { Server } from '../kit/area';
import { ApiError } from '../kit/errors';
import { plainly } from './manner';
import { seenIn, withoutCamera } from './moves';
import { stagedFrom } from './staging';
import { doingIn } from './telling';

/** Refuses, before anything is paid, what can't be filmed; answers what the film will lack. */
export async function verdictFor({ artist }: Pick<Server, 'artist'>, wish: string): Promise<string[]> {
  const prompt = plainly(wish);
  const { strange } = doingIn(seenIn(withoutCamera(prompt)));
  const { wish: staged, isBuilt } = stagedFrom(prompt);
  if (isBuilt) return strange;
  const leftOut = await artist.judge({ prompt: staged.prompt }).catch(refusal => lacking(staged.prompt, refusal));
  return [...strange, ...leftOut.filter(word => isThingIn(prompt)(word) && !LAND.test(word))];
}

/** Every land has these. */
const LAND = /^(?:[\w-]+ )?(?:valleys?|hills?|landscape|scenery|roads?|paths?|air|ground|corner)$/i;

/**
 * Films show deeds in ways of their own: where a picture can't have somebody do something, whoever does it is there all
 * the same. What nobody can draw is refused by its name.
 */
function lacking(prompt: string, refusal: unknown): string[] {
  if (!(refusal instanceof ApiError) || refusal.status !== 422) throw refusal;
  const { people, things, place, field, missing, isMainMissing, impossible } = read(prompt);
  if (impossible) throw refusal;
  const [first] = missing;
  if (!isMainMissing && (people.length || things.length || place || field)) return missing;
  if (!first) throw refusal;
  throw new ApiError(422, `I can't film ${named(first)} yet. Try a person, a place or a creature.`);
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
