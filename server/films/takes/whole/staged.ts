import { stagingFor } from '../deeds';
import { type Player, type Put, type Scene, type Shown, sceneOf } from '../stage';
import type { Act } from '../take';
import type { Being } from './being';

/** Plays an act as it would be played by itself, at the place where those are who do it. */

interface Staged {
  shown: Shown;
  /** How each of them was put there, by their place in the whole picture. */
  puts: ReadonlyMap<number, Put>;
}

/** Short, and by nobody whom one knows: then it is seen from where all of them are, and not from near by. */
const SECONDS = 1.5;

function playAt({ take, ids }: Act, time: number, { side, top, lit }: Scene): Staged | undefined {
  const scene = sceneOf({ ...take, lit, before: [] }, time, SECONDS, side, top);
  const puts = new Map<number, Put>();
  const noted = new Map(
    scene.players.map((one, i): [Player, Player] => {
      const act: Player['act'] = (put = {}) => {
        // What somebody rides is theirs.
        if (ids[i]! >= 0) puts.set(ids[i]!, put);
        return one.act(put);
      };
      return [one, { ...one, act, draw: put => act(put).drawing }];
    }),
  );
  const all = (list: readonly Player[]) => list.map(one => noted.get(one)!);
  const own: Scene = {
    ...scene,
    players: all(scene.players),
    by: all(scene.by),
    to: all(scene.to),
    what: scene.what && noted.get(scene.what),
    others: all(scene.others),
  };
  const played = stagingFor(own)?.play(own);
  if (!played) return undefined;
  return { shown: typeof played === 'string' ? { drawing: played } : played, puts };
}

/** Only what is seen from where everybody is fits into a picture with others. */
export function isStageable(act: Act, scene: Scene) {
  const { take } = act;
  if (!take.beat) return false;
  return [0.1, 0.5, 0.9].every(time => {
    const staged = playAt(act, time, scene);
    return (
      staged !== undefined &&
      staged.puts.size > 0 &&
      !staged.shown.isNear &&
      !staged.shown.isWhole &&
      !staged.shown.hasGround &&
      !staged.shown.over
    );
  });
}

/** Played so near that nobody is there but a hand. */
export function isUnseen(act: Act, scene: Scene) {
  const found = playAt(act, 0.5, scene);
  const { by = [] } = act.take.beat ?? {};
  return found !== undefined && !by.some(id => found.puts.has(act.ids[id]!));
}

const middle = (all: readonly number[]) => (all.length ? all.reduce((sum, x) => sum + x, 0) / all.length : 0);

export function staged(act: Act, part: number, scene: Scene, beings: readonly Being[]) {
  const first = playAt(act, 0.02, scene);
  const now = playAt(act, Math.min(0.99, part), scene);
  if (!first || !now) return undefined;
  const doers = [...first.puts.keys()].filter(id => beings[id]!.one.isPerson);
  // What is larger than the picture is smaller in it.
  const [lead] = [...first.puts.keys()].filter(id => beings[id]);
  const scale = doers.length || lead === undefined ? 1 : beings[lead]!.scale / (first.puts.get(lead)!.scale ?? 1);
  if (!doers.length) doers.push(...[...first.puts.keys()].filter(id => beings[id]));
  const x = middle(doers.map(id => beings[id]!.x)) - scale * middle(doers.map(id => first.puts.get(id)!.x ?? 0));
  return { ...now, x, scale };
}

/** They stay where it has left them. */
export function settle(puts: ReadonlyMap<number, Put>, x: number, beings: readonly Being[], scale = 1) {
  for (const [id, put] of puts) {
    const being = beings[id]!;
    being.x = x + scale * (put.x ?? 0);
    if (being.one.isPerson) being.flip = put.flip ?? false;
  }
}
