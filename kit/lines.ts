import { asker, crowdOfAsker, forAsker, hangingUp, lineOfAsker, placeOfAsker } from './asker';

interface Waiting<T> {
  one: T;
  /** How long it will take, in seconds or whatever else it is counted in. */
  work: number;
  /** Nobody waits for it any more. */
  isLeft?: () => boolean;
}

interface Turn {
  place: string;
  who: string;
  about: string;
  work: number;
}

interface Candidate extends Turn {
  /** What counts of this turn beside its work. */
  later: number;
  /** What those will have taken with it. */
  sum: number;
}

interface Adding extends Partial<Pick<Turn, 'about' | 'place' | 'work'>>, Pick<Waiting<unknown>, 'isLeft'> {}

export type MayHave<T> = (who: string, place: string, one: T) => boolean;

/** Everybody at one place: what each of them waits for, by what it is about. */
type People<T> = Map<string, Map<string, Waiting<T>[]>>;

/**
 * Whose turn it is where many wait for the same. Places, and the people at each of them, have equal shares: first comes
 * whoever will have taken the least with what they wait for. So short work passes long work, and who has had none yet
 * passes everybody who has. What one person waits for comes in turns, too, by what it is about. Whoever has hung up gets
 * theirs when those had a turn who still wait, or a while later.
 */
export class Lines<T> {
  private readonly places = new Map<string, People<T>>();
  /** What places, and people at a place, have taken. Whoever comes back is no further ahead than those who are there. */
  private readonly taken = new Map<string, number>();
  private readonly level = new Map<string, number>();
  /** When a place had nothing left to wait for, in seconds. */
  private readonly left = new Map<string, number>();

  /**
   * Places that always wait for something come after those that do now and then: whoever comes to wait is `ahead` by so many
   * seconds of work, less what they have taken lately.
   */
  constructor(
    private readonly ahead = 0,
    private readonly now = () => performance.now() / 1000,
  ) {
    this.level.set('', ahead);
  }

  add(one: T, who: string, { about = '', place = who, work = 1, isLeft }: Adding = {}) {
    // Whoever comes begins where those are who have a turn now: they pass nobody who has waited since.
    if (!this.places.has(place)) this.taken.set(nameOf(place), this.takenBy(place));
    const people = entryOf(this.places, place, (): People<T> => new Map());
    if (!people.has(who)) this.taken.set(nameOf(who, place), this.takenBy(who, place));
    const own = entryOf(people, who, () => new Map<string, Waiting<T>[]>());
    entryOf(own, about, () => []).push({ one, work, isLeft });
  }

  /** The next one, of those who may have a turn now. */
  next(mayHave?: MayHave<T>): T | undefined {
    const first = this.first(mayHave);
    return first && this.take(first);
  }

  /** Whose turn it would be. */
  first(mayHave: MayHave<T> = () => true): Turn | undefined {
    let first: Candidate | undefined;
    for (const [place, people] of this.places) {
      let least: Candidate | undefined;
      for (const [who, own] of people)
        for (const [about, [next]] of own) {
          if (!mayHave(who, place, next!.one)) continue;
          const later = next!.isLeft?.() ? LATER : 0;
          const sum = this.taken.get(nameOf(who, place))! + next!.work + later;
          if (!least || sum < least.sum) least = { place, who, about, work: next!.work, later, sum };
          if (!later) break;
        }
      const sum = least ? this.taken.get(nameOf(place))! + least.work + least.later : Number.POSITIVE_INFINITY;
      if (least && (!first || sum < first.sum)) first = { ...least, sum };
    }
    return first;
  }

  /** It took more than was thought. */
  charge(who: string, place: string, work: number) {
    for (const name of [nameOf(who, place), nameOf(place)]) this.taken.set(name, (this.taken.get(name) ?? 0) + work);
  }

  /** Takes everybody away. */
  clear(): T[] {
    const left = [...this.places.values()].flatMap(people =>
      [...people.values()].flatMap(own => [...own.values()].flatMap(line => line.map(({ one }) => one))),
    );
    this.places.clear();
    return left;
  }

  /** Whether a place has lately had less than its share. */
  isAhead = (place: string) => this.level.get('')! - this.taken.get(nameOf(place))! > this.ahead / 2;

  /** What somebody begins with who has not waited before. Anybody can be a hundred people, but not at a hundred places. */
  private takenBy(who: string, place = '') {
    const taken = this.taken.get(nameOf(who, place)) ?? 0;
    const level = this.level.get(place) ?? 0;
    if (place || !this.ahead) return Math.max(taken, level);
    return Math.max(taken - (this.now() - (this.left.get(who) ?? 0)), level - this.ahead);
  }

  private take({ place, who, about, work }: Turn): T {
    const people = this.places.get(place)!;
    const own = people.get(who)!;
    const line = own.get(about)!;
    const { one } = line.shift()!;
    toTheEnd(own, about, line, line.length);
    toTheEnd(people, who, own, own.size);
    toTheEnd(this.places, place, people, people.size);
    if (this.ahead && !people.size) this.left.set(place, this.now());
    // Nobody is left who could be ahead of anybody.
    if (!this.places.size && this.taken.size > MOST_REMEMBERED) {
      for (const all of [this.taken, this.level, this.left]) all.clear();
      this.level.set('', this.ahead);
    }
    this.level.set(place, Math.max(this.level.get(place) ?? 0, this.taken.get(nameOf(who, place)) ?? 0));
    this.level.set('', Math.max(this.level.get('') ?? 0, this.taken.get(nameOf(place)) ?? 0));
    this.charge(who, place, work);
    return one;
  }
}

/** Whoever has hung up waits for so much more work of others. */
const LATER = 60;

const MOST_REMEMBERED = 10_000;

const nameOf = (who: string, place = '') => `${place}\n${who}`;

function entryOf<V>(map: Map<string, V>, key: string, create: () => V) {
  const value = map.get(key) ?? create();
  map.set(key, value);
  return value;
}

/** Whoever has had a turn comes last of those who have taken as much, if anything is left of them. */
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
  const mayBegin = (_line: string, _crowd: string, { holder }: { holder: string }) =>
    !oneEach || !busy.includes(holder);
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
      const line = lineOfAsker();
      const holder = oneEach === 'line' ? line : placeOfAsker();
      // It begins when somebody else's work has ended, and is still done for whoever asked.
      const inTheirName = forAsker();
      const begin = () => inTheirName(async () => work()).then(resolve, reject);
      waiting.add({ holder, work: begin }, line, {
        about: about ?? asker(),
        place: crowdOfAsker(),
        isLeft: hangingUp(),
      });
      goOn();
    });
}
