import { availableParallelism, loadavg } from 'node:os';
import { join } from 'node:path';
import { asker, crowdOfAsker, GUESTS, hangingUp, lineOfAsker, placeOfAsker } from './asker';
import { ApiError, type ErrorBody } from './errors';
import { type Hands, processOf, threadOf } from './hands';
import { Lines, type MayHave } from './lines';
import { type Processors, processors } from './processors';

interface Answer {
  /** It has read its own file by now. */
  isReady?: boolean;
  /** It remembers so much that another should take its place. */
  isFull?: boolean;
  result?: unknown;
  error?: string;
  /** What the work was refused with, to be told as it stands. */
  refusal?: { status: number; body: ErrorBody };
}

interface Job {
  wish: object;
  /** Seconds that it will take. */
  work: number;
  began?: number;
  /** Gives its processor back. */
  giveBack?: () => void;
  /** Leaves its processor to others. */
  giveWay?: () => void;
  /** Nobody waits for it any more. */
  isLeft: () => boolean;
  line: string;
  place: string;
  crowd: string;
  resolve: (result: never) => void;
  reject: (error: Error) => void;
}

interface Thread {
  worker: Hands;
  isReady: boolean;
  isFull?: boolean;
  hasWorked?: boolean;
  /** It has worked for guests or for those who want much, and leaves the processors to others since. */
  givesWay?: boolean;
  job?: Job;
  limit?: NodeJS.Timeout;
  /** Ends it where nobody needs it. */
  rest?: NodeJS.Timeout;
}

/** Each holds a hundred megabytes and more, and begins anew in a second or two. */
const IDLE_MS = 120_000;

/** What takes more seconds than this leaves one of several threads free for everybody else. */
const LONG = 8;

/**
 * Whoever wants a song or a comic now and then waits for one that is being made, and not for a turn of each place that has
 * always another made: so many seconds.
 */
const AHEAD = 5;

/**
 * The longest film on a busy machine is done by then, in milliseconds. What never ends would keep its maker from having
 * anything else made, with its price held, and a few of them everybody.
 */
const ENDLESS_MS = 30 * 60_000;

/** In milliseconds: those who hold all may have had clearly more by then than somebody who waits. */
const LOOK_AGAIN_MS = 1000;

interface Options<Wishes> {
  /**
   * How many work at once. Those of one line never take more than one of them, or as many as `each` says, and where all are
   * held, one more begins for whoever's place has none. Where guests hold that, too, there is another for whoever is none.
   */
  threads?: number;
  each?: number;
  /** About how many seconds something takes: what is short comes first, and nobody waits for long work only. */
  workOf?: (wish: Wishes) => number;
  /** A work that takes longer, in milliseconds, is given up; without it, only what never ends. */
  patience?: number;
  /**
   * For files of ours that are plain TypeScript: those that need libraries of the machine, as for pictures, can't be ended
   * midway in a thread, and leave their memory to this process.
   */
  inThreads?: boolean;
  /** So many stay though nobody needs them. */
  kept?: number;
  /** For how many milliseconds the others do. */
  idle?: number;
  /** Shared by everything: a place has so many of them at once for what takes as long as it likes. */
  shared?: Processors;
  /** Waits for none of them to be free. */
  isShort?: boolean;
  /** What a file of ours finds by `getEnvironmentData('secret')`. */
  secret?: Uint8Array;
}

/**
 * How many times as long everything takes where more is to be done than there are processors for. Whoever reads a wish would
 * else be given up before they have begun, and so would the next, for as long as others sing and film.
 */
const slowness = () => Math.max(1, loadavg()[0]! / availableParallelism());

let areCallsFirst = false;
/** Whatever may take as long as it likes leaves the processors to calls from now on: to forty songs at once, too. */
export function putCallsFirst() {
  areCallsFirst = true;
}

const ended = () => new Error('The server has ended.');

/** The same for a file of ours that exports `make(wish)`. */
export const createStudio = <Wishes extends object>(file: string, options?: Options<Wishes>) =>
  createThread<Wishes>(
    join(__dirname, 'studio.mjs'),
    { file, secret: options?.secret, isModest: areCallsFirst && !options?.patience },
    { isShort: Boolean(options?.patience), ...options },
  );

