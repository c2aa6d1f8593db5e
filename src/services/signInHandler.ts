import { i18n } from '@/config/i18n';
import { TERMS_VERSION } from '@/constants/account';
import type { CrashReporter } from '@/helpers/device/crashes/crashReporter';
import { type Clock, systemClock } from '@/helpers/flow/clock';
import { type ApiClient, asApiError } from '@/helpers/net/apiTypes';
import { isRefusedByServer } from '@/helpers/net/networkError';
import { createConnectionError } from '@/helpers/net/transport';
import { markSessionEndedRemotely, setCurrentUser, setProfileLoadError } from '@/redux/authSlice';
import { setNSFW } from '@/redux/settingSlice';
import type { AppDispatch, RootState } from '@/redux/store';
import type { UserProfile } from '@/types/user';

interface IdentityUser {
  uid: string;
}

interface Options {
  api: Pick<ApiClient, 'get' | 'post'>;
  store: { dispatch: AppDispatch; getState: () => RootState };
  identity: {
    currentUser: () => IdentityUser | null;
    signInWithToken: (token: string) => Promise<unknown>;
  };
  device: {
    getSession: () => Promise<{ sessionId: string } | null>;
    getDeviceId: () => Promise<string>;
    clearSession: () => Promise<unknown>;
  };
  /** Remembers whether a user has signed in on this device and has not signed out. */
  accountHere: { isKnown: () => Promise<boolean>; remember: () => Promise<unknown> };
  crashReporter: Pick<CrashReporter, 'setUser'>;
  /** Called in turn with every loaded profile, for example to register push notifications. */
  afterProfile: readonly ((profile: UserProfile) => Promise<unknown>)[];
  /** Deletes private data after the user has signed out. It is not called when the session was ended remotely. */
  afterSignOut: () => unknown;
  clock?: Clock;
}

const TIMEOUT_MS = 15_000;
const RETRY_MS = [2000, 4000, 8000, 15_000];

/**
 * Updates the application when the identity service reports a sign-in, a sign-out or a new token (`follow`). Profiles
 * that arrive after a later event are dropped; otherwise a signed-out user would appear again. A missing profile never
 * signs the user out, because guests could not sign in again.
 */
export function createSignInHandler(options: Options) {
  const {
    api,
    store,
    identity,
    device,
    accountHere,
    crashReporter,
    afterProfile,
    afterSignOut,
    clock = systemClock,
  } = options;
  let newest = 0;
  let mayRestore = true;
  let retry: unknown;
  const begin = () => {
    clock.clear(retry);
    const event = ++newest;
    return () => event === newest;
  };

  const signedOut = async (isNewest: () => boolean) => {
    const isEnded = await accountHere.isKnown().catch(() => false);
    if (!isNewest()) return;
    crashReporter.setUser(null);
    if (!isEnded) afterSignOut();
    store.dispatch(isEnded ? markSessionEndedRemotely() : setCurrentUser(null));
  };

  const signedIn = async (user: IdentityUser, isNewest: () => boolean, failures = 0) => {
    mayRestore = false;
    let profile: UserProfile;
    try {
      profile = await readProfile(TIMEOUT_MS * (failures + 1));
    } catch (error) {
      console.error('Profile fetch failed:', error);
      if (!isNewest()) return;
      // While handling the server's refusal, the application may have signed the user out.
      if (!identity.currentUser()) return signedOut(isNewest);
      const isFinal = isRefusedByServer(error);
      if (store.getState().auth.user?.uid !== user.uid) explain(error, isFinal);
      if (isFinal) return;
      const wait = RETRY_MS[Math.min(failures, RETRY_MS.length - 1)]!;
      retry = clock.set(() => void signedIn(user, isNewest, failures + 1), wait);
      return;
    }
    if (!isNewest()) return;
    crashReporter.setUser({ id: profile._id, username: profile.username, uid: profile.uid });
    store.dispatch(setCurrentUser(profile));
    if (!profile.isAnonymous) void accountHere.remember().catch(() => {});
    void syncTerms(profile);
    for (const step of afterProfile) await step(profile).catch(error => console.error('After the profile:', error));
  };

  const readProfile = async (timeoutMs: number) => {
    const call = new AbortController();
    const timer = clock.set(() => call.abort(), timeoutMs);
    try {
      const { data } = await api.get<UserProfile | undefined>('auth/profile', { signal: call.signal });
      // A server that is shutting down, or a Wi-Fi login page, can return an empty response.
      if (!data?._id) throw createConnectionError(new Error('The profile came without content.'));
      return data;
    } catch (error) {
      throw call.signal.aborted ? createConnectionError(error) : error;
    } finally {
      clock.clear(timer);
    }
  };

  const explain = (error: unknown, isFinal: boolean) => {
    const { data, message } = asApiError(error);
    const title = typeof data === 'string' ? data : undefined;
    store.dispatch(setProfileLoadError({ title, message: message || i18n.t('common.somethingWentWrong'), isFinal }));
  };

  const syncTerms = async (profile: UserProfile) => {
    if (!store.getState().setting.agreedTerms || profile.termsAcceptance?.version) return;
    await api
      .post('auth/acceptTerms', { version: TERMS_VERSION })
      .catch(error => console.error('Failed to sync terms acceptance:', error));
  };

  const restoreAuthFromSession = async (isNewest: () => boolean) => {
    if (!mayRestore) return false;
    mayRestore = false;
    try {
      const session = await device.getSession();
      if (!session) return false;
      const { data } = await api.post<{ firebaseToken: string }>('auth/session/verify', {
        sessionId: session.sessionId,
        deviceId: await device.getDeviceId(),
      });
      // The user may have signed in again meanwhile.
      if (isNewest()) await identity.signInWithToken(data.firebaseToken);
      return true;
    } catch (error) {
      // The session is only deleted if the server refuses it; after other errors the next start tries again.
      if (isRefusedByServer(error)) await device.clearSession();
      return false;
    }
  };

  return {
    async follow(user: IdentityUser | null) {
      const isNewest = begin();
      if (user) return signedIn(user, isNewest);
      if ((await restoreAuthFromSession(isNewest)) || !isNewest()) return;
      await signedOut(isNewest);
      if (isNewest()) store.dispatch(setNSFW(false));
    },

    /**
     * Requests a missing profile now. Resolves to whether the user is signed in; rejects if the profile can't be
     * loaded.
     */
    async tryAgain() {
      const user = identity.currentUser();
      if (user) await signedIn(user, begin());
      const { auth } = store.getState();
      if (auth.authError) throw auth.authError;
      return auth.user !== null;
    },
  };
}
