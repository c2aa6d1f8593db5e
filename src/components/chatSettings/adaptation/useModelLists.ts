/*
 * Loads the lists of generation models for images, video, music and speech, each from its own
 * endpoint, and returns them under the keys that the adaptation settings use.
 */
import { useServerRecord } from '@/components/kit/useServerRecord';
import { api } from '@/helpers/net/api';
import type { GenerationModel } from '@/types/media';
import type { GenerationModelKind, GenerationModelList } from './adaptationSettingsContext';

function findModelListInResponse(answer: unknown): GenerationModel[] {
  const { data, models } = (answer ?? {}) as { data?: { models?: unknown }; models?: unknown };
  // The first array wins, from the most deeply wrapped to the bare answer: { data: { models: [a] }
  // } and [a] both give [a]. An answer without an array, or null, gives an empty list.
  return ([data?.models, models, data, answer].find(Array.isArray) as GenerationModel[] | undefined) ?? [];
}

function useModelList(path: string): GenerationModelList {
  const { value, isLoading, error, reload } = useServerRecord({
    key: path,
    load: async signal => findModelListInResponse(await api.get(path, { signal })),
  });
  return { models: value ?? [], isLoading, error, reload };
}

export const useModelLists = (): Record<GenerationModelKind, GenerationModelList> => ({
  image: useModelList('/image-generation/models'),
  video: useModelList('/video-generation/models'),
  music: useModelList('/music/models'),
  speech: useModelList('/tts/models'),
});
