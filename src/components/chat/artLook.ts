import { Image } from 'expo-image';
import type { Sight } from './artShot';

/** Resolves once a picture is there. What it shows, a phone can't say. */
export async function lookAtArt(url: string): Promise<Sight | null> {
  await Image.prefetch(url).catch(() => false);
  return null;
}

export const knownSight = (_url: string): Sight | null | undefined => null;
