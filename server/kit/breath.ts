import { placeOfAsker } from './asker';

interface Waiting {
  line: string;
  goOn: () => void;
}

const waiting: Waiting[] = [];
/** How long each line has kept the others waiting, in milliseconds. */
const taken = new Map<string, number>();
/** What the last one had taken when it went on: whoever comes back is hardly ahead of those who are there. */
let level = 0;
const AHEAD_MS = 50;
const MOST_REMEMBERED = 10_000;

const takenBy = (line: string) => Math.max(taken.get(line) ?? 0, level - AHEAD_MS);

let last: { line: string; since: number } | undefined;

function letOneGoOn() {
  if (last) taken.set(last.line, takenBy(last.line) + performance.now() - last.since);
  last = undefined;
  if (!waiting.length) return;
  let place = 0;
  let least = Number.POSITIVE_INFINITY;
  for (const [i, { line }] of waiting.entries()) {
    const before = takenBy(line);
    if (before < least) [place, least] = [i, before];
  }
  const [{ line, goOn }] = waiting.splice(place, 1) as [Waiting];
  level = Math.max(level, least);
  if (taken.size > MOST_REMEMBERED) for (const [one, ms] of taken) if (ms <= level - AHEAD_MS) taken.delete(one);
  last = { line, since: performance.now() };
  // What it does until its next pause comes before the next one.
  setImmediate(letOneGoOn);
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

/**
 * Lets others have their turn within long work, and before it. Of all that wait so, one goes on at a time: twenty long
 * reads at once hold a call up for no longer than one of them does. Whoever has taken the least time comes first.
 */
export const breathe = () =>
  new Promise<void>(goOn => {
    waiting.push({ line: placeOfAsker(), goOn });
    if (waiting.length === 1 && !last) setImmediate(letOneGoOn);
  });
