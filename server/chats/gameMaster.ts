import type { StorylineSnapshot } from '@/types/storyline';
import type { PlaythroughState } from './types';

const LEGACY_GAME_MASTER_TOOLS = ['dice-roll', 'stats-manager'];

/**
 * The legacy game master is a set of rules for the storyteller that some older stories have. While it is switched on,
 * its rules, reminder and stats replace those of the story.
 */
export function applyLegacyGameMaster({ storylineSnapshot, settings }: PlaythroughState): StorylineSnapshot {
  const storyline = storylineSnapshot!;
  const { dmConfigSnapshot: master, dmMode } = storyline;
  if (!master || !(settings.dmEnabled || dmMode === 'required')) return storyline;
  return {
    ...storyline,
    toolSettings: LEGACY_GAME_MASTER_TOOLS.map(toolId => ({ toolId, mode: 'required', instruction: null })),
    functionsPrompt: [master.systemPrompt, master.instruction].filter(Boolean).join('\n\n'),
    functionsReminder: master.reminder || storyline.functionsReminder,
    statSchema: master.statSchema.map(({ type = 'text', ...stat }) => ({ ...stat, type })),
  };
}
