/** Browsers can't read the device volume. */
export const watchVolumeRaised = (_raised: () => void) => () => {};
