import { useEffect } from 'react';
import { createObservable } from '@/helpers/flow/observable';

/** How many things are being played to somebody at this moment: the music player does not float before them. */
export const stage = createObservable(0);

/** Takes the stage for as long as the component is there. */
export function useStage() {
  useEffect(() => {
    stage.set(stage.get() + 1);
    return () => stage.set(stage.get() - 1);
  }, []);
}
