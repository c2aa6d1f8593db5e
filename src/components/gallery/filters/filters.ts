import {
  GALLERY_DATE_RANGE_OPTIONS,
  GALLERY_LINKED_OPTIONS,
  GALLERY_LOOP_OPTIONS,
  GALLERY_SOURCE_OPTIONS,
  GALLERY_STARRED_OPTIONS,
} from '@/constants/galleries';
import type { MediaType } from '@/types/media';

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

/** Every filter that is one of a few words. The first word of each table filters nothing. */
export const FILTER_OPTIONS = {
  source: GALLERY_SOURCE_OPTIONS,
  loop: GALLERY_LOOP_OPTIONS,
  linked: GALLERY_LINKED_OPTIONS,
  starred: GALLERY_STARRED_OPTIONS,
  dateRange: GALLERY_DATE_RANGE_OPTIONS,
  sort: MUSIC_SORT_OPTIONS,
  trackType: TRACK_TYPE_OPTIONS,
} as const;
export type OptionFilter = keyof typeof FILTER_OPTIONS;

export type DateRange = KeyOf<typeof GALLERY_DATE_RANGE_OPTIONS>;

/** What made a picture, a film or a song. */
interface MadeBy {
  _id: string;
  name: string;
}

/** What narrows a gallery. It begins with, and is emptied to, `NO_FILTERS`. */
export type GalleryFilters = { [Name in OptionFilter]: KeyOf<(typeof FILTER_OPTIONS)[Name]> } & {
  model: MadeBy | null;
  /** One of the model's own, or "all". */
  aspectRatio: string;
  /** Whole seconds. */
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

/** With one filter changed, and without those that meant something only beside its old value. */
export function withFilter(filters: GalleryFilters, change: Partial<GalleryFilters>): GalleryFilters {
  const next = { ...filters, ...change };
  if (next.source !== 'generated') next.model = null;
  if (next.model?._id !== filters.model?._id) next.aspectRatio = 'all';
  return next;
}

type Query = Record<string, string | number | boolean>;

/** Without what filters nothing, so that the server is asked only for what is wanted. */
const only = (query: Record<string, Query[string] | null | false | undefined>) =>
  Object.fromEntries(
    Object.entries(query).filter(
      ([, value]) => value !== undefined && value !== null && value !== false && value !== 'all',
    ),
  ) as Query;

/** How the server is asked for the items of a gallery: GET "media", or for music GET "music/tracks/my". */
export function itemQuery(filters: GalleryFilters, mediaType: MediaType): Query {
  const { source, model, loop, linked, dateRange, sort, trackType, minDuration, maxDuration } = filters;
  const starred = filters.starred === 'starred';
  if (mediaType === 'music') {
    const sortBy = sort !== 'latest' && sort;
    return only({ source, modelId: model?._id, sortBy, trackType, minDuration, maxDuration, dateRange, starred });
  }
  const isVideo = mediaType === 'video';
  return only({
    source,
    [isVideo ? '_videoGenModelId' : '_imageGenModelId']: model?._id,
    aspectRatio: filters.aspectRatio,
    isLoop: isVideo && loop,
    linked,
    dateRange,
    starred,
  });
}

/** How the server is asked for the folders: GET "galleries". */
export const folderQuery = ({ linked, dateRange }: GalleryFilters) => only({ linked, dateRange });

interface ActiveGalleryFilter {
  key: keyof GalleryFilters;
  /** As it stands, or a key of the texts. */
  label: string;
  isKey?: boolean;
  /** Takes it away. */
  without: Partial<GalleryFilters>;
}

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

/** The filters that are on, in the order in which they stand above the list. */
export function activeGalleryFilters(filters: GalleryFilters, mediaType: MediaType): ActiveGalleryFilter[] {
  const foreign = mediaType === 'music' ? FOR_PICTURES : FOR_MUSIC;
  return CHIPS.filter(key => !foreign.includes(key) && (key !== 'loop' || mediaType === 'video')).flatMap(
    (key): ActiveGalleryFilter[] => {
      const without = { [key]: NO_FILTERS[key] };
      if (key === 'minDuration') {
        const { minDuration, maxDuration } = filters;
        if (minDuration === null && maxDuration === null) return [];
        const label = `${minDuration ?? 0}s – ${maxDuration ?? '∞'}s`;
        return [{ key, label, without: { minDuration: null, maxDuration: null } }];
      }
      const value = filters[key];
      if (value === NO_FILTERS[key]) return [];
      if (key === 'model') return [{ key, label: filters.model!.name, without }];
      if (key === 'aspectRatio') return [{ key, label: filters.aspectRatio, without }];
      // "Starred only" is an answer in a list, not the name of what is filtered.
      if (key === 'starred') return [{ key, label: 'gallery.filter.starred', isKey: true, without }];
      const option = FILTER_OPTIONS[key as OptionFilter].find(one => one.key === value)!;
      return [{ key, label: option.translationKey, isKey: true, without }];
    },
  );
}
