/*
 * Draws moving sea pictures as strings of SVG: a race over wet sand, a sea that drains away, and a
 * lighthouse with a turning beam. Each drawing function takes the time and a stage, reads the told
 * text with patterns to choose what appears, and joins the pieces from back to front, so later
 * pieces cover earlier ones. Small builders for the church, boat, wave, puddles and shells hold no
 * state and are shared where scenes need the same thing. The exported table ties each drawing
 * function to the patterns and words that describe it. Where a scene has actors, their keys must
 * match the names its drawing function asks the stage for.
 */
import { points, smooth } from '../../../assets/src/lib/path';
import { place } from '../../../assets/src/lib/svg';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  flock,
  line,
  many,
  mix,
  type Player,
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

/** What the sea does: it leaves, it comes back, and it beats on a rock with a light on it. */

const GREY = ['#3E5A6A', '#7A949E', '#C8CCBC', '#EFE2C4'];
const [WET, SAND, WEED, STONE] = ['#8FA5A2', '#CDBD96', '#2E5A4C', '#4A5A62'];

/** It has stood on the bottom for a long time. */
const church = (isNear = false) =>
  rect(-70, -300, 92, 300, STONE) +
  rect(-70, -300, 30, 300, '#62747C') +
  fill('M-82 -296L-24 -430L34 -296Z', '#2E3C46') +
  fill('M22 0V-150L110 -214L230 -150V0Z', '#54666E') +
  fill('M16 -146L112 -222L240 -146L226 -136L112 -200L28 -136Z', '#2E3C46') +
  rect(-44, -262, 36, 56, '#1A242C', 18) +
  [70, 130, 186].map(x => rect(x, -104, 24, 62, '#1A242C', 12)).join('') +
  times(13, i => {
    // The first four strands hang from the top of the tower, x -68 to 1 at y -296. The other nine
    // hang along the hall, staggered over three heights: strand 4 starts at x 24, y -162. Strands
    // for the near church are thinner because ebb enlarges it 1.5 times.
    const [x, y] = [-68 + i * 23, i < 4 ? -296 : -150 - (i % 3) * 12];
    return line(`M${x} ${y}q${i % 2 ? 12 : -12} 34 ${i % 2 ? -4 : 6} ${52 + (i % 4) * 16}`, WEED, isNear ? 8 : 10);
  });

/** As high as a house, with foam on its head; its foot is at 0, 0 and it comes towards us. */
const breaker = (time: number, high: number) =>
  fill(
    smooth(
      points(
        `-1400 40 0, -1400 ${-high * 0.8} .3, -900 ${-high}, -420 ${-high * 0.9}, 60 ${-high * 1.06}, 520 ${-high * 0.92}, 980 ${-high * 1.04}, 1400 ${-high * 0.84} .3, 1400 40 0`,
      ),
    ),
    '#2A6470',
  ) +
  times(5, i =>
    fill(
      smooth(
        points(
          `-1400 ${-high * (0.72 - i * 0.14)} .3, -700 ${-high * (0.82 - i * 0.14) + 8 * sway(time, 3, i / 5)}, 0 ${-high * (0.7 - i * 0.13)}, 700 ${-high * (0.84 - i * 0.14)}, 1400 ${-high * (0.7 - i * 0.14)} .3, 1400 40 0, -1400 40 0`,
        ),
      ),
      ['#34747E', '#3E8289', '#4A9094', '#5A9EA0', '#78B2AE'][i]!,
    ),
  ) +
  many(190, 9, ({ between }, i) => {
    const x = -1300 + i * 14;
    // Up is negative y, so the foam line moves between 0.84 and 1.04 of the height. For a wave 520
    // high that is y -437 to -541, close to the uneven crest of the body drawn before it.
    const top = -high * (0.94 + 0.1 * Math.sin(x / 170));
    return disc(
      x + 12 * sway(time, 3, i / 7),
      top + between(-16, 34) + 10 * sway(time, 5, i / 5),
      between(12, 36),
      i % 3 ? '#FFFFFF' : '#DCECE8',
      undefined,
      { opacity: 0.92 },
    );
  });

