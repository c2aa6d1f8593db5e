import type { UserProfile } from '../user';
import type { TtsVoice, VoiceDesignPreview } from '../voice';

interface Counted {
  userCounts: Partial<UserProfile>;
}

/** Last event of a voice design. */
export interface DesignedVoices extends Record<string, unknown> {
  previews: VoiceDesignPreview[];
  /** In base units. */
  cost: number;
}

/** Last event of a voice cloning. */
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
