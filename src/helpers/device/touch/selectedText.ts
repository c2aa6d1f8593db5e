/** Phones have menus of their own for a marked passage. */
export const hasSelectedText = () => false;
