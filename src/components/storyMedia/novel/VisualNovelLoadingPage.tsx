/*
 * Fills the page with a gradient, soft discs of light and small sparkles, and centres a card with
 * a looping mascot over them. It takes no props and keeps no state, so the animation is the one
 * thing that moves. The discs and sparkles come from two constant tables and are positioned
 * absolutely, which leaves the card as the sole child in the centred layout. The card is rendered
 * last and therefore lies on top.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { LottieView } from '@/components/kit/lottie/LottieView';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle, radialGradientStyle } from '@/helpers/look/gradientStyle';

const RUN = require('@assets/lotties/pobbin-run-right.json');

/**
 * The colour doubles as the React key, so two discs must not share one. Sizes are pixels, while
 * places are percentages of the page.
 */
const DISCS = [
  { top: '8%', left: '-18%', size: 300, colour: 'rgba(226,104,220,0.35)' },
  { top: '58%', left: '52%', size: 380, colour: 'rgba(122,92,246,0.38)' },
  { top: '30%', left: '62%', size: 200, colour: 'rgba(255,168,206,0.28)' },
] as const;
/**
 * Pairs of left and top in percent: [14, 22] becomes left 14% and top 22%. The left value is also
 * the key and must stay unique.
 */
const SPARKLES = [
  [14, 22],
  [82, 18],
  [20, 76],
  [78, 82],
] as const;

export function VisualNovelLoadingPage() {
  const { t } = useTranslation();
  return (
    <View style={styles.page}>
      {DISCS.map(({ size, colour, ...place }) => (
        <View
          key={colour}
          style={[
            styles.loose,
            place,
            { width: size, height: size },
            radialGradientStyle('circle', colour, 'transparent 70%'),
          ]}
        />
      ))}
      {SPARKLES.map(([left, top]) => (
        <Text key={left} aria-hidden style={[styles.loose, styles.sparkle, { left: `${left}%`, top: `${top}%` }]}>
          ✦
        </Text>
      ))}
      <View role="status" style={styles.card}>
        <LottieView source={RUN} autoPlay loop style={styles.mascot} />
        <Text style={styles.title}>{t('visualNovel.loading')}</Text>
        <Text style={styles.text}>{t('visualNovel.visualNovel')}</Text>
        <View style={styles.dots}>
          {[0.35, 0.65, 1].map(opacity => (
            <View key={opacity} style={[styles.dot, { opacity }]} />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts off the discs that reach past the edges: on a page 400 wide, the first
 * starts at -72 and the second ends at 588.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: palette.navy[950],
    ...gradientStyle('135deg', '#1A0F33', '#3B1657 55%', '#7A1F63'),
  },
  loose: { position: 'absolute' },
  sparkle: { ...TEXT_SIZES[16], color: palette.whiteAlpha[70] },
  card: {
    alignItems: 'center',
    gap: 6,
    paddingVertical: 26,
    paddingHorizontal: 44,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: 'rgba(16,9,32,0.55)',
  },
  mascot: { width: 120, height: 120 },
  title: { ...TEXT_SIZES[18], color: palette.white, fontWeight: 'bold' },
  text: { ...TEXT_SIZES[14], color: palette.whiteAlpha[70] },
  dots: { flexDirection: 'row', gap: 7, marginTop: 8 },
  dot: { width: 8, height: 8, borderRadius: 99, backgroundColor: '#A77BFF' },
});
