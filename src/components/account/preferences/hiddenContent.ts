/*
 * Turns the settings slice into uniform entries for one hidden-content section and filters them by
 * a search term. A table keyed by section builds the entries, and searchHiddenContent trims and
 * lowercases the term before matching.
 */
import { capitaliseWord } from '@/helpers/text/words';
import type { SettingSliceState } from '@/redux/settingSlice';
import type { PreferenceSectionKey } from './preferenceSections';

export interface HiddenContentItem {
  id: string;
  label: string;
  coverUrl?: string;
}
export type HiddenContentSection = Exclude<PreferenceSectionKey, 'settings' | 'blocked'>;

type Translate = (key: string, otherwise: string) => string;
type Snapshots = SettingSliceState['hiddenStorylineSnapshots'];

/**
 * Using || lets an empty title, as well as a missing snapshot, fall back to the id, so the label
 * is not left blank by either.
 */
const ofRecords = (ids: readonly string[], snapshots: Snapshots): HiddenContentItem[] =>
  ids.map(id => ({ id, label: snapshots[id]?.title || id, coverUrl: snapshots[id]?.coverUrl }));

/** Entries that this device hides from the feeds, oldest first. */
const ENTRIES: Record<HiddenContentSection, (setting: SettingSliceState, t: Translate) => HiddenContentItem[]> = {
  storylines: setting => ofRecords(setting.hiddenStorylineIds, setting.hiddenStorylineSnapshots),
  videos: setting => ofRecords(setting.watchedHeroVideos, setting.watchedHeroVideoSnapshots),
  categories: ({ hiddenCategories }, t) =>
    hiddenCategories.map(id => ({ id, label: t(`storylineEdit.categoryOptions.${id}`, capitaliseWord(id)) })),
  tags: ({ hiddenTags }) => hiddenTags.map(id => ({ id, label: `#${id}` })),
};

export function searchHiddenContent(
  section: HiddenContentSection,
  setting: SettingSliceState,
  t: Translate,
  term = '',
) {
  const wanted = term.trim().toLowerCase();
  return ENTRIES[section](setting, t).filter(({ id, label }) => {
    // Categories match by key or translated label, tags by their name without the #. An empty term
    // is contained in any string, so it keeps all entries.
    const words = section === 'categories' ? `${id}\n${label}` : section === 'tags' ? id : label;
    return words.toLowerCase().includes(wanted);
  });
}
