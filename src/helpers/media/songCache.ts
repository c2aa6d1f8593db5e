import { Directory, File, Paths } from 'expo-file-system';
import type { SongFileCache } from './songCache.types';

/** Maximum size of the cache in bytes; beyond it, the oldest files are deleted. */
const MAX_COUNT = 200 * 1024 * 1024;
/** Extension of incomplete downloads. */
const PART = '.part';

const folder = () => new Directory(Paths.cache, 'songs');
/** Cache file of a song. Its name leaves out the URL's query, because a signed URL has a new one each time. */
const fileOf = (url: string) =>
  new File(
    folder(),
    url
      .replace(/[?#].*/, '')
      .replace(/\W+/g, '-')
      .slice(-120),
  );
const arriving = new Set<string>();

/** Disk cache: prefetches the next song and replays recent ones offline. */
export const songFileCache: SongFileCache = {
  find(url) {
    try {
      const file = fileOf(url);
      return file.exists ? file.uri : url;
    } catch {
      return url;
    }
  },
  fetch: url => void fetchSong(url).catch(error => console.warn('A song could not be kept:', (error as Error).message)),
  forget(url) {
    try {
      const file = fileOf(url);
      if (file.exists) file.delete();
    } catch {
      // Ignores errors, because the system may already have deleted the file.
    }
  },
};

async function fetchSong(url: string) {
  const file = fileOf(url);
  if (arriving.has(file.name) || file.exists) return;
  arriving.add(file.name);
  try {
    folder().create({ intermediates: true, idempotent: true });
    const part = new File(folder(), file.name + PART);
    if (part.exists) part.delete();
    await File.downloadFileAsync(url, part);
    await part.move(file);
    makeRoom();
  } finally {
    arriving.delete(file.name);
  }
}

function makeRoom() {
  const files = folder()
    .list()
    .filter((entry): entry is File => entry instanceof File && !entry.name.endsWith(PART))
    .map(file => ({ file, size: file.size ?? 0, at: file.info().modificationTime ?? 0 }))
    .sort((a, b) => b.at - a.at);
  let taken = 0;
  for (const { file, size } of files) {
    taken += size;
    if (taken > MAX_COUNT) file.delete();
  }
}
