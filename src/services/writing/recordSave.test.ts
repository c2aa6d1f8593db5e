/*
 * Runs `saveRecord` on drafts in the real store, against a server kept in memory and uploads that
 * each test ends by hand. A test opens a draft, changes it, saves, and then checks what was
 * posted, what was stored and whether the user was asked. Server state, uploads and open drafts
 * are shared by the whole suite, so the hooks reset them around each test.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import { askConfirmation } from '@/services/dialogs';
import { changeDraft, openDraft } from '@/services/recordDrafts';
import type { MediaEntry } from '@/types/media';
import { cancelRecordSave, recordSaveProgress, saveRecord } from './recordSave';

/**
 * The `mock` prefix matters: Jest moves `jest.mock` calls above the other code and lets their
 * factories refer to outer variables with such names.
 */
const mockServer = {
  records: new Map<string, Record<string, unknown>>(),
  posts: [] as Record<string, unknown>[],
  missing: [] as string[],
  losesAnswers: false,
  /** True if all requests fail after the first record was sent. */
  isAway: false,
};
jest.mock('@/helpers/net/api', () => ({
  api: {
    async get(path: string) {
      // Reads before the first post still succeed, so a save gets as far as sending its record.
      if (mockServer.isAway && mockServer.posts.length) throw { code: 'ERR_NETWORK', message: 'Network Error' };
      if (path === 'search') return { data: { data: [...mockServer.records.values()] } };
      // A copy, so that changes to the answer can't reach the stored record.
      return { data: structuredClone(mockServer.records.get(path.split('/')[1]!)) };
    },
    async post(path: string, body: Record<string, unknown>) {
      if (path === '/upload/verify-files') {
        const missing = (body.tempPaths as string[]).filter(one => mockServer.missing.includes(one));
        return { data: { allExist: !missing.length, missing } };
      }
      mockServer.posts.push(body);
      // The first new record in an empty map becomes `made0`.
      const _id = (body._id as string | undefined) ?? `made${mockServer.records.size}`;
      const record = { createdAt: new Date().toISOString(), ...body, _id, _userId: 'ada' };
      mockServer.records.set(_id, record);
      // Thrown after storing: the record exists although the caller sees a network error.
      if (mockServer.losesAnswers) throw { code: 'ERR_NETWORK', message: 'Network Error' };
      return { data: record };
    },
  },
}));
/** File uploads wait here until the test ends them. */
const mockTransfers: { files: { uri?: string }[]; end: (failed?: number[]) => void }[] = [];
jest.mock('@/helpers/media/upload', () => ({
  processBatchUpload: (files: { uri?: string }[]) =>
    new Promise(resolve => {
      // Runs when the upload is ended, after it was pushed, so paths of the first batch start with
      // `temp/1`. A batch started and ended later gets other paths.
      const result = (_file: object, index: number) => ({
        success: true,
        index,
        tempPath: `temp/${mockTransfers.length} ${index}`,
        uniqueId: 'u',
        url: `https://media/${index}`,
      });
      // `failed` holds positions within this batch, not media ids.
      const end = (failed: number[] = []) =>
        resolve({ results: files.map(result).map(one => (failed.includes(one.index) ? { success: false } : one)) });
      mockTransfers.push({ files, end });
    }),
}));
jest.mock('@/helpers/device/window/tabs', () => ({
  currentTabId: async () => 'a',
  getOpenTabIds: async () => new Set(['a']),
}));
jest.mock('@/helpers/device/pickedFiles', () => ({ isLocalFile: () => false, storePickedFile: jest.fn() }));
jest.mock('@/services/dialogs', () => ({ askConfirmation: jest.fn(async () => true), showMessage: jest.fn() }));

const picked = (_id: string): MediaEntry => ({ _id, url: `blob:${_id}`, asset: { uri: `blob:${_id}` } });
const save = (place: 'storyline/one' | 'storyline/new') => saveRecord({ place, saving: 'Saving...' });
const media = () => store.getState().edit.storyline.media ?? [];
/**
 * Real time for pending promises to run, for instance until a save has registered its upload in
 * `mockTransfers`.
 */
