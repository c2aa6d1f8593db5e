import type { ChatInfo } from './chat';
import type { ChatSettings } from './chatSettings';
import type { LlmModel } from './llm';
import type { GenerationModel } from './media';

/**
 * Changes settings of a chat, a story, or the user's defaults. `patch` is merged: objects by key, lists as a whole.
 * `immediate` saves at once; otherwise, changes are saved 500 ms after the last one. `replace` replaces all settings
 * with the patch. With `save: false`, nothing is sent because the server already has the change. Resolves to true if
 * the server has accepted it.
 */
export type OnSettingsUpdate = (
  patch: Partial<ChatSettings>,
  immediate?: boolean,
  replace?: boolean,
  save?: boolean,
) => Promise<boolean>;

export interface SettingsTabProps {
  /** The open chat; null while editing defaults. */
  chatInfo: ChatInfo | null;
  settings: ChatSettings;
  onSettingsUpdate: OnSettingsUpdate;
  /** True if the settings are edited without a chat; options that need one are hidden. */
  defaultsMode?: boolean;
}

/** The lists are empty until they have loaded. */
export interface SettingsModels {
  allLlms: readonly LlmModel[];
  allImageGenModels: readonly GenerationModel[];
}

/** Reloads the chat after the change, and shows errors itself. */
export type OnUpdateChat = (
  patch: Partial<Pick<ChatInfo, '_llmId' | '_narratorTTSVoiceId' | 'settings'>>,
  reload?: boolean,
) => Promise<unknown>;

export type SettingsTabKey = 'main' | 'history' | 'playMode' | 'gallery' | 'ui';
