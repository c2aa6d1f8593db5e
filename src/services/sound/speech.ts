import { createObservable } from '@/helpers/flow/observable';
import { AudioManager, GLOBAL_PLAYER_ID } from './audioManager';

interface Speaker {
  pause(): unknown;
}

/** Between two passages the music stays quiet. */
const BREATH_MS = 800;

let speaker: Speaker | null = null;
let breath: ReturnType<typeof setTimeout> | undefined;
const isHeard = createObservable(false);

/** Words that are read out, narrations and voices to choose from alike: one speaker at a time, and music under them. */
export const speech = {
  isHeard,

  /** Whoever spoke before falls silent, and so does whatever else has the sound; only music goes on, quietly. */
  begin(next: Speaker) {
    const before = speaker;
    speaker = next;
    if (before !== next) before?.pause();
    clearTimeout(breath);
    isHeard.set(true);
    if (!AudioManager.isCurrentlyPlaying(GLOBAL_PLAYER_ID)) void AudioManager.currentPlayer?.pause();
  },

  end(one: Speaker) {
    if (speaker !== one) return;
    speaker = null;
    breath = setTimeout(() => isHeard.set(false), BREATH_MS);
  },
};

// A film with sound, or a song that is tried.
AudioManager.subscribe(id => {
  if (id !== null && id !== GLOBAL_PLAYER_ID) speaker?.pause();
});
