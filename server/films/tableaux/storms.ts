/*
 * Draws two scenes about a figure and her weather: one stands still in a hall while things fly
 * round her, the other is at the edge of a roof above a tiny street. The table at the end turns
 * the told wish into a description of the figure with named looks, and the drawing functions ask
 * the stage for her by those same names. Names and looks must therefore agree in both places.
 * Depth comes from the order of painting alone, so far things go before the figure and near ones
 * after her.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Player, Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';

/** Every storm goes to school first: the one who stands still in the middle, and the one who waters the roses. */

const INK = { stroke: '#2A1A34', strokeWidth: 5 };

/**
 * Each is drawn around its own zero, so that it tumbles about its middle when it is placed. There
 * are seven for sixteen places in the ring, so they repeat: place 9 gets number 2, the shoe-like
 * shape.
 */
const THINGS: readonly (() => string)[] = [
  () =>
    fill('M-34 -24Q0 -38 34 -24V22Q0 10 -34 22Z', '#C8503E', INK) +
    line('M0 -31V14M-26 -14Q-12 -20 -4 -16', '#FFE9C8', 4),
  () => rect(-30, -7, 60, 14, '#FFFFFF', 6, INK),
  () => fill('M-40 8Q-36 -18 -8 -16Q4 0 30 2Q42 6 40 16H-40Z', '#4A3A5E', INK),
  () => rect(-34, -6, 68, 12, '#C8924E', 3, INK) + line('M-28 6L-34 56M28 6L34 56M-28 -6V-62H28V-6', '#C8924E', 9),
  () => fill('M-34 -26L30 -34L36 20L-28 28Z', '#FFFDF0', INK) + line('M-20 -10L20 -15M-18 4L22 -1', '#8A8AB0', 4),
  () => disc(0, 0, 24, '#5AA0D8', undefined, INK) + line('M-24 0H24M0 -24Q14 0 0 24Q-14 0 0 -24', '#2E6AA0', 4),
  () => fill('M-30 14V-10Q-26 -34 0 -34Q26 -34 30 -10V14Z', '#E8B84A', INK) + line('M-40 14H40', '#2A1A34', 11),
];
const piano = () =>
  fill('M-150 -30Q-150 -96 -60 -100Q20 -100 60 -60Q100 -30 150 -30V10H-150Z', '#1E1A2E', INK) +
  rect(-150, 0, 300, 34, '#2E2844', 4, INK) +
  rect(-140, 8, 190, 16, '#FFFFFF') +
  times(12, i => rect(-130 + i * 15, 8, 6, 10, '#1A1424')) +
  line('M-130 34V100M130 34V100M0 34V90', '#1E1A2E', 13);

/** It's quite still where she is. */
function still(time: number, { player }: Stage) {
  // Called once for the far half and once for the near half, with the figure painted in between. A
  // thing answers in exactly one of the two calls and gives an empty string in the other.
  const ring = (isFront: boolean) =>
    times(16, i => {
      // Two whole rounds in the time of the film, with the things spread evenly, so the last frame
      // leads back into the first.
      const turn = (time * 2 + i / 16) * Math.PI * 2;
      // The sine stands for nearness: above zero is in front of her. At time 0, thing 4 is at its
      // nearest with 1.42 of the plain size, and thing 12 at its farthest with 0.58, both before
      // the final 0.95.
      const front = Math.sin(turn) > 0;
      if (front !== isFront) return '';
      // Distance and height depend on the index alone, so a thing keeps to its own path: between
      // 340 and 600 out, and between -290 and 170 in height.
      const [r, up] = [470 + 130 * Math.sin(i * 2.3), -60 + 230 * Math.sin(i * 1.7)];
      const near = 1 + 0.42 * Math.sin(turn);
      return place(THINGS[i % THINGS.length]!(), {
        x: r * Math.cos(turn),
        y: up + 90 * Math.sin(turn),
        turn: time * 720 * (i % 2 ? 1 : -1) + i * 50,
        scale: near * 0.95,
      });
    }) +
    (isFront
      ? ''
      : place(piano(), {
          x: 520 * Math.cos((time + 0.3) * Math.PI * 2),
          y: -150 + 110 * Math.sin((time + 0.3) * Math.PI * 2),
          turn: 14 * sway(time, 2),
          scale: 1 + 0.14 * Math.sin((time + 0.3) * Math.PI * 2),
        }));
  // The same split as in the ring, decided by where a streak begins. Its bend and its end lie 0.3
  // and 0.6 further along the round, which curves it in the direction of the flight.
  const streaks = (isFront: boolean) =>
    times(7, i => {
      const turn = (time * 3 + i / 7) * Math.PI * 2;
      // The comparison with zero is made first, and its yes or no is then held against isFront.
      return Math.sin(turn) > 0 === isFront
        ? line(
            `M${620 * Math.cos(turn)} ${-250 + i * 84 + 110 * Math.sin(turn)}Q${640 * Math.cos(turn + 0.3)} ${-250 + i * 84 + 130 * Math.sin(turn + 0.3)} ${600 * Math.cos(turn + 0.6)} ${-250 + i * 84 + 110 * Math.sin(turn + 0.6)}`,
            '#FFFFFF',
            7,
            { opacity: 0.5 },
          )
        : '';
    });
  // The view closes in from 1.02 to 1.14 at half time and goes back again, so a loop has no jump
  // in size. Rounds of the things, the streaks and the piano are whole numbers for the same
  // reason; keep them whole.
  return (
    seen(
      rect(-1200, -1200, 2400, 2400, '#E8D2A8') +
        times(
          7,
          i =>
            fill(
              `M${-900 + i * 300 - 70} 190V-210Q${-900 + i * 300} -350 ${-900 + i * 300 + 70} -210V190Z`,
              '#A8C8E0',
              { stroke: '#B08A5A', strokeWidth: 20 },
            ) + line(`M${-900 + i * 300} -290V190M${-900 + i * 300 - 70} -60h140`, '#B08A5A', 9),
        ) +
        rect(-1200, 200, 2400, 900, '#B87E4E') +
        times(15, i => line(`M${-1400 + i * 200} 900L${-560 + i * 80} 200`, '#9A6238', 6)) +
        shine(0, -40, 420, '#FFF6DC', 0.85) +
        streaks(false) +
        ring(false) +
        player('calm', { x: 0, y: 350, high: 680, look: 'calm' }) +
        ring(true) +
        streaks(true),
      mix(1.02, 1.14, 0.5 - 0.5 * Math.cos(time * Math.PI * 2)),
      0,
      0,
    ) + edges(0.45)
  );
}

