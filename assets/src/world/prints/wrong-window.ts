import { named } from '../../lib/named';
import { box, circle } from '../../lib/path';
import { group, path, place, svg } from '../../lib/svg';

export const [NIGHT, WALL, BRICK, LIGHT, PAPER, INK, RED] = [
  '#1B2148',
  '#2B336B',
  '#39427F',
  '#FFCF5C',
  '#FFF8E8',
  '#171A33',
  '#E2443A',
];
export const fill = (d: string, colour: string) => path(d, { fill: colour });
export const line = (d: string, width: number, colour: string) =>
  path(d, { fill: 'none', stroke: colour, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });

/** A house that ends at the courtyard, with one light on. */
export const house = (lit: string) =>
  group(
    {},
    fill('M-40 0H300V1667H-40Z', WALL),
    ...Array.from({ length: 30 }, (_, i) => fill(box(((i * 83) % 260) - 10, 30 + i * 56, 44, 14, 3), BRICK)),
    ...[80, 890, 1250].map(y => fill(`M50 ${y}H230V${y + 230}H50Z`, INK)),
    fill('M36 430H244V760H36Z', PAPER),
    fill('M52 446H228V744H52Z', LIGHT),
    group({ clip: 'M52 446H228V744H52Z' }, lit),
    line('M140 446V744M52 590H228', 9, PAPER),
    fill('M20 756H260V782H20Z', PAPER),
  );

/** He, in glasses and a jumper that was a present. */
export const theo = group(
  {},
  fill('M76 760C76 690 110 672 150 672C196 672 222 696 222 760Z', '#2F8F83'),
  fill(circle(152, 624, 40, 48), '#E9B48C'),
  fill('M108 612C96 548 150 552 162 560C200 552 210 592 196 620C186 596 130 596 108 612Z', '#7A3B22'),
  line(circle(140, 630, 13) + circle(170, 630, 13), 5, INK),
);
/** Whoever the letters are not for. */
export const you = fill(
  'M70 760C70 690 104 676 140 676C180 676 212 692 212 760ZM96 626C96 560 186 560 186 626C186 690 96 690 96 626Z',
  INK,
);

/** A page of what he has written, or the one that says it. */
export const letter = (isHeart: boolean) =>
  fill('M-30 -40H30V40H-30Z', PAPER) +
  (isHeart
    ? fill('M0 26C-40 -2 -28 -34 -4 -24L0 -18L4 -24C28 -34 40 -2 0 26Z', RED)
    : line('M-17 -16H17M-17 0H17M-17 16H6', 6, '#6A7096'));

/** How low it hangs there. */
const hang = (x: number) => 640 + 250 * (1 - ((x - 500) / 210) ** 2);

/** A footbridge over eleven metres and forty, of everything that he has written. */
export const wrongWindow = () => {
  // The one that says it lies on top.
  const sheets = [302, 346, 404, 698, 654, 596, 500].map((x, i) => {
    const slope = (Math.atan((-500 * (x - 500)) / 210 ** 2) * 180) / Math.PI;
    return place(letter(i === 6), {
      x,
      y: hang(x),
      turn: slope,
      scale: i === 6 ? 2.2 : 1.45,
    });
  });
  const rain = Array.from({ length: 46 }, (_, i) => `M${(i * 137) % 1000} ${(i * 211) % 1667}l-12 46`).join('');
  return svg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', NIGHT),
    fill(circle(500, 250, 110), '#F4E9C8'),
    fill(circle(546, 222, 96), NIGHT),
    path(rain, { fill: 'none', stroke: '#7F8CD0', strokeWidth: 4, strokeLinecap: 'round', opacity: 0.5 }),
    place(house(theo), { x: -52, y: -250, scale: 1.38 }),
    place(house(you), { x: 1052, y: -250, scale: 1.38, flip: true }),
    line(`M290 ${hang(290) - 40}Q500 ${hang(500) + 216} 710 ${hang(710) - 40}`, 6, '#AEB6E6'),
    named('letter paper heart', sheets.join('')),
  );
};
