import { createHash } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { compress, type Encoding, encodingFor } from '../../kit/compress';
import type { Store } from '../collections';
import { popupBridge } from '../identity/samplePopup';
import { contentTypeOf, isText } from './contentTypes';
import { firstPictures } from './firstPictures';
import { firstSight, nameOfPage } from './firstSight';

/** Files whose name holds a digest of what is in them never change under that name. */
const NAMED_BY_CONTENT = /[./-](?:[0-9a-f]{16}|[0-9a-f]{32})\.\w+$/;

/**
 * Serves the exported application as a real host would: compressed, its hashed files cached for good, and every path
 * that is no file answered with the page that reads the path itself.
 */
export function serveWeb(app: FastifyInstance, store: Store, folder: string) {
  const root = resolve(folder);
  const compressed = new Map<string, Promise<Buffer>>();

  const fileFor = async (path: string) => {
    const file = join(root, path);
    if (!file.startsWith(root + sep)) return null;
    const found = await stat(file).catch(() => null);
    return found?.isFile() ? { file, version: `${found.size}-${Math.trunc(found.mtimeMs)}` } : null;
  };

  /** What was built comes with its packed form beside it; the rest is packed when somebody first asks. */
  const pack = async (encoding: Encoding, file: string, version: string, unpacked: () => Promise<Buffer>) => {
    const packed = encoding === 'br' && !file.endsWith('.html') && (await readFile(`${file}.br`).catch(() => null));
    if (packed) return packed;
    const key = `${encoding} ${file} ${version}`;
    const data = compressed.has(key) ? null : await unpacked();
    if (data && !compressed.has(key)) compressed.set(key, compress(encoding, data, 9));
    return compressed.get(key)!;
  };

  const answer = async (request: FastifyRequest, reply: FastifyReply) => {
    const path = `/${(request.params as { '*': string })['*']}`;
    const asked = await fileFor(path);
    if (!asked && extname(path) && !path.endsWith('.html')) return reply.code(404).type('text/plain').send('Not found');
    const found = asked ?? (await fileFor('/index.html'));
    if (!found) return reply.code(404).type('text/plain').send('The web application has not been built.');

    const { file, version: ofFile } = found;
    const isPage = file.endsWith('.html');
    const name = isPage ? nameOfPage(request) : '';
    const sight = isPage ? firstSight(store, request) || (await firstPictures(store, request)) : '';
    const own = createHash('sha1').update(name).update(sight).digest('hex').slice(0, 16);
    const version = name || sight ? `${ofFile}-${own}` : ofFile;
    const etag = `"${version}"`;
    reply.headers({
      'Content-Type': contentTypeOf(file),
      'Cache-Control': NAMED_BY_CONTENT.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
      ETag: etag,
      Vary: 'Accept-Encoding',
    });
    if (request.headers['if-none-match'] === etag) return reply.code(304).send();
    const unpacked = async () => (isPage ? withBridge(String(await readFile(file)), name, sight) : readFile(file));
    const encoding = isText(file) ? encodingFor(request.headers['accept-encoding']) : null;
    if (!encoding) return reply.send(await unpacked());
    // A page of its own for each story would soon fill the memory.
    const packed = sight ? compress(encoding, await unpacked(), 4) : pack(encoding, file, version, unpacked);
    return reply.header('Content-Encoding', encoding).send(await packed);
  };
  app.get('/*', answer);

  // A page of the site, not of the application.
  app.get('/about', async (_, reply) =>
    reply.type('text/html; charset=utf-8').send(await readFile(join(__dirname, 'about.html'))),
  );
}

/** Known before the pictures come: the sign that the page is coming would jump out of their way. */
const ABOVE = '<div id="splash" class="above">';

const withBridge = (html: string, name: string, sight: string) =>
  Buffer.from(
    html
      .replace('<head>', () => `<head>${popupBridge}`)
      .replace('<div id="splash">', start => (sight.includes('id="pictures"') ? ABOVE : start) + name)
      .replace('</body>', () => `${sight}</body>`),
  );
