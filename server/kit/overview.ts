import { setImmediate as pause } from 'node:timers/promises';
import type { Collection, Row } from './collection';

/** So many records are read without a pause. */
const AT_ONCE = 20;

/**
 * What lists look at of the records of a collection, kept in memory: to read all records whole takes the longer the
 * more people write, and everybody waits. A record without a brief is in no list, and takes no room.
 */
export class Overview<T extends Row, Brief> {
  private readonly briefs = new Map<string, Brief>();
  /** Records that have to be read again. */
  private readonly touched = new Set<string>();
  private unread: Iterator<T>;
  private isRead = false;

  constructor(
    private readonly records: Collection<T>,
    private readonly briefOf: (row: T) => Brief | undefined,
  ) {
    this.unread = records.each();
    // Who writes a record has it at hand: read when the next list asks, a hundred large ones would stop everybody.
    records.onTouch = (id, row) => {
      // What has not been read yet comes in its turn.
      const isAtHand = row && (this.isRead || this.briefs.has(id));
      if (isAtHand) this.keep(id, briefOf(row));
      this.touched[isAtHand ? 'delete' : 'add'](id);
    };
  }

  all(): Brief[] {
    this.catchUp();
    return [...this.briefs.values()];
  }

  get(id: string): Brief | undefined {
    this.catchUp();
    return this.briefs.get(id);
  }

  private catchUp() {
    while (this.readOne());
    for (const id of this.touched) this.readAgain(id);
    this.touched.clear();
  }

  /** Reads them between the calls, so that the first list need not wait for all of them. Ends with the records. */
  async readAhead(isOpen: () => boolean) {
    for (let count = 1; isOpen() && this.readOne(); count++) if (count % AT_ONCE === 0) await pause();
  }

  private readOne() {
    try {
      const { value, done } = this.unread.next();
      if (!done) this.keep(value._id, this.briefOf(value));
      this.isRead = done === true;
      return !done;
    } catch (error) {
      // What is left must not pass for nothing.
      this.unread = this.records.each();
      this.isRead = false;
      throw error;
    }
  }

  private readAgain(id: string) {
    const row = this.records.get(id);
    this.keep(id, row && this.briefOf(row));
  }

  private keep(id: string, brief: Brief | undefined) {
    if (brief === undefined) this.briefs.delete(id);
    else this.briefs.set(id, brief);
  }
}
