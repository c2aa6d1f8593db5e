export interface SongFileCache {
  /** Local URL of a cached song, or `url` itself. */
  find(url: string): string;
  /** Downloads a song before it is played. */
  fetch(url: string): void;
  /** Removes a cached song that can't be played. */
  forget(url: string): void;
}
