/*
 * Checks how the works of a played chat are counted: a small cast within the call, a large one in
 * steps afterwards, and nothing after a rollback. The tests share one store, so each uses its own
 * story name, and the counts of the author eve add up.
 */
import type { Character } from '@/types/character';
import { runAsClient } from '../../kit/requestContext';
import type { Row } from '../../kit/row';
import { yieldToOtherTasks } from '../../kit/yieldToOtherTasks';
import { openStore, type Store } from '../collections';
import { countPlayedMessages } from './counting';

let store: Store;
beforeAll(() => {
  store = openStore(null);
  for (const _id of ['ada', 'eve', 'pip'])
    store.users.add({ _id, username: _id } as Parameters<Store['users']['add']>[0]);
});
afterAll(() => store.database.close());

/**
 * Pip reads a story by ada whose whole cast belongs to eve. The characters are stored, but the
 * story exists only as a snapshot.
 */
function played(name: string, people: number) {
  const cast = Array.from({ length: people }, (_, i) =>
    store.characters.add({ _id: `${name} ${i}`, _userId: 'eve', name: `Per ${i}` } as Character & Row),
  );
  const story = { _id: name, _userId: 'ada', characterSnapshots: cast };
  return { _userId: 'pip', play: { storylineSnapshot: story } } as unknown as Parameters<typeof countPlayedMessages>[1];
}

/**
 * The space after the name leaves out the tally of the story itself.
 */
const countedOf = (name: string) => store.tallies.filter(({ _workId }) => _workId.startsWith(`${name} `)).length;
const chatsOf = (_workId: string) =>
  store.tallies.where({ _workId }).flatMap(({ days }) => Object.values(days).map(({ chats }) => chats));

it('counts a small cast immediately, and lets other tasks run while it counts a large one', async () => {
  runAsClient('pip', () => countPlayedMessages(store, played('small', 15), { chats: 1, messages: 1 }));
  expect(countedOf('small')).toBe(15);

  const large = played('large', 200);
  runAsClient('pip', () => store.together(() => countPlayedMessages(store, large, { chats: 1, messages: 1 })));
  expect(countedOf('large')).toBeLessThan(200);
  const seen: number[] = [];
  // Each round gives way once and notes the progress, so several entries in `seen` prove that the
  // count paused in between.
  while (countedOf('large') < 200) {
    await runAsClient('somebody', yieldToOtherTasks);
    seen.push(countedOf('large'));
  }
  expect(seen.length).toBeGreaterThan(2);
  expect(chatsOf('large')).toEqual([1]);
  expect(chatsOf('large 199')).toEqual([1]);
  // Eve owns 215 of the counted characters but gets one chat for each of the two played stories.
  expect(chatsOf('eve')).toEqual([2]);
});

it('doesn’t count messages of a transaction that was rolled back', async () => {
  const refused = () =>
    store.together(() => {
      countPlayedMessages(store, played('undone', 50), { chats: 1, messages: 1 });
      throw new Error('No.');
    });
  expect(refused).toThrow('No.');
  // Fifty people would need ten steps of five, and a single step would already break the
  // expectation below.
  for (let i = 0; i < 10; i++) await yieldToOtherTasks();
  expect(countedOf('undone')).toBe(0);
});
