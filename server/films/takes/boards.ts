/*
 * Draws a board and whoever rides on it. The shape is chosen by the name of the thing, and its
 * ground is at y 0, as it is for the rider. Shadow, board and rider are laid over each other in
 * that order, and only then moved, mirrored and turned together, so that nobody slips off in a
 * jump or a turn.
 */
import { shade } from '../../../art/lib/colour';
import type { Thing } from '../../../art/things/drawn';
import { table } from '../../../kit/table';
import { disc, fill, line, place, rect } from './kit';
import type { Player, Put } from './stage';

/** What one stands on while it goes: with bent knees, and both arms out. */

const BOARD = /^(?:skateboard|surfboard|snowboard|hoverboard)$/;
export const isBoard = (thing?: Pick<Thing, 'name'>) => BOARD.test(thing?.name ?? '');

const TONES = table<Partial<Record<string, string>>>({ surfboard: '#F6E05A', snowboard: '#3E7AD8' });

export function boardOf({ name, colour = TONES[name] ?? '#E8508A' }: Thing) {
  if (name === 'skateboard')
    return (
      [-92, 86].map(x => disc(x, -13, 13, '#2E3040') + disc(x, -13, 5, '#C8CCD8')).join('') +
      fill('M-158 -46Q-120 -26 -100 -28H98Q120 -26 154 -48L158 -38Q126 -14 98 -16H-100Q-126 -14 -162 -36Z', colour) +
      line('M-98 -26H96', shade(colour, 0.3), 4)
    );
  // Ends of the deck, across: a surfboard is 500 long, a snowboard or hoverboard 390.
  const [back, front] = name === 'surfboard' ? [-240, 260] : [-190, 200];
  return (
    fill(`M${back} -16Q0 2 ${front} -34Q${front - 60} 6 0 10Q${back + 40} 8 ${back} -16Z`, colour) +
    line(`M${back + 30} -6Q0 8 ${front - 40} -16`, shade(colour, 0.25), 5)
  );
}

/**
 * The rider needs a mount. Of `put` only place, flip and turn count; a pose has to come as `pose`,
 * which overrides the stance and is ignored for animals.
 */
export function onBoard(rider: Player, put: Put, clock: number, isFast: boolean, pose: Put['pose'] = {}) {
  const { x = 0, y = 0, flip, turn = 0 } = put;
  const sway = Math.sin(clock * 6.283);
  const low = isFast ? 1 : 0.7;
  const deck = rider.mount!.name === 'skateboard' ? -26 : -8;
  // An animal stands on it as it stands anywhere.
  const size = Math.min(1, 420 / rider.wide);
  const self = !rider.isPerson
    ? rider.draw({ y: deck - 4, scale: size, isAloft: true, turn: 3 * sway })
    : rider.draw({
        y: deck,
        isAloft: true,
        pose: {
          legs: [
            [42 * low + 3 * sway, 8],
            [-18 * low, -40 * low - 3 * sway],
          ],
          arms: [
            [74 + 8 * sway, 92 + 12 * sway],
            [-68 - 8 * sway, -82 + 14 * sway],
          ],
          lean: isFast ? 16 : 8,
          gaze: 0.9,
          face: 'glad',
          wind: isFast ? 0.9 : 0.3,
          wave: clock,
          ...pose,
        },
      });
  const shadow = rect(-150, -2, 300, 8, '#101020', 4, { opacity: 0.25 });
  // An animal 840 wide is drawn at half size, so its board is 420 / 330 = 1.27 as large; no board
  // gets smaller than 0.75.
  return place(
    shadow +
      place(boardOf(rider.mount!), { scale: Math.max(0.75, rider.isPerson ? rider.high : (rider.wide * size) / 330) }) +
      self,
    {
      x,
      y,
      flip,
      turn,
    },
  );
}
