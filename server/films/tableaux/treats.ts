/*
 * Draws three scenes as SVG markup from a told text and the time of a frame: two people who share
 * food, a dancer showered with notes, and an animal that jumps into flour. The text settles the
 * food, the hour, the colours or the animal, and time drives the ramps of the action. Shapes are
 * joined from back to front, so later ones cover earlier ones. The dance takes its people from the
 * player function of the stage, under names that the players function in the table has to supply.
 * Nothing is kept from one frame to the next.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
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
} from './kit';
import { counter, kitchen, puff } from './kitchen';
import { HOURS, hills, hourOf } from './lands';
import { MUZZLES, muzzle } from './muzzles';
import { facing, type One, pairIn, TONES } from './pair';
import { ANYBODY, WORN } from './words';

/** Something good, and somebody to share it with. */

const cone =
  fill('M-26 0L0 96L26 0Z', '#D89A52') +
  line('M-18 14L12 60M18 14L-10 60', '#B87A38', 4) +
  disc(0, -16, 38, '#F8D0DC') +
  disc(-14, -46, 28, '#F8F0E0') +
  disc(18, -44, 24, '#8A5A3A');
/** What they have in their hands, by its name. */
const FOODS: readonly (readonly [RegExp, (bitten: number) => string])[] = [
  [
    /\bmango\w*/,
    b =>
      disc(0, 0, 50, '#F4A82E', 36) +
      fill('M10 -34Q50 -24 48 6Q40 30 10 34Q36 0 10 -34Z', '#E8603A') +
      (b ? disc(-44, -6, 24, '#FFD870', 26) : ''),
  ],
  [/\bice[- ]?creams?\b|\bgelato/, () => cone],
  [
    /\bpizza/,
    b =>
      fill('M-60 -30Q0 -56 60 -30L0 90Z', '#F4C860') +
      fill('M-64 -32Q0 -62 64 -32L58 -16Q0 -42 -58 -16Z', '#C8843A') +
      disc(-14, 4, 13, '#C8342E') +
      disc(20, 0, 12, '#C8342E') +
      (b ? '' : disc(0, 40, 11, '#C8342E')),
  ],
  [
    /\b(?:water)?melons?\b/,
    () =>
      fill('M-80 -20Q0 110 80 -20Z', '#3E8A4A') +
      fill('M-68 -20Q0 90 68 -20Z', '#F8F0E0') +
      fill('M-60 -20Q0 78 60 -20Z', '#E8485A') +
      times(5, i => disc(-34 + i * 17, 2 + (i % 2) * 14, 4, '#2A1A1E', 6)),
  ],
  [
    /\b(?:sandwich\w*|toast|bread|baguette|burgers?)\b/,
    () =>
      rect(-64, -26, 128, 22, '#E8B870', 10) +
      rect(-60, -6, 120, 9, '#6AA84A', 4) +
      rect(-60, 2, 120, 9, '#D8483A', 4) +
      rect(-64, 10, 128, 22, '#D8A058', 10),
  ],
  [
    /\b(?:oranges?|apples?|peach\w*|fruit|cherr\w+|strawberr\w+)\b/,
    b =>
      disc(0, 0, 40, '#E8483A') +
      line('M0 -36q4 -20 16 -26', '#5A3A22', 6) +
      fill('M6 -44Q30 -66 48 -48Q30 -34 6 -44Z', '#5A9A4A') +
      (b ? disc(-34, 0, 20, '#FFF0D0') : ''),
  ],
  [
    /./,
    () =>
      disc(0, 0, 44, '#D89A52', 40) +
      disc(0, 0, 15, '#00000033', 13) +
      fill('M-44 -4Q-40 -40 0 -40Q40 -40 44 -4Q20 12 0 2Q-20 12 -44 -4Z', '#F490B4') +
      disc(0, 0, 12, '#8A5430', 10),
  ],
];

