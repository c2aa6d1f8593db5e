/*
 * Draws the top of a collection page: a blurred backdrop, the cover, title, owner, facts and
 * description, and the buttons for sharing, reporting, saving, shuffling and playing. The data and
 * most actions come from the parent, which also supplies the owner's buttons and tools as ready
 * elements, so this code knows nothing about editing. Saving goes through useReactions, and the
 * main play button watches the player in a small component of its own. Column titles close the
 * header when there are songs and the list below has columns.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/components/kit/IconButton';
import { BlurredPictureBackground } from '@/components/kit/look/BlurredPictureBackground';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { useReactions } from '@/components/kit/useReactions';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { formatNumber } from '@/helpers/text/format';
import { toLocalUpperCase } from '@/helpers/text/letterCase';
import { useAppSelector } from '@/redux/store';
import { MusicPlayerService } from '@/services/music/musicPlayer';
import type { MusicPlaylist, MusicTrack } from '@/types/music';
import { ContentWarningBadges } from '../badges';
import { CollectionCover } from '../Cover';
import { formatTotalDuration, joined, listCollectionCovers, releaseTypeLabel } from '../collections';
import { MusicBackButton } from '../MusicBackButton';
import { ColumnTitles, MAX_SONG_LIST_WIDTH } from '../MusicRow';
import { RoundPlayButton } from '../RoundPlayButton';
import type { createPageSongPlayer } from '../songPlayState';
import { useIsCollectionInPlayer } from '../usePlayButton';

interface Props {
  playlist: MusicPlaylist;
  tracks: readonly MusicTrack[];
  /** Whether the user has saved the collection; undefined while unknown. */
  saved: boolean | undefined;
  /**
   * Built by the parent from the same tracks, so shuffle and play all act on the songs listed
   * below.
   */
  player: ReturnType<typeof createPageSongPlayer>;
  isCompact: boolean;
  onCompact: () => void;
  onReport: () => void;
  onShare: () => void;
  /** The list below has column titles. */
  hasColumns: boolean;
  /**
   * Rendered as given; the parent passes false for a visitor who isn't the owner, and React then
   * draws nothing.
   */
  ownerButtons?: ReactNode;
  ownerTools?: ReactNode;
}

export function PlaylistHero({
  playlist,
  tracks,
  saved,
  player,
  isCompact,
  onCompact,
  onReport,
  onShare,
  hasColumns,
  ownerButtons,
  ownerTools,
}: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { isDesktopLayout } = useLayoutContext();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // The saved state isn't part of the playlist, so it is added here before the reactions are read.
  const { isCollected, react } = useReactions('music-playlist', { ...playlist, saved });
  const { title, description, user, _userId, engagement, totalDurationSec, system } = playlist;

  // A count of 0 also falls back to the loaded songs, which ?? wouldn't do: a trackCount of 0 with
  // 3 loaded songs shows 3.
  const count = playlist.trackCount || tracks.length;
  // The year shown is that of publishing, or of creation for a collection without a publishing
  // date. It is read in the device's time zone, so a date close to New Year can show a different
  // year in different places.
  const released = playlist.publishedAt ?? playlist.createdAt;
  const saves = engagement?.collectCount ?? 0;
  // Parts that don't apply come out as empty or false values: a missing date, an unknown duration,
  // or zero saves. For saves, the plain number picks the plural form, while replace puts the
  // formatted number into the text.
  const facts = joined(
    released && String(new Date(released).getFullYear()),
    [t('music.playlist.trackCount', { count }), formatTotalDuration(totalDurationSec, t)].filter(Boolean).join(', '),
    saves > 0 && t('music.playlist.saves', { count: saves, replace: { count: formatNumber(saves) } }),
  );
  // Reporting needs a signed-in user who doesn't own the collection, and isn't offered for charts.
  // The check for userId comes first because an undefined id would also differ from the owner's.
  const mayReport = userId && userId !== _userId && !system?.chartKey;
  // Only the first cover is used, as the backdrop. Without one, the unlit gradient colours the
  // header instead.
  const [cover] = listCollectionCovers(playlist);
  // Names the view in use now, not the one a press switches to; the icon follows the same rule.
  const view = t(isCompact ? 'music.playlist.viewCompact' : 'music.playlist.viewList');
  // The top padding adds the safe area: an inset of 47 gives 55 in the narrow layout and 61 in the
  // desktop one. Warnings appear when the collection itself or at least one loaded song is marked.
  // The release label counts the loaded songs first and uses trackCount only when there are none,
  // the reverse of the count in the facts.
  return (
    <View>
      <BlurredPictureBackground isDeep source={cover} ground={palette.navy[950]} />
      <View style={[styles.hero, !cover && styles.unlit, { paddingTop: top + (isDesktopLayout ? 14 : 8) }]}>
        <View style={styles.bar}>
          <MusicBackButton />
          <View style={styles.gap} />
          <IconButton icon="share-outline" label={t('common.share')} onPress={onShare} />
          {mayReport && (
            <IconButton icon="flag-outline" label={t('dropdownMenu.report')} onPress={onReport} size={20} />
          )}
          {ownerButtons}
        </View>
        <View style={styles.head}>
          <View>
            <CollectionCover item={playlist} size={isDesktopLayout ? 180 : 132} style={styles.cover} />
            <View style={styles.warnings}>
              <ContentWarningBadges
                nsfw={playlist.nsfw || tracks.some(({ nsfw }) => nsfw)}
                explicit={playlist.explicit || tracks.some(({ explicit }) => explicit)}
              />
            </View>
          </View>
          <View style={styles.words}>
            <Text style={styles.kind}>
              {toLocalUpperCase(
                releaseTypeLabel({ type: playlist.type, trackCount: tracks.length || playlist.trackCount }, t),
              )}
            </Text>
            <Text
              accessibilityRole="header"
              numberOfLines={3}
              style={[styles.title, isDesktopLayout && styles.wideTitle]}
            >
              {title}
            </Text>
            <View style={styles.facts}>
              {user?.username && (
                <PressableElement href={`/music/artist/${_userId}`} style={styles.owner}>
                  {user.cover?.url && <Picture source={user.cover.url} contentFit="cover" style={styles.face} />}
                  <Text numberOfLines={1} style={styles.name}>
                    {user.username}
                  </Text>
                </PressableElement>
              )}
              <Text numberOfLines={2} style={styles.line}>
                {facts}
              </Text>
            </View>
          </View>
        </View>
        {Boolean(description) && (
          <Text numberOfLines={3} style={styles.description}>
            {description}
          </Text>
        )}
        <View style={styles.actions}>
          <PressableElement onPress={onCompact} style={styles.view}>
            <Ionicons aria-hidden name={isCompact ? 'reorder-four' : 'list'} size={18} color={palette.white} />
            <Text style={styles.viewText}>{view}</Text>
          </PressableElement>
          <View style={styles.gap} />
          <IconButton
            icon={isCollected ? 'bookmark' : 'bookmark-outline'}
            label={t(isCollected ? 'storylines.collected' : 'storylines.collect')}
            onPress={() => react('collects')}
            color={isCollected ? palette.blue[100] : palette.white}
          />
          <IconButton
            icon="shuffle"
            label={t('music.player.shuffle')}
            onPress={player.shuffle}
            disabled={player.isSilent}
            size={25}
          />
          <PlayAll playlist={playlist} player={player} />
        </View>
        {ownerTools}
      </View>
      {tracks.length > 0 && hasColumns && <ColumnTitles />}
    </View>
  );
}

