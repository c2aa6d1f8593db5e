import type { RecordWithMedia } from '@/services/writing/draftMedia';
import type { MediaRecord } from '@/types/media';

const findCoverPicture = ({ media = [] }: RecordWithMedia) =>
  (
    media.find(({ compositionType }) => compositionType === 'foreground') ??
    media.find(({ compositionType }) => compositionType === 'background') ??
    media[0]
  )?.url;

export const getVideoCoverStillUrl = (record: RecordWithMedia) =>
  record.videoCover?.thumbnailUrl || findCoverPicture(record) || record.cover?.url;

/** The still image of the video replaces the cover picture, for users who don't see videos. */
export function addVideoCoverToRecord(record: RecordWithMedia, video: MediaRecord): RecordWithMedia {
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

/** `chosenUrl` is the URL of the custom cover, if the author has selected one. */
export function removeVideoCover(record: RecordWithMedia, saved: RecordWithMedia, chosenUrl?: string): RecordWithMedia {
  const { videoCover: _video, videoCoverThumbnail: _small, ...rest } = record;
  // If the record was saved with a video, its saved cover is only a still image of that video.
  const isSaved = !saved.videoCover && (saved._customCoverMediaId || '') === (record._customCoverMediaId || '');
  const url = chosenUrl || findCoverPicture(record);
  const cover = (isSaved && saved.cover) || (url && { url });
  return { ...rest, ...(cover && { cover }) };
}
