import { captionOfMedia } from '@/helpers/media/mediaEntries';
import type { MediaRecord } from '@/types/media';

/** Parameters from the screen that wants media picked. Route parameters are always text. */
export interface MediaPickParams {
  mode?: string;
  multiSelect?: string;
  maxSelect?: string;
  requireLoop?: string;
  maxDurationSec?: string;
  confirmBeforeSelect?: string;
  /**
   * "true" if a video is needed for a cover. The user may also create a new one; the parameters below describe the
   * story or character that the cover belongs to.
   */
  forVideoCover?: string;
  returnType?: string;
  contextName?: string;
  recordId?: string;
  compositionType?: string;
  loopFrameUrl?: string;
}

export const createStudioParamsForPicker = (params: MediaPickParams) =>
  Object.fromEntries(
    (['forVideoCover', 'returnType', 'contextName', 'recordId', 'compositionType', 'loopFrameUrl'] as const).flatMap(
      name => (params[name] === undefined ? [] : [[name, params[name]]]),
    ),
  );

interface PickRules {
  isMany: boolean;
  most: number | null;
  onlyLoops: boolean;
  /** Maximum duration in seconds. */
  longest: number | null;
  asksFirst: boolean;
}

const limitOf = (text: unknown) => {
  const limit = Number.parseInt(String(text ?? ''), 10);
  return limit > 0 ? limit : null;
};

export const parseMediaPickRules = (params: MediaPickParams): PickRules => ({
  isMany: String(params.multiSelect) === 'true',
  most: limitOf(params.maxSelect),
  onlyLoops: params.requireLoop === 'true',
  longest: limitOf(params.maxDurationSec),
  asksFirst: params.confirmBeforeSelect === 'true',
});

/** Returns the translation key of the reason, or null if the item can be picked. */
export function findMediaPickProblem(item: MediaRecord, { onlyLoops, longest }: PickRules): string | null {
  if (!item.url || item.streaming) return 'gallery.error.mediaNotReady';
  if (item.type !== 'video') return null;
  if (onlyLoops && !item.isLoop) return 'media.videoCoverLoopOnly';
  return longest && Number(item.duration) > longest ? 'media.videoTooLongSelect' : null;
}

export const filterPickableMedia = <Item extends MediaRecord>(items: readonly Item[], rules: PickRules) =>
  items.filter(item => !findMediaPickProblem(item, rules));

const IMAGE_FIELDS = ['_id', '_galleryId', 'url', 'aspectRatio', 'width', 'height', 'description'] as const;
const VIDEO_FIELDS = [
  '_id',
  '_galleryId',
  'type',
  'url',
  'originalUrl',
  'thumbnailUrl',
  'sourceImageUrl',
  'lastFrameUrl',
  'videoCoverUrl',
  'videoCoverThumbnailUrl',
  'isLoop',
  'aspectRatio',
  'width',
  'height',
  'duration',
  'description',
] as const;

export const createPickedMedia = (item: MediaRecord) =>
  Object.fromEntries(
    (item.type === 'video' ? VIDEO_FIELDS : IMAGE_FIELDS)
      .filter(field => item[field] !== undefined)
      .map(field => [field, field === 'description' ? captionOfMedia(item) : item[field]]),
  ) as unknown as MediaRecord;
