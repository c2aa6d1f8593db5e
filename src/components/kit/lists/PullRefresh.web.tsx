/*
 * Wraps the list in a frame and turns touches on it into a pull-to-refresh gesture. A touch that
 * begins at the top is followed until it proves to be a downward pull; from then on the sign moves
 * with the finger. Letting go at the full distance calls `onRefresh`, and a shorter pull sends the
 * sign back. The gesture lives in variables of one effect and writes styles directly, so that
 * moving a finger doesn't render anything.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { webStyle } from '@/helpers/look/webStyle';
import { Spinner } from '../Spinner';
import type { PullRefreshProps } from './PullRefresh.types';

interface Given extends PullRefreshProps {
  /** The list passes itself and its style to its `refreshControl`. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const MAX_SPINNER_DISTANCE_PX = 72;
const SIZE = 40;
/** After the list has reached its top, pulling is ignored for this time, because the user may still be scrolling. */
const REST_MS = 1000;

/** React Native Web has no `RefreshControl`, so this replaces it. */
export function PullRefresh({ refreshing, onRefresh, top = 0, children, style }: Given) {
  const frame = useRef<View>(null);
  const sign = useRef<View>(null);

  // At 0 the sign lies its own height above `top` and is transparent. At 72 it stands 32 px below
  // `top`, turned by 216 degrees and fully opaque. While the finger moves there is no transition,
  // or the sign would lag behind it.
  const show = (pulled: number, isMoving = false) => {
    const element = sign.current as unknown as HTMLElement | null;
    if (!element) return;
    element.style.transition = isMoving ? 'none' : 'transform 200ms ease-out, opacity 200ms';
    element.style.transform = `translate(-50%, ${pulled - SIZE}px) rotate(${pulled * 3}deg)`;
    element.style.opacity = String(Math.min(1, pulled / MAX_SPINNER_DISTANCE_PX));
  };
  // As an effect event this sees the current `onRefresh` and `refreshing`, although the listeners
  // are added just once.
  const release = useEffectEvent((pulled: number) => {
    const isFar = pulled >= MAX_SPINNER_DISTANCE_PX;
    if (isFar) onRefresh();
    show(isFar || refreshing ? MAX_SPINNER_DISTANCE_PX : 0);
  });
  // This brings the sign back when a refresh ends, and shows it for one that began without a pull.
  useEffect(() => show(refreshing ? MAX_SPINNER_DISTANCE_PX : 0), [refreshing]);

  useEffect(() => {
    const list = (frame.current as unknown as HTMLElement).firstElementChild as HTMLElement;
    let start: { x: number; y: number } | null = null;
    let pulled = 0;
    let scrolledAt = 0;
    const scroll = () => {
      scrolledAt = Date.now();
    };
    const begin = ({ touches }: TouchEvent) => {
      const [touch] = touches;
      const isAtTop = list.scrollTop <= 0 && Date.now() - scrolledAt > REST_MS;
      start = touch && touches.length === 1 && isAtTop ? { x: touch.clientX, y: touch.clientY } : null;
      pulled = 0;
    };
    const move = (event: TouchEvent) => {
      const touch = event.touches[0];
      if (!start || !touch) return;
      const [x, y] = [touch.clientX - start.x, touch.clientY - start.y];
      // A horizontal or upward movement is not a pull.
      if (!pulled && (y < 8 || Math.abs(x) > y)) {
        // Below 8 px the direction is still open; beyond that, the touch is given up until the
        // next one begins.
        if (Math.max(Math.abs(x), Math.abs(y)) >= 8) start = null;
        return;
      }
      if (event.cancelable) event.preventDefault();
      // The sign follows at half speed, so 144 px of finger travel reach the limit of 72. The
      // minimum of 1 keeps `pulled` truthy, so a pull that goes back up is still a pull.
      pulled = Math.min(MAX_SPINNER_DISTANCE_PX, Math.max(1, y / 2));
      show(pulled, true);
    };
    const end = () => {
      if (pulled) release(pulled);
      start = null;
      pulled = 0;
    };
    list.style.overscrollBehaviorY = 'contain';
    const ending = new AbortController();
    const { signal } = ending;
    list.addEventListener('scroll', scroll, { signal, passive: true });
    list.addEventListener('touchstart', begin, { signal, passive: true });
    // `move` can only cancel the browser's own scrolling if the listener is not passive.
    list.addEventListener('touchmove', move, { signal, passive: false });
    list.addEventListener('touchend', end, { signal });
    list.addEventListener('touchcancel', end, { signal });
    return () => ending.abort();
  }, []);

  return (
    <View ref={frame} style={[style, styles.frame]}>
      {children}
      <View ref={sign} pointerEvents="none" aria-hidden={!refreshing} style={[styles.sign, { top }]}>
        <Spinner animating={refreshing} hidesWhenStopped={false} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  sign: {
    position: 'absolute',
    left: '50%',
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0,
    borderRadius: SIZE / 2,
    backgroundColor: palette.navy[425],
    ...webStyle({ transform: `translate(-50%, -${SIZE}px)` }),
  },
});
