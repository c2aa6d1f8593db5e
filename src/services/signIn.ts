import { i18n } from '@/config/i18n';
import { TERMS_VERSION } from '@/constants/account';
import type { CrashReporter } from '@/helpers/device/crashes/crashReporter';
import { type Clock, systemClock } from '@/helpers/flow/clock';
import { type ApiClient, asApiError } from '@/helpers/net/apiTypes';
import { isRefusedByServer } from '@/helpers/net/networkError';
import { connectionError } from '@/helpers/net/transport';
import { endedElsewhere, missProfile, setCurrentUser } from '@/redux/authSlice';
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
  /** The session that the server issued to this device. */
  device: {
    getSession: () => Promise<{ sessionId: string } | null>;
    getDeviceId: () => Promise<string>;
    clearSession: () => Promise<unknown>;
  };
  /** Whether whoever is gone has an account, and did not sign out by themselves. */
  accountHere: { isKnown: () => Promise<boolean>; remember: () => Promise<unknown> };
  crashReporter: Pick<CrashReporter, 'setUser'>;
  /** What every loaded profile is handed to, one after the other: attribution, push registration. */
  afterProfile: readonly ((profile: UserProfile) => Promise<unknown>)[];
  /** Takes away what nobody else should find here. It is not called where a sign-in was only ended from elsewhere. */
  afterSignOut: () => unknown;
  clock?: Clock;
}

const TIMEOUT_MS = 15_000;
/** How long to wait before a profile is asked for again, the first time and later. */
const RETRY_MS = [2000, 4000, 8000, 15_000];

/**
 * Keeps the application in line with the identity service: `follow` is called with every change of the identity token,
 * a sign-in, a sign-out, a refresh. The events are numbered: a profile that arrives after a later event is dropped, or a
 * signed-out user would come back.
 *
 * A profile that does not come ends no sign-in, least of all a guest's, who could never come back to their stories.
 */
export function createSignInFollower(options: Options) {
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
    store.dispatch(isEnded ? endedElsewhere() : setCurrentUser(null));
  };

  const signedIn = async (user: IdentityUser, isNewest: () => boolean, failures = 0) => {
    mayRestore = false;
    let profile: UserProfile;
    try {
      profile = await readProfile(TIMEOUT_MS * (failures + 1));
    } catch (error) {
      console.error('Profile fetch failed:', error);
      if (!isNewest()) return;
      // What the server refused may have been the sign-in itself.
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

  /** A call that hangs says nothing for ever; it is given up, and asked again with more patience. */
  const readProfile = async (timeoutMs: number) => {
    const call = new AbortController();
    const timer = clock.set(() => call.abort(), timeoutMs);
    try {
      const { data } = await api.get<UserProfile | undefined>('auth/profile', { signal: call.signal });
      // A server that is about to end, or a network that wants a sign-in of its own, answers with nothing.
      if (!data?._id) throw connectionError(new Error('The profile came without content.'));
      return data;
    } catch (error) {
      throw call.signal.aborted ? connectionError(error) : error;
    } finally {
      clock.clear(timer);
    }
  };

  const explain = (error: unknown, isFinal: boolean) => {
    const { data, message } = asApiError(error);
    const title = typeof data === 'string' ? data : undefined;
    store.dispatch(missProfile({ title, message: message || i18n.t('common.somethingWentWrong'), isFinal }));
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
      // As long as nothing was refused, the next start may still bring the user back.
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

    /** Asks for a missing profile now. Answers whether somebody is there then; rejects with what keeps them away. */
    async tryAgain() {
      const user = identity.currentUser();
      if (user) await signedIn(user, begin());
      const { auth } = store.getState();
      if (auth.authError) throw auth.authError;
      return auth.user !== null;
    },
  };
}
