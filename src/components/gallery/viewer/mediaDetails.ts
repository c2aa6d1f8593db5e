/*
 * Derives what the gallery shows and does with a media record: its kind, origin, owner, model,
 * size, cost, download name and the form that can make it again. The functions keep no state and
 * cope with missing fields, giving an empty text, null or a default instead of throwing.
 */
import {
  DEFAULT_IMAGE_EXTENSION,
  DEFAULT_VIDEO_EXTENSION,
  SUPPORTED_IMAGE_EXTENSIONS,
  SUPPORTED_VIDEO_EXTENSIONS,
} from '@/constants/media';
import { MANA_MULTIPLIER } from '@/constants/money';
import type { MediaRecord } from '@/types/media';

type Translate = (key: string, values?: Record<string, unknown>) => string;

export const isVideoMedia = ({ type }: MediaRecord) => type === 'video';

export const isGeneratedMedia = (item: MediaRecord) =>
  Boolean(
    item.imageGenUsageSnapshot ||
      item._imageGenUsageId ||
      item.videoGenUsageSnapshot ||
      item._videoGenUsageId ||
      item.musicGenUsageSnapshot ||
      item._musicGenUsageId,
  );

/** Records without an owner belong to the current user. */
export function isOwn({ _userId, userId = _userId }: MediaRecord, readerId: string | undefined) {
  // `_userId` wins over `userId` when both are set.
  const owner = _userId ?? userId;
  // Signed-out readers own nothing, not even a record without an owner.
  return readerId !== undefined && (!owner || owner === readerId);
}

export function getMediaModelName({ imageGenUsageSnapshot, videoGenUsageSnapshot }: MediaRecord) {
  // The snapshot may hold the model as plain text or as an object with a name; an image snapshot
  // goes before a video one.
  const model = imageGenUsageSnapshot?.model ?? videoGenUsageSnapshot?.model;
  return typeof model === 'string' ? model : model?.name;
}

/** Text such as "Widescreen (16:9) • 1280×720". */
export function formatMediaSize({ aspectRatio, width, height }: MediaRecord, t: Translate) {
  const shape = String(aspectRatio ?? '');
  // Colons become underscores because i18next reads a colon in a key as a namespace separator:
  // `16:9` is looked up as `16_9`. The empty default keeps a missing translation from showing its
  // key.
  const name = shape.includes(':') && t(`imageEdit.aspectRatios.${shape.replaceAll(':', '_')}`, { defaultValue: '' });
  // Parts that don't apply are false or empty and are filtered out, so no stray bullet remains.
  return [
    shape.includes(':') && (name ? `${name} (${shape})` : shape),
    Boolean(width && height) && `${width}×${height}`,
  ]
    .filter(Boolean)
    .join(' • ');
}

export function formatMediaCost({ imageGenUsageSnapshot, videoGenUsageSnapshot }: MediaRecord, t: Translate) {
  // A cost of zero gives an empty text, just like an unknown cost.
  const cost = imageGenUsageSnapshot?.cost ?? videoGenUsageSnapshot?.cost;
  return cost ? `${(cost * MANA_MULTIPLIER).toFixed(2)} ${t('units.manaArcane')}` : '';
}

export function createMediaFileName(item: MediaRecord) {
  const [kind, known, usual] = isVideoMedia(item)
    ? ['video', SUPPORTED_VIDEO_EXTENSIONS, DEFAULT_VIDEO_EXTENSION]
    : ['image', SUPPORTED_IMAGE_EXTENSIONS, DEFAULT_IMAGE_EXTENSION];
  // Reads the same URL that the download prefers, so the name fits the saved file. What follows
  // the last dot counts only if it is a supported ending.
  const ending = (item.originalUrl || item.url || '').split('?')[0]!.split('.').at(-1)!.toLowerCase();
  return `${kind}_${item._id}.${known.includes(ending) ? ending : usual}`;
}

/** Returns null if no page has a form for this item. */
export function getStudioPathForMedia(item: MediaRecord): string | null {
  const { inputSnapshot } = item.videoGenUsageSnapshot ?? {};
  const { prompt, _imageGenModelId, _referenceMediaIds } = item.imageGenUsageSnapshot ?? {};
  // Only version 1 of the video input has a form; an image needs both its prompt and its model id.
  const route = isVideoMedia(item)
    ? inputSnapshot?.version === 1 && `creation/generate-${inputSnapshot.mode === 'loop' ? 'loop-cover' : 'video'}`
    : prompt && _imageGenModelId && `creation/${_referenceMediaIds?.length ? 'edit' : 'generate'}-image`;
  return route ? `/${route}` : null;
}
