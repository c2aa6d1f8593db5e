import { SOCIAL_PROVIDERS } from '@/constants/account';
import { asApiError } from '@/helpers/net/apiTypes';

/** The protected operation did not run, and no error message is needed. */
export class StepUpCancelled extends Error {
  name = 'StepUpCancelled';
  cancelled = true;
  constructor() {
    super('step-up cancelled');
  }
}

export interface IdentityProofFields {
  currentPassword?: string;
}

/** Undefined without a proof, because the server asks for one only when it is needed. */
export const createIdentityProofBody = (stepUpToken: string | null, fields: IdentityProofFields) =>
  stepUpToken || fields.currentPassword ? { ...(stepUpToken && { stepUpToken }), ...fields } : undefined;

type ProtectedAction<T> = (stepUpToken: string | null, fields: IdentityProofFields) => Promise<T>;

interface Options {
  /** Rejects with `StepUpCancelled` if the user closes this dialog or the one for the password. */
  askSecondFactor: () => Promise<string>;
  /** `problem` says why the last password was refused. The dialog stays open until `closePassword`. */
  askPassword: (problem: string | null) => Promise<string>;
  closePassword: () => void;
  linkedProviderIds: () => string[];
  reauthenticate: (providerId: string) => Promise<unknown>;
  isReauthCancelled: (error: unknown) => boolean;
}

export type StepUpAuthentication = ReturnType<typeof createStepUpAuthentication>;

const refusedWith = (code: string) => (error: unknown) => asApiError(error).data === code;
export const isStepUpRequired = refusedWith('STEP_UP_REQUIRED');
export const isReauthRequired = refusedWith('REAUTH_REQUIRED');
const isWrongPassword = refusedWith('WRONG_PASSWORD');

/**
 * Runs an operation. If the server asks for a new proof of identity, it requests that proof from the user and runs the
 * operation once more.
 */
export function createStepUpAuthentication(options: Options) {
  const withPassword = async <T>(action: ProtectedAction<T>) => {
    let problem: string | null = null;
    for (;;) {
      const currentPassword = await options.askPassword(problem);
      try {
        const result = await action(null, { currentPassword });
        options.closePassword();
        return result;
      } catch (error) {
        if (!isWrongPassword(error)) {
          options.closePassword();
          throw error;
        }
        problem = asApiError(error).message || 'Error';
      }
    }
  };

  const withProvider = async <T>(action: ProtectedAction<T>, refusal: unknown) => {
    const linked = options.linkedProviderIds();
    const provider = Object.values(SOCIAL_PROVIDERS).find(({ id }) => linked.includes(id));
    if (!provider) throw refusal;
    try {
      await options.reauthenticate(provider.id);
    } catch (error) {
      throw options.isReauthCancelled(error) ? new StepUpCancelled() : error;
    }
    return action(null, {});
  };

  return async <T>(action: ProtectedAction<T>): Promise<T> => {
    try {
      return await action(null, {});
    } catch (refusal) {
      if (isStepUpRequired(refusal)) return action(await options.askSecondFactor(), {});
      if (!isReauthRequired(refusal)) throw refusal;
      return asApiError(refusal).hasPassword ? withPassword(action) : withProvider(action, refusal);
    }
  };
}
