/*
 * Opens the character page controller with a fake server and fake in-memory data, then checks
 * where the record came from. The in-memory copy has version 1 and the server's answer version 2,
 * so the version shown tells the two sources apart. The tests also check the request sent and
 * whether the reactions store was told of the record.
 */
import type { RequestOptions } from '@/helpers/net/apiTypes';
import { type CharacterPageParams, createCharacterPageController } from './characterPage';

const id = '0123456789abcdef01234567';
const other = '76543210fedcba9876543210';
const copy = { _id: id, name: 'Ada', version: 1 };

type Holdings = Partial<Pick<Parameters<typeof createCharacterPageController>[0], 'openChat' | 'editedStoryline'>>;

async function open(route: CharacterPageParams, holdings: Holdings = {}) {
  const get = jest.fn(async (_path: string, _options?: RequestOptions) => ({ data: { ...copy, version: 2 } }));
  const learn = jest.fn();
  const page = createCharacterPageController({
    globalApi: { get: get as never },
    reactions: { now: () => 7, learn },
    openChat: () => null,
    editedStoryline: () => null,
    ...holdings,
  });
  // `open` returns the promise of its load, so after this line the page has its final state.
  await page.open({ _characterId: id, ...route }, 'me');
  // Only path and params are kept; the options also carry an abort signal, which the expectations
  // leave out.
  return { page, learn, asked: get.mock.calls.map(([path, options]) => [path, options?.params]) };
}

/**
 * The player holds `other` while the storyline snapshot holds `id`, so the same chat has a match
 * for one snapshot type and none for the other.
 */
const chat = {
  players: [{ _userId: 'me', _characterId: other, characterSnapshot: { _id: other } }],
  storylineSnapshot: { _id: 's', characterSnapshots: [copy] },
};

it.each<[string, CharacterPageParams, Holdings]>([
  ['an open chat', { snapshotType: 'chat-snapshot-character' }, { openChat: () => chat }],
  [
    'a storyline being edited',
    { snapshotType: 'edit-storyline' },
    { editedStoryline: () => ({ characterSnapshots: [copy] }) },
  ],
])('shows the character snapshot of %s without a request', async (_what, route, holdings) => {
  const { page, asked } = await open(route, holdings);
  expect(asked).toEqual([]);
  expect(page.get()).toMatchObject({ snapshot: true, record: { version: 1 } });
});

// "constructor" is a name that every plain object inherits, so this row would catch a lookup by
// key that mistakes it for a known type.
it.each<[string, CharacterPageParams, Holdings]>([
  ['no chat is open', { snapshotType: 'chat-snapshot-character' }, {}],
  ['the chat’s player has another character', { snapshotType: 'chat-snapshot-player' }, { openChat: () => chat }],
  ['the snapshot type is unknown', { snapshotType: 'constructor' }, { openChat: () => chat }],
])('loads the current character from the server when %s', async (_what, route, holdings) => {
  const { page, asked, learn } = await open(route, holdings);
  expect(asked).toEqual([[`characters/${id}`, { excludeOwner: true }]]);
  expect(page.get()).toMatchObject({ snapshot: false, isInitialLoading: false, record: { version: 2 } });
  expect(learn).toHaveBeenCalledTimes(1);
});

it('loads a storyline’s character as a snapshot, without updating the user’s reactions', async () => {
  const { page, asked, learn } = await open({ _storylineId: 's', draft: 'true' });
  expect(asked).toEqual([[`storylines/s/characters/${id}`, { draft: true }]]);
  expect(page.get()).toMatchObject({ snapshot: true, record: { version: 2 } });
  expect(learn).not.toHaveBeenCalled();
});

it('sends no request for an invalid id', async () => {
  // One character short, the id has 23 instead of 24 and fails the check before any request.
  const { page, asked } = await open({ _characterId: id.slice(1) });
  expect(asked).toEqual([]);
  expect(page.get()).toMatchObject({ searchError: 'Character ID is missing.', isInitialLoading: false });
});
