import { useRecord } from '@/components/kit/useRecord';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { GenerationModel } from '@/types/media';
import type { TtsVoice } from '@/types/voice';

export interface AudioGenerationLists {
  models: GenerationModel[];
  /** Those that the page was opened with, as far as they are still there. */
  voices: TtsVoice[];
}

/** What the form for speech offers, read once for whoever is signed in. */
export function useAudioGenerationLists(voiceIds: readonly string[]) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const isSettled = useAppSelector(({ auth }) => auth.signInSettled);
  const record = useRecord<AudioGenerationLists>({
    key: `${userId} recital ${voiceIds}`,
    enabled: userId !== undefined,
    async load() {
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
