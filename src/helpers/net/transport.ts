import { i18n } from '@/config/i18n';
import type { ApiError } from './apiTypes';

export interface PreparedRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: string;
  signal?: AbortSignal;
}

export interface Reply {
  status: number;
  /** The parsed body; undefined when the answer had none. */
  body: unknown;
}

export const isSuccess = ({ status }: { status: number }) => status >= 200 && status < 300;

/** What a request, stream or upload rejects with when its own caller called it off. */
export const canceled = () => Object.assign(new Error('canceled'), { name: 'CanceledError', code: 'ERR_CANCELED' });

/** What it rejects with when the server could not be reached or the connection broke. */
export const unreachable = (cause?: unknown) =>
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

/** Sends a request as it is and answers whatever comes back; rejects only when nothing does. */
export async function send({ url, signal, ...init }: PreparedRequest): Promise<Reply> {
  try {
    const response = await fetch(url, { ...init, signal });
    return { status: response.status, body: parseBody(await response.text(), response.status) };
  } catch (error) {
    throw signal?.aborted ? canceled() : unreachable(error);
  }
}
