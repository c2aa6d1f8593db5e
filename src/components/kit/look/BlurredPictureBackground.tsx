/*
 * Lays a blurred picture behind the top 760 px of a page and lets it fade out downwards. Browsers
 * fade the picture itself with a mask, while phones cover it with a gradient that ends in the
 * page's colour. Without a source nothing is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { BlurredPicture } from './BlurredPicture';

interface Props {
  source?: string | null;
  /** Uses darker colours, so that white text is readable on them. */
  isDeep?: boolean;
  /** The page's background colour, into which the picture fades. */
  ground?: string;
}

/**
 * `ground` must have the form "#rrggbb", because `4D` is appended as its alpha, about 30%. Only
 * the phone gradient uses it.
 */
export const BlurredPictureBackground = ({ source, isDeep = false, ground = palette.navy[900] }: Props) =>
  source ? (
    <View aria-hidden style={[styles.place, isDeep && styles.fullPlace]}>
      <BlurredPicture source={source} style={isDeep ? styles.deepLight : styles.light} />
      {!IS_WEB && <View style={[styles.shade, gradientStyle('to bottom', `${ground}4D`, `${ground} 95%`)]} />}
    </View>
  ) : null;

/**
 * In `deepLight` the web values are spread last, so that their opacity replaces 0.42.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 760,
    overflow: 'hidden',
    pointerEvents: 'none',
    ...webStyle({ maskImage: 'linear-gradient(to bottom, rgb(0 0 0 / 70%), transparent 95%)' }),
  },
  fullPlace: webStyle({ maskImage: 'linear-gradient(to bottom, black, transparent 95%)' }),
  deepLight: { opacity: 0.42, ...webStyle({ opacity: 0.9, filter: 'saturate(1.6) brightness(0.5)' }) },
  light: { opacity: 0.42 },
  shade: StyleSheet.absoluteFill,
});
