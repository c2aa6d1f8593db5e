import type { Row } from '../../kit/row';
import { flag, list, number, oneOf, optional, text } from '../../kit/shape';

/** So many gifts of one kind, from one person to a storyline or a character. */
export interface SentGift extends Row {
  _userId: string;
  _storylineId?: string;
  _characterId?: string;
  _tipId: string;
  quantity: number;
  /** Nobody is told who sent it. */
  anonymous: boolean;
}

export interface Seen extends Row {
  storylines: string[];
  /** What had been seen when the list with this seed began. */
  before: string[];
  seed: string;
}

export const searchQuery = {
  type: optional(text),
  page: optional(number),
  pageSize: optional(number),
  sortType: optional(text),
  sortOrder: optional(oneOf('asc', 'desc')),
  period: optional(text),
  randomSeed: optional(text),
  searchTerm: optional(text),
  tags: optional(list(text)),
  category: optional(text),
  featured: optional(flag),
  visualNovelReady: optional(flag),
  dmReady: optional(flag),
  dmV2: optional(flag),
  _characterIds: optional(list(text)),
  nsfw: optional(flag),
  /** Keys joined by commas. */
  targetAudience: optional(text),
  /** Whose work: their own list when it is the caller, what everybody may see otherwise. */
  _userId: optional(text),
  excludeDemonetized: optional(flag),
};

export type SearchQuery = { -readonly [K in keyof typeof searchQuery]?: ReturnType<(typeof searchQuery)[K]> };
