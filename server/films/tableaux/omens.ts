/*
 * Draws four scenes without people, a swing, a telephone, a wood and roses, each as a string of
 * SVG markup for one moment. The words in told choose colours and extras such as caravans or
 * blood, and time drives the movement. Shapes are joined from back to front, with mist, trunks or
 * petals laid over the middle for depth. In a loop the slow push of the camera is held still,
 * because it would jump back at the end. The table at the bottom joins the patterns to the draw
 * functions.
 */
import { place } from '../../../assets/src/lib/svg';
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
  sway,
  type Tableau,
  times,
  turned,
} from './kit';

/** Nobody is there, and yet something happens. */

const mist = (time: number, colour: string, y: number, strength = 0.5) =>
  times(7, i => {
    // Seven patches 340 apart fill 2380, and each crosses that width once in a run, odd ones to
    // the right and even ones to the left, so time 1 looks like time 0. The second remainder is
    // there for negative values: i = 0 at time 0.5 gives -1190, then 1190, and ends at x = 0.
    const x = ((((i * 340 + (i % 2 ? 1 : -1) * 2380 * time) % 2380) + 2380) % 2380) - 1190;
    return shine(x, y + (i % 3) * 50, 430, colour, strength * (0.6 + 0.3 * (i % 2)));
  });

/**
 * The foot is at 0, 0 and the tree grows upwards from there, so it can be put on the ground and
 * scaled. The sign of lean decides which way it bends.
 */
const bare = (lean: number) =>
  line(
    `M0 0Q${lean * 20} -160 ${lean * 10} -330M${lean * 12} -190Q-60 -250 -96 -330M${lean * 14} -230Q60 -270 110 -360M-50 -262Q-96 -270 -130 -250M70 -292Q110 -290 150 -300`,
    '#141826',
    17,
  ) + line('M-96 -330L-120 -380M-96 -330L-70 -390M110 -360L96 -420M110 -360L150 -400', '#141826', 8);

/** It swings, as if somebody sat there, and stops. */
function swing(time: number, stage: Stage) {
  // Two seats hang from one bar and only the right one moves, so the still one shows that it is
  // not the wind.
  const { told } = stage;
  const stops = !stage.isLoop && /\bstops?\b|\bstill\b|\bhalts?\b/.test(told);
  // A word for fog, mist or night wins over one for day: "a garden in the fog" is dark. The
  // missing boundary at the end lets "foggy" and "misty" count as well.
  const isDay = /\bsunset|\bday\b|\bautumn|\bgarden/.test(told) && !/\bfog|\bnight|\bmist/.test(told);
  // Fades the swing to nothing between 0.6 and 0.68 instead of cutting it, so the seat comes to
  // rest hanging straight down from whatever angle it had.
  const still = stops ? 1 - done(time, 0.6, 0.68) : 1;
  const turn = 27 * still * sway(time, 2);
  const tones = isDay ? ['#F0A06A', '#F8C88A', '#E8C0A0'] : ['#2A3448', '#4E5E74', '#7E8C9A'];
  const haze = isDay ? '#FFE0B0' : '#B8C8D4';
  const frame = (x: number) => line(`M${x} -330L${x - 90} 330M${x} -330L${x + 90} 330`, '#1E1E2E', 19);
  // The chains start at 0 and the group is moved to -318, so it turns about its upper end, just
  // under the bar.
  const seat = (own: number) =>
    place(
      line('M-54 0V470M54 0V470', '#2A2A3A', 7) +
        rect(-74, 462, 148, 20, '#8A3A34', 6) +
        rect(-74, 476, 148, 9, '#5A2228', 4),
      { y: -318, turn: own },
    );
  // One sheet of mist lies behind the frame and one in front of the seats. The second is 0.4 of a
  // run ahead, so the two do not drift as one.
  const scene =
    sky(tones, -450, 260) +
    times(9, i => place(bare(i % 2 ? 1 : -1), { x: -900 + i * 225, y: 190, scale: 0.8 + (i % 3) * 0.25 })) +
    mist(time, haze, 120, 0.5) +
    rect(-1300, 250, 2600, 1100, isDay ? '#8A6A44' : '#2E3A42') +
    times(26, i => line(`M${-900 + i * 72} 262q6 -22 ${i % 2 ? 16 : -10} -34`, isDay ? '#A88450' : '#3E4E54', 6)) +
    frame(-330) +
    frame(330) +
    line('M-350 -330H350', '#1E1E2E', 21) +
    place(seat(0), { x: -160 }) +
    disc(150 + turn * 3, 326, 90, '#000000', 11, { opacity: 0.3 }) +
    place(seat(turn), { x: 150 }) +
    mist((time + 0.4) % 1, haze, 330, 0.42);
  return seen(scene, stage.isLoop ? 1.06 : mix(1, 1.24, time), stage.isLoop ? 0 : mix(0, 90, time), 10) + edges(0.66);
}

