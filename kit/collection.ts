import { randomBytes } from 'node:crypto';
import { LRUCache } from 'lru-cache';
import { Apart } from './apart';
import type { Database, Value } from './database';
import { ApiError, badRequest, notFound } from './errors';
import { at, conditionOf, cut, fits, indexFor, type Match, member, type Part, type Plain, pathsOf } from './match';
import { clientId } from './requestContext';
import type { Row } from './row';
import { inSteps, yieldToOthers } from './yieldToOthers';

export type New<T extends Row> = Omit<T, '_id' | 'createdAt' | 'updatedAt'> & Partial<Row>;

/** Ids that sort by the second they were made in. */
export const newId = (now = Date.now()) =>
  Math.floor(now / 1000)
    .toString(16)
    .padStart(8, '0') + randomBytes(8).toString('hex');

const tooLarge = (what: string) => new ApiError(413, `${what} has grown too large.`);

/** Whoever keeps something of each record beside it. What they write is kept together with the record, or not at all. */
export interface Watcher<T> {
  written(row: T): void;
  removed(id: string): void;
  /** The last change of this record comes to nothing. */
  undone(id: string): void;
}

/** How many records are read at once, and how many letters of them: any may be large. */
const READ = 20;
const LETTERS = 500_000;
/** So many are read after as many that had these letters. */
const readAfter = (rows: Value[][]) => {
  const letters = rows.reduce((sum, [, record]) => sum + (record as string).length, 1);
  return Math.max(1, Math.min(READ, Math.floor((rows.length * LETTERS) / letters)));
};
/** For how long, where others have their turn in between. */
const STEP_MS = 5;

/** Everybody waits while a record is read and written. The longest story has less than this in its summaries. */
const LONGEST = 4 * 1024 * 1024;
/** As much of several as one answer may hold. */
const TOGETHER = 1_000_000;

/** A long text takes the database longer to hand over than to read, and whoever saves one needs it several times. */
const LONG = 50_000;
const MAX_CACHED = 16_000_000;

/**
 * Records of one family. Those that people make lie in the database and are read when they are asked for; those that
 * came with the server stay in memory, and the database keeps what people changed of them.
 */
export class Collection<T extends Row> {
  /** The server's own records as they are now; null for one that was removed. */
  private readonly world = new Map<string, T | null>();
  /** And as they came. */
  private readonly came = new Map<string, T>();
  /** The ids of those by the first member of an index and its value: there may be thousands of them. */
  private readonly worldBy = new Map<string, Map<unknown, string[]>>();
  private readonly table: string;
  private lastAdded = '';
  private readonly apart?: Apart;
  /** The long ones that were used last, as they lie in the database. */
  private readonly texts = new LRUCache<string, string>({
    maxSize: MAX_CACHED,
    sizeCalculation: ({ length }) => length,
  });
  /** Keeps something of each record beside it. */
  watcher?: Watcher<T>;
  /** So many of them somebody may have. */
  most = Number.POSITIVE_INFINITY;
  /** Bytes of one that people make grow. */
  longest = LONGEST;
  /** And of the part that many have in common. */
  longestApart = LONGEST;

  constructor(
    readonly database: Database,
    readonly name: string,
    private readonly what = 'This',
    /** Members by which `where` finds records without reading the others. Of several it goes by the first: name those first that few records share. */
    readonly indexes: readonly string[] = [],
    /** Where a large part belongs that many of these records have in common. */
    apart?: readonly [string, string],
    /** A text that few records hold: `gently` finds those with the first index, and reads no others. */
    private readonly rare?: string,
  ) {
    this.table = `"${name}"`;
    database.define(
      `CREATE TABLE IF NOT EXISTS ${this.table} (position INTEGER PRIMARY KEY, _id TEXT NOT NULL UNIQUE, record TEXT NOT NULL);
       CREATE TABLE IF NOT EXISTS world (collection TEXT, _id TEXT, record TEXT, PRIMARY KEY (collection, _id));`,
    );
    if (apart) {
      this.apart = new Apart(database, name, apart, key => this.count({ apart: key } as unknown as Match<T>) > 0);
    }
    for (const path of apart ? [...indexes, 'apart'] : indexes) {
      database.define(
        `CREATE INDEX IF NOT EXISTS "${name} by ${path}" ON ${this.table} (${pathsOf(path).map(member)})`,
      );
    }
    if (rare) {
      database.define(
        `CREATE INDEX IF NOT EXISTS "${name} that are rare" ON ${this.table} (${member(indexes[0]!)}) WHERE ${holds(rare)}`,
      );
    }
  }

  /**
   * Brings in the records that come with the server, such as the sample world. The disk keeps only what people changed
   * of them, so a newer server shows its newer records.
   */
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

