/*
 * Draws three cosy scenes as SVG strings: a kettle on a stove, a hot drink by a window, and a fire
 * indoors or out. The draw functions test stage.told with patterns to choose setting and props,
 * then join fragments from back to front, because in SVG what comes later covers what came before.
 * The finished string goes through seen for the framing, and edges is added after it. Movement is
 * worked out from time, read as a share running from 0 to 1, and the code here keeps nothing from
 * one call to the next.
 */
import { clipTo, place } from '../../../assets/src/lib/svg';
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
import { candle, cup, steam } from './things';

/** What one wants to sit beside: a kettle, a cup, a fire. */

const planks = (tone: string, shade: string, from: number) =>
  rect(-1300, from, 2600, 1200, tone) +
  times(4, i => rect(-1300, from + 46 + i * 62, 2600, 5, shade)) +
  times(9, i => rect(-1000 + ((i * 431) % 2000), from + 4 + (i % 4) * 62, 5, 44, shade));

/** Banks, trees and now and then a gate go by, and the first of them comes back in the end. */
function banks(time: number, isDawn: boolean) {
  const all = 1680;
  // The 14 items stand 240 apart, which makes 3360, exactly twice all. The row is therefore a
  // closed ring with no gap at its seam, and changing one of these numbers alone would open one.
  // At speed 2 a whole ring passes while time goes from 0 to 1, so the trees end where they began.
  const row = (y: number, speed: number, draw: (i: number) => string) =>
    times(14, i => {
      // JavaScript's % keeps the sign of its left side, hence the added all * 2 and the second %.
      // With i 0, speed 2 and time 0.25, the sum is -840, which becomes 2520 and then x 840: the
      // item left on one side and came in on the other.
      const x = ((((i * 240 - speed * time * all) % (all * 2)) + all * 2) % (all * 2)) - all;
      return place(draw(i), { x, y });
    });
  return (
    sky(isDawn ? ['#F6C8A0', '#FBE6C4', '#E8F0DC'] : ['#9AC8E0', '#D8ECEC', '#F0F4DC'], -300, 200) +
    row(40, 1, i => disc(0, 0, 200, i % 2 ? '#A8C0A0' : '#98B498', 90)) +
    row(
      96,
      2,
      i => rect(-9, -60, 18, 110, '#7A5A42') + disc(0, -110, 62 + (i % 3) * 16, i % 2 ? '#5E9A5A' : '#74A85E', 72),
    ) +
    rect(-1700, 120, 3400, 80, '#86B060') +
    rect(-1700, 176, 3400, 500, '#6A9AA4') +
    times(5, i => rect(-1700, 200 + i * 30, 3400, 6, '#A8CCD0', 3, { opacity: 0.3 + 0.3 * sway(time, 2, i / 5) }))
  );
}

