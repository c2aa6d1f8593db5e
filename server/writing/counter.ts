import { join } from 'node:path';
import { countTokensWithinTimeLimit, TokenCountTimeoutError, warmTokenizer } from '@/helpers/text/tokens';
import type { Call } from '../../kit/area';
import { ApiError, clientDisconnectedError } from '../../kit/errors';
import { createWorkerPool } from '../../kit/workerPool';

/** Even the slowest texts of this length take less than 0.1 seconds. */
const CHARACTERS_COUNTED_AT_ONCE = 10_000;
/** Enough for the longest story on a busy server. */
const TIMEOUT_MS = 60_000;

export function createTokenCounter() {
  const studio = createWorkerPool<{ texts: string[] }>(join(__dirname, 'counting.ts'), {
    timeoutMs: TIMEOUT_MS,
    inThreads: true,
  });
  return {
    /**
     * Runs `work`, which must count texts inside `haste`. If some texts take too long, `haste` throws, they are counted
     * in a worker, and `work` runs again. Its changes must therefore be undone after an error, as `store.together`
     * does.
     */
    async counted<T>({ request }: Pick<Call, 'request'>, work: (haste: <U>(counting: () => U) => U) => T): Promise<T> {
      await warmTokenizer();
      const known = new Map<string, number>();
      const end = performance.now() + TIMEOUT_MS;
      while (true) {
        try {
          return work(counting => countTokensWithinTimeLimit(known, counting));
        } catch (error) {
          if (!(error instanceof TokenCountTimeoutError)) throw error;
          for (const texts of portionsOf(error.pieces)) {
            if (request.socket.destroyed) throw clientDisconnectedError();
            if (performance.now() > end) throw new ApiError(503, 'This is taking too long. Please try again later.');
            const counts = await studio.ask<number[]>({ texts });
            for (const [i, text] of texts.entries()) known.set(text, counts[i]!);
          }
        }
      }
    },
    close: studio.close,
  };
}

export type TokenCounter = ReturnType<typeof createTokenCounter>;

function* portionsOf(texts: readonly string[]) {
  let portion: string[] = [];
  let letters = 0;
  for (const text of texts) {
    portion.push(text);
    letters += text.length;
    if (letters < CHARACTERS_COUNTED_AT_ONCE) continue;
    yield portion;
    [portion, letters] = [[], 0];
  }
  if (portion.length) yield portion;
}
