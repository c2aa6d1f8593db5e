import type { MediaEntry, MediaRecord } from '@/types/media';

/** What others see of somebody's file: not what its owner has noted on it, nor what it was made of. */
const SHOWN = [
  'url',
  'type',
  'aspectRatio',
  'width',
  'height',
  'nsfw',
  'originalUrl',
  'thumbnailUrl',
  'sourceImageUrl',
  'lastFrameUrl',
  'videoCoverUrl',
  'videoCoverThumbnailUrl',
  'isLoop',
  'duration',
] as const;

export const shownOf = (record: MediaRecord): MediaEntry & MediaRecord => ({
  _id: record._id,
  mediaId: record._id,
  ...Object.fromEntries(SHOWN.flatMap(name => (record[name] === undefined ? [] : [[name, record[name]]]))),
});
