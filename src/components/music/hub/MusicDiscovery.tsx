/*
 * Loads the music home page in one request and lays its sections out as a refreshable column of
 * shelves. The response is kept in a shared cached record, one per NSFW setting, and carries a
 * number that tells the paged shelves when their first page has been replaced.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { usePullToRefresh } from '@/components/kit/lists/usePullToRefresh';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { musicNsfwParams } from '@/services/music/playbackReport';
import { EmptyMusicList } from '../EmptyMusicList';
import { MusicHomeSkeleton } from '../skeletons';
import { createSharedCachedRecord, useSharedCachedRecord } from '../useSharedCachedRecord';
import { ArtistShelf, ChartsShelf, CollectionShelf, GenreShelf } from './HomeShelves';
import { COLLECTION_SHELVES, type MusicHomeContent } from './shelves';

/**
 * Counts successful home responses in this module. The first load gives answer "1" and a refresh
 * "2"; the changed key makes the shelves drop their extra pages and start from the new first
 * items. A failed request throws before the increment, so it uses up no number.
 */
let answers = 0;

const musicHome = createSharedCachedRecord(async signal => {
  const { data } = await api.get<MusicHomeContent>('music/home', { params: musicNsfwParams(), signal });
  answers += 1;
  return { home: data ?? {}, answer: String(answers) };
});

export function MusicDiscovery() {
  const { t } = useTranslation();
  const nsfw = useAppSelector(state => state.setting.nsfw);
  // The setting is part of the key because the request depends on it; switching it selects a
  // different record.
  const { value, error, reload } = useSharedCachedRecord(musicHome, String(nsfw));
  const { isRefreshing, pull } = usePullToRefresh(reload);

  // An error takes over the page only while there is no content to show. With a value present, the
  // shelves stay.
  if (!value) return error ? <LoadErrorMessage error={error} retry={reload} /> : <MusicHomeSkeleton />;
  const { home, answer } = value;
  const { newAlbums, topAlbums, topPlaylists, topArtists } = home;
  const isEmpty = ![newAlbums, topAlbums, topPlaylists, topArtists].some(list => list?.length);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<PullRefresh refreshing={isRefreshing} onRefresh={pull} />}
      contentContainerStyle={styles.shelves}
    >
      <GenreShelf genres={home.genres} />
      <ChartsShelf radio={home.radio} charts={home.charts} />
      {COLLECTION_SHELVES.map(({ first, ...shelf }) => (
        <CollectionShelf key={first} answer={answer} first={home[first]} {...shelf} />
      ))}
      <ArtistShelf answer={answer} first={topArtists} />
      {isEmpty && <EmptyMusicList text={t('music.home.empty')} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ shelves: { gap: 28, paddingTop: 12, paddingBottom: 140 } });
