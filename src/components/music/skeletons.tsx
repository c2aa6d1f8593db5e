import { StyleSheet, View } from 'react-native';
import { createPlaceholderGradient } from '@/components/kit/look/createPlaceholderGradient';
import { Skeleton } from '@/components/kit/Skeleton';
import { PLAYLIST_CARD_TEXT_HEIGHT, PLAYLIST_CARD_WIDTH } from './playlist/PlaylistCard';

export type MusicCardKind = 'playlist' | 'artist';
export const ARTIST_CARD_WIDTH = 112;

/**
 * The outer size comes from the real card's constants, so that the shelf keeps its height when the
 * cards arrive. `at` is the card's position and picks its gradient.
 */
export const PlaylistCardSkeleton = ({ at }: { at: number }) => (
  <View style={{ width: PLAYLIST_CARD_WIDTH, height: PLAYLIST_CARD_WIDTH + PLAYLIST_CARD_TEXT_HEIGHT, gap: 10 }}>
    <Skeleton
      width={PLAYLIST_CARD_WIDTH}
      height={PLAYLIST_CARD_WIDTH}
      borderRadius={12}
      style={createPlaceholderGradient(at)}
    />
    <Skeleton width={120} height={13} />
    <Skeleton width={84} height={11} />
  </View>
);

/**
 * The circle is 112 - 16 = 96 wide, centred in the card's width.
 */
export const ArtistCardSkeleton = () => (
  <View style={styles.artist}>
    <Skeleton variant="circle" width={ARTIST_CARD_WIDTH - 16} />
    <Skeleton width={76} height={12} />
    <Skeleton width={44} height={10} />
  </View>
);

export const ShelfSkeletonCards = ({
  variant = 'playlist',
  count = 3,
}: {
  variant?: MusicCardKind;
  count?: number;
}) => (
  <View style={styles.row}>
    {Array.from({ length: count }, (_, i) =>
      variant === 'artist' ? <ArtistCardSkeleton key={i} /> : <PlaylistCardSkeleton key={i} at={i} />,
    )}
  </View>
);

/**
 * Uneven widths look like real words. The 12 chips and their gaps of 8 take 1308 + 88 = 1396, and
 * the second row uses the same widths backwards.
 */
const CHIPS = [96, 124, 88, 140, 104, 116, 92, 132, 100, 120, 84, 112];
const SHELVES: readonly MusicCardKind[] = ['playlist', 'playlist', 'artist', 'playlist', 'playlist', 'playlist'];

/**
 * Artist cards are narrow, so their shelf gets 18 of them instead of 12: with gaps of 14 they fill
 * 18 * 112 + 17 * 14 = 2254.
 */
export const MusicHomeSkeleton = () => (
  <View style={styles.home}>
    <View style={styles.section}>
      <Skeleton width={110} height={20} />
      {[CHIPS, CHIPS.toReversed()].map((widths, i) => (
        <View key={i} style={[styles.row, styles.chips]}>
          {widths.map((width, j) => (
            <Skeleton key={j} width={width} height={44} borderRadius={12} />
          ))}
        </View>
      ))}
    </View>
    {SHELVES.map((variant, i) => (
      <View key={i} style={styles.section}>
        <Skeleton width={140} height={20} />
        <ShelfSkeletonCards variant={variant} count={variant === 'artist' ? 18 : 12} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  artist: { width: ARTIST_CARD_WIDTH, alignItems: 'center', gap: 8 },
  row: { flexDirection: 'row', gap: 14, overflow: 'hidden' },
  chips: { gap: 8 },
  home: { gap: 28, paddingTop: 12, paddingLeft: 16 },
  section: { gap: 14 },
});
