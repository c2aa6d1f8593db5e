/*
 * Makes falling rain, snow and the rings on wet ground, and paints two scenes with them: a window
 * seen from inside, and a lit shop in a street at night. Whatever travels does a whole number of
 * trips while time goes from 0 to 1, which is what lets a film repeat without a cut; keep that
 * when changing a speed. The two painters read the text for weather, view and kind of shop, then
 * add strings from back to front. The falling rain is exported because other scenes put it into
 * their own pictures.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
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
} from './kit';
import { candle, cup, plant, steam } from './things';

/** What rain is best at: a window that it runs down, and a lit shop on a wet street. */

/** Each drop comes back to where it was so many times in a film, so that a loop has no cut. */
export const falling = (
  count: number,
  seed: number,
  time: number,
  { slant = -0.14, long = 46, colour = '#CFE0F4' } = {},
) =>
  many(count, seed, ({ between, next }) => {
    // Rounding up gives speeds of 3, 4 or 5 trips in a film. A fraction here would leave the drop
    // somewhere else at time 1 than at time 0. The three values are drawn in this order, so
    // swapping them deals the drops anew.
    const [x, from, speed] = [between(-1050, 1050), next(), Math.ceil(between(2.2, 5))];
    // With from 0.25, speed 4 and time 0.1 the sum is 0.65 and the drop is at 182.5. At time 1 it
    // is 4.25, whose remainder is 0.25 again.
    const y = -500 + 1050 * ((from + time * speed) % 1);
    // A faster drop looks nearer: it is thicker here and denser below, with 0.7 at speed 5 against
    // 0.5 at speed 3.
    const size = speed / 4;
    // The drop drifts by the same slant that its stroke has, so it slides along its own line: at
    // height 100 and slant -0.14 it has moved 14 to the left. One decimal keeps the markup short.
    return line(`M0 0L${long * slant} ${long}`, colour, 2.2 * size, {
      transform: `translate(${(x + slant * y).toFixed(1)} ${y.toFixed(1)})`,
      opacity: 0.2 + 0.1 * speed,
    });
  });

/** Snow that comes back to where it was, too. */
export const flakes = (time: number, count = 150, opacity = 0.85) =>
  many(opacity > 0.01 ? count : 0, 3, ({ between, next }, i) => {
    // Odd flakes fall once in a film and even ones twice. An opacity of 0.01 or less makes the
    // count 0, so snow that is faded out costs no markup.
    const y = -470 + 980 * ((next() + time * (i % 2 ? 1 : 2)) % 1);
    return disc(between(-900, 900) + 24 * sway(time, 1, i * 0.3), y, between(3, 8), '#FFFFFF', undefined, {
      opacity,
    });
  });

/** The rings that rain makes on wet ground, between two heights of the picture. */
export const splashes = (
  time: number,
  count: number,
  from: number,
  to: number,
  { size = 34, flat = 0.2, left = -850 } = {},
) =>
  many(count, 6, ({ between, next }) => {
    // Four rings in a film at each spot. A ring grows from nothing and is fully faded when it is
    // widest, so the start of the next one isn't a jump. The flat factor squeezes it to lie on the
    // ground: 34 wide, 6.8 high.
    const own = (next() + time * 4) % 1;
    return disc(between(left, 850), between(from, to), size * own, 'none', size * flat * own, {
      stroke: '#C8D4F4',
      strokeWidth: 3,
      opacity: 0.8 * (1 - own),
    });
  });

/** Domes and minarets over roofs that are white already. */
const istanbul = (isDay: boolean) =>
  place(
    [-250, 0, 250].map(x => place(disc(0, 0, 120, isDay ? '#7E8CA6' : '#424A86', 104), { x, y: 80 })).join('') +
      disc(0, 0, 190, isDay ? '#8896B0' : '#4E5896', 170) +
      line('M0 -168V-214', '#E8C070', 7) +
      line('M-150 -100Q-80 -168 0 -168Q80 -168 150 -100', '#F0F4FF', 15) +
      [-430, -290, 290, 430]
        .map(x =>
          place(
            fill('M-13 260V-190L0 -280L13 -190V260Z', isDay ? '#8896B0' : '#4E5896') +
              rect(-21, -130, 42, 12, '#F0F4FF', 4) +
              rect(-19, 0, 38, 10, '#F0F4FF', 4),
            { x },
          ),
        )
        .join('') +
      rect(-1600, 80, 2600, 700, isDay ? '#6A7892' : '#2C3468') +
      times(24, i => disc(-1500 + i * 90, 130 + (i % 3) * 34, 10, '#FFC86A', 15)),
    { x: 330, y: 90, scale: 0.64 },
  );

