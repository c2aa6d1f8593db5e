import { idOf } from '../ids';
import type { Story } from '../story';
import { stories } from '.';
import { withAnswers } from './answers';
import { withMoves } from './moves';

/** The stories with all that players may ask and do in them: six megabytes, which only the storyteller needs. */
export const toldStories: Story[] = stories.map(story => withMoves(withAnswers(story)));

const byId = new Map(toldStories.map(story => [idOf('storyline', story.slug), story]));

/** Undefined for a storyline that is not of the sample world. */
export const toldStoryOf = (storylineId: string) => byId.get(storylineId);
