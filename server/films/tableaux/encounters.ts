/*
 * Draws two short scenes as SVG strings from a moment in time and the words of a story. Both draw
 * functions test the told text with patterns to choose props, moods and colours, then turn time
 * into a row of progress values that drive faces, hands and camera. Pieces are joined back to
 * front, so whatever comes later in a sum covers what came before, and the result goes through
 * seen, with edges added on top. The exported table pairs these functions with the patterns and
 * words that belong to them.
 */
import { place } from '../../../assets/src/lib/svg';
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
  sway,
  type Tableau,
  times,
} from './kit';
import { arm, backOf, facing, type One, oneIn, pairIn, profile } from './pair';
import { ANYBODY, KIN, WORN } from './words';

/** Two who want the same, and one who isn't alone at his mirror. */

const SPINES = ['#A83E44', '#2E6A72', '#D89A3E', '#5E4A86', '#4E7A52', '#B86A3E', '#3E5E8A'];
/**
 * Books grow upwards from their board at y. The two calls in reachsame join without a seam: the
 * upper case ends at -588 + 4 * 190 - 570 = -398, and the lower one starts 190 further down, at
 * -208.
 */
const shelves = (top: number, high: number, gap: boolean) =>
  times(5, row => {
    const y = top + row * high;
    return (
      times(34, i => {
        const x = -1010 + i * 60;
        // Leaves a hole in the third row for the book both want. With i at 16 and 17, x is -50 and
        // 10, within 70 of -30, so those two are skipped, while -110 and 70 stay.
        if (gap && row === 2 && Math.abs(x + 30) < 70) return '';
        const tall = high - 46 - ((i * 37 + row * 53) % 5) * 12;
        // Steps of 5 through a list of 7 visit all the colours before one returns, so neighbours
        // in a row differ.
        const tone = SPINES[(i * 5 + row * 3) % 7]!;
        return (
          rect(x, y - tall, 56, tall, tone, 4) +
          rect(x + 8, y - tall + 26, 40, 8, '#F4E0B0', 0, { opacity: 0.8 }) +
          rect(x + 8, y - 34, 40, 6, '#F4E0B0', 0, { opacity: 0.6 })
        );
      }) +
      rect(-1300, y, 2600, 20, '#9A6440') +
      rect(-1300, y + 14, 2600, 10, '#000000', 0, { opacity: 0.25 })
    );
  });

/**
 * The captured word decides the drawing in treat, so the outer group has to stay the first one.
 * Without a global flag the pattern holds no position and can be shared.
 */
const FOOD =
  /\b(cookies?|biscuits?|croissants?|muffins?|cupcakes?|cakes?|do(?:ugh)?nuts?|buns?|pastr(?:y|ies)|slices?|pizza|dumplings?|samosas?|tacos?|sandwich(?:es)?)\b/;
const RECORD = /\b(?:records?|vinyls?|albums?|lps?)\b/;

function treat(told: string) {
  // The first food named wins, as a whole word, so the tests below can look for a stem such as
  // pastr. No match gives an empty string, which falls through to the round biscuit at the end.
  const what = FOOD.exec(told)?.[1] ?? '';
  if (/slice|pizza/.test(what) && !/\bcake/.test(told))
    return (
      fill('M-84 0L84 -34Q96 -60 70 -66Z', '#F0B84A') +
      fill('M-84 0L84 -34L86 -22L-80 12Z', '#C8843A') +
      [-20, 24, 56].map((x, i) => disc(x, -30 - i * 7, 12, '#C83E32', 7)).join('')
    );
  if (/croissant/.test(what))
    return (
      fill('M-90 6Q-80 -70 0 -76Q80 -70 90 6Q60 -8 40 -14Q0 -30 -40 -14Q-60 -8 -90 6Z', '#D8924A') +
      line('M-52 -50L-40 -16M-18 -70L-14 -26M18 -70L14 -26M52 -50L40 -16', '#A8642A', 7)
    );
  if (/do(?:ugh)?nut/.test(what))
    return (
      disc(0, -30, 80, '#D8924A', 36) +
      disc(0, -38, 74, '#F28AB0', 29) +
      disc(0, -40, 22, '#7A3A50', 8) +
      many(16, 4, ({ between }) => {
        const a = between(0, 6.28);
        return disc(48 * Math.cos(a), -40 + 18 * Math.sin(a), 5, ['#FFE04A', '#6AD0F0', '#FFFFFF'][Math.floor(a) % 3]!);
      })
    );
  if (/muffin|cupcake|cake/.test(what))
    return (
      fill('M-52 -50L-38 4H38L52 -50Z', '#C8643E') +
      line('M-24 -46L-18 0M0 -46V0M24 -46L18 0', '#A84A2E', 5) +
      disc(0, -62, 62, '#FBE0E8', 30) +
      disc(0, -88, 40, '#FFF0F4', 20) +
      disc(0, -110, 13, '#D8303E')
    );
  if (/sandwich|taco|samosa|dumpling|bun|pastr/.test(what))
    return (
      fill('M-84 2Q-84 -74 0 -80Q84 -74 84 2Q0 14 -84 2Z', '#E0A458') +
      line('M-40 -50Q0 -70 40 -50', '#FFE4B0', 8, { opacity: 0.7 })
    );
  return (
    disc(0, -22, 78, '#C8843E', 28) +
    disc(0, -28, 74, '#E0A458', 23) +
    [-42, -12, 22, 48].map((x, i) => disc(x, -32 + (i % 2) * 10, 9, '#4A2A20', 5)).join('')
  );
}

