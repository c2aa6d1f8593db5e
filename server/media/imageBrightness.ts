/*
 * Sorts an image's three channel levels into words for brightness and colour cast.
 */
import { runImageOperation } from './imageProcess';

export async function measureImageBrightness(file: string) {
  const [red = 0, green = 0, blue = 0] = await runImageOperation('light', file);
  const light = (red + green + blue) / 3;
  // Levels 150, 120, 90 average 120: "quiet", and "warm".
  return {
    hour: light < 70 ? ('dark' as const) : light < 140 ? ('quiet' as const) : ('bright' as const),
    tone: red > blue + 12 ? ('warm' as const) : blue > red + 12 ? ('cool' as const) : ('soft' as const),
  };
}
