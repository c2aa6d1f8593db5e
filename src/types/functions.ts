import type { MediaRef } from './common';

/** Default state of a function, or of all functions of a story, in new chats. */
export type FunctionMode = 'default-off' | 'default-on' | 'required';

/** Function that the storyteller can call. */
export interface AiTool {
  id: string;
  name: string;
  description?: string;
  /** When and how to use the function; stories can replace this text. */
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
  /** null: the function's own instruction is used. */
  instruction: string | null;
  enabledFunctions?: string[];
  /** Older records list the disabled functions instead of the enabled ones. */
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

/** Stats, skills, inventory and notes of a character. */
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

/** Entry of a story's knowledge base. */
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

/** Entry with its state in one chat. */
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

/** Older game master configuration. */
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
