/*
 * Draws two scenes as SVG strings: a flying saucer that parks between two vehicles, and an alien
 * served at a counter. The functions parks and orders each take a time and a stage, and search the
 * stage's told text for words that swap the props. They turn time into overlapping progress values
 * and join shapes from back to front, since later SVG paints over earlier. The result goes through
 * seen, and edges is added outside it. No state is kept here between calls. The table at the end
 * ties each drawing function to its word patterns, and orders depends on the waitress declared
 * there.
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
import { INK } from './kitchen';
import { cup, steam } from './things';

/** Those who have come far, and would like a coffee. */

/** From the front, 330 wide and 470 high. */
const semi = (tone: string, shade: string) =>
  disc(0, 4, 210, '#000000', 18, { opacity: 0.4 }) +
  rect(-150, -40, 62, 48, '#14141E', 10) +
  rect(88, -40, 62, 48, '#14141E', 10) +
  rect(-140, -500, 280, 200, '#D8DCE6', 8) +
  fill('M-150 -50V-370Q-146 -410 -110 -414H110Q146 -410 150 -370V-50Z', tone, INK) +
  fill('M-124 -290L-110 -384H110L124 -290Z', '#8AB0D0', INK) +
  fill('M-110 -384H-40L-70 -290H-124Z', '#FFFFFF', { opacity: 0.3 }) +
  rect(-86, -262, 172, 150, '#C8CCD8', 10, INK) +
  times(6, i => rect(-74, -250 + i * 23, 148, 9, shade, 4)) +
  [-118, 118].map(x => disc(x, -140, 24, '#FFF0B8', 24, INK)).join('') +
  rect(-164, -92, 328, 46, '#C8CCD8', 10, INK) +
  rect(-40, -86, 80, 32, '#FFFFFF', 4) +
  [-176, 176].map(x => rect(x - 13, -360, 26, 90, shade, 8, INK)).join('') +
  times(5, i => disc(-80 + i * 40, -424, 8, '#FFB04A'));

/**
 * Drawn from the front with the ground near y 0, like the truck above, so that beside can swap one
 * for the other at the same place and scale. It is about 300 wide and 250 high.
 */
const car = (tone: string) =>
  disc(0, 4, 180, '#000000', 16, { opacity: 0.4 }) +
  rect(-140, -44, 50, 48, '#14141E', 10) +
  rect(90, -44, 50, 48, '#14141E', 10) +
  fill('M-150 -40V-130Q-146 -152 -116 -158L-90 -250H90L116 -158Q146 -152 150 -130V-40Z', tone, INK) +
  fill('M-98 -162L-78 -234H78L98 -162Z', '#8AB0D0', INK) +
  [-112, 112].map(x => disc(x, -110, 21, '#FFF0B8', 18, INK)).join('') +
  rect(-70, -118, 140, 30, '#3A3A46', 8) +
  rect(-40, -72, 80, 24, '#FFFFFF', 4);

/**
 * Builds the saucer around its own middle; parks moves, scales and tilts it. With legs at 0 the
 * feet sit at y 26, tucked behind the hull, which is painted later; at 1 they reach 104 out and
 * 106 down. The lamps alternate by the parity of time and index, until a lamps value above 0.9
 * lights all seven at once. Their heights follow the curve of the rim: the middle one sits at y
 * 15, the outer two at y 6.
 */
