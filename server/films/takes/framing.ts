import type { Player, Scene, View } from './stage';

/** Where the camera has to be for somebody or something to be seen well, however large or small they are. */

interface Room {
  left: number;
  right: number;
  /** Above the ground. */
  high: number;
  /** How much of the picture it fills. */
  fill?: number;
  /** How much nearer the camera comes meanwhile. */
  push?: number;
}

/** All of that is in the picture, and the ground is where it always is. */
export function framed(
  { side, top, time }: Pick<Scene, 'side' | 'top' | 'time'>,
  { left, right, high, fill = 0.7, push = 0.07 }: Room,
): View {
  const near = Math.min((2 * side * fill) / Math.max(1, right - left), (top * fill * 1.08) / Math.max(1, high));
  const zoom = Math.min(MOST, Math.max(LEAST, near)) * (1 + push * time);
  return { x: (left + right) / 2, y: -(top * middleOf(top)) / zoom, zoom, isExact: true };
}
const [LEAST, MOST] = [0.28, 9];
/** So far up the middle of the picture is, beside all that is seen above the ground: less in a tall one. */
const middleOf = (top: number) => (top > 1000 ? 0.383 : 0.444);

/** Seen from so near that what is behind it is out of focus. */
export const isClose = ({ zoom }: View) => zoom > 2.1;

/** Side by side, the first at the right, each with the room that they need: their places, and how far all of them reach. */
export function inRow(all: readonly Player[], gap = 0.12) {
  let at = 0;
  const spots = all.map((one, i) => {
    const before = all[i - 1];
    if (before) at -= ((before.wide + one.wide) / 2) * (1 + gap) + Math.min(12, one.wide * 0.12);
    return { one, x: at };
  });
  const [left, right] = [at - (all.at(-1)?.wide ?? 0) / 2, (all[0]?.wide ?? 0) / 2];
  const middle = (left + right) / 2;
  return {
    spots: spots.map(({ one, x }) => ({ one, x: x - middle })),
    left: left - middle,
    right: right - middle,
    high: Math.max(1, ...all.map(one => one.tall)),
  };
}

/** A tall picture has room for a pack in two rows, and each of them is larger for it: every other one stands farther back. */
export function inPack(told: readonly Player[], { top }: Pick<Scene, 'top'>) {
  if (top <= 1000 || told.length < 3) return undefined;
  // Of five elephants one would see five backs.
  const isLong = told.some(one => one.wide > one.tall * 1.25);
  const all = isLong ? told.slice(0, 4) : told;
  const high = Math.max(...all.map(one => one.tall));
  const gap = 0.84 * Math.max(...all.map(one => one.wide));
  const [front, back] = [Math.ceil(all.length / 2), Math.floor(all.length / 2)];
  const aside = front === back ? gap / 4 : 0;
  const spots = all.map((one, i) => {
    const isBack = i % 2 === 1;
    const nth = Math.floor(i / 2);
    return {
      one,
      isBack,
      x: ((isBack ? back : front) / 2 - 0.5 - nth) * gap + (isBack ? -aside : aside),
      y: isBack ? (isLong ? -0.62 : -0.4) * high : 0,
      scale: isBack ? 0.88 : 1,
    };
  });
  const half = ((front - 1) * gap) / 2 + aside + gap * 0.6;
  // Whoever is behind is drawn first.
  return {
    spots: spots.sort((a, b) => Number(b.isBack) - Number(a.isBack)),
    left: -half,
    right: half,
    high: high * 1.4,
  };
}
