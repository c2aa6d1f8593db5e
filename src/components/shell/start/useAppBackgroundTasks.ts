/*
 * Starts the app's long-running side effects from a single hook that renders nothing. The helpers
 * keep their subscriptions in effects and return a cleanup, so a change of user or page replaces a
 * listener instead of adding a second one. They share data through the Redux store: helpers that
 * need the user select single fields of it, or read the store directly when an event arrives. The
 * current path is passed in by the caller, and the helpers that depend on it receive it as an
 * argument.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { type Href, router, useNavigationContainerRef } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { AppState, Linking } from 'react-native';
import envConfig from '@/config/env';
import { auth, getSignedInUser, watchSignedInUser } from '@/config/firebase';
import { onNotificationTap, setBadgeCount } from '@/config/notification';
import { isClosedOnSite, SITE } from '@/config/platform';
import { extractUTMFromQueryParams, logUTMToAnalytics, storeUTMParams } from '@/helpers/device/campaign/utm';
import { crashWatcher } from '@/helpers/device/crashes/crashes';
import { api } from '@/helpers/net/api';
import { listenToUserDocument } from '@/helpers/net/liveDocuments';
import { setToast, setUpdateInProgress, showAuthModal } from '@/redux/appSlice';
import { store, useAppDispatch, useAppSelector } from '@/redux/store';
import { listenForRequiredUserChecks } from '@/services/auth/requiredChecks';
import { session } from '@/services/auth/session';
import { createIncomingLinkHandler } from '@/services/incomingLinks';
import { enableLowDataModeIfNeeded } from '@/services/lowData';
import { refreshMusicBrowseTreeOnLaunch } from '@/services/music/browseTree';
import { pickerNavigation } from '@/services/pickerNavigation';
import { refreshProfile } from '@/services/profile/profile';
import { appUpdates } from '@/services/updates/appUpdates';
import { checkForUpdate } from '@/services/updates/updateCheck';
import { watchMatureContentSetting, watchNotificationCounts } from '@/services/userDocuments';

export function useAppBackgroundTasks(path: string) {
  useRedirectFromUnavailablePages(path);
  useUserDocuments();
  useNotificationTaps(path);
  useLowDataMode();
  useSignIn();
  useEffect(listenForRequiredUserChecks, []);
  useIncomingLinks();
  useUpdateChecks(path);
  useFreshBalances();
  usePicks();
  useCarAndLockScreenMenu();
  useAdsConsent();
}

function useRedirectFromUnavailablePages(path: string) {
  useEffect(() => {
    crashWatcher.routeIs(path);
    // Goes back to the start page instead of pushing it, so that the unavailable page does not
    // stay beneath it in the history.
    if (isClosedOnSite(path)) router.dismissTo('/');
  }, [path]);
}

function useUserDocuments() {
  const dispatch = useAppDispatch();
  // Selects single values instead of the user object, so that a refreshed profile with the same
  // uid does not restart the listeners below.
  const uid = useAppSelector(state => state.auth.user?.uid);
  const isAnonymous = useAppSelector(state => state.auth.user?.isAnonymous);
  useEffect(() => {
    const user = uid ? { uid, isAnonymous } : null;
    // Passing true makes Firebase fetch a new token even if the cached one has not expired.
    // Without a signed-in user this resolves to undefined.
    const refreshToken = async () => auth.currentUser?.getIdToken(true);
    const listeners = [
      watchNotificationCounts(user, { listen: listenToUserDocument, dispatch, setBadge: setBadgeCount, refreshToken }),
      watchMatureContentSetting(user, { listen: listenToUserDocument, dispatch }),
    ];
    // React runs this before the effect for the next user, so the listeners of two users do not
    // overlap.
    return () => {
      for (const stop of listeners) stop();
    };
  }, [uid, isAnonymous, dispatch]);
}

function useNotificationTaps(path: string) {
  useEffect(() => {
    return onNotificationTap(link => {
      // A link "chats/7?a=1" becomes "/chats/7?a=1". The query is dropped only for the comparison,
      // so a tap does nothing while "/chats/7" is open, but otherwise opens the full link.
      const target = link.startsWith('/') ? link : `/${link}`;
      if (target.replace(/\?.*/, '') === path) return;
      setTimeout(() => router.push(target as Href), 500);
    });
  }, [path]);
}

function useLowDataMode() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    // Reads the settings once from the store instead of selecting them, so later changes to them
    // do not run this again.
    enableLowDataModeIfNeeded(store.getState().setting, dispatch);
  }, [dispatch]);
}

