import { setTimeout as sleep } from 'node:timers/promises';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { ServerServices } from './area';
import { flag, number, oneOf, optional, readInputFields, text, uncheckedObject } from './shape';

declare module 'fastify' {
  interface FastifyRequest {
    /** For tests: closes the connection after this number of messages in a stream. */
    cutAfter?: number;
  }
}

const faultShape = {
  /** Path below `/api/`, or from the root if it begins with a slash; `*` matches one segment, `**` any number. */
  path: text,
  method: optional(oneOf('GET', 'POST', 'PUT', 'PATCH', 'DELETE')),
  times: optional(number),
  delay: optional(number),
  status: optional(number),
  body: optional(uncheckedObject()),
  cutAfter: optional(number),
};

interface Fault {
  matches: (request: FastifyRequest) => boolean;
  left: number;
  delay?: number;
  status?: number;
  body?: object;
  cutAfter?: number;
}

function pathPattern(path: string) {
  const match = path.startsWith('/') ? path : `/api/${path}`;
  return new RegExp(`^${escapeRegExp(match).replace(/(?:\\\*)+/g, stars => (stars.length > 2 ? '.*' : '[^/]+'))}$`);
}

/** These calls are available only when the server was started for tests. */
export function registerTestControlRoutes(app: FastifyInstance, { pace, mail }: ServerServices) {
  let faults: Fault[] = [];

  app.addHook('onRequest', async (request, reply) => {
    // The earliest posted match with uses left wins; once used up, it makes way for a later one.
    // Preflight requests don't use up a fault.
    const fault = request.method !== 'OPTIONS' && faults.find(({ left, matches }) => left > 0 && matches(request));
    if (fault) {
      // Counted before the delay, so that a request arriving meanwhile can't take the same use.
      fault.left -= 1;
      await misbehave(fault, request, reply);
    }
  });

  app.post('/control/faults', async request => {
    const { path, method, times, ...fault } = readInputFields(faultShape, request.body as Record<string, unknown>);
    const pattern = pathPattern(path);
    faults.push({
      ...fault,
      left: times ?? 1,
      matches: ({ url, method: asked }) => (!method || asked === method) && pattern.test(url.split('?')[0]!),
    });
    return {};
  });
  app.delete('/control/faults', async () => {
    faults = [];
    return {};
  });
  app.post('/control/speed', async request => {
    const { full, held } = readInputFields(
      { full: flag, held: optional(flag) },
      request.body as Record<string, unknown>,
    );
    pace.setFullSpeed(full);
    pace.hold(held ?? false);
    return {};
  });
  app.get('/control/mail', async request => {
    const { to } = readInputFields({ to: text }, request.query as Record<string, unknown>);
    return mail.sentTo(to);
  });
}

async function misbehave({ delay, status, body, cutAfter }: Fault, request: FastifyRequest, reply: FastifyReply) {
  if (delay) await sleep(delay, undefined, { ref: false });
  // Zero is falsy, so it needs its own check: the connection closes before any response.
  if (cutAfter === 0) {
    reply.hijack();
    request.raw.socket.destroy();
  } else if (cutAfter) request.cutAfter = cutAfter;
  // Sending here ends the request; without a status it goes on to its handler, only later.
  if (status) await reply.code(status).send(body ?? {});
}
