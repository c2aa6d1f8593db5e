/*
 * Lays out the page on which a user enters the reset code and a new password. The layout context
 * decides between two shapes: a brand panel beside the form without a header, or the form alone
 * below the navigation header. The form's values, busy flag and actions come from
 * useResetPassword, so the components here deal with presentation alone.
 */
import ground from '@assets/AppBackground.png';
import { Stack } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Form } from '@/components/kit/form/Form';
import { FormField } from '@/components/kit/form/FormField';
import { PasswordField } from '@/components/kit/form/PasswordField';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { Picture } from '@/components/kit/Picture';
import { SubmitButton } from '@/components/kit/SubmitButton';
import { TextLink } from '@/components/kit/TextLink';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { SITE_NAME } from '@/config/platform';
import { AUTHENTICATION_LOGO } from '@/constants/logo';
import { AccountPageCard } from './AccountPageCard';
import { AuthHeading } from './AuthHeading';
import { useResetPassword } from './useResetPassword';

export function ResetPassword() {
  // One flag drives the header, the brand panel and the form's heading, and they must change
  // together: the logo stands either in the panel or in the heading.
  const { isDesktopLayout } = useLayoutContext();
  return (
    <>
      <Stack.Screen options={{ headerShown: !isDesktopLayout }} />
      <View style={styles.page}>
        {isDesktopLayout && <BrandPanel />}
        <View style={styles.panel}>
          <AccountPageCard>
            <ResetForm isWide={isDesktopLayout} />
          </AccountPageCard>
        </View>
      </View>
    </>
  );
}

/**
 * The background picture comes first and fills the panel, so the logo and the slogan, which follow
 * it, are drawn on top. Its opacity is set on the picture itself and does not fade them.
 */
function BrandPanel() {
  const { t } = useTranslation();
  return (
    <View style={[styles.panel, styles.brand]}>
      <Picture source={ground} contentFit="cover" style={[StyleSheet.absoluteFill, styles.ground]} />
      <Picture source={AUTHENTICATION_LOGO} alt={SITE_NAME} contentFit="contain" style={styles.logo} />
      <LinearGradientText text={t('common.slogan')} fontSize={24} fontFamily="Poppins-Bold" style={styles.slogan} />
    </View>
  );
}

/**
 * When isWide is set, the heading grows from 22 to 28 and leaves out its logo, because BrandPanel
 * already shows one. If the email is already filled in, the code field asks for the focus; with an
 * empty email no field here does. The autoComplete value 'username' on the email lets a password
 * manager link the new password to the account, and 'one-time-code' lets the system offer a
 * received code. Capitalisation is off for the code, so the keyboard does not alter its letters.
 */
function ResetForm({ isWide }: { isWide: boolean }) {
  const { t } = useTranslation();
  const { form, isBusy, submit, signIn } = useResetPassword();
  // All four fields are locked during the request, so what the user sees stays what was submitted.
  const editable = !isBusy;
  return (
    <>
      <AuthHeading
        title={t('resetPassword.title')}
        subtitle={t('resetPassword.subtitle')}
        fontSize={isWide ? 28 : 22}
        hideLogo={isWide}
      />
      <Form onSubmit={submit} style={styles.form}>
        <FormField
          {...form.field('email')}
          kind="email"
          autoComplete="username"
          label={t('resetPassword.emailPlaceholder')}
          editable={editable}
        />
        <FormField
          {...form.field('code')}
          autoCapitalize="none"
          autoComplete="one-time-code"
          label={t('resetPassword.codePlaceholder')}
          editable={editable}
          autoFocus={form.values.email !== ''}
        />
        <PasswordField {...form.field('password')} label={t('resetPassword.passwordPlaceholder')} editable={editable} />
        <PasswordField
          {...form.field('confirmation')}
          label={t('resetPassword.confirmPasswordPlaceholder')}
          editable={editable}
        />
        <SubmitButton label={t('resetPassword.submitButton')} busy={isBusy} />
      </Form>
      <TextLink
        question={t('forgotPasswordModal.rememberPassword', 'Remember your password?')}
        label={t('forgotPasswordModal.signInWithEmail', 'Sign in with email')}
        onPress={signIn}
      />
    </>
  );
}

/**
 * Both halves use `panel` with flex 1: two of them share the row equally, and a single one takes
 * the full width.
 */
const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row' },
  panel: { flex: 1 },
  form: { gap: 12 },
  brand: { alignItems: 'center', justifyContent: 'center', padding: 48, overflow: 'hidden' },
  ground: { opacity: 0.35 },
  logo: { width: 270, height: 162 },
  slogan: { marginTop: 24, textAlign: 'center' },
});
