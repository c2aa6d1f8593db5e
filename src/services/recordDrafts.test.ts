import AsyncStorage from '@react-native-async-storage/async-storage';
import { changeRecord, setStorylineByPath } from '@/redux/editSlice';
import { store } from '@/redux/store';
import { closeDraft, discardDraft, isRecordDirty, openDraft, saveDraft } from './recordDrafts';

const isDirty = () => isRecordDirty(store.getState(), 'storyline');
const storyline = () => store.getState().edit.storyline;
const write = (changes: object) => store.dispatch(changeRecord({ kind: 'storyline', changes }));
/** The page goes away without a word, and comes back. */
const reload = async (saved: object) => {
  await new Promise(resolve => setTimeout(resolve, 700));
  return openDraft('storyline', 'one', saved);
};

beforeEach(async () => {
  await AsyncStorage.clear();
  await openDraft('storyline', 'one', { _id: 'one', title: 'Fog' });
});
afterEach(() => discardDraft('storyline'));

test('only what says something else is a change', () => {
  expect(isDirty()).toBe(false);
  write({ plot: 'x' });
  expect(isDirty()).toBe(true);
  write({ plot: '' });
  expect(isDirty()).toBe(false);
});

test('what was not saved is there after a reload, on top of what the server has by then', async () => {
  write({ plot: 'A lantern' });
  store.dispatch(setStorylineByPath({ path: 'title', value: null }));
  expect(await reload({ _id: 'one', title: 'Fog', category: 'mystery' })).toBe(true);
  expect(storyline()).toEqual({ _id: 'one', title: null, plot: 'A lantern', category: 'mystery' });
});

test('an editor that goes away without a question leaves everything for the next time', async () => {
  write({ plot: 'A lantern' });
  closeDraft('storyline');
  expect([storyline(), await reload({ _id: 'one' })]).toEqual([{}, true]);
  expect(storyline().plot).toBe('A lantern');
});

test('what was saved or thrown away does not come back', async () => {
  write({ plot: 'A lantern' });
  await saveDraft('storyline', async () => undefined);
  expect([isDirty(), await reload({ _id: 'one' })]).toEqual([false, false]);
  write({ plot: 'A lamp' });
  discardDraft('storyline');
  expect(storyline()).toEqual({ _id: 'one' });
  expect([isDirty(), await reload({ _id: 'one' })]).toEqual([false, false]);
});

test('a new record is made once, and what is typed while it is sent stays a change', async () => {
  await openDraft('storyline', 'new', {});
  write({ title: 'Fog' });
  let answer = (_: { _id: string }) => {};
  const send = jest.fn(() => new Promise<{ _id: string }>(resolve => (answer = resolve)));
  const saves = [saveDraft('storyline', send), saveDraft('storyline', send)];
  write({ plot: 'A lantern' });
  answer({ _id: 'made' });
  await Promise.all(saves);
  expect(send.mock.calls).toEqual([[{ title: 'Fog' }]]);
  expect([storyline(), isDirty()]).toEqual([{ _id: 'made', title: 'Fog', plot: 'A lantern' }, true]);
  expect(await openDraft('storyline', 'new', {})).toBe(false);
});

test('a refused save leaves everything as it was, and may be tried again', async () => {
  write({ plot: 'A lantern' });
  await expect(saveDraft('storyline', () => Promise.reject(new Error('503')))).rejects.toThrow('503');
  expect(isDirty()).toBe(true);
  await saveDraft('storyline', async () => undefined);
  expect(isDirty()).toBe(false);
});
