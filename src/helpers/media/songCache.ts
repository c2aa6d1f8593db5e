/*
 * Keeps downloaded songs in a folder of the system's cache directory and gives the player a local
 * URL when a song is there. A download goes to a `.part` file that is renamed when complete, so a
 * lookup never finds half a song. After each download the oldest songs are deleted until the rest
 * fit the limit.
 */
import { Directory, File, Paths } from 'expo-file-system';
import type { SongFileCache } from './songCache.types';

const MAX_CACHE_BYTES = 200 * 1024 * 1024;
const INCOMPLETE_DOWNLOAD_EXTENSION = '.part';

const folder = () => new Directory(Paths.cache, 'songs');
/** The file's name leaves out the URL's query, because a signed URL has a new one each time. */
const fileOf = (url: string) =>
  new File(
    folder(),
    url
      .replace(/[?#].*/, '')
      .replace(/\W+/g, '-')
      .slice(-120),
  );
/**
 * Names of files being downloaded; a second request for the same song returns at once.
 */
const arriving = new Set<string>();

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
    const part = new File(folder(), file.name + INCOMPLETE_DOWNLOAD_EXTENSION);
    // A partial file left by an interrupted download is removed, because downloads start from the
    // beginning.
    if (part.exists) part.delete();
    await File.downloadFileAsync(url, part);
    await part.move(file);
    makeRoom();
  } finally {
    // Runs after failures too; otherwise the song could not be requested again until a restart.
    arriving.delete(file.name);
  }
}

function makeRoom() {
  const files = folder()
    .list()
    .filter((entry): entry is File => entry instanceof File && !entry.name.endsWith(INCOMPLETE_DOWNLOAD_EXTENSION))
    .map(file => ({ file, size: file.size ?? 0, at: file.info().modificationTime ?? 0 }))
    .sort((a, b) => b.at - a.at);
  // Runs from newest to oldest. Deleted files stay in the total, so everything older goes as well.
  let taken = 0;
  for (const { file, size } of files) {
    taken += size;
    if (taken > MAX_CACHE_BYTES) file.delete();
  }
}
