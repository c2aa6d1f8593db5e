import { Image } from 'expo-image';
import type { PictureAnalysis } from './artFraming';

/** Resolves once the picture has loaded, with null: phones can't analyse its pixels. */
export async function analyzePicture(url: string): Promise<PictureAnalysis | null> {
  await Image.prefetch(url).catch(() => false);
  return null;
}

export const getCachedPictureAnalysis = (_url: string): PictureAnalysis | null | undefined => null;
