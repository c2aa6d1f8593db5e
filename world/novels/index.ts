/*
 * Lists the visual novels with their chapters and the voices that read them, one for narration and
 * one for each speaker.
 */
import type { SpeechEngineVoice } from '../voices';
import { borrowedWintersNovel } from './borrowedWinters';
import type { NovelChapter } from './script';

interface Novel {
  slug: string;
  /** The user who played this visual novel. */
  by: string;
  chapters: NovelChapter[];
  narrator: SpeechEngineVoice;
  /**
   * Keys are lower-case names such as `caelan`, the form that the first word of `shows` has.
   */
  speakers: Record<string, SpeechEngineVoice>;
}

export const novels: Novel[] = [
  {
    slug: 'borrowed-winters',
    by: 'threemoons',
    chapters: borrowedWintersNovel,
    narrator: { voice: 'rms', pitch: 0.95, pace: 0.96 },
    speakers: {
      caelan: { voice: 'awb', pitch: 0.98, pace: 0.94 },
      sorrel: { voice: 'slt', pitch: 1.13, pace: 1.12 },
      ysolt: { voice: 'slt', pitch: 0.96, pace: 0.88 },
    },
  },
];
