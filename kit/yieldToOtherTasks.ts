/*
 * Splits long work on the main thread into short steps. A caller waits for its turn in a shared
 * queue and then for `setImmediate`, so pending events are handled before it goes on. The
 * iteration does this whenever its time is used up, and the mapping is built on the iteration.
 */
import { FairQueue } from './fairQueue';

/**
 * Checked only between items, so a single slow item can block for longer.
 */
const MAX_BLOCKING_MS = 10;

/**
 * Shared by all callers in this module and with room for one at a time, so their turns follow one
 * another and the queue decides who is next.
 */
const queue = new FairQueue(1);

/** Await this before and during long work on the main thread. */
export const yieldToOtherTasks = () => queue.run(() => new Promise<void>(resolve => setImmediate(resolve)));

/**
 * The generator stands still at `yield` while the consumer handles the item, so the consumer's
 * work counts towards the limit too. With items of 6 ms, it goes on after the first and pauses
 * after the second, at 12 ms.
 */
export async function* iterateInSteps<T>(all: Iterable<T>): AsyncGenerator<T> {
  let end = performance.now() + MAX_BLOCKING_MS;
  for (const one of all) {
    yield one;
    if (performance.now() < end) continue;
    await yieldToOtherTasks();
    // The new period starts after the wait. Otherwise the time spent waiting would count as work,
    // and the next item would cause another pause at once.
    end = performance.now() + MAX_BLOCKING_MS;
  }
}

export async function mapInSteps<T, Made>(all: Iterable<T>, make: (one: T) => Made | Made[]): Promise<Made[]> {
  const made: Made[] = [];
  // Wrapping and then flattening by one level accepts both kinds of result: 5 adds one element,
  // [5, 6] adds two and [] adds none. Order is kept.
  for await (const one of iterateInSteps(all)) made.push(...([make(one)].flat() as Made[]));
  return made;
}
