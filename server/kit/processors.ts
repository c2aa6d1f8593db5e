import { availableParallelism } from 'node:os';

/** A song in its two versions is made by as many at once, with its cover. */
const LEFT_FREE = 3;

/**
 * What takes long is done by as many processors as one place may have, whatever it is: those who order films, songs and
 * pictures at once would else have all of them, and a song for somebody else took four times as long. Whoever has given
 * somebody work most recently comes last when one is free again.
 */
export function createProcessors(most = Math.max(2, availableParallelism() - LEFT_FREE)) {
  const held = new Map<string, number>();
  const goingOn = new Set<() => void>();
  return {
    /** Is told whenever one is free again. */
    join: (goOn: () => void) => void goingOn.add(goOn),
    hasRoom: (place: string) => (held.get(place) ?? 0) < most,
    take(place: string, goOn: () => void) {
      held.set(place, (held.get(place) ?? 0) + 1);
      goingOn.delete(goOn);
      goingOn.add(goOn);
    },
    giveBack(place: string) {
      const left = held.get(place)! - 1;
      if (left) held.set(place, left);
      else held.delete(place);
      for (const goOn of [...goingOn]) goOn();
    },
    /** Nobody gives out work there any more. */
    leave: (goOn: () => void) => void goingOn.delete(goOn),
  };
}

export type Processors = ReturnType<typeof createProcessors>;

/** Those of this machine. */
export const processors = createProcessors();
