/*
 * Describes each wall's partner: its name, the storage key for the accepted disclaimer, the keys
 * of its texts and its policy links. disclaimer.ts looks entries up by wall, so changing a
 * storageKey makes users accept again.
 */
import { baseUrl, setting } from '@/config/origin';

/** Each key names a text of `earnDisclaimer` in the translations. */
export const OFFER_WALL_PARTNERS = {
  surveys: {
    name: 'CPX Research',
    storageKey: '@surveyDisclaimerAccepted_v1',
    runBy: 'earnDisclaimer.surveyThirdParty',
    agree: 'earnDisclaimer.surveyAgree',
    policies: [
      {
        label: 'earnDisclaimer.privacyPolicy',
        url: setting(process.env.EXPO_PUBLIC_SURVEYS_PRIVACY_URL) ?? `${baseUrl}/partner/privacy`,
      },
    ],
  },
  offers: {
    name: 'Torox',
    storageKey: '@offerDisclaimerAccepted_v2',
    runBy: 'earnDisclaimer.offerThirdParty',
    agree: 'earnDisclaimer.offerAgree',
    policies: [
      {
        label: 'earnDisclaimer.privacyPolicy',
        url: setting(process.env.EXPO_PUBLIC_OFFERS_PRIVACY_URL) ?? `${baseUrl}/partner/privacy`,
      },
      {
        label: 'earnDisclaimer.termsOfService',
        url: setting(process.env.EXPO_PUBLIC_OFFERS_TERMS_URL) ?? `${baseUrl}/partner/terms`,
      },
    ],
  },
} as const;

/**
 * Follows the keys above. The access hook also builds a translation key from it, so renaming a
 * wall means renaming that text.
 */
export type OfferWall = keyof typeof OFFER_WALL_PARTNERS;
