import type { ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import type { FastifyInstance } from 'fastify';

/** Answers that nobody reads stay in memory for as long as their line does: so many bytes of all of them. */
const MOST_UNREAD = 256 * 1024 * 1024;

/** Whoever asks and does not read loses the line, before the others have no server any more. */
export function boundUnread(app: FastifyInstance, most = MOST_UNREAD) {
  const unread = new Map<ServerResponse, number>();
  let sum = 0;
  const forget = (raw: ServerResponse) => {
    sum -= unread.get(raw) ?? 0;
    unread.delete(raw);
  };

  // The next answer on a line is made once the last one has left.
  const answering = new WeakMap<Socket, Promise<unknown>>();
  app.addHook('onRequest', async ({ raw: { socket } }, { raw }) => {
    const before = answering.get(socket);
    answering.set(socket, new Promise(resolve => raw.once('close', resolve)));
    await before;
  });

  app.addHook('onSend', async (_request, { raw }, payload) => {
    if (typeof payload !== 'string' && !Buffer.isBuffer(payload)) return;
    unread.set(raw, payload.length);
    sum += payload.length;
    raw.once('close', () => forget(raw));
    while (sum > most && unread.size > 1) {
      const [largest] = [...unread].reduce((a, b) => (b[1] > a[1] ? b : a));
      forget(largest);
      largest.destroy();
    }
  });
}
