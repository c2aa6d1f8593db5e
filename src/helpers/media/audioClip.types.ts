/** Times are in seconds. A duration of 0 means unknown. */
export interface AudioClipStatus {
  isLoaded: boolean;
  isPlaying: boolean;
  currentTime: number;
  duration: number;
  /** True at the end of the audio, in a single event. */
  isFinished: boolean;
  /** The audio can't play: the file is missing or broken, or the browser requires a user action first. */
  isFailed: boolean;
  /** The browser requires a user action before it plays audio. `isFailed` is true as well. */
  isRefused?: boolean;
  /** Playback is waiting for more data. */
  isWaiting?: boolean;
}

/** Audio player that never throws: audio that can't play reports `isFailed` instead. */
export interface AudioClip {
  /** Replaces the current audio; the new one is paused at its beginning. */
  load(url: string): void;
  play(): void;
  pause(): void;
  seekTo(seconds: number): void;
  release(): void;
}

export type CreateAudioClip = (onStatus: (status: AudioClipStatus) => void) => AudioClip;

interface SoundInfo {
  title: string;
  artist?: string;
  albumTitle?: string;
  artworkUrl?: string;
}

/** Seek positions are in seconds from the start. */
export interface SystemMediaCommands {
  play(): void;
  pause(): void;
  stop(): void;
  next(): void;
  previous(): void;
  seekTo(seconds: number): void;
}

export interface MusicClip extends AudioClip {
  /** Sets the volume, from 0 to 1. */
  setVolume(volume: number): void;
  /** Shows the song in the system's media controls; null removes them. */
  present(info: SoundInfo | null, commands?: SystemMediaCommands): void;
}

export type CreateMusicClip = (onStatus: (status: AudioClipStatus) => void) => MusicClip;
