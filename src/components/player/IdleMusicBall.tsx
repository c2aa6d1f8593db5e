import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { EdgeHandle } from './EdgeHandle';
import { FloatingBall } from './FloatingBall';
import { FLOATING_EDGE_MARGIN, MUSIC_BALL_SIZE } from './floatingPosition';
import { RoundProgressButton } from './RoundProgressButton';
import { usePlayerForm } from './usePlayerForm';

/**
 * Handle in the page's margin that opens the music while nothing is playing. It can be dragged out as a floating
 * button. It doesn't load the player's code, which most visits don't need.
 */
export function IdleMusicBall() {
  const { t } = useTranslation();
  const [isDragged, setDragged] = useState(false);
  const isLeft = useAppSelector(({ setting }) => (setting.musicBallPosition?.x ?? -1) < 0);
  if (usePlayerForm().surface !== 'idleBall') return null;
  const press = { label: t('common.music'), onPress: () => router.navigate('/music') };
  return (
    <FloatingBall isAside={!isDragged} onDrag={setDragged}>
      {isDragged ? (
        <RoundProgressButton {...press}>
          <Ionicons aria-hidden name="musical-notes" size={24} color={palette.white} />
        </RoundProgressButton>
      ) : (
        <PressableElement {...press} style={[styles.reach, isLeft ? styles.left : styles.right]}>
          <EdgeHandle isLeft={isLeft} />
        </PressableElement>
      )}
    </FloatingBall>
  );
}

/** Width in pixels of the touch area. */
const REACH = 28;

const styles = StyleSheet.create({
  reach: { position: 'absolute', width: REACH, height: MUSIC_BALL_SIZE, justifyContent: 'center' },
  left: { left: -FLOATING_EDGE_MARGIN, alignItems: 'flex-start' },
  right: { right: -FLOATING_EDGE_MARGIN, alignItems: 'flex-end' },
});
