/*
 * Chooses a setting for a lone ballet dancer from the words told and builds the finished, lit
 * picture around them. Special cases return early, in the order music box, stage, piano; what is
 * left is a land, with a roof's edge or ice laid over it. One figure serves both the land and its
 * mirror image on the ice, and when the ice breaks the sunken figure takes its place.
 */
import { beam } from '../../../../../art/lib/svg';
import { cut, disc, fill, line, many, place, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { notes } from '../home/furnishings';
import { seenAs } from '../kit';
import { scenery } from '../lands';
import type { Land } from '../lands/kit';
import { groundIn } from '../lands/reading';
import { landIn } from '../lands/setting';
import { dancer, inTulle } from './dancer';
import { frozen } from './rink';
import { box, light, motes, stage } from './stages';

/** Somebody dances ballet, alone: on a stage, a roof, a piano or the ice, or in a box that plays. */

/** A grand piano from the side; its strings are below the lid on which she stands. */
const piano = (w: number) =>
  disc(0, w * 0.98, w * 1.1, '#06040E', w * 0.07, { opacity: 0.5 }) +
  [-0.8, 0.16, 0.8]
    .map(x => rect(x * w - 15, w * 0.3, 30, w * 0.64, '#1A1626', 8) + disc(x * w, w * 0.95, 17, '#C8963E'))
    .join('') +
  fill(`M${-w} 0Q${-w * 1.06} ${w * 0.36} ${-w * 0.8} ${w * 0.36}H${w * 0.98}V0Z`, '#2A2438') +
  fill(`M${-w} 0Q${-w * 1.03} ${w * 0.14} ${-w * 0.98} ${w * 0.2}H${w * 0.98}V0Z`, '#3A3450') +
  rect(-w * 1.02, -w * 0.05, w * 2.02, w * 0.07, '#4A4264', 10) +
  rect(w * 0.62, w * 0.13, w * 0.46, w * 0.09, '#14121C', 6) +
  rect(w * 0.66, w * 0.11, w * 0.42, w * 0.05, '#FFFDF4', 3) +
  times(9, i => rect(w * 0.69 + i * w * 0.044, w * 0.11, w * 0.02, w * 0.03, '#14121C'));

/** The ice was thinner than she thought. */
const sunk = (one: Player, clock: number, high: number, [x, y]: readonly [number, number]) =>
  disc(x, y + 6, high * 0.36, '#DCEEFA', high * 0.085) +
  disc(x, y + 10, high * 0.32, '#123A5E', high * 0.066) +
  cut(
    `M${x - high} ${y - high * 1.5}H${x + high}V${y + 14}Q${x} ${y + high * 0.09} ${x - high} ${y + 14}Z`,
    one.draw({
      x,
      y: y + (one.isPerson ? high * 0.56 : high * 0.2) + 7 * Math.sin(clock * 4),
      scale: one.isPerson ? high / one.tall : seenAs(one, high * 0.7, high),
      isAloft: true,
      pose: {
        arms: [
          [104, 92],
          [-104, -92],
        ],
        face: 'shocked',
        gaze: 0.3,
      },
    }),
  ) +
  times(7, i =>
    line(
      `M${x + (i - 3) * high * 0.12} ${y + high * 0.07}l${(i - 3) * high * 0.06} ${high * 0.05 * (1 + (i % 2))}`,
      '#4A7AA4',
      6,
    ),
  );

export function twirling(scene: Scene): Shown {
  const { time, seconds } = scene;
  const told = (scene.beat.told ?? '').toLowerCase();
  const clock = time * seconds;
  const one = inTulle(scene.by[0]!);
  if (/\bmusic ?box\b/.test(told)) return { ...whole(box(scene, one), time, 0.08), isLit: true };
  // The lookahead keeps "ice cream" from freezing the ground, while "ice" by itself counts.
  const isIcy = /\b(?:ice|icy|frozen)\b(?! cream)/.test(told);
  const ground = isIcy ? 'lake' : groundIn(told);
  const isRoof = /\broof\w*\b/.test(told);
  const isPiano = /\bpiano\b/.test(told);
  // The stage answers to its own words and is also the fallback when no ground is found. Piano and
  // roof are exempt, so "on the roof of the opera" goes on to the roof.
  if (!isPiano && !isRoof && (!ground || /\b(?:stage|theat\w+|opera)\b/.test(told)))
    return { ...whole(stage(scene, one, clock), time, 0.08), isLit: true };
  // This returns before roof and ice are looked at, so a text with both a piano and a roof shows
  // the piano.
  if (isPiano) {
    const canvas = canvasOf(scene);
    const { wide, high } = canvas;
    // The tighter bound wins, so the piano fits a tall frame as well as a wide one: 500 by 900
    // gives 430, 900 by 500 gives 450.
    const w = Math.min(wide * 0.86, high * 0.9);
    // The dancer's y follows from the piano's, lifted by w * 0.08 to the lid, so the two must
    // change together. The second run of notes is shifted by 1.1 to be out of step with the first.
    return {
      ...whole(
        rect(-1700, -1700, 3400, 3400, beam(['#0E0A1E', '#33184A', '#1A0E26'], 0, -high, 0, high)) +
          light(0, high * 0.42, canvas, 0.24) +
          motes(clock, canvas) +
          notes(clock, [-w * 0.5, high * 0.1], 5) +
          notes(clock + 1.1, [w * 0.6, 0], 4, '#FFB0D0') +
          place(piano(w), { y: high * 0.42 }) +
          dancer(one, clock, { x: 0, y: high * 0.42 - w * 0.08, high: high * 0.98 }),
        time,
        0.07,
      ),
      isLit: true,
    };
  }
  // Past the early returns, ground is set unless this is a roof, and a roof takes the city
  // whatever the ground.
  const own: Land = landIn(scene, isRoof ? 'city' : ground);
  const { high, wide, isTall } = own;
  const floor = high * 0.72;
  // Stays 0 unless the text has both ice and a breaking word.
  const falls = isIcy && /\b(?:breaks?|cracks?|breaking|cracking)\b/.test(told) ? scene.from(0.62, 0.7) : 0;
  // Both figures use the same swaying x and the same floor, so the swap at 0.3 happens on the
  // spot.
  const figure =
    falls > 0.3
      ? sunk(one, clock, high * (isTall ? 0.94 : 1.08), [wide * 0.1 * Math.sin(clock * 0.8), floor])
      : dancer(one, clock, {
          x: wide * 0.1 * Math.sin(clock * 0.8),
          y: floor,
          high: high * (isTall ? 0.94 : 1.08),
        });
  // Nine lines fan out, from 0.26 of wide per step at the edge to 0.5 below, which makes the roof
  // run towards the viewer.
  const ledge = isRoof
    ? rect(-1700, floor - 46, 3400, 1400, '#3A3450') +
      rect(-1700, floor - 60, 3400, 26, '#5A5270') +
      times(9, i => line(`M${(i - 4) * wide * 0.26} ${floor - 30}L${(i - 4) * wide * 0.5} ${high * 1.1}`, '#2A2440', 5))
    : '';
  // Flipping y and adding 2 * floor maps y to 2 * floor - y: a foot on the floor stays put, and a
  // head 300 above it appears 300 below. The reflection goes before the figure, which covers it
  // where they meet. A roof with ice gets the reflection but not the frozen lake.
  return {
    ...whole(
      scenery(own as ReturnType<typeof landIn>) +
        (isIcy && !isRoof ? frozen(own) : '') +
        ledge +
        (isIcy
          ? `<g transform="translate(0 ${2 * floor}) scale(1 -1)" opacity="0.24">${figure}</g>` +
            many(12, 5, ({ between }) =>
              line(
                `M${between(-1, 0.6) * wide} ${between(0.5, 1) * high}q${between(60, 200)} ${between(-30, 30)} ${between(160, 320)} 0`,
                '#FFFFFF',
                4,
                { opacity: 0.5 },
              ),
            )
          : '') +
        figure,
      time,
      0.06,
      shine(0, floor - high * 0.4, high * 0.7, '#FFF0D0', 0.2),
    ),
    isLit: true,
  };
}
