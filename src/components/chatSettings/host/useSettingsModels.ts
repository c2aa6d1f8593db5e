/*
 * Loads the language and image models once on mount. Both lists start empty, and a failed request
 * leaves its list that way without reporting an error.
 */
import { useEffect, useState } from 'react';
import { api } from '@/helpers/net/api';
import type { LlmModel } from '@/types/llm';
import type { GenerationModel } from '@/types/media';
import type { SettingsModels } from '@/types/settingsTabs';

export function useSettingsModels(): SettingsModels {
  const [models, setModels] = useState<SettingsModels>({ allLlms: [], allImageGenModels: [] });
  useEffect(() => {
    // The requests may finish in either order, so each answer is merged into the latest state and
    // can't overwrite the other list.
    const take = (name: keyof SettingsModels) => (answer: { data: unknown }) =>
      setModels(now => ({ ...now, [name]: answer.data ?? [] }));
    api.get<LlmModel[]>('llms').then(take('allLlms'), () => {});
    api.get<GenerationModel[]>('/image-generation/models').then(take('allImageGenModels'), () => {});
  }, []);
  return models;
}