/** Tea as it is drunk there: a waist of glass, and a saucer. */
const tulip =
  disc(0, -4, 82, '#F4F0E8', 17) +
  disc(0, -7, 56, '#C83A3E', 10) +
  fill('M-40 -136Q-46 -90 -24 -66Q-44 -30 -24 -8H24Q44 -30 24 -66Q46 -90 40 -136Z', '#FFF4E0', { opacity: 0.55 }) +
  fill('M-38 -114Q-38 -88 -19 -66Q-36 -30 -20 -14H20Q36 -30 19 -66Q38 -88 38 -114Z', '#B83A1A') +
  disc(0, -114, 38, '#E0702E', 7) +
  line('M-27 -124Q-30 -92 -15 -68', '#FFFFFF', 5, { opacity: 0.7 });

export type View = 'city' | 'trees' | 'sea';

const CITY = ['#FFB45A', '#FF6A5A', '#7AD0FF', '#FFE09A', '#B48AFF', '#FF8AC0'];

/** What is behind a wet pane has no edges. */
export function beyond(view: View, isDay: boolean, time: number) {
  // The city is complete in itself and returns here. Trees and sea share the sky and the two tones
  // further down.
  if (view === 'city')
    return (
      sky(isDay ? ['#5E6E8A', '#8E9AAE', '#AEB4C0'] : ['#0E1232', '#232454', '#46335E']) +
      times(9, i =>
        rect(-900 + i * 210, -260 + ((i * 97) % 190), 180, 900, isDay ? '#6A7890' : '#171A3E', 0, { opacity: 0.8 }),
      ) +
      many(46, 4, ({ between, pick }, i) => {
        const [x, y, r] = [between(-820, 820), between(-220, 330), between(16, 46)];
        return disc(x, y, r, pick(CITY), r, {
          opacity: (isDay ? 0.22 : 0.5) * (0.75 + 0.25 * sway(time, 1, i * 0.17)),
        });
      }) +
      // Somebody drives home.
      times(3, i => {
        // Three cars a third of the way apart, each crossing once in a film: at time 0.5 the
        // second is at 0.83 of the way, near x 667.
        const x = -1000 + 2000 * ((time + i / 3) % 1);
        return (
          disc(x, 300, 30, '#FFF0C0', 30, { opacity: 0.6 }) + disc(x + 74, 304, 24, '#FF5A4A', 24, { opacity: 0.5 })
        );
      })
    );
  const tones = view === 'sea' ? ['#5A6E84', '#8A9CAA'] : isDay ? ['#5E8468', '#3E6A54'] : ['#1E3A3A', '#142A34'];
  return (
    sky(isDay ? ['#A8B8C0', '#C8D0CC', '#8EA694'] : ['#141C3A', '#243454', '#1E3A44']) +
    (view === 'sea'
      ? rect(-1200, 60, 2400, 900, tones[0]!) +
        times(7, i => rect(-1200, 90 + i * 50, 2400, 9, tones[1]!, 4, { opacity: 0.4 + 0.2 * sway(time, 1, i / 7) }))
      : many(16, 8, ({ between }, i) => {
          // Only the size is left to chance. The crowns stand 120 apart and are at least 220 wide,
          // so the row closes without holes.
          const [x, r] = [-900 + i * 120, between(110, 210)];
          return disc(x + 6 * sway(time, 1, i / 5), between(60, 220), r, tones[i % 2]!, r * 1.3, { opacity: 0.75 });
        }) + rect(-1200, 300, 2400, 900, tones[1]!))
  );
}

