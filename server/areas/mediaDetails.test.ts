/*
 * Exercises the media calls through a test server, signed in as one member who is made once and
 * shared by the tests. Records are either planted directly with `have`, which can set fields such
 * as a usage snapshot, or made by a real upload in the last test. What one test stores belongs to
 * the same member as in the next, so expectations about empty lists and counts depend on what was
 * stored before them.
 */
import type { MediaRecord } from '@/types/media';
import { type Member, openTestServer } from '../testing';
import { imageModels } from '../world';

const server = openTestServer();
let ada: Member;
beforeAll(async () => {
  ada = await server.member('ada');
});

const call = (path: string, body?: object, method?: 'PUT') => server.call(path, { token: ada.token, body, method });
/**
 * Plants a row past the ordinary calls and returns its id. The owner is looked up from the profile
 * first, and `row` is spread after it, so a test could name another owner.
 */
const have = async (row: Partial<MediaRecord>, collection = 'media'): Promise<string> => {
  const { _id: _userId } = (await call('auth/profile')).body.data;
  return (await server.call('/control/records', { body: { collection, row: { _userId, ...row } } })).body._id;
};

test('keeps what is said about a picture, and files it only where pictures go', async () => {
  const picture = await have({ type: 'image', url: 'media://a.webp', description: 'before' });
  const film = await have({ type: 'video', url: 'media://a.webm' });
  const folders = (type: string) => call(`galleries?mediaType=${type}`).then(({ body }) => body.data[0]._id);
  const _galleryId = await folders('image');

  // The star is set before the edit, so that finding it afterwards shows that the PUT leaves
  // fields alone that it was not given.
  await call(`media/${picture}/star`, { starred: true });
  const told = { description: 'after', _galleryId, compositionType: 'background' };
  const { body } = await call('media/info', { mediaId: picture, ...told }, 'PUT');
  const gallery = { _id: _galleryId, name: 'My images' };
  expect(body.data.media).toMatchObject({ _id: picture, starred: true, ...told, gallery });
  // Reads the record afresh, which shows that the change was stored and not merely echoed in the
  // answer.
  expect((await call(`media/${picture}`)).body.data.media).toMatchObject({ starred: true, ...told });

  // The two fields are sent one at a time, so that a refusal of one cannot hide that the other is
  // accepted for a film.
  expect((await call('media/info', { mediaId: film, _galleryId }, 'PUT')).status).toBe(400);
  expect((await call('media/info', { mediaId: film, compositionType: 'background' }, 'PUT')).status).toBe(400);
});

test('draws over pictures only', async () => {
  for (const type of ['video', 'music', 'speech'] as const) {
    const id = await have({ type, url: 'media://a.webm' });
    expect((await call(`media/${id}/edit-replace`, { editPrompt: 'Blue.' })).status).toBe(400);
  }
});

test('offers to filter by the models that something was made with', async () => {
  const models = async () => (await call('media/filter-options?type=image')).body.data.imageGenModels;
  // Holds only while no picture with a model in its snapshot has been stored for this member.
  expect(await models()).toEqual([]);
  const { _id, name } = imageModels[0]!;
  // The snapshot carries the model's name without its id, yet the answer has the id: the match
  // goes by name.
  await have({ type: 'image', url: 'media://b.webp', imageGenUsageSnapshot: { model: { name } } });
  expect(await models()).toEqual([{ _id, name, presets: expect.any(Array) }]);
});

test('makes one record of a file, however often it is asked for, and counts it for its owner', async () => {
  const file = { fileName: 'kite.png', fileType: 'image/png', uploadType: 'gallery' };
  const { signedUrl, tempPath } = (await call('upload/signed-url', file)).body.data;
  // The file has to be uploaded before `keep` runs, because keeping claims what lies at
  // `tempPath`.
  await fetch(signedUrl, { method: 'PUT', body: 'picture' });
  const keep = async () => (await call('media', { mediaItems: [{ tempPath, type: 'image' }] })).body.data.media[0]._id;
  // Read before the first `keep`, so that two of them must raise it by one: 3 becomes 4, not 5.
  const { galleryCount } = (await call('auth/profile')).body.data;
  expect(await keep()).toBe(await keep());
  expect((await call('auth/profile')).body.data).toMatchObject({ galleryCount: galleryCount + 1 });
});
