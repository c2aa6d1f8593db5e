import type { FastifyInstance, FastifyRequest } from 'fastify';
import { copySubstringToSaveMemory } from '@/helpers/text/copyString';
import type { MailService } from './mail';
import { createCallDeduplicator, type RepeatedCallWindow } from './repeatedCalls';
import { setClientOfRequest } from './requestContext';
import { type InputShape, readInputFields } from './shape';
import type { SimulatedDelays } from './simulatedDelays';
import { EventStream, type StreamSendingSteps } from './stream';
import { getLanguageOfRequest } from './translations';

/** `server.ts` adds the members of this interface. */
export interface ServerServices {
  mail: MailService;
  pace: SimulatedDelays;
}

// biome-ignore lint/suspicious/noEmptyInterface: `server.ts` extends the interface with its members.
export interface SignedInUserData {}

/** Names of the parameters in a path: `chats/:chatId` has the parameter `chatId`. */
type ParamNames<Path extends string> = Path extends `${infer First}/${infer Rest}`
  ? ParamNames<First> | ParamNames<Rest>
  : Path extends `:${infer Name}`
    ? Name
    : never;

/**
 * `user`: signed-in users, including guests. `unproven`: the same, even before the second factor was entered. `anyone`:
 * `user` is null for a visitor without an account. `public`: the token is ignored.
 */
export type CallAccess = 'user' | 'unproven' | 'anyone' | 'public';
type Caller<A extends CallAccess> = {
  [K in keyof SignedInUserData]: A extends 'public'
    ? null
    : A extends 'anyone'
      ? SignedInUserData[K] | null
      : SignedInUserData[K];
};

export interface CallHandlingSteps extends StreamSendingSteps {
  /** Authenticates the caller, or rejects the call. */
  admit(request: FastifyRequest, access: CallAccess): Promise<Caller<'anyone'>>;
  /** Runs the work in a database transaction. */
  together<T>(work: () => T): T;
  /** The caller's user id, or their network address. */
  idOf(caller: Caller<'anyone'>, request: FastifyRequest): string;
  /** Removes from a response what this caller may not see. */
  shownTo<T>(caller: Caller<'anyone'>, answer: T): T;
}

interface Options<Body extends object, Query extends object, A extends CallAccess> {
  access?: A;
  /**
   * For paid calls: when the same user sends the same call twice, it runs and is charged once, and both calls get the
   * result.
   */
  once?: RepeatedCallWindow;
  /**
   * Returns the key by which repeated calls are recognised, for calls that can express the same request in several
   * ways. By default, the key is the parameters that were sent.
   */
  wish?: (call: Call) => unknown;
  /**
   * Returns the data on which the result depends. If it has changed since the first call, an equal call isn't treated
   * as a repetition.
   */
  about?: (call: Call) => unknown;
  body?: InputShape<Body>;
  query?: InputShape<Query>;
}

export interface Call<
  Path extends string = string,
  Body extends object = object,
  Query extends object = object,
  A extends CallAccess = 'user',
> extends ServerServices,
    Caller<A> {
  params: Record<ParamNames<Path>, string>;
  body: Body;
  query: Query;
  language: string;
  deviceId: string | null;
  request: FastifyRequest;
}

/** Types of the responses by method and path, such as `'GET notes/:noteId': Note`. This default leaves them untyped. */
type Unnamed = Record<string, unknown>;
type PathOf<Answers, M extends string> = string extends keyof Answers
  ? string
  : { [K in keyof Answers]: K extends `${M} ${infer Path}` ? Path : never }[keyof Answers];

/** The return value of a handler becomes the `data` of the response; a stream or an `Answer` is sent unchanged. */
type Returned<T> = T | OrNothing<T> | Answer<{ data: T }> | EventStream<Extract<T, object>>;
// biome-ignore lint/suspicious/noConfusingVoidType: handlers without a return answer null.
type OrNothing<T> = null extends T ? void : never;
type Handler<Path extends string, Body extends object, Query extends object, A extends CallAccess, T> = (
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
    A extends CallAccess = 'user',
  >(
    path: Path,
    options: Options<Body, Query, A>,
    handler: Handler<Path, Body, Query, A, Answers[`${M} ${Path}` & keyof Answers]>,
  ): void;
}

type Method = 'get' | 'post' | 'put' | 'patch' | 'delete';
type Routes<Answers = Unnamed> = { [M in Method]: Register<Uppercase<M>, Answers> };
export type ApiArea = (routes: Routes) => void;

/** A complete response body, for calls whose clients also read fields outside `data`. */
class Answer<Body> {
  constructor(readonly body: Body) {}
}
export const createCompleteResponseBody = <Body extends object | string>(body: Body) => new Answer(body);

/** `defineApiArea<NoteAnswers>` accepts only the calls listed in `NoteAnswers` and checks what they return. */
export const defineApiArea = <Answers = Unnamed>(define: (routes: Routes<Answers>) => void): ApiArea =>
  define as ApiArea;

/**
 * Maximum size of a request body. The body is read before the caller is authenticated, so the limit is only as large as
 * the longest story needs.
 */
const MAX_BYTES = 2 * 1024 * 1024;
export const MAX_ANONYMOUS_BODY_BYTES = 64 * 1024;

export function registerArea(
  app: FastifyInstance,
  server: ServerServices,
  reception: CallHandlingSteps,
  define: ApiArea,
) {
  const register =
    (method: Method): Register =>
    (path: string, ...rest: unknown[]) => {
      const handler = rest.pop() as Handler<string, object, object, CallAccess, unknown>;
      const options = (rest.pop() ?? {}) as Options<object, object, CallAccess>;
      const once =
        options.once &&
        createCallDeduplicator<unknown>(options.once, server.pace, result =>
          result instanceof EventStream ? result.over : undefined,
        );
      app.route({
        method: method.toUpperCase(),
        url: `/api/${path}`,
        bodyLimit: options.access === 'public' ? MAX_ANONYMOUS_BODY_BYTES : MAX_BYTES,
        handler: async (request, reply) => {
          const { access = 'user' } = options;
          const caller = await reception.admit(request, access);
          const call = { ...server, ...readCall(request, options), ...(caller as SignedInUserData) };
          const clientId = reception.idOf(caller, request);
          setClientOfRequest(clientId);
          // All changes of a call are saved in one transaction, before the response is sent.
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

const MAX_DEVICE_ID_LENGTH = 1000;

function readCall(request: FastifyRequest, { body, query }: Options<object, object, CallAccess>) {
  const header = (name: string) => {
    const value = request.headers[name];
    return typeof value === 'string' && value ? value : null;
  };
  const device = header('x-device-id');
  const sent = (request.body ?? {}) as Record<string, unknown>;
  // Clients send lists as `tags[]=a&tags[]=b`.
  const asked = Object.fromEntries(
    Object.entries(request.query as object).map(([name, value]) => [name.replace(/\[\]$/, ''), value]),
  );
  // Frees the memory of the body, because a call can wait for minutes.
  request.body = undefined;
  return {
    request,
    params: request.params as Record<string, string>,
    // If the call declares no fields, its handler gets the body only if it is a list.
    body: body ? readInputFields(body, sent) : Array.isArray(sent) ? sent : {},
    query: query ? readInputFields(query, asked) : asked,
    language: getLanguageOfRequest(request),
    // Copies the id, because the rate limiter stores it, and a substring would keep the whole header in memory.
    deviceId: device && copySubstringToSaveMemory(device.slice(0, MAX_DEVICE_ID_LENGTH)),
  };
}
