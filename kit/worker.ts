import { fork } from 'node:child_process';
import { Worker as NodeWorker } from 'node:worker_threads';

export type ServerWorker = Pick<NodeWorker, 'on' | 'postMessage' | 'terminate' | 'unref'>;

const MAX_MEMORY_MB = 2048;

/** Threads can be stopped midway only while they run JavaScript, not native code. */
export const startWorkerThread = (file: string, workerData: object): ServerWorker =>
  new NodeWorker(file, {
    workerData,
    // By default, the thread would get this process's options, which load the TypeScript compiler.
    execArgv: ['--no-warnings'],
    resourceLimits: { maxOldGenerationSizeMb: MAX_MEMORY_MB },
  });

/**
 * A child process can be stopped at any time, returns all its memory then, and doesn't use this process's threads for
 * file access.
 */
export function startWorkerProcess(file: string, data: object): ServerWorker {
  const child = fork(file, {
    execArgv: ['--no-warnings', `--max-old-space-size=${MAX_MEMORY_MB}`],
    serialization: 'advanced',
    // The image library allocates memory in many threads, and glibc would keep a part of it for each thread.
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
