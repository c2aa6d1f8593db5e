/** For what a keyboard can end, but a system's back button should not. */
export const useEscapeKey = (_active: boolean, _onEscape: () => unknown) => {};
