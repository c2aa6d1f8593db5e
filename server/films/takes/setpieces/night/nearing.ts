/*
 * Brings a figure down a corridor in four jumps, with a moment of darkness over each. The time of
 * the scene picks the stage, and the stage fixes size, foot height and pose, while now drives the
 * flicker and the small motions. The first one told of plays the part; with nobody there, the girl
 * drawn here does. Corridor, figure and a dark sheet are stacked in that order.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { composed, squareOf } from './square';

/** What comes nearer in the dark. */

/** "A ghost girl at the end of the corridor; the lights flicker, and suddenly she is closer." */
export function nearing(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now } = square;
  const { time } = scene;
  const one = scene.by[0];
  // It is dark for a moment, and each time the way is shorter.
  const steps = [0, 0.3, 0.5, 0.66, 0.78];
  // Counts the marks already passed: at time 0.52 there are three, so at is 2, since is 0.02 and
  // far is 0.62. The mark at 0 keeps the index from falling to -1, as long as time isn't negative.
  const at = steps.filter(step => time >= step).length - 1;
  const since = time - steps[at]!;
  // Darkness covers the first 0.03 after a jump and so hides the change of size; the opening stage
  // is exempt, as nothing has moved yet. In the 0.05 before the next mark the sine makes the light
  // flicker.
  const isOut =
    (at > 0 && since < 0.03) || steps.some(step => step > time && step - time < 0.05 && Math.sin(now * 70) > -0.2);
  const far = [0.2, 0.36, 0.62, 1.15, 3][at]!;
  const isLast = at === 4;
  const [vx, vy] = [0, -90];
  const wall = (side: number) =>
    fill(
      `M${side * 96} ${vy - 110}L${side * 1500} -1700V1500L${side * 96} ${vy + 100}Z`,
      beam(side < 0 ? ['#2E5A5E', '#5E8A86'] : ['#5E8A86', '#2E5A5E'], side < 0 ? -700 : 0, 0, side < 0 ? 0 : 700, 0),
    );
  const doors = [-1, 1]
    .flatMap(side =>
      times(4, i => {
        // Widths and gaps grow with i to give perspective: the first door covers 0.14 to 0.24 of
        // the way out from the back wall, the second 0.44 to 0.59.
        const [a, b] = [0.14 + i * 0.26 + i * i * 0.04, 0.24 + i * 0.3 + i * i * 0.05];
        const px = (part: number) => side * mix(96, 900, part);
        const top = (part: number) => mix(vy - 60, -620, part);
        const low = (part: number) => mix(vy + 100, 860, part);
        return fill(
          `M${px(a)} ${top(a)}L${px(b)} ${top(b)}V${low(b)}L${px(a)} ${low(a)}Z`,
          i % 2 ? '#7A4A3A' : '#3A4A6A',
        );
      }),
    )
    .join('');
  const corridor =
    rect(-1600, -1700, 3200, 3400, '#1E3238') +
    fill(`M-96 ${vy + 100}H96L1500 1500H-1500Z`, beam(['#6A7A7A', '#2E3A42'], 0, vy + 100, 0, 700)) +
    fill(`M-96 ${vy - 110}H96L1500 -1700H-1500Z`, '#2A3E42') +
    times(6, i =>
      fill(
        `M${-30 - i * i * 9} ${vy - 118 - i * i * 22}H${30 + i * i * 9}L${40 + i * i * 12} ${vy - 128 - i * i * 30}H${-40 - i * i * 12}Z`,
        isOut ? '#3A4A4E' : '#F4FFE8',
      ),
    ) +
    wall(-1) +
    wall(1) +
    doors +
    rect(-96, vy - 110, 192, 210, '#16262E') +
    rect(-44, vy - 60, 88, 160, '#22363E');
  const girl = place(
    // She hangs her head, and one doesn't see her face; in the end one does.
    fill('M-66 -20L-50 -250Q-46 -300 0 -304Q46 -300 50 -250L66 -20Q40 -4 20 -16T-20 -12T-66 -20Z', '#E4E8EC') +
      fill('M-66 -20L-50 -250L-20 -290L-30 -14Z', '#B4C0CA') +
      line('M-46 -262Q-70 -180 -62 -112M46 -262Q70 -180 62 -112', '#D4DCE2', 25) +
      disc(-61, -98, 13, '#C8D4D8', 18) +
      disc(61, -98, 13, '#C8D4D8', 18) +
      rect(-28, -22, 16, 24, '#C8D4D8', 6) +
      rect(12, -22, 16, 24, '#C8D4D8', 6) +
      disc(0, -352, 50, '#DCE6E8', 58) +
      (isLast
        ? disc(-19, -354, 13, '#0A0A10', 17) +
          disc(19, -354, 13, '#0A0A10', 17) +
          disc(-19, -352, 3.4, '#FFFFFF') +
          disc(19, -352, 3.4, '#FFFFFF') +
          disc(0, -312, 12, '#14080C', 22 + 3 * Math.sin(now * 30))
        : '') +
      fill(
        'M0 -418Q-66 -420 -64 -340Q-74 -250 -58 -212Q-40 -226 -36 -330Q-20 -372 0 -382Q20 -372 36 -330Q40 -226 58 -212Q74 -250 64 -340Q66 -420 0 -418Z',
        '#101018',
      ) +
      (isLast ? '' : fill('M-40 -392Q0 -410 40 -392Q46 -300 26 -252Q0 -240 -26 -252Q-46 -300 -40 -392Z', '#14141E')),
    { x: 0, y: 0, turn: isLast ? 5 * Math.sin(now * 1.2) : 0 },
  );
  // The feet sink as the figure grows: far 0.2 gives 16, just below the back wall's foot at 10,
  // and far 0.62 gives about 216. In the last stage 1090 pushes them far down, so that at scale 3
  // the girl's eyes, drawn at -354, land at 28.
  const foot = isLast ? 1090 : mix(vy + 106, 420, (far - 0.2) / 0.85);
  const figure = one
    ? one.draw({
        x: vx,
        y: foot,
        scale: far * 0.86,
        pose: { face: isLast ? 'wicked' : 'stern', gaze: 0, nod: isLast ? 0 : 14 },
      })
    : place(girl, { x: vx, y: foot, scale: far });
  // The jolt of the last jump has faded out once since passes 0.11.
  return composed(
    square,
    corridor + figure + (isOut ? rect(-1700, -1700, 3400, 3400, '#030608', 0, { opacity: 0.93 }) : ''),
    {
      push: 0.05,
      shake: isLast ? 7 * Math.max(0, 1 - since * 9) : 0,
      glow: isOut ? '' : shine(0, vy, 260, '#D8FFE8', 0.3),
    },
  );
}