function saucer(time: number, lamps: number, legs: number) {
  const tone = (i: number) => ['#FF6A8A', '#FFD84A', '#6AF0C0', '#7AC8FF'][i % 4]!;
  return (
    [-1, 1]
      .map(
        side =>
          line(`M${side * 74} 26L${side * mix(74, 104, legs)} ${mix(26, 106, legs)}`, '#8A94AC', 15) +
          disc(side * mix(74, 104, legs), mix(26, 106, legs), 27, '#B8C2D4', 9),
      )
      .join('') +
    fill('M-84 -26Q-80 -124 0 -128Q80 -124 84 -26Z', '#A8F0E0', { ...INK, fillOpacity: 0.75 }) +
    // The driver, who looks where he goes.
    place(
      disc(0, -10, 30, '#7AD06A', 36, INK) +
        disc(-11 + 4 * sway(time, 2), -14, 9, '#14101C', 12) +
        disc(13 + 4 * sway(time, 2), -14, 9, '#14101C', 12) +
        line('M-14 -44l-10 -22M14 -44l10 -22', '#5AA84E', 6),
      { y: -38 },
    ) +
    fill('M-200 0Q-140 -44 0 -46Q140 -44 200 0Q140 46 0 48Q-140 46 -200 0Z', '#C8D0E0', INK) +
    fill('M-196 4Q-120 30 0 30Q120 30 196 4Q140 46 0 48Q-140 46 -196 4Z', '#8A94B0') +
    times(7, i =>
      disc(
        -144 + i * 48,
        6 + 9 * (1 - ((i - 3) / 3) ** 2),
        13,
        (Math.floor(time * 16) + i) % 2 || lamps > 0.9 ? tone(i) : '#5E6884',
        11,
      ),
    )
  );
}

/** With great care, as if it were his father's. */
function parks(time: number, stage: Stage) {
  // The patterns here have no i flag, so they find their words only in lower-case text.
  const { told } = stage;
  // Trucks are the default: cars come only when a car, mall or supermarket is named and no truck
  // is. A text with both words gets trucks.
  const hasTrucks =
    /\b(?:trucks?|semis?|lorr(?:y|ies)|truck ?stop|eighteen|18)\b/.test(told) ||
    !/\b(?:cars?|mall|supermarket)\b/.test(told);
  // This takes away only the neon sign; the lit building behind it is drawn either way.
  const hasDiner = !/\b(?:supermarket|mall|driveway|garage)\b/.test(told);
  const comes = done(time, 0, 0.24);
  const down = done(time, 0.42, 0.74);
  // A little to the left. No, to the right.
  const nudge = 92 * Math.sin(Math.min(1, time / 0.5) * Math.PI * 3) * (1 - done(time, 0.3, 0.52));
  // The swing is multiplied by comes, so it grows as the saucer flies in from x -620. At time 0.25
  // the sine stands at 1.5π, which is -1, and its fade hasn't begun, so x is -92. The sine is back
  // at zero by 0.5 and the fade ends at 0.52, which leaves the saucer at x 0 for the rest of the
  // descent.
  const x = mix(-620, 0, comes) + nudge * comes;
  // It sinks from -420 to a hover at -270, then to 214. There the feet reach 214 + 106 × 1.06,
  // about 326, level with the vehicles at y 324. The bobbing stops once down is 1, or the parked
  // saucer would go on floating.
  const y = mix(mix(-420, -270, comes), 214, down) + (down < 1 ? 8 * sway(time, 5) : 0);
  // The legs are out by 0.64, before the descent ends at 0.74.
  const legs = done(time, 0.5, 0.64);
  // Two short flashes around 0.82 and 0.9, both after landing, like a car being locked. The same
  // value drives all the rim lamps, the stronger glow and the two orange side lights, so they
  // blink together.
  const lock = [0.82, 0.9].some(at => Math.abs(time - at) < 0.024) ? 1 : 0;
  const beam = comes * (1 - done(time, 0.66, 0.78));
  const beside = (i: number) =>
    hasTrucks ? semi(i ? '#C8463E' : '#3A6AA8', i ? '#8E2A2E' : '#28487A') : car(i ? '#C8463E' : '#E8B84A');
  // The beam is painted before the vehicles and so passes behind them, while the saucer comes
  // after them and passes in front. The dark patch on the ground follows x at nine tenths and
  // deepens with down.
  const scene =
    sky(['#0A0C28', '#1C1E4E', '#5A3468'], -450, 160) +
    starlight(70, -60, { seed: 5 }) +
    rect(-1300, 120, 2600, 1200, '#2A2A44') +
    // What is open at this hour.
    rect(-560, -110, 1120, 240, '#C8D0DC', 20, INK) +
    rect(-560, -74, 1120, 22, '#E84A5A') +
    times(7, i => rect(-520 + i * 152, -34, 128, 104, '#FFD88A', 6, INK)) +
    times(7, i => disc(-456 + i * 152, -20, 14, '#FFF8D8', 9)) +
    shine(0, 40, 760, '#FFC46A', 0.4) +
    (hasDiner
      ? rect(-170, -208, 340, 84, '#241A3A', 14, { stroke: '#FF5AA0', strokeWidth: 9 }) +
        line(
          'M-118 -190v48q40 0 40 -24t-40 -24M-50 -190v48M-18 -142v-48l34 48v-48M76 -190h-36v48h36M40 -166h28M104 -142v-48q36 0 32 18t-32 10l34 20',
          '#5AF0FF',
          9,
        ) +
        shine(0, -166, 330, '#FF5AA0', 0.4)
      : '') +
    times(6, i => line(`M${-750 + i * 300} 190L${-1080 + i * 432} 460`, '#F0F0F8', 12, { opacity: 0.75 })) +
    disc(x * 0.9, 330, 230, '#000000', 24, { opacity: 0.4 * down }) +
    (beam > 0.02
      ? fill(`M${x - 90} ${y + 30}L${x - 220} 340H${x + 220}L${x + 90} ${y + 30}Z`, '#A8FFE8', { opacity: 0.3 * beam })
      : '') +
    place(beside(0), { x: -410, y: 324, scale: 1.08, turn: 0 }) +
    place(beside(1), { x: 410, y: 324, scale: 1.08 }) +
    shine(x, y, 380, '#8AFFE0', 0.35 + 0.6 * lock) +
    place(saucer(time, lock, legs), { x, y, scale: 1.06, turn: (1 - down) * (nudge * 0.12 + 3 * sway(time, 3)) }) +
    (lock ? [-1, 1].map(side => shine(x + side * 190, y, 150, '#FFB02E', 1)).join('') : '');
  // The framing starts to tighten at 0.3 and is settled by 0.8, in time for the first flash.
  return seen(scene, mix(0.98, 1.2, done(time, 0.3, 0.8)), 0, mix(-40, 70, done(time, 0.3, 0.8))) + edges(0.45);
}

