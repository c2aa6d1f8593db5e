import { idOf } from './ids';
import { stories } from './stories';
import type { Story } from './story';

const byId = new Map(stories.map(story => [idOf('storyline', story.slug), story]));

/** The story behind a storyline of the sample world. */
export const taleOf = (storylineId: string): Story | undefined => byId.get(storylineId);
