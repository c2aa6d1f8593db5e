import type { Row } from '../../kit/row';
import { flag, list, number, oneOf, optional, text } from '../../kit/shape';

export interface SentGift extends Row {
  _userId: string;
  _storylineId?: string;
  _characterId?: string;
  _tipId: string;
  quantity: number;
  anonymous: boolean;
}

export interface SeenWorks extends Row {
  storylines: string[];
  /** Stories that the user had already seen when the list with this seed was first loaded. */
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
  /** Values separated by commas. */
  targetAudience: optional(text),
  /** Author of the works. For the caller's own id, private works are included. */
  _userId: optional(text),
  excludeDemonetized: optional(flag),
};

export type SearchQuery = { -readonly [K in keyof typeof searchQuery]?: ReturnType<(typeof searchQuery)[K]> };
