import type { Collection, Row } from './collection';

/**
 * What lists look at of every record of a collection, kept in memory: to read all records whole takes the longer the
 * more people write, and everybody waits.
 */
export class Overview<T extends Row, Brief> {
  private readonly briefs = new Map<string, Brief>();
  private readonly touched = new Set<string>();
  private isRead = false;

  constructor(
    private readonly records: Collection<T>,
    private readonly briefOf: (row: T) => Brief,
  ) {
    records.onTouch = id => this.touched.add(id);
  }

  all(): Brief[] {
    if (!this.isRead) for (const row of this.records.each()) this.briefs.set(row._id, this.briefOf(row));
    else for (const id of this.touched) this.read(id);
    this.isRead = true;
    this.touched.clear();
    return [...this.briefs.values()];
  }

  private read(id: string) {
    const row = this.records.get(id);
    if (row) this.briefs.set(id, this.briefOf(row));
    else this.briefs.delete(id);
  }
}
