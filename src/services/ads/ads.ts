import { SITE } from '@/config/platform';
import { createAdsConsent } from './consent';

/** Consent to ads on this device. Editions without ads never load the ad code. */
export const adsConsent = createAdsConsent(() =>
  SITE.ads ? import('./sampleAds').then(({ sampleAdsService: sampleAds }) => sampleAds) : null,
);
