import type { Ref } from 'react';
import type { PlayStatus } from './useAutoHideBar';

/** What draws and plays one video; the frame around it has the controls. */
export interface VideoSurfaceProps {
  ref: Ref<VideoSurfaceHandle>;
  src: string;
  poster?: string;
  fit: 'cover' | 'contain';
  isMuted: boolean;
  isLoop?: boolean;
  status: PlayStatus;
  onStatus: (status: PlayStatus) => void;
  /** A fraction from 0 to 1. */
  onProgress: (progress: number) => void;
  onMeasured?: (width: number, height: number) => void;
  /** Something of the video is seen. */
  onFirstFrame?: () => void;
  /** Leaves music and narration playing beside the video. */
  mixesAudio?: boolean;
}

export interface VideoSurfaceHandle {
  play: () => void;
  pause: () => void;
  /** To a fraction from 0 to 1; false while the length of the video is unknown. */
  seek: (fraction: number) => boolean;
}
