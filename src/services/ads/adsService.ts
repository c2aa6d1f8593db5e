/** The interface that an ad provider has to implement. */
export interface AdsService {
  /** Checks whether the law at the user's location requires consent. */
  updateConsent(): Promise<void>;
  /** Shows the consent form if it is required, and returns the resulting status. */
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
/** A full-screen ad. Listeners get the name of each event and its data. */
export interface FullScreenAd {
  load(): void;
  show(): void;
  listen(onMoment: (moment: AdEventName, details?: unknown) => void): () => void;
}
