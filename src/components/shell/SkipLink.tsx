/** Phones have gestures of their own for it. */
export const SkipLink = () => null;
