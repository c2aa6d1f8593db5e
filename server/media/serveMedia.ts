/*
 * Sends stored media files and sample songs to clients, and receives uploads into the same URL
 * space. All routes live in one Fastify scope with its own body parsing and response headers. An
 * upload passes the check of its signed grant, then the check of its declared size, and is
 * streamed to storage on behalf of the account's user.
 */
import { join } from 'node:path';
import { Readable } from 'node:stream';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { ApiError, notFound } from '../../kit/errors';
import { runAsClient } from '../../kit/requestContext';
import type { IdentityService } from '../identity/identity';
import type { SampleSongRecorder } from '../music/sampleSongs';
import type { StorageLimits } from '../users/storageLimits';
import { fileTooLargeError, type MediaFileStorage } from './files';

interface Upload {
  Params: { '*': string };
  Querystring: { signature?: string };
}

/** The shop of the sister edition loads its images from the media host. This folder contains our own images for it. */
const SHOP = join(__dirname, '../../public/vesk-shop');
const SHOP_SCENES = 15;

/** Also receives uploads, at URLs that are valid for one file and a short time. */
export function serveMedia(
  app: FastifyInstance,
  {
    files,
    songs,
    identity,
    room,
  }: { files: MediaFileStorage; songs: SampleSongRecorder; identity: IdentityService; room: StorageLimits },
) {
  app.register(async routes => {
    // With `serve: false` the plugin adds only `reply.sendFile` and no routes, so nothing under
    // the working directory is served by itself. Each call below names its own folder.
    await routes.register(fastifyStatic, { root: process.cwd(), serve: false });
    routes.removeAllContentTypeParsers();
    // Passes the body on as an unread stream, whatever its type. The default parsers have to go
    // first, or they would read JSON and text uploads into memory.
    routes.addContentTypeParser('*', (_request, payload, done) => done(null, payload));
    routes.addHook('onRequest', async (_request, reply) => {
      reply.headers({
        'Access-Control-Allow-Origin': '*',
        'Access-Control-Expose-Headers': 'Content-Length, Content-Range, Accept-Ranges',
        'Cross-Origin-Resource-Policy': 'cross-origin',
        'X-Content-Type-Options': 'nosniff',
        'Content-Security-Policy':
          "sandbox; default-src 'none'; style-src 'unsafe-inline'; img-src data:; font-src data:",
      });
    });

    routes.get<{ Params: { name: string } }>('/media/static/renvi-shop/v3/:name', async (request, reply) => {
      const [, kind, number] = /^(hour|wb|ty|mty)_(\d+)(?:[a-z_]\w*)?\.webp$/.exec(request.params.name) ?? [];
      if (!kind) throw notFound('This file');
      // Maps any number to one of the scenes 01 to 15: for 17, the remainder is 2, which gives
      // "scene-03".
      const scene = kind === 'mty' ? 'thanks' : `scene-${String(1 + (Number(number) % SHOP_SCENES)).padStart(2, '0')}`;
      return reply.sendFile(`${scene}.webp`, SHOP, { maxAge: '1h' });
    });

    routes.get<{ Params: { '*': string } }>('/media/*', async (request, reply) => {
      const path = request.params['*'];
      const found = (await songs.find(path)) ?? ((await files.exists(path)) ? files.locate(path) : null);
      if (!found) throw notFound('This file');
      return reply.sendFile(found.name, found.folder, { maxAge: '1h', dotfiles: 'deny' });
    });

    routes.put<Upload>('/media/*', async (request, reply) => {
      const path = request.params['*'];
      const grant = await identity.granted('upload', request.query.signature ?? '');
      // A missing grant fails here too, since undefined never equals the path.
      if (grant?.claims.path !== path) throw new ApiError(403, 'This upload link is no longer valid.');
      // An empty file is sent without a body.
      const body = (request.body as Readable | undefined) ?? Readable.from([]);
      const max = Number(grant.claims.maxBytes);
      // Without a declared length, the maximum is assumed, which passes the check below;
      // `files.receive` is then given the limit along with the stream.
      const size = Number(request.headers['content-length'] ?? max);
      try {
        if (size > max) throw fileTooLargeError();
        // An account with a `_userId` uploads for that user, any other account for itself.
        const { _id, _userId = _id } = grant.account;
        await runAsClient(_userId, () => files.receive(path, body, max, bytes => room.forUpload(_userId, bytes)));
      } catch (error) {
        // Otherwise the client would continue to send the rest of the file.
        reply.header('Connection', 'close');
        throw error;
      }
      return {};
    });
  });
}
