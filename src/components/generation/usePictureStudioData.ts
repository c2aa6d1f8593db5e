/*
 * Loads everything an image studio needs: models, galleries, background removers, the picture to
 * work on and the settings of an earlier picture to reuse. The first round of requests runs in
 * parallel. Settings come afterwards, because they need the loaded models, the earlier picture and
 * its reference pictures. The record is kept per user, action and both picture ids.
 */
import { useServerRecord } from '@/components/kit/useServerRecord';
import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { Gallery, GenerationModel, MediaRecord } from '@/types/media';
import { getPictureSettingsFromMedia } from './pictureForm';

type Action = NonNullable<GenerationModel['actions']>[number];

async function listOf<Row>(path: string, params: Record<string, string>) {
  const { data } = await api.get<Row[]>(path, { params });
  return data ?? [];
}

export interface PictureStudioData {
  models: GenerationModel[];
  galleries: Gallery[];
  removers: GenerationModel[];
  /** Picture from the URL; null if it no longer exists. */
  picture: MediaRecord | null;
  /** Settings of another picture, to use again. */
  settings: ReturnType<typeof getPictureSettingsFromMedia> | null;
}

/**
 * The response may hold one record, several or none; the result is an array in each case, so
 * callers can destructure it.
 */
const mediaAt = async (ids: string) =>
  [(await api.get<{ media?: MediaRecord | MediaRecord[] }>(`/media/${ids}`)).data?.media ?? []].flat();

/**
 * Reference pictures are optional: without ids no request is made, and a failed one gives an empty
 * list, so the other settings can still be reused. Several ids go into one request, joined by
 * commas.
 */
async function loadSourcePictures({ imageGenUsageSnapshot }: MediaRecord) {
  const ids = imageGenUsageSnapshot?._referenceMediaIds ?? [];
  return ids.length ? mediaAt(ids.join()).catch(() => []) : [];
}

export function usePictureStudioData(action: Action, mediaId?: string, reuseMediaId?: string) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const isSettled = useAppSelector(({ auth }) => auth.signInSettled);
  const record = useServerRecord<PictureStudioData>({
    key: `${userId} ${action} ${mediaId} ${reuseMediaId}`,
    enabled: userId !== undefined,
    async load() {
      // Without an id the array is empty, so `picture` becomes null and `used` stays undefined.
      const [models, galleries, removers, [picture = null], [used]] = await Promise.all([
        listOf<GenerationModel>('/image-generation/models', { actions: action }),
        listOf<Gallery>('/galleries', { mediaType: 'image' }),
        action === 'remove-background'
          ? []
          : listOf<GenerationModel>('/image-generation/models', { actions: 'remove-background' }).catch(() => []),
        mediaId ? mediaAt(mediaId) : [],
        reuseMediaId ? mediaAt(reuseMediaId) : [],
      ]);
      // A requested picture that is absent from the response fails the whole load with a
      // translated message. An absent picture for reuse only leaves `settings` null.
      if (mediaId && !picture) return Promise.reject({ message: i18n.t('imageEdit.error.mediaNotFound') });
      const settings = used ? getPictureSettingsFromMedia(used, await loadSourcePictures(used), models) : null;
      return { models, galleries, removers, picture, settings };
    },
  });
  return { ...record, userId, isSignedOut: isSettled && userId === undefined };
}
