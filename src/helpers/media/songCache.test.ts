/*
 * Runs the song cache against an in-memory disk. Each mocked song takes 90 MB, so the third one
 * exceeds the 200 MB limit, and a download finishes only when the test calls `mockArrive`.
 */
import { songFileCache } from './songCache';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockDisk = new Map<string, { size: number; at: number }>();
let mockArrive: () => void = () => {};
jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(_: unknown, name: string) {
      this.uri = name;
    }
    get name() {
      return this.uri;
    }
    get exists() {
      return mockDisk.has(this.uri);
    }
    get size() {
      return mockDisk.get(this.uri)?.size;
    }
    info = () => ({ modificationTime: mockDisk.get(this.uri)?.at });
    delete = () => void mockDisk.delete(this.uri);
    async move({ uri }: File) {
      mockDisk.set(uri, mockDisk.get(this.uri)!);
      mockDisk.delete(this.uri);
    }
    static downloadFileAsync = (_: string, { uri }: File) => {
      // The partial file exists at once, before the download resolves. The entry count serves as
      // its time: 0 for a, 1 for b, 2 for c.
      mockDisk.set(uri, { size: 90 * 1024 * 1024, at: mockDisk.size });
      return new Promise<void>(resolve => {
        mockArrive = resolve;
      });
    };
  }
  class Directory {
    create() {}
    list = () => [...mockDisk.keys()].map(name => new File(null, name));
  }
  return { File, Directory, Paths: {} };
});

const song = (name: string) => `https://media.test/songs/${name}.mp3`;
async function fetch(name: string) {
  songFileCache.fetch(`${song(name)}?signed=1`);
  mockArrive();
  // Lets the pending promise steps, the move and the eviction, run first.
  await new Promise(setImmediate);
}

test('song is played from the cache once fully downloaded, and the oldest songs are evicted', async () => {
  songFileCache.fetch(song('a'));
  // Only the `.part` file exists yet, so the song's own URL is returned.
  expect(songFileCache.find(song('a'))).toBe(song('a'));
  mockArrive();
  await new Promise(setImmediate);
  expect(songFileCache.find(`${song('a')}?signed=2`)).not.toContain('https:');
  await fetch('b');
  await fetch('c');
  // Counted from the newest, c and b take 180 MB and a would make it 270 MB, so a is deleted.
  expect(['a', 'b', 'c'].map(name => songFileCache.find(song(name)) === song(name))).toEqual([true, false, false]);
  songFileCache.forget(song('c'));
  expect(songFileCache.find(song('c'))).toBe(song('c'));
});