/**
 * Both arguments matter for movement: gone is the distance run so far, and the seed stays the same
 * from frame to frame so that a puddle can be followed. The race passes a growing distance, while
 * ebb passes 0 and its puddles lie still.
 */
const puddles = (gone: number, seed: number) =>
  many(26, seed, ({ between }, i) => {
    // The power pulls values towards 0, which is the far end, so more puddles lie far off than
    // near. An even draw of 0.5 becomes about 0.41, which gives a half width of about 157.
    const depth = between(0, 1) ** 1.3;
    const wide = mix(60, 300, depth);
    // Near puddles slide at full speed and far ones at a quarter of it, which gives the sand its
    // depth. The remainder is taken twice because JavaScript keeps the minus sign: 100 - 1300 is
    // -1200, adding 2600 gives 1400, and the result is x 100. With one remainder, puddles would
    // run off to the left and not come back.
    const x = ((((between(0, 2600) - gone * mix(0.25, 1, depth)) % 2600) + 2600) % 2600) - 1300;
    return disc(x, mix(120, 470, depth), wide, i % 3 ? '#DDE6DC' : WET, wide * 0.06, { opacity: 0.8 });
  });
const shells = (gone: number) =>
  many(16, 31, ({ between }, i) => {
    // The same wrap as for puddles, but at 1.05 times the distance, a little faster than the
    // nearest puddle, since these lie close to the front.
    const x = ((((between(0, 2600) - gone * 1.05) % 2600) + 2600) % 2600) - 1300;
    const y = between(330, 460);
    return i % 2
      ? place(
          times(5, j => place(rect(-5, -28, 10, 30, '#E0603A', 5), { turn: j * 72 })),
          { x, y, scale: 0.9 },
        )
      : fill(`M${x - 30} ${y}q8 -40 30 -46q24 6 30 46Z`, WEED);
  });

const COATS = ['a white horse', 'a black horse', 'a brown horse'];
/**
 * Both riders and race test this pattern, so the extra horse is declared whenever race may ask for
 * it. It must stay without a g flag, because a global pattern remembers its last position and
 * repeated tests of the same text would give different answers.
 */
const OVERTAKES = /\b(?:overtak\w*|catch\w* up|from last|pass(?:es|ing) (?:them|the others|all))\b/;
/**
 * Builds the actors that race asks for by key: horse0 to horse2, and horse3 as well when the text
 * speaks of overtaking. With riders, the person is the actor and the coat is the mount; without
 * them, the horse itself is the actor. The list of people has four entries, so adding a fifth
 * horse needs a fifth person too.
 */
const riders = (told: string): Record<string, Player> => {
  const isAlone = /\b(?:no rider|without (?:a )?riders?|wild|riderless|alone)\b/.test(told);
  // The colour of a mare named in the text goes to the horse that comes from behind. With no such
  // mare it is grey, which keeps it apart from the other three.
  const last = /\b(black|brown|white) mare\b/.exec(told)?.[1] ?? 'grey';
  return Object.fromEntries(
    [...COATS, ...(OVERTAKES.test(told) ? [`a ${last} horse`] : [])].map((coat, i) => [
      `horse${i}`,
      {
        told: isAlone
          ? coat
          : [
              'a woman in a blue coat',
              'a woman in a purple coat',
              'a young man in a red shirt',
              'a girl in a yellow coat',
            ][i]!,
        size: 0.36,
        looks: { run: isAlone ? { gait: 'run', count: 5 } : { mount: coat, gait: 'run', count: 5 } },
      },
    ]),
  );
};

