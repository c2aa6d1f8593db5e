/*
 * Draws five close views of things rather than people: a shelf of lost property, a burning sheet,
 * poison falling on food or drink, a row of lamps, and something found under a carpet or a
 * floorboard. Each drawer picks its variant by searching the told text, turns time into
 * overlapping or successive stretches with done, and joins SVG strings in painting order, so a
 * later string covers an earlier one. Three of them share pinch, whose fingertips meet at the
 * origin, so that a hand is placed by the point it holds. Nothing is stored between frames.
 */
import { group, place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import { umbrella, umbrellaTone } from './brolly';
import type { Stage, Tableau } from './kit';
import { dark, disc, done, edges, fill, line, many, mix, rect, seen, shine, sway, times, turned } from './kit';
import { TONES } from './pair';
import { cup, steam } from './things';

/** Things that were left, hidden, burnt or poisoned, from so near that a hand is enough. */

/** A hand that comes from the right; what it holds is between its fingers, on 0, 0. */
export function pinch(skin: string, sleeve: string, isGloved = false) {
  // The shade under the fingers is black for a glove and brown for bare skin. The same flag swaps
  // the pale cuff for one in the glove's colour, and the two fingernails for a light seam.
  const deep = isGloved ? '#000000' : '#8A4A3E';
  // A finger is two strokes on one path, the lower one 5 wider and faint. That leaves an edge of
  // 2.5 on both sides, without which fingers of one colour would melt into each other. The palm is
  // filled after the two rear fingers and before the front finger and the thumb, so the order of
  // the calls gives the hand its depth.
  const finger = (d: string, wide: number) => line(d, deep, wide + 5, { opacity: 0.3 }) + line(d, skin, wide);
  return (
    line('M1100 190L330 44', sleeve, 176) +
    line('M1100 240L340 96', '#000000', 50, { opacity: 0.16 }) +
    line('M338 -34L318 120', isGloved ? skin : '#EAE6E0', 40) +
    line('M320 40L210 16', skin, 104) +
    finger('M150 40Q84 64 52 44', 42) +
    finger('M150 10Q70 40 34 22', 44) +
    fill('M236 -42Q150 -92 92 -66Q64 -30 78 30Q110 84 230 70Z', skin) +
    finger('M128 -48Q46 -84 4 -12', 44) +
    line('M66 -64l10 -14M40 -48l-14 -10', deep, 5, { opacity: 0.35 }) +
    finger('M170 44Q80 74 6 14', 46) +
    (isGloved
      ? line('M230 -40Q190 10 226 66', '#FFFFFF', 6, { opacity: 0.25 })
      : disc(8, -6, 13, '#F4D4C4', 9) + disc(10, 14, 13, '#F4D4C4', 9))
  );
}

const SKINS = { hand: '#DCA888', glove: '#23202C' };

/**
 * The gloves and the other finds down to HAT do not depend on time, so they are joined once, when
 * the module loads. They are drawn upwards from about y 0, so that placing one at the height of a
 * board sets it on that board.
 */
const GLOVES = [0, 1]
  .map(i =>
    place(
      rect(-36, -70, 66, 70, '#7A4A8A', 16) +
        times(4, j => line(`M${-26 + j * 16} -66V${-104 - (j % 3) * 6}`, '#7A4A8A', 15)) +
        line('M26 -40Q52 -60 46 -84', '#7A4A8A', 15) +
        rect(-38, -16, 70, 17, '#E8D0F0', 5),
      { x: i * 74, turn: -8 + i * 14 },
    ),
  )
  .join('');
const BEAR =
  disc(0, -50, 50, '#C88A4E', 54) +
  disc(-34, -10, 22, '#C88A4E', 16) +
  disc(34, -10, 22, '#C88A4E', 16) +
  disc(-58, -62, 17, '#C88A4E', 32) +
  disc(58, -62, 17, '#C88A4E', 32) +
  disc(0, -46, 28, '#E8BC84', 32) +
  disc(-34, -158, 19, '#C88A4E') +
  disc(34, -158, 19, '#C88A4E') +
  disc(0, -128, 46, '#C88A4E', 42) +
  disc(0, -116, 20, '#F0D0A0', 15) +
  disc(-17, -136, 6, '#1E1420') +
  disc(17, -136, 6, '#1E1420') +
  disc(0, -122, 8, '#1E1420', 5) +
  line('M-8 -110Q0 -104 8 -110', '#5A342A', 4) +
  fill('M-6 -92L-34 -106V-74ZM6 -92L34 -106V-74Z', '#D8404A');
/**
 * Four envelopes lie 21 apart and are pushed by 4 to the left and right in turn, so that the pile
 * looks tied by hand; a sealed one leans at its side.
 */
const LETTERS =
  times(4, i =>
    place(rect(-70, -20, 140, 20, ['#F4E8CC', '#E8D8B4', '#FFF4DC', '#DCCCA8'][i]!, 2), {
      y: -i * 21,
      x: (i % 2) * 8 - 4,
    }),
  ) +
  line('M0 -84V0M-70 -42H74', '#C8404A', 7) +
  place(
    rect(-66, -88, 132, 88, '#F8ECD0', 3) + line('M-66 -88L0 -34L66 -88', '#C8B48A', 6) + disc(0, -42, 13, '#C8303A'),
    { x: 84, y: 0, turn: 9 },
  );
const HAT =
  fill('M-70 -18Q-78 -104 -30 -106Q0 -96 30 -106Q78 -104 70 -18Z', '#4A5A7A') +
  rect(-74, -40, 148, 22, '#23283E') +
  disc(0, -12, 116, '#4A5A7A', 14);
/**
 * The lid is drawn rightwards from its own origin, which is set at the box's upper left corner, so
 * a turn of -lid swings the right end up like a hinge. With lid at 0 it lies shut, and with light
 * at 0 or less no glow is drawn at all.
 */
const parcel = (lid: number, tone: string, light: number) =>
  (light > 0 ? shine(0, -150, 220, '#9AE8FF', light) : '') +
  rect(-84, -124, 168, 124, tone, 4) +
  rect(-84, -124, 168, 124, '#000000', 4, { opacity: 0.06 }) +
  rect(-14, -124, 28, 124, '#E8D8A8', 0, { opacity: 0.7 }) +
  place(rect(0, -30, 184, 32, tone, 4) + rect(0, -30, 184, 32, '#FFFFFF', 4, { opacity: 0.14 }), {
    x: -92,
    y: -118,
    turn: -lid,
  }) +
  rect(-60, -74, 46, 34, '#F4ECDC', 3);

/** All that was forgotten on trains; and one of it has other plans. */
function shelf(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Exactly one kind of action can win: an opening umbrella goes first, then a passing light, then
  // shaking. Opening needs both the verb and the umbrella in the text, so "an open box" does not
  // open one.
  const opens = /\bopen\w*|\bunfold\w*|\bspread\w*/.test(told) && /\bumbrellas?\b/.test(told);
  const isSlow = /\blight\b/.test(told);
  const moves = !opens && !isSlow && /\b(?:mov(?:es?|ing)|shak\w*|trembl\w*|rattl\w*|jump\w*|wobbl\w*)\b/.test(told);
  // At most one word may stand between the umbrella and its verb: "umbrella shakes" and "umbrella
  // starts shaking" make the umbrella tremble, otherwise the parcel does.
  const isBrolly = /\bumbrella (?:\w+ )?(?:mov|shak|trembl|rattl|jump|wobbl)/.test(told);
  const open = opens ? done(t, 0.2, 0.78) : 0;
  // Two bursts with a pause. Each product rises to 1 and falls back to 0, from 0.16 to 0.4 and
  // from 0.54 to 0.94, and as they never overlap, their sum stays within 1.
  const buzz = moves
    ? done(t, 0.16, 0.2) * (1 - done(t, 0.36, 0.4)) + done(t, 0.54, 0.58) * (1 - done(t, 0.88, 0.94))
    : 0;
  // 190 radians make about 30 shakes while time goes from 0 to 1. Multiplying by buzz lets the
  // shaking swell and die away instead of starting with a jolt.
  const shaking = buzz * Math.sin(time * 190);
  // For a passing light the lamp goes from left to right once, or swings to and fro in a loop.
  // Otherwise it hangs still at -120.
  const lamp = { x: isSlow ? (stage.isLoop ? 460 * sway(time, 1) : mix(-560, 520, time)) : -120, y: -330 };
  const board = (y: number) =>
    rect(-900, y, 1800, 34, '#8A5A3A') +
    rect(-900, y, 1800, 8, '#C08A5A') +
    rect(-900, y + 34, 1800, 22, '#000000', 0, { opacity: 0.25 });
  const tag = (x: number, y: number) =>
    line(`M${x} ${y}l8 34`, '#E8E0CC', 4) +
    place(rect(-17, 0, 34, 48, '#F4E8C8', 4) + line('M-9 16H9M-9 28H5', '#8A7A5A', 4), {
      x: x + 10,
      y: y + 34,
      turn: 7 * sway(time, 1, x / 700),
    });
  // Seven umbrellas, 200 apart from -600 to 600. The fourth would stand at x 0, where the thing
  // that moves or opens has its place, so index 3 is skipped below, and its colour is not used.
  const row = ['#2E4A7A', '#3E7A5E', '#8A3A5A', '#D8A03A', '#4A4A5E', '#7A5A9A', '#2E6A7A'];
  // Both boards are painted after the things that stand on them and hide their lower edges. The
  // middle place gets either the parcel or an umbrella: the parcel only when something shakes that
  // is not the umbrella. While buzz is above 0.1 it also gets four short strokes at its sides. The
  // dust sinks by exactly one height of 860 while time goes from 0 to 1, so its last position is
  // also its first.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#4A3830') +
    times(12, i => rect(-1290 + i * 220, -1300, 208, 2600, i % 2 ? '#54402F' : '#4E3B2E')) +
    shine(lamp.x, lamp.y + 260, 860, '#FFD08A', 0.62) +
    // Above: hats, letters and what was somebody's best friend.
    place(HAT, { x: -560, y: -110 }) +
    place(GLOVES, { x: -330, y: -110 }) +
    place(BEAR, { x: -20, y: -106, scale: 1.02, turn: 3 }) +
    place(LETTERS, { x: 230, y: -110 }) +
    place(
      rect(-64, -100, 128, 100, '#9A4A3A', 9) +
        line('M-26 -100v-24H26v24', '#5E2A24', 10) +
        rect(-40, -66, 12, 20, '#E8C060') +
        rect(28, -66, 12, 20, '#E8C060'),
      { x: 560, y: -110 },
    ) +
    board(-110) +
    // Below: the umbrellas, each with its label.
    row
      .map((tone, i) => {
        const x = -600 + i * 200;
        if (i === 3) return '';
        return place(umbrella(tone, 0), { x, y: 276, turn: [-4, 3, -2, 0, 5, -3, 4][i]! });
      })
      .join('') +
    row.map((_, i) => (i === 3 || i % 2 ? '' : tag(-600 + i * 200 + 24, 150))).join('') +
    (moves && !isBrolly
      ? (buzz > 0.1
          ? times(4, i =>
              line(`M${i < 2 ? -150 : 150} ${180 + (i % 2) * 60}l${i < 2 ? -34 : 34} -8`, '#FFE9B0', 8, {
                opacity: buzz,
              }),
            )
          : '') +
        place(parcel(9 * Math.abs(shaking) * buzz, '#B8844E', 0.7 * buzz), {
          x: 6 * shaking,
          y: 312 - 9 * Math.abs(shaking),
          turn: 3 * shaking,
          scale: 1.24,
        })
      : place(umbrella(umbrellaTone(told), open), {
          x: 0,
          y: 270,
          turn: opens ? 2.5 * sway(time, 3) * (open > 0 && open < 1 ? 1 : 0.2) : 15 * shaking,
          scale: mix(1, 1.12, open),
        })) +
    board(312) +
    many(36, 3, ({ between, next }, i) =>
      disc(
        between(-800, 800) + 20 * sway(time, 1, i / 7),
        -430 + 860 * ((next() + time) % 1),
        between(2, 5),
        '#FFF0C8',
        undefined,
        { opacity: 0.5 },
      ),
    ) +
    rect(-1300, 390, 2600, 900, '#2E2220');
  // The camera comes nearer only when there is something to watch; with a passing light, or with
  // nothing happening, near stays 0.
  const near = opens || moves ? done(time, 0.1, 0.8) : 0;
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.24, near), 0, mix(0, 70, near)) + edges(0.7);
}

