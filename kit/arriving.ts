import type { IncomingMessage } from 'node:http';
import type { Socket } from 'node:net';
import type { FastifyInstance } from 'fastify';
import { placeOf } from './address';
import { createGroups } from './groups';

const MB = 1024 * 1024;

interface Options {
  /** Bytes that one place may have half sent at once. */
  most?: number;
  /** And all of them together: anybody may call from a hundred places. */
  mostInAll?: number;
  /** How long nothing may come of a body, in milliseconds. */
  silence: number;
}

interface Body {
  raw: IncomingMessage;
  /** Bytes that may come: what is announced, or all that is allowed. */
  announced: number;
  /** What had come on the line before it. */
  from: number;
  /** How much of it had come when it was last looked at. */
  last?: number;
  /** How much comes between two looks, of late. */
  pace: number;
}

/** So many bytes more or less say nothing of a line. */
const HARDLY_ANY = 1000;
/** For how many looks it would have taken its memory, at its pace: whoever sends a byte now and then holds it for ever. */
const holdsFor = ({ size, pace }: { size: number; pace: number }) => size / (HARDLY_ANY + pace);

interface Begun {
  body: Body;
  own: Set<Body>;
  size: number;
  isStill: boolean;
  pace: number;
}

/** How often a place is looked at that could have too much. */
const LOOK_MS = 250;

/**
 * Half a body stays in memory until the rest of it has come, whoever sends it. Where too much has come from one place, the
 * largest end, and those first of which nothing more comes: what people say and change is small, and goes on coming. Where
 * too much has come from all together, those end that take much memory for long. To announce much holds nobody up.
 */
export function boundArriving(app: FastifyInstance, { most = 64 * MB, mostInAll = 192 * MB, silence }: Options) {
  const places = createGroups<Body>();
  /** What had come on a line by the end of its last body. */
  const read = new WeakMap<Socket, number>();

  function look(own: Set<Body>): Begun[] {
    const sizes = [...own].map(body => {
      const size = Math.min(body.announced, body.raw.socket.bytesRead - body.from);
      const came = size - (body.last ?? 0);
      const isStill = size === body.last;
      body.last = size;
      body.pace = (body.pace + came) / 2;
      return { body, own, size, isStill, pace: body.pace };
    });
    return sizes.filter(({ size }) => size);
  }

  /** Ends the last of them until the others have room; answers those. */
  function relieve(begun: Begun[], room: number): Begun[] {
    for (let sum = begun.reduce((all, { size }) => all + size, 0); sum > room; ) {
      const { body, own, size } = begun.pop()!;
      sum -= size;
      own.delete(body);
      body.raw.destroy();
    }
    return begun;
  }

  const sumOf = (own: Iterable<Body>) => [...own].reduce((all, { announced }) => all + announced, 0);
  const timer = setInterval(() => {
    const all = [...places.all()];
    const isMuch = all.reduce((sum, own) => sum + sumOf(own), 0) > mostInAll;
    const left = all.flatMap(own => {
      if (!isMuch && sumOf(own) <= most) return [];
      // What has stopped coming ends before what still comes, and of those the largest first.
      const begun = look(own).sort(
        (one, other) => Number(one.isStill) - Number(other.isStill) || one.size - other.size,
      );
      return relieve(begun, most);
    });
    if (isMuch)
      relieve(
        left.sort((one, other) => holdsFor(one) - holdsFor(other)),
        mostInAll,
      );
  }, LOOK_MS).unref();
  app.addHook('onClose', async () => clearInterval(timer));

  app.addHook('onRequest', async (request, { raw: answer }) => {
    const { raw, routeOptions } = request;
    const { bodyLimit = MB, config } = routeOptions;
    const { socket } = raw;
    const { 'content-length': length, 'transfer-encoding': isUnknown } = raw.headers;
    const from = read.get(socket) ?? 0;
    read.set(socket, socket.bytesRead);
    if (!isUnknown && !Number(length)) return;
    // What goes on to the disk as it comes takes no memory, and may come from a phone in a tunnel.
    const { isPassedOn } = config;
    const announced = isPassedOn ? 0 : Math.min(bodyLimit, isUnknown ? bodyLimit : Number(length));
    const { leave } = places.join(placeOf(request), { raw, announced, from, pace: 0 });
    const arrived = () => {
      if (!leave()) return;
      read.set(socket, socket.bytesRead);
      // Its answer may take longer. Between two calls the line has a limit of its own.
      if (!answer.writableFinished) socket.setTimeout(0);
    };
    raw.once('end', arrived).once('close', arrived);
    // Whatever comes after the answer is thrown away, and nobody is told when that ends.
    answer.once('close', arrived);
    socket.setTimeout(isPassedOn ? 3 * silence : silence);
  });
}

declare module 'fastify' {
  interface FastifyContextConfig {
    /** The body goes on as it comes, and is nowhere kept as a whole. */
    isPassedOn?: boolean;
  }
}
