/*
 * Finds in the words of a wish what has befallen a room, and changes the room to match. `stateOf`
 * reads the state from the text, `paintOf` mixes a tint into the room's colours, and `added` picks
 * the makers whose pieces are laid over the room. Those pieces hold still markup, light and glow,
 * and mostly an `alive` that works out its motion from the seconds alone. Its scattered parts rely
 * on `many` giving the same numbers for the same seed, or they would jump about.
 */
import type { Where } from '../set';
import { disc, fill, line, many, mixed, rect, shade, times } from './kit';
import { flames, haze, rings } from './light';
import type { Maker, Mood, Paint, Piece } from './lit';
import { put, together } from './lit';
import { green } from './overgrown';
import { BASE, FAR } from './shell';

/** What has become of a room: nobody lives there any more, it is on fire, there is a party. */

export type State = 'neon' | 'overgrown' | 'abandoned' | 'burning' | 'haunted' | 'christmas' | 'party' | 'alarm';

/** Said of the place itself, and said anywhere in a wish. */
const SAID: readonly (readonly [State, of: RegExp | undefined, anywhere?: RegExp])[] = [
  [
    'burning',
    /\b(?:burning|blazing|in flames|ablaze)\b/i,
    /\b(?:house|building|room|kitchen|tower|castle|barn|school|library|hotel|church|shop|cabin|hut|mill) (?:is )?(?:on fire|burns|burning|in flames|ablaze)\b|\bhouse fire\b/i,
  ],
  ['christmas', /\b(?:christmas|xmas)\b/i, /\b(?:christmas|xmas|santa)\b/i],
  ['neon', /\b(?:cyberpunk|neon|futuristic)\b/i, /\bcyberpunk\b/i],
  ['party', /\bparty\b/i, /\b(?:birthday|surprise party|new year's eve)\b/i],
  ['alarm', undefined, /\b(?:red alert|alarms?|self-destruct\w*|sirens?)\b/i],
  ['haunted', /\b(?:haunted|cursed|spooky|creepy|eerie)\b/i, /\b(?:ghosts?|haunted|poltergeist|séance|vampires?)\b/i],
  ['overgrown', /\bovergrown\b/i],
  ['abandoned', /\b(?:abandoned|deserted|derelict|ruin\w*|crumbling|forgotten|decay\w*|empty old)\b/i],
];

/**
 * The first entry of `SAID` that fits wins, so its order is a ranking: "a haunted house on fire"
 * is burning, not haunted. The strict words are looked for only in the place and the first
 * sentence, the others in all that is told. A deserted beach in the second sentence therefore
 * leaves a kitchen as it is. Without a match the result is undefined.
 */
export function stateOf({ place = '', told }: Where): State | undefined {
  const own = `${place} ${told.split('. ')[0]}`;
  return SAID.find(([, of, anywhere]) => of?.test(own) || anywhere?.test(told))?.[0];
}

/** Without people colours fade, and ghosts take the warmth out of them. */
const TINTS: Readonly<Partial<Record<State, readonly [string, number]>>> = {
  abandoned: ['#7E8A84', 0.42],
  overgrown: ['#6E8A74', 0.36],
  haunted: ['#3E6E7A', 0.34],
  burning: ['#7A2E2A', 0.3],
  neon: ['#4A2E9E', 0.5],
};
/**
 * States without a tint, and no state at all, give back the very same object; otherwise a new one
 * is made and the old stays untouched. The accent takes only half the tint, 0.21 instead of 0.42
 * when abandoned, so that it still stands out.
 */
export function paintOf(paint: Paint, state?: State): Paint {
  const [colour, part] = (state && TINTS[state]) ?? ['#000000', 0];
  if (!part) return paint;
  const tinted = (tone: string) => mixed(tone, colour, part);
  return {
    wall: tinted(paint.wall),
    trim: tinted(paint.trim),
    floor: tinted(paint.floor),
    wood: tinted(paint.wood),
    accent: mixed(paint.accent, colour, part * 0.5),
    pale: tinted(paint.pale),
  };
}

/**
 * Five spokes 0.39 apart fill a quarter circle, to the right and down from the corner at 0, 0. The
 * threads cross them at 48, 96, 144 and 192, inside the spokes' 200. Their control points lie
 * nearer the corner, at 40 for each 48, which makes the threads sag inwards.
 */
const web = (x: number, y: number, size: number, flip: boolean): Piece =>
  put(
    {
      drawing:
        line(
          times(5, i => `M0 0L${Math.cos(i * 0.39) * 200} ${Math.sin(i * 0.39) * 200}`),
          '#E8F0F4',
          2.5,
          { opacity: 0.5 },
        ) +
        times(4, ring =>
          line(
            times(
              5,
              i =>
                `${i ? `Q${Math.cos((i - 0.5) * 0.39) * (ring + 1) * 40} ${Math.sin((i - 0.5) * 0.39) * (ring + 1) * 40} ` : 'M'}${Math.cos(i * 0.39) * (ring + 1) * 48} ${Math.sin(i * 0.39) * (ring + 1) * 48}`,
            ),
            '#E8F0F4',
            2.5,
            { opacity: 0.45 },
          ),
        ),
    },
    x,
    y,
    size,
    flip,
  );

/** Cracks, weeds, stones that have come down, and dust in the light. */
const forsaken: Maker = m => {
  const crack = shade(m.wall, 0.42);
  return {
    drawing:
      many(6, m.seed + 2, ({ between }, i) => {
        // Steps of 330 with at most 90 either way keep neighbouring cracks at least 150 apart.
        const [x, y] = [-850 + i * 330 + between(-90, 90), between(-780, -480)];
        return line(
          `M${x} ${y}l${between(-30, 30)} 60l${between(-10, 46)} 44l${between(-46, 10)} 70l24 50M${x + 4} ${y + 96}l44 26l14 40`,
          crack,
          5,
          { opacity: 0.75 },
        );
      }) +
      many(7, m.seed + 5, ({ between }, i) => {
        const x = -900 + i * 290 + between(-60, 60);
        // The remainders give the five blades uneven heights without drawing more random numbers:
        // `(k * 29) % 60` is 0, 29, 58, 27, 56. Every tuft has the same five.
        return times(5, k =>
          fill(
            `M${x + k * 13} ${BASE + 14}Q${x + k * 13 - 16 + k * 6} ${BASE - 40 - ((k * 37) % 50)} ${x + k * 16 - 30} ${BASE - 66 - ((k * 29) % 60)}Q${x + k * 13 + 4} ${BASE - 34} ${x + k * 13 + 9} ${BASE + 14}Z`,
            k % 2 ? '#4E7E5A' : '#3A6650',
          ),
        );
      }) +
      many(16, m.seed + 7, ({ between }) => {
        const [x, y, r] = [between(-900, 900), between(BASE + 10, 60), between(10, 34)];
        return fill(
          `M${x - r} ${y}L${x - r * 0.5} ${y - r * 0.8}L${x + r * 0.4} ${y - r * 0.7}L${x + r} ${y}Z`,
          shade(m.wall, between(0.1, 0.3)),
        );
      }),
    light: rings(-80, -420, 620, m.sun, m.hour === 'night' ? 0.35 : 0.55),
    glow: fill('M-560 -1400H-160L420 300H-60Z', m.sun, { opacity: 0.1 }),
    // Dust rises from 0 to -700 and then begins again at the bottom. At 5 to 16 a second, that
    // takes a speck between 44 and 140 seconds.
    alive: seconds =>
      many(18, 9, ({ between }, i) =>
        disc(
          between(-560, 460) + 26 * Math.sin(seconds * 0.4 + i),
          -((between(0, 700) + seconds * between(5, 16)) % 700),
          between(2, 4.5),
          '#FFF0CC',
          undefined,
          { opacity: between(0.25, 0.65) },
        ),
      ),
  };
};

/** Cold light that comes from nowhere, and mist around everybody's feet. */
const ghostly: Maker = m => ({
  drawing: '',
  light: rings(40, -380, 660, '#9AF0D8', 0.5),
  glow: haze(40, -380, 520, '#5EE0C0', 0.28),
  // Discs with a radius of 300 stand 300 apart and sway by 60, so neighbours always overlap and
  // the mist has no holes. Each is very faint because they add up.
  alive: seconds =>
    many(7, m.seed + 1, ({ between }, i) =>
      disc(-900 + i * 300 + 60 * Math.sin(seconds * 0.3 + i), between(-10, 30), 300, '#BFF0E4', between(26, 50), {
        opacity: 0.13,
      }),
    ),
});

/** Fire along the wall, sparks, and smoke below the ceiling. */
const ablaze: Maker = () => ({
  drawing: '',
  light: rings(-420, -200, 900, '#FF9A4A', 1) + rings(460, -200, 900, '#FF9A4A', 1),
  glow: haze(-420, -200, 620, '#FF5A1E', 0.5) + haze(460, -200, 620, '#FF5A1E', 0.5),
  // `x / 90` shifts the time of each fire, so that the four do not flicker alike.
  alive: seconds =>
    [
      [-560, 260, 330],
      [-330, 130, 180],
      [360, 150, 210],
      [600, 280, 360],
    ]
      .map(([x, wide, high]) => put({ drawing: flames(seconds + x! / 90, wide!, high!) }, x!, BASE + 6).drawing)
      .join('') +
    many(22, 8, ({ between }) => {
      // `part` is how much of its life a spark has behind it, from 0 to 1 and over again. Halfway
      // it is 410 up with a radius of 4; at the top it has shrunk to 1.5, so that its leap back to
      // the floor is hardly seen.
      const part = (seconds * between(0.25, 0.6) + between(0, 1)) % 1;
      return disc(between(-780, 780) + 40 * Math.sin(part * 7), -part * 820, 5 * (1 - part) + 1.5, '#FFD27A');
    }) +
    many(16, 5, ({ between }, i) =>
      disc(
        -900 + i * 120 + 40 * Math.sin(seconds * 0.5 + i),
        -830 + between(-20, 60),
        between(110, 190),
        '#1E1018',
        between(60, 110),
        {
          opacity: 0.38,
        },
      ),
    ),
});

/** Bulbs on a string from one end of the room to the other. */
const bulbs = (y: number, colours: readonly string[]): Piece => {
  // Worked out once, and shared by the string, the glow and the bulbs, which so stay together. The
  // sine is 0 at every eighth place, which makes four arcs of 400 that hang down by 46; the power
  // below 1 makes them rounder.
  const places = Array.from({ length: 33 }, (_, i): [number, number] => [
    -800 + i * 50,
    y + 46 * Math.abs(Math.sin((i / 8) * Math.PI)) ** 0.8,
  ]);
  return {
    isWide: true,
    drawing: line(`M${places.map(([x, at]) => `${x} ${at.toFixed(0)}`).join('L')}`, '#2A3E3A', 5),
    glow: places.map(([x, at], i) => haze(x, at + 14, 50, colours[i % colours.length]!, 0.6)).join(''),
    // A bulb is bright for two thirds of each 2.6 seconds and then half as bright, never out.
    // Since 2.1 is about a third of a turn, roughly one in three is dim at a time.
    alive: seconds =>
      places
        .map(([x, at], i) =>
          disc(x, at + 13, 9, colours[i % colours.length]!, 12, {
            opacity: Math.sin(seconds * 2.4 + i * 2.1) > -0.5 ? 1 : 0.5,
          }),
        )
        .join(''),
  };
};

/**
 * Its foot is at 0, 0. The layers are reversed so that the widest, lowest one is drawn first and
 * each higher one covers the top of that below.
 */
const tree: Piece = {
  drawing:
    rect(-20, -60, 40, 60, '#6E4436') +
    [0, 1, 2, 3]
      .map(i =>
        fill(
          `M0 ${-560 + i * 60}L${-90 - i * 34} ${-330 + i * 92}Q0 ${-300 + i * 92} ${90 + i * 34} ${-330 + i * 92}Z`,
          i % 2 ? '#1E6E56' : '#26806A',
        ),
      )
      .reverse()
      .join('') +
    many(20, 4, ({ between, pick }) => {
      // The height comes first because the width depends on it: the tree widens from -580 down, so
      // a bauble may be 43 aside at -460 but 180 at -80.
      const y = between(-460, -80);
      return disc(between(-0.36, 0.36) * (y + 580), y, 13, pick(['#E8443E', '#F0BE4A', '#F4ECD8']));
    }) +
    fill('M0 -626L14 -584L56 -582L22 -556L34 -514L0 -540L-34 -514L-22 -556L-56 -582L-14 -584Z', '#FFD868') +
    [-150, -70, 110]
      .map(
        (x, i) =>
          rect(x - 44, -62 - i * 12, 88, 62 + i * 12, ['#C83A44', '#3E6EA8', '#E0A63E'][i]!, 4) +
          rect(x - 7, -62 - i * 12, 14, 62 + i * 12, '#FFF4E0'),
      )
      .join(''),
  light: rings(0, -330, 620, '#FFD08A', 0.85),
  glow: haze(0, -330, 380, '#FFC85A', 0.3),
  alive: seconds =>
    many(26, 6, ({ between }, i) => {
      const y = between(-500, -70);
      return Math.sin(seconds * 3 + i * 1.7) > -0.3 ? disc(between(-0.38, 0.38) * (y + 580), y, 6, '#FFF2B0') : '';
    }),
};

/** Flags on strings, and balloons that pull at theirs. */
const merry: Maker = m => {
  const all = [m.accent, '#F0BE4A', '#4EB0B8', '#F07AA0'];
  return {
    drawing:
      line('M-800 -640Q-400 -540 0 -640Q400 -540 800 -640', '#FFFFFF', 4) +
      times(32, i => {
        const x = -790 + i * 50;
        // The flags must follow the string above. Its curves have their control points 100 down,
        // and such a curve reaches half of that in the middle, hence 50 here.
        const y = -640 + 50 * Math.abs(Math.sin(((x + 800) / 800) * Math.PI));
        return fill(`M${x} ${y}h38l-19 52Z`, all[i % 4]!);
      }),
    light: rings(0, -500, 900, '#FFE6B0', 0.5),
    alive: seconds =>
      [-560, -490, -430, 470, 540, 610]
        .map((x, i) => {
          // String and balloon share `at` and `y`, so the knot moves along while the lower end
          // stays on the floor, one point for the three on the left and one for those on the
          // right.
          const at = x + 9 * Math.sin(seconds * 1.1 + i);
          const y = -400 - (i % 3) * 60 + 8 * Math.sin(seconds * 0.9 + i * 2);
          return (
            line(`M${x < 0 ? -500 : 540} ${BASE}Q${at - 8} ${y + 170} ${at} ${y + 62}`, '#FFFFFF', 2.5, {
              opacity: 0.7,
            }) +
            disc(at, y, 46, all[i % 4]!, 58) +
            disc(at - 15, y - 20, 10, '#FFFFFF', 15, { opacity: 0.4 })
          );
        })
        .join(''),
  };
};

/** Pink from one side, blue from the other, in lines on the wall. */
const neonlit: Maker = () => ({
  drawing: '',
  light: rings(-560, -460, 800, '#FF4AB0', 0.75) + rings(560, -460, 800, '#2EE0F0', 0.75),
  glow:
    [
      [-1, '#FF4AB0'],
      [1, '#2EE0F0'],
    ]
      .map(([side, tone]) => {
        // Drawn twice, blurred in colour and then thin in white, to look like a glowing tube.
        // `side` mirrors it; the pairs mix numbers and strings, so `Number` and `String` settle
        // the type.
        const d = `M${Number(side) * 250} -620H${Number(side) * 700}V-230`;
        return line(d, String(tone), 15, { blur: 9 }) + line(d, '#FFFFFF', 5);
      })
      .join('') +
    haze(-560, -500, 420, '#FF2E9E', 0.3) +
    haze(560, -500, 420, '#1EC8F0', 0.3),
});

/** Everything turns red, and dark, and red. */
const alarmed: Maker = () => ({
  isWide: true,
  drawing: '',
  light: rings(0, -500, 1100, '#FF6A5A', 0.5),
  // The sine is cut off below 0, so for half of each 1.5 seconds the red rests at 0.06 before it
  // swells to 0.28.
  alive: seconds =>
    rect(-1600, -2000, 3200, 2700, '#E0101E', 0, { opacity: 0.06 + 0.22 * Math.max(0, Math.sin(seconds * 4.2)) }),
});

/** What a room has besides when such a thing has become of it, in the measure of people. */
export function added(m: Mood): Piece {
  // Without a state the piece is empty rather than missing, so callers need no check. The tree
  // alone is scaled by `FAR`, as it stands at the wall.
  switch (m.state) {
    case 'abandoned':
      return together(forsaken(m), web(-640, -700, 1, false), web(700, -740, 1.2, true));
    case 'overgrown':
      return together(forsaken(m), green(m));
    case 'haunted':
      return together(ghostly(m), web(-640, -700, 1, false), web(680, -720, 1.2, true));
    case 'burning':
      return ablaze(m);
    case 'christmas':
      return together(bulbs(-660, ['#FFD868', '#F05A4A', '#6EC8A0', '#6EA8F0']), put(tree, -390, BASE + 14, FAR));
    case 'party':
      return merry(m);
    case 'neon':
      return neonlit(m);
    case 'alarm':
      return alarmed(m);
    default:
      return { drawing: '' };
  }
}