/** Which of them saw it first is of no importance after that. */
function reachsame(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // A loop runs the scene forward and then back: time 0.25 gives 0.5, time 0.5 gives 1, and time 1
  // is back at 0, so the last frame meets the first.
  const t = isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const [he, she] = pairIn(told);
  // A book in the text beats food, so two people reaching for a book over cookies get the shelves
  // and not the counter.
  const isFood = FOOD.test(told) && !/\bbooks?\b/.test(told);
  const reaches = done(t, 0.12, 0.4);
  const starts = done(t, 0.4, 0.44);
  const smiles = done(t, 0.58, 0.64);
  const isCross = /\b(?:angry|angrily|fight\w*|argu\w*|enem\w+|rivals?|hate\w*|glar\w*|pull\w*|tug\w*)\b/.test(told);
  // The same offset goes into both hands and the thing between them, with no sign for the side, so
  // all three slide together. It waits until 0.56, when the hands have long met.
  const tug = isCross ? 16 * sway(time, 5) * done(t, 0.56, 0.62) : 0;
  const y = isFood ? 150 : 78;
  const hand = (side: number) => mix(side * 260, side * 34, reaches) + tug;
  // Hands come up from 500 to 10 above y on the left and 10 below it on the right. For a book that
  // is 68 and 88, so the palms don't lie exactly on each other.
  const level = (side: number) => mix(500, y + side * 10, reaches);
  // The mouth opens with starts and closes as smiles grows, even when they are cross. Their first
  // blinks are 0.04 apart, so the two don't move like one person; the blink at 0.86 is shared.
  const mien = (isFirst: boolean) => ({
    isGlad: smiles > 0.5 && !isCross,
    brow: isCross ? (starts > 0.5 ? 1 : 0) : starts > 0.5 && smiles < 0.5 ? -0.5 : 0,
    gape: starts * (1 - smiles) * 0.45,
    nod: starts < 0.5 ? 10 : isFirst ? 0 : 2,
    gaze: [0.6, starts < 0.5 ? 0.8 : 0] as const,
    shut: Math.abs(t - (isFirst ? 0.5 : 0.54)) < 0.018 || Math.abs(t - 0.86) < 0.015 ? 1 : 0,
  });
  const palm = (one: One, side: number) =>
    place(
      fill('M-30 -17Q0 -28 34 -20Q66 -20 80 -10Q86 -2 74 4Q80 14 64 17Q30 26 -30 17Z', one.skin) +
        line('M40 -8H72M38 5H70', '#8A4A4A', 3, { opacity: 0.5 }),
      { x: hand(side) + side * 46, y: level(side), flip: side > 0, turn: side * mix(-50, -4, reaches) },
    );
  const sleeve = (one: One, side: number) => {
    const [hx, hy] = [hand(side) + side * 60, level(side)];
    return arm(`M${side * 380} 200Q${side * 300} ${mix(420, 330, reaches)} ${hx} ${hy}`, hx, hy, one, 56);
  };
  // Things are drawn upwards from about 0 and then set down. Book and record go at 172, the board
  // of the third row, -208 + 2 * 190, and the plate at 190 on the counter.
  const thing = isFood
    ? place(disc(0, 4, 150, '#E8E4F0', 22) + disc(0, 0, 118, '#FFFFFF', 14) + treat(told), { y: 190, x: tug })
    : RECORD.test(told)
      ? place(rect(-90, -190, 180, 180, '#F0B84A', 4) + disc(0, -100, 64, '#2A2038') + disc(0, -100, 22, '#E8564A'), {
          y: 172,
          x: tug,
        })
      : place(
          rect(-40, -250, 80, 250, '#D8384A', 6) +
            rect(-40, -250, 18, 250, '#A02438', 6) +
            rect(-16, -214, 46, 12, '#FFE09A') +
            rect(-16, -194, 46, 6, '#FFE09A') +
            fill('M7 -150l9 18l20 3l-15 14l4 20l-18 -10l-18 10l4 -20l-15 -14l20 -3Z', '#FFE09A') +
            rect(-16, -44, 46, 10, '#FFE09A'),
          { y: 172, x: tug },
        );
  // When the text says last or only, the boards behind stay empty, and the plate in front holds
  // what is left.
  const room = isFood
    ? rect(-1300, -1300, 2600, 2600, '#6E4438') +
      times(
        3,
        row =>
          times(/\b(?:last|only)\b/.test(told) ? 0 : 12, i =>
            place(disc(0, -16, 40, ['#D8924A', '#E8B060', '#B8703A'][(i + row) % 3]!, 22), {
              x: -880 + i * 160,
              y: -250 + row * 130,
            }),
          ) + rect(-1300, -246 + row * 130, 2600, 14, '#A87048'),
      ) +
      rect(-1300, 190, 2600, 1200, '#8A5238') +
      rect(-1300, 180, 2600, 26, '#D8A070')
    : rect(-1300, -1300, 2600, 2600, '#4A2C2A') +
      place(shelves(-588, 190, false), { y: -570 }) +
      shelves(-208, 190, true);
  const scene =
    room +
    shine(0, -330, 760, '#FFD890', 0.55) +
    shine(0, y, 330, '#FFF0C0', 0.35 + 0.4 * starts) +
    thing +
    place(profile(he, mien(true)), { x: -350 + 14 * reaches, y: -90, turn: 2 * reaches }) +
    place(profile(she, mien(false)), { x: 350 - 14 * reaches, y: -60, flip: true, turn: -2 * reaches }) +
    sleeve(he, -1) +
    sleeve(she, 1) +
    palm(he, -1) +
    palm(she, 1) +
    many(36, 9, ({ between, next }, i) => {
      // A speck starts at its own point and wraps round after one unit of time, so time 0 and 1
      // look alike. The jump from -440 back to 420 doesn't show, since opacity is about 0 at both
      // ends.
      const own = (next() + time) % 1;
      return disc(
        between(-760, 760) + 16 * sway(time, 1, i / 7),
        420 - 860 * own,
        between(2, 5),
        '#FFE8B0',
        undefined,
        {
          opacity: 0.5 * Math.sin(own * 3.14),
        },
      );
    });
  return seen(scene, fits(stage, 520) * mix(1, 1.14, t), 0, mix(0, -6, t)) + edges(0.5);
}

