/*
 * Answers questions about the window's layout with the browser's own media queries. The query
 * objects are created once when the module loads and are shared by the reader and the watcher, so
 * both follow the same conditions.
 */
import { DESKTOP_BREAKPOINT, SPLIT_VIEW_MIN_WIDTH, TABLET_BREAKPOINT } from '@/constants/layout';
import type { LayoutFlags } from '@/helpers/look/layout';

/**
 * Needs `window` at import time. The ratio limits are inclusive: a window of 1280 × 800 is exactly
 * 16/10 and matches `inlineSettings`.
 */
const queries = {
  desktop: window.matchMedia(`(min-width: ${DESKTOP_BREAKPOINT}px)`),
  wide: window.matchMedia(`(min-width: ${TABLET_BREAKPOINT}px)`),
  split: window.matchMedia(`(min-aspect-ratio: 9/8) and (min-width: ${SPLIT_VIEW_MIN_WIDTH}px)`),
  inlineSettings: window.matchMedia('(min-aspect-ratio: 16/10)'),
};

/**
 * Ignores the given size, since `matches` is up to date whenever it is read.
 */
export const getWindowLayoutFlags = (_width: number, _height: number): LayoutFlags => ({
  desktop: queries.desktop.matches,
  wide: queries.wide.matches,
  split: queries.split.matches,
  inlineSettings: queries.inlineSettings.matches,
});

/**
 * React Native Web subtracts the on-screen keyboard from the window's height, which would change the layout while the
 * user types.
 */
export const getWindowSize = () => {
  // The client size of the root element leaves out a classic scrollbar.
  const { clientWidth: width, clientHeight: height } = document.documentElement;
  return { width, height };
};

export function watchWindowLayoutFlags(changed: () => void) {
  // `changed` runs once for each query that flips, so one resize across two limits calls it twice.
  // The returned function must remove the same function object from the same queries.
  for (const query of Object.values(queries)) query.addEventListener('change', changed);
  return () => {
    for (const query of Object.values(queries)) query.removeEventListener('change', changed);
  };
}
