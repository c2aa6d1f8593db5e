/*
 * Keeps the state of one throw at a time, apart from the die's view. A throw starts in roll, which
 * is ignored until the state is ready, and ends in land, whether the number comes from the die or
 * from landUnseen.
 */
import type { DiceViewHandle } from '@/components/dice/diceView.types';
import { createObservable } from '@/helpers/flow/observable';

interface Options {
  faces: number;
  /** Draws a number even if no die is rendered. */
  drawsAnyway?: boolean;
  random?: () => number;
}

export type DiceRollController = ReturnType<typeof createDiceRollController>;

/** A throw ends after this time, even if the animation didn't finish. */
const LONGEST_MS = 4000;

export function createDiceRollController({ faces, drawsAnyway = false, random = Math.random }: Options) {
  const state = createObservable({ isReady: false, hasFailed: false, isRolling: false, result: null as number | null });
  const change = (changes: Partial<ReturnType<typeof state.get>>) => state.set({ ...state.get(), ...changes });
  let timer: ReturnType<typeof setTimeout> | undefined;

  function land(result: number | null) {
    clearTimeout(timer);
    // A second landing finds isRolling false, so the first result stands.
    if (state.get().isRolling) change({ isRolling: false, result });
  }
  // With 20 faces, random() = 0.5 gives 1 + floor(10) = 11, and 0 gives 1.
  const landUnseen = () => land(drawsAnyway ? 1 + Math.floor(random() * faces) : null);

  return {
    get: state.get,
    subscribe: state.subscribe,
    ready: () => change({ isReady: true }),
    fail() {
      change({ isReady: drawsAnyway, hasFailed: true });
      landUnseen();
    },
    land,
    roll(die: DiceViewHandle | null, target?: number) {
      const { isReady, isRolling, hasFailed } = state.get();
      if (!isReady || isRolling) return;
      change({ isRolling: true, result: null });
      if (hasFailed || !die) return landUnseen();
      // Set before die.roll, so that a die which lands at once also clears this timer.
      timer = setTimeout(() => die.forceComplete() || landUnseen(), LONGEST_MS);
      die.roll(target);
    },
    leave: () => clearTimeout(timer),
  };
}
