import envConfig from '@/config/env';
import { createObservable } from '@/helpers/flow/observable';
import { api } from '@/helpers/net/api';
import { retryIfNoResponse } from '@/helpers/net/retries';
import type { AdMoment, AdsService, FullScreenAd, FullScreenKind } from './adsService';

interface ShownAd {
  kind: FullScreenKind;
  /** The ad was watched long enough. */
  onSeen: () => void;
  onClose: () => void;
}

/** The sample ad that fills the window now. */
export const shownAd = createObservable<ShownAd | null>(null);

/** Stands in for a service that shows ads, as long as the application plays with a server of this machine. */
export const sampleAds: AdsService = {
  updateConsent: async () => {},
  gatherConsent: async () => 'NOT_REQUIRED',
  readConsent: async () => ({ canRequestAds: envConfig.env === 'local', hasPrivacyOptions: false }),
  initialize: async () => {},
  resetConsent: async () => {},
  getUserChoices: async () => ({}),
  showPrivacyOptions: async () => {},
  createAd: (kind, { verification }) => createSampleAd(kind, 'userId' in { ...verification }),
};

/** `isVerified`: the server hears of it, once when it begins and once when it was seen to its end. */
function createSampleAd(kind: FullScreenKind, isVerified: boolean): FullScreenAd {
  const isRewarded = kind === 'rewarded' || kind === 'rewardedInterstitial';
  const listeners = new Set<(moment: AdMoment, details?: unknown) => void>();
  const tell = (moment: AdMoment, details?: unknown) => {
    for (const hear of [...listeners]) hear(moment, details);
  };
  return {
    load: () => void Promise.resolve().then(() => listeners.size && tell('loaded')),
    show() {
      const begun = isRewarded && isVerified ? api.post('admob/ads').then(({ data }) => data.adId) : null;
      begun?.catch(() => {});
      let seen: Promise<void> | null = null;
      const reward = async () => {
        const adId = await begun;
        if (adId) await retryIfNoResponse(() => api.post(`admob/ads/${adId}/seen`));
        tell('earned', { amount: 1, type: 'credit' });
      };
      shownAd.set({
        kind,
        onSeen() {
          if (isRewarded) seen ??= reward().catch(error => tell('error', error));
        },
        async onClose() {
          shownAd.set(null);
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
