import type { Deed } from '../../script';
import { handHigh, heldAt } from '../holding';
import { done } from '../kit';
import { saddleOf } from '../mounts';
import { between, type Scene, type View } from '../stage';
import { type Being, tallOf, wideOf } from './being';
import type { Drawn } from './drawing';

/** The camera is where all of them are seen, and comes calmly nearer to where something happens. */

interface Box {
  left: number;
  right: number;
  top: number;
  low: number;
}
/** From then on the camera is on its way to that. */
export interface Frame {
  at: number;
  view: View;
}

/** A grown person is 396 tall where they are drawn, and 520 here. */
const IN_HAND = 520 / 396;

/** Of these one wants to see the face. */
const FACES = /^(?:feel|look|speak)$/;
export const isFacial = (deed: Deed) => FACES.test(deed);

export function boxOf(being: Being, { seen, footOf }: Drawn, deed?: Deed): Box {
  const { one, stance, scale } = being;
  const holder = being.heldBy;
  const [x, y] = holder === undefined ? footOf(being.id) : seen(holder).near;
  const head = seen(holder ?? being.id).head;
  if (one.mount) {
    const half = wideOf(being) / 2;
    // Animals in clothes have large heads.
    const above = one.look?.described?.beast ? 170 : 120;
    return { left: x - half, right: x + half, top: Math.min(head[1] - above, y - saddleOf(one.mount).tall), low: y };
  }
  if (one.isPerson) {
    const k = one.high * scale;
    if (deed && FACES.test(deed) && stance !== 'lie')
      return { left: head[0] - 130 * k, right: head[0] + 130 * k, top: head[1] - 105 * k, low: head[1] + 190 * k };
    if (stance === 'lie') return { left: x - 280 * k, right: x + 330 * k, top: y - 150 * k, low: y + 20 };
    return {
      left: Math.min(x, head[0]) - 130 * k,
      right: Math.max(x, head[0]) + 130 * k,
      top: head[1] - 100 * k,
      low: y,
    };
  }
  // From before, a head and a chest are higher than all of it from the side.
  const [wide, tall] = [wideOf(being), tallOf(being) * (being.as?.gait === 'face' ? 2.3 : 1)];
  if (holder !== undefined) {
    // In a hand it is as large as one has it there: an umbrella is over their head.
    const high = IN_HAND * handHigh(one.name, one.high);
    const half = (high * wide) / tall / 2;
    const below = high * heldAt(one.name);
    return { left: x - half, right: x + half, top: y - high + below, low: y + below };
  }
  // What has fallen over lies beside where it stood.
  if (Math.abs(being.turn) > 60 && tall > 190) {
    const way = Math.sign(being.turn);
    return { left: Math.min(x, x + way * tall), right: Math.max(x, x + way * tall), top: y - wide * 0.7, low: 0 };
  }
  return { left: x - wide / 2, right: x + wide / 2, top: y - tall, low: y };
}

/** So near it comes at most, beside where everybody is seen; and never so near that one doesn't know where one is. */
const [NEARER, NEAREST] = [2.3, 3];

/** So much of a tall picture is ground at most, and so far down places are drawn. */
const [LOW, DEEP] = [0.4, 540];

/** All of these are in the picture. */
export function viewOf({ side, top }: Pick<Scene, 'side' | 'top'>, boxes: readonly Box[], whole?: View): View {
  if (!boxes.length) return whole ?? { x: 0, y: -top * 0.444, zoom: 1, isExact: true };
  const left = Math.min(...boxes.map(one => one.left));
  const right = Math.max(...boxes.map(one => one.right));
  const up = Math.min(...boxes.map(one => one.top));
  const low = Math.max(...boxes.map(one => one.low));
  const isTall = top > 1000;
  const all = top * (isTall ? 1.235 : 1.111);
  const foot = all - top;
  const near = Math.min((2 * side * (isTall ? 0.96 : 0.86)) / (right - left), (all * 0.84) / Math.max(60, low - up));
  const most = whole ? Math.max(whole.zoom, Math.min(NEAREST, whole.zoom * NEARER)) : low - up < 200 ? 3.2 : 2;
  const zoom = Math.max(whole ? whole.zoom : isTall ? 0.6 : 0.4, Math.min(most, near));
  const half = all / zoom / 2;
  // The ground is never higher in a wide picture than it has to be; a tall one would be all sky, and has them near its middle.
  const room = isTall ? Math.min(DEEP, (all * LOW * (1 - ((low - up) * zoom) / all)) / zoom) : 0;
  const y = Math.min((up + low) / 2, Math.min(DEEP + 100, Math.max(foot / zoom, room)) - half);
  return { x: (left + right) / 2, y, zoom, isExact: true };
}

const touches = (a: Box, b: Box) => a.left < b.right && b.left < a.right;

/** Whoever else is in that picture isn't cut off at the neck. */
export function withHeads(
  scene: Pick<Scene, 'side' | 'top'>,
  boxes: readonly Box[],
  others: readonly Box[],
  whole: View,
) {
  let view = viewOf(scene, boxes, whole);
  const all = [...boxes];
  for (let i = 0; i < 2; i++) {
    const half = scene.side / view.zoom;
    const high = (scene.top * 0.556) / view.zoom;
    const shown = { left: view.x - half * 0.9, right: view.x + half * 0.9, top: view.y - high, low: view.y + high };
    const cut = others.filter(one => touches(one, shown) && one.top < shown.top && !all.includes(one));
    if (!cut.length) break;
    all.push(...cut);
    view = viewOf(scene, all, whole);
  }
  return view;
}

/** It takes so many seconds to get from one to the next. */
const WAY = 0.9;
export function viewsBetween(frames: readonly Frame[], time: number, seconds: number): View {
  const [first, ...rest] = frames as [Frame, ...Frame[]];
  const way = WAY / Math.max(1, seconds);
  const view = rest.reduce((now, next) => between(now, next.view, done(time, next.at, next.at + way)), first.view);
  return { ...view, zoom: view.zoom * (1 + 0.04 * time), isExact: true };
}
