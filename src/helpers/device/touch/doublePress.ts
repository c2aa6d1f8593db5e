/** Nothing to do on phones: only browsers select text on a double click. */
export {};
