import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { Press } from '@/components/kit/Press';
import { gradients, palette } from '@/constants/palette';
import { hasScreen } from '@/constants/screens';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import type { MusicPlaylist } from '@/types/music';

/** The soundtrack of a story. */
export function PlaylistBanner({ item, onPress }: { item: MusicPlaylist; onPress: (item: MusicPlaylist) => void }) {
  const { t } = useTranslation();
  const leadsOn = hasScreen('music/playlist/[_musicPlaylistId]');
  const facts = [
    t(`music.playlist.${releaseType(item)}Badge`),
    item.user?.username,
    t('music.playlist.trackCount', { count: item.trackCount ?? 0 }),
  ];
  return (
    <Press disabled={!leadsOn} onPress={() => onPress(item)} style={styles.banner}>
      <Cover item={item} />
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.title}>
          {item.title}
        </Text>
        <Text numberOfLines={1} style={styles.facts}>
          {facts.filter(Boolean).join(' · ')}
        </Text>
      </View>
      {leadsOn && <MaterialCommunityIcons aria-hidden name="chevron-right" size={22} color={palette.whiteAlpha[60]} />}
    </Press>
  );
}

function releaseType({ type, trackCount, tracks }: MusicPlaylist) {
  if (type !== 'album') return 'playlist';
  const count = trackCount ?? tracks?.length ?? 0;
  return count >= 1 && count <= 3 ? 'single' : 'album';
}

/** The collection's own picture, or those of its tracks: four of them, or the first. */
function Cover({ item: { imageUrl, collageCovers = [], type } }: { item: MusicPlaylist }) {
  const pictures = imageUrl ? [imageUrl] : collageCovers.slice(0, collageCovers.length >= 4 ? 4 : 1);
  if (!pictures.length) {
    return (
      <View style={[styles.cover, styles.noCover]}>
        <MaterialCommunityIcons name={type === 'album' ? 'album' : 'playlist-music'} size={24} color={palette.white} />
      </View>
    );
  }
  return (
    <View style={styles.cover}>
      {pictures.map((url, i) => (
        <Picture key={i} source={url} contentFit="cover" style={pictures.length > 1 ? styles.quarter : styles.whole} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 10,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.navy[975],
  },
  cover: { width: 52, height: 52, flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden', borderRadius: 8 },
  noCover: { alignContent: 'center', justifyContent: 'center', ...gradientStyle('135deg', ...gradients.indigoToNavy) },
  whole: { width: 52, height: 52 },
  quarter: { width: 26, height: 26 },
  words: { flex: 1, gap: 2 },
  title: { color: palette.white, fontFamily: 'Poppins-Medium', fontSize: 14 },
  facts: { color: palette.whiteAlpha[70], fontFamily: 'Roboto-Regular', fontSize: 12.5 },
});
