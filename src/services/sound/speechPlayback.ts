/*
 * Lets one speaker talk at a time and tells through `isHeard` whether speech is on, up to 800 ms
 * after it ended. Control runs both ways: `begin` pauses the current player unless it is the
 * music, and a new player other than the music pauses the speaker.
 */
import { createObservable } from '@/helpers/flow/observable';
import { AudioManager, GLOBAL_PLAYER_ID } from './audioManager';

interface Speaker {
  pause(): unknown;
}

/** The music stays quiet during pauses of the speech that are shorter than this. */
const BREATH_MS = 800;

let speaker: Speaker | null = null;
let breath: ReturnType<typeof setTimeout> | undefined;
const isHeard = createObservable(false);

export const speechPlayback = {
  isHeard,

  begin(next: Speaker) {
    const before = speaker;
    // Replaced before the old speaker is paused, so an `end` called from its `pause` is ignored
    // and starts no timer.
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

AudioManager.subscribe(id => {
  if (id !== null && id !== GLOBAL_PLAYER_ID) speaker?.pause();
});
