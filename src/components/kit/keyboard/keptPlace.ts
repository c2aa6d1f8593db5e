/** Only in a browser is the focus lost with what had it. */
export const goOn = () => {};
