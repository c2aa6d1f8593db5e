/*
 * Builds the data by which a server can confirm a reward, and wraps a full-screen ad so that its
 * moments reach one handler as event names prefixed by ad kind. The ad is loaded as soon as it is
 * wrapped and again after a close, so the caller only has to show it.
 */
import type { AdKind, AdRequest, AdsService, FullScreenAdKind } from './adsService';

const PREFIXES = {
  banner: 'BANNER',
  interstitial: 'INTERSTITIAL',
  rewarded: 'REWARDED',
  rewardedInterstitial: 'REWARDED_INTERSTITIAL',
  appOpen: 'APP_OPEN',
} as const satisfies Record<AdKind, string>;

export type AdEvent =
  | `BANNER_${'LOADED' | 'FAILED' | 'OPENED' | 'CLOSED'}`
  | `${(typeof PREFIXES)[FullScreenAdKind]}_${'LOADED' | 'CLOSED' | 'ERROR' | 'EARNED_REWARD'}`;
export type AdEventHandler = (event: AdEvent, details?: unknown) => void;

interface Rewarded {
  userId?: string;
  customData?: object;
  ssvOptions?: object;
}

/** The server only verifies rewarded ads, and only when the user is known. */
export function createAdVerificationOptions(kind: FullScreenAdKind, { userId, customData = {}, ssvOptions }: Rewarded) {
  if (kind !== 'rewarded' && kind !== 'rewardedInterstitial') return undefined;
  if (!userId) return { ...ssvOptions };
  // `ssvOptions` comes after `userId` and `ad_type` and can replace them, but `customData` comes
  // last and is always the JSON text.
  return { userId, ad_type: kind, ...ssvOptions, customData: JSON.stringify(customData) };
}

interface Options extends AdRequest {
  kind: FullScreenAdKind;
  onEvent?: AdEventHandler;
}

export function loadFullScreenAd(service: Pick<AdsService, 'createAd'>, { kind, onEvent, ...request }: Options) {
  const ad = service.createAd(kind, request);
  const prefix = PREFIXES[kind];
  const leave = ad.listen((moment, details) => {
    if (moment === 'loaded') onEvent?.(`${prefix}_LOADED`);
    if (moment === 'earned') onEvent?.(`${prefix}_EARNED_REWARD`, { reward: details });
    if (moment === 'error') onEvent?.(`${prefix}_ERROR`, { error: details });
    if (moment !== 'closed') return;
    onEvent?.(`${prefix}_CLOSED`);
    ad.load();
  });
  ad.load();
  // After `leave`, a close no longer loads the next ad, because that reload happens in the same
  // listener.
  return { show: () => ad.show(), leave };
}
