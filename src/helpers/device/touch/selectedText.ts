/** Phones show their own menu for selected text. */
export const hasSelectedText = () => false;
