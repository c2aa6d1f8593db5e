/*
 * Draws two outdoor acts: carding shows a card raised at somebody who takes it badly, and breaking
 * shows a dancer who tips over onto their head, spins, and stops with folded arms. Both cut the
 * scene's time into windows with within and from, and choose poses by how far a window has come,
 * so moving one window shifts what hangs on it. clock drives the small repeated movement. Both
 * take by[0] without a check, so by must hold somebody.
 */
import { within } from '../../../easing';
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import { postures } from '../../postures';
import type { Scene, Shown } from '../../stage';
import { answering, clockOf, extra, isUpright, onlookers, passerby, seenAs, shown } from '../kit';

/** Whoever is sent off, and whoever dances on their head. */

const CARDS: readonly (readonly [RegExp, string])[] = [
  [/\byellow\b/, '#FFD34A'],
  [/\bgreen\b/, '#4EBF62'],
  [/\bblue\b/, '#3E8EE8'],
];

/**
 * The card comes out between 0.12 and 0.24, goes up from 0.3 to 0.42, and the sorrow follows from
 * 0.62.
 */
export function carding(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const referee = by[0]!;
  // With nobody in to, an extra takes the blow, so the rest can count on guilty being set.
  const guilty = to[0] ?? extra('a footballer in a blue jersey');
  // The first colour in the table that the text names wins; a text with none of the three gives
  // red.
  const tone = CARDS.find(([words]) => words.test(told))?.[1] ?? '#E8303A';
  const left = isUpright(scene) ? -150 : -230;
  const right = isUpright(scene) ? 170 : 230;
  const reach = within(time, 0.12, 0.24);
  const up = within(time, 0.3, 0.42);
  const sad = from(0.62, 0.74);
  // Both coordinates follow up, so the hand travels in a straight line: for a referee 600 tall,
  // from y -300 to -660.
  const hand: Point = [mix(left + 40, left + 116, up), mix(-referee.tall * 0.5, -referee.tall * 1.1, up)];
  const size = guilty.isPerson ? 1 : seenAs(guilty, 260, 420);
  // The card's own zero is the middle of its lower edge, put 10 below the hand point so that hand
  // and card overlap. It shows once reach passes 0.4, while the arm is still low.
  const card =
    reach > 0.4
      ? place(rect(-44, -122, 88, 122, tone, 9) + rect(-34, -112, 26, 102, '#FFFFFF', 6, { opacity: 0.25 }), {
          x: hand[0],
          y: hand[1] + 10,
          turn: 7 * Math.sin(clock * 2),
        })
      : '';
  const rays =
    up > 0.6
      ? times(9, i => {
          // Nine rays, 40 degrees apart, turning slowly. Their centre is 50 above the hand, about
          // the middle of the card, and they begin 110 out, clear of its corners.
          const a = (i / 9) * Math.PI * 2 + clock * 0.4;
          return line(
            `M${hand[0] + 110 * Math.cos(a)} ${hand[1] - 50 + 110 * Math.sin(a)}L${hand[0] + 160 * Math.cos(a)} ${hand[1] - 50 + 160 * Math.sin(a)}`,
            '#FFFFFF',
            9,
            { opacity: 0.8 },
          );
        })
      : '';
  // Ends at 0.3, the moment up begins, so the whistle is gone before the card rises.
  const whistles = time < 0.3;
  // Has to come before the whistle, which is placed by seen.head. The first hand is given a point;
  // the other is left to its arm angles.
  const seen = referee.act({
    x: left,
    y: 30,
    hands: [hand, undefined],
    pose: {
      face: whistles ? 'squeeze' : 'stern',
      gaze: 0.9,
      lean: whistles ? 6 : -3,
      arms: [
        [0, 0],
        [-30, -60],
      ],
    },
  });
  const whistle = whistles
    ? place(fill('M-20 -9H24V7H6Q4 22 -9 22T-22 6Z', '#2A2C38'), { x: seen.head[0] + 40, y: seen.head[1] + 44 }) +
      times(3, i => line(`M${seen.head[0] + 78 + i * 24} ${seen.head[1] + 14}q14 24 0 50`, '#FFFFFF', 6))
    : '';
  // The card comes after the referee and the rays, so neither hides it. The guilty one's pose goes
  // by up first and sad second: protest, then a start, then sobbing, with wept growing to 2.
  return shown(
    { ...scene, others: [] },
    onlookers(scene, {
      xs: isUpright(scene) ? [-300, 10, 310] : [-520, -60, 60, 480],
      y: -90,
      scale: 0.72,
      to: right,
      how: 'startle',
      part: up,
    }) +
      seen.drawing +
      whistle +
      rays +
      card +
      guilty.draw({
        x: right,
        y: 40,
        scale: size,
        flip: true,
        turn: guilty.isPerson ? 0 : -4 * sad,
        as: guilty.isPerson ? undefined : { gait: up > 0.4 ? 'sit' : 'walk' },
        pose:
          up < 0.4
            ? { ...postures.explain(clock), gaze: 0.9, face: 'shout' }
            : sad > 0.4
              ? {
                  face: 'sobbing',
                  nod: 18,
                  wept: sad * 2,
                  arms: [
                    [16, 8],
                    [-16, -8],
                  ],
                }
              : { ...answering('startle', clock, 1), gaze: 0.9 },
      }),
    { left: isUpright(scene) ? -370 : -520, right: isUpright(scene) ? 370 : 520, top: -830, low: 90 },
  );
}

