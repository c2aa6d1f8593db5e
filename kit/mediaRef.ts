/**
 * Records refer to media as `media://covers/lantern.webp`. Answers contain full URLs made for each caller, because
 * clients reach this server under different addresses, such as the Android emulator.
 */
export const SCHEME = 'media://';

export const mediaRef = (path: string) => SCHEME + path;

/** The path of a reference below the media folders; null if it isn't a file of this server. */
export const pathOfRef = (ref: string) => (ref.startsWith(SCHEME) ? ref.slice(SCHEME.length).split('?')[0]! : null);
