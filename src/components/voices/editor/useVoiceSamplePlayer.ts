/*
 * Gives a component its own voice sample player together with that player's live state, and
 * disposes of the player on unmount.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import {
  createVoiceSamplePlayer,
  type VoiceSamplePlayer,
  type VoiceSamplePlayerState,
} from '@/services/voices/voiceSamplePlayer';

export interface EditorSamplePlayer {
  samples: VoiceSamplePlayer;
  state: VoiceSamplePlayerState;
}

export function useVoiceSamplePlayer(): EditorSamplePlayer {
  const [samples] = useState(createVoiceSamplePlayer);
  // Nothing runs on mount: the effect only returns `dispose` as its cleanup.
  useEffect(() => samples.dispose, [samples]);
  return { samples, state: useSyncExternalStore(samples.subscribe, samples.get, samples.get) };
}
