import type { ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { glowStyle } from '@/helpers/look/gradientStyle';

/** Where something made will stand, beside its form. A light waits there: a bordered box would look like a page that failed. */
export const STAGE: ViewStyle = {
  borderRadius: 16,
  ...glowStyle('65% 50% at 50% 42%', palette.brandBlueAlpha[37], palette.brandBlueAlpha[10], 'transparent'),
};
