import type { Server } from 'node:http';
import type { Socket } from 'node:net';

/** More than a school has open at once. Every line takes one of the files that the server may have open. */
const MOST_LINES = 2000;

/** Where one place has too many lines open, its oldest ends: others could open none any more. */
export function boundLines(server: Server, most = MOST_LINES) {
  const places = new Map<string, Set<Socket>>();
  server.on('connection', (line: Socket) => {
    const place = line.remoteAddress ?? '';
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
}
