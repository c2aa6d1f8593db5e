/*
 * Turns whatever ended a stream into an `ApiError` and tells whether the connection was lost. An
 * idle timeout becomes a connection error, and a refusal with status and text is parsed like an
 * ordinary response.
 */
import { type ApiError, asApiError } from './apiTypes';
import { createConnectionError, parseResponseBody, responseToApiError } from './transport';

/** If the server refused the stream, its response arrives as text. */
export function asStreamError(reason: unknown): ApiError {
  const error = reason == null ? {} : asApiError(reason);
  const { type, status, message } = error;
  if (message === 'STREAM_TIMEOUT') return asApiError(createConnectionError(reason));
  // Errors without a status, such as a lost connection, or without text stay as they are.
  if (type !== 'error' || !status || typeof message !== 'string') return error;
  return responseToApiError({ status, body: parseResponseBody(message, status) });
}

/**
 * An error event without a status means that no response came; with status 403, for example, the
 * server did answer.
 */
export const isConnectionLost = ({ code, type, status, message }: ApiError) =>
  code === 'ERR_NETWORK' || message === 'STREAM_TIMEOUT' || (type === 'error' && !status);
