/** For text fields whose container shows the focus: hides the browser's own focus outline. */
export const hideFocusOutlineProps: object = { dataSet: { framed: true } };
