/*
 * Holds the table of preference sections, with the text keys, icon and group of each, and derives
 * the distinct groups from it. The order of the array carries over to the groups.
 */
import type { Glyph } from '@/types/glyph';

/**
 * Adding a key here does not force an entry in SECTIONS, because the array is not checked for
 * completeness.
 */
export type SectionKey = 'settings' | 'storylines' | 'categories' | 'tags' | 'videos' | 'blocked';

interface Section {
  key: SectionKey;
  label: string;
  group: string;
  icon: Glyph;
  /** Text shown when the list is empty. */
  empty?: string;
}

export const SECTIONS: readonly Section[] = [
  {
    key: 'settings',
    label: 'contentPreferences.settings',
    group: 'contentPreferences.settingsGroup',
    icon: ['ion', 'settings-outline'],
  },
  {
    key: 'storylines',
    label: 'hiddenContent.storylines',
    group: 'contentPreferences.hiddenTab',
    icon: ['ion', 'book-outline'],
  },
  {
    key: 'categories',
    label: 'hiddenContent.categories',
    group: 'contentPreferences.hiddenTab',
    icon: ['ion', 'layers-outline'],
    empty: 'hiddenContent.emptyCategories',
  },
  {
    key: 'tags',
    label: 'hiddenContent.tags',
    group: 'contentPreferences.hiddenTab',
    icon: ['ion', 'pricetags-outline'],
    empty: 'hiddenContent.emptyTags',
  },
  {
    key: 'videos',
    label: 'hiddenContent.watchedVideos',
    group: 'contentPreferences.hiddenTab',
    icon: ['ion', 'play-circle-outline'],
    empty: 'hiddenContent.emptyWatched',
  },
  {
    key: 'blocked',
    label: 'contentPreferences.users',
    group: 'contentPreferences.blockedTab',
    icon: ['ion', 'person-outline'],
    empty: 'blockedlist.empty',
  },
];

/**
 * The four hiddenTab entries collapse into one, which leaves three groups. A group takes the place
 * of its first section, so moving that section can reorder the groups.
 */
export const GROUPS = [...new Set(SECTIONS.map(({ group }) => group))];
