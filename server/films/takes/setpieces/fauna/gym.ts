/*
 * Draws one frame of a weightlifter: a few vain tugs, a lift in two stages and then the triumph.
 * One value says how far the bar is up, and from it follow its height, its bend, the trembling and
 * the strained face. The hands are put at the bar's height, so the lifter's arms follow the bar
 * and not the other way round. A second value starts once the bar is at the top and brings on
 * stars and confetti.
 */
import { disc, line, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { clockOf, confetti, isUpright, seenAs, shown } from '../kit';

/** Far too heavy, and up it goes; the bar bends, and the crowd of one goes wild. */
export function weightlifting(scene: Scene): Shown {
  const { by, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  const high = 600;
  const tries = time < 0.34 ? Math.max(0, Math.sin(clock * 5)) * 0.1 : 0;
  // The tugs reach at most 0.1 and end at 0.34. The first half is lifted by 0.5, the bar rests
  // there until 0.58, and the second half is done by 0.7. Halfway, y is -350, between -70 and
  // -630.
  const up = Math.max(tries, from(0.34, 0.5) * 0.5 + from(0.58, 0.7) * 0.5);
  const shake = (up > 0.05 && time < 0.74 ? 7 : 2) * Math.sin(clock * 40);
  const y = mix(-70, -high * 1.05, up);
  const won = from(0.7, 0.78);
  // The bend is full at half height. The ends then hang 34 below y, but the curve's middle only
  // about 5, so the bar still lies in the hands. The plates add the same bend and shake, or they
  // would come off the bar.
  const bend = 34 * Math.min(1, up * 2);
  const wide = isTall ? 290 : 360;
  const plate = (x: number, r: number, tone: string) =>
    rect(x - 26, y + bend - r + shake, 52, r * 2, tone, 16) +
    rect(x - 10, y + bend - r + 14 + shake, 12, r * 2 - 28, '#FFFFFF', 6, { opacity: 0.3 });
  const bar = line(
    `M${-wide - 60} ${y + bend + shake}Q0 ${y - bend * 0.7 + shake} ${wide + 60} ${y + bend + shake}`,
    '#C8D0DC',
    21,
  );
  const plates = [-1, 1]
    .map(
      side =>
        plate(side * (wide - 34), 116, '#3A86D8') +
        plate(side * (wide + 22), 96, '#E8443A') +
        plate(side * (wide + 70), 70, '#F2C23A'),
    )
    .join('');
  const paws: [Point, Point] = [
    [-104, y + shake],
    [104, y + shake],
  ];
  // The order matters: victory comes first, then any real lift, and pride is left for the very
  // start, before the first effort.
  const face =
    won > 0.4 ? (Math.sin(clock * 4) > 0 ? 'laugh' : 'cheer') : up > 0.1 ? 'squeeze' : time < 0.1 ? 'proud' : 'squeeze';
  // A person is drawn standing; an animal is tried sitting first, and drawn in the plain way if
  // that gives nothing. The plain drawing takes the two grips in the opposite order to the sitting
  // one.
  const body =
    (one.isPerson
      ? undefined
      : sat(one, { x: 0, y: 30, high, clock, face, nod: won > 0.4 ? 0 : 3 * Math.sin(clock * 30), paws })) ??
    one.draw({
      x: 0,
      y: 30,
      scale: one.isPerson ? high / one.tall : seenAs(one, 420),
      hands: [paws[1], paws[0]],
      pose: { face },
    });
  const band = one.isPerson
    ? ''
    : rect(-92, -high * 0.72, 186, 26, '#E8443A', 10) + rect(-92, -high * 0.72 + 9, 186, 7, '#FFFFFF');
  const mirror =
    rect(-1500, -1100, 3000, 1100, '#3E4A66') +
    times(
      9,
      i =>
        rect(-1180 + i * 270, -980, 250, 800, '#566688', 8) +
        line(`M${-1120 + i * 270} -240L${-980 + i * 270} -900`, '#7A8AAE', 19, { opacity: 0.5 }),
    );
  const rack = [-1, 1]
    .map(side =>
      times(4, i =>
        disc(
          side * (isTall ? 330 : 540) + (i % 2) * 40 * side,
          -60 - i * 4,
          40 - i * 3,
          ['#E8443A', '#F2C23A', '#3A86D8', '#4AA85A'][i]!,
        ),
      ),
    )
    .join('');
  const sweat =
    up > 0.1 && won < 0.5
      ? times(8, i => {
          const own = (clock * 1.7 + i / 8) % 1;
          const side = i % 2 ? 1 : -1;
          return disc(
            side * (90 + 170 * own),
            -high * 0.66 - 110 * Math.sin(own * 3) + 100 * own,
            12 * (1 - own * 0.4),
            '#BFE6FA',
            17,
          );
        })
      : '';
  const stars =
    won > 0.3
      ? times(8, i => place(line('M0 -260V-330', '#FFE27A', 15), { y: -high * 0.56, turn: i * 45 + clock * 22 }))
      : '';
  // Bar and plates come after the body and the belt, so that the weight lies in front of the
  // lifter.
  return shown(
    scene,
    mirror +
      rect(-2000, -6, 4000, 700, '#4A3E3A') +
      rect(-420, -6, 840, 70, '#7A5A44', 8) +
      shine(0, -380, 620, '#FFF0D0', 0.5) +
      rack +
      stars +
      body +
      band +
      bar +
      plates +
      sweat +
      confetti(clock, won, { wide: 420, high: 900 }),
    isTall ? { left: -390, right: 390, top: -930, low: 90 } : { left: -640, right: 640, top: -880, low: 90 },
    { hasGround: true },
  );
}
