/*
 * Draws two outdoor scenes as strings of SVG: a swing that goes by itself in fog, and a scarecrow
 * who turns to look. Both functions take their clock and progress from squareOf, build their parts
 * as strings, and hand the joined layers to composed together with camera settings. The order of
 * joining is the order of depth, since what comes later covers what came before. Nothing is
 * remembered between calls, so a frame follows from the scene it is given.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, flock, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { mist } from './mist';
import { composed, squareOf } from './square';

/** What moves by itself, and what was only made of straw. */

/** "An empty swing moves in the fog, and then it stops." */
export function unswung(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  const { time } = scene;
  // Matches whole words, so "stops" or "halts" in the told text brings the halt, while "stopped"
  // does not. Without a match the swing goes on to the end.
  const stops = /\b(?:stops?|still|stands still|halts?)\b/i.test(square.told);
  // From one moment to the next, as if a hand had held it.
  const isStill = stops && time > 0.6;
  // Degrees. The width of the swing shrinks slightly with time, from 34 at the start to about 32
  // at 0.6, and then drops to 0 at once, with no easing out.
  const swing = isStill ? 0 : 34 * Math.sin(now * 2.9) * (1 - 0.1 * time);
  // A short shiver after the halt, fading to nothing by about 0.67. At 0.65 its width is 1.6 *
  // 0.3, or 0.48 degrees. The Math.max keeps it at zero afterwards; without it the shiver would
  // grow again with the sign reversed.
  const tremble = isStill ? 1.6 * Math.sin(now * 40) * Math.max(0, 1 - (time - 0.6) * 14) : 0;
  // The chains start at y 0 and the seat hangs at 512, so placing the origin on the beam at -330
  // makes the turn pivot there. Thirteen links, 40 apart, reach 500 and stay inside the 520 of
  // chain.
  const seat = place(
    line('M-62 0V520M62 0V520', '#C8CCD8', 7) +
      times(13, i => disc(-62, 20 + i * 40, 5, '#8A90A4', 9) + disc(62, 20 + i * 40, 5, '#8A90A4', 9)) +
      rect(-84, 512, 168, 24, '#B8443E', 8) +
      rect(-84, 512, 168, 9, '#E0685A', 4),
    { x: 0, y: -330, turn: swing + tremble },
  );
  // The second swing hardly stirs, at most 0.6 degrees, and does not listen to isStill.
  const other = place(line('M-50 0V520M50 0V520', '#9AA0B4', 6) + rect(-70, 512, 140, 20, '#6A5A6E', 8), {
    x: 290,
    y: -330,
    turn: 0.6 * Math.sin(now),
  });
  const frame =
    line('M-330 -330H470', '#4E5A78', 26) +
    line('M-320 -330L-420 320M-320 -330L-250 300M460 -330L400 300M460 -330L560 320', '#4E5A78', 20) +
    line('M-330 -336H470', '#7A88A8', 7);
  // Eleven trees, 220 apart, from -1100 to 1100. The shift of at most 50 either way is less than
  // half that gap, so neighbours never swap places. Strokes and branches scale with size, which
  // lets the same shape serve both the far and the near row.
  const trees = (y: number, tone: string, seed: number, size: number) =>
    many(11, seed, ({ between }, i) => {
      const x = -1100 + i * 220 + between(-50, 50);
      const up = between(420, 640) * size;
      return line(
        `M${x} ${y}V${y - up}M${x} ${y - up * 0.5}L${x - 90 * size} ${y - up * 0.9}M${x} ${y - up * 0.4}L${x + 100 * size} ${y - up * 0.84}M${x} ${y - up * 0.7}L${x + 56 * size} ${y - up * 1.04}`,
        tone,
        15 * size,
      );
    });
  // Far trees, mist, near trees and ground come first, then the swings, then thin mist over
  // everything. Nearer mist gets a larger multiple of now. The shadow under the seat needs the
  // minus sign because a positive turn carries a hanging seat to the left: at 30 degrees the seat
  // is at -260 and the shadow at -210.
  return composed(
    square,
    rect(-1400, -1400, 2800, 1800, beam(['#5E6E8E', '#9AA8BC', '#C8D0D8'], 0, -800, 0, 260)) +
      disc(-230, -290, 70, '#F0F2EC', undefined, { opacity: 0.6 }) +
      trees(200, '#8A98AE', 5, 0.8) +
      mist(now, 130, '#C8D0DA', 0.5) +
      trees(250, '#66748E', 8, 1) +
      mist(now * 1.3, 210, '#C8D0DA', 0.45, 9) +
      rect(-1400, 250, 2800, 1300, beam(['#7A8A8E', '#3E4E58'], 0, 250, 0, 700)) +
      disc(0, 330, 210, '#4A5A62', 26, { opacity: 0.7 }) +
      other +
      frame +
      seat +
      disc(Math.sin((swing * Math.PI) / 180) * -420, 330, 96, '#2E3A46', 12, { opacity: 0.5 }) +
      mist(now * 1.8, 350, '#D4DAE0', 0.3, 12) +
      mist(now * 2.2, -160, '#D4DAE0', 0.1, 14),
    { push: 0.05, near: 1 + 0.22 * from(0.6, 0.95), at: [0, 150], up: 20 },
  );
}

