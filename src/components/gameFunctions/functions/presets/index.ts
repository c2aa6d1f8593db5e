import type { CodexEntry, FunctionMode, StatSchema, ToolSetting } from '@/types/functions';
import { dating } from './dating';
import { fullRules, lightRules } from './fifthEdition';
import { survival } from './survival';

/** A whole setup of functions, by the names that a storyline has for its parts. */
export interface Preset {
  toolSettings: ToolSetting[];
  functionsMode: FunctionMode;
  functionsPrompt: string;
  functionsReminder?: string;
  statSchema: StatSchema;
  codex?: CodexEntry[];
}

export const presets = {
  presetDndLite: lightRules,
  presetDnd: fullRules,
  presetDating: dating,
  presetSurvival: survival,
} satisfies Record<string, Preset>;