/** Out to the drowned church and home, before the sea remembers. */
function race(time: number, stage: Stage) {
  const { told } = stage;
  // The order of the tests matters. "A lone white horse" gives 1, but "the last horse overtakes
  // the others" contains "others", so it skips the single case and falls through to 6. Four, five
  // or an unnumbered group also give 6.
  const count =
    /\b(?:one|an?|the|last|lone|her|his|my) (?:[\w-]+ ){0,2}(?:horse|mare|rider|jockey)\b/.test(told) &&
    !/\b(?:horses|others|six|five|four|three)\b/.test(told)
      ? 1
      : /\btwo\b/.test(told)
        ? 2
        : /\bthree\b/.test(told)
          ? 3
          : 6;
  // A wave needs its own word, or a word for the sea followed within 20 characters by one of
  // coming or returning. A comma or full stop between them breaks the match, so the two must
  // belong to the same phrase.
  const hasWave =
    /\bwaves?\b|\btsunami\b|\b(?:sea|water|tide|ocean)[^.,]{0,20}\b(?:comes?|coming|return\w*|behind|back|chas\w*)/.test(
      told,
    );
  const gone = time * 2600;
  // The span ends at 1.25, so at time 1 the wave is still growing. Without a wave this stays 0.
  const near = hasWave ? done(time, 0, 1.25) : 0;
  // Each spot is x, the y of the feet, and the height. The last spot of each list is the lowest
  // and largest, so it is drawn over the others; keep that order, since race also treats the last
  // horse used as the one that overtakes.
  const spots =
    count === 1
      ? [[-10, 400, 520]]
      : count <= 3
        ? [
            [-330, 330, 370],
            [250, 372, 440],
            [-60, 440, 500],
          ]
        : [
            [-560, 250, 250],
            [-60, 238, 240],
            [420, 262, 262],
            [-330, 352, 350],
            [230, 368, 372],
            [-640, 462, 470],
          ];
  const overtakes = OVERTAKES.test(told) && count > 1;
  const horses = spots.slice(0, count).map(([x, y, high], i) => {
    // Whoever was last has all of the picture to come from behind.
    const isLast = overtakes && i === count - 1;
    // The overtaking horse gains 1020 units: with six horses it goes from x -700 to 320. Meanwhile
    // the others drop back by 90. Without overtaking they only sway, each at its own phase, and
    // the fifth slowly pulls ahead.
    const lead = isLast
      ? mix(-60, 960, turned(time, stage))
      : 60 * sway(time, 1, i * 0.17) + (overtakes ? -90 * time : i === 4 ? 120 * time : 0);
    // The shadow goes first so that the horse stands on it, and both use the same lead so they
    // stay together. The i % 3 reuses three actors for up to six horses, and the step offset keeps
    // the copies from running in time with each other. The overtaker takes horse3, which riders
    // declares under the same pattern.
    return (
      disc(x! + lead, y! + 4, high! * 0.62, '#3A4A4A', high! * 0.05, { opacity: 0.35 }) +
      stage.player(`horse${isLast ? 3 : i % 3}`, {
        x: x! + lead,
        y: y!,
        high: high! * 0.92,
        look: 'run',
        step: time * 9 + i * 0.23,
      }) +
      many(8, i + 4, ({ between }) => {
        // Each drop runs its own cycle from 0 to 1, nine times per unit of time, like the step of
        // the horse. It drifts back to the left and fades as it goes. Its height follows own * (1
        // - own), which peaks at 0.25, so for a horse 470 high it rises about 70.
        const own = (time * 9 + between(0, 1)) % 1;
        return disc(
          x! + lead - high! * (0.2 + own * 0.8) * between(0.5, 1.1),
          y! - own * (1 - own) * high! * 0.6,
          high! * between(0.012, 0.034),
          '#F4F6EC',
          undefined,
          { opacity: 1 - own },
        );
      })
    );
  });
  // The sand must come after the wave and the church, because it hides their feet below y 112. The
  // church shifts only 320 units while the nearest ground passes by 2600, so it seems far away.
  const scene =
    sky(GREY, -450, 110) +
    shine(430, 10, 420, '#FFF0C8', 0.8) +
    (hasWave ? place(breaker(time, mix(120, 520, near)), { y: 112 }) : rect(-1300, 84, 2600, 40, '#5A8890')) +
    place(church(), { x: mix(380, 60, time), y: 130, scale: 0.72 }) +
    rect(-1300, 112, 2600, 1200, SAND) +
    rect(-1300, 112, 2600, 60, WET, 0, { opacity: 0.6 }) +
    puddles(gone, 6) +
    (/\bboats?\b/.test(told)
      ? times(4, i =>
          place(boat(['#B8483A', '#2E5A72', '#C88A3A', '#5A7A52'][i]!, false), {
            x: ((((i * 700 - gone * 0.42) % 2800) + 2800) % 2800) - 1400,
            y: 206 + (i % 2) * 14,
            scale: 0.52,
            turn: i % 2 ? 24 : -26,
          }),
        )
      : '') +
    shells(gone) +
    horses.join('') +
    (hasWave ? shine(0, 110, 900, '#E4F2EE', 0.3 * near) : '') +
    flock(8, 3, (time * 0.8 + 0.1) % 1, { x: -500, y: 40, far: 800, colour: '#F8F8F0' });
  // The shake of 4 units moves the scene but not the darkened edges, which are added outside it.
  return place(seen(scene, 1.02, 0, 8), { y: 4 * Math.sin(time * 110) }) + edges(0.45);
}

