import { bedOf, lying } from '../abed';
import { present, windIn } from '../idle';
import { mix, sway } from '../kit';
import type { Player, Scene, Shown } from '../stage';
import type { Deeds } from '.';

/** Who is there, where nothing else is told. */

/** Side by side, from the left to the right. */
export const inRow = ({ players }: Pick<Scene, 'players'>, apart = 300) =>
  players.map((one, i) => ({ one, x: (i - (players.length - 1) / 2) * apart }));

/** What stands there, and isn't in a hand, on a head or under somebody. */
const isSeen = (scene: Scene) => (one: Player) => {
  const { part } = one;
  return (
    !part.isHidden &&
    !part.isTool &&
    part.heldBy === undefined &&
    part.wornBy === undefined &&
    !scene.players.some(
      other => other.part.on !== undefined && scene.players[other.part.on] === one && other.part.isSitting,
    )
  );
};

function waiting(scene: Scene): Shown {
  const { by, players, time, seconds } = scene;
  const there = (by.length ? by : players).filter(isSeen(scene)).slice(0, 5);
  const people = there.filter(one => one.isPerson);
  const [one] = people;
  if (one?.part.isAsleep && people.length === 1 && bedOf(scene, one))
    return lying(scene, one, bedOf(scene, one)!, { face: 'shut' }, { isAsleep: true });
  const row = inRow({ players: there }, there.length > 3 ? 240 : 300);
  const seen = row.map(({ one: each, x }, i) =>
    present(scene, each, {
      x,
      pose: { nod: 2 * sway(time, 1, i / 3), wind: windIn(scene) * 1.5, wave: time * seconds },
    }),
  );
  const drawing = seen.map(each => each.drawing).join('');
  // Whoever is alone there is what it is about.
  if (people.length !== 1 || there.length > 1)
    return { drawing, isAlone: true, view: { x: 0, y: -340, zoom: mix(1, 1.1, time) } };
  const [x, y] = seen[there.indexOf(one!)]!.head;
  return { drawing, isAlone: true, view: { x: x * time, y: mix(-330, y + 90, time), zoom: mix(1.05, 1.9, time) } };
}

export const calm: Deeds = {
  stay: [{ play: waiting }],
  stand: [{ play: waiting }],
};