/**
 * Flames stand on y 0 and grow into negative y, so a caller places them by their foot. Below a
 * height of 0.02 they are left out.
 */
const FLAMES = (time: number, high: number, seed = 0) =>
  high < 0.02
    ? ''
    : times(5, i => {
        // Each tongue flickers with its own phase and has its own share of the height, the middle
        // one the largest. At high 1 with sway at 0 the middle tongue has 0.7 × 1.1 = 0.77, so its
        // tip is about 162 up.
        const own = high * (0.7 + 0.3 * sway(time, 6, i / 5 + seed)) * [0.6, 0.9, 1.1, 0.85, 0.55][i]!;
        return fill(
          `M${-84 + i * 34} 0Q${-110 + i * 36} ${-90 * own} ${-66 + i * 34 + 12 * sway(time, 5, i / 3)} ${-210 * own}Q${-30 + i * 34} ${-90 * own} ${-50 + i * 34} 0Z`,
          i % 2 ? '#FF8A2A' : '#FFB43A',
        );
      }) +
      times(3, i =>
        fill(
          `M${-44 + i * 34} 0Q${-54 + i * 34} ${-50 * high} ${-28 + i * 34} ${-104 * high}Q${-10 + i * 34} ${-50 * high} ${-16 + i * 34} 0Z`,
          '#FFF0A8',
        ),
      );

