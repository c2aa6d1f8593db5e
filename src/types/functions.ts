import type { MediaRef } from './common';

/** Whether the storyteller's tools are on in new chats of a story, and whether the player can switch them off. */
export type FunctionMode = 'default-off' | 'default-on' | 'required';

export interface AiTool {
  id: string;
  name: string;
  description?: string;
  instruction?: string;
  builtIn?: boolean;
  functions: AiFunction[];
  technical?: { outputSchemas?: Record<string, JsonSchema>; outputSchema?: JsonSchema };
}

export interface AiFunction {
  name: string;
  description?: string;
  parameters?: JsonSchema;
}

export interface JsonSchema {
  type?: string | string[];
  description?: string;
  properties?: Record<string, JsonSchema>;
  required?: string[];
  items?: JsonSchema;
  enum?: (string | number)[];
  [keyword: string]: unknown;
}

export interface ToolSetting {
  toolId: string;
  mode?: FunctionMode;
  /** The story's own instruction for the tool; null means that the tool's default text is used. */
  instruction: string | null;
  enabledFunctions?: string[];
  /** Functions of the tool that are switched off. Only older records have this list instead of the enabled ones. */
  disabledFunctions?: string[];
}

export type StatType = 'number' | 'text' | 'boolean' | 'enum';

export interface StatDefinition {
  name: string;
  type: StatType;
  description?: string;
  instruction?: string;
  min?: number;
  max?: number;
  unit?: string;
  enumValues?: string[];
  defaultValue?: string;
  bar?: boolean;
  barColor?: string;
}

export type StatSchema = StatDefinition[];

export interface CharacterSheet {
  stats?: SheetStat[];
  skills?: SheetSkill[];
  inventory?: SheetItem[];
  custom?: string;
}

export interface SheetStat {
  name: string;
  type?: StatType;
  enumValues?: string[];
  base?: number | string | boolean;
  modifier?: number | string;
}

export interface SheetSkill {
  name: string;
  cost?: string;
  description?: string;
}

export interface SheetItem {
  name: string;
  quantity?: number;
  description?: string;
  equipped?: boolean;
}

export type CodexCategory =
  | 'lore'
  | 'character'
  | 'location'
  | 'faction'
  | 'item'
  | 'event'
  | 'rule'
  | 'record'
  | 'quest'
  | 'achievement'
  | 'relationship'
  | 'technology'
  | 'creature'
  | 'ability'
  | 'document';

export interface CodexFlags {
  writable?: boolean;
  readOut?: boolean;
  readOnce?: boolean;
  unlockable?: boolean;
  hidden?: boolean;
  spoiler?: boolean;
}

/** Entry of the codex, a story's reference texts about its world. */
export interface CodexEntry extends CodexFlags {
  slug?: string;
  title: string;
  description?: string;
  category?: CodexCategory;
  assets?: CodexAsset[];
}

export type CodexAsset =
  | ({ type: 'text'; content: string } & CodexFlags)
  | { type: 'character'; _characterId: string; characterSnapshot?: { _id: string; name?: string; cover?: MediaRef } };

export interface ChatCodexEntry {
  slug: string;
  title: string;
  description?: string;
  category?: CodexCategory;
  content?: string;
  tokens?: number;
  hidden?: boolean;
  locked?: boolean;
  unlocked?: boolean;
  writable?: boolean;
  spoiler?: boolean;
  aiCreated?: boolean;
  characters?: { _id: string; name: string; image?: string }[];
}

/** Settings of the older kind of game master, the AI that applies a story's game rules. */
export interface DmConfig {
  _id: string;
  _userId?: string;
  name: string;
  systemPrompt: string;
  reminder?: string;
  instruction: string;
  guide?: string;
  _recommendedLlmId?: string | null;
  recommendedLlmName?: string;
  statSchema: DmStat[];
  version?: number;
  estimatedTokens?: number;
}

export interface DmStat {
  name: string;
  type?: StatType;
  description: string;
  enumValues?: string[];
}
