/** `data` has the code or flags for the application, `message` the text for users. */
export class ApiError extends Error {
  readonly status: number;
  readonly body: ErrorBody;

  constructor(status: number, message: string, extra: Omit<ErrorBody, 'message'> = {}) {
    super(message);
    this.status = status;
    this.body = { message, ...extra };
  }
}

export interface ErrorBody {
  message: string;
  data?: string | Record<string, unknown>;
  [field: string]: unknown;
}

export const badRequest = (message: string, extra?: Omit<ErrorBody, 'message'>) => new ApiError(400, message, extra);
export const signInRequiredError = (message = 'Please sign in first.') => new ApiError(401, message);
export const forbidden = (message = 'You don’t have permission to change this.') => new ApiError(403, message);
/** The body repeats the status, because clients that poll check it there to stop polling. */
export const notFound = (what = 'This') => new ApiError(404, `${what} could not be found.`, { status: 404 });

/** The client has closed the connection, so this error is never shown. */
export const clientDisconnectedError = () => new ApiError(499, 'The client has disconnected.');

/** The application shows the message and suggests `offer` instead. */
export const unsupportedByModelsError = (message: string, offer?: string) =>
  new ApiError(422, message, { data: { isWish: true, ...(offer && { offer }) } });

export const createErrorWithDialogCode = (status: number, code: string, message: string) =>
  new ApiError(status, message, { data: code });
