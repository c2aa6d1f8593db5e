/*
 * Draws whoever is simply there, with no deed to show. The waiting player first picks who can be
 * seen, then goes from the special cases to the general one: a lone sleeper, a single thing, and
 * last a row made by inRow. That row gets a close view if all in it are small, a slow move towards
 * the face of a person who is alone, and a wide view otherwise. Each case returns early, so their
 * order matters.
 */
import { bedOf, lying, snores } from '../abed';
import { present, windIn } from '../idle';
import { mix, place, sway } from '../kit';
import type { Player, Scene, Shown } from '../stage';
import type { Deeds } from '.';
import { isBeast } from './animals/bodies';
import { sleeping } from './sleep';
import { nearTo } from './spirited';

/** Who is there, where nothing else is told. */

/** Side by side, from the left to the right, each with the room that it needs. */
export function inRow({ players }: Pick<Scene, 'players'>, apart = 300) {
  // A person gets the full distance, a thing at least 0.6 of it or its width plus 60. At 300, a
  // thing 100 wide gets 180.
  const rooms = players.map(one => Math.max(one.isPerson ? apart : apart * 0.6, one.isPerson ? 0 : one.wide + 60));
  const all = rooms.reduce((sum, room) => sum + room, 0);
  // Starts at the left end so that the row is centred on 0: two people at 300 stand at -150 and
  // 150.
  let x = -all / 2;
  return players.map((one, i) => {
    x += rooms[i]!;
    return { one, x: x - rooms[i]! / 2 };
  });
}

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
  // With no doers told, all players count. Five at most are drawn, chosen after the hidden ones
  // are gone.
  const there = (by.length ? by : players).filter(isSeen(scene)).slice(0, 5);
  const people = there.filter(one => one.isPerson);
  const [one] = people;
  // One sleeper is enough even if things stand around. Without a bed, sleeping starts at 0.5, so
  // its first half is skipped.
  if (one?.part.isAsleep && people.length === 1 && !one.part.mount)
    return bedOf(scene, one)
      ? lying(scene, one, bedOf(scene, one)!, { face: 'shut' }, { isAsleep: true })
      : sleeping({ ...scene, by: [one], time: 0.5 + time / 2 });
  const [thing] = there;
  if (there.length === 1 && thing && !thing.isPerson) {
    const isAsleep = thing.part.isAsleep === true && isBeast(thing);
    const seen = thing.act({ as: isAsleep ? { gait: 'sleep' } : undefined });
    const view = nearTo(thing, isAsleep ? [0, -thing.tall * 0.5] : seen.head, time);
    const zzz = isAsleep
      ? place(snores(time * seconds, 0, 0), { x: seen.head[0], y: seen.head[1], scale: 2 / view.zoom })
      : '';
    return {
      drawing: seen.drawing + zzz,
      view: thing.high > 1 ? undefined : { ...view, zoom: view.zoom * 0.7 },
      isAlone: true,
    };
  }
  const row = inRow({ players: there }, there.length > 3 ? 240 : 300);
  const seen = row.map(({ one: each, x }, i) =>
    present(scene, each, {
      x,
      as: each.part.isAsleep && isBeast(each) ? { gait: 'sleep' } : undefined,
      pose: { nod: 2 * sway(time, 1, i / 3), wind: windIn(scene) * 1.5, wave: time * seconds },
    }),
  );
  const drawing = seen.map(each => each.drawing).join('');
  // A tiny dragon is seen from near by.
  const tallest = Math.max(0, ...there.map(each => Math.max(each.tall, each.wide * 0.6)));
  // An empty row has a tallest of 0 and must not get here, since the zoom divides by it.
  if (tallest > 0 && tallest < 240) {
    // Something 100 tall gets a zoom of 3; at 50 it would be 6, and is held at 5.
    const zoom = Math.min(5, 300 / tallest);
    return { drawing, isAlone: true, isNear: true, view: { x: 0, y: -tallest * 0.5, zoom: zoom * mix(0.9, 1, time) } };
  }
  // Whoever is alone there is what it is about.
  if (people.length !== 1 || there.length > 1)
    return { drawing, isAlone: true, view: { x: 0, y: -340, zoom: mix(1, 1.1, time) } };
  // Here there is exactly one person and nothing else, so the lookup finds its index.
  const [x, y] = seen[there.indexOf(one!)]!.head;
  return { drawing, isAlone: true, view: { x: x * time, y: mix(-330, y + 90, time), zoom: mix(1.05, 1.9, time) } };
}

export const calm: Deeds = {
  stay: [{ play: waiting }],
  stand: [{ play: waiting }],
};
