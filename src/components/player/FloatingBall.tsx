import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { setMusicBallPosition } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import {
  FLOATING_EDGE_MARGIN,
  MUSIC_BALL_BOTTOM_MARGIN,
  MUSIC_BALL_SIZE,
  musicBallPositionRules,
} from './floatingPosition';
import { useDraggablePosition } from './useDraggablePosition';
import { useFloatingArea } from './useFloatingArea';

interface Props {
  children: ReactNode;
  /** The ball is moved out of the way, and its old position must not block touches. */
  isAside?: boolean;
  onDrag?: (isDragged: boolean) => void;
}

/** Draggable round button that stays at the side of the window where the user has put it. */
export function FloatingBall({ children, isAside = false, onDrag }: Props) {
  const room = useFloatingArea();
  const { handlers, transform } = useDraggablePosition({
    dock: musicBallPositionRules,
    room,
    start: store.getState().setting.musicBallPosition ?? { x: -room.width, y: 0 },
    onRest: place => store.dispatch(setMusicBallPosition(place)),
    onDrag,
  });
  return (
    <Animated.View
      {...handlers}
      style={[styles.ball, isAside && styles.aside, { bottom: MUSIC_BALL_BOTTOM_MARGIN + room.bottom, transform }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  ball: { position: 'absolute', right: FLOATING_EDGE_MARGIN, width: MUSIC_BALL_SIZE, height: MUSIC_BALL_SIZE },
  aside: { pointerEvents: 'box-none' },
});
