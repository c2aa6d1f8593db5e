import { type Clock, systemClock } from '@/helpers/flow/clock';
import type { TutorialTargetRect } from '@/redux/tutorialSlice';

type Told = (x: number, y: number, width: number, height: number) => void;

interface Options {
  /**
   * Measures the control and passes its position to `told`, now or later. Positions that arrive after tracking has
   * stopped are ignored.
   */
  measure: (told: Told) => void;
  /** Last known position, if any. */
  known: () => TutorialTargetRect | undefined;
  onMove: (place: TutorialTargetRect) => void;
  clock?: Clock;
}

const EVERY_MS = 250;
const SIDES = ['x', 'y', 'width', 'height'] as const;

export function watchTutorialControlPosition({ measure, known, onMove, clock = systemClock }: Options): () => void {
  let isOver = false;
  let timer: unknown;

  const told: Told = (...sides) => {
    const [x = 0, y = 0, width = 0, height = 0] = sides.map(Math.round);
    // Hidden elements have no size.
    if (isOver || !(width > 0 && height > 0)) return;
    const place = { x, y, width, height };
    const before = known();
    if (!before || SIDES.some(side => Math.abs(place[side] - before[side]) >= 2)) onMove(place);
  };
  const look = () => {
    measure(told);
    timer = clock.set(look, EVERY_MS);
  };
  look();

  return () => {
    isOver = true;
    clock.clear(timer);
  };
}
