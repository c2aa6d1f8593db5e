import { availableParallelism, loadavg } from 'node:os';
import { join } from 'node:path';
import { ApiError, type ErrorBody } from './errors';
import { FairQueue } from './fairQueue';
import { type ServerWorker, startWorkerProcess, startWorkerThread } from './worker';

interface Answer {
  isReady?: boolean;
  /** The worker uses so much memory that a new one should replace it. */
  isFull?: boolean;
  result?: unknown;
  error?: string;
  refusal?: { status: number; body: ErrorBody };
}

interface Thread {
  worker: ServerWorker;
  ready: Promise<void>;
  isReady: boolean;
  isFull: boolean;
  job?: { resolve: (result: unknown) => void; reject: (error: Error) => void };
  timeout?: NodeJS.Timeout;
  idleTimeout?: NodeJS.Timeout;
}

interface Options {
  threads?: number;
  /** Maximum number of jobs for each client, so that one client's long jobs can't block the others. */
  perClient?: number;
  /** Jobs that take longer are stopped. Missing for long jobs such as songs and videos. */
  timeoutMs?: number;
  /**
   * Use threads instead of child processes. Only for plain TypeScript: native libraries, as for images, can't be
   * stopped midway in a thread and don't return their memory.
   */
  inThreads?: boolean;
  /** Milliseconds after which an unused worker ends. */
  idle?: number;
  /** The worker reads it with `getEnvironmentData('secret')`. */
  secret?: Uint8Array;
}

/** How long an unused worker is kept. It needs more than 100 MB, but starting a new one takes one to two seconds. */
const IDLE_MS = 120_000;
/** Even the longest video on a busy machine is done by then. */
const DEFAULT_TIMEOUT_MS = 30 * 60_000;

/** Limits the long jobs of each client, so that some processors stay free for other clients. */
const longJobs = new FairQueue(Number.POSITIVE_INFINITY, Math.max(2, availableParallelism() - 3));

const getTimeoutFactor = () => Math.max(1, loadavg()[0]! / availableParallelism());

let isModest = false;
export function lowerPriorityOfWorkerJobs() {
  isModest = true;
}

/** The module must export `make(wish)`. */
export const createWorkerPool = <Wishes extends object>(file: string, options: Options = {}) =>
  createScriptWorkerPool<Wishes>(
    join(__dirname, 'jobRunner.mjs'),
    { inThreads: false, ...options },
    { file, secret: options.secret },
  );

/** The script posts `{isReady}` once and then answers each message with `{result}` or `{error}`. */
export function createScriptWorkerPool<Wishes extends object>(
  file: string,
  { threads: max = 2, perClient = 1, timeoutMs, inThreads = true, idle = IDLE_MS }: Options = {},
  data: object = {},
) {
  const queue = new FairQueue(max, perClient);
  let threads: Thread[] = [];
  let hasEnded = false;

  function start() {
    const worker = (inThreads ? startWorkerThread : startWorkerProcess)(file, {
      ...data,
      isModest: isModest && !timeoutMs,
    });
    let setReady = () => {};
    const ready = new Promise<void>(resolve => {
      setReady = resolve;
    });
    const thread: Thread = { worker, ready, isReady: false, isFull: false };
    worker.on('message', (answer: Answer) => {
      if (answer.isReady) {
        thread.isReady = true;
        setReady();
      } else if (answer.isFull) thread.isFull = true;
      else finish(thread, answer);
      if (!thread.job) stopAfterIdleTime(thread);
    });
    worker.on('error', error => fail(thread, error as Error));
    worker.on('exit', () => fail(thread, new Error('The thread has ended.')));
    worker.unref();
    threads.push(thread);
    return thread;
  }

  function finish(thread: Thread, { result, error, refusal }: Answer) {
    const { job } = thread;
    thread.job = undefined;
    clearTimeout(thread.timeout);
    if (refusal) job?.reject(new ApiError(refusal.status, refusal.body.message, refusal.body));
    else if (error !== undefined) job?.reject(new Error(error));
    else job?.resolve(result);
  }

  function stopAfterIdleTime(thread: Thread) {
    clearTimeout(thread.idleTimeout);
    if (!threads.includes(thread)) return;
    if (thread.isFull) remove(thread);
    else thread.idleTimeout = setTimeout(remove, idle, thread).unref();
  }

  function remove(thread: Thread) {
    threads = threads.filter(one => one !== thread);
    for (const timeout of [thread.timeout, thread.idleTimeout]) clearTimeout(timeout);
    return thread.worker.terminate();
  }

  function fail(thread: Thread, error: Error) {
    if (!threads.includes(thread)) return;
    remove(thread);
    const { job } = thread;
    // Starts a replacement now, because that takes seconds and other clients' jobs may be waiting.
    if (job && thread.isReady) start();
    job?.reject(error);
  }

  async function run(wish: Wishes) {
    if (hasEnded) throw ended();
    const free = threads.filter(({ job }) => !job);
    const thread = free.find(({ isReady }) => isReady) ?? free[0] ?? start();
    clearTimeout(thread.idleTimeout);
    return new Promise<unknown>((resolve, reject) => {
      thread.job = { resolve, reject };
      thread.ready.then(() => {
        thread.worker.postMessage(wish);
        const giveUp = () => fail(thread, new ApiError(503, 'This took too long and was stopped.'));
        thread.timeout = setTimeout(giveUp, (timeoutMs ?? DEFAULT_TIMEOUT_MS) * getTimeoutFactor()).unref();
      });
    });
  }

  return {
    ask<Result>(wish: Wishes): Promise<Result> {
      // If one client uses all workers, start another so that the next client needn't wait for it.
      if (!hasEnded && threads.length < max && threads.every(({ job }) => job)) start();
      const job = () => run(wish);
      return queue.run(() => (timeoutMs ? job() : longJobs.run(job))) as Promise<Result>;
    },

    wake(count = max) {
      while (threads.length < count) start();
    },

    async close() {
      hasEnded = true;
      await Promise.all(
        threads.map(thread => {
          thread.job?.reject(ended());
          return remove(thread);
        }),
      );
    },
  };
}

const ended = () => new Error('The server has ended.');
