import type { Gate, Gates } from './gates';
import { canceled, isSuccess, type PreparedRequest, type Reply } from './transport';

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

/** No answer came, so nothing was refused: neither the user nor the token is to blame. */
const isUnanswered = (error: unknown) =>
  ['ERR_NETWORK', 'auth/network-request-failed'].includes((error as { code?: string }).code ?? '');

/**
 * What a refused request leads to. Resolves with the body of a successful replay, or rejects with the first answer's
 * body; every code that is not named here is the caller's business.
 */
export const answerRefusal =
  (tools: ProtocolTools) =>
  async ({ request, reply, user }: RefusedRequest): Promise<unknown> => {
    const body = (reply.body ?? {}) as ErrorBody;
    const refusal = reply.body ?? { status: reply.status };

    const replay = async (headers: Headers) => {
      const second = await tools.send({ ...request, headers: { ...request.headers, ...headers } });
      if (!isSuccess(second)) throw refusal;
      return second.body;
    };

    const replayAfter = async (gate: Gate | null, freshHeaders: () => Promise<Headers>) => {
      if (!gate) throw refusal;
      try {
        await gate();
        return await replay(await freshHeaders());
      } catch {
        throw request.signal?.aborted ? canceled() : refusal;
      }
    };

    // A late answer to one user's request must not end the sign-in of the next.
    const endSignIn = async () => {
      const current = tools.currentUser();
      if (!user || !current || current.uid === user.uid) await tools.endSignIn();
    };

    switch (body.data) {
      case 'UK_AGE_VERIFICATION_REQUIRED':
        return replayAfter(tools.gates.age, async (): Promise<Headers> => {
          const token = await tools.currentUser()?.getIdToken();
          return token ? { Authorization: token } : {};
        });
      case 'TURNSTILE_CHALLENGE_REQUIRED':
        return replayAfter(tools.gates.human, async () => ({}));
      case 'ACCOUNT_BANNED':
        await endSignIn();
        tools.showMessage(String(body.message ?? ''));
        throw refusal;
    }

    if (reply.status === 401 && body.data === 'MFA_REQUIRED') {
      tools.requireSecondFactor();
      throw refusal;
    }

    const refused = user ?? tools.currentUser();
    if (reply.status === 401 && refused) {
      try {
        return await replay({ Authorization: await refused.getIdToken(true) });
      } catch (error) {
        if (request.signal?.aborted) throw canceled();
        if (!isUnanswered(error)) await endSignIn();
        throw refusal;
      }
    }

    if (body.errorCode === 'auth/argument-error') await endSignIn();
    throw refusal;
  };
