/*
 * Draws flying vehicles among high towers as one SVG string, from the time and the stage alone.
 * `skybuses` is the way in: it searches the told words for the hour, the vehicle and a leap, then
 * joins the pieces from back to front, since in SVG what is written later lies on top. `van` and
 * `tower` draw around their own origin and `place` moves them, while `leapAt` gives both a pose
 * and a position. Variety comes from remainders of an index, so a tower keeps its shape from one
 * picture to the next.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  fits,
  line,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  starlight,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { limber, type Outfit, type Pose } from './limber';
import type { Spot } from './spacers';

/** Cities of another century: there is as much traffic, and nothing below it. */

interface Ride {
  tone: string;
  shade: string;
  kind: 'danfo' | 'taxi' | 'car';
  /** Nothing is on its roof. */
  isBare?: boolean;
}

/** 300 long, on what used to be its wheels; it looks to the right. */
const van = ({ tone, shade, kind, isBare = false }: Ride, time: number, seed = 0) => {
  const glow = 0.75 + 0.25 * sway(time, 4, seed / 3);
  const isCar = kind !== 'danfo';
  // Both outlines run from about -156 to 160 and end near 10 at the bottom, because the lower
  // panel, the glowing pads and the lamps are drawn once for either. A new outline has to keep
  // that span.
  const body = isCar
    ? 'M-156 -14Q-160 -62 -110 -66L-60 -112H46L104 -66Q156 -58 158 -14Q156 6 130 8H-130Q-154 6 -156 -14Z'
    : 'M-156 0V-116Q-154 -146 -122 -148H92Q122 -144 140 -84Q160 -74 160 -44V0Q156 12 140 12H-140Q-156 12 -156 0Z';
  // Remainders by 3 for skin and by 4 for clothes let neighbours differ: with seed 0, the head at
  // i = 3 has the first skin again but the fourth colour of clothes. The seed must be a whole
  // number from 0 up, or the lookup gives undefined.
  const head = (x: number, i: number) =>
    disc(x, -92, 15, ['#5E3A2A', '#7A4A32', '#4A2C22'][(i + seed) % 3]!, 17) +
    fill(`M${x - 24} -60q0 -22 24 -22q24 0 24 22Z`, ['#E8604A', '#4AB0A0', '#F4F0E4', '#8A5AC0'][(i + seed) % 4]!);
  return (
    [-96, 96]
      .map(
        x =>
          shine(x, 22, 120, '#6AE8FF', 0.75 * glow) +
          rect(x - 40, 6, 80, 20, '#2A3044', 9) +
          rect(x - 32, 20, 64, 8, '#A8F6FF', 4, { opacity: glow }),
      )
      .join('') +
    fill(body, tone) +
    fill('M-156 -26H160V0Q156 12 140 12H-140Q-156 12 -156 0Z', shade) +
    (isCar
      ? fill('M-52 -70L-30 -102H0V-70ZM12 -70V-102H40L78 -70Z', '#2A3A54') +
        (kind === 'taxi'
          ? times(12, i => rect(-130 + i * 22, i % 2 ? -46 : -37, 22, 9, '#1E1A22')) +
            rect(-24, -128, 48, 18, '#FFF4C0', 4)
          : '')
      : rect(-140, -128, 232, 66, '#2A3450', 9) +
        times(4, i => head(-110 + i * 58, i)) +
        times(3, i => rect(-86 + i * 58, -130, 8, 70, tone)) +
        fill('M100 -124Q118 -118 128 -72H100Z', '#8AC8E0') +
        // Each of them has worn this stripe for a hundred years.
        rect(-156, -52, 316, 15, '#1A1620') +
        rect(-156, -30, 316, 6, '#1A1620') +
        (isBare
          ? ''
          : rect(-130, -166, 190, 16, '#3A3040', 6) +
            rect(-112, -192, 66, 28, '#C8503A', 5) +
            rect(-40, -186, 80, 22, '#3E8A7A', 5))) +
    disc(150, isCar ? -34 : -30, 11, '#FFF8D8', 13) +
    shine(162, isCar ? -34 : -30, 110, '#FFF0B0', 0.7) +
    disc(-152, -34, 7, '#FF4A3A', 11)
  );
};

/**
 * `far`, `mid` and `near` colour the towers by depth, and `mid` is the lagoon as well; `sun` also
 * colours the streaks of light on the water. `skybuses` compares its chosen entry by identity, so
 * it has to hold these objects themselves and not copies.
 */