/** "A scarecrow slowly turns his head to look at us." */
export function strawman(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  // May be missing; then nobody is drawn in the field.
  const farmer = scene.to[0];
  // -1 is turned away and 0 is facing us. The features, and a tilt of up to 6 degrees, hang on
  // this one value.
  const turn = mix(-1, 0, from(0.26, 0.6));
  // Begins just after the range of the turn has ended. It lights the eyes, deepens the mouth, and
  // sends the bird off the arm.
  const wakes = from(0.62, 0.7);
  // Treats the head as a drum seen from the front: the sine gives the sideways place of a feature,
  // the cosine its visible width, cut to 0 at the back. With turn at -1 the eye at -0.42 sits at
  // -1.92, so its width is 0; with turn at 0 it is at x -24 with width 0.91.
  const round = (at: number) => {
    const a = at + turn * 1.5;
    return [58 * Math.sin(a), Math.max(0, Math.cos(a))] as const;
  };
  const [lx, lw] = round(-0.42);
  const [rx, rw] = round(0.42);
  const [mx, mw] = round(0);
  // Below a width of 0.1 an eye would be a mere sliver at the rim, so it is left out. The glowing
  // pupil shrinks with both the width and wakes.
  const eye = (x: number, w: number) =>
    w <= 0.1
      ? ''
      : fill(`M${x - 17 * w} -10L${x} -28L${x + 17 * w} -10L${x} 4Z`, '#1A1018') +
        disc(x, -11, 8 * w * wakes, '#FFB03A', 9 * wakes);
  const head = place(
    fill('M-64 0Q-72 -84 0 -88Q72 -84 64 0Q58 66 22 76H-22Q-58 66 -64 0Z', '#D8B078') +
      fill('M10 -88Q72 -84 64 0Q58 66 22 76H4Q40 20 10 -88Z', '#B08A54') +
      eye(lx, lw) +
      eye(rx, rw) +
      (mw > 0.1
        ? line(`M${mx - 36 * mw} 34Q${mx} ${42 + 12 * wakes} ${mx + 36 * mw} 34`, '#3A2418', 6) +
          times(5, i => line(`M${mx + (i - 2) * 15 * mw} 28v${18 + 4 * wakes}`, '#3A2418', 4))
        : '') +
      line('M-30 74H30', '#8A5A2E', 13) +
      times(7, i => line(`M${-24 + i * 8} 78l${(i - 3) * 5} 26`, '#F0C860', 6)) +
      fill('M-112 -50Q0 -92 112 -50Q60 -30 0 -36T-112 -50Z', '#4A3428') +
      fill('M-62 -62Q-56 -160 6 -172Q52 -150 62 -62Q0 -84 -62 -62Z', '#5E4232') +
      line('M-60 -70Q0 -92 60 -70', '#A8443E', 11),
    { x: 0, y: -196, turn: 6 * turn + 2 * Math.sin(now * 1.3), scale: 1.16 },
  );
  // The index shifts the phase, so straws and hem corners do not all move in step.
  const blow = (i: number) => 14 * Math.sin(now * 2 + i * 0.7);
  // Side is -1 or 1 and mirrors every x, so one outline serves both arms.
  const sleeve = (side: number) =>
    fill(`M${side * 60} -110L${side * 300} -96L${side * 296} -30L${side * 70} -20Z`, side < 0 ? '#3A5A7E' : '#2E4A6A') +
    times(7, i => line(`M${side * 296} ${-90 + i * 9}l${side * 44} ${(i - 3) * 9 + blow(i) * 0.3}`, '#F0C860', 7));
  // The darker panel shares the blow(0) corner with the shirt; with another value there, the
  // shading would come loose from the hem.
  const body =
    rect(-13, -120, 26, 620, '#5A3A26') +
    rect(-330, -78, 660, 20, '#5A3A26', 6) +
    sleeve(-1) +
    sleeve(1) +
    fill(`M-96 -116H96L${120 + blow(0)} 190L70 168L40 196L0 172L-40 198L-74 170L${-118 + blow(1)} 192Z`, '#44688E') +
    fill(`M20 -116H96L${120 + blow(0)} 190L70 168L44 194Z`, '#33547A') +
    rect(-44, -20, 54, 54, '#C8504A', 3) +
    line('M-96 92H104', '#C89A4A', 13);
  // The phase falls with x, so gusts run through the field from left to right. The lean goes from
  // -2 to 50 times size, which keeps the ears bent mostly one way.
  const wheat = (y: number, tone: string, ear: string, seed: number, size: number) =>
    many(64, seed, ({ between }, i) => {
      const x = -960 + i * 30 + between(-10, 10);
      const up = between(170, 240) * size;
      const lean = (24 + 26 * Math.sin(now * 2.2 - x * 0.006)) * size;
      return (
        line(`M${x} ${y + 200}Q${x} ${y - up * 0.5} ${x + lean} ${y - up}`, tone, 6 * size) +
        disc(x + lean, y - up - 12, 8 * size, ear, 26 * size)
      );
    });
  // One row of wheat stands behind the scarecrow and two in front of him and the farmer. The eye
  // glow lies outside the head's place call, so it must repeat that scale and height by hand: x *
  // 1.16, and -196 + 10 - 11 * 1.16, about -198. Whoever moves the head must move these too.
  return composed(
    square,
    rect(-1400, -1400, 2800, 1800, beam(['#1E1E4A', '#6A3A6E', '#E8744A', '#FFC870'], 0, -800, 0, 200)) +
      disc(230, 90, 92, '#FFE8A8') +
      many(6, 5, ({ between }) =>
        disc(between(-800, 800) + now * 14, between(-500, -160), between(160, 300), '#8A4A6E', between(14, 30), {
          opacity: 0.6,
        }),
      ) +
      fill('M-1400 170Q-600 90 0 150T1400 130V900H-1400Z', '#6E4A3E') +
      wheat(200, '#A8763A', '#C8964A', 3, 0.7) +
      place(body + head, { x: 0, y: 10 }) +
      flock(12, 7, from(0.6, 0.95), { x: 60, y: -150, size: 1.6, far: 800 }) +
      (wakes > 0
        ? ''
        : place(fill('M-34 0Q-20 -34 14 -34L34 -44L26 -24Q20 4 -10 6L-46 14Z', '#16121E'), {
            x: 250,
            y: -92 + 3 * Math.sin(now * 4),
          })) +
      (farmer
        ? farmer.draw({
            x: -320,
            y: 420,
            scale: 0.98,
            flip: true,
            pose: { gaze: 0.9, nod: 5 * Math.sin(now * 1.2), wind: 0.3, wave: now },
          })
        : '') +
      wheat(330, '#C8903E', '#F0C058', 6, 1) +
      wheat(470, '#8A5E2E', '#B8823E', 9, 1.3),
    {
      push: 0.04,
      near: 1 + 0.42 * from(0.56, 0.86),
      at: [0, -150],
      up: 30,
      glow:
        shine(230, 90, 460, '#FFC070', 0.4) +
        [lx, rx].map(x => shine(x * 1.16, -198, 70, '#FF9A2E', 0.8 * wakes)).join(''),
    },
  );
}
