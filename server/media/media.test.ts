/*
 * Tests uploads and media files over real HTTP against one server, which all cases share and which
 * starts with an empty temporary data folder. The usual path is `grant`, which asks for a signed
 * URL, then `put`, which sends the bytes there, then a plain `fetch` of the same address without
 * its query. The last case signs in members of its own and follows files through sweeps, deletion
 * and the end of an account.
 */
import { once } from 'node:events';
import { mkdtempSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { type OutgoingHttpHeaders, request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { createSampleId } from '../../world/ids';
import { startTestServer, type TestServer } from '../testing';

describe('uploads and media', () => {
  let server: TestServer;
  let token: string;

  beforeAll(async () => {
    server = await startTestServer({ dataDir: mkdtempSync(join(tmpdir(), 'media-')) });
    token = await server.guest();
  });
  afterAll(() => server.close());

  const grant = (body: object) => server.call('upload/signed-url', { token, body: { uploadType: 'gallery', ...body } });
  // The content type is the same whatever was announced; the film further down is accepted with
  // it, too.
  const put = (url: string, body: string) =>
    fetch(url, { method: 'PUT', body, headers: { 'Content-Type': 'image/png' } });

  it('serves a file uploaded to a signed URL, completely or as a byte range', async () => {
    const { signedUrl, tempPath } = (await grant({ fileName: 'A cat.PNG', fileType: 'image/png', fileSize: 10 })).body
      .data;
    expect((await put(signedUrl, '0123456789')).status).toBe(200);
    // The signature is in the query, so what stands before it is the public address of the file.
    const url = signedUrl.split('?')[0];
    expect(url).toBe(`${server.url}/media/${tempPath}`);

    const whole = await fetch(url, { headers: { Origin: 'https://elsewhere.example' } });
    expect([whole.headers.get('content-type'), whole.headers.get('access-control-allow-origin')]).toEqual([
      'image/png',
      '*',
    ]);
    expect(await whole.text()).toBe('0123456789');
    // Both ends of a range count: bytes 2 to 4 of `0123456789` are the three characters `234`, out
    // of 10.
    const part = await fetch(url, { headers: { Range: 'bytes=2-4' } });
    expect([part.status, part.headers.get('content-range'), await part.text()]).toEqual([206, 'bytes 2-4/10', '234']);
    const { body } = await server.call('upload/verify-files', {
      token,
      body: { tempPaths: [tempPath, 'uploads/none.png'] },
    });
    expect(body.data).toEqual({ allExist: false, missing: ['uploads/none.png'] });
  });

  it('uses its own address in media URLs if the Host header is invalid', async () => {
    const coverFor = async (host: string) => {
      const asked = request(`${server.url}/api/search?type=storyline&pageSize=1`, { headers: { Host: host } }).end();
      const [answer] = await once(asked, 'response');
      return JSON.parse(await text(answer)).data.data[0].cover.url as string;
    };
    // With a string, `toMatch` looks for a part, so the file's own path after the origin doesn't
    // matter.
    expect(await coverFor('10.0.2.2:8787')).toMatch('http://10.0.2.2:8787/media/');
    const own = `http://localhost:${new URL(server.url).port}/media/`;
    // The long name stays below Node's default limit of 16 KiB for all headers, so the request
    // still gets an answer. A quote would end the string when an origin is put into finished JSON
    // text, and a slash would start a path.
    for (const host of ['a'.repeat(14_000), 'a"b', 'a/b']) expect(await coverFor(host)).toMatch(own);
  });

  it('rejects uploads to another path, without a signature, of another type or above the size limit', async () => {
    const { signedUrl } = (await grant({ fileName: 'a.png', fileType: 'image/png' })).body.data;
    // This works only while the signed path contains `/gallery/`, which comes from the default
    // `uploadType` in `grant`. Otherwise nothing would be replaced, and the upload would succeed.
    expect((await put(signedUrl.replace('/gallery/', '/videos/'), 'x')).status).toBe(403);
    expect((await put(signedUrl.split('?')[0], 'x')).status).toBe(403);
    expect((await grant({ fileName: 'page.html', fileType: 'text/html' })).status).toBe(400);
    // The ending follows the announced type, not the file name: `a.html` announced as a PNG gets a
    // path ending in `.png`.
    expect((await grant({ fileName: 'a.html', fileType: 'image/png' })).body.data.tempPath).toMatch(/\.png$/);
    expect((await grant({ fileName: 'a.png', fileType: 'image/png', fileSize: 1e9 })).status).toBe(400);
  });

  it('rejects an upload larger than announced, and closes the connection', async () => {
    // Announces 10 bytes but writes 19, and never ends the request, so the server has to answer
    // while the body is still open.
    const send = async (headers: OutgoingHttpHeaders) => {
      const file = { fileName: 'a.png', fileType: 'image/png', fileSize: 10 };
      const { signedUrl, tempPath } = (await grant(file)).body.data;
      const sending = request(signedUrl, { method: 'PUT', headers });
      // The server closes the connection while the client is still sending.
      sending.on('error', () => {});
      // Listens before anything is written, so that an early answer isn't missed.
      const answered = once(sending, 'response');
      sending.write('0123456789 and more');
      const [answer] = await answered;
      await text(answer);
      sending.destroy();
      // Shows that no part of the refused upload can be fetched.
      const { status } = await fetch(`${server.url}/media/${tempPath}`);
      return [answer.statusCode, answer.headers.connection, status];
    };
    const refused = [413, 'close', 404];
    expect(await send({ 'Content-Length': 90_000_000 })).toEqual(refused);
    // Without a length in the headers, the excess shows only as the bytes arrive. In the call
    // above, the header alone already exceeds the 10 announced bytes.
    expect(await send({ 'Transfer-Encoding': 'chunked' })).toEqual(refused);
  });

  it.each([
    ['hour_00', 200],
    ['hour_23', 200],
    ['wb_9_highfive_night_b', 200],
    ['ty_5_cheer_c', 200],
    ['mty_1_bow', 200],
    ['none', 404],
  ])('serves the shop images of the other edition by name: %s', async (name, status) => {
    const { headers, status: answered } = await fetch(`${server.url}/media/static/renvi-shop/v3/${name}.webp`);
    // Even a 404 must have a content type, just not WebP: without the header the value would be
    // undefined, which doesn't equal false.
    expect([answered, headers.get('content-type')?.startsWith('image/webp')]).toEqual([status, status === 200]);
  });

  // `fetch` resolves a plain `../` before it sends anything, so slashes are written as `%2f`,
  // which reach the server as they are.
  it.each([
    'uploads/..%2ftoken.key',
    '..%2f..%2fpackage.json',
    'uploads/%2e%2e/%2e%2e/server.ts',
    '%2fetc%2fpasswd',
    'uploads/..%2fusers.json',
  ])('serves no files outside the media folders: %s', async path => {
    expect((await fetch(`${server.url}/media/${path}`)).status).toBeGreaterThanOrEqual(400);
  });

  it('deletes uploaded files that nothing uses any more, and ignores references by other users', async () => {
    const { token, password } = await server.member('zoe');
    const send = (path: string, body?: object, method?: 'PUT' | 'DELETE') => server.call(path, { token, body, method });
    // Uploads a picture and then registers it as media, which gives it a record with an `_id` and
    // a `url`.
    const add = async () => {
      const file = { fileName: 'me.png', fileType: 'image/png', uploadType: 'userAvatarCover' };
      const { signedUrl, tempPath } = (await send('upload/signed-url', file)).body.data;
      await fetch(signedUrl, { method: 'PUT', body: await readFile('assets/default-girl-1.webp') });
      const mediaItems = [{ _id: null, tempPath, type: 'image', description: '' }];
      const { media } = (await send('media', { mediaItems })).body.data;
      return { ...(media[0] as { _id: string; url: string }), signedUrl, tempPath };
    };
    // Sweeps first, so each status tells whether the file has outlived the sweep.
    const statuses = async (pictures: { url: string }[]) => {
      await server.call('/control/sweep', { method: 'POST' });
      return Promise.all(pictures.map(async ({ url }) => (await fetch(url)).status));
    };
    // `plain` is only in the gallery, `worn` also becomes the profile cover, and `kept` is never
    // deleted by hand.
    const [plain, worn, kept] = [await add(), await add(), await add()];
    await send('auth/profile', { cover: worn._id }, 'PUT');
    const stranger = (await server.member('yan')).token;
    const asStranger = (path: string, body: object, method?: 'PUT') =>
      server.call(path, { token: stranger, body, method });
    const { tempPath, url } = plain;
    // Another user can't take over the file by its path, whether as media, as a cover or for a
    // playlist.
    const claims = await Promise.all([
      asStranger('media', { mediaItems: [{ tempPath, type: 'image' }] }),
      asStranger('auth/profile', { cover: tempPath }, 'PUT'),
      asStranger('music/playlists', { title: 'Mine', tempCoverPath: tempPath }),
    ]);
    expect(claims.map(({ status }) => status)).toEqual([400, 400, 400]);
    const settings = { cover: url };
    // Here the address is only part of text or settings. These requests succeed, but must not
    // count as uses of the file, as the sweep after the deletion shows.
    const words = [
      await asStranger('userComments', { _storylineId: createSampleId('storyline', 'flat-nine'), content: url }),
      await asStranger('auth/profile', { bio: url, defaultChatSettings: { ...settings, settings } }, 'PUT'),
      await asStranger(`users/${createSampleId('user', 'inkwell')}/report`, { type: 'others', description: url }),
    ];
    const known = { ...JSON.parse(await server.proved('yves@example.com')), picture: `media://${tempPath}` };
    const postBody = String(new URLSearchParams({ providerId: 'google.com', id_token: JSON.stringify(known) }));
    words.push(await server.call('/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp', { body: { postBody } }));
    expect(words.map(({ status }) => status)).toEqual([200, 200, 200, 200]);
    expect(await statuses([plain, worn, kept])).toEqual([200, 200, 200]);
    const video = { fileName: 'a.mp4', fileType: 'video/mp4', uploadType: 'videos' };
    const { signedUrl } = (await send('upload/signed-url', video)).body.data;
    expect((await put(signedUrl, 'a film')).status).toBe(200);
    const unused = { url: signedUrl.split('?')[0] as string };
    expect(await statuses([unused])).toEqual([200]);
    // The film was uploaded but never registered. It survives a sweep at once, but not one 31
    // minutes later, while registered pictures stay. The clock stands still at that time until it
    // is restored.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 31 * 60_000);
    expect(await statuses([unused, plain, worn, kept])).toEqual([404, 200, 200, 200]);
    clock.mockRestore();
    // Once a picture is registered, its signed URL can't overwrite it; nor can it bring the file
    // back after deletion.
    expect((await put(kept.signedUrl, '<html>')).status).toBe(403);
    await send('media/delete', { mediaIds: [plain._id, worn._id] });
    expect((await put(plain.signedUrl, 'again')).status).toBe(403);
    // `plain` goes although the stranger's texts still contain its address. `worn` was deleted
    // from the gallery as well, but stays as the profile cover.
    expect(await statuses([plain, worn, kept])).toEqual([404, 200, 200]);
    // With the account go both its cover and the picture left in its gallery.
    await send('auth/profile', { currentPassword: password }, 'DELETE');
    expect(await statuses([worn, kept])).toEqual([404, 404]);
  });
});
