import { LRUCache } from 'lru-cache';
import type { StreamWriter } from '../../kit/stream';

/** Whoever has lost the line asks every two seconds what has become of it. */
const TIMEOUT_MS = 15_000;

const asked = new LRUCache<string, true>({ max: 10_000, ttl: TIMEOUT_MS });

/** Notes that somebody asks for a reply, and for what is being made of it. */
export const noteAsked = (choiceId: string) => asked.set(choiceId, true);

/** Answers whether anybody still waits for what is made of a reply: on its stream, or by asking for it since that ended. */
export function listenersOf(choiceId: string, out: Pick<StreamWriter, 'gone'>) {
  let heardAt = Date.now();
  return () => {
    if (!out.gone) heardAt = Date.now();
    return Date.now() - heardAt < TIMEOUT_MS || asked.get(choiceId) !== undefined;
  };
}
