import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { linkWithCredential, OAuthProvider, reauthenticateWithCredential, signInWithCredential } from 'firebase/auth';
import envConfig from '@/config/env';
import i18n from '@/config/i18n';
import { service as auth } from '@/config/identityService';
import { SOCIAL_PROVIDERS, type SocialProvider } from '@/constants/account';
import { createProviderCredentials } from './providerCredentials';
import type { ProviderDialogPurpose } from './providerUse';

GoogleSignin.configure({ webClientId: envConfig.googleClientIds.web, iosClientId: envConfig.googleClientIds.ios });

/** Sign-in services of this build: only Google. Builds with Apple or Facebook sign-in add theirs here. */
const credentials = createProviderCredentials({ google: GoogleSignin }, i18n.t);

export async function openSignInProvider(name: SocialProvider, use: ProviderDialogPurpose) {
  const { email, ...proof } = await credentials[name](use);
  const credential = new OAuthProvider(SOCIAL_PROVIDERS[name].id).credential(proof);
  if (use === 'signIn') return (await signInWithCredential(auth, credential)).user;
  const user = auth.currentUser;
  if (!user) throw new Error('Not signed in');
  await (use === 'link' ? linkWithCredential : reauthenticateWithCredential)(user, credential).catch(error => {
    // The identity service may leave out the e-mail address of the account, so it is added to the error.
    throw Object.assign(error, { customData: { email, ...error.customData } });
  });
  if (use === 'link') await user.reload();
  return user;
}
