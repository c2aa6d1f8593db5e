import type { IncomingMessage } from 'node:http';
import type { FastifyInstance } from 'fastify';

const MB = 1024 * 1024;

interface Options {
  /** Bytes that one place may have half sent at once. */
  most?: number;
  /** How long nothing may come of a body, in milliseconds. */
  silence: number;
}

/**
 * Half a body stays in memory until the rest of it has come, whoever sends it. Where one place has begun too much, the
 * oldest of the larger ones ends: what people say and change is small, and soon there.
 */
export function boundArriving(app: FastifyInstance, { most = 64 * MB, silence }: Options) {
  const places = new Map<string, Map<IncomingMessage, number>>();

  app.addHook('onRequest', async ({ raw, ip, routeOptions: { bodyLimit = MB, config } }, { raw: answer }) => {
    const { 'content-length': length, 'transfer-encoding': isUnknown } = raw.headers;
    if (!isUnknown && !Number(length)) return;
    const { socket } = raw;
    const own = places.get(ip) ?? new Map<IncomingMessage, number>();
    places.set(ip, own);
    // What goes on to the disk as it comes takes no memory, and may come from a phone in a tunnel.
    const { isPassedOn } = config;
    own.set(raw, isPassedOn ? 0 : Math.min(bodyLimit, isUnknown ? bodyLimit : Number(length)));
    const arrived = () => {
      if (!own.delete(raw)) return;
      if (!own.size && places.get(ip) === own) places.delete(ip);
      // Its answer may take longer. Between two calls the line has a limit of its own.
      if (!answer.writableFinished) socket.setTimeout(0);
    };
    raw.once('end', arrived).once('close', arrived);
    // Whatever comes after the answer is thrown away, and nobody is told when that ends.
    answer.once('close', arrived);
    socket.setTimeout(isPassedOn ? 3 * silence : silence);

    for (let sum = [...own.values()].reduce((a, b) => a + b); sum > most; ) {
      const [oldest, size] = [...own].find(([, size]) => size * own.size >= sum)!;
      sum -= size;
      own.delete(oldest);
      oldest.destroy();
    }
  });
}

declare module 'fastify' {
  interface FastifyContextConfig {
    /** The body goes on as it comes, and is nowhere kept as a whole. */
    isPassedOn?: boolean;
  }
}
