import { addressOf } from './address';
import type { ApiClient, RequestOptions } from './apiTypes';
import { learnPlace, withBranch } from './chatBranches';
import type { IdentityUser, RefusedRequest } from './errorProtocol';
import { connectionError, isSuccess, type PreparedRequest, send } from './transport';

interface ClientTools {
  /** The headers that every request carries, and the user whose token is among them. */
  prepare(): Promise<{ headers: Record<string, string>; user: IdentityUser | null }>;
  /** Resolves with the body of a successful replay, or rejects. */
  refused(request: RefusedRequest): Promise<unknown>;
  /** Passes over the body of every successful answer. */
  received<T>(body: T): T;
}

/**
 * A hotel's sign-in page or a proxy's notice comes with a status of success as well. What is read must be a record;
 * what was done may be confirmed by a word.
 */
function isOurs(method: string, answer: unknown, { isText }: RequestOptions) {
  if (typeof answer !== 'string') return true;
  return isText || method !== 'GET' ? !/^\s*<(!doctype|html)/i.test(answer) : false;
}

export function createClient(base: string, { prepare, refused, received }: ClientTools): ApiClient {
  async function request(method: string, path: string, body: unknown, options: RequestOptions = {}) {
    const { headers, user } = await prepare();
    const prepared: PreparedRequest = {
      method,
      url: addressOf(base, withBranch(path), options.params),
      headers: { 'Content-Type': 'application/json', ...options.headers, ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
      signal: options.signal,
      timeoutMs: options.timeoutMs,
    };
    const reply = await send(prepared);
    const answer = isSuccess(reply) ? reply.body : await refused({ request: prepared, reply, user });
    if (!isOurs(method, answer, options))
      throw connectionError(new Error(`No answer of the server's: ${prepared.url}`));
    learnPlace(method, path, answer, body);
    return received(answer ?? {}) as never;
  }

  const sender = (method: string) => (path: string, body?: unknown, options?: RequestOptions) =>
    request(method, path, body, options);
  return {
    get: (path: string, options?: RequestOptions) => request('GET', path, undefined, options),
    delete: (path: string, options?: RequestOptions) => request('DELETE', path, options?.data, options),
    post: sender('POST'),
    put: sender('PUT'),
    patch: sender('PATCH'),
  };
}
