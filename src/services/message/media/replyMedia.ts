/*
 * Pure functions decide what the media panel shows for a reply: which display modes it has, which
 * message it follows, which pictures are listed and in what shape. The mode functions build on
 * each other, as listMediaDisplayModes finds the modes with content and chooseMediaDisplayMode
 * settles on one. Lists are never changed in place, and the update and remove helpers return new
 * arrays for the caller to store.
 */
import { selectedChoice } from '@/services/chat/messages/messages';
import type { MangaScene, MediaSnapshot, Message, MessageChoice, VideoScene } from '@/types/message';

export type MediaDisplayMode = 'default' | 'lightnovel' | 'manga' | 'video';

export const DISPLAY_MODE_OF_MEDIA_KIND = {
  manga: 'manga',
  'light-novel': 'lightnovel',
  video: 'video',
} as const satisfies Record<string, MediaDisplayMode>;

/**
 * The first available entry becomes the usual mode. This order differs from the one in which modes
 * are listed.
 */
const FALLBACK: readonly MediaDisplayMode[] = ['video', 'manga', 'lightnovel', 'default'];

export function listMediaDisplayModes({ mediaSnapshots = [], mangaScenes, videoScenes }: MessageChoice) {
  // A picture counts only once it has a url. A missing compositionType becomes '', which matches
  // none of the kinds asked for.
  const has = (...kinds: string[]) =>
    mediaSnapshots.some(({ url, compositionType }) => url && kinds.includes(compositionType ?? ''));
  const available: Record<MediaDisplayMode, boolean> = {
    default: has('foreground', 'background'),
    lightnovel: has('full'),
    manga: Boolean(mangaScenes?.length),
    video: Boolean(videoScenes?.length),
  };
  const modes = (Object.keys(available) as MediaDisplayMode[]).filter(mode => available[mode]);
  return { modes, usual: FALLBACK.find(mode => available[mode]) ?? 'manga' };
}

/**
 * The chosen mode is kept if the reply has it or if it is the one being made. With chosen and
 * making both 'video' and only full pictures present, the result is 'video'; without making it is
 * 'lightnovel'.
 */
export function chooseMediaDisplayMode(
  choice: MessageChoice,
  chosen?: string,
  making?: MediaDisplayMode,
): MediaDisplayMode {
  const { modes, usual } = listMediaDisplayModes(choice);
  const wanted = [making, ...modes].find(mode => mode === chosen);
  // Without content the usual mode would be 'manga', so an empty reply is given 'default' here
  // instead.
  return wanted ?? (modes.length ? usual : 'default');
}

export const listFullPanelPictures = ({ mediaSnapshots = [] }: MessageChoice) =>
  mediaSnapshots.filter(({ compositionType, url }) => compositionType === 'full' && url);

export const getPictureDescription = ({ description, imagePrompt, imageGenUsageSnapshot }: MediaSnapshot) =>
  description || imagePrompt || imageGenUsageSnapshot?.prompt;

export type OpeningMessageMediaKind = 'manga' | 'video';

/**
 * A kind is listed only if the reply has no llmUsages and each scene of that kind is completed,
 * has pages or beats, and carries no usage records or edit history.
 */
export function listOpeningMessageMediaKinds({
  llmUsages,
  mangaScenes = [],
  videoScenes = [],
}: MessageChoice): OpeningMessageMediaKind[] {
  if (llmUsages?.length) return [];
  const isGiven = (scene: MangaScene | VideoScene) => {
    const { status, llmUsages: ofText, imageGenUsages, videoGenUsages } = scene as MangaScene & VideoScene;
    const parts = 'pages' in scene ? scene.pages : 'beats' in scene ? scene.beats : undefined;
    const isPaid = [ofText, imageGenUsages, videoGenUsages].some(usages => usages?.length);
    return (
      status === 'completed' && !isPaid && Boolean(parts?.length) && !parts!.some(part => part.editHistory?.length)
    );
  };
  // The length check is needed because every() is true for an empty list.
  const all = (scenes: (MangaScene | VideoScene)[]) => scenes.length > 0 && scenes.every(isGiven);
  return [...(all(mangaScenes) ? ['manga' as const] : []), ...(all(videoScenes) ? ['video' as const] : [])];
}

export const hasMediaInChoice = (choice?: MessageChoice) =>
  [choice?.mediaSnapshots, choice?.mangaScenes, choice?.videoScenes].some(list => list?.length);

interface Sight {
  /** The chat's messages, newest first. */
  messages: readonly Message[];
  viewedId: string | null;
  /** The message whose reply is streaming; it is skipped until the reply is complete. */
  toldId?: string;
  /** The reply for which media are being created. It is shown although it has no media yet. */
  makingId?: string;
  /** The message whose media were shown last. */
  before?: Message;
}

/**
 * Looks from the viewed message towards older ones, skipping the streaming one. If the message
 * found has no media and none are being made for it, the panel stays with the message shown
 * before.
 */
export function findMessageForMediaPanel({ messages, viewedId, toldId, makingId, before }: Sight): Message | undefined {
  // An unknown or null viewedId gives -1, which is raised to 0, the newest message.
  const viewed = Math.max(
    0,
    messages.findIndex(({ _id }) => _id === viewedId),
  );
  const picked = messages.slice(viewed).find(({ _id }) => _id !== toldId) ?? messages[viewed];
  const choice = selectedChoice(picked);
  if (!before || choice?._id === makingId || hasMediaInChoice(choice)) return picked;
  // The current copy of the earlier message is preferred, since before may hold outdated data.
  return messages.find(({ _id }) => _id === before._id) ?? before;
}

const WIDE = 16 / 9;

export function getAspectRatioOfPicture({ width, height, aspectRatio = '' }: MediaSnapshot) {
  if (width && height) return width / height;
  const [, w, h] = /^\s*(\d+)\s*:\s*(\d+)\s*$/.exec(aspectRatio) ?? [];
  // Without a match h is undefined and Number(h) is NaN, which fails the comparison just as 0
  // does.
  return Number(h) > 0 ? Number(w) / Number(h) : WIDE;
}

/**
 * A pending picture without generationExpiry doesn't expire in the list below, because
 * Date.parse('') is NaN and NaN < now is false.
 */
export const isPending = ({ streaming, url }: MediaSnapshot) => Boolean(streaming) && !url;

/** The pictures of a reply. While this device is waiting for one, its unfinished record on the server is left out. */
export const listLightNovelPictures = ({ mediaSnapshots = [] }: MessageChoice, isDrawing: boolean, now = Date.now()) =>
  mediaSnapshots.filter(
    media =>
      media.mediaType === 'light-novel' &&
      !(isPending(media) && (isDrawing || Date.parse(media.generationExpiry ?? '') < now)),
  );

/**
 * Ids are compared as strings. An unknown id leaves the entries as they are, and a missing list
 * becomes an empty one.
 */
export const updatePictureInList = (media: MediaSnapshot[] = [], id: string, change: Partial<MediaSnapshot>) =>
  media.map(one => (String(one._id) === String(id) ? { ...one, ...change } : one));
export const removePictureFromList = (media: MediaSnapshot[] = [], id: string) =>
  media.filter(({ _id }) => String(_id) !== String(id));
