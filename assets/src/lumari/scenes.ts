import { light, mix, shade } from '../lib/colour';
import { box, circle, points, polygon, smooth, spark, stroke } from '../lib/path';
import type { Hour } from '../lib/scene';
import { hours } from '../lib/scene';
import { beam, group, lamp, path, place, stop, svg } from '../lib/svg';
import { pobbin } from '../pobbin';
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

/** The open book from which a story rises; its middle is at 0 0. */
function book(): string {
  const page = (side: 1 | -1) =>
    smooth(
      points('0 6 0, 40 -14, 110 -16, 176 -2 .2, 188 50 .2, 116 34, 44 36, 0 60 0').map(([x, y, r]) => [
        x * side,
        y,
        r,
      ]),
    );
  const cover = smooth(points('-200 4 .2, -196 62 .2, -110 52, 0 76 .2, 110 52, 196 62 .2, 200 4 .2, 0 20'));
  const lines = [-1, 1]
    .flatMap(side =>
      [8, 18, 28].map(y =>
        stroke([
          [side * 30, y, 1],
          [side * 90, y - 10, 2.4],
          [side * 160, y - 2, 1],
        ]),
      ),
    )
    .join('');
  return group(
    {},
    path(circle(0, -30, 230, 190), {
      fill: lamp([stop(0, '#FFE9C0', 0.85), stop(0.35, '#FFB0D0', 0.35), stop(1, '#B46BF5', 0)], 0, 0, 230),
    }),
    path(cover, { fill: beam(['#7A3FD8', '#3A1F92'], -180, 0, 180, 70), stroke: '#FFC98A', strokeWidth: 3 }),
    ...([-1, 1] as const).map(side =>
      path(page(side), {
        fill: beam(['#FFFFFF', '#FFF1DC', '#E3CDF2'], 0, 0, side * 190, 20),
        stroke: '#B89ACB',
        strokeWidth: 1,
      }),
    ),
    path(lines, { fill: '#A585C8', opacity: 0.55 }),
  );
}

/** A small island with a castle: what a story looks like when it leaves its page. */
const island = (hour: Hour) => {
  const stone = mix(hour.haze, '#FFFFFF', 0.35);
  const tower = (x: number, w: number, h: number) =>
    path(box(x - w / 2, -h, w, h), {
      fill: beam([light(stone, 0.4), stone, shade(stone, 0.4)], x - w / 2, 0, x + w / 2, 0),
    }) +
    path(
      polygon([
        [x - w * 0.72, -h],
        [x, -h - w * 1.5],
        [x + w * 0.72, -h],
      ]),
      { fill: beam([light('#B23FA8', 0.3), '#7A2BC0'], x - w, 0, x + w, 0) },
    ) +
    path(box(x - 2, -h + 9, 4.4, 8, 2.2), { fill: '#FFE3A0', halo: '#FFC070', haloSize: 2 });
  return group(
    {},
    path(smooth(points('-62 0 .3, -40 16, -18 38, 2 56 .2, 22 34, 44 14, 62 0 .3')), {
      fill: beam(['#8A6BD8', '#3A2488'], -40, 0, 40, 50),
    }),
    path(circle(0, 0, 63, 10), { fill: beam(['#9FE0B0', '#4F9F8C'], -60, 0, 60, 4) }),
    tower(-26, 16, 34),
    tower(26, 16, 30),
    tower(0, 22, 54),
  );
};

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
