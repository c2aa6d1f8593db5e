import { randomBytes } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { open, rename } from 'node:fs/promises';
import { dirname } from 'node:path';
import { notFound } from './errors';

export interface Row {
  _id: string;
  createdAt?: string;
  updatedAt?: string;
}

/** Stands in the file for a record of the server's own that was removed. */
interface Removed extends Row {
  removed: true;
}

type New<T extends Row> = Omit<T, '_id' | 'createdAt' | 'updatedAt'> & Partial<Row>;

/** Ids that sort by the second they were made in. */
export const newId = (now = Date.now()) =>
  Math.floor(now / 1000)
    .toString(16)
    .padStart(8, '0') + randomBytes(8).toString('hex');

/**
 * Records kept in memory and, a moment after a change, on disk. The file is written anew beside the old one and then
 * takes its place, so whoever kills the process finds the state before or after the write, never half of one.
 */
export class Collection<T extends Row> {
  private readonly rows = new Map<string, T>();
  /** The records that came with the server, as they came. */
  private readonly own = new Map<string, T>();
  private readonly removed = new Set<string>();
  private timer: NodeJS.Timeout | undefined;
  private writing: Promise<void> = Promise.resolve();
  private changed = false;

  constructor(
    private readonly file: string | null,
    private readonly what = 'This',
    private readonly wait = 200,
  ) {
    if (file && existsSync(file)) {
      for (const row of JSON.parse(readFileSync(file, 'utf8')) as (T | Removed)[]) {
        if ('removed' in row && row.removed === true) this.removed.add(row._id);
        else this.rows.set(row._id, row as T);
      }
    }
  }

  /**
   * Brings in the records that come with the server, such as the sample world. The disk keeps only what people changed
   * of them, so a newer server shows its newer records.
   */
  begin(rows: T[]) {
    for (const row of rows) {
      this.own.set(row._id, row);
      if (!this.rows.has(row._id) && !this.removed.has(row._id)) this.rows.set(row._id, row);
    }
  }

  get size() {
    return this.rows.size;
  }

  get(id: string | null | undefined): T | undefined {
    return id ? this.rows.get(id) : undefined;
  }

  /** The record, or the answer that there is none. */
  need(id: string | null | undefined): T {
    const row = this.get(id);
    if (!row) throw notFound(this.what);
    return row;
  }

  all(): T[] {
    return [...this.rows.values()];
  }

  find(test: (row: T) => boolean): T | undefined {
    for (const row of this.rows.values()) if (test(row)) return row;
    return undefined;
  }

  filter(test: (row: T) => boolean): T[] {
    const found: T[] = [];
    for (const row of this.rows.values()) if (test(row)) found.push(row);
    return found;
  }

  add(row: New<T>): T {
    const now = new Date().toISOString();
    const added = { _id: newId(), createdAt: now, updatedAt: now, ...row } as T;
    this.rows.set(added._id, added);
    this.removed.delete(added._id);
    this.save();
    return added;
  }

  /** Replaces the record by a copy with the given members changed; whoever holds the old one keeps it as it was. */
  change(id: string, change: Partial<T> | ((row: T) => Partial<T>)): T {
    const row = this.need(id);
    const changed = {
      ...row,
      updatedAt: new Date().toISOString(),
      ...(typeof change === 'function' ? change(row) : change),
    };
    this.rows.set(id, changed);
    this.save();
    return changed;
  }

  remove(id: string): boolean {
    const found = this.rows.delete(id);
    if (found && this.own.has(id)) this.removed.add(id);
    if (found) this.save();
    return found;
  }

  removeWhere(test: (row: T) => boolean): number {
    const found = this.filter(test);
    for (const row of found) this.remove(row._id);
    return found.length;
  }

  /** Settles when everything changed so far is on disk. */
  async flush(): Promise<void> {
    clearTimeout(this.timer);
    this.timer = undefined;
    this.writing = this.writing.catch(() => {}).then(() => this.write());
    await this.writing;
  }

  private changes(): (T | Removed)[] {
    const removed = [...this.removed].map(_id => ({ _id, removed: true }) as const);
    return [...this.filter(row => this.own.get(row._id) !== row), ...removed];
  }

  private save() {
    this.changed = true;
    if (!this.file || this.timer) return;
    this.timer = setTimeout(() => {
      this.flush().catch(error => console.error(`Could not write ${this.file}:`, error));
    }, this.wait);
  }

  private async write() {
    if (!this.file || !this.changed) return;
    this.changed = false;
    try {
      mkdirSync(dirname(this.file), { recursive: true, mode: 0o700 });
      const fresh = `${this.file}.new`;
      const handle = await open(fresh, 'w', 0o600);
      try {
        await handle.writeFile(JSON.stringify(this.changes()));
        await handle.sync();
      } finally {
        await handle.close();
      }
      await rename(fresh, this.file);
    } catch (error) {
      this.changed = true;
      throw error;
    }
  }
}
