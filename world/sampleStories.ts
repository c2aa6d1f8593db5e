import { sampleIdOf } from './ids';
import { stories } from './stories';
import type { SampleCharacter, Story } from './story';

const byId = new Map(stories.map(story => [sampleIdOf('storyline', story.slug), story]));

/** Returns the sample story of a storyline, or undefined for stories by users. */
export const findSampleStory = (storylineId: string): Story | undefined => byId.get(storylineId);

const roles = new Map(
  stories.flatMap(({ slug, cast }) =>
    cast.map(role => [sampleIdOf('character', `${slug}/${role.key}`), role] as const),
  ),
);

/** Returns the role of a sample character, or undefined for other characters. */
export const findSampleCharacter = (characterId: string): SampleCharacter | undefined => roles.get(characterId);
