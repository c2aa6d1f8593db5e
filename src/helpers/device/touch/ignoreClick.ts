/** Nothing to do on phones: only browsers send a click at the end of a drag. */
export const ignoreClickAfterDrag = () => {};
