interface Place {
  top: number;
  height: number;
}

/** From this part of the window down, nobody reads yet what an empty shelf would pull up. */
export const STILL_BELOW = 0.6;

/** Covers stay on a little farther than where they come back, so that none flickers at the border. */
export function areImagesOn({ top, height }: Place, offset: number, screen: number, before: boolean) {
  const [ahead, behind] = before ? [3, 2] : [2, 1];
  return top < offset + ahead * screen && top + height > offset - behind * screen;
}

/** Whether an empty shelf may give up its place without moving anything that is read. */
export const mayClose = ({ top }: Place, offset: number, screen: number) => top > offset + STILL_BELOW * screen;
