import { useLocalSearchParams } from 'expo-router';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { AccountSettingsContent } from './AccountSettingsContent';
import { OwnPanel } from './OwnPanel';

/** The account settings on a page of their own. */
export function AccountSettings() {
  const { action, email } = useLocalSearchParams<{ action?: string; email?: string }>();
  return (
    <OwnPanel panel="accountSettings" params={{ ...(action && { action }), ...(email && { email }) }}>
      <BodyContainer>
        <AccountSettingsContent action={action} deepLinkEmail={email} />
      </BodyContainer>
    </OwnPanel>
  );
}
