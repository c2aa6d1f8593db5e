/*
 * Runs one visit to the rewarded ad page: a signed-in user gets a flow that checks the limit, asks
 * if needed, and then has the ad mounted. The ad's events go back into the flow, which decides
 * when to show the ad and when to leave.
 */
import { Redirect } from 'expo-router';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { SITE } from '@/config/platform';
import { api } from '@/helpers/net/api';
import { parseAmount } from '@/helpers/text/decimal';
import { setLoading } from '@/redux/appSlice';
import { store, useAppSelector } from '@/redux/store';
import { openSignInDialog } from '@/services/auth/fullAccount';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { goBack } from '@/services/goBack';
import type { UserProfile } from '@/types/user';
import { AdUnit } from '../AdUnit';
import type { FullScreenAdHandle } from './adUnitProps';
import { createRewardedAdFlow } from './rewardedAdFlow';

const WHAT_FOR = { ad_type: 'rewarded', type: 'ads-watching' };

export const EarnAdsScreen = () => (SITE.ads ? <EarnAds /> : <Redirect href="/" />);

function EarnAds() {
  const user = useAppSelector(({ auth }) => auth.user);
  // True only once sign-in has settled, so a user who is still being restored isn't sent away.
  const isVisitor = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  useEffect(() => {
    if (!isVisitor) return;
    void openSignInDialog();
    goBack();
  }, [isVisitor]);
  // The key starts a fresh visit, with its own flow and balance, when another user signs in.
  return user && <Visit key={user._id} user={user} />;
}

function Visit({ user }: { user: UserProfile }) {
  const { t } = useTranslation();
  const ad = useRef<FullScreenAdHandle>(null);
  // Created in the state initializer so that rerenders keep the same flow. The balance is
  // therefore the one at the start of the visit.
  const [visit] = useState(() =>
    createRewardedAdFlow({
      readStatus: async () => (await api.get('admob/status')).data,
      freeBalance: parseAmount(user.availableFreeBalance),
      ask: askConfirmation,
      say: showMessage,
      t,
      setLoading: isLoading => store.dispatch(setLoading(isLoading)),
      // Read late, because the ad isn't mounted yet when the flow is created.
      show: () => ad.current?.show(),
      leave: () => goBack(),
    }),
  );
  const isWanted = useSyncExternalStore(visit.isWanted.subscribe, visit.isWanted.get, visit.isWanted.get);
  // Leaving the page stops the flow, which cancels its timer and the loading state.
  useEffect(() => {
    void visit.start();
    return visit.stop;
  }, [visit]);
  // Mounting the ad is what starts its loading, so it waits for the flow's permission.
  return isWanted && <AdUnit ref={ad} type="rewarded" userId={user._id} customData={WHAT_FOR} onEvent={visit.hear} />;
}