/**
 * The mast comes first so that the hull covers its foot. Since race uses this constant from
 * further up, race must not be called while the module is still loading.
 */
const boat = (tone: string, hasSail: boolean) =>
  rect(-8, -330, 16, 250, '#5A3E2E') +
  (hasSail
    ? fill('M14 -320Q150 -220 140 -110H14Z', '#F2E8D0')
    : line('M0 -320L-150 -90M0 -320L160 -90', '#5A4A42', 4)) +
  fill('M-190 -96Q-150 20 -60 30H80Q160 20 196 -110Q90 -80 0 -80T-190 -96Z', tone) +
  fill('M-186 -84Q-90 -62 0 -62T190 -96L184 -70Q90 -40 0 -40T-176 -58Z', '#F2E8D0');

/** It does it fast, like somebody who has remembered a pan on the stove. */
function ebb(time: number, stage: Stage) {
  // The draining follows t, while the bobbing, the birds and the slow camera follow plain time, so
  // they carry on whatever the water does.
  const t = turned(time, stage);
  const out = done(t, 0.08, 0.7);
  // Round a church it sinks first, and then it goes behind it.
  const [sinks, leaves] = [done(t, 0.04, 0.48), done(t, 0.44, 0.8)];
  const hasChurch = /\b(?:church\w*|steeple|spire|bell tower|chapel)\b/.test(stage.told);
  // This is the y of the water's edge. Round a church it falls from 480 to 334, just under the
  // church's foot at 330, and then withdraws to 96; otherwise it goes straight from 420 to 96. It
  // must not go above 94, where the water rectangle starts, or its height would turn negative.
  const shore = hasChurch ? mix(mix(480, 334, sinks), 96, leaves) : mix(420, 96, out);
  // Each row is x, y, scale, final tilt and colour. The as const keeps them as tuples, so the
  // numbers and the colour keep their own types when unpacked. The church fills the middle, so
  // only two boats are used then, one on either side.
  const boats = hasChurch
    ? ([
        [-580, 330, 0.8, -64, '#B8483A'],
        [600, 290, 0.62, 62, '#2E5A72'],
      ] as const)
    : ([
        [-560, 300, 0.8, -64, '#B8483A'],
        [-60, 372, 1.06, 58, '#2E5A72'],
        [520, 330, 0.9, -60, '#C88A3A'],
        [260, 214, 0.5, 62, '#5A7A52'],
      ] as const);
  // Boats lower in the picture are nearer and touch ground first: the one at y 372 settles from
  // 0.218 to 0.438, the one at 214 from 0.376 to 0.596. As it settles, the rocking fades out while
  // the tilt grows in.
  const afloat = boats.map(([x, y, size, tip, tone], i) => {
    // It sits down as soon as there is nothing below it.
    const down = done(t, 0.12 + (470 - y) / 1000, 0.34 + (470 - y) / 1000);
    const bob = (1 - down) * 9 * sway(time, 4, i / 4);
    return place(boat(tone, i % 2 === 0), {
      x,
      y: y + bob + 6 * down,
      scale: size,
      turn: tip * 0.42 * down + (1 - down) * 3 * sway(time, 3, i / 3),
    });
  });
  // The distant church must be drawn before the water. At the start its foot is at 410 and its tip
  // at about 75, so the water from 94 down leaves only some 20 units of spire showing.
  const scene =
    sky(GREY, -450, 100) +
    shine(-420, -40, 480, '#FFF0C8', 0.8) +
    rect(-1300, 96, 2600, 1300, SAND) +
    puddles(0, 6) +
    shells(0) +
    times(9, i => rect(-700 + i * 64, 214 + (i % 2) * 4, 58, 26, '#6A7474', 4)) +
    // Only its spire was above the water.
    (hasChurch ? '' : place(church(), { x: 60, y: mix(410, 196, out), scale: 0.78 })) +
    rect(-1300, 94, 2600, shore - 94, '#3E7A86') +
    times(12, i => {
      // Ripples are dropped once the edge comes within 16 units of them. With the edge at 420 all
      // twelve show, at 200 only three, and at 96 none. The multiplied remainder scatters them
      // sideways without any random draw.
      const y = 106 + i * 27;
      return y < shore - 16 ? line(`M${-1200 + ((i * 397) % 2300)} ${y}q60 -10 130 0`, '#8CBCC0', 6) : '';
    }) +
    line(
      `M-1300 ${shore}Q-1050 ${shore + 16 * (1 - out)} -800 ${shore + 14 * (1 - out)}T-300 ${shore - 10 * (1 - out)}T200 ${shore + 16 * (1 - out)}T700 ${shore - 14 * (1 - out)}T1300 ${shore}`,
      '#F4FAF6',
      mix(26, 6, out),
    ) +
    (hasChurch ? place(church(true), { x: -60, y: 330, scale: 1.5 }) : '') +
    // The water that is still before it.
    (hasChurch && leaves === 0
      ? rect(-1300, mix(40, 330, sinks), 2600, shore - mix(40, 330, sinks) - 9, '#3E7A86') +
        times(12, i => {
          // These ripples ride on the front water, whose top sinks from 40 towards 330. Halfway,
          // the first is at 201 and the edge at 407, so six fit. The front water goes when leaving
          // begins at 0.44, before sinking ends at 0.48; fully sunk, its height would be 334 - 330
          // - 9, below zero.
          const y = mix(40, 330, sinks) + 16 + i * 32;
          return y < shore - 20 ? line(`M${-1200 + ((i * 397) % 2300)} ${y}q60 -10 130 0`, '#8CBCC0', 6) : '';
        })
      : '') +
    afloat.join('') +
    flock(7, 3, (time * 0.8 + 0.1) % 1, { x: -500, y: 40, far: 800, colour: '#F8F8F0' });
  return seen(scene, mix(1, 1.12, done(time, 0.3, 1)), 30 * time, 20 * time) + edges(0.45);
}

