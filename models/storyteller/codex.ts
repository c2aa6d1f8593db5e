import type { CodexCategory, CodexEntry, CodexFlags } from '@/types/functions';
import type { ToolCall } from '@/types/message';

/** An entry of the codex (notes about the story's world), with its state at one point of a playthrough. */
export interface CodexEntryState extends CodexFlags {
  slug: string;
  title: string;
  /** Tells the model in which situation it should read the entry. */
  description: string;
  category?: CodexCategory;
  content: string;
  /** Characters who join the story when the entry is read. */
  _characterIds: string[];
  isRead?: boolean;
  isNew?: boolean;
}

/** Codex changes made by one reply, by slug: the changed fields, or null for a deleted entry. */
export type CodexChanges = Record<string, Partial<CodexEntryState> | null>;

export const slugOf = (title: string) =>
  title
    .normalize('NFKC')
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, '-')
    .replace(/^-+|-+$/g, '')
    .slice(0, 60) || 'entry';

const flags = ['writable', 'readOut', 'readOnce', 'unlockable', 'hidden', 'spoiler'] as const;

export const findJoiningCharacterIds = ({ assets = [] }: CodexEntry): string[] =>
  assets.flatMap(asset => (asset.type === 'character' ? asset._characterId : []));

function pageOf(entry: CodexEntry): CodexEntryState {
  const text = entry.assets?.find(asset => asset.type === 'text');
  const { slug = slugOf(entry.title), title, description = '', category } = entry;
  return {
    slug,
    title,
    description,
    category,
    content: text?.content ?? '',
    ...Object.fromEntries(flags.map(flag => [flag, text?.[flag] ?? entry[flag] ?? false])),
    _characterIds: findJoiningCharacterIds(entry),
  };
}

/** Applies the changes of all replies, oldest first, to a storyline's original codex. */
export function applyCodexChanges(
  entries: readonly CodexEntry[],
  changes: readonly CodexChanges[] = [],
): CodexEntryState[] {
  const pages = new Map(entries.map(entry => pageOf(entry)).map(page => [page.slug, page]));
  for (const change of changes) {
    for (const [slug, next] of Object.entries(change)) {
      if (next) pages.set(slug, { ...(pages.get(slug) ?? newPage(slug)), ...next });
      else pages.delete(slug);
    }
  }
  return [...pages.values()];
}

/** Returns undefined if the tool call made no changes. */
export function codexChangesOfToolCall({ name, result = '{}', display }: ToolCall): CodexChanges | undefined {
  const { updated, title, entries } = JSON.parse(result) as {
    updated?: string;
    title?: string;
    entries?: CodexEntryState[];
  };
  if (name === 'read_codex') return Object.fromEntries((entries ?? []).map(({ slug }) => [slug, { isRead: true }]));
  if (name !== 'update_codex' || !updated) return undefined;
  return { [updated]: { title, content: String(display?.content ?? ''), isRead: true } };
}

const newPage = (slug: string): CodexEntryState => ({
  slug,
  title: slug,
  description: '',
  content: '',
  writable: true,
  _characterIds: [],
  isNew: true,
});

const plain = (text: string) => text.toLowerCase().replaceAll('’', "'");

const ignoredWords = new Set(
  'with from that this they them their there where when what which whom whose will would could should have been being into onto over under about after before every never only other some such than then your yours first last read when someone something party story player'.split(
    ' ',
  ),
);

/** Entries whose title is mentioned come first. */
export function findMentionedCodexEntries(pages: readonly CodexEntryState[], talk: string): CodexEntryState[] {
  const said = plain(talk);
  const words = new Set(said.match(/[\p{L}\p{N}']+/gu));
  const scoreEntry = ({ title, slug }: CodexEntryState) => {
    const name = plain(title);
    if (said.includes(name)) return 10;
    const parts = [...new Set(`${name} ${slug.replaceAll('-', ' ')}`.match(/[\p{L}\p{N}']{4,}/gu))];
    const significantWords = parts.filter(part => !ignoredWords.has(part));
    const mentionedWords = significantWords.filter(
      part => words.has(part) || words.has(`${part}s`) || words.has(part.replace(/s$/, '')),
    );
    return mentionedWords.length ? (mentionedWords.length / significantWords.length) * 5 : 0;
  };
  return pages
    .map(page => ({ page, score: scoreEntry(page) }))
    .filter(({ score }) => score >= 2)
    .sort((a, b) => b.score - a.score)
    .map(({ page }) => page);
}
