import { askedBy, asker, lineOfAsker } from './asker';

/**
 * Whose turn it is where many wait for the same. Everybody has a line of their own, and within it one for each thing that
 * it is about; all of them give one in turn.
 */
export class Lines<T> {
  private readonly lines = new Map<string, Map<string, T[]>>();

  add(one: T, who: string, about = '') {
    const own = this.lines.get(who) ?? new Map<string, T[]>();
    this.lines.set(who, own);
    const line = own.get(about);
    if (line) line.push(one);
    else own.set(about, [one]);
  }

  /** The next one, of those who may have a turn now. */
  next(mayHave: (who: string) => boolean = () => true): T | undefined {
    for (const [who, own] of this.lines) {
      if (!mayHave(who)) continue;
      for (const [about, line] of own) {
        const one = line.shift();
        own.delete(about);
        if (line.length) own.set(about, line);
        this.lines.delete(who);
        if (own.size) this.lines.set(who, own);
        return one;
      }
    }
    return undefined;
  }

  /** Takes everybody away. */
  clear(): T[] {
    const left = [...this.lines.values()].flatMap(own => [...own.values()].flat());
    this.lines.clear();
    return left;
  }
}

/** Does so many works at once; whoever asks for others meanwhile waits in turns. */
export function createQueue(atOnce: number) {
  const waiting = new Lines<() => Promise<unknown>>();
  let running = 0;
  function goOn() {
    const next = running < atOnce ? waiting.next() : undefined;
    if (!next) return;
    running += 1;
    next().finally(() => {
      running -= 1;
      goOn();
    });
  }
  return <T>(work: () => Promise<T>, about?: string) =>
    new Promise<T>((resolve, reject) => {
      const [who, line] = [asker(), lineOfAsker()];
      // It begins when somebody else's work has ended, and is still done for whoever asked.
      waiting.add(() => askedBy(who, work, line).then(resolve, reject), line, about ?? who);
      goOn();
    });
}
