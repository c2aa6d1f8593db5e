/*
 * Draws two places as SVG markup, a reading corner by a window and a fairground, and lists them in
 * nooks with their word patterns. Both functions first turn stage.told into a few choices, such as
 * snow or rain, wheel or carousel, happy or deserted, and then join strings from back to front.
 * Motion comes from time alone, mostly in whole rounds so that a loop can close, and the camera's
 * zoom is held still when stage.isLoop is set.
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
  starlight,
  sway,
  type Tableau,
  times,
} from './kit';
import { FURS, sleeper } from './pets';
import { beyond, falling, onGlass } from './rain';
import { cup, plant, steam } from './things';

/** Where one would like to be, and where one wouldn't. */

const BOOKS = ['#C8484A', '#3E7A8A', '#E0A83E', '#6A5A9A', '#4E7A52', '#B86A3E'];

/** A chair, a lamp, and weather that stays outside. */
function nook(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const isSnow = /\bsnow\w*|\bwinter|\bchristmas/.test(told);
  // Snow rules out rain. Otherwise it rains when the story says so, and also when it says nothing
  // of sun, morning or day, so rain is what one gets by default. A rainy morning has both the rain
  // and the daylight.
  const isRain = !isSnow && (/\brain\w*|\bstorm/.test(told) || !/\b(?:sun\w*|morning|day)\b/.test(told));
  const hasCat = /\bcats?\b|\bkitten/.test(told);
  const hasFire = /\b(?:fire\w*|hearth)\b/.test(told);
  // The first pattern that fits decides the fur. This runs even when there is no cat, so FURS must
  // hold an entry that fits any text; without one, find gives undefined and taking [1] of it
  // throws.
  const fur = FURS.find(([word]) => word.test(told))![1];
  // The argument is the left edge. The seventh book ends at x + 235, within the board's 250.
  const shelf = (x: number) =>
    times(
      4,
      row =>
        rect(x, -330 + row * 130, 250, 14, '#8A5636') +
        times(7, i => {
          // The heights look random but come from a remainder, so they are the same in every
          // picture. They run from 78 to 111, which stays below the 116 free between two boards.
          // Book 2 in row 1 has 87 % 34 = 19 and is 97 high.
          const high = 78 + ((i * 37 + row * 13) % 34);
          // Neighbours get different colours, and the next row starts two colours further on, so
          // no colour stands in a straight column.
          return (
            rect(x + 8 + i * 33, -330 + row * 130 - high, 29, high, BOOKS[(i + row * 2) % 6]!, 3) +
            rect(x + 12 + i * 33, -330 + row * 130 - high + 14, 21, 6, '#F4E0B0', 0, { opacity: 0.8 })
          );
        }),
    );
  // What is outside comes first, and four pieces of wall are then laid around the opening from
  // -360 to 360 and -410 to 90. They cover the rain and snow that go past it, so nothing has to be
  // clipped. Snowflakes fall once or twice in the film, both whole numbers, and are back where
  // they started at time 1. Curtains, fire, lamp, chair and table follow in the order of their
  // distance.
  const scene =
    beyond(isSnow ? 'trees' : 'city', /\b(?:sun\w*|morning|day)\b/.test(told), time) +
    (isRain ? falling(90, 2, time) + onGlass(time) : '') +
    (isSnow
      ? many(120, 3, ({ between, next }, i) =>
          disc(
            between(-420, 420) + 20 * sway(time, 1, i / 7),
            -440 + 620 * ((next() + time * (1 + (i % 2))) % 1),
            between(4, 9),
            '#FFFFFF',
            undefined,
            { opacity: 0.9 },
          ),
        )
      : '') +
    rect(-1300, -1300, 2600, 890, '#6A4038') +
    rect(-1300, -420, 940, 900, '#7A4A3E') +
    rect(360, -420, 940, 900, '#7A4A3E') +
    rect(-1300, 90, 2600, 300, '#7A4A3E') +
    line('M-360 -410H360V90H-360ZM0 -410V90M-360 -170H360', '#C89A6A', 20) +
    rect(-400, 88, 800, 30, '#D8AC7A', 5) +
    (isSnow ? fill('M-350 82Q-180 46 0 76Q180 50 350 82Z', '#FFFFFF') : '') +
    [-1, 1]
      .map(
        side =>
          fill(`M${side * 350} -440Q${side * 300} -150 ${side * 380} 130H${side * 520}V-440Z`, '#A8584A') +
          times(3, i =>
            line(
              `M${side * (390 + i * 42)} -430Q${side * (350 + i * 46)} -100 ${side * (400 + i * 38)} 126`,
              '#8E463C',
              8,
            ),
          ),
      )
      .join('') +
    shelf(-790) +
    (hasFire
      ? rect(520, -130, 300, 480, '#8A6A5E', 6) +
        rect(496, -160, 348, 40, '#A8846E', 6) +
        rect(570, 40, 200, 300, '#1E1218', 8) +
        shine(670, 240, 330, '#FF9A3A', 0.8 + 0.06 * sway(time, 5)) +
        times(7, i => {
          // The offset of i * 0.37 keeps the seven flames from rising together. The log is drawn
          // after them and hides their lower ends.
          const lick = 90 + 44 * sway(time, 6, i * 0.37);
          return fill(
            `M${586 + i * 26} 330Q${588 + i * 26} ${330 - lick * 0.6} ${602 + i * 26} ${330 - lick}Q${618 + i * 26} ${330 - lick * 0.5} ${620 + i * 26} 330Z`,
            i % 2 ? '#FFC24A' : '#F2742E',
          );
        }) +
        line('M590 334H752', '#5A3420', 22)
      : shelf(560)) +
    rect(-1300, 330, 2600, 900, '#5E3A2C') +
    disc(0, 410, 620, '#8A3A44', 62) +
    disc(0, 410, 520, '#A84E50', 50) +
    // A lamp that stands behind the chair.
    place(
      line('M0 0V-560', '#3A2A2A', 12) +
        disc(0, 0, 60, '#3A2A2A', 10) +
        fill('M-96 -540L-56 -680H56L96 -540Z', '#FFE2A4') +
        shine(0, -560, 560, '#FFC068', 0.75),
      { x: -330, y: 372 },
    ) +
    place(
      disc(0, 12, 300, '#000000', 24, { opacity: 0.35 }) +
        fill('M-210 0V-330Q-210 -440 0 -444Q210 -440 210 -330V0Z', '#3E7A74') +
        fill('M-170 -120V-320Q-170 -400 0 -402Q170 -400 170 -320V-120Z', '#4E908A') +
        times(6, i => disc(-100 + (i % 3) * 100, -320 + Math.floor(i / 3) * 90, 7, '#2E5E5A')) +
        fill('M-190 -130H190V0H-190Z', '#5AA098') +
        fill(
          'M-270 0V-150Q-270 -210 -220 -210Q-170 -210 -170 -150V0ZM270 0V-150Q270 -210 220 -210Q170 -210 170 -150V0Z',
          '#34685F',
        ) +
        // A blanket that somebody has left there.
        fill('M40 -210Q140 -230 226 -214Q270 -100 262 30Q200 50 150 20Q160 -90 90 -130Q40 -150 40 -210Z', '#F0D8A8') +
        times(4, i =>
          line(`M${80 + i * 44} -214Q${130 + i * 34} -100 ${166 + i * 26} 26`, '#E0703E', 8, { opacity: 0.8 }),
        ),
      { x: -30, y: 392 },
    ) +
    (hasCat
      ? place(sleeper(fur, time), { x: -40, y: 268, scale: 0.58 })
      : place(
          fill('M-90 0Q-50 -22 0 0Q50 -22 90 0V-14Q50 -40 0 -16Q-50 -40 -90 -14Z', '#F8F0DC') +
            fill('M-96 6Q-50 -12 0 10Q50 -12 96 6V-4Q50 -24 0 0Q-50 -24 -96 -4Z', '#B8343E'),
          { x: -60, y: 262, turn: -4, scale: 1.2 },
        )) +
    place(
      rect(-90, -16, 180, 18, '#A8683E', 6) +
        line('M-60 0L-74 150M60 0L74 150', '#7E4C2E', 13) +
        times(2, i => rect(-70 + i * 8, -40 - i * 24, 100, 24, BOOKS[i + 1]!, 3)) +
        place(cup('cocoa'), { x: 36, y: hasCat ? -16 : -16, scale: 0.5 }) +
        place(steam(time, 1), { x: 36, y: -74, scale: 0.6 }),
      { x: 330, y: 262 },
    ) +
    place(plant(time), { x: -560, y: 400, scale: 1.3 }) +
    dark(0.06);
  // A zoom that grows with time would snap back when the loop starts again, so there it stays at
  // 1.03.
  return seen(scene, isLoop ? 1.03 : mix(1, 1.12, time), 0, 10) + edges(0.55);
}

