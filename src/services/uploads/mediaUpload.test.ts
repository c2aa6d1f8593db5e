/*
 * Runs the upload batch with a fake uploader, thumbnail maker and server, recording which files
 * were sent and which temporary paths were to become records. The cases cover retrying failed
 * files, retrying only the creation of records, describing videos, and dropping files that the
 * server refuses.
 */
import type { BatchUploadOptions, UploadFile } from '@/helpers/media/upload';
import { createMediaUpload } from './mediaUpload';

jest.mock('@/helpers/net/api', () => ({ api: {} }));

/**
 * Tests steer the failures from outside: names in `broken` fail to upload, `refuse(n)` makes the
 * next n posts throw, and paths ending in .txt are rejected.
 */
function studio(mediaType: 'image' | 'video' = 'image') {
  const broken = new Set<string>();
  const sent: string[] = [];
  const asked: { tempPath: string }[][] = [];
  let refusals = 0;
  const upload = (async (files: UploadFile[], _onProgress: unknown, _type: unknown, options: BatchUploadOptions) => {
    const results = files.map((file, index) => {
      const name = file.fileName!;
      sent.push(name);
      const result = broken.has(name)
        ? { success: false as const, error: 'The line broke', index }
        : { success: true as const, tempPath: `uploads/${name}`, index };
      // The batch takes the temporary path of a main file from this callback; thumbnails are sent
      // without callbacks and are read from `results`.
      if (result.success) options.onFileComplete?.(index, file, result as never);
      else options.onFileError?.(index, file, null);
      return result;
    });
    return { results };
  }) as never;
  const post = async (_path: string, { mediaItems }: { mediaItems: { tempPath: string }[] }) => {
    // Recorded before anything can throw, so `take` also shows requests that failed.
    asked.push(mediaItems);
    if (refusals-- > 0) throw new Error('The server is away');
    const notPictures = mediaItems.map(({ tempPath }) => tempPath).filter(path => path.endsWith('.txt'));
    // Rejects the whole request, valid items included, so the batch has to ask again without the
    // named paths.
    if (notPictures.length) throw { status: 400, data: { notPictures } };
    return { data: { media: mediaItems.map(({ tempPath }) => ({ _id: tempPath })) } };
  };
  const posterOf = async ({ fileName }: UploadFile) =>
    fileName === 'mute.mp4' ? null : { fileName: `${fileName}.jpg` };
  const batch = createMediaUpload(mediaType, { upload, posterOf, server: { post } as never });
  // `splice` empties both lists, so each call shows only what happened since the previous one.
  const take = () => [sent.splice(0), asked.splice(0).map(items => items.map(({ tempPath }) => tempPath))];
  return { batch, broken, asked, take, refuse: (times: number) => (refusals = times) };
}
const files = (...names: string[]) => names.map(fileName => ({ uri: `file:${fileName}`, fileName }));

it('uploads only failed files again, and creates one record for each file', async () => {
  const { batch, broken, take } = studio();
  batch.add(files('a.png', 'b.png', 'c.png'));
  broken.add('b.png');
  expect(await batch.send()).toMatchObject({
    created: [{ _id: 'uploads/a.png' }, {}],
    failed: 1,
    why: 'The line broke',
  });
  expect(take()).toEqual([['a.png', 'b.png', 'c.png'], [['uploads/a.png', 'uploads/c.png']]]);
  expect(await batch.send()).toMatchObject({ created: [], failed: 1 });
  // Only b.png is sent again, and no records are requested because nothing arrived.
  expect(take()).toEqual([['b.png'], []]);

  batch.remove(batch.get().items.find(({ created }) => !created)!.id);
  expect(await batch.send()).toMatchObject({ created: [], failed: 0 });
  batch.add(files('d.png'));
  expect(await batch.send()).toMatchObject({ created: [{ _id: 'uploads/d.png' }], failed: 0 });
  expect(take()).toEqual([['d.png'], [['uploads/d.png']]]);
});

it('retries only the creation of records if the files were already uploaded', async () => {
  const { batch, take, refuse } = studio();
  batch.add(files('a.png'));
  refuse(1);
  await expect(batch.send()).rejects.toThrow('The server is away');
  expect(batch.get().progress).toBeNull();
  expect(await batch.send()).toMatchObject({ created: [{}], failed: 0 });
  // One upload but two requests for records, since the temporary path outlived the failed post.
  expect(take()).toEqual([['a.png'], [['uploads/a.png'], ['uploads/a.png']]]);
});

it('names videos after their files, and adds a thumbnail if one could be made', async () => {
  const { batch, asked } = studio('video');
  batch.add(files('my.first.film.mp4', 'mute.mp4', 'file_12'));
  await batch.send('folder');
  expect(asked[0]).toMatchObject([
    { description: 'my.first.film', thumbnailTempPath: 'uploads/my.first.film.mp4.jpg', type: 'video' },
    { description: 'mute' },
    { description: '' },
  ]);
  expect(asked[0]![1]).not.toHaveProperty('thumbnailTempPath');
});

it('continues without files that aren’t pictures, and returns their names', async () => {
  const { batch, take } = studio();
  batch.add(files('a.png', 'notes.txt', 'b.png'));
  expect(await batch.send()).toMatchObject({ created: [{}, {}], failed: 0, refused: ['notes.txt'] });
  // The last request is the repeated one; the first still contained notes.txt.
  expect(take()[1]!.at(-1)).toEqual(['uploads/a.png', 'uploads/b.png']);
  expect(batch.get().items.map(({ file }) => file.fileName)).toEqual(['a.png', 'b.png']);
});
