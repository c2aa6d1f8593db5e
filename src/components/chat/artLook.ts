import { Image } from 'expo-image';
import type { Sight } from './artShot';

/** Resolves once the picture has loaded, with null: phones can't analyse its pixels. */
export async function lookAtArt(url: string): Promise<Sight | null> {
  await Image.prefetch(url).catch(() => false);
  return null;
}

export const knownSight = (_url: string): Sight | null | undefined => null;
