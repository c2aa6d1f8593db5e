/*
 * Asks for an existing second factor before a protected change goes on. The challenge comes from
 * the setup state, the shared challenge form collects the answer, and the resulting step-up token
 * goes to `proven`.
 */
import { useTranslation } from 'react-i18next';
import { DialogNotice } from '@/components/kit/modal/DialogNotice';
import { MfaChallengeForm } from '@/components/kit/stepUp/MfaChallengeForm';
import { useMfaChallenge } from '@/components/kit/stepUp/useMfaChallenge';
import { TextLink } from '@/components/kit/TextLink';
import type { TwoFactorSetupControls } from './useTwoFactorSetup';

export function VerifySecondFactorView({ state: { view, isBusy }, proven, back }: TwoFactorSetupControls) {
  const { t } = useTranslation();
  // Only the `verify` step carries a challenge, so the name check narrows the type and any other
  // step yields null.
  const challenge = view.name === 'verify' ? view.challenge : null;
  // Recovery codes are not offered as an answer here.
  const answer = useMfaChallenge(challenge, ({ stepUpToken }) => proven(stepUpToken!), { offersRecovery: false });
  return (
    <>
      <DialogNotice
        icon="shield-checkmark-outline"
        title={t('twoFactor.stepUpTitle')}
        text={t('twoFactor.enterCode')}
      />
      <MfaChallengeForm answer={answer} disabled={isBusy} />
      <TextLink label={t('twoFactor.back')} disabled={isBusy || answer.isBusy} onPress={back} />
    </>
  );
}