const moment = () => new Promise(resolve => setTimeout(resolve, 20));

const closers: (() => void)[] = [];
async function open(place: 'storyline/one' | 'storyline/new', record: object) {
  const { isBack, close } = openDraft(place, record);
  closers.push(close);
  await isBack;
}

beforeEach(async () => {
  await AsyncStorage.clear();
  store.dispatch(setCurrentUser({ _id: 'ada' } as never));
  Object.assign(mockServer, { records: new Map(), posts: [], missing: [], losesAnswers: false, isAway: false });
  mockTransfers.length = 0;
});
// `splice(0)` empties the list while handing it over, so no draft is closed again after the next
// test.
afterEach(() => {
  for (const close of closers.splice(0)) close();
});

test('changes from another tab are kept, and the user is asked about fields changed in both', async () => {
  const before = { _id: 'one', _userId: 'ada', title: 'Fog', plot: 'A lamp' };
  await open('storyline/one', before);
  mockServer.records.set('one', { ...before, plot: 'A lantern', title: 'Mist' });
  changeDraft('storyline/one', { title: 'Rain' });
  // Refuses once; the second save below gets the default answer, true.
  jest.mocked(askConfirmation).mockResolvedValueOnce(false);
  expect(await save('storyline/one')).toBeUndefined();
  // The question must show the text that the user decides about.
  expect(jest.mocked(askConfirmation).mock.lastCall?.[0].message).toContain('Mist');
  expect(mockServer.posts).toEqual([]);
  await save('storyline/one');
  // Only the title differs on all three sides (Fog, Mist, Rain). The plot changed on the server
  // alone, so its version is posted without being disputed.
  expect(mockServer.posts).toMatchObject([{ title: 'Rain', plot: 'A lantern' }]);
});

test('the user is asked before restored unsaved changes overwrite newer ones', async () => {
  await open('storyline/one', { _id: 'one', _userId: 'ada', plot: 'A lamp' });
  changeDraft('storyline/one', { plot: 'A lantern' });
  // Taken off the list, so that `afterEach` doesn't close it a second time.
  closers.pop()!();
  await moment();
  const theirs = { _id: 'one', _userId: 'ada', plot: 'A candle' };
  mockServer.records.set('one', theirs);
  // The draft opens on 'A candle', but the unsaved 'A lantern' was written over 'A lamp', which
  // makes the plot a conflict.
  await open('storyline/one', theirs);
  jest.mocked(askConfirmation).mockResolvedValueOnce(false);
  expect(await save('storyline/one')).toBeUndefined();
  expect(mockServer.posts).toEqual([]);
});

test('retrying a save after a lost response doesn’t ask the user about their own changes', async () => {
  const before = { _id: 'one', _userId: 'ada', plot: 'A lamp', firstMessages: [''] };
  await open('storyline/one', before);
  mockServer.records.set('one', before);
  changeDraft('storyline/one', { plot: 'A lantern', firstMessages: ['It rains.'] });
  // The post is stored, but its answer and every read after it fail, so the save can't find out
  // that it arrived.
  Object.assign(mockServer, { losesAnswers: true, isAway: true });
  await expect(save('storyline/one')).rejects.toMatchObject({ code: 'ERR_NETWORK' });
  Object.assign(mockServer, { losesAnswers: false, isAway: false });
  changeDraft('storyline/one', { plot: 'A lantern swings', firstMessages: ['It rains.', 'It snows.'] });
  // Forgets calls made in earlier tests, which would break the expectation below.
  jest.mocked(askConfirmation).mockClear();
  await save('storyline/one');
  expect(askConfirmation).not.toHaveBeenCalled();
  expect(mockServer.records.get('one')).toMatchObject({
    plot: 'A lantern swings',
    firstMessages: ['It rains.', 'It snows.'],
  });
});

