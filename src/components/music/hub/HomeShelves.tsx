/*
 * Renders the shelves of the music home page from data the parent has already loaded. Genres and
 * charts are shown as received, while the collection and artist shelves start with the received
 * items and fetch further pages through usePaginatedShelf as the user scrolls. Their answer prop
 * ties each paged list to one home response, so a new response starts the list again. A shelf
 * without items renders nothing, not even its title.
 */
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CardLink } from '@/components/feed/CardLink';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { api } from '@/helpers/net/api';
import { MusicPlayerService } from '@/services/music/musicPlayer';
import { musicNsfwParams } from '@/services/music/playbackReport';
import type { MusicArtist, MusicGenreSummary, MusicPlaylist } from '@/types/music';
import { Cover } from '../Cover';
import { GenreChip } from '../GenreChip';
import { MusicShelf } from '../MusicShelf';
import { loadPlaylists } from '../playlist/loadPlaylists';
import { PlaylistCard } from '../playlist/PlaylistCard';
import { ARTIST_CARD_WIDTH } from '../skeletons';
import { RadioCard } from './RadioCard';
import { arrangeGenreRows, type COLLECTION_SHELVES, type MusicHomeContent } from './shelves';
import { usePaginatedShelf } from './usePaginatedShelf';

export const TitledMusicSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * Lives outside the components because both the charts and the collection shelves use it. Pressing
 * the card opens the playlist page, while its play button goes straight to the player service.
 */
export const renderCollectionCard = (item: MusicPlaylist) => (
  <PlaylistCard
    item={item}
    onPress={({ _id }) => router.push(`/music/playlist/${_id}`)}
    onPlay={MusicPlayerService.playCollection}
  />
);
/**
 * Serves as both the paging identity and the React key of playlists, so the two agree on what
 * counts as the same item.
 */
export const getRecordId = ({ _id }: { _id: string }) => _id;

export function GenreShelf({ genres }: { genres: readonly MusicGenreSummary[] | undefined }) {
  const { t } = useTranslation();
  const rows = arrangeGenreRows(genres);
  // arrangeGenreRows drops empty rows, so no rows means that no genre has any content; the "all
  // genres" chip then disappears too.
  if (!rows.length) return null;
  const block = (
    <View role="toolbar" style={styles.rows}>
      {rows.map((row, i) => (
        <View key={i} style={styles.row}>
          {row.map(({ slug, imageUrl }) => (
            <GenreChip key={slug} slug={slug} imageUrl={imageUrl} />
          ))}
          {i === 0 && (
            <GenreChip slug="__all" label={t('music.home.allGenres')} icon="dots-grid" href="/music/genres" />
          )}
        </View>
      ))}
    </View>
  );
  // The shelf gets a single dummy item whose content is the whole block. That makes both chip rows
  // scroll sideways together; passing the chips as separate items would lay them out as one row.
  return (
    <TitledMusicSection title={t('music.home.genres')}>
      <MusicShelf data={['genres']} renderItem={() => block} keyExtractor={key => key} />
    </TitledMusicSection>
  );
}

/**
 * The radio card has no playlist record, so a leading null stands for it in the list. With a radio
 * and two charts the data is [null, chart1, chart2], keyed 'radio' and the two ids. Null is added
 * only if radio is set, which is why the renderer may assert radio to be present.
 */
export function ChartsShelf({ radio, charts = [] }: Pick<MusicHomeContent, 'radio' | 'charts'>) {
  const { t } = useTranslation();
  if (!radio && !charts.length) return null;
  return (
    <TitledMusicSection title={t('music.home.charts')}>
      <MusicShelf
        data={[...(radio ? [null] : []), ...charts]}
        renderItem={item => (item ? renderCollectionCard(item) : <RadioCard radio={radio!} />)}
        keyExtractor={item => item?._id ?? 'radio'}
      />
    </TitledMusicSection>
  );
}

