/*
 * Holds the state of a second-factor challenge and sends off the user's answer, a code or a
 * passkey. Both verify and usePasskey go through run, which sets busy, lets answer obtain the
 * proof and then waits for onProven. An expired challenge is renewed once on the way if the caller
 * passed renew. Errors end in the handler that each of the two gives to run.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { isPasskeyCancelled, passkeysSupported, startPasskeyAuthentication } from '@/helpers/identity/passkey';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { availableMfaMethods, createMfaClient, isMfaChallengeOver, type MfaResult } from '@/services/auth/mfaChallenge';
import { hideErrorMessage, showMessage } from '@/services/dialogs';
import type { MfaChallenge } from '@/types/signIn';
import { useIsUnmounted } from '../useIsUnmounted';

const proofs = createMfaClient({ api, startPasskeyAuthentication });

interface Options {
  /**
   * If false, the warning about remaining recovery codes is left out too.
   */
  offersRecovery?: boolean;
  /** Requests a new challenge when this one has expired, so that the same answer can be sent again. */
  renew?: () => Promise<MfaChallenge>;
}

export function useMfaChallenge(
  challenge: MfaChallenge | null,
  onProven: (proof: MfaResult) => unknown,
  { offersRecovery = true, renew }: Options = {},
) {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  const [attempt, setAttempt] = useState(0);
  const [wantsRecovery, setWantsRecovery] = useState(false);
  const [isBusy, setBusy] = useState(false);
  const isUnmounted = useIsUnmounted();
  const mfaToken = challenge?.mfaToken;

  const answer = async (prove: (mfaToken: string) => Promise<MfaResult>) => {
    try {
      return await prove(mfaToken!);
    } catch (error) {
      // Only a challenge that is over is worth a second try; other errors go straight to the
      // handler.
      const next = renew && isMfaChallengeOver(error) ? await renew() : null;
      if (!next?.mfaToken) throw error;
      // The same answer goes out once more with the new token; a second failure isn't retried.
      return prove(next.mfaToken);
    }
  };

  const run = async (prove: (mfaToken: string) => Promise<MfaResult>, failed: (error: unknown) => void) => {
    setBusy(true);
    hideErrorMessage();
    try {
      const proof = await answer(prove);
      if (isUnmounted()) return;
      // Awaited, so busy lasts until the caller is done, and its rejection reaches failed.
      await onProven(proof);
      // A count of 0 still gives the warning, as only undefined skips it.
      const { remainingRecoveryCodes: count } = proof;
      // Shown last, because the sign-in message would replace this warning.
      if (count !== undefined && offersRecovery) showMessage(t('twoFactor.recoveryUsed', { count }), 'warning');
    } catch (error) {
      failed(error);
    }
    setBusy(false);
  };

  return {
    ways: availableMfaMethods(challenge ?? {}, { passkeysWork: passkeysSupported(), wantsRecovery, offersRecovery }),
    code,
    setCode,
    /** Number of refused codes. The field is cleared after each. */
    attempt,
    isBusy,
    askForRecovery: () => setWantsRecovery(true),

    // Leaves attempt and busy as they are.
    reset() {
      setCode('');
      setWantsRecovery(false);
    },

    verify() {
      if (!mfaToken || !code.trim() || isBusy) return;
      return run(
        token => proofs.proveCode(token, code),
        error => {
          setCode('');
          // The new number makes MfaChallengeForm mount a fresh field with the focus in it.
          setAttempt(attempt + 1);
          showMessage(asApiError(error).message || t('twoFactor.invalidCode'), 'error');
        },
      );
    },

    usePasskey() {
      if (!mfaToken) return;
      return run(proofs.provePasskey, error => {
        if (isPasskeyCancelled(error)) showMessage(t('twoFactor.passkeyCancelled'), 'info');
        else showMessage(asApiError(error).message || t('common.somethingWentWrong'), 'error');
      });
    },
  };
}

export type MfaChallengeState = ReturnType<typeof useMfaChallenge>;
