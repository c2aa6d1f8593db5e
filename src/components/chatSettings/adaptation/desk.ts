import type { ChatInfo } from '@/types/chat';
import type { ChatSettings } from '@/types/chatSettings';
import type { GenerationModel } from '@/types/media';
import type { OnSettingsUpdate } from '@/types/settingsTabs';
import type { TtsVoice } from '@/types/voice';

export interface ModelList {
  models: readonly GenerationModel[];
  isLoading: boolean;
  error: unknown;
  reload: () => void;
}

export type ModelKind = 'image' | 'video' | 'music' | 'speech';

/** What every section of the adaptation tab works with. */
export interface AdaptationDesk {
  /** Null where defaults are edited. */
  chatInfo: ChatInfo | null;
  settings: ChatSettings;
  /** Changes settings, unless a guest does: they are asked to sign up. */
  change: (patch: Partial<ChatSettings>, immediate?: boolean) => void;
  /** The same for everybody: words that somebody writes are theirs to keep. */
  onSettingsUpdate: OnSettingsUpdate;
  /** Keeps guests from whatever else changes something. */
  guarded: <Args extends unknown[]>(act: (...args: Args) => unknown) => (...args: Args) => void;
  lists: Record<ModelKind, ModelList>;
  narrator: {
    voice: TtsVoice | null | undefined;
    choose: () => void;
    remove: () => void;
  };
}

export interface SectionProps {
  desk: AdaptationDesk;
}
