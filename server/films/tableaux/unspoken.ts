/*
 * Builds four scenes as strings of SVG, each worked out afresh from a time and a stage, so a frame
 * does not depend on the one before it. The words in stage.told pick details such as the number of
 * faces, the colours, the weather and the object on the seat, while time drives the movement.
 * Pieces are joined from back to front, so the order of the joins is also the depth. The exported
 * table ties each draw function to its word patterns, and for the last scene also to the figure
 * that its draw function asks for by name. The patterns are lower case and have no i flag, so
 * capitals in the text do not match.
 */
import { box } from '../../../assets/src/lib/path';
import { group, place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import { within } from '../grips';
import {
  dark,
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
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { facing, type One } from './pair';

/** Nobody speaks: what is under the ice, what is left on a seat, and whose face is crossed out. */

/** Down through a hole, and on, until something glows. */
function plunge(time: number, stage: Stage) {
  // The steps overlap on purpose: the approach to the hole runs to 0.36, the descent starts at
  // 0.22 while the ice is still in view, and the glow waits until 0.5. Moving one of these limits
  // can open a gap in which nothing moves.
  const t = turned(time, stage);
  const near = done(t, 0, 0.36);
  const below = within(t, 0.22, 1);
  const glow = done(t, 0.5, 1);
  // The outline is drawn three times below, twice with a wide stroke and once without, which
  // leaves a pale and a blue rim around the dark opening. Its centre lies near 0, 0, the point the
  // surface is scaled about.
  const hole = 'M-150 -30L-110 -120L-20 -150L80 -128L150 -56L142 50L70 130L-40 146L-126 90Z';
  const surface =
    rect(-1400, -1400, 2800, 2800, '#BFDDEA') +
    many(26, 3, ({ between }) =>
      disc(between(-900, 900), between(-900, 900), between(60, 200), '#FFFFFF', between(30, 90), { opacity: 0.35 }),
    ) +
    times(9, i => {
      // Cracks stand 40 degrees apart with an uneven extra of 0 to 19 degrees that depends on i
      // alone, so they stay put from frame to frame. For i = 2 this is 80 + 14 = 94.
      const turn = i * 40 + ((i * 17) % 20);
      return place(line('M150 0L230 14L320 -16L470 20M320 -16L380 -70', '#7FB2C8', 5), { turn });
    }) +
    fill(hole, '#EAF8FC', { stroke: '#EAF8FC', strokeWidth: 44 }) +
    fill(hole, '#5E9CB8', { stroke: '#5E9CB8', strokeWidth: 16 }) +
    fill(hole, '#04101E');
  // The cube keeps the approach slow at first and fast at the end: near 0.5 gives 1.1 + 13 * 0.125
  // = 2.725, near 1 gives 14.1. By then the hole, about 150 to each side, reaches past 2000 and
  // the ice has left the picture.
  const size = 1.1 + 13 * near ** 3;
  const water =
    rect(-1400, -1400, 2800, 2800, '#030B18') +
    shine(0, 0, 1000, '#0E3A5C', 0.9 - 0.5 * below) +
    // The walls of the deep go past, each ring larger than the one below.
    times(7, i => {
      // Seven rings share one cycle, each a seventh further on. The remainder sends a ring that
      // has grown to full size back to the middle, and the sine makes it invisible at both ends of
      // the cycle, so the jump does not show. Halfway, at 0.5, the radius is about 238 and the
      // opacity is at its peak of 0.13.
      const own = (below * 1.6 + i / 7) % 1;
      return disc(0, 0, 30 + 1100 * own ** 2.4, 'none', undefined, {
        stroke: '#3E8AB0',
        strokeWidth: 20 + 300 * own ** 2,
        opacity: 0.13 * Math.sin(own * Math.PI),
      });
    }) +
    many(80, 7, ({ between }) => {
      // The angle goes just past a full turn in radians, and ahead gives each speck its own start
      // in the cycle. Both must come out the same on each frame, or the specks would flicker
      // instead of travelling.
      const [angle, ahead] = [between(0, 6.3), between(0, 1)];
      const own = (below * 1.7 + ahead) % 1;
      // Squaring makes specks speed up as they come nearer: own 0.5 gives a distance of 290, own 1
      // gives 1040. They also grow on the way, from 1 to 9.
      const far = 40 + 1000 * own ** 2;
      return disc(far * Math.cos(angle), far * Math.sin(angle), 1 + 8 * own, '#BFE4F4', undefined, {
        opacity: 0.6 * Math.sin(own * Math.PI),
      });
    }) +
    (glow > 0
      ? shine(0, 0, 70 + 380 * glow, '#FFC86A', 0.75 * glow) +
        shine(0, 0, 40 + 110 * glow, '#FFF0C0', glow) +
        disc(0, 0, 3 + 12 * glow * (1 + 0.08 * sway(time, 6)), '#FFFFFF')
      : '');
  // The water fades in over the ice, from near 0.5 to 0.95, and only at near 1 is the ice dropped.
  // The water must be opaque before that point, or the background would flash through.
  return (
    (near < 1 ? place(surface, { scale: size }) : '') +
    (near > 0.5 ? `<g opacity="${within(near, 0.5, 0.95).toFixed(3)}">${place(water, { turn: 14 * below })}</g>` : '') +
    edges(0.6)
  );
}

/**
 * The keys repeat the number words of the pattern in crossedOut, so a new word has to go into
 * both. No value may exceed the seven rows of SITTERS, which are read by index without a check.
 */
const COUNTS = table<Record<string, number>>({ two: 2, couple: 2, three: 3, four: 4, five: 5, six: 6, seven: 7 });
/**
 * Men and women alternate, and a place in the photo always gets the same row. Hair length is not
 * listed but follows from the fourth value: whoever is not a man has long hair.
 */
const SITTERS: readonly One[] = [
  ['#D8A88A', '#3A2A2A', '#5A5048', true],
  ['#E4BC9C', '#6A4430', '#8A6A54', false],
  ['#C89878', '#2A2024', '#3E3C44', true],
  ['#E4BC9C', '#B88A54', '#6E5A6A', false],
  ['#A8745A', '#1E181C', '#6A6450', true],
  ['#D8A88A', '#4A3028', '#4A5A5E', false],
  ['#E4BC9C', '#8A8A8E', '#54483E', true],
].map(([skin, hair, coat, isMan]) => ({ skin, hair, coat, isMan, isLong: !isMan }) as One);

/** Nearer and nearer to the one who is crossed out. */
function crossedOut(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // Only the first number word in the text counts. Without one, a phrase such as "her photo" gives
  // a single sitter, and anything else gives four.
  const [, word = ''] = /\b(two|couple|three|four|five|six|seven)\b/.exec(told) ?? [];
  const count = COUNTS[word] ?? (/\b(?:her|his|one man|one woman) photo/.test(told) ? 1 : 4);
  // Picks a sitter at or just right of the middle: index 1 of two or three, 2 of four, 3 of seven.
  const lost = count === 1 ? 0 : Math.floor(count / 2);
  const isDrawn = /\b(?:crosses|crossing|draws|pen|marker|hand)\b/.test(told);
  // When the text tells of the drawing, the two strokes grow one after the other with a short
  // pause between 0.5 and 0.54. Otherwise, and in a loop, both are whole from the start, since a
  // loop would have to wipe them out again at its seam.
  const [one, two] = isDrawn && !isLoop ? [within(time, 0.4, 0.5), within(time, 0.54, 0.64)] : [1, 1];
  const wide = 170 * count + 60;
  // Spreads the sitters evenly around 0. With four of them, index 0 is at -252 and index 2 at 84,
  // on a print whose picture is 170 * 4 + 60 = 740 wide.
  const at = (i: number) => (i - (count - 1) / 2) * 168;
  const x = at(lost);
  // The clip cuts the busts off at the edges of the picture, which would otherwise spill over the
  // pale border. The brown sheet comes last so that it tints faces and background alike.
  const photo =
    rect(-wide / 2 - 30, -212, wide + 72, 470, '#000000', 4, { opacity: 0.3 }) +
    rect(-wide / 2 - 34, -226, wide + 68, 470, '#F2E8D2', 4) +
    rect(-wide / 2, -194, wide, 366, '#B8A888') +
    rect(-wide / 2, -194, wide, 190, '#D0C4A4') +
    group(
      { clip: box(-wide / 2, -194, wide, 366) },
      times(count, i => place(facing(SITTERS[i]!, { isGlad: true }), { x: at(i), y: -74 + (i % 2) * 16, scale: 0.66 })),
    ) +
    rect(-wide / 2, -194, wide, 366, '#8A5A2A', 0, { opacity: 0.2 });
  // Each stroke starts at an upper corner and its end point moves with its progress. At one = 0.5
  // the tip is at x + 1, -64, close to the middle of the face, and at 1 it reaches x + 76, 22. The
  // second stroke is left out until it has some length.
  const cross =
    line(`M${x - 74} -150L${x - 74 + 150 * one} ${-150 + 172 * one}`, '#C8202E', 17) +
    (two > 0 ? line(`M${x + 72} -154L${x + 72 - 148 * two} ${-154 + 178 * two}`, '#C8202E', 17) : '');
  const pin =
    disc(8, -196, 17, '#000000', 12, { opacity: 0.35 }) + disc(0, -208, 18, '#D83A3A') + disc(-5, -214, 6, '#FFB0A8');
  const wall =
    rect(-1400, -1400, 2800, 2800, '#5E5A50') +
    times(24, i => rect(-1380 + i * 120, -1400, 54, 2800, '#565248')) +
    many(20, 5, ({ between }) =>
      disc(between(-900, 900), between(-500, 500), between(30, 120), '#3E3A34', between(16, 70), { opacity: 0.25 }),
    ) +
    place(
      rect(-90, -120, 180, 230, '#D8D0BC', 3) +
        times(6, i => rect(-66, -84 + i * 30, 110 + (i % 3) * 14, 8, '#8A8474')),
      {
        x: -wide / 2 - 240,
        y: -140,
        turn: -7,
      },
    ) +
    place(rect(-110, -90, 220, 170, '#C8BC9C', 3) + line('M-80 50L-30 -20L20 20L84 -56', '#7A6A54', 8), {
      x: wide / 2 + 260,
      y: 130,
      turn: 6,
    });
  // The pool of light wanders from left of the middle to the crossed-out face and gets there at
  // 0.7, before the camera has finished closing in. A loop uses only the swaying light around the
  // face, because a one-way move would jump at the seam.
  const light = mix(-80, x, done(time, 0, 0.7)) + 14 * sway(time, 2);
  const lamp = isLoop ? x + 60 * sway(time) : light;
  // Zoom ends at 1.1, past the end of the scene at 1, so the picture is still creeping closer on
  // the last frame. The sideways and upward moves end at 1, with the face in the middle.
  return (
    seen(
      wall + place(photo + cross + pin, { turn: -2 + 0.5 * sway(time) }) + shine(lamp, -50, 620, '#FFDC9A', 0.34),
      isLoop ? 1.2 + 0.04 * sway(time) : mix(0.94, 1.9, done(time, 0, 1.1)),
      isLoop ? x * 0.4 : mix(0, x, done(time, 0, 1)),
      isLoop ? 0 : mix(0, -56, done(time, 0, 1)),
    ) + edges(0.85)
  );
}

/**
 * A window outline with its foot at y and its top at -380. iceHall lays it down twice, the second
 * time at 0.88 of the size, and what still shows of the first becomes the frame, a bit over 14
 * wide at the sides.
 */
const arch = (y: number) => `M-120 ${y}V-200Q-120 -330 0 -380Q120 -330 120 -200V${y}Z`;

/** A hall of ice in which it snows. */
function iceHall(time: number, stage: Stage) {
  const isDusk = /\b(?:sunset|dusk|golden|dawn|morning)\b/.test(stage.told);
  const [deep, pale] = isDusk ? ['#6A5A9A', '#FFD0B8'] : ['#24508C', '#BFE6FA'];
  // The shaft runs from -460 to 340 around x = 0. The scale therefore also moves head and foot, so
  // the outer columns at 1.25 stand lower on the floor than the inner ones at 0.9 and look nearer.
  const column = (x: number, size: number) =>
    place(
      rect(-46, -460, 92, 800, '#A8D8F2') +
        rect(-46, -460, 26, 800, '#E4F6FF') +
        rect(18, -460, 28, 800, '#6AA4D0') +
        times(3, i => line(`M${-14 + i * 14} -440V320`, '#7FB8DE', 4, { opacity: 0.6 })) +
        fill('M-76 340L-58 290H58L76 340Z', '#D4F0FE') +
        fill('M-84 -470L-56 -400H56L84 -470Z', '#D4F0FE'),
      { x, y: 0, scale: size },
    );
  // Three rings, the widest at the bottom, carry 9, 7 and 5 icicles. Only the bottom ring has
  // lights. The sway turns the whole piece about 0, 0.
  const chandelier = place(
    line('M0 -420V-190', '#DCF2FF', 7) +
      times(3, row =>
        place(
          disc(0, 0, 190 - row * 54, 'none', 30 - row * 6, { stroke: '#E8F8FF', strokeWidth: 9 }) +
            times(9 - row * 2, i => {
              // Spaces the icicles from one end of the ring to the other: in the bottom row i = 0,
              // 4 and 8 give -186, 0 and 186. That is 4 short of the ring's radius, which keeps
              // the root below from reaching zero at the ends.
              const x = (i / (8 - row * 2) - 0.5) * 2 * (186 - row * 54);
              // Hangs each icicle from the front curve of the ring, lowest in the middle. In the
              // bottom row x = 0 gives 30 and x = 186 about 6. The lower bound of 0 keeps a
              // rounding error from turning the root into NaN.
              const low = 30 * Math.sqrt(Math.max(0, 1 - (x / (190 - row * 54)) ** 2));
              return (
                fill(`M${x - 9} ${low}L${x} ${low + 62}L${x + 9} ${low}Z`, i % 2 ? '#FFFFFF' : '#9ED2F4') +
                (row ? '' : shine(x, low - 16, 50, '#FFF4D0', 0.75 + 0.2 * sway(time, 4, i / 5)))
              );
            }),
          { y: -180 - row * 54 },
        ),
      ) +
      shine(0, -150, 460, '#EAF8FF', 0.5),
    { turn: 1.6 * sway(time) },
  );
  const flakes = (count: number, seed: number, size: number, speed: number) =>
    many(count, seed, ({ between }, i) => {
      // Falls from -850 to 850 and starts again above. The speed must be a whole number: then time
      // 1 gives the same heights as time 0 and a loop has no jump. A start of 0.75 at time 0.5 and
      // speed 1 gives 1.25, so 0.25, so -425.
      const y = ((between(0, 1) + time * speed) % 1) * 1700 - 850;
      return disc(between(-900, 900) + 26 * sway(time, 1, i / 9), y, between(0.6, 1) * size, '#FFFFFF', undefined, {
        opacity: 0.9,
      });
    });
  // Snow lies in three depths: small flakes behind the columns, larger ones in front of them and
  // the drifts, and a few big ones that fall twice as fast. The floor lines sit at 214, 236, 302,
  // 412 and 566, and these growing gaps make the floor seem to come forward.
  const scene =
    sky([deep, '#5E9CCC', pale], -460, 300) +
    // Night and a moon behind tall windows.
    times(5, i =>
      place(
        fill(arch(200), '#E4F6FF') +
          place(fill(arch(200), isDusk ? '#F6A88A' : '#16306A'), { scale: 0.88, y: 8 }) +
          (i === 1 ? disc(30, -180, 42, '#FFF8E0') + shine(30, -180, 170, '#FFF8E0', 0.6) : '') +
          line('M0 -330V190M-104 -90H104M-104 60H104', '#CDEBFA', 9),
        { x: (i - 2) * 320, y: 10 },
      ),
    ) +
    fill('M-1300 200H1300V900H-1300Z', '#8AC0E4') +
    fill('M-300 200H300L900 900H-900Z', '#B8E0F4', { opacity: 0.7 }) +
    times(7, i => line(`M${-660 + i * 220} 200L${-2400 + i * 800} 900`, '#E4F6FF', 4, { opacity: 0.7 })) +
    times(5, i => line(`M-1300 ${214 + i * i * 22}H1300`, '#E4F6FF', 4, { opacity: 0.6 })) +
    shine(0, 330, 420, '#FFFFFF', 0.5) +
    flakes(130, 3, 5, 1) +
    [-1, 1].map(side => column(side * 420, 0.9) + column(side * 760, 1.25)).join('') +
    chandelier +
    many(16, 9, ({ between }) =>
      disc(between(-900, 900), between(350, 470), between(80, 200), '#FFFFFF', between(8, 22)),
    ) +
    flakes(150, 5, 9, 1) +
    flakes(30, 8, 16, 2);
  return seen(scene, stage.isLoop ? 1.06 + 0.02 * sway(time) : mix(1, 1.2, done(time, 0, 1.1)), 0, 10) + edges(0.4);
}

/**
 * Shared by left, which draws the thing, and by the tells of leftBehind. It has no g flag, so exec
 * keeps no position between calls. The word boundaries stop "that" from counting as a hat. A word
 * added here is drawn as a suitcase unless left gets a branch for it.
 */
const BAG = /\b(suitcase|briefcase|backpack|rucksack|umbrella|hat|teddy\w*|bag|bouquet|flowers)\b/;
/**
 * Draws the forgotten thing around x = 0, resting at about y = 0, so that leftBehind can set any
 * of them on the seat with the same placement. The first match in the text decides, and a text
 * that names none gets the suitcase.
 */
const left = (told: string) => {
  const [, what = 'suitcase'] = BAG.exec(told) ?? [];
  const tone = { red: '#C83A3A', blue: '#3A6AA8', green: '#3E7A54', black: '#2A2A34', white: '#E8E4DC' };
  // One word may stand between colour and bag, as in "red leather suitcase". The colour only
  // reaches the suitcase shape at the end, and with no match it is brown.
  const [, colour = ''] =
    /\b(red|blue|green|black|white) (?:\w+ )?(?:suitcase|briefcase|backpack|rucksack|bag)\b/.exec(told) ?? [];
  const main = tone[colour as keyof typeof tone] ?? '#8E5230';
  if (what === 'umbrella')
    return line('M-120 -20L90 -60', '#2A3A6A', 30) + line('M90 -60L130 -68Q156 -76 150 -100', '#8E5230', 11);
  if (what === 'hat')
    return (
      disc(0, -14, 120, '#3A2E34', 22) +
      fill('M-70 -20Q-70 -110 0 -96Q70 -110 70 -20Z', '#4A3C44') +
      rect(-70, -44, 140, 20, '#A8443E')
    );
  if (/^teddy/.test(what))
    return (
      disc(-44, -160, 22, '#A8703E') +
      disc(44, -160, 22, '#A8703E') +
      disc(0, -56, 66, '#B87E48', 60) +
      disc(-52, -14, 28, '#A8703E') +
      disc(52, -14, 28, '#A8703E') +
      disc(0, -134, 56, '#C08A52') +
      disc(0, -118, 22, '#E4BC8A', 17) +
      disc(-20, -146, 6, '#1E1418') +
      disc(20, -146, 6, '#1E1418') +
      disc(0, -124, 8, '#1E1418', 6)
    );
  // Seven blooms fill rows of three from the left, so the last one, i = 6, sits alone in the third
  // row. The same remainder picks the column and the colour, which gives each column one colour.
  if (/bouquet|flowers/.test(what))
    return (
      fill('M-130 -10L60 -80L80 -10Z', '#F4E8D0') +
      times(7, i =>
        disc(50 + (i % 3) * 34, -84 + Math.floor(i / 3) * 34, 26, ['#E84A6A', '#FF9AB0', '#FFD05A'][i % 3]!),
      )
    );
  return (
    line('M-34 -170V-200H34V-170', '#3A2420', 13) +
    rect(-130, -172, 260, 170, main, 18) +
    rect(-130, -60, 260, 58, '#000000', 18, { opacity: 0.16 }) +
    rect(-92, -172, 20, 170, '#E0B878') +
    rect(72, -172, 20, 170, '#E0B878') +
    rect(-94, -110, 24, 22, '#F4DC9A', 3) +
    rect(70, -110, 24, 22, '#F4DC9A', 3) +
    rect(-30, -96, 60, 40, '#F8F0DC', 4)
  );
};

/** She is outside, it is inside, and they part. */
function leftBehind(time: number, stage: Stage) {
  const { told, player } = stage;
  const isNight = /\b(?:night|evening|dark|midnight)\b/.test(told);
  const rains = /\brain/.test(told);
  // How far the departure has got: 0 until 0.58, then slow and ever faster up to 1. At 0.79 it is
  // 0.5 ** 1.7, about 0.31, which shifts the street by about 1050. The lower bound is needed
  // because a negative number to a broken power is NaN.
  const goes = Math.max(0, (time - 0.58) / 0.42) ** 1.7;
  const shift = 3400 * goes;
  // She walks out of the carriage until 0.38 and is on the street from 0.34 to 0.56. Both end
  // before the carriage moves at 0.58, so she is already standing there when it leaves.
  const walksOut = within(time, 0.08, 0.38);
  const outside = within(time, 0.34, 0.56);
  // The street moves and the carriage stays, so she is given the same shift as the houses and
  // slides away with them. She is joined after the night tint, which therefore darkens the houses
  // but not her.
  const street =
    sky(isNight ? ['#141A3A', '#34386A', '#7A5A7A'] : ['#8EB4CC', '#CFE0E0', '#F4E4CC'], -450, 200) +
    times(30, i => {
      // Thirty houses, 250 apart, are enough for the whole ride: at the full shift of 3400 the
      // last one is at 2850, still beyond the right edge. Houses outside -1100 to 1100 are skipped
      // to keep the string short.
      const x = -1000 + i * 250 - shift;
      return x < -1100 || x > 1100
        ? ''
        : rect(x, -330 + ((i * 67) % 130), 230, 900, ['#B88A74', '#8E9AA4', '#C8A884', '#7E7484'][i % 4]!) +
            times(9, j =>
              rect(
                x + 26 + (j % 3) * 66,
                -260 + ((i * 67) % 130) + Math.floor(j / 3) * 120,
                38,
                70,
                isNight && (i + j) % 3 ? '#FFD890' : '#4A5468',
              ),
            );
    }) +
    (isNight ? dark(0.3, '#10143A') : '') +
    rect(-1300, 190, 2600, 300, isNight ? '#3A3A50' : '#A8A4A0') +
    (outside > 0
      ? player('leaver', {
          x: mix(560, 190, outside) - shift,
          y: 270,
          high: 430,
          look: outside < 1 ? 'walks' : 'turns',
          step: time * 9,
          flip: true,
        })
      : '');
  const shake = goes > 0 ? 3 * Math.sin(time * 90) : 0;
  // Two windows with a wall around them, the seat below, and its bag.
  const hole = (x: number) => `M${x} -300H${x + 640}V150H${x}Z`;
  // Wall and windows are one path, and the even-odd rule is what turns the two inner outlines into
  // openings. Without it the wall would cover the street. The hand straps swing harder once the
  // carriage moves, each half a radian behind its neighbour.
  const wall =
    fill(`M-1400 -1400H1400V1400H-1400Z${hole(-700)}${hole(20)}`, '#E4D4AC', { fillRule: 'evenodd' }) +
    [-700, 20]
      .map(
        x =>
          line(hole(x), '#8A5A36', 20) +
          fill(`M${x + 80} 140L${x + 260} -290H${x + 330}L${x + 150} 140Z`, '#FFFFFF', { opacity: 0.13 }),
      )
      .join('') +
    rect(-1400, -400, 2800, 18, '#8A5A36') +
    times(9, i =>
      place(line('M0 0V56', '#5A3A2A', 8) + line('M-26 96L0 54L26 96Z', '#F4ECD8', 10), {
        x: -800 + i * 200,
        y: -392,
        turn: goes > 0 ? 9 * Math.sin(time * 26 + i * 0.5) * (1 - goes * 0.4) : 2 * sway(time),
      }),
    );
  const seat =
    rect(-560, 40, 760, 250, '#2E6A5A', 34) +
    rect(-560, 40, 760, 60, '#3E7E6C', 30) +
    line('M-190 60V280', '#1E4E42', 8) +
    rect(-590, 262, 820, 100, '#3E8A74', 30) +
    rect(-590, 330, 820, 34, '#1E4E42', 16) +
    rect(-540, 360, 26, 300, '#4A3A34') +
    rect(160, 360, 26, 300, '#4A3A34');
  // Street and rain come before the wall so that they show only through the windows. Inside she
  // comes last, in front of seat and pole. The bag's rocking dies away as goes nears 1, and the
  // rain slants more the faster the carriage is.
  const inside =
    place(street, { y: 0 }) +
    (rains
      ? many(60, 4, ({ between }) =>
          line(
            `M${between(-800, 800)} ${-330 + ((between(0, 1) + time * 6) % 1) * 500}l${-10 - 40 * goes} 50`,
            '#E4F0FF',
            4,
            { opacity: 0.5 },
          ),
        )
      : '') +
    wall +
    seat +
    place(left(told), { x: -190, y: 286, scale: 1.2, turn: goes > 0 ? 2.4 * Math.sin(time * 40) * (1 - goes) : 0 }) +
    rect(330, -1400, 24, 2800, '#E0B040') +
    (walksOut < 1
      ? player('leaver', {
          x: mix(130, 1150, walksOut),
          y: 470,
          high: 720,
          look: time < 0.08 ? 'stands' : 'walks',
          step: time * 9,
        })
      : '');
  // Closes in on the bag, starting just before the departure. The target of -170, 110 lies close
  // to the bag's place at -190, 286 but higher, which keeps the window in view.
  const near = done(time, 0.55, 1);
  return (
    seen(place(inside, { y: shake }), mix(1, 1.42, near), mix(0, -170, near), mix(20, 110, near)) +
    (isNight ? shine(0, -450, 700, '#FFDC9A', 0.25) : '') +
    edges(0.5)
  );
}

/**
 * The first row that matches wins, so the rows for old people must stay above those for plain
 * "man" and "woman". The row with "she" and "her" comes before the one with "he" and "his", so a
 * text with both gives a woman.
 */
const LEAVERS: readonly (readonly [RegExp, string])[] = [
  [/\b(?:girl|daughter)\b/, 'a young woman with a ponytail'],
  [/\b(?:old (?:man|gentleman)|grandpa|grandfather)\b/, 'an old man with a white beard'],
  [/\b(?:old (?:woman|lady)|grandma|grandmother|granny)\b/, 'an old woman with white hair'],
  [/\b(?:woman|lady|she|her|widow|mother)\b/, 'a woman with long brown hair'],
  [/\b(?:man|guy|he|his|boy|spy|stranger|somebody|someone|passenger)\b/, 'a man with brown hair'],
];

/**
 * Checking with satisfies instead of a type annotation keeps the exact names of the four entries
 * for whoever imports the table, while each entry is still held to the Tableau shape.
 */
export const unspoken = {
  plunge: {
    tells: [
      /\b(?:ice|frozen (?:lake|sea|river|pond))\b/,
      /\b(?:hole|crack|under|below|beneath)\b/,
      /\b(?:water|depths?|deep|dark\w*|bottom|black|lake|sinks?|down)\b/,
      /\b(?:lights?|glow\w*|lantern|shin\w+)\b/,
    ],
    unless:
      /\b(?:man|woman|girl|boy|diver|fish\w*|whales?|seals?|bears?|monster|hand|face|skat\w*|house|city|someone|somebody|falls|creature|eyes?|submarine)\b/,
    shows:
      'ice hole crack lake sea river pond water camera go sink dive descend move travel drop fall down through into under below beneath depth deep dark darkness bottom light visible glow lantern shine appear people black small single faint far surface nobody plunge abyss cold frozen',
    draw: plunge,
  },
  crossedOut: {
    tells: [
      /\b(?:photo|photograph|picture|polaroid|portrait)s?\b/,
      /\b(?:cross(?:ed|es|ing)?|scratch\w*|x'?d|red x|marked|struck) ?(?:out|off|through|over)?\b/,
      /\b(?:faces?|people|man|woman|friends|person|one|family)\b/,
    ],
    unless: /\b(?:detective|board|string|burn\w*|street|road|river|bridge|tears?|cries|crying|she|he|dog|cat)\b/,
    shows:
      'photo photograph picture polaroid portrait pin tape hang nail wall people face man woman friend person family group cross scratch mark strike red x pen marker line draw slow move zoom push pan old group class team torch flashlight lamp room',
    draw: crossedOut,
  },
  iceHall: {
    tells: [
      /\b(?:ice|ice-?blue|icy|frozen|frosty|crystal)\b/,
      /\b(?:ballroom|ball room|palace|castle|throne room|great hall|dance hall|hall)\b/,
      /\b(?:snow\w*|empty|chandelier\w*|glitter\w*|sparkl\w*|made of|inside|silent|quiet|abandoned)\b/,
    ],
    unless:
      /\b(?:danc(?:e|es|ing|ers)|king|queen|prince\w*|man|woman|girl|boy|couple|people|thief|melt\w*|fire|dragon|wolf|fight\w*|she|he|they|throne|collaps\w*|crack\w*|shatter\w*|outside|mountain)\b/,
    shows:
      'snow iceblue snowflake flake fall drift inside ballroom ball room palace castle hall ice crystal frost winter chandelier window column pillar floor glitter sparkle moon moonlight shimmer make build dance empty nobody abandoned gentle',
    draw: iceHall,
  },
  leftBehind: {
    tells: [
      /\b(?:tram|train|bus|carriage|metro|subway|underground|streetcar)\b/,
      /\b(?:leaves?|leaving|left|forgets?|forgot\w*|forgetting|abandon\w*|alone|still on)\b/,
      BAG,
    ],
    unless:
      /\b(?:robot|explod\w*|bomb|explosion|driver|dog|opens|kiss\w*|runs after|chas\w*|steal\w*|thief|snatch\w*|conductor|platform|roof|children|child)\b/,
    shows:
      'tram train bus carriage metro subway underground streetcar leave forget abandon suitcase briefcase backpack rucksack umbrella hat teddy bear bag bouquet flower get out off step exit drive depart go away pull seat stay remain sit lie coat jacket dress woman man lady girl boy guy passenger spy stranger somebody someone old night rain evening city stop door window alone behind without walk hair',
    // Describes the figure that leftBehind draws. The key leaver and the three looks are the very
    // strings that leftBehind passes to player, so a rename has to be made in both places.
    players: (told): Readonly<Record<string, Player>> => {
      const [, who] = LEAVERS.find(([word]) => word.test(told)) ?? [0, 'a woman with long brown hair'];
      // One word may stand between colour and garment: "red wool coat" gives red. Whatever the
      // garment was, the description says coat, and without a colour it is a blue one.
      const [, colour = 'blue'] =
        /\b(red|blue|green|yellow|white|black|grey|gray|pink|purple|brown|orange) (?:\w+ )?(?:coat|jacket|raincoat|dress|suit)\b/.exec(
          told,
        ) ?? [];
      return {
        leaver: {
          told: `${who} in a ${colour} coat`,
          looks: {
            stands: { pose: 'stand', feel: 'calm' },
            walks: { pose: 'walk', feel: 'calm', turn: 'side', count: 8 },
            turns: { pose: 'stand', feel: 'sorrow', turn: 'side' },
          },
        },
      };
    },
    draw: leftBehind,
  },
} satisfies Record<string, Tableau>;
