import { closeSync, fdatasync, mkdirSync, openSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import Libsql from 'libsql';
import { LRUCache } from 'lru-cache';

export type SqlValue = string | number | null;

const FILE = 'records.db';
const TIMEOUT_MS = 5000;
const PART = 20;
/** A large record that doesn't fit is written several times. */
const PAGE_CACHE_KIB = 64 * 1024;

export interface DatabaseGrowthEvent {
  letters: number;
  of: string;
  isNew: boolean;
}

/** Without a folder, records are kept in memory only. */
export class Database {
  private readonly connection: Libsql.Database;
  private readonly statements = new Map<string, Libsql.Statement<[SqlValue[]]>>();
  private readonly undo: (() => void)[] = [];
  private readonly next: (() => void)[] = [];
  /** Path of the write-ahead log, which has the latest changes until they are copied into the database file. */
  private readonly journal: string | undefined;
  private handle: number | undefined;
  private changes = 0;
  private certain = 0;
  private syncing: Promise<void> | undefined;

  /**
   * Ids of deleted users, so that results which are still being generated for them are not saved. No job takes longer
   * than this cache remembers.
   */
  readonly gone = new LRUCache<string, true>({ max: 10_000, ttl: 3600_000 });

  onWrite: (record: string) => void = () => {};
  onRemove: (record: string) => void = () => {};
  onChange: (before: string, after: string) => void = () => {};
  /** Called before records grow; it may throw to reject the change. */
  onGrow: (growth: DatabaseGrowthEvent) => void = () => {};

  constructor(folder: string | null) {
    const file = folder ? fileIn(folder) : ':memory:';
    try {
      this.connection = new Libsql(file, { timeout: TIMEOUT_MS });
      this.connection.exec('PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL');
      this.connection.exec(`PRAGMA cache_size = -${PAGE_CACHE_KIB}`);
      if (folder) this.journal = `${file}-wal`;
    } catch (error) {
      throw inWords(error, file);
    }
  }

  /** Format version of the stored records, used by migrations; 0 for a new file. */
  get version() {
    return this.all('PRAGMA user_version')[0]![0] as number;
  }
  set version(version: number) {
    this.define(`PRAGMA user_version = ${version}`);
  }

  get isOpen() {
    return this.connection.open;
  }

  /** Free bytes in the database file, which are reused before the file grows. */
  get spare() {
    const [[pages]] = this.all('PRAGMA freelist_count') as [[number]];
    const [[size]] = this.all('PRAGMA page_size') as [[number]];
    return pages * size;
  }

  /** Checks `isOpen` first, because SQLite crashes the process if a closed connection is asked for its state. */
  private get isInTransaction() {
    return this.isOpen && this.connection.inTransaction;
  }

  define(sql: string) {
    this.connection.exec(sql);
  }

  run(sql: string, ...values: SqlValue[]): number {
    this.changes += 1;
    return this.statement(sql).run(values).changes;
  }

  private turn(sql: string) {
    this.statement(sql).run([]);
  }

  /** A number that grows with every change. */
  get age() {
    return this.changes;
  }

  /**
   * Waits until all changes so far are safely on disk, even if the machine loses power. Concurrent callers share one
   * write.
   */
  async settled() {
    const { changes } = this;
    while (this.journal && this.isOpen && this.certain < changes) {
      this.handle ??= openSync(this.journal, 'r+');
      this.syncing ??= this.sync(this.handle).finally(() => {
        this.syncing = undefined;
      });
      await this.syncing;
    }
  }

  private async sync(handle: number) {
    const { changes } = this;
    await promisify(fdatasync)(handle).catch(error => {
      // If the database was closed meanwhile, the error doesn't matter: closing it writes all changes into the file.
      if (this.isOpen) throw error;
    });
    this.certain = changes;
  }

  all(sql: string, ...values: SqlValue[]): SqlValue[][] {
    return this.statement(sql).all(values) as SqlValue[][];
  }

  /**
   * Runs the work in a transaction: all changes are saved, or none. The work must be synchronous; changes after an
   * `await` are not included. A nested call joins the outer transaction but can be rolled back on its own.
   */
  together<T>(work: () => T): T {
    const isOuter = !this.isInTransaction;
    const undone = this.undo.length;
    const untold = this.next.length;
    this.turn(isOuter ? 'BEGIN' : 'SAVEPOINT inner');
    try {
      const result = work();
      this.turn(isOuter ? 'COMMIT' : 'RELEASE inner');
      if (!isOuter) return result;
      this.undo.length = 0;
      for (const tell of this.next.splice(0)) tell();
      return result;
    } catch (error) {
      // When the disk is full, SQLite has already rolled back the transaction.
      if (this.isInTransaction) {
        this.turn(isOuter ? 'ROLLBACK' : 'ROLLBACK TO inner');
        if (!isOuter) this.turn('RELEASE inner');
      }
      this.next.length = untold;
      for (const restore of this.undo.splice(undone).reverse()) restore();
      throw error;
    }
  }

  /**
   * Texts of all records outside the given collections that contain this text, in small portions, so that other work
   * can run in between.
   */
  *inParts(except: readonly string[], holding: string): Generator<string[]> {
    const tables = this.all(
      "SELECT s.name FROM sqlite_schema s JOIN pragma_table_info(s.name) c WHERE s.type = 'table' AND c.name = 'record'",
    );
    for (const [table] of tables) {
      if (except.includes(table as string)) continue;
      const [[last]] = this.all(`SELECT max(rowid) FROM "${table}"`) as [[number | null]];
      for (let from = 0; from < (last ?? 0); from += PART) {
        const rows = this.all(
          `SELECT record FROM "${table}" WHERE rowid > ? AND rowid <= ? AND instr(record, ?) > 0`,
          from,
          from + PART,
          holding,
        );
        yield rows.map(([record]) => record as string);
      }
    }
  }

  /** Calls `tell` when the change is saved: now, or after the current transaction. */
  afterwards(tell: () => void) {
    if (this.isInTransaction) this.next.push(tell);
    else tell();
  }

  /** Registers how to restore a change in memory if the transaction fails. */
  orElse(restore: () => void) {
    if (this.isInTransaction) this.undo.push(restore);
  }

  close() {
    if (this.handle !== undefined) closeSync(this.handle);
    // Unlocks the file now. SQLite would release it only after its statements are garbage-collected, which can be much
    // later.
    this.connection.exec('PRAGMA journal_mode = DELETE; PRAGMA locking_mode = NORMAL; SELECT * FROM sqlite_schema');
    this.statements.clear();
    this.connection.close();
  }

  private statement(sql: string) {
    // Rejects work after the database was closed: old statements would still write to the file, which another process
    // may use by now.
    if (!this.isOpen) throw new Error('The records are closed.');
    const known = this.statements.get(sql);
    if (known) return known;
    const statement = this.connection.prepare(sql) as Libsql.Statement<[SqlValue[]]>;
    this.statements.set(sql, /^(SELECT|PRAGMA)/.test(sql) ? statement.raw() : statement);
    return statement;
  }
}

/** Only the current system user can read the file. Files that SQLite adds get the same permissions. */
function fileIn(folder: string) {
  mkdirSync(folder, { recursive: true, mode: 0o700 });
  const file = join(folder, FILE);
  closeSync(openSync(file, 'a', 0o600));
  return file;
}

function inWords(error: unknown, file: string) {
  const { code } = error as { code?: string };
  if (code === 'SQLITE_BUSY')
    return new Error(`Another server is using ${file}. Stop that server, or set DATA_DIR to a different folder.`);
  if (code !== 'SQLITE_NOTADB' && code !== 'SQLITE_CORRUPT') return error;
  return new Error(
    `${file} is damaged and was not changed. Restore it from a backup, or move it away to start without it.`,
  );
}
