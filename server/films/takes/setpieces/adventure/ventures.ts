/*
 * Draws two journeys as SVG text: a ship under way over water, sand or cloud, and a lander that
 * comes down, opens and lets somebody out. Words in the told text pick the ground, the colours and
 * extras such as fog or a bell, while the clock values of the frame move things along. Both scenes
 * keep nothing between calls and work out positions afresh from those values. The parts are joined
 * from back to front, so their order in the sum decides what hides what, and framedAs gets the
 * result with a point to look at and a glow.
 */
import { mix as blend } from '../../../../../art/lib/colour';
import { beam, stop } from '../../../../../art/lib/svg';
import { stepOf } from '../../deeds/animals/bodies';
import { disc, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { skyFor } from '../sky/heaven';
import { world } from '../sky/space';
import { flare, framedAs, frameOf, haze, standing } from './frame';
import { galleon } from './ship';
import { glitter, levelAt, rowAt, sea, spray } from './water';

/** Ships under way: with the wind in their sails, and down to a world on which nobody has been. */

export function fairwind(scene: Scene): Shown {
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const { from } = scene;
  const { sky, hour } = skyFor(scene);
  const isSand = /\b(?:sand|desert|dunes?)\b/i.test(told);
  const isCloud = /\b(?:clouds|sky|flying)\b/i.test(told);
  const isNight = hour === 'night';
  // She goes into it, and is gone: one only hears her bell.
  const fog = /\b(?:fog\w*|mists?|misty)\b/i.test(told) ? from(0.1, 0.94) : 0;
  const rings = /\bbells?\b/i.test(told);
  // The bell turns up to 24 degrees to either side, and a full swing takes about 1.26 of now,
  // which is 2π / 5.
  const swing = 24 * Math.sin(now * 5);
  const horizon = high * (isTall ? 0.08 : 0.04);
  const size = Math.min((wide * (isTall ? 1.7 : 1.2)) / 1000, (high * 1.5) / 900);
  // The first match wins: sand before cloud, cloud before night. A desert at night therefore keeps
  // its sand colours, though the stars and the pale disc below still follow isNight.
  const [far, near] = isSand
    ? ['#F0C47A', '#B8743E']
    : isCloud
      ? [blend(sky[2], '#FFFFFF', 0.5), '#FFFFFF']
      : isNight
        ? ['#2A4A8A', '#0C1C40']
        : [blend(sky[2], '#3A8AC0', 0.55), '#14527E'];
  // Both heights are above 20, the limit past which sea draws foam on each row instead of on the
  // odd rows alone. Going to 20 or below changes the look of the crests, not just their height.
  const waves = isSand ? 40 : 22;
  const swell = { horizon, high: waves, far, near, foam: isSand ? '#FFE4B0' : '#F4FCFF' };
  // The row on which the ship rides. The sea is drawn in two parts around it: rows 0 to 3 before
  // the ship, rows 4 to 6 after it, so the nearer waves cover the bottom of the hull.
  const row = 3;
  const x = mix(-wide * 0.16, wide * 0.08, time);
  const roll = 4 * Math.sin(now * 1.3);
  // The ship rises and falls with the very wave drawn under it, because levelAt gets the same row,
  // now and wave height as the sea does. Change one of them here alone and she floats free of her
  // crest. The factor 0.8 makes her follow a little less than the water, and the fixed 110 or 80
  // sets her lower than the row line.
  const y =
    rowAt(frame, horizon, row) + levelAt(row, x, now, waves) * 0.8 + (isTall ? 110 : 80) + 12 * Math.sin(now * 1.3 + 1);
  // The disc, its shine, the stripes on the water and the glow at the end all take their place
  // from this point, so moving it moves them together.
  const sun = [wide * 0.4, horizon - high * (isTall ? 0.42 : 0.34)] as const;
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([...sky], 0, -high, 0, horizon)) +
    (isNight ? starlight(110, horizon, { time, top: -high, wide }) : '') +
    shine(sun[0], sun[1], 560, sky[2], 0.9) +
    disc(sun[0], sun[1], 100, isNight ? '#F4F6FF' : '#FFF8DC') +
    many(9, 5, ({ between }, i) =>
      haze(
        between(-1.1, 1.1) * wide + now * (8 + i),
        between(-0.9, -0.2) * high,
        between(220, 420),
        between(26, 50),
        '#FFFFFF',
        0.5,
      ),
    ) +
    (isSand
      ? fill(
          `M${-wide * 1.3} ${horizon + 30}V${horizon - 70}L${-wide * 0.8} ${horizon - 190}H${-wide * 0.5}L${-wide * 0.4} ${horizon - 50}L${wide * 0.2} ${horizon - 30}L${wide * 0.34} ${horizon - 150}H${wide * 0.6}L${wide * 0.7} ${horizon - 40}H${wide * 1.3}V${horizon + 30}Z`,
          '#C8703E',
        )
      : '') +
    sea(frame, swell, 0, row + 1) +
    (isSand || isCloud ? '' : glitter(sun[0], horizon + 10, high * 0.7, now, '#FFF8DC', 110, 0.8)) +
    `<g opacity="${mix(1, 0.5, fog).toFixed(2)}">${place(galleon({ now, isPirate: /pirate|black/i.test(told), lamps: fog ? '#FFD27A' : undefined }), { x: x + fog * wide * 0.3, y: y - fog * high * 0.05, scale: size * mix(1, 0.8, fog), turn: roll })}</g>` +
    sea(frame, swell, row + 1) +
    (isSand
      ? times(7, i => haze(x + (470 - i * 130) * size, y + 30, 190 * size, 60 * size, '#FFE0A8', 0.7))
      : spray(x + 470 * size, y, 300, (now * 0.7) % 1) + spray(x + 300 * size, y + 40, 220, (now * 0.7 + 0.5) % 1, 8)) +
    many(5, 3, ({ between }, i) =>
      place(fill('M-30 -6Q-14 -20 0 0Q14 -20 30 -6Q14 -10 0 6Q-14 -10 -30 -6Z', isNight ? '#C8D4F4' : '#FFFFFF'), {
        x: between(-0.8, 0.9) * wide + now * 40,
        y: between(-0.8, -0.3) * high + 12 * Math.sin(now * 3 + i),
        scale: 0.9 + (i % 3) * 0.3,
      }),
    );
  // A fog of 0 counts as false here, so without a fog word, or before the fog begins, no banks are
  // drawn. They come after the ship and drift left as the fog grows, while the ship fades to half
  // and shrinks to 0.8.
  const veil = fog
    ? many(26, 6, ({ between }, i) =>
        haze(
          wide * between(-0.5, 1.5) - fog * wide * 0.5 + 20 * Math.sin(now + i),
          horizon + between(-0.7, 0.6) * high,
          between(260, 520),
          between(90, 190),
          '#E4ECEC',
          0.26 + 0.2 * fog,
        ),
      )
    : '';
  // The beam stays still; the bell hangs in a place of its own whose origin is the point on the
  // beam, so the turn swings it from there and not about its middle.
  const bell = rings
    ? rect(-wide * 1.3, -high * 0.86, wide * 2.6, 30, '#5A3424', 8) +
      place(
        line('M0 0V40', '#3A2A24', 10) +
          place(
            fill('M-26 0Q-30 -6 0 -8Q30 -6 26 0Q34 90 70 128H-70Q-34 90 -26 0Z', '#E0AE4A') +
              fill('M4 -8Q30 -6 26 0Q34 90 70 128H20Q16 60 4 -8Z', '#B07E2A') +
              disc(0, 138, 17, '#7A5420'),
            { y: 40 },
          ),
        { x: -wide * 0.5, y: -high * 0.82, turn: swing },
      ) +
      times(6, i => {
        // Six strokes of sound share one loop, each a sixth of it behind the next: at now 0 they
        // stand at 0, 0.17, 0.33, 0.5, 0.67 and 0.83, so some are fresh while others fade.
        const own = (now * 0.8 + i / 6) % 1;
        const way = i % 2 ? 1 : -1;
        // A stroke travels from 100 to 230 units away from the bell and loses its opacity on the
        // way, so the jump back to the start is not seen.
        return line(`M${-wide * 0.5 + way * (100 + 130 * own)} ${-high * 0.7}q${way * 26} 50 0 100`, '#FFF4D0', 7, {
          opacity: 0.8 * (1 - own),
        });
      })
    : '';
  return framedAs(frame, drawing + veil + bell, {
    push: 0.1,
    at: [x, 0],
    glow: flare(sun[0], sun[1], 420, '#FFF4C8', 0.4),
  });
}