/** They bite, and then one of them says something. */
function shares(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const [he, she] = pairIn(told);
  // The result is compared with HOURS.night by identity further down, so the night stars and the
  // dark houses depend on hourOf giving out that very object.
  const hour = hourOf(told, 'sunset');
  // The first match wins, so "mango ice cream" is drawn as a mango. The last pattern takes
  // practically whatever text is left, which is why the result is used without a check; it must
  // stay last, and the text must not be empty.
  const food = FOODS.find(([word]) => word.test(told))![1];
  const isSea = /\b(?:sea|beach|ocean|shore|harbou?r|marseille|pier)\b/.test(told);
  const isCity = /\b(?:roof\w*|city|marseille|paris|town|wall|istanbul|balcony|building)\b/.test(told);
  // A loop hovers around 0.62, past the first bite, so the food stays bitten and the scene shows
  // the laughing part.
  const t = isLoop ? 0.62 + 0.1 * sway(time) : time;
  // A rise times a fall: the first bite goes up from 0.14 to 0.22, is held to 0.28 and is down
  // again by 0.38. The second follows 0.2 later, so the two people take turns.
  const bites = [0.14, 0.34].map(at => done(t, at, at + 0.08) * (1 - done(t, at + 0.14, at + 0.24)));
  // Laughter starts at 0.6, just after the second bite has ended at 0.58, so no open mouth is
  // painted over food that is still up.
  const laughs = isLoop ? 0.5 + 0.5 * sway(time, 2) : done(t, 0.6, 0.68);
  const person = (one: One, side: number, own: number) => {
    // The phase of a quarter to either side sets the two shaking against each other instead of in
    // step.
    const shake = laughs * 3 * sway(time, 9, side / 4);
    // The hand at rest is at 70 and 250, and at a full bite at -34 and 96, in front of the face.
    // Multiplying by side mirrors this, so one function serves both people. Arm, food and fingers
    // are placed from this one point and move together.
    const at = { x: mix(side * 70, side * -34, own), y: mix(250, 96, own) };
    // The laughing mouth is an extra shape over the face and repeats the nod as its turn, so it
    // has to change along with it. The hand comes after the food, which puts the fingers in front.
    return place(
      place(
        facing(one, { shut: laughs > 0.6 || own > 0.8 ? 1 : 0.1, isGlad: true, nod: side * (-5 - 7 * laughs) + shake }),
        {},
      ) +
        (laughs > 0.5
          ? place(
              fill('M-26 48Q0 56 26 48Q22 84 0 86Q-22 84 -26 48Z', '#7A1E2A') +
                fill('M-22 50Q0 57 22 50L19 60Q0 66 -19 60Z', '#FFFFFF'),
              { turn: side * (-5 - 7 * laughs) + shake },
            )
          : '') +
        line(`M${side * 128} 210Q${side * 180} 330 ${at.x + side * 30} ${at.y + 40}`, one.coat, 56) +
        place(food(t > 0.3 ? 1 : 0), { ...at, turn: side * -8, scale: 1.05 }) +
        disc(at.x + side * 22, at.y + 26, 29, one.skin, 25),
      { x: side * 196, y: -10 + 4 * Math.abs(shake), turn: side * -2, scale: 1.12 },
    );
  };
  // The glitter on the sea widens by 14 on either side with each row and fades by 0.04, so the
  // last of its fourteen rows still has 0.7 - 0.52 = 0.18. The people come before the wall or
  // table at 330, which cuts them off below.
  const scene =
    sky(hour.sky, -450, 130) +
    (hour === HOURS.night ? starlight(90, 60, { time }) : '') +
    shine(0, 40, 620, hour.sun, 0.95) +
    disc(0, 50, 84, hour.sun) +
    (isSea
      ? rect(-1300, 96, 2600, 500, hour.far) +
        times(14, i =>
          line(`M${-40 - i * 14 + 12 * sway(time, 1, i / 5)} ${108 + i * 14}H${40 + i * 14}`, hour.sun, 6, {
            opacity: 0.7 - i * 0.04,
          }),
        )
      : hills(120, hour.far, 2)) +
    (isCity
      ? times(15, i => {
          const high = 90 + ((i * 71) % 130);
          // By the sea, houses 6, 7 and 8 are left out. They would stand between -170 and 212 and
          // hide the low sun and its glitter.
          return Math.abs(i - 7) < 2 && isSea
            ? ''
            : rect(
                -950 + i * 130,
                210 - high,
                122,
                500,
                hour === HOURS.night ? '#1A2240' : ['#8A4A5A', '#A05A5A', '#7A4458'][i % 3]!,
              ) +
                times(4, j =>
                  rect(
                    -932 + i * 130 + (j % 2) * 56,
                    230 - high + Math.floor(j / 2) * 60,
                    30,
                    36,
                    (i + j) % 3 ? '#5A3448' : '#FFD890',
                    2,
                  ),
                ) +
                fill(
                  `M${-956 + i * 130} ${212 - high}L${-889 + i * 130} ${176 - high}L${-822 + i * 130} ${212 - high}Z`,
                  '#C8643E',
                );
        })
      : hills(220, hour.land, 1)) +
    times(5, i => {
      // Five birds share one path, a fifth of it apart, and make one lap in the film.
      const own = (time + i / 5) % 1;
      const beat = Math.sin(time * 44 + i * 2) * 11;
      return place(line(`M-24 ${-beat}Q-10 ${-6 - beat * 0.2} 0 0Q10 ${-6 - beat * 0.2} 24 ${-beat}`, '#3A2438', 5), {
        x: -900 + 1800 * own,
        y: -330 + i * 40 + 20 * Math.sin(own * 9 + i),
        scale: 0.8,
      });
    }) +
    person(he, -1, bites[0]!) +
    person(she, 1, bites[1]!) +
    rect(-1300, 330, 2600, 900, isCity ? '#B8604A' : '#8A5A3A') +
    rect(-1300, 330, 2600, 18, isCity ? '#E08A68' : '#B88054') +
    (isCity
      ? times(2, row =>
          times(15, i => fill(`M${-1000 + i * 140 + row * 70} ${356 + row * 52}q60 54 120 0v-4h-120Z`, '#9A4A38')),
        )
      : times(9, i => line(`M${-1000 + i * 240} 352V900`, '#6E4428', 7)));
  return seen(scene, isLoop ? 1.02 : mix(1, 1.12, time), 0, 0) + edges(0.45);
}