/**
 * Each pair is the main paint and the darker shade for sides, cord and dial holes.
 */
const TEL = {
  red: ['#D0302E', '#8E1A22'],
  black: ['#2A2A38', '#15151E'],
  white: ['#F0E8D8', '#C0B4A0'],
  green: ['#3E8A6A', '#22584A'],
} as const;

/** Heavy, with a dial; its receiver jumps when it rings. */
function telephone(time: number, stage: Stage) {
  const { told } = stage;
  // Looks for red, then white, then green, whatever their order in the text, so red wins in "a
  // green and red phone". With none of them the telephone is black.
  const [paint, shade] = TEL[(['red', 'white', 'green'] as const).find(one => told.includes(one)) ?? 'black'];
  // It rings, is silent, and rings.
  const rings = [0.12, 0.44, 0.76].some(one => time > one && time < one + 0.2);
  // Is 0 in the silences, which stops the body, the receiver and its tilt together.
  const jump = rings ? sway(time, 34) : 0;
  const isLifted = /\blifts? itself|\boff the hook|\bfloats?\b/.test(told);
  // Needs a scary word. The dips, 0.38 to 0.42 and 0.7 to 0.74, both fall into the silences
  // between the rings, so light and bell take turns. The value scales the lamp and also sets how
  // much darkness is laid over everything.
  const flicker =
    /\bcreepy|\bscary|\bhorror|\bflicker/.test(told) && [0.4, 0.72].some(one => Math.abs(time - one) < 0.02) ? 0.25 : 1;
  const receiver =
    fill(
      'M-250 -14Q-262 -96 -190 -100Q-150 -100 -136 -62H136Q150 -100 190 -100Q262 -96 250 -14Q240 10 196 8Q160 4 150 -20H-150Q-160 4 -196 8Q-240 10 -250 -14Z',
      paint,
    ) +
    fill('M-136 -62H136L150 -20H-150Z', shade, { opacity: 0.5 }) +
    line('M-214 -80Q-190 -90 -166 -80', '#FFFFFF', 9, { opacity: 0.5 });
  // Ten holes at steps of 0.55 radians run from -2.5 to 2.45. That leaves a gap of about 1.33 on
  // the left, as the circle is not filled.
  const dial =
    disc(0, 0, 96, '#F0E6D0') +
    times(10, i => disc(70 * Math.cos(i * 0.55 - 2.5), 70 * Math.sin(i * 0.55 - 2.5), 14, shade)) +
    disc(0, 0, 40, paint) +
    disc(0, 0, 24, '#F8F0DC');
  // The body comes before the receiver, which rests on top of it. The receiver takes the absolute
  // value of jump, so it hops up and never sinks into the body. When it lifts itself it rises by
  // 150 instead, but still tilts during a ring.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A1A30') +
    times(15, i => rect(-1000 + i * 140, -1300, 70, 1700, '#301E38')) +
    shine(0, -260, 640, '#FFC87A', 0.55 * flicker) +
    fill('M-120 -1000H120L460 260H-460Z', '#FFDC9A', { opacity: 0.13 * flicker }) +
    rect(-1300, 230, 2600, 1100, '#4A2A26') +
    rect(-1300, 230, 2600, 12, '#7A4A3A') +
    disc(0, 300, 430, '#FFC87A', 70, { opacity: 0.28 * flicker }) +
    disc(0, 318, 300, '#000000', 30, { opacity: 0.5 }) +
    place(
      fill('M-230 0Q-240 -40 -170 -150L-120 -214H120L170 -150Q240 -40 230 0Z', paint) +
        fill('M120 -214L170 -150Q240 -40 230 0H130Q150 -110 70 -214Z', shade) +
        rect(-150, -250, 50, 50, shade, 9) +
        rect(100, -250, 50, 50, shade, 9) +
        place(dial, { y: -96 }),
      { y: 316 + jump, scale: 1.08 },
    ) +
    line(`M-250 70Q-${420 + 20 * sway(time, 2)} 180 -330 290Q-240 340 -200 300`, shade, 13) +
    place(receiver, { y: 44 + (isLifted ? -150 * done(time, 0.3, 0.7) : -Math.abs(jump) * 15), turn: jump * 3.4 }) +
    (rings
      ? [-1, 1]
          .map(side =>
            times(3, i =>
              line(
                `M${side * (310 + i * 44)} ${-70 - i * 14}Q${side * (344 + i * 50)} 0 ${side * (310 + i * 44)} ${70 + i * 14}`,
                '#FFE2A0',
                9,
                { opacity: 0.8 - i * 0.22 },
              ),
            ),
          )
          .join('')
      : '') +
    dark(0.5 * (1 - flicker));
  return seen(scene, stage.isLoop ? 1 : mix(0.94, 1.16, time), 0, 30) + edges(0.72);
}

