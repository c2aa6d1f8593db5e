/*
 * Round play button driven by the player and the state that useSound returns. Two effects act
 * without a press: one starts playback when the URL changes, the other pauses it when focus is
 * lost. While the state has something pending, the button is announced as busy.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useIsFocused } from 'expo-router/react-navigation';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';
import { useSound } from './useSound';

/**
 * Plays a song while it is still being generated. It starts once by itself, and stops when the user leaves the page.
 */
export function LivePreview({ url }: { url: string }) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const { player, state, play } = useSound(url);
  // Checks focus at the moment the URL changes. A URL that arrives while the user is on another
  // page doesn't start, and stays silent after they return until they press the button.
  const begin = useEffectEvent(() => {
    if (isFocused) play();
  });
  useEffect(() => begin(), [url]);
  // Works in one direction only: regaining focus doesn't resume a paused sound.
  useEffect(() => {
    if (!isFocused) player.pause();
  }, [player, isFocused]);
  return (
    <Press
      label={t(state.isPlaying ? 'common.pause' : 'music.playPreview')}
      accessibilityState={{ busy: state.pending !== null }}
      onPress={state.isPlaying ? player.pause : play}
      style={styles.place}
    >
      <View style={styles.disc}>
        <Ionicons aria-hidden name={state.isPlaying ? 'pause' : 'play'} size={18} color={palette.navy[900]} />
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  place: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: palette.limeAlpha[100],
  },
});
