import type { UserProfile } from '../user';
import type { TtsVoice, VoiceDesignPreview } from '../voice';

interface Counted {
  userCounts: Partial<UserProfile>;
}

/** The last event of a design. */
export interface DesignedVoices extends Record<string, unknown> {
  previews: VoiceDesignPreview[];
  /** In base units. */
  cost: number;
}

/** The last event of a cloning. */
export interface ClonedVoice extends Partial<Counted> {
  voiceId: string;
  name?: string;
  sampleUrl?: string;
  sampleScript?: string;
  imageUrl?: string;
}

/** What the calls answer by which voices are made. */
export interface VoiceAnswers {
  'POST tts/voices/design': DesignedVoices;
  'POST tts/voices/publish-design': { voice: TtsVoice } & Counted;
  'POST tts/voices/stream': ClonedVoice;
  'POST tools/tts/voices/generate/sample/script': { script: string };
}
