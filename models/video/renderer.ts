import { join } from 'node:path';
import { createWorkerPool } from '../../kit/workerPool';
import type { RenderedVideo } from './render';
import type { VideoRenderTask } from './renderThread';

/** Renders videos in worker threads, so that the server can answer other requests meanwhile. */
export function createVideoRenderer() {
  const studio = createWorkerPool<VideoRenderTask>(join(__dirname, 'renderThread.ts'), { threads: 3 });
  return {
    render: (task: VideoRenderTask): Promise<RenderedVideo> => studio.ask(task),
    close: studio.close,
  };
}
