/*
 * Draws a team that celebrates before a cheering stand. If somebody is named besides the players,
 * the team tosses that person into the air; otherwise the player in the middle lifts a cup from a
 * step. One value, which rises early in the scene, drives the crowd, the jumps, the arms, the cup
 * and the confetti together, so they break out at once.
 */
import { mix as blend } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, place, rect, times } from '../../kit';
import { postures } from '../../postures';
import type { Scene, Shown } from '../../stage';
import { clockOf, confetti, isUpright, shown } from '../kit';
import { inShirt, stand, teamOf } from './team';

/** Nobody goes home for a long time. */

const TONES: readonly (readonly [RegExp, string])[] = [
  [/\bred\b/, '#D8343E'],
  [/\bblue\b/, '#2E6AC8'],
  [/\bgreen\b/, '#2E9A5A'],
  [/\b(?:yellow|gold\w*)\b/, '#E8A82E'],
  [/\bblack\b/, '#2A2A34'],
];

/**
 * The second shape darkens the right side of the first and must follow its outline. The sparkles
 * shrink to nothing before each starts again.
 */
const cup = (clock: number) =>
  fill('M-62 -190H62Q60 -96 18 -76V-44H42V-16H-42V-44H-18V-76Q-60 -96 -62 -190Z', '#F2C23A') +
  fill('M10 -190H62Q60 -96 18 -76V-44H42V-16H14Z', '#D89A26') +
  line('M-60 -172Q-112 -170 -98 -132Q-88 -104 -40 -104M60 -172Q112 -170 98 -132Q88 -104 40 -104', '#F2C23A', 14) +
  disc(-26, -150, 10, '#FFF4C0', 28) +
  times(4, i => {
    const own = (clock * 0.9 + i / 4) % 1;
    return place(fill('M0 -20L5 -5L20 0L5 5L0 20L-5 5L-20 0L-5 -5Z', '#FFFFFF'), {
      x: -70 + i * 46,
      y: -200 + (i % 2) * 70,
      scale: Math.sin(own * Math.PI) * 1.3,
    });
  });

/** Up it goes, or up goes whoever has made them what they are. */
export function winning(scene: Scene): Shown {
  const { by, to, from, beat } = scene;
  // Put in lower case because the patterns for colours, tears and scarves match small letters
  // only.
  const told = (beat.told ?? '').toLowerCase();
  const clock = clockOf(scene);
  // True for an upright picture, which gets five players 132 apart instead of seven 150 apart.
  const wide = isUpright(scene);
  // The order of the list decides, not that of the words: "gold for the blue team" gives blue.
  // Without a colour it is red.
  const colour = TONES.find(([words]) => words.test(told))?.[1] ?? '#D8343E';
  const team = teamOf(by, wide ? 5 : 7, colour);
  const hero = to[0];
  const cries = /\bcr(?:y|ies|ying)\b|\btears\b/.test(told);
  const lift = from(0.16, 0.32);
  const gap = wide ? 132 : 150;
  // Three times, and each time higher.
  const toss = hero ? Math.abs(Math.sin(clock * 2.6)) * (0.5 + 0.5 * from(0.1, 0.6)) : 0;
  // Both team sizes are odd, so this is a whole number, and the one in the middle gets the cup.
  const mid = (team.length - 1) / 2;
  const row = team
    .map((one, i) => {
      const x = (i - mid) * gap;
      const isFirst = i === Math.round(mid);
      // The one with the cup does not jump. When somebody is tossed, the jump is left out of the
      // height below, and all stay on the ground.
      const jump = (isFirst && !hero ? 0 : 52) * Math.abs(Math.sin(clock * 5 + i * 1.3)) * lift;
      const scarf = /\bscar(?:f|ves)\b/.test(told);
      // The middle player stands at 30, the others at 50 or 74. Sorting by this value paints the
      // lower ones later, so they stand in front.
      const y = (isFirst ? 30 : 50 + (i % 2) * 24) - (hero ? 0 : jump);
      // The places of both hands come back with the drawing, and the scarf is stretched between
      // them. Face and nod follow the spread so that they replace those of the posture.
      const seen = one.act({
        x,
        y,
        scale: Math.min(1.05, 520 / one.tall),
        flip: i > mid,
        pose: {
          ...postures.up(clock + i * 0.2, hero ? 1 : isFirst ? lift : Math.max(0.2, lift)),
          face: cries ? 'moved' : i % 2 ? 'cheer' : 'laugh',
          nod: hero ? -16 : -4,
          wept: cries ? 2 : 0,
        },
      });
      return {
        y,
        drawing:
          seen.drawing +
          (scarf
            ? line(
                `M${seen.near[0]} ${seen.near[1]}Q${mix(seen.near[0], seen.far[0], 0.5)} ${Math.min(seen.near[1], seen.far[1]) - 6 + 8 * Math.sin(clock * 6 + i)} ${seen.far[0]} ${seen.far[1]}`,
                colour,
                26,
              ) +
              line(
                `M${seen.near[0]} ${seen.near[1]}Q${mix(seen.near[0], seen.far[0], 0.5)} ${Math.min(seen.near[1], seen.far[1]) - 6 + 8 * Math.sin(clock * 6 + i)} ${seen.far[0]} ${seen.far[1]}`,
                '#FFFFFF',
                26,
                { strokeDasharray: '26 34', strokeLinecap: 'butt' },
              )
            : '') +
          (isFirst && !hero
            ? place(cup(clock), { x, y: mix(y - 300, y - 560, lift), turn: 5 * Math.sin(clock * 3) })
            : ''),
      };
    })
    .sort((a, b) => a.y - b.y)
    .map(({ drawing }) => drawing)
    .join('');
  // The hero keeps their own colour, lies nearly flat and goes from -600 up to -930 at a full
  // toss. Being painted before the team, they are behind the raised hands.
  const flown = hero
    ? inShirt(hero, hero.look?.described?.colour ?? '#2A3040').draw({
        x: 0,
        y: -600 - 330 * toss,
        turn: 82 + 9 * Math.sin(clock * 2.6),
        isAloft: true,
        pose: {
          isAloft: true,
          arms: [
            [150, 166],
            [-30, -60],
          ],
          legs: [
            [30 + 12 * Math.sin(clock * 9), -10],
            [-10, -50],
          ],
          face: 'laugh',
          wind: 0.3,
          wave: clock,
        },
      })
    : '';
  // The step is drawn only without a hero; its upper edge at 30 is where the player with the cup
  // stands.
  return shown(
    { ...scene, others: [] },
    place(stand(clock, lift, colour), { y: -210 }) +
      (hero ? '' : rect(-gap * 0.8, 30, gap * 1.6, 90, blend(colour, '#FFFFFF', 0.75), 8)) +
      flown +
      row +
      confetti(clock, lift, { high: 1050, count: 70 }),
    { left: wide ? -350 : -560, right: wide ? 350 : 560, top: hero ? -1080 : -800, low: 120 },
  );
}
