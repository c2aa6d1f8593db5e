/*
 * Shows a square picture with rounded corners, or a music note on a gradient when there is no
 * address. The gradient belongs to the box itself, so it also lies behind a picture.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { gradients, palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

interface Props {
  uri?: string | null;
  /**
   * Side length; the note takes 40 percent of it, so 40 gives an icon of 16.
   */
  size: number;
  radius?: number;
  /**
   * Applied last, so it can override the size and the radius.
   */
  style?: StyleProp<ViewStyle>;
}

/** The picture of a track, or a note. */
export const Cover = ({ uri, size, radius = 8, style }: Props) => (
  <View pointerEvents="none" style={[styles.box, { width: size, height: size, borderRadius: radius }, style]}>
    {uri ? (
      <Picture source={{ uri }} contentFit="cover" style={StyleSheet.absoluteFill} />
    ) : (
      <Ionicons aria-hidden name="musical-notes" size={size * 0.4} color={palette.whiteAlpha[80]} />
    )}
  </View>
);

/**
 * Hidden overflow is what cuts the picture to the rounded corners, as the picture itself has no
 * radius.
 */
const styles = StyleSheet.create({
  box: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    ...gradientStyle('135deg', ...gradients.indigoToNavy),
  },
});
