/*
 * Shows the full-screen player for the current song, in a portal above the pages. `NowPlaying`
 * chooses between one column and a player with lyrics beside it, and holds which sheet is open.
 * Links to the song, artist and collection are built by its `way` helper, which closes the player
 * before it navigates. Covers and position read the player's state in components of their own, so
 * their updates don't render the whole page again.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type Href, router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SwipeableMediaPages } from '@/components/gallery/viewer/SwipeableMediaPages';
import { IconButton } from '@/components/kit/IconButton';
import { AiGeneratedBadge } from '@/components/kit/look/AiGeneratedBadge';
import { BlurredPictureBackground } from '@/components/kit/look/BlurredPictureBackground';
import { ModalFocusTrap } from '@/components/kit/modal/ModalFocusTrap';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { PressableElement } from '@/components/kit/PressableElement';
import { SeekBar } from '@/components/kit/SeekBar';
import { StyledText } from '@/components/kit/StyledText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { Portal } from '@/components/layout/Portal';
import { Cover } from '@/components/music/Cover';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { fontSizeToFitLine } from '@/helpers/look/fontSizeToFit';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { formatPlaybackTime } from '@/helpers/text/format';
import { selectCurrentTrack, selectPlayer } from '@/redux/playerSlice';
import { useAppSelector } from '@/redux/store';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { MusicPlayerService } from '@/services/music/musicPlayer';
import { shareTrack } from '@/services/music/sharing';
import type { LeanTrack, PlayerContext } from '@/types/player';
import { AddToPlaylistSheet } from './AddToPlaylistSheet';
import { PlayButton, RepeatButton, ShuffleButton, SkipButton } from './controls';
import { Lyrics, LyricsPage } from './LyricsPage';
import { createLyricsPreview, splitLyricsIntoLines } from './lyrics';
import { SwipeDownScrollView, SwipeDownToClosePage } from './SwipeDownToClosePage';
import { TrackOptionsSheet } from './TrackOptionsSheet';
import { usePlayback } from './usePlayback';
import { useSlideDownToClose } from './useSlideDownToClose';
import { computeVinylRecordSize, VinylRecord } from './VinylRecord';

interface Props {
  visible: boolean;
  onClose: () => void;
}

/**
 * Returning null unmounts `NowPlaying`, so each opening starts without a sheet. If the track goes
 * away while `visible` stays true, the player disappears too, and comes back with the next track.
 */
export function NowPlayingModal({ visible, onClose }: Props) {
  const track = useAppSelector(selectCurrentTrack);
  if (!visible || !track) return null;
  return (
    <Portal layer="player">
      <NowPlaying track={track} onClose={onClose} />
    </Portal>
  );
}

