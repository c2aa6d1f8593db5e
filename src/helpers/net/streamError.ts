import { type ApiError, asApiError } from './apiTypes';

/**
 * The reason of a stream that failed, in the shape of a refused call. A stream that the server never opened reports its
 * answer as text.
 */
export function asStreamError(reason: unknown): ApiError {
  const error = reason == null ? {} : asApiError(reason);
  if (!error.status || typeof error.message !== 'string') return error;
  try {
    const body: unknown = JSON.parse(error.message);
    if (body && typeof body === 'object') return { ...body, status: error.status };
  } catch {
    // A proxy answers in plain text.
  }
  return error;
}

/** Nobody refused anything: no answer came, or no more of it. */
export const isConnectionLost = ({ code, type, status, message }: ApiError) =>
  code === 'ERR_NETWORK' || message === 'STREAM_TIMEOUT' || (type === 'error' && !status);
