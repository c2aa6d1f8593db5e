import { chance } from '../../../art/lib/random';
import { writeLyrics } from './lyricist';
import type { LyricsWish } from './lyrics';
import { refineLyrics } from './refining';

/** Whoever writes the words where there is no model. */

const luck = () => chance(Math.floor(Math.random() * 2 ** 31));

/** What the last songs have sung, so that the next one says something else. */
const heard = new Set<string>();

export function written(wish: LyricsWish) {
  if (heard.size > 400) heard.clear();
  return writeLyrics(wish, luck(), heard);
}

export const refined = (lyrics: string, prompt: string) => refineLyrics(lyrics, prompt, luck());
