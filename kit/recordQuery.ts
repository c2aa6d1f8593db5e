import type { Row } from './row';

export type PlainValue = string | number | boolean | null | undefined;
/** Values that a record must have. A nested field is written as a path, such as `referral.referralCode`. */
export type RecordConditions<T> = { [K in keyof T as T[K] extends PlainValue ? K : never]?: T[K] } & {
  [path: `${string}.${string}`]: PlainValue;
};

export interface RecordRange {
  newest?: boolean;
  skip?: number;
  limit?: number;
  /** Only records that were added before the one with this id. */
  before?: string;
  /** Only records that contain this text, such as an id. */
  holding?: string;
}

/** The name of an index over several fields joins them with `+`, such as `_userId+type`. */
export const listFieldsOfIndex = (index: string) => index.split('+');

export function findIndexForQuery(indexes: readonly string[], match: Record<string, PlainValue>): string[] | undefined {
  const isUsable = ([first, ...rest]: string[]) =>
    (match[first!] ?? null) !== null && rest.every(path => path in match);
  return indexes.map(listFieldsOfIndex).find(isUsable);
}

export function toSqlCondition(
  table: string,
  indexes: readonly string[],
  match: Record<string, PlainValue>,
  { before, holding }: RecordRange,
) {
  const wanted = Object.entries(match);
  // Makes SQLite use this index. It might otherwise choose a slower one, and read all followers of an author to find a
  // single one.
  const first = findIndexForQuery(indexes, match);
  const terms = wanted.map(
    ([path]) => `${first && !first.includes(path) ? '+' : ''}(${toSqlExpressionOfField(path)}) IS ?`,
  );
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

export const isMatchingRecord = (row: object, match: Record<string, PlainValue>) =>
  Object.entries(match).every(([path, value]) => (at(row, path) ?? null) === (value ?? null));

/** The field's name becomes part of the SQL, so only safe characters are allowed. */
export function toSqlExpressionOfField(path: string) {
  if (!/^[\w.]+$/.test(path)) throw new Error(`"${path}" is no member that records can be found by.`);
  return `record ->> '$.${path}'`;
}

export const at = (row: object, path: string) =>
  path.split('.').reduce<unknown>((value, name) => (value as Record<string, unknown> | undefined)?.[name], row);

export function selectRecordRange<T extends Row>(rows: T[], part: RecordRange): T[] {
  const { before, holding, newest, skip = 0, limit = Number.POSITIVE_INFINITY } = part;
  const end = before ? rows.findIndex(({ _id }) => _id === before) : rows.length;
  const older = rows.slice(0, Math.max(0, end)).filter(row => !holding || JSON.stringify(row).includes(holding));
  return (newest ? older.reverse() : older).slice(skip, skip + limit);
}