/** Drops that sit on the glass, and those that run down it. */
export const onGlass = (time: number) =>
  many(120, 9, ({ between }) => {
    // Time isn't used here, so these drops stay put while the others run past them. The 640 keeps
    // them inside the frame, whose inner edge is at 660; the runners below keep to 630 for their
    // sideways bend.
    const [x, y, r] = [between(-640, 640), between(-430, 320), between(3, 10)];
    return (
      disc(x, y, r, '#DCE8FA', r * 1.2, { opacity: 0.34 }) +
      disc(x - r * 0.3, y - r * 0.4, r * 0.36, '#FFFFFF', r * 0.3, { opacity: 0.85 })
    );
  }) +
  many(22, 5, ({ between, next }, i) => {
    const [x, start, speed] = [between(-630, 630), next(), i % 3 ? 1 : 2];
    const part = (start + time * speed) % 1;
    // The head starts behind the top of the frame and ends behind the sill, both painted later by
    // pane, so its leap back to the top is covered.
    const y = -470 + 860 * part;
    const bend = 10 * Math.sin(part * 16 + i);
    // The tail ends at 0 0, where the head is drawn, and swings the other way at its upper end, so
    // the trail seems to follow a drop that wavers.
    const tail = `M${-bend} -170Q${bend} -90 0 0`;
    return place(
      line(tail, '#E4EEFF', 7, { opacity: 0.26 }) +
        disc(0, 0, 9, '#EAF2FF', 13, { opacity: 0.75 }) +
        disc(-3, -5, 3, '#FFFFFF', 4),
      { x: x + bend, y },
    );
  });

function pane(time: number, stage: Stage) {
  const { told } = stage;
  const isDay = /\b(?:day|daylight|morning|afternoon|grey|gray)\b/.test(told) && !/\bnight/.test(told);
  // The order decides when several are named: "a garden by the sea" shows trees. A text that names
  // none of them looks out on the city.
  const view: View = /\b(?:forest|woods?|trees?|garden|fields?|country\w*|mountains?|village)\b/.test(told)
    ? 'trees'
    : /\b(?:sea|ocean|lake|beach|coast)\b/.test(told)
      ? 'sea'
      : 'city';
  // Rain wins when the text has both. The same flag also swaps the drops on the glass for a drift
  // along the sill.
  const isSnowing = /\bsnow|\bblizzard/.test(told) && !/\brain/.test(told);
  const hasGlass = /\bistanbul|\bturkish|\bglass(?:es)? of (?:\w+ )?tea\b|\btea glass/.test(told);
  const [frame, shade] = isDay ? ['#C8B8A0', '#9E8C74'] : ['#7A4A34', '#54301F'];
  const isCold = /\b(?:sad|lonely|cold|empty|melanchol\w*)\b/.test(told);
  const lamp = isCold ? '#7A9AD0' : '#FFB45A';
  // View and weather are painted across the whole width first; walls, frame and sill then cover
  // all but the opening. That is why the rain needs no clipping, and why nothing that belongs
  // outside may be added after the walls. The curtain is drawn once for the left side and mirrored
  // for the right.
  const scene =
    beyond(view, isDay, time) +
    (/\bistanbul|\bmosque/.test(told) ? istanbul(isDay) : '') +
    (isSnowing
      ? flakes(time) + fill('M-660 340V300Q-300 270 0 306Q300 276 660 300V340Z', '#F0F5FF')
      : falling(90, 2, time) + onGlass(time)) +
    // The room: wall, frame and sill, in the light of a lamp that isn't seen.
    rect(-1300, -1300, 620, 2600, isCold ? '#232A44' : '#5E3430') +
    rect(680, -1300, 620, 2600, isCold ? '#1E2440' : '#4E2A2A') +
    rect(-1300, -1300, 2600, 850, isCold ? '#232A44' : '#5E3430') +
    rect(-700, -470, 40, 830, frame) +
    rect(660, -470, 40, 830, frame) +
    rect(-700, -470, 1400, 34, frame) +
    rect(-14, -470, 28, 830, frame) +
    rect(-700, -120, 1400, 20, frame) +
    rect(14, -440, 7, 790, shade) +
    rect(-668, -440, 8, 790, shade) +
    fill('M-790 340H790L860 420H-860Z', frame) +
    rect(-860, 420, 1720, 26, shade) +
    rect(-1300, 446, 2600, 900, isCold ? '#1A2038' : '#42242A') +
    [-1, 1]
      .map(side =>
        place(
          fill(
            `M0 -470H250Q${210 + 8 * sway(time, 1)} 0 ${236 + 12 * sway(time, 1, 0.1)} 470H0Z`,
            isCold ? '#3A4A7A' : '#B8503E',
          ) +
            times(4, i =>
              fill(`M${24 + i * 58} -470h22Q${i * 50 + 30} 0 ${i * 56 + 40} 470h-24Z`, '#000000', { opacity: 0.14 }),
            ),
          { x: side * 860, flip: side > 0 },
        ),
      )
      .join('') +
    shine(-520, 330, 560, lamp, isDay ? 0.2 : 0.5) +
    (hasGlass
      ? place(tulip, { x: -330, y: 396, scale: 1.3 })
      : place(cup(/\btea\b/.test(told) ? 'tea' : 'coffee'), { x: -330, y: 392, scale: 0.9 })) +
    place(steam(time, 0.9), { x: -330, y: 280 }) +
    (/\bcandle/.test(told) ? place(candle(time), { x: 250, y: 392 }) : place(plant(time), { x: 300, y: 392 })) +
    place(rect(-90, -22, 180, 22, '#3A6A74', 4) + rect(-78, -44, 160, 22, '#C8904A', 4), { x: -110, y: 392 });
  // A loop keeps one zoom, as a camera that moves in would have to jump back.
  return seen(scene, stage.isLoop ? 1.06 : mix(1.04, 1.14, time), 0, -10) + edges(0.6);
}

