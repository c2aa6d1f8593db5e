import type { MediaEntry, MediaRecord } from '@/types/media';

/** The fields that other users may see: no notes, and no data about the generation. */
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

export const toMediaEntry = (record: MediaRecord): MediaEntry & MediaRecord => ({
  _id: record._id,
  mediaId: record._id,
  ...Object.fromEntries(SHOWN.flatMap(name => (record[name] === undefined ? [] : [[name, record[name]]]))),
});
