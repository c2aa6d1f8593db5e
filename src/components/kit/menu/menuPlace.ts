/** A control's place in the window, as `measureInWindow` tells it. */
export type TriggerRect = Readonly<{ pageX: number; pageY: number; width: number; height: number }>;
type Size = { width: number; height: number };

const ROW_HEIGHT = 50;
const GAP = 5;
const BELOW = 8 + 12;
const EDGE = 12;

/** Where a menu of so many rows opens: under its button, or above it where there is no room below. */
export function placeMenu(trigger: TriggerRect, rows: number, window: Size, anchor: 'left' | 'right') {
  const bottom = trigger.pageY + trigger.height;
  const right = trigger.pageX + trigger.width;
  const opensUp = window.height - bottom < rows * ROW_HEIGHT + BELOW;
  return {
    ...(opensUp ? { bottom: window.height - trigger.pageY + GAP } : { top: bottom + GAP }),
    ...(anchor === 'right' ? { right: Math.max(EDGE, window.width - right) } : { left: trigger.pageX }),
    /** A longer menu scrolls, so that its far end is never out of the window. */
    maxHeight: opensUp ? trigger.pageY - GAP - EDGE : window.height - bottom - GAP - EDGE,
  };
}
