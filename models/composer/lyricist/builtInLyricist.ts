import { createDrawingRandom } from '../../../art/lib/random';
import { writeLyrics } from './lyricist';
import type { LyricsRequest } from './lyrics';
import { refineLyrics } from './refining';

const luck = () => createDrawingRandom(Math.floor(Math.random() * 2 ** 31));

/** Lines of recent songs, which new songs avoid. */
const heard = new Set<string>();

export function writeLyricsByRules(wish: LyricsRequest) {
  if (heard.size > 400) heard.clear();
  return writeLyrics(wish, luck(), heard);
}

export const refineLyricsByRules = (lyrics: string, prompt: string) => refineLyrics(lyrics, prompt, luck());
