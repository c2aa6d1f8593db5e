/*
 * Joins the current track from the store with the position that the music service reports, and
 * turns both into progress and seeking by fraction.
 */
import { useEffect, useState } from 'react';
import { selectCurrentTrack } from '@/redux/playerSlice';
import { useAppSelector } from '@/redux/store';
import { MusicPlayerService } from '@/services/music/musicPlayer';

export function usePlayback() {
  const track = useAppSelector(selectCurrentTrack);
  const [status, setStatus] = useState({ currentTime: 0, duration: 0 });
  const id = track?._id;
  useEffect(() => {
    if (!id) return;
    // Keeping the held object when neither number has changed lets React skip the render.
    return MusicPlayerService.subscribeStatus(now =>
      setStatus(held => (held.currentTime === now.currentTime && held.duration === now.duration ? held : now)),
    );
  }, [id]);
  const duration = status.duration || track?.duration || 0;
  return {
    track,
    currentTime: status.currentTime,
    duration,
    /** From 0 to 1; 0 while the duration is unknown. */
    progress: duration > 0 ? Math.min(status.currentTime / duration, 1) : 0,
    seek(fraction: number) {
      // With a duration of 200, `seek(0.25)` goes to 50.
      if (duration > 0) MusicPlayerService.seekTo(fraction * duration);
    },
  };
}
