/*
 * Describes the two editions of the website: their names, addresses, currencies and the features
 * that are switched on. Both profiles are built when the module loads, whichever edition is
 * running. The running edition takes its addresses from the environment, while the other one gets
 * addresses derived from its domain. Code can therefore look up the sister's profile as well, for
 * instance to convert texts between the two.
 */
import { baseUrl, normalizeOrigin, setting } from './origin';

type EarnSwitch = 'discord' | 'ads' | 'surveys' | 'renvi' | 'checkin' | 'offers' | 'referral' | 'creator';
type Size = { width: number; height: number };

type EditionKey = 'nuvo' | 'vesk';

/**
 * Switches without a question mark must be set in both profiles, so the compiler reports an
 * edition that forgets a new one. `Readonly` protects only the top level, not nested objects such
 * as `currency`.
 */
export type EditionProfile = Readonly<{
  name: string;
  domain: string;
  url: string;
  contactEmail: string;
  docsUrl: string;
  aboutUs: boolean;
  storeBilling: boolean;
  appDownloads: boolean;
  apk?: { manifestUrl: string; page: string };
  ads: boolean;
  earn?: Partial<Record<EarnSwitch, boolean>>;
  adultsOnly: boolean;
  renvi: boolean;
  plus: boolean;
  gifts: boolean;
  roadmap: boolean;
  socials: boolean;
  music: boolean;
  musicCreation: boolean;
  musicPublishing: boolean;
  storylinePublishing: boolean;
  freeModels: boolean;
  transferIn: boolean;
  importFromSister: boolean;
  contests: boolean;
  creatorVerification: boolean;
  creatorBenefits: boolean;
  sfwBoost: boolean;
  partnerSharing: boolean;
  signInProviders: ('google' | 'apple' | 'facebook')[];
  assistantName?: string;
  closedRoutes?: string[];
  currency: { free: string; paid: string };
  /** `host` and `fallbackHost` are host names without a scheme, or full origins if they don't use HTTPS. */
  media: { host: string; fallbackHost: string | null; bucket: string };
  logoWithIcon?: boolean;
  logo?: Size;
  logoCompact?: Size;
}>;

type Addresses = Pick<EditionProfile, 'domain' | 'url' | 'contactEmail' | 'docsUrl' | 'media'>;

function ownAddresses(contactEmail: string): Addresses {
  const url = normalizeOrigin(process.env.EXPO_PUBLIC_SITE_URL) ?? baseUrl;
  return {
    domain: url.replace(/^https?:\/\/(www\.)?/, ''),
    url,
    contactEmail: setting(process.env.EXPO_PUBLIC_CONTACT_EMAIL) ?? contactEmail,
    docsUrl: `${normalizeOrigin(process.env.EXPO_PUBLIC_DOCS_URL) ?? baseUrl}/`,
    media: {
      host: setting(process.env.EXPO_PUBLIC_MEDIA_HOST) ?? `${baseUrl}/media`,
      fallbackHost: setting(process.env.EXPO_PUBLIC_MEDIA_FALLBACK_HOST) ?? null,
      bucket: setting(process.env.EXPO_PUBLIC_MEDIA_BUCKET) ?? 'veskara-local',
    },
  };
}

/** URLs of the sister edition (the other version of this website), as they appear in its texts. */
function sisterAddresses(domain: string): Addresses {
  // The bucket is the domain up to its first dot, so "velmoranuvo.example" gives "velmoranuvo".
  return {
    domain,
    url: `https://www.${domain}`,
    contactEmail: `hello@${domain}`,
    docsUrl: `https://docs.${domain}/`,
    media: { host: `media.${domain}`, fallbackHost: null, bucket: domain.replace(/\..*/, '') },
  };
}

/**
 * Any value other than "nuvo", or none, selects "vesk". This must be defined above the profiles,
 * which read it while they are built. Expo inlines such variables only where they are written out
 * as `process.env.NAME`, so a computed key wouldn't work.
 */
export const CURRENT_EDITION: EditionKey = process.env.EXPO_PUBLIC_EDITION === 'nuvo' ? 'nuvo' : 'vesk';

/**
 * The domain passed in is a default. For the running edition it only supplies the contact address,
 * and for the other one `EXPO_PUBLIC_SISTER_DOMAIN` replaces it if set.
 */
const addresses = (edition: EditionKey, domain: string) =>
  edition === CURRENT_EDITION
    ? ownAddresses(`hello@${domain}`)
    : sisterAddresses(setting(process.env.EXPO_PUBLIC_SISTER_DOMAIN) ?? domain);

const nuvo: EditionProfile = {
  name: 'VELMORA NUVO',
  ...addresses('nuvo', 'velmoranuvo.example'),
  aboutUs: true,
  storeBilling: true,
  appDownloads: true,
  ads: true,
  earn: {
    discord: true,
    ads: true,
    surveys: true,
    renvi: true,
    checkin: true,
    offers: true,
    referral: true,
    creator: true,
  },
  adultsOnly: false,
  renvi: true,
  plus: true,
  gifts: true,
  roadmap: true,
  socials: true,
  music: true,
  musicCreation: true,
  musicPublishing: true,
  storylinePublishing: true,
  freeModels: true,
  transferIn: false,
  importFromSister: false,
  contests: true,
  creatorVerification: true,
  creatorBenefits: true,
  sfwBoost: true,
  partnerSharing: true,
  signInProviders: ['google', 'apple', 'facebook'],
  currency: { free: 'Zuzu', paid: 'Ruzizo' },
};

/**
 * Computed before the profile, because the links to the Android app are built from the media host
 * and the site URL.
 */
const veskAddresses = addresses('vesk', 'veskara.example');

const vesk: EditionProfile = {
  name: 'VESKARA',
  ...veskAddresses,
  aboutUs: false,
  storeBilling: false,
  appDownloads: false,
  apk: {
    manifestUrl: `${normalizeOrigin(veskAddresses.media.host)}/app/android.json`,
    page: `${veskAddresses.url}/download`,
  },
  ads: false,
  earn: { checkin: true, surveys: true, offers: true },
  adultsOnly: false,
  renvi: false,
  plus: false,
  gifts: false,
  roadmap: false,
  socials: false,
  music: true,
  musicCreation: true,
  musicPublishing: true,
  storylinePublishing: false,
  freeModels: false,
  transferIn: true,
  importFromSister: true,
  contests: false,
  creatorVerification: false,
  creatorBenefits: false,
  sfwBoost: false,
  partnerSharing: false,
  signInProviders: ['google'],
  assistantName: 'Lumari',
  closedRoutes: [
    '/aboutUs',
    '/roadmap',
    '/redeem',
    '/gift-terms',
    '/blog',
    '/download',
    '/earn-mana-ads',
    '/ads',
    '/redemption-centre',
  ],
  currency: { free: 'Dova', paid: 'Diriv' },
  logoWithIcon: true,
  logo: { width: 123, height: 41 },
  logoCompact: { width: 132, height: 44 },
};

/**
 * The type requires a profile for each edition key, so a new key doesn't compile until its profile
 * is added here.
 */
export const EDITION_PROFILES: Record<EditionKey, EditionProfile> = { nuvo, vesk };
