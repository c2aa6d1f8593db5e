/*
 * Gathers what an image form needs for one action: its models, the image galleries, the background
 * removers and, if an id is given, the opened picture. The requests run in parallel once a user id
 * is known, and their results are kept under a key of user, action and picture. The sign-in state
 * is returned with them.
 */
import { useRecord } from '@/components/kit/useRecord';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { Gallery, GenerationModel, MediaRecord } from '@/types/media';

type Action = NonNullable<GenerationModel['actions']>[number];

async function listOf<Row>(path: string, params: Record<string, string>) {
  const { data } = await api.get<Row[]>(path, { params });
  return data ?? [];
}

export interface StudioLists {
  models: GenerationModel[];
  galleries: Gallery[];
  removers: GenerationModel[];
  /** The picture that the page was opened with; null when it is gone. */
  picture: MediaRecord | null;
}

/** What a picture's form offers. It is read once for whoever is signed in, however their credit changes meanwhile. */
export function useStudioLists(action: Action, mediaId?: string) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Until sign-in has settled, a missing user id does not yet count as signed out.
  const isSettled = useAppSelector(({ auth }) => auth.signInSettled);
  const record = useRecord<StudioLists>({
    key: `${userId} ${action} ${mediaId}`,
    enabled: userId !== undefined,
    async load() {
      // For `remove-background`, `models` already holds the removers, so no second request is
      // made. Otherwise a failed remover request only empties that list, whereas a failure of any
      // other request rejects the load.
      const [models, galleries, removers, media] = await Promise.all([
        listOf<GenerationModel>('/image-generation/models', { actions: action }),
        listOf<Gallery>('/galleries', { mediaType: 'image' }),
        action === 'remove-background'
          ? []
          : listOf<GenerationModel>('/image-generation/models', { actions: 'remove-background' }).catch(() => []),
        mediaId ? api.get<{ media?: MediaRecord }>(`/media/${mediaId}`) : null,
      ]);
      return { models, galleries, removers, picture: media?.data?.media ?? null };
    },
  });
  return { ...record, userId, isSignedOut: isSettled && userId === undefined };
}
