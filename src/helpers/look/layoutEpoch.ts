let epoch = 0;

/**
 * Call when elements may have moved on the screen, so that cached positions are measured again. Fast enough for scroll
 * events.
 */
export function noteLayoutActivity() {
  epoch += 1;
}

export const getLayoutEpoch = () => epoch;
