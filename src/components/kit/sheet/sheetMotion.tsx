/*
 * Moves a sheet with Reanimated. Opening, dragging, the keyboard and closing all write to shared
 * values, from which the animated styles are computed without a React render. The hook's result
 * goes to the components at the end, which attach the gesture and the styles to their views.
 * Closing starts the animation first and then calls on the shared closing hook to tell the owner.
 */
import { useEffect, useRef } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useCloseAfterAnimation } from '../modal/useCloseAfterAnimation';
import {
  type AnimatedSheetPartProps,
  CLOSE_ANIM_MS,
  SHEET_CLOSE_MS,
  SHEET_OPENING_DISTANCE,
  type SheetMotionOptions,
} from './sheetMotion.types';
import { computeSheetBounds, dampenOverdrag, findSheetPositionAfterRelease } from './sheetRules';

const SHEET_SPRING = { damping: 50, stiffness: 600, overshootClamping: true };

export function useSheetMotion({ stops, rest, opensInPlace, isDialog, dismissDisabled, onClose }: SheetMotionOptions) {
  const { windowHeight, highest } = stops;
  // At the window's height the sheet lies just below the visible area until its resting position
  // is known.
  const top = useSharedValue(windowHeight);
  // It jumps to a new target at once while top follows by spring; computeSheetBounds needs both to
  // tell stretching from sliding.
  const restTop = useSharedValue(windowHeight);
  const stretch = useSharedValue(0);
  const opacity = useSharedValue(1);
  const isClosing = useSharedValue(false);
  const dragStart = useSharedValue(0);
  const isPlaced = useRef(false);

  const { height: keyboard } = useReanimatedKeyboardAnimation();
  const keyboardAtClose = useSharedValue(0);
  // The library reports an open keyboard as a negative height, hence the minus. During closing the
  // stored height applies, so a keyboard that hides at the same time doesn't shift the sheet.
  const lift = useDerivedValue(() => (isClosing.get() ? keyboardAtClose.get() : -keyboard.get()));

  function scrollTo(target: number, velocity = 0) {
    'worklet';
    restTop.set(target);
    top.set(withSpring(target, { ...SHEET_SPRING, velocity }));
    stretch.set(withSpring(0, SHEET_SPRING));
  }

  useEffect(() => {
    if (rest === null) return;
    // Only the first placement jumps: with a rest of 700 in a window of 1000, the spring starts at
    // 748. Later changes move on from the current position.
    if (opensInPlace && !isPlaced.current) top.set(Math.min(rest + SHEET_OPENING_DISTANCE, windowHeight));
    isPlaced.current = true;
    scrollTo(rest);
  }, [rest]);

  const tellOwner = useCloseAfterAnimation({
    after: SHEET_CLOSE_MS,
    onClose,
    // The flag has to be cleared, or the sheet would refuse to close again and ignore the
    // keyboard.
    comeBack() {
      isClosing.set(false);
      opacity.set(1);
      scrollTo(rest ?? stops.initial);
    },
  });

  /** Returns false if the sheet is already closing. */
  function closeModal() {
    'worklet';
    if (isClosing.get()) return false;
    if (dismissDisabled) return true;
    // The height is stored before the flag is set, because lift switches to the stored value with
    // the flag.
    keyboardAtClose.set(-keyboard.get());
    isClosing.set(true);
    top.set(withTiming(windowHeight, { duration: CLOSE_ANIM_MS }));
    opacity.set(withTiming(0, { duration: CLOSE_ANIM_MS }));
    scheduleOnRN(tellOwner);
    return true;
  }

  const drag = Gesture.Pan()
    .withTestId('sheet')
    .enabled(!dismissDisabled && !isDialog)
    .activeOffsetY([-6, 6])
    .onStart(() => dragStart.set(top.get()))
    .onUpdate(({ translationY }) => {
      // With highest at 100, a drag from 120 by -100 leads to 20: top stops at 100, and the
      // remaining 80 become a stretch of 8.
      const pulledTo = dragStart.get() + translationY;
      top.set(Math.max(pulledTo, highest));
      stretch.set(dampenOverdrag(highest - pulledTo));
    })
    .onEnd(({ velocityY }) => {
      const target = findSheetPositionAfterRelease(top.get(), velocityY, stops);
      if (target === 'closed') closeModal();
      else scrollTo(target, velocityY);
    });

  const frame = useAnimatedStyle(() => {
    if (isDialog) return { height: 'auto', opacity: opacity.get(), transform: [{ translateY: 0 }] };
    const { height, slide } = computeSheetBounds(top.get(), restTop.get(), lift.get(), stops);
    return { height: height + stretch.get(), opacity: 1, transform: [{ translateY: slide }] };
  });
  const backdrop = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const spaceBelow = useAnimatedStyle(() => ({ height: lift.get() }));
  return { closeModal, drag, frame, backdrop, spaceBelow };
}

type Motion = Pick<ReturnType<typeof useSheetMotion>, 'drag' | 'frame' | 'backdrop' | 'spaceBelow'>;

export function SheetBackdrop({ motion, style, children }: AnimatedSheetPartProps<Motion>) {
  return <Animated.View style={[style, motion.backdrop]}>{children}</Animated.View>;
}

export function SheetFrame({ motion, style, children }: AnimatedSheetPartProps<Motion>) {
  return <Animated.View style={[style, motion.frame]}>{children}</Animated.View>;
}

export function SheetGrip({ motion, style, children }: AnimatedSheetPartProps<Motion>) {
  return (
    <GestureDetector gesture={motion.drag}>
      <Animated.View style={style}>{children}</Animated.View>
    </GestureDetector>
  );
}

export function KeyboardHeightSpacer({ motion }: AnimatedSheetPartProps<Motion>) {
  return <Animated.View style={motion.spaceBelow} />;
}
