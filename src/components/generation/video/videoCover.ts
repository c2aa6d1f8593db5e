import type { Pictured } from '@/services/writing/pictures';
import type { MediaRecord } from '@/types/media';

/** The record's own picture: of somebody, else of a place, else the first there is. */
const pictureOf = ({ media = [] }: Pictured) =>
  (
    media.find(({ compositionType }) => compositionType === 'foreground') ??
    media.find(({ compositionType }) => compositionType === 'background') ??
    media[0]
  )?.url;

/** What stands in for the film until it plays. */
export const posterOf = (record: Pictured) => record.videoCover?.thumbnailUrl || pictureOf(record) || record.cover?.url;

/** Lets a film play on the card. Its still becomes the cover, for whoever sees no films. */
export function withVideo(record: Pictured, video: MediaRecord): Pictured {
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

/** The saved record still has the picture that the film has replaced, unless it was saved with a film. */
export function withoutVideo(record: Pictured, saved: Pictured): Pictured {
  const { videoCover: _video, videoCoverThumbnail: _small, ...rest } = record;
  const url = pictureOf(record);
  const cover = (!saved.videoCover && saved.cover) || (url && { url });
  return { ...rest, ...(cover && { cover }) };
}