/** It has its moment: steam, a trembling lid, and a song. */
function kettle(time: number, stage: Stage) {
  const { told } = stage;
  const isAfloat = /\b(?:boat|narrowboat|barge|ship|canal|porthole|river)\b/.test(told);
  const isDawn = /\b(?:dawn|morning|early|sunrise)\b/.test(told);
  // A loop has the kettle boiling throughout, since a build-up would jump back at the seam.
  // Otherwise boils drives the lid, the shaking and the steam together.
  const boils = stage.isLoop ? 1 : done(time, 0.15, 0.55);
  const rocks = isAfloat ? 1.1 * sway(time, 1) : 0;
  // Math.abs keeps the lift from going below zero. The body subtracts it from y, so the lid hops
  // up from its seat and does not sink into the kettle.
  const lid = boils * 5 * Math.abs(sway(time, 16));
  const [metal, deep] = ['#C8403A', '#8E2630'];
  // A circle around (90, -130) with radius 180, made of two half arcs. The rivets repeat that
  // centre and radius by hand, so all of them must change together.
  const hole = 'M-90 -130A180 180 0 1 0 270 -130A180 180 0 1 0 -90 -130Z';
  // The same path first clips the landscape and then draws the frame that hides the cut edge. On
  // land banks gets time 0, which keeps the view still behind a square window; afloat it gets the
  // real time and drifts past.
  const view = isAfloat
    ? `<g${clip(hole)}>${place(banks(time, isDawn), { x: 90, y: -150 })}</g>` +
      line(hole, '#C8964A', 34) +
      line(hole, '#F0C878', 10) +
      times(8, i => disc(90 + 180 * Math.cos((i / 8) * 6.283), -130 + 180 * Math.sin((i / 8) * 6.283), 8, '#8A5E2A'))
    : `<g${clip('M-110 -330H290V60H-110Z')}>${place(banks(0, isDawn), { x: 90, y: -110 })}</g>` +
      line('M-110 -330H290V60H-110ZM90 -330V60M-110 -140H290', '#F4E8D0', 18);
  // The kettle's base lies on y 0, so placing it at y 160 stands it on the stove's top plate,
  // which starts there. The handle and spout come first so that the body covers their roots.
  const body =
    line('M-128 -150Q0 -330 128 -150', '#2A2430', 20) +
    fill('M122 -120Q190 -130 214 -210L250 -206Q236 -76 124 -52Z', metal) +
    fill('M-160 -60Q-160 -190 0 -190Q160 -190 160 -60Q156 0 110 0H-110Q-156 0 -160 -60Z', metal) +
    fill('M60 -180Q160 -160 160 -60Q156 0 110 0H40Q110 -60 60 -180Z', deep) +
    fill('M-130 -90Q-120 -160 -50 -170Q-96 -140 -100 -84Z', '#FFFFFF', { opacity: 0.5 }) +
    place(fill('M-70 0Q0 -34 70 0Z', deep) + disc(0, -24, 15, '#2A2430'), { y: -184 - lid });
  // Flames are painted after the dark oven opening and before its bars, which puts them behind the
  // door. Cups turn four times as far as the kettle for the same rocks. The second steam runs 0.12
  // ahead, wrapped with % 1, so the two plumes do not rise in step.
  const scene =
    rect(-1300, -1300, 2600, 2600, isAfloat ? '#3E6A5E' : '#E8D0A8') +
    times(13, i => rect(-900 + i * 140, -1300, 6, 2600, isAfloat ? '#2E5248' : '#D8BC90')) +
    view +
    shine(90, -110, 620, '#FFE8B0', 0.35) +
    // A shelf, with cups that swing as the boat does.
    rect(-700, -200, 420, 18, '#8A5A3A') +
    times(3, i =>
      place(
        line('M0 0v16', '#4A3A3A', 5) +
          fill('M-34 18H34Q32 76 12 84H-12Q-32 76 -34 18Z', ['#F0E4C8', '#4A8A9A', '#E0A04A'][i]!),
        {
          x: -640 + i * 130,
          y: -182,
          turn: rocks * 4,
        },
      ),
    ) +
    // The stove, whose fire is seen through its door.
    rect(-420, 190, 700, 700, '#2A2A34', 22) +
    rect(-450, 160, 760, 44, '#3E3E4A', 10) +
    rect(-210, 250, 280, 170, '#14141C', 14) +
    shine(-70, 340, 230, '#FF8A3A', 0.85 + 0.1 * sway(time, 5)) +
    times(5, i => {
      const high = 62 + 22 * sway(time, 3 + (i % 3), i / 5);
      // A tongue 44 wide on the line y 400, with its tip above the middle of its base. Only the
      // height moves, so the five stay inside the door: the first starts at x -180 and the last
      // ends at 56, between the edges -210 and 70.
      return fill(
        `M${-180 + i * 48} 400Q${-190 + i * 48} ${400 - high * 0.6} ${-158 + i * 48} ${400 - high}Q${-130 + i * 48} ${400 - high * 0.5} ${-136 + i * 48} 400Z`,
        i % 2 ? '#FFC04A' : '#FF7A2E',
      );
    }) +
    line('M-210 300H70M-210 350H70', '#14141C', 8) +
    place(body, { x: -70, y: 160 + 2 * boils * sway(time, 18), turn: rocks }) +
    (boils > 0.04
      ? place(steam(time, boils * 1.3), { x: 166, y: -64, turn: 24, scale: 1.7 }) +
        place(steam((time + 0.12) % 1, boils), { x: 216, y: -120, turn: 40, scale: 2 })
      : '');
  // A loop holds one zoom, because a slow push from 1.04 to 1.24 would snap back when time starts
  // again.
  return seen(scene, stage.isLoop ? 1.1 : mix(1.04, 1.24, time), -20, 10) + edges(0.5);
}

