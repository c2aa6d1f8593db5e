import { useTranslation } from 'react-i18next';
import { PillButton } from '@/components/kit/PillButton';
import { AuthNotice } from '../AuthNotice';
import { TextLink } from '../TextLink';
import type { TwoFactorControl } from './useTwoFactor';

/** A new passkey is used once before anybody relies on it. */
export function ConfirmPasskeyView({ state: { isBusy }, confirmPasskey, abandonPasskey }: TwoFactorControl) {
  const { t } = useTranslation();
  return (
    <>
      <AuthNotice
        icon="finger-print"
        title={t('twoFactor.passkeyVerifyTitle')}
        text={t('twoFactor.passkeyVerifyBody')}
      />
      <PillButton label={t('twoFactor.passkeyVerifyButton')} busy={isBusy} onPress={confirmPasskey} />
      <TextLink label={t('common.cancel', 'Cancel')} disabled={isBusy} onPress={abandonPasskey} />
    </>
  );
}
