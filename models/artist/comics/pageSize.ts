/**
 * Sets the pixel size of a page, two wide to three high.
 */
export const PAGE_SIZE_PX = { width: 1000, height: 1500 };
