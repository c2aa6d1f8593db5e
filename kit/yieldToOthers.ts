import { FairQueue } from './fairQueue';

/** How long work may block the main thread at a time. */
const STEP_MS = 10;

const queue = new FairQueue(1);

/** Lets waiting events and other clients' work run first. Await it before and during long work on the main thread. */
export const yieldToOthers = () => queue.run(() => new Promise<void>(resolve => setImmediate(resolve)));

/** Iterates over many items and yields every few milliseconds. */
export async function* iterateInSteps<T>(all: Iterable<T>): AsyncGenerator<T> {
  let end = performance.now() + STEP_MS;
  for (const one of all) {
    yield one;
    if (performance.now() < end) continue;
    await yieldToOthers();
    end = performance.now() + STEP_MS;
  }
}

/** Maps many items and yields every few milliseconds. */
export async function mapInSteps<T, Made>(all: Iterable<T>, make: (one: T) => Made | Made[]): Promise<Made[]> {
  const made: Made[] = [];
  for await (const one of iterateInSteps(all)) made.push(...([make(one)].flat() as Made[]));
  return made;
}
