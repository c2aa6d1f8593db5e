/*
 * Decides when a video's control bar is visible: it stays while paused, disappears 2.5 seconds
 * after playback starts or the last activity, and is hidden when the video becomes idle or ends.
 * Showing it during playback restarts the countdown.
 */
import { useEffect, useRef, useState } from 'react';

export type PlayStatus = 'idle' | 'playing' | 'paused' | 'ended';

const HIDE_DELAY = 2500;

export function useAutoHideBar(status: PlayStatus) {
  const [isVisible, setIsVisible] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function restartHideTimer() {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsVisible(false), HIDE_DELAY);
  }

  function showBar() {
    setIsVisible(true);
    if (status === 'playing') restartHideTimer();
  }

  useEffect(() => {
    if (status === 'playing') restartHideTimer();
    else setIsVisible(status === 'paused');
    return () => clearTimeout(timer.current);
  }, [status]);

  return [isVisible, restartHideTimer, showBar] as const;
}
