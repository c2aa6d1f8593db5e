import type { Chance } from '../../art/lib/random';
import type { Score } from '../../world/songs/score';
import type { Arrangement } from './arranging';
import type { Brief } from './brief';

/** A line of the words and the notes that it is sung on, in bars from the beginning; a note for each syllable. */
export interface SungLine {
  line: string;
  /** What it is a part of, and how many of these there were before. */
  kind: 'verse' | 'chorus' | 'bridge' | 'solo';
  stanza: number;
  by?: 'female' | 'male';
  notes: { at: number; length: number; pitch: number }[];
}

export interface Tools {
  band: Arrangement;
  frame: Omit<Score, 'themes' | 'form'>;
  brief: Brief;
  random: Chance;
  progression: (i: number) => string;
  /** How it begins and is built: each take goes another one. */
  way: number;
  isSpoken: boolean;
}
