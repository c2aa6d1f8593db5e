/** What a helping hand with the words costs, in base units. */
export interface LyricsRate {
  costPerGeneration: number;
  markupPercent?: number;
}

/** What the server tells while it makes a song, each in an event of its own. */
export interface SongUpdates {
  mediaId?: string;
  message?: string;
  progress?: string;
  /** What can be heard of a version that is still being made, and which one it is. */
  streamUrl?: string;
  trackIndex?: number;
  /** The cover that was made for it. */
  imageUrl?: string;
  url?: string;
  musicId?: string;
  durationSeconds?: number;
  songTitle?: string;
  coverImageUrl?: string;
  /** As they are sung, also where nobody has sent any. */
  lyrics?: string;
  /** It is a further version, and the song itself may still be on its way. */
  additional?: boolean;
}

/** What the calls about making songs answer. */
export interface SongAnswers {
  'GET lyrics/model': Record<'generate' | 'edit', LyricsRate>;
  'POST lyrics/generate': { lyrics: string; songTitle: string };
  'POST lyrics/edit': { lyrics: string };
  'POST music/generate': SongUpdates;
}
