/*
 * Runs a pool against a small echo script in real worker threads and checks order, fairness,
 * timeouts, replacement and closing. A job goes from `ask` through the pool's queue to a thread,
 * and the script's answer settles the promise. Special words make the script crash, stay silent or
 * report that it is full, and a job without a word returns the thread's id, which shows whether a
 * thread was reused. Each test opens its own pool and closes it at the end, so that no thread or
 * pending job reaches into the next test.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import os, { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { runAsClient } from './requestContext';
import { createScriptWorkerPool } from './workerPool';

/**
 * Both fields may be missing: the script then answers at once with the id of its thread. The words
 * "die", "stay" and "full" change its behaviour, and others come back unchanged after `ms`
 * milliseconds.
 */
interface Wish {
  word?: string;
  ms?: number;
}

/**
 * The extension makes Node load the script as CommonJS, which its `require` call needs. The new
 * directory keeps parallel test runs from overwriting each other's script.
 */
const file = join(mkdtempSync(join(tmpdir(), 'thread-')), 'echo.cjs');
// This must be written before the first pool starts a thread. The script follows the pool's
// protocol: `isReady` once, then one `result` for each job. In a worker thread, `process.exit`
// ends only that thread, so "die" doesn't end the test run. "full" posts its result first and
// `isFull` second, so the job has already succeeded when the thread is retired.
writeFileSync(
  file,
  `const { parentPort, threadId } = require('node:worker_threads');
  parentPort.postMessage({ isReady: true });
  parentPort.on('message', ({ word = threadId, ms = 0 }) => {
    if (word === 'die') process.exit(1);
    if (word === 'stay') return;
    setTimeout(() => {
      parentPort.postMessage({ result: word });
      if (word === 'full') parentPort.postMessage({ isFull: true });
    }, ms);
  });`,
);
/**
 * Without options, the pool has up to two threads, one running job per client and no short
 * timeout, so its jobs also pass through the shared limit for long jobs.
 */
const open = (options?: Parameters<typeof createScriptWorkerPool>[1]) => createScriptWorkerPool<Wish>(file, options);

// With a single thread, the order of the answers is the order in which the queue let the jobs run.
it('alternates between clients, and fails only the job that crashed its thread', async () => {
  const thread = open({ threads: 1 });
  const order: string[] = [];
  // Both outcomes are recorded, so a rejection takes its place in the order and `Promise.all`
  // below doesn't stop at the crashed job.
  const ask = (client: string, word: string) =>
    runAsClient(client, () => thread.ask<string>({ word })).then(
      answer => order.push(answer),
      () => order.push('lost'),
    );
  const many = ['a1', 'a2', 'die', 'a4'].map(word => ask('ada', word));
  await Promise.all([...many, ask('bo', 'b1'), ask('cy', 'c1'), ask('bo', 'b2')]);
  // "lost" stands where "die" ran. "b2" and "a4" come after it, so they were answered by the
  // replacement that the pool started when the thread exited.
  expect(order).toEqual(['a1', 'a2', 'b1', 'c1', 'lost', 'b2', 'a4']);
  await thread.close();
});

it('keeps a thread free for other clients while one client has many long jobs', async () => {
  const thread = open();
  // The script never answers "stay", so the first job holds ada's only place and the other 99 wait
  // in the queue. The rejections are caught here already, because they come before anything awaits
  // `long`.
  const long = Array.from({ length: 100 }, () =>
    runAsClient('ada', () => thread.ask({ word: 'stay' })).catch(({ message }) => message),
  );
  // Gives ada's first job time to occupy a thread before bo asks.
  await sleep(500);
  const before = performance.now();
  expect(await runAsClient('bo', () => thread.ask({ word: 'short' }))).toBe('short');
  // The limit leaves room for starting a second thread, but bo would wait without end if ada's
  // jobs could take both.
  expect(performance.now() - before).toBeLessThan(1000);
  await thread.close();
  // Closing rejects the running job directly. The waiting ones then get their turn and fail at the
  // start of `run`, because the pool has ended. The set reduces 100 equal messages to one.
  expect(new Set(await Promise.all(long))).toEqual(new Set(['The server has ended.']));
});

it('stops a job after a timeout, which is longer when the machine is overloaded', async () => {
  // A load of 0 gives a factor below 1, which the pool raises to 1, so the timeout stays at
  // exactly 400 ms and the job of 1200 ms is stopped.
  const load = jest.spyOn(os, 'loadavg').mockReturnValue([0, 0, 0]);
  const thread = open({ timeoutMs: 400 });
  await expect(thread.ask({ word: 'slow', ms: 1200 })).rejects.toThrow('was stopped');
  // The load is 20 times the number of processors, so the factor is 20 and the timeout 20 × 400 =
  // 8000 ms, enough for the same job. The factor is read when a job is posted, so the open pool
  // notices the change. The job runs on the thread that replaced the stopped one.
  load.mockReturnValue([20 * os.availableParallelism(), 0, 0]);
  expect(await thread.ask({ word: 'slow', ms: 1200 })).toBe('slow');
  load.mockRestore();
  await thread.close();
});

it('ends threads that are idle or use too much memory', async () => {
  const thread = open({ idle: 1000 });
  // An empty wish returns the thread's id. Ids grow with each new thread, so an equal id means
  // reuse and a greater one a new thread.
  const first = await thread.ask<number>({});
  expect(await thread.ask({})).toBe(first);
  // Longer than the idle time of 1000 ms, which starts anew after each answer.
  await sleep(2500);
  const next = await thread.ask<number>({});
  expect(next).toBeGreaterThan(first);
  await thread.ask({ word: 'full' });
  // `isFull` arrives after the result that settled the job. Without this pause, the next job could
  // still be given to the full thread.
  await sleep(200);
  expect(await thread.ask({})).toBeGreaterThan(next);
  await thread.close();
});

it('rejects a job when the pool closes, even if its result is already on the way', async () => {
  const thread = open();
  // Makes sure that a thread is running and ready, so that the next job is answered quickly enough
  // to be on its way when the pool closes.
  expect(await thread.ask({ word: 'done' })).toBe('done');
  // The handler must be attached now, because `close` rejects the job before the last line awaits
  // it.
  const late = thread.ask({ word: 'late' }).catch(() => 'ended');
  // The pool posts a job only in a promise callback. Without this turn of the event loop, the
  // thread would be blocked before the worker had received the job.
  await new Promise(setImmediate);
  // Blocks this thread until the answer has arrived, so that its event can't be handled before the worker is closed.
  Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 500);
  // `close` rejects the running job before it first waits for anything, so the rejection comes
  // ahead of the answer that is waiting to be handled.
  await thread.close();
  expect(await late).toBe('ended');
});
