/*
 * Shows an artist page put together from a user profile, their top tracks and their collections.
 * The three are loaded as one record, with a placeholder standing in until it is there. The record
 * then goes to `Songs`, which builds a single page player that the header buttons and the track
 * rows share. A row's menu button stores its track in state, and that opens the one options sheet
 * serving the whole list.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/components/kit/IconButton';
import { BlurredPictureBackground } from '@/components/kit/look/BlurredPictureBackground';
import { PressableElement } from '@/components/kit/PressableElement';
import { usePageTitle } from '@/components/kit/usePageTitle';
import { useFollowUser } from '@/components/kit/useReactions';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { api, globalApi } from '@/helpers/net/api';
import { toLocalUpperCase } from '@/helpers/text/letterCase';
import { useAppSelector } from '@/redux/store';
import { musicNsfwParams } from '@/services/music/playbackReport';
import type { PublicUser } from '@/types/common';
import type { MusicPlaylist, MusicTrack } from '@/types/music';
import { Cover } from './Cover';
import { EmptyMusicList } from './EmptyMusicList';
import { getRecordId, renderCollectionCard, TitledMusicSection } from './hub/HomeShelves';
import { MusicBackButton } from './MusicBackButton';
import { MusicPageLayout } from './MusicPageLayout';
import { MusicPagePlaceholder } from './MusicPagePlaceholder';
import { ColumnTitles } from './MusicRow';
import { MusicShelf } from './MusicShelf';
import { loadPlaylists } from './playlist/loadPlaylists';
import { RoundPlayButton } from './RoundPlayButton';
import { SongOptions } from './SongOptions';
import { createPageSongPlayer } from './songPlayState';
import { TrackRow } from './TrackRow';

/**
 * Only one page of tracks is requested, and there is no paging further down the list.
 */
const TOP = 10;
/**
 * Page size of the collections request. Albums and playlists share it, since they are separated
 * only after loading.
 */
const SHELF = 20;

/**
 * The combined result of the three requests. It exists only when all of them succeeded, so the
 * components below need no partial states.
 */
interface Artist {
  user: PublicUser;
  tracks: MusicTrack[];
  /**
   * Albums and playlists mixed; `Songs` tells them apart by `type`.
   */
  collections: MusicPlaylist[];
}

export function MusicArtistScreen() {
  const { t } = useTranslation();
  const { _userId: id } = useRouteParams<{ _userId: string }>();
  // Read here only to become part of the record key. The request takes its own parameters from
  // `musicNsfwParams`.
  const nsfw = useAppSelector(({ setting }) => setting.nsfw);
  // The key holds everything the result depends on, for example `u1 true`. Without the setting in
  // it, switching mature content on or off would leave the key, and so the record, unchanged.
  const { value, error, reload } = useServerRecord<Artist>({
    key: `${id} ${nsfw}`,
    // The same signal is handed to all three requests, so they can be cancelled together.
    async load(signal) {
      // Read once per load, so tracks and collections are requested with the same mature content
      // parameters.
      const mature = musicNsfwParams();
      const query = { sortBy: 'top', pageSize: TOP, ...mature };
      // The requests run side by side, and one failure rejects the whole load: the page then gets
      // an error rather than an artist with missing parts. The profile is requested through
      // `globalApi`, the tracks through `api`.
      const [user, tracks, collections] = await Promise.all([
        globalApi.get<PublicUser>(`users/${id}`, { signal }),
        api.get<{ tracks?: MusicTrack[] }>(`music/users/${id}/tracks`, { params: query, signal }),
        loadPlaylists(`music/users/${id}/playlists`, { pageSize: SHELF, ...mature }, signal),
      ]);
      // A response without tracks becomes an empty list, which `Songs` shows as its empty message.
      return { user: user.data, tracks: tracks.data?.tracks ?? [], collections };
    },
  });
  // Undefined until the record has loaded.
  usePageTitle(value?.user.username);
  // `value` is tested before `error`, so a record that is present is shown whatever the error
  // says. The key on `Songs` remounts it for another artist; otherwise the track chosen in the
  // options menu would carry over.
  return (
    <MusicPageLayout>
      {value ? (
        <Songs key={id} id={id} artist={value} />
      ) : (
        <MusicPagePlaceholder error={error} retry={reload} notFound={t('music.artist.noTracks')} />
      )}
    </MusicPageLayout>
  );
}

