import type { Row } from '../../kit/row';
import { flag, list, maybe, number, oneOf, text } from '../../kit/shape';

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
  type: maybe(text),
  page: maybe(number),
  pageSize: maybe(number),
  sortType: maybe(text),
  sortOrder: maybe(oneOf('asc', 'desc')),
  period: maybe(text),
  randomSeed: maybe(text),
  searchTerm: maybe(text),
  tags: maybe(list(text)),
  category: maybe(text),
  featured: maybe(flag),
  visualNovelReady: maybe(flag),
  dmReady: maybe(flag),
  dmV2: maybe(flag),
  _characterIds: maybe(list(text)),
  nsfw: maybe(flag),
  /** Keys joined by commas. */
  targetAudience: maybe(text),
  /** Whose work: their own list when it is the caller, what everybody may see otherwise. */
  _userId: maybe(text),
  excludeDemonetized: maybe(flag),
};

export type SearchQuery = { -readonly [K in keyof typeof searchQuery]?: ReturnType<(typeof searchQuery)[K]> };
