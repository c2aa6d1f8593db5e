import { beam } from '../../../art/lib/svg';
import { disc, fill, line, many, rect, times } from './kit';

/** What passes below and behind whoever is under way: roads, rails, waves, clouds and stars. */

/** Farther than anybody sees to the sides. */
export const FAR = 2600;
/** The ends of what goes on to both sides are never seen, however far they go. */
export const repeated = (step: number, passed: number, draw: (x: number, i: number) => string) => {
  const first = Math.floor((passed - 1500) / step);
  return times(Math.ceil(3000 / step) + 1, i => draw((first + i) * step - passed, first + i));
};

export const road = (passed: number, isSnowy = false) =>
  rect(-FAR, -52, 2 * FAR, 420, isSnowy ? '#C4CCDA' : '#4A4C5A') +
  rect(-FAR, -58, 2 * FAR, 9, isSnowy ? '#FFFFFF' : '#8A8C9A') +
  repeated(330, passed, x => fill(`M${x} 46H${x + 170}L${x + 158} 62H${x - 14}Z`, '#E8E4D0'));

export const rails = (passed: number) =>
  rect(-FAR, 2, 2 * FAR, 54, '#6E665E') +
  repeated(92, passed, x => rect(x, 6, 52, 22, '#5A3E2C', 3)) +
  rect(-FAR, 0, 2 * FAR, 9, '#B8C0CC');

/** Waves that lie before a ship; `high` in a storm. */
export const waves = (passed: number, time: number, { high = 18, tone = ['#4AA8D8', '#1E5E94'], y = -14 } = {}) =>
  times(3, row => {
    const [long, up] = [300 + row * 90, high * (1 + row * 0.5)];
    const shift = ((passed * (0.7 + row * 0.3) + time * 160 * (row + 1)) % (2 * long)) + 2 * long;
    const crest = times(
      14,
      i =>
        `Q${-2000 + (i * 2 + 1) * long - shift + 2 * long} ${y + row * 56 - (i % 2 ? -up : up) * 2} ${-2000 + (i * 2 + 2) * long - shift + 2 * long} ${y + row * 56}`,
    );
    return fill(
      `M${-2000 - shift + 2 * long} ${y + row * 56}${crest}V1200H-4000Z`,
      beam([tone[0]!, tone[1]!], 0, y, 0, 260),
      { opacity: 0.9 - row * 0.12 },
    );
  });

/** A cloud as it is met in the air. */
export const puff = (x: number, y: number, size: number, colour = '#FFFFFF', opacity = 0.9) =>
  disc(x - size * 0.6, y, size * 0.5, colour, size * 0.36, { opacity }) +
  disc(x + size * 0.62, y + size * 0.05, size * 0.46, colour, size * 0.32, { opacity }) +
  disc(x, y - size * 0.14, size * 0.7, colour, size * 0.52, { opacity });

export const clouds = (passed: number, colour?: string) =>
  repeated(620, passed * 1.5, (x, i) => puff(x, -180 - ((i * 37) % 5) * 130, 100 + ((i * 53) % 4) * 34, colour, 0.75));

/** Stars that become lines, the faster the longer. */
export const starlines = (passed: number, speed: number) =>
  many(70, 9, ({ between }) => {
    const [x, y, near] = [between(0, 2600), between(-860, 200), between(0.3, 1)];
    const at = ((((x - passed * near) % 2600) + 2600) % 2600) - 1300;
    return line(`M${at} ${y}h${6 + speed * near * 160}`, '#FFFFFF', 2 + 3 * near, { opacity: near });
  });

/** Grey rings out of a chimney, or from tyres. */
export const smoke = (
  x: number,
  y: number,
  time: number,
  { colour = '#D8DCE4', size = 60, drift = -260, rise = 200, count = 7 } = {},
) =>
  times(count, i => {
    const own = (time * 1.6 + i / count) % 1;
    return disc(x + drift * own, y - rise * own ** 0.8, size * (0.35 + own), colour, undefined, {
      opacity: 0.7 * (1 - own),
    });
  });

/** Fire, light and pieces that fly off. `part` is how far it has got. */
export function explosion(x: number, y: number, size: number, part: number, { colour = '', seed = 4 } = {}) {
  if (part <= 0 || part >= 1) return '';
  const [hot, warm, dark] = colour ? [colour, colour, colour] : ['#FFF3B0', '#FF9A2E', '#4A4048'];
  const grown = part ** 0.45;
  return (
    many(16, seed, ({ between }) => {
      const [a, far] = [between(0, 6.283), between(0.5, 1)];
      const r = size * between(0.22, 0.46) * (0.5 + grown);
      const at = [
        x + Math.cos(a) * far * size * grown,
        y + Math.sin(a) * far * size * grown * 0.8 - size * part * 0.5,
      ] as const;
      return disc(at[0], at[1], r, part > 0.45 ? dark! : warm!, undefined, { opacity: 0.9 * (1 - part ** 3) });
    }) +
    many(9, seed + 1, ({ between }) =>
      disc(
        x + between(-0.4, 0.4) * size,
        y + between(-0.4, 0.3) * size,
        size * 0.42 * (1 - part) * 1.6,
        hot!,
        undefined,
        { opacity: 1 - part },
      ),
    ) +
    many(14, seed + 2, ({ between }) => {
      const [a, far] = [between(0, 6.283), between(0.8, 2.2)];
      return fill(
        `M${x + Math.cos(a) * far * size * grown} ${y + Math.sin(a) * far * size * grown + 500 * part * part}l16 -12l12 20l-20 10Z`,
        '#3A3440',
      );
    })
  );
}
