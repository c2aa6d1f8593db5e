/*
 * Wraps its children in a round area that the user can drag and that remembers where it was left.
 * The saved place is read from the store as the starting point, and each new resting place is
 * written back.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { setMusicBallPosition } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import {
  FLOATING_EDGE_MARGIN,
  FLOATING_MUSIC_BUTTON_BOTTOM_MARGIN,
  FLOATING_MUSIC_BUTTON_SIZE,
  musicButtonPositionRules,
} from './floatingPosition';
import { useDraggablePosition } from './useDraggablePosition';
import { useFloatingElementArea } from './useFloatingElementArea';

/**
 * Both optional props have a harmless absence: the button then takes touches normally and reports
 * no drags.
 */
interface Props {
  children: ReactNode;
  /** The button is moved out of the way, and its old position must not block touches. */
  isAside?: boolean;
  onDrag?: (isDragged: boolean) => void;
}

/**
 * Anchored at the right, so x is 0 there and negative further left. Without a saved place it
 * starts at minus the room's width, which means the left side.
 */
export function DraggableRoundButton({ children, isAside = false, onDrag }: Props) {
  const room = useFloatingElementArea();
  const { handlers, transform } = useDraggablePosition({
    dock: musicButtonPositionRules,
    room,
    start: store.getState().setting.musicBallPosition ?? { x: -room.width, y: 0 },
    // Saved on rest rather than during the drag, so the settings do not change with each movement.
    onRest: place => store.dispatch(setMusicBallPosition(place)),
    onDrag,
  });
  return (
    <Animated.View
      {...handlers}
      style={[
        styles.ball,
        isAside && styles.aside,
        { bottom: FLOATING_MUSIC_BUTTON_BOTTOM_MARGIN + room.bottom, transform },
      ]}
    >
      {children}
    </Animated.View>
  );
}

/**
 * With box-none the wrapper lets touches through, while its children can still take them.
 */
const styles = StyleSheet.create({
  ball: {
    position: 'absolute',
    right: FLOATING_EDGE_MARGIN,
    width: FLOATING_MUSIC_BUTTON_SIZE,
    height: FLOATING_MUSIC_BUTTON_SIZE,
  },
  aside: { pointerEvents: 'box-none' },
});
