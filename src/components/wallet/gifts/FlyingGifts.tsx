/*
 * Animates pictures that fly from one view to another above the rest of the dialog. A parent calls
 * fly through the ref; the views are measured, a flight is added to the state, and a timer removes
 * it and reports the landing. Each flight moves in a straight line while an inner view scales and
 * fades it, both over the same time.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { createKeyframeAnimationStyle } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { Picture } from '@/components/kit/Picture';

export interface FlyingGiftsHandle {
  fly: (picture: string | undefined, from: View | null, to: View | null) => void;
}

interface Flight {
  /**
   * Identifies the flight for React and for its removal, since the same picture can be in the air
   * several times.
   */
  id: number;
  picture?: string;
  /**
   * Top left corner of the picture at the start, relative to the overlay.
   */
  from: Point;
  /**
   * Distance to travel, not the destination.
   */
  way: Point;
}
interface Point {
  x: number;
  y: number;
}

/**
 * Shared by the movement, the fading and the removal timer, so that they end together.
 */
const FLIGHT_MS = 600;
const SIZE = 50;

/**
 * Resolves with the center of a view in window coordinates. A view at 80, 180 that is 40 by 40
 * gives 100, 200.
 */
const middleOf = (view: View) =>
  new Promise<Point>(resolve =>
    view.measureInWindow((x, y, width, height) => resolve({ x: x + width / 2, y: y + height / 2 })),
  );

export function FlyingGifts({ ref, onLand }: { ref: Ref<FlyingGiftsHandle>; onLand: () => void }) {
  const sky = useRef<View>(null);
  const flown = useRef(0);
  const [flights, setFlights] = useState<readonly Flight[]>([]);
  useImperativeHandle(ref, () => ({
    async fly(picture, from, to) {
      // Without all three views there is nothing to measure, so no flight starts and onLand isn't
      // called.
      if (!sky.current || !from || !to) return;
      const corner = new Promise<Point>(resolve => sky.current?.measureInWindow((x, y) => resolve({ x, y })));
      const [start, end, at] = await Promise.all([middleOf(from), middleOf(to), corner]);
      const id = flown.current++;
      // Window coordinates become overlay coordinates, minus half the picture to center it. A
      // start of 100, 200 with the overlay at 20, 50 gives left 100 − 20 − 25 = 55 and top 200 −
      // 50 − 25 = 125. The way needs no correction, because the offsets cancel out in a
      // difference.
      const flight = {
        id,
        picture,
        from: { x: start.x - at.x - SIZE / 2, y: start.y - at.y - SIZE / 2 },
        way: { x: end.x - start.x, y: end.y - start.y },
      };
      setFlights(now => [...now, flight]);
      setTimeout(() => {
        // Removes by id from the latest state, because other flights may have started or landed
        // meanwhile.
        setFlights(now => now.filter(one => one.id !== id));
        onLand();
      }, FLIGHT_MS);
    },
  }));
  return (
    <View ref={sky} aria-hidden style={styles.sky}>
      {flights.map(flight => (
        <FlyingGift key={flight.id} {...flight} />
      ))}
    </View>
  );
}

function FlyingGift({ picture, from, way }: Flight) {
  const [isAway, setAway] = useState(false);
  // The picture has to be rendered once at its start before the transform changes, otherwise the
  // transition has no value to start from.
  useEffect(() => {
    const frame = requestAnimationFrame(() => setAway(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  const transform = [{ translateX: isAway ? way.x : 0 }, { translateY: isAway ? way.y : 0 }];
  return (
    <TransitionView style={[styles.gift, straight, { left: from.x, top: from.y, transform }]}>
      <TransitionView style={styles.fading}>
        <Picture source={picture} contentFit="contain" style={styles.picture} />
      </TransitionView>
    </TransitionView>
  );
}

const straight = {
  transitionProperty: 'transform',
  transitionDuration: `${FLIGHT_MS}ms`,
  transitionTimingFunction: 'linear',
} as unknown as ViewStyle;

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  gift: { position: 'absolute' },
  fading: {
    opacity: 0,
    ...createKeyframeAnimationStyle({
      frames: {
        from: { opacity: 1, transform: [{ scale: 1 }] },
        '50%': { opacity: 0.9, transform: [{ scale: 1.3 }] },
        '80%': { opacity: 0.8, transform: [{ scale: 0.8 }] },
        to: { opacity: 0, transform: [{ scale: 0.5 }] },
      },
      duration: FLIGHT_MS,
    }),
  },
  picture: { width: SIZE, height: SIZE },
});