/**
 * The argument works as a switch at 0.5: five pancakes with butter and syrup, or three bare ones.
 * The plate stays at y 0, and each pancake lies 19 above the last.
 */
const stack = (eaten: number) =>
  disc(0, 0, 130, '#FFFFFF', 18, INK) +
  times(eaten > 0.5 ? 3 : 5, i => disc(0, -16 - i * 19, 92, i % 2 ? '#E0A050' : '#EDB868', 19, INK)) +
  (eaten > 0.5
    ? ''
    : rect(-20, -118, 40, 20, '#FFF0A0', 4, INK) +
      fill('M-60 -98Q0 -122 62 -98Q70 -60 52 -52Q44 -80 20 -84T-34 -60Q-52 -70 -60 -98Z', '#9A4E1E', { opacity: 0.8 }));
/**
 * The green edge is one curve and five smooth continuations, each 28 wide, so it runs exactly from
 * -84 to 84. SVG mirrors the control point at each join, which makes the bumps alternate down and
 * up.
 */
const burger =
  disc(0, 0, 120, '#FFFFFF', 16, INK) +
  rect(-74, -34, 148, 26, '#D8944A', 12, INK) +
  rect(-82, -56, 164, 24, '#6A3A2A', 10, INK) +
  fill('M-84 -56q14 16 28 0t28 0t28 0t28 0t28 0t28 0V-66H-84Z', '#7AC04E') +
  fill('M-78 -66Q-74 -132 0 -134Q74 -132 78 -66Z', '#E0A050', INK) +
  times(6, i => disc(-44 + i * 18, -100 - (i % 2) * 14, 4, '#FFF4D0', 6));

