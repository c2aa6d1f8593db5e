/** More than honest people fill: whoever invents names without end pushes out the oldest, and not the server. */
const MOST = 100_000;

/** Remembers values for a while, in memory only: what is lost in a restart is simply asked for again. */
export class Expiring<T> {
  private readonly kept = new Map<string, { value: T; until: number }>();

  constructor(
    private readonly milliseconds: number,
    private readonly now = Date.now,
  ) {}

  put(key: string, value: T) {
    // The oldest come first.
    for (const [old, { until }] of this.kept) {
      if (until > this.now() && this.kept.size < MOST) break;
      this.kept.delete(old);
    }
    this.kept.delete(key);
    this.kept.set(key, { value, until: this.now() + this.milliseconds });
  }

  get(key: string): T | undefined {
    const found = this.kept.get(key);
    return found && found.until > this.now() ? found.value : undefined;
  }

  /** The value, for one use. */
  take(key: string): T | undefined {
    const value = this.get(key);
    this.kept.delete(key);
    return value;
  }
}
