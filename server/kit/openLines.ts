import type { RequestListener, Server } from 'node:http';
import type { Socket } from 'node:net';

interface Options {
  /** More than a school has open at once. Every line takes one of the files that the server may have open. */
  most?: number;
  /** Browsers ask for one thing at a time on a line. */
  ahead?: number;
  /** How long nobody is listened to at a place that asked for far more, in milliseconds. */
  deafFor?: number;
}

/**
 * Where one place has too many lines open, its oldest ends: others could open none any more. Where many things are asked for
 * on one line before the first is answered, all lines of the place end: only reading what came on them would take minutes.
 */
export function boundLines(server: Server, { most = 2000, ahead = 10, deafFor = 10_000 }: Options = {}) {
  const places = new Map<string, Set<Socket>>();
  const closed = new Map<string, NodeJS.Timeout>();
  const waiting = new WeakMap<Socket, number>();
  const placeOf = ({ remoteAddress = '' }: Socket) => remoteAddress;

  function close(place: string) {
    if (closed.has(place)) return;
    closed.set(place, setTimeout(() => closed.delete(place), deafFor).unref());
    for (const line of places.get(place) ?? []) line.destroy();
  }

  server.on('connection', (line: Socket) => {
    const place = placeOf(line);
    if (closed.has(place)) {
      line.destroy();
      return;
    }
    const own = places.get(place) ?? new Set<Socket>();
    places.set(place, own.add(line));
    line.once('close', () => {
      own.delete(line);
      if (!own.size && places.get(place) === own) places.delete(place);
    });
    if (own.size <= most) return;
    const [oldest] = own;
    own.delete(oldest!);
    oldest!.destroy();
  });

  const listeners = server.listeners('request') as RequestListener[];
  server.removeAllListeners('request').on('request', (asked, answer) => {
    const { socket } = asked;
    if (socket.destroyed) return;
    const before = waiting.get(socket) ?? 0;
    if (before === ahead) {
      close(placeOf(socket));
      return;
    }
    waiting.set(socket, before + 1);
    answer.once('close', () => waiting.set(socket, waiting.get(socket)! - 1));
    for (const listener of listeners) listener(asked, answer);
  });
}