/** A corner first, and in the end a face. */
function burns(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // A text that speaks of a photo or picture gets the photo even if a letter or an album page is
  // named too. The photo is also what burns when no word decides.
  const isLetter =
    /\b(?:letters?|note|envelope|paper|document|contract|will|diary|page)\b/.test(told) &&
    !/\bphoto|\bpicture/.test(told);
  const isMoney = /\b(?:money|cash|dollar\w*)\b/.test(told);
  // The beats lean on each other: the lighter arrives by 0.1, the sheet catches until 0.24, the
  // lighter leaves from 0.26, and the sheet goes down into the ashtray between 0.46 and 0.6 while
  // it still burns.
  const lit = done(t, 0.1, 0.24);
  const eaten = done(t, 0.2, 0.92);
  const down = done(t, 0.46, 0.6);
  const lighterAway = done(t, 0.26, 0.4);
  const sheet = isMoney
    ? rect(-130, -74, 260, 148, '#7AB88A', 4) +
      disc(0, 0, 44, '#CDE8C8', 52) +
      line('M-112 -58H112V58H-112Z', '#4A8A5E', 7)
    : isLetter
      ? rect(-110, -140, 220, 280, '#F4ECD4', 3) +
        times(8, i => line(`M-84 ${-104 + i * 28}H${[80, 64, 82, 50, 76, 70, 30, 10][i]}`, '#5A5A78', 7))
      : rect(-130, -104, 260, 208, '#F4EEE0', 4) +
        rect(-112, -88, 224, 156, '#A89A7E') +
        disc(46, -20, 32, '#D8A888', 37) +
        fill('M10 -30Q10 -66 46 -66Q84 -66 82 -10Q96 40 82 50Q74 0 66 -34Q36 -26 10 -30Z', '#6A3A2E') +
        fill('M-10 68Q-6 22 46 20Q98 22 102 68Z', '#C84A54') +
        disc(-48, -26, 32, '#C8947A', 37) +
        fill('M-82 -30Q-84 -68 -46 -68Q-12 -68 -14 -34Q-40 -50 -82 -30Z', '#2E2430') +
        fill('M-106 68Q-102 16 -48 14Q4 16 8 68Z', '#3A4A6E') +
        disc(36, -22, 4, '#221A28') +
        disc(56, -22, 4, '#221A28') +
        disc(-58, -28, 4, '#221A28') +
        disc(-38, -28, 4, '#221A28') +
        line('M38 -4Q46 2 54 -4M-56 -10Q-48 -4 -40 -10', '#8A3A40', 4);
  // What has burnt is black, then gone: the fire's edge goes up the sheet.
  const size = isMoney ? 74 : isLetter ? 140 : 104;
  // Size is half the sheet's height and side half its width. Edge, teeth, clip and hand are all
  // reckoned from these two, so they must follow the rectangles drawn above.
  const side = isLetter ? 110 : 130;
  // The fire's edge starts below the sheet and ends above it. For a letter it goes from 160 to
  // -170, while the paper reaches from 140 to -140. The lowest tooth hangs less than 19 under the
  // edge, so at the end it is still above -151 and nothing of the paper is left.
  const edge = mix(size + 20, -size - 30, eaten);
  // Eight points run from the right side to the left, by turns below and above the edge. The sine
  // only makes them uneven; as it depends on i and not on time, the torn line keeps its shape from
  // frame to frame. Clip and glow use the same string and therefore fit each other.
  const teeth = times(8, i => `L${side - (i * side * 2) / 7} ${(i % 2 ? -17 : 13) + 6 * Math.sin(i * 5)}`);
  // Its burning edge lies in the ashtray, and what is left stands above it.
  const at = { x: mix(-30, 0, down), y: mix(-70, 272 - edge * 0.9, down) };
  // What is left of it is what is above the edge.
  const left = place(
    group({ clip: `M${-side - 20} -400H${side + 20}V0${teeth}L${-side - 20} 0Z` }, place(sheet, { y: -edge })),
    {
      y: edge,
    },
  );
  const glow = place(line(`M${side} 0${teeth}`, '#1A0E0A', 34) + line(`M${side} 8${teeth}`, '#FF8A2A', 9), { y: edge });
  const isBurning = eaten > 0.02 && eaten < 0.98;
  // Until eaten passes 0.02 the whole sheet is drawn, because the teeth would already nibble at
  // its lower border. Glow and flames share the sheet's place, turn and scale, so they stick to it
  // on its way down.
  const held = place(
    (eaten > 0.02 ? left : sheet) + (isBurning ? glow + place(FLAMES(time, 0.5 + 0.5 * lit), { y: edge + 14 }) : ''),
    { ...at, turn: mix(-7, -24, down), scale: mix(1.15, 0.94, down) },
  );
  const isGone = eaten > 0.9;
  // The sheet is painted after the bowl of the ashtray and before its front wall, so it seems to
  // stand inside. While the sheet sinks, the hand is reckoned from at and stays on its corner.
  // Once down reaches 0.96 the hand gets fixed numbers instead, because at goes on following the
  // fire and would drag the fingers along. The lighter is carried by a mirrored pinch and left out
  // when it has gone.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#1E1622') +
    shine(-480, -330, 620, '#FFB45A', 0.35) +
    times(9, i => rect(-1300, -420 + i * 62, 2600, 5, '#000000', 0, { opacity: 0.2 })) +
    rect(-1300, 120, 2600, 1200, '#5A3424') +
    times(6, i => rect(-1300, 150 + i * 60, 2600, 5, '#3E2218', 0, { opacity: 0.6 })) +
    rect(-1300, 112, 2600, 13, '#8E5A3A') +
    place(
      disc(0, 0, 70, '#D8A04A', 14) +
        fill('M-58 -96H58L44 -4H-44Z', '#FFFFFF', { opacity: 0.2 }) +
        fill('M-52 -48H52L42 -8H-42Z', '#C8762A'),
      { x: -430, y: 236 },
    ) +
    shine(0, 40, 760, '#FF9A3A', 0.62 * lit * (1 - 0.7 * done(t, 0.88, 1)) * (0.92 + 0.08 * sway(time, 7))) +
    // An ashtray of glass, with two ends in it.
    disc(0, 330, 330, '#000000', 40, { opacity: 0.4 }) +
    disc(0, 290, 290, '#5A7A8A', 66) +
    disc(0, 280, 256, '#2E4450', 50) +
    disc(0, 286, 210, '#1A2830', 36) +
    place(rect(-60, -11, 120, 22, '#F4EEE4', 6) + rect(-60, -11, 34, 22, '#D8924A', 6), { x: 130, y: 276, turn: -14 }) +
    held +
    (isGone
      ? times(7, i =>
          place(fill('M-34 0Q-10 -24 30 -8L20 10Z', i % 2 ? '#2A2220' : '#443A38'), {
            x: -90 + i * 30,
            y: 284 + (i % 3) * 9,
            turn: i * 37,
          }),
        ) +
        disc(30, 286, 9, '#FF7A2A') +
        disc(-40, 290, 6, '#FF7A2A')
      : '') +
    fill('M-290 290Q-284 372 -190 384H190Q284 372 290 290Q220 356 0 356Q-220 356 -290 290Z', '#7AA0B0', {
      opacity: 0.75,
    }) +
    line('M-230 340Q-120 372 0 374', '#FFFFFF', 9, { opacity: 0.4 }) +
    (down < 0.96
      ? place(pinch(SKINS.hand, '#3A3A4E'), {
          x: at.x + side * 0.86 + 300 * done(t, 0.52, 0.72),
          y: at.y - size * 0.9 + 24 - 60 * done(t, 0.52, 0.72),
          turn: -9,
        })
      : place(pinch(SKINS.hand, '#3A3A4E'), {
          x: 112 + 300 * done(t, 0.52, 0.72) + 500 * done(t, 0.6, 0.8),
          y: 40 - 200 * done(t, 0.56, 0.8),
          turn: -9,
        })) +
    (lighterAway < 1
      ? place(
          place(pinch('#DCA888', '#3A3A4E'), { flip: true, x: -10, y: 40, turn: 0 }) +
            rect(-24, -10, 48, 100, '#C8CCD6', 8) +
            rect(-24, -30, 48, 22, '#8A90A0', 4) +
            place(FLAMES(time, 0.42), { y: -30, scale: 0.5 }) +
            shine(0, -70, 190, '#FFB04A', 0.9),
          {
            x: mix(-330, -110, done(t, 0, 0.1)) - 700 * lighterAway,
            y: mix(240, 128, done(t, 0, 0.1)) + 200 * lighterAway,
          },
        )
      : '') +
    times(7, i => {
      // Puffs start a seventh apart, rise 420, widen from 20 to 80 and fade to nothing, so the
      // return to the start is not seen. Before the sheet is lit, lit is 0 and hides them.
      const own = (time * 2 + i / 7) % 1;
      return disc(at.x - 30 + 50 * Math.sin(own * 6 + i), at.y - 130 - 420 * own, 20 + 60 * own, '#C8C4CC', undefined, {
        opacity: 0.22 * (1 - own) * lit,
      });
    }) +
    many(16, 6, ({ between, next }) => {
      // Sparks shrink to radius 0 at the top of their way, which hides their jump back in the same
      // manner.
      const own = (next() + time * 2) % 1;
      return disc(
        at.x + between(-120, 120) + 40 * Math.sin(own * 9),
        at.y + 60 - 420 * own,
        5 * (1 - own),
        '#FFB04A',
        undefined,
        { opacity: lit },
      );
    });
  return seen(scene, mix(1, 1.16, time), 0, mix(0, 50, time)) + edges(0.75);
}

