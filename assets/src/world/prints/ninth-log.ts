import { named } from '../../lib/named';
import { box, circle, points, smooth, stroke } from '../../lib/path';
import { chance } from '../../lib/random';
import { group, path, place, svg } from '../../lib/svg';

const [NIGHT, SEA, BEAM, CREAM, RUST] = ['#10263A', '#0A1826', '#FFD23E', '#F3E6C6', '#C4492A'];
const BINDINGS = [RUST, '#2F6B73', '#8A2E3A', '#D8A03A', '#3E5A8A', '#7A4A2A', '#2F6B73', RUST];

/** A logbook that lies flat, its back to us: `wide` across, on 0. */
function log(i: number, wide: number): string {
  const colour = BINDINGS[i]!;
  const [left, high] = [-wide / 2, 74];
  return group(
    {},
    path(box(left, -high, wide, high - 3, 7), { fill: colour }),
    path(`M${left + wide - 34} ${-high + 9}h34v${high - 21}h-34Z`, { fill: CREAM }),
    path([0, 1, 2, 3].map(k => `M${left + wide - 32} ${-high + 19 + k * 12}h32`).join(''), {
      fill: 'none',
      stroke: '#B8A478',
      strokeWidth: 3,
    }),
    path(
      `M${left + 26} ${-high}h10v${high - 3}h-10ZM${left + 46} ${-high}h4v${high - 3}h-4ZM${left + wide - 74} ${-high}h10v${high - 3}h-10Z`,
      { fill: CREAM, opacity: 0.8 },
    ),
    path(box(-44, -high + 17, 88, high - 37, 4), { fill: CREAM }),
    path(Array.from({ length: (i % 4) + 1 }, (_, k) => `M${-24 + k * 15} ${-high + 26}v${high - 55}`).join(''), {
      fill: 'none',
      stroke: NIGHT,
      strokeWidth: 6,
    }),
  );
}

/** The light, and who is not there to keep it. */
const lantern = group(
  {},
  path('M-104 0H104V-18H-104Z', { fill: CREAM }),
  path('M-96 -18V-54M-64 -18V-54M-32 -18V-54M32 -18V-54M64 -18V-54M96 -18V-54M-100 -54H100', {
    fill: 'none',
    stroke: CREAM,
    strokeWidth: 6,
  }),
  path('M-58 -18V-132H58V-18Z', { fill: BEAM }),
  path('M-58 -132V-18M-20 -132V-18M20 -132V-18M58 -132V-18', { fill: 'none', stroke: NIGHT, strokeWidth: 6 }),
  path('M-76 -130C-60 -186 -24 -200 0 -204C24 -200 60 -186 76 -130Z', { fill: RUST }),
  path(circle(0, -212, 11), { fill: CREAM }),
);

/** A lighthouse of eight logbooks; the dust says that there were nine. */
export const ninthLog = () => {
  const random = chance(19);
  const rain = Array.from({ length: 90 }, () => {
    const [x, y, long] = [random.between(-40, 1060), random.between(-60, 1500), random.between(40, 130)];
    return stroke([
      [x, y, 0],
      [x - long * 0.2, y + long * 0.6, 3.6],
      [x - long * 0.34, y + long, 0],
    ]);
  });
  const [foot, gap] = [1046, 5];
  const books = Array.from({ length: 9 }, (_, i) => {
    const [wide, y] = [430 - i * 25, foot - i * 74];
    // Where it was there is air, and the mark of its edges.
    if (i === gap)
      return place(
        path(`M${-wide / 2 + 8} -71H${wide / 2 - 8}V-6H${-wide / 2 + 8}Z`, { fill: SEA }) +
          path(`M${-wide / 2 + 8} -71H${wide / 2 - 8}V-6H${-wide / 2 + 8}Z`, {
            fill: 'none',
            stroke: BEAM,
            strokeWidth: 6,
            strokeDasharray: '18 13',
          }),
        { x: 560, y },
      );
    return place(log(i > gap ? i - 1 : i, wide), { x: 560 + [0, 8, -6, 5, -4, 0, 3, -6, 2][i]!, y });
  });
  const surf = (y: number, colour: string, lift: number) =>
    path(
      `${smooth(
        Array.from({ length: 13 }, (_, i) => [i * 100 - 100, y + (i % 2 ? lift : -lift)]),
        { closed: false },
      )}V1700H-100Z`,
      { fill: colour },
    );
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: NIGHT }),
    path('M0 0H1000V330C700 420 300 300 0 410Z', { fill: '#16334C' }),
    named(
      'light beam lighthouse @560,306',
      path('M560 306L-1300 -342V1068Z', { fill: BEAM }) + path('M560 306L2060 78V558Z', { fill: BEAM, opacity: 0.55 }),
    ),
    path(rain.join(''), { fill: '#7FA6B8', opacity: 0.5 }),
    path(smooth(points('210 1180, 300 1080, 420 1036, 560 1030, 720 1040, 830 1090, 930 1190, 900 1300, 240 1300')), {
      fill: '#05101A',
    }),
    books.join(''),
    place(lantern, { x: 560, y: foot - 9 * 74 + 2, scale: 0.94 }),
    surf(1180, '#1D4A5E', 13),
    surf(1250, '#153A4E', 17),
    // Somebody is rowing out to it.
    named(
      'boat rower',
      place(
        path('M-90 -14C-40 0 50 0 96 -20C84 26 -70 28 -90 -14Z', { fill: RUST }) +
          path('M-22 -8C-26 -50 -14 -62 2 -62C20 -62 28 -46 24 -8Z', { fill: CREAM }) +
          path(circle(2, -78, 17), { fill: CREAM }) +
          path('M10 -40L-70 22M14 -40L90 14', { stroke: CREAM, strokeWidth: 7, strokeLinecap: 'round' }),
        { x: 210, y: 1240, scale: 1.1 },
      ),
    ),
    surf(1340, '#0F2C3E', 15),
    surf(1460, SEA, 13),
  );
};
