/*
 * Confirms a user's identity again through a provider given by its ID, which is first mapped back
 * to its key.
 */
import { SOCIAL_PROVIDERS, type SocialProvider } from '@/constants/account';
import { openSignInProvider } from './openProvider';

export { isProviderDialogCancelled as isReauthCancelled } from './providerErrors';

export async function reauthenticateWithProvider(providerId: string) {
  const names = Object.keys(SOCIAL_PROVIDERS) as SocialProvider[];
  const name = names.find(key => SOCIAL_PROVIDERS[key].id === providerId);
  // Unknown IDs are refused before a dialog opens.
  if (!name) throw new Error(`Unsupported provider: ${providerId}`);
  return openSignInProvider(name, 'reauthenticate');
}
