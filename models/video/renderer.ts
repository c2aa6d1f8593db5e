import { join } from 'node:path';
import { createWorkerPool } from '../../kit/workerPool';
import type { Rendered } from './render';
import type { Task } from './renderThread';

/** Renders videos in worker threads, so that the server can answer other requests meanwhile. */
export function createRenderer() {
  const studio = createWorkerPool<Task>(join(__dirname, 'renderThread.ts'), { threads: 3 });
  return {
    render: (task: Task): Promise<Rendered> => studio.ask(task),
    close: studio.close,
  };
}
