import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { BallDisc } from './BallDisc';
import { EdgeHandle } from './EdgeHandle';
import { FloatingBall } from './FloatingBall';
import { BALL, EDGE } from './place';
import { useSurface } from './useSurface';

/**
 * Handle in the page's margin that opens the music while nothing is playing. It can be dragged out as a floating
 * button. It doesn't load the player's code, which most visits don't need.
 */
export function IdleMusicBall() {
  const { t } = useTranslation();
  const [isDragged, setDragged] = useState(false);
  const isLeft = useAppSelector(({ setting }) => (setting.musicBallPosition?.x ?? -1) < 0);
  if (useSurface().surface !== 'idleBall') return null;
  const press = { label: t('common.music'), onPress: () => router.navigate('/music') };
  return (
    <FloatingBall isAside={!isDragged} onDrag={setDragged}>
      {isDragged ? (
        <BallDisc {...press}>
          <Ionicons aria-hidden name="musical-notes" size={24} color={palette.white} />
        </BallDisc>
      ) : (
        <Press {...press} style={[styles.reach, isLeft ? styles.left : styles.right]}>
          <EdgeHandle isLeft={isLeft} />
        </Press>
      )}
    </FloatingBall>
  );
}

/** Width in pixels of the touch area. */
const REACH = 28;

const styles = StyleSheet.create({
  reach: { position: 'absolute', width: REACH, height: BALL, justifyContent: 'center' },
  left: { left: -EDGE, alignItems: 'flex-start' },
  right: { right: -EDGE, alignItems: 'flex-end' },
});
