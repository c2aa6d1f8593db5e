import { deviceFlags } from '@/helpers/layout';

export const windowFlags = deviceFlags;

/** A device has nothing to watch beside the window's size. */
export const watchWindowFlags = (_changed: () => void) => () => {};
