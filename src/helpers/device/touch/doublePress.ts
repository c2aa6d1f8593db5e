/** Only browsers select text on a double click. */
export {};
