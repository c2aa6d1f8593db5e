import { circle, spark } from '../../lib/path';
import { chance } from '../../lib/random';
import { beam, group, lamp, path, place, svg } from '../../lib/svg';

const SKINS = ['#E9D3C0', '#C9A184', '#8E674F', '#F0DCCB', '#B58566', '#6E4C3C'];
const HAIRS = ['#2A2230', '#5A3A2C', '#8A5A34', '#3A2C3A', '#C09A5A', '#1E1A26'];

/** What hair may look like around a head whose middle is 0, 0. */
const cuts = [
  'M-46 4C-56 -62 -20 -74 4 -72C40 -74 58 -46 46 4C36 -26 10 -36 -10 -34C-28 -32 -40 -20 -46 4Z',
  'M-48 52C-64 -40 -40 -76 0 -76C42 -76 62 -40 50 52L34 44C44 -10 30 -34 0 -34C-32 -34 -42 -8 -32 44Z',
  'M-48 6C-66 -10 -60 -40 -44 -48C-40 -74 -10 -84 4 -74C30 -86 52 -60 48 -44C64 -32 58 -4 46 6C40 -24 20 -32 0 -30C-22 -32 -42 -22 -48 6Z',
  'M-46 0C-54 -60 -22 -72 2 -72C36 -72 56 -50 46 0C30 -20 20 -44 -22 -40C-34 -30 -42 -20 -46 0ZM-14 -70C-24 -104 24 -104 14 -70Z',
  'M-46 6C-52 -44 -30 -70 -10 -66L-2 -82L10 -66C40 -72 54 -40 46 6C38 -14 30 -30 0 -32C-26 -32 -40 -18 -46 6Z',
];
const OUTLINE = `${circle(0, 0, 52, 62)}M-48 4C-62 -60 -30 -82 0 -82C34 -82 62 -60 50 8ZM-24 50H24V90H-24ZM-104 330V150C-100 96 -60 78 -26 74H26C60 78 100 96 104 150V330Z`;

/** A pupil as the photographer saw them, 330 high from the chin down. */
function pupil(i: number): string {
  const random = chance(i * 7 + 3);
  const [skin, hair] = [SKINS[(i * 5) % 6]!, HAIRS[(i * 7 + 2) % 6]!];
  const line = { fill: 'none', stroke: '#2A2230', strokeWidth: 5, strokeLinecap: 'round' };
  const nod = random.between(-5, 5);
  const glasses =
    i % 5 === 1 ? path(`${circle(-17, -2, 15)}${circle(19, -2, 15)}M-2 -2H4`, { ...line, strokeWidth: 4 }) : '';
  return group(
    {},
    path('M-104 330V150C-100 96 -60 78 -26 74H26C60 78 100 96 104 150V330Z', { fill: i % 2 ? '#4A3A62' : '#433458' }),
    path('M-32 74L0 160L32 74Z', { fill: '#F2EAE0' }),
    path('M-9 92H9L14 176L0 196L-14 176Z', { fill: '#A8862E' }),
    path('M-34 72L-58 100L0 190L-22 100ZM34 72L58 100L0 190L22 100Z', { fill: '#33264A' }),
    path('M-20 40H20V84Q0 100 -20 84Z', { fill: skin }),
    place(
      group(
        {},
        path(circle(0, 0, 44, 54), { fill: skin }),
        path(cuts[(i * 3) % 5]!, { fill: hair }),
        path(`${circle(-17, 0, 5)}${circle(19, 0, 5)}`, { fill: '#2A2230' }),
        path(['M-12 26Q2 36 16 26', 'M-10 28H14', 'M-12 30Q2 22 14 30', 'M-14 24Q2 42 18 24'][i % 4]!, line),
        glasses,
      ),
      { turn: nod },
    ),
  );
}

const stars = () => {
  const random = chance(31);
  let all = '';
  for (let i = 0; i < 110; i++) all += circle(random.between(300, 720), random.between(180, 960), random.between(1, 4));
  return (
    path(all, { fill: '#FFFFFF' }) +
    path(spark(462, 520, 30, 0.14) + spark(560, 640, 22, 0.14) + spark(500, 400, 18, 0.14), { fill: '#FFE9A8' })
  );
};

/** The photograph of a class at a night school, out of which somebody has been paid. */
export const hollinMoor = () => {
  const rows: [number, number, number[]][] = [
    [300, 0.86, [120, 310, 500, 690, 880]],
    [500, 1, [30, 250, 500, 750, 970]],
    [730, 1.12, [120, 370, 630, 880]],
  ];
  let seat = 0;
  const you = { x: 500, y: 500, scale: 1.16 };
  const people = rows.map(([y, scale, xs]) =>
    xs.map(x => (x === 500 && y === 500 ? '' : place(pupil(seat++), { x, y, scale }))).join(''),
  );
  const photo = 'M64 196H936V1010H64Z';
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: beam(['#2A1258', '#3A1A72', '#160A34'], 0, 0, 0, 1667) }),
    [0, 1, 2, 3, 4, 5, 6, 7, 8]
      .map(i =>
        path(`M0 ${i * 190 + 30}C300 ${i * 190 + 6} 700 ${i * 190 + 52} 1000 ${i * 190 + 20}`, {
          fill: 'none',
          stroke: '#4A2A8A',
          strokeWidth: 5,
        }),
      )
      .join(''),
    place(
      group(
        {},
        path('M30 164H970V1120H30Z', { fill: '#0A0420', blur: 20, opacity: 0.8 }),
        path('M30 150H970V1106H30Z', { fill: '#FBF6EA' }),
        group(
          { clip: photo },
          path(photo, { fill: beam(['#B9A6C8', '#E4D2C8', '#8A7A9A'], 0, 196, 0, 1010) }),
          path('M100 196H250V420H100ZM330 196H480V420H330ZM560 196H710V420H560ZM790 196H940V420H790Z', {
            fill: '#9A88B0',
          }),
          people[0]!,
          people[1]!,
          // The scissors kept to the outline. Behind it there is night.
          place(path(OUTLINE, { fill: '#FFFFFF', stroke: '#FFFFFF', strokeWidth: 17, strokeLinejoin: 'round' }), you),
          place(path(OUTLINE, { fill: '#12063A' }), you),
          group(
            { mask: place(path(OUTLINE, { fill: '#FFFFFF' }), you) },
            path('M300 300H720V1010H300Z', { fill: lamp(['#8A3AF0', '#4A1AA8', '#12063A'], 500, 620, 330) }),
            stars(),
          ),
          people[2]!,
          path(photo, {
            fill: lamp(['rgba(255,240,210,0.12)', 'rgba(90,50,130,0.1)', 'rgba(40,16,80,0.55)'], 500, 560, 620),
          }),
        ),
      ),
      { x: 66, y: 4, turn: 3.4, scale: 0.94 },
    ),
  );
};
