import { lettering } from '../../lib/letters';
import { named } from '../../lib/named';
import { circle, flow, points, type Spine, smooth, stroke, way } from '../../lib/path';
import { type Chance, chance } from '../../lib/random';
import { path, place, svg } from '../../lib/svg';

const [RED, WINE, SKIN, BLUSH, PAPER, STRAW, INK, GOLD] = [
  '#C4162E',
  '#8A0A20',
  '#F6CDB0',
  '#E89A86',
  '#FFF6E0',
  '#E8D9B8',
  '#3A1018',
  '#F2B632',
];

const LEAR = [
  'BLOW WINDS AND CRACK YOUR CHEEKS RAGE BLOW',
  'YOU CATARACTS AND HURRICANOES SPOUT',
  'I AM A VERY FOOLISH FOND OLD MAN',
  'NOTHING WILL COME OF NOTHING SPEAK AGAIN',
  'WHO IS IT THAT CAN TELL ME WHO I AM',
  'PRAY DO NOT MOCK ME',
];

/** Her hair, lock by lock from the nape to the brow: each is a strip out of the play. */
const LOCKS: Spine[] = [
  way('560 720 70, 650 790 74, 720 890 62, 740 980 40'),
  way('580 660 74, 700 720 78, 790 810 66, 840 910 44'),
  way('580 590 76, 720 620 80, 830 700 68, 890 790 46'),
  way('570 520 78, 720 520 82, 840 570 70, 910 650 46'),
  way('540 450 78, 700 420 82, 830 450 70, 910 510 46'),
  way('500 390 76, 650 330 80, 790 330 70, 890 370 46'),
  way('440 350 70, 570 260 76, 710 220 66, 830 230 44'),
  way('376 344 50, 470 230 62, 600 156 56, 720 130 38'),
];

const SIZE = 0.66;
const letterOf = (letter: string) =>
  letter === ' ' ? { drawing: '', width: 9 } : lettering(letter, INK, { weight: 6.4 });
/** How far a letter is from the next. */
const stepOf = (letter: string) => (letterOf(letter).width + 9) * SIZE;

/** The words on a strip; the first that has no room on it is on its own. */
function words(lock: Spine, text: string, lost: Chance): string {
  const line = flow(lock, 40);
  const long = (i: number) => Math.hypot(line[i + 1]![0] - line[i]![0], line[i + 1]![1] - line[i]![1]);
  const end = line.length - 8;
  const turnAt = (i: number) =>
    (Math.atan2(line[i + 1]![1] - line[i]![1], line[i + 1]![0] - line[i]![0]) * 180) / Math.PI;
  let [k, pieces] = [14, ''];
  for (const word of text.split(' ')) {
    const needed = [...word].reduce((sum, letter) => sum + stepOf(letter), 0);
    let room = 0;
    for (let i = k; i < end; i++) room += long(i);
    if (needed > room) return pieces + leaving(word, line[end]!, turnAt(end), lost);
    for (const letter of `${word} `) {
      const [x, y] = line[k]!;
      pieces += place(place(letterOf(letter).drawing, { y: -17 * SIZE, scale: SIZE }), { x, y, turn: turnAt(k) });
      for (let far = stepOf(letter); far > 0 && k < end; k++) far -= long(k);
    }
  }
  return pieces;
}

const leaving = (word: string, [x, y]: readonly number[], turn: number, lost: Chance) =>
  [...word.slice(0, 4)]
    .map((letter, i) => {
      const far = 44 + i * 70;
      return place(lettering(letter, PAPER, { weight: 7 }).drawing, {
        x: x! + Math.cos((turn * Math.PI) / 180) * far,
        y: y! + Math.sin((turn * Math.PI) / 180) * far - 16 + lost.between(-12, 12),
        scale: 0.95 + i * 0.16,
        turn: turn + lost.between(-34, 34),
      });
    })
    .join('');

const FACE = smooth(
  points(
    '420 300, 356 344, 332 404, 342 436 .6, 316 486, 268 548 .5, 284 572 .6, 326 578 .5, 304 606 .7, 322 622 .3, 308 646 .7, 330 668 .6, 316 716, 346 762, 430 776, 452 860, 420 1010, 700 1010, 640 860, 640 700, 660 520, 600 360',
  ),
);

/** Dressed for Lear. */
const robe = () => {
  const tails = points('380 1040, 480 1084, 590 1074, 690 1034, 336 1106, 430 1146, 540 1156, 650 1132, 740 1086').map(
    ([x, y]) => `M${x} ${y}l-9 36h18Z`,
  );
  return (
    path('M170 1667C190 1300 300 1090 420 1000H660C800 1090 900 1300 920 1667Z', { fill: INK }) +
    path(
      smooth(points('410 930, 520 970, 650 930, 740 1010, 800 1110, 660 1180, 520 1200, 370 1170, 270 1090, 340 1000')),
      { fill: PAPER },
    ) +
    path(tails.join(''), { fill: INK })
  );
};

const vivian = (lost: Chance) => {
  const line = { fill: 'none', stroke: INK, strokeWidth: 11, strokeLinecap: 'round' };
  return (
    path(FACE, { fill: SKIN }) +
    path(circle(424, 606, 54, 42), { fill: BLUSH, opacity: 0.7 }) +
    path(smooth(points('328 580 .4, 300 602 .6, 322 620 .3, 306 640 .7, 332 656, 356 640, 378 616 .3, 354 598')), {
      fill: RED,
    }) +
    path('M320 620L374 616', { stroke: WINE, strokeWidth: 6 }) +
    path('M352 478C376 502 410 502 436 476M340 410C372 380 420 380 452 408', line) +
    path(
      smooth(
        points('372 330, 450 250, 580 260, 680 360, 720 520, 700 680, 620 760, 560 740, 540 620, 500 500, 440 400'),
      ),
      { fill: STRAW },
    ) +
    LOCKS.map(
      (lock, i) => path(stroke(lock), { fill: i % 2 ? PAPER : STRAW }) + words(lock, LEAR[i % LEAR.length]!, lost),
    ).join('') +
    path(circle(552, 700, 22), { fill: GOLD }) +
    robe()
  );
};

/** An actress, and her lines, which are leaving. */
export const lastSeason = () => {
  const folds = Array.from({ length: 9 }, (_, i) => `M${i * 120 - 20} 0h54V1667h-54Z`).join('');
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: RED }),
    path(folds, { fill: WINE, opacity: 0.35 }),
    named('woman queen actress', place(vivian(chance(4)), { x: -64 })),
  );
};
