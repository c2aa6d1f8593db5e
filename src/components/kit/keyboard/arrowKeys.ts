/** Phones have their own ways between the entries of a group. */
export const groupOf = (_entry: Element | null | undefined): Element | null => null;
