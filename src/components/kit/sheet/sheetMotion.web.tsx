/*
 * Moves a sheet in the browser by writing to the styles of its elements. The hook creates the
 * refs, and the components at the end attach them to their views. Springs hold the top edge, the
 * keyboard height and the stretch, and each of their steps goes through draw. Closing is
 * different: it stops the springs and plays browser animations over the drawn styles, then has the
 * owner told. A keyboard change moves the sheet first and scrolls to the focused field afterwards.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useCloseAfterAnimation } from '../modal/useCloseAfterAnimation';
import {
  type AnimatedSheetPartProps,
  CLOSE_ANIM_MS,
  SHEET_CLOSE_MS,
  SHEET_OPENING_DISTANCE,
  type SheetMotionOptions,
} from './sheetMotion.types';
import { computeSheetBounds, dampenOverdrag, findSheetPositionAfterRelease } from './sheetRules';
import { createSpringAnimation } from './springAnimation';
import { watchKeyboardHeight } from './watchKeyboardHeight';
import { watchVerticalDrag } from './watchVerticalDrag';

/** Interval in ms for checking whether the browser has moved the sheet because of the keyboard. */
const LOOK_MS = 100;
/**
 * The query is read at each movement, so a change of the system setting applies even while a sheet
 * is open.
 */
const stillness = window.matchMedia('(prefers-reduced-motion: reduce)');

