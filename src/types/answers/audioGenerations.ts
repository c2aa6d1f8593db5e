/*
 * Maps calls for audio generations to their response types; a key is the method, a space and the
 * path.
 */
import type { AudioGeneration } from '../voice';

export interface AudioGenerationAnswers {
  'POST audio-generations/generate/voice': object;
  'POST audio-generations/generate/script': { script: string };
  'GET audio-generations/my': { generations: AudioGeneration[]; total: number };
  'PATCH audio-generations/:generationId': null;
  'DELETE audio-generations/:generationId': null;
}
