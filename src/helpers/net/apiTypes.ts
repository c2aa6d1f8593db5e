import { i18n } from '@/config/i18n';
import type { AnswerTo } from '@/types/answers';

export interface ApiResponse<T> {
  data: T;
  message?: string;
}

/** Returns the content of a response. Most calls send it in `data`, some without this wrapper. */
export const dataOfResponse = <T>(answer: ApiResponse<T>) => ('data' in answer ? answer.data : (answer as T));

type Param = string | number | boolean | null | undefined;

/** Arrays repeat their name as `tags[]`. */
export type QueryParams = Record<string, Param | readonly Param[]>;

export interface RequestOptions {
  params?: QueryParams;
  signal?: AbortSignal;
  headers?: Record<string, string>;
  /** Body of a DELETE request; other methods pass theirs as an argument. */
  data?: unknown;
  /** Timeout in milliseconds if it differs from the default; null for none. */
  timeoutMs?: number | null;
  isText?: boolean;
}

/**
 * `types/answers` defines the response type for most paths. For other calls, `T` is the type of `data`, and `More`
 * names the fields beside it: `api.get<Track[], { total: number }>('music/tracks')`.
 */
interface Ask<Method extends string> {
  <Path extends string>(path: Path, options?: RequestOptions): Promise<ApiResponse<AnswerTo<`${Method} ${Path}`>>>;
  <T = unknown, More = unknown>(path: string, options?: RequestOptions): Promise<ApiResponse<T> & More>;
}
interface Send<Method extends string> {
  <Path extends string>(
    path: Path,
    body?: unknown,
    options?: RequestOptions,
  ): Promise<ApiResponse<AnswerTo<`${Method} ${Path}`>>>;
  <T = unknown, More = unknown>(path: string, body?: unknown, options?: RequestOptions): Promise<ApiResponse<T> & More>;
}

export interface ApiClient {
  get: Ask<'GET'>;
  delete: Ask<'DELETE'>;
  post: Send<'POST'>;
  put: Send<'PUT'>;
  patch: Send<'PATCH'>;
}

/**
 * Error of a failed call: the server's error body, or only `status` if there is no body. Without a response, it is the
 * network error (`name`, `code`, `message`).
 */
export interface ApiError {
  /** Error code such as "MFA_REQUIRED", or a record with flags such as `insufficientBalance`. */
  data?: unknown;
  message?: string;
  errorCode?: string;
  status?: number;
  name?: string;
  code?: string | number;
  [field: string]: unknown;
}

export function asApiError(error: unknown): ApiError {
  if (error === null || typeof error !== 'object') return { message: String(error ?? '') };
  return inWords(error as ApiError);
}

/**
 * The identity service sends only error codes, such as "Firebase: Error (auth/user-disabled).", so they are translated
 * here.
 */
function inWords(error: ApiError): ApiError {
  const [, name] = /^auth\/(.+)/.exec(String(error.code)) ?? [];
  if (!name || !/^Firebase\b/.test(error.message ?? '')) return error;
  const { code, customData } = error;
  return { code, customData, message: i18n.t([`auth.problems.${name}`, 'auth.problems.other']) };
}

export const isCanceledError = (error: unknown) => asApiError(error).name === 'CanceledError';

export type StreamEventName =
  'start' | 'progress' | 'complete' | 'previews_ready' | 'cover' | 'brief' | 'preview' | 'usage';

export interface StreamOptions {
  method?: string;
  body?: unknown;
  headers?: Record<string, string>;
  /** Sends the request to the API's base URL instead of the one for streams. */
  useBaseUrl?: boolean;
  /**
   * With "delta", the server sends only the changes since its last event, and `onFrame` still receives the complete
   * data.
   */
  streamFormat?: 'delta';
}

/** "stopped" means that the caller cancelled the stream; unreadable data counts as "failed". */
export type StreamOutcome = { how: 'done'; text: string } | { how: 'failed'; error: ApiError } | { how: 'stopped' };

export interface StreamHandlers<Frame = Record<string, unknown>, Data = Record<string, unknown>> {
  /** Called for each event without a name, with all text received so far. */
  onFrame?: (frame: Frame, text: string) => void;
  onEvent?: (name: StreamEventName, data: Data) => void;
  /** Called exactly once for each start, after all other callbacks. */
  onEnd?: (end: StreamOutcome) => void;
}

export interface StreamHandle {
  /** Opens or reopens the stream; resolves when the request has been sent, and never rejects. */
  start(): Promise<void>;
  stop(): void;
  isActive(): boolean;
}

export interface StreamingClient extends ApiClient {
  /** Prepares a stream of server-sent events; only `start` opens the connection. */
  stream<Frame = Record<string, unknown>, Data = Record<string, unknown>>(
    path: string,
    handlers: StreamHandlers<Frame, Data>,
    options?: StreamOptions,
  ): StreamHandle;
}
