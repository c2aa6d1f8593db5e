import { SITE } from '@/config/platform';
import { createAdsConsent } from './consent';

/** Whether this device may show ads. Editions without any never load the code that does. */
export const adsConsent = createAdsConsent(() =>
  SITE.ads ? import('./sampleAds').then(({ sampleAds }) => sampleAds) : null,
);
