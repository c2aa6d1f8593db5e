/*
 * Asks for the password again during the two-factor steps and hands it to submitPassword through
 * AttemptForm. The view has no state: isBusy and both actions arrive with the control object.
 * While isBusy is true the back link is disabled, so the step cannot be left from here during a
 * request.
 */
import { useTranslation } from 'react-i18next';
import { AuthNotice } from '../AuthNotice';
import { PasswordField } from '../PasswordField';
import { TextLink } from '../TextLink';
import { AttemptForm } from './AttemptForm';
import type { TwoFactorControl } from './useTwoFactor';

/** The server wants to know again who somebody is. */
export function PasswordView({ state: { isBusy }, submitPassword, back }: TwoFactorControl) {
  const { t } = useTranslation();
  return (
    <>
      <AuthNotice
        icon="lock-closed-outline"
        title={t('twoFactor.confirmPassword')}
        text={t('twoFactor.confirmPasswordHint')}
      />
      <AttemptForm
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
