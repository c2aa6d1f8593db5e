/*
 * Checks when the position watcher reports, on fake timers, with a measurement that answers 5 ms
 * late. `onMove` stores each reported place, which `known` hands back, so later measurements are
 * compared with the last report.
 */
import type { TutorialTargetRect } from '@/redux/tutorialSlice';
import { watchTutorialControlPosition } from './watchTutorialControlPosition';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * `sides` is read when the delayed measurement answers, so a move made before then already counts.
 */
function follow(...start: number[]) {
  let sides = start;
  let known: TutorialTargetRect | undefined;
  const onMove = jest.fn((place: TutorialTargetRect) => {
    known = place;
  });
  const end = watchTutorialControlPosition({
    measure: told => setTimeout(() => told(...(sides as [number, number, number, number])), 5),
    known: () => known,
    onMove,
  });
  return {
    onMove,
    end,
    forget() {
      known = undefined;
    },
    moveTo(...next: number[]) {
      sides = next;
      // 260 ms spans one 250 ms interval plus the 5 ms answer, so each move is measured before the
      // test goes on.
      jest.advanceTimersByTime(260);
    },
  };
}

it('reports the position of a control at once, and again when it moves by 2 px or more', () => {
  const { onMove, moveTo } = follow(10.4, 20, 100, 50);
  jest.advanceTimersByTime(5);
  expect(onMove.mock.calls).toEqual([[{ x: 10, y: 20, width: 100, height: 50 }]]);
  // Each side is 1 px from the reported 10, 20, 100, 50, so nothing is sent. Next, x = 12 differs
  // by 2.
  moveTo(11, 21, 101, 51);
  expect(onMove).toHaveBeenCalledTimes(1);
  moveTo(12, 21, 101, 51);
  expect(onMove).toHaveBeenLastCalledWith({ x: 12, y: 21, width: 101, height: 51 });
});

it('waits until a hidden control has a size', () => {
  const { onMove, moveTo } = follow(0, 0, 0, 0);
  moveTo(0, 0, 100, 0);
  expect(onMove).not.toHaveBeenCalled();
  moveTo(0, 0, 100, 20);
  expect(onMove).toHaveBeenCalledTimes(1);
});

it('reports the position again after the tutorial has restarted', () => {
  const { onMove, forget, moveTo } = follow(1, 2, 3, 4);
  jest.advanceTimersByTime(5);
  forget();
  moveTo(1, 2, 3, 4);
  expect(onMove).toHaveBeenCalledTimes(2);
});

it('reports nothing after it was stopped, even if a measurement is pending', () => {
  const { onMove, end } = follow(1, 2, 3, 4);
  end();
  jest.advanceTimersByTime(1000);
  expect(onMove).not.toHaveBeenCalled();
});
