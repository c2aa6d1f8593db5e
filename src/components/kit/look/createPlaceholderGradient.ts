import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

const COLOURS = [palette.indigo[500], palette.indigo[525], palette.indigo[237]];

export function createPlaceholderGradient(at: number) {
  const colour = COLOURS[at % COLOURS.length];
  return gradientStyle('160deg', `${colour}47`, `${colour}12`);
}
