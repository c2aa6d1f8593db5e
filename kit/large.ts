import type { ServerResponse } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { placeOf } from './address';
import { askedBy } from './asker';
import { nobodyWaits } from './errors';
import { createQueue } from './lines';

/** Who sends it, and in which line they wait. */
type SenderOf = (request: FastifyRequest) => Promise<{ who: string; line: string }>;

/** Bytes from which a call is a large one. */
export const LARGE = 100_000;

/** A large call is done for nobody: whoever sent it has hung up before it began. */
export const isForNobody = ({ headers, socket }: FastifyRequest) =>
  Number(headers['content-length']) > LARGE && socket.destroyed;

/**
 * Nobody else waits for a line that takes an answer slowly, nor for what is made of a call, in milliseconds. What keeps
 * everybody waiting ends before that is looked at; and those who wait hold all that they have sent.
 */
const LONGEST = 100;

/**
 * Everybody waits a moment at each step while something large is read, kept and answered. Twenty such calls at a moment are
 * gone through one after another, by turns: a small call meets one of them, and not all.
 */
export function createLargeTurns(app: FastifyInstance, senderOf: SenderOf) {
  const answers = new WeakMap<FastifyRequest, ServerResponse>();
  app.addHook('onRequest', async (request, { raw }) => void answers.set(request, raw));
  const inTurn = createQueue(1);
  /** Resolves when this call may go on; the next does once it has been answered. Whoever has left meanwhile isn't heard. */
  return async (request: FastifyRequest) => {
    const { who, line } = await senderOf(request);
    const answer = answers.get(request)!;
    return new Promise<void>((goOn, refuse) => {
      const untilAnswered = async () => {
        if (answer.destroyed) return refuse(nobodyWaits());
        goOn();
        await Promise.race([new Promise(end => answer.once('close', end)), pause(LONGEST, undefined, { ref: false })]);
      };
      askedBy(who, () => inTurn(untilAnswered), line, placeOf(request));
    });
  };
}
