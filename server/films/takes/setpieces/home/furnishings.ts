/*
 * Supplies the furniture, the small moving effects and the close camera that the scenes of this
 * folder share. Each piece returns its drawing as a string, built from the numbers passed in, and
 * nothing is remembered between calls. What moves takes the clock and repeats in a loop whose
 * start and end are mostly hidden by fading. Callers join the strings from back to front and hand
 * them to near. The height of the table is shared too, because people, dishes and table must agree
 * on it.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, flame, line, type Point, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { type Box, isUpright } from '../kit';

/** What stands in the rooms in which people are at home, on 0, 0 unless it says otherwise. */

/** So near that faces are large: this box fills the picture, whatever its shape is. */
export function near(scene: Scene, drawing: string, { left, right, top, low }: Box, more: Partial<Shown> = {}): Shown {
  // The height there is to fill; the factor depends on the shape of the picture.
  const all = scene.top * (isUpright(scene) ? 1.235 : 1.111);
  // The smaller ratio wins, so the whole box stays visible and the other direction shows some
  // more. With side 800 and top 900 in a wide picture, a box of 1000 by 800 gives the smaller of
  // 1.6 and 1.25.
  const zoom = Math.min((2 * scene.side) / (right - left), all / (low - top));
  // The camera creeps in by 5 percent for each unit of time, always towards the middle of the box.
  // Since more is spread last below, a caller's own view would replace this one.
  const view = { x: (left + right) / 2, y: (top + low) / 2, zoom: zoom * (1 + 0.05 * scene.time), isExact: true };
  return { drawing, view, isAlone: true, ...more };
}

/** A refrigerator whose door stands open: all of it is light, and what people have in theirs. */
export const openFridge = () =>
  rect(-130, -600, 260, 600, '#DCE6EE', 22) +
  rect(-108, -578, 216, 552, '#FFFBE4', 12) +
  [-440, -310, -180].map(y => rect(-108, y, 216, 9, '#BFD4DE')).join('') +
  rect(-88, -520, 34, 80, '#FFFFFF', 8) +
  rect(-88, -500, 34, 24, '#4AA0E0') +
  disc(-18, -466, 26, '#E84A3C') +
  disc(34, -466, 26, '#F0A83A') +
  rect(66, -516, 30, 76, '#6ABF6A', 10) +
  fill('M-86 -310L-20 -356V-310Z', '#F6C944') +
  rect(6, -366, 86, 56, '#E87A9A', 8) +
  rect(-90, -240, 60, 60, '#8ACB6A', 26) +
  rect(-10, -250, 30, 70, '#B0703A', 8) +
  rect(36, -230, 56, 50, '#FFE9B0', 8) +
  rect(-100, -150, 200, 110, '#D3E8F0', 10) +
  disc(-50, -96, 30, '#F08A3A') +
  disc(14, -92, 34, '#7ABF52') +
  disc(64, -98, 26, '#D84A4A') +
  fill('M130 -600L250 -640V40L130 0Z', '#C2D0DC') +
  fill('M130 -570L236 -604V8L130 -24Z', '#EEF6FA') +
  rect(140, -470, 84, 12, '#BFD4DE') +
  rect(140, -250, 84, 12, '#BFD4DE') +
  rect(154, -540, 26, 70, '#F2F2F2', 8) +
  rect(190, -534, 22, 64, '#C8343C', 8) +
  rect(160, -310, 26, 60, '#F0C040', 8);

/** A radio on something to stand on; and what comes out of it. */
export const radio = (clock: number) =>
  rect(-120, -250, 240, 250, '#7A4E34', 8) +
  rect(-134, -266, 268, 24, '#946244', 6) +
  line('M0 -236V-10', '#5E3A26', 6) +
  line('M70 -390L118 -486', '#C8CCD4', 7) +
  place(
    rect(-96, -124, 192, 124, '#D8583C', 22) +
      disc(-42, -62, 40, '#4A2A28') +
      disc(-42, -62, 30, '#8A5A48') +
      rect(16, -98, 62, 30, '#FFE9A8', 6) +
      disc(30, -36, 13, '#FFF2D8') +
      disc(64, -36, 13, '#FFF2D8'),
    { y: -266, turn: 1.5 * Math.sin(clock * 9) },
  );

