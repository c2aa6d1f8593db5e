import { circle, flow, points, type Spine, smooth, stroke } from '../../lib/path';
import { chance } from '../../lib/random';
import { beam, group, lamp, path, place, svg } from '../../lib/svg';

const [ROSE, GOLD, DARK] = ['#F7B9C4', '#E8B23A', '#3A0614'];

/** The blade: upright as long as anybody looked. */
const BLADE: Spine = [
  [424, 830, 70],
  [414, 690, 70],
  [412, 540, 68],
  [438, 400, 66],
  [520, 310, 62],
  [630, 300, 57],
  [722, 366, 52],
  [762, 470, 44],
  [764, 570, 32],
  [742, 676, 1],
];
const beside = (part: number, wide: number): Spine =>
  flow(BLADE, 4).map(([x, y, w], i, all) => {
    const [ax, ay] = all[Math.max(0, i - 1)]!;
    const [bx, by] = all[Math.min(all.length - 1, i + 1)]!;
    const far = Math.hypot(bx - ax, by - ay) || 1;
    return [x + ((by - ay) / far) * w * part, y - ((bx - ax) / far) * w * part, w * wide];
  });

const petal = (x: number, y: number, turn: number, scale: number, colour = '#FFFFFF') =>
  place(
    path('M0 0C-34 -20 -40 -64 0 -92C40 -64 34 -20 0 0Z', { fill: colour }) +
      path('M0 -8C-6 -30 -4 -56 0 -76', { fill: 'none', stroke: '#E08A9A', strokeWidth: 4 }),
    { x, y, turn, scale },
  );

const hilt = group(
  {},
  path(
    'M-150 0C-150 -44 -90 -40 -60 -20H60C90 -40 150 -44 150 0C150 34 96 30 90 6L60 16H-60L-90 6C-96 30 -150 34 -150 0Z',
    { fill: GOLD },
  ),
  path('M-26 12H26L20 210H-20Z', { fill: DARK }),
  [40, 76, 112, 148, 184].map(y => path(`M-25 ${y}L24 ${y + 20}`, { stroke: GOLD, strokeWidth: 8 })).join(''),
  path(circle(0, 236, 36), { fill: GOLD }),
  path(circle(-10, 226, 11), { fill: '#FFF0B8' }),
);

const tassel = (x: number, y: number, turn: number) =>
  place(
    path('M-12 0L-34 84H34L12 0Z', { fill: '#FFF0C8' }) +
      path(circle(0, 0, 22), { fill: ROSE }) +
      path('M-14 34L-20 80M0 34V80M14 34L20 80', { stroke: GOLD, strokeWidth: 6 }),
    { x, y, turn },
  );

const bow = group(
  {},
  path(
    'M-10 10C-60 90 -90 190 -70 300L-30 262L-6 306C-10 200 10 90 20 20ZM10 10C70 80 110 160 110 260L72 236L46 270C46 180 20 90 0 20Z',
    { fill: '#D8D0F0' },
  ),
  path('M0 0C-60 -80 -170 -90 -176 -20C-176 50 -70 50 0 0ZM0 0C60 -80 170 -90 176 -20C176 50 70 50 0 0Z', {
    fill: '#FFFFFF',
  }),
  path('M0 0C-50 -30 -110 -50 -150 -24M0 0C50 -30 110 -50 150 -24', {
    fill: 'none',
    stroke: '#B8A8DA',
    strokeWidth: 7,
  }),
  path(circle(0, 0, 30, 26), { fill: '#EDE6FF' }),
);

/** A sword that swoons, for whoever may be looking from the very back. */
export const schoolOfLosing = () => {
  const random = chance(12);
  // Ten thousand of them, and the ones at the very back are to miss you.
  const crowd = Array.from({ length: 110 }, (_, i) => {
    const [row, seat] = [Math.floor(i / 10), i % 10];
    const [x, y] = [seat * 116 - 50 + (row % 2) * 58, 70 + row * 118 - ((seat - 4.5) / 4.5) ** 2 * 50];
    return `${circle(x, y, 29)}M${x - 52} ${y + 86}C${x - 52} ${y + 20} ${x + 52} ${y + 20} ${x + 52} ${y + 86}Z`;
  });
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: lamp(['#E8344E', '#C01434', '#7A0A22', '#3A0614'], 560, 470, 1250) }),
    path(crowd.join(''), { fill: '#4A0418', opacity: 0.38 }),
    path('M0 1290H1000V1667H0Z', { fill: '#5A0A1E' }),
    path(circle(580, 480, 310), { fill: ROSE, opacity: 0.96 }),
    path(circle(580, 480, 340), { fill: 'none', stroke: ROSE, strokeWidth: 6 }),
    // The cushion that is always there by chance.
    path(
      smooth(
        points(
          '90 1210, 130 1130, 320 1106, 500 1120, 700 1106, 880 1130, 920 1210, 900 1330, 940 1450, 820 1490, 500 1470, 180 1490, 60 1450, 104 1330',
        ),
      ),
      { fill: beam(['#F2C24A', '#C8862A', '#7A4210'], 0, 1110, 0, 1490) },
    ),
    path('M104 1180C320 1240 680 1240 896 1180M104 1420C320 1370 680 1370 896 1420', {
      fill: 'none',
      stroke: '#FFE29A',
      strokeWidth: 9,
    }),
    [110, 890].map(x => tassel(x, 1140, x < 500 ? 60 : -60) + tassel(x, 1460, x < 500 ? 20 : -20)).join(''),
    path(stroke(BLADE.map(([x, y, w]) => [x + 16, y + 20, w])), { fill: '#5A0A1E', blur: 12, opacity: 0.5 }),
    path(stroke(BLADE), { fill: '#DCE6F2' }),
    path(stroke(beside(0.24, 0.5)), { fill: '#8E9CB8' }),
    path(stroke(beside(-0.3, 0.16)), { fill: '#FFFFFF' }),
    place(hilt, { x: 426, y: 826, turn: 3, scale: 1.16 }),
    place(bow, { x: 416, y: 936, turn: -6, scale: 0.8 }),
    petal(744, 700, 190, 0.62) + petal(712, 690, 236, 0.56) + petal(776, 690, 140, 0.56),
    Array.from({ length: 13 }, (_, i) =>
      petal(
        random.between(560, 930),
        760 + i * 48 + random.between(-20, 20),
        random.between(0, 360),
        random.between(0.34, 0.62),
        random.pick(['#FFFFFF', ROSE, '#FFE0E6']),
      ),
    ).join(''),
  );
};
