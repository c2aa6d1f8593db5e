import { EDITION_PROFILES } from './editions';
import { normalizeOrigin, setting } from './origin';

const { host, fallbackHost } = EDITION_PROFILES.nuvo.media;

/** Hosts whose videos the server can read to determine their length and size. */
export const VIDEO_HOSTS_READABLE_BY_SERVER: readonly string[] = setting(process.env.EXPO_PUBLIC_VIDEO_HOSTS)
  ?.toLowerCase()
  .split(/[\s,]+/) ?? [
  normalizeOrigin(host)!.replace(/^https?:\/\//, ''),
  ...(fallbackHost ? [normalizeOrigin(fallbackHost)!.replace(/^https?:\/\//, '')] : []),
  'storage.googleapis.com',
  'firebasestorage.googleapis.com',
];
