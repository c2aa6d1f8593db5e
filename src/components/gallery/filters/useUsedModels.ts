import { useEffect, useState } from 'react';
import { api } from '@/helpers/net/api';
import type { MediaType } from '@/types/media';

/** A model that some of the user's media were generated with. */
export interface UsedModel {
  _id: string;
  name: string;
  presets?: { aspectRatio: string; label: string }[];
}
type Answer = UsedModel[] | { imageGenModels?: UsedModel[]; videoGenModels?: UsedModel[] };

async function load(mediaType: MediaType) {
  const { data } =
    mediaType === 'music'
      ? await api.get<Answer>('/music/models')
      : await api.get<Answer>('/media/filter-options', { params: { type: mediaType } });
  if (Array.isArray(data)) return data;
  return (mediaType === 'video' ? data?.videoGenModels : data?.imageGenModels) ?? [];
}

export type UsedModelsCache = Map<MediaType, UsedModel[]>;

/**
 * Models for the filter, loaded when first needed: null while loading, empty if the request failed. The result is
 * stored in `known` for the next time.
 */
export function useUsedModels(mediaType: MediaType, isWanted: boolean, known: UsedModelsCache) {
  const [models, setModels] = useState<UsedModel[] | null>(known.get(mediaType) ?? null);
  const isMissing = isWanted && !models;
  useEffect(() => {
    if (!isMissing) return;
    let isCurrent = true;
    load(mediaType)
      .catch(() => [])
      .then(list => {
        if (!isCurrent) return;
        if (list.length) known.set(mediaType, list);
        setModels(list);
      });
    return () => {
      isCurrent = false;
    };
  }, [isMissing, mediaType, known]);
  return models;
}