/** It has never had anything like it, and each eye says so in its turn. */
function orders(time: number, stage: Stage) {
  const { told } = stage;
  // Pancakes win over a burger, and coffee is what remains. The open-ended "eat" also catches
  // "eats" and "eating", so an alien that eats something unnamed gets the burger.
  const dish = /\bpancakes?|\bwaffles?/.test(told)
    ? 'pancakes'
    : /\bburgers?|\bfries|\bsandwich|\beat/.test(told)
      ? 'burger'
      : 'coffee';
  // Three eyes unless the text gives a number right before "eye", as in "two-eyed" or "4 eyes".
  const eyes = /\b(?:two|2)[- ]eye/.test(told)
    ? 2
    : /\b(?:one|single)[- ]eye/.test(told)
      ? 1
      : /\b(?:four|4)[- ]eye/.test(told)
        ? 4
        : 3;
  // The colour must stand before "alien" with at most one plain word between, so "a blue cup for
  // an alien" leaves the skin green. Grey, in either spelling, is the last case of the inner
  // choice. The second tone is for lids and shading.
  const [skin, deep] = /\b(?:blue|purple|pink|gr[ae]y) (?:\w+ )?alien/.test(told)
    ? /\bblue/.test(told)
      ? ['#6AB0E8', '#4A88C0']
      : /\bpink/.test(told)
        ? ['#F08AB8', '#C8608E']
        : /\bpurple/.test(told)
          ? ['#A880E0', '#7E58B8']
          : ['#B0B8C4', '#868E9C']
    : ['#86CE62', '#5EA646'];
  const served = done(time, 0.06, 0.28);
  // A pulse made of two ramps: the hand rises from 0.36 to 0.5, stays at the mouth until 0.58, and
  // is down again at 0.68.
  const up = done(time, 0.36, 0.5) - done(time, 0.58, 0.68);
  const isCoffee = dish === 'coffee';
  const x = 160;
  // The eyes are spread evenly about x: three of them stand at 56, 160 and 264, two at 108 and
  // 212. Each starts to widen 0.09 after the one before, so the third is done at 0.80, ahead of
  // the smile at 0.86. Widening grows the eye from 40 to 59, lifts it by 34, centres and shrinks
  // the pupil, and drops the lid.
  const eye = (i: number) => {
    const at = x + (i - (eyes - 1) / 2) * 104;
    const wow = done(time, 0.58 + i * 0.09, 0.62 + i * 0.09);
    const r = 40 + 19 * wow + 3 * sway(time, 9, i / 3) * wow;
    const high = -244 - (eyes === 3 && i === 1 ? 46 : 0) - 34 * wow;
    const lid = wow > 0.1 ? 0 : 0.46;
    return (
      line(`M${at} -150Q${at + 6 * sway(time, 1, i / 3)} -200 ${at} ${high}`, skin!, 30) +
      disc(at, high, r + 9, skin!, undefined, INK) +
      disc(at, high, r, '#FFFFFF') +
      disc(at - 10 * (1 - wow), high + 8 * (1 - wow), mix(19, 15, wow), '#2A1840') +
      disc(at - 6, high - 6, 5, '#FFFFFF') +
      (lid
        ? fill(
            `M${at - r - 3} ${high + 2}A${r + 3} ${r + 3} 0 0 1 ${at + r + 3} ${high + 2}Q${at} ${high - 12} ${at - r - 3} ${high + 2}Z`,
            deep!,
          )
        : '')
    );
  };
  const happy = time > 0.86;
  const hand = [mix(40, 118, up), mix(150, -10, up)] as const;
  // The mug is placed from the hand, so the two can't drift apart, and it tips by 24 as it rises.
  // At rest it stands at x 20, where the poured coffee lands; the steam goes once it is lifted.
  const mug = place(cup('coffee') + (up < 0.1 ? place(steam(time, 0.8), { y: -110 }) : ''), {
    x: hand[0] - 20,
    y: hand[1] + 40,
    scale: 0.82,
    flip: true,
    turn: 24 * up,
  });
  // Nothing is held at rest; a piece in the colour of the dish appears only while the hand is up.
  const bite = isCoffee
    ? ''
    : up > 0.05
      ? place(disc(0, 0, 34, dish === 'burger' ? '#D8944A' : '#EDB868', 22, INK), { x: hand[0], y: hand[1] - 14 })
      : '';
  // The lights need no clipping: their centres keep 40 from the sides and their radius stays below
  // 26, so they end inside the frame painted last.
  const window = (wx: number) =>
    rect(wx, -350, 400, 330, '#141A40', 8) +
    many(9, wx + 900, ({ between, pick }) =>
      disc(
        wx + between(40, 360),
        between(-310, -60),
        between(10, 26),
        pick(['#FFB45A', '#FF6A8A', '#6AD0FF']),
        undefined,
        { opacity: 0.55 },
      ),
    ) +
    line(`M${wx} -350h400v330h-400Z`, '#D8E0EC', 17);
  // The waitress and the guest come before the counter, which hides them below its top; the dish,
  // arm and hand come after it. The pancakes stay eaten when the hand drops, because time > 0.5
  // takes over from up.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#3E7A80') +
    rect(-1300, -400, 2600, 18, '#F4E8D0') +
    window(-690) +
    window(-210) +
    window(270) +
    rect(-1300, 20, 2600, 400, '#C8404A') +
    times(24, i => line(`M${-1200 + i * 100} 26V300`, '#A02E3A', 8)) +
    [-440, 60, 560]
      .map(
        lx =>
          line(`M${lx} -700V-400`, '#2A2030', 8) +
          fill(`M${lx - 70} -352Q${lx - 60} -420 ${lx} -424Q${lx + 60} -420 ${lx + 70} -352Z`, '#F0B84A', INK) +
          shine(lx, -330, 330, '#FFD88A', 0.5),
      )
      .join('') +
    stage.player('waitress', {
      x: mix(-820, -330, served),
      y: 520,
      high: 800,
      look: served < 1 ? 'walk' : time > 0.66 ? 'amazed' : 'give',
      step: time * 8,
    }) +
    // The guest.
    fill(`M${x - 150} 260Q${x - 150} 60 ${x - 60} 40H${x + 60}Q${x + 150} 60 ${x + 150} 260Z`, '#6A5AA8', INK) +
    line(`M${x - 50} 46L${x} 110L${x + 50} 46`, '#F0C84A', 15) +
    disc(x, -66, 150, skin!, 122, INK) +
    fill(
      `M${x + 40} -180Q${x + 150} -140 ${x + 146} -60Q${x + 130} 40 ${x + 30} 52Q${x + 110} -40 ${x + 40} -180Z`,
      deep!,
      { opacity: 0.5 },
    ) +
    times(eyes, eye) +
    (happy
      ? fill(`M${x - 70} -44Q${x} -30 ${x + 70} -44Q${x + 40} 34 ${x} 34Q${x - 40} 34 ${x - 70} -44Z`, '#5A2038', INK) +
        disc(x, 16, 26, '#F0708A', 12)
      : time > 0.6
        ? disc(x, -16, 20, '#5A2038', 26, INK)
        : line(`M${x - 36} -20q36 20 72 0`, INK.stroke, 8)) +
    rect(-1300, 186, 2600, 900, '#D8DCE6') +
    rect(-1300, 170, 2600, 46, '#F4F0E8', 0, INK) +
    times(14, i => rect(-1260 + i * 190, 232, 150, 300, '#E84A5A', 8, { opacity: 0.85 })) +
    (isCoffee
      ? ''
      : place(dish === 'burger' ? burger : stack(up > 0.2 || time > 0.5 ? 1 : 0), {
          x: mix(-560, 10, served),
          y: 176,
          scale: 0.9,
        })) +
    (isCoffee ? mug : bite) +
    line(`M${x - 104} ${mix(150, 120, up)}Q${x - 140} ${mix(190, 110, up)} ${hand[0] + 16} ${hand[1]}`, skin!, 34) +
    disc(hand[0] + 14, hand[1], 25, skin!, undefined, INK) +
    (isCoffee && served > 0.9 && time < 0.38 ? line(`M-40 40Q10 70 22 104`, '#4A2A1E', 9) : '') +
    (isCoffee && served >= 1 && time < 0.42
      ? place(
          fill('M-50 -60H40L54 30Q40 46 -50 46Q-70 20 -50 -60Z', '#C8E0E8', { ...INK, fillOpacity: 0.8 }) +
            fill('M-58 0H50L54 30Q40 46 -50 46Q-66 30 -58 0Z', '#4A2A1E') +
            rect(-56, -72, 100, 18, '#2A2030', 5) +
            line('M-54 -50q-50 20 -8 70', '#2A2030', 15),
          { x: -86, y: 10, turn: served > 0.9 ? 34 : 0 },
        )
      : '') +
    rect(420, 96, 60, 76, '#D8404A', 10, INK) +
    rect(500, 106, 50, 66, '#F0C84A', 10, INK);
  // The view closes in on the guest just before the first sip or bite, and is there by 0.7, while
  // the eyes are still opening.
  return (
    seen(
      scene,
      mix(1.02, 1.32, done(time, 0.34, 0.7)),
      mix(-40, 130, done(time, 0.34, 0.7)),
      mix(-30, -80, done(time, 0.34, 0.7)),
    ) + edges(0.4)
  );
}

