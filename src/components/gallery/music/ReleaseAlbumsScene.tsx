/*
 * Shows the user's release albums as a grid of cards, each marked as published or draft. The
 * column count and card width are worked out from the window width. The albums come from the
 * caller, so the gallery's tab title and this grid share one result, and both pulling down and the
 * retry button reload it.
 */
import { router } from 'expo-router';
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { usePullToRefresh } from '@/components/kit/lists/usePullToRefresh';
import { Spinner } from '@/components/kit/Spinner';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { EmptyMusicList } from '@/components/music/EmptyMusicList';
import { PLAYLIST_CARD_WIDTH, PlaylistCard } from '@/components/music/playlist/PlaylistCard';
import { DESKTOP_CONTENT_MAX_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { MusicPlaylist } from '@/types/music';
import type { OwnAlbums } from './useOwnAlbums';

const SIDE = 15;
const GAP = 12;

export function ReleaseAlbumsScene({ albums, header }: { albums: OwnAlbums; header: ReactElement }) {
  const { t } = useTranslation();
  const { windowWidth } = useLayoutContext();
  const { bottom } = useSafeAreaInsets();
  const { isRefreshing, pull } = usePullToRefresh(albums.reload);
  const width = Math.min(windowWidth, DESKTOP_CONTENT_MAX_WIDTH) - 2 * SIDE;
  // Adding one GAP to the width accounts for the last card having no gap after it. If
  // PLAYLIST_CARD_WIDTH were 160, a width of 360 would give floor(372 / 172) = 2. The minimum of 2
  // is also needed because FlatList rejects columnWrapperStyle with a single column.
  const columns = Math.max(2, Math.floor((width + GAP) / (PLAYLIST_CARD_WIDTH + GAP)));
  // Cards grow to fill the line, but by 40 at most. In the same example each gets (360 - 12) / 2 =
  // 174, below the cap of 200. On very narrow windows they shrink instead.
  const card = Math.min(PLAYLIST_CARD_WIDTH + 40, (width - (columns - 1) * GAP) / columns);
  // While there are no cards, loaded data is checked before the error, so a failed reload of an
  // empty list still shows the empty message. The spinner remains for the time before the first
  // answer. The key remounts the grid because numColumns can't change in place.
  return (
    <FlatList
      key={columns}
      numColumns={columns}
      data={albums.value?.playlists}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item }) => (
        <View>
          <PlaylistCard item={item} width={card} onPress={open} />
          <Visibility isPublic={item.visibility === 'public'} />
        </View>
      )}
      columnWrapperStyle={styles.line}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={styles.header}
      ListEmptyComponent={
        albums.value ? (
          <EmptyMusicList icon="album" text={t('music.releases.empty')} />
        ) : albums.error ? (
          <LoadErrorMessage error={albums.error} retry={albums.reload} />
        ) : (
          <Spinner alone size="large" style={styles.waiting} />
        )
      }
      refreshControl={<PullRefresh refreshing={isRefreshing} onRefresh={pull} />}
      contentContainerStyle={[styles.list, { paddingBottom: 80 + bottom }]}
    />
  );
}

/**
 * Declared outside the component, so each card gets the same function on every render. It hides
 * the browser's global open within this module.
 */
const open = ({ _id }: MusicPlaylist) => router.push(`/music/playlist/${_id}`);

/**
 * Any visibility other than 'public', including a missing one, arrives here as false and reads as
 * a draft.
 */
function Visibility({ isPublic }: { isPublic: boolean }) {
  const { t } = useTranslation();
  return (
    <View style={styles.visibility}>
      <View style={[styles.dot, isPublic && styles.public]} />
      <Text style={styles.word}>{t(`music.releases.${isPublic ? 'published' : 'draft'}`)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', maxWidth: DESKTOP_CONTENT_MAX_WIDTH, alignSelf: 'center', paddingHorizontal: SIDE },
  header: { marginHorizontal: -SIDE },
  line: { gap: GAP, marginBottom: 16 },
  waiting: { marginTop: 48 },
  visibility: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 2 },
  dot: { width: 8, height: 8, borderRadius: 99, backgroundColor: palette.gray[500] },
  public: { backgroundColor: palette.green[475] },
  word: { ...TEXT_SIZES[12], color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
});