/**
 * Despite its name it also serves the cake: true gives a slice of cherry pie, false a cake with
 * icing, both on the same plate.
 */
const CHERRY_PIE = (isPie: boolean) =>
  disc(0, 14, 330, '#000000', 40, { opacity: 0.35 }) +
  disc(0, 0, 310, '#E4ECF0', 54) +
  disc(0, -6, 250, '#FFFFFF', 38) +
  (isPie
    ? fill('M-170 0L190 -40L170 -150L-190 -96Z', '#B8242E') +
      times(9, i => disc(-146 + i * 38, -52 - i * 6 + (i % 2) * 17, 21, i % 2 ? '#D8303C' : '#8E1624')) +
      fill('M-176 8L194 -32L196 -10L-172 30Z', '#D89A4A') +
      fill('M-194 -92L174 -146Q210 -156 200 -120L-176 -66Q-206 -70 -194 -92Z', '#E8B05A') +
      times(6, i => line(`M${-150 + i * 56} ${-100 - i * 8}l30 24`, '#B87A30', 9)) +
      fill('M174 -146Q236 -150 226 -70L196 -12L186 -44Z', '#C88A3A')
    : fill('M-150 0V-150Q0 -190 150 -150V0Q0 40 -150 0Z', '#F4DCB0') +
      fill('M-150 -80Q0 -50 150 -80V-50Q0 -20 -150 -50Z', '#E0405A') +
      disc(0, -152, 150, '#FFF4F0', 34) +
      times(7, i => disc(-120 + i * 40, -136 + (i % 2) * 10, 22, '#FFF4F0', 30)) +
      disc(0, -186, 30, '#D8283C') +
      line('M0 -210Q10 -250 40 -256', '#3E7A3E', 6));

