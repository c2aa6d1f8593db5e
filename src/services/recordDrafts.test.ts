/*
 * Tests how unsaved changes to a record survive reloads, closed editors, failed saves and other
 * tabs. Drafts go through the Redux store and AsyncStorage, while tab ids and picture files are
 * faked in memory. `open` starts an editor and tells whether an earlier draft came back, and
 * `reload` clears the store, may switch to another tab and opens the record again. Each test
 * begins with an open editor for the record 'one', and editors left open are closed in
 * `afterEach`.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { closeOpenDraft, type DraftKey, deleteStoredDraft, setStorylineByPath } from '@/redux/editSlice';
import { store } from '@/redux/store';
import { changeDraft, discardDraft, isDraftDirty, keepDraftOpenDuring, openDraft, saveDraft } from './recordDrafts';

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names begin with `mock`. The values are read at each call, so `reload` can change them.
 */
let mockTab = 'a';
let mockLiving = ['a'];
jest.mock('@/helpers/device/window/tabs', () => ({
  currentTabId: async () => mockTab,
  getOpenTabIds: async () => new Set(mockLiving),
}));

/** Files stored on the device; a page's object URLs are lost in a reload. */
const mockFiles = new Set<string>();
jest.mock('@/helpers/device/pickedFiles', () => ({
  isLocalFile: (address: string) => address.startsWith('blob:'),
  storePickedFile: async (address: string) => mockFiles.add(address),
  // The added '+' stands for the new object URL after a reload, so a test can tell how often a
  // file was found again.
  findStoredFile: async (address: string) => (mockFiles.has(address) ? `${address}+` : undefined),
  deleteStoredFile: async (address: string) => mockFiles.delete(address),
}));

const ONE = 'storyline/one';
const isDirty = (place: DraftKey = ONE) => isDraftDirty(store.getState(), place);
const storyline = () => store.getState().edit.storyline;
const closers: (() => void)[] = [];

async function open(saved: object, place: DraftKey<'storyline'> = ONE) {
  const { isBack, close } = openDraft(place, saved);
  // Kept so that `afterEach` can close it; a test that closes an editor itself takes it out with
  // `pop`, so it isn't closed twice.
  closers.push(close);
  return isBack;
}
async function reload(saved: object, place: DraftKey<'storyline'> = ONE, as = 'a', others: string[] = []) {
  // The draft must still be in the store during this wait, so that changes written with a delay
  // can reach AsyncStorage before the store is cleared.
  await new Promise(resolve => setTimeout(resolve, 700));
  store.dispatch(closeOpenDraft(place));
  store.dispatch(deleteStoredDraft(place));
  mockTab = as;
  mockLiving = [as, ...others];
  return open(saved, place);
}

beforeEach(async () => {
  await AsyncStorage.clear();
  mockTab = 'a';
  mockLiving = ['a'];
  await open({ _id: 'one', title: 'Fog' });
});
afterEach(() => {
  discardDraft(ONE);
  for (const close of closers.splice(0)) close();
});

test('a draft counts as changed only if its content differs from the saved record', () => {
  expect(isDirty()).toBe(false);
  changeDraft(ONE, { plot: 'x' });
  expect(isDirty()).toBe(true);
  // An empty text equals a missing one: the saved record has no `plot`.
  changeDraft(ONE, { plot: '' });
  expect(isDirty()).toBe(false);
});

test('unsaved changes are restored after a reload, on top of the server’s current record', async () => {
  changeDraft(ONE, { plot: 'A lantern' });
  store.dispatch(setStorylineByPath({ path: 'title', value: null }));
  expect(await reload({ _id: 'one', title: 'Fog', category: 'mystery' })).toBe(true);
  // The title was cleared, so the server's 'Fog' must not come back, while its new `category` is
  // taken over.
  expect(storyline()).toEqual({ _id: 'one', plot: 'A lantern', category: 'mystery' });
});

test('changes that the server already has aren’t restored, even if it stores them differently', async () => {
  const picture = {
    _id: 'p',
    url: 'blob:1',
    description: 'A lamp',
    asset: { uri: 'blob:1', address: 'https://media/1' },
  };
  // Differs from the server's record below only in form: a trailing space, a local picture URL
  // instead of the uploaded one in `asset.address`, another picture id, and no `width` or `slug`.
  changeDraft(ONE, { title: 'Rain ', media: [picture], codex: [{ title: 'The Well' }] } as object);
  const media = [{ _id: '6b2e', url: 'https://media/1', description: 'A lamp', width: 30 }];
  expect(await reload({ _id: 'one', title: 'Rain', media, codex: [{ slug: 'the-well', title: 'The Well' }] })).toBe(
    false,
  );
  expect(storyline().media).toEqual(media);
});

test('a selected picture is restored after reloads, and its local file is deleted after saving', async () => {
  const picture = (url: string) => ({ media: [{ _id: 'p', url, asset: { uri: url } }] });
  changeDraft(ONE, picture('blob:1'));
  expect(await reload({ _id: 'one' })).toBe(true);
  expect(storyline()).toMatchObject(picture('blob:1+'));
  changeDraft(ONE, { plot: 'A lantern' });
  expect(await reload({ _id: 'one' })).toBe(true);
  // The second '+' proves that the restored picture was stored again under 'blob:1+', since the
  // fake finds only addresses it has.
  expect(storyline().media?.[0]?.url).toBe('blob:1++');
  await saveDraft(ONE, async () => undefined);
  expect([...mockFiles]).toEqual([]);
});