/**
 * Stands with the middle of its foot at x and y. The street below sets nine in a row and lights
 * just the one with index 5, which draws the eye to a single door.
 */
const cottage = (x: number, y: number, i: number, isLit: boolean) =>
  place(
    rect(-26, -34, 52, 34, ['#C8604E', '#F2E6D0', '#E8B85A', '#7AA0C0'][i % 4]!, 2) +
      fill('M-34 -32L0 -62L34 -32Z', '#5A3A4A') +
      rect(-8, -20, 14, 20, isLit ? '#FFE28A' : '#3A2A44') +
      rect(12, -24, 10, 11, isLit ? '#FFE28A' : '#6A7A9A') +
      (isLit ? shine(0, -16, 70, '#FFD24A', 0.8) : '') +
      times(4, k => disc(-20 + k * 13, 4, 5, ['#E84A6A', '#F2A0B8', '#FFFFFF', '#E84A6A'][k]!)),
    { x, y },
  );
/** A street, very small, far below the clouds. */
const below = (time: number, isNight: boolean, bloom: number) =>
  fill('M-760 470Q-400 330 0 330Q400 330 760 470Z', isNight ? '#2E5A4A' : '#7AB06A') +
  line('M-560 450Q0 372 560 450', isNight ? '#4A5478' : '#B8B0A8', 26) +
  times(9, i => cottage(-400 + i * 100, 398 + Math.abs(i - 4) * 9, i, i === 5)) +
  many(18, 4, ({ between }) => disc(between(-420, 420), between(408, 440), 7 * bloom, '#F26A8A')) +
  times(5, i =>
    place(
      disc(0, 0, 190, isNight ? '#5A6AA0' : '#FFFFFF', 44, { opacity: 0.85 }) +
        disc(-120, 20, 130, isNight ? '#4E5E94' : '#F0F6FC', 36, { opacity: 0.9 }),
      { x: -820 + i * 420 + 34 * sway(time, 1, i / 5), y: 300 + Math.abs(i - 2) * 34 + (i === 2 ? 240 : 0) },
    ),
  );

