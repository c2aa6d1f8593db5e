/** Songs that lie on this device before they are heard. */
export interface SongFiles {
  /** Where it lies here, else its own address. */
  find(url: string): string;
  /** Fetches one that is heard soon. */
  fetch(url: string): void;
  /** What lies here cannot be played. */
  forget(url: string): void;
}
