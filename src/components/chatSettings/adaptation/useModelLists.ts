import { useRecord } from '@/components/kit/useRecord';
import { api } from '@/helpers/net/api';
import type { GenerationModel } from '@/types/media';
import type { GenerationModelList, ModelKind } from './adaptationSettingsContext';

/** Each kind of model has its list in a different field of the response. */
function listIn(answer: unknown): GenerationModel[] {
  const { data, models } = (answer ?? {}) as { data?: { models?: unknown }; models?: unknown };
  return ([data?.models, models, data, answer].find(Array.isArray) as GenerationModel[] | undefined) ?? [];
}

function useModelList(path: string): GenerationModelList {
  const { value, isLoading, error, reload } = useRecord({
    key: path,
    load: async signal => listIn(await api.get(path, { signal })),
  });
  return { models: value ?? [], isLoading, error, reload };
}

export const useModelLists = (): Record<ModelKind, GenerationModelList> => ({
  image: useModelList('/image-generation/models'),
  video: useModelList('/video-generation/models'),
  music: useModelList('/music/models'),
  speech: useModelList('/tts/models'),
});
