/*
 * Turns lists of codex entries into what a screen shows, with one view for a storyline's codex and
 * another for the codex of a chat. Both take their filter buttons from the keys of the icon table,
 * so its order is theirs and a category without entries gets no button. Neither view changes the
 * list it receives. Icons and labels are looked up separately, and each lookup has its own
 * fallback for an unknown category.
 */
import type { TFunction } from 'i18next';
import type { ChatCodexEntry, CodexCategory, CodexEntry } from '@/types/functions';
import type { Glyph } from '@/types/glyph';

/** Icons of the codex categories, in the order of the filter buttons. Entries without a category count as lore. */
export const CODEX_CATEGORY_ICONS: Record<CodexCategory, Glyph> = {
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

/**
 * The cast is not checked by the compiler. A new category has to be added to both strings by hand,
 * while the two Record tables stop compiling until they contain it.
 */
const inOrder = (keys: string) => keys.split(' ') as CodexCategory[];

/** Categories of codex entries, in the order of the editor's tabs. */
export const CODEX_CATEGORIES = inOrder(
  'lore character location faction item event rule record quest achievement relationship technology creature ability document',
);
/** Categories of codex entries, in the order of the editor's menu. */
export const CODEX_CATEGORY_OPTIONS = inOrder(
  'lore record quest achievement event rule character relationship location faction item technology creature ability document',
);

/**
 * Looks at own keys only, so that a category named like an inherited member, such as
 * "constructor", gets the lore icon too.
 */
export const getCodexCategoryIcon = (category: string = 'lore'): Glyph =>
  Object.hasOwn(CODEX_CATEGORY_ICONS, category)
    ? CODEX_CATEGORY_ICONS[category as CodexCategory]
    : CODEX_CATEGORY_ICONS.lore;

const LABELS = {
  lore: 'codex.catLore',
  character: 'codex.catCharacter',
  location: 'codex.catLocation',
  faction: 'codex.catFaction',
  item: 'codex.catItem',
  event: 'codex.catEvent',
  rule: 'codex.catRule',
  record: 'codex.catRecord',
  quest: 'codex.catQuest',
  achievement: 'codex.catAchievement',
  relationship: 'codex.catRelationship',
  technology: 'codex.catTechnology',
  creature: 'codex.catCreature',
  ability: 'codex.catAbility',
  document: 'codex.catDocument',
} as const satisfies Record<CodexCategory, string>;

/**
 * An unknown category is shown under its raw name, although its icon is the one of lore.
 */
export const codexCategoryLabel = (t: TFunction, category: string = 'lore') =>
  Object.hasOwn(LABELS, category) ? t(LABELS[category as CodexCategory]) : category;

export const categoryOfCodexEntry = ({ category }: CodexEntry): CodexCategory => category ?? 'lore';

export const listVisibleCodexEntries = (codex: readonly CodexEntry[] | null | undefined) =>
  (codex ?? []).filter(({ hidden }) => !hidden);

/**
 * A chosen category without visible entries is ignored and the full list is shown. `count` covers
 * the visible entries of all categories, whatever is chosen.
 */
export function createCodexView(codex: readonly CodexEntry[] | null | undefined, chosen: CodexCategory | null) {
  const visible = listVisibleCodexEntries(codex);
  // Writable entries come first, and both groups keep their original order.
  const entries = [...visible.filter(({ writable }) => writable), ...visible.filter(({ writable }) => !writable)];
  const present = new Set(entries.map(categoryOfCodexEntry));
  return {
    count: entries.length,
    categories: (Object.keys(CODEX_CATEGORY_ICONS) as CodexCategory[]).filter(category => present.has(category)),
    entries: chosen && present.has(chosen) ? entries.filter(entry => categoryOfCodexEntry(entry) === chosen) : entries,
  };
}

/**
 * Unlike the storyline view, this one keeps hidden entries in the list and in the categories. A
 * tab only filters when there are at least two categories.
 */
export function createChatCodexView(all: readonly ChatCodexEntry[], tab: CodexCategory | null) {
  const present = new Set(all.map(({ category = 'lore' }) => category));
  const categories = (Object.keys(CODEX_CATEGORY_ICONS) as CodexCategory[]).filter(category => present.has(category));
  // The chosen tab may have disappeared with its last entry.
  const chosen = categories.length > 1 && tab && present.has(tab) ? tab : null;
  // The progress numbers ignore the chosen tab. With five entries, one of them hidden and one of
  // the others locked, `found` is 3 and `total` is 4.
  const visible = all.filter(({ hidden }) => !hidden);
  // Gives 0 for visible writable entries, 1 for other visible ones, 2 for hidden writable ones and
  // 3 for other hidden ones. Entries of equal rank keep their order, because the sort is stable.
  const rank = ({ hidden, writable }: ChatCodexEntry) => (hidden ? 2 : 0) + (writable ? 0 : 1);
  return {
    categories,
    chosen,
    entries: all
      .filter(({ category = 'lore' }) => !chosen || category === chosen)
      .toSorted((a, b) => rank(a) - rank(b)),
    found: visible.filter(({ locked }) => !locked).length,
    total: visible.length,
  };
}