/** The hook changes the elements directly, without a React render. */
export function useSheetMotion({ stops, rest, opensInPlace, isDialog, dismissDisabled, onClose }: SheetMotionOptions) {
  const parts = { frame: useElement(), backdrop: useElement(), grip: useElement(), space: useElement() };
  // A list that isn't empty also means that the sheet is closing. Only comeBack empties it.
  const slides = useRef<Animation[]>([]);
  const restTop = useRef(stops.windowHeight);
  const isPlaced = useRef(false);

  // An effect event, because the springs are created once but must draw with the current stops and
  // dialog state.
  const draw = useEffectEvent(({ top, keyboard, stretch }: Record<'top' | 'keyboard' | 'stretch', number>) => {
    const frame = parts.frame.current;
    if (!frame || !parts.space.current) return;
    const { height, slide } = computeSheetBounds(top, restTop.current, keyboard, stops);
    frame.style.height = isDialog ? '' : `${height + stretch}px`;
    frame.style.transform = isDialog ? '' : `translateY(${slide}px)`;
    parts.space.current.style.height = `${keyboard}px`;
  });
  const [springs] = useState(() =>
    createSpringAnimation({ top: stops.windowHeight, keyboard: 0, stretch: 0 }, values => draw(values)),
  );
  const move = (name: 'top' | 'keyboard' | 'stretch', target: number, velocity?: number) =>
    stillness.matches ? springs.set(name, target) : springs.move(name, target, velocity);

  function scrollTo(target: number, velocity?: number) {
    restTop.current = target;
    move('top', target, velocity);
    move('stretch', 0);
  }

  // Runs before the browser paints, so the jump to the starting position is never visible.
  useLayoutEffect(() => {
    // The sheet stays invisible until its content has been measured, because it would jump.
    if (parts.frame.current) parts.frame.current.style.opacity = rest === null ? '0' : '';
    if (rest === null) return;
    if (opensInPlace && !isPlaced.current)
      springs.set('top', Math.min(rest + SHEET_OPENING_DISTANCE, stops.windowHeight));
    isPlaced.current = true;
    scrollTo(rest);
  }, [rest]);
  // A resized window can change the bounds while no spring is running, so the current values are
  // drawn again.
  useLayoutEffect(() => draw(springs.values), [stops.windowHeight, stops.highest, isDialog]);
  useEffect(() => springs.stop, [springs]);

  const tellOwner = useCloseAfterAnimation({
    after: SHEET_CLOSE_MS,
    onClose,
    comeBack() {
      // The finished animations still hold their end state and would cover the drawn styles until
      // they are cancelled. After that the sheet rises again from the bottom of the window.
      for (const slide of slides.current) slide.cancel();
      slides.current = [];
      springs.set('top', stops.windowHeight);
      scrollTo(rest ?? stops.initial);
    },
  });

  /** Returns false if the sheet is already closing. */
  function closeModal() {
    const { frame, backdrop } = parts;
    if (slides.current.length > 0) return false;
    if (dismissDisabled || !frame.current || !backdrop.current) return true;
    // The springs would otherwise go on drawing, and change the frame's height during the closing
    // animation.
    springs.stop();
    const duration = stillness.matches ? 0 : CLOSE_ANIM_MS;
    // Moving down by its own height takes the sheet out of the window: one of 600 pixels ends at
    // an offset of 600, even if a drag had already moved it by 100.
    const away = isDialog ? { opacity: 0 } : { transform: `translateY(${frame.current.offsetHeight}px)` };
    slides.current = [
      frame.current.animate(away, { duration, easing: 'ease-in', fill: 'forwards' }),
      backdrop.current.animate({ opacity: 0 }, { duration, fill: 'forwards' }),
    ];
    tellOwner();
    return true;
  }

  // The values are set, not sprung, so that the sheet follows the finger. A negative pull points
  // up, and what goes beyond the highest position only stretches the sheet.
  const drag = useEffectEvent((pull: number, start: number) => {
    springs.set('top', Math.max(start + pull, stops.highest));
    springs.set('stretch', dampenOverdrag(stops.highest - start - pull));
  });
  const release = useEffectEvent((velocity: number) => {
    const target = findSheetPositionAfterRelease(springs.values.top, velocity, stops);
    if (target === 'closed') closeModal();
    else scrollTo(target, velocity);
  });
  const canDrag = !isDialog && !dismissDisabled;
  useEffect(() => {
    // The listeners are attached again only when dragging is switched on or off; the effect events
    // give them the current stops in between.
    if (!canDrag || !parts.grip.current) return;
    let start = 0;
    return watchVerticalDrag(parts.grip.current, {
      onStart: () => {
        start = springs.values.top;
      },
      onMove: pull => drag(pull, start),
      onEnd: velocity => release(velocity),
    });
  }, [canDrag]);

  const lift = useEffectEvent((height: number) => {
    // A closing sheet ignores the keyboard, which often hides at that moment.
    if (slides.current.length === 0) move('keyboard', height);
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = watchKeyboardHeight(height => {
      lift(height);
      clearTimeout(timer);
      // The browser scrolled to the focused field before the sheet was resized for the keyboard, so scroll again.
      const showField = () => {
        // Looks again until the spring has reached exactly the reported height, since the field's
        // final place isn't known earlier. A newer height clears the timer and starts a new wait.
        if (springs.values.keyboard !== height) timer = setTimeout(showField, LOOK_MS);
        else document.activeElement?.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
      };
      timer = setTimeout(showField, LOOK_MS);
    });
    return () => {
      // Without this the page could still be scrolled after the sheet is gone.
      clearTimeout(timer);
      stop();
    };
  }, [springs]);

  return { closeModal, parts };
}

const useElement = () => useRef<HTMLElement>(null);
/**
 * On the web the ref of a View holds its DOM element. The cast only satisfies the types and
 * changes nothing at run time.
 */
const asView = (part: React.RefObject<HTMLElement | null>) => part as unknown as React.RefObject<View | null>;

type Motion = Pick<ReturnType<typeof useSheetMotion>, 'parts'>;

export function SheetBackdrop({ motion, style, children }: AnimatedSheetPartProps<Motion>) {
  return (
    <View ref={asView(motion.parts.backdrop)} style={style}>
      {children}
    </View>
  );
}

export function SheetFrame({ motion, style, children }: AnimatedSheetPartProps<Motion>) {
  return (
    <View ref={asView(motion.parts.frame)} style={style}>
      {children}
    </View>
  );
}

export function SheetGrip({ motion, style, children }: AnimatedSheetPartProps<Motion>) {
  return (
    <View ref={asView(motion.parts.grip)} style={style}>
      {children}
    </View>
  );
}

export function KeyboardHeightSpacer({ motion }: AnimatedSheetPartProps<Motion>) {
  return <View ref={asView(motion.parts.space)} />;
}
