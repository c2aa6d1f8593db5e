import { join } from 'node:path';
import type { SharpOptions } from 'sharp';
import { createWorkerPool } from '../../kit/workerPool';
import type { ImageOperationJob, ImageOperations } from './opening';

type Rest<Name extends keyof ImageOperations> =
  Parameters<ImageOperations[Name]> extends [unknown, ...infer Others] ? Others : never;

const TIMEOUT_MS = 30_000;

const studio = createWorkerPool<ImageOperationJob>(join(__dirname, 'opening.ts'), { timeoutMs: TIMEOUT_MS });

/**
 * Opens an uploaded image in a separate process with a timeout, because a small malicious file can take hours to
 * decode.
 */
export const runImageOperation = <Name extends keyof ImageOperations>(
  name: Name,
  file: string,
  options: SharpOptions = {},
  ...rest: Rest<Name>
): Promise<Awaited<ReturnType<ImageOperations[Name]>>> => studio.ask({ name, file, options, rest });