/**
 * Heavy work in threads of its own, which begin with the first of it. The file answers each message with `{result}`
 * or `{error}`. Each gets one at a time, and people take turns: nobody waits behind the sixty pictures of somebody else.
 */
export function createThread<Wishes extends object>(
  file: string,
  workerData?: { file: string; secret?: Uint8Array; isModest?: boolean },
  {
    threads: most = 1,
    each = 1,
    workOf = () => 1,
    patience,
    inThreads = !workerData,
    kept = 0,
    idle = IDLE_MS,
    shared = processors,
    isShort = true,
  }: Options<Wishes> = {},
) {
  let threads: Thread[] = [];
  let hasEnded = false;
  /** By whoever asked. */
  const lines = new Lines<Job>(AHEAD);
  shared.join(goOn);
  /** One more begins for whoever comes from elsewhere, and others for those who have less in work than whoever holds all. */
  const last = most + 1 + each;
  let again: NodeJS.Timeout | undefined;

  /** Whose turn it is: of those who may have one, nobody has clearly less in work. */
  function upNext(mayHave: MayHave<Job>) {
    let next = lines.first(mayHave);
    for (let ahead = next; ahead; ) {
      next = ahead;
      const { place } = next;
      ahead = lines.first(
        (line, crowd, job) => !job.isLeft() && shared.comesBefore(crowd, place) && mayHave(line, crowd, job),
      );
    }
    return next;
  }

  function goOn() {
    clearTimeout(again);
    for (const { job } of threads) if (job?.isLeft()) job.giveWay?.();
    while (true) {
      const held = threads.flatMap(({ job }) => job ?? []);
      if (held.length >= last) return;
      const places = new Set(held.map(({ place }) => place));
      const areGuests = held.every(({ crowd }) => crowd === GUESTS);
      const own = (line: string) => held.filter(job => job.line === line).length;
      const mayHave = (line: string, _crowd: string, { work, place, crowd, isLeft }: Job) => {
        if (own(line) >= each || (!isShort && !shared.hasRoom(crowd))) return false;
        // One of the last is always there for somebody who waits, and nobody does for what others have left.
        if (isLeft()) return held.length < most;
        const before = held.filter(job => !shared.comesBefore(crowd, job.crowd) && !job.isLeft());
        if (before.length < most)
          return work <= LONG || most === 1 || before.filter(job => job.work > LONG).length < most - 1;
        if (areGuests && crowd !== GUESTS) return true;
        return held.length === most && !places.has(place) && (places.size === 1 || lines.isAhead(crowd));
      };
      const turn = upNext(mayHave);
      if (!turn) {
        if (!lines.first()) return;
        // Where people wait already, whoever comes from elsewhere is to find one that is ready.
        if (threads.length - held.length < each && threads.length < last) start();
        again = setTimeout(goOn, LOOK_AGAIN_MS).unref();
        return;
      }
      // To begin takes a thread seconds: whoever has ended meanwhile goes on with the next.
      const free = threads.filter(({ job, isReady }) => !job && isReady);
      if (free.length) {
        const next = lines.next((line, crowd, job) => crowd === turn.place && mayHave(line, crowd, job));
        // Who comes before whom changes with every moment.
        if (!next) continue;
        const isLast = next.crowd === GUESTS || next.isLeft() || shared.isLast(next.crowd);
        const isFor = ({ givesWay = false }: Thread) => givesWay === isLast;
        begin(free.find(isFor) ?? free[0]!, next);
      } else if (threads.some(({ isReady }) => !isReady)) return;
      else start();
    }
  }

  function begin(thread: Thread, job: Job) {
    thread.job = job;
    thread.hasWorked = true;
    const giveWay = () => {
      if (!areCallsFirst || thread.givesWay || thread.job !== job) return;
      thread.givesWay = true;
      thread.worker.giveWay?.();
    };
    job.giveWay = giveWay;
    if (job.crowd === GUESTS || job.isLeft()) giveWay();
    job.giveBack = shared.take(job.crowd, goOn, { isShort, giveWay });
    clearTimeout(thread.rest);
    job.began = performance.now();
    thread.worker.postMessage(job.wish);
    const tooLong = () => fail(thread, new ApiError(503, 'This takes too long, and was given up.'));
    thread.limit = setTimeout(tooLong, (patience ?? ENDLESS_MS) * slowness()).unref();
  }

  function finish(thread: Thread, done: (job: Job) => void) {
    const { job } = thread;
    thread.job = undefined;
    clearTimeout(thread.limit);
    if (job) {
      const more = Math.floor((performance.now() - job.began!) / 1000) - job.work;
      if (more > 0) lines.charge(job.line, job.crowd, more);
      done(job);
    }
    rest(thread);
    if (job) {
      shared.order(job.crowd, -job.work);
      job.giveBack?.();
    }
    goOn();
  }

  /** Whoever is free for long gives back what they hold, and who holds too much does so at once. Those that stay begin anew. */
  function rest(thread: Thread) {
    clearTimeout(thread.rest);
    if (!threads.includes(thread)) return;
    if (thread.isFull) return leave(thread);
    const mayStay = () => threads.length <= kept && !thread.hasWorked;
    thread.rest = setTimeout(() => mayStay() || leave(thread), idle).unref();
  }

  function leave(thread: Thread) {
    threads = threads.filter(one => one !== thread);
    thread.worker.terminate();
    if (threads.length < kept) start();
  }

  /** Only what it was doing is lost with a thread. */
  function fail(thread: Thread, error: Error) {
    if (!threads.includes(thread)) return;
    threads = threads.filter(one => one !== thread);
    thread.worker.terminate();
    // It takes seconds until another is ready, and the next to ask is somebody else.
    if (thread.job) start();
    // Where none can begin, nobody waits for ever.
    if (!thread.isReady) {
      const lost = lines.next();
      if (lost) shared.order(lost.crowd, -lost.work);
      lost?.reject(error);
    }
    finish(thread, ({ reject }) => reject(error));
  }

  function start(): Thread {
    const thread: Thread = {
      // Only a studio tells.
      isReady: !workerData,
      worker: inThreads ? threadOf(file, workerData) : processOf(file, workerData!),
    };
    const { worker } = thread;
    worker.on('message', ({ isReady, isFull, result, error, refusal }: Answer) => {
      if (isFull) {
        thread.isFull = true;
        // What it has begun meanwhile is finished first.
        if (!thread.job) rest(thread);
        return;
      }
      if (isReady) {
        thread.isReady = true;
        // A studio does so by itself.
        if (areCallsFirst && !workerData) worker.giveWay?.('calls');
        // Others than studios have work by then.
        if (!thread.job) rest(thread);
        return goOn();
      }
      finish(thread, ({ resolve, reject }) => {
        if (refusal) reject(new ApiError(refusal.status, refusal.body.message, refusal.body));
        else if (error === undefined) resolve(result as never);
        else reject(new Error(error));
      });
    });
    worker.on('error', error => fail(thread, error as Error));
    worker.on('exit', () => fail(thread, new Error('The thread has ended.')));
    worker.unref();
    threads.push(thread);
    return thread;
  }

  return {
    ask: <Result>(wish: Wishes): Promise<Result> =>
      new Promise((resolve, reject) => {
        // Whoever has waited for the work of somebody else begins when that fails.
        if (hasEnded) return reject(ended());
        const [line, place, crowd] = [lineOfAsker(), placeOfAsker(), crowdOfAsker()];
        const work = workOf(wish);
        const isLeft = hangingUp();
        const job = { wish, work, isLeft, line, place, crowd, resolve, reject };
        lines.add(job, line, { about: asker(), place: crowd, work, isLeft });
        shared.order(crowd, work);
        goOn();
      }),

    /** Has so many threads ready for whoever asks next: all of them, and the one more that begins for others. */
    wake(count = most + 1) {
      while (threads.length < count) start();
    },

    close: async () => {
      hasEnded = true;
      clearTimeout(again);
      const all = threads;
      threads = [];
      const begun = all.flatMap(({ job }) => job ?? []);
      const left = [...begun, ...lines.clear()];
      shared.leave(goOn);
      for (const { crowd, work, giveBack } of left) {
        shared.order(crowd, -work);
        giveBack?.();
      }
      for (const thread of all) {
        for (const timer of [thread.limit, thread.rest]) clearTimeout(timer);
        // Its answer may be on the way already.
        thread.job = undefined;
      }
      for (const { reject } of left) reject(ended());
      await Promise.all(all.map(({ worker }) => worker.terminate()));
    },
  };
}
