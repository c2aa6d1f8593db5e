/** Heights and tops in layout units, from the top of the window; velocities a second, positive downwards. */
export interface SheetStops {
  windowHeight: number;
  /** The top of the sheet where it opens, and where it returns to. */
  initial: number;
  /** The highest top it may reach. */
  highest: number;
}

export function sheetStops(windowHeight: number, initialPercent: number, maxPercent: number): SheetStops {
  return { windowHeight, initial: windowHeight * (1 - initialPercent), highest: windowHeight * (1 - maxPercent) };
}

/** The top of a sheet that is as tall as what it holds. */
export function contentTop(contentHeight: number, { windowHeight, highest }: SheetStops) {
  return Math.max(windowHeight - contentHeight, highest);
}

const FLING_DOWN = 700;
const FLING_UP = -500;
const MIN_DRAG_TO_CLOSE = 100;

/** Where a sheet goes that was let go at `top`: to another top, or away. */
export function releaseTo(top: number, velocity: number, { initial, highest }: SheetStops): number | 'closed' {
  'worklet';
  if (velocity > FLING_DOWN) return 'closed';
  if (velocity < FLING_UP) return highest;
  if (top > initial + MIN_DRAG_TO_CLOSE) return 'closed';
  return top < (initial + highest) / 2 ? highest : initial;
}

const MAX_GIVE = 16;

/** How far a sheet at its highest place still yields to a finger that pulls on: ever less. */
export function give(pull: number) {
  'worklet';
  return pull > 0 ? MAX_GIVE * (1 - 1 / (pull / 80 + 1)) : 0;
}

/**
 * The box of a sheet that stands on the keyboard, or on the window's bottom edge. Drawn above its place of rest it
 * stretches; drawn below, it slides down as it is. The keyboard lifts it as far as its highest top, then it shrinks.
 */
export function sheetBox(top: number, rest: number, keyboard: number, { windowHeight, highest }: SheetStops) {
  'worklet';
  const drawnTop = Math.max(top - keyboard, highest);
  const restTop = Math.max(rest - keyboard, highest);
  return {
    height: windowHeight - keyboard - Math.min(drawnTop, restTop),
    slide: Math.max(0, drawnTop - restTop),
  };
}

/** Half of a wide window, within what reads well. */
export const dialogWidth = (windowWidth: number, maxWidth = Number.POSITIVE_INFINITY) =>
  Math.min(Math.max(windowWidth / 2, 400), 720, maxWidth);

/** Whether a sheet over this page may be as wide as the window. */
export function isWidePage(path: string, routes: readonly string[]) {
  const parts = path.split('/').filter(Boolean);
  const last = parts.at(-1) ?? 'index';
  return routes.some(route => {
    const names = route.split('/');
    const fits = names.length === parts.length && names.every((name, i) => /^\[.*\]$/.test(name) || name === parts[i]);
    const endsSo = parts.slice(-names.length).join('/') === route;
    return route === last || fits || parts.includes(route) || endsSo;
  });
}
