import { TERMS_VERSION } from '@/constants/account';
import type { CrashReporter } from '@/helpers/device/crashReporter';
import type { ApiClient, ApiError } from '@/helpers/net/apiTypes';
import { isNetworkError } from '@/helpers/net/networkError';
import { setAuthError, setCurrentUser, settleSignIn } from '@/redux/authSlice';
import { setNSFW } from '@/redux/settingSlice';
import type { AppDispatch, RootState } from '@/redux/store';
import type { UserProfile } from '@/types/user';

interface IdentityUser {
  isAnonymous: boolean;
}

interface Options {
  api: Pick<ApiClient, 'get' | 'post'>;
  store: { dispatch: AppDispatch; getState: () => RootState };
  identity: {
    currentUser: () => IdentityUser | null;
    signInWithToken: (token: string) => Promise<unknown>;
    signOut: () => Promise<unknown>;
  };
  /** The session that the server issued to this device. */
  device: {
    getSession: () => Promise<{ sessionId: string } | null>;
    getDeviceId: () => Promise<string>;
    clearSession: () => Promise<unknown>;
  };
  crashReporter: Pick<CrashReporter, 'setUser'>;
  /** What every loaded profile is handed to, one after the other: attribution, push registration. */
  afterProfile: readonly ((profile: UserProfile) => Promise<unknown>)[];
}

/**
 * Keeps the application in line with the identity service. The function it answers is called with every change of the
 * identity token: a sign-in, a sign-out, a refresh. The events are numbered: a profile that arrives after a later event
 * is dropped, or a signed-out user would come back.
 */
export function createSignInFollower(options: Options) {
  const { api, store, identity, device, crashReporter, afterProfile } = options;
  let newest = 0;
  let mayRestore = true;

  const signedOut = () => {
    crashReporter.setUser(null);
    store.dispatch(setCurrentUser(null));
  };

  const signedIn = async (user: IdentityUser, isNewest: () => boolean) => {
    mayRestore = false;
    try {
      const { data: profile } = await api.get<UserProfile>('auth/profile');
      if (!isNewest()) return;
      crashReporter.setUser({ id: profile._id, username: profile.username, uid: profile.uid });
      store.dispatch(setCurrentUser(profile));
      void syncTerms(profile);
      for (const step of afterProfile) await step(profile);
    } catch (error) {
      console.error('Profile fetch failed:', error);
      if (!isNewest()) return;
      if (user.isAnonymous) {
        const { data, message } = (error ?? {}) as ApiError;
        store.dispatch(
          setAuthError({ title: data as string, message: message || 'Something went wrong. Please try again.' }),
        );
        await identity.signOut().catch(() => {});
      }
      if (identity.currentUser()) store.dispatch(settleSignIn());
      else signedOut();
    }
  };

  const syncTerms = async (profile: UserProfile) => {
    if (!store.getState().setting.agreedTerms || profile.termsAcceptance?.version) return;
    await api
      .post('auth/acceptTerms', { version: TERMS_VERSION })
      .catch(error => console.error('Failed to sync terms acceptance:', error));
  };

  /** Brings back a sign-in that the identity service has lost, once a run. */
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
      // Whoever signed in by hand in the meantime stays signed in.
      if (isNewest()) await identity.signInWithToken(data.firebaseToken);
      return true;
    } catch (error) {
      // Without a network nothing was refused: the next start may still bring the user back.
      if (!isNetworkError(error)) await device.clearSession();
      return false;
    }
  };

  return async (user: IdentityUser | null) => {
    const event = ++newest;
    const isNewest = () => event === newest;
    if (user) return signedIn(user, isNewest);
    if ((await restoreAuthFromSession(isNewest)) || !isNewest()) return;
    signedOut();
    store.dispatch(setNSFW(false));
  };
}
