import { askedBy, asker, lineOfAsker, placeOfAsker } from './asker';

/**
 * Whose turn it is where many wait for the same. All places give one in turn, at each of them everybody who has a line of
 * their own, and within it each thing that it is about.
 */
export class Lines<T> {
  private readonly places = new Map<string, Map<string, Map<string, T[]>>>();

  add(one: T, who: string, about = '', place = who) {
    const people = entryOf(this.places, place, () => new Map<string, Map<string, T[]>>());
    const own = entryOf(people, who, () => new Map<string, T[]>());
    entryOf(own, about, () => []).push(one);
  }

  /** The next one, of those who may have a turn now. */
  next(mayHave: (who: string, place: string) => boolean = () => true): T | undefined {
    for (const [place, people] of this.places)
      for (const [who, own] of people) {
        if (!mayHave(who, place)) continue;
        for (const [about, line] of own) {
          const one = line.shift();
          toTheEnd(own, about, line, line.length);
          toTheEnd(people, who, own, own.size);
          toTheEnd(this.places, place, people, people.size);
          return one;
        }
      }
    return undefined;
  }

  /** Takes everybody away. */
  clear(): T[] {
    const left = [...this.places.values()].flatMap(people =>
      [...people.values()].flatMap(own => [...own.values()].flat()),
    );
    this.places.clear();
    return left;
  }
}

function entryOf<V>(map: Map<string, V>, key: string, create: () => V) {
  const value = map.get(key) ?? create();
  map.set(key, value);
  return value;
}

/** Whoever has had a turn comes last, if anything is left of them. */
function toTheEnd<V>(map: Map<string, V>, key: string, value: V, left: number) {
  map.delete(key);
  if (left) map.set(key, value);
}

/**
 * Does so many works at once; whoever asks for others meanwhile waits in turns. With `oneEach`, each line or each place has
 * only one of them, so that nobody else waits for the end of somebody's long one.
 */
export function createQueue(atOnce: number, oneEach?: 'line' | 'place') {
  const waiting = new Lines<{ holder: string; work: () => Promise<unknown> }>();
  const busy: string[] = [];
  const holderOf = (line: string, place: string) => (oneEach === 'line' ? line : place);
  const mayBegin = (line: string, place: string) => !oneEach || !busy.includes(holderOf(line, place));
  function goOn() {
    const next = busy.length < atOnce ? waiting.next(mayBegin) : undefined;
    if (!next) return;
    busy.push(next.holder);
    next.work().finally(() => {
      busy.splice(busy.indexOf(next.holder), 1);
      goOn();
    });
  }
  return <T>(work: () => Promise<T>, about?: string) =>
    new Promise<T>((resolve, reject) => {
      const [who, line, place] = [asker(), lineOfAsker(), placeOfAsker()];
      // It begins when somebody else's work has ended, and is still done for whoever asked.
      const begin = () => askedBy(who, work, line, place).then(resolve, reject);
      waiting.add({ holder: holderOf(line, place), work: begin }, line, about ?? who, place);
      goOn();
    });
}