/**
 * Here open scales only the height of eyes and pupils, so they close like lids and keep their
 * width. Below 0.05 nothing is drawn, which also removes the glow. The sign of side tilts the two
 * eyes in opposite ways.
 */
const eyesIn = (x: number, y: number, size: number, open: number, tone: string) =>
  open < 0.05
    ? ''
    : place(
        [-1, 1]
          .map(side =>
            place(disc(0, 0, 15, tone, 15 * open) + disc(0, 0, 4, '#140A14', 12 * open), {
              x: side * 24,
              turn: side * 14,
            }),
          )
          .join('') + shine(0, 0, 90, tone, 0.4 * open),
        { x, y, scale: size },
      );

/** Trees that lean in, a path, a lantern that moves by itself, and those who look on. */
function woods(time: number, stage: Stage) {
  const { told } = stage;
  const isFunny = /\bfunny|\bcute|\bsilly/.test(told);
  const hasCaravans = /\bcaravan|\bcamp\w*|\btrailer park/.test(told);
  // The eyes open and the ghost appears by this time, while blinks, mist and lantern go by plain
  // time.
  const t = turned(time, stage);
  const moon = '#E8ECD8';
  // Here wide is half the width at the foot, and the top has 0.6 of it. The branches reach towards
  // the middle: a trunk at -700 sends them to the right, one at 700 to the left.
  const trunk = (x: number, wide: number, lean: number, tone: string) =>
    fill(
      `M${x - wide} 470Q${x - wide * 0.5 + lean * 0.4} 0 ${x - wide * 0.6 + lean} -560H${x + wide * 0.6 + lean}Q${x + wide * 0.6 + lean * 0.4} 0 ${x + wide} 470Z`,
      tone,
    ) +
    line(
      `M${x + lean * 0.7} -190Q${x + lean * 0.7 + (x < 0 ? 110 : -110)} -260 ${x + lean + (x < 0 ? 210 : -210)} -250M${x + lean * 0.8} -300Q${x + lean + (x < 0 ? 90 : -90)} -400 ${x + lean + (x < 0 ? 150 : -150)} -430`,
      tone,
      wide * 0.34,
    );
  // The pairs open one after another, the first from 0.18 and the last from 0.82, so the wood
  // slowly fills with eyes. Each blinks three times in a run, and i * 0.31 keeps them from
  // blinking together. Every third pair is red.
  const pairs = many(9, 5, ({ between }, i) => {
    const open =
      done(t, 0.18 + i * 0.08, 0.22 + i * 0.08) * (Math.abs(((time * 3 + i * 0.31) % 1) - 0.5) < 0.03 ? 0.1 : 1);
    return eyesIn(between(-560, 560), between(-190, 110), between(0.5, 1.1), open, i % 3 ? '#FFE04A' : '#FF6A3A');
  });
  // Built each time but added only when the words ask for it. Its window goes dim for a moment
  // around 0.62.
  const van = place(
    rect(-170, -190, 340, 160, '#D8CCB4', 30) +
      rect(-170, -110, 340, 26, '#C8643E') +
      rect(-120, -160, 90, 56, '#FFD070', 8) +
      shine(-75, -130, 190, '#FFC050', 0.7 * (Math.abs(time - 0.62) < 0.03 ? 0.1 : 1)) +
      rect(50, -160, 66, 130, '#8E5A44', 6) +
      disc(-90, -24, 30, '#14141E') +
      disc(-90, -24, 13, '#8A8A94'),
    { x: 250, y: 250 },
  );
  // The eyes come after the thin trees and before the thick trunks, so a near trunk can hide a
  // pair. The lantern and the ghost stand in front of all trees.
  const scene =
    sky(['#0B1022', '#1C2C40', '#3E5A5E'], -450, 200) +
    disc(130, -250, 92, moon) +
    shine(130, -250, 430, '#C8D8C0', 0.5) +
    times(12, i => trunk(-900 + i * 160, 17 + (i % 3) * 6, i % 2 ? 26 : -20, '#1E3340')) +
    mist(time, '#9AB8B4', 110, 0.4) +
    pairs +
    rect(-1300, 230, 2600, 1200, '#14222A') +
    fill('M-60 230H80Q120 330 330 640H-420Q-110 330 -60 230Z', '#2A3E44') +
    (hasCaravans ? van : '') +
    mist((time + 0.3) % 1, '#7A9A98', 290, 0.3) +
    [-1, 1]
      .map(side => trunk(side * 700, 92, side * -70, '#090E1A') + trunk(side * 500, 56, side * -50, '#0D1524'))
      .join('') +
    place(
      line('M0 0V96', '#14141E', 6) +
        shine(0, 140, 330, '#FFB84A', 0.62) +
        rect(-30, 104, 60, 78, '#FFD88A', 8) +
        line('M-34 104H34M-34 182H34M0 104V182M-34 104V182M34 104V182', '#14141E', 8),
      { x: -300, y: -260, turn: 15 * sway(time, 2) },
    ) +
    (isFunny
      ? place(
          disc(0, -26, 44, '#F4F4FF', 50) +
            rect(-44, -30, 88, 66, '#F4F4FF') +
            times(3, i => disc(-30 + i * 30, 36, 15, '#F4F4FF')) +
            disc(-15, -34, 7, '#1A1A2A', 10) +
            disc(15, -34, 7, '#1A1A2A', 10) +
            disc(0, -6, 8, '#1A1A2A', 11),
          { x: mix(-120, 140, t), y: 210 + 14 * sway(time, 2), scale: done(t, 0.3, 0.6) * 1.5 + 0.001 },
        )
      : '');
  // The ghost grows from nothing, and the small 0.001 in its scale keeps that from being exactly
  // 0.
  return seen(scene, stage.isLoop ? 1.05 : mix(1, 1.3, time), 0, stage.isLoop ? 0 : mix(0, 30, time)) + edges(0.72);
}

