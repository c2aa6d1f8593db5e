/*
 * Indexes the stories and their cast by sample id once at load; an unknown id gives undefined.
 */
import { createSampleId } from './ids';
import { stories } from './stories';
import type { SampleCharacter, Story } from './story';

const byId = new Map(stories.map(story => [createSampleId('storyline', story.slug), story]));

export const findSampleStory = (storylineId: string): Story | undefined => byId.get(storylineId);

/**
 * The slug in the key keeps roles apart when two stories use the same `role.key`.
 */
const roles = new Map(
  stories.flatMap(({ slug, cast }) =>
    cast.map(role => [createSampleId('character', `${slug}/${role.key}`), role] as const),
  ),
);

export const findSampleCharacter = (characterId: string): SampleCharacter | undefined => roles.get(characterId);
