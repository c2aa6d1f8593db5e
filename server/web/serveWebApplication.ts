import { createHash } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { type CompressionEncoding, chooseCompressionEncoding, compress } from '../../kit/compress';
import type { Store } from '../collections';
import { SIGN_IN_WINDOW_SCRIPT } from '../identity/samplePopup';
import { getContentTypeOfFile, isCompressibleFile } from './contentTypes';
import { createLoadingPicturesHtml } from './loadingPictures';
import { createPageTitleHtml, createStoryPreviewHtml } from './storyPreview';

/** Files with a hash in their names never change, so clients can cache them forever. */
const NAMED_BY_CONTENT = /[./-](?:[0-9a-f]{16}|[0-9a-f]{32})\.\w+$/;

/**
 * Serves the exported application like a production host: compressed, with permanent caching of hashed files. All
 * unknown paths return the start page, which handles them in the browser.
 */
export function serveWebApplication(app: FastifyInstance, store: Store, folder: string) {
  const root = resolve(folder);
  const compressed = new Map<string, Promise<Buffer>>();

  const fileFor = async (path: string) => {
    const file = join(root, path);
    if (!file.startsWith(root + sep)) return null;
    const found = await stat(file).catch(() => null);
    return found?.isFile() ? { file, version: `${found.size}-${Math.trunc(found.mtimeMs)}` } : null;
  };

  /** Built files have a compressed copy next to them; others are compressed at the first request. */
  const pack = async (
    encoding: CompressionEncoding,
    file: string,
    version: string,
    unpacked: () => Promise<Buffer>,
  ) => {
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
    const name = isPage ? createPageTitleHtml(request) : '';
    const sight = isPage
      ? createStoryPreviewHtml(store, request) || (await createLoadingPicturesHtml(store, request))
      : '';
    const own = createHash('sha1').update(name).update(sight).digest('hex').slice(0, 16);
    const version = name || sight ? `${ofFile}-${own}` : ofFile;
    const etag = `"${version}"`;
    reply.headers({
      'Content-Type': getContentTypeOfFile(file),
      'Cache-Control': NAMED_BY_CONTENT.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
      ETag: etag,
      Vary: 'Accept-Encoding',
    });
    if (request.headers['if-none-match'] === etag) return reply.code(304).send();
    const unpacked = async () => (isPage ? withBridge(String(await readFile(file)), name, sight) : readFile(file));
    const encoding = isCompressibleFile(file) ? chooseCompressionEncoding(request.headers['accept-encoding']) : null;
    if (!encoding) return reply.send(await unpacked());
    // Pages with story data aren't cached, because there may be too many.
    const packed = sight ? compress(encoding, await unpacked(), 4) : pack(encoding, file, version, unpacked);
    return reply.header('Content-Encoding', encoding).send(await packed);
  };
  app.get('/*', answer);

  app.get('/about', async (_, reply) =>
    reply.type('text/html; charset=utf-8').send(await readFile(join(__dirname, 'about.html'))),
  );
}

/** If images will follow, the loading indicator is higher from the start, so that it doesn't jump later. */
const ABOVE = '<div id="splash" class="above">';

const withBridge = (html: string, name: string, sight: string) =>
  Buffer.from(
    html
      .replace('<head>', () => `<head>${SIGN_IN_WINDOW_SCRIPT}`)
      .replace('<div id="splash">', start => (sight.includes('id="pictures"') ? ABOVE : start) + name)
      .replace('</body>', () => `${sight}</body>`),
  );
