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
  createdAt?: string;
  /** One price a speech model, in the order of the model list. */
  ttsModels?: { outputCostPerMByte?: number; markupPercent?: number }[];
}

export interface VoiceDesignPreview {
  voiceId: string;
  audioUrl: string;
}

/** A file that was picked on the device, until the server has it. */
export interface PickedFile {
  uri: string;
  name?: string;
  type?: string;
  /** In bytes. */
  size?: number;
}

/** A voice as its editor holds it until it is saved. */
export interface VoiceForm {
  _id?: string;
  name: string;
  description: string;
  gender: NonNullable<TtsVoice['gender']>;
  ageGroup: NonNullable<TtsVoice['ageGroup']>;
  visibility: Visibility;
  /** The first one is chosen; a voice may speak others besides. */
  supportedLanguageCodes: string[];
  /** A picture that the server has; one from the device comes before it. */
  imageUrl: string | null;
  cover: PickedFile | null;
  /** What a designed voice is made from, and how many are tried. */
  designPrompt: string;
  previewText: string;
  numberOfSamples: number;
  /** The preview that is to be the voice. */
  chosenId: string | null;
  /** What a cloned voice is made after, and what its sample says. */
  recording: PickedFile | null;
  script: string;
}

/** A script that somebody has had spoken. */
export interface AudioGeneration {
  _id: string;
  title?: string;
  /** What is said in it. */
  prompt?: string;
  media?: { _id: string; url?: string; duration?: number };
  durationMs?: number;
  voiceName?: string;
  voiceImageUrl?: string;
  ttsModel?: { name?: string };
  /** The first voice, and all of them. */
  _ttsVoiceId?: string;
  _ttsVoiceIds?: string[];
  _ttsModelId?: string;
  createdAt?: string;
}
