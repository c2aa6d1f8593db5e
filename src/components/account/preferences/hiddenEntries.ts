/*
 * Derives the entries of one device-held section from the settings slice, then narrows them to
 * those containing the term. Each section has its own builder in a shared table, so the filter
 * works on one entry shape.
 */
import { capitalised } from '@/helpers/text/words';
import type { SettingSliceState } from '@/redux/settingSlice';
import type { SectionKey } from './sections';

export interface HiddenEntry {
  id: string;
  label: string;
  coverUrl?: string;
}
export type DeviceSection = Exclude<SectionKey, 'settings' | 'blocked'>;

type Translate = (key: string, otherwise: string) => string;
type Snapshots = SettingSliceState['hiddenStorylineSnapshots'];

/**
 * The optional chaining allows an id without a snapshot: its label is then the id itself and its
 * coverUrl undefined.
 */
const ofRecords = (ids: readonly string[], snapshots: Snapshots): HiddenEntry[] =>
  ids.map(id => ({ id, label: snapshots[id]?.title || id, coverUrl: snapshots[id]?.coverUrl }));

/** What this device keeps out of the feeds, oldest first. */
const ENTRIES: Record<DeviceSection, (setting: SettingSliceState, t: Translate) => HiddenEntry[]> = {
  storylines: setting => ofRecords(setting.hiddenStorylineIds, setting.hiddenStorylineSnapshots),
  videos: setting => ofRecords(setting.watchedHeroVideos, setting.watchedHeroVideoSnapshots),
  categories: ({ hiddenCategories }, t) =>
    hiddenCategories.map(id => ({ id, label: t(`storylineEdit.categoryOptions.${id}`, capitalised(id)) })),
  tags: ({ hiddenTags }) => hiddenTags.map(id => ({ id, label: `#${id}` })),
};

/** The entries of a section in which the term occurs; a category also goes by its own key. */
export function hiddenEntries(section: DeviceSection, setting: SettingSliceState, t: Translate, term = '') {
  const wanted = term.trim().toLowerCase();
  return ENTRIES[section](setting, t).filter(({ id, label }) => {
    // The line break keeps key and label apart, so a term cannot match across the end of one and
    // the start of the other. With " Art " the wanted text is "art", which finds the tag
    // "Artists".
    const words = section === 'categories' ? `${id}\n${label}` : section === 'tags' ? id : label;
    return words.toLowerCase().includes(wanted);
  });
}
