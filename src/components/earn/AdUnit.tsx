/*
 * Renders an ad only where the site has ads, importing the ad code on demand and showing nothing
 * while it loads.
 */
import { Suspense } from 'react';
import { lazyComponent } from '@/components/kit/lazyComponent';
import { SITE } from '@/config/platform';
import type { AdUnitProps } from './ads/adUnitProps';

const RunningAd = lazyComponent(async () => (await import('./ads/AdAfterConsent')).AdAfterConsent);

export const AdUnit = (props: AdUnitProps) =>
  SITE.ads && (
    <Suspense fallback={null}>
      <RunningAd {...props} />
    </Suspense>
  );
