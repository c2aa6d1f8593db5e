/*
 * Builds an API client whose methods all run through one shared request function. Headers and user
 * come from `prepare`, the chat branch is added to the path, and a refused reply goes to
 * `refused`, whose result is then treated like a first success. Only an answer that passes the
 * check for foreign pages updates the stored branch and reaches `received`.
 */
import type { ApiClient, RequestOptions } from './apiTypes';
import { buildUrl } from './buildUrl';
import { addBranchToPath, updateBranchFromResponse } from './chatBranches';
import type { IdentityUser, RefusedRequest } from './errorProtocol';
import { createConnectionError, isSuccessResponse, type PreparedRequest, sendHttpRequest } from './transport';

interface ClientTools {
  prepare(): Promise<{ headers: Record<string, string>; user: IdentityUser | null }>;
  /** Handles a refused request: resolves with the response of a successful retry, or rejects. */
  refused(request: RefusedRequest): Promise<unknown>;
  received<T>(body: T): T;
}

/**
 * Wi-Fi sign-in pages and proxies also respond with status 200. A GET must return an object; other methods may return
 * plain text.
 */
function isResponseOfOurServer(method: string, answer: unknown, { isText }: RequestOptions) {
  if (typeof answer !== 'string') return true;
  // A POST answered with "OK" passes, a GET needs `isText` for that, and text that starts with
  // "<!doctype" or "<html" fails for every method.
  return isText || method !== 'GET' ? !/^\s*<(!doctype|html)/i.test(answer) : false;
}

export function createApiClient(base: string, { prepare, refused, received }: ClientTools): ApiClient {
  async function request(method: string, path: string, body: unknown, options: RequestOptions = {}) {
    const { headers, user } = await prepare();
    // Headers from `prepare` come last, so they win over the caller's. A null body is sent as
    // "null", an undefined one not at all.
    const prepared: PreparedRequest = {
      method,
      url: buildUrl(base, addBranchToPath(path), options.params),
      headers: { 'Content-Type': 'application/json', ...options.headers, ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
      signal: options.signal,
      timeoutMs: options.timeoutMs,
    };
    const reply = await sendHttpRequest(prepared);
    const answer = isSuccessResponse(reply) ? reply.body : await refused({ request: prepared, reply, user });
    if (!isResponseOfOurServer(method, answer, options))
      throw createConnectionError(new Error(`No answer of the server's: ${prepared.url}`));
    // Takes the caller's path without the added branch, because a loaded chat is recognised only
    // by a path without a query.
    updateBranchFromResponse(method, path, answer, body);
    // A null or undefined answer becomes `{}`, so that reading `data` from it doesn't throw.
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
