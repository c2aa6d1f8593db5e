/** Only browsers need keyboard navigation within groups. */
export const findArrowKeyNavigationGroup = (_entry: Element | null | undefined): Element | null => null;
