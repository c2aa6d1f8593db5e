/*
 * Draws square or round artwork from one picture or a collage, with an icon on a gradient when
 * there is none. The collection and radio variants only choose pictures, icon and style for the
 * same base component.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { gradients, palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import type { MusicPlaylist } from '@/types/music';
import { listCollectionCovers } from './collections';

interface Props {
  /** One picture, or four that form a collage. */
  pictures: readonly (string | null | undefined)[];
  /** URL of a larger version, which replaces the picture once it has loaded. */
  large?: string;
  icon?: ComponentProps<typeof MaterialCommunityIcons>['name'];
  size: number;
  isRound?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Cover({ pictures, large, icon = 'music-note', size, isRound, style }: Props) {
  // Missing addresses are dropped first, so the layout depends on the pictures that remain.
  const shown = pictures.filter(Boolean);
  // More than one picture halves the side: at size 100 four pictures of 50 wrap into two rows of
  // two.
  const side = shown.length > 1 ? size / 2 : size;
  // Square corners grow with the size between 6 and 12: size 36 gives 6, 90 gives 10 and 200 gives
  // 12.
  const borderRadius = isRound ? size / 2 : Math.min(12, Math.max(6, size / 9));
  return (
    <View style={[styles.cover, { width: size, height: size, borderRadius }, !shown.length && styles.empty, style]}>
      {shown.map((url, i) => (
        <Picture key={i} source={url} contentFit="cover" loading="lazy" style={{ width: side, height: side }} />
      ))}
      {large && <Picture source={large} contentFit="cover" loading="lazy" style={StyleSheet.absoluteFill} />}
      {!shown.length && (
        <MaterialCommunityIcons aria-hidden name={icon} size={size * 0.42} color={palette.whiteAlpha[80]} />
      )}
    </View>
  );
}

export const CollectionCover = ({ item, ...place }: { item: MusicPlaylist } & Omit<Props, 'pictures' | 'icon'>) => (
  <Cover {...place} pictures={listCollectionCovers(item)} icon={item.type === 'album' ? 'album' : 'playlist-music'} />
);

/**
 * Its gradient is applied after the empty style, so it also wins when there is no picture.
 */
export const RadioCover = ({ picture, size }: { picture?: string | null; size: number }) => (
  <Cover pictures={[picture]} icon="radio" size={size} style={styles.radio} />
);

const styles = StyleSheet.create({
  cover: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    overflow: 'hidden',
    backgroundColor: palette.navy[425],
    pointerEvents: 'none',
  },
  radio: gradientStyle('135deg', ...gradients.indigoToBrightBlue),
  empty: { alignContent: 'center', justifyContent: 'center', ...gradientStyle('135deg', ...gradients.indigoToNavy) },
});
