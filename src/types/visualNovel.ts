import type { Character } from './character';
import type { MediaRef } from './common';
import type { VisualNovelChapter } from './message';
import type { Storyline } from './storyline';

/** All replies of a playthrough as a visual novel, for all users who have the link. */
export interface VisualNovelBook {
  visibility?: 'public' | 'private';
  visualNovels?: VisualNovelChapter[];
  storylineSnapshot?: Pick<Storyline, '_id' | 'title' | 'plotSummary' | 'searchFields' | 'localeSnapshot'>;
  owner?: { _id?: string; username?: string; cover?: MediaRef };
  /** Chapter to start with, from 1. */
  startingChapter?: number;
  startingScene?: number;
  characters?: (Pick<Character, 'name'> & { firstMedia?: MediaRef })[];
  languageCode?: string;
  viewCount?: number;
}
