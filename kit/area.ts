import type { FastifyInstance, FastifyRequest } from 'fastify';
import { detached } from '@/helpers/text/detached';
import type { Mail } from './mail';
import { createOnce, type Joining } from './once';
import type { Pace } from './pace';
import { identifyClient } from './requestContext';
import { readShape, type Shape } from './shape';
import { EventStream, type Sending } from './stream';
import { readerLanguage } from './texts';

/** What every handler can reach. The rooms' own parts are added in `server.ts`, where all of it is made. */
export interface Server {
  mail: Mail;
  pace: Pace;
}

/** What every handler knows of whoever has signed in: `server.ts` adds its members too. */
// biome-ignore lint/suspicious/noEmptyInterface: the kit itself knows nobody.
export interface SignedIn {}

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
export type Access = 'user' | 'unproven' | 'anyone' | 'public';
type Caller<A extends Access> = {
  [K in keyof SignedIn]: A extends 'public' ? null : A extends 'anyone' ? SignedIn[K] | null : SignedIn[K];
};

/** What the rooms see to at every call. */
export interface Reception extends Sending {
  /** Lets a call in and says whose it is, or refuses it. */
  admit(request: FastifyRequest, access: Access): Promise<Caller<'anyone'>>;
  /** Keeps all that the work changes, or nothing of it. */
  together<T>(work: () => T): T;
  /** The caller's user id, or their network address. */
  idOf(caller: Caller<'anyone'>, request: FastifyRequest): string;
  /** What this caller may read of an answer. */
  shownTo<T>(caller: Caller<'anyone'>, answer: T): T;
}

interface Options<Body extends object, Query extends object, A extends Access> {
  access?: A;
  /** For what has a price: asked for twice by the same person, it is made and paid once, and both have it. */
  once?: Joining;
  /** What is asked for, where it can be said in several ways: without it, what was sent. */
  wish?: (call: Call) => unknown;
  /** What may be another by the time it is asked for again: then so is the wish. */
  about?: (call: Call) => unknown;
  body?: Shape<Body>;
  query?: Shape<Query>;
}

export interface Call<
  Path extends string = string,
  Body extends object = object,
  Query extends object = object,
  A extends Access = 'user',
> extends Server,
    Caller<A> {
  params: Record<ParamNames<Path>, string>;
  body: Body;
  query: Query;
  /** The language the caller reads, as the application names it. */
  language: string;
  deviceId: string | null;
  request: FastifyRequest;
}

/** What each call answers, by its method and path: `'GET notes/:noteId': Note`. The old areas name nothing. */
type Unnamed = Record<string, unknown>;
type PathOf<Answers, M extends string> = string extends keyof Answers
  ? string
  : { [K in keyof Answers]: K extends `${M} ${infer Path}` ? Path : never }[keyof Answers];

/** What a handler returns becomes the `data` of the answer; a stream or a whole `answer` is sent as it is. */
type Returned<T> = T | OrNothing<T> | Answer<{ data: T }> | EventStream<Extract<T, object>>;
// biome-ignore lint/suspicious/noConfusingVoidType: handlers without a return answer null.
type OrNothing<T> = null extends T ? void : never;
type Handler<Path extends string, Body extends object, Query extends object, A extends Access, T> = (
  call: Call<Path, Body, Query, A>,
) => Returned<T> | Promise<Returned<T>>;

interface Register<M extends string = string, Answers = Unnamed> {
  <const Path extends PathOf<Answers, M>>(
    path: Path,
    handler: Handler<Path, object, object, 'user', Answers[`${M} ${Path}` & keyof Answers]>,
  ): void;
  <
    const Path extends PathOf<Answers, M>,
    Body extends object = object,
    Query extends object = object,
    A extends Access = 'user',
  >(
    path: Path,
    options: Options<Body, Query, A>,
    handler: Handler<Path, Body, Query, A, Answers[`${M} ${Path}` & keyof Answers]>,
  ): void;
}

type Method = 'get' | 'post' | 'put' | 'patch' | 'delete';
type Routes<Answers = Unnamed> = { [M in Method]: Register<Uppercase<M>, Answers> };
export type Area = (routes: Routes) => void;

/** Wraps a body that is not just `{data}`: some calls are read at the top level too. */
class Answer<Body> {
  constructor(readonly body: Body) {}
}
export const answer = <Body extends object | string>(body: Body) => new Answer(body);

/**
 * The calls of one area of the application, all under `/api/`. `area<NoteAnswers>` has only the calls that the interface
 * names, and each has to answer what stands there.
 */
export const area = <Answers = Unnamed>(define: (routes: Routes<Answers>) => void): Area => define as Area;

/** Bytes in the body of a call, which is read before anything can be refused: the longest story, or what somebody sends whom nobody knows yet. */
const MAX_BYTES = 2 * 1024 * 1024;
export const MAX_OF_STRANGERS = 64 * 1024;

export function registerArea(app: FastifyInstance, server: Server, reception: Reception, define: Area) {
  const register =
    (method: Method): Register =>
    (path: string, ...rest: unknown[]) => {
      const handler = rest.pop() as Handler<string, object, object, Access, unknown>;
      const options = (rest.pop() ?? {}) as Options<object, object, Access>;
      const once =
        options.once &&
        createOnce<unknown>(options.once, server.pace, result =>
          result instanceof EventStream ? result.over : undefined,
        );
      app.route({
        method: method.toUpperCase(),
        url: `/api/${path}`,
        bodyLimit: options.access === 'public' ? MAX_OF_STRANGERS : MAX_BYTES,
        handler: async (request, reply) => {
          const { access = 'user' } = options;
          const caller = await reception.admit(request, access);
          const call = { ...server, ...readCall(request, options), ...(caller as SignedIn) };
          const clientId = reception.idOf(caller, request);
          identifyClient(clientId);
          // What the call changes is kept as a whole, and before it is answered.
          const work = async () => reception.together(() => handler(call));
          const about = () => options.about?.(call as Call);
          const sent = () => options.wish?.(call as Call) ?? [call.query, call.body];
          const wish = () => JSON.stringify([clientId, call.params, sent(), about()]);
          const result = await (once ? once(wish(), work) : work());
          if (result instanceof EventStream) {
            result.isShared = Boolean(once);
            return result.answer({ ...server, ...reception }, request, reply);
          }
          const body = result instanceof Answer ? result.body : { data: result ?? null };
          return reply.send(reception.shownTo(caller, body));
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

/** As long as a device may call itself in a body. */
const LONGEST_DEVICE_ID = 1000;

function readCall(request: FastifyRequest, { body, query }: Options<object, object, Access>) {
  const header = (name: string) => {
    const value = request.headers[name];
    return typeof value === 'string' && value ? value : null;
  };
  const device = header('x-device-id');
  const sent = (request.body ?? {}) as Record<string, unknown>;
  // A list is sent as `tags[]=a&tags[]=b`.
  const asked = Object.fromEntries(
    Object.entries(request.query as object).map(([name, value]) => [name.replace(/\[\]$/, ''), value]),
  );
  // A call may wait for minutes, also when nobody does: all that it was sent would wait with it.
  request.body = undefined;
  return {
    request,
    params: request.params as Record<string, string>,
    // A list has no fields that a call could name.
    body: body ? readShape(body, sent) : Array.isArray(sent) ? sent : {},
    query: query ? readShape(query, asked) : asked,
    language: readerLanguage(request),
    // Guesses are counted by it, and remembered for a while.
    deviceId: device && detached(device.slice(0, LONGEST_DEVICE_ID)),
  };
}
