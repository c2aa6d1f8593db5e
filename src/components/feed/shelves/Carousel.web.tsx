/*
 * Implements the carousel for browsers with pointer events and CSS transitions. The current
 * position is React state, whereas a running drag lives in a ref and moves the cards by writing
 * their styles directly, without rendering. Buttons, autoplay and the end of a drag all go through
 * one step function, which updates the position and reports the new card. A layout effect then
 * draws the cards at their new places.
 */
import {
  type PointerEvent,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';
import type { CarouselProps } from './Carousel.types';

/**
 * Pixels a pointer must move sideways before it counts as a drag; shorter movements remain a press
 * on the card.
 */
const DRAG_FROM = 10;

export function Carousel<Item>({
  ref,
  data,
  keyOf,
  renderItem,
  width,
  height,
  reach,
  place,
  windowSize,
  loop = false,
  onlyCurrent = false,
  duration,
  autoplayInterval,
  onSettle,
}: CarouselProps<Item>) {
  const count = data.length;
  // Index of the current card. When the carousel loops, it continues to count after the last card.
  const [position, setPosition] = useState(0);
  const cards = useRef(new Map<number, HTMLElement>());
  // Distance at which each card was last drawn, by index; draw uses it to notice cards that jump
  // to the other side.
  const shownAt = useRef(new Map<number, number>());
  const drag = useRef<{ id: number; x: number; y: number; by: number; isOn: boolean } | null>(null);

  // In a loop, takes the shorter way round: with 5 cards, the last one (index 4) is at distance -1
  // from position 0, not 4. This also works for positions beyond the last card: index 2 is at
  // distance 0 from position 7.
  const getShortestLoopDistance = (index: number, from: number) => {
    const distance = index - from;
    return loop && count ? distance - Math.round(distance / count) * count : distance;
  };

  // The position may be fractional during a drag. Zero milliseconds place the cards at once.
  function draw(from: number, milliseconds: number) {
    for (const [index, card] of cards.current) {
      const distance = getShortestLoopDistance(index, from);
      const { x, scale, opacity, zIndex } = place(distance);
      const before = shownAt.current.get(index);
      // A card that jumps from one end of the loop to the other must not slide across the others.
      // With 5 cards the limit is 2.5, so a change from -2 to 2 is drawn without a transition.
      const isNew = before === undefined || Math.abs(distance - before) > Math.max(2, count / 2);
      card.style.transition =
        milliseconds && !isNew ? `transform ${milliseconds}ms, opacity ${milliseconds}ms` : 'none';
      card.style.transform = `translate(-50%, -50%) translateX(${x}px) scale(${scale})`;
      card.style.opacity = String(opacity);
      card.style.zIndex = String(zIndex);
      // Invisible cards can't receive focus.
      card.inert = opacity < 0.05 || (onlyCurrent && index !== from);
      shownAt.current.set(index, distance);
    }
  }
  // Runs after every render and before the browser paints, so new cards don't flash in the centre.
  // During a drag it is skipped, because it would pull the cards back to the resting position.
  useLayoutEffect(() => {
    if (!drag.current?.isOn) draw(position, duration);
  });

  const step = (by: number) => {
    const to = loop ? position + by : Math.min(Math.max(0, position + by), count - 1);
    setPosition(to);
    // Brings the endless position back to an index, also for negative numbers: with 5 cards, -1
    // becomes 4. If the position stays the same, no render follows, so the cards have to be moved
    // back here after a short drag.
    if (to !== position) onSettle(((to % count) + count) % count);
    else draw(position, duration);
  };
  useImperativeHandle(ref, () => ({ step }));

  // If the list got shorter, the position moves to the last remaining card while rendering, before
  // anything is shown.
  if (!loop && count > 0 && position >= count) setPosition(count - 1);

  const moveOn = useEffectEvent(() => {
    if (!drag.current && document.visibilityState === 'visible') step(1);
  });
  // The position is a dependency so that the interval starts anew after each move; a card reached
  // by hand is shown for the full time.
  useEffect(() => {
    if (autoplayInterval === undefined) return;
    const timer = setInterval(moveOn, autoplayInterval);
    return () => clearInterval(timer);
  }, [autoplayInterval, position]);

  const pointer = {
    onPointerDown({ pointerId: id, clientX: x, clientY: y, button }: PointerEvent) {
      if (button === 0) drag.current = { id, x, y, by: 0, isOn: false };
    },
    onPointerMove({ pointerId, clientX, currentTarget }: PointerEvent) {
      const { current } = drag;
      if (current?.id !== pointerId) return;
      current.by = clientX - current.x;
      // The pointer is captured only now, because capturing it on press would redirect the click
      // away from the card.
      if (!current.isOn && Math.abs(current.by) > DRAG_FROM) {
        current.isOn = true;
        currentTarget.setPointerCapture(pointerId);
      }
      // Dragging to the left gives a negative offset and so a higher position: -60 pixels with a
      // reach of 120 adds half a card.
      if (current.isOn) draw(position - current.by / reach, 0);
    },
    onPointerUp({ pointerId }: PointerEvent) {
      const { current } = drag;
      // Has to be cleared before the step, or the layout effect would still see a drag and not
      // draw.
      drag.current = null;
      if (current?.id !== pointerId || !current.isOn) return;
      const moved = -current.by / reach;
      // Less than a whole card needs only 15 percent to move on: 0.3 moves by one card and 0.1
      // goes back. Longer drags are rounded, so 1.6 moves by two.
      step(Math.abs(moved) < 1 ? (Math.abs(moved) > 0.15 ? Math.sign(moved) : 0) : Math.round(moved));
    },
    // The browser has started to scroll the page instead.
    onPointerCancel() {
      const wasOn = drag.current?.isOn;
      drag.current = null;
      if (wasOn) draw(position, duration);
    },
    // Keeps the browser from starting its own drag of an image, which would cancel the pointer
    // events.
    onDragStart: (event: React.DragEvent) => event.preventDefault(),
  };

  // Cards drawn on each side of the current one: a window of 5 gives 2.
  const half = Math.floor(windowSize / 2);
  return (
    <View {...(pointer as object)} style={[{ width, height, overflow: 'hidden' }, { touchAction: 'pan-y' } as object]}>
      {data.map((item, index) =>
        Math.abs(getShortestLoopDistance(index, position)) > half ? null : (
          <div
            key={keyOf(item, index)}
            ref={card => {
              if (!card) return;
              // Refs are attached before the layout effect runs, so draw finds the new cards. The
              // cleanup removes both entries, and a card that returns counts as new.
              cards.current.set(index, card);
              return () => {
                cards.current.delete(index);
                shownAt.current.delete(index);
              };
            }}
            style={{ position: 'absolute', top: '50%', left: '50%' }}
          >
            {renderItem(item, index)}
          </div>
        ),
      )}
    </View>
  );
}
