import { join } from 'node:path';
import { countInHaste, Uncounted, warmTokenizer } from '@/helpers/text/tokens';
import type { Call } from '../../kit/area';
import { ApiError, nobodyWaits } from '../../kit/errors';
import { createWorkerPool } from '../../kit/workerPool';

/** Letters that are counted in one go: the nastiest take some hundredths of a second. */
const PORTION = 10_000;
/** Longer than the longest story takes while many others are counted. */
const TIMEOUT_MS = 60_000;

/**
 * Counts what people write in tokens. What takes more than a moment is counted in threads of its own, by turns, and only for
 * as long as somebody waits for it.
 */
export function createCounter() {
  const studio = createWorkerPool<{ texts: string[] }>(join(__dirname, 'counting.ts'), {
    timeoutMs: TIMEOUT_MS,
    inThreads: true,
  });
  return {
    /**
     * Does what counts texts within `haste`, and does it again once all of them are counted: what it has changed by then has
     * to be undone when it fails, as `store.together` does.
     */
    async counted<T>({ request }: Pick<Call, 'request'>, work: (haste: <U>(counting: () => U) => U) => T): Promise<T> {
      await warmTokenizer();
      const known = new Map<string, number>();
      const end = performance.now() + TIMEOUT_MS;
      while (true) {
        try {
          return work(counting => countInHaste(known, counting));
        } catch (error) {
          if (!(error instanceof Uncounted)) throw error;
          for (const texts of portionsOf(error.pieces)) {
            if (request.socket.destroyed) throw nobodyWaits();
            if (performance.now() > end) throw new ApiError(503, 'This takes too long. Please try again later.');
            const counts = await studio.ask<number[]>({ texts });
            for (const [i, text] of texts.entries()) known.set(text, counts[i]!);
          }
        }
      }
    },
    close: studio.close,
  };
}

export type Counter = ReturnType<typeof createCounter>;

function* portionsOf(texts: readonly string[]) {
  let portion: string[] = [];
  let letters = 0;
  for (const text of texts) {
    portion.push(text);
    letters += text.length;
    if (letters < PORTION) continue;
    yield portion;
    [portion, letters] = [[], 0];
  }
  if (portion.length) yield portion;
}
