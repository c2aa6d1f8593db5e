import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { withoutSecrets } from '../feeds/secrets';
import type { SignIn } from '../identity/account';
import { owesSecondFactor, secondFactorOwed } from '../identity/identity';
import type { Server } from '../server';
import type { User } from '../users/user';
import { signInRequired } from './errors';
import { readShape, type Shape } from './shape';
import { EventStream } from './stream';

/** The names after a colon in a path: `chats/:chatId` has the parameter `chatId`. */
type ParamNames<Path extends string> = Path extends `${infer First}/${infer Rest}`
  ? ParamNames<First> | ParamNames<Rest>
  : Path extends `:${infer Name}`
    ? Name
    : never;

/**
 * `user`: whoever is signed in, guests included. `unproven`: the same, even while the second factor is still owed.
 * `anyone`: `user` is null for a visitor. `public`: the call's token is not looked at.
 */
type Access = 'user' | 'unproven' | 'anyone' | 'public';
type Signed<A extends Access, T> = A extends 'public' ? null : A extends 'anyone' ? T | null : T;

interface Options<Body extends object, Query extends object, A extends Access> {
  access?: A;
  body?: Shape<Body>;
  query?: Shape<Query>;
}

export interface Call<
  Path extends string = string,
  Body extends object = object,
  Query extends object = object,
  A extends Access = 'user',
> extends Server {
  params: Record<ParamNames<Path>, string>;
  body: Body;
  query: Query;
  user: Signed<A, User>;
  /** How and when the caller signed in. */
  signIn: Signed<A, SignIn>;
  /** The language the caller reads, as the application names it. */
  language: string;
  deviceId: string | null;
  request: FastifyRequest;
}

/** What a handler returns becomes the `data` of the answer; a stream or a whole `answer` is sent as it is. */
type Handler<Path extends string, Body extends object, Query extends object, A extends Access> = (
  call: Call<Path, Body, Query, A>,
) => unknown;

interface Register {
  <const Path extends string>(path: Path, handler: Handler<Path, object, object, 'user'>): void;
  <const Path extends string, Body extends object = object, Query extends object = object, A extends Access = 'user'>(
    path: Path,
    options: Options<Body, Query, A>,
    handler: Handler<Path, Body, Query, A>,
  ): void;
}

type Method = 'get' | 'post' | 'put' | 'patch' | 'delete';
export type Area = (routes: Record<Method, Register>) => void;

/** Wraps a body that is not just `{data}`: some calls are read at the top level too. */
class Answer {
  constructor(readonly body: object | string) {}
}
export const answer = (body: object | string) => new Answer(body);

/** The calls of one area of the application, all under `/api/`. */
export const area = (define: Area): Area => define;

export function registerArea(app: FastifyInstance, server: Server, define: Area) {
  const register =
    (method: Method): Register =>
    (path: string, ...rest: unknown[]) => {
      const handler = rest.pop() as Handler<string, object, object, Access>;
      const options = (rest.pop() ?? {}) as Options<object, object, Access>;
      app.route({
        method: method.toUpperCase(),
        url: `/api/${path}`,
        handler: async (request, reply) => {
          const { user, signIn } = await readCaller(server, request, options.access);
          const call = { ...server, ...readCall(request, options), user: user!, signIn: signIn! };
          // What the call changes is kept as a whole, and before it is answered.
          const result = await server.store.together(() => handler(call));
          return send(server, request, reply, user, result);
        },
      });
    };
  define({
    get: register('get'),
    post: register('post'),
    put: register('put'),
    patch: register('patch'),
    delete: register('delete'),
  });
}

async function readCaller({ identity }: Server, request: FastifyRequest, access: Access = 'user') {
  const caller = access === 'public' ? null : await identity.callerOf(request);
  if (!caller && (access === 'user' || access === 'unproven')) throw signInRequired();
  const owes = caller !== null && access !== 'unproven' && owesSecondFactor(caller);
  // What every visitor may see is not worth a proof: it shows behind the question for it.
  if (owes && access !== 'anyone') throw secondFactorOwed();
  return caller && !owes ? caller : { user: null, signIn: null };
}

function readCall(request: FastifyRequest, { body, query }: Options<object, object, Access>) {
  const header = (name: string) => {
    const value = request.headers[name];
    return typeof value === 'string' && value ? value : null;
  };
  const sent = (request.body ?? {}) as Record<string, unknown>;
  return {
    request,
    params: request.params as Record<string, string>,
    body: body ? readShape(body, sent) : sent,
    query: query ? readShape(query, request.query as Record<string, unknown>) : (request.query as object),
    language: header('x-language-code') ?? 'en',
    deviceId: header('x-device-id'),
  };
}

function send(server: Server, request: FastifyRequest, reply: FastifyReply, reader: User | null, result: unknown) {
  if (result instanceof EventStream) return result.answer(server, request, reply);
  if (result instanceof Answer) return reply.send(withoutSecrets(reader, result.body));
  return reply.send({ data: withoutSecrets(reader, result) ?? null });
}
