import { asApiError, isCanceled } from './apiTypes';
import { isConnectionLost } from './streamError';

const NETWORK_WORDS = /network|timeout|offline|connection|ECONNREFUSED|ETIMEDOUT|fetch failed/i;

/** Whether a failure looks like the network's, not the server's. */
export function isNetworkError(error: unknown) {
  const { code, message, error: text } = (error ?? {}) as { code?: unknown; message?: unknown; error?: unknown };
  return code === 'ERR_NETWORK' || NETWORK_WORDS.test(String(message || text || ''));
}

/** Whether the server has said no. One that could not be reached, stumbled or had no time has decided nothing. */
export function isRefusedByServer(error: unknown) {
  const { status } = asApiError(error);
  return typeof status === 'number' && status >= 400 && status < 500 && ![408, 429].includes(status);
}

/**
 * Whether nobody can say what became of a request: the connection broke, it took too long, or a proxy answered that the
 * server is away. It may have been done all the same.
 */
export function isNoResponse(error: unknown) {
  const { status, data } = asApiError(error);
  const isAway = typeof status === 'number' && [429, 502, 503, 504].includes(status) && data === undefined;
  return isAway || isCanceled(error) || isConnectionLost(asApiError(error));
}
