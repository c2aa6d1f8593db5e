import { LRUCache } from 'lru-cache';
import type { Collection } from './collection';
import type { Database } from './database';
import type { Row } from './row';
import { yieldToOtherTasks } from './yieldToOtherTasks';

const SUMMARIES_PER_READ = 200;
/**
 * Maximum total length of the cached texts. The cast of one story can have hundreds of people, and every call about it
 * reads all their summaries.
 */
const MAX_CACHED = 4_000_000;

interface Options<Brief, Listed> {
  /**
   * The part of a summary that public lists need; it stays in memory. Private records have none, because their number
   * isn't limited.
   */
  listed?: (brief: Brief) => Listed | undefined;
  /** Increase this when the format of the summaries changes. */
  version?: number;
}

interface Owned {
  _id: string;
  _userId?: string;
}

/**
 * Stores a short summary of each record for lists and searches, because reading all records in full would block the
 * server. Summaries are in the database; those of public records are also in memory.
 */
export class RecordSummaryIndex<T extends Row, Brief extends Owned, Listed extends Owned = Brief> {
  private readonly briefs = new Map<string, Listed>();
  private readonly touched = new Set<string>();
  /** Deleted records have an entry without a summary, because copies of them still look for the original. */
  private readonly cache = new LRUCache<string, { brief?: Brief }>({ maxSize: MAX_CACHED });
  private readonly table: string;
  private readonly database: Database;
  private readonly listed: (brief: Brief) => Listed | undefined;
  private unread: Iterator<void>;

  constructor(
    private readonly records: Collection<T>,
    private readonly briefOf: (row: T) => Brief | undefined,
    { listed = brief => brief as Owned as Listed, version = 1 }: Options<Brief, Listed> = {},
  ) {
    const { database } = records;
    this.database = database;
    this.listed = listed;
    this.table = `"${records.name} overview"`;
    database.define(
      `CREATE TABLE IF NOT EXISTS ${this.table} (position INTEGER PRIMARY KEY, _id TEXT NOT NULL UNIQUE, owner TEXT, isListed INTEGER, brief TEXT NOT NULL);
       CREATE INDEX IF NOT EXISTS "${records.name} overview by owner" ON ${this.table} (owner);
       CREATE INDEX IF NOT EXISTS "${records.name} overview listed" ON ${this.table} (position) WHERE isListed = 1;
       CREATE TABLE IF NOT EXISTS overviews (name TEXT PRIMARY KEY, version INTEGER NOT NULL);`,
    );
    this.renew(version);
    this.unread = this.read();
    records.watcher = {
      written: row => this.write(row),
      removed: id => this.forget(id),
      undone: id => {
        this.cache.delete(id);
        this.touched.add(id);
      },
    };
  }

  /** Only public records are included. */
  all(): Listed[] {
    this.catchUp();
    return [...this.briefs.values()];
  }

  get(id: string): Listed | undefined {
    this.catchUp();
    return this.briefs.get(id);
  }

  /** Returns the summary of a public or private record, without reading the whole record from the database. */
  glance(id: string): T | Brief | undefined {
    if (this.records.isOwn(id)) return this.records.get(id);
    const known = this.cache.get(id);
    if (known) return known.brief;
    const [found] = this.database.all(`SELECT brief FROM ${this.table} WHERE _id = ?`, id);
    const text = found?.[0] as string | undefined;
    const brief: Brief | undefined = text && JSON.parse(text);
    this.cache.set(id, { brief }, { size: 1 + id.length + (text?.length ?? 0) });
    return brief;
  }

  private catchUp() {
    while (this.readOn());
    for (const id of this.touched) this.readAgain(id);
    this.touched.clear();
  }

  /** All summaries of one user's records, public and private. Other work can run in between. */
  async of(_userId: string): Promise<Brief[]> {
    const own = this.records.own.filter(one => (one as Owned)._userId === _userId);
    const found = own.flatMap(one => this.briefOf(one) ?? []);
    for (const briefs of this.stored('owner = ?', _userId)) {
      found.push(...briefs);
      if (briefs.length === SUMMARIES_PER_READ) await yieldToOtherTasks();
    }
    return found;
  }

  async readAhead() {
    while (this.database.isOpen && this.readOn()) await yieldToOtherTasks();
  }

  private readOn() {
    try {
      return !this.unread.next().done;
    } catch (error) {
      // After an error, start again: a partial list must not be used as the full one.
      this.unread = this.read();
      throw error;
    }
  }

  private *read(): Generator<void> {
    for (const row of this.records.own) this.put(row._id, this.briefOf(row));
    for (const briefs of this.stored('isListed = 1')) {
      for (const brief of briefs) this.put(brief._id, brief);
      yield;
    }
  }

  private *stored(which: string, ...values: string[]): Generator<Brief[]> {
    for (let last = 0, isMore = true; isMore; ) {
      const rows = this.database.all(
        `SELECT position, brief FROM ${this.table} WHERE ${which} AND position > ? ORDER BY position LIMIT ${SUMMARIES_PER_READ}`,
        ...values,
        last,
      );
      isMore = rows.length === SUMMARIES_PER_READ;
      if (isMore) last = rows.at(-1)![0] as number;
      yield rows.map(([, brief]) => JSON.parse(brief as string));
    }
  }

  private write(row: T) {
    this.cache.delete(row._id);
    const brief = this.briefOf(row);
    if (!brief) return this.forget(row._id);
    const isListed = this.put(row._id, brief);
    if (this.records.isOwn(row._id)) return;
    this.database.run(
      `INSERT INTO ${this.table} (_id, owner, isListed, brief) VALUES (?, ?, ?, ?) ON CONFLICT (_id)
       DO UPDATE SET owner = excluded.owner, isListed = excluded.isListed, brief = excluded.brief
       WHERE brief <> excluded.brief`,
      row._id,
      brief._userId ?? null,
      Number(isListed),
      JSON.stringify(brief),
    );
  }

  private put(id: string, brief?: Brief) {
    const listed = brief && this.listed(brief);
    if (listed) this.briefs.set(id, listed);
    else this.briefs.delete(id);
    return listed !== undefined;
  }

  private forget(id: string) {
    this.cache.delete(id);
    this.database.run(`DELETE FROM ${this.table} WHERE _id = ?`, id);
    this.briefs.delete(id);
  }

  private readAgain(id: string) {
    const row = this.records.get(id);
    this.put(id, row && this.briefOf(row));
  }

  /** Rebuilds summaries that were stored in an older format. */
  private renew(version: number) {
    const { name } = this.records;
    const [known] = this.database.all('SELECT version FROM overviews WHERE name = ?', name);
    if (known?.[0] === version) return;
    this.database.together(() => {
      this.database.run(`DELETE FROM ${this.table}`);
      for (const row of this.records.each()) this.write(row);
      this.database.run('INSERT OR REPLACE INTO overviews VALUES (?, ?)', name, version);
    });
    this.briefs.clear();
  }
}
