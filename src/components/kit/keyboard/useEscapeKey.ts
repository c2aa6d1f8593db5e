/**
 * Only browsers have an Escape key. Use `useAndroidHardwareBack` for actions that the back button should trigger as
 * well.
 */
export const useEscapeKey = (_active: boolean, _onEscape: () => unknown) => {};
