import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';
import { radialGradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';

export const VinylRecord = ({ size }: { size: number }) => (
  <View aria-hidden style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }, GROOVES]}>
    <View style={[StyleSheet.absoluteFill, SHEEN]} />
  </View>
);

/**
 * Diameter in pixels that fits beside the player's other content; 0 if the record would hardly be visible behind the
 * cover.
 */
export function computeVinylRecordSize(cover: number, windowWidth: number, windowHeight: number) {
  const size = Math.min(windowWidth - 96, windowHeight - CONTROLS_HEIGHT_PX, 2 * cover);
  return size >= 1.35 * cover ? size : 0;
}

const CONTROLS_HEIGHT_PX = 460;

/** Start and end of the grooves, and the distance between two of them, in percent of the radius. */
const [FIRST, LAST, APART] = [40, 96, 3.5];
const VINYL = palette.blackAlpha[40];
const EDGE = palette.whiteAlpha[10];

const GROOVES = radialGradientStyle(
  'circle closest-side at 50% 50%',
  ...Array.from({ length: Math.floor((LAST - FIRST) / APART) + 1 }, (_, i) => FIRST + i * APART).flatMap(at => [
    `${VINYL} ${at}%`,
    `${EDGE} ${at + 0.3}%`,
    `${VINYL} ${at + 0.6}%`,
  ]),
  `${VINYL} 100%`,
);

const SHEEN = webStyle({
  backgroundImage:
    'conic-gradient(from 300deg, transparent, rgb(255 255 255 / 14%) 30deg, transparent 65deg 180deg, rgb(255 255 255 / 9%) 210deg, transparent 245deg)',
});

const styles = StyleSheet.create({
  disc: { position: 'absolute', overflow: 'hidden', boxShadow: `0 24px 80px ${palette.blackAlpha[50]}` },
});
