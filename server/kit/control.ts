/*
 * Gives tests a hold on a running server through calls under `/control/`. Faults that a test posts
 * wait in a list in memory, and a hook compares each request with them before its handler runs.
 * The other calls set the pace, show sent mail or put data straight into the store, without the
 * sign-in that the application's own calls may ask for.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { fillChat } from '../chats/fillChat';
import { fillTalk } from '../comments/fillTalk';
import { notify } from '../notifications/notify';
import type { Server } from '../server';
import { userByName } from '../users/newUser';
import type { Collection, Row } from './collection';
import { notFound } from './errors';
import { flag, maybe, number, oneOf, readShape, record, text } from './shape';

declare module 'fastify' {
  interface FastifyRequest {
    /** Set by a test: the connection breaks after so many frames. */
    cutAfter?: number;
  }
}

const faultShape = {
  /** Below `/api/`, or from the root when it begins with a slash; `*` stands for one segment, `**` for any. */
  path: text,
  method: maybe(oneOf('GET', 'POST', 'PUT', 'PATCH', 'DELETE')),
  times: maybe(number),
  delay: maybe(number),
  status: maybe(number),
  body: maybe(record()),
  cutAfter: maybe(number),
};

interface Fault {
  matches: (request: FastifyRequest) => boolean;
  /**
   * How many more requests it applies to; at 0 it stays in the list but is passed over.
   */
  left: number;
  delay?: number;
  status?: number;
  body?: object;
  cutAfter?: number;
}

/**
 * Leaves `*` as it is, because `pathPattern` still has to turn it into a wildcard.
 */
const escaped = (part: string) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&');

function pathPattern(path: string) {
  const whole = path.startsWith('/') ? path : `/api/${path}`;
  const pattern = escaped(whole).replace(/\*\*?/g, stars => (stars === '**' ? '.*' : '[^/]+'));
  return new RegExp(`^${pattern}$`);
}

/**
 * The way by which tests reach the server's faults, open only on a server that was started for tests: answer this call
 * with that error, be this slow, break the connection here; work at full speed; read the e-mails that were printed; tell somebody something.
 */
export function openControl(app: FastifyInstance, { pace, mail, store, documents }: Server) {
  let faults: Fault[] = [];

  app.addHook('onRequest', async (request, reply) => {
    // The oldest fitting fault with uses left wins. A browser's preflight request is left out,
    // since it would use up a fault meant for the call behind it.
    const fault = request.method !== 'OPTIONS' && faults.find(({ left, matches }) => left > 0 && matches(request));
    if (fault) {
      // Counted before the wait in `misbehave`, so a second request arriving during the delay
      // cannot take the same use.
      fault.left -= 1;
      await misbehave(fault, request, reply);
    }
  });

  app.post('/control/faults', async request => {
    const { path, method, times, ...fault } = readShape(faultShape, request.body as Record<string, unknown>);
    const pattern = pathPattern(path);
    faults.push({
      ...fault,
      left: times ?? 1,
      // The query is cut off first: `/api/chats?limit=5` is compared as `/api/chats`.
      matches: ({ url, method: asked }) => (!method || asked === method) && pattern.test(url.split('?')[0]!),
    });
    return {};
  });
  app.delete('/control/faults', async () => {
    faults = [];
    return {};
  });
  app.post('/control/speed', async request => {
    const { full, held } = readShape({ full: flag, held: maybe(flag) }, request.body as Record<string, unknown>);
    pace.setFullSpeed(full);
    // Leaving out `held` passes false, the same as sending it as false.
    pace.hold(held ?? false);
    return {};
  });
  app.get('/control/mail', async request => {
    const { to } = readShape({ to: text }, request.query as Record<string, unknown>);
    return mail.sentTo(to);
  });
  app.post('/control/story', async request => {
    const { chatId, messages } = readShape({ chatId: text, messages: number }, request.body as Record<string, unknown>);
    return fillChat(store, chatId, messages);
  });
  app.post('/control/talk', async request => {
    const shape = { storylineId: text, comments: number, replies: number };
    const { storylineId, comments, replies } = readShape(shape, request.body as Record<string, unknown>);
    return fillTalk(store, { _storylineId: storylineId }, comments, replies);
  });
  app.post('/control/records', async request => {
    const { collection, row } = readShape(
      { collection: oneOf('characters', 'media', 'playlists', 'storylines', 'tracks'), row: record<Row>() },
      request.body as Record<string, unknown>,
    );
    // `add` lets the given members win over its defaults, so a row with its own `_id` keeps it and
    // replaces a record already there under that id.
    return (store[collection] as Collection<Row>).add(row);
  });
  app.post('/control/days', async request => {
    const { days } = readShape({ days: number }, request.body as Record<string, unknown>);
    // Moves the check-ins into the past instead of moving the clock: with `days` 3, day 100
    // becomes 97.
    for (const { _id, day } of store.checkIns.all()) store.checkIns.change(_id, { day: day - days });
    return {};
  });
  app.post('/control/notices', async request => {
    const { username, notice } = readShape(
      { username: text, notice: record<Parameters<typeof notify>[2]>() },
      request.body as Record<string, unknown>,
    );
    const user = userByName(store, username);
    if (!user) throw notFound('This user');
    return notify({ store, documents }, user, notice);
  });
}

/**
 * The delay comes first, then the cut, then the status, so one fault can be both slow and failing.
 * With a delay alone, the request goes on to its handler afterwards.
 */
async function misbehave({ delay, status, body, cutAfter }: Fault, request: FastifyRequest, reply: FastifyReply) {
  // Without `ref`, a pending delay does not keep the process alive.
  if (delay) await sleep(delay, undefined, { ref: false });
  // Zero breaks the connection before any answer. The reply is hijacked first, so that Fastify no
  // longer tries to send one on the destroyed socket.
  if (cutAfter === 0) {
    reply.hijack();
    request.raw.socket.destroy();
  } else if (cutAfter) request.cutAfter = cutAfter;
  // Answering within the hook ends the request, so its handler does not run. A `body` has an
  // effect only together with a `status`.
  if (status) await reply.code(status).send(body ?? {});
}
