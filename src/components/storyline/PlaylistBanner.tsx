/*
 * Shows a playlist as a compact banner with two separate actions: pressing the cover or the words
 * opens the playlist's page, and the button at the end controls playback.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { CollectionCover } from '@/components/music/Cover';
import { joined, releaseTypeLabel } from '@/components/music/collections';
import { RowPlayButton } from '@/components/music/RowPlayButton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { MusicPlaylist } from '@/types/music';

export function PlaylistBanner({ item }: { item: MusicPlaylist }) {
  const { t } = useTranslation();
  // `count` is the option by which i18next picks the plural form, so it has to keep that name. A
  // playlist without a track count is shown with 0.
  const count = t('music.playlist.trackCount', { count: item.trackCount ?? 0 });
  // The play button is a sibling of the link and not its child, which keeps a press on it from
  // also opening the page.
  return (
    <View style={styles.banner}>
      <PressableElement href={`/music/playlist/${item._id}`} style={styles.open}>
        <CollectionCover item={item} size={52} />
        <View style={styles.words}>
          <Text numberOfLines={1} style={styles.title}>
            {item.title}
          </Text>
          <Text numberOfLines={2} style={styles.facts}>
            {joined(releaseTypeLabel(item, t), item.user?.username, count)}
          </Text>
        </View>
      </PressableElement>
      <RowPlayButton item={item} size={34} />
    </View>
  );
}

/**
 * `open` takes all the width that the play button leaves, so the empty space beside a short title
 * can be pressed too. `words` needs its own `flex: 1` to stay within that width and let long lines
 * be cut off.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 10,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.navy[975],
  },
  open: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10, borderRadius: 12 },
  words: { flex: 1, gap: 2 },
  title: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Poppins-Medium' },
  facts: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], fontFamily: 'Roboto-Regular' },
});