/**
 * The leading space is part of the result, as callers write it straight after "<g". This constant
 * and FIRES stand below functions that use them, which works because those functions run after the
 * module has loaded.
 */
const clip = (d: string) => ` clip-path="${clipTo(d)}"`;

/** Near enough to smell it. */
function brew(time: number, stage: Stage) {
  const { told } = stage;
  // There is no closing \b, so "rainy", "raining" and "stormy" count too. The patterns have no i
  // flag and match lower-case text only.
  const isRaining = /\brain|\bstorm/.test(told);
  const isNight = /\bnight|\bevening|\bdark|3 ?am|\bcandle/.test(told);
  // The first match wins: text with both tea and chocolate gives tea, and text with neither falls
  // back to coffee. The value goes unused when isGlass is true, since the glass then replaces the
  // cup.
  const kind = /\b(?:tea|chai)\b/.test(told) ? 'tea' : /\b(?:cocoa|chocolate)\b/.test(told) ? 'cocoa' : 'coffee';
  const isGlass = /\b(?:chai|small glass|tea glass|glass of)\b/.test(told);
  // Night is asked before rain and decides the sky by itself. Rain at night still falls, because
  // drops are worked out separately and laid over either view.
  const outside = isNight
    ? sky(['#141838', '#2A2650', '#5A3A5A'], -450, 150) +
      many(30, 4, ({ between, pick }, i) =>
        disc(
          between(-850, 850),
          between(-330, 60),
          between(18, 44),
          pick(['#FFB45A', '#FF7A5A', '#7AC0FF']),
          undefined,
          { opacity: 0.4 + 0.1 * sway(time, 1, i / 9) },
        ),
      )
    : sky(isRaining ? ['#8AA0A8', '#A8B8B4', '#7E9C84'] : ['#F4D8A8', '#F8E8C8', '#B8C890'], -450, 150) +
      many(14, 6, ({ between }, i) =>
        disc(-900 + i * 140, between(0, 90), between(90, 160), i % 2 ? '#6E9A74' : '#86AC7E', undefined, {
          opacity: 0.7,
        }),
      );
  const drops = isRaining
    ? many(110, 3, ({ between, next }) => {
        // Each drop has its own start and falls through four times while time goes from 0 to 1, so
        // both ends match. With a start of 0.9 and time 0.1, the remainder is 0.3 and y is -288.
        // The range ends at 160, just past the table's back edge at 150, and the planks painted
        // later hide the landing.
        const y = -480 + 640 * ((next() + time * 4) % 1);
        return rect(between(-900, 900), y, 4, 44, '#E8F0F4', 2, { opacity: 0.5 });
      })
    : '';
  const glass =
    disc(0, 4, 96, '#F4E8D8', 14) +
    disc(0, 2, 62, '#C8643E', 8) +
    fill('M-62 -190H62L46 -20Q40 0 20 0H-20Q-40 0 -46 -20Z', '#F0F4F4', { opacity: 0.4 }) +
    fill('M-56 -150H56L44 -22Q38 -6 20 -6H-20Q-38 -6 -44 -22Z', told.includes('chai') ? '#C8843E' : '#B84A1E') +
    disc(0, -150, 56, told.includes('chai') ? '#E0A868' : '#E07A3A', 10) +
    line('M-44 -176L-34 -30', '#FFFFFF', 7, { opacity: 0.7 });
  const scene =
    outside +
    drops +
    planks('#A8683E', '#7E4A2A', 150) +
    shine(-260, 120, 620, '#FFD890', isNight ? 0.5 : 0.3) +
    (isNight ? place(candle(time), { x: 390, y: 230, scale: 1.1 }) : '') +
    disc(0, 262, 230, '#3A1E14', 24, { opacity: 0.35 }) +
    place(isGlass ? glass : cup(kind), { y: 262, scale: isGlass ? 1.7 : 2.5 }) +
    place(steam(time, 1.1), { y: isGlass ? -50 : -20, scale: 2 }) +
    (/\bletter|\bbook/.test(told)
      ? place(
          fill('M-170 0L120 -40L180 40L-120 84Z', '#F4ECD8') +
            times(4, i => line(`M${-120 + i * 12} ${10 + i * 16}l220 -30`, '#8A7A8A', 4)),
          { x: -420, y: 270 },
        )
      : '');
  return seen(scene, stage.isLoop ? 1.06 : mix(1, 1.2, time), 0, 20) + edges(0.55);
}