/**
 * Drawn with its origin on the ground between the feet and its tip at -620. With legs at 0 the
 * feet are tucked up at -170; at 1 they stand 250 to either side at height 0, so a caller can put
 * the origin straight on the landing line. The ramp grows from the door sill with open, and is
 * left out altogether at 0.
 */
const lander = (now: number, legs: number, open: number) =>
  [-1, 1]
    .map(s =>
      fill(
        `M${s * 100} -190L${s * 130} -190L${s * mix(130, 250, legs)} ${mix(-170, 0, legs)}H${s * mix(104, 200, legs)}Z`,
        '#6A7490',
      ),
    )
    .join('') +
  fill('M-150 -170Q-190 -330 -110 -480Q-60 -580 0 -620Q60 -580 110 -480Q190 -330 150 -170Z', '#DCE2EE') +
  fill('M20 -606Q70 -560 110 -480Q190 -330 150 -170H40Q100 -400 20 -606Z', '#A8B2CA') +
  fill('M-60 -560Q-30 -600 0 -620Q30 -600 60 -560Q0 -540 -60 -560Z', '#D8484A') +
  fill('M-150 -170Q-172 -250 -166 -300H166Q172 -250 150 -170Z', '#D8484A') +
  disc(0, -430, 56, '#6A7490') +
  disc(0, -430, 43, '#8AE4FF') +
  fill('M-34 -446Q-20 -474 8 -472Q-16 -452 -22 -420Z', '#FFFFFF', { opacity: 0.7 }) +
  rect(-50, -286, 100, 118, '#3A4260', 8) +
  (open > 0
    ? rect(-42, -278, 84, 110, '#FFF4C0', 4) +
      fill(`M-46 -170H46L${46 + 50 * open} ${-170 + 176 * open}H${-46 - 50 * open}Z`, '#B8C0D4')
    : '') +
  fill('M-70 -170H70L52 -140H-52Z', '#3A4260') +
  disc(-120, -230, 9, Math.sin(now * 8) > 0 ? '#FF5A4A' : '#7A2A2A');

