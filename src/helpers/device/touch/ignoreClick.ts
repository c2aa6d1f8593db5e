/** Only browsers send a click at the end of a drag. */
export const ignoreClickAfterDrag = () => {};
