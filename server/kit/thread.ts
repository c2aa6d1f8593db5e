import { once } from 'node:events';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { Worker } from 'node:worker_threads';
import { asker } from './asker';
import { Lines } from './lines';

interface Answer {
  result?: unknown;
  error?: string;
}

interface Job {
  wish: object;
  resolve: (result: never) => void;
  reject: (error: Error) => void;
}

/** The same for a file of ours that exports `make(wish)`. */
export const createStudio = <Wishes extends object>(file: string) =>
  createThread<Wishes>(join(__dirname, 'studio.mjs'), pathToFileURL(file).href);

/**
 * Heavy work in a thread of its own, which begins with the first of it. The file answers each message with `{result}`
 * or `{error}`. It gets one at a time, and people take turns: nobody waits behind the sixty pictures of somebody else.
 */
export function createThread<Wishes extends object>(file: string, workerData?: string) {
  let worker: Worker | null = null;
  let running: Job | undefined;
  /** By whoever asked. */
  const lines = new Lines<Job>();

  function goOn() {
    if (running) return;
    running = lines.next();
    if (!running) return;
    worker ??= start();
    worker.postMessage(running.wish);
  }

  function finish(done: (job: Job) => void) {
    const job = running;
    running = undefined;
    if (job) done(job);
    goOn();
  }

  function start() {
    // Without the options of this process: they would load what translates the server's own files.
    const started = new Worker(file, { workerData, execArgv: ['--no-warnings'] });
    /** Only what it was doing is lost with a thread. */
    const fail = (error: Error) => {
      if (worker !== started) return;
      worker = null;
      finish(({ reject }) => reject(error));
    };
    started.on('message', ({ result, error }: Answer) =>
      finish(({ resolve, reject }) => (error === undefined ? resolve(result as never) : reject(new Error(error)))),
    );
    started.on('error', fail);
    started.on('exit', () => fail(new Error('The thread has ended.')));
    started.unref();
    return started;
  }

  return {
    ask: <Result>(wish: Wishes): Promise<Result> =>
      new Promise((resolve, reject) => {
        lines.add({ wish, resolve, reject }, asker());
        goOn();
      }),

    close: async () => {
      const last = worker;
      worker = null;
      const left = [...(running ? [running] : []), ...lines.clear()];
      running = undefined;
      for (const { reject } of left) reject(new Error('The server has ended.'));
      if (!last) return;
      if (!workerData) return last.terminate();
      // Ended in the middle of a picture, by us or with the process, what draws it would take the whole process along.
      const ended = once(last, 'exit');
      last.ref();
      last.postMessage({ isEnd: true });
      await ended;
    },
  };
}
