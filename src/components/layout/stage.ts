import { useEffect } from 'react';
import { createObservable } from '@/helpers/flow/observable';

/** How many things lie on a page or are played on it at this moment: the music player does not float before them. */
export const stage = createObservable(0);

/** Takes the stage for as long as the component is there, or says so. */
export function useStage(isTaken = true) {
  useEffect(() => {
    if (!isTaken) return;
    stage.set(stage.get() + 1);
    return () => stage.set(stage.get() - 1);
  }, [isTaken]);
}
