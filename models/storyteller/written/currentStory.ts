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
  { tale, roles, plot }: CompiledStory,
  { messages, storyline, characterState, player }: Turn,
  memory: StoryMemory,
): { tale: StoryContent; roles: SampleCharacter[]; isOpen?: boolean } {
  if (!plot) return { tale, roles };
  const clock = findStoryEndingCountdown(storyline.statSchema ?? []);
  const left = characterState?.[player._id]?.stats?.find(({ name }) => name === clock?.name)?.base;
  const end = tale.acts.filter(act => act.some(({ ask }) => ask));
  // When the time is up, only the last scene is left.
  if (clock && left !== undefined && Number(left) <= clock.at && end.length)
    return { tale: { ...tale, acts: end, pace: 1 }, roles };
  const newest = messages.at(-1);
  const isIdle = newest?.role !== 'user' || !textOfMessage(newest);
  const isBusy = !plot.events.length && !isIdle;
  const acts = isBusy ? tale.acts.filter(act => act.some(({ text }) => memory.told(text))) : tale.acts;
  const isAtEnd = end.some(act => act.some(({ text }) => memory.told(text)));
  const pace = isAtEnd ? 2 : isIdle ? 1 : undefined;
  return { tale: { ...tale, acts, pace }, roles, isOpen: isBusy || !end.length };
}
