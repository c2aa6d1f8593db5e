import type { SongFileCache } from './songCache.types';

const MAX_CACHED_SONGS = 2;

const kept = new Map<string, string>();
const arriving = new Set<string>();

function forget(url: string) {
  const file = kept.get(url);
  if (!file) return;
  kept.delete(url);
  URL.revokeObjectURL(file);
}

async function fetchSong(url: string) {
  if (kept.has(url) || arriving.has(url)) return;
  arriving.add(url);
  try {
    const answer = await fetch(url);
    if (!answer.ok) return;
    kept.set(url, URL.createObjectURL(await answer.blob()));
    if (kept.size > MAX_CACHED_SONGS) forget(kept.keys().next().value!);
  } catch {
    // Errors are ignored: the player then loads the song from its URL. Some media hosts block requests from scripts.
  } finally {
    arriving.delete(url);
  }
}

export const songFileCache: SongFileCache = {
  find: url => kept.get(url) ?? url,
  fetch: url => void fetchSong(url),
  forget,
};
