/*
 * Runs an age check for a dialog: it begins a verification, opens the page on which the user
 * completes it, and then asks for the result. `busy` holds the chosen method while the check
 * starts, and 'poll' while the answer is awaited. A pass ends the required check with true;
 * otherwise the user can check again, or follow the page's URL if the popup was blocked.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useIsUnmounted } from '@/components/kit/useIsUnmounted';
import { openExternalPage } from '@/helpers/device/window/externalPage';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { type AgeVerificationMethod, createAgeVerification } from '@/services/auth/ageVerification';
import { requiredAgeCheck } from '@/services/auth/requiredChecks';

const verification = createAgeVerification(api);

export function useAgeVerification() {
  const { t } = useTranslation();
  const isUnmounted = useIsUnmounted();
  const [busy, setBusy] = useState<AgeVerificationMethod | 'poll' | null>(null);
  const [page, setPage] = useState<string | null>(null);
  const [isBlocked, setBlocked] = useState(false);
  const [problem, setProblem] = useState<string | null>(null);

  /** The result of a check that the user has closed is ignored. */
  const pass = () => isUnmounted() || requiredAgeCheck.end(true);

  // `ifNot` is the text to show if the user isn't verified. A check by hand gives a reason, while
  // the polling that follows an opened page ends without one.
  const poll = async (ifNot: string | null) => {
    setBusy('poll');
    setProblem(null);
    if (await verification.isVerified()) return pass();
    setBusy(null);
    setProblem(ifNot);
  };

  return {
    busy,
    problem,
    mayCheckAgain: page !== null && !isBlocked,
    /** The page's URL if the browser has blocked the popup, otherwise null. */
    blockedPage: isBlocked ? page : null,
    checkAgain: () => poll(t('ageGate.notVerifiedYet')),

    followPage() {
      setBlocked(false);
      return poll(null);
    },

    async start(method: AgeVerificationMethod) {
      setBusy(method);
      setProblem(null);
      setBlocked(false);
      try {
        const { isVerified, page } = await verification.begin(method);
        if (isVerified) return pass();
        if (!page) throw new Error(t('ageGate.startFailed'));
        // If the user closed the dialog while the verification began, no page should open any
        // more.
        if (isUnmounted()) return;
        setPage(page);
        // `await` keeps a rejected poll inside this `try`, so that its error is shown as a
        // problem.
        if (await openExternalPage(page)) return await poll(null);
        setBlocked(true);
      } catch (error) {
        setProblem(asApiError(error).message || t('ageGate.startFailed'));
      }
      setBusy(null);
    },
  };
}
