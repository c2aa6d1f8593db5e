import type { ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import type { FastifyInstance } from 'fastify';
import { placeOf } from './address';

/** Answers that nobody reads stay in memory for as long as their line does: so many bytes of all of them. */
const MOST_UNREAD = 256 * 1024 * 1024;

/** Where they ask for most and don't read it, lines end before the others have no server any more. */
export function boundUnread(app: FastifyInstance, most = MOST_UNREAD) {
  const unread = new Map<ServerResponse, { place: string; bytes: number }>();
  const places = new Map<string, number>();
  let sum = 0;
  const count = (place: string, bytes: number) => {
    const own = (places.get(place) ?? 0) + bytes;
    sum += bytes;
    if (own) places.set(place, own);
    else places.delete(place);
  };
  const forget = (raw: ServerResponse) => {
    const { place = '', bytes = 0 } = unread.get(raw) ?? {};
    if (unread.delete(raw)) count(place, -bytes);
  };
  /** Of the place that has the most of them, the largest. */
  const endOne = () => {
    const [most] = [...places].reduce((a, b) => (b[1] > a[1] ? b : a));
    const [largest] = [...unread]
      .filter(([, { place }]) => place === most)
      .reduce((a, b) => (b[1].bytes > a[1].bytes ? b : a));
    forget(largest);
    largest.destroy();
  };

  // The next answer on a line is made once the last one has left.
  const answering = new WeakMap<Socket, Promise<unknown>>();
  app.addHook('onRequest', async ({ raw: { socket } }, reply) => {
    const before = answering.get(socket);
    answering.set(socket, new Promise(resolve => reply.raw.once('close', resolve)));
    await before;
    // Whoever has hung up meanwhile gets none: its file would stay open for ever.
    return socket.destroyed ? reply.hijack() : undefined;
  });

  app.addHook('onSend', async (request, { raw }, payload) => {
    if ((typeof payload !== 'string' && !Buffer.isBuffer(payload)) || !payload.length) return;
    const place = placeOf(request);
    unread.set(raw, { place, bytes: payload.length });
    count(place, payload.length);
    raw.once('close', () => forget(raw));
    while (sum > most && unread.size > 1) endOne();
  });
}
