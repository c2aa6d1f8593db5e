/*
 * Resolves a story's tool settings against the catalogue of tools: which functions are on, which
 * instruction applies and what has to be stored. A setting holds only the user's departures, and
 * gaps are filled from the tool or from the table of default functions. Edits return new arrays,
 * and before saving the settings are reduced to what differs or can't be derived.
 */
import { table } from '@/constants/table';
import type { AiTool, FunctionMode, ToolSetting } from '@/types/functions';
import type { Storyline } from '@/types/storyline';

export const FUNCTION_MODES = ['default-off', 'default-on', 'required'] as const satisfies readonly FunctionMode[];

/** Tools that aren't listed have all their functions enabled. */
export const DEFAULT_ENABLED_FUNCTIONS: Readonly<Record<string, readonly string[]>> = table({
  'dice-roll': ['roll_dice'],
  'stats-manager': ['read_character_stats', 'update_character_stats'],
  'character-manager': ['create_character', 'edit_character'],
  'character-name-generator': ['generate_character_name'],
  codex: ['read_codex', 'update_codex', 'create_codex', 'delete_codex'],
});

export type ToolSettingChange = Partial<Omit<ToolSetting, 'toolId'>>;

/**
 * An explicit list wins, even an empty one, which turns all functions off. Without it, the
 * defaults are used minus any names in `disabledFunctions`.
 */
export function enabledFunctions(tool: AiTool | undefined, setting: ToolSetting | undefined): string[] {
  if (setting?.enabledFunctions) return setting.enabledFunctions;
  const names = (tool?.functions ?? []).map(({ name }) => name);
  // `Object.hasOwn` keeps an id such as "constructor" from matching an inherited property. For a
  // listed tool the table decides, not the catalogue, so a newly offered function isn't switched
  // on by itself.
  const usual = tool && Object.hasOwn(DEFAULT_ENABLED_FUNCTIONS, tool.id) ? DEFAULT_ENABLED_FUNCTIONS[tool.id]! : names;
  return usual.filter(name => !setting?.disabledFunctions?.includes(name));
}

/**
 * `??` falls back only on null or undefined, so an instruction deliberately set to an empty string
 * stays empty.
 */
export const instructionOfTool = (tool: AiTool, setting: ToolSetting | undefined) =>
  setting?.instruction ?? tool.instruction ?? '';

export function isCustomToolInstruction(tool: AiTool, setting: ToolSetting | undefined) {
  const text = instructionOfTool(tool, setting).trim();
  return text !== '' && text !== (tool.instruction ?? '').trim();
}

export function updateToolSetting(
  settings: readonly ToolSetting[],
  toolId: string,
  change: ToolSettingChange,
): ToolSetting[] {
  // A tool without a setting gets one with the defaults first, so that `change` can override them.
  // An existing setting keeps the fields that `change` doesn't mention.
  if (!settings.some(setting => setting.toolId === toolId))
    return [...settings, { toolId, mode: 'default-off', instruction: null, ...change }];
  return settings.map(setting => (setting.toolId === toolId ? { ...setting, ...change } : setting));
}

/** Built-in tools are saved only if they differ from their defaults. */
export const selectToolSettingsToSave = (
  settings: readonly ToolSetting[],
  catalogue: readonly AiTool[],
): ToolSetting[] =>
  settings.flatMap(setting => {
    const { toolId, mode = 'default-off' } = setting;
    const tool = catalogue.find(({ id }) => id === toolId);
    const all = tool?.functions.length ?? 0;
    const enabled = enabledFunctions(tool, setting);
    const text = (setting.instruction ?? '').trim();
    // Null stands for the tool's own instruction. Text that matches it apart from outer spaces is
    // stored as null, so the story follows later changes to the default.
    const instruction = text && text !== (tool?.instruction ?? '').trim() ? text : null;
    // For a tool with one function or none, the list of functions is neither compared nor stored.
    const isRestricted = all > 1 && enabled.length < all;
    // Returning an empty array makes `flatMap` drop the entry. A tool that isn't built in is kept
    // even with default settings, since its presence in the list is itself information.
    if (tool?.builtIn && mode === 'default-off' && !instruction && !isRestricted) return [];
    return { toolId, mode, instruction, ...(all > 1 && { enabledFunctions: enabled }) };
  });

export const DEFAULT_STORY_FUNCTION_SETTINGS = {
  toolSettings: [],
  functionsMode: 'default-off',
  functionsPrompt: null,
  functionsReminder: null,
  statSchema: null,
  codex: null,
  estimatedCodexCharactersTokens: 0,
  _characterManagerImageModelId: '',
  characterManagerImageOff: false,
  _sceneIllustratorImageModelId: '',
} as const satisfies Partial<{ [Name in keyof Storyline]: unknown }>;

/** A story can't use the older game master together with the storyteller's tools. */
export const DISABLED_LEGACY_GAME_MASTER_FIELDS = {
  _dmConfigId: null,
  _dmConfigName: null,
  dmConfig: null,
  dmConfigSnapshot: null,
  dmMode: null,
} as const satisfies Partial<Storyline>;
