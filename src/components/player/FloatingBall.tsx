import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { setMusicBallPosition } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { BALL, BALL_BOTTOM, ballDock, EDGE } from './place';
import { useDragged } from './useDragged';
import { useRoom } from './useRoom';

interface Props {
  children: ReactNode;
  /** The ball is moved out of the way, and its old position must not block touches. */
  isAside?: boolean;
  onDrag?: (isDragged: boolean) => void;
}

/** Draggable round button that stays at the side of the window where the user has put it. */
export function FloatingBall({ children, isAside = false, onDrag }: Props) {
  const room = useRoom();
  const { handlers, transform } = useDragged({
    dock: ballDock,
    room,
    start: store.getState().setting.musicBallPosition ?? { x: -room.width, y: 0 },
    onRest: place => store.dispatch(setMusicBallPosition(place)),
    onDrag,
  });
  return (
    <Animated.View
      {...handlers}
      style={[styles.ball, isAside && styles.aside, { bottom: BALL_BOTTOM + room.bottom, transform }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  ball: { position: 'absolute', right: EDGE, width: BALL, height: BALL },
  aside: { pointerEvents: 'box-none' },
});
