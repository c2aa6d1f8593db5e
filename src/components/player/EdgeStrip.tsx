import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/kit/Press';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { BALL, BALL_BOTTOM, ballDock, barDock, EDGE } from './place';
import { usePlayback } from './usePlayback';
import { useRoom } from './useRoom';

interface Props {
  isOut: boolean;
  onPress: () => void;
}

/** The player while a page is open for something else: a thin line in the margin, which shows how much was heard. */
export function EdgeStrip({ isOut, onPress }: Props) {
  const { t } = useTranslation();
  const { isDesktopLayout } = useLayoutContext();
  const room = useRoom();
  const { musicBallPosition: ball, musicBarDesktopPosition: bar } = useAppSelector(({ setting }) => setting);
  const { progress } = usePlayback();
  const { x, y } = isDesktopLayout
    ? barDock.refit(bar ?? { x: 0, y: 0 }, room)
    : ballDock.refit(ball ?? { x: -room.width, y: 0 }, room);
  const isLeft = isDesktopLayout ? x === 0 : x < 0;
  const bottom = (isDesktopLayout ? EDGE : BALL_BOTTOM + room.bottom) - y;
  return (
    <Press
      label={t(isOut ? 'music.player.minimize' : 'music.player.expand')}
      accessibilityState={{ expanded: isOut }}
      onPress={onPress}
      style={[styles.reach, isLeft ? styles.left : styles.right, { bottom }]}
    >
      <View style={[styles.length, isLeft ? styles.leftEnd : styles.rightEnd]}>
        <View style={[styles.heard, { height: `${progress * 100}%` }]} />
      </View>
    </Press>
  );
}

/** The strip is thinner than anybody could meet it. */
const FINGER = 24;

const styles = StyleSheet.create({
  reach: { position: 'absolute', width: FINGER, height: BALL },
  left: { left: 0, alignItems: 'flex-start' },
  right: { right: 0, alignItems: 'flex-end' },
  // The end of a drawer, within the margin of any text.
  length: {
    height: '100%',
    width: 7,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    backgroundColor: palette.whiteAlpha[25],
  },
  leftEnd: { borderTopRightRadius: 7, borderBottomRightRadius: 7 },
  rightEnd: { borderTopLeftRadius: 7, borderBottomLeftRadius: 7 },
  heard: { backgroundColor: palette.blue[100] },
});
