/** Phones read the rows of a list by their place on the screen. */
export const RowInOrder = undefined;
