/*
 * Tests the routes for single media files, and the way uploaded files become media records,
 * against a running test server. All tests act as the same user, ada, and share her records, so
 * counts are compared with an earlier value instead of a fixed number. Records are either inserted
 * directly with have or made by the real upload steps: ask for a signed URL, send the bytes there,
 * then post the tempPath.
 */
import { readFile } from 'node:fs/promises';
import sharp from 'sharp';
import type { MediaRecord } from '@/types/media';
import { imageModels } from '../seed';
import { openTestServer, type TestUser } from '../testing';

const server = openTestServer();
let ada: TestUser;
beforeAll(async () => {
  ada = await server.member('ada');
});

const call = (path: string, body?: object, method?: 'PUT') => server.call(path, { token: ada.token, body, method });
/**
 * Inserts a record without an upload and returns its id. The row is spread last, so a test could
 * replace the owner too.
 */
const have = async (row: Partial<MediaRecord>, collection = 'media'): Promise<string> => {
  const { _id: _userId } = (await call('auth/profile')).body.data;
  return (await server.call('/control/records', { body: { collection, row: { _userId, ...row } } })).body._id;
};

test('saves a picture’s description and folder, and rejects image folders for videos', async () => {
  const picture = await have({ type: 'image', url: 'media://a.webp', description: 'before' });
  const video = await have({ type: 'video', url: 'media://a.webm' });
  const folders = (type: string) => call(`galleries?mediaType=${type}`).then(({ body }) => body.data[0]._id);
  const _galleryId = await folders('image');

  // The star is set first, so that the checks below also show that saving other details leaves it
  // alone.
  await call(`media/${picture}/star`, { starred: true });
  const told = { description: 'after', _galleryId, compositionType: 'background' };
  const { body } = await call('media/info', { mediaId: picture, ...told }, 'PUT');
  const gallery = { _id: _galleryId, name: 'My images' };
  expect(body.data.media).toMatchObject({ _id: picture, starred: true, ...told, gallery });
  expect((await call(`media/${picture}`)).body.data.media).toMatchObject({ starred: true, ...told });

  // The folder belongs to ada and so does the video, so only the difference in type can cause the
  // 400.
  expect((await call('media/info', { mediaId: video, _galleryId }, 'PUT')).status).toBe(400);
  expect((await call('media/info', { mediaId: video, compositionType: 'background' }, 'PUT')).status).toBe(400);
});

test('rejects edits of videos, music and speech by prompt', async () => {
  for (const type of ['video', 'music', 'speech'] as const) {
    const id = await have({ type, url: 'media://a.webm' });
    expect((await call(`media/${id}/edit-replace`, { editPrompt: 'Blue.' })).status).toBe(400);
  }
});

test('offers only the models that the user’s images were made with as filters', async () => {
  const models = async () => (await call('media/filter-options?type=image')).body.data.imageGenModels;
  // The earlier test has already added an image, but without a usage snapshot, so it contributes
  // no model.
  expect(await models()).toEqual([]);
  const { _id, name } = imageModels[0]!;
  await have({ type: 'image', url: 'media://b.webp', imageGenUsageSnapshot: { model: { name } } });
  expect(await models()).toEqual([{ _id, name, presets: expect.any(Array) }]);
});

test('creates one media record per uploaded file and counts it once, even if the request is repeated', async () => {
  const file = { fileName: 'kite.png', fileType: 'image/png', uploadType: 'gallery' };
  const { signedUrl, tempPath } = (await call('upload/signed-url', file)).body.data;
  await fetch(signedUrl, { method: 'PUT', body: await readFile('assets/default-girl-1.webp') });
  const keep = async () => (await call('media', { mediaItems: [{ tempPath, type: 'image' }] })).body.data.media[0]._id;
  // The count must be read before the first keep, because that call already raises it.
  const { galleryCount } = (await call('auth/profile')).body.data;
  // The second keep starts only after the first has finished, so this covers a repeated request,
  // not two at the same time.
  expect(await keep()).toBe(await keep());
  expect((await call('auth/profile')).body.data).toMatchObject({ galleryCount: galleryCount + 1 });
});

test('lists uploaded files that aren’t valid images, and respects the orientation of photos', async () => {
  const whole = await readFile('assets/default-girl-1.webp');
  const lying = sharp({ create: { width: 300, height: 200, channels: 3, background: 'teal' } });
  // Orientation 6 means that the picture is shown turned by 90 degrees: it is stored as 300 × 200
  // but seen as 200 × 300.
  const upright = await lying.jpeg().withMetadata({ orientation: 6 }).toBuffer();
  const send = async (body: Buffer, fileName = 'a.jpg', fileType = 'image/jpeg') => {
    const { signedUrl, tempPath } = (await call('upload/signed-url', { fileName, fileType, uploadType: 'gallery' }))
      .body.data;
    await fetch(signedUrl, { method: 'PUT', body: new Uint8Array(body) });
    return tempPath as string;
  };
  // An empty file, plain text, two pictures with their ends cut off, and a real video. The cut
  // pictures still begin with a valid header, so reading only their size wouldn't reveal the
  // damage.
  const unfit = [
    await send(Buffer.alloc(0)),
    await send(Buffer.from('Dear diary')),
    await send(whole.subarray(0, whole.length / 2)),
    await send(upright.subarray(0, upright.length - 40)),
    await send(await readFile('world/media/films/tideglass.mp4'), 'a.mp4', 'video/mp4'),
  ];
  const good = await send(upright);
  const keep = (paths: string[]) => call('media', { mediaItems: paths.map(tempPath => ({ tempPath, type: 'image' })) });
  // One unfit file is enough to refuse the whole request. The answer names the unfit files in the
  // order sent and leaves out the good one, which can then be kept by itself.
  const refused = await keep([...unfit, good]);
  expect([refused.status, refused.body.data]).toEqual([400, { notPictures: unfit }]);
  expect((await keep([good])).body.data.media).toMatchObject([{ width: 200, height: 300 }]);
});
