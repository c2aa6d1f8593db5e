/*
 * Plays the sound at a URL through a small round button. Playback starts by itself for each new
 * URL if the screen is focused, and pauses when focus is lost; the button switches between play
 * and pause. The component has a player of its own, which usePreloadedSound creates and disposes
 * of.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useIsFocused } from 'expo-router/react-navigation';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { usePreloadedSound } from './usePreloadedSound';

export function GeneratingSongPreview({ url }: { url: string }) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const { player, state, play } = usePreloadedSound(url);
  // An effect event reads the current focus without making it a dependency, so coming back to the
  // screen doesn't restart a paused preview.
  const begin = useEffectEvent(() => {
    if (isFocused) play();
  });
  // Effects run in the order of their declaration, so usePreloadedSound has already prepared the
  // new URL when this one plays it.
  useEffect(() => begin(), [url]);
  useEffect(() => {
    if (!isFocused) player.pause();
  }, [player, isFocused]);
  return (
    <PressableElement
      label={t(state.isPlaying ? 'common.pause' : 'music.playPreview')}
      accessibilityState={{ busy: state.pending !== null }}
      onPress={state.isPlaying ? player.pause : play}
      style={styles.place}
    >
      <View style={styles.disc}>
        <Ionicons aria-hidden name={state.isPlaying ? 'pause' : 'play'} size={18} color={palette.navy[900]} />
      </View>
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  place: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.limeAlpha[100],
  },
});
