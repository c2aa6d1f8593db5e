import type { SampleCharacter, StoryContent } from '../../../world/story';
import type { StoryMemory } from '../storyMemory';
import { type Turn, textOfMessage } from '../turn';
import type { CompiledStory } from '.';
import { findStoryEndingCountdown } from './countdownStats';

/**
 * Returns the story for the current turn. Events are told in the order in which the author lists them. Other sentences
 * of the plot are told only if the player lets the story continue by itself.
 */
export function storyAtCurrentTurn(
  { storyContent, roles, plot }: CompiledStory,
  { messages, storyline, characterState, player }: Turn,
  memory: StoryMemory,
): { storyContent: StoryContent; roles: SampleCharacter[]; isOpen?: boolean } {
  if (!plot) return { storyContent, roles };
  const clock = findStoryEndingCountdown(storyline.statSchema ?? []);
  const left = characterState?.[player._id]?.stats?.find(({ name }) => name === clock?.name)?.base;
  const end = storyContent.acts.filter(act => act.some(({ ask }) => ask));
  // When the time is up, only the last scene is left.
  if (clock && left !== undefined && Number(left) <= clock.at && end.length)
    return { storyContent: { ...storyContent, acts: end, pace: 1 }, roles };
  const newest = messages.at(-1);
  const isIdle = newest?.role !== 'user' || !textOfMessage(newest);
  const isBusy = !plot.events.length && !isIdle;
  const acts = isBusy
    ? storyContent.acts.filter(act => act.some(({ text }) => memory.hasTold(text)))
    : storyContent.acts;
  const isAtEnd = end.some(act => act.some(({ text }) => memory.hasTold(text)));
  const pace = isAtEnd ? 2 : isIdle ? 1 : undefined;
  return { storyContent: { ...storyContent, acts, pace }, roles, isOpen: isBusy || !end.length };
}
