import { box, circle, type Point, points, smooth } from '../../lib/path';
import { lamp, path, place, svg } from '../../lib/svg';

const [MAT, FUR, DARK, CREAM, GOLD, RED] = ['#0F5E5A', '#C9782E', '#8A4A1A', '#F6E3BE', '#FFC83A', '#D8402E'];

/** A piece of paper that lies on what is below it. */
const sheet = (d: string, colour: string, lift = 9) =>
  place(path(d, { fill: '#04211F', blur: lift * 0.8, opacity: 0.55 }), { x: lift * 0.8, y: lift * 1.3 }) +
  path(d, { fill: colour });

/** A row of stitches along a line, in gold. */
function stitches(way: Point[], long = 26): string {
  let marks = '';
  for (let i = 0; i < way.length - 1; i++) {
    const [[x1, y1], [x2, y2]] = [way[i]!, way[i + 1]!];
    const far = Math.hypot(x2 - x1, y2 - y1);
    const [ux, uy] = [(x2 - x1) / far, (y2 - y1) / far];
    for (let at = 10; at < far; at += 30) {
      const [x, y] = [x1 + ux * at, y1 + uy * at];
      marks += `M${x - uy * long - ux * 5} ${y + ux * long - uy * 5}L${x + uy * long + ux * 5} ${y - ux * long + uy * 5}`;
    }
  }
  const line = way.map(([x, y], i) => `${i ? 'L' : 'M'}${x} ${y}`).join('');
  return (
    path(line, { fill: 'none', stroke: '#5A2A0E', strokeWidth: 9, strokeLinejoin: 'round', strokeLinecap: 'round' }) +
    path(marks, { fill: 'none', stroke: '#7A4210', strokeWidth: 13, strokeLinecap: 'round' }) +
    path(marks, { fill: 'none', stroke: GOLD, strokeWidth: 9, strokeLinecap: 'round' })
  );
}

function cog(x: number, y: number, r: number, colour: string): string {
  const teeth = Array.from({ length: 10 }, (_, i) =>
    place(path(box(-r * 0.17, -r * 1.24, r * 0.34, r * 0.5, 4), { fill: colour }), { x, y, turn: i * 36 }),
  );
  return teeth.join('') + path(circle(x, y, r), { fill: colour }) + path(circle(x, y, r * 0.42), { fill: '#3A1A0A' });
}

const mat = () => {
  let thin = '';
  for (let i = -4; i < 44; i++) thin += `M${i * 50} -200V2000M-400 ${i * 50}H1600`;
  let strong = '';
  for (let i = -1; i < 12; i++) strong += `M${i * 250} -200V2000M-400 ${i * 250}H1600`;
  return place(
    path(thin, { fill: 'none', stroke: '#2A8078', strokeWidth: 2.5 }) +
      path(strong, { fill: 'none', stroke: '#5AB0A0', strokeWidth: 5 }),
    { turn: -7 },
  );
};

const screwdriver =
  sheet(box(-24, 0, 48, 190, 20), RED) +
  sheet('M-9 -200H9V4H-9ZM-9 -200L-14 -236H14L9 -200Z', '#C8D2D4', 5) +
  path('M-10 20V170M10 20V170', { stroke: '#8A1E14', strokeWidth: 7, strokeLinecap: 'round' });
const spool =
  sheet(box(-66, -70, 132, 28, 8), CREAM) +
  sheet(box(-50, -44, 100, 92, 4), GOLD, 4) +
  sheet(box(-66, 44, 132, 28, 8), CREAM, 5) +
  path('M-50 -24L50 -12M-50 -2L50 10M-50 20L50 32', { stroke: '#C8862A', strokeWidth: 5 });

const HEAD = smooth(
  points('500 230, 640 246, 740 330, 762 460, 720 570, 620 636, 500 652, 380 636, 280 570, 238 460, 260 330, 360 246'),
);
const BODY = smooth(
  points(
    '500 600, 640 620, 736 730, 770 900, 730 1080, 620 1180, 500 1200, 380 1180, 270 1080, 230 900, 264 730, 360 620',
  ),
);