/** Round and round on their head, and then they stand there with folded arms. */
export function breaking(scene: Scene): Shown {
  const { by, from, time } = scene;
  const clock = clockOf(scene);
  const one = by[0]!;
  // starts tips the dancer over and ends brings them out of the spin; between the two, from 0.24
  // to 0.76, the head spin is drawn.
  const starts = within(time, 0.14, 0.24);
  const ends = within(time, 0.76, 0.84);
  const size = one.isPerson ? 1.06 : seenAs(one, 280, 420);
  const tall = one.tall * size;
  // A flat drawing can't turn, so its width follows the cosine: wide runs between 0.34 and 1,
  // which keeps it from shrinking to a bare line, and a negative spin shows the back.
  const spin = Math.cos(clock * 11);
  const wide = 0.34 + 0.66 * Math.abs(spin);
  const split = 40 + 22 * Math.sin(clock * 3);
  const step = Math.sin(clock * 7);
  // The upright drawing serves both ends. Going in, the turn is 180 times starts squared, slow at
  // first: 45 degrees at one half. Coming out, 1 - ends takes sway and bounce down to nothing. In
  // the spin a turn of 180 alone would put the body below the ground, so it is lifted by 0.97 of
  // its height to rest on the head.
  const body =
    starts < 1 || ends > 0
      ? one.draw({
          x: 20 * step * (1 - ends),
          y: 40 - 26 * Math.abs(step) * (1 - ends),
          scale: size,
          turn: starts < 1 ? 180 * starts * starts : 0,
          isAloft: starts > 0 && starts < 1,
          pose:
            ends > 0.4
              ? { ...postures.folded(), face: 'smirk', lean: -7, gaze: 0.4 }
              : {
                  arms: [
                    [80 + 40 * step, 120],
                    [-80 + 40 * step, -120],
                  ],
                  legs: [
                    [30 + 20 * step, -20],
                    [-30 + 20 * step, -50],
                  ],
                  face: 'glad',
                  lean: 8 * step,
                },
        })
      : place(
          `<g transform="scale(${wide.toFixed(3)} 1)">${one.draw({
            y: -tall * 0.97,
            scale: size,
            turn: 180,
            isAloft: true,
            pose: {
              isBehind: spin < 0,
              arms: [
                [118, 168],
                [-118, -168],
              ],
              legs: [
                [split, split - 30],
                [-split, -split + 30],
              ],
              face: 'squeeze',
            },
          })}</g>`,
          { y: 40 },
        ) +
        times(4, i =>
          line(`M${-150 - i * 20} ${-90 - i * 110}q${150 + i * 20} 46 ${300 + i * 40} 0`, '#FFFFFF', 7, {
            opacity: 0.5 * Math.abs(Math.sin(clock * 9 + i)),
          }),
        );
  // Whoever is nearer than 300 to the middle is raised by 60 and so looks further back. The shift
  // of 0.17 for each person keeps the claps from falling together.
  const ring = (isUpright(scene) ? [-320, -190, 190, 320] : [-540, -400, -260, 260, 400, 540]).map((x, i) =>
    passerby(i).draw({
      x,
      y: -20 - (Math.abs(x) < 300 ? 60 : 0),
      scale: 0.9,
      flip: x > 0,
      pose: ends > 0.3 ? answering('cheer', clock + i, ends) : { ...postures.clap(clock + i * 0.17), gaze: 0.8 },
    }),
  );
  // The ring is joined before the dancer, so nobody in it covers the spin. The yellow cones swell
  // with the same step that moves the dancer's feet.
  return shown(
    { ...scene, others: [] },
    disc(0, 46, 250, '#D8A468', 36) +
      disc(0, 43, 238, '#E8BC84', 32) +
      ring.join('') +
      body +
      (from(0.1, 0.2) > 0
        ? place(
            rect(-92, -110, 184, 110, '#2A2C38', 14) +
              disc(-44, -52, 34, '#5A6078') +
              disc(44, -52, 34, '#5A6078') +
              disc(-44, -52, 14 + 4 * Math.abs(step), '#F7C23E') +
              disc(44, -52, 14 + 4 * Math.abs(step), '#F7C23E') +
              line('M-60 -112Q0 -160 60 -112', '#2A2C38', 10),
            { x: isUpright(scene) ? -250 : -330, y: 100 },
          )
        : ''),
    { left: isUpright(scene) ? -370 : -560, right: isUpright(scene) ? 370 : 560, top: -680, low: 110 },
  );
}
