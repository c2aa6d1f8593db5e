/** A page does not learn how loud the device is. */
export const watchVolumeRaised = (_raised: () => void) => () => {};
