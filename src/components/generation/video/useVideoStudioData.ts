/*
 * Loads what the video form needs in one record: models, video folders, the picture folder and, on
 * request, the settings of an earlier video. The requests run in parallel, and only the models are
 * essential.
 */
import { useServerRecord } from '@/components/kit/useServerRecord';
import { hasVideoPrice } from '@/helpers/media/videoRules';
import { api } from '@/helpers/net/api';
import { dataOfResponse } from '@/helpers/net/apiTypes';
import { useAppSelector } from '@/redux/store';
import type { VideoInput } from '@/types/answers/videos';
import type { Gallery, GenerationModel } from '@/types/media';

export interface VideoStudioData {
  models: GenerationModel[];
  galleries: Gallery[];
  /** Folder for pictures that are uploaded in the form. */
  pictureGalleryId?: string;
  /** Settings of another video to use again; null if they are not available. */
  reused?: VideoInput | null;
}

const foldersFor = async (mediaType: string) =>
  (await api.get<Gallery[]>('galleries', { params: { mediaType } })).data ?? [];
/**
 * Falls back to the first folder if none is the default, and gives undefined for an empty list.
 */
const usual = (galleries: readonly Gallery[]) => galleries.find(({ isDefault }) => isDefault) ?? galleries[0];

export function useVideoStudioData(reuseMediaId?: string) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const isSettled = useAppSelector(({ auth }) => auth.signInSettled);
  // The key contains the user and the reused video, so their records don't mix. Nothing is loaded
  // until the user is known.
  const record = useServerRecord<VideoStudioData>({
    key: `${userId} film ${reuseMediaId}`,
    enabled: userId !== undefined,
    async load() {
      const reuse = (id: string) =>
        api.get(`media/${id}/video-generation-input`).then(
          answer => {
            const input = dataOfResponse(answer);
            // Input of another version is treated like a failed request, because the form can read
            // version 1 only.
            return input?.version === 1 ? input : null;
          },
          () => null,
        );
      // A failed models request makes the whole load fail. The others fall back to an empty list
      // or null, and `reused` stays undefined if no reuse was asked for.
      const [answer, galleries, pictureFolders, reused] = await Promise.all([
        api.get('video-generation/models'),
        foldersFor('video').catch(() => []),
        foldersFor('image').catch(() => []),
        reuseMediaId ? reuse(reuseMediaId) : undefined,
      ]);
      return {
        models: (dataOfResponse(answer)?.models ?? []).filter(hasVideoPrice),
        galleries,
        pictureGalleryId: usual(pictureFolders)?._id,
        reused,
      };
    },
  });
  // A missing user counts as signed out only after the sign-in has settled, as the id may still
  // arrive before that.
  return { ...record, userId, isSignedOut: isSettled && userId === undefined };
}