/** What a repair shop has on its table: a bear, who is nearly himself again. */
export const plumThird = () =>
  svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: MAT }),
    mat(),
    path('M0 0H1000V1667H0Z', {
      fill: lamp(['rgba(255,236,170,0.42)', 'rgba(255,220,140,0.08)', 'rgba(2,20,20,0.7)'], 500, 480, 1050),
    }),
    place(screwdriver, { x: 892, y: 430, turn: 14, scale: 0.92 }),
    place(spool, { x: 126, y: 356, turn: -14, scale: 1.1 }),
    sheet(smooth(points('300 760, 180 740, 90 820, 80 930, 150 990, 260 950, 330 880')), FUR),
    sheet(smooth(points('700 760, 800 700, 890 640, 950 690, 930 800, 840 890, 740 920')), '#D8C23A'),
    path('M800 700L846 872M860 660L900 820M748 760L770 906', { stroke: '#A8861A', strokeWidth: 9 }),
    sheet(smooth(points('340 1120, 250 1200, 240 1340, 320 1410, 420 1380, 460 1240, 440 1140')), FUR),
    sheet(smooth(points('660 1120, 750 1200, 760 1340, 680 1410, 580 1380, 540 1240, 560 1140')), FUR),
    sheet(BODY, FUR, 12),
    // His chest is open, and something in it goes round.
    sheet(smooth(points('500 730, 600 760, 640 860, 600 980, 500 1020, 400 980, 360 860, 400 760')), '#3A1A0A', 3),
    cog(462, 838, 56, GOLD) + cog(560, 894, 44, '#E8903A') + cog(470, 944, 32, CREAM),
    sheet(circle(300, 286, 88), FUR) + path(circle(304, 292, 50), { fill: CREAM }),
    // One ear was a saucer.
    sheet(circle(706, 286, 92), '#F4F8FA') +
      path(circle(706, 286, 66), { fill: 'none', stroke: '#2E6AC0', strokeWidth: 9 }) +
      path(circle(706, 286, 36), { fill: '#D8E6F2' }),
    sheet(HEAD, FUR, 13),
    sheet(smooth(points('240 470, 262 340, 356 254, 430 300, 420 420, 330 500')), DARK, 3),
    stitches([
      [436, 248],
      [414, 330],
      [432, 410],
      [340, 496],
      [252, 512],
    ]),
    sheet(smooth(points('500 470, 590 486, 620 550, 580 612, 500 626, 420 612, 380 550, 410 486')), CREAM, 5),
    sheet('M456 500C470 484 530 484 544 500C544 526 516 542 500 542C484 542 456 526 456 500Z', '#2A1208', 3),
    path('M500 540V566M500 566C484 594 448 592 436 572M500 566C516 594 552 592 564 572', {
      fill: 'none',
      stroke: '#2A1208',
      strokeWidth: 9,
      strokeLinecap: 'round',
    }),
    // A button, and a watch that still goes.
    sheet(circle(384, 420, 42), '#2A1208', 4) +
      [
        [-12, -12],
        [12, -12],
        [-12, 12],
        [12, 12],
      ]
        .map(([x, y]) => path(circle(384 + x!, 420 + y!, 6), { fill: CREAM }))
        .join(''),
    sheet(circle(616, 420, 54), GOLD, 4) +
      path(circle(616, 420, 42), { fill: '#FFFDF4' }) +
      path('M616 420V390M616 420L638 432', { stroke: '#2A1208', strokeWidth: 8, strokeLinecap: 'round' }),
    // The thread goes on from the last stitch to the needle.
    path('M252 512C120 560 60 640 160 690C250 730 330 660 214 620C120 580 60 480 116 420', {
      fill: 'none',
      stroke: GOLD,
      strokeWidth: 7,
      strokeLinecap: 'round',
    }),
  );