/** She dances, and they show her what she is worth. */
function sprayed(time: number, stage: Stage) {
  const { told, player, isLoop } = stage;
  // These names must be keys of the dancer's looks in the players function below, as throws and
  // claps must be for the guests.
  const looks = ['dances', 'turns', 'sways', 'lifts'];
  const beat = time * (isLoop ? 8 : 9);
  const step = Math.floor(beat) % 4;
  // The hop is 0 on whole beats, which is when step moves on, so the pose changes with the feet on
  // the floor. Halfway between it is 16 high.
  const hop = 16 * Math.abs(Math.sin(beat * Math.PI));
  // Takes the word right before the garment, so "blue gele" looks up blue. A word that TONES does
  // not know, or no garment at all, leaves the golden tone.
  const tone = TONES[/\b(\w+) (?:lace|gele|dress|gown|agbada)/.exec(told)?.[1] ?? ''] ?? '#E0B04A';
  // Male words alone make the dancer a man; a female word beside them, or neither kind, makes a
  // woman. The players function repeats this test, and the two must agree, or the head tie would
  // end up on a man in a suit.
  const isHer =
    !/\b(?:man|he|groom|grandpa|grandfather|uncle)\b/.test(told) ||
    /\b(?:she|grandma|grandmother|woman|bride)\b/.test(told);
  const note = rect(-30, -16, 60, 32, '#7ABA7E', 4) + disc(0, 0, 9, '#4E8A56');
  const guest = (i: number) => {
    // Even numbers stand on the left and odd ones on the right, and each further pair is set 190
    // outwards, 24 higher and 24 smaller. Guest 4 is at -680, with y 324 and a height of 432. The
    // six share three figures through i % 3.
    const side = i % 2 ? 1 : -1;
    return player(`guest${i % 3}`, {
      x: side * (300 + Math.floor(i / 2) * 190),
      y: 372 - Math.floor(i / 2) * 24,
      high: 480 - Math.floor(i / 2) * 24,
      look: Math.floor(beat + i) % 2 ? 'throws' : 'claps',
      flip: side > 0,
    });
  };
  // A cloth that is tied as high as it is wide.
  const gele = (x: number, y: number, turn: number) =>
    place(
      fill('M-60 20Q-110 -60 -70 -110Q-20 -150 0 -90Q30 -156 84 -110Q114 -54 60 20Q0 -14 -60 20Z', tone) +
        fill('M-50 10Q-60 -70 -20 -100M0 4Q-6 -60 20 -100M44 8Q76 -40 64 -96', 'none', {
          stroke: '#000000',
          strokeWidth: 5,
          opacity: 0.2,
        }) +
        fill('M-60 20Q-20 -26 60 20Q30 34 0 30Q-30 34 -60 20Z', '#F8D88A'),
      { x, y, turn, scale: 0.66 },
    );
  // Guests 2 to 5 come before the dancer and the nearest pair, 0 and 1, after her. The head tie is
  // a separate shape that repeats her sway, hop and turn, so a change to her movement has to be
  // made there too.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#5A2A5E') +
    times(9, i =>
      fill(
        `M${-900 + i * 220} -460Q${-790 + i * 220} ${-250 + 30 * (i % 2)} ${-680 + i * 220} -460Z`,
        i % 2 ? '#F4E4C0' : '#E8A83A',
      ),
    ) +
    times(30, i => {
      const x = -900 + i * 62;
      return (
        disc(x, -300 + 40 * Math.sin(i * 0.9), 10, '#FFF0B0') +
        shine(x, -300 + 40 * Math.sin(i * 0.9), 60, '#FFD070', 0.5 + 0.3 * sway(time, 4, i / 5))
      );
    }) +
    times(
      11,
      i =>
        disc(-760 + i * 152, 120, 60, ['#C8484A', '#3E8A7A', '#E8B03A', '#5A6AB8'][i % 4]!, 130) +
        disc(-760 + i * 152, -30, 34, ['#6A3E2A', '#7E4C36', '#5A3424'][i % 3]!, 38) +
        disc(-760 + i * 152, -62, 44, ['#E8B03A', '#C8484A', '#3E8A7A'][i % 3]!, 26),
    ) +
    rect(-1300, 210, 2600, 1100, '#B8744A') +
    disc(0, 380, 720, '#E0A060', 150) +
    disc(0, 380, 560, '#F0BC78', 110) +
    guest(2) +
    guest(3) +
    guest(4) +
    guest(5) +
    disc(0, 414, 110, '#7A4A2E', 15, { opacity: 0.5 }) +
    player('dancer', {
      x: 20 * sway(time, 2),
      y: 410 - hop,
      high: 590,
      look: looks[step]!,
      flip: Math.floor(beat / 4) % 2 === 1,
      turn: 5 * sway(time, 4),
    }) +
    (isHer ? gele(20 * sway(time, 2) + 4 * Math.sin(beat), 410 - hop - 560, 5 * sway(time, 4)) : '') +
    guest(0) +
    guest(1) +
    many(44, 6, ({ between, next }, i) => {
      // Even notes fly two laps and odd ones three. The sine lifts a flight in its middle: at 0.5
      // the height is 275 - 300 = -25, well above both its start at 130 and its end at 420.
      const own = (next() + time * (2 + (i % 2))) % 1;
      const side = i % 2 ? 1 : -1;
      return place(note, {
        x: mix(side * 206, between(-260, 260), own),
        y: mix(130, 420, own) - 300 * Math.sin(own * Math.PI),
        turn: own * 700 + i * 50,
        scale: 0.7 + 0.5 * Math.sin(own * 9 + i) ** 2,
      });
    }) +
    many(26, 9, ({ between }) =>
      place(note, { x: between(-460, 460), y: between(390, 450), turn: between(0, 360), scale: 0.9 }),
    );
  return seen(scene, isLoop ? 1.03 : mix(1, 1.12, time), 0, isLoop ? 10 : mix(0, 10, time)) + edges(0.45);
}

