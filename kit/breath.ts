import { asker, lineOfAsker, placeOfAsker } from './asker';

/** Where they are, in which line, and who: of one place, and of one line there, whoever has taken the least time comes first. */
type Names = readonly [place: string, line: string, who: string];

/** All that somebody waits with, each to go on. */
interface Waiting {
  names: Names;
  steps: (() => void)[];
  /** When they began to wait, or had their last turn. */
  since: number;
}

const waiting = new Map<string, Waiting>();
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

/**
 * Whose step that was, and how long it took by itself: what others do before the next one is none of theirs. Somebody who is
 * charged with it waits until all the others have taken as much, which may be half a minute.
 */
let last: { names: Names; since: number; took: number } | undefined;

/** In milliseconds: what takes so much longer than ten usual steps is hardly their doing, but a clearing of the memory. */
const SUDDEN_MS = 10;

/**
 * A light call has its turn in several small parts. Behind a step that was longer than this, whoever took it waits for a
 * part of that time, or each of those parts would stand behind another of their steps.
 */
const LONG_MS = 15;
const REST = 0.5;
const LONGEST_REST_MS = 60;
let resting: { line: string; until: number } | undefined;
let timer: NodeJS.Timeout | undefined;

/** For so long new lines come before the next step: between two steps only one of them is let in, and a hundred may wait. */
const LETTING_IN_MS = 10;
let hasOneCome = false;
let lettingIn: number | undefined;

/** Somebody has opened a line, and others may stand behind them. */
export function letIn() {
  hasOneCome = true;
}

let isNextSoon = false;
function soon() {
  if (isNextSoon) return;
  isNextSoon = true;
  setImmediate(() => {
    isNextSoon = false;
    if (hasOneCome) {
      hasOneCome = false;
      // Not from the last step on: all that has come meanwhile is read first, which may take longer.
      lettingIn ??= performance.now();
      if (performance.now() - lettingIn < LETTING_IN_MS) return soon();
    }
    lettingIn = undefined;
    letOneGoOn();
  });
  // Comes right behind all that the step does at once.
  setImmediate(() => {
    if (last) last.took ||= performance.now() - last.since;
  });
}

/**
 * Within a line, whoever has taken more comes as much later, up to a second: anybody can be a thousand guests who have taken
 * nothing yet, and everybody else there would wait for as long as they come.
 */
const LATER = 30;
const LATEST_MS = 1000;

function comesBefore(one: Waiting, other: Waiting) {
  const more = LEVELS.map(i => takenThen(one.names[i], i) - takenThen(other.names[i], i)) as [number, number, number];
  const [ofPlace, ofLine, own] = more;
  if (ofPlace || ofLine) return (ofPlace || ofLine) < 0;
  return one.since - other.since + Math.max(-LATEST_MS, Math.min(LATER * own, LATEST_MS)) < 0;
}

function letOneGoOn() {
  if (last) {
    const { names, took: ms } = last;
    for (const i of LEVELS) {
      const { step = ms } = taken.get(names[i]) ?? {};
      const own = Math.min(ms, SUDDEN_MS + 10 * step);
      const sum = takenBy(names[i], i) + own;
      // Who has taken something last stands last.
      taken.delete(names[i]);
      taken.set(names[i], { sum, step: (step + own) / 2 });
    }
    const until = performance.now() + Math.min(ms * REST, LONGEST_REST_MS);
    resting = ms > LONG_MS ? { line: names[1], until } : undefined;
  }
  last = undefined;
  let next: Waiting | undefined;
  for (const one of waiting.values()) if (!next || comesBefore(one, next)) next = one;
  if (!next) return;
  const { names, steps } = next;
  const rest = resting?.line === names[1] ? resting.until - performance.now() : 0;
  clearTimeout(timer);
  if (rest > 0) {
    timer = setTimeout(soon, rest);
    return;
  }
  const goOn = steps.shift()!;
  next.since = performance.now();
  if (!steps.length) waiting.delete(keyOf(names));
  for (const i of LEVELS) level[i] = Math.max(level[i], takenBy(names[i], i));
  for (const oldest of taken.keys()) {
    if (taken.size <= MOST_REMEMBERED) break;
    taken.delete(oldest);
  }
  last = { names, since: performance.now(), took: 0 };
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
    const names: Names = [`at ${placeOfAsker()}`, `in ${lineOfAsker()}`, asker()];
    const key = keyOf(names);
    const own = waiting.get(key);
    if (own) own.steps.push(goOn);
    else waiting.set(key, { names, steps: [goOn], since: performance.now() });
    if (!last) soon();
  });

const keyOf = (names: Names) => names.join('\n');
