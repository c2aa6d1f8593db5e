import { once } from 'node:events';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { Worker } from 'node:worker_threads';

interface Answer {
  id: number;
  result?: unknown;
  error?: string;
}

interface Waiting {
  resolve: (result: never) => void;
  reject: (error: Error) => void;
}

/** The same for a file of ours that exports `make(wish)`. */
export const createStudio = <Wishes extends object>(file: string) =>
  createThread<Wishes>(join(__dirname, 'studio.mjs'), pathToFileURL(file).href);

/**
 * Heavy work in a thread of its own, which begins with the first of it. The file answers each message `{id, ...wish}`
 * with `{id, result}` or `{id, error}`.
 */
export function createThread<Wishes extends object>(file: string, workerData?: string) {
  let worker: Worker | null = null;
  let count = 0;
  const waiting = new Map<number, Waiting>();

  function fail(error: Error) {
    worker = null;
    for (const { reject } of waiting.values()) reject(error);
    waiting.clear();
  }

  function start() {
    // Without the options of this process: they would load what translates the server's own files.
    const started = new Worker(file, { workerData, execArgv: ['--no-warnings'] });
    started.on('message', ({ id, result, error }: Answer) => {
      const one = waiting.get(id);
      waiting.delete(id);
      if (error === undefined) one?.resolve(result as never);
      else one?.reject(new Error(error));
    });
    started.on('error', fail);
    started.on('exit', () => worker === started && fail(new Error('The thread has ended.')));
    started.unref();
    return started;
  }

  return {
    ask<Result>(wish: Wishes): Promise<Result> {
      worker ??= start();
      const id = ++count;
      return new Promise((resolve, reject) => {
        waiting.set(id, { resolve, reject });
        worker!.postMessage({ id, ...wish });
      });
    },

    close: async () => {
      const running = worker;
      fail(new Error('The server has ended.'));
      if (!running) return;
      if (!workerData) return running.terminate();
      // Ended in the middle of a picture, by us or with the process, what draws it would take the whole process along.
      const ended = once(running, 'exit');
      running.ref();
      running.postMessage({ isEnd: true });
      await ended;
    },
  };
}
