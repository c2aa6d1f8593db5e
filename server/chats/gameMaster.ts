import type { StorylineSnapshot } from '@/types/storyline';
import type { Play } from './types';

/** What a game master of the older kind does itself, whatever functions are chosen. */
const TOOLS = ['dice-roll', 'stats-manager'];

/**
 * A story as it is played with its game master of the older kind: the rules, the reminder and the stats of the master are
 * the story's own for as long as the player has the master switched on.
 */
export function withMaster({ storylineSnapshot, settings }: Play): StorylineSnapshot {
  const storyline = storylineSnapshot!;
  const { dmConfigSnapshot: master, dmMode } = storyline;
  if (!master || !(settings.dmEnabled || dmMode === 'required')) return storyline;
  return {
    ...storyline,
    toolSettings: TOOLS.map(toolId => ({ toolId, mode: 'required', instruction: null })),
    functionsPrompt: [master.systemPrompt, master.instruction].filter(Boolean).join('\n\n'),
    functionsReminder: master.reminder || storyline.functionsReminder,
    statSchema: master.statSchema.map(({ type = 'text', ...stat }) => ({ ...stat, type })),
  };
}