test('closing the editor without saving keeps the draft for the next time', async () => {
  changeDraft(ONE, { plot: 'A lantern' });
  closers.pop()!();
  expect(storyline()).toEqual({});
  expect(await open({ _id: 'one' })).toBe(true);
  expect(storyline().plot).toBe('A lantern');
});

test('saved or discarded changes aren’t restored after a reload', async () => {
  changeDraft(ONE, { plot: 'A lantern' });
  await saveDraft(ONE, async () => undefined);
  expect([isDirty(), await reload({ _id: 'one' })]).toEqual([false, false]);
  changeDraft(ONE, { plot: 'A lamp' });
  discardDraft(ONE);
  expect(storyline()).toEqual({ _id: 'one' });
  expect([isDirty(), await reload({ _id: 'one' })]).toEqual([false, false]);
});

test('a new record is created once, and text typed during the save stays an unsaved change', async () => {
  const NEW = 'storyline/new';
  await open({}, NEW);
  changeDraft(NEW, { title: 'Fog' });
  let answer = (_: { _id: string }) => {};
  const send = jest.fn((_record: object) => new Promise<{ _id: string }>(resolve => (answer = resolve)));
  const saves = [saveDraft(NEW, send), saveDraft(NEW, send)];
  changeDraft(NEW, { plot: 'A lantern' });
  // Works only if `saveDraft` has called `send` without waiting first, since `answer` does nothing
  // until then.
  answer({ _id: 'made' });
  await Promise.all(saves);
  expect(send.mock.calls.map(([record]) => record)).toEqual([{ title: 'Fog' }]);
  expect([storyline(), isDirty(NEW)]).toEqual([{ _id: 'made', title: 'Fog', plot: 'A lantern' }, true]);
  expect(await reload({}, NEW)).toBe(false);
  // The text typed during the save now belongs to the created record, and no longer to the place
  // for new ones.
  expect(await open({ _id: 'made', title: 'Fog' }, 'storyline/made')).toBe(true);
});

test('a failed save keeps the changes and can be retried', async () => {
  changeDraft(ONE, { plot: 'A lantern' });
  await expect(saveDraft(ONE, () => Promise.reject(new Error('503')))).rejects.toThrow('503');
  expect(isDirty()).toBe(true);
  await saveDraft(ONE, async () => undefined);
  expect(isDirty()).toBe(false);
});

test('an editor opened above another has its own draft, and closing it restores the one below', async () => {
  changeDraft(ONE, { plot: 'A lantern' });
  let answer = () => {};
  const upload = keepDraftOpenDuring(ONE, () => new Promise<void>(resolve => (answer = resolve)));
  await open({ _id: 'two' }, 'storyline/two');
  // Changes the draft by its key although another editor is on top; the path action after it
  // reaches the upper one.
  changeDraft(ONE, { title: 'Rain' });
  store.dispatch(setStorylineByPath({ path: 'title', value: 'Snow' }));
  expect(storyline()).toEqual({ _id: 'two', title: 'Snow' });
  closers.pop()!();
  expect(storyline()).toEqual({ _id: 'one', title: 'Rain', plot: 'A lantern' });
  closers.pop()!();
  // The upload ends after the editor was closed; its picture is in the draft when the editor is opened again.
  changeDraft(ONE, { image: 'media://late' } as object);
  answer();
  await upload;
  expect(await open({ _id: 'one' })).toBe(true);
  expect(storyline()).toMatchObject({ plot: 'A lantern', image: 'media://late' });
});

test('new stories in two tabs have separate drafts, and closed tabs’ drafts are restored in new tabs', async () => {
  const NEW = 'storyline/new';
  await open({}, NEW);
  changeDraft(NEW, { title: 'Fog' });
  expect(await reload({}, NEW, 'b', ['a'])).toBe(false);
  changeDraft(NEW, { title: 'Rain' });
  expect(await reload({}, NEW, 'a', ['b'])).toBe(true);
  expect(storyline().title).toBe('Fog');
  expect(await reload({}, NEW, 'c')).toBe(true);
  const first = storyline().title;
  expect(await reload({}, NEW, 'd', ['c'])).toBe(true);
  // Which draft returns first isn't fixed, only that tab 'd' doesn't get the one that tab 'c' has
  // open.
  expect([first, storyline().title].sort()).toEqual(['Fog', 'Rain']);
});

test('drafts of a story from two closed tabs are merged, conflicting texts restored one by one', async () => {
  changeDraft(ONE, { plot: 'A lantern', title: 'Rain' });
  await reload({ _id: 'one', title: 'Fog' }, ONE, 'b', ['a']);
  changeDraft(ONE, { category: 'mystery', title: 'Snow' });
  expect(await reload({ _id: 'one', title: 'Fog' }, ONE, 'c')).toBe(true);
  // Only `title` was changed in both tabs. The later 'Snow' wins, and 'Rain' is kept until this
  // version has been saved.
  expect(storyline()).toEqual({ _id: 'one', title: 'Snow', plot: 'A lantern', category: 'mystery' });
  await saveDraft(ONE, async ({ _id }) => ({ _id }));
  expect(await reload({ ...storyline() }, ONE, 'c')).toBe(true);
  expect(storyline()).toMatchObject({ title: 'Rain', plot: 'A lantern' });
});
