/*
 * Maps voice requests, keyed by method and path, to the shapes of their answers.
 */
import type { UserProfile } from '../user';
import type { TtsVoice, VoiceDesignPreview } from '../voice';

interface Counted {
  userCounts: Partial<UserProfile>;
}

/**
 * Other fields may be present too, but they are `unknown` and need a check before use.
 */
export interface DesignedVoices extends Record<string, unknown> {
  previews: VoiceDesignPreview[];
  /** Price in base units (1 is 100 credits). */
  cost: number;
}

/**
 * `Partial` makes `userCounts` optional here, while the answer to `publish-design` must contain
 * it.
 */
export interface ClonedVoice extends Partial<Counted> {
  voiceId: string;
  name?: string;
  sampleUrl?: string;
  sampleScript?: string;
  imageUrl?: string;
}

export interface VoiceAnswers {
  'POST tts/voices/design': DesignedVoices;
  'POST tts/voices/publish-design': { voice: TtsVoice } & Counted;
  'POST tts/voices/stream': ClonedVoice;
  'POST tools/tts/voices/generate/sample/script': { script: string };
}
