import { circle, polygon } from '../../lib/path';
import { beam, group, lamp, path, place, svg } from '../../lib/svg';

const [X, Y] = [500, 600];
const sheet = 'M-40 -140H1040V1707H-40Z';
const corners = (count: number, r: number, turn = 0) =>
  polygon(
    Array.from({ length: count }, (_, i) => {
      const at = ((i + turn) / count) * Math.PI * 2;
      return [X + Math.sin(at) * r, Y - Math.cos(at) * r, 0];
    }),
  );
const arch = (wide: number, top: number, foot: number) =>
  `M${X - wide} ${foot}V${top + wide}A${wide} ${wide} 0 0 1 ${X + wide} ${top + wide}V${foot}Z`;
const gate = (wide: number, top: number, foot: number) =>
  `M${X - wide} ${foot}V${top + 30}Q${X - wide - 30} ${top + 16} ${X - wide - 46} ${top - 24}Q${X} ${top + 30} ${X + wide + 46} ${top - 24}Q${X + wide + 30} ${top + 16} ${X + wide} ${top + 30}V${foot}Z`;

/** Seven sheets of paper, the nearest first, and the door that is cut into each. */
const doors: [hole: string, colour: string, edge: string][] = [
  [arch(452, 60, 1180), '#3A0610', '#5A0C18'],
  [circle(X, Y + 12, 436), '#6A0E1C', '#8A1826'],
  [gate(316, 262, 966), '#96182A', '#B82636'],
  [corners(8, 320, 0.5), '#C22C32', '#DC4240'],
  [arch(222, 356, 870), '#E2522E', '#F2703A'],
  [circle(X, Y + 26, 206), '#F2843A', '#FFA452'],
  [gate(108, 496, 778), '#FFB65A', '#FFD07A'],
];

const sweeper = (swing: number) =>
  group(
    {},
    place(
      path('M-3 -96L3 -96L5 30H-5Z', { fill: '#3A0610' }) + path('M-7 26H9L26 66Q2 74 -24 66Z', { fill: '#3A0610' }),
      { x: 34, y: -66, turn: -16 + swing },
    ),
    path('M-34 0C-30 -50 -26 -90 -10 -112C6 -120 20 -112 24 -96L40 -74L34 -64L20 -76C22 -46 28 -20 32 0Z', {
      fill: '#3A0610',
    }),
    path(circle(6, -132, 19), { fill: '#3A0610' }),
    path('M10 -122C24 -112 28 -98 22 -84C12 -94 6 -108 6 -120Z', { fill: '#FFF6DC' }),
  );

const leaf = path('M0 -60C40 -40 50 10 0 66C-50 10 -40 -40 0 -60ZM-3 50L0 100L5 50Z', { fill: '#F23A2A' });

/** Seven doors in one another, cut out of paper; behind the last, somebody sweeps. */
export const quietFist = (time = 0.3) => {
  const round = Math.sin(time * Math.PI * 2);
  return svg(
    1000,
    1667,
    group(
      { transform: 'translate(0 60)' },
      path(sheet, { fill: lamp(['#FFFBE8', '#FFF0B8', '#FFD98A'], X, 640, 240) }),
      path(circle(X + 22, 600, 58), { fill: '#FFFFFF' }),
      path('M300 752Q500 732 700 752V900H300Z', { fill: '#E8A04A' }),
      place(sweeper(round * 14), { x: X - 12, y: 766, scale: 1.06 }),
      ...doors
        .toReversed()
        .map(([hole, colour, edge], i) =>
          group(
            {},
            path(`${sheet}${hole}`, { fill: '#1E0006', fillRule: 'evenodd', blur: 9 + i * 2.4 }),
            path(`${sheet}${hole}`, { fill: beam([edge, colour], 0, 100, 0, 1250), fillRule: 'evenodd' }),
            path(hole, { fill: 'none', stroke: '#FFE2B0', strokeOpacity: 0.4, strokeWidth: 3 + i * 0.5 }),
          ),
        ),
      ...Array.from({ length: 6 }, (_, i) => {
        const [y, wide] = [1196 + i * 52 + i * i * 8, 452 + i * 44];
        return (
          path(`M${X - wide} ${y}H${X + wide}L${X + wide + 44} ${y + 60 + i * 16}H${X - wide - 44}Z`, {
            fill: i % 2 ? '#4A0A16' : '#5E101E',
          }) + path(`M${X - wide} ${y}H${X + wide}`, { stroke: '#FFE2B0', strokeOpacity: 0.35, strokeWidth: 4 })
        );
      }),
      group(
        { halo: '#1E0006', haloSize: 16 },
        place(leaf, {
          x: 742 + round * 34,
          y: 336 + Math.cos(time * Math.PI * 2) * 26,
          turn: 42 + round * 22,
          scale: 1.05,
        }),
        place(leaf, { x: 236 - round * 22, y: 900 + round * 18, turn: -64 - round * 16, scale: 0.76 }),
      ),
    ),
  );
};
