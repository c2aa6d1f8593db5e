/*
 * Tests the way of an uploaded song through the API: request a signed URL, send the bytes there,
 * then create a track from the temporary path. The tests share one server and one member, so songs
 * and folders of an earlier test are still there in a later one.
 */
import { createSilentMp3 } from '../../kit/silentMp3';
import { openTestServer, type TestUser } from '../testing';

const server = openTestServer();
let ada: TestUser;
beforeAll(async () => {
  ada = await server.member('ada');
});

const call = (path: string, body?: object, method?: 'PUT' | 'PATCH' | 'DELETE') =>
  server.call(path, { token: ada.token, body, method });

/**
 * Does the first two steps of an upload and returns the path that the third step needs. The type
 * is always given as MP3, whatever the bytes are, so the content itself has to be checked later.
 */
async function sent(data: Buffer) {
  const file = { fileName: 'song.mp3', fileType: 'audio/mpeg', fileSize: data.length, uploadType: 'music' };
  const { signedUrl, tempPath } = (await call('upload/signed-url', file)).body.data;
  await fetch(signedUrl, { method: 'PUT', body: new Uint8Array(data), headers: { 'Content-Type': 'audio/mpeg' } });
  return tempPath as string;
}

test('an uploaded song is saved once, and disappears from all lists when its folder is deleted', async () => {
  const folder = (await call('galleries', { name: 'Demos', mediaType: 'music' })).body.data;
  // These 266 bytes stand in front of the sound, and the duration must still come out as 61
  // seconds.
  const cover = Buffer.from([0x49, 0x44, 0x33, 3, 0, 0, 0, 0, 2, 0, ...Array(256).fill(0xff)]);
  const tempPath = await sent(Buffer.concat([cover, createSilentMp3(61)]));
  // Spaces at the ends, line breaks and invisible characters must go, which leaves "Low Tide".
  const upload = { tempPath, title: ' Low\u200b\n\n\u202eTide ', _galleryId: folder._id };
  const { data: track } = (await call('music/tracks/from-upload', upload)).body;
  expect(track).toMatchObject({ songTitle: 'Low Tide', visibility: 'private', media: { duration: 61 } });
  // Sending the same path again must return the same track and not a second one.
  expect((await call('music/tracks/from-upload', upload)).body.data._id).toBe(track._id);

  const listed = async (query = '') => (await call(`music/tracks/my?${query}`)).body.data.total;
  const [first] = (await call('galleries?mediaType=music')).body.data.filter((one: typeof folder) => one.isDefault);
  expect([await listed(`_galleryId=${folder._id}`), await listed(`_galleryId=${first._id}`)]).toEqual([1, 0]);
  const album = (await call('music/playlists', { type: 'album', title: 'Tides' })).body.data;
  await call(`music/playlists/${album._id}/tracks`, { _musicIds: [track._id] });
  await call(`galleries/${folder._id}`, undefined, 'DELETE');
  expect(await listed()).toBe(0);
  // The album itself remains, but without the song.
  expect((await call(`music/playlists/${album._id}`)).body.data.tracks).toEqual([]);
});

// The data are made by functions, so that they are built when their test runs. The first case uses
// a formula instead of random bytes, so each run sends the same data; the last is one second
// longer than ten minutes.
test.each([
  ['AUDIO_UNSUPPORTED_FORMAT', () => Buffer.from(Array.from({ length: 9000 }, (_, i) => (i * 7919) % 256))],
  ['AUDIO_UNSUPPORTED_FORMAT', () => Buffer.alloc(0)],
  ['AUDIO_TOO_LONG', () => createSilentMp3(601)],
])('an unsupported or overlong song upload is rejected with %s', async (errorCode, data) => {
  const answer = await call('music/tracks/from-upload', { tempPath: await sent(data()) });
  expect(answer).toMatchObject({ status: 400, body: { data: { errorCode } } });
});

test('a song file that is too large is rejected before the upload', async () => {
  // Just the size is declared here; no file of 26 MB is ever created or sent.
  const file = { fileName: 'a.mp3', fileType: 'audio/mpeg', fileSize: 26 * 1024 * 1024, uploadType: 'music' };
  expect((await call('upload/signed-url', file)).body.data).toEqual({ errorCode: 'AUDIO_TOO_LARGE' });
});
