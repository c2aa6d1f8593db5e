/*
 * Loads the generation models that the model filter offers, once they are wanted, and keeps them
 * in a cache owned by the caller. A cached list is used at once without a request. The map must
 * stay the same object between renders, because the effect depends on it: a new one would discard
 * the running request and start another.
 */
import { useEffect, useState } from 'react';
import { api } from '@/helpers/net/api';
import type { MediaType } from '@/types/media';

export interface ModelUsedForMedia {
  _id: string;
  name: string;
  presets?: { aspectRatio: string; label: string }[];
}
type Answer = ModelUsedForMedia[] | { imageGenModels?: ModelUsedForMedia[]; videoGenModels?: ModelUsedForMedia[] };

async function load(mediaType: MediaType) {
  const { data } =
    mediaType === 'music'
      ? await api.get<Answer>('/music/models')
      : await api.get<Answer>('/media/filter-options', { params: { type: mediaType } });
  // The answer is either a plain list or an object with a list per media type; both end up as one
  // array.
  if (Array.isArray(data)) return data;
  return (mediaType === 'video' ? data?.videoGenModels : data?.imageGenModels) ?? [];
}

export type ModelsUsedForMediaCache = Map<MediaType, ModelUsedForMedia[]>;

/** Returns null while loading, and an empty list if the request failed. */
export function useModelsUsedForMedia(mediaType: MediaType, isWanted: boolean, known: ModelsUsedForMediaCache) {
  const [models, setModels] = useState<ModelUsedForMedia[] | null>(known.get(mediaType) ?? null);
  // An empty list is truthy, so a failed or empty answer isn't requested again while the component
  // stays mounted.
  const isMissing = isWanted && !models;
  useEffect(() => {
    if (!isMissing) return;
    // Cleared by the cleanup, so that an answer arriving after unmounting or a change of media
    // type neither sets the state nor fills the cache.
    let isCurrent = true;
    load(mediaType)
      .catch(() => [])
      .then(list => {
        if (!isCurrent) return;
        // Empty lists aren't cached, because they may come from a failed request. The next mount
        // then tries again.
        if (list.length) known.set(mediaType, list);
        setModels(list);
      });
    return () => {
      isCurrent = false;
    };
  }, [isMissing, mediaType, known]);
  return models;
}
