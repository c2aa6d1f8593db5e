/*
 * Checks the daily limits and the reserve of disk space in `createStorageLimits`, with an
 * in-memory store and a made-up disk. `open` builds both, and its helpers turn each attempt into
 * 'kept' or the status of the error. Amounts add up within a test, so the order of the attempts
 * matters.
 */
import { runAsClient } from '../../kit/requestContext';
import { openStore } from '../collections';
import { createStorageLimits } from './storageLimits';

const MB = 1024 * 1024;

function open(free = 1e6 * MB) {
  const disk = { free, size: 1e6 * MB };
  const store = openStore(null);
  const room = createStorageLimits({ store, files: { root: '' }, look: () => disk });
  const statusOf = (work: () => unknown) => {
    try {
      work();
      return 'kept';
    } catch (error) {
      return (error as { status: number }).status;
    }
  };
  const write = (who: string, letters: number) =>
    statusOf(() => runAsClient(who, () => store.database.onGrow({ letters, of: 'documents', isNew: true })));
  return { disk, store, room, statusOf, write };
}

it('limits the daily uploads of each user without affecting others', () => {
  const { store, room, statusOf, write } = open();
  const guest = store.users.add({ uid: 'g', username: 'Guest', isAnonymous: true } as never)._id;
  expect([write('ada', 1000 * MB), write('ada', 100 * MB), write('bo', 100 * MB)]).toEqual(['kept', 429, 'kept']);
  // Two writes of 7 MB make 14 MB, above the 8 MB of records for a guest.
  expect([write(guest, 7 * MB), write(guest, 7 * MB)]).toEqual(['kept', 429]);
  const upload = (who: string, size: number, asksOnly?: boolean) =>
    statusOf(() => room.forUpload(who, size * MB, asksOnly));
  // The first call only asks. If it counted, the real 3000 MB after it would pass the limit of
  // 3072 MB.
  expect([upload('ada', 3000, true), upload('ada', 3000), upload('ada', 100), upload('bo', 100)]).toEqual([
    'kept',
    'kept',
    429,
    'kept',
  ]);
  expect(upload(guest, 200)).toBe(429);
  const narrate = () => statusOf(() => runAsClient('ada', () => room.forMade(1500 * MB)));
  expect([narrate(), narrate()]).toEqual(['kept', 429]);
});

it('rejects large writes when the disk is almost full, unless deleted space can be reused', () => {
  const { store, room, statusOf, write } = open(500 * MB);
  // 500 MB free is less than the reserve of 1024 MB, but 3000 letters count as short and skip the
  // disk check.
  expect([write('ada', 50_000), write('ada', 3000)]).toEqual([507, 'kept']);
  // Uploads have no such exception, so even one byte is refused.
  expect(statusOf(() => room.forUpload('ada', 1))).toBe(507);
  jest.spyOn(store.database, 'spare', 'get').mockReturnValue(1000 * MB);
  expect(write('ada', 50_000)).toBe('kept');
});