/** It looks like sugar. */
function poison(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // The three kinds of dish exclude each other. A named hot drink wins, so "a glass of tea"
  // becomes a cup; then come wine, water, milk and the like in a glass; without any of these it is
  // food.
  const drink = /\b(?:tea|coffee|cocoa)\b/.exec(told)?.[0];
  const isWine = /\b(?:wine|glass|drink|cocktail|whisk\w+|champagne|goblet|water|milk)\b/.test(told) && !drink;
  const isFood = !drink && !isWine;
  // The word "powder" wins over drops, vial and bottle, so a bottle of powder still pours grains.
  const isLiquid = /\b(?:drops?|liquid|vial|bottle)\b/.test(told) && !/\bpowder\b/.test(told);
  // The hand arrives by 0.22, pours from 0.24 until 0.74 at the latest, and only then leaves. If
  // away began earlier, the stream would wander off the dish with the hand.
  const come = done(t, 0.04, 0.22);
  const away = done(t, 0.74, 0.94);
  const falls = done(t, 0.24, 0.28) * (1 - done(t, 0.68, 0.74));
  const white = done(t, 0.34, 0.72);
  const tone = /\b(green|blue|purple|black|red) (?:powder|liquid|drops?|poison)/.exec(told)?.[1];
  // The pattern lets only five colour words through, and TONES has to know each of them, because
  // the exclamation mark silences the compiler and not a missing entry. With no colour named, a
  // liquid is green and a powder white.
  const powder = tone ? TONES[tone]! : isLiquid ? '#8AE05A' : '#FFFFFF';
  // Multiplied by falls, the tremble shows only while something is pouring; coming and going are
  // smooth.
  const hand = {
    x: mix(700, 40, come) + 700 * away,
    y: mix(-420, -210, come) - 160 * away + 8 * sway(time, 6) * falls,
  };
  // The height at which grains and drops end, measured in the scene and not in the dish's own
  // drawing. For a cup, the powder's ring lies at -248 and the cup at 370, which makes 122, and
  // the grains stop just above it at 116. Move or scale a dish and this number has to follow.
  const top = isFood ? 90 : drink ? 116 : 10;
  const dish = isWine
    ? disc(0, 4, 110, '#000000', 16, { opacity: 0.3 }) +
      disc(0, 0, 100, '#E8F0F4', 16, { opacity: 0.6 }) +
      rect(-9, -190, 18, 190, '#E8F0F4', 4, { opacity: 0.7 }) +
      fill('M-110 -420Q-124 -220 0 -190Q124 -220 110 -420Z', '#FFFFFF', { opacity: 0.25 }) +
      fill(
        'M-108 -340Q-104 -216 0 -198Q104 -216 108 -340Z',
        /\bmilk/.test(told) ? '#F8F4EC' : /\bwater/.test(told) ? '#A8D8F0' : '#8E1630',
      ) +
      disc(0, -340, 108, /\bmilk/.test(told) ? '#FFFFFF' : /\bwater/.test(told) ? '#C8ECFC' : '#B82A48', 17) +
      line('M-92 -400Q-100 -280 -56 -230', '#FFFFFF', 10, { opacity: 0.5 })
    : drink
      ? place(cup(drink as 'tea' | 'coffee' | 'cocoa'), { scale: 2.3 }) +
        place(steam(time, 0.7), { x: -60, y: -260, scale: 1.3 })
      : CHERRY_PIE(!/\b(?:cake|cupcake|dessert)\b/.test(told) || /\bpie\b/.test(told));
  // On food a grain appears when white passes its random number, so at 0.5 about 45 of the 90 lie
  // there. They drop by 26 in height for 180 in width, which is nearly the slope of the pie's
  // crust. In a drink, pale rings widen on the surface and fade between 0.8 and 1, as if
  // dissolved, while on food the powder stays.
  const layer = isFood
    ? many(90, 5, ({ between, next }) => {
        const along = between(-0.95, 0.95);
        return next() < white ? disc(along * 180, -112 - along * 26 + between(-14, 17), between(4, 10), powder, 4) : '';
      })
    : isWine
      ? times(5, i =>
          disc(sway(time, 1, i / 5) * 50, -340, 90 * white - i * 15, powder, 11, {
            opacity: 0.35 * (1 - done(t, 0.8, 1)),
          }),
        )
      : times(5, i => disc(-10, -248, 110 * white - i * 20, powder, 14, { opacity: 0.4 * (1 - done(t, 0.8, 1)) }));
  // The word "pie" alone is enough for the diner with its tiles, red stools and neon; everything
  // else happens in the dark room with a wooden table.
  const isDiner = /\bdiner|\bcounter|\bpie\b/.test(told);
  const scene =
    rect(-1300, -1300, 2600, 2600, isDiner ? '#2E4A54' : '#3A2430') +
    (isDiner
      ? times(26, i =>
          times(3, j =>
            (i + j) % 2 ? rect(-1300 + i * 100, -60 + j * 34, 100, 34, '#C8D8D8', 0, { opacity: 0.35 }) : '',
          ),
        ) +
        [-560, 430]
          .map(
            x =>
              rect(x - 70, -330, 140, 210, '#B8C4CC', 14) +
              rect(x - 52, -310, 104, 100, '#E8443E', 8) +
              rect(x - 84, -120, 168, 20, '#7A8A94'),
          )
          .join('') +
        line('M-300 -330Q0 -380 300 -330', '#FF6A9A', 13) +
        shine(0, -350, 460, '#FF6A9A', 0.4)
      : shine(-430, -330, 560, '#FFC070', 0.5)) +
    rect(-1300, 70, 2600, 1300, isDiner ? '#C8443E' : '#5E3626') +
    rect(-1300, 62, 2600, 22, isDiner ? '#E8ECF0' : '#8E5A3A') +
    rect(-1300, 84, 2600, 14, '#000000', 0, { opacity: 0.2 }) +
    shine(0, 130, 620, '#FFE8C0', 0.4) +
    place(dish + layer, { y: isFood ? 250 : 370, scale: isFood ? 1.12 : isWine ? 0.98 : 1 }) +
    (isFood
      ? place(
          line('M0 -120V60', '#D8E0E8', 13) +
            times(4, i => line(`M${-21 + i * 14} -190v60`, '#D8E0E8', 7)) +
            line('M-21 -130Q0 -110 21 -130', '#D8E0E8', 9),
          { x: -480, y: 280, turn: 8, scale: 1.1 },
        )
      : '') +
    many(70, 4, ({ between, next }) => {
      // Each grain repeats its fall five times from a random start. Squaring own makes it gather
      // speed: halfway through its time it has done only a quarter of the way.
      const own = (next() + time * 5) % 1;
      // The stream opens like a cone, from 14 to either side at the fingers to 124 at the dish.
      const at = between(-1, 1);
      // Grains and the three drops of a liquid exclude each other. The vial is turned by -150 to
      // pour, the paper tips further as the hand arrives. White gloves are tested before gloves of
      // any kind, since "white glove" fits both patterns.
      return isLiquid
        ? ''
        : disc(
            hand.x - 20 + at * (14 + 110 * own),
            mix(hand.y + 40, top, own * own),
            between(3, 7),
            powder,
            undefined,
            { opacity: falls * 0.95 },
          );
    }) +
    (isLiquid && falls > 0
      ? times(3, i =>
          disc(hand.x - 20, mix(hand.y + 60, top, ((time * 4 + i / 3) % 1) ** 2), 10, powder, 15, { opacity: falls }),
        )
      : '') +
    place(
      (isLiquid
        ? place(
            rect(-24, -60, 48, 100, '#CFE8DC', 10, { opacity: 0.85 }) +
              rect(-20, -20, 40, 56, powder, 8) +
              rect(-13, -84, 26, 28, '#CFE8DC'),
            { turn: -150, x: -10, y: 10 },
          )
        : place(
            fill('M-70 -34L40 -44L60 20L-56 30Z', '#F4EEDC') +
              fill('M-56 30L-70 -34L-50 -26L-40 24Z', '#D8CCB0') +
              disc(-40, 6, 26, powder, 13),
            { turn: -22 * come, x: -6, y: 6 },
          )) +
        pinch(
          /\bwhite glove/.test(told) ? '#F0F0F4' : /\bglove/.test(told) ? SKINS.glove : SKINS.hand,
          '#2A2432',
          /\bglove/.test(told),
        ),
      { ...hand, turn: -24 },
    );
  return seen(scene, mix(1, 1.2, done(time, 0.3, 1)), 0, mix(0, 60, done(time, 0.3, 1))) + edges(0.65);
}

