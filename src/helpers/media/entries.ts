import type { CompositionType, MediaEntry, MediaRecord } from '@/types/media';

/** What the media of a story or character are for. Whatever says nothing else is a foreground. */
export type MediaGroup = 'foreground' | 'background' | 'illustration' | 'appearance';
/** The groups that have a tab of their own on the media page. */
export const MEDIA_TABS = ['foreground', 'background', 'illustration'] as const;
export type MediaTab = (typeof MEDIA_TABS)[number];

export const MAX_IN_GROUP = 200;
export const MAX_MEDIA = 800;

const NAMED: readonly unknown[] = ['background', 'illustration', 'appearance'];

export const groupOf = ({ compositionType }: { compositionType?: CompositionType | string }) =>
  (NAMED.includes(compositionType) ? compositionType : 'foreground') as MediaGroup;

export const ofGroup = (media: readonly MediaEntry[], group: MediaGroup) =>
  media.filter(entry => groupOf(entry) === group);

/** Whether a list holds a stored picture or film already, as whatever it is used there. */
export const isAmong = (media: readonly MediaEntry[], id: string) =>
  media.some(entry => entry._id === id || entry.mediaId === id);

const LONGEST_CAPTION = 80;

/**
 * What readers may read of a stored picture or film. One that was made here is described by its whole wish, and by what
 * its maker is told of it: only how the wish begins goes with it.
 */
export function captionOf({ description = '', imagePrompt }: Pick<MediaRecord, 'description' | 'imagePrompt'>) {
  const wish = imagePrompt?.trim();
  if (!wish || !description.startsWith(wish)) return description;
  const [first = ''] = wish.split(/(?<=[.!?])\s|\n/);
  if (first.length <= LONGEST_CAPTION) return first;
  const cut = first.slice(0, LONGEST_CAPTION + 1);
  return cut.slice(0, Math.max(cut.lastIndexOf(','), 0) || cut.lastIndexOf(' ')).trim();
}

/** A stored picture or film as a member of such a list. */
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

/** Where an entry stands among those of its group, and between which two. */
export function placeOf(media: readonly MediaEntry[], id: string) {
  const entry = media.find(({ _id }) => _id === id);
  const group = entry ? ofGroup(media, groupOf(entry)) : [];
  const at = group.findIndex(({ _id }) => _id === id);
  return { at, count: group.length, before: group[at - 1], after: at < 0 ? undefined : group[at + 1] };
}

/** Exchanges an entry with its neighbour of the same group; those of other groups between them keep their places. */
export function moved(media: readonly MediaEntry[], id: string, direction: 'earlier' | 'later'): MediaEntry[] {
  const { before, after } = placeOf(media, id);
  const other = direction === 'earlier' ? before : after;
  const entry = media.find(({ _id }) => _id === id);
  if (!other || !entry) return [...media];
  return media.map(one => (one === entry ? other : one === other ? entry : one));
}
