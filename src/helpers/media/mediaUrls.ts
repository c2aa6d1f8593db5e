/*
 * Turns stored media addresses into ones to display, and picks a still picture for a media item.
 */
import { MEDIA_URL, SITE } from '@/config/platform';
import type { MediaRef } from '@/types/common';

const BUCKET_URL = `https://storage.googleapis.com/${SITE.media.bucket}/`;

/** Changes a storage bucket URL to the media host, which serves the same files. */
export function transformImageUrl<T>(url: T): T | string {
  if (typeof url !== 'string' || !url.includes(BUCKET_URL)) return url;
  // Object paths may be encoded as one segment: `a%2Fb.jpg` becomes `a/b.jpg`.
  return url.replace(BUCKET_URL, () => `${MEDIA_URL}/`).replaceAll('%2F', '/');
}

type Pictures = Pick<MediaRef, 'url' | 'thumbnailUrl' | 'sourceImageUrl' | 'lastFrameUrl'> | null | undefined;

/**
 * `||` skips empty strings as well as missing fields.
 */
export const videoPosterUrl = (media: Pictures) =>
  media?.thumbnailUrl || media?.sourceImageUrl || media?.lastFrameUrl || null;

export const coverCardUrl = (media: Pictures) => media?.thumbnailUrl || media?.url || null;
