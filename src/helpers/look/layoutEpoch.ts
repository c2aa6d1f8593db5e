let epoch = 0;

/** Tells whoever measures places on the screen that things may have moved. Cheap enough for every scroll event. */
export function noteLayoutActivity() {
  epoch += 1;
}

export const getLayoutEpoch = () => epoch;
