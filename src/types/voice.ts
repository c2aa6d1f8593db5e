import type { Visibility } from './common';

export interface TtsVoice {
  _id: string;
  _userId?: string;
  version?: number;
  /** "design" opens the editor in design mode, and all other values in clone mode. */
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
  createdAt?: string;
  /** One price for each speech model, in the order of the model list. */
  ttsModels?: { outputCostPerMByte?: number; markupPercent?: number }[];
}

export interface VoiceDesignPreview {
  voiceId: string;
  audioUrl: string;
}

export interface PickedFile {
  uri: string;
  name?: string;
  type?: string;
  /** Size in bytes. */
  size?: number;
}

export interface VoiceForm {
  _id?: string;
  name: string;
  description: string;
  gender: NonNullable<TtsVoice['gender']>;
  ageGroup: NonNullable<TtsVoice['ageGroup']>;
  visibility: Visibility;
  /** The first one is selected; the voice may support others as well. */
  supportedLanguageCodes: string[];
  /** URL of the uploaded image. If the user has picked a new local image, that one is used instead. */
  imageUrl: string | null;
  cover: PickedFile | null;
  designPrompt: string;
  previewText: string;
  numberOfSamples: number;
  /** ID of the selected preview. */
  chosenId: string | null;
  recording: PickedFile | null;
  script: string;
}

export interface AudioGeneration {
  _id: string;
  title?: string;
  /** Text that was spoken. */
  prompt?: string;
  media?: { _id: string; url?: string; duration?: number };
  durationMs?: number;
  voiceName?: string;
  voiceImageUrl?: string;
  ttsModel?: { name?: string };
  /** ID of the first voice in the script. */
  _ttsVoiceId?: string;
  _ttsVoiceIds?: string[];
  _ttsModelId?: string;
  createdAt?: string;
}
