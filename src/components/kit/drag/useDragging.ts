/*
 * Keeps the state of one row being dragged through a scrollable list and reports the final move.
 * Drag events and a timer both lead to `carry`, which turns finger travel plus scrolling into an
 * offset and a target row. The ref `hand` holds what the handlers need at once, while the state
 * `held` mirrors the dragged row for rendering.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, type ScrollView, type View } from 'react-native';
import { playImpactHaptic, playSelectionHaptic } from '@/helpers/device/touch/haptics';
import { computeDragScrollStep, type DraggedRow, findDroppedRowIndex } from './dragRules';

const TICK_MS = 16;

interface Options {
  count: number;
  rowHeight: number;
  /** Height in pixels of the whole list. */
  length: number;
  /** Height in pixels of the list's visible part. */
  height: number;
  onMove: (from: number, to: number) => void;
}

export function useDragging({ count, rowHeight, length, height, onMove }: Options) {
  const list = useRef<ScrollView>(null);
  const scrolled = useRef(0);
  const [held, show] = useState<DraggedRow | null>(null);
  const [way] = useState(() => new Animated.Value(0));
  const hand = useRef({ held: null as DraggedRow | null, way: 0, windowY: 0, listTop: 0, scrolledBefore: 0 });

  function hold(next: DraggedRow | null) {
    hand.current.held = next;
    show(next);
  }
  function carry() {
    const { held, scrolledBefore } = hand.current;
    if (!held) return;
    // Scrolling since the lift counts like finger travel: 40 pixels of finger and 88 of scrolling
    // give 128, two rows of 64.
    const gone = hand.current.way + scrolled.current - scrolledBefore;
    way.setValue(gone);
    const to = findDroppedRowIndex(held.from, gone, rowHeight, count);
    if (to === held.to) return;
    playSelectionHaptic();
    hold({ from: held.from, to });
  }
  function scrollOn() {
    const { windowY, listTop } = hand.current;
    // `windowY` is 0 from the lift until the first drag event, so the list stays still until the
    // finger's position is known.
    const step = windowY ? computeDragScrollStep(windowY - listTop, height) : 0;
    const y = Math.max(0, Math.min(scrolled.current + step, length - height));
    if (y === scrolled.current) return;
    // Must be set before `carry`, which reads it for the offset.
    scrolled.current = y;
    list.current?.scrollTo({ y, animated: false });
    carry();
  }
  // The interval is set up once per drag and calls the latest `scrollOn` through this ref;
  // otherwise it would go on with the `count`, `length` and `height` of an earlier render.
  const newest = useRef(scrollOn);
  newest.current = scrollOn;
  const isHeld = held !== null;
  useEffect(() => {
    if (!isHeld) return;
    const ticking = setInterval(() => newest.current(), TICK_MS);
    return () => clearInterval(ticking);
  }, [isHeld]);

  return {
    list,
    held,
    way,
    scrolledTo(y: number) {
      scrolled.current = y;
    },
    gripOf: (from: number) => ({
      onLift() {
        playImpactHaptic('Medium');
        way.setValue(0);
        Object.assign(hand.current, { way: 0, windowY: 0, scrolledBefore: scrolled.current });
        (list.current as unknown as View | null)?.measureInWindow((_x, y) => {
          hand.current.listTop = y;
        });
        hold({ from, to: from });
      },
      onDrag(gone: number, windowY: number) {
        Object.assign(hand.current, { way: gone, windowY });
        carry();
      },
      onDrop() {
        // Read before `hold(null)`, which clears the ref at once.
        const { held } = hand.current;
        hold(null);
        if (held && held.to !== held.from) onMove(held.from, held.to);
      },
      onLose: () => hold(null),
    }),
  };
}