function useSignIn() {
  useEffect(() => watchSignedInUser(session.follow), []);
}

/**
 * Created once for the module, so both effects in useIncomingLinks share one handler, and neither
 * has to list it as a dependency.
 */
const links = createIncomingLinkHandler({
  api,
  storage: AsyncStorage,
  ignoredReferralCode: envConfig.ignoredReferralCode,
  async openAuth(request) {
    // Users with an account don't need links that only ask for a sign-in.
    const user = await getSignedInUser();
    // Somebody signed in anonymously counts as having no account and still gets the dialog.
    if (!user || user.isAnonymous) store.dispatch(showAuthModal(request));
  },
  rememberAttribution: async query => {
    const attribution = extractUTMFromQueryParams(query);
    await storeUTMParams(attribution);
    logUTMToAnalytics(attribution);
  },
  onReferred: () => refreshProfile(api),
});

function useIncomingLinks() {
  const id = useAppSelector(state => state.auth.user?._id);
  const createdAt = useAppSelector(state => state.auth.user?.createdAt);
  useEffect(() => {
    if (id) links.submitPendingReferral({ createdAt });
  }, [id, createdAt]);

  useEffect(() => {
    // The initial URL is the link that launched the app. Links opened while it runs arrive only as
    // events, so both sources are needed.
    Linking.getInitialURL().then(links.follow);
    const opened = Linking.addEventListener('url', ({ url }) => links.follow(url));
    return () => opened.remove();
  }, []);
}

function useUpdateChecks(path: string) {
  const dispatch = useAppDispatch();
  const { t, i18n } = useTranslation();
  // An effect event sees the latest path without being a dependency. If the effect depended on the
  // path, each navigation would check for an update and subscribe again.
  const check = useEffectEvent(() =>
    checkForUpdate(path, {
      updates: appUpdates,
      setInProgress: inProgress => dispatch(setUpdateInProgress(inProgress)),
      showFailure: () => dispatch(setToast({ message: t('update.error') })),
    }),
  );
  useEffect(() => {
    const look = () => void check();
    look();
    i18n.on('languageChanged', look);
    const unwatch = watchReturnToApp(look);
    return () => {
      i18n.off('languageChanged', look);
      unwatch();
    };
  }, [i18n]);
}

/** Updates the balances when the user returns, because they may have changed in another tab or on another device. */
function useFreshBalances() {
  useEffect(() => watchReturnToApp(() => store.getState().auth.user && void refreshProfile(api)), []);
}

function watchReturnToApp(onReturn: () => void) {
  // Remembers the previous state, because the event carries only the new one. Only a direct change
  // from "background" to "active" counts as a return; "inactive" to "active" does not.
  let last = AppState.currentState;
  const watch = AppState.addEventListener('change', state => {
    if (state === 'active' && last === 'background') onReturn();
    last = state;
  });
  return () => watch.remove();
}

function useCarAndLockScreenMenu() {
  // A failed sign-in counts as known, too, otherwise the menu would never be refreshed after an
  // error.
  const isKnown = useAppSelector(({ auth }) => auth.signInSettled || auth.authError !== null);
  useEffect(() => {
    if (isKnown) void refreshMusicBrowseTreeOnLaunch();
  }, [isKnown]);
}

function useAdsConsent() {
  useEffect(() => {
    if (SITE.ads) import('@/services/ads/ads').then(({ adsConsent }) => adsConsent.start()).catch(() => {});
  }, []);
}

interface NavigationState {
  index?: number;
  routes: { key?: string; state?: NavigationState }[];
}
/**
 * Takes the screens nested in the first root route. If that route has no state yet, the root's own
 * routes are used, and without a root the result is empty. For a root whose first route holds "a"
 * and "b", the result is ["a", "b"].
 */
const getOpenScreenKeys = (root?: NavigationState) =>
  (root?.routes[0]?.state ?? root)?.routes.map(({ key }) => key ?? '') ?? [];

function usePicks() {
  const navigation = useNavigationContainerRef();
  useEffect(() => {
    const screensChanged = () =>
      pickerNavigation.screensAre(getOpenScreenKeys(navigation.getRootState() as NavigationState | undefined));
    // The listener reports only later changes, so the current screens are passed on once by hand.
    screensChanged();
    return navigation.addListener('state', screensChanged);
  }, [navigation]);
}