/** A light on a rock, and what it falls on each time it comes round. */
function lighthouse(time: number, stage: Stage) {
  const { told } = stage;
  const isCalm = /\b(?:calm|quiet|peaceful|sunny|still)\b/.test(told);
  // Bad weather is the default: only a calm text with no word for rain or storm stays dry. Sky,
  // clouds, wave height and splashes follow isCalm alone.
  const hasRain = /\b(?:rain|storm|thunder|gale)/.test(told) || !isCalm;
  const isOut = /\b(?:goes|go|going|turns?|switch\w*) (?:out|off|dark)\b/.test(told);
  const hasKeeper = /\b(?:man|keeper|somebody|someone|figure|woman|ghost)\b/.test(told);
  const isGone = /\b(?:gone|disappear\w*|vanish\w*|not there|no longer)\b/.test(told);
  const hasBoat = /\b(?:row\w*|boat|rowed)\b/.test(told);
  const rounds = 3;
  // The fraction of the present turn: at 0 the beam points to the side, at 0.25 straight at us, at
  // 0.75 away from us.
  const turn = (time * rounds) % 1;
  const angle = turn * Math.PI * 2;
  // The lamp goes dark between 0.5 and 0.56. The beams, the lantern glass, the glow and the final
  // darkening all use this value, so they go out together.
  const lit = isOut ? 1 - done(time, 0.5, 0.56) : 1;
  // To the side it is as long as the picture, and towards us it blinds.
  const [across, toUs] = [Math.cos(angle), Math.max(0, Math.sin(angle)) ** 6];
  // Called with 1 and -1 for two opposite beams. One that is nearly end-on is left out, and the
  // strength starts near zero there, so it doesn't pop in. With across at 0.5 the half opening is
  // 150 + 210 = 360 and the strength 0.8.
  const beam = (side: number) => {
    const long = side * across;
    if (Math.abs(long) < 0.06) return '';
    const far = 1700 * Math.sign(long);
    // The more it turns to us, the wider it opens.
    const open = 150 + 420 * (1 - Math.abs(long));
    const strength = lit * Math.min(1, 1.6 * Math.abs(long));
    return (
      fill(`M0 -16L${far} ${-open - 60}V${open - 60}L0 16Z`, '#FFE9A0', { opacity: 0.34 * strength }) +
      fill(`M0 -8L${far} ${-open * 0.45 - 60}V${open * 0.45 - 60}L0 8Z`, '#FFF6D0', { opacity: 0.4 * strength })
    );
  };
  // The tower moves right to make room for a boat. The height falls inside the lantern of the
  // tower placed at y -180, so the two must be changed together.
  const [x, top] = [hasBoat ? 260 : 60, -236];
  // Counts finished turns as 0, 1 and 2, so a vanishing keeper is missing from time 2/3 on.
  const row = Math.floor(time * rounds);
  // The last time he isn't there any more.
  const isThere = hasKeeper && !(isGone && row >= rounds - 1);
  // Each of the 14 pieces is 186 wide, a crest and its mirrored trough, so the row spans 2604 and
  // just covers the picture. The shape is filled down to 1300, so a later wave hides the foot of
  // whatever was drawn before it.
  const waves = (y: number, high: number, tone: string, speed: number, ahead: number) =>
    fill(
      `M-1300 1300V${y}${times(14, i => `q${46} ${-high * (1 + 0.4 * sway(time, speed, i / 5 + ahead))} 93 0t93 0`)}V1300Z`,
      tone,
    );
  const splash = (at: number, px: number, py: number) => {
    // Three bursts per unit of time, with at shifting the cycle so that the two sides don't break
    // together. The factor 4 * own * (1 - own) reaches 1 halfway, so the highest drops rise 250.
    const own = (time * 3 + at) % 1;
    return many(18, 5 + px, ({ between }) => {
      const [dx, up] = [between(-1, 1), between(0.4, 1)];
      return disc(
        px + dx * 150 * own,
        py - 250 * up * 4 * own * (1 - own),
        between(6, 20) * (1 - own * 0.6),
        '#E4F0F4',
        undefined,
        { opacity: 0.85 * (1 - own) },
      );
    });
  };
  const scene =
    sky(isCalm ? ['#0C1434', '#24366A', '#4A5E90'] : ['#070B18', '#142034', '#2A3C50']) +
    starlight(isCalm ? 60 : 0, 60, { seed: 8 }) +
    many(isCalm ? 3 : 12, 5, ({ between }) => {
      const cx = between(-1000, 1000);
      return disc(cx + 30 * sway(time, 1, cx), between(-460, -250), between(160, 320), '#1C2A3C', between(50, 90), {
        opacity: 0.7,
      });
    }) +
    place(beam(1) + beam(-1), { x, y: top }) +
    waves(196, isCalm ? 8 : 20, '#1E3A4C', 2, 0) +
    fill(
      smooth(
        points(`${x - 420} 420 .3, ${x - 300} 240, ${x - 120} 176, ${x + 130} 170, ${x + 280} 250, ${x + 420} 420 .3`),
      ),
      '#1A222C',
    ) +
    fill(
      smooth(points(`${x - 300} 330 .3, ${x - 200} 246, ${x - 60} 190, ${x - 20} 260, ${x - 140} 400 .3`)),
      '#2C3844',
    ) +
    place(
      fill('M-84 420L-58 0H58L84 420Z', '#E8E2D4') +
        fill('M20 0H58L84 420H30Z', '#A8A49C') +
        fill('M-78 326L-72 230H72L78 326ZM-66 130L-60 40H60L66 130Z', '#C23A34') +
        fill('M26 326L24 230H72L78 326ZM24 130L22 40H60L66 130Z', '#8A2426') +
        rect(-12, 170, 24, 36, '#FFD98A', 12) +
        rect(-22, 350, 44, 70, '#3A2A2A', 20) +
        rect(-92, -14, 184, 18, '#1E2630', 4) +
        line('M-88 -14V-52M-44 -14V-52M0 -14V-52M44 -14V-52M88 -14V-52M-92 -52H92', '#2C3642', 6) +
        rect(-46, -104, 92, 90, '#33404C', 4) +
        rect(-38, -98, 76, 78, '#FFE9A0', 4, { opacity: 0.25 + 0.75 * lit }) +
        line('M-14 -98V-20M14 -98V-20', '#33404C', 5) +
        fill('M-60 -102Q0 -176 60 -102Z', '#C23A34') +
        disc(0, -146, 9, '#1E2630'),
      { x, y: -180 },
    ) +
    (isThere
      ? place(
          rect(-11, -44, 22, 44, '#0E141C', 8) +
            disc(0, -54, 11, '#0E141C') +
            fill('M-16 -58H16L10 -68H-10Z', '#0E141C'),
          { x: x - 66, y: -192, scale: 1.2 },
        )
      : '') +
    shine(x, top, 150 + 620 * toUs, '#FFF0B4', (0.55 + 0.35 * toUs) * lit) +
    waves(350, isCalm ? 10 : 34, '#173040', 3, 0.3) +
    (isCalm ? '' : splash(0, x - 320, 372) + splash(0.45, x + 300, 380)) +
    (hasBoat
      ? place(
          fill('M-210 -34Q-180 50 -90 56H100Q190 46 220 -44Q80 -6 0 -6T-210 -34Z', '#9A4A36') +
            stage.player('rower', { x: -60, y: 34, high: 250, look: 'row', step: time * 3, flip: true }) +
            stage.player('guest', { x: 110, y: 34, high: 250, look: 'sit', flip: true }) +
            fill('M-210 -34Q-180 50 -90 56H100Q190 46 220 -44L214 -20Q80 22 0 22T-204 -12Z', '#7A3428') +
            line(`M-70 -60L${-170 - 60 * sway(time, 3)} ${60 + 20 * sway(time, 3, 0.25)}`, '#D8B88A', 12),
          { x: mix(-520, -330, time), y: 330 + 18 * sway(time, 3), turn: 5 * sway(time, 3, 0.2), scale: 1.15 },
        )
      : '') +
    waves(424, isCalm ? 12 : 40, '#0F2230', 2, 0.6) +
    (hasRain
      ? many(90, 12, ({ between }) => {
          // The rounding gives each drop a whole number of falls, so at time 1 it is back where it
          // was at 0 and the loop has no jump.
          const fall = (time * Math.round(between(9, 14)) + between(0, 1)) % 1;
          const px = between(-1100, 1100) - 90 * fall;
          return line(`M${px} ${-470 + 960 * fall}l-9 48`, '#C8DCE8', 2.5, { opacity: 0.45 });
        })
      : '');
  // With a keeper, the view closes in on the balcony and arrives at time 0.5, before he can
  // disappear.
  const focus = hasKeeper ? mix(1.15, 1.75, done(time, 0, 0.5)) : 1.02;
  return (
    seen(scene, focus, hasKeeper ? x - 10 : 0, hasKeeper ? mix(-20, -150, done(time, 0, 0.5)) : 0) +
    dark(isOut ? 0.5 * (1 - lit) : 0) +
    edges(0.5)
  );
}

