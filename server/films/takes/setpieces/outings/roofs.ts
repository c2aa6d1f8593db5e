/*
 * Builds a town out of rows of houses, the farthest first, so that nearer rows hide the feet of
 * those behind. Going forward, the rows get wider houses and lose the tint of the sky. Shape,
 * colours and lit windows follow from the number of house and row, which keeps them steady while
 * the smoke moves.
 */
import { fill, line, many, mix, rect, times } from '../../kit';
import { blend, type Land, smoke } from '../lands/kit';

const ROOFS = ['#D0643E', '#B04E40', '#E0844E', '#9A4A50'] as const;
const WALLS = ['#F6E2C0', '#F0D0B4', '#E4D4CC'] as const;

/** Row behind row of old houses, from `top` down to `foot`; in the evening there is light behind their windows. */
export function roofs(
  { wide, tones, hour, now }: Land,
  top: number,
  foot: number,
  { rows = 4, lit = (_: number) => 1 } = {},
) {
  const shade = { night: 0.74, dusk: 0.42, dawn: 0.24, day: 0 }[hour];
  const isLit = hour === 'night' || hour === 'dusk';
  return times(rows, row => {
    // The guard lets a single row work: it counts as the farthest, with no division by zero.
    const part = row / Math.max(1, rows - 1);
    const [y, w] = [mix(top, foot, part ** 1.25), mix(wide * 0.2, wide * 0.52, part)];
    // First the hour darkens the colour, then distance pulls it towards the sky: by 0.62 in the
    // last row and not at all in the front one.
    const far = (colour: string) => blend(blend(colour, tones.dark, shade), tones.sky[2]!, 0.62 * (1 - part));
    // One house more than fits across, so the right edge stays filled: 14 in the back row, 6 in
    // front.
    return many(Math.ceil((wide * 2.5) / w) + 1, 31 + row, ({ between }, i) => {
      const x = -wide * 1.25 + i * w;
      const up = w * between(0.42, 0.62);
      const level = y + between(-0.2, 0.2) * w;
      const roof = far(ROOFS[(i + row) % 4]!);
      const wall = far(WALLS[(i * 2 + row) % 3]!);
      const isGable = (i + row) % 3 > 0;
      // At dusk and at night a window stays dark when its sum divides by 5, as for the first
      // window of the first house. The rest hand `lit` a fixed number from 0 up to 1, so a caller
      // can light them one after another.
      const window = (dx: number, dy: number, nth: number) =>
        rect(
          x + dx * w - w * 0.06,
          level + dy * w,
          w * 0.12,
          w * 0.17,
          isLit && (i * 3 + nth + row) % 5
            ? blend(far('#3A4468'), tones.lamp, lit((i * 0.37 + nth * 0.21 + row * 0.13) % 1))
            : far('#5E7A9A'),
          w * 0.012,
        );
      return (
        rect(x - w * 0.44, level - 2, w * 0.88, w * 3, wall) +
        rect(x + w * 0.2, level - up * 1.05, w * 0.11, up * 0.8, far('#A86A54')) +
        ((i + row) % 2 ? smoke(now + i, x + w * 0.25, level - up * 1.1, w * 0.05, tones.cloud, 0.4) : '') +
        (isGable
          ? fill(`M${x - w * 0.4} ${level}L${x} ${level - up}L${x + w * 0.4} ${level}Z`, wall) +
            line(
              `M${x - w * 0.5} ${level + up * 0.1}L${x} ${level - up}L${x + w * 0.5} ${level + up * 0.1}`,
              roof,
              w * 0.07,
            ) +
            window(0, -0.26, 2)
          : fill(
              `M${x - w * 0.52} ${level + 4}L${x - w * 0.3} ${level - up}H${x + w * 0.3}L${x + w * 0.52} ${level + 4}Z`,
              roof,
            ) +
            fill(
              `M${x + w * 0.1} ${level + 4}L${x + w * 0.1} ${level - up}H${x + w * 0.3}L${x + w * 0.52} ${level + 4}Z`,
              '#1E1030',
              { opacity: 0.12 },
            )) +
        window(-0.24, 0.12, 0) +
        window(0.24, 0.12, 1) +
        window(-0.24, 0.46, 3) +
        window(0.24, 0.46, 4)
      );
    });
  });
}
