import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { BallDisc } from './BallDisc';
import { FloatingBall } from './FloatingBall';
import { BALL, EDGE } from './place';
import { useSurface } from './useSurface';

/**
 * While nothing plays, a ball leads to the music. It looks out from the margin of the page, where it covers no word, and
 * comes out whole for whoever drags it. It comes without the player, which most visits never need.
 */
export function IdleMusicBall() {
  const { t } = useTranslation();
  const [isDragged, setDragged] = useState(false);
  const isLeft = useAppSelector(({ setting }) => (setting.musicBallPosition?.x ?? -1) < 0);
  if (useSurface().surface !== 'idleBall') return null;
  const side = isLeft ? 'left' : 'right';
  return (
    <FloatingBall isAside={!isDragged} onDrag={setDragged}>
      <BallDisc
        label={t('common.music')}
        onPress={() => router.navigate('/music')}
        style={!isDragged && [styles.aside, styles[side]]}
      >
        <Ionicons
          aria-hidden
          name="musical-notes"
          size={isDragged ? 24 : 11}
          color={palette.white}
          style={!isDragged && [styles.sign, isLeft ? styles.signAtRight : styles.signAtLeft]}
        />
      </BallDisc>
    </FloatingBall>
  );
}

/** How much of it is seen: what the pages leave free beside their rows. */
const SEEN = 14;
/** A finger is wider than that. */
const REACH = 28;

const styles = StyleSheet.create({
  aside: { position: 'absolute', width: REACH, height: BALL, flexDirection: 'row', overflow: 'hidden' },
  left: { left: -EDGE, justifyContent: 'flex-end', paddingRight: REACH - SEEN },
  right: { right: -EDGE, justifyContent: 'flex-start', paddingLeft: REACH - SEEN },
  sign: { position: 'absolute' },
  signAtLeft: { left: 2 },
  signAtRight: { right: 2 },
});
