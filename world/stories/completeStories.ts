import { createSampleId } from '../ids';
import type { Story } from '../story';
import { stories } from '.';
import { addPrewrittenAnswers } from './answers';
import { addPrewrittenReactions } from './moves';

/** These stories take six megabytes, and only the storyteller needs them. */
export const completeSampleStories: Story[] = stories.map(story => addPrewrittenReactions(addPrewrittenAnswers(story)));

const byId = new Map(completeSampleStories.map(story => [createSampleId('storyline', story.slug), story]));

export const findCompleteSampleStory = (storylineId: string) => byId.get(storylineId);
