/** Only browsers need keyboard navigation within groups. */
export const groupOf = (_entry: Element | null | undefined): Element | null => null;
