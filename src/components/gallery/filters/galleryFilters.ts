/*
 * Holds the filter state of the galleries as plain data and derives everything else from it. A
 * change goes through changeGalleryFilter, which returns a new object in which dependent filters
 * are reset. The query builders then turn that object into request parameters, and
 * listActiveGalleryFilters turns it into removable chips. Both leave out filters that don't apply
 * to the media type, so such values can stay in the state. NO_FILTERS is the shared reference for
 * what counts as inactive.
 */
import {
  GALLERY_DATE_RANGE_OPTIONS,
  GALLERY_LINKED_OPTIONS,
  GALLERY_LOOP_OPTIONS,
  GALLERY_SOURCE_OPTIONS,
  GALLERY_STARRED_OPTIONS,
} from '@/constants/galleries';
import type { MediaType } from '@/types/media';

/**
 * Union of the literal keys of an option table. It is only precise if the table is declared "as
 * const"; otherwise it widens to string.
 */
type KeyOf<Table extends readonly { key: string }[]> = Table[number]['key'];

const MUSIC_SORT_OPTIONS = [
  { key: 'latest', translationKey: 'music.filter.sort.latest' },
  { key: 'oldest', translationKey: 'music.filter.sort.oldest' },
  { key: 'title-asc', translationKey: 'music.filter.sort.titleAZ' },
] as const;

const TRACK_TYPE_OPTIONS = [
  { key: 'all', translationKey: 'music.filter.type.all' },
  { key: 'vocal', translationKey: 'music.filter.type.vocal' },
  { key: 'instrumental', translationKey: 'music.filter.type.instrumental' },
] as const;

/** The first option of each filter means no filter. */
export const FILTER_OPTIONS = {
  source: GALLERY_SOURCE_OPTIONS,
  loop: GALLERY_LOOP_OPTIONS,
  linked: GALLERY_LINKED_OPTIONS,
  starred: GALLERY_STARRED_OPTIONS,
  dateRange: GALLERY_DATE_RANGE_OPTIONS,
  sort: MUSIC_SORT_OPTIONS,
  trackType: TRACK_TYPE_OPTIONS,
} as const;
export type GalleryFilterName = keyof typeof FILTER_OPTIONS;

export type DateRange = KeyOf<typeof GALLERY_DATE_RANGE_OPTIONS>;

/** Generation model of a picture, video or song. */
interface MadeBy {
  _id: string;
  name: string;
}

/**
 * The mapped part follows FILTER_OPTIONS, so a new table there adds a field here, and NO_FILTERS
 * doesn't compile until it has a default for it.
 */
export type GalleryFilters = { [Name in GalleryFilterName]: KeyOf<(typeof FILTER_OPTIONS)[Name]> } & {
  model: MadeBy | null;
  /** An aspect ratio of the model, or "all". */
  aspectRatio: string;
  /** In whole seconds. */
  minDuration: number | null;
  maxDuration: number | null;
};

export const NO_FILTERS: GalleryFilters = {
  source: 'all',
  model: null,
  aspectRatio: 'all',
  loop: 'all',
  linked: 'all',
  starred: 'all',
  dateRange: 'all',
  sort: 'latest',
  trackType: 'all',
  minDuration: null,
  maxDuration: null,
};

/** Filters that depend on the old value are reset. */
export function changeGalleryFilter(filters: GalleryFilters, change: Partial<GalleryFilters>): GalleryFilters {
  // The order of the next steps matters: clearing the model has to come before the comparison of
  // models, so that a change of source also resets the aspect ratio. A change that sets a
  // different model and a ratio together loses the ratio.
  const next = { ...filters, ...change };
  if (next.source !== 'generated') next.model = null;
  if (next.model?._id !== filters.model?._id) next.aspectRatio = 'all';
  return next;
}

type Query = Record<string, string | number | boolean>;

/**
 * Compares with each empty value instead of testing for truthiness, because a duration of 0 is a
 * real limit and must be sent.
 */
const removeEmptyParameters = (query: Record<string, Query[string] | null | false | undefined>) =>
  Object.fromEntries(
    Object.entries(query).filter(
      ([, value]) => value !== undefined && value !== null && value !== false && value !== 'all',
    ),
  ) as Query;