/** Everybody has gone home, years ago. It turns. */
function funfair(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const isCarousel = /\b(?:carousel|merry-?go-?round|roundabout)\b/.test(told);
  // A fair is happy unless a word says otherwise, so a plain carousel gets the sunset and steady
  // lamps.
  const isHappy = !/\b(?:abandoned|empty|creepy|scary|old|fog\w*|haunted|no one|nobody|dark)\b/.test(told);
  // At a deserted fair two signs are multiplied: where they agree the lamp has 0.7, where they
  // differ it has 0. The callers keep a faint bulb visible with Math.max and add a glow only above
  // 0.5. Lamps eight apart behave alike, as both remainders repeat after eight.
  const lit = (i: number) =>
    isHappy ? 1 : 0.35 + 0.35 * Math.sign(sway(time, 3 + (i % 4), (i % 8) / 7)) * Math.sign(sway(time, 5, (i % 8) / 3));
  // As it stood when a film begins, it stands when it ends.
  const turn = time * (isCarousel ? 180 : isLoop ? 90 : 60);
  // In a loop the wheel makes a quarter turn, which is two cabins and eight bulbs. Cabin colours
  // repeat after two and the flicker after eight, so the last picture fits the first. The
  // carousel's half turn moves it by three horses, and their colours repeat after three.
  const wheel =
    line('M-210 470L0 -60L210 470', '#2A2E44', 26) +
    place(
      disc(0, 0, 330, 'none', 330, { stroke: '#4A5070', strokeWidth: 13 }) +
        disc(0, 0, 260, 'none', 260, { stroke: '#3A4060', strokeWidth: 8 }) +
        times(8, i => place(line('M0 0V-330', '#4A5070', 9), { turn: i * 45 })) +
        times(32, i => {
          // The factor is a 32nd of a full circle in radians, so the bulbs go once around the rim.
          const a = i * 0.19635;
          return (
            disc(330 * Math.cos(a), 330 * Math.sin(a), 8, '#FFE09A', undefined, { opacity: Math.max(0.1, lit(i)) }) +
            (lit(i) > 0.5 ? shine(330 * Math.cos(a), 330 * Math.sin(a), 40, ['#FFC24A', '#FF6A8A'][i % 2]!, 0.6) : '')
          );
        }),
      { y: -60, turn },
    ) +
    times(8, i => {
      // The cabins are not in the turned group, or they would tip over with the wheel. Their
      // places are worked out instead, with the angle counted from the top as for the spokes:
      // cabin 2 at turn 0 has 90 degrees and hangs at 330, -60.
      const a = ((i * 45 + turn) * Math.PI) / 180;
      return place(
        line('M0 0V26', '#2A2E44', 7) +
          fill('M-44 26H44L36 84Q0 96 -36 84Z', ['#A8444A', '#3E6A8A'][i % 2]!) +
          fill('M-52 30Q0 -14 52 30Z', '#D8CCB4'),
        { x: 330 * Math.sin(a), y: -60 - 330 * Math.cos(a), turn: 5 * sway(time, 1, i / 8) },
      );
    }) +
    disc(0, -60, 34, '#C8A04A');
  // It faces right and has the pole at x = 0, so a flip leaves the pole where it is.
  const horse = (tone: string) =>
    line('M0 -260V200', '#D8B05A', 9) +
    fill(
      'M-84 -20Q-90 -66 -40 -66H30Q50 -110 74 -130L84 -150L94 -128Q120 -110 128 -88L118 -72L92 -78Q80 -30 70 -10Q60 24 20 24H-50Q-84 20 -84 -20Z',
      tone,
    ) +
    line('M-60 10L-96 70L-76 96M40 14L80 50L66 84M-30 16L-44 84M16 16L30 84', tone, 19) +
    fill('M50 -112Q30 -70 40 -44Q66 -60 76 -130Z', '#5A3A3A') +
    line('M-84 -30Q-130 -20 -126 40', '#5A3A3A', 15) +
    fill('M-40 -70H20V-20Q-10 -10 -40 -20Z', '#B8343E') +
    disc(104, -104, 5, '#1E1820');
  // Only the horses take turn. Floor, column and roof stand still, and the turning is seen from
  // the horses alone. The twenty pieces of the fringe are 50 wide and fill the roof's edge from
  // -500 to 500.
  const carousel =
    disc(0, 400, 470, '#1A1C30', 60) +
    rect(-440, 330, 880, 64, '#7A3A44', 8) +
    rect(-440, 330, 880, 14, '#C8A04A') +
    times(16, i => disc(-410 + i * 55, 366, 9, '#FFE09A', undefined, { opacity: Math.max(0.15, lit(i)) })) +
    fill('M-70 330V-170H70V330Z', '#8A5A4A') +
    times(4, i => rect(-50 + i * 27, -150, 17, 460, '#C8A890', 4, { opacity: 0.6 })) +
    Array.from({ length: 6 }, (_, i) => ({ a: (i * 60 + turn * 1) * (Math.PI / 180), i }))
      .sort((p, q) => Math.cos(q.a) * -1 - Math.cos(p.a) * -1)
      .reverse()
      .map(({ a, i }) => {
        // This is 1 at the front and 0 at the back, and it makes a horse larger and lower as it
        // comes closer. At 60 degrees it is 0.75, which gives a scale of 0.86 and x = 303. Where
        // the cosine is negative a horse travels left, so it is flipped to keep its nose forward.
        const near = 0.5 + 0.5 * Math.cos(a);
        return place(horse(['#E8DCD0', '#C8A890', '#A8B0C0'][i % 3]!), {
          x: 350 * Math.sin(a),
          y: 190 + 60 * near + 22 * sway(time, 2, i / 3),
          scale: 0.62 + 0.32 * near,
          flip: Math.cos(a) < 0,
        });
      })
      .join('') +
    fill('M-500 -150L0 -400L500 -150Q250 -110 0 -110T-500 -150Z', '#A8444A') +
    times(5, i => fill(`M0 -400L${-400 + i * 200} -128L${-300 + i * 200} -116Z`, '#E8D8B8')) +
    times(20, i => fill(`M${-500 + i * 50} -150h50v26q-25 30 -50 0Z`, i % 2 ? '#E8D8B8' : '#A8444A')) +
    times(
      21,
      i =>
        disc(-500 + i * 50, -152, 9, '#FFE09A', undefined, { opacity: Math.max(0.15, lit(i)) }) +
        (lit(i) > 0.5 ? shine(-500 + i * 50, -152, 50, '#FFC24A', 0.6) : ''),
    ) +
    disc(0, -410, 20, '#C8A04A');
  // The scraps of paper are 230 apart on a belt of 1840, which is eight times 230. The belt goes
  // round once and a scrap turns over twice, so both close at time 1. Scrap 7 at time 0.5 has 2530
  // % 1840 = 690 and is at -110. Taking the absolute value lets them hop up from 420 and never
  // sink below it.
  const scene =
    sky(isHappy ? ['#2A2458', '#7A4A86', '#E8886A'] : ['#080A18', '#1A2038', '#3A4458'], -450, 260) +
    starlight(50, 0, { time }) +
    (isHappy ? '' : disc(480, -300, 60, '#D8E0EC') + shine(480, -300, 300, '#A8B8D8', 0.4)) +
    times(6, i =>
      fill(
        `M${-950 + i * 370} 320V${90 - ((i * 53) % 90)}L${-860 + i * 370} ${20 - ((i * 53) % 90)}L${-770 + i * 370} ${90 - ((i * 53) % 90)}V320Z`,
        isHappy ? ['#5A3A6E', '#6A4468'][i % 2]! : ['#121628', '#161B30'][i % 2]!,
      ),
    ) +
    (isCarousel ? '' : line('M-1200 300Q-900 -200 -700 180T-300 200', isHappy ? '#4A3060' : '#0E1222', 15)) +
    rect(-1300, 310, 2600, 1000, isHappy ? '#4A3458' : '#121524') +
    place(isCarousel ? carousel : wheel, { y: isCarousel ? 10 : 0, scale: isCarousel ? 0.98 : 1 }) +
    (isHappy
      ? ''
      : times(7, i => shine(-840 + i * 290 + 70 * sway(time, 1, i / 7), 330, 380, '#8A98B4', 0.42)) +
        times(8, i =>
          place(rect(-16, -10, 32, 20, '#8A8C94', 2), {
            x: -800 + ((i * 230 + time * 1840) % 1840),
            y: 420 - 30 * Math.abs(sway(time, 3, i / 8)),
            turn: time * 720 + i * 40,
            scale: 0.8,
          }),
        ));
  // Two eyes open in the dark near the end and stay. A loop doesn't get them, since they would
  // vanish at the cut.
  const eyes = !isLoop && !isHappy && time > 0.8 ? done(time, 0.82, 0.88) : 0;
  return (
    seen(
      scene + (eyes ? [-8, 14].map(x => disc(x - 560, 250, 5, '#FFE04A', undefined, { opacity: eyes })).join('') : ''),
      isLoop ? 1.02 : mix(1, 1.1, time),
      0,
      0,
    ) + edges(isHappy ? 0.45 : 0.7)
  );
}

