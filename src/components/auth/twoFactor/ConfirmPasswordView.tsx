/*
 * Asks for the password as a step of the two-factor setup. PasswordOrCodeForm holds the typed text
 * and passes it to submitPassword, so the password does not live in this view. The isBusy flag
 * from the setup state locks the form and the back link together, which keeps the user on this
 * step during a request.
 */
import { useTranslation } from 'react-i18next';
import { PasswordField } from '@/components/kit/form/PasswordField';
import { DialogNotice } from '@/components/kit/modal/DialogNotice';
import { TextLink } from '@/components/kit/TextLink';
import { PasswordOrCodeForm } from './PasswordOrCodeForm';
import type { TwoFactorSetupControls } from './useTwoFactorSetup';

export function ConfirmPasswordView({ state: { isBusy }, submitPassword, back }: TwoFactorSetupControls) {
  const { t } = useTranslation();
  return (
    <>
      <DialogNotice
        icon="lock-closed-outline"
        title={t('twoFactor.confirmPassword')}
        text={t('twoFactor.confirmPasswordHint')}
      />
      <PasswordOrCodeForm
        Field={PasswordField}
        kind="password"
        label={t('authModal.login.placeholderPassword')}
        accessibilityLabel={t('twoFactor.confirmPassword')}
        submitLabel={t('common.confirm', 'Confirm')}
        busy={isBusy}
        onSubmit={submitPassword}
      />
      <TextLink label={t('twoFactor.back')} disabled={isBusy} onPress={back} />
    </>
  );
}
