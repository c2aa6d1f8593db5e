/*
 * Works on the one list that holds a record's images and videos of all groups. Groups are not
 * stored apart: they are filtered out of the list when needed, and a move swaps two entries in the
 * full list. Stored records become entries through a fixed set of copied fields and a shortened
 * caption. Changes give a new list and leave the old one as it was.
 */
import type { CompositionType, MediaEntry, MediaRecord } from '@/types/media';

/** How a story or character uses an image or video. Entries without a group count as "foreground". */
export type MediaGroup = 'foreground' | 'background' | 'illustration' | 'appearance';
export const MEDIA_TABS = ['foreground', 'background', 'illustration'] as const;
export type MediaTab = (typeof MEDIA_TABS)[number];

export const MAX_MEDIA_PER_GROUP = 200;
export const MAX_MEDIA_PER_RECORD = 800;

/**
 * "foreground" is left out because it is what any value not named here turns into.
 */
const NAMED: readonly unknown[] = ['background', 'illustration', 'appearance'];

export const groupOfMedia = ({ compositionType }: { compositionType?: CompositionType | string }) =>
  (NAMED.includes(compositionType) ? compositionType : 'foreground') as MediaGroup;

export const filterMediaByGroup = (media: readonly MediaEntry[], group: MediaGroup) =>
  media.filter(entry => groupOfMedia(entry) === group);

export const isMediaInList = (media: readonly MediaEntry[], id: string) =>
  media.some(entry => entry._id === id || entry.mediaId === id);

const LONGEST_CAPTION = 80;

/**
 * Public caption of a stored image or video. For generated media, the description repeats the whole prompt, so only the
 * beginning of the prompt is used.
 */
export function captionOfMedia({ description = '', imagePrompt }: Pick<MediaRecord, 'description' | 'imagePrompt'>) {
  const prompt = imagePrompt?.trim();
  // A description that does not begin with the prompt was not built from it and is used in full.
  if (!prompt || !description.startsWith(prompt)) return description;
  // Splits after a full stop, exclamation or question mark followed by white space, or at a line
  // break. The lookbehind keeps the mark in the sentence.
  const [first = ''] = prompt.split(/(?<=[.!?])\s|\n/);
  if (first.length <= LONGEST_CAPTION) return first;
  // One character more than the limit, so that a space right after the 80th character still allows
  // a caption of 80.
  const cut = first.slice(0, LONGEST_CAPTION + 1);
  // Cuts at the last comma, or at the last space if there is none: a comma at 30 wins over a space
  // at 78. With neither, -1 drops the extra character and leaves 80.
  return cut.slice(0, Math.max(cut.lastIndexOf(','), 0) || cut.lastIndexOf(' ')).trim();
}

/**
 * The shortened caption comes after the copied fields and so replaces the full description. A
 * missing selectByAI counts as true, a missing hidden as false.
 */
export const createMediaEntry = (record: MediaRecord, compositionType: CompositionType): MediaEntry => {
  const { _id, duration, ...rest } = record;
  return {
    ...Object.fromEntries(Object.entries(rest).filter(([name]) => COPIED.has(name))),
    ...(record.description !== undefined && { description: captionOfMedia(record) }),
    ...(duration !== undefined && { duration: Number(duration) }),
    _id,
    mediaId: _id,
    compositionType,
    selectByAI: record.selectByAI !== false,
    hidden: record.hidden ?? false,
  };
};

/**
 * Fields outside this set, such as imagePrompt, do not reach the entry. A new field of the record
 * has to be added here to be kept.
 */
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

export const updateMediaEntry = (media: readonly MediaEntry[], id: string, change: Partial<MediaEntry>) =>
  media.map(entry => (entry._id === id ? { ...entry, ...change } : entry));

/**
 * An unknown id gives an empty group, position -1 and no neighbours. For the first entry, index -1
 * reads as undefined.
 */
export function findPositionInMediaGroup(media: readonly MediaEntry[], id: string) {
  const entry = media.find(({ _id }) => _id === id);
  const group = entry ? filterMediaByGroup(media, groupOfMedia(entry)) : [];
  const at = group.findIndex(({ _id }) => _id === id);
  return { at, count: group.length, before: group[at - 1], after: at < 0 ? undefined : group[at + 1] };
}

export function moveMediaEntry(media: readonly MediaEntry[], id: string, direction: 'earlier' | 'later'): MediaEntry[] {
  const { before, after } = findPositionInMediaGroup(media, id);
  const other = direction === 'earlier' ? before : after;
  const entry = media.find(({ _id }) => _id === id);
  if (!other || !entry) return [...media];
  // Entries are compared by identity, which works because both were taken from this same list.
  return media.map(one => (one === entry ? other : one === other ? entry : one));
}
