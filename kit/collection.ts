import { randomBytes } from 'node:crypto';
import { LRUCache } from 'lru-cache';
import type { Database, SqlValue } from './database';
import { ApiError, badRequest, notFound } from './errors';
import {
  at,
  findIndexForQuery,
  isMatchingRecord,
  listFieldsOfIndex,
  type PlainValue,
  type RecordConditions,
  type RecordRange,
  selectRecordRange,
  toSqlCondition,
  toSqlExpressionOfField,
} from './recordQuery';
import { clientId } from './requestContext';
import type { Row } from './row';
import { SharedRecordPartStore } from './sharedParts';
import { iterateInSteps, yieldToOtherTasks } from './yieldToOtherTasks';

export type NewRecord<T extends Row> = Omit<T, '_id' | 'createdAt' | 'updatedAt'> & Partial<Row>;

/** Ids sort by the second in which they were created. */
export const newId = (now = Date.now()) =>
  Math.floor(now / 1000)
    .toString(16)
    .padStart(8, '0') + randomBytes(8).toString('hex');

const tooLarge = (what: string) => new ApiError(413, `${what} is too large.`);

/** Stores data derived from each record, in the same transaction as the record. */
export interface RecordWatcher<T> {
  written(row: T): void;
  removed(id: string): void;
  /** Called when the last change of this record was rolled back. */
  undone(id: string): void;
}

const RECORDS_PER_READ = 20;
const LETTERS = 500_000;
const readAfter = (rows: SqlValue[][]) => {
  const letters = rows.reduce((sum, [, record]) => sum + (record as string).length, 1);
  return Math.max(1, Math.min(RECORDS_PER_READ, Math.floor((rows.length * LETTERS) / letters)));
};
const MAX_BLOCKING_MS = 5;

/** Reading and writing a record blocks the server. The summaries of the longest story are smaller than this. */
const MAX_RECORD_BYTES = 4 * 1024 * 1024;
const MAX_TOTAL_RECORD_BYTES = 1_000_000;

/**
 * The database takes longer to return a long text than it takes to parse it, and saving a record needs its text several
 * times.
 */
const MIN_CACHED_LENGTH = 50_000;
const MAX_CACHED = 16_000_000;

/**
 * Records of one type. Records created by users are stored in the database and read when needed. Records shipped with
 * the server stay in memory; the database stores only changes to them.
 */
export class Collection<T extends Row> {
  /** Current state of the records shipped with the server; null for a deleted one. */
  private readonly world = new Map<string, T | null>();
  /** The records shipped with the server, in their original state. */
  private readonly came = new Map<string, T>();
  /**
   * Ids of the shipped records, by the first field of each index and its value. Without this map, every search would
   * read thousands of records.
   */
  private readonly worldBy = new Map<string, Map<unknown, string[]>>();
  private readonly table: string;
  private lastAdded = '';
  private readonly apart?: SharedRecordPartStore;
  private readonly texts = new LRUCache<string, string>({
    maxSize: MAX_CACHED,
    sizeCalculation: ({ length }) => length,
  });
  watcher?: RecordWatcher<T>;
  /** Maximum number of records for each user. */
  most = Number.POSITIVE_INFINITY;
  /** Maximum size in bytes of a record that users change. */
  longest = MAX_RECORD_BYTES;
  /** Maximum size in bytes of a part that several records share (see `apart`). */
  longestApart = MAX_RECORD_BYTES;

