/*
 * Loads the models, galleries and lyrics rates that the song studio needs for the signed-in user.
 * The record's key contains the user id, which keeps the records of different users apart, and
 * loading is enabled only once that id is known.
 */
import { useServerRecord } from '@/components/kit/useServerRecord';
import { api } from '@/helpers/net/api';
import { dataOfResponse } from '@/helpers/net/apiTypes';
import { useAppSelector } from '@/redux/store';
import type { LyricsRate } from '@/types/answers/songs';
import type { Gallery, GenerationModel } from '@/types/media';

export interface SongStudioData {
  models: GenerationModel[];
  galleries: Gallery[];
  rates?: Partial<Record<'generate' | 'edit', LyricsRate>>;
}

export function useSongStudioData() {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const isSettled = useAppSelector(({ auth }) => auth.signInSettled);
  const record = useServerRecord<SongStudioData>({
    key: `${userId} song`,
    enabled: userId !== undefined,
    async load() {
      const params = { mediaType: 'music' };
      // The three requests run at once. Galleries and rates fall back to an empty list and
      // undefined when they fail, but a failed request for models rejects the whole load.
      const [models, galleries, rates] = await Promise.all([
        api.get<GenerationModel[]>('music/models').then(dataOfResponse),
        api.get<Gallery[]>('galleries', { params }).then(
          answer => dataOfResponse(answer) ?? [],
          () => [],
        ),
        api.get('lyrics/model').then(
          answer => dataOfResponse(answer) ?? undefined,
          () => undefined,
        ),
      ]);
      return { models: Array.isArray(models) ? models : [], galleries, rates };
    },
  });
  // Until sign-in has settled, a missing user id doesn't yet mean that the user is signed out.
  return { ...record, userId, isSignedOut: isSettled && userId === undefined };
}
