import { origin } from '@/config/origin';
import { MEDIA_URL, SITE } from '@/config/platform';

const HOSTS = [MEDIA_URL, origin(SITE.media.fallbackHost ?? undefined)].flatMap(host =>
  host ? `${host.toLowerCase()}/` : [],
);

/**
 * Whether a picture or a film lies with this application's own media, where it was measured when it came in. Any other
 * machine learns from a text who reads it, when and where, and may send whatever it likes. A way back out is none in.
 */
export const isOwnMedia = (address: string) =>
  HOSTS.some(host => address.toLowerCase().startsWith(host)) && !/\.\.|%2e|\\/i.test(address);
