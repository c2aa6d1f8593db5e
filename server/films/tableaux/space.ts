/*
 * Draws a spaceship adrift in space or crossing the picture, as SVG strings joined from back to
 * front. Two things steer it: the wording in `told`, tested with regular expressions, and `time`.
 * `drifting` first settles size, direction and path from the words, then sets the stars, the
 * planet and the ship into the sky; the last two test the same words again for tones, ring, engine
 * and windows. No state is kept between calls, so a moment can be drawn by itself. In a loop,
 * motions swing or wrap instead of running one way.
 */
import { circle } from '../../../assets/src/lib/path';
import { group, place } from '../../../assets/src/lib/svg';
import {
  disc,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
} from './kit';

/** Far from everything. */

export const stars = (gone: number, seed: number, count: number, size: number) =>
  many(count, seed, ({ between }, i) => {
    // Wraps into -1100 to just under 1100. The second `+ 2200` is needed because `%` keeps a minus
    // sign: 100 - 300 gives -200, then 2000, and the star that left on the left stands at 900.
    const x = ((((between(0, 2200) - gone) % 2200) + 2200) % 2200) - 1100;
    return disc(x, between(-460, 460), between(0.6, 1.6) * size, i % 7 ? '#FFFFFF' : '#FFD8A8', undefined, {
      opacity: between(0.4, 1),
    });
  });

/**
 * The first row that matches wins, so "a red planet with rings" is red. Each row needs five tones
 * in this order, as `planet` picks by index: 0 is the ground, 3 the glow, 4 and 2 the spot, and
 * the bands use all five.
 */
const TONES: readonly (readonly [RegExp, readonly string[]])[] = [
  [/\borange|\bjupiter|\bgas/, ['#E8924A', '#F6B878', '#C86A34', '#FFD8A0', '#B4562E']],
  [/\bred\b|\bmars/, ['#B8482E', '#D26A44', '#8E3424', '#E08A5E', '#7A2A1E']],
  [/\bsaturn|\byellow|\bring/, ['#D8B070', '#EED09A', '#B88E54', '#FFE8BC', '#A87A44']],
  [/\bgreen/, ['#4E9A6A', '#7EC08E', '#2E7450', '#A8DCA8', '#246044']],
  [/\bpurple|\bpink|\bviolet/, ['#8A5AB0', '#B07ECC', '#64408A', '#D8A8E4', '#523474']],
];
const EARTH = ['#2E6AA8', '#4A8AC8', '#1E5088', '#8EC4E8', '#183E6E'];

/**
 * Drawn around 0, 0 with a radius of 460. A ring comes in two halves: the upper before the disc,
 * the lower after it, so that it seems to go round. The shadow is a dark square with a shifted
 * circle cut out by `evenodd`, which leaves the upper left lit.
 */
export const planet = (told: string, time: number) => {
  const tones = TONES.find(([word]) => word.test(told))?.[1] ?? EARTH;
  // Bands start 74 apart and are 40 to 65 high, so the ground tone shows between them.
  const bands = times(13, i => {
    const y = -460 + i * 74;
    return fill(
      `M-900 ${y}${times(9, j => `q50 ${(j + i) % 2 ? 18 : -18} 100 0t100 0`)}V${y + 40 + ((i * 17) % 26)}H-900Z`,
      tones[i % 5]!,
      { opacity: 0.75 },
    );
  });
  const ring = /\bsaturn|\brings?\b/.test(told);
  return (
    shine(0, 0, 640, tones[3]!, 0.42) +
    (ring
      ? place(HALO.map(([r, tone, wide]) => line(`M${-r} 0A${r} ${r * 0.2} 0 0 1 ${r} 0`, tone, wide)).join(''), {
          turn: -14,
        })
      : '') +
    disc(0, 0, 460, tones[0]!) +
    group(
      { clip: circle(0, 0, 460) },
      place(
        bands + place(disc(0, 0, 92, tones[4]!, 44) + disc(0, 0, 64, tones[2]!, 28), { x: mix(-80, 60, time), y: 130 }),
        { turn: -12 },
      ),
      fill(`M-900 -900H900V900H-900Z${circle(-190, -150, 560)}`, '#05030C', { fillRule: 'evenodd', opacity: 0.55 }),
    ) +
    (ring
      ? place(HALO.map(([r, tone, wide]) => line(`M${-r} 0A${r} ${r * 0.2} 0 0 0 ${r} 0`, tone, wide)).join(''), {
          turn: -14,
        })
      : '')
  );
};
/**
 * Radius, tone and width. `planet` stands above this and may, since it reads it only when called.
 */
const HALO = [
  [640, '#C8A870', 26],
  [700, '#EED8A8', 34],
  [756, '#B8985E', 14],
] as const;

