import type { RequestListener, Server } from 'node:http';
import type { Socket } from 'node:net';
import { createNarrows } from './narrows';

interface Options {
  /** More than a school has open at once. Every line takes one of the files that the server may have open. */
  most?: number;
  /** Browsers ask for one thing at a time on a line. */
  ahead?: number;
  /** How long a place is read slowly where somebody has asked for far more, in milliseconds. */
  slowFor?: number;
  /** Of its new lines one is read in so many milliseconds then. */
  every?: number;
}

/**
 * Where one place has too many lines open, the oldest ends that nobody waits on: others could open none any more. A line on
 * which many things are asked for before the first is answered ends, too, and nobody else's does. Only to read what came on
 * it takes a moment, and there may be thousands: for a while, lines on which nothing was asked for yet are read by turns.
 */
export function boundLines(server: Server, { most = 2000, ahead = 10, slowFor = 10_000, every = 300 }: Options = {}) {
  const places = new Map<string, Set<Socket>>();
  const slow = new Map<string, NodeJS.Timeout>();
  const waiting = new WeakMap<Socket, number>();
  const narrows = createNarrows({ every, longest: slowFor });
  const placeOf = ({ remoteAddress = '' }: Socket) => remoteAddress;

  async function readInTurn(line: Socket) {
    // Of a new line, reading begins after its first moment.
    process.nextTick(() => line.pause());
    if (await narrows(placeOf(line))) line.resume();
    else line.destroy();
  }

  function slowDown(place: string) {
    const isNew = !slow.has(place);
    clearTimeout(slow.get(place));
    slow.set(place, setTimeout(() => slow.delete(place), slowFor).unref());
    if (!isNew) return;
    for (const line of places.get(place) ?? []) if (!waiting.has(line)) void readInTurn(line);
  }

  server.on('connection', (line: Socket) => {
    const place = placeOf(line);
    const own = places.get(place) ?? new Set<Socket>();
    places.set(place, own.add(line));
    line.once('close', () => {
      own.delete(line);
      if (!own.size && places.get(place) === own) places.delete(place);
    });
    if (slow.has(place)) void readInTurn(line);
    if (own.size <= most) return;
    const [oldest] = own;
    let idle: Socket | undefined;
    for (const one of own) {
      if (waiting.get(one)) continue;
      idle = one;
      break;
    }
    const ended = idle && idle !== line ? idle : oldest!;
    own.delete(ended);
    ended.destroy();
  });

  const listeners = server.listeners('request') as RequestListener[];
  server.removeAllListeners('request').on('request', (asked, answer) => {
    const { socket } = asked;
    if (socket.destroyed) return;
    const before = waiting.get(socket) ?? 0;
    if (before === ahead) {
      socket.destroy();
      slowDown(placeOf(socket));
      return;
    }
    waiting.set(socket, before + 1);
    answer.once('close', () => waiting.set(socket, waiting.get(socket)! - 1));
    for (const listener of listeners) listener(asked, answer);
  });
}
