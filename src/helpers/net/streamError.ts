import { type ApiError, asApiError } from './apiTypes';
import { connectionError, parseBody, refusalOf } from './transport';

/**
 * The reason of a stream that failed, in the shape of a refused call. A stream that the server never opened reports its
 * answer as text.
 */
export function asStreamError(reason: unknown): ApiError {
  const error = reason == null ? {} : asApiError(reason);
  const { type, status, message } = error;
  if (message === 'STREAM_TIMEOUT') return asApiError(connectionError(reason));
  if (type !== 'error' || !status || typeof message !== 'string') return error;
  return refusalOf({ status, body: parseBody(message, status) });
}

/** Nobody refused anything: no answer came, or no more of it. */
export const isConnectionLost = ({ code, type, status, message }: ApiError) =>
  code === 'ERR_NETWORK' || message === 'STREAM_TIMEOUT' || (type === 'error' && !status);
