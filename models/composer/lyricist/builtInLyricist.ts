/*
 * Runs the rule-based writing and refining of lyrics, each call with its own random seed.
 */
import { createDrawingRandom } from '../../../art/lib/random';
import { writeLyrics } from './lyricist';
import type { LyricsRequest } from './lyrics';
import { refineLyrics } from './refining';

const luck = () => createDrawingRandom(Math.floor(Math.random() * 2 ** 31));

const recentLines = new Set<string>();

export function writeLyricsByRules(wish: LyricsRequest) {
  // Every call shares this set, so it is emptied once it holds more than 400 entries.
  if (recentLines.size > 400) recentLines.clear();
  return writeLyrics(wish, luck(), recentLines);
}

export const refineLyricsByRules = (lyrics: string, prompt: string) => refineLyrics(lyrics, prompt, luck());
