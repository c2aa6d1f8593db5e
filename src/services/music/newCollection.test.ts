/*
 * Checks that retrying after a lost answer finds the album already made instead of making a second
 * one. The mocked API keeps its records in `mockMade` and can save one while its answer fails.
 */
import { createMusicCollection } from './newCollection';

/**
 * Jest lets a mock factory use outer variables only if their names begin with `mock`.
 */
const mockMade: { _id: string; title: string; trackCount: number }[] = [];
let mockIsOnline = true;
let mockLosesAnswer = false;
const mockAnswer = <Data>(data: Data) =>
  mockIsOnline ? Promise.resolve({ data }) : Promise.reject({ code: 'ERR_NETWORK' });
jest.mock('@/helpers/net/api', () => ({
  api: {
    get: () => mockAnswer({ playlists: [...mockMade] }),
    post(_path: string, { title }: { title: string }) {
      const made = { _id: `${mockMade.length}`, title, trackCount: 0 };
      mockMade.push(made);
      if (mockLosesAnswer) mockIsOnline = false;
      return mockAnswer(made);
    },
  },
}));

test('an album is created only once if the user retries after a lost response', async () => {
  // Same title, but with tracks, so it must not be mistaken for the new album.
  mockMade.push({ _id: 'older', title: 'Tides', trackCount: 3 });
  mockLosesAnswer = true;
  const make = () => createMusicCollection({ type: 'album', title: 'Tides' });
  await expect(make()).rejects.toMatchObject({ code: 'ERR_NETWORK' });
  await expect(make()).rejects.toMatchObject({ code: 'ERR_NETWORK' });
  mockIsOnline = true;
  mockLosesAnswer = false;
  expect(await make()).toMatchObject({ _id: '1' });
  expect(mockMade).toHaveLength(2);
  expect(await make()).toMatchObject({ _id: '2' });
});
