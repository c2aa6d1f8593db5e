export interface AdsService {
  /** Checks whether the law at the user's location requires consent. */
  updateConsent(): Promise<void>;
  gatherConsent(): Promise<string>;
  readConsent(): Promise<{ canRequestAds: boolean; hasPrivacyOptions: boolean }>;
  initialize(): Promise<void>;
  resetConsent(): Promise<void>;
  getUserChoices(): Promise<unknown>;
  showPrivacyOptions(): Promise<void>;
  createAd(kind: FullScreenAdKind, request: AdRequest): FullScreenAd;
}

export type FullScreenAdKind = 'interstitial' | 'rewarded' | 'rewardedInterstitial' | 'appOpen';
export type AdKind = 'banner' | FullScreenAdKind;

export interface AdRequest {
  unitId?: string;
  options?: object;
  /** Data that the ad provider sends directly to our server, to confirm who earned the reward. */
  verification?: Readonly<Record<string, unknown>>;
}

export type AdEventName = 'loaded' | 'closed' | 'error' | 'earned';
export interface FullScreenAd {
  load(): void;
  show(): void;
  listen(onMoment: (moment: AdEventName, details?: unknown) => void): () => void;
}
