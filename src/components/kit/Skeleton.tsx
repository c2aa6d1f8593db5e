import { memo } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';

type Props = {
  variant?: 'rect' | 'circle';
  width?: DimensionValue;
  height?: DimensionValue;
  /** Of a "rect". */
  borderRadius?: number;
  maxWidth?: DimensionValue;
  style?: StyleProp<ViewStyle>;
};

/** Holds the place of something that still loads. It does not move, so that a long list of them costs nothing. */
export const Skeleton = memo(function Skeleton({
  variant = 'rect',
  width = 100,
  height = variant === 'circle' ? width : undefined,
  borderRadius = 4,
  maxWidth,
  style,
}: Props) {
  const radius = variant === 'circle' ? halfOfSmaller(width, height) : borderRadius;
  return (
    <View
      style={[{ width, height, maxWidth, borderRadius: radius, backgroundColor: palette.coolGrayAlpha[12] }, style]}
    />
  );
});

/** A share of the parent has no number to halve; such a circle is simply as round as can be. */
function halfOfSmaller(width: DimensionValue, height: DimensionValue | undefined) {
  return typeof width === 'number' && typeof height === 'number' ? Math.min(width, height) / 2 : 9999;
}
