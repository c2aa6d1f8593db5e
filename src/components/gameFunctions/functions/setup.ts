/*
 * Groups the tool settings, the mode and both texts of one function setup.
 */
import type { FunctionMode, ToolSetting } from '@/types/functions';

export interface FunctionSetupValues {
  settings: ToolSetting[];
  mode: FunctionMode;
  prompt: string;
  reminder: string;
}
