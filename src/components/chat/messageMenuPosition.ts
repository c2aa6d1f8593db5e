export const MENU_WIDTH = 320;
const MENU_HEIGHT = 101;
export const ARROW_WIDTH = 30;
export const ARROW_HEIGHT = 15;

const GAP = 10;
const ARROW_GAP = 5;
/** In pixels. A menu with a highlighted button is placed higher, so that it doesn't cover the card that opened it. */
const LIFT = 150;

interface Options {
  x: number;
  y: number;
  /** Left edge of the message column, in pixels. */
  left: number;
  /** Right edge of the message column, in pixels. */
  right: number;
  isHighlighted?: boolean;
}

export function computeMessageMenuPosition({ x, y, left: from, right: to, isHighlighted = false }: Options) {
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
