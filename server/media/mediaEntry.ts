/*
 * Builds an entry from a media record: its id, as `_id` and `mediaId`, and those listed fields
 * that are defined. Null passes; unlisted fields don't.
 */
import type { MediaEntry, MediaRecord } from '@/types/media';

const FIELDS_FOR_OTHER_USERS = [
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
  ...Object.fromEntries(
    FIELDS_FOR_OTHER_USERS.flatMap(name => (record[name] === undefined ? [] : [[name, record[name]]])),
  ),
});