/**
 * The same nine words stand in the pattern inside switchboard; a number has to be added in both,
 * or it falls back to nine lamps.
 */
const COUNTS = table<Readonly<Record<string, number>>>({
  three: 3,
  four: 4,
  five: 5,
  six: 6,
  seven: 7,
  eight: 8,
  nine: 9,
  ten: 10,
  twelve: 12,
});

/** Nobody should be calling from there. */
function switchboard(time: number, stage: Stage) {
  const { told } = stage;
  // Up to two words may stand between the number and the lamps, so "three small red lamps" gives
  // 3. With no number found there are 9.
  const count =
    COUNTS[
      /\b(three|four|five|six|seven|eight|nine|ten|twelve) (?:\w+ ){0,2}(?:lamps?|lights?|bulbs?|buttons?)/.exec(
        told,
      )?.[1] ?? ''
    ] ?? 9;
  // Indexes count from 0: with nine lamps the middle one is 4 and the last is 8. The last is also
  // taken when the text names no place.
  const which = /\bfirst\b|\bleft\b/.test(told) ? 0 : /\bmiddle\b/.test(told) ? Math.floor(count / 2) : count - 1;
  const from = 0.24;
  // Before 0.24 the board is dark, except in a loop. Then one blink takes a seventh of the time,
  // about 0.143: lit for the first 0.6 of it, and at 0.06 for the rest, so that a faint glow
  // remains.
  const on = time < from && !stage.isLoop ? 0 : ((time - from) * 7) % 1 < 0.6 ? 1 : 0.06;
  const tone = /\b(red|green|blue|white) (?:lamps?|lights?)/.exec(told)?.[1];
  const light = { red: '#FF4A3A', green: '#5AE87A', blue: '#5AB8FF', white: '#FFF4DC' }[tone ?? ''] ?? '#FFB03A';
  // The lamps share a width of 1180, each in the middle of its cell. Nine lamps are about 131
  // apart, from -524 to 524. Twelve are about 98 apart, and as a socket is 94 wide, that is close
  // to the most that fit without touching.
  const gap = 1180 / count;
  const at = (i: number) => -590 + gap * (i + 0.5);
  // Lamps, labels, sockets, cord and plugs all take their x from at, so they stay in line for
  // another count. The veil of darkness comes last and lies over everything; it lifts whenever the
  // lamp is lit, so the whole room blinks with it.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#1A1420') +
    rect(-740, -380, 1480, 1200, '#4A2A1E', 20) +
    rect(-716, -356, 1432, 1200, '#5E3626', 14) +
    // Brass, with a screw in each corner.
    rect(-650, -290, 1300, 500, '#B8863A', 12) +
    fill('M-650 -278Q-650 -290 -638 -290H-200L-420 210H-638Q-650 210 -650 198Z', '#E0B45E', { opacity: 0.5 }) +
    rect(-650, 190, 1300, 20, '#7A5420') +
    [-1, 1]
      .map(side =>
        [-258, 176]
          .map(y => disc(side * 618, y, 13, '#7A5420') + line(`M${side * 618 - 8} ${y - 5}l16 10`, '#3A2610', 4))
          .join(''),
      )
      .join('') +
    times(count, i => {
      // Every lamp but the chosen one gets 0, so no more than one can shine.
      const isOn = i === which ? on : 0;
      return (
        place(
          shine(0, 0, 330, light, 0.9 * isOn) +
            disc(0, 0, 47, '#6A4618') +
            disc(0, 0, 39, '#3A2610') +
            disc(0, 0, 33, isOn > 0.5 ? light : '#5A3E34') +
            disc(0, 0, 18, '#FFFFFF', undefined, { opacity: 0.85 * isOn }) +
            disc(-11, -12, 9, '#FFFFFF', 6, { opacity: 0.45 }),
          { x: at(i), y: -160 },
        ) +
        rect(at(i) - 40, -88, 80, 32, '#F0E4C4', 4) +
        line(`M${at(i) - 26} -72h${30 + ((i * 17) % 22)}`, '#5A4A3A', 6) +
        // Where the plugs go, and one cord that somebody has forgotten.
        times(2, row => disc(at(i), 4 + row * 96, 31, '#E8C070') + disc(at(i), 4 + row * 96, 18, '#1A1210'))
      );
    }) +
    line(`M${at(1)} 4Q${at(1) - 40} 330 ${at(2) + 30} 300Q${at(3)} 280 ${at(3)} 100`, '#7A2A34', 17) +
    disc(at(1), 4, 20, '#C8303A') +
    disc(at(3), 100, 20, '#C8303A') +
    rect(-1300, 300, 2600, 1000, '#3A2018') +
    rect(-1300, 292, 2600, 16, '#8A5A3A') +
    times(count, i =>
      place(
        disc(0, 0, 30, '#1A1210', 12) +
          rect(-9, -84, 18, 84, '#D8A850', 6) +
          rect(-14, -40, 28, 44, i % 2 ? '#3A4A6E' : '#7A2A34', 6),
        { x: at(i), y: 366 },
      ),
    ) +
    shine(at(which), -160, 620, light, 0.5 * on) +
    dark(0.34 * (1 - on), '#0A0814');
  // The end at 1.1 lies past the last frame, so the camera is still moving when the scene stops.
  // In a loop it stands still, because a journey would jump at the seam.
  const near = stage.isLoop ? 0 : done(time, 0, 1.1);
  // The view goes half of the way to the chosen lamp: for the last of nine, at 524, it ends near
  // 262, so its neighbours stay in the picture.
  return seen(scene, mix(0.98, 1.44, near), mix(0, at(which) * 0.5, near), mix(0, -80, near)) + edges(0.75);
}

