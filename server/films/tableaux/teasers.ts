/*
 * Draws four trailer pictures as SVG strings: a castle whose windows light up before bats leave
 * it, a runner among trees, eyes that open or change colour, and embers for a title. The first
 * three search the told text for words that switch weather, daylight, pursuer, colour or kind of
 * creature; the last needs only the time. Small helpers return shapes around their own origin, and
 * the scenes place them and stack them from back to front. The table at the end ties each drawing
 * to the patterns and words that go with it.
 */
import { group, place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import {
  dark,
  disc,
  done,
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
  starlight,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { oneIn } from './pair';
import { falling } from './rain';
import { visage } from './visage';
import { ANYBODY, WORN } from './words';

/** What trailers are made of: a castle at night, somebody who runs through the woods, eyes in the dark, and a title. */

const STONE = ['#1C1838', '#2A2450', '#120F28'] as const;
const HOT = '#FFB24A';

/** A tower on its foot, with its windows; some are lit by then. */
function tower(x: number, y: number, wide: number, high: number, lit: readonly number[]) {
  // The order of STONE matters: wall, then the bright left side, then the dark right side.
  const [wall, light, shade] = STONE;
  // The foot is at 0 and everything grows upwards into negative y, so x and y say where the tower
  // stands. One 104 wide and 250 high has the tip of its roof 250 + 218.4 above its foot.
  return place(
    rect(-wide / 2, -high, wide, high, wall) +
      rect(-wide / 2, -high, wide * 0.24, high, light) +
      rect(wide * 0.22, -high, wide * 0.28, high, shade) +
      rect(-wide * 0.6, -high - 12, wide * 1.2, 26, wall, 3) +
      fill(`M${-wide * 0.72} ${-high - 8}L0 ${-high - wide * 2.1}L${wide * 0.72} ${-high - 8}Z`, shade) +
      fill(`M${-wide * 0.72} ${-high - 8}L0 ${-high - wide * 2.1}L${-wide * 0.2} ${-high - 8}Z`, light) +
      lit
        .map((own, i) => {
          // Windows go down from the top in steps of 92, one for each entry in lit. In a tower 250
          // high two of them start at -196 and -104; a third would reach below the foot. The dark
          // pane is drawn under the glowing one, so an unlit window can still be seen.
          const at = -high + 54 + i * 92;
          const pane = `M-11 ${at + 44}V${at + 12}Q0 ${at - 8} 11 ${at + 12}V${at + 44}Z`;
          return fill(pane, '#0A0818') + fill(pane, HOT, { opacity: own }) + shine(0, at + 22, 120, HOT, 0.5 * own);
        })
        .join(''),
    { x, y },
  );
}

/**
 * Only the wings follow flap: at 1 the tips are at y -40, at -1 they are at 20, while the body
 * stays where it is.
 */
const bat = (flap: number) =>
  fill(
    `M0 8Q-8 -6 -12 -12L-16 -2Q-40 ${-26 - 16 * flap} -66 ${-10 - 30 * flap}Q-52 ${4 - 8 * flap} -50 12Q-36 2 -26 14Q-12 8 0 20Q12 8 26 14Q36 2 50 12Q52 ${4 - 8 * flap} 66 ${-10 - 30 * flap}Q40 ${-26 - 16 * flap} 16 -2L12 -12Q8 -6 0 8Z`,
    '#0A0816',
  );

/** Window after window is lit, and what sleeps in the tower flies out. */
function keep(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const t = turned(time, stage);
  const isRed = /\b(?:red|blood\w*)\b/.test(told);
  // Each window takes 0.07 to light up from its own start. A loop can't switch them on without a
  // jump at its end, so there they stay lit and flicker around 0.75.
  const lit = (from: number) => (isLoop ? 0.75 + 0.2 * sway(time, 3, from) : done(t, from, from + 0.07));
  // Three strikes on the plain time, each at full strength at once and gone 0.1 later: at 0.25 the
  // first is at half. They don't overlap, so the largest is the one that is on.
  const bolt = /\b(?:lightning|thunder\w*|storm\w*)\b/.test(told)
    ? Math.max(...[0.2, 0.48, 0.8].map(at => (time < at ? 0 : Math.max(0, 1 - (time - at) / 0.1))))
    : 0;
  // Bats wait until 0.42, when several windows are lit, and then have the rest of the time to
  // themselves.
  const out = isLoop ? time : Math.max(0, (t - 0.42) / 0.58);
  const moon = isRed ? '#F0785A' : '#FFEBC8';
  // The main wall comes first, so the towers stand in front of it. The starting times are
  // scattered over the towers on purpose of the order they make: 0.14 is in the middle one, 0.18
  // far right, and the last, at 0.52, is right of the gate.
  const castle =
    rect(-250, -170, 500, 240, STONE[0]) +
    times(9, i => rect(-250 + i * 58, -196, 34, 30, STONE[0])) +
    tower(-150, -120, 92, 190, [lit(0.44)]) +
    tower(150, -120, 104, 250, [lit(0.24), lit(0.52)]) +
    tower(10, -130, 124, 330, [lit(0.34), lit(0.14)]) +
    tower(-260, 60, 84, 250, [lit(0.3)]) +
    tower(270, 60, 84, 280, [lit(0.4), lit(0.18)]) +
    fill('M-52 70V-36Q0 -104 52 -36V70Z', '#080614') +
    line('M-52 70V-36Q0 -104 52 -36V70', STONE[1], 9) +
    times(4, i => line(`M${-32 + i * 21} -70V70`, STONE[2], 5));
  // The flash is laid over sky, moon and hills but under rock and castle, which therefore stay
  // dark against it. The bolt itself shows only above 0.2, so for the first 0.08 of each strike.
  // Mist and rain go over everything.
  const scene =
    sky(isRed ? ['#14061C', '#4A1436', '#A8384A'] : ['#0A0C2A', '#2A2460', '#7A4A86'], -450, 260) +
    starlight(70, 60, { time, top: -800, wide: 1000 }) +
    shine(130, -150, 660, moon, 0.55) +
    disc(130, -150, 224, moon) +
    disc(60, -210, 40, '#B88A7A', 34, { opacity: 0.3 }) +
    disc(210, -90, 56, '#B88A7A', 46, { opacity: 0.3 }) +
    many(9, 5, ({ between }, i) => {
      const x = between(-900, 900) + 60 * sway(time, 1, i / 9);
      return disc(x, between(-260, 60), between(160, 330), i % 2 ? '#2A2150' : '#3E3068', between(12, 26), {
        opacity: 0.75,
      });
    }) +
    fill('M-1300 260L-900 40L-640 170L-420 60L-160 240L260 130L560 40L820 190L1300 60V1300H-1300Z', '#2E2658') +
    dark(0.45 * bolt, '#D8DCFF') +
    (bolt > 0.2 ? line('M-420 -700L-470 -330L-400 -320L-500 -60L-440 -50L-520 170', '#FFFFFF', 10) : '') +
    // A rock that nobody climbs without being asked.
    fill(
      'M-520 900L-400 460L-330 330L-350 210L-300 120L-200 72H230L320 126L350 230L330 340L430 480L560 900Z',
      '#161230',
    ) +
    fill('M-330 330L-350 210L-300 120L-200 72H-90L-180 200L-150 330L-260 520L-400 900H-520L-400 460Z', '#241D48') +
    line('M0 72Q60 130 -30 170Q-130 210 30 250Q190 290 20 350Q-150 400 60 470Q220 520 120 900', '#5A4C86', 15) +
    place(castle, { y: 30, scale: 0.68 }) +
    (out > 0
      ? many(16, 8, ({ between }, i) => {
          // In a loop each bat has its own place in an endless round. Otherwise each waits up to
          // 0.3 more, and those that haven't left yet draw nothing, or they would sit at the tower
          // as small dots.
          const own = isLoop ? (out + between(0, 1)) % 1 : Math.max(0, out - between(0, 0.3));
          if (own <= 0) return '';
          const [way, up] = [between(-1, 1), between(-0.4, 1)];
          // They leave from near the upper window of the middle tower. Growing from 0.2 to 1.3
          // makes them seem to come closer, and the square term pulls the path down again: with up
          // at 1 a bat ends at y -320.
          return place(bat(Math.sin(time * 70 + i)), {
            x: 10 + way * 900 * own,
            y: -250 - up * 330 * own + 260 * own * own,
            scale: 0.2 + 1.1 * own,
          });
        })
      : '') +
    many(7, 9, ({ between }, i) =>
      disc(between(-900, 900) + 70 * sway(time, 1, i / 5), between(330, 460), between(260, 420), '#8A7AB8', 44, {
        opacity: 0.2,
      }),
    ) +
    (/\brain\w*|\bstorm/.test(told) ? falling(110, 5, time) : '');
  return seen(scene, isLoop ? 1.04 : mix(0.98, 1.16, done(time, 0, 1)), mix(0, 20, time), mix(0, -56, time)) + edges();
}

/** From the joint, through a knee or an elbow; both angles are from straight down, in degrees. */
function limb(upper: number, lower: number, [long, next]: readonly [number, number], wide: number, colour: string) {
  // An angle of 0 points down and 90 to the right, which is forwards for the runner: 104 at 90
  // degrees ends at x 104, y 0.
  const at = (turn: number, far: number) =>
    [far * Math.sin((turn * Math.PI) / 180), far * Math.cos((turn * Math.PI) / 180)] as const;
  const [kx, ky] = at(upper, long);
  const [fx, fy] = at(lower, next);
  // The lower angle isn't added to the upper one; each counts from straight down. The end point
  // goes back with the drawing so that a shoe or a hand can be put there.
  return { drawing: line(`M0 0L${kx} ${ky}L${kx + fx} ${ky + fy}`, colour, wide), x: kx + fx, y: ky + fy };
}

const GOWN =
  /\b(red|blue|green|yellow|white|black|pink|purple|golden|grey|gray) (?:\w+ )?(?:dress|gown|cloak|cape|coat|hood|jacket|hoodie|raincoat)\b/;

/** Whoever runs to the right: the ground is at 0, and they are some 470 tall. */
function runner(told: string, step: number, time: number, back: number) {
  const { skin, hair, coat, isMan, isLong } = oneIn(told);
  // The colour from the text is used only if it belongs to a garment, as in "red dress" or "black
  // hooded cloak". Otherwise a man gets dark blue and anybody else nearly white.
  const dress = GOWN.test(told) ? coat : isMan ? '#3E4A6E' : '#E8ECFA';
  // Eight whole waves per unit of time, so hair and hem meet their start again in a loop. A higher
  // i lags behind, which makes the ripple run out to the tips, where the callers also ask for a
  // larger swing.
  const wave = (i: number, far: number) => far * Math.sin(time * Math.PI * 16 - i * 1.1);
  const leg = (phase: number) => {
    const turn = (step + phase) * Math.PI * 2;
    // The thigh swings between -34 and 58 degrees. The cosine is positive while it comes forwards,
    // and only then is the shin folded back: at the start of a step the thigh is at 12 and the
    // shin at -96, at the foremost point they are at 58 and 42.
    const thigh = 12 + 46 * Math.sin(turn);
    // The knee is bent as the foot comes to the front.
    const shin = thigh - 16 - 92 * Math.max(0, Math.cos(turn));
    // The shoe turns against the shin by 0.7 of its angle, so the toe lifts when the leg reaches
    // forwards and drops when it trails behind.
    const { drawing, x, y } = limb(thigh, shin, [104, 106], isMan ? 38 : 27, isMan ? '#23284A' : skin);
    return (
      drawing + place(fill('M-15 -14H9Q36 -6 42 12H-17Z', isMan ? '#12142A' : '#6E4A5A'), { x, y, turn: -shin * 0.7 })
    );
  };
  const hand = (phase: number, sleeve: string) => {
    // The forearm is kept 82 degrees ahead of the upper arm, so the elbow stays bent at the same
    // angle through the whole swing.
    const swing = 50 * Math.sin((step + phase) * Math.PI * 2);
    const { drawing, x, y } = limb(swing, swing + 82, [72, 66], isMan ? 30 : 24, sleeve);
    return disc(x, y, 14, skin, 13) + drawing;
  };
  const shade = { opacity: 0.25 };
  // Long hair is painted before the face and the fringe after it, so the face sits between them.
  // Everything is drawn in profile, looking right.
  const head =
    (isLong
      ? fill(
          `M-6 -104Q-70 -110 -128 ${-92 + wave(1, 12)}Q-196 ${-80 + wave(2, 20)} -252 ${-104 + wave(3, 28)}Q-216 ${-58 + wave(3, 24)} -176 ${-48 + wave(2, 16)}Q-210 ${-36 + wave(3, 20)} -226 ${-26 + wave(3, 22)}Q-130 ${-4 + wave(1, 8)} -40 -16Z`,
          hair,
        )
      : '') +
    fill(
      'M6 -100Q52 -96 54 -60L72 -42Q74 -34 60 -33Q66 -22 58 -16Q58 2 34 2Q8 2 -14 -14L-36 -30Q-50 -80 6 -100Z',
      skin,
    ) +
    disc(42, -56, 5, '#1E1826', 8) +
    line('M34 -72Q44 -78 54 -70', '#1E1826', 5) +
    line('M60 -18L46 -17', '#8A3A48', 5) +
    fill(
      isLong
        ? 'M54 -66Q50 -116 0 -114Q-62 -112 -60 -50Q-56 -10 -30 -4Q-24 -50 10 -66Q30 -70 54 -66Z'
        : 'M58 -72Q56 -112 8 -116Q-56 -116 -56 -56Q-52 -24 -30 -18L-22 -44L-8 -36Q2 -64 20 -74Q40 -78 58 -72Z',
      hair,
    );
  // One arm goes behind legs, body and head, the other in front of them all. The hip is 206 above
  // the ground, a little less than the 210 of a straight leg, and rises by up to 16 twice in each
  // step. The head turns by its width: with back at 0.5 it is a line, at 1 it is mirrored and
  // looks behind.
  return place(
    place(hand(0.5, dress), { x: 2, y: -132 }) +
      leg(0.5) +
      leg(0) +
      (isMan
        ? fill('M-40 18Q-52 -110 -24 -158Q22 -178 46 -146Q50 -60 38 18Z', dress)
        : fill(
            `M-30 -150Q10 -172 40 -146Q44 -70 34 -24L${74 + wave(0, 10)} 92Q10 ${112 + wave(1, 8)} -60 ${100 + wave(1, 10)}Q-120 ${104 + wave(2, 16)} -170 ${66 + wave(3, 26)}Q-90 40 -36 -34Z`,
            dress,
          ) +
          fill(
            `M-36 -34Q-90 40 -170 ${66 + wave(3, 26)}Q-120 ${104 + wave(2, 16)} -60 ${100 + wave(1, 10)}Q-40 30 -10 -30Z`,
            '#1A1440',
            shade,
          )) +
      line('M2 -172L6 -150', skin, 30) +
      place(`<g transform="scale(${mix(1, -1, back).toFixed(3)} 1)">${head}</g>`, { x: 10, y: -172, turn: -8 }) +
      place(hand(0, dress), { x: 6, y: -132 }),
    { y: -206 - 16 * Math.abs(Math.sin(step * Math.PI * 2)), turn: 11 },
  );
}

/** Trunk after trunk goes by; whoever runs there looks back once. */
function throughwoods(time: number, stage: Stage) {
  const { told } = stage;
  // Night wins: "a sunny day that turns to night" is drawn dark.
  const isDay = /\b(?:day|sunny|morning|sunlight|autumn|afternoon)\b/.test(told) && !/\bnight\b/.test(told);
  const isHunted =
    /\b(?:chas\w*|follow\w*|hunt\w*|behind|after (?:her|him)|from|flee\w*|escap\w*|wolf|wolves|monster|something)\b/.test(
      told,
    );
  const [far, middle, near, haze, light] = isDay
    ? ['#8AA890', '#54745E', '#223A30', '#E8F0C8', '#FFF6C8']
    : ['#3E5088', '#232E5C', '#0A0E22', '#7E9AD8', '#DCE8FF'];
  // In whole trees, so that a loop goes on.
  const row = (count: number, gap: number, speed: number, draw: (i: number) => string) =>
    times(count, i => {
      const wide = count * gap;
      // The row shifts left by speed gaps per unit of time. The double remainder is there because
      // a remainder in JavaScript keeps the minus sign: with 14 trees 190 apart, tree 0 at time
      // 0.5 has -285, which becomes 2375 and then x 1045, so a tree that leaves on the left comes
      // in again on the right.
      const x = ((((i * gap - time * gap * speed) % wide) + wide) % wide) - wide / 2;
      return place(draw(i), { x });
    });
  // Odd trunks have a branch to the right and even ones to the left, at three different heights,
  // so a row doesn't look stamped.
  const trunk = (wide: number, foot: number, colour: string, i: number) =>
    fill(
      `M${-wide * 0.5} -1300L${-wide * 0.42} ${foot - 120}Q${-wide * 0.6} ${foot - 20} ${-wide * 1.2} ${foot}H${wide * 1.2}Q${wide * 0.6} ${foot - 20} ${wide * 0.42} ${foot - 120}L${wide * 0.5} -1300Z`,
      colour,
    ) +
    (i % 2
      ? line(
          `M0 ${-150 - (i % 3) * 90}Q${wide * 1.6} ${-200 - (i % 3) * 90} ${wide * 3} ${-330 - (i % 3) * 90}`,
          colour,
          wide * 0.3,
        )
      : line(
          `M0 ${-210 - (i % 3) * 70}Q${-wide * 1.6} ${-250 - (i % 3) * 70} ${-wide * 2.6} ${-400 - (i % 3) * 70}`,
          colour,
          wide * 0.26,
        ));
  // The smaller of two ramps gives a look that starts at 0.46, holds from 0.52 to 0.68, and ends
  // at 0.74. A loop leaves it out.
  const back = stage.isLoop ? 0 : Math.min(done(time, 0.46, 0.52), 1 - done(time, 0.68, 0.74));
  // The eyes are there by 0.42, before the runner looks back, so there is something to see.
  const eyes = isHunted ? (stage.isLoop ? 0.9 : done(time, 0.3, 0.42)) : 0;
  // Depth comes from speed as well as from order: the far trunks shift 570 per unit of time, the
  // middle ones 1980 and the nearest 3000. The runner hardly moves and takes nine whole steps
  // meanwhile. Grass and the nearest trunks come later in the sum and pass in front.
  const scene =
    sky(isDay ? ['#A8D0B8', '#DCE8B8', '#F4EEC0'] : ['#0C1234', '#243468', '#5E78B8'], -450, 260) +
    shine(190, -190, 640, light, 0.75) +
    disc(190, -190, 84, light) +
    row(14, 190, 3, i => trunk(40 + (i % 3) * 12, 210, far, i)) +
    disc(0, 210, 1200, haze, 90, { opacity: 0.35 }) +
    row(9, 330, 6, i => trunk(84 + (i % 2) * 22, 276, middle, i + 1)) +
    (eyes > 0
      ? [0, 1, 2]
          .map(i =>
            place(
              [-26, 26].map(x => shine(x, 0, 60, '#FFC23A', 0.8 * eyes) + disc(x, 0, 11, '#FFE27A', 7 * eyes)).join(''),
              { x: -610 + i * 130 + 36 * sway(time, 2, i / 3), y: 90 + (i % 2) * 66 + 10 * sway(time, 6, i / 3) },
            ),
          )
          .join('')
      : '') +
    fill('M-1300 266Q-600 236 0 262T1300 256V1300H-1300Z', isDay ? '#3E5A42' : '#141B3C') +
    // Light lies between the shadows of the trunks.
    row(7, 420, 9, () => fill('M-60 300H130L60 480H-190Z', light, { opacity: 0.1 })) +
    disc(20, 392, 150, '#05060F', 16, { opacity: 0.45 }) +
    place(runner(told, time * 9, time, back), { x: 20 + 26 * sway(time, 1), y: 392 }) +
    row(22, 130, 12, i =>
      line(`M0 470Q-12 ${410 - (i % 4) * 12} -46 ${380 - (i % 4) * 16}M0 470Q6 400 30 ${366 - (i % 3) * 14}`, near, 11),
    ) +
    place(
      row(3, 1500, 2, i => trunk(130, 620, near, i)),
      { x: 560 },
    ) +
    many(26, 4, ({ between }) => {
      const own = (time * 2 + between(0, 1)) % 1;
      return disc(900 - 1800 * own, between(-300, 330), between(3, 7), haze, undefined, { opacity: 0.5 });
    }) +
    (/\brain\w*|\bstorm/.test(told) ? falling(120, 5, time, { slant: -0.5 }) : '');
  return seen(scene, stage.isLoop ? 1.04 : mix(1.02, 1.18, time), 10, mix(20, 60, time)) + edges(0.6);
}

/**
 * A colour that belongs to hair or clothes is passed over, so "a woman with red hair, her eyes
 * glow blue" gives blue.
 */
const IRIS =
  /\b(red|blue|green|yellow|white|golden|gold|purple|silver|black|amber|orange)\b(?! (?:hair|coat|dress|suit))/;
/**
 * Has an entry for every colour in IRIS; one that is added there alone would fall back to the
 * default. The values for red and black are also compared later, to choose pale skin and eyes that
 * go dark all over.
 */
const GLOWS = table<Readonly<Record<string, string>>>({
  red: '#FF2E3A',
  blue: '#3AA8FF',
  green: '#4AF07A',
  yellow: '#FFD83A',
  white: '#E8F0FF',
  golden: '#FFC23A',
  gold: '#FFC23A',
  purple: '#B05AFF',
  silver: '#D8E4FF',
  amber: '#FFA82E',
  orange: '#FF8A2E',
  black: '#08060E',
});
const BEAST = /\b(?:wolf|wolves|werewol\w*|monster|beast|creature|dragon|animal|panther|something|demon)\b/;

/** Eyes that open in the dark; or a face whose eyes take another colour. */
function eyesopen(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // A creature is drawn if one is named, even beside a person, and also if no person is named:
  // "eyes open in the dark" has no owner, so it gets the muzzle.
  const isBeast =
    BEAST.test(told) || !/\b(?:his|her|he|she|man|woman|girl|boy|king|queen|prince\w*|vampires?|face)\b/.test(told);
  const colour = GLOWS[IRIS.exec(told)?.[1] ?? ''] ?? (isBeast ? '#FFC23A' : '#FF2E3A');
  const isBlack = colour === GLOWS.black;
  const turns = /\b(?:go|goes|turns?|turning|become|becomes|change|changes|get|gets)\b/.test(told);
  // If a person's eyes are to change colour, they are open from the start and the colour comes
  // between 0.4 and 0.62. In all other cases the lids open from 0.22 to 0.34, and the glow comes
  // with them.
  const open = turns && !isBeast ? 1 : done(t, 0.22, 0.34);
  const blink = time > 0.8 && time < 0.84 ? 0.08 : 1;
  const glow = turns && !isBeast ? done(t, 0.4, 0.62) : open;
  const near = mix(0.9, 1.06, done(time, 0.1, 1)) * (isBeast ? 1 : 1.35);
  // Both patterns must hold, so that "black" is the end of a phrase and not a colour: "cut to
  // black." darkens the picture from 0.93, while "goes to black pupils" doesn't.
  const ends =
    /\b(?:black|fades?)\b(?= ?(?:$|[.,;!]))/.test(told) && /\b(?:cuts?|fades?|goes) to black\b/.test(told)
      ? done(time, 0.93, 0.96)
      : 0;
  if (isBeast) {
    // The lids are a squeeze in height. It stops at 0.02, so a closed eye remains a thin slit,
    // while the halo fades right down with the lids. The other eye is the same drawing, mirrored.
    const eye = (side: number) =>
      place(
        shine(0, 0, 260, colour, 0.55 * open * blink) +
          `<g transform="scale(1 ${Math.max(0.02, open * blink).toFixed(3)})">${
            fill('M-92 24Q-40 -50 40 -44Q84 -36 96 6Q40 44 -20 40Q-66 38 -92 24Z', colour) +
            disc(14, -4, 24, '#0A0610') +
            disc(4, -16, 8, '#FFFFFF')
          }</g>`,
        { x: side * 176, y: -40, flip: side < 0 },
      );
    const muzzle =
      fill(
        'M-330 -180L-390 -480L-200 -330Q0 -390 200 -330L390 -480L330 -180Q370 40 190 150Q130 330 0 350Q-130 330 -190 150Q-370 40 -330 -180Z',
        '#1C2138',
      ) +
      fill('M-70 60Q0 30 70 60Q60 330 0 344Q-60 330 -70 60Z', '#262C48') +
      fill('M-54 196Q0 176 54 196Q40 250 0 252Q-40 250 -54 196Z', '#06060E') +
      line('M0 252V290Q-50 316 -92 282M0 290Q50 316 92 282', '#06060E', 9);
    const scene =
      rect(-1300, -1300, 2600, 2600, '#070812') +
      shine(0, -40, 800, '#2A3A6E', 0.5) +
      many(16, 6, ({ between }, i) => {
        // Trunks alternate between left and right and keep at least 430 from the middle, which
        // leaves the space for the head free.
        const x = (i % 2 ? 1 : -1) * between(430, 1100);
        return fill(`M${x - 40} -1300L${x - 50} 900H${x + 60}L${x + 36} -1300Z`, i % 3 ? '#0C0F20' : '#121630');
      }) +
      group({ opacity: 0.25 + 0.7 * open }, muzzle) +
      eye(-1) +
      eye(1);
    return seen(scene, near, 0, -20) + edges(0.75) + dark(ends, '#000000');
  }
  const one = oneIn(told);
  // Red eyes make the skin pale too. As red is also the default for a person, somebody whose eye
  // colour isn't told gets pale skin as well.
  const isPale = /\bvampires?\b/.test(told) || colour === GLOWS.red;
  // The iris itself changes at once when glow passes 0.5; the coloured discs laid over it later
  // fade in gradually and soften that switch.
  const face = visage(
    { ...one, skin: isPale ? '#DCD0DC' : one.skin },
    { lids: open * blink, brow: mix(0, 0.75, glow), iris: glow > 0.5 ? colour : '#5A7A9A', smile: 0.3 * glow },
  );
  // The shadow over half the face comes before the glowing eyes, so both shine equally. Black eyes
  // are a disc that widens to 38 and covers more than the iris; other colours stay at 17 with a
  // dark pupil. A blink flattens them together with the lids.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#0A0A1A') +
    shine(-330, -200, 760, '#3E4A8E', 0.7) +
    place(
      fill('M-420 900Q-400 300 -130 236H130Q400 300 420 900Z', '#14121F') +
        face +
        // Half of the face stays in the dark.
        fill('M10 -190Q140 -180 132 -6L118 30Q112 60 62 112L54 170L60 236H6Q60 60 10 -190Z', '#07061A', {
          opacity: 0.5,
        }) +
        [-52, 52]
          .map(x =>
            isBlack
              ? disc(x, -1, 38 * glow, '#06040C', 17 * glow * blink)
              : disc(x, -1, 17, colour, 17 * blink, { opacity: glow }) +
                disc(x, -1, 7, '#1A0410', 9 * blink, { opacity: glow }) +
                shine(x, 0, 90, colour, 0.6 * glow * blink),
          )
          .join(''),
      { y: 30, scale: 2 },
    ) +
    shine(0, 30, 700, colour, 0.14 * glow);
  return seen(scene, near, 0, mix(20, 34, time)) + edges(0.7) + dark(ends, '#000000');
}

/** Behind the letters of a title: embers that rise in the dark. */
function card(time: number) {
  return (
    rect(-1300, -1300, 2600, 2600, '#07060F') +
    shine(0, 60, 900, '#5A2E5E', 0.5 + 0.1 * sway(time, 1)) +
    many(40, 7, ({ between }, i) => {
      // Each ember has its own place in the round and rises from y 500 to -500. Its opacity is 0
      // at both ends, so the return to the bottom isn't seen.
      const own = (time + between(0, 1)) % 1;
      return disc(
        between(-800, 800) + 40 * sway(time, 1, i / 7),
        500 - 1000 * own,
        between(2, 6),
        i % 3 ? '#FFB86A' : '#FFE8C8',
        undefined,
        { opacity: 0.7 * Math.sin(own * Math.PI) },
      );
    }) +
    edges(0.7)
  );
}

/**
 * Shared by three of the lists below, so a word added here counts for the castle, the runner and
 * the eyes alike.
 */
const NIGHTLY = 'night moon moonlight dark darkness fog mist creepy spooky scary horror gothic mood lonely alone old';

/**
 * The long unless patterns name what the drawings can't show, such as a second person or a fire.
 * In the woods, "with a dog" is refused but "with her long hair" passes, because the words after
 * the lookahead are let through. The title card has neither such a pattern nor a use for the
 * Stage, and both may be left out.
 */
export const teasers = {
  keep: {
    tells: [/\b(?:castle|fortress|citadel|chateau)\b/],
    unless:
      /\b(?:in the castle|inside|he|she|they|him|her|his|man|woman|girl|boy|king|queen|prince\w*|knight\w*|dragons?|army|soldiers?|witch\w*|siege|attack\w*|fight\w*|burn\w*|fire|snow\w*|ice|icy|sand ?castle|bouncy|sunny|day|daylight|morning|noon|summer|ruin\w*|fall\w*|fl(?:y|ies|ying)|floating|clouds|sky|gate|door|bridge|walls?|hall|room|ghost)\b/,
    shows: `${NIGHTLY} castle fortress citadel chateau vampire dracula count transylvania mountain hill cliff rock tower window light lamp bat lightning thunder storm rain cloud star red blood black huge`,
    draw: keep,
  },
  throughwoods: {
    tells: [/\b(?:runs?|ran|flees?|escapes?|sprints?|running|hunted)\b/, /\b(?:woods?|forest|trees|jungle)\b/],
    unless:
      /\b(?:horse|fox|cat|deer|two|three|they|children|kids|friends|couple|snow\w*|robot|bike|bicycle|car|motorbike|kiss\w*|falls?|trips?|river|catch\w*|bear|knight|soldiers?|ninja|naked|marathon|jogg\w*|with (?:a|her|his|the) (?!white|long|red|black|dark|blond\w*|lantern)|carr\w*|hand in hand|out of|into|house|cabin|road|burning|fire|(?:man|men|police|zombies?|killer|somebody|someone) (?:is |are )?(?:chas\w*|behind)|(?:by|from) (?:an? |the |two )?(?:man|men|police|zombies?|killer))\b/,
    shows: `${ANYBODY} ${WORN} ${NIGHTLY} run flee escape sprint hunt chase follow after behind through wood woods forest tree jungle wolf monster something creature eye barefoot scared afraid fear terrified breath back day sunlight autumn rain storm vampire witch hood cloak cape fast trunk`,
    draw: throughwoods,
  },
  eyesopen: {
    tells: [
      /\beyes?\b/,
      /\b(?:opens?|glows?|lights? up|go|goes|turns?|becomes?|changes?|appears?|shines?|in the dark(?:ness)?|flash\w*)\b/,
      /\b(?:dark(?:ness)?|red|golden|gold|yellow|black|blue|green|white|amber|purple|glow\w*)\b/,
    ],
    unless:
      /\b(?:robots?|cats?|dogs?|doll|scarecrow|submarine|sea|ocean|water|under|bed|corridor|hallway|cave|mirror|window|tears?|cr(?:y|ies|ying)|kiss\w*|runs?|walks?|fight\w*|dragon|statue|portrait|painting|hair turns|door|lamp|two people|giant|huge|machine|gives?|sword|child|kid|baby|light bulb|closes?|owl|transform\w*|power\w*|screams?|bread|dough)\b/,
    shows: `${ANYBODY} ${WORN} ${NIGHTLY} eye open glow light go turn become change appear shine flash red golden yellow black blue green white amber purple wolf werewolf monster beast creature demon vampire something face close closeup close-up cut fade forest wood woods slowly suddenly stare blink`,
    draw: eyesopen,
  },
  card: {
    tells: [/\btitle card\b/],
    shows: 'title card black ember',
    draw: card,
  },
} satisfies Record<string, Tableau>;
