import { fork } from 'node:child_process';
import { Worker as NodeWorker } from 'node:worker_threads';

/** A thread or a process that works for the server. */
export type Worker = Pick<NodeWorker, 'on' | 'postMessage' | 'terminate' | 'unref'>;

/** One that needs more ends alone. */
const MAX_MEMORY_MB = 2048;

/** A thread of this process: it can be ended midway only while it runs plain TypeScript. */
export const threadOf = (file: string, workerData: object): Worker =>
  new NodeWorker(file, {
    workerData,
    // Without the options of this process: they would load what translates the server's own files.
    execArgv: ['--no-warnings'],
    resourceLimits: { maxOldGenerationSizeMb: MAX_MEMORY_MB },
  });

/**
 * A process of its own: it can be ended whatever it is at, gives back all of its memory then, and takes none of the threads
 * that this one has for files.
 */
export function processOf(file: string, data: object): Worker {
  const child = fork(file, {
    execArgv: ['--no-warnings', `--max-old-space-size=${MAX_MEMORY_MB}`],
    serialization: 'advanced',
    // What draws pictures allocates in many threads: each would keep a part of the memory to itself.
    env: { ...process.env, MALLOC_ARENA_MAX: '2' },
  });
  child.send(data);
  return {
    on: child.on.bind(child) as unknown as NodeWorker['on'],
    postMessage: (message: object) => void child.send(message),
    terminate: async () => Number(child.kill('SIGKILL')),
    unref() {
      child.unref();
      child.channel?.unref();
    },
  };
}
