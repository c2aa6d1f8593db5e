import { fork } from 'node:child_process';
import { constants, setPriority } from 'node:os';
import { Worker } from 'node:worker_threads';

/** Whoever does heavy work for the server. */
export interface Hands extends Pick<Worker, 'on' | 'postMessage' | 'terminate' | 'unref'> {
  /** Leaves the processors to everybody else from now on, or `only` to calls. */
  giveWay?(only?: 'calls'): void;
}

/** What runs out of it ends alone. */
const MOST_MEMORY_MB = 2048;

/** A thread of this process: it can be ended midway only while it runs plain TypeScript. */
export function threadOf(file: string, workerData: unknown): Hands {
  const worker = new Worker(file, {
    workerData,
    // Without the options of this process: they would load what translates the server's own files.
    execArgv: ['--no-warnings'],
    resourceLimits: { maxOldGenerationSizeMb: MOST_MEMORY_MB },
  });
  let task: number | undefined;
  worker.on('message', (told: { task?: number }) => {
    task ??= told.task;
  });
  return Object.assign(worker, { giveWay: (only?: 'calls') => void (task && leaveToOthers(task, only)) });
}

const { PRIORITY_BELOW_NORMAL, PRIORITY_LOW } = constants.priority;
function leaveToOthers(task: number, only?: 'calls') {
  // It may have ended.
  try {
    setPriority(task, only ? PRIORITY_BELOW_NORMAL : PRIORITY_LOW);
  } catch {}
}

/**
 * A process of its own: it can be ended whatever it is at, gives back all of its memory then, and takes none of the threads
 * that this one has for files.
 */
export function processOf(file: string, data: object): Hands {
  const child = fork(file, {
    execArgv: ['--no-warnings', `--max-old-space-size=${MOST_MEMORY_MB}`],
    serialization: 'advanced',
    // What draws pictures allocates in many threads: each would keep a part of the memory to itself.
    env: { ...process.env, MALLOC_ARENA_MAX: '2' },
  });
  child.send(data);
  return {
    on: child.on.bind(child) as unknown as Worker['on'],
    postMessage: (message: object) => void child.send(message),
    terminate: async () => Number(child.kill('SIGKILL')),
    giveWay: only => leaveToOthers(child.pid!, only),
    unref() {
      child.unref();
      child.channel?.unref();
    },
  };
}
