import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { linkWithCredential, OAuthProvider, reauthenticateWithCredential, signInWithCredential } from 'firebase/auth';
import envConfig from '@/config/env';
import i18n from '@/config/i18n';
import { service as auth } from '@/config/identityService';
import { SOCIAL_PROVIDERS, type SocialProvider } from '@/constants/account';
import { createCredentials } from './providerCredentials';
import type { ProviderUse } from './providerUse';

GoogleSignin.configure({ webClientId: envConfig.googleClientIds.web, iosClientId: envConfig.googleClientIds.ios });

/** An edition that offers Apple or Facebook adds their services here; this one offers Google alone. */
const credentials = createCredentials({ google: GoogleSignin }, i18n.t);

/** Lets somebody choose their account in a provider's own dialog; answers who is signed in then. */
export async function openProvider(name: SocialProvider, use: ProviderUse) {
  const { email, ...proof } = await credentials[name](use);
  const credential = new OAuthProvider(SOCIAL_PROVIDERS[name].id).credential(proof);
  if (use === 'signIn') return (await signInWithCredential(auth, credential)).user;
  const user = auth.currentUser;
  if (!user) throw new Error('Not signed in');
  await (use === 'link' ? linkWithCredential : reauthenticateWithCredential)(user, credential).catch(error => {
    // The identity service may leave out whose account it is.
    throw Object.assign(error, { customData: { email, ...error.customData } });
  });
  if (use === 'link') await user.reload();
  return user;
}
