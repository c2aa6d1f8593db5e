import type { IncomingMessage } from 'node:http';
import { Expiring } from './expiring';

/** So many pieces may be of any size; after them, each has so many letters on average. Browsers send no pieces at all. */
const [MOST, LEAST_LETTERS] = [200, 100];
const REFUSED_MS = 60_000;

/**
 * A body may come in pieces, and each takes as long to read as a thousand letters at once: somebody who sends one letter in
 * each stops everybody. Their line ends. What has come on it by then is read all the same, so that for a while no body in
 * pieces is begun to be read from there.
 */
export function createCrumbs(isOfOnePlace: boolean) {
  const refused = new Expiring<true>(REFUSED_MS);
  return {
    watch(asked: IncomingMessage) {
      const { socket, headers } = asked;
      if (!headers['transfer-encoding']) return;
      const place = socket.remoteAddress ?? '';
      if (refused.get(place)) {
        socket.destroy();
        return;
      }
      const push = asked.push.bind(asked);
      let [pieces, letters] = [0, 0];
      asked.push = (piece: Buffer | null) => {
        if (socket.destroyed) return true;
        pieces += 1;
        letters += piece?.length ?? 0;
        if (pieces <= MOST || letters >= (pieces - MOST) * LEAST_LETTERS) return push(piece);
        if (isOfOnePlace) refused.put(place, true);
        socket.destroy();
        return true;
      };
    },
  };
}
