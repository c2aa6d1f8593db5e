/** Keeps what was used last, up to so many letters of it. */
export class AtHand<T> {
  private readonly kept = new Map<string, { value: T; letters: number }>();
  private letters = 0;

  constructor(private readonly most: number) {}

  get(key: string): T | undefined {
    const found = this.kept.get(key);
    if (!found) return undefined;
    // A Map iterates in insertion order, so setting the entry anew makes it the last that `put`
    // drops.
    this.kept.delete(key);
    this.kept.set(key, found);
    return found.value;
  }

  put(key: string, value: T, letters: number) {
    this.remove(key);
    this.kept.set(key, { value, letters });
    this.letters += letters;
    for (const oldest of this.kept.keys()) {
      // With room for 10, putting 12 letters drops all the others but keeps the new entry, over
      // the limit.
      if (this.letters <= this.most || oldest === key) break;
      this.remove(oldest);
    }
  }

  remove(key: string) {
    this.letters -= this.kept.get(key)?.letters ?? 0;
    this.kept.delete(key);
  }
}
