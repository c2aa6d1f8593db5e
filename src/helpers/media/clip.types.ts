/** How a short sound stands. Times are in seconds; a duration of 0 is not known yet. */
export interface ClipStatus {
  isLoaded: boolean;
  isPlaying: boolean;
  currentTime: number;
  duration: number;
  /** It has just come to its end. Told once. */
  isFinished: boolean;
  /** It cannot be heard: the file is missing or broken, or the browser wants a touch first. */
  isFailed: boolean;
}

/** One player of short sounds. It never throws: a sound that cannot play simply does not. */
export interface Clip {
  /** Takes the place of the sound before; it is paused at its beginning. */
  load(url: string): void;
  play(): void;
  pause(): void;
  seekTo(seconds: number): void;
  release(): void;
}

export type CreateClip = (onStatus: (status: ClipStatus) => void) => Clip;
