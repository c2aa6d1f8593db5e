/*
 * Draws the placeholder for the promoted section while its first storylines load. It takes the
 * same `HeroLayout` as the real cards and chooses the wide or the narrow arrangement from it, so
 * the content below keeps its place when the cards arrive.
 */
import { StyleSheet, View } from 'react-native';
import { createPlaceholderGradient } from '@/components/kit/look/createPlaceholderGradient';
import { Skeleton } from '@/components/kit/Skeleton';
import { palette } from '@/constants/palette';
import { PaginationDot } from '../shelves/PaginationDot';
import { computeWideHeroVideoSize, type HeroLayout } from './computeHeroLayout';

export function HeroSkeleton({ layout }: { layout: HeroLayout }) {
  const { isWide, pageWidth, cardWidth, height } = layout;
  return (
    <View style={styles.section}>
      <View style={{ width: pageWidth, height, alignItems: 'center' }}>
        {isWide ? <Wide {...layout} /> : <Narrow cardWidth={cardWidth} height={height} />}
      </View>
      <View style={[styles.dots, isWide ? styles.wideDots : styles.lowDots]}>
        {[0, 1, 2, 3, 4].map(i => (
          <PaginationDot key={i} isActive={i === 0} isLong />
        ))}
      </View>
    </View>
  );
}

/**
 * Created once for the module and shared by both arrangements.
 */
const VIDEO = createPlaceholderGradient(3);

/**
 * Makes one bar for each width, given as a number or as a percentage of the parent. The index can
 * be the key because these lists never change their order.
 */
const lines = (widths: (number | `${number}%`)[], height: number) =>
  widths.map((width, i) => <Skeleton key={i} width={width} height={height} />);

/**
 * The picture is 16:9 over the full card width. A card 360 wide gets a picture 203 high, and in
 * its height of 368 this leaves 165 for the bars.
 */
const Narrow = ({ cardWidth, height }: Pick<HeroLayout, 'cardWidth' | 'height'>) => (
  <View style={[styles.narrow, { width: cardWidth, height }]}>
    <Skeleton width={cardWidth} height={Math.round((cardWidth * 9) / 16)} borderRadius={0} style={VIDEO} />
    <View style={styles.words}>
      {lines(['30%', '70%', '100%', '100%', '60%'], 13)}
      <View style={styles.row}>{lines([44, 44, 44, 44], 13)}</View>
    </View>
  </View>
);

/**
 * Takes the video size from the function that belongs to the wide layout. For a card of 692 by 340
 * the video is 380 by 214, and after the gap of 16 the bars get a column 296 wide. Bars that don't
 * fit the height are clipped.
 */
const Wide = ({ cardWidth, height }: HeroLayout) => (
  <View style={[styles.wide, { width: cardWidth, height }]}>
    <Skeleton {...computeWideHeroVideoSize(cardWidth, height)} borderRadius={12} style={VIDEO} />
    <View style={[styles.words, styles.wideWords]}>
      {lines(['25%', '60%', '100%', '95%', '50%'], 14)}
      <View style={styles.row}>{lines([44, 44, 44, 44, 44], 14)}</View>
      <View style={styles.row}>{lines([84, 110], 24)}</View>
      <View style={styles.row}>
        {[0, 1, 2, 3].map(i => (
          <Skeleton key={i} width={54} height={72} borderRadius={8} />
        ))}
      </View>
      <View style={styles.row}>{lines([64, 80, 56, 90, 70, 60], 22)}</View>
    </View>
  </View>
);

/**
 * The top margin of the section and the heights and margins of the dots repeat those in
 * `HeroPromotedSection`. Change them together, or the page shifts when loading ends.
 */
const styles = StyleSheet.create({
  section: { alignItems: 'center', marginTop: 4 },
  dots: { height: 26, flexDirection: 'row', alignItems: 'center', gap: 5 },
  wideDots: { height: 20, marginTop: -20 },
  lowDots: { marginBottom: -12 },
  narrow: { overflow: 'hidden', borderRadius: 16, backgroundColor: palette.navy[550] },
  wide: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1, gap: 9, padding: 14 },
  wideWords: { alignSelf: 'flex-start', overflow: 'hidden', padding: 0, paddingTop: 16 },
  row: { flexDirection: 'row', gap: 12 },
});
