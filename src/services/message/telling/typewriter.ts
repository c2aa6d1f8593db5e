/*
 * Reveals a reply's text bit by bit while it streams in, and reports start, steps, completion and
 * cancellation. Callers pass the latest input to `read`, which decides whether to restart, show
 * everything or follow the changed text. New text is split into units in `pending`; `step` moves
 * them into `shown` and sets the timer for the next ones. `known` is the shown text plus the
 * waiting units, and comparing it with the input tells what is new. Subscribers are told whenever
 * `shown` is replaced.
 */
import { type Clock, systemClock } from '@/helpers/flow/clock';
import { getTextUnits, shouldUseCharacterMode, unitTicks } from './textUnits';

/** Words that are shown for less time than this appear together, to avoid unnecessary renders. */
const SHORTEST_STEP_MS = 60;
/** When a new reply starts, the text of the previous one may still arrive for this time. */
const SETTLING_MS = 1000;

export interface TypewriterInput {
  text: string;
  streaming: boolean;
  /** If false, the whole text is shown at once. */
  enabled: boolean;
  /** The id of the reply; another id restarts the animation. */
  id: string;
  wordsPerMinute: number;
  charactersPerMinute: number;
}

export interface TypewriterEvents {
  onStart?: () => void;
  onStep?: () => void;
  onComplete?: () => void;
  onCancel?: () => void;
}

export interface TypewriterOutput {
  id: string;
  text: string;
  isRunning: boolean;
}

export class Typewriter {
  private shown: TypewriterOutput;
  private pending: string[] = [];
  /** The text that is already shown or waiting to be shown. */
  private known = '';
  private timer: unknown;
  private unitMs = 0;
  /**
   * Minus infinity puts the first reply outside the settling time, which applies only after a
   * reset.
   */
  private begunAt = Number.NEGATIVE_INFINITY;
  private hasStarted = false;
  private hasCompleted = false;
  private readonly listeners = new Set<() => void>();

  constructor(
    private telling: TypewriterInput,
    private readonly events: TypewriterEvents = {},
    private readonly clock: Clock = systemClock,
  ) {
    const { id, text, enabled, streaming } = telling;
    // Text that isn't being streamed is there from the start, without animation.
    this.shown = { id, text: enabled && streaming ? '' : text, isRunning: false };
  }

  getShown = () => this.shown;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  read(telling: TypewriterInput) {
    // Kept because the decisions below depend on what has just changed, such as streaming or the
    // typewriter being switched off.
    const before = this.telling;
    this.telling = telling;
    const { id, text, enabled, streaming } = telling;
    if (id !== this.shown.id) {
      this.reset();
      this.hasCompleted = false;
      if (enabled && streaming) this.queue(text);
      else this.showAll();
    } else if (!enabled) {
      this.showAll();
      this.hasStarted = false;
      if (before.enabled) this.cancel();
    } else if (text !== this.known) {
      // A text that changes after streaming has ended and typing has stopped is an edit, so it is
      // shown at once.
      if (streaming || before.streaming || this.shown.isRunning) this.follow(text);
      else this.showAll();
    }
    this.finish();
  }

  /** Shows the rest of the current line at once; on the last line, the rest of the text. */
  jumpToNextLine() {
    const { text, enabled } = this.telling;
    if (!enabled) return;
    // `indexOf` gives -1 if no line break follows, so `end` is 0 then.
    const end = text.indexOf('\n', this.shown.text.length) + 1;
    if (!end || !text.slice(end).trim()) {
      this.showAll();
      return this.finish();
    }
    this.stop();
    // Marks the typewriter as idle, so that `queue` below shows the next unit immediately instead
    // of waiting for a timer.
    this.show(text.slice(0, end));
    this.known = text.slice(0, end);
    this.queue(text.slice(end));
  }

  private reset() {
    this.stop();
    this.known = '';
    this.hasStarted = false;
    this.begunAt = this.clock.now();
    this.show('');
  }

  dispose() {
    this.stop();
    if (this.telling.enabled) this.cancel();
  }

  private follow(text: string) {
    const sinceBegin = this.clock.now() - this.begunAt;
    if (text.startsWith(this.known)) {
      this.queue(text.slice(this.known.length));
    } else if (text && this.known.startsWith(text)) {
      const { length } = this.shown.text;
      // More is shown than the text now has, so it is cut back at once.
      if (length > text.length) return this.showAll();
      this.pending = [];
      // Units beyond the shown text are forgotten, then queued again up to the new end. With "One"
      // shown of "One two three", a change to "One two" queues " two".
      this.known = this.shown.text;
      this.queue(text.slice(length));
    } else if (text && this.shown.isRunning && sinceBegin < SETTLING_MS) {
      console.warn('[useLocalStreamingText] Ignoring reset during active streaming');
    } else {
      // The text is unrelated to the earlier one, or empty, so typing starts over.
      this.reset();
      this.queue(text);
    }
  }

  private queue(text: string) {
    this.known += text;
    this.pending.push(...getTextUnits(text));
    // While running, the waiting timer picks up the new units; a second `step` would double the
    // speed. The duration of a unit is therefore recalculated only when typing resumes from idle.
    if (this.shown.isRunning || !this.pending.length) return;
    const { wordsPerMinute, charactersPerMinute } = this.telling;
    this.unitMs = 60_000 / (shouldUseCharacterMode(this.known) ? charactersPerMinute : wordsPerMinute);
    if (!this.hasStarted) {
      this.hasStarted = true;
      this.events.onStart?.();
    }
    this.step();
  }

  private step = () => {
    if (!this.pending.length) {
      this.show(this.shown.text);
      // Applies changes of the text that had to wait until all earlier text was shown.
      return this.read(this.telling);
    }
    let count = 0;
    let ms = 0;
    while (count < this.pending.length) {
      const unit = this.unitMs * unitTicks(this.pending[count]!);
      // The first unit is taken however long it lasts. At 10 ms per tick, "One two three four"
      // shows three words together (10 + 20 + 20 = 50 ms), as a fourth would make 70.
      if (count && ms + unit > SHORTEST_STEP_MS) break;
      ms += unit;
      count++;
    }
    // Stays running even when nothing is pending, so that the last unit gets its time too.
    this.show(this.shown.text + this.pending.splice(0, count).join(''), true);
    this.events.onStep?.();
    this.timer = this.clock.set(this.step, ms);
  };

  private stop() {
    this.clock.clear(this.timer);
    this.pending = [];
  }

  private showAll() {
    this.stop();
    // Without this, the next `read` would take the same text for a change.
    this.known = this.telling.text;
    this.show(this.telling.text);
  }

  private show(text: string, isRunning = false) {
    const { id } = this.telling;
    // Keeps the same object if nothing changed, so listeners aren't called needlessly.
    if (id === this.shown.id && text === this.shown.text && isRunning === this.shown.isRunning) return;
    this.shown = { id, text, isRunning };
    // Iterates over a copy, because a listener may unsubscribe or add others while being called.
    for (const listener of [...this.listeners]) listener();
  }

  private finish() {
    const { enabled, streaming, text } = this.telling;
    // `hasCompleted` limits the report to once per reply id, even if the text is edited later.
    if (!enabled || streaming || this.hasCompleted || this.shown.text !== text) return;
    this.hasCompleted = true;
    this.events.onComplete?.();
  }

  private cancel() {
    if (!this.hasCompleted) this.events.onCancel?.();
  }
}
