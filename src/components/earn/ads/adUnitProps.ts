import type { Ref } from 'react';
import type { AdKind } from '@/services/ads/adsService';
import type { AdEventHandler } from '@/services/ads/adUnit';

export interface FullScreenAdHandle {
  show: () => void;
}

export interface AdUnitProps {
  type: AdKind;
  size?: 'BANNER' | 'MEDIUM_RECTANGLE' | 'ANCHORED_ADAPTIVE_BANNER';
  requestOptions?: object;
  onEvent?: AdEventHandler;
  /** User who receives the reward; sent to the server with the ad's data. */
  userId?: string;
  customData?: object;
  ssvOptions?: object;
  ref?: Ref<FullScreenAdHandle>;
}
