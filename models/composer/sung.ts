import type { DrawingRandom } from '../../art/lib/random';
import type { SongScore } from '../../world/songs/score';
import type { Arrangement } from './arranging';
import type { MusicPrompt } from './musicPrompt';

/** A sung line with a note for each syllable. Times are in bars from the beginning of the song. */
export interface SungLine {
  line: string;
  kind: 'verse' | 'chorus' | 'bridge' | 'solo';
  /** Number of earlier stanzas of this kind. */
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
  /** Number that selects the intro and the structure, so that the versions of a song differ. */
  way: number;
  isSpoken: boolean;
}
