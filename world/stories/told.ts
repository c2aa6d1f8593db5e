import { idOf } from '../ids';
import type { Story } from '../story';
import { stories } from '.';
import { withAnswers } from './answers';
import { withMoves } from './moves';

/** Stories with all prewritten answers and reactions. They take six megabytes, and only the storyteller needs them. */
export const toldStories: Story[] = stories.map(story => withMoves(withAnswers(story)));

const byId = new Map(toldStories.map(story => [idOf('storyline', story.slug), story]));

/** Returns undefined for storylines that are not sample stories. */
export const toldStoryOf = (storylineId: string) => byId.get(storylineId);
