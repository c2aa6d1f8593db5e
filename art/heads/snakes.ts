/*
 * Draws ten snakes fanned around a head centre at (505, 400), 24 degrees apart, as one string of
 * SVG. Each is a tapering tube that winds to and fro, with its tongue placed before the body so
 * that the outline covers the root, and its eye placed last.
 */
import { tubePath } from '../bodies/limbs';
import { shade } from '../lib/colour';
import { outlinedShape } from '../lib/outline';

export function drawSnakeHair(colour: string): string {
  return [-202, -178, -154, -130, -106, -82, -58, -34, -10, 14]
    .map((turn, i) => {
      const way = (turn * Math.PI) / 180;
      const [ux, uy] = [Math.cos(way), Math.sin(way)];
      // Converts a distance along the snake's direction and an offset across it into picture
      // coordinates. A turn of -90 would point straight up, since y grows downwards.
      const at = (far: number, out: number) => [505 + ux * far - uy * out, 400 + uy * far + ux * out] as const;
      // Lengths repeat every three snakes and bends alternate, so neighbours differ.
      const [long, bend] = [[452, 400, 490][i % 3]!, i % 2 ? 52 : -52];
      const [hx, hy] = at(long, bend * 0.9);
      return (
        `<path d="M${hx} ${hy}l${(ux * 54).toFixed(0)} ${(uy * 54 - 6).toFixed(0)}" stroke="#C8243E" stroke-width="9" stroke-linecap="round"/>` +
        outlinedShape(
          tubePath(
            [...at(206, 0), 34],
            [...at(270, bend), 31],
            [...at(340, -bend * 0.8), 27],
            [...at(long - 44, bend * 0.5), 20],
            [hx, hy, 27],
            [...at(long + 26, bend * 0.8), 15],
          ),
          i % 2 ? colour : shade(colour, 0.16),
        ) +
        `<circle cx="${hx}" cy="${hy - 9}" r="7" fill="#FFE04A"/>`
      );
    })
    .join('');
}
