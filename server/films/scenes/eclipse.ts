import { glow } from '../effects';
import type { Layer } from '../lens';

/** The moon before the sun: it gets dark at noon, and a ring of light is left. */

const SUN = [0.5, 0.19, 0.075] as const;
/** So much of the light is gone then: there is more blue in the rest. */
const GONE = [0.7, 0.66, 0.52] as const;

/** Before the sun the moon is black, and beside it nobody sees it. */
function disc(
  { data, width, height }: Layer,
  x: number,
  y: number,
  radius: number,
  colour: readonly number[],
  sun?: { x: number; y: number; radius: number },
) {
  for (let row = Math.max(0, Math.floor(y - radius)); row < Math.min(height, y + radius); row++)
    for (let column = Math.max(0, Math.floor(x - radius)); column < Math.min(width, x + radius); column++) {
      const seen = sun ? Math.min(1, Math.max(0, sun.radius - Math.hypot(column - sun.x, row - sun.y))) : 1;
      const cover = seen * Math.min(1, Math.max(0, radius - Math.hypot(column - x, row - y)));
      for (let c = 0, at = (row * width + column) * 3; c < 3; c++, at++)
        data[at] = data[at]! + (colour[c]! - data[at]!) * cover;
    }
}

/** `part` is how far the moon has come: at 1 it is right before the sun, and stays there. */
export function eclipsed(frame: Layer, part: number) {
  const { data, width, height } = frame;
  const dark = part ** 2.2;
  for (let i = 0; i < data.length; i++) data[i] = data[i]! * (1 - GONE[i % 3]! * dark);
  const [x, y, radius] = [SUN[0] * width, SUN[1] * height, SUN[2] * height];
  glow(frame, x, y, radius * (5 - 1.6 * dark), [255, 232, 176], 0.55);
  glow(frame, x, y, radius * 1.9, [255, 250, 232], 0.9);
  disc(frame, x, y, radius * 1.05, [255, 250, 226]);
  disc(frame, x - radius * 2.3 * (1 - part), y - radius * 0.25 * (1 - part), radius * 0.98, [14, 14, 26], {
    x,
    y,
    radius: radius * 1.06,
  });
}

const SAID =
  /(?:^|,? (?:during|in|at|under|while|as|and|then|there is|with) |[,.;:] ?)(?:(?:an?|the) )?(?:(?:total|solar|full) )*eclipse(?: (?:begins|happens|starts|comes|of the sun))?(?= *(?:$|[,.;:]| (?:over|above|and|while|the|in) ))[,.;:]?/iu;
const HIDDEN =
  /\b(?:the )?(?:sun (?:slowly )?(?:goes|turns|gets|becomes) (?:dark|black|out)|moon (?:slowly )?(?:covers|moves in front of|passes before|hides) the sun)\b/iu;

/** A wish without it, and whether there is one. */
export function withoutEclipse(told: string): { text: string; isEclipsed: boolean } {
  const said = HIDDEN.test(told) ? HIDDEN : SAID;
  const text = told
    .replace(said, ' ')
    .replace(/^ (?:over|above) (?=(?:an?|the) )/i, '')
    .trim();
  return { text: text || 'a castle', isEclipsed: said.test(told) };
}
