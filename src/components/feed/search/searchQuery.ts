import type { QueryParams } from '@/helpers/net/apiTypes';

/** Unknown fields are kept and sent unchanged. */
export interface SearchQuery {
  type?: string;
  sortType?: string;
  sortOrder?: string;
  period?: string;
  searchTerm?: string;
  /** Names of tags; an item must have all of them. */
  tags?: string[];
  /** A key of `STORYLINE_CATEGORIES`; characters have none. */
  category?: string;
  featured?: boolean | string;
  visualNovelReady?: boolean;
  dmReady?: boolean;
  dmV2?: boolean;
  _characterIds?: string[];
  characterNames?: string[];
  nsfw?: boolean;
  pageSize?: number;
  [field: string]: QueryParams[string];
}

export const DEFAULT_QUERY: SearchQuery = {
  type: 'storyline',
  sortType: 'trending',
  sortOrder: 'desc',
  period: 'today',
};

const LISTS = ['tags', '_characterIds', 'characterNames'] as const;
const FLAGS = ['visualNovelReady', 'dmReady', 'dmV2'] as const;

/** Missing lists and flags are included as undefined. */
export function parseSearchRouteParams(params: Record<string, unknown>): SearchQuery {
  const query = { ...params, targetAudience: undefined, gender: undefined } as SearchQuery;
  for (const name of LISTS) {
    const value = params[name] as string | string[] | undefined;
    query[name] = typeof value === 'string' ? [value] : value;
  }
  for (const name of FLAGS) query[name] = params[name] === 'true' || params[name] === true || undefined;
  return query;
}

/** Routes contain only text and no empty lists, so queries are converted to this form before comparing. */
const normalForm = (query: QueryParams) =>
  JSON.stringify(
    Object.entries(query)
      .map(([name, value]) => [name, [value].flat().filter(hasValue).map(String)] as const)
      .filter(([, values]) => values.length)
      .sort(([a], [b]) => (a < b ? -1 : 1)),
  );
const hasValue = (value: unknown) => value !== undefined && value !== null && value !== '';

export const isSameQuery = (one: QueryParams, other: QueryParams) => normalForm(one) === normalForm(other);

const isSet = (value: unknown) => hasValue(value) && value !== false && value !== 'false';
const isFeatured = (query: SearchQuery) => isSet(query.featured) || FLAGS.some(name => isSet(query[name]));

interface Sources {
  initial: SearchQuery;
  /** Query of the last successful load. */
  current: SearchQuery;
  route: SearchQuery;
  /** Changed fields; undefined clears a field. */
  overrides: SearchQuery;
  /** Ignores the current query. */
  isReset?: boolean;
}

export function buildQuery({ initial, current, route, overrides, isReset }: Sources): SearchQuery {
  const asked = { ...route, ...overrides };
  const query = isReset
    ? asked
    : isFeatured(route) || isFeatured(asked)
      ? featuredQuery(initial, current, asked)
      : { ...initial, ...current, ...asked };
  return query.type === 'character' ? { ...query, category: undefined } : query;
}

/** Featured lists have a sort order of their own, unless the user selects another. */
function featuredQuery({ type, sortOrder }: SearchQuery, current: SearchQuery, asked: SearchQuery): SearchQuery {
  return { type, sortOrder, ...current, ...asked, sortType: asked.sortType, period: undefined };
}
