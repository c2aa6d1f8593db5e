/*
 * Draws one bar scene as a string of SVG, in which a photograph is laid on the counter and the
 * barman answers. Ramps from squareOf set the order of events, while sines of `now` keep his head
 * and the smoke moving. One word in the text decides between yes and no, and that choice runs
 * through his flip, face, nod and gaze and the asker's face. The pieces are joined back to front
 * and handed to composed.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { extra } from '../kit';
import { composed, squareOf } from './square';

/** In a bar, with a photograph. */

/** "He puts a photograph on the counter, and the barman shakes his head." */
export function enquiring(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  const one = scene.by[0]!;
  const other = scene.to[0] ?? extra('a barman in a white shirt');
  const [puts, bows, shakes] = [from(0.18, 0.36), from(0.4, 0.5), from(0.54, 0.6)];
  // Only nod or nods as a whole word counts. Any other text gets the shake of the head.
  const nods = /\bnods?\b/i.test(told);
  const sway = shakes * Math.sin(now * 6.4);
  const shelves =
    rect(-1400, -1400, 2800, 1700, beam(['#3A2230', '#7A4438', '#4A2A30'], 0, -700, 0, 200)) +
    rect(-330, -390, 800, 440, '#2A1820', 10) +
    rect(-316, -376, 772, 412, beam(['#E89A4A', '#8A4A34'], 0, -376, 0, 40)) +
    times(
      3,
      row =>
        many(17, row + 5, ({ between }, i) => {
          // The colour index (i + row) % 5 moves on by one per shelf, so a bottle never has its
          // own colour directly above it: bottle 3 takes entry 4 on row 1 and entry 0 on row 2.
          const [h, w] = [between(64, 96), between(22, 32)];
          const x = -300 + i * 44;
          const y = -256 + row * 134;
          return (
            fill(
              `M${x} ${y}V${y - h * 0.6}Q${x} ${y - h * 0.72} ${x + w * 0.34} ${y - h * 0.76}V${y - h}H${x + w * 0.66}V${y - h * 0.76}Q${x + w} ${y - h * 0.72} ${x + w} ${y - h * 0.6}V${y}Z`,
              ['#2E6A4A', '#A8442E', '#D8A03E', '#4A5A8A', '#7A3A5A'][(i + row) % 5]!,
            ) + rect(x + 3, y - h * 0.46, w - 6, h * 0.22, '#F4E8C8')
          );
        }) + rect(-316, -256 + row * 134, 772, 12, '#5A3224'),
    );
  const counter =
    rect(-1400, 96, 2800, 44, beam(['#C8824A', '#8A5230'], 0, 96, 0, 140)) +
    rect(-1400, 138, 2800, 1300, beam(['#5E3428', '#2E1A1C'], 0, 138, 0, 600)) +
    times(12, i => rect(-1200 + i * 210, 176, 176, 300, '#6E4030', 8));
  // Drawn before the counter, which hides him from y = 96 down; his hands come to rest at 80 and
  // stay in sight. While he shakes his head the gaze follows the size of `sway`: 0.5 gives 0.4 +
  // 0.3 = 0.7.
  const barman = other.draw({
    x: 150,
    y: 380,
    scale: 1.26,
    isAloft: true,
    flip: shakes > 0 && !nods ? sway > 0.1 : true,
    hands: [
      [104, 80],
      [206, mix(30, 80, bows)],
    ],
    pose: {
      face: shakes > 0.2 ? (nods ? 'calm' : 'stern') : bows > 0.3 ? 'thinking' : 'calm',
      nod: nods ? 14 * shakes * Math.sin(now * 8) : mix(0, 16, bows) * (1 - shakes),
      gaze: shakes > 0 && !nods ? 0.4 + 0.6 * Math.abs(sway) : 0.8,
    },
  });
  const photo = (size: number) =>
    place(
      rect(-44, -58, 88, 116, '#FFFDF4', 4) +
        rect(-36, -50, 72, 82, '#9AB8C4') +
        fill('M-30 32Q-26 0 0 -2Q26 0 30 32Z', '#A83A4A') +
        fill('M-24 6Q-32 -40 0 -42Q32 -40 24 6Z', '#4A2A22') +
        disc(0, -16, 15, '#F0C8A0', 19) +
        disc(-6, -18, 2, '#2A1A18') +
        disc(6, -18, 2, '#2A1A18') +
        line('M-5 -7Q0 -3 5 -7', '#A83A3A', 2.4),
      { scale: size },
    );
  const x = -190;
  const [hx, hy] = [mix(x + 90, -20, puts), mix(10, 84, puts)];
  // Must start after `puts` ends at 0.36. The hand then draws back from -20 to -90 while the
  // photograph slides on from -20 to 10.
  const back = from(0.38, 0.46);
  const person = one.draw({
    x,
    y: 400,
    scale: one.isPerson ? 1.28 : Math.min(3, 440 / one.tall),
    isAloft: true,
    hands: one.isPerson ? [[mix(hx, x + 100, back), mix(hy, 90, back)], undefined] : undefined,
    pose: { face: shakes > 0.7 && !nods ? 'sorrow' : 'stern', gaze: 0.95, lean: 5 * puts, nod: shakes > 0.7 ? 9 : 0 },
  });
  // Adding i to the angle puts each band out of step with its neighbours, so the smoke rolls
  // instead of moving as one sheet.
  const smoke = times(7, i =>
    fill(
      `M-900 ${-300 + i * 90 + 20 * Math.sin(now * 0.8 + i)}Q-400 ${-380 + i * 96} 0 ${-300 + i * 84 + 26 * Math.sin(now * 0.7 + i * 2)}T900 ${-310 + i * 90}V${-250 + i * 90}Q400 ${-330 + i * 90} 0 ${-246 + i * 84}T-900 ${-260 + i * 90}Z`,
      '#F0D8C0',
      { opacity: 0.07 },
    ),
  );
  const glass = place(rect(-16, -44, 32, 44, '#F4E0B0', 5, { opacity: 0.6 }) + rect(-14, -22, 28, 20, '#C8702E', 4), {
    x: 296,
    y: 104,
  });
  // The photograph goes on last, over hand and smoke. It rides 10 above the hand until `puts`
  // reaches 1, then lies at 92, by the counter's edge at 96.
  return composed(
    square,
    shelves +
      barman +
      counter +
      glass +
      person +
      smoke +
      place(photo(mix(0.8, 1.15, puts)), { x: mix(hx, 10, back), y: puts < 1 ? hy - 10 : 92, turn: mix(-20, 7, puts) }),
    {
      push: 0.06,
      near: 1 + 0.2 * from(0.36, 0.6),
      at: [60, -40],
      up: 10,
      glow: shine(20, -420, 520, '#FFC070', 0.5) + shine(10, 60, 190, '#FFF0C8', 0.4 * puts),
    },
  );
}
