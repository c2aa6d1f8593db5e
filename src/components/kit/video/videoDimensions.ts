/*
 * Looks up video sizes on the server and remembers them by URL. Calls made within 50 ms join one
 * batch, which is split into requests of at most 20 URLs. Callers asking for the same URL share
 * one promise until it settles; after that, known sizes come from the cache and unknown ones can
 * be requested again.
 */
import { VIDEO_HOSTS_READABLE_BY_SERVER } from '@/config/videoHosts';
import { api } from '@/helpers/net/api';

export interface Dimensions {
  width: number;
  height: number;
}

type Answer = Record<string, Partial<Dimensions> | null | undefined>;

interface Options {
  hosts: readonly string[];
  ask: (urls: string[]) => Promise<Answer | undefined>;
}

const BATCH_DELAY = 50;
const URLS_PER_REQUEST = 20;

/** Loads the dimensions of videos in batches, so that their frames have the right size before the videos load. */
export function createVideoDimensionsLoader({ hosts, ask }: Options) {
  const known = new Map<string, Dimensions>();
  const asked = new Map<string, Promise<Dimensions | null>>();
  let batch: { urls: string[]; answer: Promise<Answer> } | null = null;

  const getCachedVideoDimensions = (url: string) => known.get(url) ?? null;

  function joinBatch(url: string) {
    if (!batch) {
      const urls: string[] = [];
      const closing = new Promise(resolve => setTimeout(resolve, BATCH_DELAY));
      const answer = closing.then(() => {
        // Cleared before sending, so that later URLs open a new batch instead of joining a list
        // that has already been split.
        batch = null;
        return askAll(urls);
      });
      batch = { urls, answer };
    }
    batch.urls.push(url);
    return batch.answer;
  }

  async function askAll(urls: string[]): Promise<Answer> {
    // 45 URLs become parts of 20, 20 and 5, sent at the same time.
    const parts = Array.from({ length: Math.ceil(urls.length / URLS_PER_REQUEST) }, (_, i) =>
      urls.slice(i * URLS_PER_REQUEST, (i + 1) * URLS_PER_REQUEST),
    );
    try {
      return Object.assign({}, ...(await Promise.all(parts.map(part => ask(part)))));
    } catch {
      // After an error, the next call sends a new request.
      return {};
    }
  }

  async function learn(url: string) {
    // The defaults turn a missing entry or side into 0, which isn't cached.
    const { width = 0, height = 0 } = (await joinBatch(url))[url] ?? {};
    if (width > 0 && height > 0) known.set(url, { width, height });
    asked.delete(url);
    return getCachedVideoDimensions(url);
  }

  const isMeasured = (url: string) => {
    // URLs without a path after the host don't match. A port counts as part of the host.
    const host = /^https?:\/\/([^/]+)\//i.exec(url)?.[1];
    return host !== undefined && hosts.includes(host.toLowerCase());
  };

  return {
    getCachedVideoDimensions,
    /** Never rejects; null means that the size is unknown. */
    resolveVideoDimensions(url: string): Promise<Dimensions | null> {
      if (known.has(url) || !isMeasured(url)) return Promise.resolve(getCachedVideoDimensions(url));
      // learn() waits for its batch before it deletes the entry, so the set below always comes
      // first.
      const answer = asked.get(url) ?? learn(url);
      asked.set(url, answer);
      return answer;
    },
  };
}

export const { getCachedVideoDimensions, resolveVideoDimensions } = createVideoDimensionsLoader({
  hosts: VIDEO_HOSTS_READABLE_BY_SERVER,
  ask: async urls => (await api.post<{ dimensions?: Answer }>('/media/dimensions', { urls })).data.dimensions,
});
