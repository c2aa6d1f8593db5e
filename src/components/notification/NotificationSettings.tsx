/*
 * Decides what the notification settings route shows: a sign-in prompt, an empty page, a redirect
 * or the settings themselves.
 */
import { type Href, Redirect } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useAppSelector } from '@/redux/store';

import { NotificationSettingsContent } from './NotificationSettingsContent';

export function NotificationSettings() {
  const { t } = useTranslation();
  const { isDesktopLayout } = useLayoutContext();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const isNobody = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  if (isNobody) return <SignInPrompt text={t('profile.signInForSettings')} />;
  // Sign-in hasn't settled yet, so neither the prompt nor the settings would be right.
  if (!userId) return <BodyContainer />;
  // The desktop layout goes to the profile page instead, with a query parameter that asks for
  // these settings.
  if (isDesktopLayout) return <Redirect href={'/profile?openNotificationSettings=1' as Href} />;
  return (
    <BodyContainer>
      <ScrollView>
        <NotificationSettingsContent />
      </ScrollView>
    </BodyContainer>
  );
}
