export const MENU_WIDTH = 320;
const MENU_HEIGHT = 101;
export const ARROW_WIDTH = 30;
export const ARROW_HEIGHT = 15;

const GAP = 10;
const ARROW_GAP = 5;
/** A menu with a highlighted button stands higher, clear of the offer that opened it. */
const LIFT = 150;

interface Options {
  /** Where the message was pressed, in the window. */
  x: number;
  y: number;
  /** The part of the window that the messages take. */
  left: number;
  right: number;
  isHighlighted?: boolean;
}

/** Puts the menu just above the press, with its arrow on it, or below where there is no room above. */
export function popoverPlace({ x, y, left: from, right: to, isHighlighted = false }: Options) {
  const left = Math.min(Math.max(x - MENU_WIDTH / 2, from + GAP), to - GAP - MENU_WIDTH);
  const arrowLeft = Math.min(
    Math.max(x - ARROW_WIDTH / 2, left + ARROW_GAP),
    left + MENU_WIDTH - ARROW_GAP - ARROW_WIDTH,
  );
  const tip = isHighlighted ? y - LIFT : y;
  const top = tip - ARROW_HEIGHT + 1 - MENU_HEIGHT;
  if (top >= 0) return { left, top, arrowLeft, arrowTop: tip - ARROW_HEIGHT, isBelow: false };
  return { left, top: y + ARROW_HEIGHT - 1, arrowLeft, arrowTop: y, isBelow: true };
}
