/*
 * Shows the account page on which a user adds a password sign-in for their email address or links
 * social providers. `useLinkProviders` supplies the state and the actions, while this view decides
 * which fields appear and which buttons are locked. The provider buttons are locked while any link
 * is in progress.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Form } from '@/components/kit/form/Form';
import { FormField } from '@/components/kit/form/FormField';
import { PasswordField } from '@/components/kit/form/PasswordField';
import { SubmitButton } from '@/components/kit/SubmitButton';
import { SOCIAL_PROVIDERS } from '@/constants/account';
import { AccountPageCard } from '../AccountPageCard';
import { AuthHeading } from '../AuthHeading';
import { ProviderButtons } from '../ProviderButtons';
import { useLinkProviders } from './useLinkProviders';

export function LinkProviders() {
  const { t } = useTranslation();
  const { form, social, email, hasPassword, isLinkingEmail, linkedAs, link, linkEmail, stepUpModal } =
    useLinkProviders();
  // The password fields appear only if the account has an address but no password sign-in yet.
  // With a password sign-in, the address remains as a read-only field and the submit button is
  // disabled. Without an address, only the button is left, and `linkEmail` asks `requireAddress`
  // whether it may go on.
  const wantsPassword = email !== '' && !hasPassword;
  return (
    <AccountPageCard needsAccount>
      <AuthHeading title={t('account.linkAccount')} />
      <Form onSubmit={linkEmail} style={styles.form}>
        {email !== '' && (
          <FormField key={email} kind="username" label={t('bindAccount.emailPlaceholder')} value={email} readOnly />
        )}
        {wantsPassword && (
          <>
            <PasswordField
              {...form.field('password')}
              label={t('bindAccount.passwordPlaceholder')}
              editable={!isLinkingEmail}
            />
            <PasswordField
              {...form.field('confirmation')}
              label={t('bindAccount.confirmPasswordPlaceholder')}
              editable={!isLinkingEmail}
            />
          </>
        )}
        <SubmitButton
          label={isLinkingEmail ? t('account.linking') : t('account.linkEmail')}
          busy={isLinkingEmail}
          disabled={hasPassword}
        />
      </Form>
      <ProviderButtons
        above={t('download.or')}
        label={provider => {
          const name = SOCIAL_PROVIDERS[provider].label;
          // Progress comes before the linked state, so the text doesn't change until the work has
          // ended. A linked provider then shows its name and address, and an unlinked one the
          // offer to link it.
          if (social.isLoading(provider)) return t('account.linking');
          return linkedAs(provider) ? `${name}: ${linkedAs(provider)?.email}` : t('account.linkWith', { name });
        }}
        onPress={link}
        isLoading={social.isLoading}
        isDisabled={provider => isLinkingEmail || social.anyLoading || Boolean(linkedAs(provider))}
      />
      {stepUpModal}
    </AccountPageCard>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
});
