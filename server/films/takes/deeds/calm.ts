import { sway } from '../kit';
import type { Scene } from '../stage';
import type { Deeds } from '.';

/** Who is there, where nothing else is told. */

/** Side by side, from the left to the right. */
export const inRow = ({ players }: Pick<Scene, 'players'>, apart = 300) =>
  players.map((one, i) => ({ one, x: (i - (players.length - 1) / 2) * apart }));

const waiting = ({ by, others, time }: Scene) => ({
  isAlone: true,
  drawing: inRow({ players: by.length ? by : others.slice(0, 4) })
    .map(({ one, x }, i) => one.draw({ x, pose: { nod: 2 * sway(time, 1, i / 3) } }))
    .join(''),
});

export const calm: Deeds = {
  stay: [{ play: waiting }],
  stand: [{ play: waiting }],
  pose: [{ play: waiting }],
};
