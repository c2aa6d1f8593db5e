import type { CompositionType, MediaEntry, MediaRecord } from '@/types/media';

/** How a story or character uses an image or video. Entries without a group count as "foreground". */
export type MediaGroup = 'foreground' | 'background' | 'illustration' | 'appearance';
/** Groups with their own tab on the media page. */
export const MEDIA_TABS = ['foreground', 'background', 'illustration'] as const;
export type MediaTab = (typeof MEDIA_TABS)[number];

export const MAX_IN_GROUP = 200;
export const MAX_MEDIA = 800;

const NAMED: readonly unknown[] = ['background', 'illustration', 'appearance'];

export const groupOf = ({ compositionType }: { compositionType?: CompositionType | string }) =>
  (NAMED.includes(compositionType) ? compositionType : 'foreground') as MediaGroup;

export const ofGroup = (media: readonly MediaEntry[], group: MediaGroup) =>
  media.filter(entry => groupOf(entry) === group);

/** Whether the list already contains this stored image or video, in any group. */
export const isAmong = (media: readonly MediaEntry[], id: string) =>
  media.some(entry => entry._id === id || entry.mediaId === id);

const LONGEST_CAPTION = 80;

/**
 * Public caption of a stored image or video. For generated media, the description repeats the whole prompt, so only the
 * beginning of the prompt is used.
 */
export function captionOf({ description = '', imagePrompt }: Pick<MediaRecord, 'description' | 'imagePrompt'>) {
  const wish = imagePrompt?.trim();
  if (!wish || !description.startsWith(wish)) return description;
  const [first = ''] = wish.split(/(?<=[.!?])\s|\n/);
  if (first.length <= LONGEST_CAPTION) return first;
  const cut = first.slice(0, LONGEST_CAPTION + 1);
  return cut.slice(0, Math.max(cut.lastIndexOf(','), 0) || cut.lastIndexOf(' ')).trim();
}

/** Converts a stored image or video to a list entry. */
export const entryOf = (record: MediaRecord, compositionType: CompositionType): MediaEntry => {
  const { _id, duration, ...rest } = record;
  return {
    ...Object.fromEntries(Object.entries(rest).filter(([name]) => COPIED.has(name))),
    ...(record.description !== undefined && { description: captionOf(record) }),
    ...(duration !== undefined && { duration: Number(duration) }),
    _id,
    mediaId: _id,
    compositionType,
    selectByAI: record.selectByAI !== false,
    hidden: record.hidden ?? false,
  };
};

const COPIED = new Set([
  '_galleryId',
  'type',
  'url',
  'originalUrl',
  'thumbnailUrl',
  'sourceImageUrl',
  'lastFrameUrl',
  'videoCoverUrl',
  'videoCoverThumbnailUrl',
  'isLoop',
  'aspectRatio',
  'width',
  'height',
  'description',
]);

export const withEntry = (media: readonly MediaEntry[], id: string, change: Partial<MediaEntry>) =>
  media.map(entry => (entry._id === id ? { ...entry, ...change } : entry));

/** Position of an entry within its group, and its neighbours. */
export function placeOf(media: readonly MediaEntry[], id: string) {
  const entry = media.find(({ _id }) => _id === id);
  const group = entry ? ofGroup(media, groupOf(entry)) : [];
  const at = group.findIndex(({ _id }) => _id === id);
  return { at, count: group.length, before: group[at - 1], after: at < 0 ? undefined : group[at + 1] };
}

/** Swaps an entry with its neighbour in the same group. Entries of other groups keep their positions. */
export function moved(media: readonly MediaEntry[], id: string, direction: 'earlier' | 'later'): MediaEntry[] {
  const { before, after } = placeOf(media, id);
  const other = direction === 'earlier' ? before : after;
  const entry = media.find(({ _id }) => _id === id);
  if (!other || !entry) return [...media];
  return media.map(one => (one === entry ? other : one === other ? entry : one));
}
