/*
 * Draws two short scenes as SVG strings for a moment in time: someone taking off a helmet on
 * another planet, and a door standing alone in open country. Words in `told` choose the palette,
 * the number of suns or moons, who is there and what they feel. Each draw function turns time into
 * overlapping phases, works out positions from them, then joins the shapes back to front, since
 * later SVG paints over earlier. `worlds` at the end pairs each draw function with the patterns
 * and words that describe its subject. Nothing is kept between frames, so the same inputs have to
 * give the whole picture again.
 */
import { group, place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import {
  disc,
  done,
  edges,
  fill,
  fits,
  line,
  many,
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
import { hills } from './lands';
import { oneIn } from './pair';
import { glove, helmet, SUIT, suitBack } from './spacers';
import { visage } from './visage';
import { WORN } from './words';

/** Other planets, and whoever is the first to breathe there. */

interface World {
  sky: string[];
  far: string;
  land: string;
  near: string;
  /**
   * Tints more than the sun: the glow of moons, the blowing dust and the light through the steel
   * door take it too.
   */
  light: string;
  /**
   * Left out where nothing grows; `landscape` then draws no plants at all.
   */
  leaf?: string;
}
const RED: World = {
  sky: ['#6A3048', '#C8644E', '#F4A870', '#FFDCA4'],
  far: '#A8564A',
  land: '#BE6A48',
  near: '#8A4234',
  light: '#FFF0CC',
};
const STRANGE: World = {
  sky: ['#2A2E70', '#6E5AAE', '#E89AB4', '#FFE0C4'],
  far: '#6A5AA0',
  land: '#4A7A94',
  near: '#2C5470',
  light: '#FFF4DC',
  leaf: '#5AE0C4',
};
/**
 * The spread has to stay first so that the colours below it win; `light` and `leaf` are the ones
 * still taken from `STRANGE`.
 */
const GREEN: World = {
  ...STRANGE,
  sky: ['#3E86A8', '#8ACCC4', '#E8F0C0'],
  far: '#5A9A90',
  land: '#4E9A6A',
  near: '#2E6A50',
};

/**
 * Green is asked first, so "trees on a red planet" gives `GREEN`. The patterns have no `i` flag,
 * so `told` has to be in lower case: "Mars" with a capital would fall through to `STRANGE`.
 */
const worldIn = (told: string): World =>
  /\b(?:green|jungle|forest|plants?|trees?|meadow)\b/.test(told)
    ? GREEN
    : /\b(?:red|mars|desert|sand\w*|dunes?|dust\w*|orange|rust\w*)\b/.test(told)
      ? RED
      : STRANGE;

/** What stands in its sky: as many suns or moons as were counted. */
export function above(told: string, light: string) {
  // One word may stand between number and noun: "two pale moons" counts 2, but "two big pale
  // moons" counts 1. Two is tried before three, so "three suns and two moons" gives 2.
  const count = /\b(?:two|double|twin|2) (?:\w+ )?(?:suns?|moons?)\b/.test(told)
    ? 2
    : /\b(?:three|3) (?:\w+ )?(?:suns?|moons?)\b/.test(told)
      ? 3
      : 1;
  // One mention of a moon turns all of them into moons: "two suns" draws two suns, "two suns and a
  // moon" draws two moons.
  const areMoons = /\bmoons?\b/.test(told);
  return times(count, i => {
    // There are as many places as the highest count, 3. A higher count would need another row
    // here, or unpacking the missing one would throw.
    const [x, y, r] = [
      [-420, -250, 86],
      [360, -320, 56],
      [-150, -360, 34],
    ][i] as [number, number, number];
    return areMoons
      ? shine(x, y, r * 3, light, 0.35) +
          disc(x, y, r, '#F4E4D4') +
          disc(x - r * 0.3, y - r * 0.2, r * 0.2, '#D8BEB0') +
          disc(x + r * 0.3, y + r * 0.3, r * 0.28, '#D8BEB0')
      : shine(x, y, r * 5, light, 0.85) + disc(x, y, r, i === 1 ? '#FFE2A0' : '#FFFBEA');
  });
}

/**
 * Sky, suns, far hills and peaks come before the nearer ground, so each layer hides the feet of
 * the one behind it. The remainder in the peaks makes uneven heights without chance: their tops
 * lie at 20, -53, -16, -89 and -52.
 */
function landscape(world: World, told: string, time: number) {
  return (
    sky(world.sky, -450, 300) +
    above(told, world.light) +
    hills(130, world.far, 4) +
    times(5, i =>
      fill(
        `M${-900 + i * 420} 190L${-850 + i * 420} ${20 - ((i * 73) % 110)}L${-790 + i * 420} ${40 - ((i * 73) % 110)}L${-700 + i * 420} 190Z`,
        world.far,
      ),
    ) +
    hills(230, world.land, 1) +
    (world.leaf
      ? many(14, 7, ({ between }, i) => {
          const x = between(-900, 900);
          // Plants that would stand within 200 of the middle are dropped, which keeps the space
          // behind the figure clear. So 14 is the most there can be, not the number drawn.
          return Math.abs(x) < 200
            ? ''
            : line(`M${x} 330Q${x + 20} 240 ${x + 30 + 8 * sway(time, 1, i / 9)} ${between(150, 210)}`, world.near, 9) +
                shine(x + 30, 180, 50, world.leaf!, 0.8);
        })
      : '') +
    hills(350, world.near, 2)
  );
}

const ABOVE = 'M-600 -900H600V226H-600Z';
const SAYS_DOOR = /\b(?:doors?|hatch|airlock|gate)\b/;

/** A steel door, and all of the light that was behind it. */
function outside(time: number, told: string, world: World) {
  // `time` here is the door's own share of the film, already stretched to 0 to 1 by `unhelmets`.
  const open = done(time, 0.2, 0.8);
  // `side` is -1 for the left leaf and 1 for the right. Each is 330 wide and slides 310 outwards,
  // so nearly all of it ends up behind the wall.
  const leaf = (side: number) =>
    place(
      rect(side > 0 ? 0 : -330, -420, 330, 800, '#4A5668') +
        rect(side > 0 ? 0 : -26, -420, 26, 800, '#E0B03A') +
        times(10, i => fill(`M${side > 0 ? 0 : -26} ${-410 + i * 80}l26 -30v34l-26 30Z`, '#1E242E')) +
        times(3, i => rect(side > 0 ? 70 : -260, -360 + i * 250, 190, 190, '#3A4454', 18)) +
        line(side > 0 ? 'M44 -60V60' : 'M-44 -60V60', '#8A96A8', 20),
      { x: side * 310 * open },
    );
  // The wall with its hole is painted after the leaves, as it has to cover them when they slide
  // apart. The light on the floor and the glow grow with `open`, while the reaching arm goes down
  // by the same amount.
  return (
    landscape(world, told, time) +
    leaf(-1) +
    leaf(1) +
    fill('M-1300 -1300H1300V1300H-1300ZM-320 -410V380H320V-410Z', '#232B38', { fillRule: 'evenodd' }) +
    line('M-330 380V-420H330V380', '#5A6678', 30) +
    times(8, i => rect(i < 4 ? -720 + i * 96 : 440 + (i - 4) * 96, -300, 12, 640, '#1A212C')) +
    fill('M-330 380H330L620 1300H-620Z', world.light, { opacity: 0.5 * open }) +
    shine(0, 0, 760, world.light, 0.5 * open) +
    place(suitBack(0, { reach: 1 - open }), { y: 420, scale: 0.92 })
  );
}

/** Up over the head, and then there is air, or there isn't. */
function unhelmets(time: number, stage: Stage) {
  const { told } = stage;
  const world = worldIn(told);
  const hasDoor = SAYS_DOOR.test(told) && !stage.isLoop;
  // With a door, the first 0.34 of the film belongs to `outside`, where 0.17 becomes 0.5, and `t`
  // is stretched over the rest. A loop never gets the door, so its `start` is 0.
  const start = hasDoor ? 0.34 : 0;
  if (time < start) return outside(time / start, told, world) + edges(0.5);
  const t = (turned(time, stage) - start) / (1 - start);
  const own = oneIn(told);
  // Whoever is not a man has long hair, unless it is called short: "short hair" and "short brown
  // hair" both count.
  const one = { ...own, isLong: !own.isMan && !/\bshort (?:\w+ )?hair/.test(told) };
  const isOld = /\b(?:old|elderly|50|60|70)\b/.test(told);
  const laughs = /\b(?:laugh\w*|joy\w*|happy|happily|giggl\w*)\b/.test(told);
  const weeps = /\b(?:cry|cries|crying|tears?|weep\w*|sob\w*)\b/.test(told);
  // Hands reach the helmet, lift it, then carry it aside. `over` starts at 0.32, just before `up`
  // ends at 0.34, so the helmet doesn't stop in the air between the two.
  const [hands, up, over] = [done(t, 0.02, 0.14), done(t, 0.16, 0.34), done(t, 0.32, 0.5)];
  // One breath: it fills from 0.44, is held from 0.54 to 0.6 and is gone by 0.7, just as `feels`
  // sets in.
  const breath = done(t, 0.44, 0.54) - done(t, 0.6, 0.7);
  const feels = done(t, 0.66, 0.8);
  const shakes = laughs ? feels * 7 * Math.abs(sway(t, 8)) : 0;
  // The helmet follows a quadratic curve from above the head, pulled towards (640, -300), down to
  // (250, 430). With `up` at 1 and `over` at 0.5 it is at (382.5, -162.5), with scale 0.81 and
  // turned by 12.
  const cap = {
    x: 2 * over * (1 - over) * 640 + over ** 2 * 250,
    y: (1 - over) ** 2 * mix(0, -480, up) + 2 * over * (1 - over) * -300 + over ** 2 * 430,
    scale: mix(1, 0.62, over),
    turn: 24 * over,
  };
  // Both hands follow the helmet's rim, and the grip narrows as `cap.scale` shrinks. The left one
  // lets go between 0.33 and 0.42 and returns to rest, swinging out by up to 260 on the way; the
  // right one holds on to the end. This reads `cap`, so the two move together.
  const hand = (side: number) => {
    const goes = side < 0 ? done(t, 0.33, 0.42) : 0;
    const grip = { x: cap.x + side * 238 * cap.scale, y: cap.y + 10 };
    const far = side < 0 ? mix(hands, 0, goes) : hands;
    const [x, y] = [
      mix(side * 400, grip.x, far) - (side < 0 ? 260 * Math.sin(Math.PI * goes) : 0),
      mix(900, grip.y, far),
    ];
    return (
      line(
        `M${side * 330} 470Q${side * (470 + 60 * up * (1 - over))} ${mix(620, 250, far)} ${x} ${y + 70}`,
        SUIT.shade,
        120,
      ) +
      line(
        `M${side * 322} 466Q${side * (460 + 60 * up * (1 - over))} ${mix(620, 250, far)} ${x - 6} ${y + 70}`,
        SUIT.white,
        96,
      ) +
      place(glove, { x, y, flip: side > 0, turn: -side * -8 })
    );
  };
  const tear = (side: number) => {
    // The remainder starts the drop again at the top each time it has fallen 90. `side` sets the
    // two cheeks 0.4 of a fall apart, so they don't drip together.
    const own = (feels * 2 + t * 3 + side * 0.2) % 1;
    return weeps && feels > 0.2
      ? line(`M${side * 60} 30Q${side * 72} 60 ${side * 66} 100`, '#E4F6FF', 8, { opacity: 0.7 }) +
          disc(side * (62 + 6 * own), 36 + 90 * own, 9, '#E4F6FF', 13)
      : '';
  };
  // The lids go to 0 with the breath and come back before the feeling shows. If both laughing and
  // weeping are told, laughter decides lids and mouth, but the brow and the tears still follow the
  // weeping.
  const face = visage(one, {
    gaze: [0, mix(0.1, feels > 0 && !weeps ? -0.4 : 0, feels)],
    lids: mix(mix(1, 0, breath), laughs ? 0.5 : weeps ? 0.66 : 1, feels),
    smile: laughs ? feels : weeps ? mix(-0.2, 0.35, feels) : mix(-0.1, 0.9, feels),
    grin: laughs ? feels * 0.95 : 0,
    brow: weeps ? -0.9 * feels : -0.4 * (1 - feels),
    isOld,
    iris: '#4A7A6A',
  });
  // Long hair is inside the collar.
  const head = group(
    { clip: ABOVE },
    place(face + tear(-1) + tear(1), {
      y: -shakes - 12 * breath,
      turn: laughs ? -5 * feels + shakes * 0.4 : 0,
    }),
  );
  const body =
    fill('M-470 1300Q-470 380 -260 306Q-150 270 -136 214H136Q150 270 260 306Q470 380 470 1300Z', SUIT.white) +
    fill('M180 284Q470 350 470 1300H250Q330 560 180 284Z', SUIT.shade) +
    rect(-190, 430, 150, 120, '#C8D0DE', 18) +
    times(3, i => disc(-156 + i * 40, 470, 12, ['#FF5A4A', '#FFD25A', '#7CE0A0'][i]!)) +
    line('M-170 520H-66', SUIT.deep, 9) +
    line('M-300 340L-360 460', SUIT.mark, 26) +
    line('M300 340L360 460', SUIT.mark, 26) +
    disc(0, 224, 172, SUIT.deep, 44);
  // Inside the figure, the helmet is painted over head and collar, and the hands over the helmet,
  // so that they seem to hold it. Its glass darkens with `over`, once there is no face behind it.
  const scene =
    landscape(world, told, time) +
    many(36, 5, ({ between, next }) => {
      // Every speck crosses twice while `time` goes from 0 to 1 and ends where it began, so the
      // dust makes no jump when a loop starts again.
      const own = (next() + time * 2) % 1;
      return disc(-1000 + 2000 * own, between(-300, 450), between(2, 6), world.light, undefined, { opacity: 0.5 });
    }) +
    place(
      body +
        head +
        line('M-172 226A172 46 0 0 0 172 226', '#8A94A8', 36) +
        line('M-160 220A164 42 0 0 0 60 264', '#D4DAE6', 12) +
        place(disc(0, -8, 204, '#33445E', undefined, { opacity: 0.62 * over }) + helmet, cap) +
        hand(-1) +
        hand(1) +
        // Air that goes in, and out again.
        (breath > 0.05
          ? times(5, i =>
              line(
                `M${-30 + i * 15} ${110 + i * 9}q${-60 + i * 30} 30 ${-90 + i * 45} ${90 - 40 * breath}`,
                '#FFFFFF',
                6,
                {
                  opacity: 0.45 * breath,
                },
              ),
            )
          : ''),
      { y: -14, scale: 0.84 },
    ) +
    shine(-420, -250, 900, world.light, 0.28);
  // A loop stays at one distance, because moving in would have to snap back at the start.
  const near = stage.isLoop ? 0 : done(t, 0.46, 1);
  return seen(scene, mix(1, 1.26, near), 0, mix(0, -30, near)) + edges(0.45);
}

/**
 * Planks first, then the darker edge. Every colour that `lonedoor` looks for in front of "door"
 * needs a row here, and `brown` has to stay for when none is named.
 */
const DOORS = table<Readonly<Record<string, readonly [string, string]>>>({
  brown: ['#8A5A36', '#5E3A22'],
  red: ['#B83E3A', '#7E2428'],
  blue: ['#3A6A9A', '#244468'],
  green: ['#3E7A5A', '#24503A'],
  white: ['#F0ECE4', '#C0B8A8'],
  yellow: ['#E0B04A', '#A87A24'],
});

/** It leads from nowhere to nowhere, and it isn't locked. */
function lonedoor(time: number, stage: Stage) {
  const { told } = stage;
  const isNight = /\b(?:night|stars|dark|moons?)\b/.test(told);
  const isSnowy = /\b(?:snow\w*|ice|icy)\b/.test(told);
  // Snow goes before night for the colours, but `isNight` still adds the stars, so a snowy night
  // has both.
  const world: World = isSnowy
    ? { sky: ['#4A6A9A', '#A8C0DC', '#F0E0DC'], far: '#B4C4DC', land: '#DCE6F4', near: '#F4F8FF', light: '#FFFFFF' }
    : isNight
      ? { ...RED, sky: ['#0E0C24', '#3A1E40', '#8A4450'], far: '#5A2E44', land: '#7A4044', near: '#5A2C34' }
      : RED;
  const t = turned(time, stage);
  // Without opening, `open` stays 0 to the end, and the view beyond, its glow and the light on the
  // ground are left out. "locked" matches as a whole word, so "unlocked" still opens.
  const opens = !/\b(?:closed|locked|doesn't open|does not open)\b/.test(told);
  // The walk ends at 0.42 and the door starts at 0.54; the pause between is where the hand goes
  // out.
  const [came, open] = [done(t, 0, 0.42), opens ? done(t, 0.54, 0.84) : 0];
  const isSuited = /\b(?:astronaut|cosmonaut|space\w*|mars|planet|explorer)\b/.test(told);
  const wood = /\b(red|blue|green|white|yellow) (?:wooden )?door\b/.exec(told)?.[1];
  const [tone, edge] = DOORS[wood ?? 'brown']!;
  // The hinge edge is at x = 0, because the leaf is later scaled sideways about that line. That
  // scale is negative, which puts the hinge on the right: shut, the leaf covers 125 to -125; fully
  // open, 0.16 of 250 leaves a strip 40 wide.
  const leaf =
    rect(0, -560, 250, 560, tone) +
    times(4, i => line(`M${50 + i * 50} -556V-4`, edge, 5, { opacity: 0.7 })) +
    [-520, -290]
      .map(y => rect(34, y, 182, 190, edge, 6, { opacity: 0.35 }) + rect(44, y + 10, 162, 170, tone, 4))
      .join('') +
    rect(0, -470, 90, 18, '#3A2E30', 5) +
    rect(0, -90, 90, 18, '#3A2E30', 5) +
    disc(220, -270, 17, '#E8C05A') +
    disc(215, -275, 6, '#FFF4C8');
  // What nobody would look for there.
  const beyond =
    rect(-125, -560, 250, 560, '#8AD0F0') +
    rect(-125, -560, 250, 200, '#5AB0E4') +
    disc(50, -440, 36, '#FFF8D0') +
    fill('M-125 -170Q-40 -220 30 -180Q90 -210 125 -190V0H-125Z', '#5EAE5A') +
    fill('M-125 -90Q0 -140 125 -80V0H-125Z', '#7AC85E') +
    many(16, 4, ({ between }, i) =>
      disc(between(-110, 110), between(-80, -8), 8, ['#FF7A8A', '#FFE07A', '#FFFFFF'][i % 3]!),
    );
  // Back to 0 on arrival, so whoever came stands still before the door.
  const step = came < 1 ? Math.sin(t * 56) : 0;
  const x = mix(-560, -150, came);
  // If no one in this list is named, the walker and the footprints are both left out.
  const isAlone =
    !/\b(?:he|she|astronaut|cosmonaut|explorer|travell?er|man|woman|girl|boy|person|somebody|someone|i)\b/.test(told);
  // A suited walker is drawn here from shapes; anybody else comes from `stage.player`. The name
  // `finder` and the looks `walks` and `opens` have to match those given under `players` below.
  const who = isAlone
    ? ''
    : isSuited
      ? place(suitBack(step, { reach: done(t, 0.44, 0.54) }), {
          x,
          y: mix(440, 392, came) - 5 * Math.abs(step),
          scale: 0.66,
        })
      : stage.player('finder', {
          x,
          y: mix(440, 392, came),
          high: 430,
          look: came < 1 ? 'walks' : 'opens',
          step: t * 7,
        });
  // Footprints appear one by one as `came` passes each eighth, the seventh after 0.75, and lie
  // under the walker, who is painted later.
  const scene =
    sky(world.sky, -450, 260) +
    (isNight ? starlight(90, 60, { time }) : '') +
    above(told, world.light) +
    hills(180, world.far, 4) +
    hills(250, world.land, 1) +
    rect(-1300, 300, 2600, 1200, world.near) +
    times(9, i => line(`M${-1000 + i * 230} ${330 + (i % 4) * 34}q110 -26 230 0`, world.land, 9, { opacity: 0.7 })) +
    fill(`M-10 330H${250 + 60 * open}L${760} 900H-60Z`, '#2A1420', { opacity: 0.28 }) +
    (open > 0 ? fill('M15 342H265L520 1000H-300Z', '#E8FFD8', { opacity: 0.5 * open }) : '') +
    place(
      (open > 0 ? beyond + shine(0, -280, 460, '#F4FFE0', 0.55 * open) : '') +
        `<g transform="translate(125 0) scale(${-mix(1, 0.16, open)} 1)">${leaf}</g>` +
        line('M-140 6V-575H140V6', edge, 30) +
        line('M-146 6V-581H146V6', tone, 12) +
        fill('M-190 14Q-130 -16 -80 8H80Q150 -20 200 14Z', world.near),
      { x: 140, y: 340 },
    ) +
    times(7, i =>
      !isAlone && came > i / 8
        ? disc(-570 + i * 56 + (i % 2) * 10, 432 - (i % 2) * 16 - i * 3, 20, '#5A2A2A', 8, { opacity: 0.4 })
        : '',
    ) +
    who +
    (open > 0 ? shine(140, 60, 700, '#F4FFE0', 0.3 * open) : '');
  return seen(scene, fits(stage, 560) * mix(1, 1.2, done(t, 0.3, 1)), mix(-40, 70, done(t, 0.2, 0.9)), 20) + edges(0.5);
}

/**
 * It takes in breathing as well as taking off, so "breathes" alone matches all three patterns of
 * `unhelmets`.
 */
const OFF = /\b(?:tak(?:es?|ing|en)|took|remov\w*|pull\w*|lift\w*|opens?|unlock\w*|unseal\w*|breath\w*|off)\b/;

/**
 * `satisfies` checks each entry against `Tableau` yet keeps the exact keys in the type.
 */
export const worlds = {
  unhelmets: {
    tells: [
      /\b(?:helmet|breathe?s?|breathing)\b/,
      OFF,
      /\b(?:planet|mars|moons?|world|desert|astronaut|cosmonaut|space\w*|alien|suns?|air|breathe?s?)\b/,
    ],
    unless:
      /\b(?:knight|armou?r|motor\w*|biker?|football\w*|soldier|fire(?:man|fighter)|robot|dog|cat|can(?:no|')t breathe|chok\w*|dies|dead|monster|airlock opens|skull|inside the ship)\b/,
    shows: `${WORN} astronaut cosmonaut explorer scientist man woman lady girl boy captain pilot commander he she helmet take remove pull lift open unlock breathe breath air fresh deep planet mars red alien new unknown strange world desert sand dune sun moon space spacesuit suit discover find realise notice can able start begin laugh cry weep tear smile happy joy person somebody another taste smell door metal steel big heavy behind hatch first time human wind two surface land close eye`,
    draw: unhelmets,
  },
  lonedoor: {
    tells: [
      /\bdoors?\b/,
      /\b(?:desert|sand|dunes?|mars|planet|moon|snow|field|middle of nowhere)\b/,
      /\b(?:only|lone\w*|no house|alone|stand(?:s|ing)?|wooden|frame|nothing|nowhere|old)\b/,
    ],
    unless:
      /\b(?:helmet|knight|castle|gates?|spaceship|ship|car|train|robot|monster|dragon|metal|steel|army|light comes|giant|huge)\b/,
    shows:
      'astronaut cosmonaut explorer traveller traveler man woman girl boy person somebody someone he she walk go come find discover see old wooden wood door red green blue white desert sand dune mars planet stand middle nowhere house wall building frame only no lone alone open handle knob behind sun moon star night evening sunset spacesuit look nothing around one there',
    // The order matters: "a girl opens her door" gives the woman, because "her" is tried before
    // "girl". A man is the answer when nothing matches.
    players: told => ({
      finder: {
        told: /\b(?:woman|she|her)\b/.test(told)
          ? 'a woman with a brown coat and a scarf'
          : /\bgirl\b/.test(told)
            ? 'a girl in a yellow dress'
            : /\bboy\b/.test(told)
              ? 'a boy in a blue shirt'
              : 'a man with a brown coat and a hat',
        looks: {
          walks: { pose: 'walk', turn: 'side', count: 8 },
          opens: { pose: 'reach', turn: 'side' },
        },
      },
    }),
    draw: lonedoor,
  },
} satisfies Record<string, Tableau>;