const HOUR = {
  sunset: {
    sky: ['#3A2A6A', '#B84A6E', '#F58A4A', '#FFD07A'],
    far: '#9A4A66',
    mid: '#6A3260',
    near: '#40204A',
    lit: '#FFD88A',
    sun: '#FFF0B0',
  },
  night: {
    sky: ['#070A24', '#1A1C4E', '#46306E'],
    far: '#2A2C62',
    mid: '#1E1E4A',
    near: '#121230',
    lit: '#FFD070',
    sun: '#D8E4FF',
  },
  day: {
    sky: ['#3E90CC', '#94D0E8', '#F4F0DC'],
    far: '#94B8C8',
    mid: '#6A94AC',
    near: '#42708E',
    lit: '#E8F6FA',
    sun: '#FFFBE4',
  },
};

/** Round shoulders, gardens on its ledges, and a light for whoever flies too low. */
function tower(i: number, tone: string, lit: string, time: number, leaf: string) {
  // Heights lie between 620 and 919 and depend on nothing but `i`: for i = 3, 519 % 300 is 219,
  // which makes 839. Windows, ledges and the mast are all measured down or up from this.
  const high = 620 + ((i * 173) % 300);
  const top = i % 3;
  return (
    fill(
      top === 0
        ? `M-72 900V${-high + 70}Q-70 ${-high} 0 ${-high - 60}Q70 ${-high} 72 ${-high + 70}V900Z`
        : top === 1
          ? `M-62 900L-44 ${-high}H44L62 900Z`
          : `M-70 900V${-high + 90}L70 ${-high}V900Z`,
      tone,
    ) +
    times(44, j =>
      (i * 7 + j * 5) % 3
        ? rect(-46 + (j % 4) * 26, -high + 110 + Math.floor(j / 4) * 74, 14, 34, lit, 4, {
            opacity: 0.5 + ((i + j) % 4) * 0.13,
          })
        : '',
    ) +
    times(3, j => {
      const y = -high + 250 + j * 290;
      return rect(-84, y, 168, 13, tone, 6) + times(6, k => disc(-70 + k * 28, y - 6, 19, leaf, 13));
    }) +
    line(`M0 ${-high - (top === 0 ? 56 : 0)}v-70`, tone, 7) +
    disc(0, -high - (top === 0 ? 130 : 74), 7, '#FF5A4A', 7, { opacity: sway(time, 2, i / 5) > 0 ? 1 : 0.2 })
  );
}

/** Her braids are as bright as the signs, and later everywhere than she is. */
function outfitOf(told: string, time: number): Outfit {
  const isBoy = /\b(?:boy|man|guy)\b/.test(told);
  // The first colour found wins, so pink beats golden and green. It shows only if `glows` is true
  // as well; otherwise the braids are dark and end in a gold bead.
  const glow = /\bpink|\bmagenta/.test(told)
    ? '#FF6AC8'
    : /\bgolden/.test(told)
      ? '#FFD25A'
      : /\bgreen/.test(told)
        ? '#7CFF9A'
        : '#5AF0FF';
  const glows = /\b(?:glow\w*|neon|lumin\w*|shin\w*|light)\b/.test(told);
  const braid = (i: number) => {
    const [x, y] = [-20 + i * 3, -22 + i * 8];
    const wave = 22 * Math.sin(time * 37.7 + i * 0.9);
    // The wave is added to the first bend but taken from the tip, so the two move against each
    // other. For i = 0 and a wave of 22 the braid goes from (-20, -22) through (-130, -18) to
    // (-210, -38).
    const end: Spot = [x - 190 + i * 8, y + 6 + i * 17 - wave];
    const d = `M${x} ${y}Q${x - 60} ${y - 30 + wave} ${x - 110} ${y + 4 + i * 9}T${end.join(' ')}`;
    return glows
      ? line(d, glow, 24, { opacity: 0.25 }) +
          line(d, glow, 12) +
          line(d, '#FFFFFF', 4, { opacity: 0.8 }) +
          shine(...end, 70, glow, 0.7)
      : line(d, '#241820', 12) + disc(...end, 8, '#FFD25A');
  };
  return {
    skin: '#7A4A32',
    shade: '#5E3624',
    top: '#F0A83A',
    legs: '#3A3A6A',
    far: '#28284E',
    shoes: '#FF7A3A',
    hair:
      fill('M-38 10Q-48 -46 4 -46Q40 -44 38 -14Q16 -30 -6 -18Q-14 6 -38 10Z', '#241820') +
      (glows && !isBoy
        ? times(4, i => line(`M${26 - i * 16} ${-30 - i * 3}Q${6 - i * 12} -36 ${-14 - i * 8} -14`, glow, 5))
        : ''),
    trail: isBoy ? '' : times(6, braid),
  };
}

