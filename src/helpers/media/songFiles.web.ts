import type { SongFiles } from './songFiles.types';

/** The one that is heard, and the next. */
const MOST = 2;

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
    if (kept.size > MOST) forget(kept.keys().next().value!);
  } catch {
    // It is asked for again when its turn has come; a media host may also keep its files from scripts.
  } finally {
    arriving.delete(url);
  }
}

/** A browser fetches no song before its turn: the next one is here before the line is lost. */
export const songFiles: SongFiles = {
  find: url => kept.get(url) ?? url,
  fetch: url => void fetchSong(url),
  forget,
};
