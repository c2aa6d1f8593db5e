/** Only browsers need this link. */
export const SkipLink = () => null;
