import { drawSeed } from '@/helpers/flow/seed';
import { countTokens } from '@/helpers/text/tokens';
import type { CodexAsset, CodexCategory, CodexEntry, CodexFlags } from '@/types/functions';

export const CODEX_LIMITS = {
  entries: 100,
  title: 80,
  description: 400,
  descriptionTokens: 50,
  content: 20_000,
  contentTokens: 1000,
  characters: 5,
} as const;

export interface CharacterAsset {
  _characterId: string;
  name?: string | null;
  cover?: string | null;
  tokens?: number;
}

/** An entry while it is written. */
export interface CodexRow extends Required<CodexFlags> {
  /** Tells the rows apart, also after a reload: they move while a picker is open. */
  key: string;
  slug: string | null;
  title: string;
  description: string;
  category: CodexCategory;
  hasText: boolean;
  content: string;
  characters: CharacterAsset[];
}

const FLAGS = ['writable', 'readOut', 'readOnce', 'unlockable', 'hidden', 'spoiler'] as const;
const flagsOf = (of: (flag: (typeof FLAGS)[number]) => unknown) =>
  Object.fromEntries(FLAGS.map(flag => [flag, Boolean(of(flag))])) as Required<CodexFlags>;

export const blankRow = (category: CodexCategory): CodexRow => ({
  key: drawSeed(),
  slug: null,
  title: '',
  description: '',
  category,
  hasText: false,
  content: '',
  characters: [],
  ...flagsOf(() => false),
});

export function rowOf(entry: CodexEntry): CodexRow {
  const { slug = null, title = '', description = '', category = 'lore', assets = [] } = entry;
  const text = assets.find((asset): asset is Extract<CodexAsset, { type: 'text' }> => asset.type === 'text');
  return {
    key: drawSeed(),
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

/** Whether nothing was written in it: such a row is no entry. */
const isBlank = ({ title, description, content, characters }: CodexRow) =>
  !title.trim() && !description.trim() && !content.trim() && !characters.length;

export const entriesOf = (rows: readonly CodexRow[]): CodexEntry[] =>
  rows
    .filter(row => !isBlank(row))
    .map(({ slug, title, description, category, hasText, content, characters, ...row }) => {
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

/** What the people whom reading an entry brings in will take of the storyteller's memory. */
export function characterTokens(rows: readonly CodexRow[]) {
  const tokens = new Map<string, number>();
  for (const { _characterId, tokens: count = 0 } of rows
    .filter(row => !row.writable && !isBlank(row))
    .flatMap(({ characters }) => characters))
    if (!tokens.has(_characterId)) tokens.set(_characterId, count);
  return [...tokens.values()].reduce((sum, count) => sum + count, 0);
}

/** What is still wrong with a row, as the key of its text below `codex`. */
export function problemOf(row: CodexRow) {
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

/** What goes with a flag: nothing can be secret and read out, or used up and kept up to date. */
export function withFlag(flag: keyof CodexFlags, isOn: boolean): CodexFlags {
  if (isOn && flag === 'readOnce') return { readOnce: true, writable: false };
  if (isOn && flag === 'unlockable') return { unlockable: true, hidden: false };
  if (isOn && flag === 'hidden') return { hidden: true, unlockable: false, readOut: false, spoiler: false };
  return { [flag]: isOn };
}

/** A copy for the place after it. The server gives it a key of its own. */
export const copyOf = (row: CodexRow, suffix: string): CodexRow => ({
  ...row,
  key: drawSeed(),
  slug: null,
  title: row.title && `${row.title} (${suffix})`.slice(0, CODEX_LIMITS.title),
});
