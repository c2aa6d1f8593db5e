import { i18n } from '@/config/i18n';
import type { ApiError } from './apiTypes';

export interface PreparedRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: string;
  signal?: AbortSignal;
  /** How long an answer may take, in milliseconds; without a limit when it is null. */
  timeoutMs?: number | null;
}

export interface Reply {
  status: number;
  /** The parsed body; undefined when the answer had none. */
  body: unknown;
}

export const isSuccess = ({ status }: { status: number }) => status >= 200 && status < 300;

/** What a request, stream or upload rejects with when its own caller called it off. */
export const canceledError = () =>
  Object.assign(new Error('canceled'), { name: 'CanceledError', code: 'ERR_CANCELED' });

/** A call that hangs says nothing for ever, and whoever waits for it would, too. */
const TIMEOUT_MS = 30_000;
/** For what is written, drawn or copied before the server answers. */
export const LONG_TIMEOUT_MS = 5 * 60_000;

/** What it rejects with when the server could not be reached or the connection broke. */
export const connectionError = (cause?: unknown) =>
  Object.assign(new Error(i18n.t('common.noConnection'), { cause }), { name: 'NetworkError', code: 'ERR_NETWORK' });

/** It, or a proxy before it, is there and has no time. */
const BUSY = [429, 502, 503, 504];

/** What a call rejects with that was refused: the server's own body, and its status where the body names none. */
export const refusalOf = ({ status, body }: Reply): ApiError => ({
  status,
  ...(BUSY.includes(status) && { message: i18n.t('common.serverBusy') }),
  ...(typeof body === 'object' && body),
});

export function parseBody(text: string, status: number) {
  if (!text) return undefined;
  try {
    return JSON.parse(text) as unknown;
  } catch {
    // A proxy's error page is no message of ours; a plain text of success is an answer.
    return isSuccess({ status }) ? text : undefined;
  }
}

/** Sends a request as it is and answers whatever comes back; rejects only when nothing does, or nothing in time. */
export async function send({ url, signal, timeoutMs = TIMEOUT_MS, ...init }: PreparedRequest): Promise<Reply> {
  const call = new AbortController();
  const stop = () => call.abort();
  if (signal?.aborted) stop();
  signal?.addEventListener('abort', stop);
  const timer = timeoutMs === null ? undefined : setTimeout(stop, timeoutMs);
  try {
    const response = await fetch(url, { ...init, signal: call.signal });
    return { status: response.status, body: parseBody(await response.text(), response.status) };
  } catch (error) {
    if (signal?.aborted) throw canceledError();
    const lost = connectionError(error);
    throw call.signal.aborted ? Object.assign(lost, { message: i18n.t('common.noAnswer') }) : lost;
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', stop);
  }
}
