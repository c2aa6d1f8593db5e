/*
 * Implements the ads service without an ad network. Showing an ad puts it into `currentSampleAd`,
 * and whoever displays it reports back through `onSeen` and `onClose`. Listeners hear of the
 * reward only after the server, if it has to be told, has accepted that the ad was seen.
 */
import envConfig from '@/config/env';
import { createObservable } from '@/helpers/flow/observable';
import { api } from '@/helpers/net/api';
import { retryIfNoResponse } from '@/helpers/net/retries';
import type { AdEventName, AdsService, FullScreenAd, FullScreenAdKind } from './adsService';

interface ShownAd {
  kind: FullScreenAdKind;
  /** Called when the ad was watched long enough to earn the reward. */
  onSeen: () => void;
  onClose: () => void;
}

export const currentSampleAd = createObservable<ShownAd | null>(null);

export const sampleAdsService: AdsService = {
  updateConsent: async () => {},
  gatherConsent: async () => 'NOT_REQUIRED',
  readConsent: async () => ({ canRequestAds: envConfig.env === 'local', hasPrivacyOptions: false }),
  initialize: async () => {},
  resetConsent: async () => {},
  getUserChoices: async () => ({}),
  showPrivacyOptions: async () => {},
  // The spread turns a missing `verification` into an empty object, on which `in` works.
  createAd: (kind, { verification }) => createSampleAd(kind, 'userId' in { ...verification }),
};

/** `isVerified`: the server is told when the ad starts and when it was watched to the end. */
function createSampleAd(kind: FullScreenAdKind, isVerified: boolean): FullScreenAd {
  const isRewarded = kind === 'rewarded' || kind === 'rewardedInterstitial';
  const listeners = new Set<(moment: AdEventName, details?: unknown) => void>();
  const tell = (moment: AdEventName, details?: unknown) => {
    // Goes through a copy, so a listener may leave or join while it is being told.
    for (const hear of [...listeners]) hear(moment, details);
  };
  return {
    load: () => void Promise.resolve().then(() => listeners.size && tell('loaded')),
    show() {
      const begun = isRewarded && isVerified ? api.post('admob/ads').then(({ data }) => data.adId) : null;
      // Prevents an unhandled rejection if the ad is closed unseen. `reward` awaits the same
      // promise and still gets the error.
      begun?.catch(() => {});
      let seen: Promise<void> | null = null;
      const reward = async () => {
        const adId = await begun;
        if (adId) await retryIfNoResponse(() => api.post(`admob/ads/${adId}/seen`));
        tell('earned', { amount: 1, type: 'credit' });
      };
      currentSampleAd.set({
        kind,
        onSeen() {
          // Repeated calls earn one reward, and a failed request becomes an 'error' moment.
          if (isRewarded) seen ??= reward().catch(error => tell('error', error));
        },
        async onClose() {
          currentSampleAd.set(null);
          // Waits for a pending reward, so 'earned' or 'error' comes before 'closed'.
          await seen;
          tell('closed');
        },
      });
    },
    listen(onMoment) {
      listeners.add(onMoment);
      return () => listeners.delete(onMoment);
    },
  };
}