  constructor(
    readonly database: Database,
    readonly name: string,
    private readonly what = 'This',
    /**
     * Fields by which `where` finds records without reading the others. It uses the first index that matches, so list
     * the most selective first.
     */
    readonly indexes: readonly string[] = [],
    /** Path of a large part that many of these records share. */
    apart?: readonly [string, string],
    /**
     * A text that only few records contain. When `gently` searches for it, it finds these records by an index and reads
     * no others.
     */
    private readonly rare?: string,
  ) {
    this.table = `"${name}"`;
    database.define(
      `CREATE TABLE IF NOT EXISTS ${this.table} (position INTEGER PRIMARY KEY, _id TEXT NOT NULL UNIQUE, record TEXT NOT NULL);
       CREATE TABLE IF NOT EXISTS world (collection TEXT, _id TEXT, record TEXT, PRIMARY KEY (collection, _id));`,
    );
    if (apart) {
      this.apart = new SharedRecordPartStore(
        database,
        name,
        apart,
        key => this.count({ apart: key } as unknown as RecordConditions<T>) > 0,
      );
    }
    for (const path of apart ? [...indexes, 'apart'] : indexes) {
      database.define(
        `CREATE INDEX IF NOT EXISTS "${name} by ${path}" ON ${this.table} (${listFieldsOfIndex(path).map(toSqlExpressionOfField)})`,
      );
    }
    if (rare) {
      database.define(
        `CREATE INDEX IF NOT EXISTS "${name} that are rare" ON ${this.table} (${toSqlExpressionOfField(indexes[0]!)}) WHERE ${holds(rare)}`,
      );
    }
  }

  /** Only changes to the shipped records are stored, so that a newer server can replace them. */
  begin(rows: T[]) {
    for (const row of rows) {
      this.world.set(row._id, row);
      this.came.set(row._id, row);
    }
    for (const [id, record] of this.database.all('SELECT _id, record FROM world WHERE collection = ?', this.name)) {
      if (this.world.has(id as string)) this.world.set(id as string, record === null ? null : this.read(record));
    }
    this.worldBy.clear();
  }

  get size() {
    return this.count({});
  }

  get own(): T[] {
    return [...this.world.values()].filter(row => row !== null);
  }

  isOwn(id: string) {
    return this.world.has(id);
  }

  get(id: string | null | undefined): T | undefined {
    if (!id) return undefined;
    const own = this.world.get(id);
    if (own !== undefined) return own ?? undefined;
    const text = this.text(id);
    return text === undefined ? undefined : this.read(text);
  }

  has(id: string) {
    const own = this.world.get(id);
    if (own !== undefined) return own !== null;
    return this.database.all(`SELECT 1 FROM ${this.table} WHERE _id = ?`, id).length > 0;
  }

  private text(id: string) {
    const known = this.texts.get(id);
    if (known !== undefined) return known;
    const [found] = this.database.all(`SELECT record FROM ${this.table} WHERE _id = ?`, id);
    const text = found?.[0] as string | undefined;
    if (text !== undefined && text.length > MIN_CACHED_LENGTH) this.texts.set(id, text);
    return text;
  }

  private noteText(id: string, text?: string) {
    if (text !== undefined && text.length > MIN_CACHED_LENGTH) this.texts.set(id, text);
    else this.texts.delete(id);
    this.database.orElse(() => this.texts.delete(id));
  }

  /**
   * Rejects copying these records into one record if the result would be too large. Runs before any of them is read.
   */
  mustFit(ids: readonly string[], into = this.what, max = this.longest) {
    if (this.sumOf(ids) > max) throw tooLarge(into);
  }

  /** Whether these records together are no larger than the limit for one record. */
  areLight(ids: readonly string[]) {
    return this.sumOf(ids) <= MAX_TOTAL_RECORD_BYTES;
  }

  /** Total size in bytes of these records, without reading them. Shipped records in memory count as 0. */
  sumOf(ids: readonly string[]) {
    const [[sum]] = this.database.all(
      `SELECT total(octet_length(record)) FROM ${this.table} WHERE _id IN (SELECT value FROM json_each(?))`,
      JSON.stringify(ids),
    ) as [[number]];
    return sum;
  }

  /** Total size in bytes of the matching records created by users, without reading them. */
  weight(match: RecordConditions<T>): number {
    const { sql, values } = this.condition(match, {});
    const [[bytes]] = this.database.all(`SELECT total(octet_length(record)) FROM ${this.table} ${sql}`, ...values) as [
      [number],
    ];
    return bytes;
  }

  /** Returns the record, or rejects the call with "not found". */
  need(id: string | null | undefined): T {
    const row = this.get(id);
    if (!row) throw notFound(this.what);
    return row;
  }

