import { circle, points, type Spine, smooth, stroke } from '../../lib/path';
import { chance } from '../../lib/random';
import { beam, group, lamp, path, place, stop, svg } from '../../lib/svg';

const [BLACK, RED, WINE, SKIN, GOLD, PAPER] = ['#0E0609', '#D4142A', '#7A0A1E', '#F2CDB0', '#FFC24A', '#FFF6E0'];
const fill = (d: string, colour: string) => path(d, { fill: colour });

/** What a prompter sees of the stage: as much as the box lets in. */
const OPENING = 'M60 1010V420C60 200 240 110 500 110C760 110 940 200 940 420V1010Z';
const SILK = smooth(
  points(
    '330 60 .3, 700 60 .3, 740 260, 790 480, 868 760, 900 860 .4, 700 902, 480 884, 270 904, 110 862 .4, 190 640, 270 420, 310 240',
  ),
);

function folds(): string {
  const random = chance(8);
  return Array.from({ length: 15 }, (_, i) => {
    const [top, low] = [360 + i * 22, 120 + i * 54];
    const wide = random.between(10, 34);
    return path(
      stroke([
        [top, 60, 2],
        [top + (low - top) * 0.3, 360, wide * 0.5],
        [low + random.between(-16, 16), 880, wide],
      ]),
      { fill: i % 3 === 0 ? '#FF5A5A' : WINE, opacity: i % 3 === 0 ? 0.5 : 0.62 },
    );
  }).join('');
}

/** One hand, perfectly still. */
function hand(): string {
  const finger = (...way: Spine) => fill(stroke(way.map(([x, y, w]) => [x, y, w + 9])), WINE) + fill(stroke(way), SKIN);
  return (
    finger([792, 470, 46], [786, 560, 40], [772, 628, 32], [760, 672, 20]) +
    finger([838, 520, 42], [846, 612, 36], [842, 690, 30], [830, 742, 18]) +
    finger([816, 520, 42], [820, 622, 38], [816, 710, 31], [806, 766, 18]) +
    finger([796, 520, 42], [794, 622, 37], [790, 704, 30], [784, 754, 18]) +
    fill(smooth(points('760 280, 830 270, 852 400, 866 500, 858 590, 820 612, 782 598, 768 500, 766 400')), SKIN) +
    fill(smooth(points('716 60, 872 60, 884 220, 868 350, 810 366, 750 352, 730 220')), RED) +
    path('M752 350C790 370 840 368 868 346', { fill: 'none', stroke: GOLD, strokeWidth: 13 }) +
    path(circle(818, 664, 15, 9), { fill: 'none', stroke: GOLD, strokeWidth: 8 })
  );
}

/** The book, and the torch that finds the place in it. */
const book = () => {
  const page = 'M0 0C-110 -46 -260 -44 -390 -6L-440 330C-290 290 -120 300 0 350Z';
  const lines = (flip: boolean) =>
    Array.from({ length: 8 }, (_, i) => {
      const y = 40 + i * 34;
      const isLost = flip && i === 3;
      return path(`M-40 ${y + 6}C-130 ${y - 22} -240 ${y - 26} ${-350 - i * 5 + (i % 3) * 50} ${y - 4}`, {
        fill: 'none',
        stroke: isLost ? RED : '#4A3A3A',
        strokeWidth: isLost ? 15 : 9,
        strokeLinecap: 'round',
      });
    }).join('');
  return [false, true]
    .map(flip => place(fill(page, flip ? PAPER : '#E8D8B8') + lines(flip), { x: 500, y: 1010, flip }))
    .join('');
};

/** Seen from the prompter's box: a hem, the light, and a hand that does not know where it is. */
export const lastSeason = () =>
  svg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', BLACK),
    group(
      { clip: OPENING },
      fill('M0 0H1000V1010H0Z', lamp(['#FFF0B8', GOLD, '#E0702A', '#6A1A1E'], 560, 260, 720)),
      path('M300 0L-60 900H1060L760 0Z', { fill: '#FFF6D0', opacity: 0.3 }),
      fill('M0 800H1000V1010H0Z', '#A8541E'),
      Array.from({ length: 13 }, (_, i) =>
        path(`M${500 + (i - 6) * 90} 800L${500 + (i - 6) * 190} 1010`, { stroke: '#6A2E12', strokeWidth: 6 }),
      ).join(''),
      path(circle(500, 890, 420, 50), { fill: '#4A1A10', opacity: 0.6, blur: 12 }),
      fill(
        'M330 860C320 920 360 944 420 940C450 936 456 900 450 860ZM560 860C552 912 580 944 640 942C690 938 690 900 680 860Z',
        GOLD,
      ),
      fill(SILK, beam(['#F03A3A', RED, '#A80E24'], 300, 0, 760, 0)),
      group(
        { clip: SILK },
        folds(),
        path('M60 800H940V920H60Z', { fill: beam([stop(0, WINE, 0), stop(1, WINE, 0.8)], 0, 800, 0, 910) }),
      ),
      hand(),
    ),
    path(OPENING, { fill: 'none', stroke: '#5A2A1A', strokeWidth: 26 }),
    path('M60 1010V420C60 200 240 110 500 110C760 110 940 200 940 420V1010', {
      fill: 'none',
      stroke: GOLD,
      strokeWidth: 5,
    }),
    path(circle(620, 1180, 420, 260), { fill: lamp([stop(0, GOLD, 0.55), stop(1, GOLD, 0)], 620, 1180, 420) }),
    book(),
    path('M0 1300H1000V1667H0Z', { fill: beam([stop(0, BLACK, 0), stop(0.5, BLACK, 1)], 0, 1300, 0, 1667) }),
  );
