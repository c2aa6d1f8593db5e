/*
 * Saves backdated files, runs one full sweep and checks that only a preview past its time is gone.
 */
import { utimes } from 'node:fs/promises';
import { openStore } from '../collections';
import { createFiles } from './files';
import { createSweep } from './sweep';

it('takes away what showed how a picture comes along, soon after it is there', async () => {
  const store = openStore(null);
  const files = createFiles(null, store);
  const { sweep, close } = createSweep({ store, files });
  const save = async (kind: string, minutes: number) => {
    const { path, file } = (await files.sourceOf(await files.save(kind, 'webp', Buffer.from('x'))))!;
    const then = new Date(Date.now() - minutes * 60_000);
    await utimes(file, then, then);
    return path;
  };
  const paths = [await save('drafts', 20), await save('drafts', 2), await save('pictures', 20)];
  await sweep();
  // 20 minutes exceed the 15 of DRAFT_MS, and 2 don't. That limit covers only drafts, so the
  // equally old picture falls under the 24 hours of FORGOTTEN_MS.
  expect(await Promise.all(paths.map(path => files.exists(path)))).toEqual([false, true, true]);
  await close();
  await files.close();
});
