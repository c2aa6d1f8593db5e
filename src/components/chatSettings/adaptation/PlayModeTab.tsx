import type { GenerationModel } from '@/types/media';
import type { OnUpdateChat, SettingsTabProps } from '@/types/settingsTabs';
import type { TtsVoice } from '@/types/voice';

export interface PlayModeTabProps extends SettingsTabProps {
  allImageGenModels?: readonly GenerationModel[];
  onUpdateChat: OnUpdateChat;
  /** A guest has touched something that only full accounts may set. */
  onBindAccount: () => void;
  /** In defaults mode, where no chat has a narrator. */
  defaultNarratorVoice?: TtsVoice | null;
  onUpdateDefaultNarratorVoice?: (voice: TtsVoice | null) => void;
}

/** What becomes of a reply: voice, pictures, pages, music, film. */
export function ScrollEnabledPlayModeTab(_props: PlayModeTabProps) {
  return null;
}
