import { Directory, File, Paths } from 'expo-file-system';
import type { SongFiles } from './songFiles.types';

/** Bytes; the oldest make room. */
const MOST = 200 * 1024 * 1024;
/** What has not arrived whole. */
const PART = '.part';

const folder = () => new Directory(Paths.cache, 'songs');
/** An address may be signed anew each time: the song is the same. */
const fileOf = (url: string) =>
  new File(
    folder(),
    url
      .replace(/[?#].*/, '')
      .replace(/\W+/g, '-')
      .slice(-120),
  );
const arriving = new Set<string>();

/** The next song is here before the line is lost, and what was heard lately costs nothing to hear again. */
export const songFiles: SongFiles = {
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
      // The system clears this folder as well.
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
    if (taken > MOST) file.delete();
  }
}