  all(): T[] {
    return [...this.each()];
  }

  /** This reads all records one after another: use `where` for indexed fields. */
  find(test: (row: T) => boolean): T | undefined {
    for (const row of this.each()) if (test(row)) return row;
    return undefined;
  }

  filter(test: (row: T) => boolean): T[] {
    const found: T[] = [];
    for (const row of this.each()) if (test(row)) found.push(row);
    return found;
  }

  where(match: RecordConditions<T>, part: RecordRange = {}): T[] {
    if (!this.world.size) return this.select(match, part);
    const { before, holding, newest, skip = 0, limit } = part;
    if (before || holding) return selectRecordRange([...this.worldWhere(match), ...this.select(match, {})], part);
    // Records created by users come after the shipped ones. They can be many and large, so only the requested number is
    // read.
    const end = limit === undefined ? undefined : skip + limit;
    const [own, made] = [this.worldWhere(match), this.select(match, { newest, limit: end })];
    return (newest ? [...made, ...own.reverse()] : [...own, ...made]).slice(skip, end);
  }

  /** Like `where`, for many records: reads them one after another and lets other work run in between. */
  async *gently(
    match: RecordConditions<T>,
    { before, holding = '' }: Pick<RecordRange, 'before' | 'holding'> = {},
  ): AsyncGenerator<T> {
    if (!before) yield* this.worldWhere(match).filter(row => !holding || JSON.stringify(row).includes(holding));
    const { sql, values } = this.condition(match, { before });
    const rare = holding && holding === this.rare ? `AND ${holds(holding)}` : '';
    let position = 0;
    let end = performance.now() + MAX_BLOCKING_MS;
    for (let limit = 2; ; ) {
      const rows = this.database.all(
        `SELECT position, record FROM ${this.table} ${sql} ${rare} AND position > ? ORDER BY position LIMIT ?`,
        ...values,
        position,
        limit,
      );
      for (const [, record] of rows) {
        if ((record as string).includes(holding)) yield this.read(record);
        if (performance.now() < end) continue;
        await yieldToOtherTasks();
        end = performance.now() + MAX_BLOCKING_MS;
      }
      if (rows.length < limit) return;
      position = rows.at(-1)![0] as number;
      limit = readAfter(rows);
    }
  }

  /** Like `gently`, but returns a list. */
  async gather(match: RecordConditions<T>, test: (row: T) => boolean = () => true): Promise<T[]> {
    const found: T[] = [];
    for await (const row of this.gently(match)) if (test(row)) found.push(row);
    return found;
  }

  /** Only records created by users are included, not the shipped ones. */
  ids(match: RecordConditions<T>, part: RecordRange = {}): string[] {
    return this.pick('_id', match, part) as string[];
  }

  whereAny(path: string & keyof T, values: readonly string[], limit = -1): T[] {
    const known = this.world.size ? [...new Set(values)].flatMap(value => this.worldWith(path, value)) : [];
    const made = this.database.all(
      `SELECT record FROM ${this.table} WHERE (${toSqlExpressionOfField(path)}) IN (SELECT value FROM json_each(?)) LIMIT ?`,
      JSON.stringify(values),
      limit,
    );
    return [...known, ...made.map(([record]) => this.read(record))];
  }

  one(match: RecordConditions<T>): T | undefined {
    return this.where(match, { limit: 1 })[0];
  }

  count(match: RecordConditions<T>, part: Pick<RecordRange, 'before' | 'holding'> = {}): number {
    if (this.world.size && (part.before || part.holding)) return this.where(match, part).length;
    const { sql, values } = this.condition(match, part);
    const [[made]] = this.database.all(`SELECT count(*) FROM ${this.table} ${sql}`, ...values) as [[number]];
    return this.worldWhere(match).length + made;
  }

