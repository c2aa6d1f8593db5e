/*
 * Shifts background and foreground in opposite directions as the mouse moves over the page.
 * `useMouse` turns pointer events into a position, from which `shifted` makes both styles. When
 * parallax is disabled or reduced motion is on, the position stays in the middle and only the
 * enlargement remains.
 */
import { useEffect, useState } from 'react';
import type { ViewStyle } from 'react-native';
import { useAppSelector } from '@/redux/store';
import { PARALLAX_SCALE } from './parallax';

const INTERVAL_MS = 100;
const MIDDLE = { x: 0, y: 0 };
const stillness = window.matchMedia('(prefers-reduced-motion: reduce)');

export function useParallax() {
  const isOff = useAppSelector(({ setting }) => Boolean(setting.chat.disableParallax));
  const place = useMouse(!isOff && !stillness.matches);
  return { bgParallaxStyle: shifted(place, -6), fgParallaxStyle: shifted(place, 10) };
}

/** Mouse position on the page, from -1 to 1 on both axes. */
function useMouse(isFollowed: boolean) {
  const [place, setPlace] = useState(MIDDLE);
  useEffect(() => {
    if (!isFollowed) return;
    let last = 0;
    const follow = ({ pointerType, clientX, clientY, timeStamp }: PointerEvent) => {
      // Touch and pen are ignored, and at most one event per `INTERVAL_MS` causes a render.
      if (pointerType !== 'mouse' || timeStamp - last < INTERVAL_MS) return;
      last = timeStamp;
      // At a window width of 1200, `clientX` 900 gives 0.5 and 600 gives 0.
      setPlace({ x: (2 * clientX) / window.innerWidth - 1, y: (2 * clientY) / window.innerHeight - 1 });
    };
    window.addEventListener('pointermove', follow, { passive: true });
    return () => {
      window.removeEventListener('pointermove', follow);
      // Brings the layers back to the middle when parallax is switched off.
      setPlace(MIDDLE);
    };
  }, [isFollowed]);
  return place;
}

/** CSS transitions smooth the movement between two mouse events. */
const shifted = ({ x, y }: typeof MIDDLE, distance: number) =>
  ({
    transform: [{ translateX: -x * distance }, { translateY: -y * distance }, { scale: PARALLAX_SCALE }],
    transitionProperty: 'transform',
    transitionDuration: '400ms',
    transitionTimingFunction: 'ease-out',
  }) as ViewStyle;
