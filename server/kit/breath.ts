import { asker, lineOfAsker, placeOfAsker } from './asker';

interface Waiting {
  /**
   * Where they are, in which line, and who: of one place, and of one line there, whoever has taken the least time comes first.
   */
  names: readonly [place: string, line: string, who: string];
  goOn: () => void;
}

const waiting: Waiting[] = [];
/** How long everybody, every line and every place has kept the others waiting, in milliseconds, and about how long at a time. */
const taken = new Map<string, { sum: number; step: number }>();
/** What the last ones had taken when they went on: whoever comes back is hardly ahead of those who are there. */
const level: [number, number, number] = [0, 0, 0];
const LEVELS = [0, 1, 2] as const;
const AHEAD_MS = 50;
const MOST_REMEMBERED = 10_000;

const takenBy = (name: string, i: 0 | 1 | 2) => Math.max(taken.get(name)?.sum ?? 0, level[i] - AHEAD_MS);
/** What they will probably have taken after their next step: of many who took the same, the light ones come first. */
const takenThen = (name: string, i: 0 | 1 | 2) => takenBy(name, i) + (taken.get(name)?.step ?? 0);

let last: { names: Waiting['names']; since: number } | undefined;

/**
 * A light call has its turn in several small parts. Behind a step that was longer than this, whoever took it waits for a
 * part of that time, or each of those parts would stand behind another of their steps.
 */
const LONG_MS = 15;
const REST = 0.5;
const LONGEST_REST_MS = 60;
let resting: { line: string; until: number } | undefined;
let timer: NodeJS.Timeout | undefined;

let isNextSoon = false;
function soon() {
  if (isNextSoon) return;
  isNextSoon = true;
  setImmediate(() => {
    isNextSoon = false;
    letOneGoOn();
  });
}

function letOneGoOn() {
  if (last) {
    const now = performance.now();
    const ms = now - last.since;
    for (const i of LEVELS) {
      const { step = ms } = taken.get(last.names[i]) ?? {};
      taken.set(last.names[i], { sum: takenBy(last.names[i], i) + ms, step: (step + ms) / 2 });
    }
    resting = ms > LONG_MS ? { line: last.names[1], until: now + Math.min(ms * REST, LONGEST_REST_MS) } : undefined;
  }
  last = undefined;
  if (!waiting.length) return;
  let place = 0;
  let least = [Number.POSITIVE_INFINITY];
  for (const [i, { names }] of waiting.entries()) {
    const before = LEVELS.map(level => takenThen(names[level], level));
    const first = LEVELS.find(level => before[level] !== least[level]);
    if (first !== undefined && before[first]! < least[first]!) [place, least] = [i, before];
  }
  const rest = resting?.line === waiting[place]!.names[1] ? resting.until - performance.now() : 0;
  clearTimeout(timer);
  if (rest > 0) {
    timer = setTimeout(soon, rest);
    return;
  }
  const [{ names, goOn }] = waiting.splice(place, 1) as [Waiting];
  for (const i of LEVELS) level[i] = Math.max(level[i], takenBy(names[i], i));
  if (taken.size > MOST_REMEMBERED)
    for (const [one, { sum }] of taken) if (sum <= Math.min(...level) - AHEAD_MS) taken.delete(one);
  last = { names, since: performance.now() };
  // What it does until its next pause comes before the next one.
  soon();
  goOn();
}

/** For how long others wait while much is gone through. */
const STEP_MS = 10;

/** Much of something, one after the other, and others have their turn in between. */
export async function* bySteps<T>(all: Iterable<T>): AsyncGenerator<T> {
  let end = performance.now() + STEP_MS;
  for (const one of all) {
    yield one;
    if (performance.now() < end) continue;
    await breathe();
    end = performance.now() + STEP_MS;
  }
}

/** What is made of each of them, the same way. */
export async function madeOf<T, Made>(all: Iterable<T>, make: (one: T) => Made | Made[]): Promise<Made[]> {
  const made: Made[] = [];
  for await (const one of bySteps(all)) made.push(...([make(one)].flat() as Made[]));
  return made;
}

/**
 * Lets others have their turn within long work, and before it. Of all that wait so, one goes on at a time: twenty long
 * reads at once hold a call up for no longer than one of them does. Whoever has taken the least time comes first.
 */
export const breathe = () =>
  new Promise<void>(goOn => {
    waiting.push({ names: [`at ${placeOfAsker()}`, `in ${lineOfAsker()}`, asker()], goOn });
    if (!last) soon();
  });
