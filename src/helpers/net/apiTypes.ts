import { i18n } from '@/config/i18n';
import type { AnswerTo } from '@/types/answers';

/** What the server answers: the value asked for, and sometimes a sentence for the user. */
export interface Answer<T> {
  data: T;
  message?: string;
}

/** The value asked for, which some calls answer alone, without `data` around it. */
export const payloadOf = <T>(answer: Answer<T>) => ('data' in answer ? answer.data : (answer as T));

type Param = string | number | boolean | null | undefined;

/** Query parameters; absent values are left out, a list repeats its name as `tags[]`. */
export type Params = Record<string, Param | readonly Param[]>;

export interface RequestOptions {
  params?: Params;
  signal?: AbortSignal;
  headers?: Record<string, string>;
  /** The body of a DELETE. */
  data?: unknown;
  /** How long the answer may take where that is longer than usual, in milliseconds; null for as long as it takes. */
  timeoutMs?: number | null;
  /** The answer is a plain text, not a record. */
  isText?: boolean;
}

/**
 * The path says what is answered, where `types/answers` has it. For the other calls `T` does, and `More` names the fields
 * that an answer carries beside `data`: `api.get<Track[], { total: number }>('music/tracks')`.
 */
interface Ask<Method extends string> {
  <Path extends string>(path: Path, options?: RequestOptions): Promise<Answer<AnswerTo<`${Method} ${Path}`>>>;
  <T = unknown, More = unknown>(path: string, options?: RequestOptions): Promise<Answer<T> & More>;
}
interface Send<Method extends string> {
  <Path extends string>(
    path: Path,
    body?: unknown,
    options?: RequestOptions,
  ): Promise<Answer<AnswerTo<`${Method} ${Path}`>>>;
  <T = unknown, More = unknown>(path: string, body?: unknown, options?: RequestOptions): Promise<Answer<T> & More>;
}

export interface ApiClient {
  get: Ask<'GET'>;
  delete: Ask<'DELETE'>;
  post: Send<'POST'>;
  put: Send<'PUT'>;
  patch: Send<'PATCH'>;
}

/**
 * What a failed call rejects with: the server's error body; without a body the answer's `status`; without an answer
 * the transport's error (`name`, `code`, `message`).
 */
export interface ApiError {
  /** A code such as "MFA_REQUIRED", or flags such as `insufficientBalance`. */
  data?: unknown;
  message?: string;
  errorCode?: string;
  status?: number;
  name?: string;
  code?: string | number;
  [field: string]: unknown;
}

/** A caught value as the ApiError that it is, with a message that people can read. */
export function asApiError(error: unknown): ApiError {
  if (error === null || typeof error !== 'object') return { message: String(error ?? '') };
  return inWords(error as ApiError);
}

/** The identity service names its failures by codes alone: "Firebase: Error (auth/user-disabled)." */
function inWords(error: ApiError): ApiError {
  const [, name] = /^auth\/(.+)/.exec(String(error.code)) ?? [];
  if (!name || !/^Firebase\b/.test(error.message ?? '')) return error;
  const { code, customData } = error;
  return { code, customData, message: i18n.t([`auth.problems.${name}`, 'auth.problems.other']) };
}

/** True for a request, stream or upload that its own caller called off. */
export const isCanceled = (error: unknown) => asApiError(error).name === 'CanceledError';

/** The events of a stream that carry a name. */
export type StreamEventName =
  'start' | 'progress' | 'complete' | 'previews_ready' | 'cover' | 'brief' | 'preview' | 'usage';

export interface StreamOptions {
  method?: string;
  body?: unknown;
  headers?: Record<string, string>;
  /** Opens the stream at the API's own address instead of the one for streams. */
  useBaseUrl?: boolean;
  /** "delta": the server sends only what changed, and each frame arrives merged. */
  streamFormat?: 'delta';
}

/**
 * How a stream ended: told to its end; with a failure, be it the server's reason (a named event, or a frame that carries
 * `error`), a connection that broke or a frame that nobody can read; or called off by whoever had opened it.
 */
export type StreamEnd = { how: 'done'; text: string } | { how: 'failed'; error: ApiError } | { how: 'stopped' };

export interface StreamHandlers<Frame = Record<string, unknown>, Data = Record<string, unknown>> {
  /** What the server sends without a name, with the text told so far. */
  onFrame?: (frame: Frame, text: string) => void;
  onEvent?: (name: StreamEventName, data: Data) => void;
  /** Called once for every start, last, whatever happens. */
  onEnd?: (end: StreamEnd) => void;
}

export interface StreamHandle {
  /** Opens the stream, or opens it again; settles once the request is on its way, and never rejects. */
  start(): Promise<void>;
  stop(): void;
  isActive(): boolean;
}

export interface StreamingClient extends ApiClient {
  /** Prepares a stream of server-sent events; nothing is opened before `start`. */
  stream<Frame = Record<string, unknown>, Data = Record<string, unknown>>(
    path: string,
    handlers: StreamHandlers<Frame, Data>,
    options?: StreamOptions,
  ): StreamHandle;
}
