import type { ChatInfo } from './chat';
import type { ChatSettings } from './chatSettings';
import type { LlmModel } from './llm';
import type { GenerationModel } from './media';

/**
 * How a tab changes settings, whoever keeps them: a chat, the user's defaults, a storyline. `patch` is merged: records key
 * by key, lists whole. `immediate` is for what is chosen in one step; everything else is saved 500 ms after the last
 * change. `replace` takes the patch for the whole settings, and with `save` false the server has them already. Resolves
 * with whether the server has taken the change.
 */
export type OnSettingsUpdate = (
  patch: Partial<ChatSettings>,
  immediate?: boolean,
  replace?: boolean,
  save?: boolean,
) => Promise<boolean>;

/** What every tab of the settings is given. */
export interface SettingsTabProps {
  /** The open chat; null where defaults are edited. */
  chatInfo: ChatInfo | null;
  settings: ChatSettings;
  onSettingsUpdate: OnSettingsUpdate;
  /** Edits settings that belong to no chat: what needs one is hidden. */
  defaultsMode?: boolean;
}

/** The models that several tabs choose from; empty until they are there. */
export interface SettingsModels {
  allLlms: readonly LlmModel[];
  allImageGenModels: readonly GenerationModel[];
}

/** Changes the chat itself, such as its model or its narrator's voice, and loads it anew. Tells failures itself. */
export type OnUpdateChat = (
  patch: Partial<Pick<ChatInfo, '_llmId' | '_narratorTTSVoiceId' | 'settings'>>,
  reload?: boolean,
) => Promise<unknown>;

export type SettingsTabKey = 'main' | 'history' | 'playMode' | 'gallery' | 'ui';
