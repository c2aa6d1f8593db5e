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
  /** The browser wants a touch first; a failure as well. */
  isRefused?: boolean;
  /** It would play if more of it were here. */
  isWaiting?: boolean;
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

/** What plays, for the lock screen and the browser's media panel. */
interface SoundInfo {
  title: string;
  artist?: string;
  albumTitle?: string;
  artworkUrl?: string;
}

/** What people press there. The seconds of a seek are counted from the beginning. */
export interface SoundCommands {
  play(): void;
  pause(): void;
  stop(): void;
  next(): void;
  previous(): void;
  seekTo(seconds: number): void;
}

/** A clip that goes on while nobody looks, and shows itself to the system. */
export interface MusicClip extends Clip {
  /** From 0 to 1. */
  setVolume(volume: number): void;
  /** Null takes it off the lock screen. */
  present(info: SoundInfo | null, commands?: SoundCommands): void;
}

export type CreateMusicClip = (onStatus: (status: ClipStatus) => void) => MusicClip;
