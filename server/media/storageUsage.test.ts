/*
 * Runs the storage limits against an in-memory setup with two users. The steps build on each
 * other, because each one adds to or frees the usage left by those before it. Large amounts are
 * booked directly with `updateStorageUsage`, so no huge files are needed.
 */
import { Readable } from 'node:stream';
import { runAsClient } from '../../kit/requestContext';
import { openStore } from '../collections';
import { createUserNameFields } from '../users/names';
import type { User } from '../users/types';
import { createMediaFileStorage } from './files';
import { requireAvailableStorage, updateStorageUsage } from './storageUsage';
import { createUnusedFileCleaner } from './unusedFiles';

const MB = 1024 * 1024;

it('limits the storage of each user, and frees space when files are deleted', async () => {
  const store = openStore(null);
  const files = createMediaFileStorage(null, store);
  const { sweep, close } = createUnusedFileCleaner({ store, files });
  const [ada, bo] = ['ada', 'bo'].map(uid => store.users.add({ uid, ...createUserNameFields(uid) } as User)) as [
    User,
    User,
  ];
  const send = async (extension: string, size: number) => {
    const path = files.expect(ada, 'gallery', extension);
    await files.receive(path, Readable.from([Buffer.alloc(size)]), size);
    return files.claimOne(ada, path);
  };
  const full = expect.objectContaining({ status: 413, message: expect.stringContaining('Delete some') });
  const { _id } = store.media.add({ _userId: ada._id, url: await send('png', MB) });
  updateStorageUsage(store, 'uploads/more.png', { _userId: ada._id, size: 1022 * MB });
  // Ada holds 1 + 1022 MB of pictures; 2 more would make 1025, above the 1024 allowed.
  expect(() => requireAvailableStorage(store, ada._id, { pictures: 2 * MB })).toThrow(full);
  // This reaches exactly 1024 MB, which is still accepted; one more byte is not. A song counts
  // only towards the larger total.
  await send('png', MB);
  await expect(send('png', 1)).rejects.toEqual(full);
  await send('mp3', 1);
  requireAvailableStorage(store, bo._id, { pictures: 1000 * MB });

  store.media.remove(_id);
  // Deleting the record is not enough for this test: the sweep has to run before the next upload.
  await sweep({});
  await send('png', MB / 2);

  await runAsClient(bo._id, () => files.save('gallery', 'webp', Buffer.alloc(MB)));
  // A picture saved by the server uses up total storage, but not the share for uploaded pictures.
  expect(store.holdings.need(bo._id)).toMatchObject({ bytes: MB, pictures: 0 });
  updateStorageUsage(store, 'uploads/more.mp3', { _userId: bo._id, size: 5120 * MB });
  expect(() => requireAvailableStorage(store, bo._id)).toThrow(full);
  await close();
  await files.close();
});
