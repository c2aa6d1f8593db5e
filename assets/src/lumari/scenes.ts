import { circle, spark } from '../lib/path';
import { hours } from '../lib/scene';
import { lamp, path, place, stop, svg } from '../lib/svg';
import { pobbin } from '../pobbin';
import { book, island } from '../props';
import { lumari } from './index';

/** Lumari holds Pobbin tight. */
export const hug = () =>
  svg(
    420,
    570,
    place(
      lumari({
        feeling: 'proud',
        tilt: -5,
        held: place(pobbin({ facing: -8, ears: 0 }), { x: -2, y: 246, scale: 2.25 }),
        signs: ['heart'],
      }),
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
    place(lumari({ feeling: 'grin', tilt: -3, held: place(book(), { x: 6, y: 317, scale: 0.97 }) }), {
      x: 440,
      y: 372,
      scale: 1.6,
    }),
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
