import { box, circle, stroke } from '../../lib/path';
import { chance } from '../../lib/random';
import { beam, group, lamp, path, place, stop, svg } from '../../lib/svg';

const [GREEN, DARK, BRASS, IVORY] = ['#C8FF5A', '#0B0F0A', '#B08A3E', '#E6DFC4'];
const fill = (d: string, colour: string) => path(d, { fill: colour });

const screw = (x: number, y: number, turn: number) =>
  fill(circle(x, y, 13), '#5E4A1E') +
  fill(circle(x - 1, y - 2, 10), BRASS) +
  place(fill('M-9 -2H9V2H-9Z', '#3A2C10'), { x, y, turn });

/** How many strokes there are on a plate: nobody has ever needed more than eight. */
const plate = (x: number, y: number, count: number, look: { turn?: number } = {}) => {
  const marks = Array.from({ length: Math.min(count, 4) }, (_, i) => `M${-24 + i * 14} -13V13`).join('');
  const more =
    count > 4 ? `M-32 10L28 -10${Array.from({ length: count - 5 }, (_, i) => `M${42 + i * 14} -13V13`).join('')}` : '';
  const wide = count > 4 ? 84 + (count - 5) * 14 : 76;
  return place(
    fill(box(-46, -24, wide + 14, 48, 5), IVORY) +
      path(marks + more, { fill: 'none', stroke: '#2A2418', strokeWidth: 6, strokeLinecap: 'round' }),
    { x: x - (wide - 78) / 2, y, ...look },
  );
};

/** A lamp that has nothing to say. */
const dead = (x: number, y: number, count: number) =>
  fill(circle(x, y, 66), '#4A3A16') +
  fill(circle(x, y, 60), beam(['#D8B45A', BRASS, '#4A3816'], x - 60, y - 60, x + 60, y + 60)) +
  fill(circle(x, y, 45), '#0E1510') +
  path(`M${x - 30} ${y - 12}C${x - 24} ${y - 30} ${x - 8} ${y - 36} ${x + 6} ${y - 34}`, {
    fill: 'none',
    stroke: '#8AA88A',
    strokeWidth: 7,
    strokeLinecap: 'round',
    opacity: 0.7,
  }) +
  plate(x, y + 96, count);

/** Somebody who would be ever so glad if you came up. */
const agnes =
  'M0 -118C32 -118 44 -94 44 -64C46 -34 50 -8 60 14L46 22C84 32 108 64 116 170H-116C-108 64 -84 32 -46 22L-60 14C-50 -8 -46 -34 -44 -64C-44 -94 -32 -118 0 -118Z';

/** The porter's board: eight flats have a lamp each, and the ninth has been ringing for some time. */
export const flatNine = () => {
  const random = chance(5);
  const scratches = Array.from({ length: 46 }, () => {
    const [x, y, long] = [random.between(60, 900), random.between(170, 1200), random.between(20, 90)];
    return stroke([
      [x, y, 0],
      [x + long * 0.5, y + random.between(-8, 8), 2.6],
      [x + long, y + random.between(-14, 14), 0],
    ]);
  });
  const [x, y] = [500, 396];
  return svg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', DARK),
    fill(box(36, 110, 928, 1110, 26), beam(['#1E2A1C', '#141C14', '#0A0E0A'], 0, 110, 0, 1220)),
    path(box(56, 130, 888, 1070, 18), { fill: 'none', stroke: '#2E3E28', strokeWidth: 5 }),
    path(scratches.join(''), { fill: '#5A7A4A', opacity: 0.35 }),
    fill(
      'M0 0H1000V1667H0Z',
      lamp([stop(0, GREEN, 0.5), stop(0.35, '#7AC83A', 0.2), stop(1, '#3A7A1A', 0)], x, y, 640),
    ),
    [132, 376, 624, 868].map((px, i) => dead(px, 704, i + 1) + dead(px, 944, i + 5)).join(''),
    // Nobody remembers who put this one in. Its screws don't match.
    place(
      fill(box(-206, -206, 412, 412, 20), '#3A2E16') +
        fill(box(-196, -200, 392, 392, 16), beam([BRASS, '#6A5220', '#8A6C2E'], -196, -200, 196, 192)),
      { x, y, turn: -3 },
    ),
    screw(x - 168, y - 160, 20) +
      screw(x + 160, y - 178, 100) +
      screw(x - 154, y + 172, 60) +
      screw(x + 174, y + 150, 140),
    fill(circle(x, y, 164), '#2A2410'),
    fill(circle(x, y, 150), lamp(['#FBFFD0', GREEN, '#7AD02A', '#2E6A12'], x - 10, y - 20, 190)),
    group(
      { clip: circle(x, y, 150) },
      place(path(agnes, { fill: '#12200A', blur: 3 }), { x: x + 8, y: y + 40, scale: 0.94, turn: 7 }),
    ),
    path(`M${x - 112} ${y - 44}C${x - 92} ${y - 96} ${x - 46} ${y - 124} ${x} ${y - 126}`, {
      fill: 'none',
      stroke: '#FFFFFF',
      strokeWidth: 13,
      strokeLinecap: 'round',
      opacity: 0.75,
    }),
    path(circle(x, y, 190), { fill: 'none', stroke: GREEN, strokeWidth: 16, blur: 22, opacity: 0.8 }),
    // The receiver is off. You don't remember that.
    path('M700 1230C760 1300 640 1330 720 1380C790 1420 660 1440 700 1490', {
      fill: 'none',
      stroke: '#2E3A28',
      strokeWidth: 15,
      strokeLinecap: 'round',
    }),
    place(
      fill(
        'M-170 -50C-176 -86 -80 -96 -74 -56C-40 -64 40 -64 74 -56C80 -96 176 -86 170 -50L160 24C150 48 92 48 84 22L78 -6C40 -16 -40 -16 -78 -6L-84 22C-92 48 -150 48 -160 24Z',
        '#26301F',
      ) +
        path('M-150 -58C-130 -74 -104 -72 -92 -58M96 -58C110 -74 136 -72 150 -58', {
          fill: 'none',
          stroke: GREEN,
          strokeWidth: 6,
          strokeLinecap: 'round',
          opacity: 0.7,
        }),
      { x: 620, y: 1520, turn: 24 },
    ),
  );
};
