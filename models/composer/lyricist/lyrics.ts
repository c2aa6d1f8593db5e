/**
 * Describes a request, in which both fields are optional, and the finished song.
 */
export interface LyricsRequest {
  prompt?: string;
  title?: string;
}

export interface Lyrics {
  lyrics: string;
  songTitle: string;
}