/** A separate component, because only this part renders when the music starts or stops. */
function PlayAll({ playlist: { _id, title }, player }: Pick<Props, 'playlist' | 'player'>) {
  // True when the player's music comes from this collection, whether it is playing or paused.
  const isCurrent = useIsCollectionInPlayer(_id);
  // Stays false for a collection that isn't in the player, so starting or pausing other music
  // doesn't render this button again through this selector.
  const isPlaying = useAppSelector(state => isCurrent && state.player.isPlaying);
  // A press toggles the player when this collection is already in it, so a paused song resumes
  // instead of the list starting over. For the same reason the button stays enabled for the
  // current collection even when the page's player is silent.
  return (
    <RoundPlayButton
      title={title}
      isPlaying={isPlaying}
      disabled={player.isSilent && !isCurrent}
      onPress={isCurrent ? MusicPlayerService.toggle : player.playAll}
      size={54}
    />
  );
}

/**
 * Where two styles are combined in an array, the later one wins: wideTitle replaces only the text
 * size from title, keeping its colour and font, and unlit adds a background to hero.
 */
const styles = StyleSheet.create({
  hero: { gap: 12, paddingBottom: 12 },
  unlit: gradientStyle('to bottom', palette.indigo[800], palette.indigoAlpha[0]),
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 },
  gap: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'flex-end', gap: 16, paddingHorizontal: 16 },
  cover: { boxShadow: `0 10px 30px ${palette.blackAlpha[50]}` },
  warnings: { position: 'absolute', top: 8, right: 8, flexDirection: 'row', gap: 4 },
  words: { flex: 1, minWidth: 0, gap: 4 },
  kind: { ...TEXT_SIZES[12], color: palette.blue[100], fontFamily: 'Roboto-Bold', letterSpacing: 1 },
  title: { ...TEXT_SIZES[22], color: palette.white, fontFamily: 'Poppins-Bold' },
  wideTitle: TEXT_SIZES[40],
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  owner: { minHeight: 32, maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  face: { width: 22, height: 22, borderRadius: 99 },
  name: { ...TEXT_SIZES[14], flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Medium' },
  line: { ...TEXT_SIZES[13], flexShrink: 1, color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
  description: {
    ...TEXT_SIZES[14],
    maxWidth: 720,
    paddingHorizontal: 16,
    color: palette.blueGray[100],
    fontFamily: 'Roboto-Regular',
  },
  actions: { maxWidth: MAX_SONG_LIST_WIDTH, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 16 },
  view: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  viewText: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Medium' },
});