function Songs({ id, artist: { user, tracks, collections } }: { id: string; artist: Artist }) {
  const { t } = useTranslation();
  // The track whose options are open, or null when the sheet is closed.
  const [chosen, setChosen] = useState<MusicTrack | null>(null);
  // Made from the loaded tracks on each render and shared by the header and the rows, so play all,
  // shuffle and a tap on a row all work on the same list. The second argument names this artist as
  // the source of the songs.
  const player = createPageSongPlayer(tracks, { type: 'artist', id, title: user.username });
  // Whatever is not an album goes to the second shelf, so no collection is lost: types `album`,
  // `playlist` and undefined give one album and two playlists. A shelf without entries is left
  // out, title included.
  const shelves = [
    ['music.artist.albums', collections.filter(({ type }) => type === 'album')],
    ['music.artist.playlists', collections.filter(({ type }) => type !== 'album')],
  ] as const;
  // The back button and the options sheet sit outside the scroll view, so they stay in place while
  // the page scrolls. Places count from 1, not from the array index. A missing play count is
  // passed as 0, but a missing duration as null, so the row can tell an unknown length from a zero
  // one.
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <BlurredPictureBackground isDeep source={user.cover?.url} ground={palette.navy[950]} />
        <Head id={id} user={user} player={player} />
        {tracks.length ? (
          <View>
            <Text accessibilityRole="header" style={styles.topTracks}>
              {t('music.artist.topTracks')}
            </Text>
            <ColumnTitles />
            {tracks.map((track, i) => (
              <TrackRow
                key={track._id}
                trackId={track._id}
                place={i + 1}
                title={track.songTitle}
                cover={<Cover pictures={[track.imageUrl]} size={44} />}
                nsfw={track.nsfw}
                explicit={track.explicit}
                plays={track.engagement?.playCount ?? 0}
                duration={track.media?.duration ?? null}
                onPress={() => player.playFrom(track._id)}
              >
                <IconButton
                  icon="ellipsis-vertical"
                  label={`${t('common.moreOptions')}: ${track.songTitle || t('music.untitled')}`}
                  onPress={() => setChosen(track)}
                  size={18}
                  color={palette.blueGray[200]}
                />
              </TrackRow>
            ))}
          </View>
        ) : (
          <EmptyMusicList text={t('music.artist.noTracks')} />
        )}
        {shelves.map(
          ([titleKey, list]) =>
            list.length > 0 && (
              <TitledMusicSection key={titleKey} title={t(titleKey)}>
                <MusicShelf data={list} renderItem={renderCollectionCard} keyExtractor={getRecordId} />
              </TitledMusicSection>
            ),
        )}
      </ScrollView>
      <MusicBackButton floats />
      <SongOptions track={chosen} onClose={() => setChosen(null)} />
    </View>
  );
}

interface HeadProps {
  id: string;
  user: PublicUser;
  /**
   * Taken from the factory's return type, so it follows changes made there.
   */
  player: ReturnType<typeof createPageSongPlayer>;
}

function Head({ id, user, player }: HeadProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  // False for signed-out visitors too, so they also see the follow button; only the artist's own
  // page hides it.
  const isOwn = useAppSelector(({ auth }) => auth.user?._id === id);
  const { isFollowing, follow } = useFollowUser(user);
  // The top padding leaves room for the floating back button: with a safe area of 47 the content
  // starts at 107, while the button starts at 55. The gradient is used only without a cover
  // picture. Play and shuffle disappear together when the player is silent.
  return (
    <View style={[styles.hero, !user.cover?.url && styles.unlit, { paddingTop: top + 60 }]}>
      <View style={styles.who}>
        <Cover isRound pictures={[user.cover?.url]} icon="account" size={116} />
        <View style={styles.words}>
          <Text style={styles.kind}>{toLocalUpperCase(t('music.home.artistLabel'))}</Text>
          <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
            {user.username}
          </Text>
          <PressableElement href={`/creator/${id}`} style={styles.profile}>
            <Text style={styles.profileText}>{t('music.artist.viewProfile')}</Text>
          </PressableElement>
        </View>
      </View>
      <View style={styles.actions}>
        {!player.isSilent && (
          <>
            <RoundPlayButton title={user.username} isPlaying={false} onPress={player.playAll} size={54} />
            <IconButton icon="shuffle" label={t('music.player.shuffle')} onPress={player.shuffle} size={25} />
          </>
        )}
        {!isOwn && (
          <PressableElement
            onPress={follow}
            accessibilityState={{ selected: isFollowing }}
            style={[styles.follow, isFollowing && styles.following]}
          >
            <Text style={styles.followText}>{t(isFollowing ? 'profile.following' : 'profile.follow')}</Text>
          </PressableElement>
        )}
      </View>
    </View>
  );
}

/**
 * `minWidth: 0` lets the text column become narrower than its content on the web, so a long
 * username is cut to one line instead of pushing the row wider.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 26, paddingBottom: 110 },
  hero: { gap: 16, paddingHorizontal: 16 },
  unlit: gradientStyle('to bottom', palette.indigo[800], palette.indigoAlpha[0]),
  who: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1, minWidth: 0 },
  kind: { ...TEXT_SIZES[12], color: palette.blue[100], fontFamily: 'Roboto-Bold', letterSpacing: 1 },
  name: { ...TEXT_SIZES[28], color: palette.white, fontFamily: 'Poppins-Bold' },
  profile: { minHeight: 44, alignSelf: 'flex-start', justifyContent: 'center' },
  profileText: { ...TEXT_SIZES[14], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingBottom: 12 },
  follow: {
    minWidth: 110,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[25],
  },
  following: { borderColor: palette.pink[250], backgroundColor: palette.blueAlpha[10] },
  followText: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Medium' },
  topTracks: { ...TEXT_STYLES.title, paddingHorizontal: 16 },
});