const UNDER = /\b(?:under|beneath|below|behind|lifts?|lifting)\b/;

/** A corner is lifted, and there it lies. */
function hidden(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isBoard = /\b(?:floor ?boards?|boards?|plank)\b/.test(told);
  // The first match decides, so a text with a key and a letter shows the key. A letter is what
  // lies there when nothing else is named.
  const what = /\bkeys?\b/.test(told)
    ? 'key'
    : /\bphoto\w*|\bpicture/.test(told)
      ? 'photo'
      : /\bmoney|\bcash/.test(told)
        ? 'money'
        : 'letter';
  // Lifting ends at 0.36, taking runs from 0.44 to 0.66, and reading starts where taking ends.
  // Only a letter can be read; for the other things reads stays 0 and the sheet is never drawn.
  const lift = done(t, 0.08, 0.36);
  const take = done(t, 0.44, 0.66);
  const reads = /\bread\w*/.test(told) && what === 'letter' ? done(t, 0.66, 0.8) : 0;
  const sleeve = /\b(?:inspector|detective)\b/.test(told)
    ? '#7A6248'
    : /\b(?:woman|girl|she)\b/.test(told)
      ? '#7A3A5A'
      : '#3A4258';
  const thing =
    what === 'key'
      ? disc(-60, 0, 36, 'none', 36, { stroke: '#E0B04A', strokeWidth: 17 }) +
        line('M-24 0H90M60 0V36M86 0V40', '#E0B04A', 17)
      : what === 'money'
        ? times(4, i => rect(-130, -50 - i * 9, 260, 110, i % 2 ? '#6AA87A' : '#8AC89A', 4)) +
          rect(-20, -77, 40, 137, '#F0E4C4')
        : what === 'photo'
          ? rect(-120, -90, 240, 180, '#F4EEE0', 4) +
            rect(-104, -74, 208, 134, '#A89A7E') +
            disc(0, -20, 30, '#D8A888', 35) +
            fill('M-54 60Q-50 16 0 14Q50 16 54 60Z', '#3A4A6E') +
            fill('M-32 -24Q-34 -60 0 -60Q34 -60 32 -24Q10 -40 -32 -24Z', '#3A241E')
          : rect(-140, -92, 280, 184, '#F4E8CC', 4) +
            line('M-140 -92L0 20L140 -92', '#C8B48A', 8) +
            disc(0, 16, 24, '#B8283A') +
            disc(0, 16, 13, '#8E1A2A');
  // One path for the thing, from its place on the floor to the middle of the view. The second hand
  // travels by the same take, which keeps the fingers on it.
  const at = { x: mix(isBoard ? -60 : 330, 40, take), y: mix(isBoard ? 130 : 250, -60, take) };
  const sheet =
    rect(-230, -290, 460, 560, '#F8F0DC', 4) +
    times(12, i =>
      line(`M-180 ${-230 + i * 38}H${[170, 150, 176, 120, 168, 140, 176, 100, 160, 150, 90, 0][i]}`, '#4A4A6A', 9),
    ) +
    line('M40 214Q80 180 110 214T180 200', '#4A4A6A', 9) +
    line('M-230 -10H230', '#D8CCB0', 6);
  // The pattern lies flat and does not follow the fold, so it is drawn only during the first half
  // of the lifting.
  const pattern = times(9, i =>
    times(5, j =>
      place(fill('M0 -44L30 0L0 44L-30 0Z', '#D8A85A') + fill('M0 -22L15 0L0 22L-15 0Z', '#5A1E2E'), {
        x: -860 + i * 200 + (j % 2) * 100,
        y: -300 + j * 150,
      }),
    ),
  );
  // The carpet's cut corner runs between two moving points: flat they are (1300, 460) and (420,
  // 470), at half lift (1300, 80) and (-140, 470). The underside and the bright fold line use the
  // same points and must move with them. Once take is above 0 the thing disappears from the floor,
  // under the boards by being put at x 3000, and is drawn in the hand instead, so it is never seen
  // twice. The opened letter fades in over the closed one, which goes only when reads is 1. Then
  // the hands hold it at 224 and -224.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#6A4630') +
    times(
      12,
      i =>
        rect(-1300, -450 + i * 84, 2600, 78, i % 2 ? '#74503A' : '#6E4A34') +
        rect(-800 + ((i * 431) % 1500), -450 + i * 84, 6, 78, '#4A2E20'),
    ) +
    (isBoard
      ? rect(-560, 60, 1000, 160, '#1A100E') + place(thing, { ...(take > 0 ? { x: 3000 } : at), y: 140, scale: 0.84 })
      : // Where it lay the boards are darker, and nobody has swept.
        fill('M-1300 -1300H1300V300L300 460H-1300Z', '#5A3A28') +
        many(30, 3, ({ between }) => disc(between(-400, 330), between(0, 300), between(2, 7), '#A88A70')) +
        (take > 0 ? '' : place(thing, { ...at, turn: -9 }))) +
    (isBoard
      ? place(rect(-560, -82, 1000, 164, '#7E583E', 4) + line('M-500 -30Q0 -60 400 -20', '#5A3A28', 5), {
          x: -60 * lift,
          y: mix(140, -110, lift),
          turn: -9 * lift,
        })
      : // The carpet is folded back, and shows its underside.
        fill(
          `M-1300 -1300H1300V${mix(460, -300, lift)}L${mix(420, -700, lift)} ${mix(470, 470, lift)}H-1300Z`,
          '#7A2438',
        ) +
        (lift < 0.5 ? pattern : '') +
        fill(
          `M1300 ${mix(460, -300, lift)}L${mix(420, -700, lift)} 470L${mix(430, -420, lift)} ${mix(470, -160, lift)}Q${mix(700, 300, lift)} ${mix(470, -330, lift)} 1300 ${mix(470, -420, lift)}Z`,
          '#B89A72',
        ) +
        line(`M${mix(420, -700, lift)} 470L1300 ${mix(460, -300, lift)}`, '#E8C878', 10)) +
    shine(-300, -300, 820, '#FFD89A', 0.35) +
    (lift > 0 && take < 0.9
      ? place(pinch(SKINS.hand, sleeve), {
          x: isBoard ? 330 - 60 * lift : mix(420, -420, lift) + 500 * done(t, 0.4, 0.5),
          y: isBoard ? mix(80, -150, lift) : mix(440, -160, lift) - 300 * done(t, 0.4, 0.5),
          turn: -24,
        })
      : '') +
    (take > 0 && reads < 1 ? place(thing, { ...at, turn: mix(-9, 4, take), scale: mix(1, 1.5, take) }) : '') +
    (reads > 0
      ? `<g opacity="${reads.toFixed(2)}">${place(sheet, { x: 0, y: -10 + 4 * sway(time, 1), turn: -2 })}</g>`
      : '') +
    (t > 0.4
      ? place(pinch(SKINS.hand, sleeve), {
          x: mix(mix(700, 80, done(t, 0.4, 0.48)), mix(240, 224, reads), take),
          y: mix(mix(500, 130, done(t, 0.4, 0.48)), mix(-40, 150, reads), take),
          turn: mix(10, 16, take),
        })
      : '') +
    (reads > 0.3 ? place(pinch(SKINS.hand, sleeve), { x: -224, y: 150, flip: true, turn: -16 }) : '');
  return seen(scene, mix(1, 1.1, time), 0, 0) + edges(0.7);
}

