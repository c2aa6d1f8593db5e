import { Suspense } from 'react';
import { lazyComponent } from '@/components/kit/lazyComponent';
import { SITE } from '@/config/platform';
import type { AdUnitProps } from './ads/adUnitProps';

const RunningAd = lazyComponent(async () => (await import('./ads/RunningAd')).RunningAd);

/** One ad, in editions that show any: a banner in its place, or one that fills the window when it is told to. */
export const AdUnit = (props: AdUnitProps) =>
  SITE.ads && (
    <Suspense fallback={null}>
      <RunningAd {...props} />
    </Suspense>
  );