/**
 * Two rings of petals, six at steps of 60 degrees and five at 72, so their edges do not line up.
 * Each disc sits off the centre inside its own group, and turning that group carries it round. The
 * tone changes just half of the outer ring.
 */
const bloom = (size: number, tone = '#C81E34') =>
  place(
    disc(0, 0, 92, '#6E0E20') +
      times(6, i => place(disc(0, -52, 52, i % 2 ? tone : '#A8162A', 46), { turn: i * 60 + 12 })) +
      times(5, i => place(disc(0, -28, 36, i % 2 ? '#E03048' : '#B81A2E', 32), { turn: i * 72 })) +
      disc(0, 0, 27, '#7E1022') +
      line('M-16 6Q0 -26 16 -2Q10 18 -6 12', '#E8445A', 7),
    { scale: size },
  );
const petal =
  fill('M0 -30Q36 -22 26 14Q8 38 -18 22Q-38 -6 0 -30Z', '#C81E34') +
  fill('M0 -30Q10 0 -18 22Q-38 -6 0 -30Z', '#8E1226');

/** Roses in the dark, and what falls from them. */
function roses(time: number, stage: Stage) {
  const { told } = stage;
  const hasBlood = /\bblood/.test(told);
  // For 0.3 of its round a drop swells in place, from 12 to 19 wide. Then it falls by 1800 * (part
  // - 0.3) squared, slow at first and 882 at the end. With at = 0.45 it lets go at time 0.85, so
  // the four drops do not fall together.
  const drop = (x: number, from: number, at: number) => {
    const part = (time + at) % 1;
    return part < 0.3
      ? disc(x, from + 8, 12 + 24 * part, '#B00A1E', 15 + 44 * part)
      : fill('M0 -26Q17 4 0 17Q-17 4 0 -26Z', '#B00A1E', {
          transform: `translate(${x} ${from + 1500 * (part - 0.3) ** 2 * 1.2}) scale(1.9)`,
        });
  };
  // A petal starts somewhere in its fall and goes round once in a run, from y = -520 to 540. The
  // sine adds a drift of up to 70 to either side.
  const petals = many(16, 7, ({ between, next }, i) => {
    const part = (next() + time) % 1;
    return place(petal, {
      x: between(-760, 760) + 70 * Math.sin(part * 7 + i),
      y: -520 + 1060 * part,
      turn: part * 300 + i * 50,
      scale: between(0.6, 1.2),
    });
  });
  // Thorns change sides by index. The leaf is drawn pointing left, and a turn of 170 sends it to
  // the right when the stem leans left.
  const stem = (x: number, y: number, lean: number) =>
    line(`M${x} ${y}Q${x + lean} ${y + 260} ${x + lean * 0.5} ${y + 640}`, '#1E4A34', 21) +
    times(3, i =>
      fill(
        `M${x + lean * 0.5} ${y + 150 + i * 110}q${i % 2 ? 34 : -34} -16 ${i % 2 ? 50 : -50} -40q0 44 ${i % 2 ? -44 : 44} 58Z`,
        '#2A6044',
      ),
    ) +
    place(fill('M0 0Q-90 -30 -150 30Q-70 70 0 0Z', '#2E6A48') + line('M0 0Q-70 4 -130 28', '#1A4430', 6), {
      x: x + lean * 0.7,
      y: y + 210,
      turn: lean > 0 ? 10 : 170,
    });
  // Stems and flowers are placed separately, with nearly the same numbers: the stem at 260, 30
  // belongs to the bloom at 262, 40. Move one and the other has to follow. The blooms come later
  // and cover the ends of the stems, and the petals fall in front of everything.
  const scene =
    sky(['#12060F', '#2C0A1C', '#4A1024']) +
    shine(160, -260, 560, '#E84A6A', 0.3) +
    disc(250, -250, 120, '#F4D8D0', undefined, { opacity: 0.85 }) +
    place(stem(-250, -60, 60) + stem(260, 30, -70) + stem(0, -110, -30), { turn: 0.8 * sway(time, 1) }) +
    place(bloom(1.3), { x: -250, y: -60, turn: 3 * sway(time, 1) }) +
    place(bloom(1.15), { x: 262, y: 40, turn: -8 + 3 * sway(time, 1, 0.3) }) +
    place(bloom(1.75, '#D82840'), { x: 0, y: -120, turn: 2 * sway(time, 1, 0.6) }) +
    (hasBlood
      ? disc(0, 452, 430, '#8E0A1A', 26) +
        drop(-44, 30, 0) +
        drop(70, 16, 0.45) +
        drop(-300, 60, 0.7) +
        drop(290, 140, 0.2)
      : '') +
    petals;
  return seen(scene, stage.isLoop ? 1.05 : mix(1, 1.22, time), 0, -20) + edges(0.7);
}

