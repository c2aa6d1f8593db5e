import { availableParallelism, loadavg } from 'node:os';
import { join } from 'node:path';
import { ApiError, type ErrorBody } from './errors';
import { FairQueue } from './fairQueue';
import { processOf, threadOf, type Worker } from './worker';

interface Answer {
  /** It has loaded its file by now. */
  isReady?: boolean;
  /** It remembers so much that another should take its place. */
  isFull?: boolean;
  result?: unknown;
  error?: string;
  /** What the job was refused with, to be told as it stands. */
  refusal?: { status: number; body: ErrorBody };
}

interface Thread {
  worker: Worker;
  ready: Promise<void>;
  isReady: boolean;
  isFull: boolean;
  job?: { resolve: (result: unknown) => void; reject: (error: Error) => void };
  timeout?: NodeJS.Timeout;
  idleTimeout?: NodeJS.Timeout;
}

interface Options {
  /** How many jobs run at once. */
  threads?: number;
  /** How many of them one client can have, so that others needn't wait for the end of a long one. */
  perClient?: number;
  /** A job that takes longer, in milliseconds, is given up. Nobody waits for jobs without it, such as songs and videos. */
  timeoutMs?: number;
  /**
   * For files of ours that are plain TypeScript: those that need libraries of the machine, as for pictures, can't be ended
   * midway in a thread, and leave their memory to this process.
   */
  inThreads?: boolean;
  /** Threads that nobody needs end after so many milliseconds. */
  idle?: number;
  /** What a file of ours finds by `getEnvironmentData('secret')`. */
  secret?: Uint8Array;
}

/** Each holds a hundred megabytes and more, and starts in a second or two. */
const IDLE_MS = 120_000;
/** The longest video on a busy machine is done by then. */
const ENDLESS_MS = 30 * 60_000;

/** Of all kinds of long jobs together, one client's leave some processors to others. */
const longJobs = new FairQueue(Number.POSITIVE_INFINITY, Math.max(2, availableParallelism() - 3));

/** Everything takes so many times as long while the machine has more to do than it has processors. */
const slowness = () => Math.max(1, loadavg()[0]! / availableParallelism());

let isModest = false;
/** Long jobs leave the processors to calls from now on. */
export function putCallsFirst() {
  isModest = true;
}

/** Runs jobs in threads or processes of their own, by a file of ours that exports `make(wish)`. */
export const createWorkerPool = <Wishes extends object>(file: string, options: Options = {}) =>
  createScriptPool<Wishes>(
    join(__dirname, 'studio.mjs'),
    { inThreads: false, ...options },
    { file, secret: options.secret },
  );

/**
 * The same by a plain script, which says `{isReady}` once and then answers each message with `{result}` or `{error}`. Threads
 * start when they are needed.
 */
export function createScriptPool<Wishes extends object>(
  file: string,
  { threads: max = 2, perClient = 1, timeoutMs, inThreads = true, idle = IDLE_MS }: Options = {},
  data: object = {},
) {
  const queue = new FairQueue(max, perClient);
  let threads: Thread[] = [];
  let hasEnded = false;

  function start() {
    const worker = (inThreads ? threadOf : processOf)(file, { ...data, isModest: isModest && !timeoutMs });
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
      if (!thread.job) rest(thread);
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

  /** A thread that isn't needed for a while ends: that gives back its memory. */
  function rest(thread: Thread) {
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

  /** Only the job that it was doing is lost with a thread. */
  function fail(thread: Thread, error: Error) {
    if (!threads.includes(thread)) return;
    remove(thread);
    const { job } = thread;
    // It takes seconds until another is ready, and the next job may be somebody else's.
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
        const giveUp = () => fail(thread, new ApiError(503, 'This takes too long, and was given up.'));
        thread.timeout = setTimeout(giveUp, (timeoutMs ?? ENDLESS_MS) * slowness()).unref();
      });
    });
  }

  return {
    ask<Result>(wish: Wishes): Promise<Result> {
      // Where somebody has several jobs, others are to find a thread that is ready.
      if (!hasEnded && threads.length < max && threads.every(({ job }) => job)) start();
      const job = () => run(wish);
      return queue.run(() => (timeoutMs ? job() : longJobs.run(job))) as Promise<Result>;
    },

    /** Has so many threads ready for whoever asks next. */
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
