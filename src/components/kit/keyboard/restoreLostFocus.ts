/** Only browsers lose the focus when the focused element is removed. */
export const restoreLostFocus = () => {};
