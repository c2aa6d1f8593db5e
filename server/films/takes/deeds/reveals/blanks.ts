/*
 * Draws two disappointments: a sheet that is turned over and is empty on its back too, and a
 * mirror that shows a window of the room but not the person before it. Each works out its drawing
 * from the progress of the scene alone and keeps nothing between calls.
 */
import { shade } from '../../../../../art/lib/colour';
import { framed } from '../../camera';
import { handWith } from '../../hands';
import { handOf, insert } from '../../insert';
import { fill, line, mix, place, rect, shine } from '../../kit';
import type { Scene, Shown } from '../../stage';

/** Where one looks for something to see or to read, and there is nothing. */

/** Both sides of a sheet. */
export function blank(scene: Scene): Shown {
  const { by, from, time } = scene;
  const hand = handOf(by[0] ?? scene.players.find(one => one.isPerson) ?? {});
  // The cosine goes from 1 through 0 to -1, and below 0 the back's colour is used. A quarter of
  // the way through the turn it is 0.71, so the sheet looks 396 wide instead of 560 and the hand
  // moves in to x 174, keeping to its edge.
  const turn = Math.cos(Math.PI * from(0.35, 0.7));
  const [wide, high] = [560, 640];
  const sheet =
    rect(-wide / 2, -high / 2, wide, high, turn < 0 ? '#F2E8D0' : '#FBF3DE', 5) +
    line(`M${-wide / 2} 0H${wide / 2}`, '#DCCFB0', 4) +
    fill(`M${wide / 2} ${high / 2}h-70l70 -64Z`, '#D8C8A4');
  return insert(
    scene,
    `<g transform="scale(${(Math.sign(turn) * Math.max(0.05, Math.abs(turn))).toFixed(3)} 1)">${sheet}</g>` +
      place(handWith(hand, 'pinch'), { x: Math.max(30, (Math.abs(turn) * wide) / 2) - 24, y: 130, turn: 30 }),
    { zoom: mix(0.95, 1.12, time) },
  );
}

/** They stand before a glass, and only the room is in it. */
export function unmirrored(scene: Scene): Shown {
  const { by, time, from } = scene;
  const one = by[0]!;
  // The glass hangs by the person's height, so a child gets a lower one. The pane starts at y - 92
  // and is 400 high; the floor band, from y + 90 and 218 high, ends at the same lower edge.
  const [x, y, wide, high] = [95, -470 * one.high, 250, 400];
  const glass =
    rect(x - wide / 2 - 18, y - 110, wide + 36, high + 36, '#B8863E', 14) +
    rect(x - wide / 2, y - 92, wide, high, '#A8C4D4', 6) +
    rect(x - wide / 2, y + 90, wide, high - 182, shade('#A8C4D4', 0.24)) +
    rect(x - 60, y - 50, 90, 110, '#E8F2F6', 3) +
    line(`M${x - 15} ${y - 50}v110M${x - 60} ${y + 4}h90`, '#A8C4D4', 5) +
    fill(
      `M${x - wide / 2} ${y + 130}L${x + wide / 2 - 60} ${y - 92}H${x + wide / 2}L${x - wide / 2} ${y + 250}Z`,
      '#FFFFFF',
      {
        opacity: 0.25,
      },
    );
  return {
    drawing:
      glass +
      one.draw({
        x: -130 + 30 * from(0.1, 0.5),
        pose: { gaze: 1, lean: 6 * from(0.1, 0.5), face: time > 0.55 ? 'shocked' : 'puzzled' },
      }),
    glow: shine(x, y + 60, 260, '#DCEEFF', 0.25),
    view: framed(scene, [one], { x: 0, size: 'waist', up: -30 }),
    isAlone: true,
  };
}