/** Whoever doesn't accelerate needs no engine. */
const COASTS =
  /\b(?:no|without(?: any)?) (?:\w+ )?(?:flames?|fire|exhaust|engines?|thrust\w*)\b|\bengines? (?:is |are )?(?:off|out|dead|silent)\b|\b(?:not|n't) accelerat/;
/**
 * Only a spoken direction is captured; "flies past" matches without one and goes to the right.
 */
const CROSSES =
  /\b(?:from )?(left to (?:the )?right|right to (?:the )?left)\b|\b(?:flies|fly|flying|moves|moving|glid\w+|pass\w*|cross\w*) (?:\w+ )?(?:across|by|past|through (?:the )?(?:frame|picture|screen))\b/;

/** A freighter that has been on its way for years: only somebody's window is lit. */
const ship = (told: string, time: number) => {
  // The window left lit is `i` 6: it begins at -60 + 6 * 44 = 204 and is 24 wide, so the glow sits
  // at 216. Move both together.
  const isOne = /\b(?:one|a|single|small|last) (?:[\w-]+ )?(?:window|light)\b/.test(told);
  const glow = 0.85 + 0.15 * sway(time, 2);
  return (
    (COASTS.test(told)
      ? ''
      : shine(-500, 0, 170, '#6AC8FF', 0.8 * glow) +
        fill('M-470 -34L-600 -10V10L-470 34Z', '#A8E4FF', { opacity: 0.8 * glow })) +
    fill('M-470 -70H-380V70H-470Z', '#39424E') +
    fill('M-400 -54H180Q330 -50 430 0Q330 54 180 58H-400Z', '#8A96A4') +
    fill('M-400 10H424Q330 54 180 58H-400Z', '#56626F') +
    fill('M-300 -54V-104H-60L-20 -54Z', '#75828F') +
    fill('M-260 58V100H40L80 58Z', '#414C58') +
    times(6, i => rect(-370 + i * 92, -50, 5, 104, '#4A5561')) +
    disc(-130, 0, 30, '#C8503A', 30) +
    line('M-200 -104V-170M-214 -150H-186', '#75828F', 6) +
    disc(-200, -174, 7, '#FF6A4A', 7, { opacity: sway(time, 3) > 0 ? 1 : 0.2 }) +
    times(9, i => rect(-60 + i * 44, -26, 24, 16, isOne && i !== 6 ? '#39424E' : '#FFE08A', 5)) +
    (isOne ? shine(216, -18, 120, '#FFD070', 0.9) : shine(120, -18, 260, '#FFD070', 0.35)) +
    fill('M300 -36Q360 -22 392 -6H300Z', '#BFEAFF')
  );
};

function drifting(time: number, stage: Stage) {
  const { told } = stage;
  const hasPlanet = /\bplanet|\bsaturn|\bjupiter|\bmars\b|\bearth|\bmoon|\bworld/.test(told);
  const isFar = /\b(?:far|tiny|small|lonely|alone|little)\b/.test(told);
  const size = isFar ? 0.56 : hasPlanet ? 0.72 : 1.02;
  const crosses = CROSSES.exec(told);
  const isBack = /^right/.test(crosses?.[1] ?? '');
  // A loop begins in its middle, and has its cut where the ship is beyond the edge.
  const across = stage.wide + 490 * size;
  // Outside a loop a crossing covers only the middle, from -0.6 to 0.6 of `across`, so the ship is
  // in the picture from the start.
  const x = crosses
    ? mix(-across, across, stage.isLoop ? (time + 0.5) % 1 : mix(0.2, 0.8, time))
    : stage.isLoop
      ? 26 * sway(time)
      : mix(-260, 200, time);
  // The near stars travel 2200, exactly one wrap, while `time` goes from 0 to 1, and so end where
  // they began.
  const scene =
    sky(['#05061A', '#0E1030', '#1C1440']) +
    shine(-500, -160, 700, '#5A3A9A', 0.4) +
    shine(460, 260, 620, '#2E5A9A', 0.36) +
    stars(stage.isLoop ? 30 * sway(time) : 60 * time, 3, 190, 1.5) +
    (crosses ? '' : stars(time * 2200, 5, 26, 2.6)) +
    (hasPlanet
      ? place(planet(told, stage.isLoop ? 0.5 + 0.5 * sway(time) : time), { x: 330, y: 60, scale: 0.9 })
      : '') +
    place(ship(told, time), {
      x: (isBack ? -x : x) - (hasPlanet && !crosses ? 190 : 0),
      y: (hasPlanet ? 70 : 10) + 14 * sway(time, 1, 0.25),
      scale: size,
      flip: isBack,
      turn: (isBack ? 4 : -4) + 0.8 * sway(time),
    });
  // A steady 1.02 in a loop, as growth from 1 to 1.1 would jump back at the cut.
  return seen(scene, stage.isLoop ? 1.02 : mix(1, 1.1, time)) + edges(0.5);
}

export const space = {
  drifting: {
    tells: [
      /\b(?:space ?ship|starship|space ?craft|freighter|space station)\b/,
      /\b(?:drift\w*|float\w*|stars|flies|flying|glid\w*|pass\w*|cross\w*|calm|far|peaceful|loop|planet|past|slow\w*|lonely|alone|window|space)\b/,
    ],
    unless:
      /\b(?:inside|robot|man|woman|astronaut|explo\w*|chas\w*|laser\w*|shoot\w*|battle|fight\w*|crash\w*|land(?:s|ing)|tak\w*|corridor|pods?|greenhouse|city|street|alien\w*|two|asteroids?|people|window of|through|jump\w*|launch\w*)\b/,
    shows:
      'please screen edge left right cross glide soar engine flame exhaust thruster accelerate off silent spaceship ship starship spacecraft craft freighter station space star planet saturn jupiter mars earth moon world ring drift float pass fly travel go move window lit distance darkness universe galaxy nebula peace repeat home voyage hang glow orbit rotate emerge gas giant',
    draw: drifting,
  },
} satisfies Record<string, Tableau>;