/** From the edge of the table. It looked soft. */
function intoFlour(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // The animal named first in the text is taken, and a mouse if none is named.
  const kind = /\b(mouse|cat|kitten|dog|puppy|hamster|rabbit|frog|squirrel|duck|penguin)\b/.exec(told)?.[1] ?? 'mouse';
  // Kittens and puppies borrow the face of the grown animal. A kind without an entry of its own
  // falls back to the mouse, so the mouse must stay in MUZZLES.
  const beast = MUZZLES[{ kitten: 'cat', puppy: 'dog' }[kind as 'kitten'] ?? kind] ?? MUZZLES.mouse!;
  const isSmall = /\b(?:mouse|hamster|frog|duck|squirrel)\b/.test(kind);
  const size = isSmall ? 0.62 : 0.9;
  // A loop stands still at 0.9, after the jump, with the white head out of the bowl. The flour
  // that drifts down still moves, as it uses time and not t.
  const t = isLoop ? 0.9 : time;
  // The leap runs from 0.2 to 0.38, and the cloud begins at that same 0.38. From then until out
  // starts at 0.6 the animal is not painted, being down in the flour.
  const jump = Math.min(1, Math.max(0, (t - 0.2) / 0.18));
  const cloud = Math.max(0, (t - 0.38) / 0.5);
  const out = done(t, 0.6, 0.74);
  // A copy with three colours changed. The entry in MUZZLES is left as it is, since later frames
  // read it again.
  const white = { ...beast, tone: '#FBF8F2', deep: '#E4DCD0', pale: '#FFFFFF' };
  const blink = [0.8, 0.84, 0.94].some(at => Math.abs(t - at) < 0.012);
  // Before the landing this gives the sitting animal with feet and tail; afterwards just the head
  // and two paws, because the bowl hides the rest.
  const body = (look: typeof beast, isOut: boolean) =>
    (isOut
      ? ''
      : fill('M-90 230Q-110 90 -50 70H50Q110 90 90 230Z', look.tone) +
        disc(-40, 226, 34, look.pale, 18) +
        disc(40, 226, 34, look.pale, 18) +
        line('M80 200Q170 210 190 120', look.deep, 15)) +
    muzzle(look, { lids: blink ? 0 : 1, gaze: isOut ? [0, 0] : [0.8, 0.8], isGlad: !isOut && t < 0.2 }) +
    (isOut ? disc(-90, 110, 38, look.tone, 28) + disc(90, 110, 38, look.tone, 28) : '');
  // The bowl is painted in two parts, with the flour behind the rising animal and the front over
  // it, so that it comes up from inside. At first the feet, 226 below the animal's origin, are
  // scaled by size and rest at 70, the top of the sugar box at 190 - 120. The white flash peaks at
  // 0.44 with 0.85 + 0.12 = 0.97 and sinks to a lasting haze of 0.12 by about 0.55.
  const scene =
    kitchen(told) +
    counter() +
    place(
      `${rect(-150, -120, 300, 120, '#D8485A', 12) + rect(-150, -120, 300, 22, '#F8F0E0', 8)}<text x="0" y="-38" font-size="46" font-weight="bold" font-family="serif" text-anchor="middle" fill="#F8F0E0">SUGAR</text>`,
      { x: -430, y: 190 },
    ) +
    (t < 0.2
      ? place(body(beast, false), { x: -430, y: 70 - 226 * size - 0, scale: size, turn: t > 0.14 ? -8 : 0 })
      : '') +
    (jump > 0 && jump < 1
      ? place(body(beast, false), {
          x: mix(-430, 120, jump),
          y: mix(-70, 40, jump) - 190 * Math.sin(jump * Math.PI),
          scale: size,
          turn: mix(-10, 60, jump),
        })
      : '') +
    place(disc(0, -180, 210, '#C8DCE8', 44) + disc(0, -180 + 0, 194, '#FFFDF8', 36), { x: 120, y: 300 }) +
    (out > 0
      ? place(body(white, true), {
          x: 120,
          y: mix(230, 62, out),
          scale: size * 1.1,
          turn: out >= 1 && t < 0.82 ? 9 * sway(time, 16) : 0,
        })
      : '') +
    place(
      fill('M-210 -180Q-190 -20 -90 0H90Q190 -20 210 -180Q150 -136 0 -136Q-150 -136 -210 -180Z', '#5E9AB8', {
        stroke: '#3A2028',
        strokeWidth: 6,
      }) + line('M-170 -110Q0 -60 170 -110', '#BFE0EE', 12),
      { x: 120, y: 300 },
    ) +
    (cloud > 0
      ? puff(Math.min(0.99, cloud), 120, 120, 620, '#FFFFFF', 4) +
        puff(Math.min(0.99, cloud * 0.9), 60, 60, 760, '#F8F4EC', 7)
      : '') +
    (t > 0.4
      ? rect(-1300, -1300, 2600, 2600, '#FFFFFF', 0, {
          opacity: 0.85 * Math.max(0, 1 - Math.abs(t - 0.44) * 9) + 0.12,
        }) +
        many(60, 5, ({ between }) =>
          disc(between(-800, 800), between(150, 440), between(10, 60), '#FFFFFF', between(4, 16), { opacity: 0.7 }),
        )
      : '') +
    (t > 0.5
      ? many(50, 9, ({ between, next }) => {
          const own = (next() + time * 2) % 1;
          return disc(between(-700, 700), -400 + 820 * own, between(3, 8), '#FFFFFF', undefined, { opacity: 0.8 });
        })
      : '');
  // The view closes in from 0.62, when the white head is already coming up, and a loop holds it
  // halfway.
  const near = isLoop ? 0.5 : done(t, 0.62, 0.95);
  return seen(scene, mix(1, 1.26, near), mix(0, 90, near), mix(0, 40, near)) + edges(0.34);
}

