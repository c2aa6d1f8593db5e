/** On phones, screen readers read rows by their position on the screen. */
export const AccessibleRowOrderCell = undefined;