interface ShelfProps<Item> {
  /** Identifies the response that contained the first page. */
  answer: string;
  /**
   * Undefined if the home response lacks this section; the shelves then treat it as an empty first
   * page.
   */
  first: readonly Item[] | undefined;
}

export function CollectionShelf({
  answer,
  first = [],
  titleKey,
  query,
}: ShelfProps<MusicPlaylist> & Pick<(typeof COLLECTION_SHELVES)[number], 'titleKey' | 'query'>) {
  const { t } = useTranslation();
  // Everything except the items is kept in paging and handed to MusicShelf, which triggers
  // loadMore at its end and shows the loading or retry state.
  const { items, ...paging } = usePaginatedShelf({
    key: answer,
    first,
    idOf: getRecordId,
    // Runs from page 2 on, since page 1 is answered from first. The shelf's own query must select
    // the same kind of items as the home response, or the list would change character after the
    // first page. The NSFW parameters are read anew for each request.
    load: (page, signal) =>
      loadPlaylists('music/playlists/discover', { ...query, ...page, ...musicNsfwParams() }, signal),
  });
  if (!items.length) return null;
  return (
    <TitledMusicSection title={t(titleKey)}>
      <MusicShelf
        data={items}
        renderItem={renderCollectionCard}
        keyExtractor={getRecordId}
        onEndReached={paging.loadMore}
        loadingMore={paging.loadingMore}
        retry={paging.retry}
      />
    </TitledMusicSection>
  );
}

/**
 * Artists are identified by their user id, converted because the paged list and the key extractor
 * need strings.
 */
const artistId = ({ _userId }: MusicArtist) => String(_userId);

export function ArtistShelf({ answer, first = [] }: ShelfProps<MusicArtist>) {
  const { t } = useTranslation();
  const { items, ...paging } = usePaginatedShelf({
    key: answer,
    first,
    idOf: artistId,
    async load(page, signal) {
      const params = { ...page, ...musicNsfwParams() };
      // A response without artists yields undefined, which usePaginatedShelf treats as an empty
      // page and thus as the end of the list.
      return (await api.get<{ artists?: MusicArtist[] }>('music/artists/discover', { params, signal })).data?.artists;
    },
  });
  if (!items.length) return null;
  return (
    <TitledMusicSection title={t('music.home.topArtists')}>
      <MusicShelf
        data={items}
        renderItem={artist => <ArtistCard artist={artist} />}
        keyExtractor={artistId}
        onEndReached={paging.loadMore}
        loadingMore={paging.loadingMore}
        retry={paging.retry}
        skeletonVariant="artist"
      />
    </TitledMusicSection>
  );
}

/**
 * The label joins name and role, so a screen reader announces the card as one link. The picture is
 * 16 narrower than the card and centred, leaving 8 free on either side.
 */
function ArtistCard({ artist: { _userId, user } }: { artist: MusicArtist }) {
  const { t } = useTranslation();
  return (
    <CardLink
      href={`/music/artist/${_userId}`}
      onPress={() => router.push(`/music/artist/${_userId}`)}
      accessibilityLabel={`${user.username}, ${t('music.home.artistLabel')}`}
      style={styles.artist}
    >
      <Cover isRound pictures={[user.cover?.url]} icon="account" size={ARTIST_CARD_WIDTH - 16} style={styles.face} />
      <Text numberOfLines={1} style={styles.name}>
        {user.username}
      </Text>
      <Text style={styles.label}>{t('music.home.artistLabel')}</Text>
    </CardLink>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  title: { ...TEXT_STYLES.title, paddingHorizontal: 16 },
  rows: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  artist: { width: ARTIST_CARD_WIDTH, height: ARTIST_CARD_WIDTH + 36, borderRadius: 12 },
  face: { alignSelf: 'center' },
  name: { ...TEXT_SIZES[14], marginTop: 8, color: palette.white, fontFamily: 'Roboto-Medium', textAlign: 'center' },
  label: { ...TEXT_SIZES[12], color: palette.blueGray[200], fontFamily: 'Roboto-Regular', textAlign: 'center' },
});
