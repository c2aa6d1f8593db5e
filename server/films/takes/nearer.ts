import { mix } from './kit';
import { type Put, type Scene, type Seen, type Shown, type Staging, sceneOf, type View } from './stage';

/**
 * What people do is seen from as near as it can be: from their knees up, with whatever their hands are at, and whole where it is
 * their way that counts.
 */
export const fromNear = ({ when, play }: Staging): Staging => ({
  when,
  play: scene => {
    const played = play(scene);
    const shown: Shown = typeof played === 'string' ? { drawing: played } : played;
    // A swing hangs from above.
    if (isSet(shown) || scene.beat.pose === 'swing' || !scene.by.some(one => one.isPerson && !one.mount)) return shown;
    const view = viewOf(scene, play);
    return view ? { ...shown, view: { ...view, zoom: view.zoom * mix(1, 1.07, scene.time) } } : shown;
  },
});

const isSet = ({ isNear, isWhole }: Shown) => Boolean(isNear || isWhole);
const MOST = 1.9;

/** Those who go somewhere are seen with their feet. */
const ON_FOOT =
  /^(?:go|leave|arrive|approach|advance|chase|hop|enter|exit|fall|climb|dance|kick|battle|fight|alight|dive|lag)$/;

const known = new WeakMap<Scene['beat'], Map<string, View | undefined>>();
/** One place for the camera, from which everything is seen that happens there. */
function viewOf(scene: Scene, play: Staging['play']): View | undefined {
  const key = `${Math.round(scene.side)} ${Math.round(scene.top)}`;
  const views = known.get(scene.beat) ?? new Map<string, View | undefined>();
  known.set(scene.beat, views);
  if (!views.has(key)) views.set(key, found(scene, play));
  return views.get(key);
}

interface Box {
  left: number;
  right: number;
  top: number;
  low: number;
}

function found(scene: Scene, play: Staging['play']): View | undefined {
  const boxes: Box[] = [];
  const zooms: number[] = [];
  for (const time of [0.36, 0.6, 0.94]) {
    const own = sceneOf(scene, time, scene.seconds, scene.side, scene.top);
    const seen: Box[] = [];
    for (const player of own.players) {
      const { act } = player;
      player.act = put => {
        const drawn = act(put);
        const box = boxOf(player, put, drawn, ON_FOOT.test(scene.beat.deed));
        if (Math.abs((box.left + box.right) / 2) < scene.side * 1.05) seen.push(box);
        return drawn;
      };
      player.draw = put => player.act(put).drawing;
    }
    const played = play(own);
    const shown: Shown = typeof played === 'string' ? { drawing: played } : played;
    if (isSet(shown)) continue;
    boxes.push(...seen);
    zooms.push(shown.view?.zoom ?? 1);
  }
  // Whoever has come so near has a camera of their own.
  if (!boxes.length || Math.max(...zooms) > MOST) return undefined;
  const [left, right] = [Math.min(...boxes.map(one => one.left)), Math.max(...boxes.map(one => one.right))];
  const [top, low] = [Math.min(...boxes.map(one => one.top)), Math.max(...boxes.map(one => one.low))];
  const half = scene.top / (scene.top > scene.side * 2.2 ? 1.62 : 1.8);
  const zoom = Math.min((scene.side * 1.84) / (right - left), (half * 1.86) / (low - top), 2.3);
  // Whoever has chosen a place that is as near stays there.
  return zoom > Math.max(...zooms) * 1.04 ? { x: (left + right) / 2, y: (top + low) / 2, zoom } : undefined;
}

/** How much of them has to be seen. */
function boxOf(
  { isPerson, high, tall, wide }: Scene['by'][number],
  put: Put = {},
  { head, near, far }: Seen,
  isWhole: boolean,
): Box {
  const { x = 0, y = 0, scale = 1 } = put;
  if (!isPerson) {
    const [w, t] = [wide * scale, tall * scale];
    return { left: x - w / 2, right: x + w / 2, top: y - t, low: Math.min(y, y - t + 420) };
  }
  const size = high * scale;
  const hands = [near, far].filter(([, hy]) => put.hands || hy < head[1] - 30 * size);
  const feet = put.isAloft || put.pose?.isAloft ? head[1] + 440 * size : y;
  return {
    left: Math.min(head[0] - 75 * size, ...hands.map(([hx]) => hx - 30)),
    right: Math.max(head[0] + 75 * size, ...hands.map(([hx]) => hx + 30)),
    top: Math.min(head[1] - 92 * size, ...hands.map(([, hy]) => hy - 70)),
    low: isWhole ? feet + 20 : Math.min(feet + 20, Math.max(head[1] + 300 * size, ...hands.map(([, hy]) => hy + 40))),
  };
}
