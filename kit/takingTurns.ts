import type { FastifyError, FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { placeOf } from './address';
import { askedBy } from './asker';
import { breathe } from './breath';

/** Of all that wait so, one is answered at a time, and those of one place are one of them. */
const takeTurn = (request: FastifyRequest) => askedBy(placeOf(request), breathe);

/**
 * Whatever is asked for waits for a turn before anything is done for it: files, pages, sign-ins, what isn't there. What is
 * answered as soon as it has been read is asked for again at once, and while that goes on from a thousand lines, nothing else
 * that the server has begun goes on.
 */
export const letTakeTurns = (app: FastifyInstance) =>
  app.addHook('onRequest', async request => {
    if (!request.routeOptions.config.hasOwnTurns) await takeTurn(request);
  });

/** For addresses that nobody can read, which come to no route. */
export async function refuseInTurn(error: FastifyError, request: unknown, reply: unknown) {
  await takeTurn(request as FastifyRequest);
  await (reply as FastifyReply).code(error.statusCode ?? 400).send({ message: error.message });
}

declare module 'fastify' {
  interface FastifyContextConfig {
    /** It waits in the name of whoever calls. */
    hasOwnTurns?: boolean;
  }
}
