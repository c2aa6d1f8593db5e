import type { FunctionMode, ToolSetting } from '@/types/functions';

export interface Setup {
  settings: ToolSetting[];
  mode: FunctionMode;
  prompt: string;
  reminder: string;
}
