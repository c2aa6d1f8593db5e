/*
 * Collects which feed cards were seen and reports them to the server in batches.
 * `trackImpressions` drops placeholders and repetitions, and groups the rest by source. A batch
 * goes out through `flush` when the timer ends, enough cards have gathered or the user leaves. The
 * module creates one reporter for its exported functions, so their callers share one memory, one
 * batch and one timer.
 */
import { onLeaveApplication } from '@/helpers/device/window/watchLeaving';
import { globalApi, sendKeepAlive } from '@/helpers/net/api';
import type { FeedEventBatch } from '@/types/feed';
import { markVisibleIds } from './impressionDebug';

const FLUSH_DELAY = 20_000;
const FLUSH_COUNT = 100;
const MAX_SEEN = 20_000;
const PATH = 'userActivities/feed-events';

interface Seen {
  _id?: string;
  type?: string;
}

interface Options {
  /** Sends a batch; `keepAlive` lets the request finish after the page was closed. */
  send: (batch: FeedEventBatch, keepAlive: boolean) => void;
  /**
   * Called once, at the first impression. It must call `leave` when the user leaves the page, to send the remaining
   * batch.
   */
  watchLeaving: (leave: (keepAlive: boolean) => void) => void;
  maxSeen?: number;
}

export function createImpressionReporter({ send, watchLeaving, maxSeen = MAX_SEEN }: Options) {
  // Keys stay here after a batch was sent, which prevents repetitions, while `waiting` holds only
  // what the next batch will contain.
  const seen = new Set<string>();
  let waiting = new Map<string, { storyline: Set<string>; character: Set<string> }>();
  let count = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isWatching = false;

  function flush(keepAlive = false) {
    // A timer may still end after the user's leaving has emptied the batch, so an empty batch is
    // normal here.
    if (!count) return;
    const groups = [...waiting].map(([source, { storyline, character }]) => ({
      source,
      storyline: [...storyline],
      character: [...character],
    }));
    waiting = new Map();
    count = 0;
    send({ groups }, keepAlive);
  }

  function add(_id: string, kind: 'storyline' | 'character', source: string) {
    const key = `${source}:${kind}:${_id}`;
    if (seen.has(key)) return;
    seen.add(key);
    const ids = waiting.get(source) ?? { storyline: new Set(), character: new Set() };
    // After `seen` was cleared, an ID can still be waiting in the current batch. It must not be
    // counted twice.
    if (!ids[kind].has(_id)) count += 1;
    ids[kind].add(_id);
    waiting.set(source, ids);
  }

  return {
    flush,
    trackImpressions(items: readonly Seen[] | null | undefined, source: string | null | undefined) {
      if (!items?.length || !source) return;
      markVisibleIds(items.flatMap(({ _id }) => _id ?? []));
      if (!isWatching) watchLeaving(flush);
      isWatching = true;
      // The limit is checked before adding, so a single call can exceed it. Clearing forgets
      // everything, and cards seen earlier are then reported again.
      if (seen.size > maxSeen) seen.clear();
      const before = count;
      for (const { _id, type } of items) {
        if (_id && !_id.startsWith('skeleton')) add(_id, type === 'character' ? 'character' : 'storyline', source);
      }
      if (count === before) return;
      if (count >= FLUSH_COUNT) {
        clearTimeout(timer);
        timer = undefined;
        flush();
      } else {
        // A running timer is kept, so the delay counts from the first waiting card and steady
        // scrolling can't postpone the batch.
        timer ??= setTimeout(() => {
          timer = undefined;
          flush();
        }, FLUSH_DELAY);
      }
    },
  };
}

export const { trackImpressions, flush } = createImpressionReporter({
  send(batch, keepAlive) {
    // If the keep-alive request can't be handed over, the batch goes out as a normal request.
    if (keepAlive && sendKeepAlive(PATH, batch)) return;
    globalApi.post(PATH, batch).catch(() => {});
  },
  watchLeaving: onLeaveApplication,
});
