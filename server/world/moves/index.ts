import type { Moves, Story } from '../story';
import { ferrywoman } from './ferrywoman';
import { flatNine } from './flat-nine';

/** What players are likely to do and say in a story, though nobody offers it. */
export interface StoryMoves {
  /** Anywhere in it. */
  tale: Moves;
  /** By the name of the scene; the last of them may have none, and is "last". "opening" is the beginning. */
  scenes: Record<string, Moves>;
}

export const moves: Record<string, StoryMoves> = {
  ferrywoman,
  'flat-nine': flatNine,
};

/** The story with its moves, each where the storyteller looks for it. */
export function withMoves(story: Story): Story {
  const own = moves[story.slug];
  if (!own) return story;
  const { tale } = story;
  return {
    ...story,
    tale: {
      ...tale,
      moves: own.tale,
      opening: own.scenes.opening,
      acts: tale.acts.map(scenes => scenes.map(scene => ({ ...scene, moves: own.scenes[scene.name ?? 'last'] }))),
    },
  };
}
