interface Place {
  top: number;
  height: number;
}

/**
 * An empty shelf may be removed if it starts below this share of the window's height, because the user doesn't read
 * there yet.
 */
export const MIN_SCREENS_ABOVE_REMOVABLE_SHELF = 0.6;

/** Covers unload at a greater distance than they load, so that they don't flicker at the limit. */
export function shouldLoadCovers({ top, height }: Place, offset: number, screen: number, before: boolean) {
  const [ahead, behind] = before ? [3, 2] : [2, 1];
  return top < offset + ahead * screen && top + height > offset - behind * screen;
}

/** Whether an empty shelf can be removed without moving content that the user reads. */
export const canRemoveEmptyShelf = ({ top }: Place, offset: number, screen: number) =>
  top > offset + MIN_SCREENS_ABOVE_REMOVABLE_SHELF * screen;
