import type { Ref } from 'react';
import type { AdKind } from '@/services/ads/adsService';
import type { OnAdEvent } from '@/services/ads/adUnit';

export interface AdHandle {
  /** Fills the window with the ad, once it has loaded. */
  show: () => void;
}

export interface AdUnitProps {
  type: AdKind;
  /** Of a banner. */
  size?: 'BANNER' | 'MEDIUM_RECTANGLE' | 'ANCHORED_ADAPTIVE_BANNER';
  requestOptions?: object;
  onEvent?: OnAdEvent;
  /** Who is rewarded, and what the server is told with it. */
  userId?: string;
  customData?: object;
  ssvOptions?: object;
  ref?: Ref<AdHandle>;
}
