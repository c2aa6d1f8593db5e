/*
 * Opens a provider's window in the browser and, depending on `use`, signs in, links the provider
 * to the current user or confirms that user's identity. The last two throw when nobody is signed
 * in.
 */
import {
  browserPopupRedirectResolver as inWindow,
  linkWithPopup,
  OAuthProvider,
  reauthenticateWithPopup,
  signInWithPopup,
} from 'firebase/auth';
import { service as auth } from '@/config/identityService';
import { SOCIAL_PROVIDERS, type SocialProvider } from '@/constants/account';
import type { ProviderDialogPurpose } from './providerUse';

const SCOPES = {
  google: ['email', 'profile'],
  apple: ['email', 'name'],
  facebook: ['email', 'public_profile'],
};

export async function openSignInProvider(name: SocialProvider, use: ProviderDialogPurpose) {
  const provider = new OAuthProvider(SOCIAL_PROVIDERS[name].id);
  for (const scope of SCOPES[name]) provider.addScope(scope);
  // Makes Google offer the choice of account even if one is already signed in.
  provider.setCustomParameters({ prompt: 'select_account' });

  // Don't `await` anything before this call: browsers open windows only directly after a click.
  if (use === 'signIn') return (await signInWithPopup(auth, provider, inWindow)).user;
  const user = auth.currentUser;
  if (!user) throw new Error('Not signed in');
  await (use === 'link' ? linkWithPopup : reauthenticateWithPopup)(user, provider, inWindow);
  // Refreshes the same user object from the server before it is returned.
  if (use === 'link') await user.reload();
  return user;
}
