/*
 * Shows a small handle at the window's side that brings the music player out or puts it away. It
 * takes the saved place of the bar or the round button, depending on the layout, fits it to the
 * current room and derives the side and height from it. The handle therefore stands level with the
 * place where the player was left.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useAppSelector } from '@/redux/store';
import {
  FLOATING_EDGE_MARGIN,
  FLOATING_MUSIC_BUTTON_BOTTOM_MARGIN,
  FLOATING_MUSIC_BUTTON_SIZE,
  musicButtonPositionRules,
  playerBarPositionRules,
} from './floatingPosition';
import { MusicHandleIcon } from './MusicHandleIcon';
import { useFloatingElementArea } from './useFloatingElementArea';

interface Props {
  /**
   * Whether the player is out now; it changes the spoken label and the expanded state.
   */
  isOut: boolean;
  onPress: () => void;
}

export function CollapsedPlayerHandle({ isOut, onPress }: Props) {
  const { t } = useTranslation();
  const { isDesktopLayout } = useLayoutContext();
  const room = useFloatingElementArea();
  const { musicBallPosition: ball, musicBarDesktopPosition: bar } = useAppSelector(({ setting }) => setting);
  // The two places have different origins: the bar counts x from the left, so 0 is left, while the
  // button counts from the right, so negative is left. Both defaults land at the left.
  const { x, y } = isDesktopLayout
    ? playerBarPositionRules.refit(bar ?? { x: 0, y: 0 }, room)
    : musicButtonPositionRules.refit(ball ?? { x: -room.width, y: 0 }, room);
  const isLeft = isDesktopLayout ? x === 0 : x < 0;
  // Upward places have a negative y, so subtracting it raises the handle: y = -100 adds 100 to
  // bottom.
  const bottom = (isDesktopLayout ? FLOATING_EDGE_MARGIN : FLOATING_MUSIC_BUTTON_BOTTOM_MARGIN + room.bottom) - y;
  return (
    <PressableElement
      label={t(isOut ? 'music.player.minimize' : 'music.player.expand')}
      accessibilityState={{ expanded: isOut }}
      onPress={onPress}
      style={[styles.reach, isLeft ? styles.left : styles.right, { bottom }]}
    >
      <MusicHandleIcon isLeft={isLeft} />
    </PressableElement>
  );
}

/**
 * Wide enough for a finger; the icon is aligned to the window's side inside it.
 */
const TOUCH_AREA_WIDTH_PX = 24;

const styles = StyleSheet.create({
  reach: {
    position: 'absolute',
    width: TOUCH_AREA_WIDTH_PX,
    height: FLOATING_MUSIC_BUTTON_SIZE,
    justifyContent: 'center',
  },
  left: { left: 0, alignItems: 'flex-start' },
  right: { right: 0, alignItems: 'flex-end' },
});
