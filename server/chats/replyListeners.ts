import { LRUCache } from 'lru-cache';
import type { StreamWriter } from '../../kit/stream';

/**
 * If no client has asked for the result within this time, none waits any more. Clients that lost the connection ask
 * every two seconds.
 */
const TIMEOUT_MS = 15_000;

const asked = new LRUCache<string, true>({ max: 10_000, ttl: TIMEOUT_MS });

export const markReplyAsRequested = (choiceId: string) => asked.set(choiceId, true);

export function createReplyListenerCheck(choiceId: string, out: Pick<StreamWriter, 'gone'>) {
  let heardAt = Date.now();
  return () => {
    if (!out.gone) heardAt = Date.now();
    return Date.now() - heardAt < TIMEOUT_MS || asked.get(choiceId) !== undefined;
  };
}
