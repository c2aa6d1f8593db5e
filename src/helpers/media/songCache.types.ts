export interface SongFileCache {
  /** Local URL of a cached song, or `url` itself. */
  find(url: string): string;
  fetch(url: string): void;
  forget(url: string): void;
}