  /** The records that came with the server, as they are now. */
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

  /** The record as it lies in the database. */
  private text(id: string) {
    const known = this.texts.get(id);
    if (known !== undefined) return known;
    const [found] = this.database.all(`SELECT record FROM ${this.table} WHERE _id = ?`, id);
    const text = found?.[0] as string | undefined;
    if (text !== undefined && text.length > LONG) this.texts.set(id, text);
    return text;
  }

  /** What a record says from now on, unless the transaction comes to nothing. */
  private noteText(id: string, text?: string) {
    if (text !== undefined && text.length > LONG) this.texts.set(id, text);
    else this.texts.delete(id);
    this.database.orElse(() => this.texts.delete(id));
  }

  /** Refuses copies of these records within one that may have so many bytes before any is read, if that could never be kept. */
  mustFit(ids: readonly string[], into = this.what, max = this.longest) {
    if (this.sumOf(ids) > max) throw tooLarge(into);
  }

  /** Whether these records are together no larger than one may be. */
  areLight(ids: readonly string[]) {
    return this.sumOf(ids) <= TOGETHER;
  }

  /** What these weigh together, in bytes: their texts are not read for that. Those in memory weigh nothing. */
  sumOf(ids: readonly string[]) {
    const [[sum]] = this.database.all(
      `SELECT total(octet_length(record)) FROM ${this.table} WHERE _id IN (SELECT value FROM json_each(?))`,
      JSON.stringify(ids),
    ) as [[number]];
    return sum;
  }

  /** How many bytes the records take that people have made, and whose members are these. Their texts are not read for that. */
  weight(match: Match<T>): number {
    const { sql, values } = this.condition(match, {});
    const [[bytes]] = this.database.all(`SELECT total(octet_length(record)) FROM ${this.table} ${sql}`, ...values) as [
      [number],
    ];
    return bytes;
  }

  /** The record, or the answer that there is none. */
  need(id: string | null | undefined): T {
    const row = this.get(id);
    if (!row) throw notFound(this.what);
    return row;
  }

  all(): T[] {
    return [...this.each()];
  }

  /** The first record that passes the test. Reads one after the other: what an index knows is found by `where`. */
  find(test: (row: T) => boolean): T | undefined {
    for (const row of this.each()) if (test(row)) return row;
    return undefined;
  }

  filter(test: (row: T) => boolean): T[] {
    const found: T[] = [];
    for (const row of this.each()) if (test(row)) found.push(row);
    return found;
  }

  /** The records whose members are these. */
  where(match: Match<T>, part: Part = {}): T[] {
    if (!this.world.size) return this.select(match, part);
    const { before, holding, newest, skip = 0, limit } = part;
    if (before || holding) return cut([...this.worldWhere(match), ...this.select(match, {})], part);
    // What people have made comes after the server's own. Somebody's records may be many and large: no more are read than asked for.
    const end = limit === undefined ? undefined : skip + limit;
    const [own, made] = [this.worldWhere(match), this.select(match, { newest, limit: end })];
    return (newest ? [...made, ...own.reverse()] : [...own, ...made]).slice(skip, end);
  }

