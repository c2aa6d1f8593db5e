export type AutoGenMode = 'narration' | 'lightnovel' | 'manga' | 'visual-novel' | 'music' | 'video';

/** When settings are saved, unknown keys must be sent too, because a newer version may use them. */
export interface ChatSettings {
  promptVersion?: number;
  aiControlBehavior?: 'control' | 'no-control';
  continueBehavior?: 'control' | 'no-control';
  /** Grammatical person of the narration; null lets the storyteller choose. */
  perspective?: '1st' | '2nd' | '3rd' | null;
  temperature?: 'low' | 'medium' | 'high' | 'max';
  responseLength?: 'short' | 'medium' | 'long';
  responseTokenLimit?: 'capped' | 'high' | 'max';
  reasoning?: boolean;
  reasoningEffort?: string | null;
  cacheExpiryTime?: '5min' | '1hr';
  disableMediaPicker?: boolean;
  enabledTools?: string[];
  autoGenModes?: AutoGenMode[];
  ttsMode?: 'narration' | 'cinematic' | 'audiobook';
  speakingRate?: number;
  charactersSpeakingRate?: number;
  visualNovelVoice?: boolean;
  autoCreateBackground?: boolean;
  autoEditBackground?: boolean;
  autoCreateCharacter?: boolean;
  autoEditCharacter?: boolean;
  autoEditCharacterCount?: number;
  mangaMaxPages?: number;
  mangaAutoCreateCharacter?: boolean;
  mangaAutoEditCharacter?: boolean;
  lightNovelAutoCreateCharacter?: boolean;
  lightNovelAutoEditCharacter?: boolean;
  videoAutoCreateCharacter?: boolean;
  videoAutoEditCharacter?: boolean;
  videoSceneAutoGenerateBeats?: boolean;
  honorMode?: boolean;
  useCreatorFunctions?: boolean;
  dmEnabled?: boolean;
  _dmLlmId?: string | null;
  /** ID of the model for portraits of new characters; null means the default model. */
  _autoCreateCharacterModelId?: string | null;
  characterManagerImageOff?: boolean;
  _sceneIllustratorImageModelId?: string | null;
  _lightNovelImageGenModelId?: string | null;
  _imageGenModelId?: string | null;
  contextLimitOverride?: number | null;
  disableStoryMusic?: boolean;
  _ttsModelId?: string;
  ttsPromptInstructions?: string;
  _mangaImageGenModelId?: string;
  mangaPromptInstructions?: string;
  lightNovelPromptInstructions?: string;
  imageGenPerspective?: '3rd-person' | 'pov';
  _autoEditCharacterModelId?: string;
  _autoCreateBackgroundModelId?: string;
  _autoEditBackgroundModelId?: string;
  _videoSceneModelId?: string;
  videoSceneResolution?: string;
  videoSceneDuration?: number;
  videoSceneAspectRatio?: '16:9' | '1:1' | '9:16';
  videoScenePerspective?: '3rd-person' | 'pov';
  videoScenePromptInstructions?: string;
  _musicGenModelId?: string;
  musicVocalMode?: 'auto' | 'instrumental' | 'vocal';
  /** Language of song lyrics; null means the chat's language. */
  musicLyricsLanguage?: string | null;
  musicPromptInstructions?: string;
  _mediaEditModelId?: string;
  [key: string]: unknown;
}
