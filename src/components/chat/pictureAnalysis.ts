import { Image } from 'expo-image';
import type { PictureAnalysis } from './artFraming';

/** Loads the picture and resolves with null, because phones can't analyse its pixels. */
export async function analyzePicture(url: string): Promise<PictureAnalysis | null> {
  await Image.prefetch(url).catch(() => false);
  return null;
}

export const getCachedPictureAnalysis = (_url: string): PictureAnalysis | null | undefined => null;
