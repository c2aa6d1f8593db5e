/*
 * Checks with real time that long work on the main thread leaves room for others. One test lets
 * two clients compete for turns in the shared queue, and the other counts how often a timer fires
 * during a long iteration. Both simulate work by blocking the thread, since an awaited pause would
 * let other tasks run by itself.
 */
import { runAsClient } from './requestContext';
import { iterateInSteps, yieldToOtherTasks } from './yieldToOtherTasks';

/**
 * The empty loop keeps the thread busy, so no timer, immediate or promise callback can run until
 * the time is over.
 */
const busyFor = (ms: number) => {
  for (const end = performance.now() + ms; performance.now() < end; );
};

it('soon returns to a client with little work while another client is busy', async () => {
  let steps = 0;
  let isOver = false;
  const work = async () => {
    while (!isOver) {
      await yieldToOtherTasks();
      steps += 1;
      busyFor(5);
    }
  };
  // The 50 loops keep up to 50 of ada's requests waiting for a turn at once.
  const busy = runAsClient('ada', () => Promise.all(Array.from({ length: 50 }, work)));
  // Lets ada's loops fill the queue first, so that bo arrives when it is already crowded.
  await new Promise(resolve => setTimeout(resolve, 50));
  const before = steps;
  for (let n = 0; n < 5; n++) await runAsClient('bo', yieldToOtherTasks);
  const during = steps - before;
  // Each loop checks this only after its current step, so `busy` must still be awaited, or
  // leftover steps would slow down the next test.
  isOver = true;
  await busy;
  // Allows two of ada's steps for each of bo's five turns and one more: 5 × 2 + 1 = 11. If turns
  // were given strictly in order of arrival, a single turn of bo could wait for up to 50 steps.
  expect(during).toBeLessThanOrEqual(11);
});

it('lets other tasks run while it iterates over many items', async () => {
  let turns = 0;
  // Can fire only when the iteration gives control back to the event loop, so `turns` counts real
  // pauses.
  const timer = setInterval(() => {
    turns += 1;
  }, 1);
  const seen: number[] = [];
  for await (const one of iterateInSteps([1, 2, 3, 4, 5, 6, 7, 8, 9])) {
    // One item takes 6 ms and stays below the limit of 10 ms, but two take 12 ms, so the iteration
    // pauses after every second item. Nine items give four pauses, and the test asks for at least
    // three turns of the timer.
    busyFor(6);
    seen.push(one);
  }
  clearInterval(timer);
  expect(seen).toHaveLength(9);
  expect(turns).toBeGreaterThanOrEqual(3);
});
