import type { CodexEntry, FunctionMode, StatSchema, ToolSetting } from '@/types/functions';

/** A whole setup of functions, by the names that a storyline has for its parts. */
export interface Preset {
  toolSettings: ToolSetting[];
  functionsMode: FunctionMode;
  functionsPrompt: string;
  functionsReminder?: string;
  statSchema: StatSchema;
  codex?: CodexEntry[];
}
