/*
 * Draws a chase coming head-on at the viewer, by car, motorbike or shopping cart. The text in
 * `told` sets flags for vehicle, colour, explosions, stall, drones and drifting, and `carchase`
 * assembles the picture from them, from the road at the back to the speed lines in front. Small
 * helpers put the people into the vehicles and throw a market stall apart. Position and size of
 * the pursuers come from one nearness value, and lights, sirens and blasts reuse the coordinates
 * of the things they belong to.
 */
import { beam, stop } from '../../../../../art/lib/svg';
import { cut, disc, fill, line, many, mix, place, rect, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { extra, passerby } from '../kit';
import { bikeFront, carFront, drone, trolleyFront } from './cars';
import { blast, flare, framedAs, frameOf, haze } from './frame';
import { BESIDE, kindOf, passing, roadTo } from './roads';

/** A chase comes towards us: whoever flees is nearly here, and those behind them are no farther than their lights. */

const TONES: readonly (readonly [RegExp, string])[] = [
  [/\bblack\b/i, '#2A2A38'],
  [/\bwhite\b/i, '#F0F0F4'],
  [/\bblue\b/i, '#2E6AC8'],
  [/\bgreen\b/i, '#2E9A5E'],
  [/\byellow|taxi|gold/i, '#F2B82E'],
  [/\bsilver|gr[ae]y\b/i, '#A8B0C0'],
  [/\bpink\b/i, '#F07AB0'],
  [/\borange\b/i, '#F0822E'],
];
/**
 * Only the first vehicle named counts, with the one or two words before it. In "a blue car through
 * green hills" the piece tested is "a blue car", so the hills have no say. The vehicle's own word
 * is part of the piece, which is how a plain "taxi" turns yellow, while "black taxi" is black
 * because that row comes first. Without a match the paint is red.
 */
const paintIn = (told: string) =>
  TONES.find(([word]) =>
    word.test(/\b((?:\w+ ){1,2}(?:cars?|motor\w*|bikes?|convertible|van|truck|taxi))\b/i.exec(told)?.[1] ?? ''),
  )?.[1] ?? '#E0383E';

/** All that lay on a stall, in the air. */
export const fruit = (now: number, part: number, x: number, y: number, size: number) =>
  many(24, 5, ({ between }, i) => {
    // The pieces fly as projectiles, with a lift that grows with `part` and a fall that grows with
    // its square. With `vy` at 1 the top comes at about 0.42 and the starting height is passed
    // again at about 0.84.
    const [vx, vy] = [between(-1, 1), between(0.5, 1.3)];
    return place(
      disc(0, 0, 21, ['#FF8A2E', '#E8404A', '#8AC83E', '#FFD24A'][i % 4]!) +
        disc(-6, -7, 6, '#FFFFFF', 5, { opacity: 0.6 }),
      {
        x: x + vx * 620 * part * size,
        y: y - 130 * size - vy * 760 * part * size + 900 * part * part * size,
        scale: size * 1.3,
        turn: now * 200,
      },
    );
  });
/**
 * At `part` 0 it stands upright with fourteen fruits in two rows. Above 0 the fruits are gone from
 * the counter, so the caller has to draw `fruit` from the same moment. The stall then flies 500 to
 * the side, rises by up to 195 units halfway and turns by 120 degrees.
 */
export const stall = (part: number, x: number, y: number, size: number) =>
  place(
    rect(-150, -120, 300, 30, '#9A6A46', 6) +
      rect(-140, -94, 18, 100, '#7A5036') +
      rect(122, -94, 18, 100, '#7A5036') +
      (part > 0
        ? ''
        : times(14, i =>
            disc(
              -124 + (i % 7) * 41,
              -134 - (i > 6 ? 26 : 0),
              21,
              ['#FF8A2E', '#E8404A', '#8AC83E', '#FFD24A'][i % 4]!,
            ),
          )) +
      rect(-140, -300, 12, 190, '#7A5036') +
      rect(128, -300, 12, 190, '#7A5036') +
      times(6, i =>
        fill(
          `M${-170 + i * 57} -310H${-113 + i * 57}V-262Q${-142 + i * 57} -236 ${-170 + i * 57} -262Z`,
          i % 2 ? '#FFFFFF' : '#E0484E',
        ),
      ),
    { x: x + 500 * part, y: y - 260 * part * (1 - part) * 3, scale: size, turn: 120 * part },
  );

/** Somebody's head and shoulders, as one sees them behind glass or a handlebar. */
const portraitOf = (one: Player, now: number, high: number, y: number, isScared: boolean, isRiding = false) =>
  one.draw({
    y: y + high,
    scale: high / one.tall,
    isAloft: true,
    hands: isRiding
      ? [
          [90, -252],
          [-90, -252],
        ]
      : [
          [44, -206],
          [-44, -206],
        ],
    pose: {
      face: isScared ? 'shocked' : 'stern',
      gaze: 0.3 * Math.sin(now * 1.4),
      wind: isRiding ? 0.7 : 0,
      wave: now,
    },
  });

/** They sit in it, and hold on to its edge. */
const inCart = (one: Player, now: number, isFirst: boolean) =>
  cut(
    'M-600 -1400H600V-100H-600Z',
    one.draw({
      y: 60,
      scale: 560 / one.tall,
      isAloft: true,
      hands: [
        [120, -306],
        [-120, -306],
      ],
      pose: { face: isFirst ? 'scream' : 'furious', gaze: 0.3 * Math.sin(now * 1.4), wind: 0.6, wave: now },
    }),
  );

/**
 * No player is required here: without one in `by`, a biker or a passer-by takes the wheel. The
 * first in `to` rides beside the driver in a car, leads the pursuit on a motorbike, and is not
 * drawn in the cart version.
 */
export function carchase(scene: Scene): Shown {
  const { by, to, from, where, isNight } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const kind = kindOf(told);
  // Neon streets are dark at any hour; other kinds of road go by the scene's night flag or the
  // hour of the place.
  const isDark = kind === 'neon' || isNight || where?.hour === 'night';
  const vanish = -high * (isTall ? 0.1 : 0.16);
  const isBike = /\b(?:motor ?bikes?|motor ?cycles?|bikers?|scooters?)\b/i.test(told);
  const isCart = /\b(?:trolle?ys?|trollies|shopping carts?|supermarket carts?)\b/i.test(told);
  const hasBangs = /\b(?:explo\w+|bombs?|blows? up|missiles?|fire ?balls?|bang)\b/i.test(told);
  // The cart test has to come first, since "cart" is also a word for a stall and a shopping cart
  // would otherwise knock one over.
  const hasStall = !isCart && /\b(?:stand|stall|market|fruit|vegetable|cart)s?\b/i.test(told);
  const hasDrones = /\bdrones?\b/i.test(told);
  const drifts = /\b(?:drift\w*|slid\w*|skid\w*|round (?:a|the) (?:corner|bend)|handbrake)\b/i.test(told);
  const isRace = /\brac(?:e|es|ing)\b/i.test(told) && !/\bchas/i.test(told);
  const size = (wide * (isTall ? 1.22 : 0.58)) / 400;
  const swerve = Math.sin(now * 1.7);
  // Without a drift the car sways as a sine and its yaw is the matching cosine, so it points where
  // it is heading: most turned while crossing the middle, straight at the outer ends. The roll of
  // the car and the lean of the bike use the same cosine.
  const yaw = drifts ? from(0.3, 0.5) * (1 - 0.25 * from(0.9, 1)) : 0.16 * Math.cos(now * 1.7);
  const hero = {
    x: drifts ? mix(-wide * 0.2, wide * 0.16, from(0.3, 0.8)) : swerve * wide * 0.17,
    y: high * mix(0.58, 0.72, from(0, 0.5)),
  };
  const driver = by[0] ?? (isBike ? extra('a biker') : passerby(2));
  const isScared = hasBangs || /police|cops?/i.test(told);
  // Both pursuers begin at a nearness of 0.34; the first closes to 0.56, the second only to 0.42.
  // Height on the road, distance from the middle and scale all derive from `near`, so changing one
  // of them alone would lift a pursuer off the road's perspective.
  const chasers = [0, 1].map(i => {
    const near = mix(0.34, i ? 0.42 : 0.56, from(0, 0.8));
    return {
      x: (i ? 0.44 : -0.5) * wide * near * 1.5 + Math.sin(now * 2 + i * 2) * 46,
      y: mix(vanish, hero.y, near * 1.05),
      s: size * near,
      i,
    };
  });
  const other = to[0];
  const colour = paintIn(told);
  // Pursuers count as police unless the text speaks of a race or of gangs, spies and the like. It
  // gives cars their police look and later their sirens.
  const isLaw = !isRace && !/\b(?:gang|mafia|villain|spies|spy|agents?)\b/i.test(told);
  // Fixed moments for the blasts. The picture and the glow both walk this list and use the same
  // index for side and distance, so flash and fireball stay together.
  const bangs = hasBangs ? [0.08, 0.3, 0.5, 0.7] : [];
  // Runs from 0 at time 0.46, when the stall is hit, to 1 at the end.
  const knock = hasStall ? Math.max(0, (time - 0.46) / 0.54) : 0;
  const behind = chasers
    .map(({ x, y, s, i }) =>
      place(
        isCart
          ? trolleyFront(
              ['#3A7AD0', '#F2B82E'][i]!,
              now + i,
              inCart(extra(i ? 'an old woman' : 'a policeman'), now + i, false),
            )
          : isBike
            ? bikeFront(
                isRace ? ['#3AE0F0', '#FFD24A'][i]! : '#3A3A4E',
                now + i,
                portraitOf(i || !other ? extra('a biker') : other, now, 380, -470, false, true),
                7 * Math.sin(now * 2 + i),
              )
            : carFront({
                colour: isRace ? ['#2E6AC8', '#F2B82E'][i]! : '#2A2A38',
                now: now + i * 0.3,
                isPolice: isLaw,
                isNight: isDark,
                yaw: 0.12 * Math.sin(now * 2 + i),
              }),
        { x, y, scale: s * (isBike ? 1.25 : 1) },
      ),
    )
    .join('');
  // The passenger is placed before the driver, so the driver overlaps wherever the two meet.
  const front = isCart
    ? trolleyFront(colour, now, inCart(driver, now, true))
    : isBike
      ? bikeFront(colour, now, portraitOf(driver, now, 380, -470, isScared, true), 13 * Math.cos(now * 1.7))
      : carFront({
          colour,
          now,
          yaw,
          isNight: isDark,
          driver:
            (other ? place(portraitOf(other, now + 0.4, 230, -262, isScared), { x: -58 }) : '') +
            place(portraitOf(driver, now, 250, -276, isScared), { x: 34 }),
        });
  // Nine puffs run through the same cycle, a ninth apart. A puff is widest and fully faded when it
  // starts over, so the jump back to the wheels isn't seen.
  const smoke = (x: number, y: number, s: number, part: number, tone: string) =>
    times(9, i => {
      const own = (now * 1.5 + i / 9) % 1;
      return haze(
        x + (i % 2 ? 1 : -1) * (120 + 240 * own) * s,
        y - 50 * own * s,
        (70 + 190 * own) * s,
        (50 + 130 * own) * s,
        tone,
        0.55 * part * (1 - own),
      );
    });
  // The stall is drawn twice over its life. Until 0.46 it comes up from the vanishing point behind
  // the leading vehicle, slowly at first: at 0.23 it has covered about a fifth of the way. After
  // the hit it is painted in front, starting at the same place and size, `wide * 0.5`, `hero.y`
  // and `size * 0.9`, so the change of layer doesn't show.
  const drawing =
    roadTo(frame, vanish, kind, isDark) +
    passing(frame, vanish, kind === 'desert' ? 8 : 9, 0.34, BESIDE[kind]) +
    bangs
      .map((at, i) =>
        blast(
          (i % 2 ? 1 : -1) * wide * (0.34 + 0.1 * i),
          vanish + high * (0.16 + 0.05 * i),
          high * 0.24,
          (time - at) / 0.3,
          i + 2,
        ),
      )
      .join('') +
    smoke(0, chasers[0]!.y, size * 0.5, 0.8, kind === 'desert' ? '#F0C890' : '#DCDCE8') +
    behind +
    (hasDrones
      ? times(3, i =>
          drone(
            (i - 1) * wide * 0.5 + 40 * Math.sin(now * 1.6 + i),
            vanish - high * (0.24 + 0.12 * (i % 2)) + 20 * Math.sin(now * 2 + i),
            isTall ? 1.5 : 1.1,
            now,
          ),
        )
      : '') +
    (hasStall && time < 0.46
      ? stall(
          0,
          mix(wide * 0.14, wide * 0.5, (time / 0.46) ** 2.4),
          mix(vanish + 20, hero.y, (time / 0.46) ** 2.4),
          mix(0.1, size * 0.9, (time / 0.46) ** 2.4),
        )
      : '') +
    smoke(
      hero.x,
      hero.y,
      size,
      drifts ? 0.5 + 1.2 * yaw : 0.8,
      kind === 'desert' ? '#F4D09A' : isDark ? '#8A88B8' : '#E8E8F0',
    ) +
    disc(hero.x, hero.y + 4, (isBike ? 70 : 210) * size, '#120E1E', 18 * size, { opacity: 0.5 }) +
    place(front, {
      x: hero.x,
      y: hero.y,
      scale: size * (isBike ? 1.3 : 1),
      turn: isBike ? 0 : 2.4 * Math.cos(now * 1.7),
    }) +
    (knock > 0
      ? stall(Math.min(1, knock * 1.5), wide * 0.5, hero.y, size * 0.9) +
        fruit(now, knock, wide * 0.26, hero.y - 90, size * 0.9)
      : '') +
    times(14, i => {
      // Speed lines lie on rays from the vanishing point. The outer end moves faster than the
      // inner one, so they stretch as they rush outwards, and they fade to nothing before their
      // cycle restarts.
      const a = (i / 14) * 6.283 + 0.2;
      const own = (now * 2.3 + i * 0.37) % 1;
      const [r1, r2] = [mix(0.6, 1.1, own), mix(0.72, 1.34, own)];
      return line(
        `M${Math.cos(a) * wide * r1} ${vanish + Math.sin(a) * high * r1}L${Math.cos(a) * wide * r2} ${vanish + Math.sin(a) * high * r2}`,
        '#FFFFFF',
        6,
        { opacity: 0.35 * (1 - own) },
      );
    });
  // A bike has one lamp, so the sideways offset is multiplied by 0 and both flares fall on the
  // same spot, higher up than a car's. The cone on the road fades to nothing towards the viewer.
  const beams =
    isDark && !isCart
      ? [-148, 148]
          .map(lx =>
            flare(
              hero.x + lx * size * (isBike ? 0 : 1),
              hero.y - (isBike ? 236 : 116) * size,
              130 * size,
              '#FFF4C8',
              0.7,
            ),
          )
          .join('') +
        fill(
          `M${hero.x - 170 * size} ${hero.y - 90 * size}H${hero.x + 170 * size}L${hero.x + 420 * size} ${high * 1.2}H${hero.x - 420 * size}Z`,
          beam([stop(0, '#FFF4C8', 0.26), stop(1, '#FFF4C8', 0)], 0, hero.y - 90 * size, 0, high * 1.1),
        )
      : '';
  // Red and blue swap five times per unit of `now` in each colour, in step on both cars. The
  // offset of 336 is multiplied by the car's own scale, which keeps the light on it as it comes
  // closer.
  const sirens =
    isLaw && !isBike && !isCart
      ? chasers
          .map(({ x, y, s }) => flare(x, y - 336 * s, 330 * s, (now * 5) % 1 < 0.5 ? '#FF3A4A' : '#4A8AFF', 0.9))
          .join('')
      : '';
  // A blast's glow starts at 0.9 and falls by 6 per unit of time, so it is nearly out at 0.06 when
  // the window of 0.14 closes. Outside that window the flare gets an opacity of 0.
  return framedAs(frame, drawing, {
    push: 0.07,
    shake: hasBangs ? 7 : 3,
    glow:
      beams +
      sirens +
      bangs
        .map((at, i) =>
          flare(
            (i % 2 ? 1 : -1) * wide * (0.34 + 0.1 * i),
            vanish + 60,
            high * 0.7,
            '#FFA84A',
            time > at && time < at + 0.14 ? 0.9 - (time - at) * 6 : 0,
          ),
        )
        .join(''),
  });
}