  add(row: NewRecord<T>): T {
    const time = new Date().toISOString();
    // New records sort after older ones even if the system clock was set back.
    if (time > this.lastAdded) this.lastAdded = time;
    const now = this.lastAdded;
    const added = { _id: newId(), createdAt: now, updatedAt: now, ...row } as T;
    this.mustFitIn(added);
    this.touch(added._id, added, () => {
      if (this.world.has(added._id)) return this.setWorld(added._id, added);
      const text = this.grown(added);
      this.database.run(
        `INSERT INTO ${this.table} (_id, record) VALUES (?, ?) ON CONFLICT (_id) DO UPDATE SET record = excluded.record`,
        added._id,
        text,
      );
      this.noteText(added._id, text);
    });
    return added;
  }

  /** Code that holds the old object still sees the old values. */
  change(id: string, change: Partial<T> | ((row: T) => Partial<T>)): T {
    const isWorld = this.world.has(id);
    const before = isWorld ? undefined : this.text(id);
    const row: T = before === undefined ? this.need(id) : this.read(before);
    const changed = {
      ...row,
      updatedAt: new Date().toISOString(),
      ...(typeof change === 'function' ? change(row) : change),
    };
    this.touch(id, changed, () => {
      if (isWorld) return this.setWorld(id, changed);
      const text = this.grown(changed, before);
      if (before) this.database.onChange(before, text);
      this.database.run(`UPDATE ${this.table} SET record = ? WHERE _id = ?`, text, id);
      this.noteText(id, text);
    });
    return changed;
  }

  remove(id: string): boolean {
    const isWorld = this.world.has(id);
    const found = isWorld ? this.world.get(id) : this.text(id);
    if (!found) return false;
    this.touch(id, undefined, () => {
      if (isWorld) return this.setWorld(id, null);
      this.database.onRemove(found as string);
      this.database.run(`DELETE FROM ${this.table} WHERE _id = ?`, id);
      this.noteText(id);
    });
    return true;
  }

  removeWhere(which: RecordConditions<T> | ((row: T) => boolean)): number {
    const found = typeof which === 'function' ? this.filter(which) : this.where(which);
    this.database.together(() => {
      for (const row of found) this.remove(row._id);
    });
    return found.length;
  }

  /** Resets matching shipped records to their original state. */
  restore(match: RecordConditions<T>) {
    for (const row of this.came.values()) {
      const { _id } = row;
      const before = this.world.get(_id)!;
      if (before === row || !isMatchingRecord(row, match as Record<string, PlainValue>)) continue;
      this.touch(_id, row, () => {
        this.database.run('DELETE FROM world WHERE collection = ? AND _id = ?', this.name, _id);
        this.putWorld(_id, row);
        this.database.orElse(() => this.putWorld(_id, before));
      });
    }
  }

  private touch(id: string, row: T | undefined, write: () => void) {
    const { watcher } = this;
    if (!watcher) return write();
    this.database.together(() => {
      this.database.orElse(() => watcher.undone(id));
      write();
      if (row) watcher.written(row);
      else watcher.removed(id);
    });
  }

  private written(row: T) {
    const record = JSON.stringify(row);
    this.database.onWrite(record);
    return record;
  }

  private mustFitIn({ _userId, uid }: T & { _userId?: string; uid?: string }) {
    if ([_userId, uid].some(id => id && this.database.gone.get(id))) throw notFound('This account');
    if (!clientId() || !_userId || this.most === Number.POSITIVE_INFINITY) return;
    if (this.count({ _userId } as unknown as RecordConditions<T>) < this.most) return;
    throw badRequest(`${this.what} can’t be added. You already have the maximum of ${this.most}.`);
  }

  /** Checks the size limits for a record that is new or replaces another. */
  private grown(row: T, before = '') {
    const writePart = (part: string) => {
      this.database.onWrite(part);
      this.mustGrow(part, '', this.longestApart);
    };
    const record = this.written(this.apart?.taken(row, writePart) ?? row);
    this.mustGrow(record, before);
    return record;
  }