/**
 * One sentence part may answer several patterns: "a ufo in a parking lot" meets all three of the
 * first entry, since "parking" counts for both place and surroundings. The satisfies clause checks
 * the entries against Tableau without widening the keys.
 */
export const diner = {
  ufoparks: {
    tells: [
      /\b(?:ufos?|flying saucer|saucer|spaceship|spacecraft|alien ship)\b/,
      /\b(?:park(?:s|ing|ed)?|parking lot|car park|truck ?stop|lands?)\b/,
      /\b(?:diner|trucks?|semis?|lorr\w+|cars?|parking|car park|truck ?stop|supermarket|mall|spot|space between|gas station)\b/,
    ],
    unless:
      /\b(?:cows?|farm\w*|abduct\w*|field|man|woman|boy|girl|chase\w*|crash\w*|explod\w*|robot|roof|soldiers?|attack\w*)\b/,
    shows:
      'ufo saucer flying spaceship spacecraft ship alien park parking lot space spot land truck semi lorry car diner supermarket mall stop night evening neon sign dad father mum borrow careful care slow try fit squeeze between outside flash lock beep light gas station hover driver reverse indicator blink outside',
    draw: parks,
  },
  alienorders: {
    tells: [
      /\baliens?\b|\bmartian\b/,
      /\b(?:diner|truck ?stop|caf[eé]|coffee|pancakes?|burgers?|waitress|waffles?|restaurant)\b/,
    ],
    unless:
      /\b(?:ufo|saucer|fight\w*|attack\w*|detective|two aliens|aliens|danc\w*|explod\w*|works?|cowboy|spaceship|dog|cat|pays?|lands?|robot|kiss\w*|shoot\w*)\b/,
    shows:
      'alien martian diner truck stop café cafe restaurant coffee pancake burger waffle waitress pour serve bring order eat drink sip taste take try bite eye open wide pop time cup mug counter sit first love like night plate syrup antenna smile happy earth fry three surprise',
    // The key stays waitress even when the text says waiter, because orders asks the stage for
    // that name; only the description changes. The three looks must likewise match the names
    // orders passes: walk, give and amazed.
    players: told => ({
      waitress: {
        told: /\bwaiter\b/.test(told)
          ? 'a waiter in a white shirt and an apron'
          : 'a waitress with blond hair in a pink dress and an apron',
        looks: {
          walk: { pose: 'walk', feel: 'smile', count: 8 },
          give: { pose: 'offer', feel: 'smile' },
          amazed: { pose: 'stand', feel: 'surprise' },
        },
      },
    }),
    draw: orders,
  },
} satisfies Record<string, Tableau>;