function NowPlaying({ track, onClose }: { track: LeanTrack; onClose: () => void }) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const { windowWidth, windowHeight } = useLayoutContext();
  // `onClose` runs as the slide's `onAway`. The close button and Android's back button both call
  // `slide.leave`, so they take the same way out as each other.
  const slide = useSlideDownToClose({ openMs: 260, closeMs: 220, onAway: onClose });
  // One value for all sheets, so opening one replaces another: choosing "add to playlist" in the
  // options closes the options.
  const [sheet, setSheet] = useState<'options' | 'playlists' | 'lyrics' | null>(null);
  useAndroidHardwareBack(true, slide.leave);
  const closeSheet = () => setSheet(null);
  // An empty list means that there are no lyrics, which hides the preview and rules out the
  // two-column layout.
  const lines = splitLyricsIntoLines(track.lyrics);
  // If the next song has no lyrics, the lyrics page closes, and doesn't open again for the song after it.
  if (sheet === 'lyrics' && !lines.length) setSheet(null);

  /** Returns undefined if there is no page to open. */
  const way = (path: string | null) =>
    path
      ? () => {
          // Closing comes first, because the player lies in a portal above the pages and would
          // otherwise cover the page that opens.
          onClose();
          router.navigate(path as Href);
        }
      : undefined;
  // If the song belongs to an album, its link opens the album's page, and the player closes.
  const albumId = useAppSelector(state => {
    // The id comes from the playing context and not from the track, so a song that belongs to an
    // album but is played from a playlist still links to its own page.
    const { context } = selectPlayer(state);
    return context?.type === 'album' ? context.id : null;
  });
  // Albums open under the playlist route. Without an album, a track that has no id gives `way` an
  // empty value, so `toSong` is undefined and the title can't be pressed.
  const toSong = albumId
    ? way(`/music/playlist/${albumId}`)
    : way(track._id && `/music/track/${track._id}?from=player`);
  // Also undefined without an artist id. The names below the title are then still shown, but can't
  // be pressed.
  const toArtist = way(track.artistId ? `/music/artist/${track.artistId}` : null);
  // The sheet opens only if `requireFullAccount` returns a truthy value; otherwise the open sheet,
  // if there is one, stays as it is.
  const toPlaylists = () => requireFullAccount() && setSheet('playlists');
  const title = track.title || t('music.untitled');
  // Leaves 40 pixels at each side in narrow windows and stops growing at 320. A window of 375
  // gives 295, and from 400 on the size is 320.
  const coverSize = Math.min(windowWidth - 80, 320);
  // Without lyrics even a wide window keeps the single column, as the second one would be empty.
  const isBeside = windowWidth >= MIN_WIDTH_FOR_TWO_COLUMNS_PX && lines.length > 0;
  // Both a size and a switch: 0 means that no record is drawn, and the title, the artist's text
  // size and the column width follow from it. Beside lyrics it is 0.
  const disc = isBeside ? 0 : computeVinylRecordSize(coverSize, windowWidth, windowHeight);
  // Without the record the column is just wide enough for the cover and its padding: a cover of
  // 320 gives 368, and 24 of padding at each side leaves 320 for the title and controls, in line
  // with the cover. With the record the column may grow to `WIDEST`.
  const columnWidth = disc ? WIDEST : coverSize + 2 * COVER_MARGIN_PX;
  // Missing parts are dropped together with their separator. If both are missing the result is an
  // empty string, which hides the link below the title.
  const names = [track.albumTitle, track.artistName].filter(Boolean).join(' · ');

  // The record comes before the covers, so the cover is drawn on top where they overlap. The
  // lyrics page and the sheets come after the focus trap, as its siblings, and so are neither
  // inside it nor below the player. The options sheet has no `visible` prop: it gets a null track
  // while it is closed.
  return (
    <SwipeDownToClosePage slide={slide} isCovered={sheet === 'lyrics'} style={[styles.page, { paddingTop: top }]}>
      <BlurredPictureBackground isDeep source={track.imageUrl} ground={palette.navy[950]} />
      <ModalFocusTrap label={t('music.player.nowPlaying')} style={styles.scope}>
        <View style={styles.header}>
          <IconButton icon="chevron-down" label={t('common.close')} onPress={slide.leave} />
          <PlayingCollectionLink way={way} />
          <IconButton icon="share-outline" label={t('common.share')} onPress={() => void shareTrack(track)} />
        </View>
        <View style={styles.columns}>
          <SwipeDownScrollView
            slide={slide}
            style={isBeside && styles.player}
            contentContainerStyle={[styles.column, { maxWidth: columnWidth, paddingBottom: 24 + bottom }]}
          >
            <View style={[styles.stage, disc > 0 && { height: disc }]}>
              {disc > 0 && <VinylRecord size={disc} />}
              <Covers size={coverSize} />
            </View>
            <View style={styles.about}>
              <View style={styles.names}>
                <PressableElement disabled={!toSong} onPress={toSong}>
                  <StyledText
                    numberOfLines={1}
                    size="heading"
                    style={{
                      fontSize: disc ? fontSizeToFitLine(title, 18, 28) : fontSizeToFitLine(title, coverSize / 17, 20),
                    }}
                  >
                    {title}
                  </StyledText>
                </PressableElement>
                <View style={styles.origin}>
                  {names !== '' && (
                    <PressableElement disabled={!toArtist} onPress={toArtist} style={styles.artist}>
                      <StyledText numberOfLines={1} style={disc > 0 && styles.largeArtist}>
                        {names}
                      </StyledText>
                    </PressableElement>
                  )}
                  <AiGeneratedBadge inline />
                </View>
              </View>
              <IconButton
                icon="add-circle-outline"
                label={t('music.playlist.addToPlaylist')}
                onPress={toPlaylists}
                style={styles.beside}
              />
              <IconButton
                icon="ellipsis-horizontal"
                label={t('common.moreOptions')}
                onPress={() => setSheet('options')}
                style={styles.beside}
              />
            </View>
            <Position />
            <View style={styles.controls}>
              <ShuffleButton />
              <SkipButton to="previous" size={28} />
              <PlayButton size={32} color={palette.navy[950]} style={styles.play} />
              <SkipButton to="next" size={28} />
              <RepeatButton />
            </View>
            {lines.length > 0 && !isBeside && (
              <PressableElement onPress={() => setSheet('lyrics')} style={styles.lyrics}>
                <View style={styles.lyricsHead}>
                  <Text style={styles.lyricsTitle}>{t('music.lyrics')}</Text>
                  <Ionicons aria-hidden name="expand" size={18} color={palette.white} />
                </View>
                <Text numberOfLines={5} style={styles.preview}>
                  {createLyricsPreview(lines)}
                </Text>
              </PressableElement>
            )}
          </SwipeDownScrollView>
          {isBeside && (
            <ScrollView
              tabIndex={0}
              aria-label={t('music.lyrics')}
              style={styles.words}
              contentContainerStyle={styles.text}
            >
              <Lyrics lines={lines} />
            </ScrollView>
          )}
        </View>
      </ModalFocusTrap>
      {sheet === 'lyrics' && !isBeside && <LyricsPage track={track} lines={lines} onClose={closeSheet} />}
      <TrackOptionsSheet
        track={sheet === 'options' ? track : null}
        title={track.title}
        onClose={closeSheet}
        onGoToSong={toSong}
        onAddToPlaylist={toPlaylists}
        onViewArtist={toArtist}
      />
      <AddToPlaylistSheet visible={sheet === 'playlists'} onClose={closeSheet} trackId={track._id} />
    </SwipeDownToClosePage>
  );
}

