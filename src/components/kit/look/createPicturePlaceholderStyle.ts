import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

export const createPicturePlaceholderStyle = (tone: string = palette.navy[425]) => ({
  backgroundColor: tone,
  ...gradientStyle('to bottom', palette.whiteAlpha[25], palette.whiteAlpha[4]),
});
