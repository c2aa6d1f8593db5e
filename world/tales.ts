import { idOf } from './ids';
import { stories } from './stories';
import type { Role, Story } from './story';

const byId = new Map(stories.map(story => [idOf('storyline', story.slug), story]));

/** Returns the sample story of a storyline, or undefined for stories by users. */
export const taleOf = (storylineId: string): Story | undefined => byId.get(storylineId);

const roles = new Map(
  stories.flatMap(({ slug, cast }) => cast.map(role => [idOf('character', `${slug}/${role.key}`), role] as const)),
);

/** Returns the role of a sample character, or undefined for other characters. */
export const roleOf = (characterId: string): Role | undefined => roles.get(characterId);
