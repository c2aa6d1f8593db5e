/*
 * Checks listPublicPlaylists for a visitor without an account: reading many playlists has to give
 * other tasks a turn, and a later call has to see what was published after an earlier one. Each
 * test opens its own store and fills it through publish, which adds a user, unlisted tracks and
 * public playlists that share all those tracks.
 */
import { openStore, type Store } from '../collections';
import { listPublicPlaylists } from './publicPlaylists';

const person = { username: 'Ada', nameKey: 'ada', uid: 'a', freeBalance: 0, paidBalance: 0 };

function publish(store: Store, collections: number, songs: number) {
  const { _id: _userId } = store.users.add({ ...person, isAnonymous: false });
  const _trackIds = Array.from({ length: songs }, () => store.tracks.add({ _userId, visibility: 'unlisted' })._id);
  const about = { type: 'playlist', visibility: 'public', _userId, _trackIds } as const;
  return Array.from({ length: collections }, (_, i) => store.playlists.add({ ...about, title: `List ${i}` })._id);
}

it('lets other tasks run while it reads many playlists', async () => {
  const store = openStore(null);
  for (const _ of [1, 2, 3]) publish(store, 5, 600);
  const look = async () => (await listPublicPlaylists({ store, user: null })).map(({ title }) => title);
  let hadTurn = false;
  // Promise callbacks alone would not let this run before the assertions, so the read has to give
  // the event loop a real turn.
  setImmediate(() => {
    hadTurn = true;
  });
  // Three users with 5 playlists each make 15, so several playlists of one user all stay in the
  // list.
  expect(await look()).toHaveLength(15);
  expect(hadTurn).toBe(true);
});

it('includes a newly published playlist immediately', async () => {
  const store = openStore(null);
  const look = async () => (await listPublicPlaylists({ store, user: null })).length;
  publish(store, 2, 3);
  expect(await look()).toBe(2);
  publish(store, 1, 3);
  expect(await look()).toBe(3);
});
