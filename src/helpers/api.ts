/*
 * Routes the verbs of the API client through `request`, which resolves to the reply's body or
 * throws.
 */
import { addressOf } from './address';
import type { ApiClient, RequestOptions, StreamingClient } from './apiTypes';
import { isSuccess, send } from './transport';

export * from './apiTypes';
export { requestAgeVerification, setAgeVerificationHandler, setHumanCheckHandler } from './gates';

async function request(method: string, path: string, body: unknown, options: RequestOptions = {}) {
  // The JSON content type comes last, so it replaces a caller's header of the same spelling. An
  // undefined body sends nothing, but null is sent as "null".
  const reply = await send({
    method,
    url: addressOf('/api', path, options.params),
    headers: { ...options.headers, 'Content-Type': 'application/json' },
    body: body === undefined ? undefined : JSON.stringify(body),
    signal: options.signal,
  });
  // Throws the body itself, not an Error; without one, callers catch something like `{ status: 502
  // }`.
  if (!isSuccess(reply)) throw reply.body ?? { status: reply.status };
  // Callers get `{}` for a missing body, so reading a field doesn't throw.
  return (reply.body ?? {}) as never;
}

const client: ApiClient = {
  get: (path, options) => request('GET', path, undefined, options),
  delete: (path, options) => request('DELETE', path, options?.data, options),
  post: (path, body, options) => request('POST', path, body, options),
  put: (path, body, options) => request('PUT', path, body, options),
  patch: (path, body, options) => request('PATCH', path, body, options),
};

export const globalApi: ApiClient = client;

export const api: StreamingClient = {
  ...client,
  stream() {
    throw new Error('Streams are not open yet.');
  },
};

export default api;

/** Sends a post that may complete after the page has gone away; answers whether it could be handed over. */
export function sendKeepAlive(path: string, body: unknown) {
  try {
    void fetch(addressOf('/api', path), {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
      keepalive: true,
    }).catch(() => {});
    return true;
  } catch {
    // Reached if something throws at once, such as a circular body; later network failures still
    // count as handed over.
    return false;
  }
}
