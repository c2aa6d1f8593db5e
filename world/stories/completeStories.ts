import { sampleIdOf } from '../ids';
import type { Story } from '../story';
import { stories } from '.';
import { addPrewrittenAnswers } from './answers';
import { addPrewrittenReactions } from './moves';

/** Stories with all prewritten answers and reactions. They take six megabytes, and only the storyteller needs them. */
export const completeSampleStories: Story[] = stories.map(story => addPrewrittenReactions(addPrewrittenAnswers(story)));

const byId = new Map(completeSampleStories.map(story => [sampleIdOf('storyline', story.slug), story]));

/** Returns undefined for storylines that are not sample stories. */
export const findCompleteSampleStory = (storylineId: string) => byId.get(storylineId);