/** Query for the items of a gallery: GET "media", or GET "music/tracks/my" for music. */
export function createGalleryItemQuery(filters: GalleryFilters, mediaType: MediaType): Query {
  const { source, model, loop, linked, dateRange, sort, trackType, minDuration, maxDuration } = filters;
  const starred = filters.starred === 'starred';
  if (mediaType === 'music') {
    // The default order becomes false, which removeEmptyParameters drops, so "latest" is never
    // sent.
    const sortBy = sort !== 'latest' && sort;
    return removeEmptyParameters({
      source,
      modelId: model?._id,
      sortBy,
      trackType,
      minDuration,
      maxDuration,
      dateRange,
      starred,
    });
  }
  // For images, isLoop becomes false and is dropped, even if a loop filter is still set.
  const isVideo = mediaType === 'video';
  return removeEmptyParameters({
    source,
    [isVideo ? '_videoGenModelId' : '_imageGenModelId']: model?._id,
    aspectRatio: filters.aspectRatio,
    isLoop: isVideo && loop,
    linked,
    dateRange,
    starred,
  });
}

/**
 * Folders are narrowed down only by these two filters; the others describe single items.
 */
export const createGalleryFolderQuery = ({ linked, dateRange }: GalleryFilters) =>
  removeEmptyParameters({ linked, dateRange });

interface ActiveGalleryFilter {
  key: keyof GalleryFilters;
  /** A text or a translation key. */
  label: string;
  /**
   * Set if the label has to be translated. Model names, aspect ratios and durations are shown as
   * they are.
   */
  isKey?: boolean;
  /** Change that removes the filter. */
  without: Partial<GalleryFilters>;
}

/**
 * The order here is the order of the chips. There is no entry for maxDuration, because the chip of
 * minDuration stands for both limits.
 */
const CHIPS: readonly (keyof GalleryFilters)[] = [
  'source',
  'model',
  'aspectRatio',
  'loop',
  'dateRange',
  'linked',
  'sort',
  'trackType',
  'minDuration',
  'starred',
];
const FOR_MUSIC: readonly (keyof GalleryFilters)[] = ['sort', 'trackType', 'minDuration'];
const FOR_PICTURES: readonly (keyof GalleryFilters)[] = ['aspectRatio', 'loop', 'linked'];

export function listActiveGalleryFilters(filters: GalleryFilters, mediaType: MediaType): ActiveGalleryFilter[] {
  // Filters that belong only to the other kind of media. The loop filter needs the extra check
  // below, because images and videos share FOR_PICTURES but only videos can be filtered by loop.
  const foreign = mediaType === 'music' ? FOR_PICTURES : FOR_MUSIC;
  return CHIPS.filter(key => !foreign.includes(key) && (key !== 'loop' || mediaType === 'video')).flatMap(
    (key): ActiveGalleryFilter[] => {
      const without = { [key]: NO_FILTERS[key] };
      if (key === 'minDuration') {
        const { minDuration, maxDuration } = filters;
        // Either limit alone is enough for the chip: a maximum of 90 without a minimum gives "0s –
        // 90s". Removing the chip has to clear both.
        if (minDuration === null && maxDuration === null) return [];
        const label = `${minDuration ?? 0}s – ${maxDuration ?? '∞'}s`;
        return [{ key, label, without: { minDuration: null, maxDuration: null } }];
      }
      const value = filters[key];
      if (value === NO_FILTERS[key]) return [];
      if (key === 'model') return [{ key, label: filters.model!.name, without }];
      if (key === 'aspectRatio') return [{ key, label: filters.aspectRatio, without }];
      // The chip uses a shorter text than the filter dialog, because "Starred only" doesn't fit on it.
      if (key === 'starred') return [{ key, label: 'gallery.filter.starred', isKey: true, without }];
      // The keys that get here have an option table. A new chip without one needs its own branch
      // above, or the lookup fails.
      const option = FILTER_OPTIONS[key as GalleryFilterName].find(one => one.key === value)!;
      return [{ key, label: option.translationKey, isKey: true, without }];
    },
  );
}
