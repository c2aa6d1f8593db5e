/*
 * Tests how storage is counted and limited: for one user, during a single transfer and for all
 * newcomers together. Files pass through `expect`, `receive` and `claimOne` as in real uploads,
 * while `noteHeld` raises a count without writing gigabytes. Deleting a media record does not free
 * its file at once, so the tests wait for `sweep` before they expect room or look for missing
 * files.
 */
import { Readable } from 'node:stream';
import sharp from 'sharp';
import { askedBy } from '../../kit/asker';
import { openStore } from '../collections';
import { named } from '../users/names';
import type { User } from '../users/types';
import { createFiles } from './files';
import { noteHeld, OF_NEWCOMERS, requireShelf } from './holdings';
import { makeRoomOfNewcomers } from './newcomers';
import { createSweep } from './sweep';

const MB = 1024 * 1024;

it('keeps so many files for each, and has room again for whoever deletes some', async () => {
  const store = openStore(null);
  const files = createFiles(null, store);
  const { sweep, close } = createSweep({ store, files });
  const [ada, bo] = ['ada', 'bo'].map(uid => store.users.add({ uid, ...named(uid) } as User)) as [User, User];
  const send = async (extension: string, size: number) => {
    const path = files.expect(ada, 'gallery', extension);
    await files.receive(path, Readable.from([Buffer.alloc(size)]), size);
    return files.claimOne(ada, path);
  };
  const full = expect.objectContaining({ status: 413, message: expect.stringContaining('Delete some') });
  const { _id } = store.media.add({ _userId: ada._id, url: await send('png', MB) });
  noteHeld(store, 'uploads/more.png', { _userId: ada._id, size: 1022 * MB });
  // Ada has 1 + 1022 = 1023 MB of pictures, so 2 MB more are refused. The next 1 MB fills exactly
  // 1024 MB, after which a single byte is too much.
  expect(() => requireShelf(store, ada._id, { pictures: 2 * MB })).toThrow(full);
  await send('png', MB);
  await expect(send('png', 1)).rejects.toEqual(full);
  // Songs are larger, and what others have counts for them.
  await send('mp3', 1);
  requireShelf(store, bo._id, { pictures: 1000 * MB });

  store.media.remove(_id);
  await sweep({});
  // The sweep has freed the 1 MB of the deleted picture, so half of that fits again.
  await send('png', MB / 2);

  // What the server makes counts for whoever has asked for it.
  await askedBy(bo._id, () => files.save('gallery', 'webp', Buffer.alloc(MB)));
  // The saved WebP counts in `bytes` but not in `pictures`.
  expect(store.holdings.need(bo._id)).toMatchObject({ bytes: MB, pictures: 0 });
  noteHeld(store, 'uploads/more.mp3', { _userId: bo._id, size: 5120 * MB });
  expect(() => requireShelf(store, bo._id)).toThrow(full);
  await close();
  await files.close();
});

it('counts an upload as what is left of it, and one that has failed as little', async () => {
  const store = openStore(null);
  const files = createFiles(null, store);
  const ada = store.users.add({ uid: 'ada', ...named('ada') } as User);
  // Runs one transfer and returns what `requireRoom` has counted. With `isOver`, this callback
  // refuses at `most`; otherwise, the size limit of `receive` does. Errors are ignored, because
  // the count after a failure is what matters.
  const countOf = async (data: readonly Buffer[], most: number, isOver = false) => {
    let counted = 0;
    const path = files.expect(ada, 'gallery', 'png');
    const requireRoom = async (bytes: number) => {
      if (isOver && counted + bytes > most) throw new Error('No room');
      counted += bytes;
    };
    await files.receive(path, Readable.from(data), isOver ? MB : most, requireRoom).catch(() => {});
    return { counted, path };
  };
  // Uncompressed, 6000 × 6000 pixels of 3 bytes take about 108 MB; less than a tenth of that may
  // be counted in the end.
  const large = await sharp({ create: { width: 6000, height: 6000, channels: 3, background: '#28c' } })
    .png({ compressionLevel: 0 })
    .toBuffer();
  const { counted, path } = await countOf([large], large.length);
  expect(counted).toBe(store.uploads.need(path).size);
  expect(counted).toBeLessThan(large.length / 10);
  const pieces = [Buffer.alloc(1000), Buffer.alloc(1000)];
  // Both runs send 2000 bytes against a limit of 1500, so the second piece fails, once for each
  // kind of limit.
  for (const isOver of [false, true]) expect((await countOf(pieces, 1500, isOver)).counted).toBeCloseTo(100);
  await files.close();
});