interface Shop {
  awning: readonly [string, string];
  wall: string;
  /** Its sign: a drawing some 120 wide. */
  sign: string;
  /**
   * Draws one group of goods around x 0, standing on y 0 and reaching up into negative y, because
   * shop places it with that point on a shelf. The number only varies shapes and tones.
   */
  goods: (i: number) => string;
}

/**
 * The same remainder goes into top and height, so books of any size stand on the shelf: for i 1
 * and j 0 it is 3, which gives a top of -71 and a height of 71.
 */
const books = (i: number) =>
  times(6, j =>
    rect(
      -46 + j * 16,
      -50 - ((i * 3 + j * 5) % 4) * 7,
      13,
      50 + ((i * 3 + j * 5) % 4) * 7,
      ['#C84A3E', '#3A7A86', '#E0A23A', '#6A4A8A'][(i + j) % 4]!,
      2,
    ),
  );
const loaves = (i: number) => disc(-20, -16, 30, '#C8843E', 18) + disc(26, -14, 24, i % 2 ? '#E0A860' : '#B8702E', 15);
const jars = (i: number) =>
  times(
    3,
    j =>
      rect(-42 + j * 30, -44, 22, 44, ['#E8C87A', '#8AC0A0', '#D88A6A'][(i + j) % 3]!, 5) +
      rect(-40 + j * 30, -50, 18, 8, '#6A4A3A', 2),
  );
const clocks = (i: number) =>
  times(
    2,
    j =>
      disc(-22 + j * 46, -28, 21, '#F4E8CC') +
      line(`M${-22 + j * 46} -28v-13M${-22 + j * 46} -28l${8 - ((i + j) % 3) * 8} 6`, '#3A2A2A', 4),
  );
const blooms = (i: number) =>
  times(
    4,
    j =>
      line(`M${-36 + j * 24} 0v-30`, '#3E7A4E', 5) +
      disc(-36 + j * 24, -36, 12, ['#F0708A', '#FFD05A', '#E8E0FF', '#FF9A5A'][(i + j) % 4]!),
  );

/**
 * The first pattern that fits wins, so "a bookshop with coffee" sells books, and a new kind has to
 * go above the last entry. That one fits any character, and shop leans on it when it takes the
 * result of find without a check; the text therefore has to hold at least one character.
 */
