import { closeSync, fdatasync, mkdirSync, openSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import Libsql from 'libsql';
import { LRUCache } from 'lru-cache';

export type Value = string | number | null;

const FILE = 'records.db';
const TIMEOUT_MS = 5000;
const PART = 20;
/** Of the file, in KiB, kept in memory: a large record that has no room there is written several times over. */
const CACHE = 64 * 1024;

export interface Growth {
  letters: number;
  /** The name of the collection. */
  of: string;
  isNew: boolean;
}

/** The one connection below all collections. Without a folder the records live in memory only. */
export class Database {
  private readonly connection: Libsql.Database;
  private readonly statements = new Map<string, Libsql.Statement<[Value[]]>>();
  /** What restores the memory when the transaction comes to nothing. */
  private readonly undo: (() => void)[] = [];
  private readonly next: (() => void)[] = [];
  /** Where changes lie until they come into the file itself, and how many of them the disk has for certain. */
  private readonly journal: string | undefined;
  private handle: number | undefined;
  private changes = 0;
  private certain = 0;
  private syncing: Promise<void> | undefined;

  /**
   * The ids of those who have left: what is still being made for them would stay for ever. Nothing takes longer than this
   * is remembered.
   */
  readonly gone = new LRUCache<string, true>({ max: 10_000, ttl: 3600_000 });

  /** Told of every record that is written or removed, as the text that is kept. */
  onWrite: (record: string) => void = () => {};
  onRemove: (record: string) => void = () => {};
  /** Told of every record that takes the place of an older one, as both are kept. */
  onChange: (before: string, after: string) => void = () => {};
  /** Told by how much the records will grow: it may refuse. */
  onGrow: (growth: Growth) => void = () => {};

  constructor(folder: string | null) {
    const file = folder ? fileIn(folder) : ':memory:';
    try {
      this.connection = new Libsql(file, { timeout: TIMEOUT_MS });
      this.connection.exec('PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL');
      this.connection.exec(`PRAGMA cache_size = -${CACHE}`);
      if (folder) this.journal = `${file}-wal`;
    } catch (error) {
      throw inWords(error, file);
    }
  }

  /** Whether the records were made by this server; a fresh file says 0. */
  get version() {
    return this.all('PRAGMA user_version')[0]![0] as number;
  }
  set version(version: number) {
    this.define(`PRAGMA user_version = ${version}`);
  }

  get isOpen() {
    return this.connection.open;
  }

  /** How many bytes of the file hold nothing any more, and are used again before it grows. */
  get spare() {
    const [[pages]] = this.all('PRAGMA freelist_count') as [[number]];
    const [[size]] = this.all('PRAGMA page_size') as [[number]];
    return pages * size;
  }

  /** The library ends the process when a closed connection is asked this. */
  private get isInTransaction() {
    return this.isOpen && this.connection.inTransaction;
  }

  define(sql: string) {
    this.connection.exec(sql);
  }

  run(sql: string, ...values: Value[]): number {
    this.changes += 1;
    return this.statement(sql).run(values).changes;
  }

  /** Begins and ends transactions. */
  private turn(sql: string) {
    this.statement(sql).run([]);
  }

  /** A number that grows with every change. */
  get age() {
    return this.changes;
  }

  /**
   * Waits until the disk has all that was changed so far, whatever ends the machine. Nobody else waits for it, and those who
   * do wait together.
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
      // All of it comes into the file when that is closed.
      if (this.isOpen) throw error;
    });
    this.certain = changes;
  }

  all(sql: string, ...values: Value[]): Value[][] {
    return this.statement(sql).all(values) as Value[][];
  }

  /**
   * Everything that the work changes is kept, or nothing. It has to be done when it returns: what follows an `await` is
   * no part of it. Within another such work it becomes a part of that one, and still undoes its own when it fails.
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
      // A full disk has ended the transaction by itself.
      if (this.isInTransaction) {
        this.turn(isOuter ? 'ROLLBACK' : 'ROLLBACK TO inner');
        if (!isOuter) this.turn('RELEASE inner');
      }
      this.next.length = untold;
      for (const restore of this.undo.splice(undone).reverse()) restore();
      throw error;
    }
  }

  /** The texts of all records outside these collections in which this stands, of so few at a time that nobody waits for long between two. */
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

  /** Tells others of a change once it is kept: now, or when the transaction is done. */
  afterwards(tell: () => void) {
    if (this.isInTransaction) this.next.push(tell);
    else tell();
  }

  /** How to restore what was changed in memory, should the transaction fail. */
  orElse(restore: () => void) {
    if (this.isInTransaction) this.undo.push(restore);
  }

  close() {
    if (this.handle !== undefined) closeSync(this.handle);
    // The library lets go of the file only when its statements have been cleared away, whenever that is.
    this.connection.exec('PRAGMA journal_mode = DELETE; PRAGMA locking_mode = NORMAL; SELECT * FROM sqlite_schema');
    this.statements.clear();
    this.connection.close();
  }

  private statement(sql: string) {
    // Its old statements would go on writing to a file that may be somebody else's by now.
    if (!this.isOpen) throw new Error('The records are closed.');
    const known = this.statements.get(sql);
    if (known) return known;
    const statement = this.connection.prepare(sql) as Libsql.Statement<[Value[]]>;
    this.statements.set(sql, /^(SELECT|PRAGMA)/.test(sql) ? statement.raw() : statement);
    return statement;
  }
}

/** Only this user of the machine can read it; what the library puts beside it takes after it. */
function fileIn(folder: string) {
  mkdirSync(folder, { recursive: true, mode: 0o700 });
  const file = join(folder, FILE);
  closeSync(openSync(file, 'a', 0o600));
  return file;
}

function inWords(error: unknown, file: string) {
  const { code } = error as { code?: string };
  if (code === 'SQLITE_BUSY') return new Error(`Another server is using ${file}: stop it, or choose another DATA_DIR.`);
  if (code !== 'SQLITE_NOTADB' && code !== 'SQLITE_CORRUPT') return error;
  return new Error(`${file} is damaged and was left as it is: put a copy of it back, or move it away to begin anew.`);
}