it('keeps what newcomers have here within a part of the disk: what nobody uses goes first, and nobody else goes without', async () => {
  const store = openStore(null);
  const files = createFiles(null, store);
  const { sweep, close } = createSweep({ store, files });
  const join = (uid: string, circle: string) => {
    store.signIns.add({ uid, signedInAt: '', method: 'anonymous', secondFactorProven: true });
    return store.users.add({ uid, circle, isAnonymous: true, ...named(uid) } as User);
  };
  const send = async (user: User, size: number) => {
    const path = files.expect(user, 'gallery', 'mp3');
    await files.receive(path, Readable.from([Buffer.alloc(size)]), size);
    return store.media.add({ _userId: user._id, url: await files.claimOne(user, path) });
  };
  // The clock is eight days behind for everything the first four users do. The functions that
  // streams and promises depend on stay real, because the transfers would otherwise hang.
  jest.useFakeTimers({
    now: Date.now() - 8 * 24 * 3600_000,
    doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'],
  });
  // The circle is the first word of the name, so the three bots share one and the reader has
  // another.
  const [reader, ...bots] = ['reader', 'bot 1', 'bot 2', 'bot 3'].map(uid => join(uid, uid.split(' ')[0]!));
  const hers = await send(reader!, 1000);
  const theirs = [await send(bots[0]!, 3000), await send(bots[1]!, 3000), await send(bots[2]!, 3000)];
  const shown = store.characters.add({ _userId: bots[1]!._id, imageUrl: theirs[1]!.url } as never);
  jest.useRealTimers();
  const back = store.signIns.where({ uid: 'bot 3' })[0]!;
  // This change happens on the real clock, so bot 3 was active recently, unlike bots 1 and 2.
  store.signIns.change(back._id, {});

  // The 1000 + 3 × 3000 = 10,000 bytes may all stay here. Another 4000 are refused for a newcomer,
  // but not for a member since 2020.
  await makeRoomOfNewcomers(store, 30_000);
  expect(store.media.size).toBe(4);
  const newcomer = join('newcomer', 'elsewhere');
  await expect(send(newcomer, 4000)).rejects.toMatchObject({ status: 507 });
  const member = { uid: 'member', createdAt: '2020-01-01T00:00:00.000Z', ...named('member') };
  await send(store.users.add(member as User), 4000);

  await makeRoomOfNewcomers(store, 15_000);
  // With half the space, the records of bots 1 and 2 go. The reader from the other circle and the
  // returned bot 3 keep theirs.
  expect([hers, ...theirs].map(({ _id }) => store.media.has(_id))).toEqual([true, false, false, true]);
  await sweep({});
  // The file of bot 2 outlives its media record, because a character still shows it. That leaves
  // 1000 + 3000 + 3000 = 7000 bytes, and the member's 4000 are not part of them.
  expect(await Promise.all(theirs.map(async ({ url }) => (await files.sourceOf(url)) !== null))).toEqual([
    false,
    true,
    true,
  ]);
  expect(store.characters.get(shown._id)).toBeDefined();
  expect(store.holdings.need(OF_NEWCOMERS).bytes).toBe(7000);
  await send(newcomer, 100);
  await close();
  await files.close();
});
