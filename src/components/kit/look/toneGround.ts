import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

/** In the place of a picture until it comes: the dark colour that is known of it, with light falling in from above. */
export const toneGround = (tone: string = palette.navy[425]) => ({
  backgroundColor: tone,
  ...gradientStyle('to bottom', palette.whiteAlpha[25], palette.whiteAlpha[4]),
});
