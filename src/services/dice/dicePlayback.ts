import { createObservable } from '@/helpers/flow/observable';
import type { OverlayRoll } from '@/types/message';

/** An event shown over the story: a roll, a changed character sheet or a new character. */
export interface OverlayEvent extends Omit<OverlayRoll, 'roll'> {
  /** The number that the die must show; missing for events without a die. */
  target?: number | null;
  joined?: boolean;
  portrait?: string;
}

export interface ShownDiceOverlayEvent {
  event: OverlayEvent;
  phase: 'rolling' | 'result';
  /** The result, or null before the roll has ended. */
  result: number | null;
  /** The die on the screen. `view` changes for each roll, so that a new view is created. */
  die: { name: string; view: number } | null;
  critical: 'best' | 'worst' | null;
  isClosing: boolean;
}

export interface AnimatedDie {
  roll(target: number): void;
  reset(): void;
  forceComplete(): boolean;
}

/** Dice with a 3D model; the results of all others are shown as text. */
const MODELS = ['d4', 'd6', 'd8', 'd10', 'd12', 'd20'];

const NEXT_MS = 5000;
const CLOSE_MS = 350;
const BEFORE_THROW_MS = 150;
const AFTER_READY_MS = 100;
/** If the 3D die has not loaded after this time, the result is shown as text. */
const ARRIVAL_MS = 8000;
const FALL_MS = 5000;

export const countDieSides = (die: string | undefined) => Number.parseInt(die?.slice(1) ?? '', 10) || 20;

const isSum = ({ rolls, advantage, disadvantage }: OverlayEvent) =>
  (rolls?.length ?? 0) > 1 && !advantage && !disadvantage;

const canShow = (event: OverlayEvent, die: string, value: number) =>
  MODELS.includes(die) && Number.isInteger(value) && value >= 1 && value <= countDieSides(die) && !isSum(event);

/**
 * Plays events one after another. `setComplete` is called with true when all of them have been shown, and with false
 * when a new one starts.
 */
export function createDicePlayback(setComplete: (isComplete: boolean) => void) {
  const shown = createObservable<ShownDiceOverlayEvent | null>(null);
  let queue: OverlayEvent[] = [];
  let isReplay = false;
  let die: AnimatedDie | null = null;
  let isReady = false;
  /** The number that the die must show at the end of the roll. */
  let pending: { value: number; isThrown: boolean } | null = null;
  let views = 0;
  let dieOnTable: ShownDiceOverlayEvent['die'] = null;

  // Starting a timer replaces the running one of the same kind.
  const timers: Partial<Record<'next' | 'close' | 'throw' | 'patience', ReturnType<typeof setTimeout>>> = {};
  const cancel = (...kinds: (keyof typeof timers)[]) => {
    for (const kind of kinds) clearTimeout(timers[kind]);
  };
  const after = (kind: keyof typeof timers, ms: number, run: () => void) => {
    cancel(kind);
    timers[kind] = setTimeout(run, ms);
  };
  const change = (now: Partial<ShownDiceOverlayEvent>) => shown.set({ ...shown.get()!, ...now });

  function goOn() {
    const event = queue.shift();
    if (!event) return close();
    cancel('next', 'throw', 'patience');
    const { target } = event;
    const name = event.die || 'd20';
    const first = { event, result: null, critical: null, isClosing: false };
    pending = null;
    if (target == null || !canShow(event, name, target)) {
      removeDie();
      shown.set({ ...first, phase: 'result', die: null });
      return showResult(target ?? null);
    }
    if (dieOnTable?.name !== name) {
      removeDie();
      dieOnTable = { name, view: ++views };
    }
    pending = { value: target, isThrown: false };
    die?.reset();
    shown.set({ ...first, phase: 'rolling', die: dieOnTable });
    after('patience', ARRIVAL_MS, showResultAsText);
    if (isReady) after('throw', BEFORE_THROW_MS, throwDie);
  }

  function removeDie() {
    dieOnTable = null;
    die = null;
    isReady = false;
  }

  function throwDie() {
    if (!pending || !die) return;
    pending.isThrown = true;
    after('patience', FALL_MS, showResultAsText);
    die.roll(pending.value);
  }

  function showResult(result: number | null) {
    cancel('throw', 'patience');
    pending = null;
    const { event } = shown.get()!;
    const critical = result === countDieSides(event.die) ? 'best' : result === 1 ? 'worst' : null;
    change({ phase: 'result', result, critical: isSum(event) ? null : critical });
    cancel('next');
    if (queue.length || !isReplay) after('next', NEXT_MS, goOn);
    // The result stays until the player closes it, but the messages don't have to wait for that.
    else setComplete(true);
  }

  function showResultAsText() {
    if (!pending) return;
    const { value } = pending;
    removeDie();
    change({ die: null });
    showResult(value);
  }

  function close() {
    cancel('next', 'throw', 'patience');
    queue = [];
    isReplay = false;
    pending = null;
    setComplete(true);
    if (!shown.get()) return;
    change({ isClosing: true });
    after('close', CLOSE_MS, () => {
      removeDie();
      shown.set(null);
    });
  }

  function add(events: readonly OverlayEvent[]) {
    if (!events.length) return;
    setComplete(false);
    queue.push(...events);
    const now = shown.get();
    if (now && !now.isClosing) {
      if (now.phase === 'result' && isReplay) after('next', NEXT_MS, goOn);
      return;
    }
    cancel('close');
    goOn();
  }

  return {
    shown,
    add,
    replay(events: readonly OverlayEvent[]) {
      if (!events.length) return;
      isReplay = true;
      setComplete(false);
      queue = [...events];
      cancel('close');
      goOn();
    },
    /** A press skips to the result of the roll, or to the next event. */
    press() {
      const now = shown.get();
      if (!now || now.isClosing) return;
      if (now.phase === 'result') return goOn();
      if (isReady && pending && !pending.isThrown) throwDie();
      if (!die?.forceComplete()) showResultAsText();
    },
    close,
    /** Called when the die's view is mounted, and with null when it is unmounted. */
    attach(next: AnimatedDie | null) {
      die = next;
      if (!next) isReady = false;
    },
    ready() {
      isReady = true;
      if (pending && !pending.isThrown) after('throw', AFTER_READY_MS, throwDie);
    },
    landed(value: number) {
      if (pending?.isThrown) showResult(value);
    },
    failed: showResultAsText,
    /** Called when the screen is closed: the hidden results in the messages become visible. */
    dispose() {
      cancel('next', 'close', 'throw', 'patience');
      queue = [];
      shown.set(null);
      setComplete(true);
    },
  };
}

export type DicePlayback = ReturnType<typeof createDicePlayback>;
