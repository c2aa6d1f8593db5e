import type { SocialProvider } from '@/constants/account';
import { dismissed, providerError } from './providerErrors';
import type { ProviderUse } from './providerUse';

interface GoogleAnswer {
  type?: string;
  idToken?: string | null;
  data?: { idToken?: string | null } | null;
}

/** The sign-in services of a phone, as far as they are used here. */
export interface ProviderServices {
  google: {
    hasPlayServices: (options: { showPlayServicesUpdateDialog: boolean }) => Promise<unknown>;
    signIn: () => Promise<GoogleAnswer>;
    getTokens: () => Promise<{ accessToken?: string | null }>;
    signOut: () => Promise<unknown>;
  };
  apple?: { signIn: () => Promise<{ id_token?: string; nonce?: string }> };
  facebook?: {
    logOut: () => Promise<unknown>;
    logIn: (permissions: string[]) => Promise<{ isCancelled?: boolean }>;
    getAccessToken: () => Promise<string | null | undefined>;
    getEmail: (accessToken: string) => Promise<string | null | undefined>;
  };
}

/** What a provider gives to show who somebody is. */
interface Proof {
  idToken?: string;
  accessToken?: string;
  rawNonce?: string;
  /** Of the social account. */
  email?: string;
}

type Prove = (use: ProviderUse) => Promise<Proof>;

/** Each provider's way to a proof that the identity service accepts. */
export function createCredentials(
  { google, apple, facebook }: ProviderServices,
  t: (key: string) => string,
): Record<SocialProvider, Prove> {
  const askGoogle = async () => {
    const answer = await google.signIn();
    if (answer.type === 'cancelled') throw dismissed();
    const tokens = await google.getTokens().catch(() => null);
    return {
      idToken: answer.idToken ?? answer.data?.idToken ?? undefined,
      accessToken: tokens?.accessToken ?? undefined,
    };
  };

  return {
    async google(use) {
      // Otherwise the account of last time is taken without a question.
      if (use === 'signIn') await google.signOut();
      await google.hasPlayServices({ showPlayServicesUpdateDialog: true });
      let proof = await askGoogle();
      if (isEmpty(proof)) {
        await google.signOut();
        proof = await askGoogle();
      }
      if (isEmpty(proof)) throw providerError('auth/missing-id-token', t('bindAccount.googleTokenMissing'));
      return proof;
    },

    async apple() {
      if (!apple) throw unsupported(t('account.appleSignInNotSupported'));
      const { id_token: idToken, nonce: rawNonce } = await apple.signIn();
      return { idToken, rawNonce };
    },

    async facebook(use) {
      if (!facebook) throw unsupported(t('account.facebookSignInNotSupported'));
      if (use === 'signIn') await facebook.logOut().catch(() => {});
      if ((await facebook.logIn(['public_profile', 'email'])).isCancelled) throw dismissed();
      const accessToken = await facebook.getAccessToken();
      if (!accessToken) throw providerError('auth/missing-access-token', t('auth.facebookUnfinished'));
      const email = await facebook.getEmail(accessToken);
      if (!email) {
        throw providerError('auth/missing-email', t(`auth.facebookEmail${use === 'link' ? 'Failed' : 'Error'}`));
      }
      return { accessToken, email };
    },
  };
}

const isEmpty = ({ idToken, accessToken }: Proof) => !idToken && !accessToken;

const unsupported = (message: string) => providerError('auth/operation-not-supported-in-this-environment', message);
