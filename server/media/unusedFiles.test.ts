/*
 * Stores files, lets records name them, then removes or changes records and sweeps to see which
 * files are left. The cleaner must exist before the first removal or change, because it collects
 * candidates through hooks that it sets on the store's database. The later tests sweep with an
 * empty object, so only these candidates are examined, whatever the age of the files.
 */
import { utimes } from 'node:fs/promises';
import { Readable } from 'node:stream';
import { openStore } from '../collections';
import { createMediaFileStorage } from './files';
import { createUnusedFileCleaner } from './unusedFiles';

it('deletes preview images of a generation after some minutes, but keeps finished images', async () => {
  const store = openStore(null);
  const files = createMediaFileStorage(null, store);
  const { sweep, close } = createUnusedFileCleaner({ store, files });
  const save = async (kind: string, minutes: number) => {
    const { path, file } = (await files.sourceOf(await files.save(kind, 'webp', Buffer.from('x'))))!;
    const then = new Date(Date.now() - minutes * 60_000);
    await utimes(file, then, then);
    return path;
  };
  const paths = [await save('drafts', 20), await save('drafts', 2), await save('pictures', 20)];
  await sweep();
  expect(await Promise.all(paths.map(path => files.exists(path)))).toEqual([false, true, true]);
  await close();
  await files.close();
});

it('keeps deleted source images of a video, except those uploaded by other users', async () => {
  const store = openStore(null);
  const files = createMediaFileStorage(null, store);
  const { sweep, close } = createUnusedFileCleaner({ store, files });
  const [hers, his, shown] = await Promise.all(
    ['ada', 'bo', 'ada'].map(async _id => {
      const path = files.expect({ _id }, 'gallery', 'png');
      await files.receive(path, Readable.from(['x']), 10);
      return { path, url: await files.claimOne({ _id }, path) };
    }),
  );
  const { _id } = store.media.add({ _userId: 'ada', url: hers!.url });
  const drawn = await files.save('gallery', 'webp', Buffer.from('x'));
  // The presence of a mediaId makes this frame count as the owner's own, so the file is kept
  // although nobody uploaded it. The id doesn't have to match an existing record.
  const lastFrame = { url: drawn, mediaId: 'deleted' };
  // In bo's record, ada's file as firstFrame keeps nothing, while bo's own upload in
  // referenceImages is kept.
  const inputSnapshot = { version: 1, firstFrame: { url: hers!.url }, lastFrame, referenceImages: [{ url: his!.url }] };
  store.media.add({ _userId: 'bo', url: shown!.url, videoGenUsageSnapshot: { inputSnapshot } });
  const all = [hers!.url, his!.url, shown!.url, drawn];
  const left = () => Promise.all(all.map(async url => (await files.sourceOf(url)) !== null));
  // Removing a record that names a file makes the file a candidate. Without the two extra records,
  // the sweep would not examine his and drawn at all.
  for (const one of [_id, store.media.add({ _userId: 'bo', url: drawn })._id, store.media.add({ url: his!.url })._id])
    store.media.remove(one);
  await sweep({});
  expect(await left()).toEqual([false, true, true, true]);
  await close();
  await files.close();
});

it('deletes the file of a replaced image, unless another record still uses it', async () => {
  const store = openStore(null);
  const files = createMediaFileStorage(null, store);
  const { sweep, close } = createUnusedFileCleaner({ store, files });
  const [first, shared, last] = await Promise.all(
    ['a', 'b', 'c'].map(letter => files.save('faces', 'webp', Buffer.from(letter))),
  );
  const { _id } = store.media.add({ _userId: 'ada', url: first });
  store.media.add({ _userId: 'bo', url: shared });
  // The first change drops first and the second drops shared, so both become candidates. The other
  // user's record then clears shared, and last is never dropped.
  for (const url of [shared, last]) store.media.change(_id, { url });
  await sweep({});
  const left = await Promise.all([first, shared, last].map(async url => (await files.sourceOf(url)) !== null));
  expect(left).toEqual([false, true, true]);
  await close();
  await files.close();
});
