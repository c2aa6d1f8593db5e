import { asker } from './asker';
import { Shares } from './shares';

/** More than honest people fill. */
const MOST = 100_000;

/**
 * Remembers values for a while, in memory only: what is lost in a restart is simply asked for again. Whoever invents names
 * without end pushes out what was remembered for themselves, and nobody else's.
 */
export class Expiring<T> {
  private readonly kept = new Map<string, { value: T; until: number; of: string }>();
  private readonly shares = new Shares();

  constructor(
    private readonly milliseconds: number,
    private readonly now = Date.now,
    private readonly most = MOST,
  ) {}

  put(key: string, value: T) {
    this.remove(key);
    // The oldest come first.
    for (const [old, { until }] of this.kept) {
      if (until > this.now()) break;
      this.remove(old);
    }
    if (this.kept.size >= this.most) this.remove(this.shares.first()!);
    const of = asker();
    this.kept.set(key, { value, until: this.now() + this.milliseconds, of });
    this.shares.add(of, key);
  }

  get(key: string): T | undefined {
    const found = this.kept.get(key);
    return found && found.until > this.now() ? found.value : undefined;
  }

  /** The value, for one use. */
  take(key: string): T | undefined {
    const value = this.get(key);
    this.remove(key);
    return value;
  }

  private remove(key: string) {
    const found = this.kept.get(key);
    if (!found) return;
    this.kept.delete(key);
    this.shares.remove(found.of, key);
  }
}