  /** The same where they may be very many: one after the other, and others have their turn in between. */
  async *gently(match: Match<T>, { before, holding = '' }: Pick<Part, 'before' | 'holding'> = {}): AsyncGenerator<T> {
    if (!before) yield* this.worldWhere(match).filter(row => !holding || JSON.stringify(row).includes(holding));
    const { sql, values } = this.condition(match, { before });
    const rare = holding && holding === this.rare ? `AND ${holds(holding)}` : '';
    let position = 0;
    let end = performance.now() + STEP_MS;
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
        await yieldToOthers();
        end = performance.now() + STEP_MS;
      }
      if (rows.length < limit) return;
      position = rows.at(-1)![0] as number;
      limit = readAfter(rows);
    }
  }

  /** All of them, or those that pass the test, read the same way. */
  async gather(match: Match<T>, test: (row: T) => boolean = () => true): Promise<T[]> {
    const found: T[] = [];
    for await (const row of this.gently(match)) if (test(row)) found.push(row);
    return found;
  }

  /** The ids of what people have made, where the records may be too many or too large to have all of them at once. */
  ids(match: Match<T>, part: Part = {}): string[] {
    return this.pick('_id', match, part) as string[];
  }

  /** The records in which a member is any of these, however many: one index finds them all together. */
  whereAny(path: string & keyof T, values: readonly string[], limit = -1): T[] {
    const known = this.world.size ? [...new Set(values)].flatMap(value => this.worldWith(path, value)) : [];
    const made = this.database.all(
      `SELECT record FROM ${this.table} WHERE (${member(path)}) IN (SELECT value FROM json_each(?)) LIMIT ?`,
      JSON.stringify(values),
      limit,
    );
    return [...known, ...made.map(([record]) => this.read(record))];
  }

  /** The first of them. */
  one(match: Match<T>): T | undefined {
    return this.where(match, { limit: 1 })[0];
  }

  count(match: Match<T>, part: Pick<Part, 'before' | 'holding'> = {}): number {
    if (this.world.size && (part.before || part.holding)) return this.where(match, part).length;
    const { sql, values } = this.condition(match, part);
    const [[made]] = this.database.all(`SELECT count(*) FROM ${this.table} ${sql}`, ...values) as [[number]];
    return this.worldWhere(match).length + made;
  }

  add(row: New<T>): T {
    const time = new Date().toISOString();
    // A clock that was set back puts no new record before the older ones.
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

  /** Replaces the record by a copy with the given members changed; whoever holds the old one keeps it as it was. */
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

  removeWhere(which: Match<T> | ((row: T) => boolean)): number {
    const found = typeof which === 'function' ? this.filter(which) : this.where(which);
    this.database.together(() => {
      for (const row of found) this.remove(row._id);
    });
    return found.length;
  }

  /** Undoes whatever people have done to those of the server's own records that came like this. */
  restore(match: Match<T>) {
    for (const row of this.came.values()) {
      const { _id } = row;
      const before = this.world.get(_id)!;
      if (before === row || !fits(row, match as Record<string, Plain>)) continue;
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
    if (this.count({ _userId } as unknown as Match<T>) < this.most) return;
    throw badRequest(`${this.what} is one too many: ${this.most} are the most that one person can have.`);
  }

  /** The same for a record that takes the place of another, or of none: there is an end to what people can add. */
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
    // What the server notes by itself must find room: why a story was refused, and that a song has failed.
    const max = clientId() ? longest : 2 * LONGEST;
    // Most are so short that nobody has to weigh them.
    if (growth > 0 && record.length * 3 > max && Buffer.byteLength(record) > max) throw tooLarge(this.what);
    if (growth > 0) this.database.onGrow({ letters: growth, of: this.name, isNew: !before });
  }

  private read(record: unknown): T {
    const row = JSON.parse(record as string);
    return this.apart?.given<T>(row) ?? row;
  }

  /** Lets go of what records had in common that are gone. Each is long: others have their turn in between. */
  async tidy() {
    for await (const key of inSteps(this.apart?.keysOfAll() ?? [])) {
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
    // As it came it shows nothing that anybody has uploaded.
    if (before && before !== this.came.get(id)) this.database.onChange(JSON.stringify(before), record ?? '');
    this.database.run('INSERT OR REPLACE INTO world VALUES (?, ?, ?)', this.name, id, record);
    this.putWorld(id, row);
    this.database.orElse(() => this.putWorld(id, before));
  }

  private putWorld(id: string, row: T | null) {
    const before = this.world.get(id);
    this.world.set(id, row);
    // Most changes are of what nobody looks for.
    for (const path of this.worldBy.keys())
      if (row && at(row, path) !== (before && at(before, path))) this.worldBy.delete(path);
  }

  /** All records, one after the other. */
  *each(): Generator<T> {
    for (const row of this.world.values()) if (row) yield row;
    // A few at a time: the test may read the same records itself, and they need not all fit into memory.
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

  private worldWhere(match: Match<T>): T[] {
    const wanted = match as Record<string, Plain>;
    const [path] = indexFor(this.indexes, wanted) ?? [];
    const found = path ? this.worldWith(path, wanted[path]) : this.own;
    return found.filter(row => fits(row, wanted));
  }

  private worldWith(path: string, value: Plain): T[] {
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

  private select(match: Match<T>, part: Part): T[] {
    return this.pick('record', match, part).map(record => this.read(record));
  }

  private pick(column: '_id' | 'record', match: Match<T>, part: Part): Value[] {
    const { sql, values } = this.condition(match, part);
    const order = `ORDER BY position ${part.newest ? 'DESC' : 'ASC'} LIMIT ? OFFSET ?`;
    return this.database
      .all(`SELECT ${column} FROM ${this.table} ${sql} ${order}`, ...values, part.limit ?? -1, part.skip ?? 0)
      .map(([value]) => value!);
  }

  private condition(match: Match<T>, part: Part) {
    return conditionOf(this.table, this.indexes, match as Record<string, Plain>, part);
  }
}

/** That a text of the code's own stands somewhere in a record: an index is used only where it is written out. */
const holds = (text: string) => `instr(record, '${text.replaceAll("'", "''")}') > 0`;
