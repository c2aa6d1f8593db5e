import { normalizeOrigin } from '@/config/origin';
import { MEDIA_URL, SITE } from '@/config/platform';

const HOSTS = [MEDIA_URL, normalizeOrigin(SITE.media.fallbackHost ?? undefined)].flatMap(host =>
  host ? `${host.toLowerCase()}/` : [],
);

/**
 * Whether a URL belongs to this application's media host. Images from other hosts in a text could track readers or be
 * of any size. Paths with ".." are refused.
 */
export const isMediaUrlOfOurServer = (address: string) =>
  HOSTS.some(host => address.toLowerCase().startsWith(host)) && !/\.\.|%2e|\\/i.test(address);