  private mustGrow(record: string, before: string, longest = this.longest) {
    const growth = record.length - before.length;
    // Changes by the server itself, such as saving why a song failed, may exceed the limit for users.
    const max = clientId() ? longest : 2 * MAX_RECORD_BYTES;
    // Short records can't exceed the limit in bytes, so their exact size isn't computed.
    if (growth > 0 && record.length * 3 > max && Buffer.byteLength(record) > max) throw tooLarge(this.what);
    if (growth > 0) this.database.onGrow({ letters: growth, of: this.name, isNew: !before });
  }

  private read(record: unknown): T {
    const row = JSON.parse(record as string);
    return this.apart?.given<T>(row) ?? row;
  }

  /** Deletes shared parts that no record uses any more. They are large, so other work can run in between. */
  async tidy() {
    for await (const key of iterateInSteps(this.apart?.keysOfAll() ?? [])) {
      if (!this.database.isOpen) return;
      this.database.together(() => {
        const part = this.apart!.tidy(key);
        if (part !== undefined) this.database.onRemove(part);
      });
    }
  }

  private setWorld(id: string, row: T | null) {
    const before = this.world.get(id)!;
    const record = row && this.written(row);
    // Shipped records in their original state refer to no uploaded files, so `onChange` isn't called for them.
    if (before && before !== this.came.get(id)) this.database.onChange(JSON.stringify(before), record ?? '');
    this.database.run('INSERT OR REPLACE INTO world VALUES (?, ?, ?)', this.name, id, record);
    this.putWorld(id, row);
    this.database.orElse(() => this.putWorld(id, before));
  }

  private putWorld(id: string, row: T | null) {
    const before = this.world.get(id);
    this.world.set(id, row);
    for (const path of this.worldBy.keys())
      if (row && at(row, path) !== (before && at(before, path))) this.worldBy.delete(path);
  }

  *each(): Generator<T> {
    for (const row of this.world.values()) if (row) yield row;
    // Reads a few records at a time: the test may read the same collection, and all records may not fit into memory.
    let position = 0;
    for (let limit = 2; ; ) {
      const rows = this.database.all(
        `SELECT position, record FROM ${this.table} WHERE position > ? ORDER BY position LIMIT ?`,
        position,
        limit,
      );
      for (const [, record] of rows) yield this.read(record);
      if (rows.length < limit) return;
      position = rows.at(-1)![0] as number;
      limit = readAfter(rows);
    }
  }

  private worldWhere(match: RecordConditions<T>): T[] {
    const wanted = match as Record<string, PlainValue>;
    const [path] = findIndexForQuery(this.indexes, wanted) ?? [];
    const found = path ? this.worldWith(path, wanted[path]) : this.own;
    return found.filter(row => isMatchingRecord(row, wanted));
  }

  private worldWith(path: string, value: PlainValue): T[] {
    let known = this.worldBy.get(path);
    if (!known) {
      known = new Map();
      for (const row of this.own) {
        const ids = known.get(at(row, path));
        if (ids) ids.push(row._id);
        else known.set(at(row, path), [row._id]);
      }
      this.worldBy.set(path, known);
    }
    return (known.get(value) ?? []).flatMap(id => this.world.get(id) ?? []);
  }

  private select(match: RecordConditions<T>, part: RecordRange): T[] {
    return this.pick('record', match, part).map(record => this.read(record));
  }

  private pick(column: '_id' | 'record', match: RecordConditions<T>, part: RecordRange): SqlValue[] {
    const { sql, values } = this.condition(match, part);
    const order = `ORDER BY position ${part.newest ? 'DESC' : 'ASC'} LIMIT ? OFFSET ?`;
    return this.database
      .all(`SELECT ${column} FROM ${this.table} ${sql} ${order}`, ...values, part.limit ?? -1, part.skip ?? 0)
      .map(([value]) => value!);
  }

  private condition(match: RecordConditions<T>, part: RecordRange) {
    return toSqlCondition(this.table, this.indexes, match as Record<string, PlainValue>, part);
  }
}

/**
 * SQL condition: the record contains this text. SQLite uses the partial index only if the text is part of the SQL, not
 * a parameter. So pass only constants, never user input.
 */
const holds = (text: string) => `instr(record, '${text.replaceAll("'", "''")}') > 0`;
