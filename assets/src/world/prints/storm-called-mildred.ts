import { circle } from '../../lib/path';
import { chance } from '../../lib/random';
import { group, path, place, svg } from '../../lib/svg';
import { faces } from '../faces';
import { person } from '../person';

const [WALL, DARK, BLUE, RED, WHITE] = ['#FFD45C', '#26314F', '#5C78A8', '#E0402E', '#FFFDF4'];
const line = (d: string, width = 12, colour = DARK) =>
  path(d, { fill: 'none', stroke: colour, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });

const umbrella = group(
  {},
  line('M0 -210V110C0 150 -46 150 -46 112', 13, '#7A3A1E'),
  path('M-16 -190C-40 -100 -34 -20 -12 50H12C34 -20 40 -100 16 -190Z', { fill: RED }),
  line('M-28 -40C-10 -30 10 -30 28 -40', 8, '#8A1E14'),
);

/** Her questions, and an elastic band. */
const FOLDER =
  path('M-70 -80H62V84H-70Z', { fill: '#F2B04A', stroke: DARK, strokeWidth: 5 }) +
  path('M-56 -92H50V-80H-56Z', { fill: WHITE }) +
  path('M30 -80V84', { stroke: RED, strokeWidth: 9 });

/** The first day of school of a small storm, who has already begun to drip. */
export const stormCalledMildred = () => {
  const random = chance(3);
  const drops = Array.from({ length: 30 }, () => {
    const [x, y] = [random.between(190, 830), random.between(620, 1290)];
    return place(path('M0 -20C12 0 14 12 0 16C-14 12 -12 0 0 -20Z', { fill: BLUE }), {
      x,
      y,
      scale: random.between(0.7, 1.2),
    });
  });
  const pegs = [60, 250, 750, 940].map((x, i) => {
    const coat = ['#3E8A6A', '#E0402E', '#3A6AB8', '#8A4A9A'][i]!;
    return (
      path(`M${x - 11} 96H${x + 11}V128H${x - 11}Z`, { fill: '#7A3A1E' }) +
      (i === 1 || i === 2
        ? ''
        : path(
            `M${x - 12} 120C${x - 70} 150 ${x - 80} 260 ${x - 84} 400H${x + 84}C${x + 80} 260 ${x + 70} 150 ${x + 12} 120Z`,
            { fill: coat, opacity: 0.9 },
          ) + line(`M${x} 140V396`, 6, '#1C2438'))
    );
  });
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: WALL }),
    path('M0 62H1000V104H0Z', { fill: '#C8862A' }),
    pegs.join(''),
    path('M0 1010H1000V1667H0Z', { fill: '#F2A93A' }),
    path('M0 1010H1000V1032H0Z', { fill: WHITE }),
    path('M0 1220H1000V1667H0Z', { fill: '#B8622E' }),
    Array.from({ length: 7 }, (_, i) => line(`M${i * 190 - 70} 1667L${i * 120 + 140} 1220`, 5, '#8A421A')).join(''),
    path(circle(500, 1274, 400, 56), { fill: '#7FA8D8' }),
    path(circle(470, 1266, 270, 28), { fill: '#A8C8EA' }),
    place(person(faces['storm-called-mildred/mildred'], { pose: 'hold', held: FOLDER, turn: 'half', skull: 1.5 }), {
      x: 470,
      y: 1276,
      scale: 1.02,
    }),
    place(umbrella, { x: 868, y: 1130, scale: 1.2, turn: 12 }),
    drops.join(''),
  );
};
