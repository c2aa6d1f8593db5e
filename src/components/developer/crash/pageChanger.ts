/*
 * Keeps a list of page ids changing while a pager shows it. An interval schedules delayed updates;
 * each one edits the list around the position last given to select and notifies the subscribers.
 */
import { createObservable } from '@/helpers/flow/observable';

const TICK_MS = 100;

export function addOrRemovePages(pages: readonly number[], position: number, nextId: () => number) {
  // The start is clamped so that three pages can always be removed: with six pages at position 5
  // it is min(4, 3) = 3.
  if (pages.length > 5) return pages.toSpliced(Math.max(0, Math.min(position - 1, pages.length - 3)), 3);
  const id = nextId();
  // The offsets give the four new pages distinct keys from one id, for example 101, 1101, 2101 and
  // 3101.
  return pages.toSpliced(Math.min(position, pages.length), 0, id, id + 1000, id + 2000, id + 3000);
}

/** The intervals are irregular, so that some changes happen during a swipe. */
export function createRandomPageChanger(log: (what: string, details: object) => void) {
  const pages = createObservable<readonly number[]>([0, 1, 2, 3, 4, 5, 6, 7]);
  let position = 0;
  let id = 100;
  let tick = 0;

  function update() {
    pages.set(addOrRemovePages(pages.get(), position, () => ++id));
    if (tick % 20 === 0) log('pager tick', { tick, pos: position });
  }
  return {
    get: pages.get,
    subscribe: pages.subscribe,
    select(page: number) {
      position = page;
    },
    start() {
      const timer = setInterval(() => {
        tick += 1;
        // Delays range from 20 to 159 ms, so updates can overtake each other: tick 3 fires after
        // 131 ms, at 431 ms, and tick 4 after 28 ms, at 428 ms.
        setTimeout(update, 20 + ((37 * tick) % 140));
        if (tick === 1) log('pager churn started', {});
      }, TICK_MS);
      return () => clearInterval(timer);
    },
  };
}
