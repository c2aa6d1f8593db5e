/*
 * Shows the account settings route. Once sign-in has settled without a user it gives a sign-in
 * prompt; until then, and with a user, it wraps the settings content in the panel page. The
 * route's `action` and `email` go to the content and into the wrapper's params, so they survive a
 * redirect to the profile.
 */
import { useTranslation } from 'react-i18next';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useAppSelector } from '@/redux/store';
import { AccountSettingsContent } from './AccountSettingsContent';
import { ProfilePanelPage } from './ProfilePanelPage';

export function AccountSettings() {
  const { action, email } = useRouteParams<{ action?: string; email?: string }>();
  const { t } = useTranslation();
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  if (isSignedOut) return <SignInPrompt text={t('profile.signInForSettings')} />;
  // Absent params are left out of the object, because `URLSearchParams` would write an undefined
  // value as the text "undefined".
  return (
    <ProfilePanelPage panel="accountSettings" params={{ ...(action && { action }), ...(email && { email }) }}>
      <BodyContainer>
        <AccountSettingsContent action={action} deepLinkEmail={email} />
      </BodyContainer>
    </ProfilePanelPage>
  );
}
