import type { MediaRef } from './common';
import type { MediaRecord } from './media';

export interface ChatGalleryCollection {
  storyline?: CollectionSection;
  characters: CollectionSection[];
  illustrations?: { items?: MediaRecord[]; lockedCount?: number; total?: number };
  totals?: { collected?: number; total?: number };
  /** Number of media for each filter. */
  counts?: Record<string, number>;
}

export interface CollectionSection {
  _id: string;
  /**
   * Origin of the character: "player", "story" if the storyteller created it, or another value for the story's own
   * characters.
   */
  kind?: string;
  name?: string;
  title?: string;
  cover?: MediaRef;
  media: MediaRecord[];
  /** Number of hidden images by composition type, such as "background". */
  lockedMediaCounts: Record<string, number>;
  unlockedMediaIds: string[];
}

export interface StoryMediaPage {
  data: MediaRecord[];
  hasNext: boolean;
  totalCount: number;
}
