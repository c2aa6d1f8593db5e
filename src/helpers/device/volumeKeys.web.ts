/** Browsers can't read the device volume. */
export const onVolumeRaised = (_raised: () => void) => () => {};
