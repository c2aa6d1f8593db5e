import { i18n } from '@/config/i18n';
import {
  createCanceledError,
  createConnectionError,
  type HttpResponse,
  isSuccessResponse,
  type PreparedRequest,
  responseToApiError,
} from './transport';
import type { RequiredUserCheckHandler, RequiredUserCheckHandlers } from './userChecks';

export interface IdentityUser {
  uid: string;
  getIdToken(forceRefresh?: boolean): Promise<string>;
}

export interface RefusedRequest {
  request: PreparedRequest;
  reply: HttpResponse;
  /** The user whose token the request contained. */
  user: IdentityUser | null;
}

export interface RefusedRequestHandlerOptions {
  gates: RequiredUserCheckHandlers;
  /** Sends a request without hooks and without this error handling. */
  send(request: PreparedRequest): Promise<HttpResponse>;
  currentUser(): IdentityUser | null;
  /** Deletes the device session and signs out of the identity service. */
  endSignIn(): Promise<void>;
  requireSecondFactor(): void;
  showMessage(text: string): void;
}

type Headers = Record<string, string>;
type ErrorBody = { data?: unknown; message?: unknown; errorCode?: unknown };

/** After other errors, such as network failures, the token can be renewed later. */
const SIGN_IN_ENDED_ERRORS = [
  'auth/user-token-expired',
  'auth/user-disabled',
  'auth/user-not-found',
  'auth/invalid-user-token',
  'auth/invalid-refresh-token',
];
export const isSignInEndedError = (error: unknown) =>
  SIGN_IN_ENDED_ERRORS.includes((error as { code?: string } | null)?.code ?? '');

const isSecondFactorMissing = ({ status, body }: HttpResponse) =>
  status === 401 && (body as ErrorBody | undefined)?.data === 'MFA_REQUIRED';

const answersYes = (gate: RequiredUserCheckHandler | null | undefined, address: string) =>
  gate?.(address).then(
    () => true,
    () => false,
  );

/**
 * Handles refused requests: resolves with the response of a successful retry, or rejects with the refusal. Error codes
 * that aren't listed here are left to the caller.
 */
export function createRefusedRequestHandler(tools: RefusedRequestHandlerOptions) {
  /**
   * Users who have seen the message why they were signed out. Many requests fail at the same time, but the message is
   * shown once. Null stands for requests without a user.
   */
  const informed = new Set<IdentityUser | null>();

  return async ({ request, reply, user }: RefusedRequest): Promise<unknown> => {
    const body = (reply.body ?? {}) as ErrorBody;
    const refusal = responseToApiError(reply);

    const replay = async (headers: Headers) => {
      const second = await tools.send({ ...request, headers: { ...request.headers, ...headers } });
      if (!isSuccessResponse(second)) throw refusal;
      return second.body;
    };

    const replayAfter = async (gate: RequiredUserCheckHandler | null, freshHeaders: () => Promise<Headers>) => {
      if (!gate) throw refusal;
      try {
        await gate(request.url);
        return await replay(await freshHeaders());
      } catch {
        throw request.signal?.aborted ? createCanceledError() : refusal;
      }
    };

    // A late response to one user's request must not sign out the next user.
    const endSignIn = async (reason?: string) => {
      const whose = user ?? tools.currentUser();
      const isNews = !informed.has(whose);
      informed.add(whose);
      // Other running requests will fail without a user, and must not show the message again.
      informed.add(null);
      const current = tools.currentUser();
      if (!user || !current || current.uid === user.uid) await tools.endSignIn();
      if (isNews && reason !== undefined) tools.showMessage(reason);
    };
    const expire = () => endSignIn(i18n.t('auth.problems.user-token-expired'));

    switch (body.data) {
      case 'UK_AGE_VERIFICATION_REQUIRED':
        return replayAfter(tools.gates.age, async (): Promise<Headers> => {
          const token = await tools.currentUser()?.getIdToken();
          return token ? { Authorization: token } : {};
        });
      case 'TURNSTILE_CHALLENGE_REQUIRED':
        return replayAfter(tools.gates.human, async () => ({}));
      case 'OTHER_BRANCH': {
        // The player is asked which branch to use, but not for GET requests, because they may run in the background.
        const isBack = request.method !== 'GET' && (await answersYes(tools.gates.branch, request.url));
        if (!isBack) throw refusal;
        // If the request timed out while the dialog was open, it is still repeated, because the player has just
        // confirmed it.
        const { signal } = request;
        const second = await tools.send({ ...request, signal: signal?.aborted ? undefined : signal });
        if (isSuccessResponse(second)) return second.body;
        throw responseToApiError(second);
      }
      case 'ACCOUNT_BANNED':
        await endSignIn(String(body.message ?? ''));
        throw refusal;
    }

    if (isSecondFactorMissing(reply)) {
      tools.requireSecondFactor();
      throw refusal;
    }

    const refused = user ?? tools.currentUser();
    if (reply.status === 401 && refused) {
      const token = await refused.getIdToken(true).catch(async error => {
        if (request.signal?.aborted) throw createCanceledError();
        if (!isSignInEndedError(error)) throw createConnectionError(error);
        await expire();
        throw refusal;
      });
      const second = await tools.send({ ...request, headers: { ...request.headers, Authorization: token } });
      if (isSuccessResponse(second)) return second.body;
      if (isSecondFactorMissing(second)) tools.requireSecondFactor();
      // Only status 401 means that the server refuses the renewed token as well.
      else if (second.status === 401) await expire();
      throw responseToApiError(second);
    }

    if (body.errorCode === 'auth/argument-error') await expire();
    throw refusal;
  };
}