const WATER = 'sea ocean water wave tide storm wind foam beach shore sand coast bottom mile mud seaweed weed alga';

/**
 * Only race and lighthouse declare players, since ebb draws no actors. The satisfies check holds
 * each entry to Tableau while keeping the exact keys in the exported type.
 */
export const sea = {
  race: {
    tells: [
      /\b(?:horses?|mare|jockeys?|riders?)\b/,
      /\b(?:sea|ocean|seabed|sea-bed|tide|waves?|wet sand|drowned|seaweed)\b/,
      /\b(?:rac|gallop|rid|run|chas|behind|come|coming|home|flee)/,
    ],
    unless: /\b(?:nose|neck|stands? alone|standing|jump\w*|fall\w*|into the sea)\b/,
    shows: `${WATER} low fishing boat lie lying side round around last blind begin overtake other all catch pass horse mare jockey rider race gallop ride run chase come return flee home six church tower bell roof village distance drown escape people woman man girl hoof splash go leave catch front`,
    players: riders,
    draw: race,
  },
  ebb: {
    tells: [
      // It is the sea that leaves, and not a ship.
      /\b(?:sea|ocean|water|tide) (?:[a-z]+ ){0,2}?(?:goes|going|go|is going|leaves?|leaving|disappears?|vanish\w*|pulls? (?:back|away)|retreat\w*|runs? (?:out|away)|drain\w*|is gone)\b/,
      /\b(?:\w{0,7}boats?|ships?|church|steeple|spire|chapel|bottom)\b/,
    ],
    unless: /\b(?:tentacles?|monster|kraken|pulls? the|horses?|man|woman|boy|girl|they|goes down|sink\w*|lighthouse)\b/,
    shows: `${WATER} stick steeple spire chapel low reveal again slow slowly go leave disappear vanish pull retreat run drain empty boat ship church roof tower fishing fall sit lie tip side far see appear come fast minute village`,
    draw: ebb,
  },
  lighthouse: {
    tells: [/\blighthouse\b/, /\b(?:storm|rain|waves?|light|beam|night|sea|rock|loop|lamp|row\w*)\b/],
    unless:
      /\b(?:inside|room|stairs|table|logbooks?|kitchen|climbs?|climbing|writes?|punch\w*|runs?|ghost ship|lights the|built|meet|kiss\w*)\b/,
    shows: `${WATER} lighthouse beam lamp rock cliff rain thunder cloud star moon go turn come round crash hit beat move shine sweep man keeper somebody figure railing rail balcony stand see disappear vanish boat rower row rowing inspector detective police woman scarf two people fight switch last ship reach pull`,
    // This pattern must accept whatever hasBoat accepts in lighthouse, because that is when the
    // rower and the guest are asked for. The look names row and sit must match the ones used there
    // too.
    players: (told): Record<string, Player> =>
      /\b(?:row\w*|boat|rowed)\b/.test(told)
        ? {
            rower: {
              told: 'a man with a beard in a dark blue jumper',
              looks: { row: { pose: 'row', feel: 'calm', count: 6 } },
            },
            guest: {
              told: 'a woman with brown hair in a yellow scarf',
              looks: { sit: { pose: 'sit', feel: 'worry' } },
            },
          }
        : {},
    draw: lighthouse,
  },
} satisfies Record<string, Tableau>;
