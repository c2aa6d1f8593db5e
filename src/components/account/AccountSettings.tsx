import { useTranslation } from 'react-i18next';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { SignInScene } from '@/components/kit/SignInScene';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useAppSelector } from '@/redux/store';
import { AccountSettingsContent } from './AccountSettingsContent';
import { OwnPanel } from './OwnPanel';

export function AccountSettings() {
  const { action, email } = useRouteParams<{ action?: string; email?: string }>();
  const { t } = useTranslation();
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  if (isSignedOut) return <SignInScene text={t('profile.signInForSettings')} />;
  return (
    <OwnPanel panel="accountSettings" params={{ ...(action && { action }), ...(email && { email }) }}>
      <BodyContainer>
        <AccountSettingsContent action={action} deepLinkEmail={email} />
      </BodyContainer>
    </OwnPanel>
  );
}
