import { i18n } from '@/config/i18n';
import type { ApiError } from './apiTypes';

export interface PreparedRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: string;
  signal?: AbortSignal;
  /** Timeout in milliseconds; null for none. */
  timeoutMs?: number | null;
}

export interface HttpResponse {
  status: number;
  /** Parsed body; undefined if the response was empty. */
  body: unknown;
}

export const isSuccessResponse = ({ status }: { status: number }) => status >= 200 && status < 300;

export const createCanceledError = () =>
  Object.assign(new Error('canceled'), { name: 'CanceledError', code: 'ERR_CANCELED' });

const DEFAULT_TIMEOUT_MS = 30_000;
/** For requests during which the server generates or copies content. */
export const LONG_REQUEST_TIMEOUT_MS = 5 * 60_000;

export const createConnectionError = (cause?: unknown) =>
  Object.assign(new Error(i18n.t('common.noConnection'), { cause }), { name: 'NetworkError', code: 'ERR_NETWORK' });

const TEMPORARY_ERROR_STATUSES = [429, 502, 503, 504];

export const responseToApiError = ({ status, body }: HttpResponse): ApiError => ({
  status,
  ...(TEMPORARY_ERROR_STATUSES.includes(status) && { message: i18n.t('common.serverBusy') }),
  ...(typeof body === 'object' && body),
});

export function parseResponseBody(text: string, status: number) {
  if (!text) return undefined;
  try {
    return JSON.parse(text) as unknown;
  } catch {
    // Plain text is a valid response, but the text of an error page comes from a proxy and is ignored.
    return isSuccessResponse({ status }) ? text : undefined;
  }
}

/**
 * Sends a request and resolves with any response, including errors. Rejects only without a response, or after the
 * timeout.
 */
export async function sendHttpRequest({
  url,
  signal,
  timeoutMs = DEFAULT_TIMEOUT_MS,
  ...init
}: PreparedRequest): Promise<HttpResponse> {
  const call = new AbortController();
  const stop = () => call.abort();
  if (signal?.aborted) stop();
  signal?.addEventListener('abort', stop);
  const timer = timeoutMs === null ? undefined : setTimeout(stop, timeoutMs);
  try {
    const response = await fetch(url, { ...init, signal: call.signal });
    return { status: response.status, body: parseResponseBody(await response.text(), response.status) };
  } catch (error) {
    if (signal?.aborted) throw createCanceledError();
    const lost = createConnectionError(error);
    throw call.signal.aborted ? Object.assign(lost, { message: i18n.t('common.noAnswer') }) : lost;
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', stop);
  }
}
