/** Only browsers need this, because they send a click at the end of a drag. */
export const ignoreClickAfterDrag = () => {};
