/*
 * Works out at which side and height the player's handle stands, and makes it pressable. The place
 * comes from the settings, of the bar in the desktop layout and of the ball otherwise, and is
 * fitted to the room before use. A changed setting moves the handle at once, because it is read
 * through a selector.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Press } from '@/components/kit/Press';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useAppSelector } from '@/redux/store';
import { EdgeHandle } from './EdgeHandle';
import { BALL, BALL_BOTTOM, ballDock, barDock, EDGE } from './place';
import { useRoom } from './useRoom';

interface Props {
  /**
   * Selects between the minimize and expand labels; the side and height do not depend on it.
   */
  isOut: boolean;
  onPress: () => void;
}

/** Shows the music player as a small handle in the page's margin, until it is pressed. */
export function EdgeStrip({ isOut, onPress }: Props) {
  const { t } = useTranslation();
  const { isDesktopLayout } = useLayoutContext();
  const room = useRoom();
  const { musicBallPosition: ball, musicBarDesktopPosition: bar } = useAppSelector(({ setting }) => setting);
  // Without a saved place both layouts start at the left: x is 0 for the bar, and minus the room's
  // width for the ball.
  const { x, y } = isDesktopLayout
    ? barDock.refit(bar ?? { x: 0, y: 0 }, room)
    : ballDock.refit(ball ?? { x: -room.width, y: 0 }, room);
  // The test differs because the bar's x grows from the left edge and the ball's x falls from the
  // right edge.
  const isLeft = isDesktopLayout ? x === 0 : x < 0;
  // y points down while bottom points up, hence the minus: y = -50 puts the strip 50 higher.
  // Outside the desktop layout the room's own bottom inset is added.
  const bottom = (isDesktopLayout ? EDGE : BALL_BOTTOM + room.bottom) - y;
  return (
    <Press
      label={t(isOut ? 'music.player.minimize' : 'music.player.expand')}
      accessibilityState={{ expanded: isOut }}
      onPress={onPress}
      style={[styles.reach, isLeft ? styles.left : styles.right, { bottom }]}
    >
      <EdgeHandle isLeft={isLeft} />
    </Press>
  );
}

/** Width in pixels of the touch area, which is larger than the handle. */
const FINGER = 24;

/**
 * The strip is as tall as the ball, with the smaller handle centred in it, so both share the same
 * middle height.
 */
const styles = StyleSheet.create({
  reach: { position: 'absolute', width: FINGER, height: BALL, justifyContent: 'center' },
  left: { left: 0, alignItems: 'flex-start' },
  right: { right: 0, alignItems: 'flex-end' },
});
