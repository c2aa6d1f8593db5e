import type { Row } from './row';

export type Plain = string | number | boolean | null | undefined;
/** Members that have to be the same; one that lies deeper is named with its path, such as `referral.referralCode`. */
export type Match<T> = { [K in keyof T as T[K] extends Plain ? K : never]?: T[K] } & {
  [path: `${string}.${string}`]: Plain;
};

/** Which of the records that were found. They come in the order in which they were added. */
export interface Part {
  /** Begins with the newest. */
  newest?: boolean;
  skip?: number;
  limit?: number;
  /** Only what was added before the record with this id. */
  before?: string;
  /** Only records in which this stands somewhere, such as an id. */
  holding?: string;
}

/** The members of an index: one, or several that stand in it together, such as `_userId+type`. */
export const pathsOf = (index: string) => index.split('+');

/** The members of the index by which records like these are found. */
export function indexFor(indexes: readonly string[], match: Record<string, Plain>): string[] | undefined {
  const isUsable = ([first, ...rest]: string[]) =>
    (match[first!] ?? null) !== null && rest.every(path => path in match);
  return indexes.map(pathsOf).find(isUsable);
}

/** The same in the database's words. */
export function conditionOf(
  table: string,
  indexes: readonly string[],
  match: Record<string, Plain>,
  { before, holding }: Part,
) {
  const wanted = Object.entries(match);
  // Left to itself, the database goes by any of them, and reads all followers of an author to find one.
  const first = indexFor(indexes, match);
  const terms = wanted.map(([path]) => `${first && !first.includes(path) ? '+' : ''}(${member(path)}) IS ?`);
  const values = wanted.map(([, value]) => (typeof value === 'boolean' ? Number(value) : (value ?? null)));
  if (before) {
    terms.push(`position < (SELECT position FROM ${table} WHERE _id = ?)`);
    values.push(before);
  }
  if (holding) {
    terms.push('instr(record, ?) > 0');
    values.push(holding);
  }
  return { sql: terms.length ? `WHERE ${terms.join(' AND ')}` : '', values };
}

/** And for a record in memory. */
export const fits = (row: object, match: Record<string, Plain>) =>
  Object.entries(match).every(([path, value]) => (at(row, path) ?? null) === (value ?? null));

/** A member in the database's words. The name becomes a part of the command, so nothing else may stand in it. */
export function member(path: string) {
  if (!/^[\w.]+$/.test(path)) throw new Error(`"${path}" is no member that records can be found by.`);
  return `record ->> '$.${path}'`;
}

export const at = (row: object, path: string) =>
  path.split('.').reduce<unknown>((value, name) => (value as Record<string, unknown> | undefined)?.[name], row);

export function cut<T extends Row>(rows: T[], part: Part): T[] {
  const { before, holding, newest, skip = 0, limit = Number.POSITIVE_INFINITY } = part;
  const end = before ? rows.findIndex(({ _id }) => _id === before) : rows.length;
  const older = rows.slice(0, Math.max(0, end)).filter(row => !holding || JSON.stringify(row).includes(holding));
  return (newest ? older.reverse() : older).slice(skip, skip + limit);
}
