/*
 * Gets proof of identity from the phone SDKs of Google, Apple and Facebook in one common shape.
 * The factory returns a function per provider, and one whose optional SDK was not passed in throws
 * when called. Cancelled Google and Facebook dialogs and their missing tokens become errors with
 * codes, so that callers can tell them apart.
 */
import type { SocialProvider } from '@/constants/account';
import { createProviderDialogCancelledError, createSignInProviderError } from './providerErrors';
import type { ProviderDialogPurpose } from './providerUse';

/**
 * The token may come at the top level or inside `data`; `askGoogle` accepts both.
 */
interface GoogleAnswer {
  type?: string;
  idToken?: string | null;
  data?: { idToken?: string | null } | null;
}

export interface SignInProviderSdks {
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

/**
 * Google fills the two tokens, Apple the ID token and nonce, Facebook the access token and email
 * address.
 */
interface ProviderSignInResult {
  idToken?: string;
  accessToken?: string;
  rawNonce?: string;
  email?: string;
}

type Prove = (use: ProviderDialogPurpose) => Promise<ProviderSignInResult>;

export function createProviderCredentials(
  { google, apple, facebook }: SignInProviderSdks,
  t: (key: string) => string,
): Record<SocialProvider, Prove> {
  const askGoogle = async () => {
    const answer = await google.signIn();
    if (answer.type === 'cancelled') throw createProviderDialogCancelledError();
    // The ID token alone is enough, so a failure to fetch the access token doesn't end the
    // sign-in.
    const tokens = await google.getTokens().catch(() => null);
    return {
      idToken: answer.idToken ?? answer.data?.idToken ?? undefined,
      accessToken: tokens?.accessToken ?? undefined,
    };
  };

  return {
    async google(use) {
      // Without signing out first, Google reuses the last account and doesn't let the user choose.
      if (use === 'signIn') await google.signOut();
      await google.hasPlayServices({ showPlayServicesUpdateDialog: true });
      let proof = await askGoogle();
      if (isEmpty(proof)) {
        // An answer without tokens gets one more try from a signed-out state. After a second empty
        // answer the error below is thrown.
        await google.signOut();
        proof = await askGoogle();
      }
      if (isEmpty(proof)) throw createSignInProviderError('auth/missing-id-token', t('bindAccount.googleTokenMissing'));
      return proof;
    },

    async apple() {
      if (!apple) throw unsupported(t('account.appleSignInNotSupported'));
      // Firebase compares the raw nonce with the hash inside the ID token, so the two must stay
      // together.
      const { id_token: idToken, nonce: rawNonce } = await apple.signIn();
      return { idToken, rawNonce };
    },

    async facebook(use) {
      if (!facebook) throw unsupported(t('account.facebookSignInNotSupported'));
      // Logging out may fail, for example when nobody is logged in, and must not stop the sign-in.
      if (use === 'signIn') await facebook.logOut().catch(() => {});
      if ((await facebook.logIn(['public_profile', 'email'])).isCancelled) throw createProviderDialogCancelledError();
      const accessToken = await facebook.getAccessToken();
      if (!accessToken) throw createSignInProviderError('auth/missing-access-token', t('auth.facebookUnfinished'));
      const email = await facebook.getEmail(accessToken);
      // A token without an email address is refused. Only linking uses the `Failed` text; signing
      // in and reauthenticating use `Error`.
      if (!email) {
        throw createSignInProviderError(
          'auth/missing-email',
          t(`auth.facebookEmail${use === 'link' ? 'Failed' : 'Error'}`),
        );
      }
      return { accessToken, email };
    },
  };
}

/**
 * Either token is enough, and an empty string counts as missing.
 */
const isEmpty = ({ idToken, accessToken }: ProviderSignInResult) => !idToken && !accessToken;

const unsupported = (message: string) =>
  createSignInProviderError('auth/operation-not-supported-in-this-environment', message);
