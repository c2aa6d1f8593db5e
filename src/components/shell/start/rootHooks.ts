import AsyncStorage from '@react-native-async-storage/async-storage';
import { type Href, router, useNavigationContainerRef } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { AppState, Linking } from 'react-native';
import envConfig from '@/config/env';
import { auth, followIdentity, getSignedInUser } from '@/config/firebase';
import { onNotificationTap, setBadgeCount } from '@/config/notification';
import { isClosedOnSite, SITE } from '@/config/platform';
import { extractUTMFromQueryParams, logUTMToAnalytics, storeUTMParams } from '@/helpers/device/campaign/utm';
import { crashWatch } from '@/helpers/device/crashes/crashes';
import { api } from '@/helpers/net/api';
import { listenToDocument } from '@/helpers/net/liveDocuments';
import { setToast, setUpdateInProgress, showAuthModal } from '@/redux/appSlice';
import { store, useAppDispatch, useAppSelector } from '@/redux/store';
import { answerDemands } from '@/services/auth/demands';
import { session } from '@/services/auth/session';
import { picks } from '@/services/handBack';
import { createLinkFollower } from '@/services/incomingLinks';
import { followNotifications, followRemoteSettings } from '@/services/liveDocuments';
import { chooseLowDataMode } from '@/services/lowData';
import { refreshMusicBrowseTreeOnLaunch } from '@/services/music/browseTree';
import { refreshProfile } from '@/services/profile/profile';
import { appUpdates } from '@/services/updates/appUpdates';
import { checkForUpdate } from '@/services/updates/updateCheck';

/** The work that the root does beside drawing, each piece once for the whole application. */
export function useRootHooks(path: string) {
  useClosedRoutes(path);
  useUserDocuments();
  useNotificationTaps(path);
  useLowDataMode();
  useSignIn();
  useEffect(answerDemands, []);
  useIncomingLinks();
  useUpdates(path);
  useFreshBalances();
  usePicks();
  useBrowseTree();
  useAdsConsent();
}

/** Keeps the user off the pages that this edition does not have. */
function useClosedRoutes(path: string) {
  useEffect(() => {
    crashWatch.routeIs(path);
    if (isClosedOnSite(path)) router.dismissTo('/');
  }, [path]);
}

function useUserDocuments() {
  const dispatch = useAppDispatch();
  const uid = useAppSelector(state => state.auth.user?.uid);
  const isAnonymous = useAppSelector(state => state.auth.user?.isAnonymous);
  useEffect(() => {
    const user = uid ? { uid, isAnonymous } : null;
    const refreshToken = async () => auth.currentUser?.getIdToken(true);
    const listeners = [
      followNotifications(user, { listen: listenToDocument, dispatch, setBadge: setBadgeCount, refreshToken }),
      followRemoteSettings(user, { listen: listenToDocument, dispatch }),
    ];
    return () => {
      for (const stop of listeners) stop();
    };
  }, [uid, isAnonymous, dispatch]);
}

/** Opens the link of a tapped push notification, unless its page is the one that is shown. */
function useNotificationTaps(path: string) {
  useEffect(() => {
    return onNotificationTap(link => {
      const target = link.startsWith('/') ? link : `/${link}`;
      if (target.replace(/\?.*/, '') === path) return;
      setTimeout(() => router.push(target as Href), 500);
    });
  }, [path]);
}

function useLowDataMode() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    chooseLowDataMode(store.getState().setting, dispatch);
  }, [dispatch]);
}

function useSignIn() {
  useEffect(() => followIdentity(session.follow), []);
}

const links = createLinkFollower({
  api,
  storage: AsyncStorage,
  ignoredReferralCode: envConfig.ignoredReferralCode,
  async openAuth(request) {
    // A link that asks for a sign-in has nothing to ask of whoever has an account.
    const user = await getSignedInUser();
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
    Linking.getInitialURL().then(links.follow);
    const opened = Linking.addEventListener('url', ({ url }) => links.follow(url));
    return () => opened.remove();
  }, []);
}

/** Looks for a newer version at the start, with another language and whenever the user comes back. */
function useUpdates(path: string) {
  const dispatch = useAppDispatch();
  const { t, i18n } = useTranslation();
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
    const unwatch = watchReturn(look);
    return () => {
      i18n.off('languageChanged', look);
      unwatch();
    };
  }, [i18n]);
}

/** Another tab or another device may have bought or spent something in the meantime. */
function useFreshBalances() {
  useEffect(() => watchReturn(() => store.getState().auth.user && void refreshProfile(api)), []);
}

/** Calls back whenever people come back to the application or to its tab. The function returned ends it. */
function watchReturn(onReturn: () => void) {
  let last = AppState.currentState;
  const watch = AppState.addEventListener('change', state => {
    if (state === 'active' && last === 'background') onReturn();
    last = state;
  });
  return () => watch.remove();
}

/** What cars and the lock screen offer depends on who is signed in. */
function useBrowseTree() {
  const isKnown = useAppSelector(({ auth }) => auth.signInSettled || auth.authError !== null);
  useEffect(() => {
    if (isKnown) void refreshMusicBrowseTreeOnLaunch();
  }, [isKnown]);
}

/** People are asked about ads before there are any. */
function useAdsConsent() {
  useEffect(() => {
    if (SITE.ads) import('@/services/ads/ads').then(({ adsConsent }) => adsConsent.start()).catch(() => {});
  }, []);
}

interface NavigationState {
  index?: number;
  routes: { key?: string; state?: NavigationState }[];
}
/** The screens that lie on each other, from the lowest up; the container itself holds only their frame. */
const openScreens = (root?: NavigationState) =>
  (root?.routes[0]?.state ?? root)?.routes.map(({ key }) => key ?? '') ?? [];

function usePicks() {
  const navigation = useNavigationContainerRef();
  useEffect(() => {
    const screensChanged = () =>
      picks.screensAre(openScreens(navigation.getRootState() as NavigationState | undefined));
    screensChanged();
    return navigation.addListener('state', screensChanged);
  }, [navigation]);
}
