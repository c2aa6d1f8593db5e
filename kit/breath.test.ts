/*
 * Runs callers side by side through `breathe` and counts their steps to see who gets a turn, and
 * how soon. Pretend work blocks the thread, since a step is charged with the time until the event
 * loop goes on. What somebody has taken is kept in the module and lasts from one test to the next,
 * hence the different names.
 */
import { setImmediate as round } from 'node:timers/promises';
import { askedBy } from './asker';
import { breathe } from './breath';

/**
 * Spins instead of sleeping: a timer would give the thread away, and the step would seem to have
 * taken nothing.
 */
const busyFor = (ms: number) => {
  for (const end = performance.now() + ms; performance.now() < end; );
};

it('lets one long work go on at a time, and whoever has taken the least first', async () => {
  const steps: string[] = [];
  const work = (who: string, times: number, ms: number) =>
    askedBy(who, async () => {
      for (let i = 0; i < times; i++) {
        await breathe();
        steps.push(who);
        busyFor(ms);
      }
    });
  const greedy = Promise.all(Array.from({ length: 20 }, () => work('greedy', 5, 2)));
  let before = 0;
  let atOnce = 0;
  while (steps.length < 50) {
    await round();
    atOnce = Math.max(atOnce, steps.length - before);
    before = steps.length;
  }
  // One that is under way is awaited, the other eighty-odd are not.
  await work('modest', 3, 0);
  // The third modest step must be among the next eight, so at most five greedy ones come in
  // between.
  expect(steps.lastIndexOf('modest')).toBeLessThan(before + 8);
  expect(atOnce).toBeLessThanOrEqual(2);
  await greedy;
  expect(steps).toHaveLength(103);
});

it('lets a light guest pass the heavy ones of the same line, however many they are', async () => {
  let steps = 0;
  const work = (who: string, times: number, ms: number) =>
    askedBy(
      who,
      async () => {
        for (let i = 0; i < times; i++) {
          await breathe();
          steps++;
          busyFor(ms);
        }
      },
      'the guests of a school',
    );
  const heavy = Promise.all(Array.from({ length: 30 }, (_, i) => work(`writer ${i}`, 4, 4)));
  while (steps < 45) await round();
  const before = steps;
  await work('reader', 5, 0);
  // Of the 120 heavy steps up to 75 are still to come; fewer than 20 steps may pass, the reader's
  // five included.
  expect(steps - before).toBeLessThan(20);
  await heavy;
});

it('charges nobody with what others do meanwhile', async () => {
  let steps = 0;
  let isOver = false;
  const greedy = ['here', 'there', 'elsewhere'].map(place =>
    askedBy(place, async () => {
      while (!isOver) {
        await breathe();
        steps++;
        busyFor(1);
      }
    }),
  );
  await askedBy('modest', async () => {
    await breathe();
    // Comes right behind this step, as a hundred answers or a clearing of the memory do.
    setTimeout(() => busyFor(200));
    busyFor(2);
    // The timer is due by now, and these rounds let its 200 ms pass before the next `breathe`.
    await round();
    await round();
    const before = steps;
    await breathe();
    isOver = true;
    expect(steps - before).toBeLessThan(100);
  });
  await Promise.all(greedy);
});

it('lets everybody of a place go on, however many come there who have taken nothing yet', async () => {
  let isOver = false;
  const call = (who: string, ms: number) =>
    askedBy(
      who,
      async () => {
        await breathe();
        busyFor(ms);
      },
      'all guests of a house',
    );
  await call('somebody who has been here', 30);
  const crowd = Array.from({ length: 20 }, async (_, i) => {
    for (let n = 0; !isOver; n++) await call(`guest ${i} ${n}`, 1);
  });
  // If the last call starves, this ends the crowd, so that the check of `isOver` fails instead of
  // the test running on.
  const limit = setTimeout(() => {
    isOver = true;
  }, 4000);
  await call('somebody who has been here', 0);
  expect(isOver).toBe(false);
  clearTimeout(limit);
  isOver = true;
  await Promise.all(crowd);
});
