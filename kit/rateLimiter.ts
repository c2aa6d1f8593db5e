/*
 * Limits how much each key may take, with a quota that refills steadily. No timer runs: each
 * bucket keeps what was taken and when, and `takenOf` works out the rest on reading.
 */
import { LRUCache } from 'lru-cache';

interface Bucket {
  taken: number;
  at: number;
}

const MAX_KEYS = 100_000;

export class RateLimiter {
  private readonly buckets = new LRUCache<string, Bucket>({ max: MAX_KEYS });

  constructor(
    private readonly max: number,
    private readonly refillMs: number,
    private readonly now = Date.now,
  ) {}

  /** Returns false if the limit is reached. */
  take(key: string, amount = 1) {
    if (!this.has(key, amount)) return false;
    this.buckets.set(key, { taken: this.takenOf(key) + amount, at: this.now() });
    return true;
  }

  has = (key: string, amount = 1) => this.takenOf(key) + amount <= this.max;

  giveBack(key: string, amount = 1) {
    this.buckets.set(key, { taken: Math.max(0, this.takenOf(key) - amount), at: this.now() });
  }

  private takenOf(key: string) {
    // With a `max` of 10 and a `refillMs` of 1000, ten taken at 0 count as seven at 300. An
    // unknown key counts as nothing taken.
    const { taken = 0, at = 0 } = this.buckets.get(key) ?? {};
    return Math.max(0, taken - (this.max * (this.now() - at)) / this.refillMs);
  }
}