/**
 * Holds translation keys, not texts, so that the label is translated at render. Context types
 * without an entry fall back to the "now playing" label.
 */
const CONTEXT_LABELS: Partial<Record<PlayerContext['type'], string>> = {
  playlist: 'music.player.playingFromPlaylist',
  album: 'music.player.playingFromAlbum',
  artist: 'music.player.playingFromArtist',
  story: 'music.player.playingFromStory',
  radio: 'music.player.playingFromRadio',
};

/**
 * Takes `way` from `NowPlaying`, so that following this link closes the player like the other
 * links do.
 */
function PlayingCollectionLink({ way }: { way: (path: string) => (() => void) | undefined }) {
  const { t } = useTranslation();
  const context = useAppSelector(state => selectPlayer(state).context);
  // Needs an id as well as the right type. An album or playlist without an id is treated like the
  // remaining contexts and links to the general music page.
  const isCollection = context?.id && (context.type === 'album' || context.type === 'playlist');
  // Albums and playlists share one route. Artist and story contexts have a label of their own, but
  // link to '/music', as does a missing context.
  const go = isCollection
    ? way(`/music/playlist/${context.id}`)
    : context?.type === 'radio'
      ? way('/music/radio')
      : way('/music');
  const label = t((context && CONTEXT_LABELS[context.type]) || 'music.player.nowPlaying');
  // For the radio, the label and the title are the same, so duplicates are removed.
  const names = [...new Set([label, context?.title].filter(Boolean))].join(' · ');
  return (
    <PressableElement disabled={!go} onPress={go} style={styles.context}>
      <Text numberOfLines={1} style={[styles.contextText, { fontSize: fontSizeToFitLine(names, 30, 11.5) }]}>
        {names}
      </Text>
      {go && <Ionicons aria-hidden name="chevron-forward" size={12} color={palette.whiteAlpha[70]} />}
    </PressableElement>
  );
}

function Covers({ size }: { size: number }) {
  const { t } = useTranslation();
  // Selects the whole player state, so this component renders on each change of it. Keeping it
  // apart from `NowPlaying` limits that work to the covers.
  const { queue, currentIndex } = useAppSelector(selectPlayer);
  // The queue's index drives the pages in both directions: a swipe passes the new index to
  // `playAt`, and when `currentIndex` changes by other means, such as the skip buttons, the pages
  // are given the new index.
  return (
    <View style={[styles.covers, { width: size, height: size }]}>
      <SwipeableMediaPages
        label={t('music.player.covers')}
        items={queue}
        index={currentIndex}
        width={size}
        onTurn={(_, index) => MusicPlayerService.playAt(index)}
      >
        {track => <Cover pictures={[track.imageUrl]} large={track.largeImageUrl} size={size} />}
      </SwipeableMediaPages>
    </View>
  );
}

