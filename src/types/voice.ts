import type { Visibility } from './common';

/** A speech voice, designed from a description or cloned from a recording. */
export interface TtsVoice {
  _id: string;
  _userId?: string;
  version?: number;
  /** "design" opens the editor in design mode, any other value in clone mode. */
  type?: 'design' | 'clone' | 'fixed';
  name?: string;
  description?: string;
  gender?: 'male' | 'female';
  ageGroup?: 'young' | 'young-adult' | 'middle-age' | 'senior';
  visibility?: Visibility;
  supportedLanguageCodes?: string[];
  imageUrl?: string;
  samples?: { voiceUrl: string; transcription?: string }[];
  references?: { voiceUrl?: string };
  designPrompt?: string;
  previewText?: string;
  inworldVoiceId?: string;
  nsfw?: boolean;
  /** One price a speech model, in the order of the model list. */
  ttsModels?: { outputCostPerMByte?: number; markupPercent?: number }[];
}

export interface VoiceDesignPreview {
  voiceId: string;
  audioUrl: string;
}
