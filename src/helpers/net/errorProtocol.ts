import { i18n } from '@/config/i18n';
import type { Gate, Gates } from './gates';
import { canceledError, connectionError, isSuccess, type PreparedRequest, type Reply, refusalOf } from './transport';

/** A user of the identity service, as far as requests need one. */
export interface IdentityUser {
  uid: string;
  getIdToken(forceRefresh?: boolean): Promise<string>;
}

export interface RefusedRequest {
  request: PreparedRequest;
  reply: Reply;
  /** Whose token the request carried. */
  user: IdentityUser | null;
}

export interface ProtocolTools {
  gates: Gates;
  /** Sends a request as it is: a replay meets no hooks and no second protocol. */
  send(request: PreparedRequest): Promise<Reply>;
  currentUser(): IdentityUser | null;
  /** Forgets the device session and signs out of the identity service. */
  endSignIn(): Promise<void>;
  requireSecondFactor(): void;
  showMessage(text: string): void;
}

type Headers = Record<string, string>;
type ErrorBody = { data?: unknown; message?: unknown; errorCode?: unknown };

/** Why the identity service renews a token no more. Any other failure is its own, and passes. */
const ENDED = [
  'auth/user-token-expired',
  'auth/user-disabled',
  'auth/user-not-found',
  'auth/invalid-user-token',
  'auth/invalid-refresh-token',
];
export const hasEnded = (error: unknown) => ENDED.includes((error as { code?: string } | null)?.code ?? '');

const isSecondFactorMissing = ({ status, body }: Reply) =>
  status === 401 && (body as ErrorBody | undefined)?.data === 'MFA_REQUIRED';

const answersYes = (gate: Gate | null | undefined, address: string) =>
  gate?.(address).then(
    () => true,
    () => false,
  );

/**
 * What a refused request leads to. Resolves with the body of a successful replay, or rejects with what was refused;
 * every code that is not named here is the caller's business.
 */
export function answerRefusal(tools: ProtocolTools) {
  /** Whoever has been told why they are signed out; `null` is a visitor. Many requests meet the reason at once. */
  const informed = new Set<IdentityUser | null>();

  return async ({ request, reply, user }: RefusedRequest): Promise<unknown> => {
    const body = (reply.body ?? {}) as ErrorBody;
    const refusal = refusalOf(reply);

    const replay = async (headers: Headers) => {
      const second = await tools.send({ ...request, headers: { ...request.headers, ...headers } });
      if (!isSuccess(second)) throw refusal;
      return second.body;
    };

    const replayAfter = async (gate: Gate | null, freshHeaders: () => Promise<Headers>) => {
      if (!gate) throw refusal;
      try {
        await gate(request.url);
        return await replay(await freshHeaders());
      } catch {
        throw request.signal?.aborted ? canceledError() : refusal;
      }
    };

    // A late answer to one user's request must not end the sign-in of the next.
    const endSignIn = async (reason?: string) => {
      const whose = user ?? tools.currentUser();
      const isNews = !informed.has(whose);
      informed.add(whose);
      // Requests that were on their way meet the reason again, by now as a visitor's.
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
        // What is only read has nobody who waits to be asked.
        const isBack = request.method !== 'GET' && (await answersYes(tools.gates.branch, request.url));
        if (!isBack) throw refusal;
        // Its caller may have lost patience while the question stood there, but the player has just said yes.
        const { signal } = request;
        const second = await tools.send({ ...request, signal: signal?.aborted ? undefined : signal });
        if (isSuccess(second)) return second.body;
        throw refusalOf(second);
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
        if (request.signal?.aborted) throw canceledError();
        if (!hasEnded(error)) throw connectionError(error);
        await expire();
        throw refusal;
      });
      const second = await tools.send({ ...request, headers: { ...request.headers, Authorization: token } });
      if (isSuccess(second)) return second.body;
      if (isSecondFactorMissing(second)) tools.requireSecondFactor();
      // Whatever else the server says now, it says to somebody whom it knows.
      else if (second.status === 401) await expire();
      throw refusalOf(second);
    }

    if (body.errorCode === 'auth/argument-error') await expire();
    throw refusal;
  };
}