const FOOD = `${ANYBODY} ${WORN} eat bite share sister brother friend couple table kitchen food summer evening sunset old young little`;

/**
 * The word list FOOD goes into the shows of the three entries, the dance and the flour included,
 * so a change to it touches them all.
 */
export const treats = {
  sharesfood: {
    tells: [
      /\b(?:eat\w*|shar\w+|bit(?:e|es|ing)|lick\w*)\b/,
      /\b(?:mango\w*|ice[- ]?creams?|gelato|pizza|(?:water)?melons?|sandwich\w*|burgers?|oranges?|apples?|peach\w*|fruit|cherr\w+|strawberr\w+|donuts?|doughnuts?|baguettes?)\b/,
      /\b(?:two|couple|friends|sisters|brothers|together|they|best friend|girls|boys)\b/,
    ],
    unless:
      /\b(?:dog|cat|robot|alien|fight\w*|throws?|steals?|dragon|zombies?|police\w*|canal|detective|astronaut|car|train|ghost|three|monkeys?|poison\w*|school|canteen|cafeteria|falls|snow\w*)\b/,
    shows: `${FOOD} mango ice cream icecream gelato pizza watermelon melon sandwich burger orange apple peach fruit cherry strawberry donut doughnut baguette lick laugh smile talk roof rooftop wall bench balcony sit beach sea ocean shore pier city town marseille paris istanbul building park hill watch sun star best juice drip together`,
    draw: shares,
  },
  sprayed: {
    tells: [/\bdanc\w*\b/, /\b(?:money|cash|notes|naira|dollars?|spray\w*)\b/],
    unless: /\b(?:bank|strip\w*|robber\w*|heist|joker|club|pole|casino|dog|cat|robot|alone)\b/,
    shows: `${FOOD} dance money cash note naira dollar spray throw shower wedding party lagos nigeria nigerian owambe yoruba igbo ghana gele gold golden lace agbada aso ebi head tie wrapper grandma grandmother granny mother mum bride groom guest people family clap celebrate character love oc music drum`,
    // Describes in words the figures that sprayed asks for: one dancer made from the text and
    // three fixed guests.
    players: (told): Record<string, Player> => {
      const isHer =
        !/\b(?:man|he|groom|grandpa|grandfather|uncle)\b/.test(told) ||
        /\b(?:she|grandma|grandmother|woman|bride)\b/.test(told);
      const isOld = /\b(?:old|grand\w+|granny)\b/.test(told);
      // The colour must stand directly before the garment, and golden is used otherwise. "A
      // grandmother in a blue gele" gives "an old woman with dark skin and black hair in a blue
      // dress", and gold is turned into golden.
      const tone =
        /\b(red|blue|green|yellow|white|pink|purple|golden|gold)\b(?= (?:lace|dress|gown|gele))/.exec(told)?.[1] ??
        'golden';
      // The keys guest0 to guest2 come from the place in the list. A shorter list would leave
      // sprayed asking for a name that is not there, as it counts by i % 3.
      return {
        dancer: {
          told: `${isOld ? 'an old' : 'a'} ${isHer ? 'woman' : 'man'} with dark skin and black hair in a ${tone === 'gold' ? 'golden' : tone} ${isHer ? 'dress' : 'suit'}`,
          size: 0.66,
          looks: {
            dances: { pose: 'up', feel: 'laugh' },
            turns: { pose: 'wave', feel: 'laugh' },
            sways: { pose: 'skip', feel: 'laugh' },
            lifts: { pose: 'clap', feel: 'laugh' },
          },
        },
        ...Object.fromEntries(
          [
            'a man with dark skin in a white suit',
            'a woman with dark skin and black hair in a green dress',
            'a man with dark skin in a blue suit',
          ].map((one, i): [string, Player] => [
            `guest${i}`,
            {
              told: one,
              size: 0.54,
              looks: { throws: { pose: 'offer', feel: 'laugh' }, claps: { pose: 'clap', feel: 'laugh' } },
            },
          ]),
        ),
      };
    },
    draw: sprayed,
  },
  intoflour: {
    tells: [
      /\b(?:mouse|cat|kitten|dog|puppy|hamster|rabbit|frog|squirrel|duck|penguin)\b/,
      /\bflour\b/,
      /\b(?:jump\w*|falls?|falling|fell|dives?|leap\w*|lands?|knock\w*|plop\w*|white)\b/,
    ],
    unless: /\b(?:two|man|woman|boy|girl|grandm\w+|lord|chef|baker throws)\b/,
    shows: `${FOOD} mouse cat kitten dog puppy hamster rabbit frog squirrel duck penguin flour jump fall dive leap land knock plop white bowl shelf get everything everywhere cloud sneeze cute inside powder baking`,
    draw: intoFlour,
  },
} satisfies Record<string, Tableau>;