/** Flames that lick up, each to its own time, and the hotter ones before the others. */
const flames = (time: number, size: number) =>
  FIRES.map(([part, wide, tones]) =>
    times(11, i => {
      const x = -150 + i * 30;
      // The middle tongue is tallest and each step outwards takes off 26. With size and part at 1
      // and no sway, i 5 gives 230 * 0.8 = 184 and i 0 gives 80. The sway depends on i and not on
      // part, so the three layers of one tongue rise and lean together.
      const tall = (230 - Math.abs(i - 5) * 26) * (0.8 + 0.2 * sway(time, 4 + (i % 4), i * 0.31)) * size * part;
      const lean = 16 * sway(time, 3, i * 0.2);
      return fill(
        `M${x - wide} 0Q${x - wide * 1.2} ${-tall * 0.5} ${x + lean} ${-tall}Q${x + wide * 1.3} ${-tall * 0.45} ${x + wide} 0Z`,
        tones[i % tones.length]!,
      );
    }),
  ).join('');
/**
 * Each entry holds a share of the height, half the base width, and the tones. The order matters:
 * the widest layer is painted first, and the smaller, paler ones land on top of it.
 */
const FIRES: readonly (readonly [number, number, readonly string[]])[] = [
  [1, 44, ['#E8482A', '#F0602A']],
  [0.64, 30, ['#FFA03A', '#FF8A2E']],
  [0.34, 17, ['#FFE88A', '#FFD060']],
];

const logs =
  place(rect(-190, -30, 380, 54, '#5A3626', 26) + disc(190, -3, 20, '#B8845A', 27) + disc(190, -3, 11, '#8A5A3A', 15), {
    turn: -7,
  }) + place(rect(-170, -34, 340, 50, '#6E4430', 25) + disc(-170, -9, 19, '#C8946A', 25), { y: -26, turn: 9 });

const sparks = (time: number, high: number) =>
  many(26, 4, ({ between, next }, i) => {
    // Adding time * 2 sends each spark up twice per run, and % 1 brings it back to the bottom.
    // Radius and opacity both reach zero as part nears 1, so that jump is not seen. At part 0.5
    // with high 250, a spark is at y -245 with radius 2.25.
    const part = (next() + time * 2) % 1;
    return disc(
      between(-120, 120) * (1 + part) + 20 * Math.sin(part * 9 + i),
      -120 - high * part,
      4.5 * (1 - part),
      '#FFD07A',
      undefined,
      { opacity: 1 - part },
    );
  });

