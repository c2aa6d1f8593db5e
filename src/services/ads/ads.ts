/*
 * Creates the shared consent state, importing the ad service only if `SITE.ads` is set.
 */
import { SITE } from '@/config/platform';
import { createAdsConsent } from './consent';

export const adsConsent = createAdsConsent(() =>
  SITE.ads ? import('./sampleAds').then(({ sampleAdsService: sampleAds }) => sampleAds) : null,
);
