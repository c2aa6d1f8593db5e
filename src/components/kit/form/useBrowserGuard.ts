/** Answers whether to leave by `go`, which does it. */
export type AskToLeave = (go: () => void) => void;

/** Only a browser has buttons and tabs of its own. */
export const useBrowserGuard = (_isOn: boolean, _path: string, _ask: AskToLeave) => {};
