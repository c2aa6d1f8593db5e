/*
 * Offers the sign-in providers and, below a divider, an email button that switches the dialog to
 * the login view. Label keys are built from the provider's name, as in authModal.social.google, so
 * each provider needs its own text there.
 */
import { useTranslation } from 'react-i18next';
import { EmailButton } from './EmailButton';
import { ProviderButtons } from './ProviderButtons';
import type { AuthDialogState } from './useAuthDialog';

export function SignInMethodPicker({ social, isBlocked, setMode }: AuthDialogState) {
  const { t } = useTranslation();
  return (
    <>
      <ProviderButtons
        label={provider => t(`authModal.social.${provider}`)}
        onPress={social.signInWith}
        isLoading={social.isLoading}
        isDisabled={() => isBlocked}
        below={t('authModal.orSignInWith')}
      />
      <EmailButton label={t('a11y.signInEmail')} onPress={() => setMode('login')} />
    </>
  );
}
