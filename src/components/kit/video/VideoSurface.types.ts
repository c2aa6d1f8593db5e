import type { Ref } from 'react';
import type { PlayStatus } from './useAutoHideBar';

export interface VideoSurfaceProps {
  ref: Ref<VideoSurfaceHandle>;
  src: string;
  poster?: string;
  fit: 'cover' | 'contain';
  isMuted: boolean;
  isLoop?: boolean;
  status: PlayStatus;
  onStatus: (status: PlayStatus) => void;
  /** Called with the position from 0 to 1. */
  onProgress: (progress: number) => void;
  onMeasured?: (width: number, height: number) => void;
  onFirstFrame?: () => void;
  /** Lets music and narration continue while the video plays. */
  mixesAudio?: boolean;
}

export interface VideoSurfaceHandle {
  play: () => void;
  pause: () => void;
  /** Position from 0 to 1; returns false while the video's duration is unknown. */
  seek: (fraction: number) => boolean;
}
