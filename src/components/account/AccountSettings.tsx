import { useLocalSearchParams } from 'expo-router';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { AccountSettingsContent } from './AccountSettingsContent';

/** The account settings on a page of their own. */
export function AccountSettings() {
  const { action, email } = useLocalSearchParams<{ action?: string; email?: string }>();
  return (
    <BodyContainer>
      <AccountSettingsContent action={action} deepLinkEmail={email} />
    </BodyContainer>
  );
}
