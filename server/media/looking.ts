import { join } from 'node:path';
import type { SharpOptions } from 'sharp';
import { createWorkerPool } from '../../kit/workerPool';
import type { Look, Looks } from './opening';

type Rest<Name extends keyof Looks> = Parameters<Looks[Name]> extends [unknown, ...infer Others] ? Others : never;

/** The largest photograph takes some seconds, on a busy machine some more. */
const TIMEOUT_MS = 30_000;

const studio = createWorkerPool<Look>(join(__dirname, 'opening.ts'), { timeoutMs: TIMEOUT_MS });

/**
 * Looks at a file that somebody has sent as a picture. A few bytes can be hours of work, in as many ways as there are
 * kinds of pictures: so it is opened where it can be given up, and where nobody else needs the threads that it takes.
 */
export const lookAt = <Name extends keyof Looks>(
  name: Name,
  file: string,
  options: SharpOptions = {},
  ...rest: Rest<Name>
): Promise<Awaited<ReturnType<Looks[Name]>>> => studio.ask({ name, file, options, rest });
