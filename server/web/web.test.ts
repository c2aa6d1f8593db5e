import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startTestServer, type TestServer } from '../testing';

describe('the web application', () => {
  let server: TestServer;
  beforeAll(async () => {
    const around = mkdtempSync(join(tmpdir(), 'web-'));
    writeFileSync(join(around, 'secret.txt'), 'secret');
    const webDir = join(around, 'web');
    mkdirSync(webDir);
    writeFileSync(join(webDir, 'index.html'), '<html><head></head><body>VESKARA</body></html>');
    writeFileSync(join(webDir, `${'0'.repeat(16)}.js`), 'let word = 1;'.repeat(1000));
    server = await startTestServer({ webDir });
  });
  afterAll(() => server.close());

  const get = async (path: string, headers = {}) => {
    const answer = await fetch(server.url + path, { headers });
    return { answer, text: await answer.text() };
  };

  it('serves the application for every page address, and no files outside its folder', async () => {
    for (const path of ['/', '/chats/1', '/ja/storylines/1.html']) expect((await get(path)).text).toContain('VESKARA');
    const { headers } = (await get('/')).answer;
    expect([headers.get('x-frame-options'), headers.get('content-security-policy')]).toEqual([
      'DENY',
      "frame-ancestors 'none'",
    ]);
    expect((await get('/missing.png')).answer.status).toBe(404);
    expect((await get('/api/missing')).text).toContain('does not answer');
    expect((await get('/..%2fsecret.txt')).text).not.toContain('secret');
  });

  it('includes the escaped title and the cover of a shared story in its page, unless it is private', async () => {
    const row = {
      _id: 'shared',
      title: '<b>Bold</b> & "true"',
      plotSummary: 'For {{user}}.',
      cover: { url: 'media://a.webp' },
    };
    const [story] = (await server.call('search?type=storyline&pageSize=1')).body.data.data;
    const keep = (change: object) =>
      server.call('/control/records', { body: { collection: 'storylines', row: { ...story, ...row, ...change } } });
    await keep({});
    const { text } = await get('/storylines/shared?src=link');
    expect(text).toContain(`<img src="${server.url}/media/a.webp"`);
    expect(text).toContain('<h1>&lt;b&gt;Bold&lt;/b&gt; &amp; &quot;true&quot;</h1></div>');
    await keep({ visibility: 'private' });
    for (const path of ['/storylines/shared', '/storylines/nobody-has-it', '/storylines/shared/media']) {
      expect((await get(path)).text).not.toContain('Bold');
    }
  });

  it('includes the same first images in a main page that its screen will request', async () => {
    const { text } = await get('/');
    const [, seed] = /data-seed="(\w+)"/.exec(text) ?? [];
    const { data } = (await server.call(`storylines/promoted-hero?limit=10&nsfw=false&seed=${seed}&page=0`)).body;
    expect(text).toContain(`<img src="${data.data[0].introVideoThumbnail}"`);
    expect((await get('/explore')).text).toMatch(/covers\/[\w-]+-small\.webp/);
    expect((await get('/music')).text).toMatch(/media\/music\/[\w-]+\.webp/);
    expect((await get('/wallet')).text).not.toContain('id="pictures"');
  });

  it('hides music by new users on the first music page, but not in the search', async () => {
    const { token } = await server.member('eve');
    const { _id: _userId } = (await server.call('auth/profile', { token })).body.data;
    const shown = { _userId, visibility: 'public', imageUrl: 'media://ugly.webp', publishedAt: '2099-01-01' };
    const add = async (collection: string, row: object) =>
      (await server.call('/control/records', { body: { collection, row: { ...shown, ...row } } })).body._id;
    const song = await add('tracks', { songTitle: 'Buy', genres: ['eves-own'] });
    await add('playlists', { type: 'album', title: 'Buy', _trackIds: [song] });
    const { data } = (await server.call('music/home')).body;
    for (const seen of [(await get('/music')).text, JSON.stringify(data)]) expect(seen).not.toMatch(/ugly|eves-own/);
    expect(JSON.stringify((await server.call('music/search?q=buy')).body)).toContain('ugly');
  });

  it('sends scripts compressed, and answers 304 if a page has not changed', async () => {
    const { answer, text } = await get(`/${'0'.repeat(16)}.js`, { 'Accept-Encoding': 'gzip, br' });
    expect(text).toHaveLength(13_000);
    expect(answer.headers.get('content-encoding')).toBe('br');
    expect(Number(answer.headers.get('content-length'))).toBeLessThan(200);
    expect(answer.headers.get('cache-control')).toContain('immutable');
    const again = await get('/', { 'If-None-Match': (await get('/')).answer.headers.get('etag')! });
    expect(again.answer.status).toBe(304);
  });
});
