/*
 * Looks up the app route of the gallery screen for a media type.
 */
import type { MediaType } from '@/types/media';

const PATHS = {
  image: '/creation/gallery',
  video: '/creation/video-gallery',
  music: '/creation/music-gallery',
} as const;

export const getGalleryPath = (mediaType: MediaType) => PATHS[mediaType];
