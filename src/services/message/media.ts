import type { MediaSnapshot, MessageChoice } from '@/types/message';

/** What the panel beside the chat can show of a reply. */
export type DisplayMode = 'default' | 'lightnovel' | 'manga' | 'video';

const FALLBACK: readonly DisplayMode[] = ['video', 'manga', 'lightnovel', 'default'];

/** The media that a reply was turned into, and the one to show unless the reader has chosen. */
export function displayModes({ mediaSnapshots = [], mangaScenes, videoScenes }: MessageChoice) {
  const has = (...kinds: string[]) =>
    mediaSnapshots.some(({ url, compositionType }) => url && kinds.includes(compositionType ?? ''));
  const available: Record<DisplayMode, boolean> = {
    default: has('foreground', 'background'),
    lightnovel: has('full'),
    manga: Boolean(mangaScenes?.length),
    video: Boolean(videoScenes?.length),
  };
  const modes = (Object.keys(available) as DisplayMode[]).filter(mode => available[mode]);
  return { modes, usual: FALLBACK.find(mode => available[mode]) ?? 'manga' };
}

const WIDE = 16 / 9;

export function aspectRatioOf({ width, height, aspectRatio = '' }: MediaSnapshot) {
  if (width && height) return width / height;
  const [, w, h] = /^\s*(\d+)\s*:\s*(\d+)\s*$/.exec(aspectRatio) ?? [];
  return Number(h) > 0 ? Number(w) / Number(h) : WIDE;
}

export const isPending = ({ streaming, url }: MediaSnapshot) => Boolean(streaming) && !url;

/** The pictures of a reply. While one is being drawn for it here, the one on the server has no place of its own. */
export const lightNovelPictures = ({ mediaSnapshots = [] }: MessageChoice, isDrawing: boolean, now = Date.now()) =>
  mediaSnapshots.filter(
    media =>
      media.mediaType === 'light-novel' &&
      !(isPending(media) && (isDrawing || Date.parse(media.generationExpiry ?? '') < now)),
  );

export const withMedia = (media: MediaSnapshot[] = [], id: string, change: Partial<MediaSnapshot>) =>
  media.map(one => (String(one._id) === String(id) ? { ...one, ...change } : one));
export const withoutMedia = (media: MediaSnapshot[] = [], id: string) =>
  media.filter(({ _id }) => String(_id) !== String(id));
