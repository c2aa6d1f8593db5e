import { Image } from 'expo-image';

/** Resolves once a picture is there. What it shows, a phone can't say. */
export async function lookAtArt(url: string): Promise<number | null> {
  await Image.prefetch(url).catch(() => false);
  return null;
}
