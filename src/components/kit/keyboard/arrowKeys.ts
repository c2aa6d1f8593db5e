/** Only browsers need keyboard navigation within groups. */
export const findArrowKeyGroup = (_entry: Element | null | undefined): Element | null => null;
