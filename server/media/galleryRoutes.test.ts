/*
 * Tests the routes for folders and media with the requests of one signed-in user. `call` uses the
 * API as that user, while `put` writes media records directly, so that tests can choose properties
 * such as the creation date. All tests share one server and its data, so later ones must cope with
 * what earlier ones leave behind.
 */
import type { Gallery, MediaRecord } from '@/types/media';
import { openTestServer } from '../testing';

const server = openTestServer();
let token: string;
let _userId: string;
beforeAll(async () => {
  // The token must be set first, because `call` sends it.
  token = (await server.member('ada')).token;
  _userId = (await call('auth/profile'))._id;
});

const send = (path: string, body?: object, method?: 'PUT' | 'DELETE') => server.call(path, { token, body, method });
const call = async (path: string, body?: object, method?: 'PUT' | 'DELETE') =>
  (await send(path, body, method)).body.data;
const put = async (row: Partial<MediaRecord>): Promise<string> =>
  (await server.call('/control/records', { body: { collection: 'media', row: { _userId, type: 'image', ...row } } }))
    .body._id;
const list = (): Promise<Gallery[]> => call('galleries?mediaType=image');
const page = async (query = '') => (await call(`galleries?mediaType=image&page=1${query}`)).galleries as Gallery[];
const found = async (query: string) =>
  ((await call(`media?type=image&${query}`)).media as MediaRecord[]).map(({ description }) => description);

test('saves the order and the contents of the user’s media folders', async () => {
  const [first] = await list();
  expect(first).toMatchObject({ isDefault: true });
  const trip = await call('galleries', { name: ' Trip ', description: '', mediaType: 'image' });
  const faces = await call('galleries', { name: 'Faces', mediaType: 'image' });
  expect((await list()).map(({ name }) => name)).toEqual(['Faces', 'Trip', first!.name]);
  // Folders with a higher order are listed first, so this gives Trip 2, the default folder 1 and
  // Faces 0.
  const order = [trip, first, faces].map(({ _id }, i) => ({ _id, order: 2 - i }));
  expect((await send('galleries/reorder', order, 'PUT')).status).toBe(200);
  expect((await list()).map(({ name }) => name)).toEqual(['Trip', first!.name, 'Faces']);

  const ids = [await put({ description: 'a' }), await put({ description: 'b' }), await put({ description: 'c' })];
  await call('media', { _id: trip._id, mediaIds: ids.slice(1) }, 'PUT');
  // Two of the three files were moved to Trip, so `a` remains in the default folder and Faces is
  // empty.
  expect((await page()).map(({ mediaCount }) => mediaCount)).toEqual([2, 1, 0]);
  expect((await page('&search=FAC')).map(({ name }) => name)).toEqual(['Faces']);
  const music = await call('galleries', { name: 'Songs', mediaType: 'music' });
  // The ids belong to images, which a music folder must refuse.
  expect((await send('media', { _id: music._id, mediaIds: ids }, 'PUT')).status).toBe(400);

  expect((await send(`galleries/${first!._id}`, undefined, 'DELETE')).status).toBe(400);
  await call(`galleries/${trip._id}`, undefined, 'DELETE');
  // Deleting Trip has also deleted `b` and `c`, which were in it.
  expect(await found('')).toEqual(['a']);
});

test('translates the names of default folders in lists, searches and file details', async () => {
  const id = await put({});
  const ask = async (path: string) =>
    (await server.call(path, { token, headers: { 'x-language-code': 'de' } })).body.data;
  const [{ name, displayName }] = await ask('galleries?mediaType=image');
  expect(displayName).not.toBe(name);
  const search = encodeURIComponent(displayName);
  // The search text is the translated name, so this fails if folders are searched by their stored
  // name alone.
  expect((await ask(`galleries?mediaType=image&page=1&search=${search}`)).galleries).toHaveLength(1);
  expect((await ask(`media/${id}`)).media.gallery).toMatchObject({ name, displayName });
});

test.each([
  ['search=red%20fox', ['a red fox']],
  ['source=uploaded', ['the sea']],
  ['_imageGenModelId=brush', ['a red fox']],
  ['aspectRatio=16:9', ['the sea']],
  ['starred=true', ['the sea']],
  ['dateRange=week', ['a red fox']],
  ['linked=character', ['a red fox']],
  ['linked=standalone', ['the sea']],
])('finds pictures by %s', async (query, expected) => {
  // Files from earlier tests and cases are deleted, because the result must match the expected
  // list exactly.
  await send('media/delete', { mediaIds: (await call('media?limit=200')).media.map(({ _id }: MediaRecord) => _id) });
  // The two pictures differ in what the queries ask for: 1600 × 900 is 16:9 but 300 × 400 is 3:4,
  // and a date in 2020 is outside the last week.
  const fox = await put({
    description: 'a red fox',
    generated: true,
    width: 300,
    height: 400,
    imageGenUsageSnapshot: { _imageGenModelId: 'brush' },
  });
  await put({ description: 'the sea', width: 1600, height: 900, starred: true, createdAt: '2020-01-01T00:00:00.000Z' });
  // This character contains the id of the fox, which makes that picture linked; the sea stays
  // standalone.
  const row = { _userId, name: 'Fox', media: [{ _id: fox }] };
  await server.call('/control/records', { body: { collection: 'characters', row } });
  expect(await found(query)).toEqual(expected);
});
