/**
 * Computes the edges and greatest height of a menu from its button's rectangle, so that a long
 * list scrolls inside the window.
 */
export type MenuButtonRect = Readonly<{ pageX: number; pageY: number; width: number; height: number }>;
type Size = { width: number; height: number };

const ROW_HEIGHT = 50;
const GAP = 5;
const BELOW = 8 + 12;
const EDGE = 12;

export function computeMenuPosition(trigger: MenuButtonRect, rows: number, window: Size, anchor: 'left' | 'right') {
  const bottom = trigger.pageY + trigger.height;
  const right = trigger.pageX + trigger.width;
  // Four rows need 220: with exactly 220 left the menu still opens downwards, with 210 upwards.
  const opensUp = window.height - bottom < rows * ROW_HEIGHT + BELOW;
  return {
    ...(opensUp ? { bottom: window.height - trigger.pageY + GAP } : { top: bottom + GAP }),
    ...(anchor === 'right' ? { right: Math.max(EDGE, window.width - right) } : { left: trigger.pageX }),
    maxHeight: opensUp ? trigger.pageY - GAP - EDGE : window.height - bottom - GAP - EDGE,
  };
}
