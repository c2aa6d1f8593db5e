/** Asks whether to leave the page; `go` then leaves it. */
export type ConfirmLeaveCallback = (go: () => void) => void;

/** Only browsers have their own back button and tabs. */
export const useConfirmBrowserLeave = (_isOn: boolean, _path: string, _ask: ConfirmLeaveCallback) => {};