const SHOPS: readonly (readonly [RegExp, Shop])[] = [
  [
    /\bbook/,
    {
      awning: ['#2E6A5E', '#F0E4C8'],
      wall: '#3E2E4A',
      sign: fill('M-54 20V-26Q-26 -40 0 -24Q26 -40 54 -26V20Q26 6 0 22Q-26 6 -54 20Z', '#FFE09A'),
      goods: books,
    },
  ],
  [
    /\b(?:baker\w*|bread|cake)/,
    {
      awning: ['#D8604A', '#FBEBCB'],
      wall: '#5A3A44',
      sign: disc(0, -4, 54, '#E8A850', 26) + line('M-24 -18l10 24M0 -22l8 28M24 -18l8 22', '#A8642A', 6),
      goods: loaves,
    },
  ],
  [
    /\b(?:flower|florist)/,
    {
      awning: ['#7A5AA0', '#F4E8F8'],
      wall: '#3A3E5A',
      sign: times(5, i => place(disc(0, -24, 14, '#FF8AB0', 20), { turn: i * 72 })) + disc(0, 0, 12, '#FFE07A'),
      goods: blooms,
    },
  ],
  [
    /\b(?:mend\w*|repair\w*|clock\w*|watch\w*|workshop|fix\w*)/,
    {
      awning: ['#3A6A8A', '#F0E0C0'],
      wall: '#46344E',
      sign: line('M-40 24L20 -30M20 -30q-14 -16 6 -26M20 -30q18 10 30 -10', '#FFD88A', 13),
      goods: clocks,
    },
  ],
  [
    /\bcaf[eé]|\b(?:coffee|diner|tea\w*|restaurant|noodle\w*|ramen|bar|pub)\b/,
    {
      awning: ['#B83E3A', '#FBE8C8'],
      wall: '#3E2A44',
      sign:
        fill('M-40 -24H34Q34 28 -3 28Q-40 28 -40 -24Z', '#FFE8B8') +
        line('M34 -14q24 2 18 18q-6 14 -26 10', '#FFE8B8', 9),
      goods: jars,
    },
  ],
  [
    /./,
    {
      awning: ['#3E7A6A', '#F4E8C8'],
      wall: '#3E3050',
      sign: fill('M-50 -16L0 -44L50 -16V26H-50Z', '#FFD88A') + rect(-14, -6, 28, 32, '#8A4A3A', 3),
      goods: jars,
    },
  ],
];

