/*
 * Shows the current song in a compact card with its progress, a play button and, while paused, a
 * close button that unloads the music. Pressing the card opens the page that the song is playing
 * from, or calls `onPress` if there is none or it is already open. Without a track it renders
 * nothing.
 */
import { type Href, router, usePathname } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { highContrastFillProps } from '@/components/kit/look/highContrastMarkers';
import { PressableElement } from '@/components/kit/PressableElement';
import { Cover } from '@/components/music/Cover';
import { palette } from '@/constants/palette';
import { selectPlayer } from '@/redux/playerSlice';
import { store, useAppSelector } from '@/redux/store';
import { unloadStoryMusicAwareStop } from '@/services/sound/storyMusic';
import { PlayButton } from './controls';
import { createPlayingMusicHref, findPageOfPlayingMusic } from './playingPageLink';
import { TrackTitleAndArtist } from './TrackTitleAndArtist';
import { usePlayback } from './usePlayback';

/** `onPress` is called if there is no page to open. */
export default function NowPlayingBar({ onPress }: { onPress?: () => void }) {
  const { t } = useTranslation();
  const path = usePathname();
  const isPlaying = useAppSelector(state => selectPlayer(state).isPlaying);
  const { track, progress } = usePlayback();
  if (!track) return null;

  function open() {
    // Read from the store at the time of the press, so the bar doesn't have to render again when
    // the context changes.
    const { context } = selectPlayer(store.getState());
    const isCollection = context?.type === 'album' || context?.type === 'playlist';
    // The radio has no page here. Outside an album or playlist, null is passed and the search has
    // just the track to go by.
    const place = context?.type === 'radio' ? null : findPageOfPlayingMusic(isCollection ? context : null, track);
    if (!place || place.path === path) return onPress?.();
    // An album or playlist keeps its query and gains `expand`, while for other places the query is
    // dropped.
    const query = isCollection ? { ...place.query, expand: '1' } : {};
    router.navigate(createPlayingMusicHref({ ...place, query }) as Href);
  }

  // The pressable layer fills the card and lies below the rest. The progress line ignores touches
  // and the row is 'box-none', so presses on the row's free space reach that layer while the
  // buttons keep their own.
  return (
    <View style={styles.card}>
      <PressableElement label={t('music.player.openPlaying')} onPress={open} style={StyleSheet.absoluteFill} />
      <View style={styles.line}>
        <View {...highContrastFillProps} style={[styles.filled, { width: `${progress * 100}%` }]} />
      </View>
      <View style={styles.row}>
        <Cover pictures={[track.imageUrl]} size={40} />
        <TrackTitleAndArtist track={track} />
        {!isPlaying && (
          <IconButton
            icon="close"
            label={t('common.close')}
            onPress={() => unloadStoryMusicAwareStop(path)}
            size={20}
            color={palette.whiteAlpha[70]}
          />
        )}
        <PlayButton size={26} />
      </View>
    </View>
  );
}

/**
 * `overflow: 'hidden'` trims the progress line to the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    marginBottom: 6,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[950],
  },
  line: { height: 2, backgroundColor: palette.whiteAlpha[12], pointerEvents: 'none' },
  filled: { height: '100%', backgroundColor: palette.blue[100] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 6,
    paddingLeft: 10,
    paddingRight: 4,
    pointerEvents: 'box-none',
  },
});
