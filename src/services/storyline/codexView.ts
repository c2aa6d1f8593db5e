import type { CodexCategory, CodexEntry } from '@/types/functions';
import type { Glyph } from '@/types/glyph';

/** In the order of the chips. An entry without a category is lore. */
export const CODEX_ICONS: Record<CodexCategory, Glyph> = {
  quest: ['ion', 'flag-outline'],
  achievement: ['ion', 'trophy-outline'],
  lore: ['ion', 'book-outline'],
  character: ['ion', 'person-outline'],
  relationship: ['ion', 'heart-outline'],
  location: ['ion', 'location-outline'],
  faction: ['ion', 'shield-outline'],
  item: ['ion', 'cube-outline'],
  event: ['ion', 'calendar-outline'],
  rule: ['ion', 'scale-outline'],
  record: ['ion', 'journal-outline'],
  technology: ['ion', 'hardware-chip-outline'],
  creature: ['ion', 'paw-outline'],
  ability: ['ion', 'flash-outline'],
  document: ['ion', 'mail-outline'],
};

export const categoryOf = ({ category }: CodexEntry): CodexCategory => category ?? 'lore';

export const visibleEntries = (codex: readonly CodexEntry[] | null | undefined) =>
  (codex ?? []).filter(({ hidden }) => !hidden);

/** What a reader may look through: living entries first, and the categories that there are. */
export function codexView(codex: readonly CodexEntry[] | null | undefined, chosen: CodexCategory | null) {
  const visible = visibleEntries(codex);
  const entries = [...visible.filter(({ writable }) => writable), ...visible.filter(({ writable }) => !writable)];
  const present = new Set(entries.map(categoryOf));
  return {
    count: entries.length,
    categories: (Object.keys(CODEX_ICONS) as CodexCategory[]).filter(category => present.has(category)),
    entries: chosen && present.has(chosen) ? entries.filter(entry => categoryOf(entry) === chosen) : entries,
  };
}
