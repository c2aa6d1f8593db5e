import type { ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { radialGradientStyle } from '@/helpers/look/gradientStyle';

/** An empty box with a border would look like a loading error, so the area has only a background. */
export const EMPTY_RESULT_STYLE: ViewStyle = {
  borderRadius: 16,
  ...radialGradientStyle('65% 50% at 50% 42%', palette.brandBlueAlpha[37], palette.brandBlueAlpha[10], 'transparent'),
};
