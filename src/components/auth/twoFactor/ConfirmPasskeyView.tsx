/*
 * Asks the user to confirm a newly created passkey or give it up. Both actions come from the
 * two-factor setup controls, and this view keeps no state of its own. While isBusy is true the
 * cancel link is disabled, so the passkey cannot be abandoned from here during a confirmation.
 */
import { useTranslation } from 'react-i18next';
import { DialogNotice } from '@/components/kit/modal/DialogNotice';
import { PillButton } from '@/components/kit/PillButton';
import { TextLink } from '@/components/kit/TextLink';
import type { TwoFactorSetupControls } from './useTwoFactorSetup';

/** The user has to sign in once with a new passkey before it is activated. */
export function ConfirmPasskeyView({ state: { isBusy }, confirmPasskey, abandonPasskey }: TwoFactorSetupControls) {
  const { t } = useTranslation();
  return (
    <>
      <DialogNotice
        icon="finger-print"
        title={t('twoFactor.passkeyVerifyTitle')}
        text={t('twoFactor.passkeyVerifyBody')}
      />
      <PillButton label={t('twoFactor.passkeyVerifyButton')} busy={isBusy} onPress={confirmPasskey} />
      <TextLink label={t('common.cancel', 'Cancel')} disabled={isBusy} onPress={abandonPasskey} />
    </>
  );
}
