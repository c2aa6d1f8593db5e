import { createObservable } from '@/helpers/flow/observable';
import type { OverlayRoll } from '@/types/message';

/** One thing to be shown over the story: a throw, a change of somebody's sheet, or somebody new. */
export interface OverlayEvent extends Omit<OverlayRoll, 'roll'> {
  /** What the die must show; nothing for an event without a die. */
  target?: number | null;
  joined?: boolean;
  portrait?: string;
}

export interface Shown {
  event: OverlayEvent;
  phase: 'rolling' | 'result';
  /** The number of the outcome, once there is one. */
  result: number | null;
  /** The die on the table. Each number stands for one view of it. */
  die: { name: string; view: number } | null;
  /** The highest or the lowest value of a single die. */
  critical: 'best' | 'worst' | null;
  isClosing: boolean;
}

/** What the playback needs of a die on the screen. */
export interface Die {
  roll(target: number): void;
  reset(): void;
  forceComplete(): boolean;
}

/** The dice that there are models of. */
const MODELS = ['d4', 'd6', 'd8', 'd10', 'd12', 'd20'];

const NEXT_MS = 5000;
const CLOSE_MS = 350;
/** From the event, or from the die's arrival, to the throw. */
const BEFORE_THROW_MS = 150;
const AFTER_READY_MS = 100;
/** Nobody waits longer than this for a die to come, or to fall. */
const ARRIVAL_MS = 8000;
const FALL_MS = 5000;

export const sidesOf = (die: string | undefined) => Number.parseInt(die?.slice(1) ?? '', 10) || 20;

/** Several dice thrown at once have a sum, which no single die can show. */
const isSum = ({ rolls, advantage, disadvantage }: OverlayEvent) =>
  (rolls?.length ?? 0) > 1 && !advantage && !disadvantage;

const canShow = (event: OverlayEvent, die: string, value: number) =>
  MODELS.includes(die) && Number.isInteger(value) && value >= 1 && value <= sidesOf(die) && !isSum(event);

/** Plays events one after another. `setComplete` hears whether everything has been shown. */
export function createPlayback(setComplete: (isComplete: boolean) => void) {
  const shown = createObservable<Shown | null>(null);
  let queue: OverlayEvent[] = [];
  let isReplay = false;
  let die: Die | null = null;
  let isReady = false;
  /** The value that the die has yet to show. */
  let pending: { value: number; isThrown: boolean } | null = null;
  let views = 0;
  let dieOnTable: Shown['die'] = null;

  // Each of them runs alone: a later one of its kind takes its place.
  const timers: Partial<Record<'next' | 'close' | 'throw' | 'patience', ReturnType<typeof setTimeout>>> = {};
  const cancel = (...kinds: (keyof typeof timers)[]) => {
    for (const kind of kinds) clearTimeout(timers[kind]);
  };
  const after = (kind: keyof typeof timers, ms: number, run: () => void) => {
    cancel(kind);
    timers[kind] = setTimeout(run, ms);
  };
  const change = (now: Partial<Shown>) => shown.set({ ...shown.get()!, ...now });

  function goOn() {
    const event = queue.shift();
    if (!event) return close();
    cancel('next', 'throw', 'patience');
    const { target } = event;
    const name = event.die || 'd20';
    const first = { event, result: null, critical: null, isClosing: false };
    pending = null;
    if (target == null || !canShow(event, name, target)) {
      leaveTable();
      shown.set({ ...first, phase: 'result', die: null });
      return showResult(target ?? null);
    }
    if (dieOnTable?.name !== name) {
      leaveTable();
      dieOnTable = { name, view: ++views };
    }
    pending = { value: target, isThrown: false };
    die?.reset();
    shown.set({ ...first, phase: 'rolling', die: dieOnTable });
    after('patience', ARRIVAL_MS, giveUp);
    if (isReady) after('throw', BEFORE_THROW_MS, throwDie);
  }

  /** The next throw gets a view of its own. */
  function leaveTable() {
    dieOnTable = null;
    die = null;
    isReady = false;
  }

  function throwDie() {
    if (!pending || !die) return;
    pending.isThrown = true;
    after('patience', FALL_MS, giveUp);
    die.roll(pending.value);
  }

  function showResult(result: number | null) {
    cancel('throw', 'patience');
    pending = null;
    const { event } = shown.get()!;
    const critical = result === sidesOf(event.die) ? 'best' : result === 1 ? 'worst' : null;
    change({ phase: 'result', result, critical: isSum(event) ? null : critical });
    cancel('next');
    if (queue.length || !isReplay) after('next', NEXT_MS, goOn);
    // It stays until somebody presses, who may rather read on beside it: the messages need not wait for that.
    else setComplete(true);
  }

  /** Without a die the outcome is told in words, at once. */
  function giveUp() {
    if (!pending) return;
    const { value } = pending;
    leaveTable();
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
      leaveTable();
      shown.set(null);
    });
  }

  function add(events: readonly OverlayEvent[]) {
    if (!events.length) return;
    setComplete(false);
    queue.push(...events);
    const now = shown.get();
    if (now && !now.isClosing) {
      // The last outcome of a replay has no end of its own.
      if (now.phase === 'result' && isReplay) after('next', NEXT_MS, goOn);
      return;
    }
    cancel('close');
    goOn();
  }

  return {
    shown,
    add,
    /** Shows these instead of whatever is being shown. */
    replay(events: readonly OverlayEvent[]) {
      if (!events.length) return;
      isReplay = true;
      setComplete(false);
      queue = [...events];
      cancel('close');
      goOn();
    },
    /** Whoever presses wants to see more: the outcome of a throw, or what comes next. */
    press() {
      const now = shown.get();
      if (!now || now.isClosing) return;
      if (now.phase === 'result') return goOn();
      if (isReady && pending && !pending.isThrown) throwDie();
      if (!die?.forceComplete()) giveUp();
    },
    close,
    /** A die has come to the screen, or has gone. */
    attach(next: Die | null) {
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
    failed: giveUp,
    /** The screen goes; nothing stays hidden. */
    dispose() {
      cancel('next', 'close', 'throw', 'patience');
      queue = [];
      shown.set(null);
      setComplete(true);
    },
  };
}

export type Playback = ReturnType<typeof createPlayback>;
