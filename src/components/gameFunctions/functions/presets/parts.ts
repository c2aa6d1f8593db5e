/*
 * Small builders that the presets share, so that each tool setting and codex entry has all its
 * fields without spelling them out.
 */
import type { CodexCategory, CodexEntry, CodexFlags, FunctionMode, ToolSetting } from '@/types/functions';

/**
 * Without `enabledFunctions` the key is left out altogether, not set to undefined. An empty list
 * is truthy and would be kept.
 */
export const tool = (toolId: string, mode: FunctionMode, enabledFunctions?: string[]): ToolSetting => ({
  toolId,
  mode,
  instruction: null,
  ...(enabledFunctions && { enabledFunctions }),
});

export const CODEX_FUNCTION_NAMES = ['read_codex', 'update_codex', 'create_codex'];

const NO_FLAGS = { writable: false, readOut: false, readOnce: false, unlockable: false, hidden: false, spoiler: false };

/** The storyteller sees only `description` until it opens the entry. */
export function entry(
  category: CodexCategory,
  title: string,
  description: string,
  content: string,
  on: CodexFlags = {},
): CodexEntry {
  // Later spreads win: `{ hidden: true }` turns on that one flag and leaves the other five false.
  const flags = { ...NO_FLAGS, ...on };
  // The flags go onto the entry and onto its only asset, so the two agree from the start.
  return { title, description, category, ...flags, assets: [{ type: 'text', content, ...flags }] };
}