test('a new story is created only once if the response is lost', async () => {
  await open('storyline/new', {});
  changeDraft('storyline/new', { title: 'Fog' });
  // `isAway` stays false, so the save can still look for the record after losing the answer.
  mockServer.losesAnswers = true;
  expect(await save('storyline/new')).toMatchObject({ _id: 'made0' });
  expect([mockServer.posts.length, mockServer.records.size]).toEqual([1, 1]);
});

test('only failed uploads, and those that the server has deleted since, are sent again', async () => {
  await open('storyline/one', { _id: 'one', _userId: 'ada' });
  mockServer.records.set('one', { _id: 'one', _userId: 'ada' });
  changeDraft('storyline/one', { media: [picked('a'), picked('b'), picked('c')] });
  const first = save('storyline/one');
  await moment();
  // The order changes to c, b, a during the upload, while the batch is still a, b, c. Failing
  // position 1 must therefore hit b, and the results must find their pictures by something other
  // than the current position.
  changeDraft('storyline/one', ({ media = [], ...record }) => ({ ...record, media: media.toReversed() }));
  mockTransfers[0]!.end([1]);
  await expect(first).rejects.toThrow();
  expect(media().map(({ _id, asset }) => [_id, Boolean(asset?.uploadId)])).toEqual([
    ['c', true],
    ['b', false],
    ['a', true],
  ]);
  // Now c is first. Its upload succeeded, but the server no longer has the file, so it is sent
  // again along with b, and a is not.
  mockServer.missing = [media()[0]!.asset!.tempPath!];
  const second = save('storyline/one');
  await moment();
  expect(mockTransfers[1]!.files.map(({ uri }) => uri)).toEqual(['blob:c', 'blob:b']);
  mockTransfers[1]!.end();
  await second;
  const sent = mockServer.posts[0]!.media as MediaEntry[];
  expect(sent.every(({ url, tempPath }) => url?.startsWith('https://media/') && tempPath)).toBe(true);
});

test('a save started after a cancelled one waits for it to end, and then succeeds', async () => {
  await open('storyline/new', {});
  changeDraft('storyline/new', { title: 'Fog', media: [picked('a')] });
  const first = save('storyline/new');
  await moment();
  cancelRecordSave();
  // Progress is cleared at once, although the cancelled save is still waiting for its upload.
  expect(recordSaveProgress.get()).toBeNull();
  const second = save('storyline/new');
  await moment();
  // Still one transfer: the second save hasn't begun its own upload while the first is unfinished.
  expect(mockTransfers).toHaveLength(1);
  mockTransfers[0]!.end();
  expect(await first).toBeUndefined();
  await moment();
  mockTransfers[1]!.end();
  expect(await second).toMatchObject({ title: 'Fog' });
  // The cancelled save has posted nothing, even though its upload ended successfully.
  expect(mockServer.posts).toHaveLength(1);
});

test('a removed cover is left out of the saved record, and its video is sent as null', async () => {
  const video = { videoCover: { url: 'film' }, videoCoverThumbnail: { url: 'still' } };
  const before = { _id: 'one', _userId: 'ada', cover: { url: 'a' }, _customCoverMediaId: 'a', ...video };
  await open('storyline/one', before);
  mockServer.records.set('one', before);
  // The function returns the whole record, so the members it leaves out count as removed.
  changeDraft('storyline/one', () => ({ _id: 'one', _userId: 'ada', _customCoverMediaId: '' }));
  await save('storyline/one');
  const covers = Object.entries(mockServer.posts[0]!).filter(([name]) => /cover/i.test(name));
  // `toEqual` treats undefined members as absent, so this shows that `cover` and
  // `videoCoverThumbnail` carry no value, while `videoCover` is explicitly null.
  expect(Object.fromEntries(covers)).toEqual({ _customCoverMediaId: '', videoCover: null });
});
