import { createHash } from 'node:crypto';
import { LRUCache } from 'lru-cache';
import type { Database } from './database';

const MAX_CACHED_LENGTH = 32_000_000;

/**
 * Stores large parts that many records share, such as a story that all its players use, once in a separate table. A
 * part is stored under the hash of its content and is read only when it is accessed.
 */
export class SharedRecordPartStore {
  private readonly table: string;
  private readonly cache = new LRUCache<string, object>({ maxSize: MAX_CACHED_LENGTH });
  private readonly keys = new WeakMap<object, string>();
  private readonly unread = new WeakMap<object, string>();

  constructor(
    private readonly database: Database,
    name: string,
    /** Path of the shared part in a record: the outer and the inner member. */
    private readonly place: readonly [string, string],
    private readonly isUsed: (key: string) => boolean,
  ) {
    this.table = `"${name} apart"`;
    database.define(`CREATE TABLE IF NOT EXISTS ${this.table} (key TEXT PRIMARY KEY, record TEXT NOT NULL)`);
  }

  /**
   * Returns the record as it is stored: the shared part is replaced by its key. `write` is called with the part if it
   * is new.
   */
  taken<T extends object>(row: T, write: (record: string) => void): T & { apart?: string } {
    const [outer, inner] = this.place;
    const holder = row[outer as keyof T] as Record<string, object> | undefined;
    if (!holder || !(inner in holder)) return row;
    const unread = this.unread.get(holder);
    const apart = unread && this.has(unread) ? unread : holder[inner] && this.keep(holder[inner], write);
    if (!apart) return row;
    const rest = Object.keys(holder).filter(name => name !== inner);
    return { ...row, [outer]: Object.fromEntries(rest.map(name => [name, holder[name]])), apart };
  }

  /** Restores the full record; the shared part is read from the database at the first access. */
  given<T extends object>({ apart: key, ...row }: T & { apart?: string }): T {
    if (key === undefined) return row as T;
    const [outer, inner] = this.place;
    const holder = row[outer as keyof typeof row] as object;
    Object.defineProperty(holder, inner, { get: () => this.get(key), enumerable: true, configurable: true });
    this.unread.set(holder, key);
    return row as T;
  }

  keysOfAll(): string[] {
    return this.database.all(`SELECT key FROM ${this.table}`).map(([key]) => key as string);
  }

  /**
   * Deletes a part that no record uses, and returns its text. Call it some time after the record was deleted, because
   * running code may still add that record again.
   */
  tidy(key: string): string | undefined {
    if (this.isUsed(key)) return undefined;
    const text = this.text(key);
    this.database.run(`DELETE FROM ${this.table} WHERE key = ?`, key);
    return text;
  }

  private keep(part: object, write: (record: string) => void): string {
    const known = this.keys.get(part);
    if (known && this.has(known)) return known;
    const record = JSON.stringify(part);
    const key = createHash('sha256').update(record).digest('base64url');
    if (!this.has(key)) {
      write(record);
      this.database.run(`INSERT INTO ${this.table} VALUES (?, ?)`, key, record);
    }
    // Remembers the key, so that the same object isn't serialized again when it is saved next time.
    this.keys.set(frozen(part), key);
    return key;
  }

  private has(key: string) {
    return this.database.all(`SELECT 1 FROM ${this.table} WHERE key = ?`, key).length > 0;
  }

  private text(key: string) {
    return this.database.all(`SELECT record FROM ${this.table} WHERE key = ?`, key)[0]?.[0] as string | undefined;
  }

  private get(key: string): object {
    const known = this.cache.get(key);
    if (known) return known;
    const text = this.text(key);
    if (text === undefined) throw new Error('A part of this record is not there any more.');
    // Several records share this object, so it must not be changed.
    const part = frozen(JSON.parse(text));
    this.keys.set(part, key);
    this.cache.set(key, part, { size: text.length });
    return part;
  }
}

function frozen<T extends object>(value: T): T {
  for (const one of Object.values(value)) if (typeof one === 'object' && one) frozen(one);
  return Object.freeze(value);
}
