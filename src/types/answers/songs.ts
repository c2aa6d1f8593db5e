/** Price of generating lyrics, in base units (1 is 100 credits). */
export interface LyricsRate {
  costPerGeneration: number;
  markupPercent?: number;
}

export interface SongUpdates {
  mediaId?: string;
  message?: string;
  progress?: string;
  streamUrl?: string;
  trackIndex?: number;
  imageUrl?: string;
  url?: string;
  musicId?: string;
  durationSeconds?: number;
  songTitle?: string;
  coverImageUrl?: string;
  lyrics?: string;
  /** True if the event belongs to an additional version of the song; the main one may not be finished yet. */
  additional?: boolean;
}

export interface SongAnswers {
  'GET lyrics/model': Record<'generate' | 'edit', LyricsRate>;
  'POST lyrics/generate': { lyrics: string; songTitle: string };
  'POST lyrics/edit': { lyrics: string };
  'POST music/generate': SongUpdates;
}
