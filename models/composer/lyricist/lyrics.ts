export interface LyricsRequest {
  /** Style and topic of the song. */
  prompt?: string;
  title?: string;
}

export interface Lyrics {
  lyrics: string;
  songTitle: string;
}