/**
 * Words for people, and for someone who picks up or answers. The swing is turned down by any of
 * them, since its seat has to be empty.
 */
const NOBODY =
  /\b(?:he|she|him|her|man|woman|girl|boy|guy|couple|child|kid|people|friends?|detective|porter|grandm\w+|grandf\w+|father|mother|i|we|picks?|answers?)\b/;
const SCARY = /\b(?:creepy|scary|spooky|horror|eerie|haunted|sinister)\b/;

/**
 * Telephone, woods and roses each carry their own list in unless, because the things that do not
 * fit differ: a booth or a mobile, a house or a doll, a vase or a bouquet.
 */
export const omens = {
  swing: {
    tells: [/\bswings?\b/, /\b(?:empty|itself|alone|nobody|abandoned|creak\w*|moving|rocking)\b/],
    unless: NOBODY,
    shows:
      'swing empty move itself fog mist foggy suddenly stop playground park garden tree night chain creak wind abandoned nobody back forth loop set halt rock sway',
    draw: swing,
  },
  telephone: {
    tells: [/\b(?:tele)?phone\b/, /\b(?:rings?|ringing|red|old|black|rotary|vintage|creepy|scary)\b/],
    unless:
      /\b(?:he|she|him|her|man|woman|girl|boy|guy|detective|porter|mobile|cell\w*|smartphone|booth|box|picks?|answers?|hand|screen|diner|switchboard|booths)\b/,
    shows:
      'phone telephone ring rotary dial receiver table desk dark room night lamp light flicker something anything cover story jump hook lift itself float creepy',
    draw: telephone,
  },
  woods: {
    tells: [SCARY, /\b(?:something|anything|sth|woods?|forest|trees|caravan|camp\w*|eyes)\b/],
    unless:
      /\b(?:he|she|him|her|man|woman|girl|boy|guy|couple|house|doll|clown|phone|school|hospital|mirror|room|basement|hallway|corridor|church|ship|sea|space)\b/,
    shows:
      'something anything scary creepy wood forest tree night fog mist eye lantern moon look watch stare open caravan park campsite camp trailer story cover funny ghost path dark happen horror set',
    draw: woods,
  },
  roses: {
    tells: [/\broses?\b/, /\b(?:petals?|blood\w*|dark|romantic|fall\w*|red|black|cover|drips?|dripping)\b/],
    unless:
      /\b(?:he|she|him|her|man|woman|girl|boy|guy|couple|stage|actress|vase|hand|gives?|bouquet|garden|skull|knife|sword|snow|window|bath)\b/,
    shows:
      'rose red petal fall blood drop drip bit dark romantic something anything cover gothic thorn moon night flower bloom story black vampire',
    draw: roses,
  },
} satisfies Record<string, Tableau>;
