/** Who holds how much of something that has an end: whoever fills it up gives back first. */
export class Shares {
  /** The keys that each holds, the oldest first. */
  private readonly held = new Map<string, Set<string>>();
  /** Who holds so many of them. */
  private readonly holders = new Map<number, Set<string>>();
  private most = 0;

  add(who: string, key: string) {
    const own = this.held.get(who) ?? new Set();
    this.held.set(who, own);
    own.add(key);
    this.move(who, own.size - 1, own.size);
    this.most = Math.max(this.most, own.size);
  }

  remove(who: string, key: string) {
    const own = this.held.get(who);
    if (!own?.delete(key)) return;
    if (!own.size) this.held.delete(who);
    this.move(who, own.size + 1, own.size);
    if (!this.holders.has(this.most)) this.most = own.size;
  }

  /** The oldest key of whoever holds the most. */
  first(): string | undefined {
    const [who = ''] = this.holders.get(this.most) ?? [];
    return this.held.get(who)?.values().next().value;
  }

  private move(who: string, from: number, to: number) {
    const before = this.holders.get(from);
    before?.delete(who);
    if (before && !before.size) this.holders.delete(from);
    if (!to) return;
    const after = this.holders.get(to);
    if (after) after.add(who);
    else this.holders.set(to, new Set([who]));
  }
}
