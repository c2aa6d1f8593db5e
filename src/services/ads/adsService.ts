/** What the application needs of a service that shows ads. */
export interface AdsService {
  /** Looks what the law asks for where this device is. */
  updateConsent(): Promise<void>;
  /** Asks people if it has to; answers what has become of it. */
  gatherConsent(): Promise<string>;
  readConsent(): Promise<{ canRequestAds: boolean; hasPrivacyOptions: boolean }>;
  initialize(): Promise<void>;
  resetConsent(): Promise<void>;
  getUserChoices(): Promise<unknown>;
  showPrivacyOptions(): Promise<void>;
  createAd(kind: FullScreenKind, request: AdRequest): FullScreenAd;
}

export type FullScreenKind = 'interstitial' | 'rewarded' | 'rewardedInterstitial' | 'appOpen';
export type AdKind = 'banner' | FullScreenKind;

export interface AdRequest {
  unitId?: string;
  options?: object;
  /** Tells the server, past this device, who has earned what. */
  verification?: Readonly<Record<string, unknown>>;
}

export type AdMoment = 'loaded' | 'closed' | 'error' | 'earned';
/** An ad that fills the window. `moment` tells what has become of it, `details` with what. */
export interface FullScreenAd {
  load(): void;
  show(): void;
  listen(onMoment: (moment: AdMoment, details?: unknown) => void): () => void;
}
