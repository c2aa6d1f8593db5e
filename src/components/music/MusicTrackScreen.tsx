/*
 * Loads a track by the id in the route and then takes one of two ways. A track that belongs to an
 * album is handed over to the album's page, which is told to play it; a track without one is shown
 * here with its cover, artist, actions, description and lyrics. Until that is decided, and after
 * an error, a placeholder fills the page. Playback state is read through `useSongPlayState`, and
 * the play button turns it into a call to `MusicPlayerService`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/components/kit/IconButton';
import { AiGeneratedBadge } from '@/components/kit/look/AiGeneratedBadge';
import { BlurredPictureBackground } from '@/components/kit/look/BlurredPictureBackground';
import { PressableElement } from '@/components/kit/PressableElement';
import { usePageTitle } from '@/components/kit/usePageTitle';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { usePageBottomPadding } from '@/components/layout/usePageBottomPadding';
import { AddToPlaylistButton } from '@/components/player/AddToPlaylistSheet';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { api } from '@/helpers/net/api';
import { formatNumber, formatPlaybackTime } from '@/helpers/text/format';
import { useAppSelector } from '@/redux/store';
import { MusicPlayerService, toLeanTrack } from '@/services/music/musicPlayer';
import { shareTrack } from '@/services/music/sharing';
import type { MusicTrack } from '@/types/music';
import { NsfwBadge } from './badges';
import { Cover } from './Cover';
import { GenreChip } from './GenreChip';
import { MusicBackButton } from './MusicBackButton';
import { MusicPagePlaceholder } from './MusicPagePlaceholder';
import { RoundPlayButton } from './RoundPlayButton';
import { useSongPlayState } from './songPlayState';

/**
 * Upper limit in pixels; narrow windows get a smaller cover.
 */
const WIDEST_COVER = 300;

export function MusicTrackScreen() {
  const { t } = useTranslation();
  const { _musicId: id, from } = useRouteParams<{ _musicId: string; from?: string }>();
  const { value, error, reload } = useServerRecord({
    key: id,
    async load(signal) {
      const { data } = await api.get<MusicTrack>(`music/tracks/${id}/public`, { signal });
      // A reply without a body becomes an error with the status of a missing page, so `data` is
      // certain to exist afterwards and the placeholder receives an error instead of waiting on.
      if (!data) throw { status: 404 };
      return data;
    },
  });
  // Undefined while loading as well as for a track without an album, so the code below has to
  // check `value` too before it shows the song.
  const albumId = value?._albumId;
  useEffect(() => {
    if (!albumId) return;
    const origin = from ? `&from=${from}` : '';
    // If the user comes from the full-screen player, the album's page must not open it again.
    const player = from === 'player' ? '' : '&expand=1';
    // Replaces this page in the history; with a push, going back would land here and redirect
    // again. For track `t1` in album `a1`, coming from the player gives
    // `/music/playlist/a1?playTrack=t1&from=player`, and without an origin it is
    // `/music/playlist/a1?playTrack=t1&expand=1`.
    router.replace(`/music/playlist/${albumId}?playTrack=${id}${player}${origin}`);
  }, [albumId, id, from]);
  usePageTitle(value?.songTitle);
  // A track with an album keeps the placeholder up until the redirect happens, so its song page
  // doesn't flash by.
  return (
    <View style={styles.page}>
      {value && !albumId ? (
        <Song track={value} />
      ) : (
        <MusicPagePlaceholder error={error} retry={reload} notFound={t('music.trackNotFound')} />
      )}
    </View>
  );
}

/**
 * Gets a track that has already loaded. Parts with no data are left out, except that the title has
 * a fallback and the play count is always shown.
 */
