/*
 * Tests the import page against a small server in memory, whose `shelf` holds the true state of
 * the items and whose `jobs` holds the running imports. Requests move items from available to
 * queued, `finish` completes the oldest job, and the page learns of it only through `poll`, which
 * fires the collected timers by hand. `fault` makes single routes fail.
 */
import type { ApiClient } from '@/helpers/net/apiTypes';
import { hideSnackbar, setConfirmation } from '@/redux/appSlice';
import { store } from '@/redux/store';
import type { SisterItem, SisterKind } from '@/types/sisterImport';
import { createSisterEditionImport } from './sisterImport';

// The import module takes its default server from here; each test passes its own, so an empty
// module is enough.
jest.mock('@/helpers/net/api', () => ({}));

const lost = { name: 'NetworkError', code: 'ERR_NETWORK', message: 'Network Error' };

async function begin(count = 3) {
  const shelf: SisterItem[] = Array.from({ length: count }, (_, i) => ({
    id: String(i),
    title: `P${i}`,
    status: 'available',
  }));
  const jobs: string[][] = [];
  // `post` is the error to throw. With `heard` the server first carries out the request and then
  // throws, as when only the response is lost.
  const fault: { status?: object; items?: object; post?: object; heard?: boolean } = {};
  const timers: (() => void)[] = [];
  const server = {
    async get(path: string, { params = {} }: { params?: { kind?: SisterKind; cursor?: string } } = {}) {
      if (path === 'sister-import') {
        if (fault.status) throw fault.status;
        return { data: { eligible: true, available: true, pending: jobs.length } };
      }
      if (fault.items) throw fault.items;
      // The cursor is an index and a page has two items: with three items the first page ends with
      // cursor `2`, and the second with null.
      const from = Number(params.cursor ?? 0);
      // Copies keep the page from seeing a change on the shelf before it loads the list again.
      const items = shelf.slice(from, from + 2).map(item => ({ ...item }));
      return { data: { items, nextCursor: from + 2 < shelf.length ? String(from + 2) : null } };
    },
    async post(_: string, { ids, all }: { ids?: string[]; all?: true }) {
      if (fault.post && !fault.heard) throw fault.post;
      const wanted = shelf.filter(({ id, status }) => status === 'available' && (all || ids?.includes(id)));
      for (const item of wanted) item.status = 'queued';
      jobs.push(wanted.map(({ id }) => id));
      if (fault.post) throw fault.post;
      return { data: {} };
    },
  };
  // Timers are only collected, never run by themselves, and `clear` does nothing, so a cancelled
  // one still fires in `poll`.
  const clock = { now: () => 0, set: (run: () => void) => timers.push(run), clear() {} };
  const page = createSisterEditionImport(server as unknown as Pick<ApiClient, 'get' | 'post'>, clock);
  page.show('follows');
  await page.open();
  const settle = () => new Promise(setImmediate);
  return {
    page,
    fault,
    settle,
    bring: (i: number) => page.bring('follows', page.lists.follows.get().items[i]!),
    statuses: () => page.lists.follows.get().items.map(({ status }) => status),
    finish() {
      for (const id of jobs.shift() ?? []) shelf[Number(id)]!.status = 'imported';
    },
    async poll() {
      // `splice` empties the array first, so timers set during this round wait for the next call.
      for (const run of timers.splice(0)) run();
      await settle();
    },
    isWatching: () => timers.length > 0,
  };
}

const said = () => {
  const { visible, message } = store.getState().app.snackbar;
  return visible ? message : undefined;
};

test('finished imports are shown while another one is running, and polling stops after the last', async () => {
  const { bring, finish, poll, statuses, settle, isWatching } = await begin();
  await bring(0);
  await settle();
  finish();
  // The request raises the locally known number of jobs above the single one left on the server;
  // this difference makes the next poll reload the list.
  await bring(1);
  await settle();
  await poll();
  expect(statuses()).toEqual(['imported', 'queued']);
  finish();
  await poll();
  await poll();
  expect([statuses(), isWatching()]).toEqual([['imported', 'imported'], false]);
});

test('the import list stays visible while the server can’t be reached, and is updated afterwards', async () => {
  const { page, bring, finish, poll, statuses, settle, fault } = await begin();
  // Loads the second page, so that later reloads have to fetch both pages to keep all three items.
  await page.lists.follows.loadMore();
  await bring(0);
  await settle();
  finish();
  // Items can't be read but the status can, so the list is found outdated and its reload fails; it
  // must be tried again later.
  fault.items = lost;
  await poll();
  expect(statuses()).toEqual(['queued', 'available', 'available']);
  fault.items = undefined;
  fault.status = lost;
  await poll();
  expect(page.get().status?.eligible).toBe(true);
  fault.status = undefined;
  await poll();
  expect(statuses()).toEqual(['imported', 'available', 'available']);
});

test.each([
  ['reached the server shows no error', true, 'queued', undefined],
  ['didn’t reach the server shows an error', false, 'available', lost.message],
])('an import request with a lost response that %s', async (_, heard, status, message) => {
  // The store is shared, so a message from an earlier test would otherwise be read by `said`.
  store.dispatch(hideSnackbar());
  const { bring, fault, statuses } = await begin();
  Object.assign(fault, { post: lost, heard });
  await bring(0);
  expect([statuses()[0], said()]).toEqual([status, message]);
});

test('importing everything asks for confirmation first', async () => {
  const { page, statuses } = await begin();
  const all = page.bringAll('follows');
  // The question counts the two loaded items, although the third, on the next page, is imported as
  // well.
  expect(store.getState().app.confirmation?.message).toBe('Follow 2 creators on VESKARA?');
  store.getState().app.confirmation?.onClose?.(true);
  store.dispatch(setConfirmation(null));
  await all;
  expect([statuses(), page.get().isAskingForAll]).toEqual([['queued', 'queued'], false]);
});
