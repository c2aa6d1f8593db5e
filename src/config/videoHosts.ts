import { EDITIONS } from './editions';
import { origin, setting } from './origin';

const { host, fallbackHost } = EDITIONS.nuvo.media;

/** Hosts whose videos the server can read to determine their length and size. */
export const VIDEO_HOSTS: readonly string[] = setting(process.env.EXPO_PUBLIC_VIDEO_HOSTS)
  ?.toLowerCase()
  .split(/[\s,]+/) ?? [
  origin(host)!.replace(/^https?:\/\//, ''),
  ...(fallbackHost ? [origin(fallbackHost)!.replace(/^https?:\/\//, '')] : []),
  'storage.googleapis.com',
  'firebasestorage.googleapis.com',
];