/**
 * The outdoor picture returns early, so winter words matter only indoors. Both pictures share
 * logs, flames, sparks and flicker, and a change to one of those shows in both.
 */
function hearth(time: number, stage: Stage) {
  const { told } = stage;
  const isOutside = /\b(?:campfire|camp fire|bonfire|forest|woods|beach|stars|outside)\b/.test(told);
  const flicker = 0.8 + 0.08 * sway(time, 5) + 0.05 * sway(time, 7);
  if (isOutside) {
    const camp =
      sky(['#090E28', '#182048', '#2E2A58'], -450, 200) +
      starlight(90, 60, { time }) +
      times(15, i => {
        // The heights come from i and not from chance, so the trees stay the same in every frame.
        // They run from 380 up to 569; i 3 gives 219 % 190 = 29, hence 409.
        const [x, h] = [-980 + i * 140, 380 + ((i * 73) % 190)];
        return fill(`M${x - 90} 210L${x} ${210 - h}L${x + 90} 210Z`, i % 2 ? '#0C1430' : '#101A38');
      }) +
      rect(-1300, 200, 2600, 1100, '#1E2238') +
      shine(0, 190, 760, '#FF9A4A', flicker) +
      disc(0, 300, 360, '#6A4436', 40) +
      times(11, i => disc(-250 + i * 50, 326 - 30 * Math.abs(i - 5) * 0.2, 34, i % 2 ? '#5A5A6E' : '#74748A', 22)) +
      place(logs + flames(time, 1.15) + sparks(time, 430), { y: 300 });
    return seen(camp, stage.isLoop ? 1.06 : mix(1, 1.2, time), 0, 10) + edges(0.6);
  }
  const isWinter = /\bwinter|\bsnow|\bchristmas/.test(told);
  // The dark arch is painted over a full wall of bricks to make the opening, then come the fire
  // and the grate in front of it. Odd rows of bricks shift 56 to the left, about half a brick, to
  // break the joints. Things on the beam take y -290, its top edge, as their base.
  const scene =
    rect(-1300, -1300, 2600, 1700, '#5A2E36') +
    times(13, i => rect(-900 + i * 140, -1300, 60, 1700, '#522830')) +
    planks('#7A4630', '#5A3020', 330) +
    // Bricks around the fire, a beam above it.
    rect(-400, -230, 800, 570, '#A85A42') +
    times(8, row =>
      times(7, i =>
        rect(-396 + i * 118 - (row % 2) * 56, -226 + row * 72, 112, 66, (i + row * 3) % 4 ? '#B4664A' : '#9A4E3A', 5),
      ),
    ) +
    fill('M-240 340V10Q-240 -130 0 -130Q240 -130 240 10V340Z', '#1A0E14') +
    shine(0, 220, 400, '#FF8A3A', flicker) +
    place(logs + flames(time, 1) + sparks(time, 250), { y: 322 }) +
    line('M-170 344V262M-56 344V262M56 344V262M170 344V262M-200 300H200', '#14101A', 8) +
    rect(-1300, 340, 2600, 22, '#4A281E') +
    rect(-470, -290, 940, 66, '#6A3E26', 8) +
    rect(-470, -290, 940, 14, '#8A5A3A', 6) +
    place(candle(time), { x: -350, y: -290, scale: 0.62 }) +
    place(
      rect(-46, -120, 92, 120, '#C8904A', 6) +
        rect(-32, -104, 64, 88, '#F0E4C8', 3) +
        fill('M-32 -16L-4 -64L14 -38L24 -50L32 -16Z', '#4A7A6A'),
      { x: -180, y: -290 },
    ) +
    place(disc(0, -54, 54, '#8A5A3A') + disc(0, -54, 42, '#F8EED4') + line('M0 -54V-84M0 -54L20 -46', '#3A2A2A', 6), {
      x: 60,
      y: -290,
    }) +
    times(3, i =>
      rect(250 + i * 26, -290 - 84 - (i % 2) * 12, 22, 84 + (i % 2) * 12, ['#3A7A7A', '#C8A04A', '#7A4A7A'][i]!, 2),
    ) +
    (isWinter
      ? times(3, i =>
          place(
            fill('M-24 0H26V60Q56 66 58 88Q40 104 0 96Q-26 92 -24 60Z', i % 2 ? '#3E8A5E' : '#C8343A') +
              rect(-30, -8, 62, 24, '#FFFFFF', 10),
            { x: -240 + i * 220, y: -214, turn: 2 * sway(time, 1, i / 3) },
          ),
        )
      : '') +
    // The arm of a chair that waits, and its rug.
    disc(0, 420, 620, '#8E3A3E', 50) +
    disc(0, 420, 540, '#C87A4A', 40) +
    disc(0, 420, 470, '#9A4244', 32) +
    fill('M540 470V60Q540 -60 640 -70Q800 -70 800 60V470Z', '#2E5E5A') +
    fill('M470 470V190Q470 140 520 140Q580 140 580 190V470Z', '#3E7A72') +
    shine(-40, 250, 760, '#FFA04A', 0.3 * flicker);
  // Away from a loop the view closes in while sliding from 20 to 0 across and from 10 to 30 down.
  // A loop holds the middle of the downward slide, which is 20.
  return (
    seen(
      scene,
      stage.isLoop ? 1.04 : mix(1, 1.22, time),
      stage.isLoop ? 0 : mix(20, 0, time),
      mix(10, 30, stage.isLoop ? 0.5 : time),
    ) + edges(0.6)
  );
}

