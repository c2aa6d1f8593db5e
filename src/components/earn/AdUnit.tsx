import { type Ref, Suspense } from 'react';
import { lazyPart } from '@/components/kit/lazyPart';
import { SITE } from '@/config/platform';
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

const RunningAd = lazyPart(async () => (await import('./ads/RunningAd')).RunningAd);

/** One ad, in editions that show any: a banner in its place, or one that fills the window when it is told to. */
export const AdUnit = (props: AdUnitProps) =>
  SITE.ads && (
    <Suspense fallback={null}>
      <RunningAd {...props} />
    </Suspense>
  );