function Position() {
  const { t } = useTranslation();
  // The playback time is read here and not in `NowPlaying`, so that its steady changes redraw just
  // the bar and the two times.
  const { currentTime, duration, progress, seek } = usePlayback();
  // While the duration is 0 there is nothing to seek in, so the bar is disabled and its knob
  // shrinks to nothing.
  return (
    <View style={styles.position}>
      <SeekBar
        label={t('music.player.position')}
        valueText={t('music.player.positionOf', {
          time: formatPlaybackTime(currentTime),
          duration: formatPlaybackTime(duration),
        })}
        progress={progress}
        onSeek={seek}
        disabled={duration === 0}
        knobSize={duration > 0 ? 12 : 0}
      />
      <View style={styles.times}>
        <Text style={styles.time}>{formatPlaybackTime(currentTime)}</Text>
        <Text style={styles.time}>{formatPlaybackTime(duration)}</Text>
      </View>
    </View>
  );
}

/**
 * Used for the column's padding and for its width, which must agree for the content to be as wide
 * as the cover. These constants have to stay above `styles`, which reads them as soon as the
 * module loads.
 */
const COVER_MARGIN_PX = 24;
/**
 * Limits the single column with the record, and the player's column beside lyrics.
 */
const WIDEST = 480;
const MIN_WIDTH_FOR_TWO_COLUMNS_PX = 760;

/**
 * The mask fades the lyrics over the top 48 and bottom 96 pixels. The padding in `text` has the
 * same two values, so the first and last lines can be scrolled clear of the fade; change them
 * together. `flexGrow` lets short lyrics sit in the middle. Beside each other, the columns take at
 * most 480 + 560 = 1040 pixels and are centred in wider windows.
 */
const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    // Background for the browser's high-contrast mode, which removes gradients.
    backgroundColor: palette.navy[950],
    ...gradientStyle('180deg', ...gradients.indigoToNavy),
  },
  scope: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 },
  context: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  contextText: {
    ...TEXT_SIZES[12],
    flexShrink: 1,
    color: palette.whiteAlpha[80],
    fontFamily: 'Poppins-Medium',
    letterSpacing: 0.8,
    textTransform: 'uppercase',
  },
  columns: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  player: { maxWidth: WIDEST },
  words: {
    flex: 1,
    maxWidth: 560,
    ...webStyle({ maskImage: 'linear-gradient(to bottom, transparent, black 48px calc(100% - 96px), transparent)' }),
  },
  text: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 24, paddingTop: 48, paddingBottom: 96 },
  column: {
    flexGrow: 1,
    width: '100%',
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: COVER_MARGIN_PX,
  },
  stage: { alignItems: 'center', justifyContent: 'center' },
  covers: {
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: 16,
    boxShadow: `0 16px 48px ${palette.blackAlpha[60]}`,
  },
  about: { flexDirection: 'row', marginTop: 8 },
  beside: { marginTop: -8 },
  names: { flex: 1, minWidth: 0, gap: 4 },
  origin: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 2 },
  artist: { maxWidth: '100%', minHeight: 24, justifyContent: 'center' },
  largeArtist: TEXT_SIZES[16],
  position: { gap: 2 },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
  time: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], fontVariant: ['tabular-nums'] },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  play: { width: 68, height: 68, borderRadius: 99, backgroundColor: palette.white },
  lyrics: { gap: 8, padding: 16, borderRadius: 16, backgroundColor: palette.whiteAlpha[10] },
  lyricsHead: { flexDirection: 'row', justifyContent: 'space-between' },
  lyricsTitle: { ...TEXT_SIZES[15], color: palette.white, fontFamily: 'Poppins-Bold' },
  preview: { ...TEXT_SIZES[15], color: palette.whiteAlpha[90], fontFamily: 'Poppins-Medium' },
});