/** So many notes go up from there. */
export const notes = (clock: number, [x, y]: Point, count = 4, tone = '#FFE9A8') =>
  times(count, i => {
    // Each note is the same loop, started i / count later. At clock 1 the third of four is at 0.34
    // + 0.5 = 0.84, some 218 above where it began.
    const own = (clock * 0.34 + i / count) % 1;
    // Nothing at both ends of the loop, so the leap from the top back to the start isn't seen.
    const opacity = Math.sin(own * Math.PI);
    return place(
      line('M0 0V-44L28 -52V-8', tone, 8, { opacity }) +
        disc(-9, 0, 13, tone, 10, { opacity }) +
        disc(19, -8, 13, tone, 10, { opacity }),
      { x: x + 50 * Math.sin(own * 6 + i) + 40 * own, y: y - 260 * own, turn: 10 * Math.sin(own * 8 + i) },
    );
  });

/**
 * Give it a size above 0: the path writes a minus sign in front of some of the products, and a
 * negative size would make two in a row.
 */
export const steam = (clock: number, x: number, y: number, size = 1, tone = '#FFFFFF') =>
  times(4, i => {
    // Four wisps a quarter of a loop apart, so while one has faded another is at its strongest.
    const own = (clock * 0.45 + i / 4) % 1;
    return line(
      `M${x + (i - 1.5) * 15 * size} ${y - 110 * own * size}q${14 * size} -22 0 -${42 * size}q${-14 * size} -20 0 -${38 * size}`,
      tone,
      9 * size,
      { opacity: 0.65 * Math.sin(own * Math.PI) },
    );
  });

/**
 * The top is at -312. Kettle and pot are set to that height with fixed numbers, so changing it
 * means moving them as well.
 */
export const stove =
  rect(-130, -300, 260, 300, '#E8E2D6', 10) +
  rect(-140, -312, 280, 22, '#4A4A56', 6) +
  rect(-98, -220, 196, 160, '#3A3844', 10) +
  rect(-84, -206, 168, 132, '#6E4A34', 6) +
  [-80, -30, 20, 70].map(x => disc(x, -262, 12, '#8A8694')).join('');

/** On a stove, and it boils. */
export const kettle = (clock: number) =>
  stove +
  place(
    fill('M-74 0Q-92 -90 -40 -104H40Q92 -90 74 0Z', '#D8423C') +
      fill('M62 -40Q112 -60 116 -104L98 -108Q92 -76 56 -70Z', '#D8423C') +
      line('M-46 -104Q-40 -166 0 -166Q40 -166 46 -104', '#3A2A2A', 13) +
      disc(0, -108, 12, '#3A2A2A'),
    { y: -312, turn: 1.6 * Math.sin(clock * 30) },
  ) +
  steam(clock, 116, -424, 1.3);

/** Nobody looks after that pot: its lid dances, and what was in it runs down; or it is burnt. */
export function boilingOver(clock: number, part: number, isBurnt: boolean) {
  const foam = isBurnt ? '#3E3634' : '#FFF0C8';
  // At part 0 the lid rests 16 above the rim; at part 1 it hops between 16 and 38.
  const lid = 16 + 22 * part * Math.abs(Math.sin(clock * 11));
  // Eight streams of 25 each make up exactly the 200 from 100 back to -100. Another count needs
  // another width, or the outline closes askew.
  const drops = [190, 90, 230, 130, 60, 170, 110, 210];
  // One outline for all the streams, drawn from right to left: down to the end of a stream, a
  // round tip, and after every second one a step up. The first reaches -200 at part 1 and -315 at
  // 0.5. A burnt pot has none and smokes instead.
  const runs = isBurnt
    ? ''
    : fill(
        `M-100 -430H100${drops.map((far, i) => `V${-430 + (40 + far) * part}q-12.5 26 -25 0${i % 2 ? '' : 'v-30'}`).join('')}Z`,
        foam,
      ) + disc(0, -304, 130 * part, foam, 13);
  return (
    stove +
    rect(-92, -420, 184, 110, '#3E7AA8', 14) +
    line('M-92 -384h-34M92 -384h34', '#2A4E6E', 16) +
    times(7, i => disc(-78 + i * 26, -424 - 12 * part * Math.abs(Math.sin(clock * 5 + i * 1.7)), 22 + 8 * part, foam)) +
    runs +
    place(rect(-98, -16, 196, 18, '#2E5E86', 8) + disc(0, -24, 14, '#2A2A34'), {
      y: -436 - lid,
      turn: 9 * part * Math.sin(clock * 13),
    }) +
    (isBurnt
      ? times(7, i => {
          // Seven puffs spread evenly over the loop; they widen from 30 to 100 and fade as they
          // climb.
          const own = (clock * 0.4 + i / 7) % 1;
          // Smoke keeps at least 0.3 of its strength, so a burnt pot shows some even at part 0.
          return disc(40 * Math.sin(own * 6 + i), -460 - 380 * own, 30 + 70 * own, '#4A4650', undefined, {
            opacity: 0.7 * (1 - own) * Math.max(0.3, part),
          });
        })
      : steam(clock, 0, -480, 1.7))
  );
}

