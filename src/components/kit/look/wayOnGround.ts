import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

/** Behind what leads to more, in a place that would be empty otherwise. */
export const wayOnGround = gradientStyle('to right', palette.whiteAlpha[5], palette.brandBlueAlpha[35]);
