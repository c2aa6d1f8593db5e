import { circle, points, smooth } from '../../lib/path';
import { chance } from '../../lib/random';
import { group, path, place, svg } from '../../lib/svg';

const [WALL, DARK, BLUE, RED, WHITE] = ['#FFD45C', '#26314F', '#5C78A8', '#E0402E', '#FFFDF4'];
const line = (d: string, width = 12, colour = DARK) =>
  path(d, { fill: 'none', stroke: colour, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });

const CLOUD = smooth(
  points(
    '190 640, 110 570, 130 460, 230 420, 250 310, 370 240, 490 270, 590 220, 720 260, 760 360, 870 400, 900 510, 840 610, 760 650, 640 640, 500 664, 340 640',
  ),
);

/** Gouache over pencil: a brush that has nearly run out. */
function dabs(): string {
  const random = chance(6);
  return Array.from({ length: 46 }, () => {
    const [x, y, r] = [random.between(140, 860), random.between(290, 650), random.between(24, 60)];
    return path(circle(x, y, r, r * 0.5), { fill: random.next() > 0.5 ? '#7C98C4' : '#4A6494', opacity: 0.35 });
  }).join('');
}

const leg = (x: number) =>
  line(`M${x} 640V858`, 34, '#8FA6CC') +
  path(`M${x - 19} 760H${x + 19}V868H${x - 19}Z`, { fill: WHITE }) +
  path(`M${x - 19} 776H${x + 19}V790H${x - 19}Z`, { fill: RED }) +
  path(`M${x - 24} 896V856H${x + 24}L${x + 62} 876V896Z`, { fill: DARK });

const umbrella = group(
  {},
  line('M0 -210V110C0 150 -46 150 -46 112', 13, '#7A3A1E'),
  path('M-16 -190C-40 -100 -34 -20 -12 50H12C34 -20 40 -100 16 -190Z', { fill: RED }),
  line('M-28 -40C-10 -30 10 -30 28 -40', 8, '#8A1E14'),
);

/** The first day of school of a small storm, who has already begun to drip. */
export const stormCalledMildred = () => {
  const random = chance(3);
  const drops = Array.from({ length: 22 }, () => {
    const [x, y] = [random.between(250, 760), random.between(690, 930)];
    return place(path('M0 -20C12 0 14 12 0 16C-14 12 -12 0 0 -20Z', { fill: BLUE }), {
      x,
      y,
      scale: random.between(0.7, 1.2),
    });
  });
  const pegs = [90, 290, 710, 910].map((x, i) => {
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
    path('M0 700H1000V1667H0Z', { fill: '#F2A93A' }),
    path('M0 700H1000V718H0Z', { fill: WHITE }),
    path('M0 880H1000V1667H0Z', { fill: '#B8622E' }),
    Array.from({ length: 7 }, (_, i) => line(`M${i * 190 - 70} 1667L${i * 120 + 140} 880`, 5, '#8A421A')).join(''),
    path(circle(500, 912, 330, 44), { fill: '#7FA8D8' }),
    path(circle(470, 906, 220, 22), { fill: '#A8C8EA' }),
    place(
      group(
        {},
        leg(420) + leg(570),
        path(CLOUD, { fill: BLUE }),
        group(
          { clip: CLOUD },
          dabs(),
          path('M90 560C300 640 700 640 920 540V720H90Z', { fill: '#3A5080', opacity: 0.6 }),
        ),
        // The cap, the tie, and what she thinks of it all.
        place(
          path('M-150 20C-140 -80 -70 -116 0 -116C70 -116 140 -80 150 20Z', { fill: DARK }) +
            path('M-6 -130h12v20h-12Z', { fill: RED }) +
            path('M120 14C190 10 240 30 252 58C190 44 140 40 90 40Z', { fill: RED }) +
            path('M-50 -106L-64 18M50 -106L64 18', { stroke: RED, strokeWidth: 9 }),
          { x: 470, y: 286, turn: -6 },
        ),
        path(`${circle(408, 428, 17, 23)}${circle(566, 428, 17, 23)}`, { fill: DARK }),
        path(`${circle(413, 420, 6)}${circle(571, 420, 6)}`, { fill: WHITE }),
        line('M362 372C384 356 408 356 430 366M544 366C566 356 590 356 612 372', 10),
        line('M452 508C474 492 500 492 522 508', 11),
        path(`${circle(350, 484, 34, 20)}${circle(628, 484, 34, 20)}`, { fill: '#F28A9A', opacity: 0.55 }),
        path('M468 566H512L500 596L530 700L490 744L450 700L480 596Z', { fill: RED }) +
          path('M462 640L518 620M456 676L524 654', { stroke: WALL, strokeWidth: 10 }),
        // A satchel, from which something sticks out that she must not lose.
        line('M260 420C330 520 600 620 790 640', 22, '#7A3A1E'),
        place(
          path('M6 -150L-40 -60H-6L-36 20L60 -82H22L56 -150Z', {
            fill: '#FFE94A',
            stroke: DARK,
            strokeWidth: 8,
            strokeLinejoin: 'round',
          }),
          { x: 830, y: 600 },
        ),
        path('M720 600H900V740C900 756 890 764 876 764H744C730 764 720 756 720 740Z', { fill: '#A8562A' }) +
          path('M712 590H908V660C850 690 770 690 712 660Z', { fill: '#7A3A1E' }) +
          path('M792 660H828V704H792Z', { fill: WALL }),
        line('M170 560C130 620 130 660 160 700', 30, BLUE),
        place(umbrella, { x: 166, y: 800, scale: 0.9 }),
      ),
      { x: 20, y: 42, scale: 0.96 },
    ),
    drops.join(''),
  );
};