/** Up and down, with foam; its head is at 0, 0, and it comes from the right. */
const toothbrush = () =>
  rect(-30, -9, 34, 12, '#FFFFFF', 3) + rect(-34, 0, 200, 13, '#3AB0C8', 6) + rect(-34, 0, 50, 13, '#8ADCE8', 6);

/** Both brush their teeth, until one of them has stopped. */
function brushesteeth(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const one = { ...oneIn(told), ...(/\bpyjamas?|\bpajamas?/.test(told) && { coat: '#7A9AD0' }) };
  // Wants a mirror word followed by a word of misbehaviour, or stops followed by the reflection.
  // The gap of up to 60 characters may not hold a full stop, which keeps both halves in one
  // sentence: "his reflection keeps brushing" counts, "his reflection. He keeps brushing" doesn't.
  const isOdd =
    /\b(?:mirror image|reflections?|mirror self|himself|herself)\b[^.]{0,60}\b(?:stop\w*|smil\w*|grin\w*|doesn'?t|does not|isn'?t|different|before|keep\w*|still|late\w*|wav\w*|freez\w*|star\w*)\b|\bstops?\b[^.]{0,60}\b(?:reflection|mirror image)\b/.test(
      told,
    );
  const t = isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const isDark = isOdd || /\bnight|\bdark|\bhorror|\bscary|\bcreepy/.test(told);
  // The image stops first, he stops much later, and the grin comes when both are still. In an
  // ordinary story all three stay at 0.
  const stops = isOdd ? done(t, 0.34, 0.38) : 0;
  const ends = isOdd ? done(t, 0.66, 0.7) : 0;
  const grins = isOdd ? done(t, 0.8, 0.86) : 0;
  const stroke = (off: number) => 15 * sway(time, 15) * (1 - off);
  // Here hers is the stroke of the image in the glass, not of a second person. Both come from the
  // same swing, so they keep step until stops damps one of them.
  const [his, hers] = [stroke(ends), stroke(stops)];
  // The lamp flickers just as the image stops. At t = 0.365 the whole part of t * 120 is 43, odd,
  // so the light drops to 0.3; at 0.37 it is 44, and the light is full.
  const lamp = isDark && t > 0.36 && t < 0.42 ? (Math.floor(t * 120) % 2 ? 0.3 : 1) : 1;
  const wall = isDark ? '#3E5A64' : '#A8D4D0';
  const foam = (x: number, y: number) =>
    disc(x, y, 20, '#FFFFFF', 12) + disc(x + 14, y + 8, 12, '#FFFFFF', 9) + disc(x - 14, y + 7, 11, '#FFFFFF', 8);
  const image =
    place(
      facing(one, {
        isGlad: grins > 0.4,
        gape: grins * 0.5,
        brow: grins > 0.4 ? 0.9 : 0,
        nod: 3 * sway(time, 2) * (1 - stops) - 7 * grins,
        gaze: stops > 0.5 ? [-0.9, 0] : [0, 0.2],
        shut: !isOdd && Math.abs(time - 0.5) < 0.03 ? 1 : 0,
      }),
      { x: 0, y: 0 },
    ) +
    (grins > 0.05 ? '' : foam(4, 66)) +
    place(
      toothbrush() +
        place(line('M130 8Q190 70 230 330', one.coat, 62) + disc(128, 8, 31, one.skin, 27), {}) +
        line('M112 -6q12 -8 24 0M112 6q12 -8 24 0M112 18q12 -8 24 0', '#8A4A4A', 3, { opacity: 0.5 }),
      { x: mix(26 + hers, 70, grins), y: mix(60, 190, grins), turn: mix(-4, 10, grins) },
    );
  const tiles =
    times(15, i => line(`M${-1050 + i * 150} -1300V1300`, '#FFFFFF', 4, { opacity: 0.12 })) +
    times(19, i => line(`M-1300 ${-1350 + i * 150}H1300`, '#FFFFFF', 4, { opacity: 0.12 }));
  const glass = { x: 110, y: -60 };
  // The inner svg clips the image at the edge of the pane. Its viewBox is as large as its box, so
  // nothing is scaled and 0, 0 falls on glass.x, glass.y. The man himself is drawn last and
  // larger, which puts him in front of the mirror.
  const scene =
    rect(-1300, -1300, 2600, 2600, wall) +
    tiles +
    shine(glass.x, glass.y - 400, 620, isDark ? '#BFE8E0' : '#FFF8DC', 0.6 * lamp) +
    // What is in the mirror stays in it.
    rect(glass.x - 330, glass.y - 350, 660, 640, '#E8E0D0', 26) +
    rect(glass.x - 306, glass.y - 326, 612, 592, isDark ? '#2A4450' : '#D4ECEC', 14) +
    rect(glass.x - 306, glass.y - 326, 612, 592, '#000000', 14, { opacity: isDark ? 0.15 : 0 }) +
    `<svg x="${glass.x - 306}" y="${glass.y - 326}" width="612" height="592" viewBox="-306 -326 612 592">${place(image, { x: -14, y: -70, scale: 1.02 })}${
      isDark ? rect(-306, -326, 612, 592, '#0E2A3A', 0, { opacity: 0.1 + 0.12 * stops }) : ''
    }${fill('M-306 -90L-90 -326H10L-306 20Z', '#FFFFFF', { opacity: 0.1 })}</svg>` +
    rect(glass.x - 150, glass.y - 420, 300, 30, '#FFF8E0', 12) +
    rect(-1300, 300, 2600, 900, isDark ? '#C4CCD0' : '#F4F4F0') +
    rect(-1300, 290, 2600, 22, '#FFFFFF') +
    line('M500 296V262Q500 250 470 254', '#A8B4BC', 16) +
    place(fill('M-36 0L-44 -96H44L36 0Z', '#E8A04A') + line('M-10 -92L-30 -180M14 -92L24 -170', '#E8564A', 9), {
      x: 610,
      y: 300,
    }) +
    place(
      backOf(one, 2.5 * sway(time, 2) * (1 - ends) + 5 * ends, true) +
        line(`M100 -150Q190 -110 ${132 + his * 0.7} -268`, one.coat, 62) +
        disc(120 + his * 0.7, -290, 30, one.skin, 27) +
        rect(62 + his, -312, 64, 12, '#3AB0C8', 6),
      { x: -330, y: 330, scale: 1.35 },
    );
  // A loop keeps its distance, because raw time would make the picture jump from 1.2 back to 1 at
  // the join.
  const near = isLoop ? 1 : mix(1, 1.2, done(time, 0.3, 1));
  // The sideways move needs 0 to 1 again, so near is stretched back: 1.1 * 5 - 5 = 0.5, which
  // gives 30.
  return seen(scene, near * fits(stage, 560), mix(0, 60, near * 5 - 5), 0) + edges(isDark ? 0.75 : 0.35);
}

