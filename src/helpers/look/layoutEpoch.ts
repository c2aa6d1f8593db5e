let epoch = 0;

/** Call when elements may have moved on the screen: their cached positions are then measured again. */
export function noteLayoutActivity() {
  epoch += 1;
}

export const getLayoutEpoch = () => epoch;
