/*
 * Loads the speech models and the requested voices for the signed-in user and adds the sign-in
 * state to the record that the hook returns. Models and voices are requested in parallel. A voice
 * that cannot be loaded drops out, but a failed model request fails the whole load.
 */
import { useServerRecord } from '@/components/kit/useServerRecord';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { GenerationModel } from '@/types/media';
import type { TtsVoice } from '@/types/voice';

export interface SpeechStudioData {
  models: GenerationModel[];
  /** Voices from the URL, without those that no longer exist. */
  voices: TtsVoice[];
}

export function useSpeechStudioData(voiceIds: readonly string[]) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const isSettled = useAppSelector(({ auth }) => auth.signInSettled);
  const record = useServerRecord<SpeechStudioData>({
    key: `${userId} recital ${voiceIds}`,
    enabled: userId !== undefined,
    async load() {
      // Missing data and a failed request both become an empty array, which `flat()` removes: one
      // good voice and one failed give a single entry.
      const voiceAt = (id: string) =>
        api.get<TtsVoice | undefined>(`tts/voices/id/${id}`).then(
          ({ data }) => data ?? [],
          () => [],
        );
      const [{ data: models }, ...voices] = await Promise.all([
        api.get<GenerationModel[]>('/tts/models'),
        ...voiceIds.map(voiceAt),
      ]);
      return { models: models ?? [], voices: voices.flat() };
    },
  });
  return { ...record, userId, isSignedOut: isSettled && userId === undefined };
}
