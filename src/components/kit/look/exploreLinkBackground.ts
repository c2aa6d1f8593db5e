import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

export const exploreLinkBackground = gradientStyle('to right', palette.whiteAlpha[5], palette.brandBlueAlpha[35]);