function Song({ track }: { track: MusicTrack }) {
  const { t } = useTranslation();
  const end = usePageBottomPadding();
  const { top } = useSafeAreaInsets();
  const { windowWidth } = useLayoutContext();
  // Undefined when nobody is signed in, which matters for the edit button below.
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const { _id, songTitle, user, genres = [], description, lyrics, media, engagement } = track;
  const { isCurrent, isPlaying } = useSongPlayState(_id);
  // Covers three states: a playing song is paused, a current but paused one resumes where it was,
  // and any other song is started as a new track. The order matters, because a playing song is
  // normally the current one too and would otherwise be resumed instead of paused.
  function play() {
    if (isPlaying) MusicPlayerService.pause();
    else if (isCurrent) void MusicPlayerService.resume();
    else void MusicPlayerService.playTrack(toLeanTrack(track)!);
  }
  // The cover leaves 64 pixels of the window free up to its limit: 340 wide gives 276, 390 gives
  // 300. A duration that is missing, zero or not a number hides the clock, since `Number` then
  // yields 0 or NaN. The edit button needs a defined `userId`; comparing alone would match a
  // signed-out user with a track that has no owner id.
  return (
    <>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: end }]}>
        <BlurredPictureBackground isDeep source={track.imageUrl} ground={palette.navy[950]} />
        <View style={[styles.hero, !track.imageUrl && styles.unlit, { paddingTop: top + 56 }]}>
          <Cover
            pictures={[track.imageUrl]}
            large={track.largeImageUrl}
            size={Math.min(windowWidth - 64, WIDEST_COVER)}
            style={styles.cover}
          />
          <View style={styles.badges}>
            {track.nsfw && <NsfwBadge />}
            {(track._musicGenModelId || track.musicGenModel) && <AiGeneratedBadge inline />}
          </View>
          <Text accessibilityRole="header" style={styles.title}>
            {songTitle || t('music.untitled')}
          </Text>
          {user && (
            <PressableElement href={`/music/artist/${user._id}`} style={styles.artist}>
              <Cover isRound pictures={[user.cover?.url]} icon="account" size={30} />
              <Text numberOfLines={1} style={styles.name}>
                {user.username}
              </Text>
              <Ionicons aria-hidden name="chevron-forward" size={16} color={palette.blueGray[200]} />
            </PressableElement>
          )}
          <View style={styles.stats}>
            <Ionicons aria-hidden name="play" size={13} color={palette.blueGray[200]} />
            <Text style={styles.stat}>{formatNumber(engagement?.playCount)}</Text>
            {Boolean(Number(media?.duration)) && (
              <>
                <Ionicons aria-hidden name="time-outline" size={15} color={palette.blueGray[200]} />
                <Text style={styles.stat}>{formatPlaybackTime(Number(media?.duration), '--:--')}</Text>
              </>
            )}
          </View>
          <View style={styles.actions}>
            <AddToPlaylistButton trackId={_id} />
            <RoundPlayButton title={songTitle} isPlaying={isPlaying} onPress={play} size={64} />
            <IconButton icon="share-outline" label={t('common.share')} onPress={() => void shareTrack(track)} />
            {userId !== undefined && userId === track._userId && (
              <IconButton
                icon="create-outline"
                label={t('common.edit')}
                onPress={() => router.push(`/creation/music-track/${_id}/edit`)}
              />
            )}
          </View>
        </View>
        {genres.length > 0 && (
          <View style={styles.genres}>
            {genres.map(slug => (
              <GenreChip key={slug} slug={slug} />
            ))}
          </View>
        )}
        <Words title={t('music.about')} text={description} />
        <Words title={t('music.lyrics')} text={lyrics} />
      </ScrollView>
      <MusicBackButton floats />
    </>
  );
}

/**
 * Draws nothing for missing or empty text, so neither the title nor the gap around the section
 * remains. The text itself can be selected for copying.
 */
const Words = ({ title, text }: { title: string; text?: string | null }) =>
  text ? (
    <View style={styles.words}>
      <Text accessibilityRole="header" style={styles.wordsTitle}>
        {title}
      </Text>
      <Text selectable style={styles.text}>
        {text}
      </Text>
    </View>
  ) : null;

/**
 * `unlit` gives the top of the page its colour when there is no picture to blur behind it. `words`
 * is limited to 640 and centred, so that lines of lyrics and descriptions stay readable in wide
 * windows.
 */
const styles = StyleSheet.create({
  page: { flex: 1, ...gradientStyle('to bottom', ...gradients.navyToDeepBlue) },
  content: { gap: 24 },
  hero: {
    alignItems: 'center',
    gap: 10,
    paddingBottom: 16,
    paddingHorizontal: 24,
  },
  unlit: gradientStyle('to bottom', palette.indigo[800], palette.indigoAlpha[0]),
  cover: { boxShadow: `0 14px 44px ${palette.blackAlpha[60]}` },
  badges: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingTop: 6 },
  title: { ...TEXT_SIZES[24], maxWidth: '100%', color: palette.white, fontFamily: 'Poppins-Bold', textAlign: 'center' },
  artist: { minHeight: 44, maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...TEXT_STYLES.label, flexShrink: 1 },
  stats: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  stat: { ...TEXT_SIZES[14], marginRight: 8, color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 18, paddingTop: 6 },
  genres: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, paddingHorizontal: 16 },
  words: { width: '100%', maxWidth: 640, alignSelf: 'center', gap: 8, paddingHorizontal: 20 },
  wordsTitle: TEXT_STYLES.title,
  text: { ...TEXT_SIZES[15], color: palette.blueGray[100], fontFamily: 'Roboto-Regular' },
});
