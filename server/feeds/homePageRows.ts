import { LRUCache } from 'lru-cache';
import { copySubstringToSaveMemory } from '@/helpers/text/copyString';
import type { SearchQuery } from './types';

interface Row {
  name: string;
  ids: readonly string[];
  /** Number of cards that are visible without scrolling the row. */
  inSight: number;
}

/** How long a row keeps its order for a device, and the number of devices that are remembered. */
const [VISIT, DEVICES] = [3600_000, 20_000];
/**
 * Number of cards visible without scrolling: in a wide window and on a phone. A client that requests at least `MANY`
 * cards has a wide window.
 */
const [WIDE, NARROW, MANY] = [7, 3, 7];
const VISIBLE_ROWS = 2;
const MAX_ROWS = 20;

const pages = new LRUCache<string, readonly Row[]>({ max: DEVICES, ttl: VISIT });

/** Recognises the searches of home page rows: only these exclude demonetized works. */
export const isHomePageRow = ({ excludeDemonetized, searchTerm, _userId }: SearchQuery) =>
  Boolean(excludeDemonetized && !searchTerm?.trim() && !_userId);

export const createHomePageRowKey = ({ sortType, category, featured, dmV2, visualNovelReady }: SearchQuery) =>
  copySubstringToSaveMemory(JSON.stringify([sortType, category, featured, dmV2, visualNovelReady]).slice(0, 200));

/**
 * The works shown in the rows above this one on the home page, each with a value for how recently the user saw it:
 * highest for visible cards of neighbouring rows, lowest for cards that need scrolling. Rows are requested from top to
 * bottom. A row that is requested again only considers the rows that were above it the first time, so that all its
 * pages have the same order.
 */
export function findWorksSeenInRowsAbove(deviceId: string | null, name: string) {
  const met = new Map<string, number>();
  rowsAbove(deviceId, name).forEach(({ ids, inSight }, at, { length }) => {
    const isNear = length - at <= VISIBLE_ROWS;
    ids.forEach((id, place) => {
      const freshness = at + 1 + MAX_ROWS * (Number(place < inSight) + 2 * Number(isNear));
      met.set(id, Math.max(freshness, met.get(id) ?? 0));
    });
  });
  return met;
}

/** `freshness` is the work's value from `findWorksSeenInRowsAbove`. */
export const isVisibleInNeighbouringRow = (freshness = 0) => freshness > 2 * MAX_ROWS;

export const moveSeenWorksToEnd = <T extends { _id: string }>(all: readonly T[], met: ReadonlyMap<string, number>) =>
  all.toSorted((a, b) => (met.get(a._id) ?? 0) - (met.get(b._id) ?? 0));

interface Noted {
  pageSize?: number;
  /** Number of cards that may be visible. */
  seen?: number;
}

export function rememberCardsShownInHomePageRow(
  deviceId: string | null,
  name: string,
  all: readonly { _id: string }[],
  { pageSize = MANY, seen = WIDE }: Noted = {},
) {
  if (!deviceId) return;
  const ids = all.slice(0, seen).map(({ _id }) => _id);
  const row = { name, ids, inSight: pageSize < MANY ? NARROW : seen };
  pages.set(deviceId, [...rowsAbove(deviceId, name), row].slice(-MAX_ROWS));
}

function rowsAbove(deviceId: string | null, name: string) {
  const rows = (deviceId && pages.get(deviceId)) || [];
  const place = rows.findIndex(row => row.name === name);
  return place < 0 ? rows : rows.slice(0, place);
}
