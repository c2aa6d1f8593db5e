/**
 * What a refused call answers: a status and a body. `data` holds the code or the flags the application reacts to,
 * `message` the text people see.
 */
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
export const signInRequired = (message = 'Please sign in first.') => new ApiError(401, message);
export const forbidden = (message = 'This is not yours to change.') => new ApiError(403, message);
/** Who waits for something has to know that it is gone for good: the body says so too. */
export const notFound = (what = 'This') => new ApiError(404, `${what} could not be found.`, { status: 404 });

/** Whoever asked has hung up: nobody reads this. */
export const nobodyWaits = () => new ApiError(499, 'Nobody waits for this any more.');

/** A wish that nobody here can fulfil. The application says so beside its words, and offers to ask for `offer` instead. */
export const cannotMake = (message: string, offer?: string) =>
  new ApiError(422, message, { data: { isWish: true, ...(offer && { offer }) } });

/** Refuses with a code text that opens a dialog in the application, such as "STEP_UP_REQUIRED". */
export const gate = (status: number, code: string, message: string) => new ApiError(status, message, { data: code });
