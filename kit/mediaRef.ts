/**
 * Records name their pictures and sounds as `media://covers/lantern.webp`. Only answers carry full addresses, made for
 * each caller: the same records serve a page on this machine, another port and the Android emulator.
 */
export const SCHEME = 'media://';

export const mediaRef = (path: string) => SCHEME + path;

/** The path below the media folders of a reference, or null when it is no file of this server. */
export const pathOfRef = (ref: string) => (ref.startsWith(SCHEME) ? ref.slice(SCHEME.length).split('?')[0]! : null);
