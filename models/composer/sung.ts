import type { DrawingRandom } from '../../art/lib/random';
import type { SongScore } from '../../world/songs/score';
import type { Arrangement } from './arranging';
import type { MusicPrompt } from './musicPrompt';

/** A line of the lyrics with one note for each syllable; times are in bars from the beginning. */
export interface SungLine {
  line: string;
  /** The part that it belongs to, and the number of earlier parts of that kind. */
  kind: 'verse' | 'chorus' | 'bridge' | 'solo';
  stanza: number;
  by?: 'female' | 'male';
  notes: { at: number; length: number; pitch: number }[];
}

export interface MelodySettings {
  band: Arrangement;
  frame: Omit<SongScore, 'themes' | 'form'>;
  brief: MusicPrompt;
  random: DrawingRandom;
  progression: (i: number) => string;
  /** Variant of the intro and structure; each version of a song has another one. */
  way: number;
  isSpoken: boolean;
}
