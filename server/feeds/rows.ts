import { LRUCache } from 'lru-cache';
import { detached } from '@/helpers/text/detached';
import type { SearchQuery } from './types';

/** What stands in one row, as far as most windows show it. */
interface Row {
  name: string;
  ids: readonly string[];
  /** So many of them are seen without moving the row. */
  inSight: number;
}

/** As long as somebody may take to read on in a row, and as many devices as are remembered. */
const [VISIT, DEVICES] = [3600_000, 20_000];
/** So many cards of a row are seen without moving it: in a wide window, which asks for many at once, and on a phone. */
const [WIDE, NARROW, MANY] = [7, 3, 7];
/** So many rows stand within one window. */
const AROUND = 2;
const MAX_ROWS = 20;

const pages = new LRUCache<string, readonly Row[]>({ max: DEVICES, ttl: VISIT });

/** The rows of the start page leave out what earns nothing; nobody else who asks for a list does. */
export const isRow = ({ excludeDemonetized, searchTerm, _userId }: SearchQuery) =>
  Boolean(excludeDemonetized && !searchTerm?.trim() && !_userId);

export const rowName = ({ sortType, category, featured, dmV2, visualNovelReady }: SearchQuery) =>
  detached(JSON.stringify([sortType, category, featured, dmV2, visualNovelReady]).slice(0, 200));

/**
 * What somebody has just met in the rows above this one of their start page, and how fresh it is to them: most of all what
 * stands in the same window, and least what they would have had to move a row for. They are asked for from top to bottom.
 * One that is asked for again minds only those that stood above it then, so all its pages have the same order.
 */
export function metAbove(deviceId: string | null, name: string) {
  const met = new Map<string, number>();
  rowsAbove(deviceId, name).forEach(({ ids, inSight }, at, { length }) => {
    const isNear = length - at <= AROUND;
    ids.forEach((id, place) => {
      const freshness = at + 1 + MAX_ROWS * (Number(place < inSight) + 2 * Number(isNear));
      met.set(id, Math.max(freshness, met.get(id) ?? 0));
    });
  });
  return met;
}

/** Whether something that fresh stands in the same window. */
export const isClose = (freshness = 0) => freshness > 2 * MAX_ROWS;

/** Keeps the order, but for what was met above: that comes behind, the longest ago first. */
export const newToThem = <T extends { _id: string }>(all: readonly T[], met: ReadonlyMap<string, number>) =>
  all.toSorted((a, b) => (met.get(a._id) ?? 0) - (met.get(b._id) ?? 0));

interface Noted {
  /** How many are asked for at once. */
  pageSize?: number;
  /** How many of them may come to stand in front. */
  seen?: number;
}

/** Remembers what a row begins with, for those below it. */
export function noteRow(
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
