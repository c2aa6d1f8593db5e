/*
 * Provides the player's buttons, which read their state from the Redux store and pass presses
 * straight to MusicPlayerService. They keep no state of their own, so a button looks different
 * only after the store has changed. The service's methods are handed over as bare functions and
 * must not rely on being called on the service.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { palette } from '@/constants/palette';
import { selectPlayer } from '@/redux/playerSlice';
import { useAppSelector } from '@/redux/store';
import { MusicPlayerService } from '@/services/music/musicPlayer';

interface Props {
  size?: number;
}

export function PlayButton(look: Pick<ComponentProps<typeof IconButton>, 'size' | 'color' | 'style'>) {
  const { t } = useTranslation();
  // Selecting just this boolean keeps other changes in the player state from rendering the button
  // again.
  const isPlaying = useAppSelector(state => selectPlayer(state).isPlaying);
  return (
    <IconButton
      {...look}
      icon={isPlaying ? 'pause' : 'play'}
      label={t(isPlaying ? 'common.pause' : 'common.play')}
      onPress={MusicPlayerService.toggle}
    />
  );
}

export function ShuffleButton({ size }: Props) {
  const { t } = useTranslation();
  const isOn = useAppSelector(state => selectPlayer(state).shuffle);
  return (
    <IconButton
      icon="shuffle"
      label={t('music.player.shuffle')}
      onPress={MusicPlayerService.toggleShuffle}
      size={size}
      isOn={isOn}
      color={isOn ? palette.blue[100] : palette.white}
    />
  );
}

/**
 * The icon is built here because one mode lays a bar over it. IconButton never receives the size,
 * which is why this button needs a default of its own.
 */
export function RepeatButton({ size = 22 }: Props) {
  const { t } = useTranslation();
  const mode = useAppSelector(state => selectPlayer(state).repeatMode);
  // White means off and blue means on; the bar in the same color tells 'one' from the remaining
  // mode.
  const color = mode === 'off' ? palette.white : palette.blue[100];
  return (
    <IconButton
      icon={
        <View>
          <Ionicons aria-hidden name="repeat" size={size} color={color} />
          {mode === 'one' && <View style={[styles.one, { backgroundColor: color }]} />}
        </View>
      }
      label={t(mode === 'one' ? 'music.player.repeatOne' : 'music.player.repeat')}
      onPress={MusicPlayerService.cycleRepeatMode}
      isOn={mode !== 'off'}
    />
  );
}

export function SkipButton({ to, size }: Props & { to: 'previous' | 'next' }) {
  const { t } = useTranslation();
  // Both directions are disabled with 0 or 1 tracks in the queue. The position in the queue plays
  // no part, so 'next' stays enabled on the last track.
  const isAlone = useAppSelector(state => selectPlayer(state).queue.length <= 1);
  return (
    <IconButton
      icon={to === 'next' ? 'play-skip-forward' : 'play-skip-back'}
      label={t(`common.${to}`)}
      onPress={to === 'next' ? MusicPlayerService.next : MusicPlayerService.prev}
      size={size}
      disabled={isAlone}
    />
  );
}

const styles = StyleSheet.create({
  // A bar instead of the digit 1, which speech control would take for a part of the button's name.
  one: { position: 'absolute', alignSelf: 'center', top: '36%', width: 2, height: '28%' },
});
