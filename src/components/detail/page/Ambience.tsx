/*
 * Draws a blurred, faint copy of a cover across the top 760 px, under a gradient that fades it
 * into dark navy. Nothing is drawn without a source, and touches pass through.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';

/** The colours of a cover, as light on everything behind it. */
export const Ambience = ({ source }: { source?: string | null }) =>
  source ? (
    <View aria-hidden style={styles.place}>
      <Picture source={source} contentFit="cover" blurRadius={IS_WEB ? 9 : 30} style={styles.light} />
      <View style={styles.shade} />
    </View>
  ) : null;

/** Drawn small and enlarged: softening few pixels costs little. */
const SCALE = 10;

/**
 * On the web the picture is laid out at 100 / 10 = 10% of each side and enlarged ten times from
 * the top left, so it still covers the whole area.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, right: 0, height: 760, overflow: 'hidden', pointerEvents: 'none' },
  light: {
    ...StyleSheet.absoluteFill,
    opacity: 0.42,
    ...webStyle({
      width: `${100 / SCALE}%`,
      height: `${100 / SCALE}%`,
      transform: `scale(${SCALE})`,
      transformOrigin: 'top left',
    }),
  },
  shade: {
    ...StyleSheet.absoluteFill,
    ...gradientStyle('to bottom', palette.navy900Alpha[30], `${palette.navy[900]} 95%`),
  },
});
