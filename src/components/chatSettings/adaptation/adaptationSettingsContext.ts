import type { ChatInfo } from '@/types/chat';
import type { ChatSettings } from '@/types/chatSettings';
import type { GenerationModel } from '@/types/media';
import type { OnSettingsUpdate } from '@/types/settingsTabs';
import type { TtsVoice } from '@/types/voice';

export interface GenerationModelList {
  models: readonly GenerationModel[];
  isLoading: boolean;
  error: unknown;
  reload: () => void;
}

export type GenerationModelKind = 'image' | 'video' | 'music' | 'speech';

export interface AdaptationSettingsContext {
  /** The open chat; null while the user edits the settings for new chats. */
  chatInfo: ChatInfo | null;
  settings: ChatSettings;
  /** Changes settings; guests are asked to sign up instead. */
  change: (patch: Partial<ChatSettings>, immediate?: boolean) => void;
  /** Changes settings for guests too; used for texts that the user types. */
  onSettingsUpdate: OnSettingsUpdate;
  /** Wraps an action so that guests are asked to sign up instead. */
  guarded: <Args extends unknown[]>(act: (...args: Args) => unknown) => (...args: Args) => void;
  lists: Record<GenerationModelKind, GenerationModelList>;
  narrator: {
    voice: TtsVoice | null | undefined;
    choose: () => void;
    remove: () => void;
  };
}

export interface AdaptationSectionProps {
  desk: AdaptationSettingsContext;
}
