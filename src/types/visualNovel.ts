import type { Character } from './character';
import type { MediaRef } from './common';
import type { VisualNovelChapter } from './message';
import type { Storyline } from './storyline';

export interface VisualNovelBook {
  visibility?: 'public' | 'private';
  visualNovels?: VisualNovelChapter[];
  storylineSnapshot?: Pick<Storyline, '_id' | 'title' | 'plotSummary' | 'searchFields' | 'localeSnapshot'>;
  owner?: { _id?: string; username?: string; cover?: MediaRef };
  /** Number of the chapter to start with. The first chapter is 1. */
  startingChapter?: number;
  startingScene?: number;
  characters?: (Pick<Character, 'name'> & { firstMedia?: MediaRef })[];
  languageCode?: string;
  viewCount?: number;
}
