import type { Params } from '@/helpers/net/apiTypes';

/** What a list of content is asked for. Fields that nobody here knows are kept and sent as they are. */
export interface SearchQuery {
  type?: string;
  sortType?: string;
  sortOrder?: string;
  period?: string;
  searchTerm?: string;
  /** Names of tags, all of which an item must carry. */
  tags?: string[];
  /** A key of `STORYLINE_CATEGORIES`; characters have none. */
  category?: string;
  featured?: boolean | string;
  visualNovelReady?: boolean;
  dmReady?: boolean;
  dmV2?: boolean;
  /** Only storylines with these characters, whose names stand in `characterNames`. */
  _characterIds?: string[];
  characterNames?: string[];
  nsfw?: boolean;
  pageSize?: number;
  [field: string]: Params[string];
}

export const DEFAULT_QUERY: SearchQuery = {
  type: 'storyline',
  sortType: 'trending',
  sortOrder: 'desc',
  period: 'today',
};

const LISTS = ['tags', '_characterIds', 'characterNames'] as const;
const FLAGS = ['visualNovelReady', 'dmReady', 'dmV2'] as const;

/** The parameters of a route as a query. Lists and flags that the route lacks are there, without a value. */
export function queryOfRoute(params: Record<string, unknown>): SearchQuery {
  const query = { ...params, targetAudience: undefined, gender: undefined } as SearchQuery;
  for (const name of LISTS) {
    const value = params[name] as string | string[] | undefined;
    query[name] = typeof value === 'string' ? [value] : value;
  }
  for (const name of FLAGS) query[name] = params[name] === 'true' || params[name] === true || undefined;
  return query;
}

/** A route keeps everything as text, and no empty list at all: in this form both sides of the way are the same. */
const normalForm = (query: Params) =>
  JSON.stringify(
    Object.entries(query)
      .map(([name, value]) => [name, [value].flat().filter(hasValue).map(String)] as const)
      .filter(([, values]) => values.length)
      .sort(([a], [b]) => (a < b ? -1 : 1)),
  );
const hasValue = (value: unknown) => value !== undefined && value !== null && value !== '';

export const isSameQuery = (one: Params, other: Params) => normalForm(one) === normalForm(other);

const isSet = (value: unknown) => hasValue(value) && value !== false && value !== 'false';
const isFeatured = (query: SearchQuery) => isSet(query.featured) || FLAGS.some(name => isSet(query[name]));

interface Sources {
  initial: SearchQuery;
  /** Of the last load that succeeded. */
  current: SearchQuery;
  route: SearchQuery;
  /** Fields of this load; one without a value clears the field. */
  overrides: SearchQuery;
  /** Only the route and this load count. */
  isReset?: boolean;
}

/** What the next load asks for. */
export function buildQuery({ initial, current, route, overrides, isReset }: Sources): SearchQuery {
  const asked = { ...route, ...overrides };
  const query = isReset
    ? asked
    : isFeatured(route) || isFeatured(asked)
      ? featuredQuery(initial, current, asked)
      : { ...initial, ...current, ...asked };
  return query.type === 'character' ? { ...query, category: undefined } : query;
}

/** Lists of chosen content have an order of their own, unless one is asked for. */
function featuredQuery({ type, sortOrder }: SearchQuery, current: SearchQuery, asked: SearchQuery): SearchQuery {
  return { type, sortOrder, ...current, ...asked, sortType: asked.sortType, period: undefined };
}