/** A small shop, its light on the wet ground, and nobody about. */
function shop(time: number, stage: Stage) {
  const { told } = stage;
  const { awning, wall, sign, goods } = SHOPS.find(([word]) => word.test(told))![1];
  const isSnowing = /\bsnow|\bwinter|\bchristmas/.test(told);
  // Rain is the default for this street. It takes snow, or words such as "dry" or "stars", to stop
  // it.
  const isRaining = !isSnowing && !/\bno rain|\bdry\b|\bstars/.test(told);
  // The tube dims to 0.12 within 0.022 of five moments and is at 1 between them: at time 0.15 it
  // is dim, at 0.3 bright. None of the five is near 0 or 1, so a loop joins while it is lit.
  // Without neon the value is 0.
  const hasNeon = /\bneon|\bblink|\bflicker|\bopen sign/.test(told);
  // A tube that is about to give up.
  const buzz = hasNeon ? ([0.14, 0.2, 0.58, 0.64, 0.7].some(one => Math.abs(time - one) < 0.022) ? 0.12 : 1) : 0;
  const glow = 0.94 + 0.06 * sway(time, 2);
  const [warm, pink] = ['#FFC46A', '#FF4AA8'];
  // The goods come before the bars of the window, and the awning after both, so it hangs over the
  // top of the glass. Adding row to i starts each shelf one pattern further on. With neon the
  // carved sign shrinks to almost nothing and the tubes take its place, and the room upstairs goes
  // dark.
  const front =
    rect(-330, -430, 660, 700, wall) +
    rect(230, -430, 100, 700, '#000000', 0, { opacity: 0.2 }) +
    [-210, -20, 170]
      .map(
        (x, i) =>
          rect(x - 46, -400, 92, 110, i === 1 && !hasNeon ? '#FFCF7A' : '#191A38', 4) +
          line(`M${x} -400v110M${x - 46} -346h92`, '#E0CDB8', 5),
      )
      .join('') +
    rect(-300, -130, 380, 290, '#FFD890', 6) +
    shine(-110, 20, 330, '#FFF0C0', 0.6 * glow) +
    [-40, 60, 158]
      .map(
        (y, row) => rect(-300, y, 380, 9, '#7A4A34') + times(3, i => place(goods(i + row), { x: -230 + i * 122, y })),
      )
      .join('') +
    line('M-300 -130H80V160H-300ZM-110 -130V160', '#2A1A2E', 13) +
    rect(120, -130, 150, 400, '#2A1A2E', 6) +
    rect(138, -108, 114, 210, '#FFC878', 4) +
    line('M195 -108V102', '#2A1A2E', 7) +
    disc(150, 140, 8, '#FFE8A0') +
    rect(-300, 160, 380, 110, '#2E2040') +
    times(11, i => {
      // Eleven stripes of 60 make 660, exactly the width of the wall from -330 to 330. An odd
      // number gives both ends the same colour.
      const [a, b] = [-330 + i * 60, -270 + i * 60];
      return fill(`M${a + 16} -214H${b + 14}L${b} -120Q${(a + b) / 2} -92 ${a} -120Z`, i % 2 ? awning[1] : awning[0]);
    }) +
    place(sign, { x: -20, y: -246, scale: hasNeon ? 0.001 : 0.9 }) +
    (hasNeon
      ? place(
          `<g opacity="${mix(0.2, 1, buzz)}">${line('M-96 0Q-96 -46 -60 -46Q-24 -46 -24 0Q-24 46 -60 46Q-96 46 -96 0ZM6 46V-46H40Q60 -40 60 -20Q60 4 36 4H6M96 46V-46H140M96 0H132M96 46H140M172 46V-46L216 46V-46', pink, 11)}${line('M-120 -70H240V70H-120Z', '#5AE0FF', 8)}</g>` +
            shine(60, 0, 260, pink, 0.6 * buzz),
          { x: -60, y: -270, scale: 0.62 },
        )
      : '');
  // Drawn around its own foot. It is placed at 500 and its bulb is 66 to the right, which is why
  // its reflection on the street lies around 570.
  const lampPost =
    rect(-8, -430, 16, 700, '#14142C') +
    line('M0 -420Q0 -470 60 -470', '#14142C', 12) +
    shine(66, -440, 300, '#FFD890', 0.65) +
    disc(66, -446, 21, '#FFF4D0');
  const wet = isSnowing
    ? rect(-1300, 270, 2600, 1100, '#C0CBE4') + fill('M-1300 270Q-600 230 0 272Q700 240 1300 270V330H-1300Z', '#E2EAF8')
    : rect(-1300, 270, 2600, 1100, '#1C1E40') +
      // Its light lies on the street, and moves with the rain.
      times(15, i => {
        const y = 296 + i * 20;
        const wide = 200 + 26 * sway(time, 3, i * 0.37);
        // Four reflections, each under its source: the window at -110, the door at 195, the neon
        // at -40 and the lamp at 570. They fade with each of the fifteen steps, the first from
        // 0.44 to 0.16. More steps would soon bring the opacity below zero. The pink one follows
        // buzz, so it flickers with the tube.
        return (
          rect(-110 - wide, y, wide * 2, 9, warm, 5, { opacity: 0.44 - i * 0.02 }) +
          rect(195 - wide * 0.32, y + 8, wide * 0.64, 7, '#FFB45A', 4, { opacity: 0.34 - i * 0.016 }) +
          (hasNeon ? rect(-40 - wide * 0.4, y + 4, wide * 0.8, 6, pink, 3, { opacity: 0.4 * buzz }) : '') +
          rect(570 - wide * 0.2, y, wide * 0.4, 7, '#FFE0A0', 4, { opacity: 0.4 - i * 0.02 })
        );
      }) +
      splashes(time, 30, 300, 440);
  // The ground is laid before the shop, so the wall stands on it, while the people come after both
  // and the rain or snow falls in front of them.
  const scene =
    sky(['#0C0F2E', '#1E1E4A', '#3A2C5A'], -450, 260) +
    times(
      10,
      i =>
        rect(-1000 + i * 215, -330 + ((i * 83) % 160), 200, 700, i % 2 ? '#171838' : '#1C1C42') +
        times(5, j =>
          (i * 5 + j * 3) % 4
            ? ''
            : rect(-970 + i * 215 + (j % 3) * 56, -250 + j * 70, 24, 34, '#C88A5A', 2, { opacity: 0.7 }),
        ),
    ) +
    wet +
    shine(-80, 200, 620, warm, 0.42 * glow) +
    front +
    (isSnowing ? fill('M-346 -430Q0 -462 346 -430V-408H-346Z', '#F0F5FF') : '') +
    place(lampPost, { x: 500 }) +
    rect(-1300, 262, 2600, 16, '#4A4470') +
    (/\bumbrellas?\b|\b(?:people|passers?-?by|strangers) (?:pass|go|hurry|walk)/.test(told) ? passers(time) : '') +
    (isSnowing ? flakes(time) : isRaining ? falling(170, 4, time, { long: 60 }) : '');
  return seen(scene, stage.isLoop ? 1.08 : mix(1, 1.22, time), -20, stage.isLoop ? 6 : mix(0, 20, time)) + edges(0.6);
}

