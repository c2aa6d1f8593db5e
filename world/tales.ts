import { idOf } from './ids';
import { stories } from './stories';
import type { Role, Story } from './story';

const byId = new Map(stories.map(story => [idOf('storyline', story.slug), story]));

/** The story behind a storyline of the sample world. */
export const taleOf = (storylineId: string): Story | undefined => byId.get(storylineId);

const roles = new Map(
  stories.flatMap(({ slug, cast }) => cast.map(role => [idOf('character', `${slug}/${role.key}`), role] as const)),
);

/** What the sample world knows of one of its characters. */
export const roleOf = (characterId: string): Role | undefined => roles.get(characterId);
