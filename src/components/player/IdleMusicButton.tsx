/*
 * Offers a way to the music page while the layout's surface is 'idleBall', and renders nothing
 * otherwise. It starts as a small handle at one side and becomes a round button once
 * DraggableRoundButton reports a drag through `onDrag`. Both forms share one label and one press
 * action.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { DraggableRoundButton } from './DraggableRoundButton';
import { FLOATING_EDGE_MARGIN, FLOATING_MUSIC_BUTTON_SIZE } from './floatingPosition';
import { MusicHandleIcon } from './MusicHandleIcon';
import { RoundProgressButton } from './RoundProgressButton';
import { usePlayerLayout } from './usePlayerLayout';

/** The button doesn't load the player's code, which most visits don't need. */
export function IdleMusicButton() {
  const { t } = useTranslation();
  const [isDragged, setDragged] = useState(false);
  // Without a saved position x counts as -1, so the handle starts on the left. A saved x of 0
  // counts as right.
  const isLeft = useAppSelector(({ setting }) => (setting.musicBallPosition?.x ?? -1) < 0);
  if (usePlayerLayout().surface !== 'idleBall') return null;
  const press = { label: t('common.music'), onPress: () => router.navigate('/music') };
  return (
    <DraggableRoundButton isAside={!isDragged} onDrag={setDragged}>
      {isDragged ? (
        <RoundProgressButton {...press}>
          <Ionicons aria-hidden name="musical-notes" size={24} color={palette.white} />
        </RoundProgressButton>
      ) : (
        <PressableElement {...press} style={[styles.reach, isLeft ? styles.left : styles.right]}>
          <MusicHandleIcon isLeft={isLeft} />
        </PressableElement>
      )}
    </DraggableRoundButton>
  );
}

const TOUCH_AREA_WIDTH_PX = 28;

/**
 * The negative offset moves the touch area outwards past its container's edge, and `alignItems`
 * keeps the 10-pixel icon at that outer side, which leaves 18 of the 28 pixels touchable beside
 * it.
 */
const styles = StyleSheet.create({
  reach: {
    position: 'absolute',
    width: TOUCH_AREA_WIDTH_PX,
    height: FLOATING_MUSIC_BUTTON_SIZE,
    justifyContent: 'center',
  },
  left: { left: -FLOATING_EDGE_MARGIN, alignItems: 'flex-start' },
  right: { right: -FLOATING_EDGE_MARGIN, alignItems: 'flex-end' },
});