const SEEN =
  'night dark old slow slowly camera close closeup close-up zoom push in light quiet feeling noir crime trailer cover loop white black creepy';
/**
 * Added to shows only by burns, poison and hidden, the three scenes with a hand in them; the shelf
 * and the switchboard are drawn without anybody.
 */
const PERSON =
  'man woman detective inspector girl boy she he her him hand glove gloved person somebody someone spy killer wife husband lady guy maid cook butler murderer grandmother old queen king';

/**
 * The satisfies clause checks every entry against Tableau but keeps the five keys as exact names
 * for whoever imports them. None of the entries has players, because the hands are drawn here by
 * pinch.
 */
export const lostfound = {
  lostshelf: {
    tells: [
      /\b(?:shelf|shelves|lost property|lost and found|lost-and-found)\b/,
      /\b(?:umbrellas?|gloves?|lost|forgotten)\b/,
    ],
    unless: /\b(?:man|woman|girl|boy|he|she|cat|dog|books?|library|supermarket|elf|ghost|falls?|shop)\b/,
    shows: `${SEEN} shelf shelve lose lost forget forgotten property found office many thing umbrella glove toy teddy bear letter hat suitcase box small one open unfold itself own by shake tremble rattle wobble alone move station train dust lamp label room rest everything red blue yellow`,
    draw: shelf,
  },
  burns: {
    tells: [
      /\b(?:burn\w*|sets? (?:fire to|\w+ (?:\w+ )?on fire)|on fire|lights? (?:a|the|his|her) (?:photo|letter|picture))\b/,
      /\b(?:photo\w*|letters?|picture|note|envelope|paper|document|contract|money|cash|dollars?|diary|page)\b/,
    ],
    unless:
      /\b(?:house|witch|book ?shop|library|forest|fireplace|two|dog|cat|candle|bridge|newspaper|car|cries|crying|villain|map|stage|people)\b/,
    shows: `${SEEN} ${PERSON} burn fire flame set photo photograph letter picture note envelope paper document contract money cash dollar diary page ash ashtray lighter match smoke table desk office hold corner turn curl last ex love drop old whiskey glass`,
    draw: burns,
  },
  poison: {
    tells: [
      /\b(?:poison\w*|powder|arsenic|cyanide|drops? (?:something|a pill|of)|sprinkl\w*|pill|vial)\b/,
      /\b(?:pie|cake|cupcake|dessert|tea|coffee|cocoa|wine|glass|drink|cup|cocktail|food|goblet|champagne|whisk\w+|milk|plate)\b/,
    ],
    unless:
      /\b(?:apple|snow white|snake|dog|cat|drinks? it|dies|dead|falls?|baker|bakes?|dough|explod\w*|witch|potion|two|dust off|kids?|child|soup)\b/,
    shows: `${SEEN} ${PERSON} poison powder arsenic cyanide drop sprinkle pour put add shake into onto over pill vial pie cherry cake cupcake dessert slice piece tea coffee cocoa wine glass drink cup cocktail food goblet champagne whisky whiskey milk plate counter diner table kitchen party butler mystery murder sugar green liquid bottle something`,
    draw: poison,
  },
  switchboard: {
    tells: [
      /\b(?:switchboard|control panel|panel|row of (?:\w+ )?(?:lamps|lights|bulbs))\b/,
      /\b(?:lamps?|lights?|bulbs?)\b/,
      /\b(?:blink\w*|flash\w*|lights? up|goes on|comes on|turns? on|flicker\w*|glow\w*|starts?)\b/,
    ],
    unless:
      /\b(?:man|woman|operator|girl|boy|he|she|spaceship|cockpit|robot|street|explo\w*|hand|christmas|corridor|tunnel)\b/,
    shows: `${SEEN} switchboard control panel row lamp bulb blink flash go come turn on off flicker glow start brass telephone phone hotel small nine all last right left first middle one red green blue three four five six seven eight ten twelve old-fashioned vintage plug cable`,
    draw: switchboard,
  },
  hidden: {
    tells: [
      UNDER,
      /\b(?:carpet|rug|floor ?boards?|floor)\b/,
      /\b(?:letter|note|key|photo\w*|picture|money|cash|envelope|paper)\b/,
    ],
    unless: /\b(?:dog|cat|monster|body|trap ?door|blood|flying|two|bed|burn\w*|mouse|sweeps?|child|aladdin|magic)\b/,
    shows: `${SEEN} ${PERSON} find discover lift pull take pick out under beneath below carpet rug floorboard floor board loose letter note key photo photograph picture money cash envelope paper read hide hidden secret room house wood wooden film look up`,
    draw: hidden,
  },
} satisfies Record<string, Tableau>;
