import { CURRENT_EDITION, EDITION_PROFILES } from './editions';
import { createEditionTextConverter } from './editionWords';
import { normalizeOrigin, setting } from './origin';

export type { EditionProfile } from './editions';

export const PLATFORM_NUVO = 'nuvo';
export const PLATFORM_VESK = 'vesk';
export const PLATFORM = CURRENT_EDITION;
export const IS_VESK = PLATFORM === PLATFORM_VESK;

export const SITE = EDITION_PROFILES[PLATFORM];
export const SITE_NAME = SITE.name;
export const SITE_URL = SITE.url;
export const MEDIA_URL = normalizeOrigin(SITE.media.host)!;

export const mediaUrl = (path: string) => `${MEDIA_URL}/${path}`;

export const siteLink = (path = '') => SITE_URL + (path && !path.startsWith('/') ? `/${path}` : path);

export function isClosedOnSite(path: string) {
  const asked = String(path).replace(/\/$/, '');
  return (SITE.closedRoutes ?? []).some(entry =>
    entry.endsWith('$') ? asked === entry.slice(0, -1) : asked === entry || asked.startsWith(`${entry}/`),
  );
}

const hosts = (value: string | undefined, fallback: string[]) =>
  setting(value)
    ?.toLowerCase()
    .split(/[\s,]+/) ?? fallback;

const SISTER_DOCS_HOSTS = hosts(process.env.EXPO_PUBLIC_SISTER_DOCS_HOSTS, [
  'docs.velmoranuvo.example',
  'wiki.velmoranuvo.example',
]);
const SISTER_WEB_HOSTS = hosts(process.env.EXPO_PUBLIC_SISTER_WEB_HOSTS, [
  'renvi.velmora.example',
  'velmora.example',
  'www.velmora.example',
  'velmoranuvo.example',
  'www.velmoranuvo.example',
  'store.velmoranuvo.example',
]);

/**
 * Converts a link to the sister edition of this website into a link to this one; returns null if the page doesn't exist
 * here.
 */
export function linkOnSite<T>(url: T): T | string | null {
  if (!IS_VESK || typeof url !== 'string') return url;
  const [, host = '', path = ''] = /^https?:\/\/([^/?#]*)([^?#]*)/i.exec(url) ?? [];
  if (SISTER_DOCS_HOSTS.includes(host.toLowerCase()) && path.startsWith('/books/terms-policies/')) {
    return SITE.docsUrl.replace(/\/$/, '') + path;
  }
  return SISTER_WEB_HOSTS.includes(host.toLowerCase()) ? null : url;
}

/** Removes the last paragraph of a text, which describes a visibility boost that this edition doesn't offer. */
export function withoutBoostNote<T>(text: T): T | string {
  if (SITE.sfwBoost || typeof text !== 'string') return text;
  return text.replace(/\n\n\+\d+%[^\n]*$/, '');
}

const rewriteWords = createEditionTextConverter(EDITION_PROFILES.nuvo, SITE);

/**
 * Texts are written with the product names of the nuvo edition; this replaces them with those of the running edition.
 */
export function withSiteName<T>(text: T, language = ''): T | string {
  return IS_VESK && typeof text === 'string' ? rewriteWords(text, language) : text;
}