/** From one roof to the next, with nothing but evening below. */
function leapAt(t: number, run: number): Pose & Record<'x' | 'y', number> {
  const [crouch, fly, land, stand] = [done(t, 0.24, 0.32), done(t, 0.32, 0.6), done(t, 0.58, 0.64), done(t, 0.7, 0.86)];
  // Half a sine over the flight: at t = 0.46 the share is 0.5 and `air` is 1. The clamp holds it
  // at 0 before and after, where the sine would otherwise go on swinging.
  const air = Math.sin(Math.PI * Math.min(1, Math.max(0, (t - 0.32) / 0.28)));
  const isRunning = t < 0.26;
  const s = Math.sin(run);
  // While `run` rises, a foot is lifted only as it swings forward: the first when the cosine is
  // positive, the second when it is negative, so never both at once.
  const c = Math.cos(run);
  const low = 52 * crouch * (1 - done(t, 0.32, 0.37)) + 74 * land * (1 - stand);
  // The feet come up by as much as the body sinks. With `low` at 52, `ground` is 98 and `y` is
  // -98, which still puts the feet at 0, on the roof. Change one alone and they leave it.
  const ground = 150 - low;
  // The flight in `x` uses the same share as `air`, so she is halfway across at the top. It goes
  // from -250 to 250, where `skybuses` puts the two vans, and these numbers must change together.
  return {
    x:
      mix(mix(-430, -250, done(t, 0, 0.3)), 250, (t - 0.32) / 0.28 < 0 ? 0 : Math.min(1, (t - 0.32) / 0.28)) +
      20 * fly * stand,
    y: -150 + low - 150 * air,
    lean: isRunning ? 14 : mix(mix(26, 10, air), mix(30, 0, stand), land),
    hands: isRunning
      ? [
          [54 * s, -50 - 16 * c],
          [-54 * s, -50 + 16 * c],
        ]
      : [
          [mix(mix(-70, 100, air), mix(74, 84, stand), land), mix(mix(-30, -150, air), mix(10, -150, stand), land)],
          [mix(mix(-50, -96, air), mix(60, -84, stand), land), mix(mix(-40, -130, air), mix(20, -150, stand), land)],
        ],
    feet: isRunning
      ? [
          [66 * s, 146 - Math.max(0, c) * 50],
          [-66 * s, 146 - Math.max(0, -c) * 50],
        ]
      : [
          [mix(mix(-40, 118, air), mix(30, 22, stand), land), mix(ground, 74, air)],
          [mix(mix(34, -112, air), mix(-46, -26, stand), land), mix(ground, 84, air)],
        ],
  };
}

