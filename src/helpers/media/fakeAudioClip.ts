/*
 * Stands in for a player in tests: calls are noted as short texts in a list, and the test itself
 * reports statuses through sound. Before create is called, those reports go nowhere.
 */
import type { AudioClipStatus, MusicClip } from './audioClip.types';

export function createFakeAudioClip() {
  const done: string[] = [];
  let tell: (status: AudioClipStatus) => void = () => {};
  // Empty values are dropped, zero included: seekTo(5) is noted as "seek 5", seekTo(0) as "seek".
  const note = (what: string) => (value?: unknown) => void done.push([what, value].filter(Boolean).join(' '));
  return {
    done,
    create(onStatus: typeof tell): MusicClip {
      tell = onStatus;
      return {
        load: note('load'),
        play: note('play'),
        pause: note('pause'),
        seekTo: note('seek'),
        release: note('release'),
        setVolume: note('volume'),
        present: () => {},
      };
    },
    sound: (status: Partial<AudioClipStatus> = {}) =>
      tell({
        isLoaded: true,
        isPlaying: true,
        currentTime: 1,
        duration: 9,
        isFinished: false,
        isFailed: false,
        ...status,
      }),
  };
}
