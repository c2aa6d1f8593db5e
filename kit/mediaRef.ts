/**
 * Records refer to media as `media://covers/lantern.webp`. Responses contain full URLs made for each caller, because
 * clients reach this server under different addresses, such as the Android emulator.
 */
export const MEDIA_REF_SCHEME = 'media://';

export const createMediaRef = (path: string) => MEDIA_REF_SCHEME + path;

/** Returns null if the reference isn't a file of this server. */
export const getPathOfMediaRef = (ref: string) =>
  ref.startsWith(MEDIA_REF_SCHEME) ? ref.slice(MEDIA_REF_SCHEME.length).split('?')[0]! : null;
