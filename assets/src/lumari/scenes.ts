import { circle, spark } from '../lib/path';
import { hours } from '../lib/scene';
import { lamp, path, place, stop, svg } from '../lib/svg';
import { pobbin } from '../pobbin';
import { book, island } from '../props';
import { arm } from './arms';
import { lumari } from './index';

const skin = '#FBDACB';

/** Lumari holds Pobbin tight. */
export const hug = () =>
  svg(
    420,
    570,
    place(
      lumari({
        smile: 0.9,
        open: 0,
        laughing: true,
        blush: 0.7,
        tilt: -5,
        brow: 0.35,
        strand: 'curl',
        signs: ['heart'],
      }) +
        place(pobbin({ facing: -8, ears: 0 }), { x: -2, y: 246, scale: 2.25 }) +
        arm({ hand: 'flat', x: -84, y: 330, turn: 78, left: true, elbow: [-166, 392] }, skin) +
        arm({ hand: 'flat', x: 80, y: 336, turn: -78, elbow: [162, 398] }, skin),
      { x: 224, y: 212, scale: 1 },
    ),
  );

/** The hero of the download pages: Lumari reads, and the story rises from her book. */
export const hero = () =>
  svg(
    900,
    1000,
    path(circle(450, 520, 440), {
      fill: lamp([stop(0, '#8B45EE', 0.7), stop(0.6, '#5A1FB0', 0.25), stop(1, '#5A1FB0', 0)], 450, 520, 440),
    }),
    place(lumari({ smile: 0.95, mouth: 0.5, teeth: 1, brow: 0.5, blush: 0.5, tilt: -3, strand: 'up' }), {
      x: 440,
      y: 372,
      scale: 1.6,
    }),
    place(book(), { x: 450, y: 880, scale: 1.55 }),
    place(
      arm({ hand: 'relaxed', x: -176, y: 330, turn: 40, left: true, elbow: [-210, 460] }, skin) +
        arm({ hand: 'relaxed', x: 176, y: 330, turn: -40, elbow: [210, 460] }, skin),
      { x: 450, y: 372, scale: 1.6 },
    ),
    place(island(hours.dusk), { x: 742, y: 560, scale: 1.35 }),
    place(pobbin({ facing: 24, hop: 0 }), { x: 156, y: 640, scale: 1.5 }),
    ...[
      [450, 700, 26],
      [330, 742, 14],
      [590, 716, 17],
      [690, 690, 12],
      [250, 560, 12],
      [800, 420, 18],
      [96, 470, 15],
      [510, 770, 12],
    ].map(([x, y, size]) => path(spark(x!, y!, size!, 0.2, 0.72), { fill: '#FFFFFF', halo: '#FFC3DC', haloSize: 7 })),
  );
