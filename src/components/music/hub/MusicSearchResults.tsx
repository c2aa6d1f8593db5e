/*
 * Searches tracks, artists and albums with one request per query and lists each non-empty group
 * under its own heading. The previous results are remembered and stay on screen while the next
 * query has no value yet, so typing doesn't make the page flash. An error replaces the list and
 * offers a reload; a response with three empty groups gives the "no results" message.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { Spinner } from '@/components/kit/Spinner';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { TEXT_STYLES } from '@/constants/textSizes';
import { api } from '@/helpers/net/api';
import { musicNsfwParams } from '@/services/music/playbackReport';
import type { MusicArtist, MusicPlaylist, MusicTrack } from '@/types/music';
import { CollectionCover, Cover } from '../Cover';
import { joined, releaseTypeLabel } from '../collections';
import { EmptyMusicList } from '../EmptyMusicList';
import { MusicRow } from '../MusicRow';
import { formatPlayCount, SongRow } from '../SongRow';

/**
 * A group may be missing from the response; it is then treated like an empty one.
 */
interface Found {
  tracks?: MusicTrack[];
  artists?: MusicArtist[];
  albums?: MusicPlaylist[];
}

export function MusicSearchResults({ query }: { query: string }) {
  const { t } = useTranslation();
  const { value, error, isLoading, reload } = useServerRecord({
    key: query,
    // The signal lets the hook cancel a request that is no longer wanted. An empty response body
    // becomes an empty object, so it counts as a finished search without results rather than as no
    // value.
    load: async signal =>
      (await api.get<Found>('music/search', { params: { q: query, ...musicNsfwParams() }, signal })).data ?? {},
  });
  const [before, setBefore] = useState<Found>();
  // Setting state during rendering makes React render again at once with before equal to value,
  // which ends the cycle. The comparison is essential: without it each render would cause another.
  if (value && value !== before) setBefore(value);

  if (error) return <LoadErrorMessage error={error} retry={reload} />;
  const found = value ?? before;
  // Reached only when neither this query nor an earlier one has delivered a result, so the spinner
  // belongs to the first search. Later searches keep showing the old list.
  if (!found) return isLoading && <Spinner alone size="large" style={styles.waiting} />;
  const { tracks = [], artists = [], albums = [] } = found;
  if (!tracks.length && !artists.length && !albums.length) {
    return <EmptyMusicList text={t('music.search.noResults', { query })} />;
  }
  // With "handled", a tap on a result works while the keyboard is open, instead of merely closing
  // it. Each song also receives the full list of found tracks as its surroundings.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
      {tracks.length > 0 && (
        <Section title={t('music.search.songs')}>
          {tracks.map(track => (
            <SongRow key={track._id} track={track} among={tracks} />
          ))}
        </Section>
      )}
      {artists.length > 0 && (
        <Section title={t('music.search.artists')}>
          {artists.map(({ _userId, user, playCount }) => (
            <MusicRow
              key={_userId}
              title={user.username}
              subtitle={joined(t('music.home.artistLabel'), formatPlayCount(playCount))}
              cover={<Cover isRound pictures={[user.cover?.url]} icon="account" size={46} />}
              href={`/music/artist/${_userId}`}
            />
          ))}
        </Section>
      )}
      {albums.length > 0 && (
        <Section title={t('music.search.albums')}>
          {albums.map(album => (
            <MusicRow
              key={album._id}
              title={album.title}
              subtitle={joined(
                releaseTypeLabel(album, t),
                album.user?.username,
                t('music.playlist.trackCount', { count: album.trackCount ?? 0 }),
              )}
              cover={<CollectionCover item={album} size={46} />}
              nsfw={album.nsfw}
              href={`/music/playlist/${album._id}`}
            />
          ))}
        </Section>
      )}
    </ScrollView>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  waiting: { marginTop: 40 },
  list: { gap: 18, paddingTop: 8, paddingBottom: 96 },
  title: { ...TEXT_STYLES.title, paddingHorizontal: 16, paddingBottom: 4 },
});
