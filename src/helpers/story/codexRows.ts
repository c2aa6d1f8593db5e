/*
 * Converts codex entries to flat editor rows and back, and validates, counts and copies those
 * rows. An entry keeps its text and characters in one list of assets, while a row has separate
 * fields for them and a single set of flags. Blank rows are tolerated throughout: they pass
 * validation, add no tokens and disappear on conversion to entries. The token checks call
 * `countTokens` synchronously, so the tokenizer has to be ready by then.
 */
import { createRandomSeed } from '@/helpers/flow/seed';
import { countTokens } from '@/helpers/text/tokens';
import type { CodexAsset, CodexCategory, CodexEntry, CodexFlags } from '@/types/functions';

/**
 * `title`, `description` and `content` are lengths in characters; the limits ending in `Tokens`
 * are compared with `countTokens`.
 */
export const CODEX_LIMITS = {
  entries: 100,
  title: 80,
  description: 400,
  descriptionTokens: 50,
  content: 20_000,
  contentTokens: 1000,
  characters: 5,
} as const;

export interface CodexRowCharacter {
  _characterId: string;
  name?: string | null;
  cover?: string | null;
  /**
   * A missing number counts as 0 in `countCodexCharacterTokens`.
   */
  tokens?: number;
}

/** The codex contains a story's reference texts about its world. */
export interface CodexRow extends Required<CodexFlags> {
  /** Stable React key: rows can move while a picker is open, and drafts restore them after a reload. */
  key: string;
  /**
   * Null for new rows and copies; the converted entry then has no `slug` property at all.
   */
  slug: string | null;
  title: string;
  description: string;
  category: CodexCategory;
  /**
   * Decides whether a text asset is written. With false, `content` may still hold a draft, but the
   * entry gets no text from it.
   */
  hasText: boolean;
  content: string;
  characters: CodexRowCharacter[];
}

/**
 * `flagsOf` builds its result from this list and casts it, so the compiler won't notice a flag
 * that is missing here.
 */
const FLAGS = ['writable', 'readOut', 'readOnce', 'unlockable', 'hidden', 'spoiler'] as const;
const flagsOf = (of: (flag: (typeof FLAGS)[number]) => unknown) =>
  Object.fromEntries(FLAGS.map(flag => [flag, Boolean(of(flag))])) as Required<CodexFlags>;

export const createEmptyCodexRow = (category: CodexCategory): CodexRow => ({
  key: createRandomSeed(),
  slug: null,
  title: '',
  description: '',
  category,
  hasText: false,
  content: '',
  characters: [],
  ...flagsOf(() => false),
});

/**
 * Flags come from the text asset first and from the entry only where the text has none. Because of
 * `??`, an explicit false on the text beats true on the entry. Characters keep just their ID here;
 * name, cover and tokens stay unset.
 */
export function codexEntryToRow(entry: CodexEntry): CodexRow {
  const { slug = null, title = '', description = '', category = 'lore', assets = [] } = entry;
  // A row has room for one text, so the first text asset is taken.
  const text = assets.find((asset): asset is Extract<CodexAsset, { type: 'text' }> => asset.type === 'text');
  return {
    key: createRandomSeed(),
    slug,
    title,
    description,
    category,
    hasText: text !== undefined,
    content: text?.content ?? '',
    characters: assets.flatMap(asset =>
      asset.type === 'character' && asset._characterId ? { _characterId: String(asset._characterId) } : [],
    ),
    ...flagsOf(flag => text?.[flag] ?? entry[flag]),
  };
}

/**
 * Category, flags and `hasText` don't count as input: a row where only those were changed is still
 * blank, and so is one with nothing but spaces.
 */
const isBlank = ({ title, description, content, characters }: CodexRow) =>
  !title.trim() && !description.trim() && !content.trim() && !characters.length;

export const codexRowsToEntries = (rows: readonly CodexRow[]): CodexEntry[] =>
  rows
    .filter(row => !isBlank(row))
    .map(({ slug, title, description, category, hasText, content, characters, ...row }) => {
      // The same flags are written to the entry and to its text, which is where `codexEntryToRow`
      // looks first when the entry is opened again.
      const flags = flagsOf(flag => row[flag]);
      return {
        ...(slug && { slug }),
        title: title.trim(),
        description: description.trim(),
        category,
        ...flags,
        assets: [
          ...(hasText ? [{ type: 'text' as const, content: content.trim(), ...flags }] : []),
          ...characters.map(({ _characterId }) => ({ type: 'character' as const, _characterId })),
        ],
      };
    });

export function countCodexCharacterTokens(rows: readonly CodexRow[]) {
  // Keyed by character, so one that appears in several rows is counted once, with the number from
  // its first appearance.
  const tokens = new Map<string, number>();
  for (const { _characterId, tokens: count = 0 } of rows
    .filter(row => !row.writable && !isBlank(row))
    .flatMap(({ characters }) => characters))
    if (!tokens.has(_characterId)) tokens.set(_characterId, count);
  return [...tokens.values()].reduce((sum, count) => sum + count, 0);
}

/** Returns a translation key below `codex`. */
export function findCodexRowProblem(row: CodexRow) {
  // Must come first: an untouched row would otherwise be reported for its missing title, although
  // conversion drops it anyway.
  if (isBlank(row)) return null;
  if (!row.title.trim()) return { key: 'errNeedTitle' } as const;
  if (!row.description.trim()) return { key: 'errNeedDescription' } as const;
  if (countTokens(row.description) > CODEX_LIMITS.descriptionTokens)
    return { key: 'errDescriptionTokens', max: CODEX_LIMITS.descriptionTokens } as const;
  if (!row.hasText && !row.characters.length) return { key: 'errNeedAsset' } as const;
  if (countTokens(row.content) > CODEX_LIMITS.contentTokens)
    return { key: 'errContentTokens', max: CODEX_LIMITS.contentTokens } as const;
  return null;
}

/**
 * Flags to change together with `flag`, because some exclude each other: a secret entry can't be read aloud, and a
 * one-time entry can't be kept up to date.
 */
export function getCodexFlagChanges(flag: keyof CodexFlags, isOn: boolean): CodexFlags {
  if (isOn && flag === 'readOnce') return { readOnce: true, writable: false };
  if (isOn && flag === 'unlockable') return { unlockable: true, hidden: false };
  if (isOn && flag === 'hidden') return { hidden: true, unlockable: false, readOut: false, spoiler: false };
  // Switching a flag off changes nothing else: `hidden` with false gives `{ hidden: false }`, and
  // flags that it had cleared don't come back.
  return { [flag]: isOn };
}

/** The server creates a new key for the copy. */
export const copyCodexRow = (row: CodexRow, suffix: string): CodexRow => ({
  ...row,
  key: createRandomSeed(),
  slug: null,
  title: row.title && `${row.title} (${suffix})`.slice(0, CODEX_LIMITS.title),
});
