import type { MediaRef } from './common';
import type { MediaRecord } from './media';

/** What a chat has revealed so far of its story's media, and how much is still hidden. */
export interface ChatGalleryCollection {
  /** The story's own scenes. */
  storyline?: CollectionSection;
  characters: CollectionSection[];
  illustrations?: { items?: MediaRecord[]; lockedCount?: number; total?: number };
  totals?: { collected?: number; total?: number };
  /** By filter. */
  counts?: Record<string, number>;
}

export interface CollectionSection {
  _id: string;
  /** "player", "story" for somebody the story made up, otherwise one of its cast. */
  kind?: string;
  name?: string;
  title?: string;
  cover?: MediaRef;
  media: MediaRecord[];
  /** By composition type. */
  lockedMediaCounts: Record<string, number>;
  /** Hidden media that the story has shown. */
  unlockedMediaIds: string[];
}

/** A page of what replies were turned into. */
export interface StoryMediaPage {
  data: MediaRecord[];
  hasNext: boolean;
  totalCount: number;
}
