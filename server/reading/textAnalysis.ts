import { join } from 'node:path';
import type { RemoteModuleCaller } from '../../kit/remoteModule';
import { createWorkerPool } from '../../kit/workerPool';
import type { TextAnalysisModules } from './readers';

const TIMEOUT_MS = 20_000;

/**
 * Analyses long texts by users in other processes with a timeout, so that malicious texts can't block the server.
 * `videos('planFor', order)` calls that function in such a process.
 */
export function createTextAnalysisPool() {
  const studio = createWorkerPool<{ about: keyof TextAnalysisModules; how: string; args: unknown[] }>(
    join(__dirname, 'readers.ts'),
    {
      timeoutMs: TIMEOUT_MS,
    },
  );
  const call =
    <About extends keyof TextAnalysisModules>(about: About): RemoteModuleCaller<TextAnalysisModules[About]> =>
    (how, ...args) =>
      studio.ask({ about, how, args });
  return {
    videos: call('videos'),
    noises: call('noises'),
    shown: call('shown'),
    songs: call('songs'),
    /** Starts a worker in advance, because that takes seconds. */
    wake: () => studio.wake(1),
    close: studio.close,
  };
}

export type TextAnalysisPool = ReturnType<typeof createTextAnalysisPool>;
