import { asApiError, isCanceledError } from './apiTypes';
import { isConnectionLost } from './streamError';

const NETWORK_WORDS = /network|timeout|offline|connection|ECONNREFUSED|ETIMEDOUT|fetch failed/i;

export function isNetworkError(error: unknown) {
  const { code, message, error: text } = (error ?? {}) as { code?: unknown; message?: unknown; error?: unknown };
  return code === 'ERR_NETWORK' || NETWORK_WORDS.test(String(message || text || ''));
}

/** Network errors, server errors and rate limits don't count as refusals. */
export function isRefusedByServer(error: unknown) {
  const { status } = asApiError(error);
  return typeof status === 'number' && status >= 400 && status < 500 && ![408, 429].includes(status);
}

/**
 * Whether the response is missing, so that the server may or may not have processed the request: the connection broke,
 * it timed out, or a proxy reported that the server is unavailable.
 */
export function isNoResponseError(error: unknown) {
  const { status, data } = asApiError(error);
  const isAway = typeof status === 'number' && [429, 502, 503, 504].includes(status) && data === undefined;
  return isAway || isCanceledError(error) || isConnectionLost(asApiError(error));
}