/**
 * A word to look for, then three sky colours from top to horizon, then the light and dark of the
 * soil. The first match wins, so a red world with ice on it is red.
 */
const GROUNDS: readonly (readonly [RegExp, readonly [string, string, string], string, string])[] = [
  [/\b(?:red|mars|rust)\b/i, ['#4A1E3E', '#C8503A', '#FFB07A'], '#C85A36', '#7A2E2A'],
  [/\b(?:ice|icy|snow|frozen|white)\b/i, ['#1E3A6E', '#6AA0D0', '#E0F0F8'], '#D8E8F4', '#8AA8C8'],
  [/\b(?:green|jungle)\b/i, ['#1E2E5E', '#4A9A8A', '#D0F0B0'], '#5AA05A', '#2A5E4A'],
];

/** On a pillar of fire, into all the dust that ever lay there. */
export function touchdown(scene: Scene): Shown {
  const { by, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  // The pattern in the fallback is never tested; it only fills the first place so that both kinds
  // of entry unpack alike.
  const [, sky, light, dark] = GROUNDS.find(([word]) => word.test(told)) ?? [
    /./,
    ['#1A1446', '#6A4A9A', '#F0A8B0'] as const,
    '#A878A8',
    '#4A3468',
  ];
  const ground = high * (isTall ? 0.24 : 0.2);
  const foot = high * (isTall ? 0.52 : 0.56);
  // The order carries the story: the legs are out at 0.28, before the landing ends at 0.34, the
  // door opens from 0.44, and the first step falls at 0.54, just when the ramp is fully down.
  const [lands, legs, opens, steps] = [from(0, 0.34), from(0.16, 0.28), from(0.44, 0.54), from(0.54, 0.76)];
  // The hull is 620 units tall, so this makes it 1.3 times high on screen, or 1.02 in a tall
  // picture. With high at 500 that is 650 / 620, about 1.05.
  const size = (high * (isTall ? 1.02 : 1.3)) / 620;
  const y = mix(-high * 0.62, foot, lands);
  const burns = 1 - from(0.33, 0.38);
  // The dust swells during the descent and then settles to a fifth of its strength by 0.66; it
  // does not vanish.
  const dust = from(0.14, 0.32) * (1 - 0.8 * from(0.42, 0.66));
  // Called twice, once behind the lander and once in front of it and of the person, so that both
  // stand inside the dust. Odd and even puffs go opposite ways, and widen from 150 to 480 as they
  // rise and thin out.
  const cloud = (seed: number, spread: number, opacity: number) =>
    many(18, seed, ({ between }, i) => {
      const way = i % 2 ? 1 : -1;
      const own = (now * 0.3 + between(0, 1)) % 1;
      return haze(
        way * wide * spread * (0.1 + own),
        foot + between(-60, 70) - 110 * own,
        150 + 330 * own,
        90 + 170 * own,
        blend(light, '#FFF0DC', 0.45),
        opacity * dust * (1 - own * 0.7),
      );
    });
  // There may be nobody in the scene; then the door still opens, but no one comes out.
  const one = by[0];
  // Whoever comes out grows from 0.6 to full size while moving down and to the right, which reads
  // as coming nearer. The opacity is full after a sixth of the way, so they do not pop up in the
  // doorway.
  const person = one
    ? standing(one, high * (one.isPerson ? (isTall ? 0.6 : 0.7) : 0.4) * mix(0.6, 1, steps), {
        // Whoever has four legs, or wings, goes on them.
        ...(!one.isPerson && steps < 1 && stepOf(one, now * 260, false, {})),
        x: mix(0, wide * 0.26, steps),
        y: mix(foot, foot + high * 0.2, steps),
        opacity: Math.min(1, steps * 6),
        pose: {
          gaze: 0.3,
          face: 'surprise',
          legs:
            steps < 1
              ? [
                  [20 * Math.sin(now * 10), 5],
                  [-20 * Math.sin(now * 10), -12],
                ]
              : undefined,
        },
      }).drawing
    : '';
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([...sky], 0, -high, 0, ground)) +
    starlight(90, ground - 120, { time, top: -high, wide }) +
    place(world(Math.min(wide, high) * 0.26, undefined, now), { x: wide * 0.5, y: -high * 0.62 }) +
    fill(
      `M${-wide * 1.3} ${ground + 40}V${ground - 90}L${-wide * 0.9} ${ground - 260}L${-wide * 0.6} ${ground - 60}L${-wide * 0.3} ${ground - 190}L${wide * 0.1} ${ground - 30}L${wide * 0.5} ${ground - 230}L${wide * 0.8} ${ground - 50}L${wide * 1.3} ${ground - 170}V${ground + 40}Z`,
      blend(dark, sky[1], 0.5),
    ) +
    rect(-wide * 1.3, ground, wide * 2.6, high * 2, beam([light, dark], 0, ground, 0, high)) +
    many(14, 6, ({ between }) =>
      place(disc(0, 0, 70, dark, 15, { opacity: 0.4 }), {
        x: between(-1.1, 1.1) * wide,
        y: between(ground + 30, high),
        scale: between(0.5, 1.6),
      }),
    ) +
    cloud(4, 1.1, 0.9) +
    disc(0, foot + 6, 210 * size * lands, '#1A1020', 26 * size, { opacity: 0.4 }) +
    (burns > 0
      ? fill(
          `M${-56 * size} ${y - 146 * size}Q${-96 * size} ${y + 40} 0 ${y + (130 + 50 * Math.sin(now * 43)) * size}Q${96 * size} ${y + 40} ${56 * size} ${y - 146 * size}Z`,
          beam(
            [stop(0, '#FFF4C0', 0.95), stop(0.5, '#FFB04A', 0.85), stop(1, '#FF6A2E', 0)],
            0,
            y - 146 * size,
            0,
            y + 190 * size,
          ),
          { opacity: burns },
        )
      : '') +
    place(lander(now, legs, opens), {
      x: 3 * Math.sin(now * 31) * burns,
      y,
      scale: size,
      turn: 2 * Math.sin(now * 1.7) * (1 - lands),
    }) +
    person +
    cloud(9, 0.9, 0.8) +
    many(20, 8, ({ between }) =>
      disc(between(-1, 1) * wide * (0.4 + dust), foot - between(0, 500) * dust, between(4, 10), light, undefined, {
        opacity: dust,
      }),
    );
  // The shaking needs both fire and nearness to the ground: it grows with the descent and dies
  // with the engine, between 0.33 and 0.38.
  return framedAs(frame, drawing, {
    push: 0.09,
    at: [0, foot - 200],
    shake: 7 * burns * lands,
    glow:
      flare(0, y, 520 * size, '#FFB45A', 0.8 * burns) + flare(0, foot - 220 * size, 260 * size, '#FFF0B0', 0.7 * opens),
  });
}
