import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

/** As covers have them, from one to the next. */
const COLOURS = [
  palette.cyan[500],
  palette.pink[500],
  palette.orange[500],
  palette.indigo[500],
  palette.green[500],
  palette.red[500],
];

/** In the place of a picture of which nothing is known yet: one of many, out of focus and in the dark. */
export function awaitedGround(at: number) {
  const colour = COLOURS[at % COLOURS.length];
  return gradientStyle('160deg', `${colour}47`, `${colour}12`);
}
