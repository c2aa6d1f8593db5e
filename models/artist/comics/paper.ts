/** Size of a page in pixels. */
export const PAGE = { width: 1000, height: 1500 };
