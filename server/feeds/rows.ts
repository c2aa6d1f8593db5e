import { Expiring } from '../kit/expiring';
import type { SearchQuery } from './search';

/** What stands in one row, as far as most windows show it. */
interface Row {
  name: string;
  ids: readonly string[];
}

/** As long as somebody may take to read on in a row, and as many devices as are remembered. */
const [VISIT, DEVICES] = [3600_000, 20_000];
/** So many cards of a row are seen without moving it, and so many rows stand within two windows. */
const [SEEN, AROUND] = [7, 6];
const MOST_ROWS = 20;

const pages = new Expiring<readonly Row[]>(VISIT, Date.now, DEVICES);

/** The rows of the start page leave out what earns nothing; nobody else who asks for a list does. */
export const isRow = ({ excludeDemonetized, searchTerm, _userId }: SearchQuery) =>
  Boolean(excludeDemonetized && !searchTerm?.trim() && !_userId);

export const rowName = ({ sortType, category, featured, dmV2, visualNovelReady }: SearchQuery) =>
  JSON.stringify([sortType, category, featured, dmV2, visualNovelReady]).slice(0, 200);

/**
 * What somebody has just met in the rows above this one of their start page: how many rows ago, counted from the farthest.
 * They are asked for from top to bottom. One that is asked for again minds only those that stood above it then, so all its
 * pages have the same order.
 */
export function metAbove(deviceId: string | null, name: string) {
  const met = new Map<string, number>();
  rowsAbove(deviceId, name)
    .slice(-AROUND)
    .forEach(({ ids }, row) => {
      for (const id of ids) met.set(id, row + 1);
    });
  return met;
}

/** Keeps the order, but for what was met above: that comes behind, the farthest first. */
export const newToThem = <T extends { _id: string }>(all: readonly T[], met: ReadonlyMap<string, number>) =>
  all.toSorted((a, b) => (met.get(a._id) ?? 0) - (met.get(b._id) ?? 0));

/** Remembers what a row begins with, for those below it. */
export function noteRow(deviceId: string | null, name: string, all: readonly { _id: string }[], seen = SEEN) {
  if (!deviceId) return;
  const row = { name, ids: all.slice(0, seen).map(({ _id }) => _id) };
  pages.put(deviceId, [...rowsAbove(deviceId, name), row].slice(-MOST_ROWS));
}

function rowsAbove(deviceId: string | null, name: string) {
  const rows = (deviceId && pages.get(deviceId)) || [];
  const place = rows.findIndex(row => row.name === name);
  return place < 0 ? rows : rows.slice(0, place);
}
