import type { MediaRef } from './common';
import type { MediaRecord } from './media';

/** Media of the story that a chat has revealed, and the number of hidden ones. */
export interface ChatGalleryCollection {
  /** Media of the story itself, without those of its characters. */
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
  /** IDs of media that were hidden until the story revealed them. */
  unlockedMediaIds: string[];
}

/** Page of media that were generated for replies. */
export interface StoryMediaPage {
  data: MediaRecord[];
  hasNext: boolean;
  totalCount: number;
}
