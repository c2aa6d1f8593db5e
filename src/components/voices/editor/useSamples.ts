import { useEffect, useState, useSyncExternalStore } from 'react';
import { createSamples, type SampleState, type Samples } from '@/services/voices/samples';

export interface EditorSound {
  samples: Samples;
  state: SampleState;
}

/** Shared player of an editor; stops when the user leaves. */
export function useSamples(): EditorSound {
  const [samples] = useState(createSamples);
  useEffect(() => samples.dispose, [samples]);
  return { samples, state: useSyncExternalStore(samples.subscribe, samples.get, samples.get) };
}