/** Whoever passes on the wet street comes by again. */
const passers = (time: number) =>
  [0, 1, 2]
    .map(i => {
      const way = i === 1 ? -1 : 1;
      // The offsets spread the three along the street, and the remainder brings each back to its
      // own start at time 1. At part 0.25 the first is at x -525; the second, who walks the other
      // way, would be at 525.
      const part = (time + [0.08, 0.42, 0.66][i]!) % 1;
      const [coat, cover] = [
        ['#2A2C54', '#D8503E'],
        ['#3A2A4A', '#E8B04A'],
        ['#23385A', '#4A9A9A'],
      ][i]!;
      // The same beat lifts the body below, so the bob stays in step with the legs.
      const leg = 30 * sway(time, 8, i / 5);
      return place(
        line(`M0 -84L${leg} -6M0 -84L${-leg} -6`, '#14142C', 17) +
          fill('M-34 -60Q-32 -190 0 -194Q32 -190 34 -60Z', coat!) +
          disc(3, -212, 22, '#D8A080', 25) +
          fill('M-22 -206Q-26 -242 4 -240Q24 -238 22 -222Q-4 -222 -8 -196Z', '#2A1E2C') +
          line('M6 -160L38 -146L40 -170', coat!, 16) +
          line('M40 -140V-300', '#14142C', 6) +
          fill(
            'M-76 -250Q-62 -330 40 -334Q142 -330 156 -250Q126 -268 98 -250Q70 -268 40 -250Q10 -268 -18 -250Q-46 -268 -76 -250Z',
            cover!,
          ) +
          line('M40 -334Q6 -300 -18 -250M40 -334Q74 -300 98 -250', '#14142C', 3, { opacity: 0.35 }),
        {
          x: way * (-1050 + 2100 * part),
          y: 352 + i * 26 - 5 * Math.abs(sway(time, 8, i / 5)),
          flip: way < 0,
          scale: 0.98,
        },
      );
    })
    .join('');

/**
 * No word boundary follows the first alternative: é doesn't count as a word character in a
 * JavaScript pattern, so a closing \b after "café" would fail before a space.
 */
const SHOP = /\bcaf[eé]|\b(?:shop|store|bakery|bookshop|bookstore|diner|restaurant|florist|bar|pub)\b/;

/**
 * In the second entry "people" is left out of the unless pattern when pass, go, hurry or walk
 * follows, and "walk" when "people" stands before it. These are the phrases for which shop adds
 * its passers with umbrellas, so the two patterns have to change together.
 */
export const rain = {
  pane: {
    tells: [/\brain\w*|\bstorm|\bdrops?\b|\bsnow(?:s|ing|fall|y)?\b|\bblizzard/, /\bwindows?\b|\bpane\b|\bglass\b/],
    unless:
      /\b(?:he|she|him|her|man|woman|girl|boy|couple|cat|dog|letter|hand|face|sit\w*|car|train|boat|taxi|bus|opposite|courtyard|globe|train|knocks?|shop|store|caf[eé]|bakery|station)\b/,
    shows:
      'istanbul windowsill ledge saucer mosque turkish snow snowflake snowfall blizzard rain raindrop drop storm window pane glass run trickle fall inside outside warm light lamp city street cosy cozy evening tea coffee cup steam candle book plant sill room home forest tree garden sea calm loop repeat lofi water thunder',
    draw: pane,
  },
  shopfront: {
    tells: [SHOP, /\b(?:night|evening|rain\w*|neon|snow\w*|lights?|lit|co[sz]y|sign|loop|corner|street)\b/],
    unless:
      /\b(?:he|she|him|her|man|woman|girl|boy|guy|couple|cat|dog|waitress|alien|ufo|people(?! (?:pass|go|hurry|walk))|(?<!people )walk\w*|comes?|inside the|behind the|counter|buys?|robber\w*|explo\w*|burn\w*|fire)\b/,
    shows:
      'people passer-by passers-by passerby passersby stranger pass walk hurry umbrella inside outside round repair workshop shop store cafe café bakery bookshop bookstore diner restaurant florist bar pub night evening rain rainy snow neon sign blink flicker light lit window cosy cozy warm street corner small little mending repair book bread coffee tea flower clock city town village puddle wet lamp convenience cover loop repeat open fancy life',
    draw: shop,
  },
} satisfies Record<string, Tableau>;
