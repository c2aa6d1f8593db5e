import type { IllustratedRecord } from '@/services/writing/draftPictures';
import type { MediaRecord } from '@/types/media';

/** The record's picture: a character first, then a background, then any other. */
const pictureOf = ({ media = [] }: IllustratedRecord) =>
  (
    media.find(({ compositionType }) => compositionType === 'foreground') ??
    media.find(({ compositionType }) => compositionType === 'background') ??
    media[0]
  )?.url;

/** Still image that is shown until the video plays. */
export const getVideoCoverStillUrl = (record: IllustratedRecord) =>
  record.videoCover?.thumbnailUrl || pictureOf(record) || record.cover?.url;

/** Sets a video as cover. Its still image replaces the cover picture, for users who don't see videos. */
export function addVideoCover(record: IllustratedRecord, video: MediaRecord): IllustratedRecord {
  const { _id, url = '', thumbnailUrl, videoCoverUrl, videoCoverThumbnailUrl, aspectRatio, width, height } = video;
  return {
    ...record,
    videoCover: { _mediaId: _id, url: videoCoverUrl || url, thumbnailUrl },
    videoCoverThumbnail: { url: videoCoverThumbnailUrl || url },
    ...(thumbnailUrl && {
      cover: { url: thumbnailUrl, type: 'image', compositionType: 'cover', aspectRatio, width, height },
    }),
  };
}

/**
 * Removes the video cover and restores the picture from the saved record, unless the saved record has a video cover
 * too.
 */
export function removeVideoCover(record: IllustratedRecord, saved: IllustratedRecord): IllustratedRecord {
  const { videoCover: _video, videoCoverThumbnail: _small, ...rest } = record;
  const url = pictureOf(record);
  const cover = (!saved.videoCover && saved.cover) || (url && { url });
  return { ...rest, ...(cover && { cover }) };
}
