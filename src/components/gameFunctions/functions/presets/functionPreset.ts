import type { CodexEntry, FunctionMode, StatSchema, ToolSetting } from '@/types/functions';

/** The fields have the same names as in a storyline. */
export interface FunctionPreset {
  toolSettings: ToolSetting[];
  functionsMode: FunctionMode;
  functionsPrompt: string;
  functionsReminder?: string;
  statSchema: StatSchema;
  codex?: CodexEntry[];
}
