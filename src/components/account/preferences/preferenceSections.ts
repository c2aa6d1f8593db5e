/*
 * Defines the preference sections as constant data, in display order, each with text keys, a group
 * and an icon. The group list at the end is derived from this array, so a new section with a new
 * group needs no second edit.
 */
import type { Glyph } from '@/types/glyph';

export type PreferenceSectionKey = 'settings' | 'storylines' | 'categories' | 'tags' | 'videos' | 'blocked';

interface Section {
  key: PreferenceSectionKey;
  /**
   * The label, group and empty values are dotted text keys, not finished wording. settings and
   * storylines have no empty key.
   */
  label: string;
  group: string;
  icon: Glyph;
  /** Text shown when the list is empty. */
  empty?: string;
}

export const PREFERENCE_SECTIONS: readonly Section[] = [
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
 * A Set keeps first occurrences in insertion order, so six sections give three groups:
 * settingsGroup, hiddenTab, blockedTab.
 */
export const PREFERENCE_GROUPS = [...new Set(PREFERENCE_SECTIONS.map(({ group }) => group))];
