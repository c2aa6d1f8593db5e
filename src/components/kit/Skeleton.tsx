import { memo } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';

type Props = {
  variant?: 'rect' | 'circle';
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: number;
  maxWidth?: DimensionValue;
  style?: StyleProp<ViewStyle>;
};

/** The placeholder has no animation, because long lists show many of them. */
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

/** Radius of a circle. A size in percent can't be halved, so a very large radius is used for it. */
function halfOfSmaller(width: DimensionValue, height: DimensionValue | undefined) {
  return typeof width === 'number' && typeof height === 'number' ? Math.min(width, height) / 2 : 9999;
}