/** She would rather be drizzle. */
function drizzles(time: number, { told, player }: Stage) {
  // Night is what a wish gets unless it speaks of day, and the light in the clouds, hills and
  // street goes with it.
  const isNight = !/\b(?:day|morning|sunny|noon)\b/.test(told);
  const pours = /\b(?:water\w*|drizzl\w*|pour\w*)\b/.test(told);
  // Tilts the can by up to 34, and water comes only once this has passed 0.7, so nothing runs from
  // a can that is still upright. Without watering words it stays 0, and no can is drawn.
  const tip = pours ? done(time, 0.08, 0.24) : 0;
  // The can, the spout and the streaks of wind are measured from here, so the whole group moves
  // along if the figure is moved.
  const [x, y] = [-250, 20];
  // Flowers below open from nothing between 0.4 and 0.9, well after the water has begun to fall.
  // If she doesn't pour, they are steadily at 0.8 of their size.
  return (
    seen(
      sky(isNight ? ['#0E1438', '#26366E', '#6A6AA0'] : ['#4E94D0', '#A8D4EC', '#F4ECD0'], -450, 400) +
        (isNight
          ? many(60, 5, ({ between }) => disc(between(-900, 900), between(-450, 100), between(1.5, 4), '#FFFFFF'))
          : '') +
        below(time, isNight, pours ? done(time, 0.4, 0.9) : 0.8) +
        fill('M-1200 60H-60L-110 120H-1200Z', '#6A4A5E', INK) +
        times(9, i => line(`M${-1150 + i * 120} 66l-30 48`, '#4E3448', 6)) +
        rect(-1200, 114, 1080, 900, '#B8705A') +
        player('storm', { x: x, y: y + 46, high: 560, look: pours ? 'pour' : 'look', turn: 2 * sway(time, 2) }) +
        times(4, i =>
          line(`M${x - 60 - i * 14} ${-300 + i * 26}q-70 ${18 * sway(time, 3, i / 4)} -130 -8`, '#DCE8FF', 6, {
            opacity: 0.6,
          }),
        ) +
        (pours
          ? place(
              fill('M-46 -30H34V40H-46Z', '#D8412E', INK) +
                fill('M30 20L96 -34L106 -22L34 40Z', '#D8412E', INK) +
                line('M-40 -30Q-6 -86 34 -30', '#8E2418', 10),
              { x: x + 138, y: -190, turn: 34 * tip },
            ) +
            many(50, 8, ({ between }, i) => {
              // Four falls in the film, with the fifty drops spread evenly over one fall. Drop 25
              // at time 0.1 is at 0.4 + 0.5, so nine tenths of the way down.
              const own = (time * 4 + i / 50) % 1;
              const [from, to] = [x + 246, between(-120, 330)];
              // The squared part makes a drop gain speed: halfway through its fall it has sunk
              // 150, and at the end 580. Its landing place is drawn before this test, so a dry
              // frame uses up as many draws as a wet one.
              return tip > 0.7
                ? line(`M${mix(from, to, own)} ${-160 + 560 * own * own + 20 * own}l3 20`, '#BFE0FF', 5, {
                    opacity: 0.9 * (1 - own * 0.4),
                  })
                : '';
            })
          : ''),
      mix(1, 1.1, time),
      20,
      20,
    ) + edges(0.4)
  );
}

const GIRL = /\b(?:girl|schoolgirl|mildred|augusta|student|woman|boy|she|storm|pupil|wizard|witch|teacher)\b/;
/**
 * Takes the word that stands first in the wish, not first in the pattern: "a witch and a boy"
 * gives witch. A pupil, a student or a storm matches nothing here and becomes a girl.
 */
const who = (told: string) => /\b(?:woman|witch|teacher|boy|wizard)\b/.exec(told)?.[0] ?? 'girl';
/**
 * The look is added for a girl only and must begin with a space, since it is joined on directly.
 * Anyone else is described by one word, as in "a witch".
 */
const girl = (told: string, look: string, looks: Player['looks']): Player => ({
  told: `a ${who(told)}${who(told) === 'girl' ? look : ''}`,
  size: 0.7,
  looks,
});

/**
 * Flying words ask for the first scene and rule out the second, which keeps a whirl of things away
 * from the quiet roof.
 */
export const storms = {
  stormcenter: {
    tells: [
      GIRL,
      /\b(?:still|calm\w*|quiet\w*|middle|motionless)\b/,
      /\b(?:fl(?:y|ies|ying)|whirl\w*|spin\w*|swirl\w*|circl\w*|around (?:her|him)|floats?)\b/,
    ],
    unless: /\b(?:birds?|butterfl\w+|snow\w*|leaves|petals|planets?|fight\w*|dragon|horse|dance\w*|fish)\b/,
    shows:
      'girl schoolgirl mildred augusta student woman boy pupil wizard witch teacher storm wind hall school classroom room chalk book shoe piano chair paper hymn desk hat globe fly whirl spin swirl circle stand around everything thing still middle eye blazer badge badge float go air',
    // The scene asks for the player calm with the look calm, so both keys have to stay as they
    // are.
    players: told => ({ calm: girl(told, ' in a blue blazer', { calm: { pose: 'stand', feel: 'calm' } }) }),
    draw: still,
  },
  stormroof: {
    tells: [
      GIRL,
      /\b(?:roof|edge|sky|clouds?|gate|step)\b/,
      /\b(?:water(?:s|ing)|watering can|drizzl\w*|street|village|town|porch|houses)\b/,
    ],
    unless:
      /\b(?:jump\w*|run\w*|fight\w*|superhero\w*|chas\w*|dragon|broom|city|fl(?:y|ies|ying)|helicopter|rain\w* cats|sniper|gun|kiss\w*)\b/,
    shows:
      'girl schoolgirl mildred student woman boy pupil storm wind school roof edge sky cloud gate step water watering can flower rose geranium garden drizzle street village town porch light house stand look down sit pour small night star rain top hair boot tiny coat',
    // Has both looks ready, because the drawing picks pour or look from the watering words in the
    // same wish. A name missing here would leave it asking for a look nobody described.
    players: told => ({
      storm: girl(told, ' with wild red hair in a yellow raincoat', {
        pour: { pose: 'offer', feel: 'smile' },
        look: { pose: 'stand', feel: 'worry' },
      }),
    }),
    draw: drizzles,
  },
} satisfies Record<string, Tableau>;