/**
 * Both entries below build their unless from its source. That text carries no flags, so a flag set
 * here would be lost there.
 */
const SOMEBODY =
  /\b(?:he|she|him|her|girl|boy|couple|two|child|children|kids?|woman|m[ae]n|kiss\w*|fight\w*|clown|robot|ghosts?|sleeps? on him|zombies?)\b/;
/**
 * The added words stand in strings, so their backslashes are doubled, while the source of SOMEBODY
 * goes in as it is. Its alternatives have their own word boundaries, so joining them with a bar
 * doesn't change what either side matches. The nook counts a cat among its tells and dogs among
 * its unless, in keeping with a drawing that has a cat and no dog.
 */
export const nooks = {
  nook: {
    tells: [
      /\b(?:reading (?:corner|nook|chair|room)|armchair|nook|library|living room|cozy corner|cosy corner|cozy room|cosy room|attic room|blanket)\b/,
      /\b(?:co[sz]y|rain\w*|snow\w*|lamp|books?|quiet|loop|lofi|warm|cat|fire\w*|blanket|dust|light)\b/,
    ],
    unless: new RegExp(
      `${SOMEBODY.source}|\\b(?:breathing|steals?|dragon|behind|burn(?:s|ing)? down|shelf falls|eyes|ship|breaks?|dogs?|secret|magic\\w*|glow\\w*|under)\\b`,
    ),
    shows:
      'reading read corner nook chair armchair room library living attic blanket cozy cosy rain rainy snow snowy window lamp book bookshelf shelf quiet calm loop lofi warm cat kitten sleep asleep nap fireplace fire hearth flame cup tea cocoa coffee hot chocolate steam plant rug night evening winter autumn light soft old dust drop home little small curl crackle outside orange black white grey',
    draw: nook,
  },
  funfair: {
    tells: [
      /\b(?:carousel|merry-?go-?round|ferris wheel|big wheel|amusement park|funfair|fun fair|fairground|luna park)\b/,
    ],
    unless: new RegExp(`${SOMEBODY.source}|\\b(?:proposes?|roller ?coaster|falls?|rolls? away|explo\\w*|space\\w*)\\b`),
    shows:
      'carousel merry-go-round merry go round ferris wheel big amusement park funfair fairground fair luna turn spin rotate slow slowly abandoned empty old creepy scary haunted night evening fog foggy mist light bulb flicker blink horse music moon playground no one nobody by itself rust rusty paper wind loop sunset colourful colorful',
    draw: funfair,
  },
} satisfies Record<string, Tableau>;
