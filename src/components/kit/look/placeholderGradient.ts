import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

/** Near each other: what is awaited should not be louder than what comes. */
const COLOURS = [palette.indigo[500], palette.indigo[525], palette.indigo[237]];

/** In the place of a picture of which nothing is known yet: one of many, out of focus and in the dark. */
export function placeholderGradient(at: number) {
  const colour = COLOURS[at % COLOURS.length];
  return gradientStyle('160deg', `${colour}47`, `${colour}12`);
}