/**
 * Shared by brew and hearth as their unless. Besides people and animals it holds acts that need a
 * hand, such as pours and throws, which these still pictures have nobody to perform.
 */
const SOMEBODY =
  /\b(?:he|she|him|her|man|woman|girl|boy|couple|friends?|people|family|grandmother|grandfather|cat|dog|detective|waitress|i|we|dragon|witch|pours?|hands?|letter to|throws?|burns? (?:a|the|her|his))\b/;

/**
 * With satisfies, the compiler checks each entry against Tableau and still keeps the exact keys in
 * the type. The kettle has its own unless, which adds bursting and flying to the people.
 */
export const warmth = {
  kettle: {
    tells: [/\bkettle\b/],
    unless: /\b(?:he|she|him|her|man|woman|girl|boy|waitress|grandmother|cat|dog|explo\w*|flies|flying)\b/,
    shows:
      'kettle stove boil steam whistle sing lid tremble come go boat narrowboat barge canal river cabin kitchen window porthole bank tree hedge field pass outside inside light water cup fire galley tea early life nothing cover loop round little small green',
    draw: kettle,
  },
  brew: {
    tells: [
      /\b(?:cup|mug|glass|tea|coffee|chai|cocoa|chocolate)\b/,
      /\b(?:steam\w*|warm|hot|rising|rises|rain|morning|table|cosy|cozy)\b/,
    ],
    unless: SOMEBODY,
    shows:
      'cup mug glass tea coffee chai cocoa chocolate steam rise curl warm hot table bench wood wooden rain behind window candle morning cosy cozy book letter cafe café street station loop cover drink',
    draw: brew,
  },
  hearth: {
    tells: [/\b(?:fireplace|hearth|campfire|camp fire|bonfire|log fire|open fire)\b/],
    unless: SOMEBODY,
    shows:
      'fireplace hearth campfire camp bonfire fire log wood flame spark burn crackle flicker glow warm cosy cozy room living cabin cottage house winter christmas snow stocking rug armchair chair candle clock forest wood beach star dance cover loop life',
    draw: hearth,
  },
} satisfies Record<string, Tableau>;