const FOLK = `${ANYBODY} ${WORN} ${KIN}`;

/**
 * The things in the third pattern of reachsame have to agree with FOOD and RECORD. A food added
 * here but not there would be drawn as a book, since that is the last choice.
 */
export const encounters = {
  reachsame: {
    tells: [
      /\b(?:reach\w*|grab\w*|touch\w*|take|taking|wants?|pick\w*|hands? (?:meet|brush\w*|on))\b/,
      /\b(?:same|last|only)\b|\bat the same (?:time|moment)\b|\bboth (?:\w+ )?(?:reach|grab|take|want)\b/,
      /\b(?:books?|novel|copy|records?|vinyls?|albums?|cookies?|biscuits?|croissants?|muffins?|cupcakes?|cakes?|do(?:ugh)?nuts?|buns?|pastr(?:y|ies)|slices?|pizza|dumplings?|samosas?|tacos?|sandwich(?:es)?)\b/,
      /\b(?:two|both|they|their|we|our|couple|and (?:a |the |his |her )?\w+|he|she)\b/,
    ],
    unless:
      /\b(?:cats?|dogs?|robots?|dragons?|alone|steals?|thief|throws?|drops?|falls?|kiss\w*|three|four|mouse|mice|bird|gull|monkey|ghost|train|bus|knife|kills?|poison\w*)\b/,
    shows: `${FOLK} reach want grab touch take pick hand meet brush finger same last only both copy novel book record vinyl album cookie biscuit croissant muffin cupcake cake doughnut donut bun pastry slice pizza dumpling samosa taco sandwich bookshop bookstore library shelf shop store bakery cafe café counter plate party tiny small secondhand second-hand old dusty first other each look up laugh blush shy stranger enemy rival argue fight pull tug glare cute cosy cozy warm accident accidentally`,
    draw: reachsame,
  },
  brushesteeth: {
    tells: [/\b(?:brush\w*)\b[^.]{0,20}\b(?:teeth|tooth)\b|\btoothbrush\b/],
    unless:
      /\b(?:dogs?|cats?|crocodile|dragon|lion|robot|monster|vampire|two|family|dentist|horse|shark|car|astronaut)\b/,
    shows: `${FOLK} brush tooth teeth toothbrush toothpaste foam mirror image reflection himself herself stop smile grin keep continue bathroom sink morning night tired sleepy pyjama pajama horror scary creepy stare look still late freeze suddenly same before own`,
    draw: brushesteeth,
  },
} satisfies Record<string, Tableau>;