/** As long as there is any of it. */
export const candle = (clock: number, long: number, nth = 0, isLit = true) =>
  rect(-11, -long, 22, long, '#FFF2DC', 5) +
  fill(`M-11 ${-long + 4}Q0 ${-long - 8} 11 ${-long + 4}V${-long + 26}H-11Z`, '#FFFFFF') +
  (isLit ? place(flame(clock * 0.7, nth * 0.37), { y: -long, scale: 0.3 }) : line(`M0 ${-long}v-14`, '#3A3034', 4));

/** Lamps on a string, from one side to the other. */
export const fairyLights = (clock: number, y: number) =>
  line(
    `M-1100 ${y}Q-820 ${y + 120} -550 ${y}Q-275 ${y + 120} 0 ${y}Q275 ${y + 120} 550 ${y}Q820 ${y + 120} 1100 ${y}`,
    '#2A2A38',
    5,
  ) +
  times(29, i => {
    // 29 lamps, 75 apart, from -1050 to 1050, which stays within the cord's ends.
    const x = -1050 + i * 75;
    // How far along its arc of 550 the lamp is, from 0 up to 1: the first is 50 in, about 0.09.
    const part = ((((x + 1100) % 550) + 550) % 550) / 550;
    const tone = ['#FFD76A', '#FF8A8A', '#8AE0FF', '#B0F08A'][i % 4]!;
    // 240 * part * (1 - part) is the sag of the cord, whose curves have their control points 120
    // down: 60 in the middle, 0 where it is fastened. Change one and the lamps leave the cord.
    return disc(x, y + 240 * part * (1 - part) + 14, 13, tone, 17, {
      opacity: 0.7 + 0.3 * Math.sin(clock * 3 + i * 2),
    });
  });

/** A table with a cloth, before those who sit at it: so high is its top. */
export const TOP = -226;
/**
 * The folds sit in the middles of five equal strips. Their 296 is the way from TOP to the hem at
 * 70, so a different TOP needs a different length here.
 */
export const clothed = (wide: number, tone = '#FFF8EA') =>
  fill(`M${-wide} ${TOP}H${wide}L${wide + 22} 70H${-wide - 22}Z`, shade(tone, 0.08)) +
  times(5, i => fill(`M${-wide + (i + 0.5) * (wide / 2.5)} ${TOP}l12 296h-44Z`, shade(tone, 0.16), { opacity: 0.6 })) +
  rect(-wide - 18, TOP - 14, 2 * wide + 36, 30, tone, 14);
/**
 * The legs come first, so that the board and its edge cover their upper ends.
 */
export const boards = (wide: number, tone = '#B87C48') =>
  rect(-wide + 30, TOP, 44, 320, shade(tone, 0.24)) +
  rect(wide - 74, TOP, 44, 320, shade(tone, 0.24)) +
  rect(-wide + 10, TOP + 6, 2 * wide - 20, 54, shade(tone, 0.16)) +
  rect(-wide - 18, TOP - 18, 2 * wide + 36, 36, tone, 8) +
  line(`M${-wide} ${TOP - 4}H${wide}`, shade(tone, 0.1), 4);

/** A window with whatever the weather is. */
export function casement(x: number, y: number, isNight: boolean) {
  // Unlike most things here, it takes its place directly: x is the middle, and y is at the sill.
  // The crossbars are painted after the view, so they divide sky, moon or sun.
  const pane = isNight ? '#1E2A58' : '#A8DCF4';
  return (
    rect(x - 126, y - 270, 252, 280, '#F4EAD8', 8) +
    rect(x - 108, y - 252, 216, 246, pane) +
    (isNight
      ? disc(x + 46, y - 186, 30, '#FFF2C0')
      : disc(x + 40, y - 190, 32, '#FFE27A') +
        fill(`M${x - 108} ${y - 60}Q${x - 30} ${y - 120} ${x + 108} ${y - 50}V${y - 6}H${x - 108}Z`, '#7ABF6A')) +
    line(`M${x} ${y - 252}V${y - 6}M${x - 108} ${y - 140}H${x + 108}`, '#F4EAD8', 11) +
    rect(x - 146, y - 8, 292, 26, '#FFF8EA', 8)
  );
}
