/** Positions of a sheet's upper edge, in pixels from the top of the window. */
export interface SheetSnapPoints {
  windowHeight: number;
  /**
   * A smaller number means a taller sheet: 400 in a window of 1000 leaves 600 pixels.
   */
  initial: number;
  /** Minimum top position. */
  highest: number;
}

/**
 * Despite their names, the percentages are fractions: 0.6 of a window of 1000 gives a top of 400.
 */
export function computeSheetSnapPoints(
  windowHeight: number,
  initialPercent: number,
  maxPercent: number,
): SheetSnapPoints {
  return { windowHeight, initial: windowHeight * (1 - initialPercent), highest: windowHeight * (1 - maxPercent) };
}

export function computeAutoHeightSheetTop(contentHeight: number, { windowHeight, highest }: SheetSnapPoints) {
  return Math.max(windowHeight - contentHeight, highest);
}

const FLING_DOWN = 700;
const FLING_UP = -500;
const MIN_DRAG_TO_CLOSE = 100;

export function findSheetPositionAfterRelease(
  top: number,
  velocity: number,
  { initial, highest }: SheetSnapPoints,
): number | 'closed' {
  'worklet';
  // Flings are checked before the position, so a quick one closes even a sheet at its highest
  // position.
  if (velocity > FLING_DOWN) return 'closed';
  if (velocity < FLING_UP) return highest;
  if (top > initial + MIN_DRAG_TO_CLOSE) return 'closed';
  return top < (initial + highest) / 2 ? highest : initial;
}

const MAX_GIVE = 16;

export function dampenOverdrag(pull: number) {
  'worklet';
  // The stretch grows ever more slowly and stays below 16: a pull of 80 gives 8, one of 240 gives
  // 12.
  return pull > 0 ? MAX_GIVE * (1 - 1 / (pull / 80 + 1)) : 0;
}

/** Above its resting position a sheet is stretched; below, it moves without a change of height. */
export function computeSheetBounds(
  top: number,
  rest: number,
  keyboard: number,
  { windowHeight, highest }: SheetSnapPoints,
) {
  'worklet';
  // The keyboard lifts both positions equally, so the sheet keeps its height until one of them
  // reaches the highest position; from there on it shrinks.
  const drawnTop = Math.max(top - keyboard, highest);
  const restTop = Math.max(rest - keyboard, highest);
  return {
    height: windowHeight - keyboard - Math.min(drawnTop, restTop),
    slide: Math.max(0, drawnTop - restTop),
  };
}

/**
 * The caller's maximum is applied last and wins even below 400.
 */
export const computeDialogWidth = (windowWidth: number, maxWidth = Number.POSITIVE_INFINITY) =>
  Math.min(Math.max(windowWidth / 2, 400), 720, maxWidth);

export function isFullWidthSheetPage(path: string, routes: readonly string[]) {
  const parts = path.split('/').filter(Boolean);
  // The root path has no parts and counts as "index".
  const last = parts.at(-1) ?? 'index';
  return routes.some(route => {
    const names = route.split('/');
    const fits = names.length === parts.length && names.every((name, i) => /^\[.*\]$/.test(name) || name === parts[i]);
    const endsSo = parts.slice(-names.length).join('/') === route;
    // A single name matches anywhere in the path, so "music" also covers "/music/track/7". A route
    // with a placeholder needs a path of the same length.
    return route === last || fits || parts.includes(route) || endsSo;
  });
}