function skybuses(time: number, stage: Stage) {
  const { told } = stage;
  const hour =
    HOUR[
      /\b(?:night|midnight|neon|dark)\b/.test(told)
        ? 'night'
        : /\b(?:day|noon|morning|sunny|dawn)\b/.test(told)
          ? 'day'
          : 'sunset'
    ];
  const kind = /\bdanfo|\bbus(?:es)?\b|\bvans?\b/.test(told)
    ? 'danfo'
    : /\btaxis?\b|\bcabs?\b/.test(told)
      ? 'taxi'
      : 'car';
  const TINTS = [
    ['#F6B92E', '#D8921E'],
    ['#E0503E', '#A8322E'],
    ['#3E9AB0', '#26708A'],
    ['#ECE8E0', '#B4B0B4'],
  ] as const;
  const ride = (i: number): Ride => {
    const [tone, shade] = kind === 'car' ? TINTS[i % 4]! : TINTS[0];
    return { tone, shade, kind };
  };
  const jumps = /\b(?:jump|leap|hop|spring|bound)\w*/.test(told);
  const t = turned(time, stage);
  const isBack = stage.isLoop && time > 0.5;
  // Those that have gone come again, so that a loop has no cut.
  const lane = (count: number, y: number, size: number, way: number, seed: number, speed = 1) =>
    times(count, i => {
      // The place along the lane, as a part of 1. With 4 vehicles, seed 3 and time 0.5, the second
      // is at 0.5 + 0.25 + 0.51 = 1.26, so at 0.26, and going left its x is 552. `speed` must be a
      // whole number for a loop to close.
      const own = (time * speed + i / count + seed * 0.17) % 1;
      return place(van(ride(i + seed), time, i + seed), {
        x: way * (-1150 + 2300 * own),
        y: y + (i % 2) * 34 * size * 2 + 8 * sway(time, 2, i / 3),
        scale: size,
        flip: way < 0,
        turn: -2 * way,
      });
    });
  const leaf = hour === HOUR.day ? '#4E9A5E' : '#3A5A4E';
  const row = (tone: string, size: number, y: number, count: number, seed: number) =>
    times(count, i => {
      const x = -950 + ((i + 0.5) * 1900) / count + ((i * 61) % 50);
      return place(tower(i + seed, tone, hour.lit, time, leaf), { x, y, scale: size });
    });
  const leap = leapAt(t, t * 60);
  // The leaper and the van under her take the same dip, so that her feet go down with the roof.
  // Her change from the first van to the second at t = 0.5 does not show, because one dip ends at
  // 0.44 and the other begins at 0.59.
  const dip = (at: number) => 16 * Math.sin(Math.PI * done(t, at, at + 0.16));
  // The far towers reach below the horizon; the lagoon is drawn after them, from 262 down, and
  // covers their feet. Moving it earlier would let them stand in front of the water.
  const scene =
    sky(hour.sky, -450, 300) +
    (hour === HOUR.night ? starlight(70, 0, { time }) : '') +
    shine(120, 90, 620, hour.sun, 0.9) +
    disc(120, 110, 104, hour.sun) +
    row(hour.far, 0.42, 260, 15, 2) +
    // The lagoon, far below.
    rect(-1300, 262, 2600, 1200, hour.mid) +
    times(10, i =>
      rect(40 - 16 * i + 14 * sway(time, 2, i / 5), 274 + i * 18, 170 + i * 30, 6, hour.sun, 3, {
        opacity: 0.6 - i * 0.05,
      }),
    ) +
    lane(5, -30, 0.24, 1, 1) +
    lane(4, -190, 0.2, -1, 3) +
    row(hour.mid, 0.74, 420, 7, 5) +
    lane(3, -290, 0.42, -1, 2) +
    (jumps ? '' : lane(3, 40, 0.52, 1, 4)) +
    [-1, 1]
      .map(side => place(tower(side + 4, hour.near, hour.lit, time, leaf), { x: side * 760, y: 520, scale: 1.25 }))
      .join('') +
    (jumps
      ? [-250, 250]
          .map((x, i) =>
            place(van({ ...ride(i), isBare: true }, time, i), {
              x: x + 14 * sway(time, 1, i / 2),
              y: 330 + 8 * sway(time, 2, i / 3) + dip(i ? 0.59 : 0.28),
              scale: 1.36,
            }),
          )
          .join('') +
        // Her feet are on the roof, 190 above the ground of the van.
        place(limber(outfitOf(told, time), leap), {
          x: leap.x,
          y: 330 - 212 + leap.y * 0.94 + dip(t > 0.5 ? 0.59 : 0.28),
          scale: 0.94,
          flip: isBack,
        })
      : lane(2, 300, 1.3, 1, 0)) +
    times(9, i => {
      const own = (time * 2 + i * 0.37) % 1;
      return line(`M${900 - 1900 * own} ${-380 + ((i * 97) % 760)}h130`, '#FFFFFF', 4, { opacity: jumps ? 0.3 : 0.12 });
    });
  // In a loop the scale and the shift stay fixed, since a slow approach would jump back at the
  // cut.
  return (
    seen(
      scene,
      (jumps ? 1.14 * fits(stage, 620) : 1) * (stage.isLoop ? 1.02 : mix(1, 1.1, time)),
      0,
      jumps ? 14 : stage.isLoop ? 0 : mix(0, 16, time),
    ) + edges(0.42)
  );
}

export const futures = {
  skybuses: {
    tells: [
      /\b(?:fly|flies|flying|hover\w*|float\w*|air)\b/,
      /\b(?:bus|buses|danfos?|taxis|cabs|cars|vans|traffic|from one)\b/,
      /\b(?:towers?|skyscrapers?|city|lagos|tokyo|future|futuristic|20[3-9]\d|21\d\d|buildings?|cyberpunk|skyline)\b/,
    ],
    unless:
      /\b(?:traffic jam|family car|explod\w*|crash\w*|chas\w*|police|robot|dragon|ufo|alien|tornado|falls?|shoot\w*|broom|wizard|magic|two people|couple|saucer)\b/,
    shows:
      'lagos nigeria nigerian africa african tokyo city year future futuristic sci-fi afrofuturism afrofuturist afrofuturistic danfo bus taxi cab car van traffic black stripe fly hover float between through over above tall tower skyscraper building skyline high sunset evening night sun lagoon water girl boy woman man braid glowing glow neon hair jump leap hop roof rooftop land run one another other next cyberpunk drive street lane',
    draw: skybuses,
  },
} satisfies Record<string, Tableau>;
